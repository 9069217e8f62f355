import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4098 } from './LevelRaver40_4098';

let level: LevelRaver40_4098;
let game: Player;
/** Longer than any of her lines. */
const line = 5;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4098)) as LevelRaver40_4098;
});

const give = async (...things: string[]) => {
  for (const thing of things) await game.drag(thing, 'girlConnector');
};

test('a shirt that is dropped nowhere goes back to the man, wherever he is', async () => {
  await game.tap('wcDoor');
  const before = level.nodeOf('tShirt').position;
  await game.drag('tShirt', 'dog');
  await game.wait(0.2);
  expect(level.nodeOf('tShirt').position).toEqual(before);
  expect([level.isShown('manTShirt_1'), level.nodeOf('tShirt').opacity]).toEqual([true, 0]);

  await give('toilet');
  await game.drag('tShirt', 'dog');
  await game.wait(0.2);
  const worn = level.nodeOf('manTShirt_2');
  const [shirt, place] = [level.nodeOf('tShirt'), worn].map((node) => node.toWorld({ x: 0, y: 0 }));
  expect([shirt.x, shirt.y]).toEqual([expect.closeTo(place.x, 3), expect.closeTo(place.y, 3)]);
  expect(worn.activeInHierarchy).toBe(true);
});

test('her outer tails take things too, but a tap on a thing beside them gives nothing', async () => {
  await game.tap('cosmetic');
  expect(level.actionNum).toBe(0);
  await game.drag('cat', { x: 590, y: 480 });
  expect(level.actionNum).toBe(1);
});

test('the hair has to wait from the first cut until both sides are cut', async () => {
  const { x, y } = level.nodeOf('armpitHair').worldPosition;
  await game.tap({ x, y: y - 40 });
  expect(game.isShown('waitSign')).toBe(false);
  await game.drag('scissors', 'scissorsConnector');
  await game.wait(1.9);
  expect(game.sounds()).toContain('~snip');
  await game.wait(2.1);
  await give('armpitHair');
  expect([level.actionNum, game.isShown('waitSign')]).toEqual([0, true]);
  await game.wait(1);
  expect(game.isShown('waitSign')).toBe(false);
  await give('armpitHair');
  expect([level.actionNum, level.isShown('#w8')]).toEqual([1, true]);
  expect(game.sounds()).not.toContain('~snip');
});

test('make-up given in the middle of a line leaves no mouth open', async () => {
  await game.wait(0.3);
  await give('cosmetic');
  await game.wait(line);
  expect(['#zui', '#zhuang-1', '#zhuang'].map((part) => level.isShown(part))).toEqual([false, false, true]);
});

test('the dog has to wait until the tenth line is spoken', async () => {
  await game.tap('wcDoor');
  await game.tap('iceboxTouch');
  await game.drag('scissors', 'scissorsConnector');
  await game.wait(line);
  await give('cosmetic', 'wicker', 'toilet', 'tShirt', 'eggplant', 'cat', 'tablecloth', 'flower', 'durian', 'armpitHair');
  expect(game.text('oneNum')).toBe('10');
  await game.drag('dog', 'dogConnector');
  expect([level.isShown('dog'), game.isShown('waitSign')]).toEqual([true, true]);
  await game.wait(line);
  await game.drag('dog', 'dogConnector');
  expect([level.isShown('dog'), game.text('oneNum'), game.text('totalNum')]).toEqual([false, '11', '/11']);
});

test('the dog comes last, and is told so; the man without a shirt can be pulled off his seat', async () => {
  await give('dog');
  expect([level.isShown('dog'), game.text('oneNum')]).toEqual([true, '0']);
  expect(level.speaker('girlSay').node.activeInHierarchy).toBe(true);
  await game.tap('wcDoor');
  await give('tShirt');
  const chest = level.nodeOf('tShirt').position;
  const toilet = level.nodeOf('toilet').position;
  await game.drag('toilet', 'girlConnector', { at: { x: chest.x - toilet.x, y: chest.y - toilet.y } });
  expect(level.isShown('toilet')).toBe(false);
});
