/*
 * Plays the level through simulated taps, slides and drags, then reads its state. The shared setup
 * opens every hiding place except the frozen one and uses up seven steps, so each test begins one
 * step short of the limit.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3162 } from './LevelRaver31_3162';

let level: LevelRaver31_3162;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3162)) as LevelRaver31_3162;
  await game.wait(0.2);
  await game.tap('doorClickNode');
  await game.slide('caocongTouchNode', 'right', 100);
  await game.slide('curtainTouchNode', 'right');
  // The chair is still frozen, and comes back.
  await pileUp('bingChair', 'table', 'bingxiang', 'kongtiao', 'lajitong', 'xigua', 'chuangtougui', 'shuinitong');
});

/**
 * Drags one after another, since the order decides which step each thing counts as.
 */
async function pileUp(...things: string[]) {
  for (const thing of things) await game.drag(thing, 'manConnector');
}

test('she faints at the eighth step without medicine', async () => {
  const lost = vi.spyOn(level, 'gameFail');
  // Eight things were dragged but the frozen chair was refused, which leaves seven.
  expect([level.speedNum, level.isDecided]).toEqual([7, false]);
  await pileUp('ball');
  await game.wait(5);
  expect([level.speedNum, level.isShown('womanXingAnim'), lost.mock.calls.length]).toEqual([8, true, 1]);
});

test('medicine as the eighth step is in time, and the box spoils even the kiss', async () => {
  await game.drag('yyx', 'womanConnector');
  await game.slide('yunTouchNode', 'right');
  // The medicine was step eight; the ball and the thawed chair make ten, which starts the ending.
  await pileUp('ball', 'bingChair');
  await game.wait(1);
  expect(level.isShown('twoPeopleSp')).toBe(true);
  await pileUp('zhixiang');
  // Caught in mid-fall: the drop lasts half a second and ends at y 0.
  expect(level.nodeOf('dazed').y).toBeGreaterThan(300);
  await game.wait(1.2);
  expect([level.gameEnd, level.isShown('manDown'), level.isShown('twoPeopleSp')]).toEqual([true, true, false]);
  expect([level.nodeOf('dazed').y, level.speaker('womansay').isTalking]).toEqual([0, true]);
});
