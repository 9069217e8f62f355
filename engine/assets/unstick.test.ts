/*
 * Runs `unstick` on a fake clock with a patience of 10 milliseconds, and checks both whose answer
 * counts and how often the file was asked for again.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { unstick } from './unstick';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const never = () => new Promise<string>(() => {});
const after = (milliseconds: number) => new Promise<string>((done) => setTimeout(done, milliseconds, 'first'));

it.each([
  ['a quick one is asked for once', () => after(5), [], 'first'],
  ['a slow one still counts', () => after(15), [never], 'first'],
  ['one that hangs is asked for until it comes', never, [never, () => Promise.reject(new Error('offline')), async () => 'anew'], 'anew'],
])('%s', async (_what, first, later, expected) => {
  let asked = 0;
  // In the last row the requests at 10, 20 and 30 milliseconds hang, fail and answer, so `asked`
  // ends at 3.
  const result = unstick(first(), () => later[asked++](), 10);
  await vi.advanceTimersByTimeAsync(100);
  expect([await result, asked]).toEqual([expected, later.length]);
});
