import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { stage } from '../stage/stage';

/** A node's name ("girlConnector"), a path, the node itself, or a place in the world. */
export type Spot = string | Node | Point;

export const nameOf = (spot: Spot) => (typeof spot === 'string' ? spot : 'name' in spot ? spot.name : 'the spot');
export const say = ({ x, y }: Point) => `${Math.round(x)}, ${Math.round(y)}`;

export function onScreen(at: Point, name: string): Point {
  const { width, height } = stage.visibleSize;
  if (at.x >= 0 && at.y >= 0 && at.x <= width && at.y <= height) return at;
  throw new Error(`"${name}" lies off the screen, at ${say(at)}.`);
}

export function nearestOnScreen({ x, y }: Point): Point {
  const { width, height } = stage.visibleSize;
  return { x: Math.min(width, Math.max(0, x)), y: Math.min(height, Math.max(0, y)) };
}

/** All of that name or path, in the order of the tree. */
export function named(name: string): Node[] {
  const found: Node[] = [];
  stage.root.walk((node) => {
    if (node.name === name) found.push(node);
    else if (name.includes('/')) {
      const below = node.find(name);
      if (below) found.push(below);
    }
  });
  return found;
}

/** Of several with one name the player sees the first that is shown. */
export function nodeOf(spot: Spot): Node | null {
  if (typeof spot !== 'string') return 'name' in spot ? spot : null;
  const all = named(spot);
  if (all.length === 0) throw new Error(`There is no node "${spot}".`);
  return all.find((node) => node.activeInHierarchy) ?? all[0];
}

export function middleOf(spot: Spot): Point {
  const node = nodeOf(spot);
  if (!node) return spot as Point;
  const [corner, , opposite] = node.corners();
  return { x: (corner.x + opposite.x) / 2, y: (corner.y + opposite.y) / 2 };
}

export function pathOf(node: Node): string {
  const names: string[] = [];
  for (let at: Node | null = node; at?.parent?.parent; at = at.parent) names.unshift(at.name);
  return names.join('/');
}
