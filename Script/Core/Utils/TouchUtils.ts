/*
 * Attaches ready-made touch behavior to nodes: sounds, taps, holding and dragging. What must last
 * from one event to the next, such as the starting place, lives in variables of the call that
 * added the listeners, so two nodes don't share it. Richer gestures rest on plainer ones:
 * doubleClick uses click, which uses beginTouch and endTouch. For a missing node an error is
 * logged and nothing is attached.
 */
import { engine, log, type Node, type Point, type TouchEvent, tween } from 'engine';
import { AudioManager } from '../Audio/AudioManager';
import { NodeUtils } from './NodeUtils';
import { OverTimeRecorder } from './TimeUtils';

type Maybe = Node | null | undefined;
type OnTouch = (event: TouchEvent) => void;

const none: Point = { x: 0, y: 0 };
const plus = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });
/**
 * The tolerance itself still counts as near: (0, 0) and (6, 8) are 10 apart and pass with 10.
 */
const isNear = (a: Point, b: Point, tolerance: number) => Math.hypot(a.x - b.x, a.y - b.y) <= tolerance;

/** Ready-made ways for a node to answer the finger. They end all together, by `removeAllTouch`. */
export class TouchUtils {
  /**
   * Judges the finger's way, while click judges the node's: a long slide over a node that stands
   * still is a tap only for click.
   */
  static isClick({ location, startLocation }: TouchEvent, tolerance = 8) {
    return isNear(location, startLocation, tolerance);
  }

  static removeAllTouch(node: Node) {
    // No handler is named, so listeners go by kind. touchcancel is among them because
    // endTouchWithCancel listens to it.
    for (const kind of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) node.off(kind);
  }

  // ---------------------------------------------------------------- hearing

  static beginTouch(node: Maybe, onStart: OnTouch) {
    if (!node) return log.error('TouchUtils endTouch node == null');
    node.on('touchstart', onStart);
  }

  static beginTouchS(node: Maybe, sound = 'click', onStart?: () => void) {
    TouchUtils.beginTouch(node, () => {
      AudioManager.getInstance().playSound(sound);
      onStart?.();
    });
  }

  static touchMove(node: Maybe, onMove: OnTouch) {
    if (!node) return log.error('TouchUtils followTouch node == null');
    node.on('touchmove', onMove);
  }

  static endTouch(node: Maybe, onEnd: OnTouch) {
    if (!node) return log.error('TouchUtils endTouch  node == null');
    node.on('touchend', onEnd);
  }

  static endTouchWithCancel(node: Maybe, onEnd: OnTouch) {
    if (!node) return log.error('TouchUtils endTouch node == null');
    node.on('touchend', onEnd);
    node.on('touchcancel', onEnd);
  }

  // ---------------------------------------------------------------- taps

  /** Only if the node has stayed where it was in its parent. */
  static endTouchWithoutCancel(node: Maybe, onEnd: OnTouch, tolerance = 10) {
    if (!node) return log.error('TouchUtils endTouch  node == null');
    let start = node.position;
    node.on('touchstart', () => (start = node.position));
    TouchUtils.endTouch(node, (event) => isNear(start, node.position, tolerance) && onEnd(event));
  }

  /** After a tap, others don't count for some seconds. */
  static endTouchLimitTime(node: Maybe, seconds: number, onEnd: OnTouch) {
    if (!node) return log.error('TouchUtils endTouch node == null');
    let readyAt = Number.NEGATIVE_INFINITY;
    TouchUtils.endTouch(node, (event) => {
      const left = (readyAt - engine.now()) / 1000;
      if (left > 0) return log.log('TouchUtils 时间未到 还差: ', left, ' 秒');
      // With 2 seconds, a tap at 10000 ms blocks until 12000: one at 11500 is logged with 0.5 left
      // and does not move the limit.
      readyAt = engine.now() + seconds * 1000;
      onEnd(event);
    });
  }

  /** A touch that has carried the node away is no tap. */
  static click(node: Maybe, onEnd: (isTap: boolean, event: TouchEvent) => void, tolerance = 10) {
    let start = none;
    // World positions stay comparable even if the node changes its parent during the touch.
    TouchUtils.beginTouch(node, ({ currentTarget }) => (start = NodeUtils.getWorldPos(currentTarget)));
    TouchUtils.endTouch(node, (event) => onEnd(isNear(start, NodeUtils.getWorldPos(event.currentTarget), tolerance), event));
  }

