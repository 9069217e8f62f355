/*
 * Enters level 7046, taps the rotor, checks that this alone counts as no find, and then taps
 * target 11 and expects it as the only answer.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver70_7046 } from './LevelRaver70_7046';

test('a tap on the rotor brings out the drone, and the next one finds it', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7046)) as LevelRaver70_7046;
  await game.tap(level.nodeOf('rotor').worldPosition);
  expect(level.passAnswers).toEqual([]);
  // The flight takes 0.5, and flushDrone shows target 11 only after it.
  await game.wait(1);
  await game.tap('11');
  expect(level.passAnswers).toEqual(['11']);
});
