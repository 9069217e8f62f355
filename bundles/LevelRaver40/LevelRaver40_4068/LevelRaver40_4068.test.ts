import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver40_4068 } from './LevelRaver40_4068';

test('the phone calls for help when it is tapped, too', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(4068)) as LevelRaver40_4068;
  await game.wait(8);
  await game.tap('phone');
  await game.wait(1);
  expect([level.isDone('phone'), level.isDone('losePhone'), level.isShown('phone'), level.isShown('armNode2')]).toEqual([
    true,
    false,
    false,
    true,
  ]);
});

test('the heir parts with neither photo, shoes nor his only trousers', async () => {
  const game = await openGame();
  const level = (await enter(4068)) as LevelRaver40_4068;
  level.hide(['overcoat']);
  const said = vi.spyOn(level, 'speak');
  await game.tap('trousersTouch');
  await game.tap('heirShoesTouch');
  await game.tap('pocketManTouch');
  await game.slide('photoTouch', 'down', 160);
  expect(said.mock.calls.map(([, line]) => line)).toEqual(
    ['addedTrousers', 'addedShoes', 'sound17', 'addedPhoto'].map((line) => `level4068.${line}`),
  );
});
