import type { Node } from 'engine';
import { Graphics } from 'engine/drawing';

/** The pen that the scene must have put on a node. */
export function penOf(node: Node): Graphics {
  const pen = node.getComponent(Graphics);
  if (!pen) throw new Error(`"${node.name}" has no Graphics`);
  return pen;
}
