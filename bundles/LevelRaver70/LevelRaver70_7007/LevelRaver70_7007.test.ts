/*
 * Plays level 7007 as far as the sauce and drops the top bun on the burger in the middle of the
 * pour, to check that the drop is refused.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver70_7007 } from './LevelRaver70_7007';

test('a top bun that comes while the sauce is poured goes back on her head, and loses nothing', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7007)) as LevelRaver70_7007;
  await game.drag('hammerDrag', 'floorConnector');
  await game.until('saladDrag');
  await game.drag('saladDrag', 'burgerConnector');
  await game.drag('bunDrag', 'burgerConnector');
  await game.wait(2);
  // The wait outlasts the pour of about 1.2 seconds, so the sauce counts as the first of 18
  // layers.
  expect([game.text('textNumLabel'), level.isDecided, level.isShown('#540-g-f-hbp-1')]).toEqual(['1/18', false, true]);
});
