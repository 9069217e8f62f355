import { shownChanged } from '../clock/frame';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { eventFor, type Flow, findFinger, fingers, type Held, type Reached, type Taker } from './held';
import { hit, takesTouches, takesWheel, wayUp } from './hit';
import { holds, shares } from './one-hand';
import { delivering, owe } from './pause';
import type { WheelEvent } from './touch-event';
import { type TouchKind, touchKinds, type WatchedTouch, watches } from './touch-kinds';

export function press(id: number, at: Point) {
  const holder = fingers.down.find(holds);
  const finger: Held = { id, startLocation: at, location: at, previousLocation: at, takers: [], isGuest: !!holder };
  const targets = hit(at, takesTouches);
  fingers.down.push(finger);
  delivering(() => {
    for (const target of targets) {
      // Whoever heard the touch before may have hidden the next one.
      if (!target.activeInHierarchy || !takesTouches(target)) continue;
      if (holder) join(finger, target, holder);
      else begin(finger, target);
    }
    if (!holder && holds(finger)) othersGiveWay(finger);
  });
}

/** This finger has taken hold of something. */
function othersGiveWay(holder: Held) {
  for (const finger of fingers.down) {
    if (finger === holder) continue;
    finger.isGuest = true;
    for (const taker of finger.takers) {
      watch(finger, taker, 'touchcancel');
      taker.watchers = [];
      const kept = taker.reached.filter(({ node }) => shares(holder, node));
      deliver(finger, { ...taker, reached: taker.reached.filter((reached) => !kept.includes(reached)) }, 'touchcancel', true);
      taker.reached = kept;
    }
  }
}

/** All that is left for it is to zoom with the finger that holds something. */
function join(finger: Held, target: Node, holder: Held) {
  const way = wayUp(target).filter((node) => shares(holder, node));
  if (way.length === 0) return;
  const taker: Taker = { target: way[0], reached: unheard(finger, way), watchers: [] };
  finger.takers.push(taker);
  deliver(finger, taker, 'touchstart');
}

function begin(finger: Held, target: Node) {
  const way = wayUp(target);
  const watchers = way.filter(({ emitter }) => emitter.hears(watches)).reverse();
  const onlyWatches = watchers.includes(target) && !touchKinds.some((kind) => target.emitter.hears(kind));
  const taker: Taker = { target, reached: [], watchers };
  finger.takers.push(taker);
  watch(finger, taker, 'touchstart');
  // Whoever claims a touch that has only begun has it alone from the start.
  if (taker.watchers !== watchers) return;
  taker.reached = unheard(finger, onlyWatches ? [target] : way);
  // Nodes beyond the one that stopped the start know nothing of this touch.
  taker.reached = taker.reached.slice(0, deliver(finger, taker, 'touchstart'));
}

function unheard(finger: Held, way: readonly Node[]): Reached[] {
  const heard = new Set(finger.takers.flatMap(({ reached }) => reached.map(({ node }) => node)));
  return way.filter((node) => !heard.has(node)).map((node) => ({ node, last: finger.location, silenced: [] }));
}

/** Several fingers that moved at the same time: each event knows where all of them are. */
export function move(moves: ReadonlyMap<number, Point>) {
  const moved = fingers.down.filter((finger) => {
    const to = moves.get(finger.id);
    return to !== undefined && (to.x !== finger.location.x || to.y !== finger.location.y);
  });
  for (const finger of moved) {
    finger.previousLocation = finger.location;
    finger.location = moves.get(finger.id)!;
  }
  for (const finger of moved) {
    delivering(() => {
      for (const taker of finger.takers) {
        watch(finger, taker, 'touchmove');
        deliver(finger, taker, 'touchmove');
      }
    });
  }
}

/** Interrupted touches end as cancelled wherever the finger is. */
export function lift(id: number, at?: Point, interrupted = false) {
  const finger = findFinger(id);
  if (!finger) return;
  finger.previousLocation = finger.location;
  finger.location = at ?? finger.location;
  const isInterrupted = interrupted || finger.isGuest;
  delivering(() => {
    for (const taker of finger.takers) {
      // The first on the way that is still there decides where the finger should have lifted.
      const judge = taker.reached.find(({ node }) => node.activeInHierarchy)?.node;
      const kind = !isInterrupted && judge?.contains(finger.location) ? 'touchend' : 'touchcancel';
      watch(finger, taker, kind);
      deliver(finger, taker, kind, isInterrupted);
    }
    fingers.down = fingers.down.filter((other) => other !== finger);
  });
}

/** Nobody can tell where the fingers are while the player is away. */
shownChanged.read((shown) => {
  if (!shown) for (const { id } of [...fingers.down]) lift(id, undefined, true);
});

export function turnWheel(location: Point, scrollY: number, scrollX: number) {
  for (const target of hit(location, takesWheel)) {
    const flow: Flow = { stopped: false };
    const stopPropagation = () => {
      flow.stopped = true;
    };
    for (const currentTarget of wayUp(target)) {
      const event: WheelEvent = { type: 'wheel', location, scrollX, scrollY, target, currentTarget, stopPropagation };
      currentTarget.emit('wheel', event);
      if (flow.stopped) break;
    }
  }
}

/** Answers with how many nodes of the way heard of it. Who is hidden hears nothing but a cancel at the end. */
function deliver(finger: Held, taker: Taker, kind: TouchKind, isInterrupted = false): number {
  const flow: Flow = { stopped: false, isInterrupted };
  const ends = kind === 'touchend' || kind === 'touchcancel';
  // Fixed now: what a handler hides or destroys, others on the way still hear of.
  const way = taker.reached.map((reached) => ({ ...reached, shown: reached.node.activeInHierarchy }));
  let count = 0;
  for (const { node, shown, silenced } of way) {
    count++;
    if (!node.isValid || !(shown || ends)) continue;
    const type = shown ? kind : 'touchcancel';
    const event = eventFor(finger, taker.target, node, type, flow);
    if (ends) owe(node, event, silenced);
    node.emit(type, event);
    if (flow.stopped) break;
  }
  return count;
}

function watch(finger: Held, taker: Taker, type: TouchKind) {
  for (const node of taker.watchers) {
    // One before may have claimed it.
    if (!taker.watchers.includes(node)) continue;
    const { id, location, previousLocation } = finger;
    const touch: WatchedTouch = { type, finger: id, location, previousLocation, claim: () => claim(finger, taker, node) };
    node.emit(watches, touch);
  }
}

function claim(finger: Held, taker: Taker, by: Node) {
  taker.watchers = taker.watchers.filter((node) => node !== by);
  watch(finger, taker, 'touchcancel');
  deliver(finger, taker, 'touchcancel', true);
  taker.watchers = [by];
  taker.reached = [];
  taker.claimedBy = by;
  othersGiveWay(finger);
}
