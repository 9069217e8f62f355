/*
 * Plays level 4075 through the workbench as a user would, by dragging, tapping and sliding named
 * nodes, and then looks at the level's state, its subtitles and its speech. Each test enters the
 * level anew, with gameFail watched. Lines are compared by translation key, so a change of wording
 * does not break a test. The waits matter, since some effects come only after a delay.
 */
import { t } from 'Script/Core/I18n/translate';
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4075 } from './LevelRaver40_4075';

let level: LevelRaver40_4075;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4075)) as LevelRaver40_4075;
  // The spy still calls the real method, so losing runs its course.
  vi.spyOn(level, 'gameFail');
});

// The first column only fills the test's title; the second completes the translation key.
test.each<[string, string, () => Promise<void>]>([
  ['a crocodile that is awake', 'addedAwake', () => game.drag('crocodileAll1', 'bridgeAll')],
  ['a tap on the leopard', 'addedPoked', () => game.tap('leopardAll')],
])('%s loses at once, and she says why', async (_, regret, move) => {
  await game.wait(0.2);
  await move();
  // The loss is settled at once, while the subtitle and gameFail are checked after the waits.
  expect(level.isDecided).toBe(true);
  await game.wait(3);
  expect(game.text('subtitle')).toBe(t(`level4075.${regret}`));
  await game.wait(3);
  expect(level.gameFail).toHaveBeenCalledOnce();
});

test('what may cost the level is not laid where it is only pushed aside, or pulled', async () => {
  await game.drag('box', 'bridgeAll');
  await game.wait(2);
  const { x, y } = level.nodeOf('crocodileAll1').worldPosition;
  // Moves the crocodile a mere 65 sideways from where it lies.
  await game.drag('crocodileAll1', { x: x + 65, y });
  await game.drag('leopardAll', 'bridgeAll');
  expect([level.isShown('crocodileAll1'), level.isDecided]).toEqual([true, false]);
});

test('the copper axe in the bridge warns, and the bridge is too short in the end', async () => {
  expect(level.isShown('again')).toBe(false);
  await game.drag('copperAxe', 'bridgeAll');
  expect([GameData.stepTipsError, level.isShown('again')]).toEqual([true, true]);
  await game.drag('stone', 'crocodileAll1');
  await game.drag('birdNode', 'treeNode');
  await game.tap('#c2');
  await game.slide('manAll1', 'down', 130);
  await game.wait(2);
  // With the copper axe already in, these eight make nine articles and nothing is decided yet; the
  // shovel is the tenth and settles it.
  for (const thing of ['crocodileAll1', 'pole', 'box', 'noodle', 'manAll2', 'dogAll', 'wood', 'shipNode'])
    await game.drag(thing, 'bridgeAll');
  expect(level.isDecided).toBe(false);
  await game.drag('shovel', 'bridgeAll');
  await game.wait(10);
  expect([level.articleNum, level.isShown('again')]).toEqual([10, false]);
  expect(game.text('subtitle')).toBe(t('level4075.addedNoGold'));
  expect(level.gameFail).toHaveBeenCalledOnce();
});

test('the sleeping man can be pulled straight to the bridge', async () => {
  await game.drag('manAll1', level.nodeOf('bridgeArticle').worldPosition);
  expect(level.articleNum).toBe(1);
  expect(level.isShown('manAll2')).toBe(false);
});

test('who chops with gold puts the axe back into the spirit’s hand', async () => {
  await game.drag('copperAxe', '#xuanwo');
  await game.wait(1);
  // Set just before the move, so earlier subtitles do not count.
  const said = vi.spyOn(level, 'subtitle');
  await game.drag('goldAxe', 'treeNode');
  expect(said).toHaveBeenCalledWith('level4075.added2');
  expect(level.isShown('goldAxeNode')).toBe(true);
});

test('the last step may be the pipe, brought to her, who stands beyond the ropes by then', async () => {
  await game.drag('stone', 'crocodileAll1');
  await game.drag('birdNode', 'treeNode');
  await game.drag('shovel', 'crack');
  await game.drag('copperAxe', '#xuanwo');
  await game.tap('#c2');
  await game.slide('manAll1', 'down', 130);
  await game.wait(2);
  // Eleven articles, so the pipe makes twelve. The copper axe is not among them, as it went to
  // '#xuanwo' earlier.
  for (const thing of ['crocodileAll1', 'pole', 'noodle', 'goldAxe', 'silverAxe', 'manAll2', 'dogAll', 'wood', 'shipNode', 'box', 'shovel'])
    await game.drag(thing, 'bridgeAll');
  await game.wait(1);
  // Read only after the wait, since she has changed places by then and an earlier position would
  // miss her.
  const { x, y } = level.nodeOf('girlAll').worldPosition;
  // Her face.
  await game.drag('pipeline', { x, y: y + 190 });
  expect(level.articleNum).toBe(12);
});

test('a leopard on her own bank gets no syrup, but an answer', async () => {
  await game.wait(3);
  const said = vi.spyOn(level, 'speak');
  await game.drag('syrup', 'leopardAll');
  expect(said).toHaveBeenCalledWith('girlSay', 'level4075.addedTooNear');
  expect(level.isShown('girlSpine.mz_1')).toBe(true);
});

test('she answers who wants the shop’s sign for the bridge', async () => {
  await game.wait(0.2);
  const said = vi.spyOn(level, 'speak');
  await game.drag('roofSign', 'bridgeAll');
  expect(said).toHaveBeenCalledWith('girlSay', 'level4075.addedSign');
});
