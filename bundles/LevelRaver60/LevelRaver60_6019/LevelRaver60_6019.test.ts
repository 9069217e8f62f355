import { AudioManager } from 'Script/Core/Audio/AudioManager';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver60_6019 } from './LevelRaver60_6019';

let level: LevelRaver60_6019;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(6019)) as LevelRaver60_6019;
  await game.wait(6);
});

test('the battery held to its own scooter gets a word from grandpa', async () => {
  const speak = vi.spyOn(level, 'speak');
  await game.drag('dianping', 'scooter');
  expect([speak.mock.lastCall, level.num]).toEqual([['laorenSay', 'level6019.addedScooter'], 0]);
});

test('what is held out to a lower brother flies up to the topmost, who leaves with it', async () => {
  await game.drag('lanqiu', 'npc3');
  const dropped = level.nodeOf('lanqiu').y;
  await game.wait(0.2);
  expect([level.isShown('lanqiu'), level.nodeOf('lanqiu').y > dropped]).toEqual([true, true]);
  await game.wait(1);
  expect([level.isShown('lanqiu'), level.isShown('npc10'), level.isShown('npc3')]).toEqual([false, false, true]);
});

test('what is held out while a brother still shows off has to wait, and so has the stone', async () => {
  const showsOff = async () => {
    await game.wait(1);
    expect(level.lock).toBe(true);
  };
  await game.drag('cunzhe', 'connectors');
  await showsOff();
  await game.drag('shouban', 'npc8');
  expect([game.isShown('waitSign'), level.num]).toEqual([true, 1]);
  await game.until(() => !level.lock);
  await game.drag('shouban', 'connectors');
  await showsOff();
  await game.slide('#shitou', 'right');
  expect(game.isShown('waitSign')).toBe(true);
  await game.until(() => !level.lock);
  await game.wait(1);
  expect(level.isShown('stoneAside')).toBe(false);
  await game.slide('#shitou', 'up');
  await game.wait(0.5);
  await game.slide('#shitou', 'up');
  expect(level.isShown('stoneAside')).toBe(true);
});

test('the stone that rolls aside is not answered as if it had wanted something else', async () => {
  const play = vi.spyOn(AudioManager.getInstance(), 'playSound');
  await game.slide('#shitou', 'right');
  expect([level.isShown('stoneAside'), play.mock.calls]).toEqual([true, []]);
});
