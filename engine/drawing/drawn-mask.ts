import { component, stored } from '../component/registry';
import { type Point, pointInPolygon } from '../node/geometry';
import { Mask } from '../view/mask';
import { Graphics } from './graphics';
import { piecesOf } from './pieces';

/** A mask of any shape: its children are seen where its `graphics` has drawn, or, inverted, everywhere else. */
@component('DrawnMask')
export class DrawnMask extends Mask {
  @stored inverted = false;
  readonly graphics = new Graphics();

  override lets(point: Point): boolean {
    const local = this.node.toLocal(point);
    const isDrawn = this.graphics.marks.flatMap(piecesOf).some((piece) => pointInPolygon(local, piece));
    return isDrawn !== this.inverted;
  }
}
