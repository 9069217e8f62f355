/** What animals are put together from, in pictures and in figures that move. */
import type { Part } from '../rig';
import type { AnimalFace } from './faces';

/** A part whose drawing may change with the face. `whole` carries all others; it stands on the ground. */
export type Limb = Omit<Part, 'art' | 'shows'> & { art?: string | ((face: AnimalFace) => string) };

/** From back to front. */
export type Limbs = Record<string, Limb>;
