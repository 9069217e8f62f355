/*
 * Plays level 1066 in the workbench: pulling the counterweight down has to uncover spot 10 and
 * remove the lamp's own touch zone.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

// One second is enough because raiseLamp glides for 0.2 and waits another 0.5 before it shows the
// spot.
test('whoever pulls the weight down raises the lamp as well', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(1066);
  await game.slide('cordTouchNode', 'down');
  await game.wait(1);
  expect([level.isShown('10'), level.isShown('lampTouchNode')]).toEqual([true, false]);
});
