/**
 * People. `person({ age, hair, face, top, pose, … })` is a picture, its feet at 0, 0;
 * `rigOf(…)` is the same person as a figure that moves, `drawRig(rig, 'walk', seconds)` one moment of it.
 *
 * What one would look for, and where:
 *   person                       the description of a person, and how it becomes a figure
 *   faces, features              moods, tears and steam, tints; eyes, brows, mouths, noses, glasses
 *   hair, beards, hats           what a head wears, from the front and from behind
 *   clothes, everyday, costumes  bottoms and stockings; tops; both are made from the parts in `cloth`
 *   body                         ages, builds, skulls, hands, feet
 *   poses, movements             where arms and legs go, and how that changes
 *
 * How it is drawn:
 *   trunk, head, arms, legs      the figure from back to front; `layers` collects it
 *   ink, limbs                   the pen, and the tubes that arms and legs are
 *   skeleton, keys, gait         bones for a pose, keys for a movement, walking and running
 *   rig                          bones, slots and keys of anything that moves
 *
 * To add a face, a hair style, a hat, a garment, a pose or a movement, add a line to its table.
 */

export { beards } from './beards';
export { ages, builds, hands } from './body';
export { bottoms, stockings, tops } from './clothes';
export { extras, faces, tints } from './faces';
export { hairs } from './hair';
export { hats } from './hats';
export type { Movement } from './movements';
export { type Garment, type Held, Person, person, seatOf } from './person';
export { type Pose, poses, type View } from './poses';
export { type MovementName, type Moves, movementNames, type RigOptions, rigOf } from './rig';
