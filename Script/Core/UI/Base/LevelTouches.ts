import { MovingDir } from 'Script/Core/Tool/MovingDir';
import { engine, type Finger, Label, log, Node, type Point, Sprite, type TouchEvent } from 'engine';
import { NodeUtils } from '../../Utils/NodeUtils';
import { TimeUtils } from '../../Utils/TimeUtils';
import { BaseResRequester } from './BaseResRequester';
import { DeafAtFirst } from './DeafAtFirst';
import { clickSound, isSlip, onLift, onTap, slip } from './tap';

/** Levels speak of nodes by name. */
export type Named = Node | string;

/** Seconds after a first tap, in which one looks at what it has done, and taps again. */
const doubleTap = 3;
/** Seconds in which one sees how a thing gives way. */
const lesson = 0.4;

/** Taps, long presses and swipes on nodes. A node has one of them at a time: the last binding wins. */
export abstract class LevelTouches extends BaseResRequester {
  /** Touches that were the swipe that was wanted, each by the start that all its events share. */
  protected readonly swiped = new WeakSet<Point>();
  /** What may cost the level, by name. It takes only its own gesture, and has to be carried further. */
  traps: readonly string[] = [];

  isTrap({ name }: Node): boolean {
    return this.traps.includes(name);
  }

  findNode(named: Named): Node | null {
    return named instanceof Node ? named : NodeUtils.seekC(this.node, named);
  }

  /** A tap, again and again, when the finger stays for more than `minPress` seconds. */
  onClick(named: Named, callback: (event: TouchEvent) => void, playClick = true, minPress = 0) {
    const node = this.unbound(named, 'onClick');
    if (node) onTap(node, callback, minPress, playClick, (_, lifted) => this.onLift(node, lifted));
  }

  /**
   * One tap. One that comes within `minDelay` seconds was meant for something else and does not count. Who drags a thing
   * that can only be tapped means the same.
   */
  onceClick(named: Named, callback: (event: TouchEvent) => void, playClick = true, minDelay = 0.1) {
    const node = this.unbound(named, 'onceClick');
    if (!node) return;
    // Not the device's clock, which can be set back.
    const bound = TimeUtils.getTotalTimeSec();
    const lifted = (event: TouchEvent) => {
      if (TimeUtils.getTotalTimeSec() - bound < minDelay) return;
      node.offOwner(node);
      if (playClick) clickSound();
      callback(event);
    };
    this.onLiftOrPull(node, lifted);
  }

  /** A tap or a pull, again and again: for what is only tapped, but stands among things that are dragged. */
  onTapOrPull(named: Named, callback: (event: TouchEvent) => void, playClick = true) {
    const node = this.unbound(named, 'onTapOrPull');
    if (!node) return;
    this.onLiftOrPull(node, (event) => {
      if (playClick) clickSound();
      callback(event);
    });
  }

  /** One of several, by a tap, or by taking it to whom it is for. Let go anywhere else, it was only played with. */
  protected onChoice(choices: readonly Node[], chosen: (index: number) => void, taker?: Named) {
    const person = taker ? this.findNode(taker) : null;
    const isGiven = ({ location }: TouchEvent) => person?.contains(location) && !choices.some((choice) => isBeside(choice, location));
    const lifted = (i: number, event: TouchEvent) => {
      if (event.type !== 'touchend' && !isSlip(event) && !isGiven(event)) return this.fallsShort(choices[i], event);
      clickSound();
      chosen(i);
    };
    for (const [i, node] of choices.entries()) this.onTapOrPull(node, (event) => lifted(i, event), false);
  }

  /**
   * For what comes up while thumbs are at work, and can't be taken back: whenever it is shown, touches go through it at first.
   * What is bound to it before it is shown hears of them later.
   */
  deafAtFirst(named: Named, isToBeRead = false) {
    const node = this.findNode(named);
    if (!node) return log.error('deafAtFirst node == null', named);
    Object.assign(node.getComponent(DeafAtFirst) ?? node.addComponent(DeafAtFirst), { isToBeRead });
  }

  /** Whether a finger that drags the background moves it. */
  protected isPanned(): boolean {
    return false;
  }

  /** Whether this finger has moved the background. What it began on went along, and lies under it still: it is no tap. */
  protected hasPanned(_finger: Finger): boolean {
    return false;
  }

  /** It was a first tap where two are wanted; or, where it is a swipe in this direction, another one, a short one or none. */
  protected fallsShort(_area: Node, _event: TouchEvent, _direction?: MovingDir) {}

  private onLift(node: Node, lifted: (event: TouchEvent) => void, counts?: (event: TouchEvent) => boolean) {
    const heard = (event: TouchEvent) => {
      const isButton = hasWords(node);
      // A finger that slides off a button has thought better of it.
      if (this.hasPanned(event.touch) || (isButton && event.type === 'touchcancel')) return;
      if (!isButton && this.isTrap(node) && !isSlip(event)) this.fallsShort(node, event);
      else lifted(event);
    };
    onLift(node, heard, counts);
  }

  private onLiftOrPull(node: Node, lifted: (event: TouchEvent) => void) {
    this.onLift(node, lifted, (event) => isSlip(event) || this.isPull(node, event));
  }

