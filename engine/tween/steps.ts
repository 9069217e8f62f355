/*
 * Builds steps as reusable descriptions and, through `on`, turns them into runs that hold the
 * state for one target. A run is begun, then advanced with seconds until it answers with the time
 * it did not use, which the next step receives in the same frame. Sequence, parallel and repeat
 * pass time down to their inner runs and ask the chain after them whether it still goes on,
 * because a step may have stopped, paused or hidden it.
 */
import { callMethod, timeSlack } from '../clock/frame';
import type { Point } from '../node/geometry';
import { type Easing, easings } from './easing';
import { type Goals, setFields, type Track, tracksOf } from './fields';

/** Answered by a step that needs more frames; otherwise it answers with the time it has left over. */
export const unfinished = -1;

/** A step on its target. */
export interface StepRun {
  /**
   * Must come before the first `advance` and again before each repetition, as it resets progress
   * and reads the starting values afresh.
   */
  begin(): void;
  advance(seconds: number): number;
}

/** The chain that a step belongs to. Any step may stop it, pause it or hide its node. */
export interface Chain {
  readonly goesOn: boolean;
}

/** A step as it is written down: many chains may play the same one. */
export interface Step {
  /** Length of one run, without what repeats for ever. */
  readonly seconds: number;
  on(target: object, chain: Chain): StepRun;
}

/** Takes time and shows how much of it has passed. */
class Passing implements StepRun {
  private passed = 0;

  constructor(
    private readonly seconds: number,
    private readonly tracks: readonly Track[],
    private readonly ease: (share: number) => number,
  ) {}

  begin() {
    this.passed = 0;
    for (const track of this.tracks) track.begin();
  }

  advance(seconds: number) {
    this.passed += seconds;
    const left = this.passed - this.seconds;
    // Frame times add up with rounding errors, so a step that is short of its end by less than
    // `timeSlack` counts as done and shows exactly 1. A step of no length also takes this branch
    // and never divides by zero.
    const share = left > -timeSlack ? 1 : this.ease(this.passed / this.seconds);
    for (const track of this.tracks) track.show(share);
    // An end reached slightly early leaves 0, not a negative time for the next step.
    return left > -timeSlack ? Math.max(0, left) : unfinished;
  }
}

const passing = (seconds: number, easing: Easing, tracks: (target: object) => Track[]): Step => ({
  seconds: Math.max(0, seconds),
  // Each call makes its own `Passing` and tracks, so chains that share a step don't share
  // progress. A negative length counts as 0 and an unknown easing as linear.
  on: (target) => new Passing(Math.max(0, seconds), tracks(target), easings[easing] ?? easings.linear),
});

export const wait = (seconds: number) => passing(seconds, 'linear', () => []);

export const move = (seconds: number, goals: Goals, relative: boolean, easing: Easing) =>
  passing(seconds, easing, (target) => tracksOf(target, goals, relative));

export const curve = (seconds: number, first: Point, second: Point, end: Point, easing: Easing) =>
  passing(seconds, easing, (target) => [new Curve(target as Point, first, second, end)]);

export const blink = (seconds: number, times: number) =>
  passing(seconds, 'linear', (target) => [new Blink(target as { opacity: number }, times)]);

class Curve implements Track {
  private from: Point = { x: 0, y: 0 };

  constructor(
    private readonly target: Point,
    private readonly first: Point,
    private readonly second: Point,
    private readonly end: Point,
  ) {}

  begin() {
    // Copied, because `show` overwrites the target's own x and y while the curve still needs its
    // start.
    this.from = { x: this.target.x, y: this.target.y };
  }

  show(share: number) {
    this.target.x = this.along('x', share);
    this.target.y = this.along('y', share);
  }

  private along(axis: 'x' | 'y', t: number) {
    // Gives the end value itself, free of rounding in the sum below.
    if (t === 1) return this.end[axis];
    const u = 1 - t;
    return u * u * u * this.from[axis] + 3 * u * u * t * this.first[axis] + 3 * u * t * t * this.second[axis] + t * t * t * this.end[axis];
  }
}

/** By opacity: a hidden node would not go on. */
class Blink implements Track {
  private opacity = 255;

  constructor(
    private readonly target: { opacity: number },
    private readonly times: number,
  ) {}

  begin() {
    this.opacity = this.target.opacity;
  }

  show(share: number) {
    // With `times` 2 the opacity is 0 for shares from 0 to 0.25, back from 0.25 to 0.5, and so on.
    // Share 1 needs its own case, since (1 * 2) % 1 is 0 and would leave the target hidden. A
    // target that began at 0 flashes at 255 and ends at 0 again.
    this.target.opacity = share === 1 ? this.opacity : (share * this.times) % 1 < 0.5 ? 0 : this.opacity || 255;
  }
}

