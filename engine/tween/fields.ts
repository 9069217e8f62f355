/*
 * Turns goals into tracks, one for each value to be moved, and can also set fields at once without
 * a track. `begin` has to come before `show`, because it reads the start that every later share is
 * counted from. A track keeps nothing of the time or the curve; it only writes the value that
 * belongs to the share it is given.
 */
import type { Point } from '../node/geometry';

/** Any fields of the target: numbers, colours ("#rrggbb") and points. */
export type Goals = { [field: string]: number | string | Point };

/** One value on its way. */
export interface Track {
  /** Reads where it starts. */
  begin(): void;
  /** 0 is the start, 1 the end; curves may go beyond either for a while. */
  show(share: number): void;
}

type Numbers = Record<string, number>;
type Texts = Record<string, string>;

class NumberTo implements Track {
  private from = 0;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly goal: number,
  ) {}

  begin() {
    this.from = (this.target as Numbers)[this.field] ?? 0;
  }

  show(share: number) {
    // At exactly 1 the goal itself is written, so no rounding error is left in the field.
    (this.target as Numbers)[this.field] = share === 1 ? this.goal : this.from + (this.goal - this.from) * share;
  }
}

/** Adds to whatever others do with the field meanwhile. Left alone, it ends exactly on start plus change. */
class NumberBy implements Track {
  private from = 0;
  private last = 0;
  private shared = false;

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly change: number,
  ) {}

  begin() {
    this.from = this.last = (this.target as Numbers)[this.field] ?? 0;
    this.shared = false;
  }

  show(share: number) {
    const target = this.target as Numbers;
    const now = target[this.field];
    if (now !== this.last) {
      // Somebody else's change moves the start along. From 0 by 60, half way writes 30; if another
      // adds 5, the start becomes 5 and the end 65.
      this.from += now - this.last;
      this.shared = true;
    }
    const value = this.from + this.change * share;
    // Shifting the start leaves small floating-point remainders, so a shared field is rounded to
    // six decimals at the end.
    target[this.field] = this.shared && share === 1 ? Math.round(value * 1e6) / 1e6 : value;
    // Read back: a field may have limits.
    this.last = target[this.field];
  }
}

class PointTo implements Track {
  private from: Point = { x: 0, y: 0 };

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly goal: Point,
    private readonly relative: boolean,
  ) {}

  begin() {
    const { x, y } = (this.target as Record<string, Point>)[this.field];
    this.from = { x, y };
  }

  show(share: number) {
    const { from, goal, relative } = this;
    // A relative goal is the change, otherwise it is the end: from 10 with a goal of 30, half way
    // is 25 or 20.
    const along = (start: number, end: number) => (relative ? start + end * share : share === 1 ? end : start + (end - start) * share);
    (this.target as Record<string, Point>)[this.field] = { x: along(from.x, goal.x), y: along(from.y, goal.y) };
  }
}

class ColorTo implements Track {
  private from = '';

  constructor(
    private readonly target: object,
    private readonly field: string,
    private readonly goal: string,
  ) {}

  begin() {
    this.from = (this.target as Texts)[this.field];
  }

  show(share: number) {
    (this.target as Texts)[this.field] = share === 1 ? this.goal : mix(this.from, this.goal, share);
  }
}

function mix(from: string, to: string, share: number): string {
  const [a, b] = [from, to].map((color) => Number.parseInt(color.slice(1), 16));
  let mixed = 0;
  for (const shift of [16, 8, 0]) {
    const start = (a >> shift) & 255;
    const value = Math.round(start + (((b >> shift) & 255) - start) * share);
    // Curves may overshoot, and a channel above 255 would spill into its neighbour: 0 to 255 at a
    // share of 1.1 is about 280.
    mixed |= Math.min(255, Math.max(0, value)) << shift;
  }
  return `#${mixed.toString(16).padStart(6, '0')}`;
}

/** A node's position is its x and y, so that other chains can move either. */
const isPlace = (target: object, field: string) => field === 'position' && 'x' in target && 'y' in target;

export function tracksOf(target: object, goals: Goals, relative: boolean): Track[] {
  const NumberTrack = relative ? NumberBy : NumberTo;
  return Object.entries(goals).flatMap(([field, goal]): Track[] => {
    if (typeof goal === 'number') return [new NumberTrack(target, field, goal)];
    // Colours have no relative form; the goal is the final colour either way.
    if (typeof goal === 'string') return [new ColorTo(target, field, goal)];
    if (isPlace(target, field)) return [new NumberTrack(target, 'x', goal.x), new NumberTrack(target, 'y', goal.y)];
    return [new PointTo(target, field, goal, relative)];
  });
}

export function setFields(target: object, values: Goals) {
  for (const [field, value] of Object.entries(values)) {
    // Points are copied, so the target does not share an object with `values`.
    (target as Record<string, unknown>)[field] = typeof value === 'object' ? { x: value.x, y: value.y } : value;
  }
}
