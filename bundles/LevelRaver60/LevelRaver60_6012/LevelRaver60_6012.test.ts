import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { AudioName } from 'Script/Game/Config/GameConfig';
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver60_6012 } from './LevelRaver60_6012';
import solve from './solution';

async function begin() {
  log.print = undefined;
  const game = await openGame();
  return { game, level: (await enter(6012)) as LevelRaver60_6012 };
}

test('neither the donkey behind its shutters nor the watch under its sleeve takes a magnifier', async () => {
  const { game, level } = await begin();
  await game.wait(10);
  await game.drag('fdj', 'connector4');
  await game.drag('fdj', '#chuanghu1');
  await game.drag('fdj', 'sleeve');
  expect(level.num).toBe(1);
  await game.drag('fdj', 'floorBeforeTheDoor');
  expect(level.isShown('#bj1')).toBe(true);
});

test('the last magnifier chimes at the door', async () => {
  await begin();
  const heard = vi.spyOn(AudioManager.getInstance(), 'playSound');
  await solve(newPlayer());
  expect(heard.mock.lastCall).toEqual([AudioName.yes]);
});
