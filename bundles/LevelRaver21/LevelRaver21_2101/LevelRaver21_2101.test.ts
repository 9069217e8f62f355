/*
 * Drops notes on two places that refuse them, then sweeps and pays, so refusal and unlocking are
 * both tried in one running level.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver21_2101 } from './LevelRaver21_2101';

test('the snowman and the empty stone take no money, and the ground under them gets none of it', async () => {
  log.print = undefined;
  const player = await openGame();
  const home = (await enter(2101)) as LevelRaver21_2101;
  for (const zone of ['connector1', 'stone']) {
    await player.drag('moneyOneTouchNode', zone, { atOnce: true });
    await player.wait(0.2);
  }
  expect(home.moneyIndex).toBe(11);

  await player.drag('besom', 'connector1', { atOnce: true });
  expect(home.drag('besom').isDrag).toBe(false);
  // The sweep swaps its nodes after 1 second, so the next note must fall later than that.
  await player.wait(1.1);
  await player.drag('moneyOneTouchNode', 'connector1');
  expect(home.isShown('man2')).toBe(true);
});
