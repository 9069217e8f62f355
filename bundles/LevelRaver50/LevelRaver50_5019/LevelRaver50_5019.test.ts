import { EventManager } from 'Script/Core/Event/EventManager';
import { GameUser } from 'Script/Game/Data/GameUser';
import { GameEvent } from 'Script/Game/Event/GameEvent';
import { log, Sprite } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver50_5019 } from './LevelRaver50_5019';

test('the answer rings every crab, and those that are found differently', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(5019)) as LevelRaver50_5019;
  const openTips = () => EventManager.getInstance().postEvent(GameEvent.EVENT_GAME_LEVEL_SHOW_TIPS_POPUP);
  const rings = [...['1', '2', '3'].map((crab) => level.nodeOf(crab).child('circle')!), level.nodeOf('circle2')];
  const ticked = () => rings.map((ring) => ring.getComponent(Sprite)?.frame === level.circle?.frame);

  await game.tap('1');
  await game.tap('1');
  openTips();
  expect([level.num, rings.some((ring) => ring.activeInHierarchy)]).toEqual([1, false]);

  vi.spyOn(GameUser.getInstance(), 'getUnlockAnswerByLevelId').mockReturnValue(true);
  openTips();
  expect(rings.every((ring) => ring.activeInHierarchy)).toBe(true);
  expect(ticked()).toEqual([true, false, false, false]);
  await game.tap('3');
  await game.tap('crab2');
  expect(ticked()).toEqual([true, false, true, true]);
});
