import { type Node, tween } from 'engine';

const rise = 36;

/** One after the other they rise to their places. They can be tapped meanwhile. */
export function appear(nodes: readonly Node[], delay = 0) {
  for (const [i, node] of nodes.entries()) {
    const { y } = node;
    node.opacity = 0;
    node.y = y - rise;
    tween(node)
      .delay(delay + i * 0.05)
      .to(0.28, { y, opacity: 255 }, 'backOut')
      .start();
  }
}
