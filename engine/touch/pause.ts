import { engineReset } from '../clock/frame';
import type { Listener } from '../node/emitter';
import type { Node } from '../node/node';
import { nodeServices } from '../node/notices';
import { reachedAt, type Touched } from './held';
import { blocks, touchKinds, watches } from './touch-kinds';

const kinds = [...touchKinds, 'wheel', blocks, watches];

/** What a handler silences still hears the event under way, for its way was fixed before. */
let isDelivering = false;
let falling: { node: Node; listeners: Listener[] }[] = [];
/** Ends of touches that silent listeners have missed. */
let owed: { node: Node; event: Touched; listeners: readonly Listener[] }[] = [];

engineReset.read(() => {
  falling = [];
  owed = [];
});

/** Delivers one event. */
export function delivering(event: () => void) {
  isDelivering = true;
  try {
    event();
  } finally {
    isDelivering = false;
    silence();
  }
}

export function owe(node: Node, event: Touched, listeners: readonly Listener[]) {
  if (listeners.length > 0) owed.push({ node, event, listeners });
}

function pauseInput(top: Node) {
  eachFrom(top, (node) => {
    const listeners = kinds.flatMap((kind) => node.emitter.listeners(kind).filter((listener) => !listener.silent));
    if (listeners.length > 0) falling.push({ node, listeners });
  });
  if (!isDelivering) silence();
}

function silence() {
  for (const { node, listeners } of falling) {
    for (const listener of listeners) listener.silent = true;
    const silenced = listeners.filter(({ kind }) => kind === 'touchcancel');
    for (const reached of reachedAt(node)) reached.silenced = [...reached.silenced, ...silenced];
  }
  falling = [];
}

function resumeInput(top: Node) {
  silence();
  eachFrom(top, (node) => {
    for (const kind of kinds) wake(node, kind);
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

function eachFrom(top: Node, visit: (node: Node) => void) {
  visit(top);
  top.walk(visit);
}

Object.assign(nodeServices, { pauseInput, resumeInput });
