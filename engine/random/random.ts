/** The one source of chance, so that a test can replay what happened. */
let state = (Date.now() ^ 0x9e3779b9) >>> 0;

export function seedRandom(seed: number) {
  state = seed >>> 0;
}

/** A number from 0 up to, but without, 1. */
export function random(): number {
  state = (state + 0x6d2b79f5) >>> 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
}

/** The same, but drawn by the device: for what must differ between players who start at the same moment. No test can replay it. */
export function trueRandom(): number {
  const { crypto } = globalThis as { crypto?: Crypto };
  return crypto?.getRandomValues ? crypto.getRandomValues(new Uint32Array(1))[0] / 4294967296 : Math.random();
}

/** Puts a list into random order, in place. */
export function shuffle<T>(list: T[]): T[] {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(random() * (last + 1));
    [list[last], list[other]] = [list[other], list[last]];
  }
  return list;
}
