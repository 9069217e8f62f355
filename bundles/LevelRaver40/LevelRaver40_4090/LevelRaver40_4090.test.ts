import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4090 } from './LevelRaver40_4090';

test('who taps the stage as the two ways to resist come up has not picked one', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4090)) as LevelRaver40_4090;
  const button = level.nodeOf('revoltStart');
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
  for (let half = 0; half < 2; half++) level.sceneFinish2();
  await game.wait(0.5);
  await game.tap('thisWay');
  await game.wait(3);
  expect(level.isShown('sceneNode3')).toBe(true);
});

test('whoever holds the wallet out while the bully still demands it is asked to wait', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4090)) as LevelRaver40_4090;
  await game.drag(level.nodeOf('walletNode_1').worldPosition, level.nodeOf('manBadStartConnector').worldPosition);
  expect([level.isShown('wallet'), game.isShown('waitSign')]).toEqual([false, true]);
  await game.until('wallet');
  await game.wait(1);
  expect(level.isShown('wallet')).toBe(true);
});
