/*
 * Turns the raw touches on a node into swipes, clicks, series of clicks and long touches, and can
 * drag the node meanwhile. After start, a touch notes its place and time and sets a timer for the
 * long touch; moves drag; the end judges the whole way and clears what the start noted. Results go
 * out as events on the node itself, beside the callbacks in the parameters. Listeners added
 * through the tool last until stop.
 */
import { engine, type Node, type Point, PolygonCollider, pointInPolygon, type TouchEvent, tween } from 'engine';
import { TimeUtils } from '../Utils/TimeUtils';

/** What the node tells its own listeners: (tool, touch event). */
export enum EventType {
  /**
   * Swipes are judged when the finger leaves, by the distance from where it came down, not by the
   * path between.
   */
  MOVE_UP = 'move_up',
  MOVE_DOWN = 'move_down',
  MOVE_RIGHT = 'move_right',
  MOVE_LEFT = 'move_left',
  CLICK = 'click',
  /** A series of clicks is complete. */
  CLICK_COUNT = 'click_count',
  /**
   * Comes from a timer while the finger is still down, so a swipe may follow in the same touch.
   */
  LONG_TOUCH = 'long_touch',
  /**
   * Follows the swipe or click of the same touch, and comes for cancelled touches too.
   */
  TOUCH_END = 'touch_end',
}

type OnTouch = (tool: ToolEmptyTouch, event: TouchEvent) => void;

export interface EmptyTouchParam {
  /** The finger drags the node along. */
  canX?: boolean;
  canY?: boolean;
  /** The shortest swipe; 0 is 80 too. */
  needX?: number;
  needY?: number;
  /** Back to its place after every touch. */
  needReset?: boolean;
  /** One click, and the tool stops. */
  autoDestroy?: boolean;
  /** Milliseconds. */
  longTouchTime?: number;
  /** So many clicks in so many milliseconds are a series. */
  clickCount?: number;
  /**
   * A series is counted only if both this and clickCount are set and not 0.
   */
  clickDuration?: number;
  /**
   * Factor from the finger's way to the node's. It is ignored where there is a mapRoot, and 0
   * counts as 1.
   */
  scaleRatio?: number;
  /** What is dragged both ways rises above its siblings, unless this is false. */
  needChangeIndex?: boolean;
  /** Ancestors never hear of the touches. */
  needStop?: boolean;
  onTouchStart?: OnTouch;
  onTouchMove?: OnTouch;
  onTouchEnd?: OnTouch;
}

const shortestSwipe = 80;
/** Milliseconds. */
const longestClick = 300;
const swipes: string[] = [EventType.MOVE_UP, EventType.MOVE_DOWN, EventType.MOVE_RIGHT, EventType.MOVE_LEFT];

/** Swipes, clicks and long touches of one finger on one node, which may be a polygon. */
export class ToolEmptyTouch {
  readonly param: EmptyTouchParam;
  initX = -1;
  initY = -1;
  downX = -1;
  downY = -1;
  /**
   * -1 while no touch is under way that began on the node's shape.
   */
  private downTime = -1;
  private timeId = -1;
  /**
   * -1 while no window for a series is open.
   */
  private clickTimeId = -1;
  private _clickCount = 0;
  /**
   * Taken when the tool is made, while initX and initY are taken in start.
   */
  private readonly initIndex: number;
  private curIndex: number;
  /** The events that were asked for here. */
  private typeMaps = new Set<string>();
  private polygonCollider: PolygonCollider | null;

  constructor(
    public node: Node | null,
    param: EmptyTouchParam = {},
    /** A zoomed map above the node. */
    readonly mapRoot?: Node,
  ) {
    this.param = { longTouchTime: 1500, scaleRatio: 1, ...param };
    // Looked up once: a collider added to the node later is not noticed.
    this.polygonCollider = node?.getComponent(PolygonCollider) ?? null;
    this.initIndex = this.curIndex = node?.siblingIndex ?? 0;
  }

  start(): this {
    const { node } = this;
    if (!node) return this;
    this.initX = node.x;
    this.initY = node.y;
    node.on('touchstart', this.onTouchStart, this);
    node.on('touchmove', this.onTouchMove, this);
    node.on('touchend', this.onTouchEnd, this);
    node.on('touchcancel', this.onTouchEnd, this);
    return this;
  }

  stop() {
    const { node } = this;
    node?.off('touchstart', this.onTouchStart);
    node?.off('touchmove', this.onTouchMove);
    node?.off('touchend', this.onTouchEnd);
    node?.off('touchcancel', this.onTouchEnd);
    // Goes by name alone, without the callback, unlike the four touch listeners above.
    for (const name of this.typeMaps) node?.off(name);
    this.typeMaps.clear();
  }

  destroy() {
    this.stop();
    this.node = null;
    this.polygonCollider = null;
  }

  on(name: string, callback: OnTouch): this {
    // Noted for stop, and for checkStopPropagation, which looks here for swipes.
    this.typeMaps.add(name);
    this.node?.on(name, callback as never, this);
    return this;
  }

  once(name: string, callback: OnTouch): this {
    this.typeMaps.add(name);
    this.node?.once(name, callback as never, this);
    return this;
  }

  emit(name: string, event: TouchEvent): this {
    this.node?.emit(name, this, event);
    return this;
  }

