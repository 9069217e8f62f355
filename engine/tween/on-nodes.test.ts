/*
 * Checks how tweens follow the life of the node they move: hiding, changing parents, removal and
 * destruction. Time goes by in frames of a sixtieth of a second, so six frames make 0.1 seconds.
 */
import { beforeEach, expect, test } from 'vitest';
import { engine } from '../clock/clock';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { InputBlocker } from '../view/input-blocker';
import { Sprite } from '../view/sprite';
import { tween } from './tween';

beforeEach(() => engine.reset());

const put = (name: string, parent = stage.scene!) => {
  const node = new Node(name);
  parent.addChild(node);
  return node;
};
const frames = (count: number) => {
  for (let i = 0; i < count; i++) engine.advance(1 / 60);
};

test('one value is played by many nodes', () => {
  const [one, other] = [put('one'), put('other')];
  // Has no target of its own; each `run` gives a separate course, and stopping one leaves the
  // other going.
  const move = tween().to(0.1, { x: 10 });
  one.run(move);
  const running = other.run(move);
  running.stop();
  frames(6);
  expect([one.x, other.x]).toEqual([10, 0]);
});

test('a movement stands while an ancestor is hidden and goes on from there', () => {
  const parent = put('parent');
  const node = put('node', parent);
  tween(node).by(1, { x: 60 }).start();
  frames(10);
  parent.active = false;
  // The node moves 1 a frame. These hundred frames must add nothing, so that 10 and the last 50
  // make exactly 60.
  frames(100);
  expect(node.x).toBeCloseTo(10);
  parent.active = true;
  frames(50);
  expect(node.x).toBe(60);
});

test('it goes on under another parent, and ends with cleaning up or the node', () => {
  const calls: string[] = [];
  const start = (name: string) => {
    const node = put(name);
    const sprite = node.addComponent(Sprite);
    tween(sprite)
      .to(0.2, { fillRange: 0 })
      .call(() => calls.push(name))
      .start();
    return node;
  };
  const [moved, taken, cleaned, destroyed] = ['moved', 'taken', 'cleaned', 'destroyed'].map(start);
  moved.parent = put('elsewhere');
  taken.removeFromParent(false);
  cleaned.removeFromParent();
  destroyed.destroy();
  // Longer than the 0.2 seconds of the tween, so whatever still runs has time to finish.
  frames(20);
  stage.scene!.addChild(taken);
  stage.scene!.addChild(cleaned);
  frames(20);
  expect(calls).toEqual(['moved', 'taken']);
});

test('a movement and a callback of one handler end in the same frame', () => {
  const node = put('node');
  const timer = node.addComponent(InputBlocker);
  let at = -1;
  engine.post(() => {
    tween(node).to(0.1, { x: 10 }).start();
    timer.scheduleOnce(() => {
      at = node.x;
    }, 0.1);
  });
  frames(5);
  expect([node.x < 10, at]).toEqual([true, -1]);
  frames(1);
  expect(node.x).toBe(10);
  // Which of the two comes first within the frame is left open; the node only has to be well on
  // its way.
  expect(at).toBeGreaterThan(5);
});

test('a chain that hides its own node stops there for good', () => {
  const node = put('node');
  let went = false;
  tween(node)
    .hide()
    .call(() => {
      went = true;
    })
    .start();
  frames(5);
  expect([node.active, went]).toEqual([false, false]);
});
