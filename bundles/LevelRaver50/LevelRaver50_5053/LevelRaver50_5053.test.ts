/*
 * Plays the level in the workbench game and checks two kinds of timing: overlapping finds, and
 * input during the homecoming. Both tests wait for whao and then for #erzi2, the order in which
 * the opening scene shows them, before they look for money.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver50_5053 } from './LevelRaver50_5053';

test('money is found while the boy still marvels at the last, and only the newest excuse is heard', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5053)) as LevelRaver50_5053;
  await game.until('whao');
  await game.until('#erzi2');
  await game.slide('hair', 'up');
  await game.tap('#3');
  await game.tap('window');
  // Two finds of 1e7 each.
  expect([level.speedNum, level.isShown('jingya')]).toEqual([2e7, true]);
  expect(['dayeSay', 'boySay'].map((name) => level.speaker(name).isTalking)).toEqual([false, true]);
  await game.wait(1);
  await game.tap('bagScope');
  // The first amazement would be over by now.
  await game.wait(2.5);
  expect(level.isShown('jingya')).toBe(true);
  await game.wait(4);
  // The last timer has run out, so the frown is back, and the fountain has hidden itself.
  expect([level.isShown('jingya'), level.isShown('#erzi2'), level.isShown('fountain')]).toEqual([false, true, false]);
});

test('touches while they come home cost no time', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5053)) as LevelRaver50_5053;
  await game.tap({ x: 430, y: 1100 });
  expect(level.isTimeStart).toBe(false);
  await game.until('whao');
  await game.until('#erzi2');
  await game.tap('window');
  expect(level.isTimeStart).toBe(true);
});
