import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3210 } from './LevelRaver32_3210';

test('the beak opens by a swipe alone and for no points, and the comb counts before it has combed', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3210)) as LevelRaver32_3210;
  const shut = level.nodeOf('shutBeak').y;

  await game.tap('shuziTouchNode');
  await game.tap('shuziTouchNode');
  await game.wait(0.5);
  expect([level.isShown('shuzi'), level.nodeOf('shutBeak').y]).toEqual([false, shut]);

  await game.slide('shuziTouchNode', 'up');
  await game.wait(0.5);
  expect([level.isShown('shuzi'), level.speedNum]).toEqual([true, 0]);

  await game.drag('shuzi', 'womanHairConnector');
  expect([level.isShown('womanHair'), level.speedNum]).toEqual([true, 10]);
  await game.wait(2.7);
  expect([level.isShown('womanHair'), level.isShown('shuzi'), level.speedNum]).toEqual([false, false, 10]);
});

test('whoever brings sun and cone together before all are ready hears that it comes by itself', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3210)) as LevelRaver32_3210;
  const heard: string[] = [];
  level.playSaySound = (line = '') => Number(heard.push(line)) && 1;

  await game.tap('wuyunClickNode');
  await game.tap('upHandClickNode');
  await game.wait(1);
  await game.tap('coneTouchNode');
  await game.drag('sunTouchNode', 'coneTouchNode');
  expect(heard.filter((line) => line === 'level3210.added2')).toHaveLength(2);
});

test('a raised foot, a scarf and a mask give in to a pull downwards, too', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3210)) as LevelRaver32_3210;
  for (const area of ['rightLegTouchNode', 'leftHandTouchNode', 'rightMaskTouchNode']) await game.slide(area, 'down');
  expect(level.speedNum).toBe(30);
});
