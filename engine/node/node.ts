import type { Component, ComponentClass, ComponentKind } from '../component/component';
import { destroyTree, refreshShown, settleComponent } from '../component/lifecycle';
import { createComponent, matcher } from '../component/make';
import type { Tween } from '../tween/tween';
import { copyTree } from './copy';
import { Hearing } from './hearing';
import { nodeCleaned, nodeServices } from './notices';
import { keepSorted } from './z-order';

/**
 * A place in the scene's tree. x, y count right and up from the parent's anchor; angles are in degrees and turn
 * counter-clockwise. Scripts may hang fields of their own on nodes: declare them by merging with this class
 * (`declare module 'engine/node/node' { interface Node { levelId?: number } }`). Clones do not copy those.
 */
export class Node extends Hearing {
  /** Above every other z-order. */
  static readonly MAX_Z_INDEX = 32767;

  name: string;

  declare protected above: Node | null;
  protected below: readonly Node[] = [];
  private attached: readonly Component[] = [];
  private ownActive = true;
  private ownOpacity = 255;
  private ownColor = '#ffffff';
  private ownColorAlpha = 255;
  private ownZIndex = 0;

  constructor(name = '') {
    super();
    this.name = name;
  }

  // ---- state
  /** Shown, as far as this node is concerned. Changing it loads, enables or disables the components below at once. */
  get active() {
    return this.ownActive;
  }

  set active(active: boolean) {
    if (active === this.ownActive) return;
    this.ownActive = active;
    this.version++;
    refreshShown(this);
  }

  /** Shown, with all its ancestors, in the running tree. */
  get activeInHierarchy() {
    return this.life.shown;
  }

  /** False from the moment it is destroyed. Using a destroyed node is harmless. */
  get isValid() {
    return this.life.valid;
  }

  /** 0…255, multiplied down the tree; clamped at both ends. A transparent node still takes touches. */
  get opacity() {
    return this.ownOpacity;
  }

  set opacity(opacity: number) {
    const clamped = Math.min(255, Math.max(0, opacity));
    if (clamped === this.ownOpacity) return;
    this.ownOpacity = clamped;
    this.version++;
  }

  /** "#rrggbb", tints this node only. */
  get color() {
    return this.ownColor;
  }

  set color(color: string) {
    if (color === this.ownColor) return;
    this.ownColor = color;
    this.version++;
  }

  /** The tint's own alpha, 0…255. */
  get colorAlpha() {
    return this.ownColorAlpha;
  }

  set colorAlpha(alpha: number) {
    const clamped = Math.min(255, Math.max(0, alpha));
    if (clamped === this.ownColorAlpha) return;
    this.ownColorAlpha = clamped;
    this.version++;
  }

  // ---- tree
  /** Assigning keeps local values, tweens, listeners and a touch under way. */
  get parent(): Node | null {
    return this.above;
  }

  set parent(parent: Node | null) {
    if (parent === this.above) return;
    if (parent) parent.insertChild(this, parent.below.length);
    else this.detach();
  }

  /**
   * Hidden ones too, drawn first to last. The list is sorted by `zIndex` whenever a script returns to the engine. Every
   * change makes a new list, so one can be walked while its nodes come and go.
   */
  get children(): readonly Node[] {
    return this.below;
  }

  /** Any number, also negative and fractional. */
  get zIndex() {
    return this.ownZIndex;
  }

  set zIndex(zIndex: number) {
    if (zIndex === this.ownZIndex) return;
    this.ownZIndex = zIndex;
    if (this.above) keepSorted(this.above);
  }

  get siblingIndex() {
    return this.above ? this.above.below.indexOf(this) : 0;
  }

  set siblingIndex(index: number) {
    this.above?.insertChild(this, index);
  }

  addChild(child: Node, zIndex?: number): void {
    if (zIndex !== undefined) child.zIndex = zIndex;
    this.insertChild(child, this.below.length);
  }

  /** At that place at once; a later sort by `zIndex` keeps it among its equals. */
  insertChild(child: Node, index: number): void {
    if (!child.life.valid || child === this || this.isDescendantOf(child)) return;
    const before = child.above;
    if (before) before.below = before.below.filter((other) => other !== child);
    const place = index < 0 ? Math.max(0, this.below.length + 1 + index) : index;
    this.below = this.below.toSpliced(place, 0, child);
    keepSorted(this);
    if (before === this) return;
    child.above = this;
    child.displaced();
    refreshShown(child);
  }

  /** Takes the node out of the tree. With `cleanUp` the tweens and listeners of its subtree end. */
  removeFromParent(cleanUp = true): void {
    this.detach();
    if (cleanUp) this.cleanUp();
  }

