import type { Node } from '../node/node';
import { ScrollView } from '../view/scroll-view';

/** The list that a node lies in, and can be scrolled to. */
export function listOf(node: Node): ScrollView | null {
  for (let above = node.parent; above; above = above.parent) {
    const list = above.getComponent(ScrollView);
    if (list?.content && node.isDescendantOf(list.content)) return list;
  }
  return null;
}
