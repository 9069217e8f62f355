import { engineReset, shownChanged } from '../clock/frame';
import type { Listener } from '../node/emitter';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { nodeServices } from '../node/notices';
import { hit, takesTouches, takesWheel, wayUp } from './hit';
import type { Finger, TouchEvent, WheelEvent } from './touch-event';
import { blocks, type TouchKind, touchKinds, type WatchedTouch, watches } from './touch-kinds';

/** A finger that is down. */
interface Held {
  readonly id: number;
  readonly startLocation: Point;
  location: Point;
  previousLocation: Point;
  readonly takers: Taker[];
}

/** A node that was hit, with all on the way up that heard the start. */
interface Taker {
  readonly target: Node;
  /** Empty once a watcher has claimed the touch. */
  reached: Reached[];
  /** Nodes that see the touch first, from the outermost in. */
  watchers: Node[];
}

interface Reached {
  readonly node: Node;
  /** Where the finger was at the last event that this node heard. */
  last: Point;
  /** Listeners that fell silent while the finger was down: they are owed an end. */
  silenced: readonly Listener[];
}

interface Flow {
  stopped: boolean;
}

class Touched implements TouchEvent {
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

  stopPropagation() {
    this.flow.stopped = true;
  }
}

/** In the order in which they came down. */
let held: Held[] = [];
let owed: { node: Node; event: Touched; listeners: readonly Listener[] }[] = [];

const between = (from: Point, to: Point): Point => ({ x: to.x - from.x, y: to.y - from.y });

export const isHeld = (finger: number) => held.some(({ id }) => id === finger);
export const heldCount = () => held.length;

export function press(id: number, at: Point) {
  const finger: Held = { id, startLocation: at, location: at, previousLocation: at, takers: [] };
  const targets = hit(at, takesTouches);
  held.push(finger);
  for (const target of targets) {
    // Whoever heard the touch before may have hidden this one.
    if (!target.activeInHierarchy || !takesTouches(target)) continue;
    const way = wayUp(target);
    const watchers = way.filter(({ emitter }) => emitter.hears(watches)).reverse();
    const alone = watchers.includes(target) && !touchKinds.some((kind) => target.emitter.hears(kind));
    const heard = new Set(finger.takers.flatMap(({ reached }) => reached.map(({ node }) => node)));
    const taker: Taker = { target, reached: [], watchers };
    finger.takers.push(taker);
    watch(finger, taker, 'touchstart');
    // Whoever claims a touch that has only begun has it alone from the start.
    if (taker.watchers !== watchers) continue;
    taker.reached = (alone ? [target] : way).filter((node) => !heard.has(node)).map((node) => ({ node, last: at, silenced: [] }));
    // Nodes beyond the one that stopped the start know nothing of this touch.
    taker.reached = taker.reached.slice(0, deliver(finger, taker, 'touchstart'));
  }
}

/** Several fingers that moved at the same time: each event knows where all of them are. */
export function move(moves: ReadonlyMap<number, Point>) {
  const moved = held.filter((finger) => {
    const to = moves.get(finger.id);
    return to !== undefined && (to.x !== finger.location.x || to.y !== finger.location.y);
  });
  for (const finger of moved) {
    finger.previousLocation = finger.location;
    finger.location = moves.get(finger.id)!;
  }
  for (const finger of moved) {
    for (const taker of finger.takers) {
      watch(finger, taker, 'touchmove');
      deliver(finger, taker, 'touchmove');
    }
  }
}

/** Interrupted touches end as cancelled wherever the finger is. */
export function lift(id: number, at?: Point, interrupted = false) {
  const finger = held.find((other) => other.id === id);
  if (!finger) return;
  finger.previousLocation = finger.location;
  finger.location = at ?? finger.location;
  for (const taker of finger.takers) {
    // The first on the way that is still there decides where the finger should have lifted.
    const judge = taker.reached.find(({ node }) => node.activeInHierarchy)?.node;
    const kind = !interrupted && judge?.contains(finger.location) ? 'touchend' : 'touchcancel';
    watch(finger, taker, kind);
    deliver(finger, taker, kind);
  }
  held = held.filter((other) => other !== finger);
}

export function turnWheel(location: Point, scrollY: number) {
  for (const target of hit(location, takesWheel)) {
    const flow: Flow = { stopped: false };
    for (const currentTarget of wayUp(target)) {
      const event: WheelEvent = {
        type: 'wheel',
        location,
        scrollY,
        target,
        currentTarget,
        stopPropagation: () => {
          flow.stopped = true;
        },
      };
      currentTarget.emit('wheel', event);
      if (flow.stopped) break;
    }
  }
}

