import type { Node } from '../node/node';

const later = (): never => {
  throw new Error('not built yet');
};

export interface ComponentClass<T extends Component = Component> {
  new (): T;
  /** Derives stored properties from others when a scene is loaded. */
  complete?(properties: Record<string, unknown>): void;
}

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
  declare enabled: boolean;
  declare readonly isValid: boolean;
  /** "node name<Class>". */
  declare readonly name: string;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  update?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  getComponent<T extends Component>(_type: ComponentClass<T>): T | null {
    return later();
  }

  /** Once, after so many seconds; 0 is the next frame's turn, never inside this call. */
  scheduleOnce(_callback: () => void, _seconds = 0): void {
    later();
  }

  /**
   * Every so many seconds, `times` in all (for ever when left out), first after `delay` (one interval when left out).
   * An interval shorter than a frame runs as often as the time demands.
   */
  schedule(_callback: (dt: number) => void, _interval = 0, _times?: number, _delay?: number): void {
    later();
  }

  unschedule(_callback: (dt: number) => void): void {
    later();
  }

  unscheduleAll(): void {
    later();
  }

  pauseSchedules(): void {
    later();
  }

  resumeSchedules(): void {
    later();
  }

  /**
   * Plays a scene that unfolds in time: `yield` waits so many seconds. Its clock stands while the node is hidden or the
   * engine is paused, and ends with the component.
   */
  playStory(_story: Story): Playing {
    return later();
  }

  destroy(): void {
    later();
  }
}
