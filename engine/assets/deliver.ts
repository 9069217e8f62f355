import { engine } from '../clock/clock';
import { engineReset } from '../clock/frame';
import { log } from '../log/log';

/** What is on its way, or waits for the next frame to be handed over; and when something last came over the line, by `engine.present`. */
export const loads = { running: 0, lastSign: 0 };
/** Grows with every reset: what was asked for before is nobody's any more. */
let life = 0;

engineReset.read(() => {
  life++;
  loads.running = 0;
  loads.lastSign = 0;
});

/** Whoever brings something calls this with each piece: a slow line is none that has gone. */
export function comes() {
  loads.lastSign = engine.present;
}

/** Counts a load that nobody is told about. */
export function countLoad(load: Promise<unknown>) {
  const started = life;
  const end = () => {
    if (started === life) loads.running--;
  };
  loads.running++;
  load.then(comes, () => {}).then(end);
}

/** Hands a result over at the start of a frame, never inside the call. A failure is logged under the name of what was wanted. */
export function deliver<T>(wanted: string, work: () => T | Promise<T>, done: (error: Error | null, result: T | null) => void) {
  const started = life;
  loads.running++;
  const arrive = (error: Error | null, result: T | null) => {
    if (started !== life) return;
    engine.post(() => {
      loads.running--;
      done(error, result);
    });
  };
  const fail = (reason: unknown) => {
    const error = reason instanceof Error ? reason : new Error(String(reason));
    if (started === life) log.error(`${wanted} can't be loaded:`, error);
    arrive(error, null);
  };
  try {
    const result = work();
    if (result instanceof Promise)
      result.then((value) => {
        comes();
        arrive(null, value);
      }, fail);
    else arrive(null, result);
  } catch (error) {
    fail(error);
  }
}
