import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3203 } from './LevelRaver32_3203';

test('the pokes that anger the dog do not find him; the next one does, and he catches fire', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3203)) as LevelRaver32_3203;
  const shown = () => ['#shengqi-line', '2', '#fire'].filter((name) => level.isShown(name));

  await game.tap('dogClickNode');
  await game.wait(1);
  expect([shown(), level.isShown('#quantou2')]).toEqual([[], false]);

  await game.tap('dogClickNode');
  expect(shown()).toEqual(['#shengqi-line']);
  await game.wait(1);
  expect(level.passAnswers).toEqual([]);

  await game.tap('2');
  expect([level.passAnswers, shown()]).toEqual([['2'], ['#shengqi-line', '2', '#fire']]);
});
