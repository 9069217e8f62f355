/** Tools, and what happens to bodies that meet things. */

import { at, between, fm, mix, noise, place, scatter, series, strike, tone, wobble } from '../synth';

const click = (pitch: number) => noise([1, 0.006, 0]).band(pitch, 2);

/** Small speakers leave out the boom, so the slap above it must tell the story alone. */
export const thud = () =>
  mix(
    tone([210, 0.05, 85, 0.1, 60], [0, 0.003, 1, 0.16, 0]).drive(2).times(0.6),
    noise([0, 0.002, 1, 0.09, 0]).band([1100, 0.08, 450], 0.8).times(2.2),
  );

/** Blades that slide along each other and meet. */
const snip = () =>
  mix(
    noise([0, 0.05, 0.5, 0.03, 0]).band([2600, 0.07, 6500], 2.5),
    mix(strike('metal', between(2500, 2800), 0.09).times(0.4), click(4500)).after(0.062),
  );

export const thingSounds = {
  scissors: () =>
    series(2, 0.26, () =>
      mix(
        noise([0, 0.08, 0.5, 0.03, 0]).band([2600, 0.1, 6500], 2.5),
        mix(strike('metal', between(2500, 2800), 0.09).times(0.4), click(4500)).after(0.095),
      ),
    ),

  hammer: () =>
    mix(strike('wood', 480, 0.1), strike('metal', 2100, 0.2).times(0.4), noise([1, 0.015, 0]).low(5000), thud().times(0.25)).room(
      0.25,
      0.1,
    ),

  wallSmash: () =>
    mix(
      thud(),
      noise([0, 0.003, 1, 0.12, 0.5, 0.5, 0]).low([7000, 0.15, 2200, 0.5, 500]).times(1.6),
      scatter(26, 0.8, (share) => strike('wood', between(250, 900), 0.07).times(0.5 * (1 - share))).after(0.12),
      scatter(30, 0.9, (share) => click(between(800, 3000)).times(0.8 * (1 - share))).after(0.1),
    )
      .drive(1.3)
      .room(0.6, 0.15),

  glassBreak: () =>
    mix(
      noise([1, 0.05, 0.25, 0.2, 0]).high(2500),
      scatter(14, 0.06, () => strike('glass', between(1300, 3600), between(0.1, 0.4)).times(0.5)),
      scatter(36, 0.75, (share) => strike('glass', between(2200, 5200), between(0.06, 0.25)).times(0.5 * (1 - share))),
    ).room(0.35, 0.1),

  cameraShutter: () =>
    place([
      [0, mix(click(2600), strike('metal', 1700, 0.04).times(0.4))],
      [0.03, noise([0, 0.02, 0.12, 0.04, 0]).band(3500)],
      [0.085, mix(click(1700), strike('wood', 900, 0.05).times(0.6))],
    ]),

  whoosh: () => noise([0, 0.16, 1, 0.2, 0]).band([350, 0.17, 1900, 0.2, 500], 1.6),

  boing: () => tone(wobble([120, 0.04, 210, 0.8, 165], 11, 0.06), [0, 0.01, 1, 0.85, 0], 'saw').says('oyoyoyoyoyoyon', 0.9),

  spring: () => fm(wobble([280, 0.4, 1150], 24, 0.16), [0, 0.01, 1, 0.42, 0], 2, [1.8, 0.4, 0.4]),

  slideWhistleUp: () => whistle([480, 0.15, 620, 0.5, 1750]),

  slideWhistleDown: () => whistle([1700, 0.12, 1500, 0.55, 420]),

  punch: () => mix(thud(), noise([0, 0.002, 1, 0.05, 0]).low([5000, 0.05, 900]), strike('skin', 320, 0.1).times(0.5)).drive(1.5),

  fall: () =>
    place([
      [0, whistle([1500, 0.7, 380])],
      [0.78, thud().times(2)],
      [0.98, thud().times(0.7)],
      [0.8, scatter(7, 0.35, () => strike('wood', between(300, 800), 0.08).times(0.4))],
    ]).room(0.35, 0.12),

  snip,

  slap: () =>
    mix(noise([0, 0.001, 1, 0.05, 0]).band([2400, 0.05, 1300], 0.9).times(2), noise([0.6, 0.02, 0]).high(3500), thud().times(0.25)).room(
      0.25,
      0.15,
    ),

  kick: () =>
    mix(
      noise([0, 0.05, 0.3, 0.02, 0]).band([500, 0.07, 1800], 1.5),
      thud().times(1.5).after(0.07),
      strike('skin', 190, 0.16).times(0.5).after(0.07),
    ).drive(1.3),

  /** Dust, limbs and a landlady who will complain. */
  fight: () =>
    mix(
      series(8, 0.17, () => thud().times(between(0.5, 1.1)).after(between(0, 0.04))),
      fm(wobble([320, 0.25, 900], 22, 0.15), [0, 0.01, 0.35, 0.25, 0], 2, 1.2).after(0.3),
      strike('plate', 760, 0.5).times(0.4).after(0.75),
      strike('wood', 620, 0.15).times(0.8).after(1.15),
    ).room(0.25, 0.1),

  /** A blow to the head, and the little birds that come with it. */
  knockOut: () =>
    mix(
      strike('wood', 330, 0.2),
      thud(),
      series(7, 0.16, (bird) =>
        tone([2300 + 500 * (bird % 3), 0.04, 3100 + 300 * (bird % 2), 0.05, 2500], [0, 0.015, 0.22, 0.07, 0]),
      ).after(0.3),
    ),

  dizzy: () =>
    mix(
      tone(wobble([950, 1.4, 520], 4.5, 0.16), [0, 0.1, 0.8, 1.1, 0.7, 0.25, 0], 'triangle'),
      tone(wobble([1420, 1.4, 790], 3.7, 0.16), [0, 0.2, 0.35, 1, 0.3, 0.25, 0]),
    ).room(0.4, 0.2),

  thump: () => mix(thud(), noise([0, 0.05, 0.25, 0.1, 0]).band(1300).after(0.1), thud().times(0.3).after(0.16)).room(0.2, 0.1),

  clang: () => mix(strike('plate', 540, 1), strike('metal', 1270, 0.5).times(0.5), click(3000)).room(0.5, 0.12),

  woodSmash: () =>
    mix(
      thud(),
      scatter(9, 0.12, () => strike('wood', between(320, 800), 0.09)),
      noise([0, 0.002, 1, 0.2, 0]).low([6500, 0.15, 1200]),
      scatter(16, 0.6, (share) => strike('wood', between(500, 1400), 0.05).times(0.6 * (1 - share))).after(0.15),
    )
      .drive(1.2)
      .room(0.35, 0.12),

  snap: () =>
    mix(
      click(2600).times(2),
      strike('wood', 760, 0.06),
      scatter(6, 0.07, () => click(between(1500, 4200))),
    ).room(0.2, 0.12),

  porcelain: () =>
    mix(
      noise([1, 0.03, 0.15, 0.12, 0]).high(1800),
      scatter(10, 0.05, () => strike('glass', between(700, 1700), between(0.06, 0.2)).times(0.7)),
      scatter(22, 0.7, (share) => strike('glass', between(1100, 2900), between(0.04, 0.12)).times(0.6 * (1 - share))),
    ).room(0.3, 0.1),

  dig: () =>
    series(2, 0.6, () =>
      mix(
        noise([0, 0.03, 1, 0.15, 0]).band([3000, 0.15, 1400], 1.3),
        strike('metal', 1350, 0.14).times(0.25),
        noise([0, 0.03, 0.8, 0.16, 0]).low(1100).after(0.3),
      ),
    ),

  drums: () =>
    at([0, 0.3, 0.6, 0.75, 0.9], (beat) =>
      mix(
        strike('skin', beat === 4 ? 190 : 240, 0.35)
          .drive(3)
          .times(0.4),
        noise([1, 0.05, 0]).band(900, 0.7).times(1.5),
      ),
    ),

  /** Metal on teeth, stone or nails. */
  grind: () => series(6, 0.17, (stroke) => noise([0, 0.06, 1, 0.08, 0]).band(stroke % 2 ? 3600 : 2700, 3)),

  pullOut: () => mix(tone([260, 0.05, 1150], [0, 0.02, 0.8, 0.04, 0], 'triangle'), noise([0.6, 0.012, 0]).band(1700)).room(0.12, 0.12),

  jingle: () =>
    scatter(30, 1.2, (share) => strike('plate', between(2200, 3600), between(0.12, 0.4)).times(between(0.3, 1) * (1 - share * 0.6))),
};
function whistle(pitch: readonly number[]) {
  const volume = [0, 0.05, 0.8, 0.5, 1, 0.12, 0];
  const swaying = wobble(pitch, 6.5, 0.018);
  return mix(tone(swaying, volume), tone(swaying, volume, 'triangle').times(0.3), noise(volume).band(pitch, 6).times(0.35));
}
