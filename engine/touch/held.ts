import { engineReset } from '../clock/frame';
import type { Listener } from '../node/emitter';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import type { Finger, TouchEvent } from './touch-event';
import type { TouchKind } from './touch-kinds';

/** A finger that is down. */
export interface Held {
  readonly id: number;
  readonly startLocation: Point;
  location: Point;
  previousLocation: Point;
  readonly takers: Taker[];
  /** Another finger has hold of something: this one can only zoom with it, until it lifts. */
  isGuest: boolean;
}

/** A node that was hit, with all on the way up that heard the start. */
export interface Taker {
  readonly target: Node;
  /** Empty once a watcher has claimed the touch. */
  reached: Reached[];
  /** Nodes that see the touch first, from the outermost in. */
  watchers: Node[];
  claimedBy?: Node;
}

export interface Reached {
  readonly node: Node;
  /** Where the finger was at the last event that this node heard. */
  last: Point;
  /** Listeners that fell silent while the finger was down: they are owed an end. */
  silenced: readonly Listener[];
}

/** In the order in which they came down. */
export const fingers = { down: [] as Held[] };
engineReset.read(() => {
  fingers.down = [];
});

export const findFinger = (id: number) => fingers.down.find((finger) => finger.id === id);

/** Every finger's touch on a node. */
export const reachedAt = (node: Node) =>
  fingers.down.flatMap((finger) => finger.takers.flatMap((taker) => taker.reached.filter((reached) => reached.node === node)));

/** Whether an event still goes up. */
export interface Flow {
  stopped: boolean;
  readonly isInterrupted?: boolean;
}

export class Touched implements TouchEvent {
  constructor(
    readonly type: TouchKind,
    readonly target: Node,
    readonly currentTarget: Node,
    readonly touch: Finger,
    readonly touches: readonly Finger[],
    readonly delta: Point,
    private readonly flow: Flow,
  ) {}

  get location() {
    return this.touch.location;
  }

  get startLocation() {
    return this.touch.startLocation;
  }

  get previousLocation() {
    return this.touch.previousLocation;
  }

  get isInterrupted() {
    return this.flow.isInterrupted === true;
  }

  stopPropagation() {
    this.flow.stopped = true;
  }
}

const between = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });

/** The event as one node hears it: with all fingers on that node, and what each has moved since the last event there. */
export function eventFor(finger: Held, target: Node, node: Node, type: TouchKind, flow: Flow): Touched {
  const touches: Finger[] = [];
  let touch: Finger | undefined;
  for (const other of fingers.down) {
    const reached = other.takers.flatMap((taker) => taker.reached).find((reached) => reached.node === node);
    if (!reached) continue;
    const { id, location, startLocation, previousLocation } = other;
    const seen: Finger = { id, location, startLocation, previousLocation, delta: between(reached.last, location) };
    reached.last = location;
    touches.push(seen);
    if (other === finger) touch = seen;
  }
  return new Touched(type, target, node, touch!, touches, between(finger.previousLocation, finger.location), flow);
}
