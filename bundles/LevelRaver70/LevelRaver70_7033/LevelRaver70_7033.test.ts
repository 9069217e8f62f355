import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver70_7033 } from './LevelRaver70_7033';

test('whoever brings the apple down to the giraffe hears why it must go up', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7033)) as LevelRaver70_7033;
  const said = vi.spyOn(level, 'speak');
  await game.slide('#pg', 'down');
  expect(said.mock.lastCall).toEqual(['manSay', 'level7033.addedApple']);
});
