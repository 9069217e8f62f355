/*
 * Plays the level through the real game, first with moves that come too early and then in an order
 * that leaves a chore for last. It checks that refused moves change nothing, and that the win
 * comes a while after the last step.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver50_5095 } from './LevelRaver50_5095';

test('the civet waits for the floor, the lamp for the hat, and the last chore wins when the civet came before it', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5095)) as LevelRaver50_5095;
  const send = async (...chores: string[]) => {
    for (const chore of chores) await game.drag('moneyOneTouchNode', chore);
  };

  // The civet is uncovered, but the floor is not clean yet, so it has to go back.
  await game.slide('#m-cao', 'left', 100);
  await game.drag('man', 'floor');
  await send('lv');
  await game.drag('cap', 'pot');
  // Nothing has been counted, and both civet and hat are back in their first places.
  expect([level.num, level.isShown('#r-btyy'), level.isShown('spKing.r-lvmao')]).toEqual([0, true, true]);

  // Cleaning the floor brings out PagumaScope, the place where the next drag drops the civet.
  await send('floor');
  await game.drag('man', 'PagumaScope');
  await game.drag('cap', 'lv');
  await game.tap('cabinetNode');
  await game.tap('#m-pingfeng');
  await send('King1', 'King', 'bulb', 'urinal', 'cabinet', 'basin', 'apron', 'ceiling', 'pot', 'window');
  // Eleven chores and the civet make 12. The outcome is settled here, but the end itself follows
  // later.
  expect([level.num, level.isDecided, level.gameEnd]).toEqual([12, true, false]);
  await game.wait(8);
  expect(level.gameEnd).toBe(true);
});
