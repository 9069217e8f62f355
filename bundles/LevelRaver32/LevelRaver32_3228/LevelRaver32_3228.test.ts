import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver32_3228 } from './LevelRaver32_3228';

test.each([
  ['the needle first', [4, 5], 'woman2', 3],
  ['the clamp before the headband', [1, 4, 5], 'woman2', 4],
  ['the dress early, the needle second, make-up backwards', [14, 1, 4, 2, 3, 5, 6, 13, 12, 11, 10, 9, 8, 7], 'pinru', 14],
])(
  '%s',
  async (_, order, who, steps) => {
    log.print = undefined;
    const game = await openGame();
    const level = (await enter(3228)) as LevelRaver32_3228;
    const regretted = vi.spyOn(level, 'subtitle');
    await game.until('dragScrollView');
    for (const pair of order) {
      await game.wait(0.3);
      await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
    }
    // She uses one thing after the other, and takes her time.
    await game.wait(8 * steps);
    await game.until(who);
    expect(level.useNum).toBe(steps);
    expect(regretted).toHaveBeenCalledTimes(who === 'pinru' ? 0 : 1);
  },
  60_000,
);

test('what is brought while she is busy comes next', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3228)) as LevelRaver32_3228;
  await game.until('dragScrollView');
  await game.drag('answer1_1', '1_1Connector');
  await game.drag('answer1_2', '1_2Connector');
  expect([level.useNum, level.isShown('toufa1'), level.isShown('fajiaD')]).toEqual([2, true, false]);
  await game.until('fajiaD');
  expect([level.isShown('toufa1'), level.isShown('toufa2')]).toEqual([false, false]);
});

test('what comes before its turn hears what has to be done first', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3228)) as LevelRaver32_3228;
  await game.until('dragScrollView');
  const told = vi.spyOn(level, 'subtitle');
  const offer = (pair: number) => game.drag(`answer1_${pair}`, `1_${pair}Connector`, { atOnce: true });
  for (const pair of [3, 12]) await offer(pair);
  await game.drag('answer1_1', '1_1Connector');
  await offer(3);
  expect(told.mock.calls.map(([line]) => line)).toEqual(['addedNest', 'addedSkin', 'addedHair'].map((line) => `level3228.${line}`));
});

test.each([
  { order: [4], isLost: true },
  { order: [1, 4], isLost: false },
])('a new start is offered as soon as the washing is past: $order', async ({ order, isLost }) => {
  log.print = undefined;
  const game = await openGame();
  await enter(3228);
  await game.until('dragScrollView');
  for (const pair of order) await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
  expect(game.isShown('again')).toBe(isLost);
});
