import type { LevelBase } from '../base/LevelBase';

interface Meter {
  start: number;
  /** Reached from below when it lies above the start, else from above. */
  goal: number;
  /** The label that shows it; a `<Meter>` has "numLabel". */
  label?: string;
  /** What stands behind the digits, or how a number is written. */
  unit?: string | ((value: number) => string);
  /** Every change is counted through, in a second. */
  rolls?: boolean;
}

/** A number on the screen that deeds move towards a goal: a speed, a weight, a rank. */
export class LevelValueMeter {
  /** What counts; a rolling label lags behind. */
  value: number;
  private shown: number;

  constructor(
    private readonly level: LevelBase,
    private readonly meter: Meter,
  ) {
    this.value = this.shown = meter.start;
    level.pushOnReadyFunc(() => this.show(0));
  }

  get isReached(): boolean {
    return this.reaches(0);
  }

  /** Whether it would be at its goal, or beyond, with so much more. */
  reaches(amount: number): boolean {
    const { start, goal } = this.meter;
    return goal >= start ? this.value + amount >= goal : this.value + amount <= goal;
  }

  /** Answers with the seconds that the label takes. */
  add(amount: number): number {
    return this.set(this.value + amount);
  }

  set(value: number): number {
    this.value = value;
    return this.show(this.meter.rolls ? 1 : 0);
  }

  private show(seconds: number): number {
    const { label = 'numLabel', unit = '' } = this.meter;
    return this.level.rollNumber(label, this.shown, this.value, seconds, (value) => {
      this.shown = value;
      return typeof unit === 'string' ? `${value}${unit}` : unit(value);
    });
  }
}
