/*
 * Plays the level by gestures alone, with drags, slides and taps on named nodes, then reads back
 * what is shown, where the cans stand and which lines and hints were asked for. A game is opened
 * before each test, so the can counters start at zero and no test builds on another. Where a call
 * matters more than a picture, a spy is set on the running level or on GameData before the first
 * gesture.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5046 } from './LevelRaver50_5046';

let game: Player;
let level: LevelRaver50_5046;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5046)) as LevelRaver50_5046;
});

test('the floor is safe while the can stands on it, and the can below goes back into its hole', async () => {
  await game.drag('hammer', 'crack');
  // Breaking the floor takes 1.4 s, so after 2 s an unbroken one shows that the blow was refused.
  await game.wait(2);
  expect(game.isShown('coke8')).toBe(false);

  await game.drag('coke5', 'cokeScope1');
  await game.drag('hammer', 'crack');
  await game.wait(2);
  await game.drag('coke8', 'tank');
  expect([game.isShown('#744-g-d-qishui'), game.isShown('dugUp'), game.text('oneNum')]).toEqual([true, false, '1']);
});

test('cans stay on the plate on which they are put, and the next ones on top', async () => {
  const placeOf = (name: string) => game.node(name).toWorld({ x: 0, y: 0 });
  const plates = [0, 3, 2, 0].map((plate) => `saucer${plate}`);
  // coke4 comes second, so stacked1 has to trade its place on the left hand for the one on the
  // foot.
  const cans = ['coke1', 'coke4', 'coke3', 'coke2'];
  for (const [i, plate] of plates.entries()) {
    await game.drag(cans[i], plate);
    expect([i, Math.abs(placeOf(`stacked${i}`).x - placeOf(plate).x) < 20]).toEqual([i, true]);
  }
  expect(placeOf('stacked3').y).toBeGreaterThan(placeOf('stacked0').y + 40);
});

test('she says why a second can does not stay on her foot', async () => {
  // startGame has already spoken by now, so its greeting is not among the recorded calls.
  const said = vi.spyOn(level, 'speak');
  for (const can of ['coke1', 'coke4']) await game.drag(can, 'saucer3');
  expect(said.mock.calls.map(([, line]) => line)).toEqual(['level5046.sound5', 'level5046.addedFull']);
});

test("the fridge's hint is done with its second can", async () => {
  const marked = vi.spyOn(GameData, 'pushStepTips');
  await game.slide('icebox', 'left', 100);
  await game.drag('coke77', 'cokeScope');
  expect(marked).not.toHaveBeenCalledWith(6);
  await game.drag('coke7', 'cokeScope');
  expect(marked).toHaveBeenCalledWith(6);
});

test('the shop outlasts a double tap, and can be closed and opened again', async () => {
  await game.doubleTap('iphone');
  expect(game.isShown('buy')).toBe(true);
  await game.wait(0.4);
  await game.tap('iphoneInterface');
  expect(game.isShown('buy')).toBe(false);
  await game.tap('iphone');
  expect(game.isShown('buy')).toBe(true);
});
