import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver31_3175 } from './LevelRaver31_3175';

const room = ['oldWomanConnector', 'womanConnector', 'pillow', 'doorConnector', 'wanConnector', 'twoChildConnector', 'tableConnector'];

test.each([
  { ending: 'the groom comes last, after the fight', pause: 3, last: ['outdoorConnector'], line: 'sound18' },
  { ending: 'he comes last, into the fight', pause: 0, last: ['outdoorConnector'], line: 'sound16' },
  { ending: 'he has fled, and the mouse is paid last', pause: 0, last: [], line: 'sound17' },
])('$ending', { timeout: 60_000 }, async ({ pause, last, line }) => {
  log.print = undefined;
  const player = await openGame();
  const wedding = (await enter(3175)) as LevelRaver31_3175;
  const said = vi.spyOn(wedding, 'speak');
  const pay = async (zones: string[]) => {
    for (const zone of zones) await player.drag('moneyOneTouchNode', zone);
  };
  await pay([...(last.length ? [] : ['outdoorConnector']), ...room, 'fireConnector', 'bareWall']);
  await player.drag('hsDrag', 'mouseConnector', { atOnce: true });
  expect(player.isShown('again')).toBe(!last.length);
  await pay(['mouseConnector']);
  await player.wait(pause);
  await pay(last);
  await player.wait(10);
  expect([said.mock.lastCall?.[1], wedding.gameEnd]).toEqual([`level3175.${line}`, true]);
});