/** Answers with how many nodes of the way heard of it. Who is hidden hears nothing but a cancel at the end. */
function deliver(finger: Held, taker: Taker, kind: TouchKind): number {
  const flow: Flow = { stopped: false };
  const ends = kind === 'touchend' || kind === 'touchcancel';
  // Fixed now: what a handler hides or destroys, others on the way still hear of.
  const way = taker.reached.map((reached) => ({ reached, shown: reached.node.activeInHierarchy }));
  let count = 0;
  for (const { reached, shown } of way) {
    count++;
    if (!reached.node.isValid || !(shown || ends)) continue;
    const type = shown ? kind : 'touchcancel';
    const event = eventFor(finger, taker, reached, type, flow);
    if (ends && reached.silenced.length > 0) owed.push({ node: reached.node, event, listeners: reached.silenced });
    reached.node.emit(type, event);
    if (flow.stopped) break;
  }
  return count;
}

function eventFor(finger: Held, taker: Taker, { node }: Reached, type: TouchKind, flow: Flow) {
  const touches: Finger[] = [];
  let touch: Finger | undefined;
  for (const other of held) {
    const reached = other.takers.flatMap((taker) => taker.reached).find((reached) => reached.node === node);
    if (!reached) continue;
    const { id, location, startLocation, previousLocation } = other;
    const seen: Finger = { id, location, startLocation, previousLocation, delta: between(reached.last, location) };
    reached.last = location;
    touches.push(seen);
    if (other === finger) touch = seen;
  }
  return new Touched(type, taker.target, node, touch!, touches, between(finger.previousLocation, finger.location), flow);
}

function watch(finger: Held, taker: Taker, type: TouchKind) {
  for (const node of taker.watchers) {
    // One before may have claimed it.
    if (!taker.watchers.includes(node)) continue;
    const event: WatchedTouch = {
      type,
      finger: finger.id,
      location: finger.location,
      previousLocation: finger.previousLocation,
      claim: () => claim(finger, taker, node),
    };
    node.emit(watches, event);
  }
}

function claim(finger: Held, taker: Taker, by: Node) {
  taker.watchers = taker.watchers.filter((node) => node !== by);
  watch(finger, taker, 'touchcancel');
  deliver(finger, taker, 'touchcancel');
  taker.watchers = [by];
  taker.reached = [];
}

const paused = [...touchKinds, 'wheel', blocks, watches];

function eachBelow(top: Node, visit: (node: Node) => void) {
  visit(top);
  top.walk(visit);
}

function pauseInput(top: Node) {
  eachBelow(top, (node) => {
    const silenced: Listener[] = [];
    for (const kind of paused) {
      for (const listener of node.emitter.listeners(kind)) {
        if (!listener.silent && kind === 'touchcancel') silenced.push(listener);
        listener.silent = true;
      }
    }
    if (silenced.length === 0) return;
    for (const reached of reachedAt(node)) reached.silenced = [...reached.silenced, ...silenced];
  });
}

function resumeInput(top: Node) {
  eachBelow(top, (node) => {
    for (const kind of paused) wake(node, kind);
    for (const reached of reachedAt(node)) reached.silenced = [];
  });
  const due = owed.filter(({ node }) => node === top || node.isDescendantOf(top));
  owed = owed.filter((debt) => !due.includes(debt));
  for (const { node, event, listeners } of due) for (const listener of listeners) node.emitter.call(listener, [event]);
}

/** What was bound a second time during the pause is not called twice from now on. */
function wake(node: Node, kind: string) {
  const listeners = node.emitter.listeners(kind);
  const again = listeners.filter(
    (old) => old.silent && listeners.some((other) => !other.silent && other.call === old.call && other.owner === old.owner),
  );
  if (again.length > 0) node.emitter.remove((listener) => again.includes(listener), kind);
  for (const listener of node.emitter.listeners(kind)) listener.silent = false;
}

const reachedAt = (node: Node) =>
  held.flatMap((finger) => finger.takers.flatMap((taker) => taker.reached.filter((reached) => reached.node === node)));

Object.assign(nodeServices, { pauseInput, resumeInput });

engineReset.read(() => {
  held = [];
  owed = [];
});
/** Nobody can tell where the fingers are while the player is away. */
shownChanged.read((shown) => {
  if (!shown) for (const { id } of [...held]) lift(id, undefined, true);
});
