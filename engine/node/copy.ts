import { Component } from '../component/component';
import { createComponent } from '../component/make';
import { storedFieldsOf } from '../component/registry';
import { Node } from './node';
import { keepSorted } from './z-order';

/** What a copy takes over of the node itself. */
const fields = [
  'x',
  'y',
  'angle',
  'scaleX',
  'scaleY',
  'width',
  'height',
  'anchorX',
  'anchorY',
  'opacity',
  'color',
  'colorAlpha',
  'zIndex',
  'active',
  'swallowTouches',
] as const;

const assign = <Key extends keyof Node>(to: Node, from: Node, field: Key) => {
  to[field] = from[field];
};

/** Tweens, listeners, callbacks and the fields that scripts hung on nodes stay behind. */
export function copyTree(top: Node): Node {
  const copies = new Map<unknown, unknown>();
  const copyNode = (from: Node): Node => {
    const to = new Node(from.name);
    copies.set(from, to);
    for (const field of fields) assign(to, from, field);
    for (const component of from.components) {
      copies.set(component, createComponent(to, component.constructor as new () => Component));
    }
    to.setChildren(from.children.map(copyNode));
    // The original may be about to be sorted.
    keepSorted(to);
    return to;
  };
  const copy = copyNode(top);

  const translated = (value: unknown): unknown => {
    if (value instanceof Node || value instanceof Component) return copies.get(value) ?? value;
    return mapPlain(value, translated);
  };
  for (const [from, to] of copies) {
    if (!(from instanceof Component)) continue;
    const target = to as Record<string, unknown>;
    target.enabled = from.enabled;
    for (const field of storedFieldsOf(from)) target[field] = translated((from as unknown as Record<string, unknown>)[field]);
  }
  return copy;
}

/** Lists and plain records are rebuilt with each value changed; anything else is the same thing again. */
export function mapPlain(value: unknown, change: (value: unknown) => unknown): unknown {
  if (Array.isArray(value)) return value.map(change);
  if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, change(inner)]));
}
