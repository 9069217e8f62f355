/**
 * Sources of sound. What they give can be shaped further by the methods of `Sound`:
 *   noise([0, .01, 1, .3, 0]).low([6000, .3, 400]).room(.2)
 */

import { type Curve, draw, lengthOf, random, sampleRate, shake, sine } from './curve';
import { mix, Sound } from './sound';
import { mouth } from './speech';

export { between, type Curve, random, shake, wobble } from './curve';
export { at, mix, place, Sound, scatter, series } from './sound';

export type Wave = 'sine' | 'triangle' | 'saw' | 'square';

export function tone(pitch: Curve, volume: readonly number[], wave: Wave = 'sine'): Sound {
  const length = lengthOf(volume);
  const pitches = draw(pitch, length);
  const samples = draw(volume, length);
  let phase = 0;
  for (let n = 0; n < length; n++) {
    const step = pitches[n] / sampleRate;
    phase += step;
    if (phase >= 1) phase -= 1;
    if (wave === 'sine') samples[n] *= sine(phase);
    else if (wave === 'triangle') samples[n] *= 1 - 4 * Math.abs(phase - 0.5);
    else if (wave === 'saw') samples[n] *= saw(phase, step);
    else samples[n] *= saw(phase, step) - saw((phase + 0.5) % 1, step);
  }
  return new Sound(samples);
}

/** Rounds off the jump, which would else fold back as whistling at high pitches. */
function saw(phase: number, step: number): number {
  let corner = 0;
  if (phase < step) corner = -((1 - phase / step) ** 2);
  else if (phase > 1 - step) corner = (1 - (1 - phase) / step) ** 2;
  return 2 * phase - 1 - corner;
}

/** One sine bends another: bells, horns, robots. `ratio` 1, 2, 3 is harmonic, 1.4 clangs; `depth` 0 to 8 is brightness. */
export function fm(pitch: Curve, volume: readonly number[], ratio: number, depth: Curve): Sound {
  const length = lengthOf(volume);
  const pitches = draw(pitch, length);
  const depths = draw(depth, length);
  const samples = draw(volume, length);
  let turns = 0;
  for (let n = 0; n < length; n++) {
    turns += pitches[n] / sampleRate;
    samples[n] *= sine(turns + (depths[n] / 2 / Math.PI) * sine(turns * ratio));
  }
  return new Sound(samples);
}

export function noise(volume: readonly number[]): Sound {
  const samples = draw(volume, lengthOf(volume));
  for (let n = 0; n < samples.length; n++) samples[n] *= random() * 2 - 1;
  return new Sound(samples);
}

/** A plucked string that fades in `seconds`. `soft` 0 is steel, 1 is a finger on gut. */
export function pluck(pitch: number, seconds: number, soft = 0.5): Sound {
  const samples = new Float32Array(Math.round(seconds * sampleRate));
  const period = sampleRate / pitch;
  const whole = Math.floor(period - 1);
  const rest = period - 1 - whole;
  const keep = 10 ** (-3 / (seconds * pitch));
  const blur = 0.02 + 0.22 * soft;
  // Pulled a fifth from its end, the string starts as a short high step and a long low one.
  for (let n = 0; n < whole + 3; n++) samples[n] = n % period < period / 5 ? 0.8 : -0.2;
  for (let n = whole + 3; n < samples.length; n++) {
    const at = n - whole;
    const now = blur * (samples[at] + samples[at - 2]) + (1 - 2 * blur) * samples[at - 1];
    const before = blur * (samples[at - 1] + samples[at - 3]) + (1 - 2 * blur) * samples[at - 2];
    samples[n] = keep * ((1 - rest) * now + rest * before);
  }
  return new Sound(samples);
}

