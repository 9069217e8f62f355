/*
 * Plays the real level through the workbench. One game tries the apple before and after the full
 * solution, the other drags three things in an unusual order and compares the heights of their
 * spots.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver70_7033 } from './LevelRaver70_7033';
import win from './solution';

test('whoever brings the apple down to the giraffe hears why it must go up, until it is eaten', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7033)) as LevelRaver70_7033;
  const said = vi.spyOn(level, 'speak');
  // Taken before the win, because bite moves '#pg' and fades it, and the later tap must land where
  // the apple hung.
  const apple = game.node('#pg').worldPosition;
  await game.slide('#pg', 'down');
  expect(said.mock.lastCall).toEqual(['manSay', 'level7033.addedApple']);

  await win(game);
  await game.tap(apple);
  expect(said.mock.lastCall?.[1]).not.toBe('level7033.addedApple');
});

test('what the neck is made of keeps its order when all has grown together', async () => {
  log.print = undefined;
  const game = await openGame();
  await enter(7033);
  for (const thing of ['hat', 'cloud', 'stone']) {
    await game.drag(`${thing}Drag`, 'neckConnector');
    await game.wait(0.3);
  }
  // With things numbered 0, 1 and 2, spotIn gives 34, 84 and 134.
  const height = (thing: string) => game.node(`${thing}Spot`).y;
  expect(height('hat')).toBeLessThan(height('cloud'));
  expect(height('cloud')).toBeLessThan(height('stone'));
});
