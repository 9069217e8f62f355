import { comes } from '../assets/deliver';
import type { Answers, Task } from './host';

/** Milliseconds without a sign of life: long enough for a slow line, and within what a level waits. */
const patience = 20_000;

export class Silence extends Error {}

/** The answer of a call that takes `success` and `fail`. A host that keeps silent has failed. */
export function answerOf<Answer>(what: string, call: (answers: Answers<Answer>) => Task | undefined): Promise<Answer> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  return new Promise<Answer>((success, failed) => {
    const task = call({ success, fail: (refusal) => failed(new Error(`${what}: ${refusal?.errMsg}`)) });
    const watch = () => {
      clearTimeout(limit);
      limit = setTimeout(() => {
        failed(new Silence(`${what}: nothing comes`));
        task?.abort?.();
      }, patience);
    };
    task?.onProgressUpdate?.(() => {
      comes();
      watch();
    });
    watch();
  }).finally(() => clearTimeout(limit));
}
