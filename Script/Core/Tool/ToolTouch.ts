import { type Finger, log, type Node, type Point, type TouchEvent, type WheelEvent } from 'engine';
import { MathUtils } from '../Utils/MathUtils';
import { NodeUtils } from '../Utils/NodeUtils';

const kinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'wheel'];
/** A finger that has moved less has tapped. */
const tapReach = 5;
const pinchShare = 0.25;
const panShare = 0.7;
const notch = 0.05;
const wheelMost = 2;

type OnTouch = (location: Point) => void;

/** Lets a picture be panned and zoomed over its parent, which it always covers, and tells of touches and taps on it. */
export class ToolTouch {
  touchStartEvent: OnTouch | undefined;
  touchEndEvent: OnTouch | undefined;
  private start: Point | undefined;
  /** A finger that stood still while the other one zoomed has not tapped. */
  private hasPinched = false;

  constructor(
    private readonly node: Node,
    public isScale = false,
    public isMove = false,
    public scaleMax = 2,
    public scaleMin = 0.5,
  ) {}

  /** Takes the place of every touch listener the node had, whoever set it. */
  initTouch() {
    for (const kind of kinds) this.node.off(kind);
    this.node.on('touchstart', this.onTouchStart, this);
    this.node.on('touchmove', this.onTouchMove, this);
    this.node.on('touchend', this.onTouchEnd, this);
    this.node.on('touchcancel', this.onTouchEnd, this);
    this.node.on('wheel', this.onMouseWheel, this);
  }

  private readonly onTouchStart = ({ location, touches }: TouchEvent) => {
    this.start = location;
    if (touches.length === 1) this.hasPinched = false;
    this.touchStartEvent?.(location);
  };

  private readonly onTouchMove = ({ touches, delta }: TouchEvent) => {
    if (!this.isMove) return;
    if (touches.length === 1) this.pan(delta);
    else if (this.isScale) this.pinch(touches[0], touches[1]);
    NodeUtils.checkChildPos(this.node);
  };

  private readonly onTouchEnd = ({ location }: TouchEvent) => {
    const reach = this.slack();
    this.node.setPosition(MathUtils.clamp(-reach.x, reach.x, this.node.x), MathUtils.clamp(-reach.y, reach.y, this.node.y));
    const { start, hasPinched } = this;
    if (hasPinched) return;
    if (!start || Math.hypot(location.x - start.x, location.y - start.y) < tapReach) this.touchEndEvent?.(location);
  };

  private readonly onMouseWheel = ({ scrollY }: WheelEvent) => {
    log.log('onMouseWheel =========>>>>>>>>');
    const { node } = this;
    if (!this.isScale || !node.parent) return;
    const before = node.scale;
    const fit = node.parent.width / node.width;
    this.zoomTo(MathUtils.clamp(fit, wheelMost, before + (scrollY > 0 ? notch : -notch)));
    const change = node.scale - before;
    node.setPosition(node.x * (1 + change), node.y * (1 + change));
    NodeUtils.checkChildPos(node);
  };

  private pan({ x, y }: Point) {
    const reach = this.slack();
    this.node.setPosition(
      MathUtils.clamp(-reach.x, reach.x, this.node.x + x * panShare),
      MathUtils.clamp(-reach.y, reach.y, this.node.y + y * panShare),
    );
  }

  /** Along the axis on which the fingers lie further apart. */
  private pinch(a: Finger, b: Finger) {
    const { node } = this;
    if (!node.parent) return;
    this.hasPinched = true;
    const [from, to] = [node.parent.toLocal(b.location), node.parent.toLocal(a.location)];
    const apart = { x: to.x - from.x, y: to.y - from.y };
    const axis = Math.abs(apart.x) > Math.abs(apart.y) ? 'x' : 'y';
    if (!apart[axis]) return;
    const change = a.delta[axis] - b.delta[axis];
    this.zoomTo(((apart[axis] + change * pinchShare) / apart[axis]) * node.scale);
  }

  private zoomTo(scale: number) {
    this.node.scale = MathUtils.clamp(this.scaleMin, this.scaleMax, scale);
  }

  /** How far the middle may leave the parent's middle: a large picture leaves no gap, a small one stays inside. */
  private slack(): Point {
    const { node } = this;
    const { width, height } = node.parent ?? node;
    return { x: Math.abs(node.width * node.scaleX - width) / 2, y: Math.abs(node.height * node.scaleY - height) / 2 };
  }
}
