import { GameData } from 'Script/Game/Data/GameData';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver31_3192 } from './LevelRaver31_3192';

let level: LevelRaver31_3192;
let game: Player;
/** Longer than any of his lines. */
const line = 6;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3192)) as LevelRaver31_3192;
  // Its pictures are measured the first time.
});

const drop = async (...things: string[]) => {
  for (const thing of things) await game.drag(thing, 'mianConnector');
};
const shownIn = (parent: string) => level.nodeOf(parent).children.flatMap(({ active }, i) => (active ? [i] : []));

test('what is dropped in while he eats gets a cup of its own', async () => {
  await drop('dasuanDrag', 'jiemo', 'guan');
  expect([game.text('oneNum'), level.mianNum, level.isShown('mianAdd')]).toEqual(['3', 0, true]);
  await game.wait(line);
  expect(shownIn('kongAll')).toEqual([0, 1, 2]);
  expect(shownIn('mianAll')).toEqual([3, 4, 5, 6, 7, 8, 9]);
  expect(level.nodeOf('mianAll').children[3].position).toEqual({ x: 0, y: 0 });
  expect([level.isShown('mianAdd'), level.skeleton('manSp').animation]).toEqual([false, 'animation']);
});

test('he goes on eating when the first of two lines ends', async () => {
  await drop('dasuanDrag');
  await game.wait(1.5);
  await drop('jiemo');
  while (level.mianNum === 0) await game.wait(0.1);
  expect([level.isShown('mianAdd'), level.isShown('la5'), level.isShown('la11')]).toEqual([true, true, false]);
  expect(level.skeleton('manSp').animation).toBe('moved');
});

test('a necklace that is dropped nowhere hangs around his neck again', async () => {
  const worn = () => [level.skeleton('manSp').findSlot('DJ5')?.alpha, level.nodeOf('tengjiaoDrag').opacity];
  expect(worn()).toEqual([1, 0]);
  await game.drag('tengjiaoDrag', 'map');
  expect(worn()).toEqual([1, 0]);
  await game.tap('tengjiaoDrag');
  expect([...worn(), game.text('oneNum')]).toEqual([1, 0, '0']);
  await drop('tengjiaoDrag');
  await game.wait(line);
  expect(worn()[0]).toBe(0);
});

test('what is put in his mouth is eaten, and its hint is done with before he has spoken', async () => {
  await game.drag('jiemo', 'faceConnector');
  expect([game.text('oneNum'), level.mianNum, GameData.stepTipsHasBeenShown]).toEqual(['1', 0, [1]]);
});

test('some things have to become hot first', async () => {
  const said = vi.spyOn(level, 'speak');
  await game.tap('#men1');
  await drop('jiConnector');
  expect(said).toHaveBeenLastCalledWith('mansay', 'level3192.addedLighter');
  // His hips show below the curtain.
  await game.drag('man2Drag', 'mianConnector', { at: { x: 0, y: -50 } });
  expect(game.text('oneNum')).toBe('0');

  await drop('lapian', 'man2Drag');
  await game.drag('dahuoji', 'jiConnector');
  await drop('jiDrag');
  expect([game.text('oneNum'), level.isShown('fire')]).toEqual(['3', true]);
});

test('the tenth cup wins, whichever thing is in it, and only when it is empty', async () => {
  await game.tap('#men1');
  await game.tap('#dj4');
  await game.drag('dahuoji', 'jiConnector');
  await game.drag('fanqie', 'scConnector');
  await drop('jiDrag', 'scLajiao', 'taikula', 'lapian', 'man2Drag', 'tengjiaoDrag', 'xiaomila', 'guan', 'jiemo');
  await game.wait(line);
  expect([level.mianNum, asked.outcome]).toEqual([9, undefined]);
  await drop('dasuanDrag');
  await game.wait(0.5);
  expect([game.text('oneNum'), level.isDecided, level.isShown('la4Bath'), asked.outcome]).toEqual(['10', true, true, undefined]);
  await game.wait(line + 3);
  expect(asked.outcome).toBe('won');
});

test('what is not hot is turned down with a word, once his mouth is empty', async () => {
  const said = vi.spyOn(level, 'speak');
  await drop('fanqie');
  expect(said).toHaveBeenLastCalledWith('mansay', 'level3192.addedTomato');
  await drop('dahuoji');
  expect(said).toHaveBeenLastCalledWith('mansay', 'level3192.addedLighter');
  await drop('guan', 'fanqie');
  expect(said).toHaveBeenLastCalledWith('mansay', 'level3192.sound4');
  expect([level.isShown('fanqie'), level.isShown('dahuoji'), game.text('oneNum')]).toEqual([true, true, '1']);
  await game.wait(line);
  expect(said).toHaveBeenLastCalledWith('mansay', 'level3192.addedTomato');
});
