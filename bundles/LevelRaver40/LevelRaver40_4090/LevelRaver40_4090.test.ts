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
