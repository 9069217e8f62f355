/** A piece of mono sound and all that can be done to it. Every method gives a new one. */

import { type Curve, draw, random, sampleRate } from './curve';
import { mouth } from './speech';

/** Far below hearing: processors get slow when a filter fades into numbers near 1e-300. */
const hush = 1e-18;

export class Sound {
  constructor(
    readonly samples: Float32Array,
    readonly loops = false,
  ) {}

  static silence(seconds: number): Sound {
    return new Sound(new Float32Array(Math.round(seconds * sampleRate)));
  }

  get seconds(): number {
    return this.samples.length / sampleRate;
  }

  times(volume: Curve): Sound {
    const samples = draw(volume, this.samples.length);
    for (let n = 0; n < samples.length; n++) samples[n] *= this.samples[n];
    return new Sound(samples);
  }

  after(seconds: number): Sound {
    return place([[seconds, this]]);
  }

  /** Keeps what lies below a pitch. `sharp` above 1 lets that pitch itself ring. */
  low(pitch: Curve, sharp = 0.7): Sound {
    return this.filter(pitch, sharp, 1, 0, 0);
  }

  high(pitch: Curve, sharp = 0.7): Sound {
    return this.filter(pitch, sharp, 0, 0, 1);
  }

  /** Keeps what lies around a pitch: `sharp` 1 is a wide band, 20 nearly a tone. */
  band(pitch: Curve, sharp = 1): Sound {
    return this.filter(pitch, sharp, 0, 1, 0);
  }

  /** The box around a sound (a door, a guitar, a chest) lifts a few pitches: [pitch, how much]. */
  body(...peaks: [pitch: number, lift: number][]): Sound {
    return peaks.reduce<Sound>((sound, [pitch, lift]) => sound.filter(pitch, 5, 1, 1 + lift, 1), this);
  }

  private filter(pitch: Curve, sharp: number, low: number, band: number, high: number): Sound {
    const input = this.samples;
    const samples = new Float32Array(input.length);
    const pitches = draw(pitch, typeof pitch === 'number' ? 1 : input.length);
    const width = 1 / sharp;
    let [first, second] = [0, 0];
    // A moving pitch is followed twice in a millisecond: nobody hears smaller steps.
    const stride = typeof pitch === 'number' ? input.length : 16;
    for (let start = 0; start < input.length; start += stride) {
      const bend = Math.tan(Math.PI * Math.min(0.48, Math.max(10, pitches[start]) / sampleRate));
      const damping = bend + width;
      const scale = 1 / (1 + bend * damping);
      const end = Math.min(input.length, start + stride);
      for (let n = start; n < end; n++) {
        const highs = (input[n] + hush - damping * first - second) * scale;
        const mids = first + bend * highs;
        const lows = second + bend * mids;
        first = mids + bend * highs;
        second = lows + bend * mids;
        samples[n] = low * lows + band * width * mids + high * highs;
      }
    }
    return new Sound(samples);
  }

  /** Sends the sound through a mouth that forms these letters one after the other, evenly spread. */
  says(text: string, size = 1): Sound {
    const moving = (['first', 'second', 'third'] as const).map(
      (name) => (looks: number) => draw(mouth(text, name, (this.seconds * looks) / this.samples.length), looks),
    );
    return this.throat(moving, size).times(mouth(text, 'volume', this.seconds));
  }

  /** Sends the sound through a throat of five resonances. The lower ones move as given, the others rest. */
  throat(moving: ((looks: number) => Float32Array)[], size = 1): Sound {
    const { length } = this.samples;
    const samples = this.samples.slice();
    // Mouths are slow: one look in 32 samples is enough.
    const look = 32;
    const pitches = moving.map((curve) => curve(Math.ceil(length / look)));
    for (let index = 0; index < 5; index++) {
      // Each resonance replaces one of an evenly open throat, so that the highs stay as bright as they came.
      const neutral = 500 + 1000 * index;
      const open = resonator(neutral / size, 900 / size);
      let [before, beforeThat] = [0, 0];
      for (let start = 0; start < length; start += look) {
        const pitch = pitches[index]?.[start / look] ?? neutral;
        const shaped = resonator(pitch / size, (60 + pitch / 20) / size);
        const volume = Math.min(1, neutral / pitch) ** 2 / open.input;
        const end = Math.min(length, start + look);
        for (let n = start; n < end; n++) {
          const now = shaped.input * (samples[n] + hush) + shaped.last * before + shaped.older * beforeThat;
          samples[n] = (now - open.last * before - open.older * beforeThat) * volume;
          beforeThat = before;
          before = now;
        }
      }
    }
    return new Sound(samples);
  }

