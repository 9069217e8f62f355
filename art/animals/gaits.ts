/** How each kind of animal gets about, and the moves that several movements share. */
import type { Motion, Play } from '../rig/motion';
import type { AnimalFace } from './faces';

export interface AnimalMotion extends Omit<Motion, 'show'> {
  face?: AnimalFace;
  /** Mouth or eyes as in another face, from this second on; '' is the animal's own. */
  mouth?: Record<number, AnimalFace | ''>;
  eyes?: Record<number, AnimalFace | ''>;
}

/** How an animal gets about: on four legs, upright, as a bird, in water, on its belly, on six legs, or hopping and hovering. */
export type Gait = 'fourLegs' | 'upright' | 'bird' | 'swims' | 'crawls' | 'stands';

/** The same for both sides, mirrored. */
export const both = (name: string, play: Play): Record<string, Play> => ({
  [`${name}Left`]: { ...play, turn: play.turn?.map((turn) => -turn) },
  [`${name}Right`]: play,
});
export const legs = (hindNear: Play, frontNear: Play, hindFar = frontNear, frontFar = hindNear) => ({
  hindNear,
  frontNear,
  hindFar,
  frontFar,
});

export const flutter: Record<string, Play> = { wingFar: { turn: [0, 26, 0] }, wingNear: { turn: [0, -22, 0] } };
export const beating = (times: number): Record<string, Play> => ({
  wingFar: { turn: [0, ...Array.from({ length: times }, () => [24, 0]).flat()] },
  wingNear: { turn: [0, ...Array.from({ length: times }, () => [-20, 0]).flat()] },
});

/** A foot stands while it passes back, and is lifted on its way forwards. */
const stride = (turn: number, high: number): Play => ({ turn: [-turn, 0, turn, 0, -turn], y: [0, 0, 0, -high, 0] });
const other = (turn: number, high: number): Play => ({ turn: [turn, 0, -turn, 0, turn], y: [0, -high, 0, 0, 0] });
/** Six legs: the middle one goes with the outer ones of the far side. */
export const scuttle = (turn: number): Record<string, Play> => {
  const [there, back] = [{ turn: [-turn, turn, -turn] }, { turn: [turn, -turn, turn] }];
  return { leg1: there, leg2: back, leg3: there, leg4: back, leg1Left: there, leg2Left: back, leg3Left: there, leg4Left: back };
};

