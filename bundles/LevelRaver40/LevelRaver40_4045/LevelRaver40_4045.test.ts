/*
 * Plays parts of level 4045 in an opened game and checks the count of corrections in speedNum and
 * which nodes are shown. Before each test a new game is opened and the level entered, and both are
 * kept in shared variables. Drags are awaited and followed by a pause, because the level goes on
 * animating after the drop.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4045 } from './LevelRaver40_4045';

let level: LevelRaver40_4045;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4045)) as LevelRaver40_4045;
});

// Her face comes up twice on purpose. The first wipe hides her zone, so the second drop must not
// count, and the total is 2 instead of 3.
test('the tissue serves each face once, tears first too, and is then gone', async () => {
  for (const face of ['bestieHeadConnector', 'bestieHeadConnector', 'manLipConnector']) {
    await game.drag('tissue', face);
    await game.wait(1);
  }
  expect(level.speedNum).toBe(2);
  expect(['tissue', 'bestieTissue', 'lips1', 'lips2'].filter((name) => level.isShown(name))).toEqual([]);
});

// The print counts as a correction but does not use up the tissue: one for the stain and two for
// the faces make 3.
test('the tissue also wipes the shoe print off her dress, and still serves both faces', async () => {
  for (const stain of ['#m6', 'manLipConnector', 'bestieHeadConnector']) {
    await game.drag('tissue', stain);
    await game.wait(1);
  }
  expect([level.speedNum, level.isShown('#m6')]).toEqual([3, false]);
});

test('socks that are only tugged at, and a veil that is dropped nowhere, are worn again', async () => {
  // 40 is below the 50 that the socks must travel to come off.
  await game.slide('socks', 'left', 40);
  // The hand of this test takes things by their middle, where her face is.
  level.hide('womanHeadTouch');
  await game.drag('headdress', 'cake');
  await game.wait(0.2);
  // The list names what is not shown, so an empty one means that all three are worn again.
  expect(['#r3-2-1', 'womenHeaddress', 'womenVeil'].filter((name) => !level.isShown(name))).toEqual([]);
  expect(level.speedNum).toBe(0);
});
