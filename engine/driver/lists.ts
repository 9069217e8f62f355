import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { ScrollView } from '../view/scroll-view';
import { middleOf } from './spots';

/** From the edge of a list's window to where a finger aims. */
const margin = 10;

/** The list that a node lies in, and can be scrolled to. */
export function listOf(node: Node): ScrollView | null {
  for (let above = node.parent; above; above = above.parent) {
    const list = above.getComponent(ScrollView);
    if (list?.content && node.isDescendantOf(list.content)) return list;
  }
  return null;
}

/** A thing whose middle lies just on the edge of the window can't be aimed at. */
const isInReach = (window: Node, { x, y }: Point) =>
  [x - margin, x + margin].every((across) => window.contains({ x: across, y })) &&
  [y - margin, y + margin].every((upwards) => window.contains({ x, y: upwards }));

/** What lies further along a list comes into its window within 0.2 s. False when there is nothing to scroll. */
export function scrollTowards(node: Node): boolean {
  const list = listOf(node);
  const window = list?.content?.parent;
  const middle = middleOf(node);
  if (!list?.enabled || !window || isInReach(window, middle)) return false;
  const [from, to] = [middle, middleOf(window)].map((place) => window.toLocal(place));
  const { x, y } = list.scrollOffset;
  list.scrollTo({ x: x + to.x - from.x, y: y + to.y - from.y }, 0.2);
  return true;
}
