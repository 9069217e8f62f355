/*
 * Searches node trees by path or name, and reads or sets positions, angles and scales across
 * parents. Most position methods go through world space: `getWorldPos` converts out of the
 * parent's space and `setWorldPos` back into that of the current parent. The only state kept here
 * is the map of recorded positions. Missing arguments are mostly logged and end the call without
 * an exception.
 */
import { Button, log, type Node, type Point, type Rect, type Size } from 'engine';
import { PointUtils } from './PointUtils';

export type NodeMap = Record<string, Node>;

/**
 * Held weakly, so a recorded position doesn't keep its node in memory.
 */
const recorded = new WeakMap<Node, Point>();

/** Finding nodes, and moving them between spaces. */
export class NodeUtils {
  // ---------------------------------------------------------------- finding

  static getChild(path: string, root: Node): Node | null {
    if (!path) {
      log.error('传入的name不能为空');
      return null;
    }
    const names = path.split('/');
    let node: Node = root;
    for (const [i, name] of names.entries()) {
      const next = node.child(name);
      if (!next) {
        // A missing last name is left to the caller, who gets null; just a break earlier in the
        // path is logged.
        if (i < names.length - 1) log.error(`查找子节点,路径${path}错了`);
        return null;
      }
      node = next;
    }
    return node;
  }

  /** The first node of that name, the root included, parents before children. */
  static seekC(root: Node, name: string): Node | null {
    if (root.name === name) return root;
    for (const child of root.children) {
      const found = NodeUtils.seekC(child, name);
      if (found) return found;
    }
    return null;
  }

  /**
   * The second search starts at the found node itself, so with equal names it returns that node
   * and not a child.
   */
  static seekCN(root: Node, name: string, childName: string): Node | null {
    const from = NodeUtils.seekC(root, name);
    if (from) return NodeUtils.seekC(from, childName);
    log.error("'NodeUtils fromNode == null'");
    return null;
  }

  static foreachNode(root: Node, visit: (node: Node) => void) {
    root.walk(visit);
  }

  static foreachParent(node: Node, visit: (parent: Node) => void) {
    for (let parent = node.parent; parent; parent = parent.parent) visit(parent);
  }

  /**
   * The root counts as part of its own tree.
   */
  static searchChildrenNode(root: Node, target: Node) {
    return target === root || target.isDescendantOf(root);
  }

  /** Of several nodes with one name the last visited stays. */
  static searchChildrenAndSaveInMap(root: Node | null | undefined, map: NodeMap | null | undefined) {
    if (!root) return log.error('NodeUtils node == null');
    if (!map) return log.error('NodeUtils map == null');
    root.walk((node) => {
      map[node.name] = node;
    });
  }

  static searchChildrenAndSaveInMapByParentName(root: Node | null | undefined, name: string, map: NodeMap | null | undefined) {
    if (!root) return log.error('NodeUtils thisNode == null');
    if (!name) return log.error('NodeUtils mainLayerName == null');
    if (!map) return log.error('NodeUtils map == null');
    const parent = NodeUtils.seekC(root, name);
    if (parent) NodeUtils.searchChildrenAndSaveInMap(parent, map);
  }

  static childrenCountByRegex(node: Node, pattern: string, flags?: string): Node[] {
    // With g, `test` would continue from the last match and skip children that fit.
    const names = new RegExp(pattern, flags?.replace('g', ''));
    return node.children.filter((child) => names.test(child.name));
  }

  // ---------------------------------------------------------------- places

  /** Moves a node under another parent without moving it on the screen; its turn and size are not made up for. */
  static setParent(node: Node, newParent: Node) {
    // Must be read before the node changes parents, since afterwards its position would be taken
    // in the new parent's space.
    const world = NodeUtils.getWorldPos(node);
    newParent.addChild(node);
    node.setPosition(newParent.toLocal(world));
  }

  /**
   * A position is given in the parent's space, so the parent converts it. A node without a parent
   * reads as 0, 0, whatever its own position.
   */
  static getWorldPos(node: Node): Point {
    return node.parent ? node.parent.toWorld(node.position) : { x: 0, y: 0 };
  }

  /** The middle of a node's box, in its own space: a figure's 0, 0 is at its feet. */
  static getMiddle({ anchorX, anchorY, width, height }: Node): Point {
    // With the anchor at 0.5, 0 and a size of 100 by 200 this gives 0, 100.
    return { x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height };
  }

  static getWorldMiddle(node: Node): Point {
    return node.toWorld(NodeUtils.getMiddle(node));
  }

  /**
   * Returns the new local position, or undefined when there is no parent and nothing was moved.
   * `y` is ignored when a point is passed.
   */
  static setWorldPos(node: Node, x: number | Point, y = 0): Point | undefined {
    if (!node.parent) return undefined;
    const local = node.parent.toLocal(typeof x === 'number' ? { x, y } : x);
    node.setPosition(local);
    return local;
  }

  static setWorldPosX(node: Node, x: number) {
    // The other coordinate is read back in world space, because under a turned parent a change of
    // world x alters both local ones.
    NodeUtils.setWorldPos(node, x, NodeUtils.getWorldPos(node).y);
  }

  static setWorldPosY(node: Node, y: number) {
    NodeUtils.setWorldPos(node, NodeUtils.getWorldPos(node).x, y);
  }

