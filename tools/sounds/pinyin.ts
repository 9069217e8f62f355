/**
 * From a written sentence to the line that `say` takes: "你好，小老鼠！" → "ni3hao3, xiao3 lao3shu3!"
 * For the time when the game is built: the dictionary is far too heavy for a phone.
 */

import { pinyin } from 'pinyin-pro';
import { aloud, curl } from 'sound/voice/aloud';
import { guessesIn, reread } from './readings';

const words = new Intl.Segmenter('zh', { granularity: 'word' });

const isCharacter = (sign: string) => /\p{Script=Han}/u.test(sign);

/** The dictionary knows that 不 and 一 change their tone before others. */
const syllablesOf = (read: string, said?: string) => reread(read, pinyin(read, { toneType: 'num', type: 'array', v: true }), said);

/** Characters with two readings, of which the voice had to take one: "长 zhang3". */
export function guessed(sentence: string, said?: string): string[] {
  const read = aloud(sentence);
  return guessesIn(read, said).map((place) => `${read[place]} ${syllablesOf(read, said)[place]}`);
}

/** `said` puts right what is misread in this one sentence: "假没批 jia4 mei2 pi1". */
export function spoken(sentence: string, said?: string): string {
  const read = aloud(sentence);
  const syllables = syllablesOf(read, said);
  const curls = new Set([...read.matchAll(curl)].map(({ index }) => index + 1));
  let line = '';
  let place = 0;
  for (const { segment } of words.segment(read)) {
    for (const character of segment) {
      const syllable = syllables[place].replace('ê', 'ei');
      if (curls.has(place)) line = line.trimEnd().replace(/\d$/, 'r$&');
      else if (!isCharacter(character)) line = line.trimEnd() + character;
      else if (/^[a-zü]+\d$/.test(syllable)) line += syllable;
      else throw new Error(`Nobody knows how "${character}" is said in "${sentence}".`);
      place++;
    }
    line += ' ';
  }
  return line.trimEnd();
}
