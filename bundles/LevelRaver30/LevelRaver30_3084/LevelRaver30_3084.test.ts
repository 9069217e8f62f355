import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import { lose } from './solution';

test('nobody is sent back to the magnifier when the claim is lost', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(3084);
  await lose(game);
  await game.wait(1);
  const said = vi.spyOn(level, 'subtitle');
  await game.tap('cardboard');
  expect(said).not.toHaveBeenCalled();
});

test('the window that glitters in the magnifier is free to look at, and he says so', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(3084);
  const said = vi.spyOn(level, 'speak');
  await game.magnify('goldenWindow');
  await game.tap('goldenWindow');
  expect(said).toHaveBeenCalledWith('manSay', 'level3084.freeView');
});
