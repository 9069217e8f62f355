import { input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver60_6035 } from './LevelRaver60_6035';

let level: LevelRaver60_6035;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(6035)) as LevelRaver60_6035;
});

test('only a pull of 50 downwards takes a thing off; otherwise it is worn again', async () => {
  for (const [direction, length] of [
    ['down', 45],
    ['right', 200],
    ['up', 200],
  ] as const) {
    await game.slide('mianmo', direction, length);
    await game.wait(0.2);
    expect([level.num, level.isShown('womenSP.mmo'), level.nodeOf('mianmo').opacity]).toEqual([1300, true, 0]);
  }
  await game.slide('mianmo', 'down', 55);
  expect([level.num, level.isShown('womenSP.mmo')]).toEqual([1200, false]);
});

test('each stocking takes off 100, also when the last comes first', async () => {
  for (const [i, stocking] of ['siwa4', 'siwa2', 'siwa1', 'siwa3'].entries()) {
    await game.slide(stocking, 'down', 60);
    expect(level.num).toBe(1200 - 100 * i);
    await game.wait(1.2);
  }
});

test('the wig and the trouser leg, which take a tap, may be pulled like the rest', async () => {
  await game.slide('clickHair', 'down', 90);
  await game.until('fengshan');
  await game.slide('kutuiClick', 'down', 90);
  await game.until('gangling');
});

test('the fan blows his wig off by a tap, too', async () => {
  await game.tap('clickHair');
  await game.until('fengshan');
  await game.wait(0.5);
  await game.tap('fengshan');
  await game.until('fanAtWork');
  expect(level.num).toBe(1200);
});

test.each([
  ['gangling', 1100],
  ['yaodai', 1200],
])('what is still pulled at when Granny has spoken comes off, but for the belt: %s', async (thing, load) => {
  await game.slide('waitao', 'down', 90);
  await game.until('yaodai');
  await game.hearOut();
  await game.tap('kutuiClick');
  await game.wait(0.5);
  const from = level.nodeOf(thing).toWorld({ x: 0, y: 0 });
  const to = { x: from.x, y: from.y - 150 };
  input.press(1, from);
  input.move(1, to);
  await game.wait(6);
  expect(level.num).toBe(1200);
  input.lift(1, to);
  await game.wait(1);
  expect([level.num, level.isDecided]).toEqual([load, false]);
});

test('whoever pulls at his hair while Granny speaks is asked to wait', async () => {
  await game.tap('kutuiClick');
  await game.wait(0.5);
  await game.slide('clickHair', 'down', 90);
  expect(['clickHair', 'waitSign'].map((name) => game.isShown(name))).toEqual([true, true]);
});
