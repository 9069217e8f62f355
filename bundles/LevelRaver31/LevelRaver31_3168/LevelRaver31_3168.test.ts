/*
 * Plays the level through the workbench by dragging named things onto named targets, then checks
 * the outcome on the level object. The setup already plays the way out of the home, so a test
 * starts from the scene after it. Long waits let a scene run out, while short ones look in while
 * it is still going. Tests therefore depend on the order of drags and waits.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3168 } from './LevelRaver31_3168';

let level: LevelRaver31_3168;
let game: Player;
/** Longer than any scene. */
const scene = 12;

// A fresh game for each test, since the drags use up envelopes and tools. The wait before the drag
// lets the opening finish, the one after it the change of scene.
beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3168)) as LevelRaver31_3168;
  await game.wait(scene);
  await game.drag('xiang', 'woman1Connector');
  await game.wait(scene);
});

/**
 * Drags one at a time, in the order given, because the order of gifts is part of what is tested.
 * Zones are named without their Connector ending.
 */
const pay = async (stack: string, ...zones: string[]) => {
  for (const zone of zones) await game.drag(stack, `${zone}Connector`);
};

// The level is entered again because the setup has already left home by another pair, xiang to
// woman1Connector.
test.each([
  ['woman1Breath', 'xiang'],
  ['xiang', 'boat'],
  ['woman1Breath', 'boat'],
])('%s to %s is a way to leave home as well', async (thing, place) => {
  level = (await enter(3168)) as LevelRaver31_3168;
  await game.wait(scene);
  await game.drag(thing, place);
  await game.wait(scene);
  expect(level.isShown('album')).toBe(true);
});

// 1.1 seconds is short enough to catch the work under way: one job counted and the joint animation
// still showing.
test('she goes on knitting when the sweeping before it ends', async () => {
  await pay('saoba', 'rightWoman');
  await pay('maoxian', 'rightWoman');
  await game.wait(1.1);
  expect([level.woman1DoNum, level.nodeOf('womanAllAnim').opacity]).toEqual([1, 255]);
  await game.wait(scene);
  expect(level.nodeOf('rightWoman1').opacity).toBe(255);
});

// The broom goes straight to laji, not to a Connector, so it is dragged without pay. All three
// jobs must still count.
test('a tool can also be brought to its work', async () => {
  await game.drag('saoba', 'laji');
  await pay('chan', 'rightTable');
  await pay('maoxian', 'child');
  await game.wait(scene);
  expect(level.woman1DoNum).toBe(3);
});

// Listing both the ruined and the unspoilt names proves that older2 and leftSofa2 are gone as well
// as that the others are there.
test('what Mother buys after the raid is sealed, and she stays ruined', async () => {
  await pay('moneyOneTouchNode', 'leftWoman21', 'leftWoman22', 'leftMan1');
  await game.wait(scene);
  await pay('moneyOneTouchNode', 'leftOlder', 'leftHouse');
  const seen = ['older2', 'leftSofa2', 'older3', 'sealedFur', 'sealedSofa'].filter((name) => level.nodeOf(name).activeInHierarchy);
  expect(seen).toEqual(['older3', 'sealedFur', 'sealedSofa']);
});

// The spy is set after the first gifts, so what it heard last belongs to the third. The index
// staying at 2 shows that no envelope was spent.
test('Mother, who has all, says who still wants an envelope', async () => {
  await pay('moneyOneTouchNode', 'leftOlder', 'leftHouse');
  await game.wait(scene);
  const said = vi.spyOn(level, 'subtitle');
  await pay('moneyOneTouchNode', 'leftOlder');
  expect([level.money1Index, said.mock.lastCall?.[0]]).toEqual([2, 'level3168.addedSated']);
});

// Checked twice: after one second Mother cannot be dragged yet, and once the scene has run out she
// can.
test('when the raid comes last, Mother sets off only after it', async () => {
  for (const tool of ['saoba', 'chan', 'maoxian']) await pay(tool, 'rightWoman');
  await game.wait(scene);
  await pay('moneyTwoTouchNode', 'rightTable', 'rightBed', 'rightMan', 'rightWoman', 'child', 'rightHouse');
  await game.wait(scene);
  await pay('moneyOneTouchNode', 'leftOlder', 'leftHouse', 'leftWoman21', 'leftWoman22', 'leftMan1');
  await game.wait(1);
  expect(level.drag('leftOlder').isDrag).toBe(false);
  await game.wait(scene);
  expect(level.drag('leftOlder').isDrag).toBe(true);
});
