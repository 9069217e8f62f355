import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver31_3196 } from './LevelRaver31_3196';

test('with one piece to go she gets away even after the door, which does not count', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3196)) as LevelRaver31_3196;
  const [won, lost] = [vi.spyOn(level, 'gameVictory'), vi.spyOn(level, 'gameFail')];
  await game.wait(0.2);
  await game.tap('cabinetClickNode');
  await game.tap('windowClickNode');
  const things = ['jianshen', 'sofa', 'yugang', 'xifalu', 'cabinet', 'reshuiqi', 'lajitong', 'huapen', 'dengzi', 'cat', 'door'];
  for (const thing of things) await game.drag(`${thing}Drag`, 'womanConnector');
  expect(level.speedNum).toBe(10);
  await game.drag('kongtiao', 'womanConnector');
  await game.wait(8);
  expect([won.mock.calls.length, lost.mock.calls.length, level.isShown('cisha')]).toEqual([1, 0, false]);
});
