import { input, log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver31_3165 } from './LevelRaver31_3165';

test('a tap during the question is swallowed; flippers alone spoil the wedding', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3165)) as LevelRaver31_3165;
  while (!level.isRoundOpen) await game.wait(0.1);
  await game.wait(0.3);
  // The player would wait for his turn.
  const option = level.nodeOf('rightBtn').toWorld({ x: 0, y: 0 });
  input.press(0, option);
  await game.wait(0.1);
  input.lift(0, option);
  expect([level.isRoundOpen, level.isRight]).toEqual([true, true]);

  for (const side of ['left', 'right', 'right', 'left', 'right', 'right', 'left']) {
    await game.wait(8);
    await game.tap(`${side}Btn`);
  }
  await game.wait(5);
  expect(['manFailFace', 'shoes2End', 'xinSp'].map((name) => level.isShown(name))).toEqual([true, true, false]);
});
