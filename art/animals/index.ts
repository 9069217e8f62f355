/**
 * animal('dog', { face: 'smug', pose: 'sit', colour: '#C98', flip: true })
 * stands on 0, 0 and looks to the right; a dog is about 200 units high.
 */
export { type AnimalName, type AnimalOptions, animal, animalNames, animalPoses } from './animal';
export type { AnimalPose } from './bodies';
export { type AnimalFace, animalFaces } from './faces';
export type { AnimalMotion } from './gaits';
export { catNames, dogNames } from './kinds';
export { type AnimalMovement, movementNames as animalMovements } from './movements';
/** The same animal as a figure that moves. */
export { type AnimalRigOptions, animalRig } from './rig';
