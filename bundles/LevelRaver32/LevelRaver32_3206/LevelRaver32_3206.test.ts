import { input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver32_3206 } from './LevelRaver32_3206';

let game: Player;
let level: LevelRaver32_3206;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3206)) as LevelRaver32_3206;
});

test.each(['manConnector', 'dogConnector'])('his hair is hers as soon as it is off, even if it is dropped on "%s"', async (place) => {
  await game.tap('manHairDrag');
  expect([level.dtNumId, level.isShown('manNoHair')]).toEqual([0, false]);
  await game.drag('manHairDrag', place);
  await game.wait(9);
  expect([level.dtNumId, level.isShown('manHairDrag'), level.isShown('manNoHair')]).toEqual([1, false, true]);
});

test('a pull at the end of the bone brings it out of the handbag, once', async () => {
  await game.slide('boneEnd', 'up');
  await game.drag('gutou', 'dogConnector');
  await game.wait(9);
  expect([level.dtNumId, level.isShown('baoTouchNode')]).toEqual([1, false]);
});

test('the bone can be pulled out of the shut handbag right to the dog', async () => {
  await game.drag('boneEnd', 'dogConnector');
  await game.wait(9);
  expect([level.dtNumId, level.isShown('gutou'), level.isShown('chewedBone')]).toEqual([1, false, true]);
});

test('her phone, tapped between two floors, does not ring by itself later', async () => {
  await game.drag('erjiDrag', 'manConnector');
  await game.until('womanHappyFace');
  const place = level.nodeOf('phone').toWorld({ x: 0, y: 0 });
  input.press(1, place);
  input.lift(1, place);
  await game.wait(12);
  expect([level.dtNumId, level.isShown('womanPhoneOut')]).toEqual([1, true]);
});

test('her phone rings at a tap, while her perfume has to be brought to him', async () => {
  await game.drag('erjiDrag', 'manConnector');
  await game.wait(9);
  await game.tap('xsDrag');
  expect(level.isShown('xq')).toBe(false);
  await game.tap('phone');
  await game.wait(9);
  expect([level.dtNumId, level.isShown('phone'), level.isShown('womanPhoneOut')]).toEqual([2, false, false]);
});
