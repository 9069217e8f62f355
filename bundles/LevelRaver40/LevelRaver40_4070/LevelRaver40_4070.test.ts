/*
 * Plays level 4070 through the workbench and checks how raising a man on a loudspeaker moves the
 * things that belong to him.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4070 } from './LevelRaver40_4070';

test('a step takes one loudspeaker, and what a raised man wears is grasped where it now is', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4070)) as LevelRaver40_4070;
  const heights = () => ['mike', 'shoeMove2', 'shoeMove3'].map((name) => level.nodeOf(name).y);
  const before = heights();

  // Both go to the same step; the second must stay visible and add nothing to the 5 already
  // earned.
  await game.drag('soundNode1', 'footstepConnector3');
  await game.drag('soundNode2', 'footstepConnector3');
  await game.wait(0.2);
  expect([level.speedNum, level.isShown('soundNode2')]).toEqual([5, true]);

  await game.drag('soundNode2', 'footstepConnector2');
  await game.drag('mike', 'record');
  await game.wait(0.2);
  // A precision of -1 allows a difference of just under 5.
  for (const [i, rise] of [68, 68, 101].entries()) expect(heights()[i] - before[i]).toBeCloseTo(rise, -1);
  expect([level.nodeOf('mike').opacity, level.isShown('mikeMan2')]).toEqual([255, false]);
});
