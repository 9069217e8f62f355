import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test('the tow app outlasts a burst of taps on the phone, and can be closed and opened again', async () => {
  log.print = undefined;
  const game = await openGame();
  await enter(3307);
  for (let i = 0; i < 3; i++) await game.tap('phoneClickNode');
  expect(game.isShown('phoneDetail')).toBe(true);
  await game.wait(0.4);
  await game.tap('phoneDetail');
  expect(game.isShown('phoneDetail')).toBe(false);
  await game.tap('phoneClickNode');
  await game.wait(0.4);
  await game.tap('phoneBtn');
  expect([game.isShown('phoneDetail'), game.isShown('tielian')]).toEqual([false, true]);
});
