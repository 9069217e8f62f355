/** The chief in her looks, on her feet at 0, 0. */
import { figure, type Person, person, put, rigOf, solid } from 'art';
import { waterPistol } from './office';

/**
 * The base of each figure below: a field written after the spread replaces this one for that
 * picture alone.
 */
const chief: Person = {
  age: 'woman',
  stature: 'short',
  skull: 'heart',
  hair: 'slant',
  hairColour: '#F0EAF8',
  eyeShape: 'keen',
  marks: ['mole', 'pearls'],
  face: 'suspicious',
  top: { kind: 'coat', colour: '#E8C07A' },
  bottom: { kind: 'trousers', colour: '#3A3550' },
  shoes: '#E8323F',
  turn: 0,
};
const scale = 0.78;
const names = { idle: 'idle', talk: 'talk' } as const;

/**
 * Arms are listed as a pair: the first rests on the hip, the second points. The third name,
 * `amazed`, borrows the movement of `talk` and changes the face alone.
 */
export const inCharge = rigOf(
  { ...chief, pose: { arms: [{ to: 'hip' }, { to: 'aside', y: -50, x: -14 }], hands: ['fist', 'point'] } },
  { scale, names: { ...names, amazed: { move: 'talk', face: 'shocked' } } },
);
/**
 * `bottom: undefined` must be spelled out, or the spread would bring the trousers along under the
 * dress.
 */
export const inRed = person({
  ...chief,
  scale,
  face: 'smug',
  eyes: 'wink',
  top: { kind: 'dress', colour: '#E8323F' },
  bottom: undefined,
  pose: { arms: [{ to: 'hip' }, { to: 'cheek', x: 24 }], body: -4, head: 8 },
});
export const aiming = figure({
  ...chief,
  scale,
  face: 'evil',
  pose: {
    arms: [{ to: 'hip' }, { to: 'aside', y: -50, x: -14 }],
    hands: ['fist', 'fist'],
    legs: [
      [12, 0],
      [12, 0],
    ],
  },
});
/** It kicks, in two pictures. */
export const firing = (kick: number) => put(waterPistol, { turn: 10 - kick, x: 26 - kick, y: -18 });

/**
 * Has to be painted after the pistol, as the scene does, so that its cloth covers the grip and the
 * gun seems to stick out.
 */
export const pocket = solid('M-26 -14H26V16Q26 30 0 30T-26 16Z', '#D4A458', '', 3);
export const pistolInPocket = put(waterPistol, { turn: -14, scale: 0.86, y: -34, x: 24 });

/** As each candidate lifts her, around her middle. */
export const carried = put(person({ ...chief, stature: 'squat', scale: 0.36, line: 1.5, face: 'angry', pose: 'crossed', y: 84 }), {
  turn: -66,
  x: -14,
});
