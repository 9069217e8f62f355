/*
 * Plays the whole level with the real drags and taps, trying things too early on the way and
 * checking that stepNum stays put when they are refused. The last two things are dropped without a
 * pause, to see that their overlapping scenes end in one finale.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver50_5042 } from './LevelRaver50_5042';

test('the gates hold, and the wand and the dynamite may come at once', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5042)) as LevelRaver50_5042;
  const give = async (...things: string[]) => {
    for (const thing of things) {
      await game.drag(thing, 'manScope');
      // Outlasts goLevel, which hides manScope for a second of digging and 0.6 more.
      await game.wait(2);
    }
  };

  await game.drag('daliwan', 'startScope');
  expect(level.stepNum).toBe(0);
  await game.drag('tiechan', 'startScope');
  await give('daliwan');
  await give('bone');
  expect([level.stepNum, game.text('heightNum')]).toEqual([2, '127 KM']);
  await give('iPhone', 'bone', 'lupai', 'precious');
  expect(level.stepNum).toBe(5);

  await give('quanz', 'precious');
  await game.drag('quanzDrag', 'quanzScope');
  await game.wait(1);
  await game.drag('Tollik', 'manScope');
  await game.wait(1);
  await game.drag('MCgao', 'stScope');
  expect(level.isShown('hotFoot')).toBe(false);
  await game.drag('MCgao', 'manScope');
  await game.wait(1);
  await game.tap('stScope');
  await game.wait(3);
  expect(level.isShown('MCgaoDrag')).toBe(false);
  await give('diamond');
  await game.wait(4);
  await game.drag('torch', '#tu1_1');
  await game.drag('bomb', '#tu1_1');
  await game.wait(9);
  expect(level.isShown('farSide')).toBe(true);
  // A precision of -2 lets the height below be off by less than 50, so an error of 200 still
  // fails.
  await game.wait(3);
  // A second finale would have sunk him by another 200.
  expect([level.stepNum, level.nodeOf('digger').y]).toEqual([12, expect.closeTo(-225, -2)]);
});
