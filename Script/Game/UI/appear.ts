import { type Node, tween } from 'engine';

const rise = 36;
/** An empty stage, if only for a moment, would look as if nothing had come. */
const faint = 90;

/** One after the other they rise to their places. They can be tapped meanwhile. */
export function appear(nodes: readonly Node[], delay = 0) {
  for (const [i, node] of nodes.entries()) {
    const { y } = node;
    node.opacity = faint;
    node.y = y - rise;
    tween(node)
      .delay(delay + i * 0.05)
      .to(0.28, { y, opacity: 255 }, 'backOut')
      .start();
  }
}
