/** Weather, water, machines, traffic. Those that go on for ever end with loop() or cycle(). */

import { between, mix, noise, place, scatter, series, shake, strike, tone, wobble } from '../synth';

/** Air caught in water rings, and rises in pitch as it nears the surface. */
const bubble = (low: number, high: number) => {
  const pitch = between(low, high);
  return tone([pitch, 0.07, pitch * 1.7], [0, 0.006, between(0.3, 1), 0.06, 0]);
};

const steady = (seconds: number) => [1, seconds, 1];

export const placeSounds = {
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
};
