/** A new player wins the first thirty levels of the built game: in the hall, nothing of them may have stayed. */
import { type Seat, withGame } from './built';
import type { Figure } from './figure';

const few = 3;
const many = 30;
/** In MB: the main tune takes 13. */
const mostForSounds = 20;

/** Keeps the pixels of all that the graphics card was given and has not given back. */
const countTextures = `{
  const card = WebGL2RenderingContext.prototype;
  const { deleteTexture } = card;
  window.textures = new Map();
  // PixiJS would take from the card what has not been drawn for a minute, and keep the picture.
  performance.now = () => 0;
  const bound = {};
  let unit;
  card.activeTexture = (which) => (unit = which);
  card.bindTexture = (_target, texture) => (bound[unit] = texture);
  card.texImage2D = (_target, _level, _format, width, height, ...rest) => {
    const image = rest.length > 1 ? { width, height } : rest[0];
    textures.set(bound[unit], image.width * image.height);
  };
  card.deleteTexture = function (texture) {
    textures.delete(texture);
    deleteTexture.call(this, texture);
  };
}`;

/**
 * The more often something has run, the more of it the browser compiles: that is no leak of ours. And it drops the bytecode of
 * what has not run for half a minute, so that a slow machine would measure less than a fast one: here every collection does.
 */
const withoutCompiler = [
  '--js-flags=--no-opt --no-maglev --no-sparkplug --stress-flush-code',
  // For the next visit it notes each place that it compiles, and here it compiles the same ones again and again.
  '--disable-features=LocalCompileHints',
];

/** Keeps an eye on the samples of all sounds: they are not in the heap. */
const countSamples = `{
  const { copyToChannel } = AudioBuffer.prototype;
  window.sounds = [];
  AudioBuffer.prototype.copyToChannel = function (...words) {
    sounds.push(new WeakRef(this));
    copyToChannel.apply(this, words);
  };
}`;

/** A pixel takes four bytes, and so does a sample. */
const megabytes = (counts: number[]) => counts.reduce((sum, one) => sum + one * 4, 0) / 1e6;

async function measure({ page }: Seat) {
  const memory = await page.context().newCDPSession(page);
  // What one collection frees lets the next free more.
  const collect = async () => {
    for (let i = 0; i < 3; i++) await memory.send('HeapProfiler.collectGarbage');
  };
  await collect();
  const pixels = await page.evaluate<number[]>('[...textures.values()]');
  const samples = await page.evaluate<number[]>('(sounds = sounds.filter((one) => one.deref())).map((one) => one.deref().length)');
  // These lists are ours, and shorter now.
  await collect();
  const { usedSize } = await memory.send('Runtime.getHeapUsage');
  return { heap: usedSize / 1e6, textures: megabytes(pixels), sounds: megabytes(samples) };
}

export default async (): Promise<Figure[]> =>
  withGame(withoutCompiler, async (open) => {
    const seat = await open(countTextures + countSamples);
    const bare = await measure(seat);
    const levels = (await seat.ask('list')).slice(0, many);
    await seat.ask('learn', levels);
    // The player and his solutions are no part of the game, and must not make what it keeps look smaller or larger.
    const ours = { heap: (await measure(seat)).heap - bare.heap, textures: 0 };
    // A level's pictures stay until another is ready, so the last one is the same both times.
    await seat.ask('playThrough', [...levels.slice(0, few), levels[0]]);
    const before = await measure(seat);
    await seat.ask('playThrough', [...levels.slice(few), levels[0]]);
    const after = await measure(seat);
    const growth = (['heap', 'textures'] as const).map((what) => {
      const [first, last] = [before[what] - ours[what], after[what] - ours[what]];
      const name = `${what} after ${many} different levels (${last.toFixed(2)} MB), against ${few} (${first.toFixed(2)} MB)`;
      return { name, value: (100 * last) / first, unit: '%', limit: 105 };
    });
    return [...growth, { name: `sounds kept after ${many} levels`, value: after.sounds, unit: 'MB', limit: mostForSounds }];
  });
