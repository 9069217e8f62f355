import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver50_5073 } from './LevelRaver50_5073';

test('he repeats his clue when tapped, and a tap on one of the girls points at her button and picks nobody', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5073)) as LevelRaver50_5073;
  await game.until(() => level.isRoundOpen);
  await game.wait(0.5);

  const said = vi.spyOn(level, 'subtitle');
  await game.tap('heroTouch');
  expect(said.mock.calls).toEqual([['level5073.sound1']]);

  await game.tap('column2');
  await game.wait(0.1);
  const hops = ['answer0', 'answer1', 'answer2'].map((button) => !!level.nodeOf(button).sway);
  expect([hops, level.isRoundOpen]).toEqual([[false, false, true], true]);
});
