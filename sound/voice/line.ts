/** From written pinyin to syllables that know their tone, their moment and their length. */

import type { Manner } from './voices';

export interface Syllable {
  /** Without its tone: 'hao'. */
  text: string;
  /** 1 to 4 as in pinyin, 5 is the light one, 'low' a third tone that has no time to rise again. */
  tone: 1 | 2 | 3 | 4 | 5 | 'low';
  start: number;
  seconds: number;
}

/** What is said in one breath, and the sign after it. */
export interface Phrase {
  syllables: Syllable[];
  sign: string;
}

/** Seconds of silence after each sign. */
export const rests: Record<string, number> = { '、': 0.1, ',': 0.17, ';': 0.22, ':': 0.2, '.': 0.32, '!': 0.3, '?': 0.32, '…': 0.45 };

/** Seconds of a syllable at ease. All take the same time, whatever they say: Chinese beats like that. */
export const beat = 0.215;

/** 'ni3hao3, xiao3 lao3shu3!': what belongs together is written together, for the sake of the third tones. */
export function read(line: string, { pace, drawl }: Manner): Phrase[] {
  const phrases: Phrase[] = [];
  let start = 0;
  for (const [, said, signs] of line.toLowerCase().matchAll(/([^、,;:.!?…]+)([、,;:.!?…]*)/g)) {
    const words = said.split(/\s+/).map((word) => [...word.matchAll(/([a-zü]+)([0-5]?)/g)]);
    const tones = changed(words.map((word) => word.map(([, , tone]) => (Number(tone) || 5) as Syllable['tone'])));
    const syllables = words.flat().map(([, text], index) => {
      const tone = tones[index];
      const last = index === tones.length - 1;
      const seconds = (beat / pace) * (tone === 5 ? 0.78 : 1) * (last ? drawl : 1);
      start += seconds;
      return { text, tone, start: start - seconds, seconds };
    });
    if (!syllables.length) continue;
    phrases.push({ syllables, sign: signs[0] ?? '.' });
    start += (rests[signs[0]] ?? 0) / pace;
  }
  return phrases;
}

export function endOf(phrases: Phrase[]): number {
  const last = phrases.at(-1)?.syllables.at(-1);
  return last ? last.start + last.seconds : 0;
}

/** Two third tones in a row are hard to say: the first rises, within words before it does between them. */
function changed(words: Syllable['tone'][][]): Syllable['tone'][] {
  const rise = (tones: Syllable['tone'][]) => tones.map((tone, index) => (tone === 3 && tones[index + 1] === 3 ? 2 : tone));
  const tones = rise(words.flatMap(rise));
  return tones.map((tone, index) => (tone === 3 && index < tones.length - 1 ? 'low' : tone));
}
