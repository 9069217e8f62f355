/** Buttons, verdicts, rewards. What has notes is in F, like the main tune, so that both sound well together. */

import { at, between, fm, mix, noise, note, place, pluck, scatter, series, shake, strike, tone, voice, wobble } from '../synth';

const warmBell = (name: string) => mix(strike('marimba', note(name), 0.9), fm(note(name), [0, 0.005, 0.5, 0.7, 0], 2, [1.2, 0.25, 0.1]));

/** A muted trombone: the hand opens and closes the horn while the note sounds. */
const wah = (name: string, seconds: number, sag = 1) =>
  tone(
    wobble([note(name) * 0.97, 0.05, note(name), seconds, note(name) * sag], 5.5, seconds > 0.6 ? 0.025 : 0),
    [0, 0.04, 1, seconds - 0.1, 0.7, 0.08, 0],
    'saw',
  ).says(seconds > 0.6 ? 'waaowaowaow' : 'waaw', 1.1);

const trumpet = (name: string, seconds: number) =>
  tone(shake([note(name) * 0.96, 0.03, note(name)], 30, 0.004), [0, 0.02, 1, 0.06, 0.7, seconds, 0.5, 0.09, 0], 'saw')
    .low([900, 0.04, 5000, 0.1, 3200, seconds, 1800])
    .body([1200, 0.8]);

const twinkle = (low: number, high: number) => strike('metal', between(low, high), between(0.2, 0.6)).times(between(0.2, 1));

