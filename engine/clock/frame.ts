import { log } from '../log/log';
import { Notice } from './notice';

/** What one frame does after scripts have heard what arrived from outside, in this order. */
export const frameSteps = ['start', 'update', 'callbacks', 'tweens', 'figures', 'layout', 'draw'] as const;
export type FrameStep = (typeof frameSteps)[number];

/** `engine.reset()`: modules drop what they keep. */
export const engineReset = new Notice<[]>();
/** The player left the game (false) or came back. */
export const shownChanged = new Notice<[shown: boolean]>();

/**
 * Sums of frame lengths miss round numbers by a hair: six frames of 1/60 s are a little less than 0.1 s. What is due
 * within this many seconds is due now, for callbacks and movements alike, so that both end in the same frame.
 */
export const timeSlack = 1e-7;

const work: Record<FrameStep, ((dt: number) => void)[]> = {
  start: [],
  update: [],
  callbacks: [],
  tweens: [],
  figures: [],
  layout: [],
  draw: [],
};

/** Each module of the engine brings its share of a frame. What it returns takes the share out again. */
export function inFrame(step: FrameStep, share: (dt: number) => void): () => void {
  work[step].push(share);
  return () => {
    work[step] = work[step].filter((other) => other !== share);
  };
}

export function runStep(step: FrameStep, dt: number) {
  settle();
  for (const share of work[step]) {
    try {
      share(dt);
    } catch (error) {
      log.error(error);
    }
  }
}

/** Counts the frames. */
export const frame = { number: 0, arriving: false };

/**
 * The number of the first frame whose length counts for something started now: this one as long as scripts hear what
 * arrived from outside, otherwise the next.
 */
export const countsFrom = () => (frame.arriving ? frame.number : frame.number + 1);

let depth = 0;
const whenBack = new Set<() => void>();

/**
 * Every call from the engine into a script goes through here: an exception is logged and stops nothing else, and what
 * has to wait until no script runs any more (`afterScripts`) is done on the way back.
 */
export function callScript<T>(script: () => T): T | undefined {
  depth++;
  try {
    return script();
  } catch (error) {
    log.error(error);
    return undefined;
  } finally {
    if (--depth === 0 && whenBack.size > 0) settle();
  }
}

/** The same for what is called again and again: needs no closure. */
export function callMethod<Values extends unknown[]>(self: unknown, method: (...values: Values) => unknown, ...values: Values) {
  depth++;
  try {
    method.apply(self, values);
  } catch (error) {
    log.error(error);
  } finally {
    if (--depth === 0 && whenBack.size > 0) settle();
  }
}

export const isScriptRunning = () => depth > 0;

/** Once control is back with the engine, at the latest when the next step of a frame begins. Asking twice for the same does it once. */
export function afterScripts(task: () => void) {
  whenBack.add(task);
}

/** The engine also calls this at the start of each frame step, for changes made from outside of any script call. */
export function settle() {
  if (depth > 0) return;
  for (const task of whenBack) {
    whenBack.delete(task);
    task();
  }
}
