/*
 * Plays level 4111 in the workbench and checks its losing end: what may still be moved, and when
 * the popup comes.
 */
import { input, log } from 'engine';
import { asked, enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver41_4111 } from './LevelRaver41_4111';

test('a branch as the tenth piece still breaks, and nothing can be taken after it, nor over the dark', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4111)) as LevelRaver41_4111;
  const eight = ['barbell', 'hanger', 'dog', 'door', 'trashcan', 'waterPipes', 'tree', 'houseNum'];
  await game.tap('#484-s-bg-3-3');
  // Eight pieces and the air make nine, so the branch is the tenth and reaches the limit in the
  // same moment as it breaks. The bicycle is tried too late and must still be lying there.
  for (const thing of [...eight, 'air', 'branch', 'bicycle']) await game.drag(thing, { x: 200, y: 700 });
  expect([level.articleNum, level.isShown('bicycle')]).toEqual([10, true]);
  expect(level.nodeOf('sz').x).toBeGreaterThan(level.nodeOf('kt').x);
  await game.until('blackImg');
  expect(level.isShown('girlEndAll')).toBe(false);
  await game.wait(0.5);

  const { x, y } = level.nodeOf('bicycle').worldPosition;
  input.press(0, { x, y });
  await game.wait(0.1);
  input.move(0, { x: x + 100, y });
  await game.wait(0.1);
  expect(level.nodeOf('bicycle').worldPosition).toEqual({ x, y });
});

test('his last line is over before the popup comes', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4111)) as LevelRaver41_4111;
  await game.drag('branch', { x: 200, y: 700 });
  await game.until('blackImg');
  const seconds = level.getDuration('level4111.sound4');
  // The line starts as `blackImg` appears, so its length is counted from there. Longer speech
  // needs longer waits in `failAnim`.
  await game.wait(seconds - 0.1);
  expect(asked.outcome).toBeUndefined();
  await game.wait(1);
  expect(asked.outcome).toBe('lost');
});
