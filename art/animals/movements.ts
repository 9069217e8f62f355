/**
 * Movements of animals. They name the parts that may move; an animal plays what it has.
 * To add one, add it to `movements`; how each kind gets about stands in the file `gaits`.
 */
import type { Play } from '../rig/motion';
import type { AnimalPose } from './bodies';
import { type AnimalMotion, beating, both, flutter, type Gait, gaits, legs, scuttle } from './gaits';

/** Lying down on four legs: the belly on the ground, the legs stretched forwards. */
const lying: Record<string, Play> = {
  ...legs({ turn: [-66, -66] }, { turn: [-74, -74] }, { turn: [-66, -66] }, { turn: [-80, -80] }),
  tail: { turn: [-24, -20, -24] },
};

const common: Record<string, AnimalMotion> = {
  idle: {
    duration: 3,
    eyes: { 0: '', 2.4: 'sleepy', 2.55: '' },
    parts: {
      whole: { tall: [1, 1.022, 1], wide: [1, 0.99, 1] },
      head: { turn: [0, 2, 0, -1, 0] },
      neck: { turn: [0, 3, 0] },
      tail: { turn: [0, 12, 0, 12, 0] },
      feelers: { turn: [0, 8, -4, 6, 0] },
      fin: { turn: [0, 18, 0, 18, 0] },
      tongue: { wide: [1, 0.3, 1, 1, 1, 0.3, 1] },
      ...beating(14),
    },
  },
  talk: {
    duration: 1.2,
    mouth: { 0: 'laugh', 0.2: 'happy', 0.4: 'laugh', 0.6: 'sad', 0.8: 'happy', 1: 'laugh' },
    parts: {
      whole: { tall: [1, 1.015, 1, 1.01, 1] },
      head: { turn: [0, -4, 2, -3, 0] },
      neck: { turn: [0, -4, 2, -3, 0] },
      jaw: { turn: [0, 9, 0, 9, 0, 9, 0] },
      tail: { turn: [0, 8, 0] },
      ...both('wing', { turn: [0, -10, 0] }),
      ...both('arm', { turn: [0, -10, 0, -6, 0] }),
      ...beating(6),
    },
  },
  sleep: {
    duration: 3.2,
    face: 'sleepy',
    parts: {
      whole: { tall: [0.97, 1.02, 0.97], wide: [1.01, 1, 1.01] },
      head: { turn: [10, 7, 10], y: [5, 2, 5] },
      neck: { turn: [14, 11, 14] },
      feelers: { turn: [24, 20, 24] },
    },
  },
  eat: {
    duration: 0.9,
    mouth: { 0: 'laugh', 0.3: 'sad', 0.5: 'happy', 0.7: 'sad' },
    parts: {
      head: { turn: [14, 20, 12, 18, 14], y: [8, 14, 8, 12, 8] },
      neck: { turn: [16, 26, 16] },
      jaw: { turn: [0, 12, 0, 12, 0] },
      tail: { turn: [0, 14, 0, 14, 0] },
    },
  },
  shiver: {
    duration: 0.24,
    face: 'scared',
    parts: {
      whole: { x: [-3, 3, -3, 3, -3] },
      head: { turn: [-1.5, 1.5, -1.5] },
      tail: { turn: [30, 34, 30] },
      ...flutter,
    },
  },
  cry: {
    duration: 1,
    face: 'crying',
    parts: {
      whole: { tall: [1, 1.035, 0.97, 1.03, 1] },
      head: { turn: [-4, -6, 4, 5, -4] },
      neck: { turn: [-3, 3, -3] },
      tail: { turn: [24, 28, 24] },
      ...beating(5),
    },
  },
  cheer: {
    duration: 0.7,
    face: 'laugh',
    parts: {
      whole: { y: [0, -46, 0], tall: [0.93, 1.05, 0.93], wide: [1.05, 0.97, 1.05] },
      ...legs({ turn: [0, 22, 0] }, { turn: [0, -34, 0] }, { turn: [0, 14, 0] }, { turn: [0, -44, 0] }),
      head: { turn: [3, -6, 3] },
      tail: { turn: [-18, 22, -18, 22, -18] },
      ...both('wing', { turn: [-30, -120, -30] }),
      ...both('arm', { turn: [-10, -58, -10] }),
      ...both('foot', { turn: [0, 16, 0] }),
      ...beating(4),
      fin: { turn: [0, 44, 0] },
    },
  },
  angry: {
    duration: 0.7,
    face: 'angry',
    parts: {
      whole: { turn: [-2, 3, -2, 2, -2], tall: [1, 1.04, 0.95, 1.02, 1] },
      frontNear: { turn: [0, -34, 0, 0, 0] },
      head: { turn: [5, -3, 7, 2, 5] },
      tail: { turn: [-20, -30, -20] },
      ...both('wing', { turn: [-34, -46, -34] }),
      ...both('arm', { turn: [-20, -44, -20] }),
      ...beating(6),
    },
  },
  dance: {
    duration: 1.1,
    face: 'laugh',
    parts: {
      whole: { turn: [-8, 0, 8, 0, -8], y: [0, -12, 0, -12, 0] },
      head: { turn: [9, 0, -9, 0, 9] },
      ...legs({ turn: [0, 0, 26, 0, 0] }, { turn: [-36, 0, 0, 0, -36] }, { turn: [0, 0, 0] }, { turn: [0, 0, -30, 0, 0] }),
      tail: { turn: [-20, 20, -20] },
      ...both('wing', { turn: [-70, -30, -70, -30, -70] }),
      armLeft: { turn: [50, 0, 10, 0, 50] },
      armRight: { turn: [-10, 0, -50, 0, -10] },
      ...scuttle(14),
      ...beating(6),
      fin: { turn: [0, 40, 0, 40, 0] },
    },
  },
  dizzy: {
    duration: 1.6,
    face: 'dizzy',
    parts: {
      whole: { turn: [-5, 5, -5] },
      head: { turn: [-9, 9, -9] },
      neck: { turn: [-6, 6, -6] },
      tail: { turn: [10, -10, 10] },
      ...both('wing', { turn: [-14, -4, -14] }),
    },
  },
  /** Tips over backwards and stays there, feet up. */
  fall: {
    duration: 0.9,
    times: 1,
    face: 'dizzy',
    parts: {
      body: { turn: [0, -12, -70, -180, -172, -180, -180], y: [0, -34, -70, -20, 24, 16, 24] },
      head: { x: [0, 0, 0, 20, 28, 28, 28], y: [0, 0, 0, 30, 52, 48, 52], turn: [0, 0, 0, 20, 34, 30, 34] },
      ...legs({ turn: [0, 14, 30, 0, 12, 6, 8] }, { turn: [0, -20, -34, 4, -10, -6, -8] }),
    },
  },
};

