import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, newPlayer, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver40_4094 } from './LevelRaver40_4094';

let level: LevelRaver40_4094;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4094)) as LevelRaver40_4094;
  await game.wait(0.2);
});

test('a test that begins during another keeps its poses until its own line is over', async () => {
  await game.drag('facepiece', 'girlConnector');
  await game.wait(1.5);
  await game.drag('lock', 'manConnector');
  await game.wait(2.5);
  expect(['body_6_5', 'body_6_5_2', 'boxTouch'].map((name) => level.isShown(name))).toEqual([true, true, true]);
  await game.wait(5);
  expect(['body_6_0', 'manAll_7', 'manAll_10', '#r1-mj'].map((name) => level.isShown(name))).toEqual([true, false, false, false]);
  expect([level.actionNum, level.mask?.active]).toEqual([2, false]);
});

test('the chief comes back to her place, and can be carried only once', async () => {
  const places = () => ['girlAll', 'girlSay'].map((name) => level.nodeOf(name).position);
  const before = places();
  for (let round = 0; round < 2; round++) {
    await game.drag('girlAll', 'manConnector');
    await game.wait(5);
  }
  expect([level.actionNum, level.isShown('girlAll'), places()]).toEqual([1, true, before]);
});

test('while she is down in the hall, nobody is at her desk to be given anything', async () => {
  await game.slide('girlTouch', 'up');
  await game.wait(1);
  await game.drag('facepiece', 'girlConnector');
  await game.wait(1.5);
  await game.drag('girlAll', 'manConnector');
  while (level.mask?.active) await game.wait(0.1);
  expect(level.isShown('girlAll')).toBe(false);
  await game.drag('gun', 'girlConnector');
  expect([level.isShown('gun'), level.actionNum]).toEqual([true, 2]);
});

test('what is dragged during a test stays', async () => {
  await game.drag('ruler', 'manConnector');
  await game.drag(NodeUtils.getWorldMiddle(level.nodeOf('plate')), 'manConnector', { seconds: 0.5 });
  expect([level.actionNum, level.isShown('plate')]).toEqual([1, true]);
});

test('she tells who brings her the lock, or pulls at what sticks out of the safe, whose task it is', async () => {
  const said = vi.spyOn(level, 'speak');
  await game.drag('lock', 'girlConnector');
  await game.tap('redCorner');
  expect(said.mock.calls.map(([, line]) => line)).toEqual(['level4094.added3', 'level4094.added2']);
});

test('when only she herself is left to be tried she says so once', async () => {
  const { drag, hearOut, slide, tap } = newPlayer();
  for (const thing of ['testPaper', 'magnifier', 'computer', 'ruler', 'lock', 'bullseye', 'plate']) await drag(thing, 'manConnector');
  await tap('boxTouch');
  await drag('skirt', 'girlConnector');
  await slide('girlTouch', 'up');
  await hearOut();
  const said = vi.spyOn(level, 'speak');
  await drag('gun', 'girlConnector');
  await drag('facepiece', 'girlConnector');
  await game.wait(12);
  expect(said.mock.calls.filter(([, line]) => line === 'level4094.added4')).toHaveLength(1);
});
