/** Motors, traffic, and what goes off. Those that go on for ever end with loop() or cycle(). */

import { at, between, fm, mix, noise, note, place, scatter, series, shake, strike, tone, wobble } from '../synth';

const steady = (seconds: number) => [1, seconds, 1];

/** Small speakers leave the boom out, so the crack above it must tell the story alone. */
const boom = (seconds: number) =>
  mix(
    noise([0, 0.002, 1, seconds * 0.25, 0.5, seconds * 0.75, 0])
      .low([6500, seconds * 0.2, 1600, seconds * 0.7, 250])
      .times(2),
    tone([150, 0.3, 45], [0, 0.004, 1, seconds * 0.5, 0]).drive(3),
  ).drive(1.6);

export const machineSounds = {
  washingMachine: () =>
    mix(
      mix(tone(100, steady(3.9), 'triangle'), tone(200, steady(3.9), 'triangle').times(0.4)).times(0.25),
      noise(steady(3.9))
        .band(750, 0.7)
        .times(wobble(1.2, 1 / 0.9, 0.9)),
      series(5, 0.9, () => tone([240, 0.1, 110], [0, 0.02, 0.5, 0.15, 0]).drive(3)),
    ).loop(0.3),

  vacuum: () =>
    mix(
      tone(shake(232, 9, 0.004), steady(2.3), 'saw').times(0.35),
      tone(shake(698, 9, 0.004), steady(2.3), 'triangle').times(0.15),
      noise(steady(2.3)).band(1500, 0.6).times(0.7),
    ).loop(0.3),

  engine: () =>
    mix(tone(shake(27, 12, 0.03), steady(2.3), 'saw'), tone(shake(54, 12, 0.03), steady(2.3), 'square'), noise(steady(2.3)).low(500))
      .drive(2)
      .high(90)
      .low(1800)
      .body([230, 1.5], [620, 2])
      .loop(0.3),

  motorcycle: () => {
    const rev = [52, 0.15, 150, 0.3, 190, 0.35, 80, 0.1, 85, 0.15, 210, 0.5, 240, 0.5, 90];
    const volume = [0, 0.05, 0.6, 0.4, 1, 0.35, 0.5, 0.3, 1, 0.6, 1, 0.4, 0];
    return tone(shake(rev, 40, 0.04), volume, 'saw')
      .times(shake(1, 80, 0.5))
      .drive(3)
      .high(90)
      .body([300, 1.5], [750, 1.5])
      .low([900, 0.4, 2800, 0.4, 1000, 0.3, 3200]);
  },

  trainDoors: () =>
    place([
      [0, series(3, 0.24, () => tone(1050, [0, 0.01, 0.5, 0.12, 0.5, 0.02, 0], 'triangle'))],
      [0.75, noise([0, 0.03, 0.7, 0.5, 0.2, 0.15, 0]).high([4500, 0.5, 1800])],
      [0.85, noise([0, 0.2, 0.4, 0.4, 0]).low(500)],
      [1.45, mix(strike('wood', 120, 0.2), noise([1, 0.04, 0]).low(1500))],
    ]).room(0.5, 0.12),

  siren: () =>
    series(2, 0.5, (high) => tone(high ? 830 : 620, [0, 0.02, 1, 0.46, 1, 0.04, 0], 'square'))
      .low(2600)
      .body([1100, 1])
      .cycle(1),

  helicopter: () =>
    mix(
      series(24, 0.09, () => noise([0, 0.008, 1, 0.06, 0]).low([1700, 0.06, 500])),
      tone(shake(92, 12, 0.01), steady(2.16), 'saw')
        .low(900)
        .times(0.35),
    ).loop(0.18),

  /** Passes by: what leaves sounds lower than what comes. */
  plane: () =>
    mix(
      tone([330, 1.3, 320, 0.5, 205, 1, 200], [0, 1.4, 1, 1.4, 0], 'saw').low([700, 1.4, 3000, 1.4, 500]).times(0.4),
      noise([0, 1.4, 1, 1.4, 0]).band([900, 1.4, 2600, 0.5, 1100, 0.9, 500], 0.8),
    ),

  drill: () =>
    mix(
      tone(shake(176, 25, 0.03), steady(1.8), 'saw'),
      tone(shake(1410, 25, 0.02), steady(1.8), 'square').times(0.25),
      noise(steady(1.8))
        .band(2600, 0.8)
        .times(shake(0.7, 40, 0.6)),
    )
      .drive(1.8)
      .high(300)
      .loop(0.3),

  shaver: () =>
    mix(tone(shake(121, 18, 0.012), steady(1.8), 'saw').high(500), noise(steady(1.8)).band(4200, 1).times(0.25))
      .body([900, 1.5], [2300, 1.5])
      .loop(0.3),

  pump: () =>
    series(3, 0.55, () =>
      mix(
        noise([0, 0.1, 0.4, 0.1, 0]).band([700, 0.2, 1200], 1.5),
        noise([0, 0.03, 1, 0.16, 0]).band([2600, 0.18, 1400], 1.2).after(0.22),
        strike('wood', 210, 0.07).times(0.6).after(0.4),
      ),
    ),

  lift: () =>
    place([
      [0, tone([95, 0.4, 150, 1.1, 150, 0.3, 100], [0, 0.3, 0.6, 1.2, 0.6, 0.3, 0], 'triangle').drive(3).body([480, 2])],
      [1.85, strike('bell', note('A5'), 1.1)],
    ]),

  brakes: () =>
    mix(
      tone(shake([1650, 0.8, 1240], 60, 0.025), [0, 0.04, 1, 0.6, 0.9, 0.2, 0], 'saw').band(1700, 2),
      noise([0, 0.03, 1, 0.65, 0.7, 0.15, 0]).band([2700, 0.8, 1500], 1.5),
    ),

  zap: () =>
    mix(
      tone(shake(100, 90, 0.2), [0, 0.005, 1, 0.6, 0.9, 0.03, 0], 'square')
        .high(600)
        .times(0.5),
      scatter(80, 0.6, () =>
        noise([1, between(0.002, 0.01), 0])
          .high(2400)
          .times(between(0.3, 1.5)),
      ),
    ).drive(1.5),

  /** Welding: the zap that never quite holds. */
  weld: () =>
    mix(
      noise(steady(2.4))
        .band(3600, 0.8)
        .times(shake(0.6, 55, 1)),
      tone(100, steady(2.4), 'saw')
        .high(700)
        .times(shake(0.5, 30, 0.9)),
      scatter(50, 2.3, () => strike('metal', between(2400, 5200), 0.05).times(0.3)),
    ).loop(0.3),

  laser: () => series(3, 0.19, () => fm([2600, 0.16, 260], [0, 0.003, 1, 0.15, 0], 1.5, [2.5, 0.16, 0.3])),

  scan: () =>
    series(2, 0.7, () => tone(wobble([480, 0.32, 1500, 0.32, 480], 26, 0.04), [0, 0.06, 0.7, 0.5, 0.7, 0.08, 0], 'triangle')).room(
      0.3,
      0.15,
    ),

  explosion: () =>
    mix(
      boom(1.3),
      scatter(26, 1, (share) =>
        noise([1, 0.02, 0])
          .band(between(500, 2600), 2)
          .times(1 - share),
      ).after(0.15),
    ).room(0.9, 0.2),

  pop: () =>
    mix(noise([0, 0.0005, 1, 0.035, 0]).low([9000, 0.03, 1800]), tone([900, 0.04, 220], [0, 0.001, 0.7, 0.05, 0])).room(0.18, 0.12),

  fireworkStart: () => tone(wobble([620, 0.9, 2900], 17, 0.03), [0, 0.1, 0.6, 0.7, 0.5, 0.12, 0], 'triangle'),

  fireworkBang: () =>
    mix(
      boom(0.7),
      scatter(90, 1.3, (share) =>
        noise([1, 0.005, 0])
          .band(between(2200, 6500), 3)
          .times(2.2 * (1 - share)),
      ).after(0.18),
    ).room(1.1, 0.2),

  /** Somebody builds something that may even hold. */
  building: () =>
    mix(
      at([0, 0.25, 0.5, 0.75], (stroke) =>
        noise([0, 0.08, 0.7, 0.12, 0])
          .band(stroke % 2 ? [1500, 0.2, 2300] : [2300, 0.2, 1500], 2.5)
          .times(shake(0.8, 70, 0.7)),
      ),
      at([1.05, 1.3, 1.55, 1.75], () =>
        mix(strike('wood', 480, 0.1), strike('metal', 2100, 0.16).times(0.35), noise([1, 0.015, 0]).low(5000)),
      ),
    ).cycle(2),
};