  /** Overloads the sound: 1 is hardly heard, 10 is a broken speaker. Makes low sounds audible on phones. */
  drive(amount: number): Sound {
    const samples = this.samples.slice();
    for (let n = 0; n < samples.length; n++) {
      const loud = samples[n] * amount;
      samples[n] = loud / Math.sqrt(1 + loud * loud);
    }
    return new Sound(samples);
  }

  /** Echoes of a room that fade in `seconds`: .15 a cupboard, .4 a kitchen, 2 a hall. */
  room(seconds: number, share = 0.25): Sound {
    const dry = new Float32Array(this.samples.length + Math.round(seconds * 0.8 * sampleRate));
    dry.set(this.samples);
    const echoes = new Float32Array(dry.length);
    const width = Math.min(1, 0.3 + seconds * 0.6);
    // Four walls whose echoes never meet…
    for (const gap of [0.0297, 0.0371, 0.0411, 0.0437]) {
      const delay = Math.round(gap * width * sampleRate);
      const keep = 10 ** ((-3 * delay) / sampleRate / seconds);
      const wall = dry.slice();
      let dull = 0;
      for (let n = delay; n < wall.length; n++) {
        const echo = wall[n - delay];
        dull += 0.6 * (echo - dull);
        wall[n] += keep * dull;
        echoes[n] += echo;
      }
    }
    // …and two diffusers that blur them into one tail.
    for (const gap of [0.005, 0.0017]) {
      const delay = Math.round(gap * sampleRate);
      const sums = echoes.slice();
      for (let n = delay; n < sums.length; n++) {
        sums[n] += 0.6 * sums[n - delay];
        echoes[n] = sums[n - delay] - 0.6 * sums[n];
      }
    }
    return mix(this, new Sound(echoes).times(share));
  }

  /** Blends the end into the start, so that a steady noise can go on for ever. Comes last in a recipe, like cycle. */
  loop(blend = 0.3): Sound {
    const { samples } = this.high(25);
    const overlap = Math.round(blend * sampleRate);
    const length = samples.length - overlap;
    const looped = samples.slice(0, length);
    for (let n = 0; n < overlap; n++) {
      const angle = (Math.PI / 2) * (n / overlap);
      looped[n] = samples[n] * Math.sin(angle) + samples[length + n] * Math.cos(angle);
    }
    return new Sound(looped, true);
  }

  /** A rhythm that starts again every `seconds`: what still rings then goes on into the next round. */
  cycle(seconds: number): Sound {
    const { samples } = this.high(25);
    const looped = new Float32Array(Math.round(seconds * sampleRate));
    for (let n = 0; n < samples.length; n++) looped[n % looped.length] += samples[n];
    return new Sound(looped, true);
  }

  /**
   * How loud the loudest stretch seems, in decibels below full scale (LUFS, as broadcasters weigh it).
   * Ears sum up about a fifth of a second.
   */
  loudness(stretch = 0.2): number {
    const { samples } = this.high(38, 0.5).filter(1682, Math.SQRT1_2, 1, 1.26, 1.585);
    const stride = Math.round((stretch / 4) * sampleRate);
    const blocks = [0, 0, 0];
    for (let start = 0; start < samples.length; start += stride) {
      let energy = 0;
      const end = Math.min(samples.length, start + stride);
      for (let n = start; n < end; n++) energy += samples[n] * samples[n];
      blocks.push(energy);
    }
    const stretches = blocks.map((energy, n) => energy + (blocks[n + 1] ?? 0) + (blocks[n + 2] ?? 0) + (blocks[n + 3] ?? 0));
    return -0.69 + 10 * Math.log10(Math.max(1e-10, ...stretches) / (4 * stride));
  }

