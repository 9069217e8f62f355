import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test } from 'vitest';
import type { LevelRaver32_3240 } from './LevelRaver32_3240';
import texts from './texts.json';

test('pointing at a bride is answered, proves nothing and cuts no verdict short', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3240)) as LevelRaver32_3240;
  const bubble = () => (level.speaker('manSay').sayFrame?.active ? game.text('manSay') : '');
  const opening = bubble();
  await game.tap('womanLegTouchNode');
  expect(bubble()).toBe(opening);

  await game.wait(8);
  await game.tap('womanLegTouchNode');
  const refusal = bubble();
  expect([!!refusal, refusal === opening, level.speedNum]).toEqual([true, false, 0]);

  await game.drag('yanDrag', 'womanConnector');
  await game.tap('womanLegTouchNode');
  expect(bubble()).not.toBe(refusal);
  await game.wait(8);
  expect(level.speedNum).toBe(1);
});

test('whoever touches the priest, his head or his robe, hears him warn of what a pull would do', async () => {
  const game = await openGame();
  await enter(3240);
  await game.wait(8);
  await game.tap({ x: 128, y: 384 });
  expect(game.text('manSay')).toBe(texts.lines.added2.zh_cn);

  await game.tap('womanLegTouchNode');
  expect(game.text('manSay')).toBe(texts.lines.added1.zh_cn);
  await game.slide('manClothTouchNode', 'up');
  expect(game.text('manSay')).toBe(texts.lines.added2.zh_cn);
});

test('the candle that is carried over during a verdict is answered after it, and the last hems are pointed at', async () => {
  const game = await openGame();
  const level = (await enter(3240)) as LevelRaver32_3240;
  await game.hearOut();
  await game.drag('yanDrag', 'womanConnector');
  await game.drag('candle', 'womanConnector');
  await game.until(() => game.text('manSay') === texts.lines.added3.zh_cn);

  for (const test of ['jianDrag', 'luopanDrag']) await game.drag(test, 'womanConnector');
  await game.tap('zhuaClickNode');
  await game.slide('manClothTouchNode', 'down', 100);
  await game.slide('shoeTouchNode', 'down');
  await game.drag('waziDrag', 'womanConnector');
  await game.slide('paiTouchNode', 'right');
  await game.until(() => game.text('manSay') === texts.lines.addedHems.zh_cn);
  expect(level.speedNum).toBe(7);
});
