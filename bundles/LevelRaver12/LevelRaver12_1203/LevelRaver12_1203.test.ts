/*
 * Plays level 1203 through taps, drags and timed waits, then checks the chain, the hints pushed to
 * GameData and where the nodes hang. Before a test the game is opened afresh and played on to the
 * gorge, so the tests about links start with an empty chain. The test of the opening lines enters
 * the level again to begin in the garage.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { GameData } from 'Script/Game/Data/GameData';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { engine, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver12_1203 } from './LevelRaver12_1203';
import { reachGorge } from './solution';

let level: LevelRaver12_1203;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(1203)) as LevelRaver12_1203;
  await reachGorge(newPlayer());
});

test('taps go through the lines before the search', async () => {
  level = (await enter(1203)) as LevelRaver12_1203;
  const start = engine.time;
  while (!level.isShown('1')) {
    if (level.isShown('impatience')) await game.tap('impatience');
    else await game.wait(0.1);
  }
  expect(engine.time - start).toBeLessThan(8);
});

test('nothing is added while she sinks, and what was refused is worn again; the chain takes drops too', async () => {
  const top = level.nodeOf('mqcNode').y;
  await game.drag('#bj3-yun', 'mqcTouchArea');
  // The coat arrives in the second the cloud's link takes to lower her, so it stays out of
  // selectRope and his coat slot shows again.
  await game.drag('waitaoArea', 'mqcTouchArea');
  expect([level.selectRope, level.isShown('gjySpine.gjy-wt')]).toEqual([['#sz-yun'], true]);
  await game.wait(1);
  await game.tap('siwaArea');
  await game.drag('waitaoArea', '#sz-yun');
  await game.wait(1.1);
  expect([level.selectRope, GameData.stepTipsHasBeenShown]).toEqual([
    ['#sz-yun', '#sz-waitao'],
    [0, 6, 4],
  ]);
  const [cloud, coat] = level.selectRope.map((name) => level.nodeOf(name));
  const sunk = top - level.nodeOf('mqcNode').y;
  // The coat begins 17 above the cloud's lower end, and she must hang lower than that. Two
  // overlaps of 17 and her grip of 5 take 39 off the sum of both heights.
  expect(sunk).toBeGreaterThan(-coat.y);
  expect(sunk).toBeLessThan(cloud.height + coat.height);
});

test('what is no link gets a word from her, also while he is on the phone', async () => {
  const said = vi.spyOn(level, 'startTalk');
  await game.tap('shoujiArea');
  for (const [thing, line] of [
    ['twig', 'addedTwig'],
    ['laoying', 'addedBeak'],
  ]) {
    await game.drag(thing, 'mqcTouchArea');
    expect(said).toHaveBeenLastCalledWith('talkNode4', `level1203.${line}`);
  }
  expect(level.selectRope).toEqual([]);
});

test('a revive hangs her where the last good link ends', async () => {
  await game.drag('#bj3-yaodai', 'mqcTouchArea');
  await game.wait(1.1);
  const { position } = level.nodeOf('mqcNode');
  await game.drag('#bj3-zzw', 'mqcTouchArea');
  // The glide takes 1 second and fall() another 0.7, so by 1.8 she has landed and gameFail has
  // been called.
  await game.wait(1.8);
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_RESURGENCE);
  expect(level.nodeOf('mqcNode').position).toEqual(position);
  expect([level.isShown('zzw'), level.isShown('#bj3-zzw'), level.isAnim]).toEqual([false, true, false]);
});
