import { engine, log, Node, stage } from 'engine';
import { beforeEach, expect, test } from 'vitest';
import './index';

let node: Node;
const run = (seconds: number) => {
  for (let frame = Math.round(seconds * 60); frame > 0; frame--) engine.advance(1 / 60);
};

beforeEach(() => {
  engine.reset();
  log.print = undefined;
  node = new Node('effect');
  stage.scene!.addChild(node);
  for (let i = 0; i < 4; i++) node.addChild(new Node(String(i)));
});

const film = (seconds: number) =>
  Array.from({ length: 7 }, () => {
    run(seconds);
    return node.children.findIndex(({ opacity }) => opacity === 255);
  });

test.each([
  ['once', 0, [1, 2, 3, 3, 3, 3, 3]],
  ['round and round', 1, [1, 2, 3, 0, 1, 2, 3]],
  ['there and back', 2, [1, 2, 3, 2, 1, 0, 1]],
])('frames of a film, %s', (_, animationType, frames) => {
  node.addComponent('ToolAnimation', { animationType, sleep: 0.1, playOnLoad: true });
  run(0.05);
  expect(film(0.1)).toEqual(frames);
});

test('photos turn while they are switched on', () => {
  const photos = node.addComponent('QelSwitchPhoto', { duration: 0.1 }) as unknown as { isSwitch: boolean };
  run(0.05);
  expect(film(0.1)).toEqual([1, 2, 3, 0, 1, 2, 3]);
  photos.isSwitch = false;
  expect(film(0.1)).toEqual([3, 3, 3, 3, 3, 3, 3]);
});

test('a body breathes, and faster when it is told to', () => {
  const body = node.addComponent('ToolBreathe', { scaleY: 1.1, duration: 1 }) as unknown as {
    changeAction(by: number, seconds: number): void;
  };
  run(1);
  expect(node.scaleY).toBeCloseTo(1.1, 2);
  body.changeAction(1.5, 0.5);
  run(0.5);
  expect(node.scaleY).toBeCloseTo(1.5, 1);
  run(0.5);
  expect([node.scaleX, Math.round(node.scaleY * 10)]).toEqual([1, 10]);
});

test('what shakes a few times comes to rest', () => {
  node.addComponent('ToolShake', { rad1: 10, rad2: -10, isRepeatForever: false, repeatNum: 2, playOnLoad: true });
  run(0.1);
  expect(node.angle).toBeCloseTo(10, 0);
  run(0.5);
  expect(node.angle).toBe(0);
});

test('what pops up has its own size in the end, also when it was hidden half-way', () => {
  node.scale = 0.5;
  const pop = node.addComponent('ToolPop', { duration: 0.3 });
  run(0.1);
  expect([pop.isValid, node.scale < 0.5]).toEqual([true, true]);
  node.active = false;
  run(1);
  node.active = true;
  run(0.4);
  expect(node.scale).toBeCloseTo(0.5);
});
