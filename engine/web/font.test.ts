import { afterEach, expect, test, vi } from 'vitest';
import { log } from '../log/log';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  ['fails', () => Promise.reject(new Error('no network')), 'error'],
  ['never comes', () => new Promise(() => {}), 'warn'],
] as const)('nobody waits long for a font that %s, and one line tells of it', async (_, load, level) => {
  vi.useFakeTimers();
  vi.stubGlobal('navigator', { userAgent: '' });
  vi.stubGlobal('fetch', load);
  log.print = undefined;
  const { bringFont } = await import('./font');
  const brought = bringFont('Font/lost', 'lost.woff2');
  await vi.advanceTimersByTimeAsync(2000);
  await brought;
  expect(log.texts(level)).toEqual([expect.stringContaining('Font/lost')]);
});
