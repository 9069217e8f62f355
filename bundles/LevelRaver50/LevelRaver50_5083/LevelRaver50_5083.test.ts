/*
 * Plays level 5083 with taps and slides and checks which spots count at which moment. Each test
 * starts in a newly opened game, once `maskNode` has gone and the opening is over. The waits are
 * measured against the level's own delays, so the two have to change together.
 */
import { t } from 'Script/Core/I18n/translate';
import { input, log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver50_5083 } from './LevelRaver50_5083';

let level: LevelRaver50_5083;
let game: Player;
const placeOf = (name: string) => level.nodeOf(name).toWorld({ x: 0, y: 0 });

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5083)) as LevelRaver50_5083;
  await game.until(() => !level.isShown('maskNode'));
});

test('a touch that goes on into a pan finds too, but nothing that is still covered', async () => {
  for (const spot of ['1', '4', '5', '8', '9']) await game.tap(placeOf(spot));
  await game.wait(0.4);
  await game.slide(placeOf('3'), 'up', 100);
  // '10' is left out of account, because a tap aimed at a covered spot may land on it.
  expect(level.passAnswers.filter((spot) => spot !== '10')).toEqual(['3']);
});

test('the duck under the flyer is not found with it, but afterwards', async () => {
  await game.tap('#chuandan1');
  await game.wait(0.6);
  await game.tap(placeOf('10'));
  // The tap on the duck's place found spot 4, open since 0.5 s after the flyer was touched. Spot
  // 10 gets its scale back only 0.4 s after that find, hence the next wait of 0.5 s.
  expect([level.passAnswers, level.isShown('#chuandan')]).toEqual([['4'], false]);
  await game.wait(0.5);
  await game.tap(placeOf('10'));
  expect(level.passAnswers).toEqual(['4', '10']);
});

test('she lets him finish his next excuse', async () => {
  await game.tap('2');
  await game.wait(1);
  await game.tap('3');
  await game.until(() => level.fighting);
  const speaks = (who: string) => level.speaker(who).sayFrame?.active;
  expect([speaks('manSay'), speaks('girlSay')]).toEqual([true, false]);
  await game.until(() => speaks('girlSay'));
});

test('the diver comes up at a tap, and an open close-up asks for its turn', async () => {
  await game.tap('scubaGirl');
  await game.tap('iphone');
  await game.wait(0.6);
  // Called directly, so that only the search for spots runs. After 0.12 s the close-up is at the
  // top of its bounce, at 1.08.
  level.touchStartEvent(placeOf('10'));
  await game.wait(0.12);
  expect([level.isShown('5'), level.passAnswers, level.nodeOf('#sj').scale > 1]).toEqual([true, [], true]);
});

test('who touches the duck while a close-up is open hears what comes first', async () => {
  await game.tap('iphone');
  await game.wait(0.6);
  level.touchStartEvent(placeOf('10'));
  expect(game.text('girlSay')).toBe(t('level5083.addedThisFirst'));
});

test('who rubs the open photo leaves the cupboard behind it shut', async () => {
  await game.tap('iphone');
  await game.wait(0.6);
  const { x, y } = level.nodeOf('#guan').worldPosition;
  input.press(1, { x, y });
  // To the right is the way that opens the cupboard, so only its paused input keeps it shut.
  for (const way of [20, 90]) {
    await game.wait(0.1);
    input.move(1, { x: x + way, y });
  }
  input.lift(1);
  await game.wait(0.1);
  expect(level.isShown('#kai')).toBe(false);
});

test('the last two, found with one touch, have one ending', async () => {
  const ending = vi.spyOn(level, 'gamewin');
  level.passAnswers.push('1', '4', '5', '6', '7', '8', '9', '10');
  // With 3 laid upon 2, one touch completes the ten, and both finds end when everything is found.
  level.nodeOf('3').setPosition(level.nodeOf('2').position);
  level.touchStartEvent(placeOf('2'));
  await game.wait(1);
  expect([level.passAnswers.length, ending.mock.calls.length]).toEqual([10, 1]);
});
