import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver32_3229 } from './LevelRaver32_3229';

let level: LevelRaver32_3229;
let game: Player;
const chest = { x: 375, y: 330 };
/** Longer than any of his lines. */
const line = 4;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3229)) as LevelRaver32_3229;
});

test('a load held out while he talks has to wait, with a word why', async () => {
  await game.wait(line);
  await game.drag('woguaDtag', chest);
  await game.drag('jsDrag', chest);
  const asksToWait = () => ['notYet', 'waitSign'].map((sign) => game.isShown(sign));
  expect([level.actionNum, level.isShown('js0'), ...asksToWait()]).toEqual([1, true, true, true]);
  await game.wait(line);
  expect([level.actionNum, level.isShown('js0'), ...asksToWait()]).toEqual([1, true, false, false]);
});

test('the medal waits for the tenth load, and ends his trembling for good', async () => {
  await game.wait(line);
  await game.tap('cabinetClickNode');
  await game.drag('jinpai', chest);
  expect([game.text('oneNum'), level.isShown('jinpai')]).toEqual(['0', true]);
  for (const { item = '' } of Object.values(level.actionConfig)) {
    await game.wait(line);
    await game.drag(item, chest);
  }
  await game.wait(2 * line);
  expect(level.skeleton('manSp').animation).toBe('animation2');
  await game.drag('jinpai', chest);
  await game.wait(1);
  expect([game.text('oneNum'), level.skeleton('manSp').animation, level.nodeOf('lifter').angle]).toEqual(['11', 'animation3', 0]);
});

test('the cabinet opens to a pull as well, though the medal lies under the finger', async () => {
  await game.drag('cabinetClickNode', chest);
  expect(level.isShown('cabinetOpen')).toBe(true);
});
