/*
 * Opens a fresh game at the shack for each test and checks what notes, taps and pulls do there.
 * Progress is read from moneyIndex, which starts at 11 and drops by one with an accepted note.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver31_3103 } from './LevelRaver31_3103';

let shack: LevelRaver31_3103;
let player: Player;
const offer = (zone: string) => player.drag('moneyOneTouchNode', zone, { atOnce: true });

beforeEach(async () => {
  log.print = undefined;
  player = await openGame();
  shack = (await enter(3103)) as LevelRaver31_3103;
});

test('she refuses the first note and takes the second', async () => {
  await offer('womanConnector');
  // Her row changes half a second after the first offer. A second note before that would be
  // refused again, so the wait has to be longer than 0.5.
  await player.wait(0.6);
  expect([shack.moneyIndex, shack.isShown('#woman2')]).toEqual([11, false]);
  await offer('womanConnector');
  expect([shack.moneyIndex, shack.isShown('#woman2')]).toEqual([10, true]);
});

test('money on the closed shutters buys neither the view nor the wall', async () => {
  await offer('windowClickNode');
  expect(shack.moneyIndex).toBe(11);
});

test('a short pull at one wing opens the shutters, a tap does not', async () => {
  await player.tap('windowClickNode');
  expect(shack.isShown('windowOpen')).toBe(false);
  await player.wait(1);
  await player.slide('windowClickNode', 'left', 60);
  expect(shack.isShown('windowOpen')).toBe(true);
});
