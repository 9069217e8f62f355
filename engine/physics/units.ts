import type { Point } from '../node/geometry';
import type { Node } from '../node/node';

/** The library counts in metres and radians, and is at its best with things of about a metre. */
export const metre = 32;
export const radians = Math.PI / 180;

export const inMetres = ({ x, y }: Point): Point => ({ x: x / metre, y: y / metre });
export const inUnits = ({ x, y }: Point): Point => ({ x: x * metre, y: y * metre });

/** In degrees. */
export const worldAngle = (node: Node | null): number => (node ? node.angle + worldAngle(node.parent) : 0);

/** To a body a mirrored node only looks mirrored. */
export function worldScale(node: Node | null): Point {
  if (!node) return { x: 1, y: 1 };
  const above = worldScale(node.parent);
  return { x: above.x * Math.abs(node.scaleX), y: above.y * Math.abs(node.scaleY) };
}

/** A point of a node as the body knows it, which lies on that node or above it. */
export function onBody(point: Point, node: Node, bodyNode: Node): Point {
  const { x, y } = node === bodyNode ? point : bodyNode.toLocal(node.toWorld(point));
  const scale = worldScale(bodyNode);
  return inMetres({ x: x * scale.x, y: y * scale.y });
}