/** Who stands upright, flies or swims falls as a whole. */
const topple: AnimalMotion = {
  duration: 0.9,
  times: 1,
  face: 'dizzy',
  parts: {
    whole: { turn: [0, 10, -50, -92, -82, -90, -90], y: [0, -16, -40, -62, -74, -66, -66] },
    ...both('wing', { turn: [0, -60, -90, -50, -70, -60, -60] }),
    ...both('arm', { turn: [0, -40, -60, -30, -40, -36, -36] }),
  },
};
/** Tumbles over and stays belly up. */
const rollOver = (tall: number): AnimalMotion => ({
  duration: 0.9,
  times: 1,
  face: 'dead',
  parts: {
    whole: {
      turn: [0, 14, -90, -180, -172, -180, -180],
      x: [0, 0, tall / 2, 0, 0, 0, 0],
      y: [0, -30, -tall * 0.9, -tall, -tall - 14, -tall, -tall],
    },
    ...scuttle(8),
  },
});

export const movementNames = [
  'idle',
  'talk',
  'walk',
  'run',
  'sleep',
  'eat',
  'shiver',
  'cry',
  'cheer',
  'angry',
  'dance',
  'dizzy',
  'fall',
] as const;
export type AnimalMovement = (typeof movementNames)[number];

/** All movements for an animal of this kind; `tall` is its height. */
export function movementsFor(gait: Gait, pose: AnimalPose, tall: number): Record<AnimalMovement, AnimalMotion> {
  const own: Record<string, AnimalMotion> = { ...common, ...gaits[gait] };
  const onFeet = gait === 'fourLegs' && (pose === 'stand' || pose === 'run');
  if (onFeet)
    own.sleep = {
      duration: 3.2,
      face: 'sleepy',
      parts: { ...lying, whole: { tall: [1, 1.04, 1] }, body: { y: [36, 36] }, head: { turn: [8, 5, 8], y: [36, 32, 36] } },
    };
  else if (gait === 'swims' || gait === 'crawls' || (gait === 'stands' && tall <= 180)) own.fall = rollOver(tall);
  else own.fall = topple;
  return own as Record<AnimalMovement, AnimalMotion>;
}
