import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver70_7008 } from './LevelRaver70_7008';
import { sort } from './solution';

test.each([
  {
    mistakes: ['uniform', 'casual'],
    count: '12',
    seen: ['#541-e', 'ladyCasual1', 'dogFatCasual1', '#541-r-a-mai4', '#541-g-o1.2', '#541-g-o.2'],
  },
  { mistakes: ['beefchop'], count: '11', seen: ['#541-r-f-m-ku', 'dogCasual2', '#541-r-a-mai2'] },
  { mistakes: ['poster'], count: '11', seen: ['#541-r-f-m-ku', 'ladyUniform', '#541-r-a-mai3'] },
])(
  'with $mistakes on the wrong side it ends with $seen, and counts $count',
  async ({ mistakes, count, seen }) => {
    log.print = undefined;
    const game = await openGame();
    const level = (await enter(7008)) as LevelRaver70_7008;
    await sort(game, mistakes);
    await game.until(seen[0]);
    expect(seen.filter((name) => !level.isShown(name))).toEqual([]);
    expect(game.text('oneNum')).toBe(count);
  },
  60_000,
);

test('what is let go between the two is given to nobody', async () => {
  const game = await openGame();
  const level = (await enter(7008)) as LevelRaver70_7008;
  await game.until('briefcaseDrag');
  await game.slide('briefcaseDrag', 'up', 120);
  await game.wait(1);
  expect([level.num, level.isShown('briefcaseDrag')]).toEqual([0, true]);
});