  static doubleClick(node: Maybe, onDouble: OnTouch, gap = 0.2, tolerance = 10) {
    const pause = new OverTimeRecorder(gap);
    let hasFirst = false;
    const onEnd = (isTap: boolean, event: TouchEvent) => {
      // mark has to come before hasFirst, so that every tap restarts the pause, even a first one.
      // With a gap of 0.2, taps at 0 and 0.15 s make a double; at 0 and 0.5 s the second becomes a
      // new first.
      const isSecond = isTap && !pause.mark() && hasFirst;
      // A completed pair leaves no first tap behind, so a third quick tap starts a new pair. A
      // touch that is no tap breaks a pair off.
      hasFirst = isTap && !isSecond;
      if (!isSecond) return;
      pause.clear();
      onDouble(event);
    };
    TouchUtils.click(node, onEnd, tolerance);
  }

  /** Again and again while the finger stays. Letting go stops every movement of the node. */
  static longTouchMulTrigger(node: Maybe, onRepeat: () => void, interval = 0.2, delay = 0.2) {
    if (!node) return log.error('TouchUtils endTouch  node == null');
    // The first call comes after delay, the next ones an interval apart: with the defaults at
    // about 0.2, 0.4 and 0.6 s. A touch shorter than delay calls nothing.
    node.on('touchstart', () => tween(node).delay(delay).repeatForever(tween(node).call(onRepeat).delay(interval)).start());
    TouchUtils.endTouchWithCancel(node, () => node.stopTweens());
  }

  // ---------------------------------------------------------------- carrying

  static followTouch(node: Maybe, offset = none) {
    if (!node) return log.error('TouchUtils followTouch  node == null');
    TouchUtils.touchMove(node, ({ location }) => NodeUtils.setWorldPos(node, plus(location, offset)));
  }

  static followTouchOffset(node: Maybe, offset = none, onMove?: (node: Node) => void) {
    if (!node) return log.error('TouchUtils followTouch  node == null');
    TouchUtils.touchMove(node, ({ delta }) => {
      // Adding the finger's steps keeps the distance between finger and node, where followTouch
      // brings the node to the finger.
      node.setPosition(plus(node.position, plus(delta, offset)));
      onMove?.(node);
    });
  }

  /** A finger that wanders over the layer takes the target along once it meets it. */
  static touchLayerTargetFollow(layer: Maybe, target: Maybe, offset = none, onMove?: () => void) {
    if (!layer || !target) return log.error('TouchUtils touchLayerTargetFollow  layer == null || target == null');
    TouchUtils.touchMove(layer, ({ location }) => {
      const { x, y } = plus(location, offset);
      // Measured on every move, since the target moves too. A finger that jumps beyond the box
      // between two moves loses the target until it meets it again.
      const box = NodeUtils.getBoundingBox(target);
      if (x < box.x || x > box.x + box.width || y < box.y || y > box.y + box.height) return;
      NodeUtils.setWorldPos(target, x, y);
      onMove?.();
    });
  }

  /** To where it is now. */
  static endTouchToOriginPos(node: Maybe) {
    if (!node) return log.error('TouchUtils endTouch node == null');
    // Taken once, at the call, so later touches all end at this same place.
    const home = NodeUtils.getWorldPos(node);
    node.on('touchend', () => NodeUtils.setWorldPos(node, home));
  }

  /** To where the finger found it, if the judge says so. */
  static endTouchToOriginPosWithCallback(node: Maybe, judge?: (node: Node) => boolean) {
    if (!node) return log.error('TouchUtils endTouch node == null');
    if (!judge) log.warn('TouchUtils endTouchToOriginPosWithCallback judge == null');
    let home = none;
    node.on('touchstart', () => (home = NodeUtils.getWorldPos(node)));
    // Without a judge the node goes back each time.
    node.on('touchend', () => (judge?.(node) ?? true) && NodeUtils.setWorldPos(node, home));
  }

  /** For as long as it is held. Its position is not converted. */
  static beginTouchChangeParent(node: Maybe, newParent: Node) {
    if (!node) return log.error('TouchUtils endTouch  node == null');
    // Read at the call, not at the touch: the node returns to this parent even if it was put under
    // another one since.
    const { parent } = node;
    node.on('touchstart', () => (node.parent = newParent));
    TouchUtils.endTouchWithCancel(node, () => (node.parent = parent));
  }
}
