/*
 * Plays level 4080 through the workbench: before each test a game is opened and the level entered,
 * and both are kept in variables that the tests share. Guests are then dragged to tables in
 * different orders, and the level's count of deeds is compared with what is seen or heard.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4080 } from './LevelRaver40_4080';

let level: LevelRaver40_4080;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4080)) as LevelRaver40_4080;
});

const seatThirteen = async () => {
  for (let pair = 1; pair <= 13; pair++) await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
};

test('the thirteen of the strip do not begin to eat without the couple', async () => {
  await seatThirteen();
  await game.wait(3);
  expect([level.actionNum, game.isShown('dish1'), game.isShown('burger')]).toEqual([13, true, false]);
});

test('the couple may come first, and the cook is seen even by those who have zoomed in', async () => {
  await game.drag('qinglv', '1_14Connector');
  expect(game.isShown('#12')).toBe(true);
  await seatThirteen();
  level.bg.scale = 2;
  // The burger comes 0.2 + 0.2 + 0.4 = 0.8 seconds into the supper and the victory a second later,
  // so 1.2 falls between the two.
  await game.wait(1.2);
  expect([level.bg.scale, game.isShown('burger'), game.isShown('dish1')]).toEqual([1, true, false]);
});

test('only at a wrong table somebody is turned away', async () => {
  const refusal = '名字对不上，不许上桌！';
  await game.drag('answer1_1', '1_1Connector');
  await game.drag('qinglv', '1_14Connector');
  expect(game.sounds()).not.toContain(refusal);
  await game.drag('answer1_2', '1_3Connector');
  expect(game.sounds()).toContain(refusal);
  expect(level.actionNum).toBe(2);
});
