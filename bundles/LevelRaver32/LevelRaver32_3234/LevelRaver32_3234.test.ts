import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver32_3234 } from './LevelRaver32_3234';

let level: LevelRaver32_3234;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3234)) as LevelRaver32_3234;
});

const adorn = async (...things: string[]) => {
  for (const thing of things) await game.drag('moneyOneTouchNode', `${thing}Connector`);
};
const veil = () => game.drag('gaitou', 'womanConnector', { atOnce: true });

test('the veil does not go with pyjamas', async () => {
  await game.slide('cabinetTouchNode', 'right');
  await veil();
  expect([level.oneNum, level.isShown('gaitou')]).toEqual([0, true]);
});

test('the plain box has no jewels for her yet, and she says so', async () => {
  await game.slide('cabinetTouchNode', 'right');
  await game.drag('hezi1', 'womanConnector');
  expect(game.text('womanSay')).toContain('发圈');
});

test('a knot on the open half of the wardrobe, above the box, is for the box', async () => {
  await game.slide('cabinetTouchNode', 'right');
  await adorn('cabinet');
  await game.drag('moneyOneTouchNode', { x: 220, y: 934 });
  expect([level.oneNum, level.isShown('hezi2')]).toEqual([2, true]);
});

test('a veil that is put on while the door opens still saves the wedding', async () => {
  await game.tap('phoneClickNode');
  await game.wait(0.5);
  await game.tap('phoneDetail');
  await game.drag('phone', 'phoneThrowConnector');
  await game.slide('cabinetTouchNode', 'right');
  await adorn('woman', 'bed', 'land', 'photo', 'window', 'cabinet', 'he', 'door');
  await veil();
  await game.wait(5);
  expect([level.isShown('bliss'), level.isShown('failEnd')]).toEqual([true, false]);
});

test('a double tap on the phone leaves the message to be read', async () => {
  const thumb = game.node('phoneClickNode').worldPosition;
  await game.tap(thumb);
  await game.wait(0.1);
  await game.tap(thumb);
  expect(level.isShown('phoneDetail')).toBe(true);
});

test('a bride without her veil is no win, though every knot is tied', async () => {
  const kept = vi.spyOn(level, 'secureWin');
  await adorn('woman', 'bed', 'land', 'photo', 'window', 'cabinet', 'he', 'door');
  await game.wait(12);
  expect([asked.outcome, kept.mock.calls]).toEqual(['lost', []]);
});

test('the phone goes on buzzing until it is out, wherever in the window frame it is dropped, and takes no knot', async () => {
  await game.tap('phoneClickNode');
  await game.wait(5);
  await game.tap('phoneDetail');
  expect([game.text('womanSay').includes('窗外'), level.isShown('buzz')]).toEqual([true, true]);
  await adorn('woman', 'land');
  await game.drag('moneyOneTouchNode', 'readPhone');
  expect(level.oneNum).toBe(2);
  await game.drag('phone', { x: 616, y: 1114 });
  await game.wait(1);
  expect([level.oneNum, level.isShown('magpie')]).toEqual([3, true]);
});

test('who tries the door hears whether it is its turn', async () => {
  await game.tap('doorConnector');
  expect(game.text('womanSay')).toContain('还没弄完');
  level.oneNum = 9;
  await game.drag('doorConnector', 'womanConnector');
  expect(game.text('womanSay')).toContain('就剩门');
});
