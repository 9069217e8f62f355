import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4068 } from './LevelRaver40_4068';

test('the phone calls for help when it is tapped, too', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4068)) as LevelRaver40_4068;
  await game.wait(8);
  await game.tap('phone');
  await game.wait(1);
  expect([level.isDone('phone'), level.isDone('losePhone'), level.isShown('phone'), level.isShown('armNode2')]).toEqual([
    true,
    false,
    false,
    true,
  ]);
});
