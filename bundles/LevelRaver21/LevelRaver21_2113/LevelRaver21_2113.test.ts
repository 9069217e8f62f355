/*
 * Plays level 2113 in order after first trying several later moves during the opening turn, to
 * show that these change neither the turn nor what they need later.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver21_2113 } from './LevelRaver21_2113';

test('what is tried too early cures nobody, and still works for its own patient', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(2113)) as LevelRaver21_2113;
  // Waits for the turn instead of reading it once, so each step starts only when its patient is
  // up.
  const turnOf = (number: number) => game.until(() => level.isTurnOf(number));

  await turnOf(1);
  await game.tap('doorClickNode');
  await game.tap('answer5ClickNode');
  await game.slide({ x: 226, y: 548 }, 'down');
  for (const remedy of ['answer2', 'answer4']) await game.drag(remedy, 'patientConnector');
  // `answer4` must still be shown because the fourth turn drags it again.
  expect([level.isTurnOf(1), level.isShown('naicha0'), level.isShown('answer4')]).toEqual([true, true, true]);

  await game.drag('answer1', 'patientConnector');
  await turnOf(2);
  await game.drag('answer2', 'patientConnector');
  await turnOf(3);
  await game.slide('p3HandTouchNode', 'down');
  await turnOf(4);
  await game.drag('answer4', 'patientConnector');
  await turnOf(5);
  await game.drag({ x: 375, y: 760 }, 'doorConnector');
  await turnOf(6);
});
