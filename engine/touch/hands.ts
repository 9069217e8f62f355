import type { Point } from '../node/geometry';
import { input } from './input';

/**
 * How far a finger that has just come down may slide and still stand: 8 points of a phone, in world units. A thumb rolls as
 * it taps. Android's browsers keep that to themselves, but iOS reports it, and the tap would pan the picture instead.
 */
const reach = 16;

/** The fingers of the player's hands, as a device reports them. */
export class Hands {
  /** Who is down, and where they came down as long as they still stand there. */
  private readonly down = new Map<number, Point | undefined>();

  /** A device may forget to report an end. Where it says that no other finger is down, nothing waits for a lost one. */
  press(finger: number, at: Point, isAlone = false) {
    if (isAlone) this.cancelAll();
    this.down.set(finger, at);
    input.press(finger, at);
  }

  move(finger: number, to: Point) {
    if (this.down.has(finger) && !this.stands(finger, to)) input.move(finger, to);
  }

  lift(finger: number, at: Point) {
    if (!this.down.has(finger)) return;
    input.lift(finger, this.stands(finger, at) ?? at);
    this.down.delete(finger);
  }

  cancel(finger: number) {
    if (this.down.delete(finger)) input.cancel(finger);
  }

  cancelAll() {
    for (const finger of this.down.keys()) this.cancel(finger);
  }

  /** Answers with where. Once a finger has gone further it never stands again. */
  private stands(finger: number, at: Point): Point | undefined {
    const start = this.down.get(finger);
    if (start && Math.hypot(at.x - start.x, at.y - start.y) <= reach) return start;
    this.down.set(finger, undefined);
    return undefined;
  }
}
