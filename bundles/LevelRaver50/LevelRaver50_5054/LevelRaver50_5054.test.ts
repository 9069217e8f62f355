/*
 * Plays level 5054 through the workbench and checks what happens when tools are used too early, in
 * the wrong place or in the right order. Each test starts in a newly opened game and reads the
 * outcome from `actionNum`, from which nodes are shown, or from spied calls.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { LevelManager } from 'Script/Game/Level/LevelManager';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5054 } from './LevelRaver50_5054';

let level: LevelRaver50_5054;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5054)) as LevelRaver50_5054;
  // The opening keeps its mask up for 5 seconds, and no touch should be tried before it is gone.
  await game.wait(5.1);
});

const cutWith = async (tool: string, place = 'nannvScope') => {
  // Longer than the 0.2 seconds a door takes to glide open.
  await game.wait(0.3);
  await game.drag(tool, place);
  // The longest cut lasts 1.5 seconds, so it is finished and counted by now.
  await game.wait(2);
};

test('the magnifier does nothing while the curtain is shut', async () => {
  await game.slide('#m-guizi3', 'right', 90);
  await cutWith('glass');
  expect([level.actionNum, game.isShown('glass')]).toEqual([0, true]);
});

test('clipper and axe cut when they are spent too soon, and each adds its warning, which the mother repeats at the end', async () => {
  const speak = vi.spyOn(level, 'speak');
  await game.slide('kbScope', 'up');
  await cutWith('clipper');
  await game.slide('hydrantScope', 'right');
  await cutWith('axe');
  expect([level.actionNum, GameData.stepTipsError, new Set(GameData.addedStepTips).size]).toEqual([2, true, 2]);

  const regrets = ['level5054.addedNails', 'level5054.addedPane'];
  expect(speak.mock.calls.filter(([speaker]) => speaker === 'womanSay')).toEqual(regrets.map((line) => ['womanSay', line]));
  // Jumps close to the end. Two of the 12 cuts are lost, so the cat makes the tenth and last
  // possible one, and the regret added last is repeated.
  level.actionNum = 9;
  await cutWith('cat');
  expect(speak).toHaveBeenLastCalledWith('womanSay', regrets[1]);
});

test('what the toilet brings can be taken while it rises, and the jet ends with it', async () => {
  await game.tap('btn');
  // The shrimp takes 1.5 seconds to rise, so it is still on its way here.
  await game.wait(0.4);
  await game.drag('shrimp', 'nannvScope');
  await game.wait(2);
  expect([level.actionNum, game.isShown('#m-gaizi'), level.nodeOf('#m-shui').scaleY]).toEqual([1, true, 0]);
});

test('at the porthole no tool is spent too soon: the axe comes back, and the clippers find her nails', async () => {
  await game.slide('hydrantScope', 'right');
  await cutWith('axe', 'porthole');
  await game.slide('kbScope', 'up');
  await cutWith('clipper', 'porthole');
  await game.until('clipperDrag');
  expect([level.actionNum, game.isShown('axe'), game.isShown('clipper')]).toEqual([0, true, true]);
});

test('whoever takes up the axe hears what it is for, until the window is broken', async () => {
  const speak = vi.spyOn(level, 'speak');
  const heard = () => speak.mock.calls.filter(([, line]) => line === 'level5054.addedRules').length;
  await game.slide('hydrantScope', 'right');
  await cutWith('axe', 'window1');
  // Once when the hydrant door opens, and once when the axe is picked up.
  expect(heard()).toBe(2);
  await game.until('axe');
  await cutWith('axe');
  expect([heard(), level.actionNum]).toEqual([2, 1]);
});

test('whoever has spent a tool too soon can begin again at once', async () => {
  // Stubbed so that the test counts the restart without loading a scene.
  const restart = vi.spyOn(LevelManager.getInstance(), 'loadSceneToLevel').mockImplementation(() => {});
  await game.slide('kbScope', 'up');
  expect(game.isShown('again')).toBe(false);
  await cutWith('clipper');
  await game.until('again');
  await game.tap('again');
  expect(restart).toHaveBeenCalledOnce();
});
