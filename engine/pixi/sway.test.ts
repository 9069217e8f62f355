/*
 * Compares two ways to the same point: through the box that lean has moved, and through the node
 * without sway. They must agree for upright, turned and mirrored nodes.
 */
import { expect, test, vi } from 'vitest';
import { Node } from '../node/node';
import { lean } from './sway';

// The library asks what browser it runs in.
vi.stubGlobal('navigator', { userAgent: '' });
const { Container } = await import('pixi.js');

test.each([
  ['upright', { angle: 0, scaleX: 1, scaleY: 1 }],
  ['turned and stretched', { angle: 30, scaleX: 2, scaleY: 0.5 }],
  ['mirrored', { angle: -70, scaleX: -1, scaleY: 1 }],
])('the point about which a node sways stays where it is: %s', (_, pose) => {
  const node = Object.assign(new Node(), { x: 40, y: 60, ...pose });
  const about = { x: 10, y: -50 };
  // lean multiplies the scale it finds, so the box must carry the node's own scale beforehand.
  const box = new Container({ scale: { x: node.scaleX, y: node.scaleY } });
  lean(box, node, { x: 0, y: 0, angle: 12, scaleX: 0.9, scaleY: 1.1, about });
  box.updateLocalTransform();
  const drawn = box.localTransform.apply({ x: about.x, y: -about.y });
  const real = node.toWorld(about);
  expect([drawn.x, -drawn.y].map((value) => value.toFixed(3))).toEqual([real.x, real.y].map((value) => value.toFixed(3)));
});
