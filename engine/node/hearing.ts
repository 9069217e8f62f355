import { Component } from '../component/component';
import type { NodeEvents, NodeListener } from '../touch/touch-event';
import { Emitter } from './emitter';
import { Place } from './place';

/** What a node hears: touches, the wheel, and whatever scripts call out on it. */
export abstract class Hearing extends Place {
  /** False lets nodes below have the touch as well. */
  swallowTouches = true;
  /** For the engine's modules; scripts use `on`, `off` and `emit`. */
  readonly emitter = new Emitter();

  /** @internal What the lifecycle knows of this node. */
  readonly life = { valid: true, shown: false, root: false };

  on<K extends keyof NodeEvents>(kind: K, listener: (event: NodeEvents[K]) => void, owner?: unknown): void;
  on(kind: string, listener: NodeListener, owner?: unknown): void;
  on(kind: string, listener: NodeListener, owner?: unknown): void {
    this.bind(kind, listener, owner, false, false);
  }

  once<K extends keyof NodeEvents>(kind: K, listener: (event: NodeEvents[K]) => void, owner?: unknown): void;
  once(kind: string, listener: NodeListener, owner?: unknown): void;
  once(kind: string, listener: NodeListener, owner?: unknown): void {
    this.bind(kind, listener, owner, true, false);
  }

  /** For the engine's own components: no script's `off` or `offOwner` reaches it. Ends with the component. */
  onInside<K extends keyof NodeEvents>(kind: K, listener: (event: NodeEvents[K]) => void, owner: Component): void;
  onInside(kind: string, listener: NodeListener, owner: Component): void;
  onInside(kind: string, listener: NodeListener, owner: Component): void {
    this.bind(kind, listener, owner, false, true);
  }

  /** One listener, or all of the kind, whoever owns them (what components use inside stays). */
  off(kind: string, listener?: NodeListener, owner?: unknown): void {
    this.emitter.remove(
      (other) => !other.inside && (!listener || other.call === listener) && (owner === undefined || other.owner === owner),
      kind,
    );
  }

  /** Every listener, of any kind, that was bound for this owner. */
  offOwner(owner: unknown): void {
    this.emitter.remove((other) => !other.inside && other.owner === owner);
  }

  /** Whether a script listens. */
  hasListener(kind: string): boolean {
    return this.emitter.listeners(kind).some((listener) => !listener.inside);
  }

  /** Calls this node's own listeners; nothing bubbles. */
  emit(kind: string, ...values: unknown[]): void {
    this.emitter.emit(kind, values);
  }

  private bind(kind: string, listener: NodeListener, owner: unknown, once: boolean, inside: boolean) {
    if (!this.life.valid) return;
    if (owner instanceof Component) {
      if (!owner.isValid) return;
      owner.life.listensOn.add(this);
    }
    this.emitter.add(kind, listener, owner, once, inside);
  }
}
