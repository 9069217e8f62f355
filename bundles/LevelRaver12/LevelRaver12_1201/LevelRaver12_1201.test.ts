/*
 * Plays through both taps of the opening, then checks that one unbroken drag from the hair opens
 * the safe and leaves neither key nor ring in sight.
 */
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test('the key may be pulled out of his hair straight to the safe', async () => {
  log.print = undefined;
  await openGame();
  const level = await enter(1201);
  const { tap, until, drag } = newPlayer();
  await tap('handTouch');
  await tap('feetTouch');
  await until('numProgress');
  await drag('keyTouch', '#bxg');
  expect(['openSafe', 'keyNode', 'keyRing'].map((name) => level.isShown(name))).toEqual([true, false, false]);
});