/** Done in no time. */
const atOnce = (act: (target: object) => void): Step => ({
  seconds: 0,
  on: (target) => ({
    begin() {},
    advance(seconds) {
      act(target);
      // Uses no time, so the following step gets all of it in the same frame.
      return seconds;
    },
  }),
});

export const call = (callback: () => void) => atOnce(() => callMethod(undefined, callback));

export const assign = (values: Goals) => atOnce((target) => setFields(target, values));

type Showable = { active: boolean };
const shown = (target: object) => ('active' in target ? target : (target as { node: Showable }).node) as Showable;

export const show = (how: 'show' | 'hide' | 'flip') =>
  atOnce((target) => {
    const node = shown(target);
    node.active = how === 'flip' ? !node.active : how === 'show';
  });

/** One after the other, on a target of their own if they have one. */
export const sequence = (steps: readonly Step[], own?: object): Step => ({
  seconds: steps.reduce((sum, step) => sum + step.seconds, 0),
  on: (target, chain) =>
    new Sequence(
      steps.map((step) => step.on(own ?? target, chain)),
      chain,
    ),
});

class Sequence implements StepRun {
  private index = 0;
  private begun = false;

  constructor(
    private readonly steps: readonly StepRun[],
    private readonly chain: Chain,
  ) {}

  begin() {
    this.index = 0;
    this.begun = false;
  }

  advance(seconds: number) {
    let left = seconds;
    while (this.index < this.steps.length) {
      const step = this.steps[this.index];
      if (!this.begun) step.begin();
      this.begun = true;
      left = step.advance(left);
      if (left === unfinished) return unfinished;
      this.index++;
      this.begun = false;
      // Asked after the index has moved on, so a chain that was paused or hidden by this step
      // resumes with the next one and doesn't play this one twice. The rest of the frame's time is
      // dropped.
      if (!this.chain.goesOn) return unfinished;
    }
    return left;
  }
}

/** Side by side; ends with the longest. */
export const parallel = (branches: readonly Step[]): Step => ({
  seconds: branches.reduce((most, branch) => Math.max(most, branch.seconds), 0),
  on: (target, chain) =>
    new Parallel(
      branches.map((branch) => branch.on(target, chain)),
      chain,
    ),
});

class Parallel implements StepRun {
  private readonly ended: boolean[];

  constructor(
    private readonly branches: readonly StepRun[],
    private readonly chain: Chain,
  ) {
    this.ended = branches.map(() => false);
  }

  begin() {
    this.ended.fill(false);
    for (const branch of this.branches) branch.begin();
  }

  advance(seconds: number) {
    let least = seconds;
    for (let i = 0; i < this.branches.length; i++) {
      if (this.ended[i]) continue;
      const left = this.branches[i].advance(seconds);
      if (!this.chain.goesOn) return unfinished;
      this.ended[i] = left !== unfinished;
      // `unfinished` is below any time left over, so one running branch keeps the whole
      // unfinished. Once all have ended, the longest decides: leftovers of 0.06 and 0.02 give
      // 0.02.
      least = Math.min(least, left);
    }
    return least;
  }
}

/** For ever when `times` is infinite. */
export const repeat = (step: Step, times: number): Step => ({
  seconds: times === Number.POSITIVE_INFINITY ? 0 : step.seconds * Math.max(0, times),
  on: (target, chain) => new Repeat(step.on(target, chain), times, chain),
});

class Repeat implements StepRun {
  private round = 0;
  private begun = false;

  constructor(
    private readonly step: StepRun,
    private readonly times: number,
    private readonly chain: Chain,
  ) {}

  begin() {
    this.round = 0;
    this.begun = false;
  }

  advance(seconds: number) {
    let left = seconds;
    // With `times` of 0 or less no round is played and the time passes through untouched.
    while (this.round < this.times) {
      const before = left;
      // True only for a round that begins in this call. A round carried over from an earlier frame
      // may use almost no time now and still isn't one of no length.
      const whole = !this.begun;
      if (whole) this.step.begin();
      this.begun = true;
      left = this.step.advance(left);
      if (left === unfinished) return unfinished;
      this.begun = false;
      this.round++;
      if (!this.chain.goesOn) return unfinished;
      // What takes no time would never let go: it has its turn once a frame.
      if (whole && before - left < timeSlack && this.round < this.times) return unfinished;
    }
    return left;
  }
}
