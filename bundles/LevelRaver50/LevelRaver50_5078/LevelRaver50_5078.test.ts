import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver50_5078 } from './LevelRaver50_5078';

test('the crayfish wakes at a tap', async () => {
  log.print = undefined;
  const game = await openGame();
  await enter(5078);
  await game.tap('lobsterScope');
  expect([game.isShown('lobster'), game.isShown('#xlx-1')]).toEqual([true, false]);
});

test('a tool is not used up during a laugh, on a tentacle, or on the foot that the frog needs', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5078)) as LevelRaver50_5078;
  await game.drag('scratch', 'foot1');
  await game.drag('duster', 'foot2');
  expect(game.isShown('waitSign')).toBe(true);
  await game.wait(2);
  for (const foot of ['foot1', 'foot4']) {
    await game.drag('duster', foot);
    await game.wait(0.3);
  }
  expect([level.num, game.isShown('duster')]).toEqual([1, true]);

  await game.drag('duster', 'foot2');
  expect(level.num).toBe(2);
});
