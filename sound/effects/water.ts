/** Water, weather and fire. Those that go on for ever end with loop() or cycle(). */

import { between, mix, noise, type Sound, scatter, series, shake, strike, tone, wobble } from '../synth';

/** Air caught in water rings, and rises in pitch as it nears the surface. */
const bubble = (low: number, high: number) => {
  const pitch = between(low, high);
  return tone([pitch, 0.07, pitch * 1.7], [0, 0.006, between(0.3, 1), 0.06, 0]);
};

const steady = (seconds: number) => [1, seconds, 1];

/** Thin water under pressure: bright, and it flutters. */
const jet = (seconds: number): Sound =>
  noise([0, 0.03, 1, seconds, 0.8, 0.06, 0])
    .band([2600, seconds, 3600], 0.8)
    .times(shake(1, 45, 0.35));

export const waterSounds = {
  splash: () =>
    mix(
      noise([0, 0.008, 1, 0.12, 0.5, 0.5, 0]).low([1200, 0.04, 7000, 0.5, 1800]),
      tone([260, 0.12, 90], [0, 0.01, 1, 0.12, 0]),
      scatter(22, 0.6, () => bubble(500, 1500).times(0.35)).after(0.12),
    ).room(0.3, 0.08),

  bubbles: () => scatter(20, 1.1, () => bubble(380, 1100)),

  rain: () =>
    mix(
      noise(steady(3.4)).high(900).low(6500).times(0.25),
      scatter(320, 3.35, () => noise([1, 0.004, 0]).band(between(1800, 6500), 3).times(between(0.2, 1))),
      scatter(40, 3.3, () => bubble(1200, 2800).times(0.12)),
    ).loop(0.4),

  /** Two gusts, each with a whistle on top. */
  wind: () => {
    const gusts = [0.4, 1.2, 1, 1.1, 0.45, 1, 0.8, 1.3, 0.4];
    const pitch = (calm: number) => [calm, 1.2, calm * 1.9, 1.1, calm * 1.1, 1, calm * 1.6, 1.3, calm];
    return mix(noise(gusts).band(pitch(380), 1.2), noise(gusts).band(pitch(620), 14).times(1.5)).loop(0.6);
  },

  thunder: () =>
    mix(
      noise([0, 0.01, 1, 0.1, 0.4, 0.3, 0])
        .low([7000, 0.3, 900])
        .times(shake(2, 40, 0.9)),
      noise([0, 0.1, 1, 0.5, 0.7, 2, 0])
        .low([420, 2.4, 130])
        .times(shake(1, 7, 0.8))
        .times(4)
        .drive(1.5),
    ).room(1.8, 0.2),

  flush: () =>
    mix(
      noise([0, 0.15, 1, 1.1, 0.8, 0.9, 0.1, 0.4, 0])
        .band([700, 0.5, 1500, 1, 900, 0.9, 350], 0.7)
        .times(shake(0.8, 14, 0.35)),
      scatter(34, 1, () => bubble(240, 620).times(0.5)).after(1.1),
    ).room(0.4, 0.12),

  shower: () =>
    mix(noise(steady(2.4)).band(3800, 0.6), noise(steady(2.4)).low(700).times(0.2))
      .times(shake(1, 25, 0.12))
      .loop(0.4),

  drip: () => series(3, 0.42, () => bubble(900, 1500).times(1)).room(0.9, 0.35),

  /** A vessel that fills up sounds higher and higher. */
  pour: () =>
    mix(
      noise([0, 0.12, 0.5, 1.4, 0.6, 0.12, 0]).band([480, 1.6, 1350], 3),
      scatter(60, 1.5, (share) => bubble(420 + 500 * share, 800 + 900 * share).times(0.5)),
    ),

  drain: () =>
    mix(
      noise([0, 0.1, 0.6, 1, 0.8, 0.3, 0])
        .band([1100, 1.4, 320], 1.2)
        .times(wobble(0.8, 9, 0.5)),
      scatter(46, 1.35, (share) => bubble(700 - 420 * share, 1100 - 600 * share).times(0.7)),
    ).room(0.4, 0.15),

  /** One wave: it comes, breaks and draws the pebbles back. */
  sea: () =>
    mix(noise([0, 1.8, 1, 0.9, 0.4, 1.6, 0]).band([400, 1.9, 2300, 2.3, 700], 0.6), noise([0, 2.2, 0, 0.6, 0.25, 1.5, 0]).high(3500)),

  squirt: () => series(3, 0.3, () => jet(0.11)),

  spray: () => noise([0, 0.02, 1, 0.42, 0.7, 0.1, 0]).high(2600).low(9000),

  /** Out of a tube, not without a comment. */
  squeeze: () =>
    mix(
      noise([0, 0.1, 0.7, 0.35, 1, 0.08, 0])
        .band([700, 0.5, 1500], 2)
        .times(shake(0.8, 38, 0.8)),
      tone(shake([210, 0.45, 330], 45, 0.12), [0, 0.12, 0.3, 0.35, 0.5, 0.05, 0], 'saw').band(900, 1.5),
    ),

  /** Up to the elbows in foam. */
  foam: () =>
    mix(
      series(5, 0.2, (stroke) => noise([0, 0.08, 0.5, 0.1, 0]).band(stroke % 2 ? 1500 : 2200, 1.5)),
      scatter(60, 1, () => bubble(900, 2600).times(0.35)),
    ),

  rowing: () =>
    series(2, 0.85, () =>
      mix(
        strike('wood', 260, 0.09).times(0.5),
        noise([0, 0.16, 0.8, 0.32, 0]).band([600, 0.2, 1900, 0.28, 700], 0.9).after(0.08),
        scatter(9, 0.3, () => bubble(500, 1200).times(0.4)).after(0.3),
      ),
    ),

  fire: () =>
    mix(
      noise(steady(2.9))
        .band(420, 0.6)
        .times(shake(0.5, 9, 0.5)),
      noise(steady(2.9)).high(2500).times(0.06),
      scatter(70, 2.85, () =>
        noise([1, between(0.003, 0.014), 0])
          .band(between(900, 4200), 2)
          .times(between(0.3, 2.2)),
      ),
    ).loop(0.4),

  sizzle: () =>
    mix(
      noise([0, 0.02, 1, 0.5, 0.6, 1.1, 0.5, 0.15, 0])
        .high(3200)
        .times(shake(0.7, 30, 0.4)),
      scatter(60, 1.6, () => noise([1, 0.006, 0]).band(between(2500, 7000), 3).times(between(0.3, 1.5))),
      series(3, 0.5, () => strike('plate', 620, 0.14).times(0.3)).after(0.2),
    ),
};
