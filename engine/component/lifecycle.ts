import { afterScripts, callMethod, engineReset, inFrame, isScriptRunning } from '../clock/frame';
import { WalkList } from '../clock/walk-list';
import type { Node } from '../node/node';
import type { Component } from './component';
import { endTurns } from './schedule';

/** Components that wait for their `start`, and those with an `update` to call. */
let starting: Component[] = [];
const updating = new WalkList<Component>();

inFrame('start', () => {
  const due = starting;
  starting = [];
  for (const component of due) {
    const { life } = component;
    life.queued = false;
    if (!life.running) continue;
    life.started = true;
    if (component.start) callMethod(component, component.start);
    if (life.running && component.update) updating.add(component);
  }
});

const update = (component: Component, dt: number) => callMethod(component, component.update!, dt);
inFrame('update', (dt) => updating.walk(update, dt));

engineReset.read(() => {
  starting = [];
  updating.clear();
});

/** After anything that may have shown or hidden a node: brings its subtree in line, inside the call. */
export function refreshShown(top: Node) {
  const shown = top.active && top.isValid && (top.life.root || top.parent?.life.shown === true);
  if (shown === top.life.shown) return;
  if (shown) show(top);
  else hide(top);
}

function show(top: Node) {
  const nodes: Node[] = [];
  const gather = (node: Node) => {
    node.life.shown = true;
    nodes.push(node);
    for (const child of node.children) if (child.active) gather(child);
  };
  gather(top);
  // Any of these calls may hide, move or destroy what comes later in the list.
  for (const node of nodes) for (const component of node.components) load(component);
  for (const node of nodes) for (const component of node.components) run(component);
}

function hide(top: Node) {
  const nodes: Node[] = [];
  const gather = (node: Node) => {
    node.life.shown = false;
    nodes.push(node);
    for (const child of node.children) if (child.life.shown) gather(child);
  };
  gather(top);
  for (const node of nodes) for (const component of node.components) if (!node.life.shown) rest(component);
}

function load(component: Component) {
  const { life, node } = component;
  if (life.loaded || !life.valid || !node.life.shown) return;
  life.loaded = true;
  if (component.onLoad) callMethod(component, component.onLoad);
}

function run(component: Component) {
  const { life, node } = component;
  if (life.running || !life.loaded || !life.valid || !component.enabled || !node.life.shown) return;
  life.running = true;
  if (component.onEnable) callMethod(component, component.onEnable);
  if (!life.running) return;
  if (life.started) {
    if (component.update) updating.add(component);
  } else if (!life.queued && (component.start || component.update)) {
    life.queued = true;
    starting.push(component);
  }
}

function rest(component: Component) {
  const { life } = component;
  if (!life.running) return;
  life.running = false;
  if (component.update) updating.remove(component);
  if (component.onDisable) callMethod(component, component.onDisable);
}

/** A component was added, or switched on or off. */
export function settleComponent(component: Component) {
  load(component);
  if (component.enabled) run(component);
  else rest(component);
}

function end(component: Component) {
  const { life } = component;
  if (life.ended) return;
  life.ended = true;
  if (life.loaded && component.onDestroy) callMethod(component, component.onDestroy);
  endTurns(component);
  for (const node of life.listensOn) node.emitter.remove((listener) => listener.owner === component);
  life.listensOn.clear();
}

export function destroyComponent(component: Component) {
  const { life, node } = component;
  if (!life.valid) return;
  life.valid = false;
  node.setComponents(node.components.filter((other) => other !== component));
  rest(component);
  end(component);
}

/** All of the subtree is invalid at once; then everything is disabled, then destroyed, parents first. */
export function destroyTree(top: Node) {
  if (!top.isValid) return;
  const nodes = [top];
  top.walk((node) => nodes.push(node));
  for (const { life, components } of nodes) {
    life.valid = false;
    life.shown = false;
    for (const component of components) component.life.valid = false;
  }
  top.leaveParent();
  for (const node of nodes) for (const component of node.components) rest(component);
  for (const node of nodes) for (const component of node.components) end(component);
  top.cleanUp();
  // A script that goes on with what it has just destroyed still finds the way up.
  if (isScriptRunning()) afterScripts(() => top.forgetParent());
  else top.forgetParent();
}
