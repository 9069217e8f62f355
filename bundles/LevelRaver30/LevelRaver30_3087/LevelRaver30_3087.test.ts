/*
 * Checks on the running game that a shut door keeps the dog out and that the wind loop is stopped
 * and restarted without doubling.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver30_3087 } from './LevelRaver30_3087';

test('dog and wind come in only while the mended door is open', async () => {
  log.print = undefined;
  const player = await openGame();
  const hut = (await enter(3087)) as LevelRaver30_3087;
  // Starts at one because the level began its wind before the spies were set.
  let winds = 1;
  vi.spyOn(hut, 'stopAudio').mockImplementation(() => void winds--);
  vi.spyOn(hut, 'playSound').mockImplementation((_name, loop) => void (loop && winds++));
  const pay = async (thing: string) => {
    await player.drag('moneyOneTouchNode', `${thing}Connector`, { atOnce: true });
    await player.wait(0.3);
  };

  for (const thing of ['door', 'dog']) await pay(thing);
  // Only the door was paid for; the dog's zone is hidden behind it.
  expect(hut.moneyIndex).toBe(14);

  await player.tap('doorClickNode');
  for (const thing of ['window', 'dog']) await pay(thing);
  expect([hut.dogIsUse, winds]).toEqual([true, 1]);

  await player.tap('doorClickNode');
  expect(winds).toBe(0);
  await player.tap('doorClickNode');
  expect([hut.isShown('dogConnector'), winds]).toEqual([false, 1]);
});
