import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3208 } from './LevelRaver32_3208';

test('the last phone still counts while she walks in, and she walks in only once', async () => {
  const game = await openGame();
  const level = (await enter(3208)) as LevelRaver32_3208;
  const porch = level.nodeOf('womanAll').x;
  // The two have their say first.
  await game.wait(10);
  await game.tap('cabinetClickNode');
  await game.tap('wcClickNode');
  for (const [i, { name }] of level.connectors.entries()) {
    if (i === 10) await game.tap('doorClickNode');
    await game.drag(`phone${11 - i}`, name);
  }
  await game.wait(2);
  expect([level.isShown('womanWenBreath'), level.isShown('womanAngrySp')]).toEqual([true, false]);
  expect(level.nodeOf('womanAll').x).toBeCloseTo(porch - 200);
});
