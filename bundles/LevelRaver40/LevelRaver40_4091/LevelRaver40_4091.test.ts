import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4091 } from './LevelRaver40_4091';

test('the cabbages are not for the pan: he says so, and still has them to carry', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4091)) as LevelRaver40_4091;
  await game.until(() => !level.mask?.active);
  await game.drag('cabbage', 'pot');
  expect([level.speaker('manGoodSay').sayFrame?.active, level.isShown('cabbage'), level.actionNum]).toEqual([true, true, 0]);
  await game.drag('cabbage', 'manGoodAll');
  await game.until(() => level.actionNum);
  expect(level.isShown('cabbage')).toBe(false);
});

test('the drawer opens by a tap, like the door beside it', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4091)) as LevelRaver40_4091;
  await game.until(() => !level.mask?.active);
  await game.tap('cabinetTouch');
  expect(level.isShown('leaflet')).toBe(true);
});
