import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3288 } from './LevelRaver32_3288';

test('a customer who was let through too early costs the level, and cannot be searched on the way out', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3288)) as LevelRaver32_3288;
  await game.wait(10);
  await game.tap('#btn_g');
  // She is held at the gate, so that the finger is sure to hit the lollipop.
  level.calm('people1');
  await game.tap('sugarClickNode');
  await game.wait(3);
  expect([level.NPC, level.gameIsWin, level.isShown('sugarClue'), GameData.addedStepTips.length]).toEqual([2, false, false, 1]);
});

test('a thumb that goes on tapping does not let the next customer through unseen', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3288)) as LevelRaver32_3288;
  await game.wait(10);
  const button = level.nodeOf('#btn_g').worldPosition;
  await game.tap(button);
  while (!level.isShown('#btn_g')) await game.wait(0.02);
  await game.tap(button);
  await game.wait(0.1);
  await game.tap(button);
  expect(level.NPC).toBe(2);
  await game.wait(0.3);
  await game.tap(button);
  expect(level.NPC).toBe(3);
});

test('the stage comes back to the gate for the next customer, and a mere tap on the false teeth only makes him mumble', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3288)) as LevelRaver32_3288;
  await game.wait(10);
  // It can be panned while somebody walks in or out.
  level.bg.x = -120;
  for (let released = 0; released < 3; released++) {
    await game.tap('#btn_g');
    await game.wait(3);
  }
  expect(level.bg.x).toBe(0);
  await game.tap('teecheTouchNode');
  await game.wait(0.3);
  expect([level.isShown('teeche'), level.isShown('npcSay')]).toEqual([true, true]);
});
