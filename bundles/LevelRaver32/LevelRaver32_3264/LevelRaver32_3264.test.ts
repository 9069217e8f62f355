import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3264 } from './LevelRaver32_3264';

test('cape and cone go back to their places as long as nobody is there to wear them', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3264)) as LevelRaver32_3264;
  await game.drag('answer1_8', '1_8Connector');
  await game.drag('pifengDrag', 'img10Connector', { atOnce: true });
  await game.drag('tongDrag', 'img12Connector', { atOnce: true });
  await game.wait(5);
  expect([level.addNum, level.isShown('pf'), level.nodeOf('pifengDrag').opacity, level.isShown('tongDrag')]).toEqual([1, true, 0, true]);
});
