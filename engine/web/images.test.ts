import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { WebImages } from './images';

/** Requests by their addresses; stopped ones have gone. */
const open = new Map<string, (file: Blob) => void>();
const asked: string[] = [];

vi.mock('./line', () => ({
  bring: (url: string, { signal }: { signal: AbortSignal }) =>
    new Promise<Blob>((come, fail) => {
      asked.push(url);
      open.set(url, come);
      signal.addEventListener('abort', () => {
        open.delete(url);
        fail(new Error('stopped'));
      });
    }),
}));

async function arrive(url: string) {
  open.get(url)!(new Blob([url]));
  open.delete(url);
  await vi.advanceTimersByTimeAsync(0);
}
const underWay = () => [...open.keys()].join('');

let images: WebImages;
beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('createImageBitmap', async (file: Blob) => ({ width: file.size, height: 1 }));
  images = new WebImages();
  open.clear();
  asked.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('what a player waits for has the line to itself, and all else goes on when the scene has come', async () => {
  images.fetchAhead(['a', 'b', 'c']);
  void images.load('cover');
  expect(underWay()).toBe('cover');
  images.giveWay();
  // Its script comes first.
  await vi.advanceTimersByTimeAsync(1000);
  expect(underWay()).toBe('');
  void images.load('x');
  expect(underWay()).toBe('x');
  await arrive('x');
  // The next of its pictures is asked for a little later.
  await vi.advanceTimersByTimeAsync(200);
  void images.load('y');
  expect(underWay()).toBe('y');
  await arrive('y');
  await vi.advanceTimersByTimeAsync(500);
  expect(underWay()).toBe('cover');
  await arrive('cover');
  await vi.advanceTimersByTimeAsync(500);
  expect(underWay()).toBe('ab');
});

it('what a scene wants of that which is under way goes on', async () => {
  for (const url of ['x', 'y']) void images.load(url);
  images.giveWay();
  images.hurry('x');
  await vi.advanceTimersByTimeAsync(1000);
  expect([underWay(), asked]).toEqual(['x', ['x', 'y']]);
});

it('a picture that comes ahead is not asked for again when it is wanted', async () => {
  images.fetchAhead(['a', 'b']);
  await arrive('a');
  const pictures = Promise.all(['a', 'b'].map((url) => images.load(url)));
  await arrive('b');
  expect([(await pictures).length, asked]).toEqual([2, ['a', 'b']]);
});

it.each([
  ['has no way to unpack a picture beside the game', undefined],
  ['refuses to', () => Promise.reject(new TypeError())],
])('a browser that %s shows it all the same', async (_what, createImageBitmap) => {
  vi.stubGlobal('createImageBitmap', createImageBitmap);
  vi.stubGlobal(
    'Image',
    class {
      decode = async () => {};
    },
  );
  const picture = images.load('a');
  await arrive('a');
  expect(await picture).toMatchObject({ src: 'a' });
});
