/** What hands touch: tools, doors, glass, paper; and what happens to bodies that meet things. */

import { between, fm, mix, noise, place, scatter, series, shake, strike, tone, wobble } from '../synth';

const click = (pitch: number) => noise([1, 0.006, 0]).band(pitch, 2);

/** Small speakers leave out the boom, so the slap above it must tell the story alone. */
const thud = () =>
  mix(
    tone([210, 0.05, 85, 0.1, 60], [0, 0.003, 1, 0.16, 0]).drive(2).times(0.6),
    noise([0, 0.002, 1, 0.09, 0]).band([1100, 0.08, 450], 0.8).times(2.2),
  );

export const thingSounds = {
  scissors: () =>
    series(2, 0.26, () =>
      mix(
        noise([0, 0.08, 0.5, 0.03, 0]).band([2600, 0.1, 6500], 2.5),
        mix(strike('metal', between(2500, 2800), 0.09).times(0.4), click(4500)).after(0.095),
      ),
    ),

  wipe: () =>
    series(4, 0.2, (stroke) => {
      const [from, to] = stroke % 2 ? [1900, 1300] : [1300, 2100];
      return mix(
        noise([0, 0.07, 0.6, 0.1, 0]).band([from, 0.16, to], 1.5),
        tone(shake([from * 0.7, 0.16, to * 0.7], 90, 0.05), [0, 0.09, 0.12, 0.06, 0], 'triangle'),
      );
    }),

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

  glassBreak: () =>
    mix(
      noise([1, 0.05, 0.25, 0.2, 0]).high(2500),
      scatter(14, 0.06, () => strike('glass', between(1300, 3600), between(0.1, 0.4)).times(0.5)),
      scatter(36, 0.75, (share) => strike('glass', between(2200, 5200), between(0.06, 0.25)).times(0.5 * (1 - share))),
    ).room(0.35, 0.1),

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

  cameraShutter: () =>
    place([
      [0, mix(click(2600), strike('metal', 1700, 0.04).times(0.4))],
      [0.03, noise([0, 0.02, 0.12, 0.04, 0]).band(3500)],
      [0.085, mix(click(1700), strike('wood', 900, 0.05).times(0.6))],
    ]),

  clockTick: () => mix(strike('wood', 1900, 0.045), strike('wood', 1500, 0.05).after(0.5)).cycle(1),

  phoneRing: () =>
    series(2, 0.9, () => series(14, 0.043, (beat) => strike('metal', beat % 2 ? 1480 : 1180, 0.35).times(0.5))).room(0.2, 0.06),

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
};

function whistle(pitch: readonly number[]) {
  const volume = [0, 0.05, 0.8, 0.5, 1, 0.12, 0];
  const swaying = wobble(pitch, 6.5, 0.018);
  return mix(tone(swaying, volume), tone(swaying, volume, 'triangle').times(0.3), noise(volume).band(pitch, 6).times(0.35));
}
