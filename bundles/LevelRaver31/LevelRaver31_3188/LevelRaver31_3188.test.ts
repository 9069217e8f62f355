/*
 * Plays the level through real gestures and then reads the count of fixes, `speedNum`, and which
 * nodes are shown. Each test enters the level anew, so no fix carries over to the next.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3188 } from './LevelRaver31_3188';

let level: LevelRaver31_3188;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3188)) as LevelRaver31_3188;
});

test('the phone is thrown once it is 50 away, across or up', async () => {
  await game.slide('phone0', 'up', 40);
  await game.wait(0.3);
  expect(level.speedNum).toBe(0);
  await game.slide('phone0', 'right', 70);
  await game.wait(0.6);
  expect([level.speedNum, level.isShown('phone0')]).toEqual([1, false]);
});

// Three fixes, so 3. The list must be empty: neither the standing giggle nor the raised hand may
// come back with the other pose.
test('fist and giggle can be mended while he sits, and stay mended when he stands', async () => {
  await game.tap('quantouClickNode');
  await game.tap('touxiaoClickNode1');
  await game.slide('rightManTouchNode', 'up');
  expect(level.speedNum).toBe(3);
  expect(['touxiao2', 'touxiaoClickNode2', 'rightHandUp'].filter(game.isShown)).toEqual([]);
});

// The point is given in the sitting boy's own coordinates and turned into the world's; y grows
// upwards, so +100 lifts.
test('whoever lifts the sign lifts him with it', async () => {
  const sign = level.nodeOf('manSit').toWorld({ x: 148, y: 30 });
  await game.drag(sign, { x: sign.x, y: sign.y + 100 });
  expect([level.speedNum, game.isShown('manStand')]).toEqual([1, true]);
});

// The face zone lies inside the larger one that takes the swipe; the giggle still shown proves
// that the swipe was not taken for a tap.
test('a swipe that begins on his face stands him up, and cures no giggle', async () => {
  await game.slide('touxiaoClickNode1', 'up', 60);
  expect([level.speedNum, game.isShown('touxiao2')]).toEqual([1, true]);
});
