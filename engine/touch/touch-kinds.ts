import type { Point } from '../node/geometry';

export const touchKinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
export type TouchKind = (typeof touchKinds)[number];

/** Listened for by what takes everything on its rectangle. It is never emitted; having such a listener is enough. */
export const blocks = 'input-blocked';
/** Heard before any node inside hears the touch, whoever stops it there. */
export const watches = 'touch-watched';

export interface WatchedTouch {
  readonly type: TouchKind;
  readonly finger: number;
  readonly location: Point;
  readonly previousLocation: Point;
  /** From here on the touch belongs to the watcher alone; everyone else hears a cancel. */
  claim(): void;
}
