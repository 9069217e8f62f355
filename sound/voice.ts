/**
 * Spoken Chinese without recordings: say('ni3 hao3!', { voice: 'granny', mood: 'angry' }).
 * `pinyin.ts` turns a written sentence into such a line.
 */

import { sampleRate, seedRandom } from './curve';
import { effectLoudness } from './effects';
import { Sound } from './sound';
import { endOf, read } from './voice/line';
import { speak } from './voice/throat';
import { mannerOf, type Speech, wordsOf } from './voice/voices';

export { type Animal, animals, type Mood, moods, type Person, people, type Speech } from './voice/voices';

/** A little below the effects, which are short and have to stand out. */
const voiceLoudness = effectLoudness - 3;

/** Every line sounds the same each time, so it may be kept or made anew. */
export function say(line: string, speech: Speech = {}): Sound {
  const manner = mannerOf(speech);
  const phrases = read(line, manner);
  const samples = new Float32Array(Math.round(secondsOf(line, speech) * sampleRate));
  // A line of mere dots stays silent.
  if (phrases.length) {
    seedRandom(1);
    const spoken = speak(phrases, manner)
      .room(manner.room, 0.03 + manner.room / 15)
      .finished(voiceLoudness);
    samples.set(spoken.samples.subarray(0, samples.length));
  }
  return new Sound(samples);
}

/** How long the line will be, without making it: for subtitles. The same for say and babble. */
export function secondsOf(line: string, speech: Speech = {}): number {
  const manner = mannerOf(speech);
  return endOf(read(line, manner)) + manner.room * 0.8;
}

/** Talk without meaning that keeps the melody and length of the line: for animals, and for players of any language. */
export function babble(line: string, speech: Speech = {}): Sound {
  const words = wordsOf(speech);
  // The same syllable always becomes the same word, so that one seems to hear a language.
  const pick = (syllable: string) => words[[...syllable].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % words.length];
  return say(line.toLowerCase().replace(/[a-zü]+/g, pick), speech);
}
