/*
 * Plays the level through the workbench and checks the count, the flags and the spoken lines. A
 * new game is opened and level 7040 entered before each test, so no test depends on what another
 * has placed or woken.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver70_7040 } from './LevelRaver70_7040';

let level: LevelRaver70_7040;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(7040)) as LevelRaver70_7040;
});

test('stones are no rope, and a snake that is still hidden is only woken by the brick', async () => {
  await game.drag('stoneDrag', 'ropeNode1');
  await game.drag('brickDrag', 'handConnector');
  await game.wait(0.2);
  await game.drag('brickDrag', 'weedTouchNode');
  expect([level.speedNum, level.isHaveBeenUsed, level.isDecided]).toEqual([0, false, false]);
  expect(level.isShown('snakeConnector')).toBe(true);
});

test('the brick comes back from the snake, and then carries her', async () => {
  const home = level.nodeOf('brickDrag').position;
  await game.tap('weedTouchNode');
  await game.drag('brickDrag', 'snakeConnector');
  // Longer than the one second of animation2, after which stunSnake shows brickDrag again.
  await game.wait(1.5);
  expect(level.nodeOf('brickDrag').position).toEqual(home);

  await game.drag('brickDrag', 'girlConnector');
  expect([level.speedNum, level.isDecided]).toEqual([2, false]);
});

test.each([
  ['brokenRope', 'handConnector', 'added1'],
  ['frogTouchNode', 'girlConnector', 'added2'],
  ['savings', 'girlConnector', 'addedCoins'],
  ['stoneDrag', 'snakeConnector', 'added3'],
])('%s on %s is a thought that gets an answer', async (thing, to, line) => {
  // Only the stone's row needs this tap. It hides weedTouchNode and shows snakeConnector; without
  // it the stone's drop would end in the first branch of droppedElsewhere, with no line spoken.
  await game.tap('weedTouchNode');
  await game.drag(thing, to);
  expect(game.sounds()).toContain(level.changeCNorId(`level7040.${line}`));
  expect([level.speedNum, level.isShown('stoneDrag')]).toEqual([0, true]);
});
