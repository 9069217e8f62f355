/*
 * Plays level 4084 through the workbench and checks side paths: a refusal, and two other ways to
 * take hold of things. Each test silences the log, opens the game and enters the level itself, so
 * it can run alone.
 */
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

// The point is given in the beggar's own coordinates and turned into world ones, so the drag
// starts at that spot and not at a named node.
test('the beggar can be carried by his crown', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(4084)) as LevelRaver40_4084;
  const crown = level.nodeOf('childStartAll').toWorld({ x: 20, y: 30 });
  await newPlayer().drag(crown, 'childLeftConnector');
  expect(level.childMoveLeft).toBe(true);
});

// The last wait is the check: the test passes only if popoAll3 turns up.
test('his bowl begs for him, and a purse pulled right up to him is given', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(4084)) as LevelRaver40_4084;
  const player = newPlayer();
  await player.drag('beggingBowl', 'childLeftConnector');
  expect(level.childMoveLeft).toBe(true);
  await player.wait(10);
  await spoilHim(player, ['childRightConnector']);
  await player.until('pocketTouch');
  await player.drag('pocketTouch', 'boyAll');
  await player.until('popoAll3');
});
