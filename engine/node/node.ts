import type { Component, ComponentClass } from '../component/component';
import type { NodeEvents, NodeListener } from '../touch/touch-event';
import type { Tween } from '../tween/tween';
import type { Point, Rect } from './geometry';

const later = (): never => {
  throw new Error('not built yet');
};

/**
 * A place in the scene's tree. x, y count right and up from the parent's anchor; angles are in degrees and turn
 * counter-clockwise. Scripts may hang fields of their own on nodes: declare them by merging with this class
 * (`declare module 'engine/node/node' { interface Node { levelId?: number } }`). Clones do not copy those.
 */
export class Node {
  /** Above every other z-order. */
  static readonly MAX_Z_INDEX = 32767;

  name: string;
  x = 0;
  y = 0;
  /** Any number of turns. */
  angle = 0;
  scaleX = 1;
  scaleY = 1;
  width = 0;
  height = 0;
  anchorX = 0.5;
  anchorY = 0.5;

  constructor(name = '') {
    this.name = name;
  }

  // ---- state
  /** Shown, as far as this node is concerned. Changing it loads, enables or disables the components below at once. */
  declare active: boolean;
  /** Shown, with all its ancestors, in the running tree. */
  declare readonly activeInHierarchy: boolean;
  /** False from the moment it is destroyed. Using a destroyed node is harmless. */
  declare readonly isValid: boolean;
  /** 0…255, multiplied down the tree; clamped at both ends. A transparent node still takes touches. */
  declare opacity: number;
  /** "#rrggbb", tints this node only. */
  declare color: string;
  /** The tint's own alpha, 0…255. */
  declare colorAlpha: number;
  /** The same quantity as `angle` with the opposite sign. */
  declare rotation: number;
  /** Sets both scales, reads the horizontal one. */
  declare scale: number;
  /** A copy; assign to move. */
  declare position: Point;

  setPosition(_x: number | Point, _y?: number): void {
    later();
  }

  setContentSize(_width: number, _height: number): void {
    later();
  }

  // ---- tree
  /** Assigning keeps local values, tweens, listeners and a touch under way. */
  declare parent: Node | null;
  /** Hidden ones too, drawn first to last. The list is sorted by `zIndex` whenever a script returns to the engine. */
  declare readonly children: readonly Node[];
  /** Any number, also negative and fractional. */
  declare zIndex: number;
  declare siblingIndex: number;

  addChild(_child: Node, _zIndex?: number): void {
    later();
  }

  insertChild(_child: Node, _index: number): void {
    later();
  }

  /** Takes the node out of the tree. With `cleanUp` the tweens and listeners of its subtree end. */
  removeFromParent(_cleanUp = true): void {
    later();
  }

  removeAllChildren(_cleanUp = true): void {
    later();
  }

  /** Destroys every child, the last first. */
  destroyAllChildren(): void {
    later();
  }

  /** Safe to repeat. */
  destroy(): void {
    later();
  }

  /** The first direct child of that name. */
  child(_name: string): Node | null {
    return later();
  }

  /** Walks a path of names ("content/panel/btnBack") from here; none when a step is missing. */
  find(_path: string): Node | null {
    return later();
  }

  isDescendantOf(_ancestor: Node): boolean {
    return later();
  }

  /** Descendants, parents first, children in order. */
  walk(_visit: (node: Node) => void): void {
    later();
  }

  /** The subtree with its components' stored properties as they are now; what points into it points into the copy. */
  clone(): Node {
    return later();
  }

  // ---- components
  declare readonly components: readonly Component[];

  /** Stored properties are set before `onLoad`, which has run when this returns if the node is shown. */
  addComponent<T extends Component>(_type: ComponentClass<T>, _properties?: Partial<T>): T;
  addComponent(_type: string, _properties?: Record<string, unknown>): Component;
  addComponent(_type: unknown, _properties?: unknown): never {
    return later();
  }

  /** By class, subclasses included, or by registered name. */
  getComponent<T extends Component>(_type: ComponentClass<T>): T | null;
  getComponent(_type: string): Component | null;
  getComponent(_type: unknown): null {
    return later();
  }

  /** All on this node. */
  getComponents<T extends Component>(_type: ComponentClass<T>): T[] {
    return later();
  }

  /** The first in the subtree, this node included, hidden nodes too. */
  getComponentInChildren<T extends Component>(_type: ComponentClass<T>): T | null {
    return later();
  }

  getComponentsInChildren<T extends Component>(_type: ComponentClass<T>): T[] {
    return later();
  }

  removeComponent(_component: Component | ComponentClass | string): void {
    later();
  }

  // ---- spaces; a node's own space has its origin at its anchor
  toWorld(_local: Point): Point {
    return later();
  }

  toLocal(_world: Point): Point {
    return later();
  }

  declare readonly worldPosition: Point;

  /** True corners in the world: top left, top right, bottom right, bottom left. */
  corners(): [Point, Point, Point, Point] {
    return later();
  }

  /** The touch rectangle: size, anchor, every scale and rotation above it. Edges count. */
  contains(_world: Point): boolean {
    return later();
  }

  /** Axis-aligned, in the parent's space. */
  boundingBox(): Rect {
    return later();
  }

  /** The same box through the parent's world transform. */
  boundingBoxToWorld(): Rect {
    return later();
  }

  // ---- events
  /** False lets nodes below have the touch as well. */
  declare swallowTouches: boolean;

  on<K extends keyof NodeEvents>(_kind: K, _listener: (event: NodeEvents[K]) => void, _owner?: unknown): void;
  on(_kind: string, _listener: NodeListener, _owner?: unknown): void;
  on(_kind: string, _listener: unknown, _owner?: unknown): void {
    later();
  }

  once<K extends keyof NodeEvents>(_kind: K, _listener: (event: NodeEvents[K]) => void, _owner?: unknown): void;
  once(_kind: string, _listener: NodeListener, _owner?: unknown): void;
  once(_kind: string, _listener: unknown, _owner?: unknown): void {
    later();
  }

  /** One listener, or all of the kind, whoever owns them (what components use inside stays). */
  off(_kind: string, _listener?: NodeListener, _owner?: unknown): void {
    later();
  }

  /** Every listener, of any kind, that was bound for this owner. */
  offOwner(_owner: unknown): void {
    later();
  }

  hasListener(_kind: string): boolean {
    return later();
  }

  /** Calls this node's own listeners; nothing bubbles. */
  emit(_kind: string, ..._values: unknown[]): void {
    later();
  }

  /** Touch and wheel listeners of the subtree that exist now fall silent; those bound afterwards work. */
  pauseInput(): void {
    later();
  }

  resumeInput(): void {
    later();
  }

  // ---- movement
  /** Runs a chain made without a target on this node. */
  run(_chain: Tween): Tween {
    return later();
  }

  stopTweens(): void {
    later();
  }

  pauseTweens(): void {
    later();
  }

  resumeTweens(): void {
    later();
  }
}
