/** An animal as a figure that moves. */
import type { RigData } from 'jsx';
import type { Motion } from '../rig/motion';
import { puppet } from '../rig/puppet';
import { addSlots, type Slots, trim } from '../rig/tailor';
import { type AnimalName, type AnimalOptions, type Built, build, partsOf } from './animal';
import { type AnimalFace, animalFaces } from './faces';
import type { AnimalMotion } from './gaits';
import { type AnimalMovement, movementNames, movementsFor } from './movements';

/** A ready movement, or one of the level's own; each with another face if need be. */
type AnimalMoves = AnimalMovement | AnimalMotion | { move: AnimalMovement | AnimalMotion; face: AnimalFace };

export interface AnimalRigOptions extends Pick<AnimalOptions, 'face' | 'pose' | 'colour' | 'crop'> {
  /** What the level calls its animations: `{ animation: 'idle', animation2: 'run' }`. Without it there are all movements under their own names. */
  names?: Record<string, AnimalMoves>;
  /** Parts of the level's own, and names for parts that there are. */
  slots?: Slots;
  keep?: string[];
  scale?: number;
}

/** Every part that looks different with another face changes with it. */
function motionOf(moves: AnimalMoves, { limbs, face: own, gait, pose, tall }: Built): Motion {
  const [move, mood] = typeof moves === 'object' && 'move' in moves ? [moves.move, moves.face] : [moves, undefined];
  const { face = mood, mouth, eyes, ...rest } = typeof move === 'string' ? movementsFor(gait, pose, tall)[move] : move;
  const show: Motion['show'] = {};
  if (face) for (const part of Object.keys(limbs)) if (typeof limbs[part].art === 'function') show[part] = { 0: face };
  const alone = (changes: Record<number, AnimalFace | ''>) =>
    Object.fromEntries(Object.entries(changes).map(([time, look]) => [time, look || face || own]));
  if (mouth) show.mouth = alone(mouth);
  if (eyes) show.eyes = { ...show.eyes, ...alone(eyes) };
  return { ...rest, show };
}

export function animalRig(name: AnimalName, options: AnimalRigOptions = {}): RigData {
  const { names = Object.fromEntries(movementNames.map((move) => [move, move])), slots, keep, scale = 1 } = options;
  const built = build(name, options);
  const faces = (first: AnimalFace) => [first, ...animalFaces.filter((face) => face !== first)];
  const animations = Object.fromEntries(Object.entries(names).map(([called, moves]) => [called, motionOf(moves, built)]));
  const rig = puppet({ parts: partsOf(built, faces(built.face)), animations, scale: built.size * scale });
  return trim(addSlots(rig, slots), keep);
}
