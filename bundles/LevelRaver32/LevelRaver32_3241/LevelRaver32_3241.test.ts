import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3241 } from './LevelRaver32_3241';

test('the hand waits for the bride, who goes back to her seat unless she is dropped in the middle', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3241)) as LevelRaver32_3241;
  const places = () => ['xinniang', 'leftWoman'].map((name) => Math.round(level.nodeOf(name).x));
  await game.slide('tooEarly', 'down');
  await game.drag('xinniangDrag', 'rightWomanConnector');
  await game.wait(0.3);
  expect([level.speedNum, places()]).toEqual([0, [-180, 0]]);

  await game.drag('xinniangDrag', 'leftWomanConnector');
  await game.slide('topWomanHandTouchNode', 'down');
  await game.drag('qipaoDrag', 'leftWomanConnector');
  expect([level.speedNum, places()]).toEqual([3, [0, -180]]);

  await game.slide('rightLegTouchNode', 'down');
  expect(level.speedNum).toBe(4);
});
