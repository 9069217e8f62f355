/*
 * Turns the node data of a scene or prefab into a tree of nodes and components. A first pass makes
 * the whole tree and remembers each component with its data; a second resolves the stored
 * properties and sets them, so a reference may point to a node that comes later. Pictures, figures
 * and sounds are looked up by name in the asset being built.
 */
import type { ComponentData, NodeData } from 'jsx';
import { callScript } from '../clock/frame';
import type { Component } from '../component/component';
import { createComponent } from '../component/make';
import { classByName } from '../component/registry';
import { log } from '../log/log';
import { mapPlain } from '../node/copy';
import { Node } from '../node/node';
import type { Prefab, SceneAsset } from './asset';

/** The scene's root, its top-level nodes as children. Nothing has loaded yet. */
export function buildScene(scene: SceneAsset): Node {
  const root = new Node(scene.name);
  return build(scene, scene.data.nodes, root);
}

export function buildPrefab(prefab: Prefab): Node {
  // Only the first top-level node is used. The nameless holder gives `findNode` a root above it,
  // so a path may begin with the top node's own name.
  const holder = build(prefab, prefab.data.nodes.slice(0, 1), new Node(''));
  const top = holder.children[0] ?? new Node(prefab.name);
  top.removeFromParent(false);
  return top;
}

const numbers = ['x', 'y', 'angle', 'scaleX', 'scaleY', 'width', 'height', 'anchorX', 'anchorY', 'opacity', 'zIndex'] as const;

/** First all nodes and components, then their stored properties: these may point anywhere in the tree. */
function build(source: SceneAsset | Prefab, tops: readonly NodeData[], root: Node): Node {
  const made: [Component, ComponentData][] = [];

  const buildNode = (data: NodeData): Node => {
    const node = new Node(data.name);
    for (const field of numbers) if (data[field] !== undefined) node[field] = data[field];
    if (data.color !== undefined) node.color = data.color;
    if (data.active === false) node.active = false;
    for (const component of data.components ?? []) {
      if (classByName(component.type)) made.push([createComponent(node, component.type), component]);
      else log.error(`"${source.name}": no component is called "${component.type}" (for node "${node.name}").`);
    }
    if (data.children) node.setChildren(inOrder(data.children.map(buildNode)));
    return node;
  };
  root.setChildren(inOrder(tops.map(buildNode)));

  for (const [component, { type, ...stored }] of made) {
    const properties = mapPlain(stored, (value) => resolve(value, source, root)) as Record<string, unknown>;
    // Runs between resolving and setting, so it sees real nodes and frames, and whatever it adds
    // to the properties is set as well.
    callScript(() => classByName(type)?.complete?.(properties));
    for (const [name, value] of Object.entries(properties)) {
      // An undefined value leaves the component's default alone, while null, as from a missing
      // reference, replaces it.
      if (value !== undefined) callScript(() => ((component as unknown as Record<string, unknown>)[name] = value));
    }
  }
  return root;
}

/**
 * Sorting is stable, so nodes with the same `zIndex` keep the order of the data.
 */
const inOrder = (nodes: Node[]) =>
  nodes.some((node) => node.zIndex !== 0) ? nodes.sort((one, other) => one.zIndex - other.zIndex) : nodes;

function resolve(value: unknown, source: SceneAsset | Prefab, root: Node): unknown {
  if (typeof value !== 'object' || value === null) return value;
  const missing = (what: string, name: unknown) => {
    log.error(`"${source.name}" has no ${what} "${name}".`);
    return null;
  };
  const reference = value as Record<string, string>;
  if ('$node' in value) {
    const node = findNode(reference.$node, root);
    if (!node) return missing('node', reference.$node);
    if (reference.component === undefined) return node;
    return node.getComponent(reference.component) ?? missing(`${reference.component} on node`, reference.$node);
  }
  if ('$frame' in value) return source.frames.get(reference.$frame) ?? missing('picture', reference.$frame);
  if ('$rig' in value) return source.rigs.get(reference.$rig) ?? missing('figure', reference.$rig);
  if ('$clip' in value) {
    if (reference.$clip === '*') return [...source.clips.values()];
    return source.clips.get(reference.$clip) ?? missing('sound', reference.$clip);
  }
  // Lists and plain objects are searched for references at any depth: `{ node: { $node: 'P' },
  // size: 3 }` keeps its size and gets the node.
  return mapPlain(value, (inner) => resolve(inner, source, root));
}

/** A path from the top, with or without the top node's own name, or else the first node of that name. */
function findNode(path: string, root: Node): Node | null {
  const byPath = root.find(path);
  if (byPath) return byPath;
  for (const top of root.children) {
    const below = top.find(path);
    if (below) return below;
  }
  // For a bare name such as "btn" that lies deeper than the path says; with duplicates, the first
  // one walked wins.
  let first: Node | null = null;
  root.walk((node) => {
    if (!first && node.name === path) first = node;
  });
  return first;
}
