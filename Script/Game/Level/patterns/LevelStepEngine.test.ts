import { GameData } from 'Script/Game/Data/GameData';
import { engine } from 'engine';
import { item, rehearse, thing } from 'tools/workbench/rehearsal';
import { afterEach, expect, test } from 'vitest';
import { level } from '..';
import { LevelStepEngine } from './LevelStepEngine';
import type { StepConfig } from './StepConfig';

afterEach(() => engine.reset());

@level('Steps_1234')
class Steps extends LevelStepEngine {
  actionConfig: StepConfig[] = [
    { levelStep: [{ dragName: 'lid', connector: 'wedge', worn: ['lidOnPot'], spMsg: [{ time: 1 }, { time: 2 }] }], stepIndex: -1 },
    {
      levelStep: [
        { dragName: 'jug', connector: 'tap', spMsg: [{ time: 1 }, { time: 1 }], showNode: ['jug'] },
        { dragName: 'jug', connector: 'pot' },
        { dragName: 'salt', connector: 'pot' },
      ],
      isOrder: true,
      spTimeOrder: true,
      preCondition: 0,
      stepIndex: 2,
      showNode: ['soup'],
    },
  ];
  missed: number[] = [];

  override needFinishPreConditionTips(index: number) {
    this.missed.push(index);
  }
}

const points = [
  { x: -50, y: -50 },
  { x: 50, y: -50 },
  { x: 50, y: 50 },
];
const kitchen = () =>
  rehearse<Steps>('Steps_1234', [
    thing('wedge', 0, 300, { components: [{ type: 'PolygonCollider', points }] }),
    thing('tap', -200, 300),
    thing('pot', 200, 300),
    thing('lidOnPot'),
    thing('soup', 0, 0, { active: false }),
    item('lid', 0, 0, { opacity: 0 }),
    item('jug', -200),
    item('salt', 200),
  ]);
const inWedge = { x: 405, y: 937 };

test('a drop counts inside the outline only, and locks the rest for its longest animation', async () => {
  const { level, player } = await kitchen();
  await player.drag('lid', { x: 345, y: 997 });
  expect([level.isShown('lid'), level.isShown('lidOnPot'), level.lock]).toEqual([true, true, false]);
  await player.drag('lid', inWedge);
  await player.wait(1.5);
  expect([level.isShown('lid'), level.isShown('lidOnPot'), level.drag('jug').isDrag]).toEqual([false, false, false]);
  await player.wait(0.7);
  expect([level.drag('jug').isDrag, level.num, GameData.stepTipsHasBeenShown]).toEqual([true, 0, []]);
});

test('a step waits for the one it needs, keeps its order, and counts with its last part', async () => {
  const { level, player } = await kitchen();
  await player.drag('jug', 'tap');
  expect([level.missed, level.isShown('jug')]).toEqual([[0], true]);
  await player.drag('lid', inWedge);
  await player.wait(2.1);
  await player.drag('salt', 'pot');
  await player.drag('jug', 'pot');
  expect([level.isShown('salt'), level.isShown('jug')]).toEqual([true, true]);
  await player.wait(0.2);
  await player.drag('jug', 'tap');
  await player.wait(1.5);
  expect(level.isShown('jug')).toBe(false);
  await player.wait(0.7);
  await player.drag('jug', 'pot');
  expect([level.num, level.isShown('soup')]).toEqual([0, false]);
  await player.drag('salt', 'pot');
  expect([level.num, level.isShown('soup'), GameData.stepTipsHasBeenShown]).toEqual([1, true, [2]]);
});
