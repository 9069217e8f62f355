import type { LevelBase } from '../base/LevelBase';

/** The first pace is that of the start; `next` takes one after the other. */
type Paces = ({ seconds: readonly number[] } | { speeds: readonly number[] }) & { toRight?: boolean };

/** Scenery that runs past a vehicle without end, from the start of the level on. Each strip is a `<Backdrop>`. */
export class ScrollingBackdrop {
  private step = 0;

  /** A pace is the `seconds` of one round, or one of the `speeds` in units a second. */
  constructor(
    private readonly level: LevelBase,
    private readonly strips: readonly string[],
    private readonly paces: Paces,
  ) {
    level.pushOnReadyFunc(() => this.keepPace());
  }

  /** The last pace stays. */
  next() {
    this.step++;
    this.keepPace();
  }

  /** Every strip once round in so many seconds, whatever its width. */
  loopIn(seconds: number) {
    this.run(() => seconds);
  }

  runAt(speed: number) {
    this.run((width) => speed && width / speed);
  }

  stop() {
    this.runAt(0);
  }

  private keepPace() {
    const { paces, step } = this;
    const now = (table: readonly number[]) => table[Math.min(step, table.length - 1)];
    if ('seconds' in paces) this.loopIn(now(paces.seconds));
    else this.runAt(now(paces.speeds));
  }

  private run(secondsFor: (width: number) => number) {
    for (const strip of this.strips) {
      const { width } = this.level.nodeOf(strip).children[0];
      this.level.runPast(strip, secondsFor(width), this.paces.toRight ? -width : width);
    }
  }
}
