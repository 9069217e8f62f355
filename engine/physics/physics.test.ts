/*
 * Runs falling, hinged and dragged bodies through the engine's clock and looks at where their
 * nodes end up. Each test builds its nodes under the stage root, lets simulated time go by frame
 * by frame, and compares positions in units, not metres. Results are read after bodies have
 * settled, so damping and waiting times belong together.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine } from '../clock/clock';
import { log } from '../log/log';
import { Node } from '../node/node';
import { stage } from '../stage/stage';
import { input } from '../touch/input';
import {
  MouseJoint,
  PhysicsBoxCollider,
  PhysicsCircleCollider,
  PhysicsPolygonCollider,
  physicsWorld,
  RevoluteJoint,
  RigidBody,
  WeldJoint,
} from '.';
import { physics } from './physics';

beforeEach(() => {
  engine.reset();
  // Must follow the reset, which switches physics off again.
  physics.enabled = true;
});
afterEach(() => expect(log.lines.filter(({ level }) => level === 'error')).toEqual([]));

function pass(seconds: number) {
  for (let i = 0; i < seconds * 60; i++) engine.advance(1 / 60);
}

function body(name: string, x: number, y: number, settings: Partial<RigidBody> = {}) {
  const node = new Node(name);
  node.setPosition(x, y);
  node.setContentSize(40, 40);
  stage.root.addChild(node);
  return node.addComponent(RigidBody, settings);
}

function ball(x: number, y: number, settings?: Partial<RigidBody>) {
  const made = body('ball', x, y, settings);
  // The body has to be there first: a collider that finds none on its node or above adds a static
  // one, and nothing would fall.
  made.node.addComponent(PhysicsCircleCollider, { radius: 20 });
  return made;
}

it('a ball falls through a sensor into a hollow, but only while the clock runs and physics is on', () => {
  const heard: string[] = [];
  const falling = ball(300, 600);
  falling.onBeginContact = (_contact, _own, other) => heard.push(`+${other.node.name}`);
  falling.onEndContact = (_contact, _own, other) => heard.push(`-${other.node.name}`);
  body('gate', 300, 400, { kind: 'static' }).node.addComponent(PhysicsBoxCollider, { sensor: true });
  const cup = [
    [-80, 0],
    [80, 0],
    [80, 200],
    [50, 200],
    [50, 30],
    [-50, 30],
    [-50, 200],
    [-80, 200],
  ];
  body('cup', 300, 100, { kind: 'static' }).node.addComponent(PhysicsPolygonCollider, { points: cup.map(([x, y]) => ({ x, y })) });
  engine.pause();
  pass(1);
  engine.resume();
  physics.enabled = false;
  pass(1);
  expect(falling.node.y).toBe(600);
  physics.enabled = true;
  pass(3);
  // The cup's floor ends at 100 + 30, and the ball's radius adds 20: 150. Only three entries
  // count, since each triangle of the cup may report a contact of its own.
  expect([heard.slice(0, 3), Math.round(falling.node.y)]).toEqual([['+gate', '-gate', '+cup'], 150]);
});

it('a hinge holds while both bodies are there, and again when they are back', () => {
  const nail = body('nail', 300, 600, { kind: 'static' });
  const { node } = ball(400, 600, { linearDamping: 3 });
  node.addComponent(RevoluteJoint, { connectedBody: nail, anchor: { x: -100, y: 0 } });
  // The anchors meet at the nail, so the ball comes to rest 100 below it, give or take 5.
  const hanging = [expect.closeTo(300, -1), expect.closeTo(500, -1)];
  pass(8);
  expect([node.x, node.y]).toEqual(hanging);
  nail.node.active = false;
  pass(1);
  expect(node.y).toBeLessThan(450);
  nail.node.active = true;
  pass(8);
  expect([node.x, node.y]).toEqual(hanging);
});

it('a finger pulls a body and what is welded to it, until it lifts', () => {
  // With gravity the spring would sag below the finger.
  physicsWorld.gravity = { x: 0, y: 0 };
  const held = ball(200, 300, { fixedRotation: true, linearDamping: 5 });
  held.node.addComponent(MouseJoint);
  const { node } = ball(260, 300);
  node.addComponent(WeldJoint, { connectedBody: held, connectedAnchor: { x: 60, y: 0 } });
  input.press(0, { x: 200, y: 300 });
  input.move(0, { x: 400, y: 700 });
  pass(2);
  input.lift(0, { x: 400, y: 700 });
  pass(0.1);
  expect([node.x, node.y]).toEqual([expect.closeTo(460, 0), expect.closeTo(700, 0)]);
  held.linearVelocity = { x: 400, y: 0 };
  pass(2);
  // Still held, the pair would be drawn back to 460.
  expect(node.x).toBeGreaterThan(490);
});