  /** Nothing but this thing can have been meant by the drag: neither the background nor what else is moved there. */
  private isPull(node: Node, { startLocation }: TouchEvent): boolean {
    if (this.isPanned() || node.hasListener('touchmove')) return false;
    let isPull = true;
    this.node.walk((other) => {
      const isMeant = this.isMovable(other) && other.activeInHierarchy && other.contains(startLocation);
      if (isMeant && !node.isDescendantOf(other)) isPull = false;
    });
    return isPull;
  }

  protected isMovable(node: Node): boolean {
    return node.hasListener('touchmove');
  }

  /** One long press. */
  onTouch(named: Named, callback: () => void, hold = 1) {
    const node = this.unbound(named, 'onTouch');
    if (!node) return;
    let finger: Finger;
    const held = () => {
      if (this.hasPanned(finger)) return;
      node.offOwner(node);
      callback();
    };
    const lifted = () => this.unschedule(held);
    const pressed = ({ touch }: TouchEvent) => {
      finger = touch;
      this.scheduleOnce(held, hold);
    };
    node.on('touchstart', pressed, node);
    node.on('touchend', lifted, node);
    node.on('touchcancel', lifted, node);
  }

  /**
   * A swipe; with `offAfter` only one. Any other touch shows which way the thing opens. Who then pulls at it means it, whichever
   * way the finger goes.
   */
  onSlide(named: Named, direction: MovingDir, callback: (event: TouchEvent) => void, distance = 50, offAfter = true) {
    const node = this.unbound(named, 'onSlide');
    if (!node) return;
    let start: Point = { x: 0, y: 0 };
    let shown = Number.POSITIVE_INFINITY;
    const swipe = (event: TouchEvent) => {
      this.swiped.add(event.startLocation);
      if (offAfter) node.offOwner(node);
      callback(event);
    };
    const lifted = (event: TouchEvent) => {
      if (event.isInterrupted || this.swiped.has(event.startLocation)) return;
      if (this.isTrap(node)) return this.fallsShort(node, event);
      if (!isSlip(event) && engine.time - shown >= lesson) return swipe(event);
      shown = Math.min(shown, engine.time);
      this.fallsShort(node, event, direction);
    };
    const moved = (event: TouchEvent) => {
      event.stopPropagation();
      const way = { x: event.location.x - start.x, y: event.location.y - start.y };
      if (reaches(way, direction, distance) && !(this.isTrap(node) && strays(way, direction))) swipe(event);
    };
    node.on('touchstart', ({ location }) => (start = location), node);
    node.on('touchmove', moved, node);
    node.on('touchend', lifted, node);
    node.on('touchcancel', lifted, node);
  }

  /** Two taps, once. A slow finger may take its time over each; who drags the thing means the same. */
  onDoubleClick(named: Named, callback: (event: TouchEvent) => void) {
    const node = this.unbound(named, 'onDoubleClick');
    if (!node) return;
    let tapped = Number.NEGATIVE_INFINITY;
    let isSecond = false;
    const pressed = () => {
      isSecond = engine.time - tapped <= doubleTap;
    };
    const lifted = (event: TouchEvent) => {
      if (isSecond || (!isSlip(event) && this.isPull(node, event))) {
        node.offOwner(node);
        return callback(event);
      }
      tapped = engine.time;
      this.fallsShort(node, event);
    };
    node.on('touchstart', pressed, node);
    this.onLiftOrPull(node, lifted);
  }

  /** Ends whatever was bound here before; listeners of drag tools and others stay. */
  private unbound(named: Named, operation: string): Node | null {
    const node = named && this.findNode(named);
    if (!node) {
      log.error(`${operation} node == null`, typeof named === 'string' ? named : '');
      return null;
    }
    node.offOwner(node);
    return node;
  }
}

/** It is a button, and what it does is written on it. */
const hasWords = (node: Node) => !!node.getComponent(Sprite)?.sliced && node.children.some((child) => child.getComponent(Label)?.text);

/** Over it, or so near that the finger may have slid off it. */
function isBeside(node: Node, point: Point): boolean {
  const { x, y } = node.toLocal(point);
  return Math.abs(x) <= node.width / 2 + 2 * slip && Math.abs(y) <= node.height / 2 + 2 * slip;
}

/** More across than along. */
function strays({ x, y }: Point, direction: MovingDir): boolean {
  const isLevel = [MovingDir.LEFT, MovingDir.RIGHT, MovingDir.HORIZONTAL].includes(direction);
  return direction !== MovingDir.ALL && Math.abs(x) > Math.abs(y) !== isLevel;
}

function reaches({ x, y }: Point, direction: MovingDir, distance: number): boolean {
  const across = Math.abs(x) >= distance;
  const upright = Math.abs(y) >= distance;
  switch (direction) {
    case MovingDir.LEFT:
      return x <= -distance;
    case MovingDir.RIGHT:
      return x >= distance;
    case MovingDir.TOP:
      return y >= distance;
    case MovingDir.DOWN:
      return y <= -distance;
    case MovingDir.HORIZONTAL:
      return across;
    case MovingDir.VERTICAL:
      return upright;
    default:
      return across || upright;
  }
}
