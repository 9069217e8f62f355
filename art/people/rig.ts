/** A person as a figure that moves. */
import type { RigAnimation, RigData } from 'jsx';
import { addSkins, addSlots, resize, type Slots, trim } from '../rig/tailor';
import { handIn, sides } from './arms';
import type { faces } from './faces';
import { jaws } from './features';
import { going } from './gait';
import { faceSlots } from './head';
import { keysOf } from './keys';
import { type Movement, movements, type Step } from './movements';
import { type Figure, faceOf, lineFor, type Person, sketch } from './person';
import { type Pose, type PoseName, poses } from './poses';

export type MovementName = keyof typeof movements | 'walk' | 'run';
export const movementNames = [...Object.keys(movements), 'walk', 'run'] as MovementName[];

/** A ready movement, a pose that somebody stands in and breathes, or a movement of the level's own; each with another face if need be. */
export type Moves = MovementName | PoseName | Movement | { move: MovementName | PoseName | Movement; face: keyof typeof faces };

export interface RigOptions {
  /** What the level calls its animations: `{ animation: 'idle', animation2: 'cry' }`. Without it there are all movements under their own names. */
  names?: Record<string, Moves>;
  /** Parts of the level's own, and names for parts that there are. */
  slots?: Slots;
  /** Other clothes or faces for the same body, as what changes: `{ wet: { hair: 'bald', face: 'crying' } }`. */
  skins?: Record<string, Partial<Person>>;
  /** Further attachments that scripts put on, such as `eyes.closed`. */
  keep?: string[];
  /** How large it is seen. It leaves the ink line as strong as everywhere. */
  scale?: number;
}

/** Who only stands and breathes. */
const held = (pose: Pose): Movement => ({
  duration: 2.4,
  steps: [
    { at: 0, ...pose },
    { at: 1.2, ...pose, stretch: (pose.stretch ?? 1) * 1.018, sway: (pose.sway ?? 0) + 2 },
    { at: 2.4, ...pose },
  ],
});

function movementOf(move: MovementName | PoseName | Movement, { m, view }: Figure): Movement {
  if (typeof move === 'object') return move;
  if (move === 'walk' || move === 'run') return going(move, m, view);
  if (move in movements) {
    const { aside, ...ahead }: Movement = movements[move as keyof typeof movements];
    return view === 'side' && aside ? { ...ahead, steps: aside } : ahead;
  }
  const pose: Pose = poses[move as PoseName];
  if (!pose) throw new Error(`There is no movement or pose "${move}"`);
  if (pose.sits || pose.seated || pose.view)
    throw new Error(`"${move}" needs another body than the one that stands: give the person this pose, and the movement "idle"`);
  return held(pose);
}

/** The animation of a figure that may wear another face than its own. */
function animationOf(moves: Moves, figure: Figure): RigAnimation {
  if (typeof moves === 'string' || !('move' in moves)) return facesOf(movementOf(moves, figure), figure);
  const face = faceOf({ ...figure.person, face: moves.face, eyes: undefined, brows: undefined, mouth: undefined });
  const movement = movementOf(moves.move, figure);
  const [first, ...rest] = movement.steps;
  return facesOf({ ...movement, steps: [{ ...first, face: moves.face }, ...rest] }, { ...figure, face });
}

const facesOf = (movement: Movement, figure: Figure) =>
  keysOf(movement, figure.m, figure.pose, {
    slots: (step: Step) => faceSlots(figure, step),
    chin: (face) => jaws[faceOf({ face: face as keyof typeof faces }).mouth],
    hands: (pose) => Object.fromEntries(sides.map((side) => [`hand${side}`, `hand.${handIn(figure, side, pose)}`])),
    neckless: !figure.m.neck && figure.person.crop !== 'head',
  });

/** A head or a bust has no hands to change. */
export const keysFor = ({ slots }: RigData, animation: RigAnimation): RigAnimation => ({
  ...animation,
  slots: Object.fromEntries(Object.entries(animation.slots).filter(([slot]) => slots.some(({ name }) => name === slot))),
});

export function rigOf(person: Person, { names, slots, skins = {}, keep, scale }: RigOptions = {}): RigData {
  const drawn = { ...person, scale: scale ?? person.scale };
  const { figure, rig } = sketch(drawn);
  const wanted = names ?? Object.fromEntries(movementNames.map((name) => [name, name]));
  let animations: RigData['animations'] | undefined;
  const moving: RigData = {
    ...rig,
    get animations() {
      return (animations ??= Object.fromEntries(
        Object.entries(wanted).map(([name, moves]) => [name, keysFor(rig, animationOf(moves, figure))]),
      ));
    },
  };
  // Whoever only asks where a bone is gets the figure as it is: all of its parts, and its movements when they are looked at.
  if (!names && !slots && !scale && !Object.keys(skins).length) return moving;
  const others = Object.fromEntries(Object.entries(skins).map(([name, change]) => [name, sketch({ ...drawn, ...change }).rig]));
  return resize(trim(addSlots(addSkins({ ...moving }, others), slots, lineFor(drawn)), keep), scale);
}
