import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3159 } from './LevelRaver31_3159';

let level: LevelRaver31_3159;
let game: Player;
const head = { x: 375, y: 700 };

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3159)) as LevelRaver31_3159;
});

test('nothing holds on the bare head, and the dryer waits for all ten', async () => {
  await game.drag('#m13', head);
  expect([level.speedNum, game.sounds().at(-1)]).toEqual([0, level.changeCNorId('level3159.sound8')]);
  await game.drag('jiandao', 'renConnector');
  await game.wait(1.3);
  for (const thing of ['furDrag', '#m13', '#m14']) await game.drag(thing, head);
  expect([level.speedNum, level.isShown('#m14'), level.isDecided]).toEqual([2, true, false]);
});

test('hair that is pulled at before it is cut hurts her', async () => {
  await game.drag({ x: 470, y: 484 }, head);
  expect(game.sounds()).toContain(level.changeCNorId('level3159.added1'));
});

test('a dog that is pushed away under the scissors has still been shorn', async () => {
  await game.drag('jiandao', 'dogConnector');
  await game.slide({ x: 190, y: 110 }, 'right');
  await game.wait(1.5);
  expect([level.isShown('dibanConnector'), level.isShown('dogfur'), GameData.stepTipsError]).toEqual([true, true, false]);
  expect(level.isShown('again')).toBe(false);
});

test('whoever has pushed the dog away with all its hair can begin again at once', async () => {
  await game.slide('dogTouchNode', 'right');
  await game.until('armour');
  expect(level.isShown('again')).toBe(true);
});

test('a dog with all its hair does not roll aside when it is pulled up to her head', async () => {
  for (let pull = 0; pull < 2; pull++) {
    await game.drag('dogTouchNode', 'renConnector');
    await game.wait(1);
  }
  expect(level.isShown('dogTouchNode')).toBe(true);
});

test.each([
  ['#m14', 'kongtiaoTouchNode', 'kongtiao', 'y'],
  ['chuizi', 'dibanConnector', '#m15', 'x'],
] as const)('%s is no use yet, and what is in its way shows how it moves', async (tool, to, yielding, way) => {
  await game.drag('jiandao', 'dogConnector');
  await game.wait(2);
  await game.drag(tool, to, { atOnce: true });
  await game.wait(0.1);
  expect(level.nodeOf(yielding).sway?.[way]).toBeGreaterThan(15);
});
