/** Values that change over time, and the one source of chance. */

/** Enough for everything a phone's speaker can play, and a quarter less work than 44100. */
export const sampleRate = 32000;

/**
 * A value over time: a number, or value, seconds, value, seconds, value…
 * [200, .1, 900, .3, 500] rises from 200 to 900 in 0.1 s, then falls to 500 in 0.3 s and stays there.
 * A source lasts as long as its volume curve.
 */
export type Curve = number | readonly number[] | ((length: number) => Float32Array);

export function draw(curve: Curve, length: number): Float32Array {
  if (typeof curve === 'function') return curve(length);
  const values = new Float32Array(length);
  if (typeof curve === 'number') return values.fill(curve);
  let start = 0;
  for (let point = 2; point < curve.length; point += 2) {
    const end = Math.min(length, start + Math.round(curve[point - 1] * sampleRate));
    // Straight lines between square roots come close to how ears judge both pitch and loudness, and can reach 0.
    const first = Math.sqrt(curve[point - 2]);
    const step = (Math.sqrt(curve[point]) - first) / (end - start);
    for (let n = start; n < end; n++) {
      const root = first + step * (n - start);
      values[n] = root * root;
    }
    start = end;
  }
  return values.fill(curve[curve.length - 1], start);
}

export function lengthOf(curve: readonly number[]): number {
  let seconds = 0;
  for (let point = 1; point < curve.length; point += 2) seconds += curve[point];
  return Math.round(seconds * sampleRate);
}

const sines = Float32Array.from({ length: 4097 }, (_, n) => Math.sin((2 * Math.PI * n) / 4096));

/** The sine after so many turns: several times quicker than Math.sin, and as clean to the ear. */
export function sine(turns: number): number {
  const place = (turns - Math.floor(turns)) * 4096;
  const before = Math.floor(place);
  return sines[before] + (sines[before + 1] - sines[before]) * (place - before);
}

/** Vibrato on a pitch, tremolo on a volume: `depth` .05 sways by 5 %. */
export function wobble(curve: Curve, perSecond: number, depth: number): Curve {
  return (length) => {
    const values = draw(curve, length);
    for (let n = 0; n < length; n++) values[n] *= 1 + depth * sine((perSecond * n) / sampleRate);
    return values;
  };
}

/** Like wobble, but irregular: what makes voices and engines alive. */
export function shake(curve: Curve, perSecond: number, depth: number): Curve {
  return (length) => {
    const values = draw(curve, length);
    const stride = Math.ceil(sampleRate / perSecond);
    let turn = 0;
    for (let start = 0; start < length; start += stride) {
      const next = depth * (random() * 2 - 1);
      const end = Math.min(length, start + stride);
      for (let n = start; n < end; n++) values[n] *= 1 + turn + ((next - turn) * (n - start)) / stride;
      turn = next;
    }
    return values;
  };
}

let randomState = 1;

/** The same seed gives the same sound again, sample by sample. */
export function seedRandom(seed: number): void {
  randomState = Math.imul(seed, 0x9e3779b1) | 1;
}

/** From 0 to 1. */
export function random(): number {
  randomState ^= randomState << 13;
  randomState ^= randomState >>> 17;
  randomState ^= randomState << 5;
  return (randomState >>> 0) / 0x100000000;
}

export function between(low: number, high: number): number {
  return low + (high - low) * random();
}
