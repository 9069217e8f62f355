/*
 * Enters the wedding level twice, each time in a newly opened game, and waits for the answers
 * strip first, since the areas get their handlers only once the opening is over. One run shows
 * that uncovering a clue does not yet find it, the other that swipes serve for flowers and photo.
 */
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver12_1208 } from './LevelRaver12_1208';

test('what is covered needs its own touch, and a swipe opens no close-up', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(1208)) as LevelRaver12_1208;
  const { tap, slide, until, wait, isShown } = newPlayer();
  await until('answers');
  await tap('koudaiArea');
  expect(level.isShown('jiehunSpine.zhi')).toBe(true);
  // A touch that falls short lets the paper peep out for 0.45 seconds, so after a full second it
  // must be tucked in again.
  await wait(1);
  expect(level.isShown('jiehunSpine.zhi')).toBe(false);
  for (const area of ['gaizi', 'koudaiArea', 'yanjiangArea', 'mingpaiArea', 'xinfengArea']) await tap(area);
  await wait(1);
  await slide('yanjiangArea', 'down', 70);
  await wait(1);
  expect([level.passAnswers, isShown('bigMask'), level.isShown('zhuchiSpine.zhi3')]).toEqual([[], false, false]);

  await tap('yanjiangArea');
  await tap('bigMask');
  await wait(1);
  expect(level.passAnswers).toEqual(['12']);
});

test('the flowers are pushed aside, and the glued photo is pulled open, as well as tapped', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(1208)) as LevelRaver12_1208;
  const { slide, until, wait, isShown } = newPlayer();
  await until('answers');
  await slide('mingpaiArea', 'left', 70);
  await wait(0.5);
  expect(level.isShown('#huanp')).toBe(false);
  await slide('liefengArea', 'down', 70);
  await wait(0.5);
  expect(isShown('bigMask')).toBe(true);
});
