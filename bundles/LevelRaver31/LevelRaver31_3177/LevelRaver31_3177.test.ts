/*
 * Plays level 3177 through the workbench and checks its lost endings, the baton and the touches
 * that must not decide anything. Every test begins with a fresh game, so judge is used to get past
 * the earlier claims: one button leads to the grandfather, two lead to the woman. The woman is
 * then answered with useBaton where the father is wanted.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3177 } from './LevelRaver31_3177';

let level: LevelRaver31_3177;
let game: Player;
const [release, keep] = ['btn01', 'btn02'];

beforeEach(async () => {
  log.print = undefined;
  await openGame();
  level = (await enter(3177)) as LevelRaver31_3177;
  game = newPlayer();
});

/**
 * The record opens by itself after each arrival and hides the buttons, so it has to be put away
 * before one can be tapped.
 */
const judge = async (...buttons: string[]) => {
  for (const button of buttons) {
    await game.tap('outClickNode');
    await game.tap(button);
  }
};

const useBaton = async () => {
  await game.tap('cabinetClickNode');
  await game.drag('jingGun', 'womanConnector');
};

// One mistake in each row. Letting the first child go makes choiceRight false and ends with
// sound17, although the father is judged rightly. Refusing the father leaves choiceRight true and
// ends with sound16.
test.each([
  [release, release, 'level3177.sound17'],
  [keep, keep, 'level3177.sound16'],
])('%s for the first and %s for the father lose with %s; an early baton opens no papers', async (first, last, line) => {
  const [said, failed] = [vi.spyOn(level, 'speak'), vi.spyOn(level, 'gameFail')];
  const heard = vi.spyOn(level, 'playSoundAsync');
  await judge(first, keep);
  await game.until('woman');
  await useBaton();
  // Waiting for either sign catches a record opened by the woman's interrupted arrival as well as
  // the father's proper entrance.
  await game.until(() => game.isShown('baba') || game.isShown('outClickNode'));
  expect([level.roundNum, game.isShown('outClickNode')]).toEqual([4, false]);
  await judge(last);
  await game.until(() => failed.mock.calls.length);
  expect(said.mock.lastCall?.[1]).toBe(line);
  // Counts the decisions and not the ending: the three right answers of a row must not sound
  // wrong.
  expect(heard.mock.calls.filter(([sound]) => sound === '~wrong')).toHaveLength(1);
});

// The round number staying at 3 shows that the father did not come any more.
test('once her scar is out, handing the child over loses at once', async () => {
  await judge(keep, keep);
  await game.tap('outClickNode');
  await game.tap('hairTouchNode');
  await game.tap(release);
  await game.wait(6);
  expect([level.gameEnd, level.roundNum]).toEqual([true, 3]);
});

test('the baton is put away when she has been let go', async () => {
  await judge(keep, keep);
  await game.tap('outClickNode');
  await game.tap('cabinetClickNode');
  await game.tap(release);
  await game.until('baba');
  expect([game.isShown('jingGun'), level.choiceRight]).toEqual([false, false]);
});

test('a double tap shows the watch, and another that puts it away decides nothing', async () => {
  await judge(keep, keep);
  await game.until('woman');
  await useBaton();
  await game.tap('outClickNode');
  // Read before the watch covers the button. The first tap there closes the watch, and the second
  // would fall on the button beneath.
  const thumb = game.node(keep).worldPosition;
  await game.doubleTap('zhongClickNode');
  expect(game.isShown('zhongOutClickNode')).toBe(true);
  await game.wait(0.4);
  await game.doubleTap(thumb);
  expect([game.isShown('zhongOutClickNode'), level.isRoundOpen]).toEqual([false, true]);
});

test('who taps everything twice can open the record and the watch, and put them away', async () => {
  await judge(keep, keep);
  await game.until('woman');
  await useBaton();
  await game.tap('outClickNode');
  await game.wait(0.4);
  for (const [area, closeUp] of [
    ['computerClickNode', 'outClickNode'],
    ['cards', 'outClickNode'],
    ['zhongClickNode', 'zhongOutClickNode'],
  ]) {
    // Taken while the area is showing, because the second double tap goes to the same place when
    // the close-up lies over it.
    const thumb = game.node(area).worldPosition;
    for (const isOpen of [true, false]) {
      await game.doubleTap(thumb);
      expect([area, game.isShown(closeUp)]).toEqual([area, isOpen]);
      await game.wait(0.5);
    }
  }
});

// Rubbing gives the clue away but settles nothing; the button still has to be tapped, and keeping
// the child still counts as right.
test('her mole runs when it is rubbed, and she is still to be judged', async () => {
  await game.tap('outClickNode');
  await game.drag('moleTouchNode', { x: 296, y: 700 });
  expect([game.sounds().includes(level.changeCNorId('level3177.addedMole')), level.isRoundOpen]).toEqual([true, true]);
  await game.tap(keep);
  await game.until('grandpa');
  expect(level.isRight).toBe(true);
});

test("grandpa's beard comes off in the hand, and he is still to be judged", async () => {
  await judge(keep);
  await game.tap('outClickNode');
  await game.drag('beardTouchNode', { x: 236, y: 1000 });
  expect([game.sounds().includes(level.changeCNorId('level3177.addedBeard')), level.isRoundOpen]).toEqual([true, true]);
  await game.tap(keep);
  await game.until('woman');
  expect(level.isRight).toBe(true);
});
