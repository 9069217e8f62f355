/** The witness, the cook who did it, and the law. */
import {
  between,
  dot,
  effect,
  fill,
  inked,
  limb,
  type Movement,
  type Person,
  type Pose,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  unlined,
} from 'art';
import { cleaver } from './inn';

const witness: Person = {
  age: 'woman',
  stature: 'short',
  skin: 'light',
  skull: 'heart',
  nose: 'pointy',
  eyeShape: 'round',
  browShape: 'arched',
  hair: 'plait',
  hairColour: '#E0742F',
  glasses: 'round',
  top: { kind: 'pyjamas', colour: '#FF8FB1' },
  shoes: '#FFFFFF',
  face: 'scared',
};

export const atTheWindow = rigOf({ ...witness, pose: 'shock' }, { names: { animation: 'shiver' }, scale: 0.8 });

const clinging: Pose = {
  arms: [
    { to: 'aside', y: 10 },
    { to: 'chest', x: -150, y: -6, slack: 1.1, elbow: 'low' },
  ],
  hands: ['fist', 'fist'],
  busy: true,
  turn: 0,
};
const kicking = (duration: number, [one, other]: { face?: string; mouth?: string }[]): Movement =>
  between(duration, { knees: [0.34, 0], toes: [10, -30], ...one }, { knees: [0, 0.34], toes: [-30, 10], ...other });
export const onTheRope = rigOf(
  { ...witness, tint: 'none', pose: clinging },
  {
    names: {
      animation: kicking(1, [{}, {}]),
      talk: kicking(0.44, [{ mouth: 'talk' }, { mouth: 'smile' }]),
      caught: kicking(0.24, [{ face: 'sobbing' }, { face: 'sobbing' }]),
    },
    scale: 0.66,
  },
);
export const onTheGround = rigOf(
  { ...witness, face: 'laughing' },
  { names: { animation: 'cheer', aghast: { move: 'shock', face: 'shocked' } }, scale: 0.7 },
);

// ---------------------------------------------------------------- the cook

const cook: Person = {
  age: 'man',
  build: 'big',
  skin: '#D8DCC4',
  skull: 'brick',
  nose: 'hooked',
  eyeShape: 'keen',
  browShape: 'joined',
  hair: 'bald',
  hairColour: '#33283A',
  beard: 'stubble',
  marks: ['bags', 'plaster'],
  hat: 'cook',
  top: { kind: 'cook' },
  crop: 'bust',
  turn: -0.4,
};
const snoring: Movement = between(2.4, { head: 8, mouth: 'small' }, { head: 2, stretch: 1.04, mouth: 'snore' });
export const sleeper = rigOf({ ...cook, face: 'asleep', brows: 'angry', extra: 'none' }, { names: { animation: snoring }, scale: 0.62 });
export const killer = rigOf({ ...cook, face: 'evil' }, { names: { animation: 'idle', talk: 'talk' }, scale: 0.68 });
export const hisCleaver = put(
  limb('M0 0L-40 0', '#FFFFFF', 30) +
    cleaver +
    solid('M-18 -16Q0 -26 18 -16V16Q0 26 -18 16Z', '#D8DCC4', stroke('M-18 -5H6M-18 6H6', 4), 3),
  {
    scale: 0.74,
    flip: true,
  },
);
export const snores = effect('sleep', { scale: 0.6 });
export const alarm = effect('exclamation', { scale: 0.6 });

// ---------------------------------------------------------------- the constable

const constable: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'tan',
  skull: 'pear',
  nose: 'bulb',
  eyeShape: 'bead',
  browShape: 'bushy',
  hair: 'short',
  hairColour: '#7D4E33',
  marks: ['blush'],
  hat: 'police',
  top: { kind: 'police' },
  bottom: { kind: 'trousers', colour: '#22305E' },
};
const slice = (
  <g stroke="none">
    {solid(
      'M-96 -30H-34Q-28 -6 -10 -14Q0 2 12 -14Q30 -6 34 -30H96A96 84 0 0 1 -96 -30Z',
      '#FF6B7A',
      stroke('M96 -30A96 84 0 0 1 -96 -30', 38, '#F4FBD0') + stroke('M96 -30A96 84 0 0 1 -96 -30', 22, '#3FAE54'),
      3,
    )}
    {dot(-52, -10, 4) + dot(-26, 12, 4) + dot(4, 18, 4) + dot(32, 10, 4) + dot(54, -12, 4)}
  </g>
);
const feeding = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 56, y },
    { to: 'chest', x: 56, y },
  ],
  hands: ['fist', 'fist'],
  busy: true,
});
const munching: Movement = between(0.6, { head: -3 }, { head: 4, stretch: 0.98 });
const lens =
  limb('M0 16V-40', '#8A5A3C', 14) +
  <circle cy={-78} r={40} {...inked('#D9A23C')} /> +
  <circle cy={-78} r={29} {...inked('#CFF2FF', 4)} /> +
  stroke('M-16 -82Q-14 -94 -2 -96', 5, '#FFFFFF');
const searching: Movement = between(2.6, { head: -7, body: -2 }, { head: 5, body: 2 });
/** Looking for clues, on the wrong floor. */
export const fromBehind = rigOf(
  {
    ...constable,
    skull: 'round',
    view: 'back',
    pose: { arms: [{ to: 'aside', x: -30, y: 10 }, { to: 'hip' }], hands: ['fist', 'fist'], busy: true },
    holds: { left: lens },
  },
  { names: { animation: searching }, scale: 0.72 },
);
export const turnedRound = rigOf(
  { ...constable, face: 'eating', turn: -0.4, pose: feeding(0) },
  {
    names: { animation: munching, talk: 'talk' },
    slots: {
      slice: { bone: 'torso', svg: slice, y: -96 },
      pips: { bone: 'face', svg: unlined(dot(-58, 60, 5) + dot(-44, 76, 5) + dot(56, 66, 5)) },
    },
    scale: 0.72,
  },
);
const rind = shape('M-36 -16Q0 4 36 -16Q30 14 0 14T-36 -16Z', '#3FAE54', 5) + fill('M-29 -9Q0 6 29 -9Q20 5 0 5T-29 -9Z', '#F4FBD0');
export const rinds = put(rind, { turn: -12 }) + put(rind, { x: 40, y: 8, turn: 14 }) + put(rind, { x: 170, y: -2, turn: 20 });
