/*
 * Plays the level to victory with the front desk left to the end, so that the queue behind it is
 * the last thing to count. The steps depend on one another: the man on the ice is tapped before
 * the hammer reaches it, and doors open before their rooms are tapped.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver30_3075 } from './LevelRaver30_3075';

test('the queue starts also when the front desk is found last, and its last person wins', async () => {
  log.print = undefined;
  const game = await openGame();
  const { slide, wait, text } = game;
  // The pause outlasts the 0.5 seconds before a newcomer in the queue can be counted.
  const tap = (name: string) => wait(0.6).then(() => game.tap(name));
  const drag = (tool: string, zone: string) => game.drag(tool, zone).then(() => wait(1.5));
  const level = (await enter(3075)) as LevelRaver30_3075;
  await wait(0.2);
  await slide('curtainTouchNode', 'left');
  await tap('answerLieDown');
  await drag('hammerTouchNode', 'landConnector');
  await drag('airTouchNode', 'robotConnector');
  await drag('hammerTouchNode', 'tableConnector');
  for (const door of ['doorClickNode', 'cabinetClickNode', 'windowClickNode']) await tap(door);
  for (const screen of ['answerComputer', 'computerDetail', 'answerPhone', 'phoneDetail']) await tap(screen);
  for (const place of ['Blanket', 'Cabinet', 'WC', 'Photo', 'Window', 'Robot', 'Table', 'Land', 'Stand']) await tap(`answer${place}`);
  // No hint is left: whoever waits there makes himself heard.
  const hops = vi.spyOn(level, 'jiggle');
  // Past the first round of 5 seconds but short of the second, hence one call.
  await wait(6);
  expect(hops).toHaveBeenCalledOnce();
  for (let k = 2; k <= 10; k++) {
    expect(level.isDecided).toBe(false);
    await tap(`#r6-${k}`);
  }
  expect([text('priceLabel'), level.gameEnd]).toEqual(['233', true]);
});
