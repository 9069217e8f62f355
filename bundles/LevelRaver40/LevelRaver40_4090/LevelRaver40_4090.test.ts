/*
 * Plays level 4090 with simulated taps and drags and judges it by outcomes: whether a choice has
 * counted and which nodes show. Each test clears log.print, opens its own game and enters the
 * level afresh, so no progress passes from one to the next.
 */
import { input, log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4090 } from './LevelRaver40_4090';

test('who taps the stage as the two ways to resist come up has not picked one', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4090)) as LevelRaver40_4090;
  const button = level.nodeOf('revoltStart');
  // Steps of 0.05 keep the double tap within a moment of the button's appearing. The same spot has
  // to answer 0.3 later.
  while (!button.active) await game.wait(0.05);
  const thumb = button.worldPosition;
  await game.doubleTap(thumb);
  expect(level.isDecided).toBe(false);
  await game.wait(0.3);
  await game.tap(thumb);
  expect(level.isDecided).toBe(true);
});

test('the arrow that shows where the bully belongs sends him there by a tap', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4090)) as LevelRaver40_4090;
  level.initScene(2);
  // The first call only counts. The second shows thisWay, as if both halves had been played.
  for (let half = 0; half < 2; half++) level.sceneFinish2();
  await game.wait(0.5);
  await game.tap('thisWay');
  await game.wait(3);
  expect(level.isShown('sceneNode3')).toBe(true);
});

test('a wallet that is held out while the bully still demands it is his when it is let go after his line', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4090)) as LevelRaver40_4090;
  input.press(1, level.nodeOf('walletNode_1').worldPosition);
  input.move(1, level.nodeOf('manBadStartConnector').worldPosition);
  await game.wait(0.1);
  expect([level.isShown('wallet'), game.isShown('waitSign')]).toEqual([false, true]);
  await game.until('wallet');
  await game.wait(0.1);
  input.lift(1);
  await game.until('walletNode_2');
});
