import type { Hearing } from '../node/hearing';
import type { Node } from '../node/node';
import { destroyComponent, settleComponent } from './lifecycle';
import { registeredName } from './registry';
import { playStory, schedule, unschedule } from './schedule';

export interface ComponentClass<T extends Component = Component> {
  new (): T;
  /** Derives stored properties from others when a scene is loaded. */
  complete?(properties: Record<string, unknown>): void;
}

/** What can be looked for: abstract classes too, which nobody can make. */
export type ComponentKind<T extends Component = Component> = abstract new () => T;

/** Seconds to wait, or nothing to go on with the next frame. */
export type Story = Generator<number | undefined, void, void>;

export interface Playing {
  /** Nothing of the story runs afterwards. */
  stop(): void;
  readonly done: boolean;
}

/**
 * What a node can do. `onLoad` runs once, inside the call that first shows the node; `start` once, before its first
 * `update`, never inside that call. Parents load before their children.
 */
export abstract class Component {
  declare readonly node: Node;

  /** @internal What the lifecycle knows of this component. */
  readonly life = {
    valid: true,
    loaded: false,
    /** Loaded, switched on and shown. */
    running: false,
    /** Waits for its `start`. */
    queued: false,
    started: false,
    ended: false,
    schedulesPaused: false,
    /** Nodes with listeners that this component owns. */
    listensOn: new Set<Hearing>(),
  };

  private isEnabled = true;
  private ownName = '';

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  get enabled() {
    return this.isEnabled;
  }

  set enabled(enabled: boolean) {
    if (enabled === this.isEnabled) return;
    this.isEnabled = enabled;
    if (this.node && this.life.loaded) settleComponent(this);
  }

  get isValid() {
    return this.life.valid;
  }

  /** "node name<Class>", unless it was given one. */
  get name() {
    return this.ownName || `${this.node?.name ?? ''}<${registeredName(this)}>`;
  }

  set name(name: string) {
    this.ownName = name;
  }

  getComponent<T extends Component>(type: ComponentKind<T>): T | null {
    return this.node.getComponent(type);
  }

  /** Once, after so many seconds; 0 is the next frame's turn, never inside this call. */
  scheduleOnce(callback: () => void, seconds = 0): void {
    schedule(this, callback, 0, 1, seconds);
  }

  /**
   * Every so many seconds, `times` in all (for ever when left out), first after `delay` (one interval when left out).
   * An interval shorter than a frame runs as often as the time demands; 0 is once a frame.
   */
  schedule(callback: (dt: number) => void, interval = 0, times = Number.POSITIVE_INFINITY, delay = interval): void {
    schedule(this, callback, interval, times, delay);
  }

  unschedule(callback: (dt: number) => void): void {
    unschedule(this, callback);
  }

  unscheduleAll(): void {
    unschedule(this);
  }

  pauseSchedules(): void {
    this.life.schedulesPaused = true;
  }

  resumeSchedules(): void {
    this.life.schedulesPaused = false;
  }

  /**
   * Plays a scene that unfolds in time: it begins at once, and `yield` waits so many seconds. Its clock stands while the
   * node is hidden or the engine is paused, and ends with the component; pausing or dropping callbacks leaves it alone.
   */
  playStory(story: Story): Playing {
    return playStory(this, story);
  }

  destroy(): void {
    destroyComponent(this);
  }
}
