import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver33_3307 } from './LevelRaver33_3307';

test('the tow app outlasts a burst of taps on the phone, and can be closed and opened again', async () => {
  log.print = undefined;
  const game = await openGame();
  await enter(3307);
  for (let i = 0; i < 3; i++) await game.tap('phoneClickNode');
  expect(game.isShown('phoneDetail')).toBe(true);
  await game.wait(0.4);
  await game.tap('phoneDetail');
  expect(game.isShown('phoneDetail')).toBe(false);
  await game.tap('phoneClickNode');
  await game.wait(0.4);
  await game.tap('phoneBtn');
  expect([game.isShown('phoneDetail'), game.isShown('tielian')]).toEqual([false, true]);
});

test('the lamp fits anywhere on the back half, and not while he talks', async () => {
  const game = await openGame();
  const level = (await enter(3307)) as LevelRaver33_3307;
  await game.slide('toukuiTouchNode', 'up');
  await game.drag(NodeUtils.getWorldMiddle(level.nodeOf('dengDrag')), 'xiangTouchNode', { seconds: 0.5 });
  expect(level.speedNum).toBe(30);
  while (level.mask?.active) await game.wait(0.1);
  await game.drag('dengDrag', 'knifeTouchNode');
  expect(level.speedNum).toBe(90);
});

test('a pull of any kind draws the knife, the storm strikes the moped as well, and a lamp put back in front is commented on', async () => {
  const game = await openGame();
  const level = (await enter(3307)) as LevelRaver33_3307;
  await game.slide('knifeTouchNode', 'down');
  expect(level.isShown('knifeDrag')).toBe(true);
  const said = vi.spyOn(level, 'speak');
  await game.drag('dengDrag', { x: 700, y: 94 });
  expect(said).toHaveBeenLastCalledWith('manSay', 'level3307.addedLamp');
  await game.drag('cloudDrag', { x: 260, y: 214 });
  expect(level.speedNum).toBe(65);
});

test('the oil may go on the body as well, and a burger for the box is redirected', async () => {
  const game = await openGame();
  const level = (await enter(3307)) as LevelRaver33_3307;
  const said = vi.spyOn(level, 'speak');
  await game.drag('hanbaoDrag', { x: 150, y: 394 });
  expect(said).toHaveBeenLastCalledWith('manSay', 'level3307.addedDelivery');
  await game.drag('youDrag', { x: 380, y: 294 });
  expect(level.speedNum).toBe(40);
});
