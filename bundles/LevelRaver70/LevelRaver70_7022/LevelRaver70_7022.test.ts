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

test('a growth that outlasts the opening keeps him from the rings and from other things, and lifts him after its line', async () => {
  await game.drag('kettleDrag', 'manConnector');
  await game.wait(3.6);
  await game.drag('manDrag', 'ringsConnector');
  expect([game.text('heightLabel'), game.isShown('waitSign'), level.isShown('manConnector')]).toEqual(['125 cm', true, false]);
  await game.wait(4);
  expect([level.nodeOf('manbody').y, level.isDone('Rings'), game.isShown('waitSign')]).toEqual([15, false, false]);
});

test('the bump adds 10 cm and no step of growth', async () => {
  await game.wait(5);
  const upperWindow = level.nodeOf('windowTouchNode2').toWorld({ x: 0, y: 0 });
  await game.tap(upperWindow);
  await game.wait(6);
  await game.tap(upperWindow);
  await game.wait(2);
  expect([game.text('heightLabel'), level.tallerCount, level.nodeOf('manbody').y]).toEqual(['130 cm', 0, 0]);
});

test('what is held out to him while he grows has to wait', async () => {
  await game.wait(6);
  await game.drag('milkDrag', 'manConnector');
  await game.drag('shoeDrag', 'manConnector', { atOnce: true });
  expect([game.text('heightLabel'), level.isShown('shoeDrag'), game.isShown('waitSign')]).toEqual(['125 cm', true, true]);
  await game.until('manConnector');
  await game.drag('shoeDrag', 'manConnector');
  expect([level.isDone('Shoes'), game.isShown('waitSign')]).toEqual([true, false]);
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
