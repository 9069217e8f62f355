/*
 * Plays the level of the two boys through the workbench and checks what is shown, what is heard
 * and where things stand. Before each test a fresh game enters the level. give then hands over the
 * first few gifts in the order in which the parcel offers them, and waits after each until the
 * thanks are over. Tests about the offer and the exchange give all eight first, as the boys cannot
 * change places earlier.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3174 } from './LevelRaver31_3174';

let level: LevelRaver31_3174;
let game: Player;
/** Longer than any line. */
const line = 6;
const [city, village] = ['leftConnector', 'rightConnector'];
/**
 * The order matters: each gift brings out the next one, and i 0, 2, 4, 6 go to the village, the
 * others to the city.
 */
const gifts = ['moneyDrag', 'photoDrag', 'foodDrag', 'phoneDrag', 'zhuanDrag', 'bookDrag', 'liandaoDrag', 'cameraDrag'];

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3174)) as LevelRaver31_3174;
  // Its pictures are measured the first time.
});

/** They belong to the village and to the city in turn. */
const give = async (count: number) => {
  for (const [i, gift] of gifts.slice(0, count).entries()) {
    await game.drag(gift, i % 2 ? city : village);
    await game.wait(line);
  }
};
const offered = () => gifts.filter((gift) => level.isShown(gift));

test('a gift that nobody there needs comes back with a word to it', async () => {
  const home = level.nodeOf('moneyDrag').position;
  await game.drag('moneyDrag', city);
  await game.wait(0.2);
  expect([level.speedNum, level.isShown('grandma2'), level.nodeOf('moneyDrag').position]).toEqual([0, false, home]);
  expect(game.sounds()).toHaveLength(1);
});

test('the next gift waits until the thanks for the last one are said', async () => {
  await game.drag('moneyDrag', village);
  expect([offered(), game.sounds()]).toEqual([[], expect.arrayContaining(['~right'])]);
  await game.wait(line);
  expect([offered(), level.nodeOf('photoDrag').scale]).toEqual([['photoDrag'], 1]);
});

// Four gifts bring out the bricks, and by then grandma2 has replaced grandma1, so hers is the
// angle to watch.
test('once the wall is closed nobody shivers', async () => {
  await give(4);
  const granny = level.nodeOf('grandma2');
  const before = granny.angle;
  await game.wait(0.1);
  expect(granny.angle).not.toBe(before);
  await game.drag('zhuanDrag', village);
  await game.wait(1);
  expect([granny.angle, level.isShown('fadou1'), level.isShown('fadou2')]).toEqual([0, false, false]);
});

// The loop in offer asks covers for nothing but its size, so the spy itself can stand in for a
// popup. Of the two calls one comes from the tap, the other from that ten-second loop.
test('whoever misses the offer hears it again, and at a tap on the empty parcel, but under no popup', async () => {
  await give(8);
  await game.wait(line);
  const said = vi.spyOn(level, 'speak');
  GameData.covers.add(said);
  await game.wait(15);
  expect(said).not.toHaveBeenCalled();
  GameData.covers.delete(said);
  await game.tap('parcel');
  await game.wait(15);
  expect(said.mock.calls).toEqual(Array(2).fill(['camerasay', 'level3174.sound15']));
});

// Both directions run the same course: too early, beside the home, into the home, and once more
// after the decision, when nothing may move any more.
test.each([
  ['leftChild', 'rightChild', 'rightChildConnector'],
  ['rightChild', 'leftChild', 'leftChildConnector'],
])('%s changes places with the other boy, for good', async (child, other, home) => {
  const places = [level.nodeOf(child).position, level.nodeOf(other).position];
  const now = () => [level.nodeOf(child).position, level.nodeOf(other).position];
  await game.drag(child, home);
  await game.wait(0.2);
  expect(now()).toEqual(places);

  await give(8);
  await game.wait(line);
  expect(GameData.stepTipsHasBeenShown).toHaveLength(8);
  await game.drag(child, 'parcel');
  await game.wait(0.2);
  expect(now()).toEqual(places);

  await game.drag(child, home);
  await game.wait(0.3);
  expect(now()).toEqual(places.toReversed());
  await game.drag(child, 'parcel');
  expect(now()).toEqual(places.toReversed());
  // Two farewells, the black screen and its pauses of 1 and 1.5 seconds have to fit in here.
  await game.wait(2 * line + 7);
  expect([level.isShown('#beijing2'), asked.outcome]).toEqual([true, 'won']);
});
