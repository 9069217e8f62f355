import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { Component, component, type Ground, type Node, type Point, stored, type TouchEvent, type Tween, tween } from 'engine';

/** The tag of all items on their way home. */
const homeward = 10;
/** A finger trembles; the item stays until it has travelled further than this. */
const threshold = 5;

/** By the node that moves, which several handles may share. */
const waysHome = new WeakMap<Node, Tween>();

type OnDrag = (event: TouchEvent) => void;

/**
 * Makes its node follow the finger. Whether a drop counts, where the thing stays and what happens next is for the level
 * to say, in the callback at the end: it may change everything here before the thing glides home.
 */
@component('ToolDrag')
export class ToolDrag extends Component implements Ground {
  /** For the level, which keeps one-way things from going back. */
  @stored movingDir = MovingDir.ALL;
  /** Shares of the finger's movement; 0 holds an axis. */
  @stored xScale = 1;
  @stored yScale = 1;
  /** What moves in place of the touched node. */
  @stored moveNode: Node | null = null;
  @stored isBack = true;
  @stored isDrag = true;
  @stored isStopPropagation = true;
  /** The z-order while it is in the hand. */
  @stored zIndex = 2;
  /** Home. */
  initPos: Point = { x: 0, y: 0 };
  isHeld = false;
  /** By how much the last event has moved it. */
  moved: Point = { x: 0, y: 0 };

  private homeZIndex = 0;
  private travelled = 0;
  /** Where it was when it was taken. */
  private taken: Point = { x: 0, y: 0 };
  private started: OnDrag | undefined;
  private dragged: OnDrag | undefined;
  private ended: OnDrag | undefined;

  /** One-way things hold the other axis. */
  static complete(properties: Record<string, unknown>) {
    const direction = (properties.movingDir ?? MovingDir.ALL) as MovingDir;
    const upright = [MovingDir.VERTICAL, MovingDir.TOP, MovingDir.DOWN].includes(direction);
    const level = [MovingDir.HORIZONTAL, MovingDir.LEFT, MovingDir.RIGHT].includes(direction);
    properties.xScale ??= upright ? 0 : 1;
    properties.yScale ??= level ? 0 : 1;
  }

  set onDragStart(callback: OnDrag | undefined) {
    this.started = callback;
  }

  set onDragMove(callback: OnDrag | undefined) {
    this.dragged = callback;
  }

  set onDragEnd(callback: OnDrag | undefined) {
    this.ended = callback;
  }

  /** Where the node returns to among its siblings. */
  set initZIndex(zIndex: number) {
    this.homeZIndex = zIndex;
  }

  get letsRest() {
    return !this.isDrag;
  }

  /** The node that moves. */
  get moving(): Node {
    return this.moveNode ?? this.node;
  }

  override onLoad() {
    this.init();
    this.homeZIndex = this.node.zIndex;
  }

  init() {
    this.initPos = this.moving.position;
    this.addEvent();
  }

  addEvent() {
    this.node.on('touchstart', this.onStart, this);
    this.node.on('touchmove', this.onMove, this);
    this.node.on('touchend', this.onEnd, this);
    this.node.on('touchcancel', this.onEnd, this);
  }

  removeEvent() {
    this.node.offOwner(this);
    this.isHeld = false;
  }

  override onDestroy() {
    this.removeEvent();
  }

  /** Sends it home. What nobody sees is there at once: hidden nodes do not move. */
  back() {
    const { moving, initPos } = this;
    waysHome.get(moving)?.stop();
    if (!moving.activeInHierarchy || !moving.opacity) return moving.setPosition(initPos);
    const way = tween(moving).to(0.1, { ...initPos });
    waysHome.set(moving, way.tag(homeward).start());
  }

  private readonly onStart = (event: TouchEvent) => {
    if (!this.isDrag) return;
    this.isHeld = true;
    this.travelled = 0;
    waysHome.get(this.moving)?.stop();
    this.node.zIndex = this.zIndex;
    this.started?.(event);
    // The level may have chosen another node to move.
    waysHome.get(this.moving)?.stop();
    this.taken = this.moving.position;
    this.keep(event);
  };

  private readonly onMove = (event: TouchEvent) => {
    if (!this.isDrag) return;
    const { x, y } = event.delta;
    this.travelled += Math.hypot(x, y);
    const follows = this.travelled > threshold;
    this.moved = { x: follows ? x * this.xScale : 0, y: follows ? y * this.yScale : 0 };
    const { moving } = this;
    moving.setPosition(moving.x + this.moved.x, moving.y + this.moved.y);
    this.dragged?.(event);
    this.keep(event);
  };

  private readonly onEnd = (event: TouchEvent) => {
    const { isHeld } = this;
    this.isHeld = false;
    if (!this.isDrag) return;
    this.node.zIndex = this.homeZIndex;
    if (event.isInterrupted && isHeld) this.moving.setPosition(this.taken);
    this.ended?.(event.isInterrupted ? letGoWhereTaken(event) : event);
    if (this.isBack) this.back();
    this.keep(event);
  };

  private keep(event: TouchEvent) {
    if (this.isStopPropagation) event.stopPropagation();
  }
}

/** Nobody has dropped it: for the level it was only touched. */
function letGoWhereTaken(event: TouchEvent): TouchEvent {
  const location = event.startLocation;
  return Object.create(event, { location: { value: location }, touch: { value: { ...event.touch, location } } });
}
