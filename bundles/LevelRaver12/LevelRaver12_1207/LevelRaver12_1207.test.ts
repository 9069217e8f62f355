/*
 * Plays the level through real drags, drops and waits, then reads back the coin count, positions
 * and visibility. Each test starts with begin, which opens the game, enters the level and adds the
 * helpers that drive it.
 */
import { EventManager } from 'Script/Core/Event/EventManager';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { log } from 'engine';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver12_1207 } from './LevelRaver12_1207';

async function begin() {
  log.print = undefined;
  await openGame();
  const level = (await enter(1207)) as LevelRaver12_1207;
  return { level, ...newPlayer() };
}

test('the hungry animals cost no coin, and a dropped caterpillar finds the bun where she sits', async () => {
  const { level, drag, wait } = await begin();
  for (const zone of ['chickenConnector', 'dogConnector']) await drag('moneyOneTouchNode', zone, { atOnce: true });
  // Eleven coins give a starting index of 10, so 10 here means that neither refused drop has spent
  // one.
  expect(level.moneyIndex).toBe(10);
  await drag('moneyOneTouchNode', 'womanConnector');
  await drag('chong', 'houseConnector');
  await wait(0.5);
  // The house has no use for the caterpillar, so it goes home, and the woman's coin has moved that
  // home to (486, 62).
  expect(level.nodeOf('chong').position).toEqual({ x: 486, y: 62 });
});

test('a revive shuts the gate and gives its coin back', async () => {
  const { level, drag, until } = await begin();
  const { y } = level.nodeOf('manSay');
  await drag('moneyOneTouchNode', 'doorConnector');
  await until('womanGuiSpNode');
  EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_RESURGENCE);
  // The door's coin took the index to 9 and the revive returns it to 10. The bubble, raised by 200
  // for the disgrace, must be back at its old y.
  expect([level.moneyIndex, level.nodeOf('manSay').y, level.isShown('timenSp.1-mt5')]).toEqual([10, y, true]);
  await drag('moneyOneTouchNode', 'tianConnector');
  expect([level.moneyIndex, level.isShown('tian2')]).toEqual([9, true]);
});

test('who opens the gate too early sees what was forgotten shake, and nothing else', async () => {
  const { level, drag, until, wait } = await begin();
  await drag('moneyOneTouchNode', 'houseConnector');
  await drag('moneyOneTouchNode', 'doorConnector');
  await until('womanGuiSpNode');
  // The first of the four shakes comes at once, so a tenth of a second catches it.
  await wait(0.1);
  expect(['land1', 'jinqi1', 'house2'].map((name) => !!level.nodeOf(name).sway)).toEqual([true, true, false]);
});

test('the barrel is the nest, and the fence is no gate', async () => {
  const { level, drag, until } = await begin();
  await drag('moneyOneTouchNode', 'fence');
  expect([level.moneyIndex, level.isDecided]).toEqual([10, false]);
  await drag('chong', 'chickenConnector');
  await until('eggConnector');
  await drag('moneyOneTouchNode', { x: 384, y: 655 });
  expect([level.moneyIndex, level.isShown('egg2')]).toEqual([9, true]);
});
