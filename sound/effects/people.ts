/** Mouths, noses, bellies. */

import { between, type Curve, mix, noise, place, random, type Sound, series, shake, tone, voice, wobble } from '../synth';

/** Flesh flapping in a stream of air: the pitch is how often it flaps. */
function flap(pitch: Curve, volume: readonly number[], unrest = 0.12): Sound {
  return mix(tone(shake(pitch, 40, unrest), volume, 'saw'), noise(volume).low(1500).times(0.5))
    .times(shake(0.7, 50, 0.5))
    .drive(2.5)
    .high(130)
    .body([480, 1.5], [1050, 1.5])
    .low(2800);
}

const ha = (says: string, pitch: number, size: number) =>
  voice(says, [pitch, 0.05, pitch * 1.15, 0.1, pitch * 0.85], [0, 0.02, 1, 0.08, 0.8, 0.06, 0], { size, breath: 0.15 });

/** Talk without words, one syllable for each that the line would have. It ends like a question. */
export function babble(syllables: number, pitch = 235, size = 0.8): Sound {
  const words = ['baa', 'duu', 'mii', 'naa', 'goo', 'wee', 'yoo', 'taa', 'kuu', 'lii', 'soo', 'pee'];
  return series(syllables, 0.15, (step) => {
    const start = pitch * between(0.8, 1.2);
    const end = start * (step === syllables - 1 ? 1.4 : between(0.8, 1.2));
    const word = words[Math.floor(random() * words.length)];
    return voice(word, [start, 0.15, end], [0, 0.02, 1, 0.1, 0.8, 0.05, 0], { size });
  });
}

export const peopleSounds = {
  oh: () => voice('oou', [230, 0.07, 390, 0.3, 210], [0, 0.03, 1, 0.2, 0.8, 0.15, 0], { size: 0.85 }),

  laugh: () => series(7, 0.165, (step) => ha('haaa', 250 - step * 14, 0.95).times(1 - step * 0.09)).room(0.25, 0.08),

  giggle: () => series(8, 0.15, (step) => ha('hiie', 520 + (step % 3) * 45 - step * 12, 0.7).times(1 - step * 0.08)).room(0.2, 0.08),

  babble: () => babble(6),

  babyCry: () => {
    const wail = (pitch: number, seconds: number) =>
      voice(
        'weaaae',
        wobble([pitch * 0.75, 0.12, pitch, seconds * 0.5, pitch * 0.97, seconds * 0.5, pitch * 0.7], 7, 0.025),
        [0, 0.08, 1, seconds, 0.8, 0.12, 0],
        { size: 0.58, breath: 0.12, rough: 0.05 },
      );
    const gasp = voice('ie', 620, [0, 0.12, 0.12, 0.05, 0], { size: 0.6, breath: 3 });
    return place([
      [0, wail(470, 0.75)],
      [1.03, gasp],
      [1.25, wail(510, 1)],
    ]).room(0.3, 0.08);
  },

  sneeze: () =>
    place([
      [0, voice('hea', [230, 0.25, 330], [0, 0.2, 0.4, 0.05, 0], { size: 0.85, breath: 0.4 })],
      [0.36, voice('hea', [270, 0.25, 430], [0, 0.22, 0.6, 0.05, 0], { size: 0.85, breath: 0.4 })],
      [0.74, voice('tcciuuu', [480, 0.4, 210], [0, 0.01, 4, 0.17, 1.3, 0.25, 0], { size: 0.85, breath: 0.3 })],
    ]).room(0.35, 0.12),

  snore: () =>
    place([
      [0, voice('ooea', shake([34, 0.9, 46], 20, 0.15), [0, 0.3, 0.7, 0.5, 1, 0.12, 0], { size: 1.05, breath: 1.2, rough: 0.2 })],
      [1.25, noise([0, 0.2, 1, 0.6, 0]).band(1100, 0.8).says('uuo').times(2.5)],
      [1.25, tone(wobble([760, 0.8, 520], 6, 0.02), [0, 0.25, 0.25, 0.5, 0])],
    ]),

  burp: () =>
    voice('goaaou', [75, 0.12, 125, 0.3, 105, 0.35, 70], [0, 0.03, 1, 0.45, 0.9, 0.22, 0], { size: 1.1, breath: 0.4, rough: 0.3 })
      .times(shake(0.8, 40, 0.4))
      .drive(2),

  gulp: () =>
    mix(
      tone([640, 0.05, 260, 0.04, 290, 0.1, 980], [0, 0.01, 0.8, 0.05, 0.2, 0.06, 1, 0.07, 0], 'triangle'),
      noise([0, 0.005, 0.6, 0.03, 0]).band(1400),
    )
      .drive(1.5)
      .body([750, 1]),

  slurp: () =>
    mix(
      noise([0, 0.08, 0.5, 0.6, 1, 0.04, 0])
        .band([900, 0.68, 3000], 2)
        .times(shake(0.6, 70, 0.9)),
      noise([0, 0.1, 0.3, 0.6, 0.4, 0.03, 0])
        .times(wobble(0.5, 31, 0.9))
        .says('uuui', 0.8),
      tone([1500, 0.03, 500], [0, 0.005, 0.35, 0.04, 0]).after(0.73),
    ),

  fartShort: () => flap([125, 0.06, 175, 0.24, 105], [0, 0.01, 1, 0.2, 0.8, 0.07, 0]),

  fartLong: () =>
    mix(
      flap([95, 0.3, 130, 0.5, 84, 0.3, 62], [0, 0.03, 1, 0.8, 0.8, 0.12, 0], 0.18),
      series(4, 0.1, (step) => flap(75 - step * 7, [0, 0.01, 0.8 - step * 0.15, 0.05, 0])).after(1),
    ),

  fartSqueaky: () => flap([240, 0.12, 430, 0.25, 380, 0.2, 620, 0.1, 480], [0, 0.02, 0.8, 0.5, 1, 0.12, 0], 0.07).high(350),

  heartbeat: () => {
    const beat = (pitch: number) =>
      mix(
        tone([pitch * 2.5, 0.03, pitch, 0.1, pitch * 0.8], [0, 0.008, 1, 0.13, 0])
          .drive(8)
          .low(900),
        noise([0, 0.01, 1, 0.07, 0]).band(560, 1.2).times(6),
      );
    return mix(beat(88), beat(104).times(0.7).after(0.27)).cycle(0.95);
  },
};
