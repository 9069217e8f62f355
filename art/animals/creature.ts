/** Animals with a shape of their own. */
import type { AnimalPose } from './bodies';
import type { AnimalFace } from './faces';
import type { Limb, Limbs } from './limbs';

export interface Creature {
  colour: string;
  /** How it takes the poses of the others, and its height. */
  moves: keyof typeof carriage;
  tall: number;
  size?: number;
  /** What it does when nothing else is asked for. */
  face?: AnimalFace;
  /** Its parts from back to front, all drawn in one space; a joint lets a part turn. Names are those that movements know. */
  parts: (colour: string, pose: AnimalPose) => Limbs;
}

type Stance = Pick<Limb, 'at' | 'size'>;

/** These animals take a pose as a whole: they lean, rise, duck or fall over. */
export const carriage = {
  /** Seen from the side, in water or air. */
  swims: (tall: number) => ({
    run: { at: [0, -6, -8], size: [1.06, 0.95] },
    sit: { at: [0, -34, -24] },
    upright: { at: [tall * 0.45, -tall * 0.75, -80] },
    cheer: { at: [0, -70, -34] },
    lie: { at: [0, 14], size: [1.04, 0.9] },
    back: { at: [0, -tall], size: [1, -1] },
  }),
  /** Seen from the side, low on the ground. */
  crawls: (tall: number) => ({
    run: { at: [0, -4, -4], size: [1.06, 0.95] },
    sit: { size: [1.04, 0.9] },
    upright: { at: [-20, -55, -38] },
    cheer: { at: [-6, -31, -20] },
    lie: { size: [1.08, 0.8] },
    back: { at: [0, -tall], size: [1, -1] },
  }),
  /** Seen from the front: the tall ones fall over, the low ones roll on their back. */
  stands: (tall: number) => ({
    run: { at: [0, -6, 7] },
    sit: { size: [1.04, 0.86] },
    cheer: { at: [0, -18] },
    lie: tall > 180 ? { at: [-tall / 2, -70, 84] } : { size: [1.1, 0.76] },
    back: tall > 180 ? { at: [tall / 2, -70, -84] } : { at: [0, -tall], size: [1, -1] },
  }),
} satisfies Record<string, (tall: number) => Partial<Record<AnimalPose, Stance>>>;

export const stanceOf = ({ moves, tall }: Creature, pose: AnimalPose): Stance => {
  const stances: Partial<Record<AnimalPose, Stance>> = carriage[moves](tall);
  return stances[pose] ?? {};
};
