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

test('whoever can not wait for the end of the quarrel cuts it short', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = await enter(4089);
  const said = vi.spyOn(level, 'subtitle');
  await game.wait(1);
  await game.drag('childStartAll_1', 'manStartAll');
  expect(game.isShown('waitSign')).toBe(true);
  await game.tap('wifeTouch');
  await game.wait(5);
  await game.drag('childStartMove', 'manStartAll');
  expect(said.mock.calls.map(([line]) => line)).toEqual(['level4089.sound13', 'level4089.sound16']);
});
