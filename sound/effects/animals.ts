/** Creatures, each a throat of its own size. */

import { between, mix, noise, place, series, tone, voice, wobble } from '../synth';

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
