import type { Component } from '../component/component';

/** Ends what a component of the engine listens for on its own node. */
export const stopListening = (component: Component) =>
  component.node.emitter.remove((listener) => listener.inside && listener.owner === component);
