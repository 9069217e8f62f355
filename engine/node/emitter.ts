import { callMethod } from '../clock/frame';
import type { NodeListener } from '../touch/touch-event';

/** One bound listener. */
export interface Listener {
  readonly kind: string;
  readonly call: NodeListener;
  readonly owner: unknown;
  readonly once: boolean;
  /** Belongs to a component of the engine; scripts can't remove it. */
  readonly inside: boolean;
  /** Silenced by `pauseInput`. */
  silent: boolean;
  removed: boolean;
}

const none: readonly Listener[] = [];

/**
 * A node's listeners. A list is replaced when something leaves it and only grows otherwise, so whoever walks one up to
 * the length it had at the start sees exactly the listeners of that moment; `removed` tells those that went meanwhile.
 */
export class Emitter {
  private readonly lists = new Map<string, Listener[]>();

  listeners(kind: string): readonly Listener[] {
    return this.lists.get(kind) ?? none;
  }

  /** Anyone who would hear it now, components included. */
  hears(kind: string): boolean {
    const list = this.lists.get(kind);
    if (list !== undefined) for (const listener of list) if (!listener.silent) return true;
    return false;
  }

  /** A second binding of the same function for the same owner changes nothing. */
  add(kind: string, call: NodeListener, owner: unknown, once: boolean, inside: boolean): Listener {
    let list = this.lists.get(kind);
    if (!list) this.lists.set(kind, (list = []));
    const same = list.find((other) => other.call === call && other.owner === owner && other.once === once && !other.silent);
    if (same) return same;
    const listener: Listener = { kind, call, owner, once, inside, silent: false, removed: false };
    list.push(listener);
    return listener;
  }

  remove(which: (listener: Listener) => boolean, kind?: string) {
    if (kind !== undefined) return this.removeFrom(kind, which);
    for (const each of [...this.lists.keys()]) this.removeFrom(each, which);
  }

  private removeFrom(kind: string, which: (listener: Listener) => boolean) {
    const list = this.lists.get(kind);
    if (!list) return;
    const kept = list.filter((listener) => !which(listener));
    if (kept.length === list.length) return;
    for (const listener of list) if (!kept.includes(listener)) listener.removed = true;
    if (kept.length > 0) this.lists.set(kind, kept);
    else this.lists.delete(kind);
  }

  emit(kind: string, values: unknown[]) {
    const list = this.lists.get(kind);
    if (!list) return;
    const { length } = list;
    for (let i = 0; i < length; i++) this.call(list[i], values);
  }

  /** Skips a listener that is gone or silent; one bound for a single time goes first. */
  call(listener: Listener, values: unknown[]) {
    if (listener.removed || listener.silent) return;
    if (listener.once) this.removeFrom(listener.kind, (other) => other === listener);
    callMethod(listener.owner, listener.call as (...values: unknown[]) => void, ...values);
  }
}
