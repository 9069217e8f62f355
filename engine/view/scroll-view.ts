import { countsFrom, frame, inFrame, timeSlack } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import type { WheelEvent } from '../touch/touch-event';
import { type WatchedTouch, watches } from '../touch/touch-kinds';
import { stopListening } from './inside';

type Axis = 'x' | 'y';

/** How far a finger moves before it scrolls; less is a tap. */
const grip = 10;
/** Units a second below which scrolling ends. */
const standstill = 12;

/** Above which a finger can't aim at what lies in the list. */
const hurry = 150;

interface Glide {
  from: Point;
  to: Point;
  seconds: number;
  passed: number;
  since: number;
}

/** Moves its content under a window, the content's parent, with elastic ends. It sees touches before the nodes inside do. */
@component('ScrollView')
export class ScrollView extends Component {
  @stored content: Node | null = null;
  @stored horizontal = false;
  @stored vertical = true;
  /** Scrolling cancels the touch of what lies inside: on for lists of buttons, off for strips of things to drag out. */
  @stored cancelInside = true;

  private finger: number | null = null;
  private pressedAt: Point = { x: 0, y: 0 };
  private isPulled = false;
  /** Whether it moves by itself after a finger has let go. */
  private isCoasting = false;
  private glide: Glide | null = null;
  /** Units a second, and what the finger has moved since the last frame. */
  private readonly speed: Point = { x: 0, y: 0 };
  private readonly pulled: Point = { x: 0, y: 0 };

  override onEnable() {
    views.add(this);
    this.node.onInside(watches, this.onTouch, this);
    this.node.onInside('wheel', this.onWheel, this);
  }

  override onDisable() {
    views.remove(this);
    stopListening(this);
    this.finger = null;
    this.stopScrolling();
  }

  /** x from 0 down to -maximum, above 0 when pulled past the left end; y from 0 up to the maximum. */
  get scrollOffset(): Point {
    const { content } = this;
    const window = content?.parent;
    if (!content || !window) return { x: 0, y: 0 };
    const left = content.x - content.anchorX * content.width * content.scaleX + window.anchorX * window.width;
    const top = content.y + (1 - content.anchorY) * content.height * content.scaleY - (1 - window.anchorY) * window.height;
    return { x: left, y: top };
  }

  get maxScrollOffset(): Point {
    const { content } = this;
    const window = content?.parent;
    if (!content || !window) return { x: 0, y: 0 };
    return {
      x: Math.max(0, content.width * content.scaleX - window.width),
      y: Math.max(0, content.height * content.scaleY - window.height),
    };
  }

  /** Not beyond the ends. */
  scrollTo(offset: Point, seconds = 0): void {
    const from = this.scrollOffset;
    const to = { x: this.scrolls('x') ? within(this, 'x', offset.x) : from.x, y: this.scrolls('y') ? within(this, 'y', offset.y) : from.y };
    this.stopScrolling();
    if (seconds > 0) this.glide = { from, to, seconds, passed: 0, since: countsFrom() };
    else {
      this.moveTo(to);
      this.hasArrived();
    }
  }

  stopScrolling(): void {
    this.glide = null;
    this.isCoasting = false;
    this.isPulled = false;
    this.speed.x = this.speed.y = this.pulled.x = this.pulled.y = 0;
  }

  /** @internal */
  advance(dt: number) {
    if (dt <= 0) return;
    if (this.glide) this.follow(this.glide, dt);
    else if (this.isPulled) {
      for (const axis of axes) {
        this.speed[axis] += (this.pulled[axis] / dt - this.speed[axis]) * 0.5;
        this.pulled[axis] = 0;
      }
    } else if (this.isCoasting) this.coast(dt);
  }

  protected scrolls(axis: Axis): boolean {
    return axis === 'x' ? this.horizontal : this.vertical;
  }

  /** Whether a movement asked for by `scrollTo` is under way. */
  protected get isGliding(): boolean {
    return this.glide !== null;
  }

  /** Below 0 it goes on, above 0 back. */
  protected turnWheel(push: number): void {
    const { x, y } = this.scrollOffset;
    this.scrollTo({ x: x + push, y: y - push });
  }

  /** A finger begins to move the content. */
  protected hasBegun(): void {}

  /** A finger lets go of the moving content. */
  protected letGo(_speed: Point): void {
    this.isCoasting = true;
  }

  /** A movement asked for by `scrollTo` has ended. */
  protected hasArrived(): void {}

