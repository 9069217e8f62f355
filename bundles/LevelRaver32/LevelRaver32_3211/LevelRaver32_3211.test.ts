import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver32_3211 } from './LevelRaver32_3211';

test.each([
  ['tiles before the digger', true, [1, 3, 2, 4, 5, 6, 13, 7, 8, 9, 10, 11, 12]],
  ['paint before the cement', true, [1, 2, 3, 4, 5, 6, 13, 8, 7, 9, 10, 11, 12]],
  ['the drill before the frame, and never again', false, [1, 2, 3, 5, 4, 6, 13, 7, 8, 9, 10, 11, 12]],
])(
  '%s: one step is missing, and it blows up; where it is too late for it, he wonders: %s',
  async (_, isTooLate, order) => {
    log.print = undefined;
    const game = await openGame();
    const level = (await enter(3211)) as LevelRaver32_3211;
    const said = vi.spyOn(level, 'speak');
    for (const pair of order) {
      await game.until(`answer1_${pair}`);
      await game.drag(`answer1_${pair}`, `1_${pair}Connector`, { atOnce: true });
    }
    await game.until('fxAll');
    expect(level.useNum).toBe(11);
    expect(said.mock.calls.filter(([, line]) => line === 'level3211.addedSkipped')).toHaveLength(isTooLate ? 1 : 0);
  },
  60_000,
);

test('whoever has put up the frame before digging can begin again at once', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3211)) as LevelRaver32_3211;
  expect(level.isShown('again')).toBe(false);
  await game.drag('answer1_4', '1_4Connector');
  expect(level.isShown('again')).toBe(true);
});
