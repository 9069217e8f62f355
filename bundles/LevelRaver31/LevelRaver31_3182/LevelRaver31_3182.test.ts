import { GameData } from 'Script/Game/Data/GameData';
import { input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3182 } from './LevelRaver31_3182';

let level: LevelRaver31_3182;
let game: Player;
/** Longer than any step with its lines. */
const step = 14;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3182)) as LevelRaver31_3182;
});

test('doing nothing loses after both halves, also with hers first and the dog before the brother', async () => {
  const lost = vi.spyOn(level, 'gameFail');
  level.time = 999;
  await game.tap('rightBtn');
  expect([GameData.addedStepTips.length, GameData.stepTipsError, level.drag('firstcdDrag').isDrag]).toEqual([1, true, false]);
  await game.wait(step);
  const moves = [
    ...['clothDrag', 'qian2Drag', 'acceptDrag', 'offerDrag'].map((thing) => [thing, 'womanConnector']),
    ['damiDrag', 'inPotConnector'],
    ['inPot', 'riceConnector'],
    ['rice', 'dogConnector'],
    ['dogDie', 'oldWomanBeiConnector'],
  ];
  for (const [thing, zone] of moves) {
    await game.drag(thing, zone);
    await game.wait(step);
  }
  expect([level.isShown('chaocai.gou'), level.isDecided]).toEqual([true, false]);

  await game.drag('liukoushuiDrag', 'oldWomanBeiConnector');
  expect(level.isDecided).toBe(true);
  await game.wait(step + 6);
  expect(level.isShown('endSceenFail')).toBe(true);
  expect(lost).toHaveBeenCalledOnce();
});

test('her kit is put on by a tap, and the wage that it earns can be taken once it lies still', async () => {
  await game.tap('leftBtn');
  await game.until('cloth1Drag');
  await game.hearOut();
  await game.tap('cloth1Drag');
  await game.until('qianDrag');
  const wage = level.nodeOf('qianDrag');
  const place = wage.toWorld({ x: 0, y: 0 });
  input.press(1, place);
  input.lift(1, place);
  await game.wait(1.5);
  expect(game.isShown('qianDrag')).toBe(true);
  await game.tap('qianDrag');
  await game.until('leftMoney1');
  expect([game.isShown('qianDrag'), wage.position]).toEqual([false, level.nodeOf('cloth1').position]);
});
