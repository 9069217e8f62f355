/** Mouths, noses, bellies. */

import { between, type Curve, mix, noise, place, type Sound, scatter, series, shake, strike, tone, voice, wobble } from '../synth';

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

export const peopleSounds = {
  oh: () => voice('oou', [230, 0.07, 390, 0.3, 210], [0, 0.03, 1, 0.2, 0.8, 0.15, 0], { size: 0.85 }),

  laugh: () => series(7, 0.165, (step) => ha('haaa', 250 - step * 14, 0.95).times(1 - step * 0.09)).room(0.25, 0.08),

  giggle: () => series(8, 0.15, (step) => ha('hiie', 520 + (step % 3) * 45 - step * 12, 0.7).times(1 - step * 0.08)).room(0.2, 0.08),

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

  wow: () =>
    mix(
      voice('waaaou', [250, 0.22, 480, 0.35, 230], [0, 0.05, 1, 0.35, 0.8, 0.2, 0], { size: 0.82 }),
      voice('waaaou', [130, 0.25, 240, 0.35, 115], [0, 0.06, 0.8, 0.35, 0.6, 0.2, 0], { size: 1 }).after(0.03),
    ).room(0.3, 0.1),

  yep: () => voice('yiep', [260, 0.08, 400, 0.12, 330], [0, 0.02, 1, 0.13, 0.8, 0.05, 0], { size: 0.78 }),

  yay: () => voice('yyiiii', [330, 0.15, 640, 0.45, 560], [0, 0.04, 1, 0.45, 0.9, 0.12, 0], { size: 0.72 }).room(0.25, 0.1),

  longOh: () =>
    mix(
      ...[190, 235, 310].map((pitch, one) =>
        voice('oooou', [pitch, 0.35, pitch * 1.5, 0.7, pitch * 0.8], [0, 0.12, 1, 0.7, 0.7, 0.25, 0], { size: 1 - one * 0.1 }).after(
          one * 0.04,
        ),
      ),
    ).room(0.5, 0.15),

  scream: () =>
    voice('eaaaaa', shake([560, 0.07, 1020, 0.5, 1100, 0.35, 820], 30, 0.03), [0, 0.02, 1, 0.7, 0.9, 0.2, 0], {
      size: 0.8,
      breath: 0.15,
      rough: 0.06,
    })
      .drive(2.5)
      .room(0.5, 0.15),

  howl: () =>
    voice('waaaaou', shake([210, 0.06, 430, 0.35, 390, 0.5, 170], 25, 0.04), [0, 0.02, 1, 0.6, 0.8, 0.3, 0], {
      size: 0.98,
      breath: 0.15,
      rough: 0.08,
    })
      .drive(1.3)
      .room(0.4, 0.12),

  sigh: () => voice('haaaou', [190, 0.25, 175, 0.7, 105], [0, 0.18, 0.7, 0.3, 0.8, 0.55, 0], { size: 1, breath: 1.2 }),

  sob: () =>
    series(5, 0.28, (step) =>
      voice(step % 2 ? 'huuu' : 'hieuu', wobble([380 + 40 * (step % 2), 0.08, 470, 0.16, 330], 8, 0.04), [0, 0.04, 1, 0.14, 0.6, 0.06, 0], {
        size: 0.82,
        breath: 0.25,
        rough: 0.04,
      }),
    ).room(0.25, 0.08),

  boo: () =>
    mix(
      ...[118, 149, 163, 247].map((pitch, one) =>
        voice('buuuuu', shake([pitch * 1.1, 0.4, pitch, 0.9, pitch * 0.8], 12, 0.02), [0, 0.1, 1, 1, 0.8, 0.25, 0], {
          size: pitch > 200 ? 0.85 : 1.02,
        }).after(one * 0.06),
      ),
    )
      .body([750, 2.5], [1500, 2])
      .drive(1.5)
      .room(0.6, 0.2),

  retch: () =>
    place([
      [0, voice('uoe', shake([95, 0.2, 150], 30, 0.2), [0, 0.08, 0.6, 0.14, 0], { size: 1, breath: 0.6, rough: 0.3 })],
      [
        0.34,
        voice('uoeeaa', shake([110, 0.2, 230, 0.3, 120], 30, 0.15), [0, 0.04, 1, 0.4, 0.8, 0.1, 0], {
          size: 0.95,
          breath: 0.5,
          rough: 0.25,
        }).drive(1.6),
      ],
      [0.8, noise([0, 0.02, 0.8, 0.2, 0]).band([1500, 0.2, 500], 1)],
    ]),

  kiss: () =>
    place([
      [0, noise([0, 0.13, 0.5, 0.02, 0]).band([2400, 0.14, 4800], 4)],
      [0.14, mix(tone([700, 0.03, 1700], [0, 0.002, 1, 0.04, 0]), noise([1, 0.008, 0]).band(2600))],
      [0.2, voice('mua', [330, 0.12, 260], [0, 0.02, 0.6, 0.12, 0], { size: 0.8 })],
    ]).room(0.15, 0.1),

  chew: () =>
    series(5, 0.23, () =>
      mix(
        scatter(9, 0.09, () => noise([1, 0.008, 0]).band(between(900, 3200), 2).times(between(0.4, 1))),
        noise([0, 0.03, 0.5, 0.06, 0]).says('iaa', 0.9).after(0.06),
      ),
    ),

  lick: () =>
    series(3, 0.33, () =>
      mix(
        noise([0, 0.1, 0.7, 0.06, 0])
          .band([700, 0.16, 2300], 2.5)
          .times(shake(0.8, 60, 0.6)),
        tone([330, 0.14, 760], [0, 0.1, 0.1, 0.05, 0], 'triangle'),
        noise([0.5, 0.007, 0]).band(1900).after(0.17),
      ),
    ),

  /** A whole bowl in one breath. */
  noodles: () =>
    mix(
      noise([0, 0.05, 0.6, 1, 1, 0.05, 0])
        .band([1000, 0.5, 1900, 0.55, 3600], 2)
        .times(wobble(shake(0.6, 70, 0.8), 13, 0.5)),
      tone(wobble([420, 1.05, 980], 13, 0.12), [0, 0.1, 0.03, 0.9, 0.07, 0.05, 0], 'triangle'),
      mix(tone([1700, 0.03, 520], [0, 0.004, 0.7, 0.04, 0]), noise([0.8, 0.01, 0]).band(2400)).after(1.1),
    ),

  drink: () =>
    series(4, 0.27, (swallow) =>
      tone([420, 0.04, 230, 0.09, 720 + 60 * swallow], [0, 0.01, 0.5, 0.05, 0.9, 0.08, 0], 'triangle')
        .drive(1.5)
        .body([750, 1]),
    ),

  hungry: () =>
    flap([46, 0.3, 88, 0.35, 60, 0.3, 105, 0.25, 70], [0, 0.1, 0.8, 0.4, 0.5, 0.3, 1, 0.4, 0], 0.25)
      .times(wobble(0.8, 7, 0.5))
      .low(1300),

  steps: () =>
    series(4, 0.36, (step) =>
      mix(noise([0, 0.004, 1, 0.05, 0]).low([2200, 0.05, 600]), strike('skin', step % 2 ? 150 : 168, 0.09).times(0.8)).times(
        between(0.8, 1),
      ),
    ),

  heels: () =>
    series(4, 0.36, (step) => mix(strike('wood', step % 2 ? 1080 : 1180, 0.06), noise([0.7, 0.008, 0]).low(5000))).room(0.45, 0.18),

  /** At a beauty, or at a sausage. */
  wolfWhistle: () =>
    mix(
      tone([900, 0.28, 2100, 0.04, 2100], [0, 0.04, 1, 0.25, 0.8, 0.03, 0]),
      tone([1050, 0.2, 1900, 0.45, 720], [0, 0.04, 1, 0.5, 0.8, 0.12, 0]).after(0.45),
    ).room(0.5, 0.15),

  racingHeart: () =>
    series(6, 0.36, (step) => {
      const beat = (pitch: number) =>
        mix(
          tone([pitch * 2.5, 0.03, pitch, 0.08, pitch * 0.8], [0, 0.006, 1, 0.1, 0])
            .drive(8)
            .low(1200)
            .times(0.5),
          noise([0, 0.008, 1, 0.06, 0]).band(700, 1.2).times(5),
        );
      return mix(beat(100), beat(120).times(0.7).after(0.13)).times(0.7 + step * 0.06);
    }),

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
