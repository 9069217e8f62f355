/*
 * Checks two places in the level where the order or the kind of touch must not matter. Each case
 * opens a game of its own, touches real tap areas by their paths, then reads the nodes and the
 * score.
 */
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver60_6001 } from './LevelRaver60_6001';

async function begin() {
  log.print = undefined;
  const game = await openGame();
  return { game, level: (await enter(6001)) as LevelRaver60_6001 };
}

test.each([
  ['click1', 'click2'],
  ['click2', 'click1'],
])(
  '%s, then %s: she wears the cap and no flowerpot',
  async (...areas) => {
    const { game, level } = await begin();
    for (const area of areas) await game.tap(`girl3/head/${area}`);
    // Both heads have hats of these names, so the search starts from g3h-right, the head left
    // showing.
    expect(['#r22', '#r24'].map((hat) => level.nodeOf('g3h-right').child(hat)?.activeInHierarchy)).toEqual([true, false]);
  },
  60_000,
);

test.each(['tap', 'pull'])('the melon under her top comes out at one %s, and counts once', async (touch) => {
  const { game, level } = await begin();
  const belly = 'girl1/g1-belly/click';
  await (touch === 'tap' ? game.tap(belly) : game.slide(belly, 'down', 150));
  await game.wait(3);
  // A mend is worth 10; 20 would mean that it had counted twice.
  expect([game.isShown('g1-belly'), game.isShown('newborn'), level.satisfiedNum]).toEqual([false, true, 10]);
});