export const interfaceSounds = {
  tap: () => mix(strike('wood', 880, 0.09), tone([900, 0.05, 420], [0, 0.002, 0.7, 0.06, 0])),

  /** A thing that was touched gives way a little. */
  nudge: () => mix(strike('wood', 520, 0.05).times(0.7), tone([330, 0.04, 440, 0.05, 360], [0, 0.006, 0.6, 0.08, 0])).low(1800),

  /** "Uh-uh", without a mouth. */
  refuse: () =>
    place([
      [0, mix(strike('marimba', note('E4'), 0.1), tone([330, 0.08, 320], [0, 0.01, 0.5, 0.07, 0], 'saw').low(1600))],
      [0.13, mix(strike('marimba', note('C4'), 0.14), tone([262, 0.12, 245], [0, 0.01, 0.5, 0.11, 0], 'saw').low(1400))],
    ]),

  right: () => mix(warmBell('C5'), warmBell('F5').after(0.13)).room(0.5, 0.12),

  wrong: () =>
    place([
      [0, wah('F3', 0.24)],
      [0.27, wah('C3', 0.42, 0.94)],
    ]).room(0.3, 0.1),

  win: () =>
    place([
      [0, trumpet('F4', 0.06).times(1.6)],
      [0.13, trumpet('A4', 0.06).times(1.6)],
      [0.26, trumpet('G4', 0.06).times(1.6)],
      [0.39, trumpet('D5', 0.12).times(1.6)],
      [0.62, mix(trumpet('C5', 0.65), trumpet('A4', 0.65), trumpet('F4', 0.65), strike('bell', note('F5'), 0.9))],
      [0.62, strike('skin', 175, 0.4)],
      [0.62, scatter(14, 0.5, () => twinkle(2500, 6000).times(0.3))],
    ]).room(0.6, 0.12),

  lose: () =>
    place([
      [0, wah('D4', 0.3)],
      [0.36, wah('C#4', 0.3)],
      [0.72, wah('C4', 0.3)],
      [1.08, wah('B3', 1.1, 0.93)],
    ]).room(0.5, 0.12),

  /** One second less. */
  tick: () => mix(strike('wood', 1250, 0.07), strike('marimba', note('F6'), 0.12).times(0.6)),

  key: () => mix(strike('marimba', note('C5'), 0.35), strike('wood', 1300, 0.03).times(0.4)),

  entrance: () =>
    place([
      [0, trumpet('C5', 0.01).times(1.4)],
      [0.21, trumpet('C5', 0.01).times(1.4)],
      [0.42, mix(trumpet('F5', 0.7), trumpet('C5', 0.7), trumpet('A4', 0.7))],
      [0.42, mix(strike('skin', 150, 0.5), noise([0.5, 0.9, 0]).high(5000).times(0.5))],
    ]).room(0.7, 0.15),

  doorbell: () =>
    mix(fm(note('A5'), [0, 0.004, 1, 0.9, 0], 3, [1, 0.5, 0.1]), fm(note('F5'), [0, 0.004, 1, 1.3, 0], 3, [1, 0.7, 0.1]).after(0.42)),

  notice: () => mix(strike('marimba', note('F6'), 0.4), strike('marimba', note('C7'), 0.5).after(0.11)).room(0.3, 0.1),

  alarm: () => at([0, 0.12, 0.24, 0.36, 0.8, 0.92, 1.04, 1.16], () => tone(2050, [0, 0.004, 1, 0.06, 1, 0.01, 0], 'square').low(5500)),

  videoCall: () => {
    const notes = ['F5', 'C6', 'A5', 'C6', 'D6', 'C6', 'A5', 'F5'];
    return mix(
      series(8, 0.2, (step) => strike('marimba', note(notes[step]), 0.5)),
      series(4, 0.4, () => strike('marimba', note('F4'), 0.5)),
    ).cycle(2.2);
  },

  buzz: () =>
    series(2, 0.6, () =>
      mix(
        tone(shake(158, 30, 0.01), [0, 0.02, 1, 0.36, 1, 0.03, 0], 'saw').low(1800),
        noise([0, 0.02, 0.3, 0.36, 0.3, 0.03, 0])
          .band(1900)
          .times(wobble(0.6, 79, 1)),
      ).drive(1.5),
    ),

  /** The cold air arrives after the beep. */
  coldAir: () => mix(tone(2100, [0, 0.005, 0.6, 0.12, 0.6, 0.01, 0]), noise([0, 0.5, 0.5, 0.8, 0.4, 0.4, 0]).band(1100, 0.6).after(0.25)),

  charge: () =>
    mix(
      ...['F4', 'A4', 'C5', 'F5', 'A5', 'C6'].map((name, step) => tone(note(name), [0, 0.01, 0.7, 0.14, 0], 'triangle').after(step * 0.18)),
    ).room(0.2, 0.1),

  /** Three beats, and then none. */
  flatline: () => {
    const beep = (seconds: number) => tone(980, [0, 0.006, 1, seconds, 1, 0.01, 0]);
    return place([
      [0, beep(0.09)],
      [0.6, beep(0.09)],
      [1.3, beep(0.09)],
      [2.1, beep(1.5)],
    ]).room(0.3, 0.08);
  },

  cheering: () => {
    const clap = () => noise([0, 0.001, 1, 0.018, 0]).band(between(900, 2300), 1.6).times(between(0.2, 0.8));
    const yeah = () => {
      const pitch = between(230, 520);
      return voice('yeaaa', [pitch, 0.25, pitch * 1.35, 0.6, pitch], [0, 0.1, 1, 0.5, 0.7, 0.3, 0], {
        size: between(0.72, 1),
        breath: 0.2,
      });
    };
    return mix(scatter(6, 0.7, yeah), scatter(110, 1.8, clap)).room(0.7, 0.2);
  },

  coin: () => mix(strike('plate', 2350, 0.35), strike('plate', 2900, 0.6).after(0.075)).room(0.2, 0.08),

  levelUp: () =>
    mix(
      ...['C5', 'D5', 'F5', 'G5', 'C6'].map((name, step) =>
        mix(pluck(note(name), 0.7, 0.3), strike('marimba', note(name), 0.5)).after(step * 0.09),
      ),
      scatter(16, 0.5, () => twinkle(2000, 5500).times(0.2)).after(0.4),
    ).room(0.7, 0.15),

  sparkle: () => {
    const notes = ['F6', 'G6', 'A6', 'C7', 'D7', 'F7', 'G7', 'A7'];
    const ping = (share: number) => strike('metal', note(notes[Math.floor(share * 8)]), 0.5).times(between(0.2, 0.8));
    return scatter(22, 0.8, ping).room(0.8, 0.2);
  },

  transformation: () =>
    place([
      [0, tone(wobble([180, 0.8, 1500], 14, 0.12), [0, 0.7, 0.6, 0.1, 0], 'triangle')],
      [0, noise([0, 0.75, 0.5, 0.1, 0]).band([400, 0.8, 5000], 2)],
      [0.78, noise([1, 0.35, 0]).low([5000, 0.3, 300])],
      [0.8, scatter(18, 0.5, () => twinkle(1800, 6000).times(0.5))],
    ]).room(0.7, 0.15),
};
