import { engine } from '../clock/clock';

/** Seconds without any movement after which the next one is a new push. */
const pause = 0.15;
/** A wheel's notch is at least this strong, and each is like the first; a touchpad begins gently. */
const notch = 40;

/** Tells the pushes of a hand apart: a notch of a wheel is one event, a swipe on a touchpad dozens, which fade long after the hand has gone. */
export class WheelPushes {
  private at = Number.NEGATIVE_INFINITY;
  private first = 0;
  /** How far the present push has faded. */
  private faded = 0;

  /** While it is busy nothing begins, and what comes belongs to the push before. */
  begins(push: number, isBusy: boolean): boolean {
    const strength = Math.abs(push);
    if (!strength) return false;
    const isLater = engine.time - this.at > pause;
    const isNotch = strength >= notch && strength === this.first;
    const isStronger = strength > 3 * this.faded + notch / 4;
    this.at = engine.time;
    if (isLater) this.first = strength;
    if (isBusy) {
      this.faded = strength;
      return false;
    }
    const isNew = isLater || isNotch || isStronger;
    this.faded = isNew ? strength : Math.min(this.faded, strength);
    return isNew;
  }
}
