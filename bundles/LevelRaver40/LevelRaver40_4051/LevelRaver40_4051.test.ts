/*
 * Plays level 4051 through simulated taps and drags and checks what she says, what counts as given
 * to her and what is in sight. A fresh game is opened before each test, so neither lines already
 * said nor lengths already tied carry over. Most tests spy on subtitle and compare the keys of the
 * lines; actionNum tells how many things were accepted.
 */
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4051 } from './LevelRaver40_4051';

let level: LevelRaver40_4051;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4051)) as LevelRaver40_4051;
});

test.each([
  ['chest', 'addedChest'],
  ['fireman', 'addedUniform'],
  ['leftBalcony', 'addedGranny'],
  ['tallCactus', 'addedCactus'],
  ['clerk', 'addedShirt'],
])('whoever takes hold of "%s" hears why it stays', async (thing, line) => {
  const subtitle = vi.spyOn(level, 'subtitle');
  await game.drag(thing, 'girlConnector');
  expect(subtitle.mock.lastCall).toEqual([`level4051.${line}`]);
});

// The first tap is a drag that missed: it shows the leak and brings the line. The second is
// silent, because such a line is said once only.
test('a tap on the water tap loosens it, and it can still be taken', async () => {
  const subtitle = vi.spyOn(level, 'subtitle');
  await game.tap('faucet');
  await game.tap('faucet');
  expect(subtitle.mock.calls).toEqual([['level4051.addedTap']]);
  expect(level.isShown('leak')).toBe(true);
  await game.drag('faucet', 'girlConnector');
  expect(level.actionNum).toBe(1);
});

// The coat is let go 200 above its own middle and still reaches her. The pause outlasts her climb
// of half a second. With coat and socks gone, herClothes goes straight to the last line; otherwise
// addedClothes would come first.
test('what she keeps on is not taken for the cactus behind her', async () => {
  const subtitle = vi.spyOn(level, 'subtitle');
  const { x, y } = NodeUtils.getWorldMiddle(level.nodeOf('coat'));
  await game.drag('coat', { x, y: y + 200 });
  await game.drag('socks', 'girlConnector');
  await game.wait(1);
  await game.tap('herClothes');
  expect(subtitle.mock.calls).toEqual([['level4051.addedTop']]);
});

// Offsets from the middle of the coat, with y upwards. The first drag ends 300 below and misses,
// so the coat must be back on her for the second to find it at the same point.
test.each([
  ['the shirt between its halves', 0, 0],
  ['the hem', 30, -66],
  ['one sleeve', 90, 4],
  ['the sleeve of the arm that she hangs by', -108, 130],
])('her coat comes off by %s; let go beside her, it makes her say so', async (_, x, y) => {
  const subtitle = vi.spyOn(level, 'subtitle');
  const coat = level.nodeOf('coat').worldPosition;
  const at = { x: coat.x + x, y: coat.y + y };
  await game.drag(at, { x: coat.x, y: coat.y - 300 });
  expect([subtitle.mock.calls, level.actionNum]).toEqual([[['level4051.addedClothes']], 0]);
  await game.drag(at, level.nodeOf('escapeGirl').worldPosition);
  expect(level.actionNum).toBe(1);
});

test('what is held to her feet is taken, too', async () => {
  const { x, y } = NodeUtils.getWorldMiddle(level.nodeOf('socks'));
  await game.drag('sheet', { x, y: y - 50 });
  expect(level.actionNum).toBe(1);
});

// Its left edge, not its middle, has to lie beyond 375. With a width of 100 and an anchor of 0.5,
// x would have to exceed 425.
test('nothing of the umbrella is seen before one can get there', () => {
  const { x, width, anchorX } = level.nodeOf('umbrella');
  expect(x - width * anchorX).toBeGreaterThan(375);
});

// The bucket only makes her talk; the bag is accepted, and actionFinish hushes the subtitle before
// anything else.
test('a line about one thing is over as soon as the next is tied on', async () => {
  await game.tap('bucket');
  expect(level.speaker('subtitle').isTalking).toBe(true);
  await game.drag('bag', 'girlConnector');
  expect(level.speaker('subtitle').isTalking).toBe(false);
});
