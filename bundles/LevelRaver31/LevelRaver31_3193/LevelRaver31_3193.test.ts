/*
 * Plays level 3193 in a running game and checks its count of finished actions, its hints and what
 * is shown. Each test opens the game anew, so no count carries over.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver31_3193 } from './LevelRaver31_3193';

test('a sleeve has to be pulled first, whichever way, and a hint for two things is done with the second', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3193)) as LevelRaver31_3193;
  const marked = vi.spyOn(GameData, 'pushStepTips');

  await game.tap('leftHandTouchNode');
  await game.wait(0.5);
  // Rounding a tiny negative x gives -0, which toEqual tells apart from 0; the || 0 evens that
  // out.
  expect([level.speedNum, Math.round(level.nodeOf('leftHand').x) || 0]).toEqual([0, 0]);

  await game.slide('leftHandTouchNode', 'right', 80);
  await game.tap('leftHandClickNode');
  expect(marked).not.toHaveBeenCalledWith(13);
  await game.slide('rightHandTouchNode', 'down', 80);
  await game.tap('rightHandClickNode');
  expect(marked).toHaveBeenCalledWith(13);

  await game.tap('redClothClickNode');
  expect(marked).not.toHaveBeenCalledWith(3);
  await game.tap('yellowClothClickNode');
  expect(marked).toHaveBeenCalledWith(3);
  // Two loaves, the coat and the jumper; pulling the sleeves counts for nothing.
  expect(level.speedNum).toBe(4);
});

test('a thing that is dragged out of the car is thrown as well, once', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3193)) as LevelRaver31_3193;
  await game.slide('cupClickNode', 'down', 600);
  await game.wait(1);
  // A count of 1 shows that the long slide did not throw the mug twice.
  expect([level.speedNum, level.isShown('#r5-beizi1')]).toEqual([1, true]);
});
