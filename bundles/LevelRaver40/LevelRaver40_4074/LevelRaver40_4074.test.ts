import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4074 } from './LevelRaver40_4074';

let level: LevelRaver40_4074;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4074)) as LevelRaver40_4074;
  await game.wait(0.2);
});

test('upgrades that come together pass one rival each, and free the input after the last', async () => {
  await game.tap('doorTouch');
  await game.drag('inflator', 'wheelNode2');
  await game.drag('oilDrum', 'wheelNode1');
  await game.drag('bullBeverage', 'manConnector');
  await game.wait(4);
  expect(level.mask?.active).toBe(true);
  await game.wait(4);
  expect([level.actionNum, level.mask?.active, level.isShown('carSpine.6')]).toEqual([3, false, true]);
  expect(game.text('totalNumberLabel')).toContain('7');
});

test('the console is put away by a tap beside it, and keeps its sliders', async () => {
  await game.drag('toyCar', 'toyCarConnector');
  await game.wait(3);
  await game.tap('consoleTouch');
  await game.slide('barNode2', 'up');
  await game.slide('barNode3', 'down');
  await game.tap({ x: 375, y: 1150 });
  await game.wait(0.3);
  expect([level.isShown('consoleDetail'), level.barNum]).toEqual([false, 1]);
  await game.tap('consoleTouch');
  expect([level.isShown('consoleDetail'), level.nodeOf('barNode2').y]).toEqual([true, 111]);
});

test('who grabs the helicopter by its belly gets the rotor', async () => {
  await game.drag({ x: 300, y: 844 }, 'carNode');
  await game.wait(2);
  expect([level.actionNum, level.isShown('propellerSpine')]).toEqual([1, true]);
});
