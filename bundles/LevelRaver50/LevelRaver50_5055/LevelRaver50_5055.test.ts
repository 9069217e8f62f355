/*
 * Plays level 5055 through the simulated player and checks what the straight solution would not
 * show: tools tried too early, traps that lose, the man's hints and the different ways to bring
 * the phone. Each test starts from a newly opened game and reads the outcome from the level's
 * counter, its flags and the visibility of named nodes.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5055 } from './LevelRaver50_5055';

let level: LevelRaver50_5055;
let game: Player;

// The six seconds let the opening pass, so that tests start from a settled level.
beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5055)) as LevelRaver50_5055;
  await game.wait(6);
});

// The place is noted before the drag, so the check covers the way back as well as the count of 0.
test.each(['sun', 'hydraulic'])('the %s comes back uncounted when it is tried too early', async (thing) => {
  const home = level.nodeOf(thing).position;
  await game.drag(thing, 'murdererScope');
  await game.wait(2);
  expect([level.num, level.isShown(thing), level.nodeOf(thing).position]).toEqual([0, true, home]);
});

test('a tap fires the pistol, once it is loaded', async () => {
  const shots = () => [level.isShown('sp_hydraulic'), level.num];
  await game.tap('hydraulic');
  expect(shots()).toEqual([false, 0]);
  await game.drag('pepper', 'hydraulicScope');
  await game.tap('hydraulic');
  expect(shots()).toEqual([true, 1]);
});

// The traps are wrapped in functions because this table is built before beforeEach has set game;
// called directly here, they would find it undefined.
test.each([
  ['the plug', () => game.slide('plugScope', 'right', 70)],
  ['the goggles', () => game.drag('glasses', 'water1')],
])('%s loses, also after an escape', async (_, trap) => {
  await game.tap('pumpScope');
  await game.wait(3.1);
  await trap();
  await game.wait(5.2);
  expect([level.isShown('hei'), level.isShown('maskNode'), level.gameEnd]).toEqual([true, true, true]);
});

// Right is missing from the list because that is the pull that loses in the test above.
test('the plug is only pulled by its chain', async () => {
  for (const way of ['up', 'left', 'down'] as const) await game.slide('plugScope', way, 70);
  expect(level.isDecided).toBe(false);
});

test.each([
  ['sunglass', 'murdererScope', 'addedShades'],
  ['yun', 'sun', 'addedOvercast'],
  ['yun', 'mushroom', 'addedDry'],
  ['mushroom', 'cup', 'addedTiny'],
])('he has a word on the %s held out to the %s', async (thing, zone, line) => {
  const speak = vi.spyOn(level, 'speak');
  await game.drag(thing, zone);
  expect([speak.mock.lastCall, level.isShown(thing)]).toEqual([['manSay', `level5055.${line}`], true]);
});

// Compares who is active below before and after the drag. The last check holds only if exactly one
// girl is shown as found and she is the one who vanished; if nobody left, the undefined entry
// makes it fail.
test.each(['ring', 'glasses'])('the %s brings up the one who is missing below', async (thing) => {
  const below = () => level.nodeOf('girlNode').children.filter(({ active }) => active);
  const before = below();
  await game.drag(thing, 'water1');
  const [missing] = before.filter((girl) => !below().includes(girl));
  expect(before.filter(({ name }) => level.isShown(`${name}Found`))).toEqual([missing]);
});

test.each(['ring', 'glasses'])('the %s, held out while he is distracted, only has to wait', async (thing) => {
  await game.tap('pumpScope');
  await game.drag(level.nodeOf(thing).worldPosition, 'water1', { atOnce: true });
  expect(game.isShown('waitSign')).toBe(true);
  await game.wait(8);
  expect([level.isShown(thing), level.isDecided]).toEqual([true, false]);
});

// Skips the tap on the phone, so nothing of its show may linger: both phone nodes and the mask
// must be hidden.
test('the phone can be carried to him at once', async () => {
  await game.drag('iphoneScope', 'murdererScope');
  await game.wait(6);
  expect([level.num, level.isShown('iphone'), level.isShown('sp_iphone'), level.isShown('maskNode')]).toEqual([1, false, false, false]);
});

// Half a second after the tap the show is still running. The second girl is checked to prove that
// just the one who came for the phone appears.
test('the phone may be brought while it still shows off, and who leaves the pool for it appears behind the wall', async () => {
  await game.tap('iphoneScope');
  await game.wait(0.5);
  await game.drag('sp_iphone', 'murdererScope');
  await game.wait(6);
  const isInPyramid = (girl: string) => level.isShown(`${girl}Safe`);
  expect([level.num, level.isShown('iphone'), level.isShown('iphoneGirl'), isInPyramid('iphoneGirl'), isInPyramid('sunglassGirl')]).toEqual(
    [1, false, false, true, false],
  );
});
