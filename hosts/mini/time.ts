import { real } from './bare';

/** The phone's clock, which only the test moves. What the host does for the game takes no time on it. */
export class Time {
  private now = Date.now();
  private lastId = 0;
  private readonly timers = new Map<number, { at: number; run(): void; every?: number }>();
  private readonly frames = new Map<number, (time: number) => void>();
  private readonly errands = new Set<Promise<unknown>>();

  constructor(private readonly blame: (error: unknown) => void) {
    Date.now = () => this.now;
  }

  readonly globals = {
    setTimeout: (run: (value: unknown) => void, after = 0, value?: unknown) => this.set(() => run(value), after),
    setInterval: (run: () => void, every: number) => this.set(run, every, every),
    clearTimeout: (id: number) => void this.timers.delete(id),
    clearInterval: (id: number) => void this.timers.delete(id),
    requestAnimationFrame: (run: (time: number) => void) => {
      this.frames.set(++this.lastId, run);
      return this.lastId;
    },
    cancelAnimationFrame: (id: number) => void this.frames.delete(id),
  };

  /** No frame comes before it is done. */
  errand<Result>(work: Promise<Result>): Promise<Result> {
    const done = () => void this.errands.delete(watched);
    const watched = work.then(done, done);
    this.errands.add(watched);
    return work;
  }

  async frame(milliseconds: number) {
    await this.rest();
    this.now += milliseconds;
    for (const [id, timer] of [...this.timers]) {
      if (timer.at > this.now || !this.timers.delete(id)) continue;
      if (timer.every) this.timers.set(id, { ...timer, at: this.now + timer.every });
      this.guarded(timer.run);
    }
    for (const [id, run] of [...this.frames]) if (this.frames.delete(id)) this.guarded(() => run(this.now));
  }

  async rest() {
    do {
      await Promise.all(this.errands);
      // By the next task every chain of promises has run out.
      await new Promise((done) => {
        real.channel.port1.onmessage = done;
        real.channel.port2.postMessage(0);
      });
    } while (this.errands.size);
  }

  private set(run: () => void, after: number, every?: number) {
    this.timers.set(++this.lastId, { at: this.now + after, run, every });
    return this.lastId;
  }

  private guarded(run: () => void) {
    try {
      run();
    } catch (error) {
      this.blame(error);
    }
  }
}
