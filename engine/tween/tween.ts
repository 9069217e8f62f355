import type { Point } from '../node/geometry';

const later = (): never => {
  throw new Error('not built yet');
};

export type Easing = 'linear' | 'backOut' | 'backIn' | 'cubicOut' | 'quartIn' | 'out' | 'fade';

/** Any numeric fields of the target, points included. */
export type Goals = { [field: string]: number | string | Point };

/**
 * A chain of steps on one target: movement is always this, whatever it looks like. It runs only after `start`, and then
 * from the next frame on. Made without a target it is a value that `node.run` plays.
 * Left-over time of a step goes into the next one, and every step ends exactly on its value.
 */
export class Tween {
  /** Absolute values; the start is read when the step begins. */
  to(_seconds: number, _goals: Goals, _easing?: Easing): this {
    return later();
  }

  /** Relative values; two chains on one field add up. */
  by(_seconds: number, _goals: Goals, _easing?: Easing): this {
    return later();
  }

  /** A cubic curve through two control points, absolute. */
  bezier(_seconds: number, _first: Point, _second: Point, _end: Point, _easing?: Easing): this {
    return later();
  }

  set(_values: Goals): this {
    return later();
  }

  delay(_seconds: number): this {
    return later();
  }

  call(_callback: () => void): this {
    return later();
  }

  show(): this {
    return later();
  }

  hide(): this {
    return later();
  }

  /** Shows what is hidden and hides what is shown. */
  flip(): this {
    return later();
  }

  blink(_seconds: number, _times: number): this {
    return later();
  }

  /** Another chain's steps, one after the other. */
  append(_chain: Tween): this {
    return later();
  }

  /** Several chains side by side; ends with the longest. */
  parallel(..._chains: Tween[]): this {
    return later();
  }

  /** Makes one step of all so far. */
  union(): this {
    return later();
  }

  /** Plays the last step, or the given chain, so many times in all. */
  repeat(_times: number, _chain?: Tween): this {
    return later();
  }

  repeatForever(_chain?: Tween): this {
    return later();
  }

  /** A number under which `stopTweensByTag` finds it. */
  tag(_tag: number): this {
    return later();
  }

  start(): this {
    return later();
  }

  /** Values stay where they are and no callback follows. */
  stop(): this {
    return later();
  }

  declare readonly running: boolean;
  /** Length of one run in seconds, without what repeats for ever. */
  declare readonly duration: number;
}

/** A chain on a node, a component or any object with numeric fields. */
export const tween = (_target?: object): Tween => later();

export const stopTweens = (_target: object): void => later();
export const stopTweensByTag = (_tag: number): void => later();
export const pauseTweens = (_target: object): void => later();
export const resumeTweens = (_target: object): void => later();
