/*
 * Plays level 4004 through its touch areas and checks what is counted and what is said. Each test
 * enters a fresh game and waits a second before the first touch, so that the start is over.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver40_4004 } from './LevelRaver40_4004';

test('a fix that is tried too early counts nothing, and is answered with what comes first', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4004)) as LevelRaver40_4004;
  await game.wait(1);
  // Spied on from here, after the opening line, so the list below holds answers to touches alone.
  const said = vi.spyOn(level, 'playSaySound');

  await game.slide('manLeftHandTouch1', 'down');
  await game.tap('womanHandTouch1');
  await game.drag('bgScroll', 'womanHandConnector');
  await game.tap('manRightCollarTouch');
  await game.slide('manRightHandTouch2', 'right');
  await game.tap('manRightHandTouch1');
  await game.slide('manRightHandTouch2', 'right');

  // Of the seven touches just the tap on manRightHandTouch1 mends something; it also turns the
  // last answer from addedHeartFirst into addedHisHandFirst.
  expect(level.speedNum).toBe(1);
  expect(said.mock.calls.map(([line]) => line?.split('.')[1])).toEqual([
    'addedShoesFirst',
    'addedHugFirst',
    'addedHoldingOn',
    'addedHandsFull',
    'addedHeartFirst',
    'sound5',
    'addedHisHandFirst',
  ]);
});

test('about the shoes both talk at once, each in a bubble', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4004)) as LevelRaver40_4004;
  await game.wait(1);
  await game.drag('moveShoes1', 'manLeftShoesConnector');
  await game.wait(0.3);
  expect(['womenSay', 'manLeftSay'].map((who) => level.speaker(who).isTalking)).toEqual([true, true]);
});

test('hands, faces and caps that want a swipe also take a tap, once', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4004)) as LevelRaver40_4004;
  await game.wait(1);
  // The first area comes again at the end: four taps, three fixes.
  for (const area of ['womanHeadTouch', 'womanHatTouch', 'manLeftHeadTouch', 'womanHeadTouch']) {
    await game.tap(area);
    await game.wait(0.5);
  }
  expect(level.speedNum).toBe(3);
});
