import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver32_3244 } from './LevelRaver32_3244';

test('a thing taken too early is refused with a word, and the groom keeps every step, however fast the gates are opened', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3244)) as LevelRaver32_3244;
  const { x, y } = level.nodeOf('man');
  await game.drag('baoDrag', 'womanConnector');
  expect([level.isDone('bag'), level.isShown('notYet')]).toEqual([false, true]);

  const moves = { yaoshiDrag: 'manConnector', bookDrag: 'manConnector', man: 'inHouseConnector' };
  for (const [thing, zone] of Object.entries(moves)) {
    while (!level.drag(thing).isDrag) await game.wait(0.05);
    await game.drag(thing, zone);
  }
  while (level.speedNum < 3) await game.wait(0.2);
  expect(level.nodeOf('man').position).toEqual({ x: x - 60, y: y + 60 });
  expect(level.drag('man').isDrag).toBe(false);
});

test('the palm reader, the code lock and the thermometer say what they want, and the bride shows how to get it', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3244)) as LevelRaver32_3244;
  await game.drag('yaoshiDrag', 'manConnector');
  await game.until(() => level.drag('bookDrag').isDrag);
  await game.drag('bookDrag', 'manConnector');
  await game.until(() => !level.isShown('door2'));
  const speak = vi.spyOn(level, 'speak');
  // By the hand with his flowers, which is well before him.
  await game.drag('man', 'frontLock', { at: { x: -65, y: -75 } });
  expect(speak).toHaveBeenLastCalledWith('manSay', 'level3244.addedPalm');

  await game.drag('womanConnector', 'frontLock');
  expect(speak).toHaveBeenLastCalledWith('womanSay', 'level3244.addedHand');
  expect(level.isShown('notYet')).toBe(false);

  await game.drag('man', 'inHouseConnector');
  await game.until(() => !level.isShown('door3'));
  await game.tap('frontLock');
  expect(speak).toHaveBeenLastCalledWith('womanSay', 'level3244.addedCode');

  await game.drag('baoDrag', 'womanConnector');
  await game.until(() => level.isShown('phoneClickNode'));
  await game.tap('phoneClickNode');
  await game.wait(1);
  await game.tap('yuyinClickNode');
  await game.until(() => level.drag('photo').isDrag);
  await game.drag('photo', 'manConnector');
  await game.until(() => !level.isShown('door6'));
  await game.drag('man', 'frontLock');
  expect(speak).toHaveBeenLastCalledWith('manSay', 'level3244.addedHeat');
  await game.tap('womanHeadTouchNode');
  await game.wait(0.1);
  expect(level.nodeOf('gaitou').sway?.y).toBeGreaterThan(50);
});

test('pulling his phone to the lock opens it as a tap does', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3244)) as LevelRaver32_3244;
  level.show('phoneClickNode');
  await game.drag('phoneClickNode', 'frontLock');
  expect(level.isShown('phoneDetail')).toBe(true);
});

test('a double tap on his phone leaves her message there to be played', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3244)) as LevelRaver32_3244;
  level.show('phoneClickNode');
  const thumb = game.node('phoneClickNode').worldPosition;
  for (let taps = 0; taps < 3; taps++) {
    await game.tap(thumb);
    await game.wait(0.1);
  }
  expect(level.isShown('phoneDetail')).toBe(true);
  await game.wait(0.4);
  await game.tap('yuyinClickNode');
  expect(level.isDone('voice')).toBe(true);
});

test('a double tap on the last gate answers nothing, but whoever was wrong can put it right at once', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3244)) as LevelRaver32_3244;
  level.show('door8ClickNode');
  const thumb = game.node('door8ClickNode').worldPosition;
  for (let taps = 0; taps < 2; taps++) {
    await game.tap(thumb);
    await game.wait(0.12);
  }
  expect(level.isShown('card')).toBe(true);
  await game.wait(0.4);
  await game.tap('xx1');
  expect(level.isShown('card')).toBe(false);
  await game.until('card');
  await game.tap('xx4');
  expect(level.isDone('answer')).toBe(true);
});
