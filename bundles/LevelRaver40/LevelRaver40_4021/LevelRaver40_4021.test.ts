/*
 * Plays level 4021 in a real game instance: the girl is dragged onto his body first, then the
 * jacket is dropped at 300, 654, and the umbrella must be showing.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4021 } from './LevelRaver40_4021';

test("the friend's jacket also brakes when it lands on those who ride on him", async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4021)) as LevelRaver40_4021;
  await game.wait(8);
  await game.drag('girlMoveNode', 'manConnector2');
  await game.wait(1);
  await game.drag('clothing', { x: 300, y: 654 });
  expect(level.isShown('umbrella')).toBe(true);
});