  get peak(): number {
    let peak = 0;
    for (let n = 0; n < this.samples.length; n++) peak = Math.max(peak, Math.abs(this.samples[n]));
    return peak;
  }

  /** Ready to play: free of clicks and silence, at the given loudness, peaks rounded off. */
  finished(loudness: number, stretch?: number): Sound {
    const clean = this.loops ? this : this.high(25);
    const { samples, peak } = clean;
    const gain = Math.min(10 ** ((loudness - clean.loudness(stretch)) / 20), 2 / peak);
    let length = samples.length;
    if (!this.loops) while (length > 1 && Math.abs(samples[length - 1]) < peak / 1000) length--;
    const done = samples.slice(0, length);
    for (let n = 0; n < length; n++) done[n] = softLimit(done[n] * gain);
    const [fadeIn, fadeOut] = this.loops ? [0, 0] : [8, Math.min(length, 200)];
    for (let n = 0; n < fadeIn; n++) done[n] *= n / fadeIn;
    for (let n = 0; n < fadeOut; n++) done[length - 1 - n] *= n / fadeOut;
    return new Sound(done, this.loops);
  }

  /** Exactly so long: filled up with silence, or faded out in time. */
  lasting(seconds: number): Sound {
    const { samples } = Sound.silence(seconds);
    samples.set(this.samples.subarray(0, samples.length));
    const fade = this.samples.length > samples.length ? Math.min(samples.length, 400) : 0;
    for (let n = 0; n < fade; n++) samples[samples.length - 1 - n] *= n / fade;
    return new Sound(samples);
  }

  addTo(target: Float32Array, start: number): void {
    for (let n = 0; n < this.samples.length; n++) target[start + n] += this.samples[n];
  }
}

/** Weights for a sample and the two results before it: together they ring at a pitch. */
function resonator(pitch: number, width: number): { input: number; last: number; older: number } {
  const keep = Math.exp((-Math.PI * width) / sampleRate);
  const last = 2 * keep * Math.cos(Math.min(2.9, (2 * Math.PI * pitch) / sampleRate));
  const older = -keep * keep;
  return { input: 1 - last - older, last, older };
}

/** Leaves quiet samples alone and bends loud ones so that they never pass .95. */
function softLimit(sample: number): number {
  const over = Math.abs(sample) - 0.6;
  return over <= 0 ? sample : Math.sign(sample) * (0.6 + 0.35 * Math.tanh(over / 0.35));
}

export function mix(...sounds: Sound[]): Sound {
  const samples = new Float32Array(Math.max(...sounds.map((sound) => sound.samples.length)));
  for (const sound of sounds) sound.addTo(samples, 0);
  return new Sound(samples);
}

/** One after the other, `gap` seconds from start to start. */
export function series(count: number, gap: number, make: (index: number) => Sound): Sound {
  return place(Array.from({ length: count }, (_, index) => [index * gap, make(index)]));
}

/** At random moments within `seconds`; `make` gets the moment as a share from 0 to 1. */
export function scatter(count: number, seconds: number, make: (share: number) => Sound): Sound {
  return place(
    Array.from({ length: count }, (_, index) => {
      // Chance only moves each within its own slot: pure chance would leave holes.
      const share = (index + random()) / count;
      return [share * seconds, make(share)];
    }),
  );
}

/** Something that happens at each of these moments. */
export const at = (moments: number[], make: (index: number) => Sound): Sound =>
  place(moments.map((seconds, index) => [seconds, make(index)]));

/** Each sound at its own moment. */
export function place(parts: [seconds: number, sound: Sound][]): Sound {
  const ends = parts.map(([seconds, sound]) => Math.round(seconds * sampleRate) + sound.samples.length);
  const samples = new Float32Array(Math.max(...ends));
  for (const [seconds, sound] of parts) sound.addTo(samples, Math.round(seconds * sampleRate));
  return new Sound(samples);
}