/** How things ring when struck: partials as [times the pitch, volume, times the ringing time]. */
// prettier-ignore
const materials = {
  wood: [
    [1, 1, 1],
    [2.57, 0.5, 0.6],
    [4.2, 0.35, 0.4],
    [6.1, 0.2, 0.3],
    [8.8, 0.1, 0.2],
  ],
  marimba: [
    [1, 1, 1],
    [3.93, 0.22, 0.35],
    [9.6, 0.08, 0.12],
  ],
  glass: [
    [1, 0.7, 1],
    [2.32, 1, 0.8],
    [4.25, 0.7, 0.6],
    [6.63, 0.5, 0.4],
    [9.38, 0.3, 0.3],
  ],
  metal: [
    [1, 1, 1],
    [2.76, 0.7, 0.8],
    [5.4, 0.5, 0.55],
    [8.93, 0.3, 0.35],
    [13.3, 0.15, 0.2],
  ],
  bell: [
    [0.5, 0.4, 1.2],
    [1, 1, 1],
    [1.19, 0.5, 0.8],
    [1.5, 0.25, 0.6],
    [2, 0.8, 0.6],
    [2.74, 0.3, 0.4],
    [4.1, 0.2, 0.25],
  ],
  plate: [
    [1, 0.8, 1],
    [1.73, 1, 0.9],
    [2.33, 0.8, 0.9],
    [3.91, 0.7, 0.7],
    [4.11, 0.6, 0.7],
    [6.3, 0.4, 0.5],
    [6.71, 0.4, 0.4],
  ],
  skin: [
    [1, 1, 1],
    [1.59, 0.7, 0.6],
    [2.14, 0.5, 0.5],
    [2.3, 0.35, 0.4],
    [2.65, 0.3, 0.35],
    [2.92, 0.25, 0.3],
  ],
} satisfies Record<string, [number, number, number][]>;

export type Material = keyof typeof materials;

/** Something struck once; its lowest partial fades in `seconds`. */
export function strike(material: Material, pitch: number, seconds: number): Sound {
  const samples = new Float32Array(Math.round(seconds * 1.2 * sampleRate));
  for (const [ratio, volume, ringing] of materials[material]) {
    const angle = (2 * Math.PI * pitch * ratio) / sampleRate;
    if (angle > 2.8) continue;
    const length = Math.min(samples.length, Math.round(seconds * ringing * sampleRate));
    const keep = 10 ** (-3 / length);
    // A sine that fades by itself: each sample follows from the last two, which is far quicker than Math.sin.
    const swing = 2 * keep * Math.cos(angle);
    let before = 0;
    let now = volume * Math.sin(angle);
    for (let n = 1; n < length; n++) {
      samples[n] += now;
      const next = swing * now - keep * keep * before;
      before = now;
      now = next;
    }
  }
  return new Sound(samples);
}

export interface VoiceStyle {
  /** Size of the throat: 1 man, .85 woman, .7 child, .6 cat, 1.25 cow. */
  size?: number;
  breath?: number;
  /** How unsteady the pitch is. */
  rough?: number;
}

/** Anything with a throat: voice('miau', [500, .2, 750, .4, 420], [0, .1, 1, .5, 0], { size: .6 }). */
export function voice(says: string, pitch: Curve, volume: readonly number[], style: VoiceStyle = {}): Sound {
  const { size = 1, breath = 0.08, rough = 0.02 } = style;
  const cords = tone(shake(pitch, 60, rough), volume, 'saw').low(2400 / size);
  const air = mouth(says, 'air', cords.seconds);
  const voiced = air.map((value, n) => (n % 2 ? value : 1 - value));
  const breathed = air.map((value, n) => (n % 2 ? value : value + breath));
  return mix(cords.times(voiced), noise(volume).times(breathed)).says(says, size);
}

/** The pitch of a note: 'A4' is 440, 'C#5' and 'Bb3' work too. */
export function note(name: string): number {
  const step = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 }[name[0]] ?? NaN;
  const shift = name[1] === '#' ? 1 : name[1] === 'b' ? -1 : 0;
  return 440 * 2 ** ((step + shift) / 12 + Number(name.at(-1)) - 4);
}
