/*
 * Plays single moments of the level in an opened game, with a fresh level before each test. To
 * reach a late gate without playing the earlier ones, a test shortens the queue, shows nodes or
 * sets counters directly, and then uses real gestures.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4046 } from './LevelRaver40_4046';

let level: LevelRaver40_4046;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4046)) as LevelRaver40_4046;
});

test('the clouds do nothing before their turn, and open the last gate once', async () => {
  await game.drag('#yun', '#yun2');
  await game.wait(2);
  expect(level.oneNum).toBe(0);

  // startGame has already taken the first gate, so eight are left and cutting seven leaves the
  // lightning. setActionData then makes it the current one.
  level.actionArr.splice(0, 7);
  level.oneNum = 8;
  level.setActionData();
  // They are back while the gate still opens.
  for (let merge = 0; merge < 2; merge++) {
    // The second merge falls while no gate is current and must not count, or oneNum would pass 9.
    await game.drag('#yun2', '#yun');
    await game.wait(0.8);
  }
  await game.wait(2);
  expect([level.oneNum, level.isShown('girlAll')]).toEqual([9, true]);
});

test('the button counts down to ten and begins again', async () => {
  level.show('passTouch');
  level.passNum = 11;
  await game.tap('passTouch');
  expect(game.text('lockLabel')).toBe('10');
  await game.tap('passTouch');
  expect(game.text('lockLabel')).toBe('100');
});

test('a phone that is carried to the lock gives up its battery', async () => {
  level.show('phoneTouch');
  await game.drag('phoneTouch', 'lockConnector3');
  expect([level.isShown('phone'), level.isShown('battery')]).toEqual([false, true]);
});

test('a whole melon on its lock is commented on, and stays whole', async () => {
  // Cuts out tower and phone, so the melon is next.
  level.actionArr.splice(0, 2);
  level.setActionData();
  const said = vi.spyOn(level, 'speak');
  await game.drag('watermelon', 'floodgate4');
  expect([said.mock.lastCall?.[1], level.isShown('#gua'), level.oneNum]).toEqual(['level4046.added2', true, 0]);
});
