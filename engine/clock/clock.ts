import { log } from '../log/log';
import { callMethod, engineReset, frame, frameSteps, runStep, settle, shownChanged } from './frame';

interface Arrived {
  at: number;
  run: () => void;
}

interface Timer extends Arrived {
  id: number;
}

const deviceTime = () => Date.now();

/**
 * Frame time moves only through `advance`; device time is a clock of its own (milliseconds since 1970). Tests replace
 * device time by one that goes along with the frames.
 */
export class Engine {
  /** Device time in milliseconds. */
  now: () => number = deviceTime;

  private seconds = 0;
  private length = 0;
  private paused = false;
  private shown = true;
  /** Milliseconds that the player was away, and since when he is. */
  private away = 0;
  private leftAt = 0;
  private busy = false;
  private arrived: Arrived[] = [];
  private timers: Timer[] = [];
  private lastTimer = 0;
  private watchers: ((shown: boolean) => void)[] = [];

  /** Seconds of frame time since start. */
  get time() {
    return this.seconds;
  }

  /** Length of the last frame. */
  get dt() {
    return this.length;
  }

  /** Device time without the player's absences: whoever waits for a load gives it the time that he was there to wait. */
  get present() {
    return (this.shown ? this.now() : this.leftAt) - this.away;
  }

  get isPaused() {
    return this.paused;
  }

  /**
   * One frame: what arrived (loads, answers, timers, input), `start`, `update`, scheduled callbacks, tweens,
   * skeletons and scrolling, layout and text, drawing.
   */
  advance(dt: number): void {
    if (this.busy) {
      log.error(new Error('A frame was asked for inside a frame.'));
      return;
    }
    this.busy = true;
    try {
      frame.number++;
      this.hearArrivals();
      const stands = this.paused || !this.shown;
      this.length = stands ? 0 : Math.max(0, dt) || 0;
      this.seconds += this.length;
      for (const step of frameSteps) {
        if (!stands || step === 'layout' || step === 'draw') runStep(step, this.length);
      }
    } finally {
      this.busy = false;
    }
  }

  /** Frames go on, but only what arrived from outside is handled, and the picture drawn. */
  pause(): void {
    this.paused = true;
  }

  /** Does nothing when the engine runs. */
  resume(): void {
    this.paused = false;
  }

  /** A wall-clock timer that outlives scenes and runs while the engine is paused. Answers with its id. */
  setTimer(callback: () => void, milliseconds: number): number {
    const id = ++this.lastTimer;
    this.timers.push({ id, at: this.now() + milliseconds, run: callback });
    return id;
  }

  clearTimer(id: number): void {
    this.timers = this.timers.filter((timer) => timer.id !== id);
  }

  /** Hands over something that happened outside; it runs at the start of the next frame, in order of arrival. */
  post(arrived: () => void): void {
    this.arrived.push({ at: this.now(), run: arrived });
  }

  /** The player left the game or came back. */
  onVisibility(listener: (shown: boolean) => void): () => void {
    const watcher = (shown: boolean) => listener(shown);
    this.watchers = [...this.watchers, watcher];
    return () => {
      this.watchers = this.watchers.filter((other) => other !== watcher);
    };
  }

  /**
   * Reported by the shell, and with each touch again, since hosts forget to: silences sound and stops the clock while hidden.
   * Nothing stays paused for whoever is there.
   */
  setShown(shown: boolean): void {
    if (shown) this.resume();
    if (shown === this.shown) return;
    if (shown) this.away += this.now() - this.leftAt;
    else this.leftAt = this.now();
    this.shown = shown;
    shownChanged.send(shown);
    for (const watcher of this.watchers) callMethod(undefined, watcher, shown);
  }

  /** Back to an empty stage, for tests. */
  reset(): void {
    engineReset.send();
    settle();
    this.now = deviceTime;
    this.seconds = 0;
    this.length = 0;
    this.paused = false;
    this.shown = true;
    this.away = 0;
    this.arrived = [];
    this.timers = [];
    this.watchers = [];
    log.lines.length = 0;
  }

  /** What arrives while these run waits for the next frame. */
  private hearArrivals() {
    settle();
    const now = this.now();
    const due = this.timers.filter((timer) => timer.at <= now);
    const arrivals: Arrived[] = due.length === 0 ? this.arrived : [...this.arrived, ...due].sort((one, other) => one.at - other.at);
    this.arrived = [];
    frame.arriving = true;
    for (const one of arrivals) {
      if ('id' in one) {
        // An earlier one may have cancelled it.
        if (!this.timers.includes(one as Timer)) continue;
        this.clearTimer((one as Timer).id);
      }
      callMethod(undefined, one.run);
    }
    frame.arriving = false;
  }
}

export const engine = new Engine();
