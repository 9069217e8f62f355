import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver50_5055 } from './LevelRaver50_5055';

let level: LevelRaver50_5055;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(5055)) as LevelRaver50_5055;
  await game.wait(6);
});

test.each(['sun', 'hydraulic'])('the %s comes back uncounted when it is tried too early', async (thing) => {
  const home = level.nodeOf(thing).position;
  await game.drag(thing, 'murdererScope');
  await game.wait(2);
  expect([level.num, level.isShown(thing), level.nodeOf(thing).position]).toEqual([0, true, home]);
});

test.each([
  ['the plug', () => game.slide('plugScope', 'right', 70)],
  ['the goggles', () => game.drag('glasses', 'water1')],
])('%s loses, also after an escape', async (_, trap) => {
  await game.tap('pumpScope');
  await game.wait(3.1);
  await trap();
  await game.wait(5.2);
  expect([level.isShown('hei'), level.isShown('maskNode'), level.gameEnd]).toEqual([true, true, true]);
});
