import { noise, type Sound } from '../synth';
import { type Initial, type Letter, letters, spell } from './letters';
import { beat, type Phrase, type Syllable } from './line';
import { Track } from './track';

/** Seconds that the tongue takes from the gap to the vowel, and from the vowel to the next gap. */
const glide = 0.02;

/** Lips and nose open and close at once. */
const snap = 0.008;

/** How lips, tongue and breath move through a line. */
export class Mouth {
  /** The three lower resonances. They glide from each letter to the next, across the syllables too. */
  readonly tongue = [new Track(), new Track(), new Track()];
  readonly muffled = new Track();
  readonly voice = new Track();
  readonly hisses: [moment: number, sound: Sound][] = [];
  readonly breaths: [moment: number, sound: Sound][] = [];
  private lips = letters.a[3];

  constructor(phrases: Phrase[]) {
    for (const { syllables } of phrases) {
      this.voice.at(syllables[0].start, 0);
      const spelled = syllables.map(({ text }) => spell(text));
      for (const [index, syllable] of syllables.entries()) {
        const { initial, vowels } = spelled[index];
        const next = spelled[index + 1];
        const from = initial ? this.begin(initial, vowels[0], syllable) : syllable.start;
        this.open(vowels, from, syllable, !next);
        if (!next || isSilent(next.initial)) this.voice.at(syllable.start + syllable.seconds, 0);
      }
    }
  }

  private pose(moment: number, shape: readonly number[]): void {
    for (const [index, track] of this.tongue.entries()) track.at(moment, shape[index]);
    this.muffled.at(moment - snap, this.lips);
    this.lips = shape[3];
    this.muffled.at(moment, this.lips);
  }

  /** Up to the moment when the voice sets in, which it gives back. */
  private begin(initial: Initial, vowel: Letter, { start, seconds }: Syllable): number {
    const [first, second, third, free, closed, hum, muffled, hiss, hissPitch, hissVolume, breath] = initial;
    const hurry = Math.min(1.15, seconds / beat);
    const gap = start + closed * hurry;
    const open = gap + hiss * hurry;
    const voiced = open + breath * hurry;
    const shape = [first, second + free * (vowel[1] - second), third + (free / 2) * (vowel[2] - third), muffled];
    this.pose(Math.min(start + 0.01, open), shape);
    this.pose(open, shape);
    this.pose(open + snap, [...shape.slice(0, 3), letters.a[3]]);
    // What was closed bursts open; what was not swells while the voice before it still fades.
    const swell = closed ? 0.002 : 0.04 * hurry;
    const early = closed ? 0 : Math.min(start, 0.02);
    if (hiss) {
      const volume = [0, swell, hissVolume, early + hiss * hurry - swell, hissVolume * 0.8, 0.004, 0];
      this.hisses.push([gap - early, noise(volume).band(hissPitch, 1.2).band(hissPitch, 1.2)]);
    }
    if (breath) this.breaths.push([open - early, noise([0, swell, 0.15, early + voiced - open, 0.07, 0.02, 0])]);
    if (hum) {
      this.voice.at(start + 0.01, hum);
      this.voice.at(gap, hum);
    }
    if (voiced > gap) this.voice.at(voiced, 0);
    return voiced;
  }

  private open(vowels: Letter[], from: number, { start, seconds, tone }: Syllable, fades: boolean): void {
    const end = start + seconds;
    const first = from + glide;
    const last = Math.max(first + glide / 2, end - glide);
    const light = tone === 5;
    const held = vowels.length > 1 ? vowels : [vowels[0], vowels[0]];
    let volume = 0;
    for (const [index, letter] of held.entries()) {
      const share = index / (held.length - 1);
      const moment = first + (last - first) * share;
      volume = letter[4] * (light ? 0.6 : 1) * (fades ? 1 - 0.41 * share : 1);
      // A closed mouth opens more quickly than the tongue gets to the vowel.
      if (!index && from > start) this.voice.at(from + 0.006, volume * 0.84);
      this.voice.at(moment, volume);
      // The light tone leaves the tongue no time to reach its place.
      this.pose(moment, light ? letter.map((value, n) => value + 0.32 * (letters.x[n] - value)) : letter);
    }
    this.voice.at(end - 0.009, volume);
  }
}

/** Behind some letters the voice stands still. */
const isSilent = ([, , , , , hum = 1]: Initial | [] = []) => !hum;
