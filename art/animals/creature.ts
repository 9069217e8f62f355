/** Animals with a shape of their own. */
import type { AnimalPose } from './bodies';
import type { AnimalFace } from './faces';

export interface Creature {
  colour: string;
  /** How it takes the poses of the others, and its height. */
  moves: keyof typeof carriage;
  tall: number;
  size?: number;
  /** What it does when nothing else is asked for. */
  face?: AnimalFace;
  art: (colour: string, face: AnimalFace, pose: AnimalPose) => string;
}

/** These animals take a pose as a whole: they lean, rise, duck or fall over. */
export const carriage = {
  /** Seen from the side, in water or air. */
  swims: (tall: number) => ({
    run: 'rotate(-4) skewX(-16)',
    sit: 'translate(0 -34) rotate(-24)',
    upright: `translate(${tall * 0.45} -${tall * 0.75}) rotate(-80)`,
    cheer: 'translate(0 -70) rotate(-34)',
    lie: 'translate(0 14) scale(1.04 0.9)',
    back: `translate(0 -${tall}) scale(1 -1)`,
  }),
  /** Seen from the side, low on the ground. */
  crawls: (tall: number) => ({
    run: 'rotate(-3 -90 0) skewX(-14)',
    sit: 'scale(1.04 0.9)',
    upright: 'rotate(-38 -90 0)',
    cheer: 'rotate(-20 -90 0)',
    lie: 'scale(1.08 0.8)',
    back: `translate(0 -${tall}) scale(1 -1)`,
  }),
  /** Seen from the front: the tall ones fall over, the low ones roll on their back. */
  stands: (tall: number) => ({
    run: 'skewX(-14)',
    sit: 'scale(1.04 0.86)',
    cheer: 'translate(0 -18)',
    lie: tall > 180 ? `translate(${-tall / 2} -70) rotate(84)` : 'scale(1.1 0.76)',
    back: tall > 180 ? `translate(${tall / 2} -70) rotate(-84)` : `translate(0 -${tall}) scale(1 -1)`,
  }),
  /** Rooted in the ground. */
  grows: () => ({ run: 'skewX(-14)', sit: 'scale(1 0.8)', cheer: 'scale(1 1.12)', lie: 'scale(1 0.6)' }),
} satisfies Record<string, (tall: number) => Partial<Record<AnimalPose, string>>>;
