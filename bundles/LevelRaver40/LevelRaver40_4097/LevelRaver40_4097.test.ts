/*
 * Opens a new game and enters the level before each test, then taps and waits as a player would
 * and reads the state of the nodes. Each test first waits for a node that shows up only after the
 * opening talk.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4097 } from './LevelRaver40_4097';

let level: LevelRaver40_4097;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4097)) as LevelRaver40_4097;
});

test('the portrait is handed in by a tap on any part of the button', async () => {
  await game.until('#anniu');
  await game.wait(1);
  // The button is 320 wide around its middle, so a tap 120 to the left is still on it.
  const { x, y } = level.nodeOf('anniu').toWorld({ x: 0, y: 0 });
  await game.tap({ x: x - 120, y: y + 20 });
  expect(level.isShown('#anniu')).toBe(false);
});

test('a tap on the witness ends his line, not his clues, and what is wrong with a refused portrait shakes', async () => {
  await game.until('drawNode');
  await game.wait(0.6);
  for (let line = 0; line < 5; line++) await game.tap('witness').then(() => game.wait(0.2));
  expect([level.isShown('#anniu'), game.text('referLabel_3')]).toEqual([true, expect.stringContaining('4.')]);

  // Kept before the tap. The first culprit has option 0 in each strip, so a strip shakes unless
  // the shuffle put that one first.
  const shown = [0, 1, 2, 3].map((strip) => level.nodeOf(`article_${strip}`).children[0].children[0]);
  await game.tap('#anniu');
  await game.wait(0.05);
  expect(shown.map(({ x }) => x !== 0)).toEqual(shown.map(({ name }) => !name.endsWith('_0')));
});
