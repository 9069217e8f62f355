import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver30_3086 } from './LevelRaver30_3086';

test('the bill takes money only when it has been read, and Granny never', async () => {
  log.print = undefined;
  const player = await openGame();
  const home = (await enter(3086)) as LevelRaver30_3086;
  const pay = async (zone: string) => {
    await player.drag('moneyOneTouchNode', zone, { atOnce: true });
    await player.wait(0.3);
  };
  for (const zone of ['grandmaConnector', 'grandmaConnector', 'cabinetConnector']) await pay(zone);
  await player.slide('cabinetTouchNode', 'left');
  await pay('paperClickNode');
  expect(home.isShown('paperDetailNode')).toBe(true);
  expect(home.moneyIndex).toBe(12);

  await player.wait(0.1);
  await player.tap('paperDetailNode');
  for (const zone of ['cabinetConnector', 'grandmaConnector']) await pay(zone);
  expect(home.isShown('grandma2')).toBe(true);
  expect(home.moneyIndex).toBe(11);
});