  static setWorldPosAlignNode(node: Node, other: Node) {
    NodeUtils.setWorldPos(node, NodeUtils.getWorldPos(other));
  }

  /**
   * The step in the parent's space that would bring the node to the world point, without taking
   * it. It has no length if there is no parent.
   */
  static getTryWorldPosOffset(node: Node, world: Point): Point {
    return PointUtils.getVector(node.position, node.parent ? node.parent.toLocal(world) : node.position);
  }

  static getLocalPos(world: Point, node: Node): Point {
    return node.toLocal(world);
  }

  static getTargetLocalPosAtNode(target: Node, node: Node): Point {
    return node.toLocal(NodeUtils.getWorldPos(target));
  }

  static worldPos2NodeParentPos(world: Point, node: Node): Point {
    if (node.parent) return node.parent.toLocal(world);
    log.error('NodeUtils node.parent == null');
    return world;
  }

  /**
   * Where the node would have to be as a sibling of the reference: the result is in the space of
   * the reference's parent, not of the reference itself.
   */
  static getNodePosByReferNode(node: Node, reference: Node): Point {
    return NodeUtils.worldPos2NodeParentPos(NodeUtils.getWorldPos(node), reference);
  }

  static getNodeWorldDiffVector(a: Node, b: Node): Point {
    return PointUtils.getVector(NodeUtils.getWorldPos(a), NodeUtils.getWorldPos(b));
  }

  static getNodesMidPointAtWorld(nodes: readonly Node[]): Point {
    return PointUtils.calMidPoint(nodes.map(NodeUtils.getWorldPos));
  }

  static recordPosAtNode(node: Node | null | undefined) {
    if (!node) return log.error('NodeUtils node == null');
    recorded.set(node, node.position);
  }

  static getRecordPosAtNode(node: Node | null | undefined): Point | undefined {
    if (node) return recorded.get(node);
    log.error('NodeUtils node == null');
    return undefined;
  }

  // ---------------------------------------------------------------- sizes and turns

  /** By formula: the node's own scale counts, neither its turn nor its parents' scales do. */
  static getBoundingBox(node: Node): Rect {
    const width = node.width * node.scaleX;
    const height = node.height * node.scaleY;
    const { x, y } = NodeUtils.getWorldPos(node);
    // With a width of 100, a `scaleX` of 2 and an anchor of 0, a node at x 10 spans 10 to 210.
    return { x: x - node.anchorX * width, y: y - node.anchorY * height, width, height };
  }

  static getWorldBoundingBox(node: Node): Rect {
    return node.boundingBoxToWorld();
  }

  static getWorldAngle(node: Node | null | undefined): number {
    // Climbs to the root, where the missing parent adds 0.
    return node ? node.angle + NodeUtils.getWorldAngle(node.parent) : 0;
  }

  static setWorldAngle(node: Node, angle: number) {
    // Adds just the difference, so the parents' angles stay out of it: own angle 10 under a parent
    // at 90, set to 0, becomes -90.
    node.angle += angle - NodeUtils.getWorldAngle(node);
  }

  /**
   * The node's own scale isn't included.
   */
  static getScaleByAllParent(node: Node): number {
    let scale = 1;
    NodeUtils.foreachParent(node, (parent) => {
      scale *= parent.scale;
    });
    return scale;
  }

  static scaleLimitToSize(node: Node | null | undefined, size: Size) {
    if (!node) return log.error('NodeUtils node == null');
    // Works from the unscaled size and replaces the present scale. The tighter side decides: 100
    // by 50 into 50 by 100 gives 0.5. A node smaller than the limit is enlarged.
    node.scale = Math.min(size.width / node.width, size.height / node.height);
  }

  /** Centres a node that is smaller than its parent, and lets a larger one leave no gap at the edges. */
  static checkChildPos(node: Node) {
    const { parent } = node;
    if (!parent) return;
    node.x = flush(parent.width * parent.scaleX, node.width * node.scaleX, node.x);
    node.y = flush(parent.height * parent.scaleY, node.height * node.scaleY, node.y);
  }

  // ---------------------------------------------------------------- removing

  static removeChildrenFromIndex(node: Node, begin?: number) {
    if (begin === undefined || begin === null) return log.error('NodeUtils beginIndex == null');
    if (begin < 0) return log.error('NodeUtils beginIndex < 0');
    // `slice` makes a copy, so removing children doesn't disturb the loop.
    for (const child of node.children.slice(begin)) child.removeFromParent(true);
  }

  static destroyAllChildren(node: Node) {
    node.destroyAllChildren();
  }

  static setTouchEnabledFalse(target: Node | Button) {
    // A button loses its click callbacks; a node loses the listeners registered with itself as
    // owner, and those of other owners stay.
    if (target instanceof Button) target.clearClicks();
    else target.offOwner(target);
  }
}

/**
 * Works on one axis, with the parent's middle at 0 and the node's place taken as its own middle.
 */
function flush(room: number, size: number, place: number): number {
  if (size < room) return 0;
  // The gaps at the upper and the lower edge; a negative one means the node reaches beyond it.
  // Their sum is `room - size`, at most 0 here, so no more than one can be positive.
  const above = room / 2 - (place + size / 2);
  const below = room - size - above;
  // With room 100, size 200 and place 70, `above` is -120 and `below` is 20, so the node moves
  // back to 50.
  if (below > 0) return place - below;
  return above > 0 ? place + above : place;
}
