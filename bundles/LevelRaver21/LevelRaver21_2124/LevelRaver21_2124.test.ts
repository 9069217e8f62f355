/*
 * Plays the whole level by dragging, first with two drops that must change nothing, then with all
 * that is needed to free the bear and let him pull.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import { money, time } from './connectors';
import type { LevelRaver21_2124 } from './LevelRaver21_2124';

test('the sun waits for the dog, and the bear for everything else', async () => {
  log.print = undefined;
  const { drag, wait, text } = await openGame();
  const chase = (await enter(2124)) as LevelRaver21_2124;
  await drag(time, 'connector8', { atOnce: true });
  await drag(money, 'connector4');
  expect(chase.speed.value).toBe(5);

  for (const zone of ['11_2', '11_1']) await drag('radish', `connector${zone}`);
  for (const zone of ['10_2', '10_1']) await drag('book', `connector${zone}`);
  await drag('rod', 'connector6');
  await drag('rocket', 'connector7');
  for (const zone of [1, 4, 8]) await drag(time, `connector${zone}`);
  for (const zone of [5, 2]) await drag(money, `connector${zone}`);
  expect(chase.drag('bear').isDrag).toBe(false);

  // Speed stands at 541 here, 25 short of the goal, so this money for the runners is what frees
  // the bear; his own 100 then makes 666.
  const newSledge = '#o6(1)';
  await drag(money, newSledge);
  await wait(5);
  expect(chase.isDecided).toBe(false);
  await drag('bear', 'connector12');
  await wait(1.1);
  expect(text('numLabel')).toBe('666');
});
