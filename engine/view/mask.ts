import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

/** Clips the drawing and the touches of what lies below its node. */
@component('Mask')
export class Mask extends Component {
  @stored shape: 'rectangle' | 'ellipse' = 'rectangle';

  /** Whether what lies below the node is seen at this place in the world. */
  lets(point: Point): boolean {
    const { node } = this;
    if (!node.contains(point)) return false;
    if (this.shape === 'rectangle') return true;
    const { x, y } = node.toLocal(point);
    const across = x / node.width + node.anchorX - 0.5;
    const up = y / node.height + node.anchorY - 0.5;
    return across * across + up * up <= 0.25;
  }
}
