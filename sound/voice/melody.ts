/** The pitch of a spoken line: the tones of its syllables on top of the tune of the sentence. */

import { sine } from '../curve';
import type { Phrase, Syllable } from './line';
import { Track } from './track';
import type { Manner } from './voices';

/** What the voice aims at during a syllable, evenly spread, in semitones from its middle. */
const tones = {
  1: [4, 4],
  2: [-3, -2.5, 6],
  3: [-5, -7, -6.5, 0],
  4: [6, 3, -6],
  low: [-5, -7],
};

/** The light tone has no aim of its own: it falls from the tone before it, only after a low one it bounces up. */
const light = { 1: -1.5, 2: -0.5, 3: 2, 4: -5, 5: -4, low: 2 };

/** How the tune of a sentence moves to its last syllable, and on through that one. */
const tunes: Record<string, { start: number; end: number; last: number }> = {
  '?': { start: 0, end: 2, last: 3.5 },
  '!': { start: 2, end: -1, last: -1 },
  '.': { start: 1, end: -1.5, last: -1.5 },
  '…': { start: 0, end: -1, last: 0 },
  '~': { start: 1, end: 1.5, last: 1 },
};
const unfinished = { start: 1, end: -0.5, last: 0.5 };

/** Seconds that the muscles of the throat lag behind, three times in a row. */
const lag = 0.013;

/** Seconds between two looks at the melody. */
const step = 0.002;

/** The pitch in hertz. */
export function melody(phrases: Phrase[], { pitch, range, tremble }: Manner): Track {
  const track = new Track();
  for (const { syllables, sign } of phrases) {
    const tune = tunes[sign] ?? unfinished;
    const last = syllables.length - 1;
    let followed: number[] | undefined;
    for (const [index, { tone, start, seconds }] of syllables.entries()) {
      const aims = aimsOf(tone, syllables[index - 1]?.tone);
      const height = tune.start + ((tune.end - tune.start) * index) / Math.max(1, last);
      // The muscles start a little early, so that the melody does not trail behind the words.
      const from = start - lag * 2;
      for (let share = 0; share < 1; share += step / seconds) {
        const place = share * (aims.length - 1);
        const before = Math.floor(place);
        const aim = aims[before] + (aims[before + 1] - aims[before]) * (place - before);
        let wanted = aim * range + height + (index === last ? tune.last * share : 0);
        followed ??= [wanted, wanted, wanted];
        followed = followed.map((value) => (wanted = value + (step / lag) * (wanted - value)));
        // A long last syllable sings a little.
        const moment = Math.max(0, from + share * seconds);
        const sway = 1 + (tremble + (index === last ? 0.01 * share : 0)) * sine(moment * 6);
        track.at(moment, pitch * sway * 2 ** (wanted / 12));
      }
    }
  }
  return track;
}

function aimsOf(tone: Syllable['tone'], before: Syllable['tone'] = 1): number[] {
  return tone === 5 ? [light[before], light[before] - 1] : tones[tone];
}
