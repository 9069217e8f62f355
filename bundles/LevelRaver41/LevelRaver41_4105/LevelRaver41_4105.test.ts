import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver41_4105 } from './LevelRaver41_4105';

test.each([
  ['label1', 'image_0_0', false],
  ['label2', 'image_0_1', true],
])('at what is painted for %s his face tells whether he dreamt it', async (label, painted, isWrong) => {
  log.print = undefined;
  await openGame();
  const player = newPlayer();
  const level = await enter(4105);
  await player.choose(label);
  await player.until(painted);
  expect(['manHopeful', 'manAngry'].map((face) => level.isShown(face))).toEqual([!isWrong, isWrong]);
  await player.until('manLecherous');
  expect(level.isShown('manAngry')).toBe(false);
});

test('a card can be taken to the easel, and one that is let go of over another is not picked', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4105)) as LevelRaver41_4105;
  await newPlayer().until('answers_0_0');
  await game.wait(1);
  for (const [from, to] of [
    ['answers_0_0', 'answers_0_1'],
    ['answers_0_2', 'answers_0_0'],
  ])
    await game.drag(from, to);
  expect(level.isShown('answers_0')).toBe(true);
  await game.drag('answers_0_0', 'easel');
  await game.until('image_0_0');
});
