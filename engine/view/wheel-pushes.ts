import { engine } from '../clock/clock';

/** Seconds without any movement after which the next one is a new push. */
const pause = 0.15;
/** A wheel's notch is at least this strong, and each is like the first; a touchpad begins gently. */
const notch = 40;

/** Tells the pushes of a hand apart: a notch of a wheel is one event, a swipe on a touchpad dozens, which fade long after the hand has gone. */
export class WheelPushes {
  private way = 0;
  private at = Number.NEGATIVE_INFINITY;
  private first = 0;
  /** How far the present push has faded. */
  private faded = 0;

  /** While it is busy nothing begins, and what comes belongs to the push before. */
  begins(scrollY: number, isBusy: boolean): boolean {
    const way = Math.sign(scrollY);
    if (!way) return false;
    const strength = Math.abs(scrollY);
    const isLater = engine.time - this.at > pause;
    const isNotch = strength >= notch && strength === this.first;
    const isStronger = strength > 3 * this.faded + notch / 4;
    this.at = engine.time;
    if (isLater) this.first = strength;
    if (isBusy) {
      this.faded = strength;
      return false;
    }
    const isNew = isLater || isNotch || isStronger || way !== this.way;
    this.faded = isNew ? strength : Math.min(this.faded, strength);
    this.way = way;
    return isNew;
  }
}
