import { type Point, pointInPolygon } from '../node/geometry';
import type { Node } from '../node/node';
import { PolygonCollider } from '../physics/physics';
import { stage } from '../stage/stage';
import { Mask } from '../view/mask';
import { blocks, touchKinds, watches } from './touch-kinds';

export const takesTouches = ({ emitter }: Node) =>
  touchKinds.some((kind) => emitter.hears(kind)) || emitter.hears(blocks) || emitter.hears(watches);

export const takesWheel = ({ emitter }: Node) => emitter.hears('wheel') || emitter.hears(blocks);

/** The nodes at a point that want it, topmost first, up to and with the first that lets nothing through. */
export function hit(point: Point, wants: (node: Node) => boolean): Node[] {
  const found: Node[] = [];
  search(stage.root, point, wants, found);
  return found;
}

/** True when nothing below may have it. */
function search(node: Node, point: Point, wants: (node: Node) => boolean, found: Node[]): boolean {
  if (!node.activeInHierarchy) return false;
  const { children } = node;
  if (children.length > 0 && !isClipped(node, point)) {
    for (let i = children.length - 1; i >= 0; i--) if (search(children[i], point, wants, found)) return true;
  }
  if (!wants(node) || !node.contains(point) || isBesideShape(node, point)) return false;
  found.push(node);
  return node.swallowTouches || node.emitter.hears(blocks);
}

/** Whether a mask on the node hides what lies in it at this point. */
function isClipped(node: Node, point: Point) {
  const mask = node.getComponent(Mask);
  return mask?.enabled === true && !mask.lets(point);
}

function isBesideShape(node: Node, point: Point) {
  const shape = node.getComponent(PolygonCollider);
  if (!shape?.limitsTouches) return false;
  const { x, y } = node.toLocal(point);
  return !pointInPolygon({ x: x - shape.offset.x, y: y - shape.offset.y }, shape.points);
}

/** The way up from a node. A blocker on it is its end. */
export function wayUp(from: Node): Node[] {
  const way: Node[] = [];
  for (let node: Node | null = from; node; node = node.parent) {
    way.push(node);
    if (node.emitter.hears(blocks)) break;
  }
  return way;
}
