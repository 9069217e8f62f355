import { log } from 'engine';
import { Instance } from '../Data/Instance';

/** Takes what was posted; null when the event carries nothing. */
export type EventCallback<T = unknown> = (data: T) => void;

interface EventHandlerEntry {
  target: unknown;
  function: EventCallback;
  isOnce: boolean;
  /** Has had its one call. */
  isSpent?: boolean;
}

type Slots = (EventHandlerEntry | null)[];

/** Screens, levels, managers and hosts talk to each other through here, without knowing each other. */
export class EventManager {
  static getInstance() {
    return Instance.get(EventManager);
  }

  /** A removed listener leaves an empty slot, so that a post under way keeps its place. */
  private readonly events = new Map<string, Slots>();
  private postsUnderWay = 0;
  /** Lists with slots to drop. */
  private readonly untidy = new Set<Slots>();
  private pause = false;
  private readonly pauseNames = new Map<string, 0 | 1>();

  hasEvent(name: string): boolean {
    return this.events.has(name);
  }

  /** Registering twice means being called twice. */
  regisEvent<T>(name: string, func: EventCallback<T>, target?: unknown, once = false): void {
    log.log(`注册监听 =====>>>>> ${name}`);
    const slots = this.events.get(name) ?? [];
    this.events.set(name, slots);
    slots.push({ target, function: func as EventCallback, isOnce: once });
  }

  /** All listeners have run when this returns, those included that register meanwhile. */
  postEvent(name: string, data: unknown = null): void {
    if (this.pause || this.pauseNames.get(name)) return;
    const slots = this.events.get(name);
    if (!slots) return;
    this.postsUnderWay++;
    for (let index = 0; index < slots.length; index++) {
      const entry = slots[index];
      if (!entry || entry.isSpent || !this.call(entry, data) || !entry.isOnce) continue;
      entry.isSpent = true;
      this.untidy.add(slots);
    }
    this.postsUnderWay--;
    this.tidyUp();
  }

  /**
   * Only between posts: a list that gets shorter under a post would make it skip a listener. One empty slot stays, as the mark
   * of a name that is known although its listeners have left one by one.
   */
  private tidyUp() {
    if (this.postsUnderWay > 0) return;
    for (const slots of this.untidy) {
      const left = slots.filter((entry) => entry && !entry.isSpent);
      slots.splice(0, slots.length, ...(slots.includes(null) ? [null] : []), ...left);
    }
    this.untidy.clear();
  }

  private call(entry: EventHandlerEntry, data: unknown): boolean {
    try {
      entry.function.call(entry.target, data);
      return true;
    } catch (error) {
      log.error(error instanceof Error ? error.message : String(error));
      log.error((error instanceof Error && error.stack) || '');
      return false;
    }
  }

  removeEvent<T>(name: string, func: EventCallback<T>, target?: unknown): void {
    const slots = this.events.get(name);
    if (!slots) return;
    let isEmpty = true;
    slots.forEach((entry, index) => {
      if (entry?.isSpent) return;
      if (entry?.function === func && entry.target === target) {
        slots[index] = null;
        this.untidy.add(slots);
        log.log(`删除监听 =====>>>>> ${name}`);
      } else isEmpty = false;
    });
    if (isEmpty) this.events.delete(name);
    this.tidyUp();
  }

  /** Whatever is posted meanwhile is lost. */
  pauseAll(): void {
    this.pause = true;
  }

  resumeAll(): void {
    this.pause = false;
    this.pauseNames.clear();
  }

  pauseEvent(name: string): void {
    this.pauseNames.set(name, 1);
  }

  resumeEvent(name: string): void {
    this.pauseNames.set(name, 0);
  }
}
