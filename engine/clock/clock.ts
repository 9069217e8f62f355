const later = (): never => {
  throw new Error('not built yet');
};

/**
 * Frame time moves only through `advance`; device time is a clock of its own (milliseconds since 1970). Tests replace
 * device time by one that goes along with the frames.
 */
export class Engine {
  /** Device time in milliseconds. */
  now: () => number = () => Date.now();
  /** Seconds of frame time since start. */
  declare readonly time: number;
  /** Length of the last frame. */
  declare readonly dt: number;
  declare readonly isPaused: boolean;

  /**
   * One frame: what arrived (loads, answers, timers, input), `start`, `update`, scheduled callbacks, tweens,
   * skeletons and scrolling, layout and text, drawing.
   */
  advance(_dt: number): void {
    later();
  }

  /** Frames go on, but only what arrived from outside is handled, and the picture drawn. */
  pause(): void {
    later();
  }

  /** Does nothing when the engine runs. */
  resume(): void {
    later();
  }

  /** A wall-clock timer that outlives scenes and runs while the engine is paused. Answers with its id. */
  setTimer(_callback: () => void, _milliseconds: number): number {
    return later();
  }

  clearTimer(_id: number): void {
    later();
  }

  /** Hands over something that happened outside; it runs at the start of the next frame, in order of arrival. */
  post(_arrived: () => void): void {
    later();
  }

  /** The player left the game or came back. */
  onVisibility(_listener: (shown: boolean) => void): () => void {
    return later();
  }

  /** Reported by the shell: silences sound and stops the clock while hidden. */
  setShown(_shown: boolean): void {
    later();
  }

  /** Back to an empty stage, for tests. */
  reset(): void {
    later();
  }
}

export const engine = new Engine();
