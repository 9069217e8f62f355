import { input, type Node } from 'engine';
import { NodeUtils } from '../Utils/NodeUtils';

/** Units about its middle of which one must see a thing to know it. */
const core = 60;

/** What fingers find in a picture, or drop things on: whatever listens, and boxes that only a script knows. */
const isThing = (node: Node) => node.hasListener('touchend') || (!node.components.length && node.width > 0 && node.height > 0);

/** On which axes a picture holds more than one sees now, beyond its frame or behind what lies in front of it. */
export function beyond(picture: Node): { x: boolean; y: boolean } {
  const more = { x: false, y: false };
  const frame = picture.parent ?? picture;
  const isCovered = (x: number, y: number) =>
    !input.takers(frame.toWorld({ x, y })).some((taker) => taker === picture || taker.isDescendantOf(picture));
  const look = (thing: Node) => {
    const { x, y } = frame.toLocal(NodeUtils.getWorldMiddle(thing));
    const wide = Math.min(core, (thing.width * picture.scale) / 2);
    const tall = Math.min(core, (thing.height * picture.scale) / 2);
    const isAside = Math.abs(x) + wide > frame.width / 2;
    more.x ||= isAside;
    more.y ||= Math.abs(y) + tall > frame.height / 2 || (!isAside && (isCovered(x, y - tall) || isCovered(x, y + tall)));
  };
  const visit = (parent: Node) => {
    for (const node of parent.children) {
      if (!node.active || (more.x && more.y)) continue;
      if (isThing(node)) look(node);
      visit(node);
    }
  };
  visit(picture);
  return more;
}
