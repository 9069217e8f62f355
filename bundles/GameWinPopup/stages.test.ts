/*
 * Checks against the game's own plotConfig how windowsOf cuts the stages into threes, and where
 * shareOf puts the bar before and after one more level.
 */
import { GameManager } from 'Script/Game/Manager/GameManager';
import { expect, it } from 'vitest';
import { placeOf, shareOf, windowsOf } from './stages';

const stages = GameManager.getInstance().plotConfig;

it('three stages at a time, each window beginning with the last of the one before', () => {
  const ids = (count: number) => windowsOf(stages.slice(0, count)).map((window) => window.stages.map(({ id }) => id).join(' '));
  expect(ids(17)).toEqual(['1 2 3', '3 4 5', '5 6 7', '7 8 9', '9 10 11', '11 12 13', '13 14 15', '15 16 17']);
  expect(ids(6)).toEqual(['1 2 3', '3 4 5', '4 5 6']);
});

it.each([
  [0, 1, 0, 0.15],
  [3, 4, 0.383, 0.5],
  [6, 7, 0.733, 0.85],
  [8, 9, 0.2375, 0.325],
  [149, 150, 0.8325, 1],
])('from %d levels to %d the bar goes from %d to %d', (before, after, from, to) => {
  // Both shares are taken in the window of the earlier count, so reaching its last stage at 7
  // levels reads 0.85 here and not the 0.15 of the next window.
  const window = windowsOf(stages)[placeOf(stages, before)];
  expect([shareOf(window, before), shareOf(window, after)]).toEqual([expect.closeTo(from, 2), expect.closeTo(to, 3)]);
});
