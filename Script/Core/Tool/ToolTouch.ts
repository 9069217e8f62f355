import { type Finger, type Ground, log, type Node, type Point, type Size, type TouchEvent, type WheelEvent } from 'engine';
import { isSlip, slip } from '../UI/Base/tap';
import { MathUtils } from '../Utils/MathUtils';
import { NodeUtils } from '../Utils/NodeUtils';
import { beyond, type Way } from './beyond';

const kinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'wheel'];
/** How much of the fingers' way goes into a zoom, and into a pan. */
const _coefficient = 0.25;
const _coefficient2 = 0.7;
const notch = 0.05;
const wheelMost = 2;

type Reach = ReturnType<typeof beyond>;
type OnTouch = (location: Point) => void;

/** What the picture's node tells its own listeners, with the touch event: a finger has left that has not moved the picture. */
export const lifted = 'lifted';

/**
 * Lets a picture be panned and zoomed over its parent, which it always covers, and tells of touches and taps on it. Where all
 * there is to do lies in view, it stays under a drag that misses.
 */
export class ToolTouch implements Ground {
  readonly letsRest = true;
  touchStartEvent: OnTouch | undefined;
  touchEndEvent: OnTouch | undefined;
  /** How far the picture has been panned since the last finger came down. */
  private panned: Point = { x: 0, y: 0 };
  /** Touches that have moved the picture, each by the start that all its events share. */
  private readonly movers = new WeakSet<Point>();
  /** Something on the picture has used this finger, for a swipe: what is left of its way pans nothing. */
  private isUsed = false;
  private covered: Size | undefined;
  /** Where this finger may pan to. */
  private reach: Reach | undefined;
  /** Where fingers may pan to since the picture was last moved by others, and where they left it. */
  private known: { reach: Reach; at: Point; scale: number } | undefined;

  constructor(
    private readonly _touchNode: Node,
    public isScale = false,
    public isMove = false,
    public scaleMax = 2,
    public scaleMin = 0.5,
  ) {}

  /** Takes the place of every touch listener the node had, whoever set it. */
  initTouch() {
    for (const kind of kinds) this._touchNode.off(kind);
    this._touchNode.on('touchstart', this.onTouchStart, this);
    this._touchNode.on('touchmove', this.onTouchMove, this);
    this._touchNode.on('touchend', this.onTouchEnd, this);
    this._touchNode.on('touchcancel', this.onTouchEnd, this);
    this._touchNode.on('wheel', this.onMouseWheel, this);
  }

  /** A picture that pans or zooms fills its frame, whatever the screen's shape and whatever scale a script gave it. */
  cover() {
    const node = this._touchNode;
    if (!node.parent || !(this.isMove || (this.isScale && this.scaleMin < this.scaleMax))) return;
    const { width, height } = node.parent;
    const isResized = width !== this.covered?.width || height !== this.covered.height;
    const least = this.coverScale();
    if (!isResized && node.scale >= least) return;
    this.covered = { width, height };
    if (node.scale < least) node.scale = least;
    NodeUtils.checkChildPos(node);
  }

  /** The smallest scale that leaves no gap. A painted "place" may reach beyond the box that is panned. */
  private coverScale(): number {
    const node = this._touchNode;
    const { width, height } = node.parent ?? node;
    const place = node.child('place')?.boundingBox();
    const across = place ? 2 * Math.min(-place.x, place.x + place.width) : 0;
    const upright = place ? 2 * Math.min(-place.y, place.y + place.height) : 0;
    return Math.max(width / Math.max(node.width, across), height / Math.max(node.height, upright));
  }

  private readonly onTouchStart = ({ location, touches }: TouchEvent) => {
    this.panned = { x: 0, y: 0 };
    this.reach = undefined;
    if (touches.length === 1) this.isUsed = false;
    this.touchStartEvent?.(location);
  };

  private readonly onTouchMove = ({ touch, touches, delta }: TouchEvent) => {
    // It has come further since it was last heard here than by this move alone.
    if (touches.length === 1 && (touch.delta.x !== delta.x || touch.delta.y !== delta.y)) this.isUsed = true;
    if (!this.isMove || this.isUsed) return;
    if (touches.length > 1 && this.isScale) this.pinch(touches[0], touches[1]);
    // Where nothing can be zoomed, a thumb that rests on the picture holds it for nobody.
    else if (touch.id === touches.at(-1)?.id) this.pan(touch, delta);
    NodeUtils.checkChildPos(this._touchNode);
  };

  private readonly onTouchEnd = (event: TouchEvent) => {
    const { touch, startLocation, isInterrupted } = event;
    this.setRestrictPos(0, 0);
    if (isInterrupted || this.hasMoved(touch)) return;
    this._touchNode.emit(lifted, event);
    // What lay under the finger when it came down is meant, though a thumb rolls and takes the picture along a little.
    if (isSlip(event)) this.touchEndEvent?.({ x: startLocation.x + this.panned.x, y: startLocation.y + this.panned.y });
  };

