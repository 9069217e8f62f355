/*
 * Plays an opened level by taps and checks which answers counted and which rings show. The hook
 * opens the game and enters the level anew before each test, so finds do not carry over.
 */
import { GameUser } from 'Script/Game/Data/GameUser';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver70_7048 } from './LevelRaver70_7048';

let level: LevelRaver70_7048;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(7048)) as LevelRaver70_7048;
});

test('the tap that opens the cake does not find the singer yet', async () => {
  await game.tap('cakeTouchNode');
  // Outlasts the 0.01 seconds after which the level shows spot 13, so the empty list proves that
  // the first tap did not count.
  await game.wait(0.2);
  expect(level.passAnswers).toEqual([]);
  await game.tap('13');
  expect([level.passAnswers, game.isShown('#people13')]).toEqual([['13'], true]);
});

test('whoever owns the answer sees rings around those who still hide, until they are found', async () => {
  // An opaque node is not enough: its first child, the ring, must be active too.
  const isRinged = (spot: string) => level.nodeOf(spot).opacity === 255 && level.nodeOf(spot).children[0].active;
  await game.tap('5');
  level.onTipsPopupShow();
  expect(isRinged('6')).toBe(false);

  // Answers true for one call, so it has to be set right before the popup that should see it.
  vi.spyOn(GameUser.getInstance(), 'getUnlockAnswerByLevelId').mockReturnValueOnce(true);
  level.onTipsPopupShow();
  expect(['5', '6', '8'].map(isRinged)).toEqual([false, true, true]);
  await game.tap('6');
  expect(['5', '6', '8'].map(isRinged)).toEqual([false, false, true]);
});
