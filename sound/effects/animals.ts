/** Creatures, each a throat of its own size. */

import { at, between, mix, noise, place, series, shake, strike, tone, voice, wobble } from '../synth';

export const animalSounds = {
  dogBark: () => {
    const bark = (pitch: number) =>
      mix(
        voice('wauw', [pitch, 0.05, pitch * 1.9, 0.12, pitch * 0.8], [0, 0.015, 1, 0.07, 0.8, 0.1, 0], {
          size: 0.8,
          breath: 0.5,
          rough: 0.15,
        }),
        noise([0, 0.01, 0.3, 0.05, 0]).band(1200),
      );
    return mix(bark(330), bark(300).after(0.32)).room(0.25, 0.12);
  },

  puppy: () =>
    at([0, 0.2, 0.52], (yap) => {
      const pitch = [620, 680, 740][yap];
      return voice('wauw', [pitch, 0.03, pitch * 1.7, 0.07, pitch * 0.9], [0, 0.01, 1, 0.05, 0.7, 0.05, 0], {
        size: 0.6,
        breath: 0.3,
        rough: 0.06,
      });
    }).room(0.2, 0.1),

  /** Up through a break in the voice, held, and slowly let down; the wood answers. */
  wolfHowl: () => {
    const call = (pitch: number) =>
      voice(
        'auuuuuuo',
        wobble([pitch * 0.55, 0.16, pitch * 0.7, 0.07, pitch, 0.35, pitch * 1.08, 0.7, pitch, 0.55, pitch * 0.66], 5, 0.012),
        [0, 0.1, 0.6, 0.2, 1, 0.95, 0.85, 0.58, 0],
        { size: 0.7, breath: 0.1, rough: 0.01 },
      );
    return mix(call(620), call(620).low(1200).times(0.25).after(0.4)).room(1.2, 0.3);
  },

  roar: () =>
    mix(
      voice('groaaaou', shake([70, 0.25, 135, 0.6, 120, 0.6, 62], 30, 0.15), [0, 0.12, 1, 0.8, 0.9, 0.5, 0], {
        size: 1.25,
        breath: 0.7,
        rough: 0.3,
      }),
      noise([0, 0.15, 0.4, 0.8, 0.3, 0.5, 0])
        .low(1200)
        .times(shake(0.7, 35, 0.8)),
    )
      .drive(3)
      .room(0.8, 0.15),

  monkey: () =>
    at([0, 0.22, 0.44, 0.62, 0.78, 0.94], (call) => {
      const pitch = 420 + call * 75;
      return voice(call < 3 ? 'huu' : 'iaa', [pitch, 0.05, pitch * 1.35, 0.08, pitch], [0, 0.02, 1, 0.08, 0.7, 0.04, 0], {
        size: 0.68,
        breath: 0.2,
        rough: 0.05,
      });
    }).room(0.3, 0.1),

  woodpecker: () => series(14, 0.055, () => mix(strike('wood', between(700, 760), 0.07), noise([0.8, 0.005, 0]).low(5000))).room(0.5, 0.2),

  catScream: () =>
    voice('miaaaau', shake([620, 0.12, 1350, 0.35, 1180, 0.25, 640], 35, 0.05), [0, 0.03, 1, 0.5, 0.8, 0.15, 0], {
      size: 0.6,
      breath: 0.25,
      rough: 0.12,
    }).drive(1.5),

  /** Two cows in a very good mood. */
  cowSong: () =>
    at([0, 0.3, 0.6, 0.75], (moo) => {
      const last = moo === 3;
      const pitch = [175, 175, 233, 262][moo];
      const long = last ? 0.4 : 0.12;
      const volume = [0, 0.03, 1, long, 0.8, 0.06, 0];
      return voice(last ? 'muoooa' : 'muoo', [pitch * 0.9, 0.05, pitch, long, pitch * 0.92], volume, { size: 1.1, rough: 0.04 });
    })
      .body([900, 3], [1700, 3])
      .drive(2)
      .room(0.2, 0.1),

  catMeow: () =>
    voice('myiaaaou', [480, 0.18, 720, 0.3, 640, 0.4, 400], [0, 0.08, 0.6, 0.15, 1, 0.35, 0.7, 0.3, 0], {
      size: 0.6,
      breath: 0.12,
    }),

  cow: () =>
    voice('mmuoouu', [105, 0.4, 165, 0.8, 150, 0.5, 110], [0, 0.25, 0.7, 0.4, 1, 0.6, 0.8, 0.4, 0], {
      size: 1.25,
      rough: 0.04,
    }).drive(1.5),

  rooster: () => {
    const crow = (says: string, pitch: number, seconds: number, end = 0.9) =>
      voice(says, wobble([pitch * 0.8, 0.04, pitch, seconds, pitch * end], 9, 0.02), [0, 0.02, 1, seconds, 0.8, 0.05, 0], {
        size: 0.62,
        breath: 0.2,
        rough: 0.06,
      });
    return place([
      [0, crow('gia', 560, 0.12)],
      [0.21, crow('gea', 700, 0.08)],
      [0.36, crow('gia', 800, 0.14)],
      [0.56, crow('giaaaou', 930, 0.85, 0.55)],
    ]).room(0.4, 0.1);
  },

  mouseSqueak: () =>
    series(3, 0.11, () => {
      const pitch = between(2300, 2900);
      return tone([pitch * 0.8, 0.02, pitch * 1.25, 0.04, pitch], [0, 0.015, 1, 0.05, 0], 'triangle');
    }),

  duck: () =>
    series(2, 0.24, () =>
      voice('gaae', [260, 0.04, 300, 0.14, 230], [0, 0.015, 1, 0.09, 0.8, 0.06, 0], { size: 0.72, rough: 0.08 }).band(1300, 0.8).drive(3),
    ),

  sheep: () =>
    voice('meeeee', wobble([330, 0.3, 350, 0.6, 290], 8, 0.05), [0, 0.08, 1, 0.6, 0.8, 0.2, 0], {
      size: 0.85,
      rough: 0.05,
    }).times(wobble(0.6, 8, 0.6)),

  ghost: () =>
    voice('uouuou', wobble([260, 0.6, 430, 0.7, 330, 0.6, 210], 5, 0.03), [0, 0.4, 1, 0.9, 0.8, 0.6, 0], {
      size: 0.9,
      breath: 0.5,
      rough: 0.01,
    })
      .low(1800)
      .room(1.8, 0.4),
};
