import { log } from 'engine';
import { enter, openGame } from 'tools/workbench/game';
import { expect, test, vi } from 'vitest';
import type { LevelRaver32_3291 } from './LevelRaver32_3291';

test('of two excuses that overlap, the later one opens the zones again; until then a thing has to wait', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  await game.drag('flower1', 'twoPeopleConnector');
  await game.drag('faceMaskDrag', 'jiaolianConnector');
  await game.drag('water1', 'twoPeopleConnector');
  expect([level.isDone('gasMask'), level.isDone('bucket')]).toEqual([true, false]);
  expect(game.isShown('waitSign')).toBe(true);
  expect(level.speedNum).toBe(1);
  while (level.speedNum < 2) await game.wait(0.05);
  await game.wait(level.getDuration('level3291.sound4') - 0.15);
  expect(level.isShown('twoPeopleConnector')).toBe(false);
  await game.wait(0.5);
  expect(level.isShown('twoPeopleConnector')).toBe(true);
  expect(game.isShown('waitSign')).toBe(false);
  await game.drag('water1', 'twoPeopleConnector');
  expect(level.isDone('bucket')).toBe(true);
});

test.each([
  ['down', 20, -90],
  ['to the side', -110, 0],
])('the socks come off when they are pulled %s', async (_, x, y) => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  const socks = level.nodeOf('waziDrag').worldPosition;
  await game.drag('waziDrag', { x: socks.x + x, y: socks.y + y });
  expect(level.isDone('socks')).toBe(true);
});

test('the socks on his feet twitch when they are tapped', async () => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  await game.tap('waziDrag');
  await game.wait(0.1);
  expect(level.nodeOf('waziDrag').sway).toBeTruthy();
});

test.each(['blender', 'whistle'])('the %s is refused with a word, and costs nothing', async (thing) => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  await game.wait(level.getDuration('level3291.sound28') + 1);
  const said = vi.spyOn(level, 'speak');
  await game.drag(thing, 'twoPeopleConnector');
  expect(said).toHaveBeenCalledOnce();
  expect([level.speedNum, level.isShown('twoPeopleConnector')]).toEqual([0, true]);
});

test.each([0, -300])('a banana for the coach, in his mouth or at his feet, costs nothing but a word of hers', async (y) => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  await game.wait(level.getDuration('level3291.sound28') + 1);
  const said = vi.spyOn(level, 'speak');
  await game.drag('banana', level.nodeOf('jiaolianConnector').toWorld({ x: 0, y }));
  expect([level.isDecided, said.mock.lastCall]).toEqual([false, ['womanSay', 'level3291.addedShared']]);
});

test.each([
  ['banana', 'beansConnector'],
  ['waziDrag', 'offHisFeet'],
])('the %s has to wait like all else while something is done to her', async (thing, zone) => {
  log.print = undefined;
  const game = await openGame();
  const level = (await enter(3291)) as LevelRaver32_3291;
  await game.wait(level.getDuration('level3291.sound28') + 1);
  await game.drag('flower1', 'twoPeopleConnector');
  await game.drag(thing, level.nodeOf(zone).worldPosition);
  expect([level.isDecided, level.isDone('socks')]).toEqual([false, false]);
});
