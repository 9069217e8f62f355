/**
 * npx tsx tools/sounds/show.ts                       a table of all sounds
 * npx tsx tools/sounds/show.ts catMeow snore          also writes their WAV files and spectrograms to out/sounds/
 * npx tsx tools/sounds/show.ts voice                 a table of all who speak, in every mood
 * npx tsx tools/sounds/show.ts voice granny-angry    also writes WAV files and spectrograms
 *
 * Loudness is that of the loudest fifth of a second. The average is what counts for music.
 */

import { mkdirSync, writeFileSync } from 'node:fs';
import { effect, moodNames, type Sound, say, tuneNames, voiceNames, wavFile } from 'sound';
import { recipes } from 'sound/effects';
import { spoken } from './pinyin';
import { spectrogram } from './spectrogram';

const folder = 'out/sounds';
const [first, ...others] = process.argv.slice(2);
const speaks = first === 'voice';
const line = spoken('你怎么现在才来？快进来坐！');

const make = (name: string): Sound => {
  if (!speaks) return effect(name);
  const [voice, mood] = name.split('-');
  return say(line, { voice, mood });
};

const all = speaks ? voiceNames.flatMap((voice) => moodNames.map((mood) => `${voice}-${mood}`)) : [...Object.keys(recipes), ...tuneNames];
const wanted = speaks ? others : process.argv.slice(2);

console.log('name               seconds  loudness  average  on a phone  peak   made in');
for (const name of wanted.length ? wanted : all) {
  const start = performance.now();
  const sound = make(name);
  const duration = performance.now() - start;
  // Small speakers are silent below some 400 Hz: a sound that loses much there needs more overtones.
  const onPhone = sound.high(400).high(400).loudness() - sound.loudness();
  console.log(
    name.padEnd(18),
    sound.seconds.toFixed(2).padStart(7),
    sound.loudness().toFixed(1).padStart(9),
    sound.loudness(sound.seconds).toFixed(1).padStart(8),
    onPhone.toFixed(1).padStart(11),
    sound.peak.toFixed(2).padStart(6),
    `${duration.toFixed(1)} ms`.padStart(9),
  );
  if (!wanted.length) continue;
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${name}.wav`, wavFile(sound));
  writeFileSync(`${folder}/${name}.png`, spectrogram(sound));
}
