import { log } from 'engine';
import type { Player } from 'tools/workbench';
import { enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LevelRaver32_3222 } from './LevelRaver32_3222';

let level: LevelRaver32_3222;
let game: Player;

/** Every test begins in the figure round. */
beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(3222)) as LevelRaver32_3222;
  await game.wait(10);
  for (const round of [1, 2, 3]) {
    await game.wait(6);
    await game.tap(`clickAnswer${round}_1`);
  }
  await game.wait(6);
});

test.each<[string, [thing: string, zone: string][], string, boolean]>([
  ['a single thing is a wrong pick', [], 'clickAnswer4_2', false],
  ['a pair is a wrong pick', [['clickAnswer4_3', '4_1Connector']], 'answer1and3', false],
  [
    'a pair can be carried to the third thing',
    [
      ['clickAnswer4_2', '4_3Connector'],
      ['answer2and3', '4_1Connector'],
    ],
    'answer123',
    true,
  ],
  [
    'a drop where a used thing lay neither joins nor picks',
    [
      ['clickAnswer4_1', '4_2Connector'],
      ['clickAnswer4_3', '4_1Connector'],
      ['clickAnswer4_3', 'connector12'],
    ],
    'answer123',
    true,
  ],
])('%s', async (_, drops, tapped, isRight) => {
  for (const [thing, zone] of drops) {
    await game.drag(thing, level.nodeOf(zone).toWorld({ x: 0, y: 0 }));
    await game.wait(0.5);
  }
  const said = vi.spyOn(level, 'speak');
  await game.tap(tapped);
  await game.wait(6);
  expect([level.roundNum, level.isRight]).toEqual([5, isRight]);
  expect(said.mock.calls[0]).toEqual(isRight ? ['womanSay', 'level3222.sound5'] : ['manSay', 'level3222.addedWrongFigure']);
});

test('whoever loses sees all that gave her away', async () => {
  await game.drag('clickAnswer4_3', '4_1Connector');
  await game.wait(0.5);
  for (const pick of ['answer1and3', 'clickAnswer5_1', 'clickAnswer6_2']) {
    await game.tap(pick);
    await game.wait(9);
  }
  const isSeen = (name: string) => level.nodeOf(name).activeInHierarchy;
  const offers = ['clickAnswer1_3', 'answer1and3', 'clickAnswer4_2', 'clickAnswer5_1', 'clickAnswer6_2', 'clickAnswer6_3'];
  expect(offers.filter(isSeen)).toEqual(['answer1and3', 'clickAnswer6_2']);
});
