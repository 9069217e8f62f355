/*
 * Plays level 5008 through the workbench and checks the weight label, which nodes are shown and
 * one spoken line. Each test opens a game of its own, so no weight or hidden node carries over
 * from the test before.
 */
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';

let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  await enter(5008);
});

test('what is let go above the water goes back to its owner', async () => {
  await game.drag('wa', 'iceBox');
  await game.drag('Goldchain', 'balloon');
  expect(['#509_r_m_m', '#509_o_Goldchain', '#509_o_Goldchain_1'].map(game.isShown)).toEqual([false, false, true]);
  expect(game.text('weightLabel')).toBe('530.0');
  expect(game.sounds()).toContain('往下扔，扔给鱼！');
});

test('a thing that is dragged far under water counts once, and the balloon does not sink', async () => {
  // Spread over a second, so the pull goes on for a while after the box has entered the water.
  await game.drag('iceBox', { x: 300, y: 20 }, { seconds: 1 });
  await game.drag('balloon', 'water');
  expect([game.text('weightLabel'), game.isShown('balloon')]).toEqual(['510.0', true]);
});
