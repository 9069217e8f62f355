/*
 * Plays two stretches of the level through taps and drags and reads the outcome from the nodes,
 * the counter and a spy on the level's speech. Each test opens its own game, and the pauses give
 * delayed uncovering time to happen.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver70_7041 } from './LevelRaver70_7041';

test('he gets up only without his blanket, and no tap finds what it has just uncovered', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7041)) as LevelRaver70_7041;
  const tap = async (name: string) => {
    await game.tap(name);
    await game.wait(0.5);
  };

  await tap('9');
  expect(game.isShown('manState2')).toBe(false);
  for (const cover of ['man1Touch', 'curtainTouch', 'airConditionerTouch', 'sofaTouch']) await tap(cover);
  // The curtain, cooler and sofa have each uncovered a spot under the finger, yet only the blanket
  // counts as found.
  expect([game.isShown('10'), level.passAnswers]).toEqual([true, ['9']]);
  await tap('10');
  // 10,000 in the blanket and one beneath him.
  expect([game.text('progressNum/oneNum'), game.text('allNum')]).toEqual(['10,001', '/67,694']);
});

test('whoever holds the scissors to the sofa hears that a finger will do, until it has burst', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(7041)) as LevelRaver70_7041;
  const said = vi.spyOn(level, 'speak');
  const sofa = level.nodeOf('sofaTouch').worldPosition;
  await game.drag('scissorDrag', sofa);
  await game.wait(0.5);
  expect([said.mock.lastCall, game.isShown('scissorDrag')]).toEqual([['manSay', 'level7041.addedPoke'], true]);

  await game.tap('sofaTouch');
  await game.wait(0.5);
  await game.drag('scissorDrag', sofa);
  // The second drop is silent because the lumps are gone.
  expect(said).toHaveBeenCalledOnce();
});
