import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver60_6007 } from './LevelRaver60_6007';

async function begin() {
  log.print = undefined;
  const game = await openGame();
  return { game, level: (await enter(6007)) as LevelRaver60_6007 };
}

test('nothing is done before the apron, no wiping before the spray, no mopping before the rest', async () => {
  const { game, level } = await begin();
  await game.drag('fruit1', 'dustbin');
  await game.drag('killbug', 'woman');
  await game.drag('weiqun', 'woman');
  await game.drag('cloth', 'woman');
  await game.wait(0.2);
  await game.drag('woman', '#sst');
  await game.slide('door', 'left');
  await game.drag('tuoba', 'woman');
  expect(level.speedNum).toBe(1);
  for (const thing of ['fruit1', 'killbug', 'cloth', 'tuoba', 'woman']) expect(level.isShown(thing), thing).toBe(true);
});

test('the dishes can be taken to her, as she to the sink', async () => {
  const { game, level } = await begin();
  await game.drag('weiqun', 'woman');
  await game.drag('#wan1', 'woman');
  expect(level.isShown('xw')).toBe(false);
  await game.drag('cleanwindowstool', '#chuangh3');
  await game.wait(3);
  await game.drag('#wan1', 'woman');
  expect([level.speedNum, level.isShown('xw')]).toEqual([2, true]);
});

test('she takes a chore while she is away at another, and is back only after both', async () => {
  const { game, level } = await begin();
  await game.drag('weiqun', 'woman');
  await game.drag('cleanwindowstool', '#chuangh3');
  await game.wait(1.5);
  await game.drag('woman', '#sst');
  await game.drag('killbug', 'xw');
  expect(level.speedNum).toBe(3);
  await game.wait(level.getDuration('level6007.sound2') + 0.1);
  expect(level.isShown('scj')).toBe(false);
  expect([level.isShown('xw'), level.isShown('woman')]).toEqual([true, false]);
  await game.wait(4);
  expect(level.isShown('woman')).toBe(true);
});
