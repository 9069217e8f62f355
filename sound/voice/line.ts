/** From a line to syllables that know their tone, their moment and their length. */

import { aloud, curl } from './aloud';
import { type Manner, mannerOf } from './voices';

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
const rests: Record<string, number> = { '、': 0.1, ',': 0.17, ';': 0.22, ':': 0.2, '.': 0.3, '!': 0.28, '?': 0.3, '…': 0.42, '~': 0.2 };

/** Seconds of a syllable at ease. All take the same time, whatever they say: Chinese beats like that. */
export const beat = 0.205;

/** A line without a word is a silence that one notices. */
const shortest = 0.5;

const phrasesIn = (line: string) =>
  [...line.matchAll(/([^、,;:.!?…~]+)([、,;:.!?…~]*)/g)].map(([, said, signs]) => ({ said, sign: signs[0] ?? '.' }));

/** How many beats the last syllable of a phrase is held. */
const held = (sign: string, drawl: number) => drawl * (sign === '~' ? 1.6 : 1);

const phraseSeconds = (syllables: number, sign: string, { pace, drawl }: Manner) => (beat * (syllables - 1 + held(sign, drawl))) / pace;

const restSeconds = (sign: string, { pace }: Manner) => rests[sign] / pace;

/** Whole thousandths, so that a length survives being written down. */
function total(phrases: { syllables: number; sign: string }[], manner: Manner): number {
  let end = 0;
  let rest = 0;
  for (const { syllables, sign } of phrases) {
    end += rest + phraseSeconds(syllables, sign, manner);
    rest = restSeconds(sign, manner);
  }
  return Math.ceil(Math.max(shortest, end + manner.room * 0.8) * 1000) / 1000;
}

/**
 * How long a written Chinese sentence takes to say. The only rule for it: the build, the subtitles and the voice itself
 * keep to it, and it needs no dictionary.
 */
export function secondsOf(text: string, voice?: string, mood?: string): number {
  const phrases = phrasesIn(aloud(text).replace(curl, '$1'));
  return total(
    phrases.map(({ said, sign }) => ({ syllables: [...said].length, sign })),
    mannerOf({ voice, mood }),
  );
}

/** The same length, known from the line in pinyin. */
export const lengthOf = (phrases: Phrase[], manner: Manner) =>
  total(
    phrases.map(({ syllables, sign }) => ({ syllables: syllables.length, sign })),
    manner,
  );

/** When the last syllable ends. */
export function endOf(phrases: Phrase[]): number {
  const last = phrases.at(-1)?.syllables.at(-1);
  return last ? last.start + last.seconds : 0;
}

/** 'ni3hao3, xiao3 lao3shu3!': what belongs together is written together, for the sake of the third tones. */
export function read(line: string, manner: Manner): Phrase[] {
  const phrases: Phrase[] = [];
  let start = 0;
  for (const { said, sign } of phrasesIn(line.toLowerCase())) {
    const words = said.split(/\s+/).map((word) => [...word.matchAll(/([a-zü]+)([0-5]?)/g)]);
    const tones = changed(words.map((word) => word.map(([, , tone]) => (Number(tone) || 5) as Syllable['tone'])));
    if (!tones.length) continue;
    // The light tone leaves a little of its time to the others.
    const shares = tones.map((tone, index) => (tone === 5 ? 0.78 : 1) * (index === tones.length - 1 ? held(sign, manner.drawl) : 1));
    const unit = phraseSeconds(tones.length, sign, manner) / shares.reduce((sum, share) => sum + share);
    const syllables = words.flat().map(([, text], index) => {
      const seconds = shares[index] * unit;
      start += seconds;
      return { text, tone: tones[index], start: start - seconds, seconds };
    });
    phrases.push({ syllables, sign });
    start += restSeconds(sign, manner);
  }
  return phrases;
}

/** Two third tones in a row are hard to say: the first rises, within words before it does between them. */
function changed(words: Syllable['tone'][][]): Syllable['tone'][] {
  const rise = (tones: Syllable['tone'][]) => tones.map((tone, index) => (tone === 3 && tones[index + 1] === 3 ? 2 : tone));
  const tones = rise(words.flatMap(rise));
  return tones.map((tone, index) => (tone === 3 && index < tones.length - 1 ? 'low' : tone));
}
