/** Does what the test asks, one thing at a time: the first message sets the handset up, each later one calls a method. */
import { real } from './bare';
import { Handset, type Setup } from './handset';

export interface Question {
  of: 'handset' | 'runtime' | 'probe';
  method: string;
  values: unknown[];
}

let handset: Handset | undefined;

async function answer(message: Setup | Question) {
  if ('host' in message) return void (handset = new Handset(message));
  const { of, method, values } = message;
  const owner = (of === 'handset' ? handset : handset?.[of]) as unknown as Record<string, (...values: unknown[]) => unknown>;
  const result = await owner[method](...values);
  // What answers with itself can't be sent.
  return result === owner ? undefined : result;
}

real.listen('message', ({ data }) =>
  answer(data).then(
    (result) => real.postMessage({ result }),
    (error) => real.postMessage({ error: error.stack ?? String(error) }),
  ),
);
