import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver70_7022 } from './LevelRaver70_7022';

let level: LevelRaver70_7022;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(7022)) as LevelRaver70_7022;
  await game.wait(0.2);
});

test('a growth that outlasts the opening refuses the rings and other things, and lifts him only after its line', async () => {
  await game.drag('kettleDrag', 'manConnector');
  await game.wait(3.6);
  await game.drag('manDrag', 'ringsConnector');
  expect([game.text('heightLabel'), level.isDone('Rings'), level.isShown('manConnector')]).toEqual(['125 cm', false, false]);
  await game.wait(4);
  expect([level.nodeOf('manbody').y, level.drag('manDrag').isDrag]).toEqual([15, true]);
});

test('the bump adds 10 cm and no step of growth', async () => {
  await game.wait(5);
  await game.tap('windowTouchNode2');
  await game.wait(6);
  await game.tap('windowTouchNode2');
  await game.wait(2);
  expect([game.text('heightLabel'), level.tallerCount, level.nodeOf('manbody').y]).toEqual(['130 cm', 0, 0]);
});

test('his wife asks for patience when something comes while he grows, and it then counts', async () => {
  await game.drag('milkDrag', 'manConnector', { atOnce: true });
  await game.drag('shoeDrag', 'manConnector', { atOnce: true });
  await game.until(() => level.speaker('ladySay').isTalking);
  expect([game.text('heightLabel'), level.isShown('shoeDrag')]).toEqual(['125 cm', true]);
  await game.drag('shoeDrag', 'manConnector');
  expect(game.text('heightLabel')).toBe('130 cm');
});

test('the rings can be pulled to him as well, and are used once', async () => {
  await game.wait(6);
  const rings = level.nodeOf('ringsTouchNode').toWorld({ x: 0, y: 0 });
  await game.slide(rings, 'right', 200);
  expect([game.text('heightLabel'), level.isDone('Rings')]).toEqual(['120 cm', true]);
  await game.wait(8);
  await game.slide(rings, 'right', 200);
  await game.wait(8);
  expect(game.text('heightLabel')).toBe('125 cm');
});
