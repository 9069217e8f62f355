import { callScript } from '../clock/frame';
import { log } from '../log/log';
import type { Node } from '../node/node';
import { Component, type ComponentClass, type ComponentKind } from './component';
import { classByName } from './registry';

/** Stands in where a class is missing or could not be made, so that the caller's next line does no harm. */
class Missing extends Component {}

/** On its node, but not loaded yet. */
export function createComponent(node: Node, type: ComponentClass | string): Component {
  const known = typeof type === 'string' ? classByName(type) : type;
  if (!known) log.error(`No component is called "${type}" (for node "${node.name}").`);
  const made = (known && callScript(() => new known())) ?? new Missing();
  (made as { node: Node }).node = node;
  node.setComponents([...node.components, made]);
  return made;
}

/** Tells whether a component is the one meant: itself, its class or a subclass, the same by registered name. */
export function matcher(wanted: Component | ComponentKind | string): (component: Component) => boolean {
  if (wanted instanceof Component) return (component) => component === wanted;
  const type = typeof wanted === 'string' ? classByName(wanted) : wanted;
  return (component) => type !== undefined && component instanceof type;
}
