/*
 * Drags and taps through level 2122 as a player would, and checks which line is spoken and what
 * state is left. The first test seals the window with Granny outside and then inside; the second
 * tries out the places where a spanner does nothing.
 */
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver21_2122 } from './LevelRaver21_2122';

test.each([
  ['left outside, Granny', [], 'addedLocked'],
  ['Granny inside, the captain', ['ufo'], 'sound6'],
])('%s comments on the sealed window', async (_, broughtIn, line) => {
  log.print = undefined;
  await openGame();
  const level = (await enter(2122)) as LevelRaver21_2122;
  const player = newPlayer();
  // She has to be let in before the window is sealed, since afterwards dropping her at the door
  // only makes her knock.
  for (const one of broughtIn) await player.drag(one, 'inDoorConnector');
  const said = vi.spyOn(level, 'subtitle');
  await player.drag('moneyOneTouchNode', 'connector13');
  expect(said.mock.lastCall?.[0]).toBe(`level2122.${line}`);
  // With her outside it is lost, and nobody has to go on in vain.
  expect(player.isShown('again')).toBe(!broughtIn.length);
});

test('neither a spanner nor a finger opens the new lock, a spanner not the toilet, and each is told why', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(2122)) as LevelRaver21_2122;
  const player = newPlayer();
  for (const zone of ['connector13', 'bareWall']) await player.drag('moneyOneTouchNode', zone);
  const left = level.moneyIndex;
  // The spy starts after the two spanners are used, so that their own lines don't count among the
  // three expected ones.
  const said = vi.spyOn(level, 'subtitle');
  for (const place of ['#win-1', 'doorClickNode']) await player.drag('moneyOneTouchNode', place);
  await player.tap('#win-1');
  expect(said.mock.calls.map(([line]) => line)).toEqual(['addedNoKey', 'addedKnock', 'addedNoKey'].map((line) => `level2122.${line}`));
  expect(level.moneyIndex).toBe(left);
});
