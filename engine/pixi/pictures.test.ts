/*
 * Checks that Pictures closes an unpacked image both when its address is freed and when the same
 * address is loaded again.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import type { Images } from './pictures';

let Pictures: typeof import('./pictures').Pictures;

beforeAll(async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  ({ Pictures } = await import('./pictures'));
});

test('an unpacked picture is let go of with its sheet, and when a newer one takes its place', async () => {
  const open = new Set<number>();
  let made = 0;
  const unpack = () => {
    const picture = ++made;
    open.add(picture);
    return { width: 8, height: 8, close: () => open.delete(picture) };
  };
  const images: Images = { load: async () => unpack(), fetchAhead() {} };
  const pictures = new Pictures(
    images,
    () => {},
    () => 1,
  );
  // Makes pictures 1, 2 and 3; the second load of 'kept' closes 2, and freeing 'left' closes 1, so
  // 3 stays open.
  for (const url of ['left', 'kept', 'kept']) await pictures.load(url);
  pictures.free('left');
  expect([...open]).toEqual([3]);
});
