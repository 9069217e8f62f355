/*
 * Plays the level through drags, taps and slides, then reads its count and which nodes are shown.
 * Each test enters the level anew, since progress, the busy state and the lines already said live
 * in the level object.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver70_7047 } from './LevelRaver70_7047';

let level: LevelRaver70_7047;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(7047)) as LevelRaver70_7047;
});

// The plant's story keeps her busy for 3 seconds, so the tap after 3.5 is taken, and plant and
// glass make 2.
test('what is tried while she is busy does not count, and can be tried again', async () => {
  await game.drag('pottedDrag', 'ladyConnector');
  await game.drag('ballonDrag', 'ladyTouch');
  await game.tap('glassTouch');
  await game.slide('ladyTouch', 'down');
  expect([level.speedNum, level.isShown('notYet'), level.isShown('coatDrag')]).toEqual([1, true, false]);

  await game.wait(3.5);
  await game.tap('glassTouch');
  expect([level.speedNum, level.isShown('notYet')]).toEqual([2, false]);
});

// The first pull falls into the plant's 3 seconds and must leave the glass undone.
test('pulling raises the alarm like tapping, and it is not refused for good', async () => {
  await game.drag('pottedDrag', 'ladyConnector');
  await game.drag('glassTouch', 'plinth');
  expect(level.isDone('glass')).toBe(false);
  await game.wait(3.5);
  await game.drag('glassTouch', 'plinth');
  expect(level.isDone('glass')).toBe(true);
});

test('a coat that is dropped nowhere is back on her', async () => {
  await game.drag('coatDrag', 'pottedDrag');
  expect([level.isShown('ladyStandSpine'), level.isShown('coatless'), level.isDecided]).toEqual([true, false, false]);
});

test.each(['ladyTouch', 'coatDrag'])('she squats at a tap, also on her coat: %s', async (area) => {
  await game.tap(area);
  expect([level.isDone('squat'), level.isShown('ladyCrouchSpine'), level.isShown('ladyStandSpine')]).toEqual([true, true, false]);
  await game.wait(8);
  expect([level.isShown('ladyStandSpine'), level.isShown('coatless'), level.speedNum]).toEqual([true, false, 1]);
});

// Set to 8, the count becomes 9 of 10 with the plant. The hint follows 4 seconds after the story
// of 3, at 7, so a wait of 8 is enough.
test('when only the squat is left her knees speak up', async () => {
  const said = vi.spyOn(level, 'speak');
  level.speedNum = 8;
  await game.drag('pottedDrag', 'ladyConnector');
  await game.wait(8);
  expect([level.speedNum, said.mock.lastCall?.[1]]).toEqual([9, 'level7047.addedGuard']);
});
