import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver50_5007 } from './LevelRaver50_5007';

let level: LevelRaver50_5007;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5007)) as LevelRaver50_5007;
});

test('what is mended before they change places stays mended after', async () => {
  await game.drag('rolex1', 'supremo1');
  await game.tap('#duzi1');
  await game.slide('manHair1ClickNode', 'down');
  await game.tap('face2Node');
  await game.slide('#506-g-jd', 'up');
  await game.drag('supremo1', 'cleaner2');
  expect(level.speedNum).toBe(60);
  expect(['#duzi-2', '#tofa-1', 'manHair2ClickNode', 'face1Node', '#sxt1'].filter(game.isShown)).toEqual([]);
  expect(game.isShown('rolex4')).toBe(true);
});

test('carrying her off by the face does not wake her', async () => {
  await game.drag('face2Node', 'supremo1');
  expect([level.isDone('swap'), level.isDone('face')]).toEqual([true, false]);
});

test.each([
  ['face2Node', 'girl', 'face'],
  ['#duzi1', 'bucket', 'belly'],
])('who pulls at %s means what a tap does', async (area, to, action) => {
  await game.drag(area, to);
  expect([level.isDone(action), level.isDone('swap')]).toEqual([true, false]);
});

test('the cream works under the lifted fringe, and once', async () => {
  await game.drag('ru', 'ba');
  expect(level.speedNum).toBe(0);
  await game.wait(0.2);
  await game.slide('girlHairClickNode', 'up');
  await game.drag('ru', 'ba');
  await game.wait(1.4);
  await game.drag('ru', 'girlHead');
  expect([level.speedNum, game.isShown('#tof1')]).toEqual([10, true]);
});

test('whoever only taps the camera hears where it ought to look', async () => {
  await game.tap('#506-g-jd');
  expect([level.isDone('camera'), game.sounds().includes(level.changeCNorId('level5007.added3'))]).toEqual([false, true]);
});
