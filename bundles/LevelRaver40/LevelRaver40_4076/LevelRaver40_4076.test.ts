import { GameData } from 'Script/Game/Data/GameData';
import { input, log, Sprite } from 'engine';
import type { Player } from 'tools/workbench';
import { asked, enter, openGame } from 'tools/workbench/game';
import { beforeEach, expect, test } from 'vitest';
import type { LevelRaver40_4076 } from './LevelRaver40_4076';

let level: LevelRaver40_4076;
let game: Player;

beforeEach(async () => {
  log.print = undefined;
  game = await openGame();
  level = (await enter(4076)) as LevelRaver40_4076;
  // Its pictures are measured the first time.
});

const give = async (...places: string[]) => {
  for (const place of places) await game.drag('childAll', place);
};
const onHeap = (i: number) => [1, 2].map((part) => level.isShown(`child_${i}_${part}`));
const says = (part: string) => game.sounds().some((sound) => sound.includes(part));

test('what is still closed takes no child', async () => {
  await give('manConnector', 'xlmConnector1', 'toiletConnector', 'windowConnector', 'TVConnector1');
  expect([level.childNum, level.nodeOf('childMove').opacity, onHeap(0)]).toEqual([0, 0, [true, true]]);
  expect(says('腹肌是画的')).toBe(true);
});

test('the laundry service takes three, and speaks at the third', async () => {
  await game.slide('#men22', 'left', 80);
  await game.wait(5);
  await give('xlmConnector1', 'xlmConnector3');
  expect([level.articleNum, level.isShown('xlmWaWa1'), level.isShown('xlmWaWa2'), says('叠好送回')]).toEqual([2, true, true, false]);
  expect(GameData.stepTipsHasBeenShown).toEqual([]);
  await give('xlmConnector2');
  expect(says('叠好送回')).toBe(true);
  await game.wait(1);
  expect([level.articleNum, GameData.stepTipsHasBeenShown]).toEqual([3, [3]]);
  await give('xlmConnector2');
  expect([level.childNum, says('满员')]).toEqual([3, true]);
});

test('whoever is taken off the heap is the one that comes out clean', async () => {
  const pictureOf = (name: string) => level.nodeOf(name).getComponent(Sprite)?.frame?.name;
  // By the pyjamas, too.
  const inFront = level.nodeOf('child_12_2').toWorld({ x: 0, y: 40 });
  await game.drag(inFront, 'lamp');
  expect(pictureOf('child_12_2')).toBe('child_12_2');
  await game.drag(inFront, 'dogConnector');
  expect([pictureOf('dogWaWa'), pictureOf('child_12_2'), onHeap(12)]).toEqual(['clean_12', 'child_0_2', [true, true]]);
  await game.drag(inFront, 'catConnector');
  expect(pictureOf('catWaWa')).toBe('clean_0');
});

test('the switch works before the television is on, and goes when somebody swims', async () => {
  await game.tap('TVBtmTouch');
  expect([level.isShown('TVConnector2'), level.isShown('#ds11')]).toEqual([true, true]);
  await game.tap('TVBtmTouch');
  expect([level.isShown('TVConnector1'), level.isShown('TVConnector2')]).toEqual([true, false]);
  await game.tap('TVTouch');
  await give('TVConnector2');
  expect([level.isShown('TVBtmTouch'), level.isShown('TVConnector2'), asked.outcome]).toEqual([false, true, undefined]);
});

test('a mere tap on the heap washes nobody, whatever stands open around it', async () => {
  await game.drag('washboard', 'washboardConnector');
  await game.slide('#men22', 'left', 80);
  for (const shut of ['#csmen', 'windowTouch', 'TVTouch']) await game.tap(shut);
  const { width, height } = level.nodeOf('childAll');
  for (const x of [-0.49, -0.25, 0, 0.25, 0.49])
    for (const y of [0.01, 0.3, 0.6, 0.99]) await game.tap(level.nodeOf('childAll').toWorld({ x: x * width, y: y * height }));
  expect([level.childNum, onHeap(0)]).toEqual([0, [true, true]]);
});

test('two fingers take one child', async () => {
  const [heap, dog] = ['childAll', 'dogConnector'].map((name) => level.nodeOf(name).toWorld({ x: 0, y: 20 }));
  for (const finger of [0, 1]) input.press(finger, heap);
  await game.wait(0.1);
  for (const finger of [0, 1]) input.move(finger, dog);
  await game.wait(0.1);
  for (const finger of [0, 1]) input.lift(finger, dog);
  await game.wait(0.1);
  expect([level.childNum, onHeap(0), onHeap(1)]).toEqual([1, [false, false], [true, true]]);
});

test('the last child is washed to the end before the level is won, and leaves no heap to grasp', async () => {
  await game.drag('washboard', 'washboardConnector');
  await game.slide('#men22', 'left', 80);
  for (const shut of ['#csmen', 'windowTouch', 'TVTouch']) await game.tap(shut);
  await give('manConnector', 'yeyeConnector', 'xlmConnector1', 'xlmConnector1', 'xlmConnector1', 'catConnector', 'dogConnector');
  await give('fishTankConnector', 'washerConnector', 'toiletConnector', 'windowConnector', 'waterDispenserConnector', 'TVConnector2');
  await game.wait(5);
  expect(level.articleNum).toBe(13);
  await give('womanConnector');
  const line = level.getDuration('level4076.sound1');
  await game.drag(level.nodeOf('childAll').toWorld({ x: 0, y: 40 }), 'womanConnector');
  expect([level.articleNum, level.nodeOf('childMove').opacity]).toEqual([13, 0]);
  await game.wait(1.6);
  expect(level.articleNum).toBe(14);
  await game.wait(line - 1.2);
  expect(asked.outcome).toBeUndefined();
  await game.wait(4);
  expect(asked.outcome).toBe('won');
});
