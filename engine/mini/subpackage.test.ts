/*
 * Checks when a `load` gives up, with hosts that are slow, silent or stall midway. Fake timers
 * move the waiting time, while `engine.advance(0)` moves the frames that tell a repeated question
 * from a new attempt. What one load learns of the host stays in the module, so the second test
 * starts from what the first left.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { engine } from '../clock/clock';
import type { MiniHost } from './host';
import { Subpackage } from './subpackage';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('a host that tells nothing on the way keeps nobody waiting for more than two minutes, however slow or silent it was before', async () => {
  const slow: Partial<MiniHost> = { loadSubpackage: ({ success }) => void setTimeout(success, 100_000) };
  const first = new Subpackage(slow as MiniHost, 'ui').load();
  await vi.advanceTimersByTimeAsync(100_000);
  await first;
  const silent: Partial<MiniHost> = { loadSubpackage: () => undefined };
  const next = new Subpackage(silent as MiniHost, 'home');
  // Each silence doubles the allowance, but the cap of 120 s holds, so 121 s end every round.
  for (const _ of [1, 2, 3]) {
    const end = next.load().catch(() => 'given up');
    await vi.advanceTimersByTimeAsync(121_000);
    expect(await Promise.race([end, 'still waiting'])).toBe('given up');
    for (const _ of [1, 2]) engine.advance(0);
  }
});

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
  // The refused `load` moved `missedIn` on, so two more frames must pass before the host is asked
  // anew. The first request's late answer then settles the second `load` too.
  for (const _ of [1, 2]) engine.advance(0);
  const second = subpackage.load();
  calls[0].arrive();
  await second;
  expect(calls).toHaveLength(2);
});
