import { type Curve, draw, random, sampleRate, sine } from '../curve';
import { place, Sound } from '../sound';
import { endOf, type Phrase } from './line';
import { melody } from './melody';
import { Mouth } from './mouth';
import type { Manner } from './voices';

/** Vocal cords and breath sound through the throat, what hisses does so at the teeth. */
export function speak(phrases: Phrase[], manner: Manner): Sound {
  const seconds = endOf(phrases);
  const { tongue, muffled, voice, breaths, hisses } = new Mouth(phrases);
  const voiced = cords(melody(phrases, manner).over(seconds), seconds, manner).times(voice.over(seconds));
  const moving = tongue.map((track) => track.over(seconds));
  const open = place([[0, voiced], ...breaths]).throat(moving, manner.size);
  return place([[0, open.low(muffled.over(seconds), 0.6)], ...hisses]);
}

/** They open slowly, close softly, and never twice in the same way. */
function cords(pitch: Curve, seconds: number, { press, rough, breath, size, tremble }: Manner): Sound {
  const samples = new Float32Array(Math.round(seconds * sampleRate));
  const pitches = draw(pitch, samples.length);
  const open = 0.68 - 0.08 * press;
  // Soft cords take a moment to close, which dulls the sound.
  const snap = 1 - Math.exp((-2 * Math.PI * 3500 * press) / size / sampleRate);
  let [phase, air, dull] = [0, 0, 0];
  let [speed, volume] = [1, 1];
  for (let n = 0; n < samples.length; n++) {
    const step = (pitches[n] / sampleRate) * speed;
    phase += step;
    if (phase >= 1) {
      phase -= 1;
      speed = 1 + rough * (random() * 2 - 1);
      volume = 1 + 4 * rough * (random() * 2 - 1) + 5 * tremble * sine((n / sampleRate) * 6);
    }
    const share = phase / open;
    const edge = step / open;
    let push = share < 1 ? share * (2 - 3 * share) : 0;
    // Rounds off the jump at the closing, which would else fold back as whistling at high pitches.
    if (share >= 1 && share < 1 + edge) push -= 0.5 * (1 - (share - 1) / edge) ** 2;
    else if (share < 1 && share > 1 - edge) push += 0.5 * (1 - (1 - share) / edge) ** 2;
    // Air streams through while they stand open: more of a sigh than a hiss.
    air += 0.2 * (random() - 0.5 - air);
    const breathed = 2.5 * breath * air * (share < 1 ? 1 : 0.4);
    dull += snap * ((1 - breath) * push * volume + breathed - dull);
    samples[n] = dull;
  }
  return new Sound(samples);
}
