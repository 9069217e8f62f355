import { log } from '../log/log';

/** What one frame does after scripts have heard what arrived from outside, in this order. */
export const frameSteps = ['start', 'update', 'callbacks', 'tweens', 'figures', 'layout', 'draw'] as const;
export type FrameStep = (typeof frameSteps)[number];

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
  for (const share of work[step]) share(dt);
}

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
    if (--depth === 0) settle();
  }
}

/** Once control is back with the engine; at once when no script runs under it. Asking twice for the same does it once. */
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
