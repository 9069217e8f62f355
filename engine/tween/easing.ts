/**
 * Curves that turn progress from 0 to 1 into a share of the way.
 */
export type Easing = 'linear' | 'backOut' | 'backIn' | 'cubicOut' | 'quartIn' | 'out' | 'fade';

/** How far the "back" curves swing past their ends. */
const overshoot = 1.70158;
const cubicOut = (t: number) => 1 - (1 - t) ** 3;

export const easings: Record<Easing, (t: number) => number> = {
  linear: (t) => t,
  // Passes the goal and comes back: about 1.09 at t = 0.5.
  backOut: (t) => 1 + (overshoot + 1) * (t - 1) ** 3 + overshoot * (t - 1) ** 2,
  backIn: (t) => (overshoot + 1) * t ** 3 - overshoot * t ** 2,
  cubicOut,
  quartIn: (t) => t ** 4,
  out: cubicOut,
  fade: (t) => t * t * (3 - 2 * t),
};
