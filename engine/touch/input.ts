import { engine } from '../clock/clock';
import { engineReset } from '../clock/frame';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { findFinger, fingers } from './held';
import { hit, takesTouches } from './hit';
import { lift, move, press, turnWheel } from './touches';

/** What devices report, in world points. Events wait here for the next frame, in order of arrival. */
export class Input {
  /** Moves of different fingers that nothing else came between count as one movement of the hand. */
  private moves: Map<number, Point> | null = null;
  private touched = Number.NEGATIVE_INFINITY;

  /** Seconds without a finger. */
  get rest(): number {
    return fingers.down.length ? 0 : engine.time - this.touched;
  }

  press(finger: number, at: Point): void {
    const { x, y } = at;
    this.post(() => {
      this.touched = engine.time;
      if (findFinger(finger)) lift(finger, undefined, true);
      press(finger, { x, y });
    });
  }

  /** A finger that is still down begins anew where it began, and goes on from there. */
  beginAnew(finger: number): void {
    const held = findFinger(finger);
    if (!held) return;
    this.press(finger, held.startLocation);
    this.move(finger, held.location);
  }

  move(finger: number, to: Point): void {
    const { x, y } = to;
    if (this.moves && !this.moves.has(finger)) {
      this.moves.set(finger, { x, y });
      return;
    }
    const moves = new Map([[finger, { x, y }]]);
    this.post(() => {
      if (this.moves === moves) this.moves = null;
      move(moves);
    });
    this.moves = moves;
  }

  lift(finger: number, at?: Point): void {
    const to = at && { x: at.x, y: at.y };
    this.post(() => {
      this.touched = engine.time;
      lift(finger, to);
    });
  }

  /** The system took the finger away: a call came in, the page was left. */
  cancel(finger: number): void {
    this.post(() => lift(finger, undefined, true));
  }

  wheel(at: Point, scrollY: number, scrollX = 0): void {
    const { x, y } = at;
    this.post(() => turnWheel({ x, y }, scrollY, scrollX));
  }

  /** Who would hear a finger that came down here, topmost first. */
  takers(at: Point): Node[] {
    return hit(at, takesTouches);
  }

  /** @internal */
  clear() {
    this.moves = null;
    this.touched = Number.NEGATIVE_INFINITY;
  }

  private post(event: () => void) {
    this.moves = null;
    engine.post(event);
  }
}

export const input = new Input();

engineReset.read(() => input.clear());
