/*
 * Plays the whole level in the opened game, with a first pick made 0.4 after the round opens, and
 * checks that one wrong choice among seven changes the ending.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver31_3165 } from './LevelRaver31_3165';

test('a pick counts while the question is still being asked; flippers alone spoil the wedding', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3165)) as LevelRaver31_3165;
  while (!level.isRoundOpen) await game.wait(0.1);
  await game.wait(0.4);
  await game.tap('leftBtn');
  expect([level.isRoundOpen, level.isRight]).toEqual([false, true]);

  // Only the fifth of these, the shoes, is wrong, which leaves six right with the first pick.
  for (const side of ['right', 'right', 'left', 'right', 'right', 'left']) {
    await game.wait(8);
    await game.tap(`${side}Btn`);
  }
  await game.wait(6);
  expect(['manFailFace', 'shoes2End', 'xinSp'].map((name) => level.isShown(name))).toEqual([true, true, false]);
  expect(game.text('oneNum')).toBe('6');
});
