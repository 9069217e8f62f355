import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver21_2117 } from './LevelRaver21_2117';
import { initPieceLocation, pieces, placeOf, tileSide } from './slidingLock';

let level: LevelRaver21_2117;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(2117)) as LevelRaver21_2117;
});

test('the drill ends it while a door is opening, and he does not come back', async () => {
  await game.drag('answer1', 'manConnector');
  await game.drag('drill', 'manConnector');
  expect(level.isShown('drilling')).toBe(true);
  await game.until(() => level.gameEnd);
  expect(['man0', 'man1', 'manEnd'].filter((name) => level.isShown(name))).toEqual([]);
});

test('tiles keep to their cells however fast they are pushed, and go back at the button', async () => {
  const places = () => pieces.map((piece) => level.nodeOf(piece).position);
  const atFirst = pieces.map((piece) => placeOf(initPieceLocation[piece]));
  level.initOpen5Event();
  await game.wait(0.5);

  await game.tap('#pz4');
  level.play(level.push('#pz1'));
  await game.wait(0.1);
  level.play(level.push('#pz1'));
  await game.wait(0.3);
  expect(places()).toEqual(atFirst);

  await game.tap('#pz3');
  await game.wait(0.3);
  expect(places()).not.toEqual(atFirst);
  await game.tap('#an2');
  await game.wait(0.3);
  expect(places()).toEqual(atFirst);
});

test('a tile can be dragged into the gap', async () => {
  level.initOpen5Event();
  await game.wait(0.5);
  await game.slide('#pz1', 'up', tileSide);
  expect(level.lock.pieceLocation['#pz1']).toEqual(initPieceLocation.blank);
});

test('once her birthday is seen, the keypad can be touched', async () => {
  await game.drag('answer1', 'manConnector');
  await game.until(() => !level.isShown('door1'));
  await game.drag('answer2', 'manConnector');
  await game.until('#n1-1');
  await game.tap('walletClickNode');
  await game.until('bigPhotoClickNode');
  const keypad = level.nodeOf('door3').children[2];
  expect(level.nodeOf('bigPhotoClickNode').contains(keypad.toWorld({ x: 0, y: 0 }))).toBe(true);
});

test('whoever brings the bee at once hears nothing of thin lips at the tenth door', async () => {
  for (let door = 1; door < 9; door++) {
    await game.until(() => level.isTurnOf(door));
    level.solve(door);
  }
  await game.until(() => level.isTurnOf(9));
  await game.drag('hive', 'manConnector');
  await game.until(() => level.isTurnOf(10));
  expect(level.isShown('firstKiss')).toBe(false);
});