  resetPosition(target: Point = { x: this.initX, y: this.initY }, duration = 0.2) {
    if (!this.node) return;
    if (duration)
      tween(this.node)
        .to(0.2, { ...target })
        .start();
    else this.node.setPosition(this.initX, this.initY);
  }

  // ---------------------------------------------------------------- touches

  checkNodeDown({ location }: TouchEvent): boolean {
    // Without a polygon, whatever touch reaches the node counts.
    if (!this.polygonCollider || !this.node) return true;
    const { x, y } = this.node.toLocal(location);
    const { offset, points } = this.polygonCollider;
    return pointInPolygon({ x: x - offset.x, y: y - offset.y }, points);
  }

  /** Whoever only clicks lets the touch go on to what lies below. */
  checkStopPropagation(event: TouchEvent) {
    const { canX, canY, needStop } = this.param;
    // Swipes may also be listened for on the node directly, without the tool.
    const hearsSwipes = swipes.some((name) => this.typeMaps.has(name) || this.node?.hasListener(name));
    if (canX || canY || needStop || hearsSwipes) event.stopPropagation();
  }

  private readonly onTouchStart = (event: TouchEvent) => {
    // Leaves downTime at -1, so the end of a touch beside the polygon is not judged.
    if (!this.checkNodeDown(event)) return;
    this.checkStopPropagation(event);
    this.downX = event.location.x;
    this.downY = event.location.y;
    this.downTime = TimeUtils.getTime();
    // A second touch start would otherwise leave the first timer running, with nothing left to
    // clear it by.
    engine.clearTimer(this.timeId);
    this.timeId = engine.setTimer(() => this.emit(EventType.LONG_TOUCH, event), this.param.longTouchTime ?? 0);
    this.param.onTouchStart?.(this, event);
  };

  private readonly onTouchMove = (event: TouchEvent) => {
    if (!this.node) return;
    this.checkStopPropagation(event);
    const { canX, canY, scaleRatio, needChangeIndex, onTouchMove } = this.param;
    // On a map at scale 2, a finger's way of 10 moves the node by 5, so it stays under the finger.
    const factor = this.mapRoot ? 1 / this.mapRoot.scale : scaleRatio || 1;
    if (canY) this.node.y += event.delta.y * factor;
    if (canX) this.node.x += event.delta.x * factor;
    const last = (this.node.parent?.children.length ?? 1) - 1;
    // Done once per drag: afterwards curIndex equals the last index, until the end of the touch
    // puts the node back.
    if (canX && canY && needChangeIndex !== false && this.curIndex !== last) this.node.siblingIndex = this.curIndex = last;
    if (!onTouchMove) return;
    // Whoever takes the moves keeps them from the ancestors, even if nothing is dragged.
    event.stopPropagation();
    onTouchMove(this, event);
  };

  private readonly onTouchEnd = (event: TouchEvent) => {
    this.checkStopPropagation(event);
    // Has to come before downTime is cleared below, since judge measures the click by it.
    // Interrupted touches yield neither swipe nor click.
    if (this.downTime >= 0 && !event.isInterrupted) this.judge(event);
    if (this.node && this.curIndex !== this.initIndex) this.node.siblingIndex = this.curIndex = this.initIndex;
    this.param.onTouchEnd?.(this, event);
    engine.clearTimer(this.timeId);
    this.timeId = -1;
    this.downTime = -1;
    this.emit(EventType.TOUCH_END, event);
    // Comes last, so that callbacks and listeners still find the node where it was dropped.
    if (this.param.needReset) this.node?.setPosition(this.initX, this.initY);
  };

  private judge(event: TouchEvent) {
    const x = event.location.x - this.downX;
    const y = event.location.y - this.downY;
    // The upright way is asked first: a finger that goes 90 right and 85 up makes a MOVE_UP.
    if (Math.abs(y) >= (this.param.needY || shortestSwipe)) this.emit(y > 0 ? EventType.MOVE_UP : EventType.MOVE_DOWN, event);
    else if (Math.abs(x) >= (this.param.needX || shortestSwipe)) this.emit(x > 0 ? EventType.MOVE_RIGHT : EventType.MOVE_LEFT, event);
    else if (TimeUtils.getTime() - this.downTime <= longestClick) {
      // A click that completes a series is thus told as CLICK_COUNT first, then as CLICK.
      this.countClick(event);
      this.emit(EventType.CLICK, event);
      // Only after the click has been told, as stop drops the listeners that would hear it.
      if (this.param.autoDestroy) this.stop();
    }
  }

  /** The window runs from the click that opened it. */
  private countClick(event: TouchEvent) {
    const { clickCount, clickDuration } = this.param;
    if (!clickCount || !clickDuration) return;
    this._clickCount++;
    // With 3 clicks in 1000 milliseconds, the first opens the window, the second only counts, and
    // the third completes the series if the window is still open.
    if (this._clickCount >= clickCount && this.clickTimeId !== -1) {
      this._clickCount = 0;
      engine.clearTimer(this.clickTimeId);
      this.clickTimeId = -1;
      this.emit(EventType.CLICK_COUNT, event);
    }
    if (this.clickTimeId !== -1) return;
    // When time runs out, the clicks so far are forgotten and the next one opens a new window.
    this.clickTimeId = engine.setTimer(() => {
      this._clickCount = 0;
      this.clickTimeId = -1;
    }, clickDuration);
  }
}
