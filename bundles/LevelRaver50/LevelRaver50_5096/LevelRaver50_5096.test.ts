import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver50_5096 } from './LevelRaver50_5096';

let level: LevelRaver50_5096;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5096)) as LevelRaver50_5096;
});

const spend = (thing: string) => game.drag('moneyOneTouchNode', thing);

test('the bankbook takes one note, though he has two pockets', async () => {
  await game.slide('bankbookNodeSide', 'up');
  await game.tap('bankbookNodeClick');
  await spend('man');
  await spend('bankbook');
  await game.slide('bankbookNodeSide1', 'up');
  expect([level.num, level.isShown('bankbook')]).toEqual([2, false]);
  expect(level.nodeOf('bankbookNodeClick1').x).toBeLessThan(-750);
});

test('the child loses the level also when its mother stands, and costs no note', async () => {
  await spend('girl');
  await spend('kid1');
  expect([level.num, level.moneyIndexArr, level.isShown('ladyCrying'), level.gameEnd]).toEqual([1, [10], true, true]);
});
