import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3163 } from './LevelRaver31_3163';

let level: LevelRaver31_3163;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3163)) as LevelRaver31_3163;
});

/** Things for her, and seconds to let pass. */
async function give(...steps: (string | number)[]) {
  for (const step of steps) {
    if (typeof step === 'number') await game.wait(step);
    else await game.drag(step, 'womanConnector');
    if (step !== 'phone') continue;
    await game.wait(0.2);
    await game.tap('phoneDetail');
  }
}

test.each([
  ['the dress over her woollies', ['dress'], 'sound11'],
  ['the dress over the lifebelt', ['quantao', 'sd1', 'dress'], 'sound11'],
  ['the dress while the cat is at work', ['quantao', 'sd1', 'shuyao', 'phone', 'cat1', 2.2, 'dress'], 'sound12'],
  ['the dress without make-up', ['quantao', 'sd1', 'shuyao', 'cat1', 4.2, 'dress'], 'sound13'],
  ['the paint, also after the phone', ['phone', 2.2, 'huazhuang', 2.2], 'sound14'],
])('%s loses', async (_, steps, line) => {
  await give(...steps);
  expect(game.sounds()).toContain(level.changeCNorId(`level3163.${line}`));
  await game.wait(5);
  expect([level.gameEnd, level.isShown('gameEnd')]).toEqual([true, false]);
});

test('the television loses', async () => {
  await game.tap('tvOpenClickNode');
  await game.wait(10);
  expect([level.isShown('loveEye'), level.gameEnd]).toEqual([true, true]);
});

test.each([
  ['the television pulled to her', 'tvOpenClickNode', 'womanConnector'],
  ['the dress let go over the gloves', 'dress', { x: 298, y: 884 }],
])('%s costs nothing', async (_, thing, to) => {
  await game.drag(thing, to);
  expect([level.isDecided, level.isShown('dress')]).toEqual([false, true]);
});

test('punchbag and tongs wait for gloves and hair; hair and powder may follow the dress', async () => {
  await give('sd1', 'juanfa', 2.5);
  expect(level.speedNum).toBe(0);
  await give('quantao', 'sd1', 'shuyao', 'phone', 'cat1', 4.2, 'dress', 'maoxian', 'juanfa');
  await game.tap('cabinetClickNode');
  await give('piaobaifen', 1.5);
  expect(level.isShown('gameEnd')).toBe(true);
});

test.each([
  ['hand', { x: 240, y: 510 }],
  ['boot', { x: 400, y: 290 }],
])('once she is ready, the dress is taken at her %s, too', async (_, place) => {
  await give('quantao', 'sd1', 'shuyao', 'phone', 'cat1', 4.2);
  await game.drag('dress', place);
  expect(level.isDone('Dress')).toBe(true);
});

test('with the gloves on, a tap on the punchbag does too', async () => {
  await give('quantao');
  await game.tap('sd1');
  await game.wait(3);
  expect([level.speedNum, level.isShown('body2')]).toEqual([1, true]);
});

test.each(['fishNode', 'whiff0', 'whiff3'])('whoever carries %s to the cat hears that the cat should come', async (thing) => {
  await game.wait(5);
  await game.drag(thing, 'cat1');
  expect(game.sounds()).toContain(level.changeCNorId('level3163.addedFresh'));
});
