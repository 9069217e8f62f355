import { Container, Sprite as PixiSprite } from 'pixi.js';
import type { Component } from '../component/component';
import type { Node } from '../node/node';
import { Skeleton } from '../rig/skeleton';
import { Label } from '../view/label';
import { Mask } from '../view/mask';
import { Sprite } from '../view/sprite';
import type { Crowd } from './crowd';
import { LabelPart } from './label-part';
import { MaskPart } from './mask-part';
import type { Palette } from './palette';
import { type Part, rareParts } from './part';
import type { Pictures } from './pictures';
import { SkeletonPart } from './skeleton-part';
import { BoxPart, SpritePart } from './sprite-part';
import { Surface } from './surface';
import { lean } from './sway';

/** What all views of one screen share. */
export interface Workshop {
  readonly pictures: Pictures;
  readonly palette: Palette;
  readonly crowd: Crowd;
  /** Pixels of the screen for a unit of the world. */
  pixels: number;
  readonly views: WeakMap<Node, NodeView>;
  /** Views that have lost their place in this frame; those that find no other are cleared away. */
  readonly lost: Set<NodeView>;
}

const radians = Math.PI / 180;

/** A node as PixiJS sees it. It follows the node frame by frame and touches only what has changed. */
export class NodeView {
  box = new Container();
  private above: NodeView | null = null;
  private version = -1;
  private size = 1;
  private shown = false;
  private components: readonly Component[] = [];
  private children: readonly Node[] = [];
  private parts: readonly Part[] = [];
  /** When the node is nothing else. */
  private picture: Sprite | null = null;
  private below: NodeView[] = [];
  /** Whether the box has its place in the picture, and whether those of the children need theirs anew. */
  private hangs = false;
  private isUnsorted = false;
  /** Holds the children's boxes: the node's own box, or one inside it that is masked. */
  private inside = this.box;

  constructor(
    private readonly node: Node,
    private readonly workshop: Workshop,
  ) {
    workshop.views.set(node, this);
  }

  /** `density` is how many pixels of the screen a unit of the parent takes. */
  update(density: number) {
    const { node } = this;
    if (node.version !== this.version) this.place();
    if (!this.shown) return;
    if (node.components !== this.components || (this.picture && !isPicture(node, this.picture))) this.dress();
    if (node.children !== this.children) this.gather();
    const { parts, below } = this;
    const own = density * this.size;
    for (let i = 0; i < parts.length; i++) parts[i].update(own);
    for (let i = 0; i < below.length; i++) below[i].update(own);
    if (this.isUnsorted) this.hang();
  }

  destroy() {
    this.workshop.views.delete(this.node);
    for (const view of this.below) if (view.above === this) view.destroy();
    for (const part of this.parts) part.destroy();
    this.box.destroy({ children: true });
  }

  get isLost() {
    return this.above === null;
  }

  private place() {
    const { node, box } = this;
    this.version = node.version;
    this.shown = node.active && node.opacity > 0 && node.scaleX !== 0 && node.scaleY !== 0;
    box.visible = this.shown;
    if (!this.shown) return;
    box.position.set(node.x, -node.y);
    box.rotation = -node.angle * radians;
    box.scale.set(node.scaleX, node.scaleY);
    box.alpha = node.opacity / 255;
    this.size = Math.max(Math.abs(node.scaleX), Math.abs(node.scaleY));
    if (node.sway) lean(box, node, node.sway);
  }

  private dress() {
    for (const part of this.parts) part.destroy();
    this.components = this.node.components;
    this.makeBox(this.below.length === 0 ? pictureOf(this.node) : null);
    this.hold(this.components.some((component) => component instanceof Mask));
    this.parts = [];
    for (const component of this.components) {
      const part = this.partOf(component);
      if (part) this.parts = [...this.parts, part];
    }
    this.askForPlace();
  }

  /** Most nodes are nothing but a picture: theirs is the box itself. */
  private makeBox(picture: Sprite | null) {
    if (!picture && !this.picture) return;
    const before = this.box;
    this.picture = picture;
    this.box = picture ? new PixiSprite() : new Container();
    this.inside = this.box;
    before.parent?.addChildAt(this.box, before.parent.getChildIndex(before));
    before.destroy();
    this.place();
  }

  private partOf(component: Component): Part | undefined {
    const { box, inside, parts, workshop } = this;
    const { pictures, palette } = workshop;
    const rare = rareOf(component);
    if (rare) return rare.make(component, box, parts, { inside, pictures, palette, newSurface: () => new Surface(palette.texture) });
    if (component instanceof Sprite) return new (component === this.picture ? BoxPart : SpritePart)(box, parts, component, pictures);
    if (component instanceof Label) return new LabelPart(box, parts, component, () => workshop.pixels);
    if (component instanceof Skeleton) return new SkeletonPart(box, parts, component, pictures, palette, workshop.crowd);
    if (component instanceof Mask) return new MaskPart(box, parts, inside, component);
    return undefined;
  }

  /** Gives the children a box of their own, or takes it away. */
  private hold(apart: boolean) {
    if (apart === (this.inside !== this.box)) return;
    const before = this.inside;
    this.inside = apart ? this.box.addChild(new Container()) : this.box;
    this.hang();
    if (!apart) before.destroy();
  }

  private gather() {
    const { node, workshop } = this;
    this.children = node.children;
    const before = this.below;
    this.below = this.children.map((child) => workshop.views.get(child) ?? new NodeView(child, workshop));
    for (const view of this.below) view.above = this;
    this.hang();
    for (const view of before) {
      if (view.above !== this || view.node.parent === node) continue;
      view.above = null;
      view.box.removeFromParent();
      workshop.lost.add(view);
    }
    this.askForPlace();
  }

  /** Puts the children's boxes in order. Many nodes only mark a place or take touches: those get none. */
  private hang() {
    this.isUnsorted = false;
    for (const view of this.below) {
      view.hangs = view.draws;
      if (view.hangs) this.inside.addChild(view.box);
      else view.box.removeFromParent();
    }
  }

  private askForPlace() {
    if (this.above && this.draws !== this.hangs) this.above.isUnsorted = true;
  }

  private get draws() {
    const { children, components } = this.node;
    return children.length > 0 || components.some(isDrawn);
  }
}

const rareOf = (component: Component) => rareParts.find(({ kind }) => component instanceof kind);

const isDrawn = (component: Component) =>
  component instanceof Sprite || component instanceof Label || component instanceof Skeleton || !!rareOf(component);

const isPicture = ({ children }: Node, { fill, sliced }: Sprite) => children.length === 0 && fill === 'none' && !sliced;

function pictureOf(node: Node): Sprite | null {
  const [only, ...more] = node.components.filter((component) => isDrawn(component) || component instanceof Mask);
  return only instanceof Sprite && more.length === 0 && isPicture(node, only) ? only : null;
}
