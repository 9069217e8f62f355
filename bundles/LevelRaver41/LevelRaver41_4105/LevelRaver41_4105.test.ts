import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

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
