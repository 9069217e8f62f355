import { log } from 'engine';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';

test.each([
  ['the nail cleaner before the deodorant', [8]],
  ['the tweezers before the needle', [1, 8, 12, 3, 5, 2, 6]],
  ['the polish before the ointment', [1, 8, 12, 3, 7]],
  ['the oil before the polish', [1, 8, 12, 3, 5, 2, 11, 6, 9, 10, 4]],
])(
  'she kicks at %s',
  async (_, order) => {
    log.print = undefined;
    await openGame();
    const game = newPlayer();
    await enter(5020);
    for (const pair of order) await game.drag(`answer1_${pair}`, `1_${pair}Connector`);
    await game.until('#jiaoyin');
    await game.wait(4);
    expect(asked.outcome).toBe('lost');
  },
  60_000,
);
