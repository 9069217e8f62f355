/*
 * Plays pages 0 to 4 of the wedding level in the real game and checks that Next stays shut until
 * the page's test is passed. Misses are tried on the way: a drop in the wrong place, and a thing
 * that proves nothing.
 */
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver40_4095 } from './LevelRaver40_4095';

test('Next waits for the test of its page, and what misses a test changes nothing', { timeout: 60_000 }, async () => {
  // Keeps the engine's log out of the test output.
  log.print = undefined;
  const hands = await openGame();
  const level = (await enter(4095)) as LevelRaver40_4095;
  const { tap, drag, wait, until, isShown } = newPlayer();
  // A refused press must leave the page alone, and after 1.1 seconds the button must be back where
  // it was.
  const isRefused = async (page: number) => {
    await tap(`nextBtn_${page}`);
    await wait(1.1);
    expect([level.page, level.nodeOf(`nextBtn_${page}`).position]).toEqual([page, { x: 109.5, y: -1.5 }]);
  };
  await tap('ipDetailClose');
  await drag('openBtn_0', 'ipTouch');
  expect(level.isDecided).toBe(false);
  await tap('nextBtn_0');

  await tap('nextBtn_1');
  // Directly after the drop Next is still refused; the later tap is the one that turns the page.
  await hands.drag('xiangcai', 'hotPotNode', { seconds: 0.1 });
  await hands.tap('nextBtn_1');
  await wait(1.1);
  expect(level.page).toBe(1);
  await tap('nextBtn_1');

  await isRefused(2);
  // One step down at 26 stays at 26, so four steps up reach exactly 30.
  for (const button of ['#kt2', '#ann2', '#ann1', '#ann1', '#ann1', '#ann1']) await tap(button);
  await until('turnNode_2');
  await tap('#kt2');
  expect([level.heat, isShown('airDetail')]).toEqual([30, false]);
  await tap('nextBtn_2');

  await drag('manMouthTouch', 'ipTouch');
  expect(isShown('manMouth')).toBe(false);
  await isRefused(3);
  await drag('manMouthTouch', 'brideFace');
  await tap('nextBtn_3');

  await drag('fangdajing', 'brideAll_4');
  await isRefused(4);
});
