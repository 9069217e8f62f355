import { comes } from '../assets/deliver';
import { engine } from '../clock/clock';
import type { Answers, Task } from './host';

/** Milliseconds without a sign of life: long enough for a slow line, and within what a level waits. */
export const patience = 20_000;

export class Silence extends Error {}

/** The answer of a call that takes `success` and `fail`. A host that keeps silent has failed, but not while the player is away. */
export function answerOf<Answer>(
  what: string,
  call: (answers: Answers<Answer>) => Task | undefined,
  longest = () => patience,
): Promise<Answer> {
  let lastSign = engine.present;
  let watch: ReturnType<typeof setInterval> | undefined;
  return new Promise<Answer>((success, failed) => {
    const task = call({ success, fail: (refusal) => failed(new Error(`${what}: ${refusal?.errMsg}`)) });
    task?.onProgressUpdate?.(() => {
      comes();
      lastSign = engine.present;
    });
    watch = setInterval(() => {
      if (engine.present - lastSign < longest()) return;
      failed(new Silence(`${what}: nothing comes`));
      task?.abort?.();
    }, 1000);
  }).finally(() => clearInterval(watch));
}