  private readonly onMouseWheel = ({ scrollY }: WheelEvent) => {
    log.log('onMouseWheel =========>>>>>>>>');
    const node = this._touchNode;
    if (!scrollY || !this.isScale || !node.parent) return;
    const before = node.scale;
    const fit = node.parent.width / node.width;
    this.zoomTo(MathUtils.clamp(fit, wheelMost, before + (scrollY > 0 ? notch : -notch)));
    const change = node.scale - before;
    node.setPosition(node.x * (1 + change), node.y * (1 + change));
    NodeUtils.checkChildPos(node);
  };

  /** Moves the picture by so much, as far as its frame allows. */
  setRestrictPos(dx: number, dy: number) {
    const reach = this.slack();
    this._touchNode.setPosition(
      MathUtils.clamp(-reach.x, reach.x, this._touchNode.x + dx),
      MathUtils.clamp(-reach.y, reach.y, this._touchNode.y + dy),
    );
  }

  private pan({ startLocation }: Finger, { x, y }: Point) {
    const node = this._touchNode;
    const before = node.position;
    this.reach ??= this.seeAll();
    const on = ({ least, most }: Way, from: number, by: number) => MathUtils.clamp(least, most, from + by * _coefficient2) - from;
    this.setRestrictPos(on(this.reach.x, node.x, x), on(this.reach.y, node.y, y));
    this.known = { reach: this.reach, at: node.position, scale: node.scale };
    this.panned = { x: this.panned.x + node.x - before.x, y: this.panned.y + node.y - before.y };
    if (Math.hypot(this.panned.x, this.panned.y) > slip * _coefficient2) this.movers.add(startLocation);
  }

  /** Along the axis on which the fingers lie further apart. */
  private pinch(a: Finger, b: Finger) {
    const node = this._touchNode;
    if (!node.parent) return;
    this.reach = undefined;
    // One of them may stand still.
    if (!isSlip(a) || !isSlip(b)) for (const { startLocation } of [a, b]) this.movers.add(startLocation);
    const [from, to] = [node.parent.toLocal(b.location), node.parent.toLocal(a.location)];
    const apart = { x: to.x - from.x, y: to.y - from.y };
    const axis = Math.abs(apart.x) > Math.abs(apart.y) ? 'x' : 'y';
    if (!apart[axis]) return;
    const change = a.delta[axis] - b.delta[axis];
    this.zoomTo(((apart[axis] + change * _coefficient) / apart[axis]) * node.scale);
  }

  private zoomTo(scale: number) {
    this._touchNode.scale = Math.max(this.coverScale(), MathUtils.clamp(this.scaleMin, this.scaleMax, scale));
  }

  /** Whether this finger has panned or zoomed by more than a thumb slips while it taps. */
  hasMoved({ startLocation }: Finger): boolean {
    return this.movers.has(startLocation);
  }

  /** Whether a finger moves the picture at its present size. */
  canPan(): boolean {
    const { x, y } = this.room();
    return [x, y].some(({ least, most }) => most - least >= 1);
  }

  /** How far there is something to pan to. */
  room(): Reach {
    const { x, y } = this._touchNode;
    const reach = this.isMove ? this.seeAll() : undefined;
    const from = (way: Way | undefined, at: number) => ({ least: (way?.least ?? at) - at, most: (way?.most ?? at) - at });
    return { x: from(reach?.x, x), y: from(reach?.y, y) };
  }

  /**
   * The places of the picture between which all that it holds comes into view. They stay open when there is nothing left to do
   * there, until somebody else moves the picture.
   */
  private seeAll(): Reach {
    const { x, y, scale } = this._touchNode;
    const { known } = this;
    const isAsLeft = known && x === known.at.x && y === known.at.y && scale === known.scale;
    const slack = this.slack();
    const ways = beyond(this._touchNode);
    const within = ({ least, most }: Way, at: number, slack: number, before = { least: at, most: at }) => ({
      least: Math.min(before.least, Math.max(-slack, at + least)),
      most: Math.max(before.most, Math.min(slack, at + most)),
    });
    return {
      x: within(ways.x, x, slack.x, isAsLeft ? known.reach.x : undefined),
      y: within(ways.y, y, slack.y, isAsLeft ? known.reach.y : undefined),
    };
  }

  /** How far the middle may leave the parent's middle: a large picture leaves no gap, a small one stays inside. */
  private slack(): Point {
    const node = this._touchNode;
    const { width, height } = node.parent ?? node;
    return { x: Math.abs(node.width * node.scaleX - width) / 2, y: Math.abs(node.height * node.scaleY - height) / 2 };
  }
}
