/*
 * Plays level 5016 in a real game to check how taps, slides and timing work together. The waits of
 * 4.1 seconds outlast the mask that lies over the level for its first 4.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver50_5016 } from './LevelRaver50_5016';

// The second tap comes before the half second that uncover waits, so it finds nothing. A slide
// over the spot must not count either; only the last tap does.
test('the tap that uncovers a thing does not find it, and a close-up stays until it is found', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5016)) as LevelRaver50_5016;
  await game.wait(4.1);
  for (const cover of ['trash', 'bed', 'hand']) await game.tap(cover);
  await game.doubleTap('iphone');
  await game.wait(0.5);
  await game.slide('10', 'left', 60);
  expect([level.passAnswers, level.isShown('#539-ui-pop')]).toEqual([[], true]);
  await game.tap('10');
  expect([level.passAnswers, level.isShown('#539-ui-pop')]).toEqual([['10'], false]);
});

test('curtain and bedspread can be pulled aside', async () => {
  const game = await openGame();
  const level = (await enter(5016)) as LevelRaver50_5016;
  await game.wait(4.1);
  for (const cover of ['wind', 'bed']) await game.slide(cover, 'left', 160);
  expect(['#539-g-jj.1', 'roses'].filter((name) => !level.isShown(name))).toEqual([]);
});

// 2.5 is the pause at the start of gamewin. The popup is due after 8 seconds, so a limit of 7
// leaves one to spare.
test('the last lines are over before the popup comes', async () => {
  await openGame();
  const level = (await enter(5016)) as LevelRaver50_5016;
  expect(2.5 + level.getDuration('level5016.sound15') + level.getDuration('level5016.sound14')).toBeLessThan(7);
});
