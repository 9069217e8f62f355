/*
 * Plays level 4081 through the workbench, each time from a new game whose opening has been heard
 * out. The tests drag, tap and slide, wait for a moment in the story by the name of a node, and
 * then compare what is shown with the level's counters. Most of them are about timing: what a deed
 * does while an earlier one is still running, above all when she is about to oversleep.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4081 } from './LevelRaver40_4081';

let level: LevelRaver40_4081;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4081)) as LevelRaver40_4081;
  await game.hearOut();
});

test('the poster loses the level, and leaves its warning', async () => {
  await game.drag('pictorial', 'girlAll1');
  await game.wait(15);
  expect([level.gameEnd, level.speedNum, GameData.addedStepTips.length, GameData.stepTipsError]).toEqual([true, 0, 1, true]);
});

// A counted deed has to stop the losing story wherever it has got to, be it at the clock or with
// the classmate already at the door.
test.each(['huggedPoster', 'timepieceDetail', 'classmateAll1'])(
  'a right action at "%s" saves her, and the door is still there',
  async (moment) => {
    await game.drag('pictorial', 'girlAll1');
    await game.until(moment);
    await game.tap('lightTouch');
    // Long enough for the rest of the losing story to show itself, if it had not been stopped.
    await game.wait(15);
    expect([level.isDecided, level.speedNum, GameData.stepTipsError]).toEqual([false, 1, false]);
    expect([moment, '#men3', 'girlAll1'].map(game.isShown)).toEqual([false, true, true]);
  },
);

test('one hammer is seen at a time, and the clock turns back where it is', async () => {
  await game.drag('hammer', 'girlAll1');
  await game.until('timepieceDetail');
  expect(['hammerToBlame', 'knockedOut'].map(game.isShown)).toEqual([true, false]);
  await game.wait(0.5);
  const hour = level.nodeOf('#zb3').angle;
  await game.drag('food', 'girlAll1');
  expect(['hammerToBlame', 'timepieceDetail'].map(game.isShown)).toEqual([false, true]);
  await game.wait(0.5);
  // The hand was on its way from 0 to -270, so a larger angle means that it is going back and has
  // not jumped.
  expect(level.nodeOf('#zb3').angle).toBeGreaterThan(hour);
  // Turning back takes 1 second and the clock stays for another 0.4; with the half second before,
  // 1.5 have passed.
  await game.wait(1);
  expect([level.nodeOf('#zb3').angle, game.isShown('timepieceDetail')]).toEqual([0, false]);
});

test('what is handed over before all is lost saves her at once, not after its line', async () => {
  // The pot and the warden are there only once the wardrobe is open.
  await game.slide('#men', 'right');
  await game.drag('pictorial', 'girlAll1');
  await game.until('classmateAll1');
  await game.wait(1);
  await game.drag('pot', 'auntAll');
  // Far too short for the warden's line: act has to clear the scene before the deed itself begins.
  await game.wait(0.1);
  expect(['classmateAll1', 'huggedPoster', 'girlAll1'].map(game.isShown)).toEqual([false, false, true]);
  await game.wait(15);
  expect([level.isDecided, level.gameEnd, level.speedNum]).toEqual([false, false, 1]);
});

// The deed forbids dragging her, and nothing allows it again when she dozes off, so she can't be
// carried twice.
test.each(['#yizi', 'computer'])('she is carried to "%s", is soon back in her bed, and stays there', async (place) => {
  const bed = level.nodeOf('girlAll1').position;
  await game.drag('girlAll1', place);
  await game.until('girlAll1');
  await game.wait(0.2);
  expect([level.nodeOf('girlAll1').position, level.drag('girlAll1').isDrag]).toEqual([bed, false]);
});

test('taken by her feet, she can still be laid over the chair', async () => {
  const at = { x: 140, y: 90 };
  const { x, y } = level.nodeOf('#yizi').worldPosition;
  // The finger ends 220 and 110 away from the chair, so it is her picture covering the middle of
  // the chair that has to count.
  await game.drag('girlAll1', { x: x + 220, y: y + 110 }, { at });
  expect(level.isDone('Computer')).toBe(true);
});

test('the warden shuts the door on nobody', async () => {
  await game.slide('#men3', 'right', 40);
  await game.until('rose');
  // Waking her again stops the timer that would have taken the visitor away, so he still stands
  // there when the warden leaves. The door must then replace him.
  await game.tap('lightTouch');
  await game.slide('#men', 'right');
  await game.drag('pot', 'auntAll');
  await game.until('#men3');
  expect(game.isShown('manAll')).toBe(false);
});

test('her phone rings at a tap', async () => {
  // A tap counts as a drag that slips, and so reaches the phone through droppedElsewhere.
  await game.tap('phone');
  expect(['phone', 'phoneDetail'].map(game.isShown)).toEqual([false, true]);
});

test('she says that she is up only when she is', async () => {
  const { x, y } = level.nodeOf('sittingUp').worldPosition;
  // Set after the opening, so there is no last call until somebody speaks again.
  const said = vi.spyOn(level, 'speak');
  const offerSocks = async () => {
    await game.drag('socks', { x, y: y + 200 });
    return said.mock.lastCall;
  };
  expect(await offerSocks()).toBeUndefined();
  await game.drag('food', 'girlAll1');
  // The food has made her sit up, so the same drop now finds her awake and is answered.
  expect(await offerSocks()).toEqual(['girlSay', 'level4081.addedUp']);
});
