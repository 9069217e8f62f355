import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5047 } from './LevelRaver50_5047';
import { lose } from './solution';

let level: LevelRaver50_5047;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5047)) as LevelRaver50_5047;
  await game.wait(5);
});

test('the queue keeps its order and closes its gaps, whoever is picked up', async () => {
  const placeOf = (name: string) => Math.round(level.nodeOf(name).toWorld({ x: 0, y: 0 }).x);
  const [first, second] = ['man1', 'man2'].map(placeOf);
  await game.drag('man4', 'trunk');
  await game.drag('man2', 'chairScope');
  await game.wait(3);
  expect(['man1', 'man3'].map(placeOf)).toEqual([first, second]);

  await game.drag('pack', 'waitTeamScope');
  expect(['man1', 'man3', 'man4'].map(game.isShown)).toEqual([false, true, true]);
});

test('tights that have flown off are warned of, and still save the last passenger in the nick of time', async () => {
  await lose({ ...game, drag: (thing, to) => game.drag(thing, to).then(() => game.wait(2.6)), tap: (thing) => game.tap(thing) });
  expect([GameData.stepTipsError, GameData.addedStepTips.length]).toEqual([true, 1]);
  await game.drag('silk', 'waitTeamScope');
  await game.wait(6);
  expect([level.actionNum, level.isShown('sp_boom')]).toEqual([8, false]);
});

test('the seat is pulled to a passenger as well, and the stewardess, who says what goes first until her tights are given away', async () => {
  const said = vi.spyOn(level, 'speak');
  for (const [thing, served, speaker] of [
    ['seat', 1, 'chairSay'],
    ['girlNode', 1, 'girlSay'],
    ['silk', 2, 'manSay'],
    ['girlNode', 3, 'girlSay'],
  ] as const) {
    await game.drag(thing, 'waitTeamScope');
    await game.wait(3);
    expect([thing, level.actionNum, said.mock.lastCall?.[0]]).toEqual([thing, served, speaker]);
  }
});

test('when no passenger can be seated or handed over any more, a touch on one of them asks for patience only while the queue moves up', async () => {
  for (const zone of ['chairScope', 'stewardessScope']) {
    await game.drag(zone === 'chairScope' ? 'man1' : 'man2', zone);
    await game.wait(3);
  }
  const touch = async () => {
    const { x, y } = level.nodeOf('man4').worldPosition;
    await game.tap({ x, y: y + 80 });
    await game.wait(0.1);
    return game.isShown('waitSign');
  };
  expect([level.isShown('maskScope'), await touch(), !!level.nodeOf('man4').sway]).toEqual([true, false, true]);
  await game.drag('pack', 'waitTeamScope');
  expect(await touch()).toBe(true);
  await game.wait(4);
  expect(game.isShown('waitSign')).toBe(false);
});
