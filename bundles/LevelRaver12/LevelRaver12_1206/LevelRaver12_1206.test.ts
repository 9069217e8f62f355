/*
 * Plays the level through the workbench's player and checks what is shown, counted and said.
 * Before each test the game is opened and entered anew and the opening awaited until proAll is up,
 * so the tests share two variables but no progress. Where a consequence follows only after a
 * spoken line, a test lets that line finish first. Late stages are reached by setting the count or
 * showing nodes by hand.
 */
import { engine, input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver12_1206 } from './LevelRaver12_1206';

let level: LevelRaver12_1206;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(1206)) as LevelRaver12_1206;
  await game.until('proAll');
});

test('taps go through the opening line by line', async () => {
  // Entered again, because the setup has already sat through the opening.
  level = (await enter(1206)) as LevelRaver12_1206;
  const start = engine.time;
  while (!level.isShown('proAll')) {
    // Taps shorten the lines only. The five steps of 0.2 and the pause of 1 in beforeSay last 2
    // seconds in any case.
    if (level.isShown('impatience')) await game.tap('impatience');
    else await game.wait(0.1);
  }
  expect(engine.time - start).toBeLessThan(8);
});

/**
 * Her zone comes first, his second, so [false, true] means that he alone would eat.
 */
const appetites = () => ['womanConnector', 'manConnector'].map((zone) => level.isShown(zone));

test('nobody takes the sweet potato before a prank on their side has been talked over', async () => {
  // Neither eater's zone is up yet, so hongshuDragEnd finds nobody and puts the potato back.
  for (const zone of ['balloonConnector', 'shoeConnector']) await game.drag('hongshuDrag', zone);
  expect([level.isDecided, level.speedNum, level.isShown('hongshu0')]).toEqual([false, 0, true]);
  await game.drag('shoeDrag', 'shoeConnector');
  expect(appetites()).toEqual([false, false]);
  await game.hearOut();
  expect(appetites()).toEqual([false, true]);
});

test('the hard ice cream waits for the kiss, and what misses goes back to its wearer', async () => {
  await game.slide('windowTouchNode', 'up');
  // The cone glides for 0.5 seconds before bingjilingDrag replaces it.
  await game.wait(0.6);
  await game.drag('bingjilingDrag', 'bingjilinConnector');
  await game.hearOut();
  await game.drag('tooEarly', 'fengConnector');
  await game.drag('waziDrag', 'fengConnector');
  await game.wait(1.5);
  expect([level.isShown('zuan'), level.isShown('gjy.r-gjy-wazi'), level.speedNum]).toEqual([false, true, 1]);
});

test('who holds the hard ice cream at the crack during the line about it has it drilled afterwards', async () => {
  // With nine counted, the balloon is the tenth and brings on the kiss. The ice cream scene is
  // skipped, so its two nodes are shown by hand.
  level.speedNum = 9;
  level.show(['bingjiling2', 'tooEarly']);
  await game.drag('balloonDrag', 'balloonConnector');
  await game.until('glint');
  // Pressed while the line still plays and held beyond its end: the drill may appear only after
  // the lift.
  input.press(1, { x: 330, y: 218 });
  input.move(1, { x: 440, y: 184 });
  await game.hearOut();
  expect(level.isShown('zuan')).toBe(false);
  input.lift(1);
  await game.until('zuan');
});

test('who blames the wrong one of the two hears of the other, and only then', async () => {
  const said = vi.spyOn(level, 'playSaySound');
  await game.drag('shoeDrag', 'balloonConnector');
  expect([said.mock.lastCall?.[0], level.speedNum]).toEqual(['level1206.addedOtherOne', 0]);
  // Cleared, or the answer to the first drop would count against the second, which lands on
  // neither of them.
  said.mockClear();
  await game.drag('shoeDrag', 'fengConnector');
  expect(said).not.toHaveBeenCalled();
});

test('his socks are blamed wherever on her they are dropped', async () => {
  await game.drag('waziDrag', { x: 272, y: 314 });
  expect(level.isShown('waziSpNode')).toBe(true);
});

test('she leaves the proposal to him', async () => {
  level.show('zuan');
  // Watched at speak, since sheSays goes there directly and never through playSaySound.
  const said = vi.spyOn(level, 'speak');
  await game.drag('zuan', 'balloonConnector');
  expect(said).toHaveBeenLastCalledWith('womanSay', 'level1206.addedHisTurn');
});

test('what is dragged to the crack too early or in vain is answered, and a tail pulled any way brings out its skunk', async () => {
  const said = vi.spyOn(level, 'speak');
  level.show(['bingjiling2', 'tooEarly']);
  for (const [thing, line] of [
    ['tooEarly', 'level1206.addedNotYet'],
    ['chopsticks', 'level1206.addedChopsticks'],
  ]) {
    await game.drag(thing, 'fengConnector');
    expect(said).toHaveBeenLastCalledWith('womanSay', line);
  }
  await game.slide('girl2TouchNode', 'up');
  expect(level.isShown('chouyouDrag')).toBe(true);
});

test('who only taps what is worn, fixed or far away hears what it is good for', async () => {
  const said = vi.spyOn(level, 'playSaySound');
  // Gives the latest line only. Each expected line differs from the one before it, so a tap
  // without an answer fails.
  const hears = async (thing: string) => {
    await game.tap(thing);
    return said.mock.lastCall?.[0];
  };
  for (const [thing, line] of [
    ['liefeng1', 'addedTooDeep'],
    ['huojian', 'addedNoLight'],
    ['balloonDrag', 'addedFarOff'],
    ['waziDrag', 'addedSocks'],
    ['baoDrag', 'addedBag'],
  ])
    expect(await hears(thing)).toBe(`level1206.${line}`);
  await game.drag('ovenFire', 'fireConnector');
  expect(said).toHaveBeenLastCalledWith('level1206.addedOven');
  level.swap('tooEarly', 'glint');
  expect(await hears('glint')).toBe('level1206.addedTooDeep');
});
