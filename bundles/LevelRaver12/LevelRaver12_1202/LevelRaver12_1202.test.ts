/*
 * Plays level 1202 in the opened game and checks when a clue counts, through passAnswers and the
 * nodes on show. Each test enters the level afresh, so neither depends on the other.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver12_1202 } from './LevelRaver12_1202';

let level: LevelRaver12_1202;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  game = newPlayer();
  level = (await enter(1202)) as LevelRaver12_1202;
});

test('taps on a clue all through the opening neither find it nor use it up', async () => {
  const wardrobe = { x: 102, y: 620 };
  while (!level.isShown('perspectiveMirror')) {
    expect(level.passAnswers).toEqual([]);
    await game.tap(wardrobe);
  }
  await game.tap(wardrobe);
  expect(level.passAnswers).toEqual(['qunziArea']);
});

test('a screen hides the room from the lens, counts only when exposed, and opens until then', async () => {
  const beside = { x: 700, y: 250 };
  await game.until('perspectiveMirror');
  await game.tap('#shexiangtou');
  await game.tap('#baoxian');
  await game.tap(beside);
  expect([level.passAnswers, level.isShown('#baoxian1'), level.isShown('#shexiangkuang')]).toEqual([[], false, false]);
  await game.tap('#shexiangtou');
  // The first tap exposes the clue, the second puts the screen away and thereby counts it. The
  // opener tapped after that must not bring the screen back.
  await game.tap('#jiankong1');
  await game.tap('#jiankong1');
  await game.wait(1);
  await game.tap('#shexiangtou');
  expect([level.passAnswers, level.isShown('#shexiangkuang')]).toEqual([['#jiankong1'], false]);
});
