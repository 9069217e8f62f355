/** Movements: key poses in the order of time. To add one, add it to the table. */
import { type Pose, praying } from './poses';

/** What a step does not name stays as in the figure's own pose. `face`, `eyes`, `mouth` are names from their tables. */
export type Step = Pose & { at: number; face?: string; eyes?: string; mouth?: string };
export type Movement = {
  /** Seconds. */
  duration: number;
  steps: Step[];
  once?: boolean;
  /** No easing between the steps. */
  even?: boolean;
  /** What it looks like from the side, where both arms count forwards. */
  aside?: Step[];
  /** How far the ground passes under a walker meanwhile. */
  travel?: number;
};

const loop = (duration: number, steps: Step[], aside?: Step[]): Movement => ({ duration, steps, aside });

type Arms = NonNullable<Pose['arms']>;
const fists: Pose['hands'] = ['fist', 'fist'];
/** Arms wrapped round oneself against the cold. */
export const hugging = (left = 0, right = left): Arms => [
  { to: 'elbow', x: 12, y: left + 4, slack: 1.36 },
  { to: 'elbow', x: 12, y: right - 6, slack: 1.36 },
];
/** What is eaten waits beside the mouth, and goes there. */
const waiting: Arms = [{ to: 'belly' }, { to: 'chest', x: 10, y: 8 }];
const biting: Arms = [{ to: 'belly' }, { to: 'mouth' }];
const raised = (y: number): Arms => [
  { to: 'high', y },
  { to: 'high', y },
];
const shaking = (out: number): Arms => [{ to: 'hip' }, { to: 'aside', y: (out - 104) * 1.6 }];

