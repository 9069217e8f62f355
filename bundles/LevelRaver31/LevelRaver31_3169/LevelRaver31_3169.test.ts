/*
 * Taps the tiger in a running game and checks the order of events: she speaks at once, nothing is
 * decided when she falls silent, and the loss follows after that.
 */
import { log } from 'engine';
import { asked, enter, newPlayer, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver31_3169 } from './LevelRaver31_3169';

test('who pokes the tiger hears what was wrong with that, before the curtain falls', async () => {
  log.print = undefined;
  await openGame();
  const level = (await enter(3169)) as LevelRaver31_3169;
  const player = newPlayer();
  await player.tap('laohuClickNode');
  // A function, because until has to ask again and again.
  const talking = () => level.speaker('womansay').isTalking;
  expect(talking()).toBe(true);
  await player.until(() => !talking());
  expect(asked.outcome).toBeUndefined();
  await player.until(() => asked.outcome === 'lost');
});
