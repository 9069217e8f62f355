/** How far a picture has to be panned until all that it holds has come into view. */

import { input, type Node } from 'engine';
import { NodeUtils } from '../Utils/NodeUtils';

/** How far a picture may go along an axis: `least` is 0 or less, `most` 0 or more. */
export interface Way {
  least: number;
  most: number;
}

/** Units about its middle of which one must see a thing to know it. */
const core = 60;
/** So much of a thing is brought into view, and so much beside it. */
const whole = 150;
const margin = 80;
/** What lies in front of a picture reaches no further than this over a thing that is in its frame; looked for in steps. */
const deepest = 240;
const step = 40;

/** What fingers find in a picture, or drop things on: whatever listens, and boxes that only a script knows. */
const isThing = (node: Node) => node.hasListener('touchend') || (!node.components.length && node.width > 0 && node.height > 0);

/** Things lie beyond its frame, or behind what lies in front of it. */
export function beyond(picture: Node): { x: Way; y: Way } {
  const ways = { x: { least: 0, most: 0 }, y: { least: 0, most: 0 } };
  const frame = picture.parent ?? picture;
  const widen = (way: Way, by: number) => {
    way.least = Math.min(way.least, by);
    way.most = Math.max(way.most, by);
  };
  const isCovered = (x: number, y: number) =>
    !input.takers(frame.toWorld({ x, y })).some((taker) => taker === picture || taker.isDescendantOf(picture));
  const uncover = (x: number, y: number, side: 1 | -1) => {
    if (!isCovered(x, y)) return;
    for (let by = step; by <= deepest; by += step) if (!isCovered(x, y - side * by)) return widen(ways.y, -side * by);
  };
  const look = (thing: Node) => {
    const { x, y } = frame.toLocal(NodeUtils.getWorldMiddle(thing));
    const [wide, tall] = [thing.width * picture.scale, thing.height * picture.scale];
    const across = wayInto(frame.width, x, wide);
    const up = wayInto(frame.height, y, tall);
    widen(ways.x, across);
    widen(ways.y, up);
    if (across || up) return;
    for (const side of [1, -1] as const) uncover(x, y + side * Math.min(core, tall / 2), side);
  };
  const visit = (parent: Node) => {
    for (const node of parent.children) {
      if (!node.active) continue;
      if (isThing(node)) look(node);
      visit(node);
    }
  };
  visit(picture);
  return ways;
}

/** From where a thing is into a frame about 0; none while one sees enough of it. */
function wayInto(frame: number, at: number, size: number): number {
  const side = Math.sign(at);
  if (Math.abs(at) + Math.min(core, size / 2) <= frame / 2) return 0;
  return -side * (Math.abs(at) + Math.min(whole, size / 2) + margin - frame / 2);
}
