import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3206 } from './LevelRaver32_3206';

test('her phone rings at a tap, while her perfume has to be brought to him', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3206)) as LevelRaver32_3206;
  await game.drag('erjiDrag', 'manConnector');
  await game.wait(9);
  await game.tap('xsDrag');
  expect(level.isShown('xq')).toBe(false);
  await game.tap('phone');
  await game.wait(9);
  expect([level.dtNumId, level.isShown('phone'), level.isShown('womanPhoneOut')]).toEqual([2, false, false]);
});
