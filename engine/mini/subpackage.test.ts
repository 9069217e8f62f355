import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { engine } from '../clock/clock';
import type { MiniHost } from './host';
import { Subpackage } from './subpackage';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('one that stands still is given up where the host tells how it comes along, and still counts for whoever has asked again', async () => {
  const calls: { arrive(): void; progress(): void }[] = [];
  const host: Partial<MiniHost> = {
    loadSubpackage: ({ success }) => ({
      onProgressUpdate: (progress) => calls.push({ progress, arrive: () => success({}) }),
    }),
  };
  const subpackage = new Subpackage(host as MiniHost, 'ui');
  const first = subpackage.load().then(
    () => 'there',
    () => 'given up',
  );
  await vi.advanceTimersByTimeAsync(15_000);
  calls[0].progress();
  await vi.advanceTimersByTimeAsync(15_000);
  calls[0].progress();
  await vi.advanceTimersByTimeAsync(21_000);
  expect(await first).toBe('given up');
  // A loader's next attempt.
  engine.advance(0);
  await expect(subpackage.load()).rejects.toThrow('nothing comes');
  for (const _ of [1, 2]) engine.advance(0);
  const second = subpackage.load();
  calls[0].arrive();
  await second;
  expect(calls).toHaveLength(2);
});