  removeAllChildren(cleanUp = true): void {
    for (const child of this.below) child.removeFromParent(cleanUp);
  }

  /** Destroys every child, the last first. */
  destroyAllChildren(): void {
    for (const child of this.below.toReversed()) child.destroy();
  }

  /** Safe to repeat. */
  destroy(): void {
    destroyTree(this);
  }

  /** The first direct child of that name. */
  child(name: string): Node | null {
    return this.below.find((child) => child.name === name) ?? null;
  }

  /** Walks a path of names ("content/panel/btnBack") from here; none when a step is missing. */
  find(path: string): Node | null {
    const direct = this.child(path);
    if (direct) return direct;
    for (let cut = path.indexOf('/'); cut >= 0; cut = path.indexOf('/', cut + 1)) {
      const found = this.child(path.slice(0, cut))?.find(path.slice(cut + 1));
      if (found) return found;
    }
    return null;
  }

  isDescendantOf(ancestor: Node): boolean {
    for (let node = this.above; node; node = node.above) if (node === ancestor) return true;
    return false;
  }

  /** Descendants, parents first, children in order. */
  walk(visit: (node: Node) => void): void {
    for (const child of this.below) {
      visit(child);
      child.walk(visit);
    }
  }

  /** The subtree with its components' stored properties as they are now; what points into it points into the copy. */
  clone(): Node {
    return copyTree(this);
  }

  // ---- components
  get components(): readonly Component[] {
    return this.attached;
  }

  /** Stored properties are set before `onLoad`, which has run when this returns if the node is shown. */
  addComponent<T extends Component>(type: ComponentClass<T>, properties?: Partial<T>): T;
  addComponent(type: string, properties?: Record<string, unknown>): Component;
  addComponent(type: ComponentClass | string, properties?: object): Component {
    const component = createComponent(this, type);
    if (properties) Object.assign(component, properties);
    settleComponent(component);
    return component;
  }

  /** By class, subclasses included, or by registered name. */
  getComponent<T extends Component>(type: ComponentKind<T>): T | null;
  getComponent(type: string): Component | null;
  getComponent(type: ComponentKind | string): Component | null {
    if (typeof type !== 'string') {
      for (const component of this.attached) if (component instanceof type) return component;
      return null;
    }
    return this.attached.find(matcher(type)) ?? null;
  }

  /** All on this node. */
  getComponents<T extends Component>(type: ComponentKind<T>): T[] {
    return this.attached.filter((component): component is T => component instanceof type);
  }

  /** The first in the subtree, this node included, hidden nodes too. */
  getComponentInChildren<T extends Component>(type: ComponentKind<T>): T | null {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.below) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return null;
  }

  getComponentsInChildren<T extends Component>(type: ComponentKind<T>): T[] {
    const found = this.getComponents(type);
    this.walk((node) => {
      for (const component of node.attached) if (component instanceof type) found.push(component);
    });
    return found;
  }

  removeComponent(component: Component | ComponentKind | string): void {
    const found = this.attached.find(matcher(component));
    found?.destroy();
  }

  // ---- input and movement of the subtree
  /** Touch and wheel listeners of the subtree that exist now fall silent; those bound afterwards work. */
  pauseInput(): void {
    nodeServices.pauseInput(this);
  }

  resumeInput(): void {
    nodeServices.resumeInput(this);
  }

  /** Runs a chain made without a target on this node. */
  run(chain: Tween): Tween {
    return nodeServices.runTween(this, chain);
  }

  stopTweens(): void {
    nodeServices.stopTweens(this);
  }

  pauseTweens(): void {
    nodeServices.pauseTweens(this);
  }

  resumeTweens(): void {
    nodeServices.resumeTweens(this);
  }

  // ---- for the engine's own modules
  /** @internal Replaces the children by the same ones in another order, or by those of a tree being built. */
  setChildren(children: readonly Node[]) {
    this.below = children;
    for (const child of children) child.above = this;
  }

  /** @internal */
  setComponents(components: readonly Component[]) {
    this.attached = components;
  }

  /** @internal Leaves the parent's list; the node itself still knows where it was until `forgetParent`. */
  leaveParent() {
    if (this.above) this.above.below = this.above.below.filter((other) => other !== this);
  }

  /** @internal */
  forgetParent() {
    this.above = null;
    this.displaced();
  }

  /** @internal Ends tweens and listeners of the subtree. Components that stay keep what they use inside. */
  cleanUp() {
    this.emitter.remove((listener) => !this.life.valid || !listener.inside);
    nodeCleaned.send(this);
    for (const child of this.below) child.cleanUp();
  }

  private detach() {
    if (!this.above) return;
    this.leaveParent();
    this.forgetParent();
    refreshShown(this);
  }
}
