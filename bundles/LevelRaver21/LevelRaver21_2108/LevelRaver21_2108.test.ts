/*
 * Plays the level by dropping bank notes on zones through begin's pay, then checks which purchases
 * count and when the wind stops. Each test opens its own game, so no purchase carries over.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver21_2108 } from './LevelRaver21_2108';

async function begin() {
  log.print = undefined;
  const player = await openGame();
  const home = (await enter(2108)) as LevelRaver21_2108;
  const pay = async (zone: number) => {
    await player.drag('moneyOneTouchNode', `connector${zone}`, { atOnce: true });
    await player.wait(0.2);
  };
  return { home, pay };
}

test('the girl waits for the quilt, and the quilt for the bed', async () => {
  const { home, pay } = await begin();
  // Only the coat at 5 is bought: 12 and 13 are still hidden, so three of the four drops spend
  // nothing.
  for (const zone of [12, 5, 13, 12]) await pay(zone);
  expect(home.moneyIndex).toBe(12);
  expect(home.isShown('guideAll')).toBe(false);

  for (const zone of [4, 13, 12, 12]) await pay(zone);
  expect(home.isShown('#2-12')).toBe(true);
  expect(home.moneyIndex).toBe(9);
});

test('the wind howls until both door and window are mended', async () => {
  const { home, pay } = await begin();
  const stop = vi.spyOn(home, 'stopAudio');
  await pay(9);
  expect(stop).not.toHaveBeenCalled();
  await pay(8);
  expect(stop).toHaveBeenCalledWith('~wind');
});
