import { log } from 'engine';
import { asked, enter, openGame } from 'tools/workbench/game';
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

test('the family is seen to ride off, also when the silent puppy comes last', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3264)) as LevelRaver32_3264;
  for (let pair = 1; pair <= 17; pair++) {
    await game.until(`answer1_${pair}`);
    await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
  }
  await game.drag('tongDrag', 'img12Connector');
  await game.drag('pifengDrag', 'img10Connector');
  await game.wait(5);
  await game.tap('img17ClickNode');
  await game.wait(2);
  expect([level.addNum, asked.outcome]).toEqual([19, undefined]);
  await game.wait(6);
  expect(asked.outcome).toBe('won');
}, 60_000);
