import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3223 } from './LevelRaver32_3223';

test('a tie that comes too early goes back round his neck, and he says why', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3223)) as LevelRaver32_3223;
  await game.wait(8);
  await game.drag('xiong', 'flowerConnector');
  await game.drag('tieDrag', 'flowerConnector');
  expect(['subtitle', 'manSp.lingdai0', 'lingdai1'].map((name) => level.isShown(name))).toEqual([true, true, false]);
  expect([game.text('oneNum'), level.nodeOf('tieDrag').opacity]).toEqual(['1', 0]);
});
