import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';

test('whoever tries to swap the spouses themselves hears that it is the baby that changes hands', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(4089);
  await game.wait(12);
  const said = vi.spyOn(level, 'subtitle');
  await game.drag('wifeTouch', 'manStartAll');
  await game.tap('manStartAll');
  expect(said.mock.calls).toEqual([['level4089.sound13'], ['level4089.sound13']]);
  await game.drag('childStartMove', 'manStartAll');
  await game.tap('manStartAll');
  expect(said.mock.calls.slice(2)).toEqual([['level4089.sound16']]);
});
