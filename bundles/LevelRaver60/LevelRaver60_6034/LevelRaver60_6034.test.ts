/*
 * Plays level 6034 in the workbench and checks that opening the sauna door or lifting the tub's
 * lid reveals a bather without counting him as found.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver60_6034 } from './LevelRaver60_6034';

test('opening the door finds nobody yet, and the lid comes off upwards only', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(6034)) as LevelRaver60_6034;
  await game.wait(1);

  await game.tap('#men-guan');
  await game.wait(1);
  expect([level.isShown('19'), level.passAnswers]).toEqual([true, []]);

  level.bg.x = 185;
  // Down, right and a plain tap must all leave '18' hidden before the slide up shows it.
  for (const way of ['down', 'right'] as const) await game.slide('#gaizi', way);
  await game.tap('#gaizi');
  expect([level.isShown('18'), level.passAnswers]).toEqual([false, []]);
  await game.slide('#gaizi', 'up');
  expect([level.isShown('18'), level.passAnswers]).toEqual([true, []]);
});
