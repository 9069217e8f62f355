import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver60_6027 } from './LevelRaver60_6027';

let level: LevelRaver60_6027;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(6027)) as LevelRaver60_6027;
});

test('can, bulb and perfume are refused before their time, and she says why', async () => {
  const said = () => level.speaker('girlSay').sayFrame?.active;
  await game.hearOut();
  await game.tap('#xmen');
  for (const early of [() => game.drag('sh', 'connector9-1'), () => game.drag('dengpao', 'connector10-2'), () => game.tap('koudai')]) {
    await early();
    expect([said(), level.lock, level.num]).toEqual([true, false, 0]);
    await game.hearOut();
  }
  expect(['sh', 'dengpao', 'xs'].map((name) => level.isShown(name))).toEqual([true, true, false]);
});

test('pulling at what takes a tap counts, again and again', async () => {
  await game.hearOut();
  for (let i = 0; i < 2; i++) {
    await game.drag('koudai', { x: 130, y: 500 });
    expect(level.speaker('girlSay').sayFrame?.active).toBe(true);
    await game.hearOut();
  }
  await game.drag('#xmen', { x: 130, y: 500 });
  expect(level.isShown('dengpao')).toBe(true);
});

test('an empty can waters nothing, and a full one does not complain', async () => {
  const complains = () => game.sounds().includes('壶是空的，浇了个寂寞');
  await game.hearOut();
  await game.tap('#xmen');
  await game.drag('banshou', 'connector8');
  await game.until('girl');
  await game.drag('sh', 'connector9-2');
  expect([complains(), level.num]).toEqual([true, 1]);
  await game.drag('sh', 'connector9-1');
  await game.until('#jieshui_1');
  await game.drag('sh', 'connector9-2');
  expect([complains(), level.num]).toEqual([false, 2]);
});

test('when only the key is left, it goes into the lock the short way', async () => {
  await game.hearOut();
  while (level.num < level.totalNum - 1) level.addNumAndcheckProgress();
  await game.drag('yaoshi', { x: level.nodeOf('connector12').worldPosition.x, y: level.nodeOf('yaoshi').worldPosition.y });
  expect(level.isDecided).toBe(true);
});

test('whoever pulls at the cupboard while she is at work is asked to wait; later the second pull opens it, whichever way', async () => {
  await game.hearOut();
  const shutter = level.nodeOf('#guim').toWorld({ x: 0, y: 0 });
  await game.drag('saizi', 'connector2');
  await game.wait(0.5);
  await game.slide(shutter, 'left', 160);
  expect([level.lock, level.isShown('mabu'), game.isShown('waitSign')]).toEqual([true, false, true]);
  await game.until(() => !level.lock);
  for (const isOpen of [false, true]) {
    await game.slide(shutter, 'down', 100);
    expect(level.isShown('mabu')).toBe(isOpen);
    await game.wait(0.5);
  }
});
