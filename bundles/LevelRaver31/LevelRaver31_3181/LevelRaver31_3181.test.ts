/*
 * Plays level 3181 through taps and drags in a running game and checks the outcome. Every test
 * gets its own game from begin, makes its moves, and reads speedNum as the count of solved steps
 * together with which nodes are shown. Between moves hearOut lets the running event finish, while
 * checks placed before it look at the middle of an event.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver31_3181 } from './LevelRaver31_3181';

async function begin() {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3181)) as LevelRaver31_3181;
  // Looks every 0.05 of game time until blockEvent is gone. If that node stayed up, the test would
  // hang here until its time limit.
  const hearOut = async () => {
    while (level.isShown('blockEvent')) await game.wait(0.05);
  };
  return { game, level, hearOut };
}

// The same drag counts for nothing at first; the second tap on the switch brings the step to 1
// without dragging again.
test('a remedy in the dark waits for the light, and the scare needs the switch again', async () => {
  const { game, level, hearOut } = await begin();
  await game.tap('kgClickNode');
  await game.drag('ximeizhi', 'manSitConnector');
  expect([level.speedNum, level.isShown('#guandeng'), level.isShown('shiyouDrag')]).toEqual([0, false, false]);
  await hearOut();
  await game.tap('kgClickNode');
  expect([level.speedNum, level.isShown('shiyouDrag')]).toEqual([1, true]);
});

// Both ways of using the phone must lead to the same state, so one body runs for the two places.
test.each(['at his ear', 'in his pocket'])('a phone that has called from %s comes up no second time with the dress', async (place) => {
  const { game, level, hearOut } = await begin();
  if (place === 'at his ear') await game.drag('phone1Drag', 'shiyouHandConnector');
  else await game.tap('phone1Drag');
  expect([level.speedNum, level.isShown('qiaomenSp.qm_11')]).toEqual([1, false]);
  await hearOut();
  await game.drag('nvzhuangDrag', 'shiyouConnector');
  expect([level.speedNum, level.isShown('qiaomenSp.qm_6'), level.nodeOf('phone2Drag').activeInHierarchy]).toEqual([2, false, false]);
});

// The wait of 1.7 lands in the middle of the ride, before hearOut, to catch two drawings of him
// shown at once.
test('he is never beside the motorbike, and off it before the next thing is taken', async () => {
  const { game, level, hearOut } = await begin();
  await game.drag('youxiji', 'shiyouConnector');
  await hearOut();
  await game.drag('cheDrag', 'manSitConnector');
  await game.wait(1.7);
  expect(['motuoSp', 'pensheSp', 'manSit'].filter((name) => level.isShown(name))).toEqual(['motuoSp']);
  await hearOut();
  expect([level.isShown('motuoSp'), level.isShown('#matong')]).toEqual([false, true]);
});

test('the phone is for his flatmate, at the ear as well as in the hand', async () => {
  const { game, level, hearOut } = await begin();
  const said = vi.spyOn(level, 'playSaySound');
  await game.drag('phone1Drag', 'manSitConnector');
  expect([level.speedNum, said.mock.lastCall?.[0]]).toEqual([0, 'level3181.addedPhone']);
  await hearOut();
  await game.drag('phone1Drag', 'desperate');
  expect(level.speedNum).toBe(1);
});

// The whole list of spoken lines is compared, so a missing, extra or misplaced answer fails as
// well.
test('what helps nobody is answered: a remedy for the flatmate, oil for the motorbike, the stool, the flush', async () => {
  const { game, level } = await begin();
  const said = vi.spyOn(level, 'playSaySound');
  await game.drag('kslDrag', 'shiyouConnector');
  await game.drag('rhyDrag', 'cheDrag');
  await game.tap('stoolTouch');
  await game.tap('flushTouch');
  const lines = ['addedRemedy', 'addedBike', 'addedStool', 'addedFlush'].map((line) => `level3181.${line}`);
  expect([level.speedNum, ...said.mock.calls.map(([line]) => line)]).toEqual([0, ...lines]);
});