  private onTouch(touch: WatchedTouch) {
    if (touch.type === 'touchstart') {
      const window = this.content?.parent;
      // One that only rests on the list leaves it to the next.
      if (this.isPulled || !window?.contains(touch.location)) return;
      this.finger = touch.finger;
      this.pressedAt = touch.location;
      // A finger on a running list holds it, and means nothing else.
      if (this.isCoasting) {
        if (this.cancelInside && Math.hypot(this.speed.x, this.speed.y) > hurry) touch.claim();
        this.stopScrolling();
      }
      return;
    }
    if (touch.finger !== this.finger) return;
    if (touch.type === 'touchmove') {
      this.pull(touch);
      return;
    }
    this.finger = null;
    const wasPulled = this.isPulled;
    this.isPulled = false;
    if (wasPulled || this.isOutside()) this.letGo(this.speed);
  }

  private pull(touch: WatchedTouch) {
    const window = this.content?.parent;
    if (!window) return;
    if (!this.isPulled) {
      if (!this.isMeant(touch.location)) return;
      this.stopScrolling();
      this.isPulled = true;
      this.hasBegun();
      if (this.cancelInside) touch.claim();
    }
    const from = window.toLocal(touch.previousLocation);
    const to = window.toLocal(touch.location);
    const offset = this.scrollOffset;
    const next = { ...offset };
    for (const axis of axes) {
      if (!this.canScroll(axis)) continue;
      const way = to[axis] - from[axis];
      const isPast = offset[axis] !== within(this, axis, offset[axis]);
      next[axis] += isPast ? way * 0.4 : way;
      this.pulled[axis] += way;
    }
    this.moveTo(next);
  }

  /** Far enough, and along rather than across. */
  private isMeant({ x, y }: Point): boolean {
    const across = Math.abs(x - this.pressedAt.x);
    const upwards = Math.abs(y - this.pressedAt.y);
    const [canX, canY] = [this.canScroll('x'), this.canScroll('y')];
    if (canX && canY) return Math.max(across, upwards) > grip;
    return canX ? across > grip && across > upwards : canY && upwards > grip && upwards > across;
  }

  private canScroll(axis: Axis) {
    return this.scrolls(axis) && this.maxScrollOffset[axis] > 0;
  }

  private isOutside() {
    const offset = this.scrollOffset;
    return axes.some((axis) => this.canScroll(axis) && Math.abs(offset[axis] - within(this, axis, offset[axis])) > 0.5);
  }

  private onWheel(event: WheelEvent) {
    event.stopPropagation();
    const { scrollX, scrollY } = event;
    // A hand that pushes sideways drifts up or down.
    const isAcross = this.scrolls('x') && 2 * Math.abs(scrollX) > Math.abs(scrollY);
    this.turnWheel(isAcross ? scrollX : scrollY);
  }

  private follow(glide: Glide, dt: number) {
    if (frame.number < glide.since) return;
    glide.passed += dt;
    const { from, to, seconds, passed } = glide;
    if (passed > seconds - timeSlack) {
      this.glide = null;
      this.moveTo(to);
      this.hasArrived();
      return;
    }
    const share = 1 - (1 - passed / seconds) ** 3;
    this.moveTo({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });
  }

  /** Runs out slowly; past an end it is braked hard and drawn back. */
  private coast(dt: number) {
    const offset = this.scrollOffset;
    let isMoving = false;
    for (const axis of axes) {
      if (!this.canScroll(axis)) continue;
      offset[axis] += this.speed[axis] * dt;
      const end = within(this, axis, offset[axis]);
      const past = offset[axis] - end;
      this.speed[axis] *= Math.exp(-(past === 0 ? 3 : 25) * dt);
      offset[axis] = end + past * Math.exp(-12 * dt);
      if (Math.abs(this.speed[axis]) > standstill || Math.abs(past) > 0.5) isMoving = true;
      else offset[axis] = end;
    }
    this.moveTo(offset);
    if (!isMoving) this.stopScrolling();
  }

  private moveTo(offset: Point) {
    const { content } = this;
    if (!content) return;
    const now = this.scrollOffset;
    if (this.scrolls('x')) content.x += offset.x - now.x;
    if (this.scrolls('y')) content.y += offset.y - now.y;
  }
}

const axes = ['x', 'y'] as const;

const within = (view: ScrollView, axis: Axis, offset: number) => {
  const most = view.maxScrollOffset[axis];
  return axis === 'x' ? Math.min(0, Math.max(-most, offset)) : Math.min(most, Math.max(0, offset));
};

const views = new WalkList<ScrollView>();
const advance = (view: ScrollView, dt: number) => view.advance(dt);
inFrame('figures', (dt) => views.walk(advance, dt));
