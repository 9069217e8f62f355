/*
 * Plays the wedding level in the opened game and checks that bride and groom change places only
 * after the best man's hand is gone, whichever of the two is dragged, and that a push on her chin
 * does not move her. Taps and drags go through the game, while results are read from the level's
 * nodes, its score and spied methods. The longer waits let the half second move end before places
 * are read.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver30_3013 } from './LevelRaver30_3013';

test('the groom changes sides only when he is dragged and the bride is free, and takes his faults along', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3013)) as LevelRaver30_3013;
  const marked = vi.spyOn(GameData, 'pushStepTips');
  const isLeftOfHer = () => level.nodeOf('man1All').x < level.nodeOf('woman1All').x;
  // Grabs him low, clear of the eye zone and the corsage, which lie over him and take touches of
  // their own.
  const byHisLegs = { at: { x: 0, y: -140 } };
  await game.wait(0.2);

  await game.drag('man1All', 'woman1All', byHisLegs);
  await game.wait(0.7);
  expect([isLeftOfHer(), level.speedNum]).toEqual([false, 0]);

  await game.tap('man2handClickNode');
  await game.tap('man1EyeClickNode');
  await game.wait(0.7);
  expect([isLeftOfHer(), level.speedNum]).toEqual([false, 20]);

  await game.drag('man1All', 'woman1All', byHisLegs);
  await game.wait(0.7);
  await game.drag('groomIsCorsage', 'bestManCorsage');
  // 10 for the hand and 10 for the eyes, then 5 for the sides and 5 for the corsages.
  expect([isLeftOfHer(), level.speedNum]).toEqual([true, 30]);
  expect(level.nodeOf('groomIsCorsage').x).toBeLessThan(0);

  await game.tap('maidsHand');
  expect(marked).not.toHaveBeenCalledWith(2);
  await game.tap('bestMansHand');
  expect(marked).toHaveBeenCalledWith(2);
});

test('the bride may as well be brought to the groom', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3013)) as LevelRaver30_3013;
  const places = () => ['woman1All', 'man1All'].map((who) => level.nodeOf(who).position);
  const [hers, his] = places();
  const said = vi.spyOn(level, 'playSaySound');
  const bring = () => game.drag('woman1All', 'man1All');
  await bring();
  expect([said.mock.lastCall, places()]).toEqual([
    ['level3013.added2', 'man2Say'],
    [hers, his],
  ]);
  // Here the hand is pulled away, not tapped, and must count the same.
  await game.drag('man2handClickNode', 'bestManCorsage');
  expect(level.isDone('releaseHand')).toBe(true);
  await bring();
  await game.wait(0.7);
  expect(places()).toEqual([his, { x: hers.x + 20, y: his.y }]);
  expect(level.isDone('sides')).toBe(true);
});

test('a push on her chin shuts her mouth, and carries her nowhere', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3013)) as LevelRaver30_3013;
  await game.wait(0.2);
  await game.tap('man2handClickNode');
  const { x, y } = level.nodeOf('woman1All').worldPosition;
  // Starts inside her mouth zone, which reaches from 316 to 470 above her feet, at a time when she
  // can already be dragged.
  await game.drag({ x, y: y + 340 }, { x, y: y + 390 });
  await game.wait(0.3);
  expect([level.isDone('yawn'), level.nodeOf('woman1All').worldPosition]).toEqual([true, { x, y }]);
});
