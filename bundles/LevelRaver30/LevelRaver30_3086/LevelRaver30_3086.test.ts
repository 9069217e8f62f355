/*
 * Plays the cabinet bill through twice, once offering a note to the small paper and once to the
 * large one. Notes are first held out in vain, then the drawer is opened and the bill is read and
 * paid. Throughout, moneyIndex tells whether a note was really spent.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver30_3086 } from './LevelRaver30_3086';

test.each([
  ['small', 'paperClickNode'],
  ['large', 'bill'],
])('the bill takes money held out to it while it is %s, but only when it has been read, and Granny never', async (_, offered) => {
  log.print = undefined;
  const player = await openGame();
  const home = (await enter(3086)) as LevelRaver30_3086;
  const pay = async (zone: string) => {
    await player.drag('moneyOneTouchNode', zone, { atOnce: true });
    await player.wait(0.3);
  };
  for (const zone of ['grandmaConnector', 'grandmaConnector', 'cabinetConnector']) await pay(zone);
  await player.slide('cabinetTouchNode', 'left');
  if (offered === 'bill') await player.tap('paperClickNode');
  else await pay(offered);
  expect(home.isShown('paperDetailNode')).toBe(true);
  // Twelve is the index of the last of thirteen notes, so nothing has been spent yet.
  expect(home.moneyIndex).toBe(12);

  await player.wait(0.5);
  // The stack shows through the dusk.
  if (offered === 'bill') await player.drag({ x: 630, y: 112 }, offered);
  else await player.tap('paperDetailNode');
  await pay('grandmaConnector');
  expect(home.isShown('grandma2')).toBe(true);
  expect(home.moneyIndex).toBe(11);
});
