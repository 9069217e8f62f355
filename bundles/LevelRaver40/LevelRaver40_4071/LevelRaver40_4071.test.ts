import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4071 } from './LevelRaver40_4071';

let level: LevelRaver40_4071;
let game: Player;
const scraps = [1, 2, 3, 4, 5, 6, 7, 8].map((i) => `paper${i}`);

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4071)) as LevelRaver40_4071;
});

test('what is dropped nowhere is worn again', async () => {
  for (const [thing, worn] of [
    ['tie', 'tieGirl'],
    ['scarf', '#1lj'],
  ]) {
    await game.drag(thing, 'titleTouch');
    await game.wait(0.2);
    expect([level.nodeOf(thing).opacity, level.isShown(worn)]).toEqual([0, true]);
  }
  expect(level.satisfiedNum).toBe(0);
});

test.each([
  ['a pull', () => game.slide('tableclothTouch', 'down'), 0],
  ['the first scrap', () => game.drag('paper1', 'trashCanNode'), 1],
])('%s bares the bin under the cloth, and the litter counts when all of it is gone', async (_, bare, thrown) => {
  await bare();
  expect([level.isShown('#hbu3'), level.paperNum]).toEqual([false, thrown]);
  for (const scrap of scraps.slice(1)) await game.drag(scrap, 'trashCanNode');
  if (!thrown) await game.drag('paper1', 'trashCanNode');
  expect([level.paperNum, level.satisfiedNum, level.isShown('#hbu3')]).toEqual([8, 10, true]);
});

test('hair is combed by two taps, one soon after the other', async () => {
  await game.tap('girlHeadTouch');
  await game.wait(3.2);
  await game.tap('girlHeadTouch');
  expect(level.isShown('#3tf')).toBe(false);
  await game.tap('girlHeadTouch');
  expect(level.isShown('#3tf')).toBe(true);
});

test('the hen is pulled out of her hair as well, and the milk put on the table', async () => {
  await game.slide('girlHeadTouch', 'right', 200);
  expect(level.isShown('#3tf')).toBe(true);
  await game.drag('drinkMilk', 'mat');
  expect([level.satisfiedNum, level.isShown('poker1'), level.isShown('pokerNode')]).toEqual([20, false, true]);
});

test.each([
  ['poker2_1', 'manPokerConnector', 'pokerGirl2_2', 'pokerMan2_1'],
  ['poker2_2', 'manPokerConnector', 'pokerGirl2_1', 'pokerMan2_2'],
  ['poker3_1', 'girlPokerConnector2', 'pokerGirl2_1', 'pokerMan2_2'],
  ['poker3_2', 'girlPokerConnector2', 'pokerGirl2_2', 'pokerMan2_1'],
])('%s makes two pairs', async (card, to, hers, his) => {
  await game.drag('poker1', 'girlPokerConnector1');
  await game.drag(card, 'titleTouch');
  await game.wait(0.2);
  await game.drag(card, to);
  const pairs = ['pokerGirl2_1', 'pokerGirl2_2', 'pokerMan2_1', 'pokerMan2_2'];
  expect(pairs.filter((pair) => level.isShown(pair))).toEqual([hers, his]);
  expect([level.satisfiedNum, level.isShown(card)]).toEqual([20, false]);
});

test('the forehead is wiped for 0.9 seconds, and nobody can take the silk away', async () => {
  await game.drag('scarf', 'manHeadConnector');
  expect(level.nodeOf('scarf').y).toBe(290);
  await game.wait(0.5);
  await game.drag('scarf', 'titleTouch', { seconds: 0.1 });
  expect([level.nodeOf('scarf').y, level.satisfiedNum]).toEqual([290, 0]);
  await game.wait(0.3);
  expect([level.isShown('scarf'), level.isShown('#2han'), level.satisfiedNum]).toEqual([false, false, 10]);
});

test('cards left for last are mentioned; exchanged, they make the picture at once', async () => {
  await game.slide('tableclothTouch', 'up');
  for (const scrap of scraps) await game.drag(scrap, 'trashCanNode');
  for (const place of ['manHeadTouch1', 'manHeadTouch2', 'titleTouch']) await game.tap(place);
  await game.doubleTap('girlHeadTouch');
  await game.slide('girlEmoteTouch', 'left', 60);
  await game.drag('tie', 'manTieConnector');
  await game.drag('scarf', 'manHeadConnector');
  const said = vi.spyOn(level, 'subtitle');
  await game.drag('poker1', 'manPokerConnector');
  expect(said).toHaveBeenLastCalledWith('level4071.addedLadiesFirst');
  await game.drag('poker1', 'girlPokerConnector1');
  await game.wait(6);
  expect(said).toHaveBeenLastCalledWith('level4071.addedCards');
  expect([level.satisfiedNum, asked.outcome]).toEqual([90, undefined]);
  await game.drag('poker3_1', 'girlPokerConnector2');
  await game.wait(0.1);
  expect([level.isShown('manCheers'), asked.outcome]).toEqual([true, undefined]);
  await game.wait(5);
  expect(asked.outcome).toBe('won');
});