const kickRight: Pose = {
  arms: [{ to: 'aside', y: 16 }, [56, -96]],
  knees: [0, 0.3],
  toes: [0, 16],
  body: -8,
  head: 8,
  x: -12,
};
const kickLeft: Pose = {
  arms: [[56, -96], { to: 'aside', y: 16 }],
  knees: [0.3, 0],
  toes: [16, 0],
  body: 8,
  head: -8,
  x: 12,
};
const crouch: Pose = {
  arms: [
    [60, 60],
    [60, 60],
  ],
  legs: [
    [24, -48],
    [24, -48],
  ],
  stretch: 0.93,
};
// biome-ignore format: one moment a line
export const movements = {
  // At rest.
  idle: loop(3, [
    { at: 0 },
    { at: 1.5, stretch: 1.02, sway: 3, eyes: '' },
    { at: 2.5, eyes: 'closed' },
    { at: 2.65, eyes: '' },
    { at: 3 },
  ]),
  talk: loop(1.2, [
    { at: 0, mouth: 'talk' },
    { at: 0.2, mouth: 'small', head: 2 },
    { at: 0.4, mouth: 'laugh', head: -3, stretch: 1.01 },
    { at: 0.6, mouth: 'talk' },
    { at: 0.8, mouth: 'flat', head: 3, sway: 4 },
    { at: 1, mouth: 'talk' },
    { at: 1.2 },
  ]),
  sleep: loop(3.6, [
    { at: 0, face: 'asleep', head: 9 },
    { at: 1.8, stretch: 1.035, head: 6, sway: 3 },
    { at: 3.6, head: 9 },
  ]),
  /** What the right hand holds goes to the mouth. */
  eat: loop(1.6, [
    { at: 0, face: 'eating', hands: fists, arms: waiting },
    { at: 0.25, mouth: 'laugh', arms: biting, head: -3 },
    { at: 0.45, mouth: 'chew', arms: biting, head: 4 },
    { at: 0.7, mouth: 'small', arms: waiting },
    { at: 0.9, mouth: 'chew', arms: waiting, head: 2 },
    { at: 1.1, mouth: 'small', arms: waiting },
    { at: 1.3, mouth: 'chew', arms: waiting, head: 2 },
    { at: 1.6, arms: waiting },
  ]),

  // Moods.
  shiver: loop(0.24, [
    { at: 0, face: 'scared', hands: ['mitten', 'mitten'], arms: hugging(), x: -4 },
    { at: 0.06, arms: hugging(4, -4), x: 4, head: 2 },
    { at: 0.12, arms: hugging(), x: -3, stretch: 0.98 },
    { at: 0.18, arms: hugging(-4, 4), x: 4, head: -2 },
    { at: 0.24, arms: hugging(), x: -4 },
  ]),
  cry: loop(1, [
    { at: 0, face: 'sobbing', head: -5 },
    { at: 0.25, stretch: 1.04, head: -7, sway: 8 },
    { at: 0.5, stretch: 0.97, head: 3 },
    { at: 0.75, stretch: 1.03, head: 5, sway: 8 },
    { at: 1, head: -5 },
  ]),
  cheer: loop(0.8, [
    { at: 0, face: 'laughing', hands: ['open', 'open'], ...crouch },
    { at: 0.4, arms: raised(8), legs: [[18, -20], [18, -20]], stretch: 1.05, lift: 60 },
    { at: 0.8, ...crouch },
  ]),
  /** Stamps and shakes a fist. */
  angry: loop(0.8, [
    { at: 0, face: 'furious', hands: fists, arms: shaking(96), body: -2 },
    { at: 0.2, arms: shaking(114), knees: [0.34, 0], toes: [12, 0], body: 4, head: -4, stretch: 1.03 },
    { at: 0.32, arms: shaking(88), body: -4, head: 5, stretch: 0.94 },
    { at: 0.46, arms: shaking(110), body: -2, stretch: 1.02 },
    { at: 0.62, arms: shaking(90), body: -3, head: 2 },
    { at: 0.8, arms: shaking(96), body: -2 },
  ], [
    { at: 0, face: 'furious', hands: fists, arms: [[-34, 30], [44, 52]], body: 6 },
    { at: 0.2, arms: [[-44, 34], [60, 60]], legs: [[2, 0], [46, -60]], body: 2, head: -4, stretch: 1.03 },
    { at: 0.32, arms: [[-30, 26], [34, 46]], body: 12, head: 5, stretch: 0.94 },
    { at: 0.46, arms: [[-40, 30], [56, 58]], body: 6, stretch: 1.02 },
    { at: 0.62, arms: [[-34, 28], [38, 48]], body: 9, head: 2 },
    { at: 0.8, arms: [[-34, 30], [44, 52]], body: 6 },
  ]),
  /** Shakes the folded hands; the pose `beg` does it on the knees. */
  beg: loop(0.7, [
    { at: 0, face: 'begging', hands: ['mitten', 'mitten'], arms: praying(), head: -5 },
    { at: 0.35, arms: praying(16), head: 4, stretch: 1.03 },
    { at: 0.7, arms: praying(), head: -5 },
  ]),
  dance: loop(1.2, [
    { at: 0, face: 'laughing', hands: ['open', 'fist'], ...kickRight },
    { at: 0.3, arms: [[70, 20], [70, 20]], stretch: 0.94 },
    { at: 0.6, hands: ['fist', 'open'], ...kickLeft },
    { at: 0.9, arms: [[70, 20], [70, 20]], stretch: 0.94 },
    { at: 1.2, hands: ['open', 'fist'], ...kickRight },
  ]),

  // Deeds and mishaps. (Walking and running come from `gait`.)
  dizzy: loop(1.6, [
    { at: 0, face: 'dizzy', arms: [[34, 14], [14, -8]], whole: -5, head: -9 },
    { at: 0.4, arms: [[24, -4], [24, -4]], head: 4, stretch: 0.97 },
    { at: 0.8, arms: [[14, -8], [34, 14]], whole: 5, head: 9 },
    { at: 1.2, arms: [[24, -4], [24, -4]], head: -4, stretch: 0.97 },
    { at: 1.6, arms: [[34, 14], [14, -8]], whole: -5, head: -9 },
  ], [
    { at: 0, face: 'dizzy', arms: [[26, 10], [-30, 10]], whole: -4, head: -8 },
    { at: 0.8, arms: [[-26, 10], [34, 10]], whole: 4, head: 8 },
    { at: 1.6, arms: [[26, 10], [-30, 10]], whole: -4, head: -8 },
  ]),
};
