/*
 * Plays the level through the workbench: a fresh game is opened and 1204 entered before each test,
 * and the tests then tap, drag and wait as a player would. `level` and `player` are shared by the
 * whole module and replaced each time, so no test may rely on what another left behind. Two of the
 * tests run to an ending and read `asked.outcome`; the middle one stops in round one.
 */
import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver12_1204 } from './LevelRaver12_1204';

let level: LevelRaver12_1204;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  level = (await enter(1204)) as LevelRaver12_1204;
  player = newPlayer();
});

async function pick(...cards: string[]) {
  for (const card of cards) await player.tap(`choice${card}`);
}

// Four of the seven picks are wrong (2_1, 3_2, 5_3 and 7_1), yet one hint is added. 7_1 leaves her
// puffed up, so the curtain becomes `qipaoFat`, and 5_3 is what trades `legFurS` for
// `legFurSDian`.
test('wrong picks add one hint between them, and the curtain then goes over the puffed quilt and saves nothing', async () => {
  await pick('1_1', '2_1', '3_2', '4_3', '5_3', '6_3', '7_1');
  await player.drag('curtainDrag', 'womanConnector');
  await player.until(() => asked.outcome);
  expect([GameData.addedStepTips.length, GameData.stepTipsHasBeenShown.slice(0, 2)]).toEqual([1, [0, 8]]);
  expect(['qipaoFat', 'qipaoSmall', 'legFurSDian', 'legFurS'].filter((name) => level.isShown(name))).toEqual(['qipaoFat', 'legFurSDian']);
  expect(asked.outcome).toBe('lost');
});

test('what she asks for can be read until it is picked', async () => {
  const isRead = () => level.speaker('womanSay').isTalking;
  await player.until('choice1');
  await player.wait(9);
  expect(isRead()).toBe(true);
  await player.tap('womanClickNode');
  await player.wait(9);
  expect(isRead()).toBe(true);
  await pick('1_1');
  expect(isRead()).toBe(false);
});

test('a card or the curtain dropped nowhere changes nothing, and any outfit loses after seven right picks', async () => {
  await pick('1_1', '2_3', '3_3', '4_3', '5_2', '6_3');
  await player.drag('choice7_2', 'choice7_3');
  await player.drag('choice7_3', 'choice7_1');
  await player.wait(0.3);
  expect([level.isRoundOpen, level.isShown('choice7_12')]).toEqual([true, false]);
  // 7_12 can be tapped only from here on: it appears when 7_2 lands on the connector of 7_1.
  await player.drag('choice7_2', '7_1Connector');
  await pick('7_12');
  await player.drag('curtainDrag', 'oddStool');
  expect([level.nodeOf('curtain0').opacity, level.isRoundOpen, level.isRight]).toEqual([255, true, true]);
  await pick('8_3');
  await player.until(() => asked.outcome);
  expect([level.isShown('hanfuSmall'), asked.outcome]).toEqual([true, 'lost']);
});
