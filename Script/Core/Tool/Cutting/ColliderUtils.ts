import { type Node, type Point, pointInPolygon, rectMeetsPolygon, rectsMeet } from 'engine';
import type { PhysicsPolygonCollider } from 'engine/physics';
import { NodeUtils } from '../../Utils/NodeUtils';
import { PointUtils } from '../../Utils/PointUtils';

/** What meets what, in the world. Borders of boxes count. */
export class ColliderUtils {
  static isBoundingBoxIntersect(a: Node, b: Node) {
    return rectsMeet(NodeUtils.getBoundingBox(a), NodeUtils.getBoundingBox(b));
  }

  /** With turns, children and the parents' scales. */
  static isSysBoundingBoxIntersect(a: Node, b: Node) {
    return rectsMeet(a.boundingBoxToWorld(), b.boundingBoxToWorld());
  }

  static isNodeBoxColliderWPos(node: Node, point: Point) {
    return rectsMeet(node.boundingBoxToWorld(), { ...point, width: 0, height: 0 });
  }

  static isNodePosInPolygon(node: Node, polygon: readonly Point[]) {
    return pointInPolygon(NodeUtils.getWorldPos(node), polygon);
  }

  /** No answer for a node without such a collider. It is asked for by name, so that the physics needn't be loaded. */
  static isWPosInNodePhyPoly(point: Point, node: Node): boolean | undefined {
    const collider = node.getComponent('PhysicsPolygonCollider') as PhysicsPolygonCollider | null;
    if (!collider) return undefined;
    const { x, y } = node.toLocal(point);
    return pointInPolygon({ x: x - collider.offset.x, y: y - collider.offset.y }, collider.points);
  }

  static isNodeBoxInPolygon(node: Node, polygon: readonly Point[]) {
    return rectMeetsPolygon(NodeUtils.getBoundingBox(node), polygon);
  }

  /** The box lies around the node's anchor. */
  static checkInRect(point: Point, node: Node, scale = 1) {
    const { x, y } = PointUtils.getVector(NodeUtils.getWorldPos(node), point);
    return Math.abs(x) <= (node.width * scale) / 2 && Math.abs(y) <= (node.height * scale) / 2;
  }
}