export const gaits: Record<Gait, Record<'walk' | 'run', AnimalMotion>> = {
  fourLegs: {
    walk: {
      duration: 0.8,
      travel: 66,
      parts: {
        ...legs(stride(21, 8), other(21, 8)),
        body: { y: [0, -4, 0, -4, 0] },
        head: { turn: [-2, 2, -2, 2, -2], y: [2, -2, 2, -2, 2] },
        tail: { turn: [-8, 10, -8] },
      },
    },
    run: {
      duration: 0.44,
      travel: 150,
      parts: {
        // Together and apart, as dogs gallop.
        hindNear: { turn: [58, -34, 58] },
        hindFar: { turn: [46, -44, 46] },
        frontNear: { turn: [-62, 40, -62] },
        frontFar: { turn: [-50, 52, -50] },
        body: { y: [-16, 2, -16], turn: [-3, 5, -3] },
        head: { turn: [4, -6, 4], y: [-3, 3, -3] },
        tail: { turn: [-26, -8, -26] },
      },
    },
  },
  upright: {
    walk: {
      duration: 0.8,
      travel: 40,
      parts: {
        whole: { turn: [-4, 4, -4] },
        footLeft: { y: [0, 0, 0, -12, 0] },
        footRight: { y: [0, -12, 0, 0, 0] },
        armLeft: { turn: [-18, 18, -18] },
        armRight: { turn: [-18, 18, -18] },
        head: { turn: [3, -3, 3] },
        tail: { turn: [-8, 8, -8] },
      },
    },
    run: {
      duration: 0.46,
      travel: 70,
      parts: {
        whole: { turn: [-7, 7, -7], y: [0, -10, 0, -10, 0] },
        footLeft: { y: [0, 0, 0, -18, 0] },
        footRight: { y: [0, -18, 0, 0, 0] },
        armLeft: { turn: [-34, 30, -34] },
        armRight: { turn: [-34, 30, -34] },
        head: { turn: [5, -5, 5] },
        tail: { turn: [-14, 14, -14] },
      },
    },
  },
  bird: {
    walk: {
      duration: 0.7,
      travel: 44,
      parts: {
        body: { turn: [-5, 5, -5] },
        footLeft: { turn: [-16, 0, 16, 0, -16], y: [0, 0, 0, -9, 0] },
        footRight: { turn: [16, 0, -16, 0, 16], y: [0, -9, 0, 0, 0] },
        head: { x: [-3, 5, -3, 5, -3] },
        tail: { turn: [6, -6, 6] },
      },
    },
    run: {
      duration: 0.36,
      travel: 76,
      parts: {
        whole: { turn: [7, 7], y: [0, -8, 0, -8, 0] },
        body: { turn: [-5, 5, -5] },
        footLeft: { turn: [-38, 0, 38, 0, -38], y: [0, 0, 0, -14, 0] },
        footRight: { turn: [38, 0, -38, 0, 38], y: [0, -14, 0, 0, 0] },
        ...both('wing', { turn: [-34, -58, -34, -58, -34] }),
      },
    },
  },
  swims: {
    walk: {
      duration: 1.2,
      travel: 120,
      parts: {
        whole: { y: [0, -8, 0], turn: [-2, 2, -2] },
        tail: { wide: [1, 0.62, 1, 0.62, 1], turn: [-5, 5, -5] },
        fin: { turn: [0, 26, 0] },
        crest: { turn: [0, -4, 0] },
      },
    },
    run: {
      duration: 0.4,
      travel: 130,
      parts: {
        whole: { turn: [-5, 2, -5], wide: [1.05, 1.02, 1.05] },
        tail: { wide: [1, 0.5, 1], turn: [-8, 8, -8] },
        fin: { turn: [30, 44, 30] },
      },
    },
  },
  crawls: {
    walk: {
      duration: 0.9,
      travel: 50,
      parts: {
        whole: { wide: [1, 1.04, 1], tall: [1, 0.98, 1] },
        ...legs(stride(20, 5), other(20, 5)),
        ...scuttle(12),
        ...beating(6),
        tail: { turn: [-9, 9, -9] },
        head: { turn: [-3, 3, -3] },
        neck: { turn: [-4, 4, -4] },
        coilTop: { x: [-5, 5, -5] },
      },
    },
    run: {
      duration: 0.4,
      travel: 60,
      parts: {
        whole: { wide: [1.02, 1.07, 1.02], tall: [0.98, 0.95, 0.98] },
        body: { y: [0, -5, 0] },
        ...legs(stride(32, 8), other(32, 8)),
        ...scuttle(20),
        ...beating(4),
        tail: { turn: [-15, 15, -15] },
        head: { turn: [-4, 4, -4] },
        neck: { turn: [2, 10, 2] },
        coilTop: { x: [-8, 8, -8] },
      },
    },
  },
  stands: {
    // Frogs hop, ghosts hover, skeletons rattle along.
    walk: {
      duration: 0.9,
      travel: 60,
      parts: {
        whole: { y: [0, -34, 0], tall: [0.93, 1.05, 0.93], wide: [1.05, 0.97, 1.05] },
        ...both('foot', { turn: [0, 26, 0] }),
        ...both('arm', { turn: [0, -24, 0] }),
        ...scuttle(10),
      },
    },
    run: {
      duration: 0.5,
      travel: 80,
      parts: {
        whole: { y: [0, -48, 0], tall: [0.9, 1.08, 0.9], wide: [1.07, 0.95, 1.07], turn: [-3, 4, -3] },
        ...both('foot', { turn: [0, 40, 0] }),
        ...both('arm', { turn: [0, -44, 0] }),
        ...scuttle(18),
      },
    },
  },
};
