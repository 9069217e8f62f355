import type { Node, Point } from 'engine';
import type { Graphics } from 'engine/drawing';
import { PhysicsCircleCollider } from 'engine/physics';

/** Of a plug, in its own space. */
export const tipOf = (head: Node): Point => head.getComponent(PhysicsCircleCollider)?.offset ?? { x: 0, y: 0 };

/** The cable from a device to its plug. */
export class CircuitLine {
  constructor(
    readonly pen: Graphics,
    readonly endNode: Node,
  ) {}

  drawLine() {
    const { pen, endNode: head } = this;
    const shown = head.children.find(({ active }) => active);
    const end = head.parent?.name === 'power' ? { x: 0, y: 0 } : { x: tipOf(head).x, y: (shown?.height ?? 0) / 2 };
    pen
      .clear()
      .polyline([{ x: 0, y: 0 }, pen.node.toLocal(head.toWorld(end))])
      .stroke();
  }
}
