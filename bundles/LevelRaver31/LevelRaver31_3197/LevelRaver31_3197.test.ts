/*
 * Plays two openings of level 3197 through the workbench and checks what they do to the nodes and
 * the money.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver31_3197 } from './LevelRaver31_3197';

test('the door paid during her first line lets him in, and the rest of the money stays where it is', async () => {
  log.print = undefined;
  const player = await openGame();
  const level = (await enter(3197)) as LevelRaver31_3197;
  // Nothing is heard out first, so the drop falls into the opening line, before the level has
  // reached beforeAll.
  await player.drag('moneyOneTouchNode', 'doorConnector');
  expect([level.isDecided, level.drag('moneyOneTouchNode').isDrag]).toEqual([true, false]);
  await player.wait(5);
  expect(['manSmell', 'manCry', 'manZhuang'].filter((name) => level.isShown(name))).toEqual(['manSmell']);
});

test('money for the new, shut cabinet opens it, and what lies inside takes the next piece', async () => {
  log.print = undefined;
  const player = await openGame();
  const level = (await enter(3197)) as LevelRaver31_3197;
  await player.hearOut();
  await player.drag('moneyOneTouchNode', 'cabinetConnector');
  expect(level.isShown('feiping1')).toBe(false);
  await player.drag('moneyOneTouchNode', 'cabinetTouchNode');
  // Opening the cabinet costs nothing: the index is still 10 from the first purchase, and falls to
  // 9 only when the scrap is paid for.
  expect([level.isShown('feiping1'), level.moneyIndex]).toEqual([true, 10]);
  await player.drag('moneyOneTouchNode', 'feipingConnector');
  expect([level.isShown('feiping2'), level.moneyIndex]).toEqual([true, 9]);
});
