import { afterScripts } from '../clock/frame';
import type { Node } from './node';

const unsorted = new Set<Node>();

/**
 * Sorts a node's children by z-order once no script runs any more. Not before: scripts hand out z-orders while they walk
 * the list, and take the last child for the one that is being dragged.
 */
export function keepSorted(parent: Node) {
  unsorted.add(parent);
  afterScripts(sort);
}

function sort() {
  for (const parent of unsorted) {
    const { children } = parent;
    if (children.some((child, i) => i > 0 && children[i - 1].zIndex > child.zIndex)) {
      parent.setChildren(children.toSorted((one, other) => one.zIndex - other.zIndex));
    }
  }
  unsorted.clear();
}
