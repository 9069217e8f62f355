/**
 * Spoken Chinese without recordings: say('ni3 hao3!', { voice: 'granny', mood: 'angry' }). The build turns each written
 * sentence into such a line.
 */

import { seedRandom } from './curve';
import { voiceLoudness } from './loudness';
import { Sound } from './sound';
import { lengthOf, read } from './voice/line';
import { speak } from './voice/throat';
import { mannerOf, type Speech, wordsOf } from './voice/voices';

/** Every line sounds the same each time, so it may be kept or made anew. It lasts as long as `secondsOf` says. */
export function say(line: string, speech: Speech = {}): Sound {
  const manner = mannerOf(speech);
  const phrases = read(inWordsOf(speech, line), manner);
  const seconds = lengthOf(phrases, manner);
  if (!phrases.length) return Sound.silence(seconds);
  seedRandom(1);
  return speak(phrases, manner)
    .room(manner.room, 0.03 + manner.room / 15)
    .finished(voiceLoudness)
    .lasting(seconds);
}

/** Animals keep the melody and the length of the line. The same syllable always becomes the same word, like in a language. */
function inWordsOf(speech: Speech, line: string): string {
  const words = wordsOf(speech);
  if (!words) return line;
  const pick = (syllable: string) => words[[...syllable].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % words.length];
  return line.toLowerCase().replace(/[a-zü]+/g, pick);
}
