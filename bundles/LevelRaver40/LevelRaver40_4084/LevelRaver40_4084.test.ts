import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4084 } from './LevelRaver40_4084';
import { spoilHim } from './solution';

test('the gambler is refused the money that his mother will need', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(4084)) as LevelRaver40_4084;
  const player = newPlayer();
  await spoilHim(player);
  await player.until('pocketTouch');
  await player.hearOut();
  await player.drag('moneyMoveNode', 'boyAll');
  expect([level.speaker('manAll').sayFrame?.active, level.isShown('moneyMoveNode')]).toEqual([true, true]);
});
