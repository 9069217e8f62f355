import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test('the portrait is handed in by a tap on any part of the button', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(4097);
  await game.until('#anniu');
  await game.wait(1);
  const { x, y } = level.nodeOf('anniu').toWorld({ x: 0, y: 0 });
  await game.tap({ x: x - 120, y: y + 20 });
  expect(level.isShown('#anniu')).toBe(false);
});
