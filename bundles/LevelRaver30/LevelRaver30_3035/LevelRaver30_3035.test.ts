/*
 * Plays the real level through the workbench and checks the rules that are easy to break: what the
 * axe costs, how soda is shaken, and what happens when crossings overlap. Gestures go in through
 * the player, and the outcome is read from the level's nodes, the game data or spies. The waits
 * are tied to the durations in the crossings, so a slower animation can fail a test here.
 */
import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { ShieldingLayer } from 'Script/Core/UI/ShieldingLayer';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver30_3035 } from './LevelRaver30_3035';

let level: LevelRaver30_3035;
let game: Player;

// Things are used up and counters run on during a level, so every test enters it anew.
beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3035)) as LevelRaver30_3035;
});

// The error flag and the button are checked as soon as the log is there, without waiting for the
// balloons to finish flying off.
test('the tree felled under the balloons loses them, and one can begin again at once', async () => {
  await game.drag('#fuzi', 'treeConnector');
  await game.until('#muqiao');
  expect([level.isShown('#qiqiu'), GameData.stepTipsError, level.isShown('again')]).toEqual([false, true, true]);
});

test('an axe held out while the balloons fly fells nothing, and afterwards costs nothing', async () => {
  await game.drag('#qiqiu', 'oldWomanConnector');
  await game.wait(1);
  // One second in, the crossing still has over three to run and touches are shielded. The axe is
  // reached for by its position on the screen.
  await game.drag(level.nodeOf('#fuzi').worldPosition, 'treeConnector');
  await game.wait(7);
  expect(level.isShown('#muqiao')).toBe(false);
  // By now the balloons have been given away and are hidden, so felling the tree no longer counts
  // as an error.
  await game.drag('#fuzi', 'treeConnector');
  await game.until('#muqiao');
  expect([GameData.stepTipsError, level.isShown('again')]).toEqual([false, false]);
});

test('soda that is shaken sideways stays flat', async () => {
  const { y } = level.nodeOf('colaMoveNode').toWorld({ x: 0, y: 0 });
  // The target has the node's own height, so only x changes, and three rounds add nothing to a
  // count that takes vertical travel alone.
  for (let i = 0; i < 3; i++) await game.drag('colaMoveNode', { x: 60, y });
  expect(level.isShown('colaTouchNode')).toBe(false);
});

test('soda that is let go while it is shaken is not refused', async () => {
  const play = vi.spyOn(AudioManager.getInstance(), 'playSound');
  await game.drag('colaMoveNode', { x: 690, y: 640 });
  // One short drag stays within the 400 that are needed, so the unshaken bottle is still the one
  // on show.
  expect(level.isShown('colaMoveNode')).toBe(true);
  expect(play.mock.calls.map(([name]) => name)).not.toContain(AudioName.refuse);
});

test('a granny who is still on her way gets her egg when the next one sets off', async () => {
  await game.drag('oldWomanTouchNode', 'wirePole1Connector');
  // The wire takes 2 seconds and the view 0.2 to return, so the first granny is now on her 2
  // second walk and hands are free.
  await game.wait(2.2);
  await game.drag('#yun', 'oldWomanConnector');
  expect(['1', '2', 'seated1', 'seated2', 'walker'].map((name) => level.isShown(name))).toEqual([false, false, true, false, false]);
  // The cloud takes 2.5 seconds, the view 0.2 and the walk 1, which makes 3.7.
  await game.wait(4);
  expect(level.isShown('seated2')).toBe(true);
});

test('a granny who is taken to a thing hears that it has to come to her, and the sock is for the trees', async () => {
  const speak = vi.spyOn(level, 'speak');
  await game.drag('oldWomanTouchNode', '#bag');
  expect(speak).toHaveBeenLastCalledWith('clerkSay', 'level3035.addedFetch');

  await game.tap('#caocong');
  await game.drag('#wazi', 'oldWomanConnector');
  expect(speak).toHaveBeenLastCalledWith('clerkSay', 'level3035.addedSock');
});

test('the hanger and the tied sock can be taken to a granny, as she to them', async () => {
  await game.drag('hanger', 'oldWomanConnector');
  expect(['1', 'hanger', 'wirePole1Connector'].map((name) => level.isShown(name))).toEqual([false, false, false]);

  await game.wait(3);
  await game.tap('#caocong');
  await game.drag('#wazi', 'coupleTreeConnector');
  await game.drag('#tanliwa', 'oldWomanConnector');
  // The loaded sock is shown for one second only, so this has to be checked right after the drop.
  expect(['2', '#tanliwa', '#tanliwa2'].map((name) => level.isShown(name))).toEqual([false, false, true]);
});

test('the bush is pulled off the sock, as well as tapped', async () => {
  const { x } = level.nodeOf('#caocong');
  await game.slide('#caocong', 'left', 70);
  await game.wait(1);
  // Exactly 200 also proves that the bush was pushed once, since the push is relative and a second
  // one would add to it.
  expect(level.nodeOf('#caocong').x - x).toBe(200);
});

test('the view has come to rest when hands are free again', async () => {
  await game.drag('#yun', 'oldWomanConnector');
  expect(level.bg.x).not.toBe(0);
  // The shield is lifted only after the view has been brought back, so its end is the moment to
  // measure.
  await game.until(() => !ShieldingLayer.node()?.child('main')?.active);
  expect(level.bg.x).toBeCloseTo(0);
});
