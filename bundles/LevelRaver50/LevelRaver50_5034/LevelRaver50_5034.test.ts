/*
 * Plays level 5034 from a newly opened game in each test, dragging things by node name. Results
 * are read from what is on view, except for the monkey's bribes, where the spoken lines are
 * counted.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5034 } from './LevelRaver50_5034';

let game: Player;
let level: LevelRaver50_5034;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5034)) as LevelRaver50_5034;
});

test('the rake is no rung until it has dug, and the spade does not dig for it', async () => {
  await game.drag('yyc', 'tuduiScope');
  await game.drag('jcdp', 'tiziScope');
  expect([game.text('oneNum'), game.isShown('bx')]).toEqual(['0', false]);

  // The longer wait below outlasts the box's rise of 1 + 0.5 + 0.5 seconds.
  await game.wait(0.2);
  await game.drag('jcdp', 'tuduiScope');
  await game.wait(2.5);
  await game.drag('jcdp', 'tiziScope');
  expect([game.text('oneNum'), game.isShown('bx')]).toEqual(['1', true]);
});

// Three rungs of 45 make 135, even when a new one arrives during the climb.
test('he climbs 45 a rung, however fast they come', async () => {
  const start = game.node('manSp').y;
  for (const thing of ['sz', 'rsg', 'shitou']) await game.drag(thing, 'tiziScope');
  await game.wait(1);
  expect(game.node('manSp').y - start).toBeCloseTo(135);
});

test('the monkey wakes up for a peach, which still makes a rung', async () => {
  await game.drag('rsg', 'wk');
  expect([game.isShown('monkey'), game.isShown('rsg')]).toEqual([true, true]);
  await game.wait(1);
  // Spying starts after the first visit, so only the two later bribes count, and they share one
  // remark.
  const said = vi.spyOn(level, 'subtitle');
  for (const bribe of ['rsg', 'jgb']) await game.drag(bribe, 'wk', { atOnce: true });
  expect(said.mock.calls).toEqual([['level5034.addedGrumpy']]);
});
