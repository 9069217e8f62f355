import { engine } from '../clock/clock';
import { engineReset } from '../clock/frame';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';
import { findFinger, fingers } from './held';
import { hit, takesTouches } from './hit';
import { holds } from './one-hand';
import { lift, move, press, turnWheel } from './touches';

/** What devices report, in world points. Events wait here for the next frame, in order of arrival. */
export class Input {
  /** Moves of different fingers that nothing else came between count as one movement of the hand. */
  private moves: Map<number, Point> | null = null;
  private touched = Number.NEGATIVE_INFINITY;
  /** A finger of the game's own, and where it is going. */
  private own: { finger: number; goal: Point } | undefined;

  /** Seconds since a finger last came down or left. */
  get rest(): number {
    return engine.time - this.touched;
  }

  /** Whether a finger holds a thing or presses a button: another could do neither now. */
  get isHolding(): boolean {
    return fingers.down.some(holds);
  }

  /** The game may carry things with a finger of its own. It has reached its `goal` when the player's comes down. */
  press(finger: number, at: Point, goal?: Point): void {
    const { x, y } = at;
    this.post(() => {
      this.touched = engine.time;
      this.arrive();
      if (findFinger(finger)) lift(finger, undefined, true);
      press(finger, { x, y });
      if (goal) this.own = { finger, goal };
    });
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
      if (this.own?.finger === finger) this.own = undefined;
      lift(finger, to);
    });
  }

  /** The system took the finger away: a call came in, the page was left. */
  cancel(finger: number): void {
    this.post(() => lift(finger, undefined, true));
  }

  wheel(at: Point, scrollY: number): void {
    const { x, y } = at;
    this.post(() => turnWheel({ x, y }, scrollY));
  }

  /** Who would hear a finger that came down here, topmost first. */
  takers(at: Point): Node[] {
    return hit(at, takesTouches);
  }

  private arrive() {
    if (!this.own) return;
    const { finger, goal } = this.own;
    this.own = undefined;
    move(new Map([[finger, goal]]));
    lift(finger, goal);
  }

  /** @internal */
  clear() {
    this.moves = null;
    this.own = undefined;
    this.touched = Number.NEGATIVE_INFINITY;
  }

  private post(event: () => void) {
    this.moves = null;
    engine.post(event);
  }
}

export const input = new Input();

engineReset.read(() => input.clear());
