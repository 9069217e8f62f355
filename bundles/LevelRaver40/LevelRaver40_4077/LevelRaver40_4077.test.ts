/*
 * Plays level 4077 through the workbench and checks what can be seen of it: refusals, ticks, page
 * turns and the finale. Each test gets a freshly opened game, level and player, so none depends on
 * another. The waits count, since the teacher's line and the page turn run on game time.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4077 } from './LevelRaver40_4077';
import { dress } from './solution';

let level: LevelRaver40_4077;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  level = (await enter(4077)) as LevelRaver40_4077;
  player = newPlayer();
});

test("another teacher's thing is refused with a cross", { timeout: 60_000 }, async () => {
  await player.drag('answer2_1', '1_1Connector');
  expect([level.mateCount, level.isShown('#error')]).toEqual([0, true]);
});

test('a thing that is worn is ticked off, and the wig costs the sheep its wool', { timeout: 60_000 }, async () => {
  await player.slide('pageView', 'left', 300);
  await player.drag('answer2_1', '2_1Connector');
  expect(['done2_1', 'done2_2', 'before2', 'after2'].map((name) => level.isShown(name))).toEqual([true, false, false, true]);
});

test('who swipes on during the line leaves its bubble behind, gets the tick, and turns no further page', { timeout: 60_000 }, async () => {
  // A function, not a value, because it is asked once during the line and again after the swipe.
  const isTalking = () => level.speaker('teacherAll1').isTalking;
  await dress(player, 1);
  await player.wait(0.5);
  expect(isTalking()).toBe(true);
  await player.slide('pageView', 'left', 300);
  await player.wait(0.5);
  expect(isTalking()).toBe(false);
  await player.slide('pageView', 'left', 300);
  await player.wait(8);
  // Pages count from 0, so 2 is the third page, reached by the two swipes alone. The eight seconds
  // leave time for an automatic turn, which would show up here as 3.
  expect([level.gamePageView?.pageIndex, level.nodeOf('page_1').child('right')?.active]).toEqual([2, true]);
});

test('a finished page marks its hint at once, and turns after the line', { timeout: 60_000 }, async () => {
  await dress(player, 1);
  // The step is the teacher's number minus one, hence `[0]` for the first.
  expect([GameData.stepTipsHasBeenShown, level.gamePageView?.pageIndex]).toEqual([[0], 0]);
  await player.wait(8);
  expect(level.gamePageView?.pageIndex).toBe(1);
});

test('the pupils come once, though the last two teachers are ready at almost the same time', { timeout: 60_000 }, async () => {
  for (let page = 1; page <= 4; page++) {
    await dress(player, page);
    await player.slide('pageView', 'left', 300);
  }
  // One pair is left over on both pages, so that a single drop can finish each of them in quick
  // succession.
  for (let pair = 1; pair < 6; pair++) await player.drag(`answer5_${pair}`, `5_${pair}Connector`);
  await player.slide('pageView', 'left', 300);
  for (let pair = 1; pair < 6; pair++) await player.drag(`answer6_${pair}`, `6_${pair}Connector`);
  await player.slide('pageView', 'right', 300);
  const { y } = level.nodeOf('pupils');
  await player.drag('answer5_6', '5_6Connector');
  await player.slide('pageView', 'left', 300);
  await player.drag('answer6_6', '6_6Connector');
  await player.until('finale');
  await player.wait(4);
  // The move is relative: a second run of the finale would add up to 1520.
  expect(level.nodeOf('pupils').y - y).toBe(760);
});
