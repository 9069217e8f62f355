import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3224 } from './LevelRaver32_3224';

test('the pile stays until the money of both the lamp and the window is taken', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3224)) as LevelRaver32_3224;
  await game.wait(0.2);
  for (const place of ['lighTouchNode', 'windowClickNode']) {
    await game.tap(place);
    await game.wait(2.2);
  }
  await game.tap('windowMoneyClickNode');
  expect(level.isShown('qianDui')).toBe(true);
  await game.tap('lightMoneyClickNode');
  await game.wait(1.2);
  expect([level.isShown('qianDui'), game.text('oneNum')]).toEqual([false, '20,000,000']);
});
