import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3202 } from './LevelRaver32_3202';
import texts from './texts.json';

test.each(['bell', 'sleeper'])('who wants to hush the sleeper with stockings hears why not: %s', async (target) => {
  log.print = undefined;
  const game = await openGame();
  await enter(3202);
  await game.drag('siwaDrag', target);
  expect(game.text('subtitle')).toContain(texts.lines.addedWhiff.zh_cn);
});

test('who hangs things quickly sees each count as the next one is hung', async () => {
  const game = await openGame();
  const level = (await enter(3202)) as LevelRaver32_3202;
  for (const thing of ['fzDrag', 'kuziDrag', 'mutouDrag']) await game.drag(thing, 'womanConnector');
  await game.wait(0.2);
  expect(level.speedNum).toBe(2);
  await game.hearOut();
  expect(level.speedNum).toBe(3);
});
