import { engine, log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver70_7005 } from './LevelRaver70_7005';
import solve, { pleaseBoth } from './solution';

let level: LevelRaver70_7005;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  level = (await enter(7005)) as LevelRaver70_7005;
  player = newPlayer();
});

test.each([
  { reply: 'sound3', isLast: false, angry: 'angryFace2' },
  { reply: 'sound4', isLast: false, angry: 'angryFace1' },
  { reply: 'lastAnswers_0', isLast: true, angry: 'angryFace1' },
  { reply: 'lastAnswers_1', isLast: true, angry: 'angryFace2' },
])('$reply ends the level with $angry', { timeout: 60_000 }, async ({ reply, isLast, angry }) => {
  if (isLast) await pleaseBoth(player);
  await (isLast ? player.tap(reply) : player.choose(reply));
  await player.until(() => level.gameEnd);
  expect(['angryFace1', 'angryFace2'].filter((temper) => level.isShown(temper))).toEqual([angry]);
});

test('his last word is read, and then the finished picture has its time before the win', { timeout: 60_000 }, async () => {
  await solve(player);
  const { sayFrame } = level.speaker('leaver');
  expect(sayFrame?.active).toBe(true);
  let readAt = 0;
  while (!asked.outcome) {
    if (sayFrame?.active) readAt = engine.time;
    await player.wait(0.05);
  }
  expect(engine.time - readAt).toBeGreaterThan(2.5);
});

test('who makes one of the two last answers, or takes one to whom it suits, gets a word for it, and has chosen neither', {
  timeout: 60_000,
}, async () => {
  await pleaseBoth(player);
  await player.until('lastAnswers');
  const said = vi.spyOn(level, 'speak');
  await player.drag('lastAnswers_0', 'lastAnswers_1');
  await player.drag('lastAnswers_0', 'doctorFeet');
  expect(said.mock.calls).toEqual(['addedBoth', 'addedTorn'].map((line) => ['answerer', `level7005.${line}`]));
  expect([level.isTouch, level.isShown('lastAnswers')]).toEqual([false, true]);
});

test.each([
  { tapped: 'doctorFeet', isEnded: true },
  { tapped: 'blanket', isEnded: false },
])('a question is ended by taps on $tapped: $isEnded, and its words stay up', async ({ tapped, isEnded }) => {
  await player.until(() => level.speaker('doctorNode').sayFrame?.active);
  const from = engine.time;
  const askers = ['doctorNode', 'questioner'];
  while (!player.isShown('answers')) {
    await player.tap(tapped);
    await player.wait(0.1);
  }
  expect(engine.time - from < 1.5).toBe(isEnded);
  expect(askers.filter((asker) => level.speaker(asker).sayFrame?.active)).toEqual(askers);
});
