import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver70_7004 } from './LevelRaver70_7004';

let level: LevelRaver70_7004;
let player: Player;

beforeEach(async () => {
  log.print = undefined;
  player = await openGame();
  level = (await enter(7004)) as LevelRaver70_7004;
});

const spendOn = (thing: string) => player.drag('moneyOneTouchNode', `${thing}Connector`);
const shown = (...names: string[]) => names.filter((name) => level.isShown(name));

test('first the old man complains, and nobody interrupts him', async () => {
  await expect(spendOn('window')).rejects.toThrow('ShieldingLayer');
  await player.wait(5);
  await spendOn('window');
  expect(shown('oldwindow', '#534-s-in-window')).toEqual(['#534-s-in-window']);
});

test('money that is still in the hand when he has complained is spent', async () => {
  await player.wait(4);
  await player.drag(level.nodeOf('moneyOneTouchNode').worldPosition, 'windowConnector', { seconds: 1 });
  expect(level.moneyIndex).toBe(10);
});

test('the bed can be had once, at either end', async () => {
  await player.wait(5);
  await spendOn('bed2');
  expect([shown('bed1Connector', 'bed2Connector', 'newbed'), level.moneyIndex]).toEqual([['newbed'], 10]);
});

test.each([
  ['the old bed', []],
  ['the new one', ['bed1']],
])('a photo lies under the pillow of %s, and later of both', async (_, before) => {
  await player.wait(5);
  for (const thing of before) await spendOn(thing);
  await player.tap('pillowTouchNode');
  expect(shown('kidConnector')).toEqual([]);
  await player.wait(0.6);
  expect(shown('kidConnector', '#534-g-qjf-1')).toHaveLength(2);
  if (!before.length) await spendOn('bed1');
  await spendOn('kid');
  expect(shown('#534-r-kid', '#534-g-qjf', '#534-g-qjf-1')).toEqual(['#534-r-kid']);
});

test('they shiver less with a fire or a window, and not at all with both', async () => {
  await player.wait(5);
  const reach = async () => {
    let most = 0;
    for (let i = 0; i < 30; i++) {
      await player.wait(1 / 60);
      most = Math.max(most, Math.abs(level.nodeOf('oldgrandpa').x - home));
    }
    return Math.round(most);
  };
  const home = -67;
  expect(await reach()).toBe(8);
  await spendOn('heat');
  await player.wait(0.3);
  expect(await reach()).toBe(3);
  await spendOn('window');
  await player.wait(0.3);
  expect([await reach(), level.nodeOf('oldgrandma').children[1].active]).toEqual([0, false]);
});
