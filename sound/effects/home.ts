/** Doors, furniture, cloth and paper. */

import { between, mix, noise, place, scatter, series, shake, strike, tone } from '../synth';
import { thud } from './things';

const click = (pitch: number) => noise([1, 0.006, 0]).band(pitch, 2);

const handle = () => mix(click(2400), strike('metal', 1500, 0.05).times(0.4), click(1700).after(0.07));

/** Threads that give way one after the other. */
const tear = (seconds: number, from: number, to: number) =>
  noise([0, 0.03, 0.8, seconds - 0.06, 1, 0.03, 0])
    .band([from, seconds, to], 1.2)
    .times(shake(0.8, 130, 1));

export const homeSounds = {
  wipe: () =>
    series(4, 0.2, (stroke) => {
      const [from, to] = stroke % 2 ? [1900, 1300] : [1300, 2100];
      return mix(
        noise([0, 0.07, 0.6, 0.1, 0]).band([from, 0.16, to], 1.5),
        tone(shake([from * 0.7, 0.16, to * 0.7], 90, 0.05), [0, 0.09, 0.12, 0.06, 0], 'triangle'),
      );
    }),

  doorCreak: () =>
    tone(shake([38, 0.25, 120, 0.35, 90, 0.3, 210, 0.2, 170], 25, 0.12), [0, 0.1, 0.6, 0.7, 1, 0.25, 0], 'saw')
      .high(500)
      .body([620, 3], [1150, 4], [1900, 4], [2900, 2])
      .low(4500)
      .room(0.5, 0.12),

  doorBang: () =>
    mix(click(1800).times(0.5), mix(thud(), strike('wood', 145, 0.3), noise([1, 0.05, 0]).low(2500)).after(0.03)).room(0.7, 0.2),

  knock: () =>
    series(3, 0.17, () => mix(strike('wood', between(225, 240), 0.11), noise([0.7, 0.012, 0]).low(2200)))
      .body([420, 1])
      .room(0.3, 0.12),

  paper: () =>
    scatter(70, 0.55, () =>
      noise([0, 0.001, 1, between(0.004, 0.03), 0])
        .band(between(1800, 7000), 1.2)
        .times(between(0.1, 1)),
    ),

  zipper: () =>
    tone(shake([95, 0.4, 290], 60, 0.05), [0, 0.04, 0.7, 0.33, 1, 0.03, 0], 'saw')
      .high(1500)
      .times(shake(1, 900, 0.6))
      .body([3200, 3], [5200, 2]),

  doorOpen: () =>
    mix(
      handle(),
      tone(shake([70, 0.15, 130, 0.2, 105], 30, 0.1), [0, 0.06, 0.5, 0.25, 0], 'saw')
        .high(500)
        .body([720, 3], [1400, 3])
        .low(3500)
        .times(0.6)
        .after(0.1),
      noise([0, 0.14, 0.25, 0.2, 0]).band([500, 0.3, 1100]).after(0.08),
    ).room(0.35, 0.12),

  /** One blow of a fist that has run out of patience. */
  pound: () =>
    mix(thud(), strike('wood', 170, 0.2), noise([0.8, 0.02, 0]).low(2600))
      .drive(1.3)
      .room(0.25, 0.12),

  poundThrice: () =>
    series(3, 0.28, () => mix(thud(), strike('wood', between(160, 178), 0.2), noise([0.8, 0.02, 0]).low(2600)).drive(1.3)).room(0.25, 0.12),

  ironDoor: () =>
    mix(
      tone(shake([240, 0.4, 420], 35, 0.1), [0, 0.08, 0.5, 0.3, 0], 'saw')
        .high(900)
        .body([1500, 3], [2600, 3])
        .times(0.5),
      mix(strike('plate', 210, 1.2), strike('plate', 470, 0.8).times(0.6), thud()).after(0.42),
    ).room(0.9, 0.2),

  unlock: () =>
    place([
      [0, scatter(5, 0.22, () => strike('metal', between(2600, 4200), 0.08).times(0.5))],
      [0.3, click(2600)],
      [0.42, mix(click(1500).times(1.5), strike('metal', 820, 0.12))],
    ]).room(0.2, 0.1),

  pickLock: () =>
    mix(
      scatter(12, 1.1, () => mix(click(between(2200, 4600)), strike('metal', between(2400, 3900), 0.04).times(0.4)).times(between(0.4, 1))),
      mix(click(1500).times(1.5), strike('metal', 820, 0.12)).after(1.25),
    ),

  cabinetOpen: () =>
    mix(click(1500), noise([0, 0.06, 0.5, 0.2, 0]).band([500, 0.25, 950], 2).after(0.03), strike('wood', 330, 0.09).after(0.27)).room(
      0.2,
      0.1,
    ),

  cabinetClose: () =>
    mix(
      noise([0, 0.12, 0.5, 0.08, 0]).band([950, 0.2, 500], 2),
      mix(strike('wood', 205, 0.16), noise([1, 0.03, 0]).low(2200)).after(0.19),
    ).room(0.2, 0.12),

  /** Rings on a rail, and the cloth that hurries after them. */
  curtain: () =>
    mix(
      noise([0, 0.12, 0.5, 0.28, 0.3, 0.1, 0]).band([1400, 0.4, 3000], 0.9),
      scatter(16, 0.42, () => strike('metal', between(2600, 4400), 0.06).times(between(0.15, 0.4))),
    ),

  /** Four legs across a floor that was new. */
  scrape: () =>
    mix(
      tone(shake([72, 0.3, 96, 0.5, 80], 35, 0.16), [0, 0.05, 1, 0.65, 0.8, 0.08, 0], 'saw')
        .high(180)
        .body([430, 3], [860, 3], [1500, 2])
        .low(3200),
      noise([0, 0.05, 0.6, 0.65, 0.5, 0.08, 0]).band(900, 0.8),
    )
      .times(shake(0.8, 22, 0.5))
      .room(0.25, 0.1),

  rub: () =>
    series(4, 0.2, (stroke) =>
      noise([0, 0.09, 0.8, 0.1, 0])
        .band(stroke % 2 ? [1500, 0.18, 800] : [800, 0.18, 1500], 1.1)
        .times(shake(0.9, 60, 0.3)),
    ),

  scrub: () =>
    series(8, 0.13, (stroke) =>
      noise([0, 0.04, 1, 0.07, 0])
        .band(stroke % 2 ? 2300 : 3300, 1.4)
        .times(shake(0.8, 160, 0.7)),
    ),

  page: () =>
    mix(
      scatter(26, 0.3, () =>
        noise([0, 0.001, 1, between(0.004, 0.02), 0])
          .band(between(2200, 6500), 1.2)
          .times(between(0.1, 0.8)),
      ),
      noise([0, 0.16, 0.4, 0.14, 0]).band([1200, 0.3, 3400], 1),
    ),

  rip: () => tear(0.5, 1500, 3800),

  tape: () => mix(tear(0.6, 2300, 5200), tone(shake([190, 0.55, 420], 60, 0.1), [0, 0.05, 0.4, 0.5, 0], 'saw').high(1200)),

  cutCloth: () =>
    series(2, 0.26, () =>
      mix(noise([0, 0.1, 0.6, 0.03, 0]).band([1800, 0.13, 4200], 1.6), strike('metal', 2600, 0.07).times(0.3).after(0.12)),
    ),

  cloth: () =>
    series(2, 0.16, (flap) =>
      mix(
        noise([0, 0.03, 1, 0.1, 0])
          .band([700, 0.06, 1700], 0.8)
          .times(flap ? 0.7 : 1),
        noise([0, 0.05, 0.2, 0.1, 0]).high(3500),
      ),
    ),

  rustle: () =>
    scatter(60, 0.7, () =>
      noise([0, 0.004, 1, between(0.01, 0.04), 0])
        .band(between(2400, 6000), 1)
        .times(between(0.1, 1)),
    ),

  pencil: () =>
    series(7, 0.17, () => {
      const seconds = between(0.07, 0.13);
      return noise([0, 0.02, 0.8, seconds, 0])
        .band([between(1900, 2600), seconds, between(2600, 3800)], 2)
        .times(shake(0.9, 150, 0.5));
    }),

  typing: () =>
    series(11, 0.115, () =>
      mix(click(between(2000, 3200)), strike('wood', between(700, 1050), 0.03).times(0.6))
        .times(between(0.5, 1))
        .after(between(0, 0.04)),
    ),

  mouseClick: () => mix(click(2700), click(2000).times(0.7).after(0.075)),

  dishes: () =>
    mix(
      series(5, 0.26, () => strike('glass', between(900, 1500), 0.16).times(between(0.4, 0.9))),
      noise([0, 0.1, 0.35, 1, 0.35, 0.15, 0]).band(3400, 0.6),
    ),

  /** A telephone that will never ring again. */
  crunch: () =>
    mix(
      scatter(26, 0.35, () => noise([1, 0.01, 0]).band(between(900, 4200), 2).times(between(0.4, 1.6))),
      scatter(9, 0.35, () => strike('glass', between(2200, 4200), 0.07).times(0.5)),
      thud().times(0.4),
    ),
};
