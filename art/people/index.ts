/**
 * People. `person({ age, hair, face, top, pose, … })` is a picture, its feet at 0, 0;
 * `rigOf(…)` is the same person as a figure that moves, `drawRig(rig, 'walk', seconds)` one moment of it.
 *
 * What one would look for, and where:
 *   person                       the description of a person, and how it becomes a figure
 *   cast, strangers              people by a name, and as many new ones as are needed
 *   faces, eyes, features        moods, tears and steam, tints; eyes and brows; mouths, noses, glasses
 *   skulls, marks                jaws and widths of heads; wrinkles, freckles, earrings
 *   hair, beards, hats           what a head wears, from the front and from behind
 *   clothes, everyday, costumes  bottoms and stockings; tops; both are made from the parts in `cloth`
 *   body                         ages, builds, statures, feet
 *   hands, lap                   hands and fingers; skirts, and the knees of who sits
 *   poses, movements             where arms and legs go, and how that changes
 *   steps                        short ways to write a movement of one's own
 *   parts                        somebody whose head and arms are exchanged one by one
 *
 * How it is drawn:
 *   trunk, head, arms, legs      the figure from back to front; `layers` collects it
 *   crop                         a head or a bust alone
 *   ink, limbs                   the pen, and the tubes that arms and legs are
 *   skeleton, keys, gait         bones for a pose, keys for a movement, walking and running
 *   rig                          bones, slots and keys of anything that moves
 *
 * To add a face, a hair style, a hat, a garment, a pose or a movement, add a line to its table.
 */

export { beards } from './beards';
export { ages, builds, statures } from './body';
export { type CastName, cast, castNames } from './cast';
export { bottoms, stockings, tops } from './clothes';
export { browShapes, eyeShapes } from './eyes';
export { extras, faces, tints } from './faces';
export { glasses, noses } from './features';
export { hairs } from './hair';
export { hand, hands } from './hands';
export { hats } from './hats';
export { marks } from './marks';
export { hugging, type Movement } from './movements';
export { type Garment, type Held, type Person, person, seatOf } from './person';
export { type Pose, poses, type View } from './poses';
export { type MovementName, type Moves, movementNames, type RigOptions, rigOf } from './rig';
export { skulls } from './skulls';
export { between, onceThrough, varying } from './steps';
export { crowd, stranger } from './strangers';
