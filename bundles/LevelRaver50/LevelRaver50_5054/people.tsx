/** A mother at the end of her patience, the reason why, the two inside, and the plumber who was called about the toilet. */
import {
  between,
  both,
  box,
  colours,
  fill,
  hand,
  inked,
  limb,
  type Movement,
  type Person,
  type Pose,
  put,
  rigOf,
  shape,
  skins,
  solid,
  star,
  stranger,
  stroke,
} from 'art';
import { varnish } from './tools';

// ---------------------------------------------------------------- outside

const knock = (x: number): Pose => ({
  arms: [
    { to: 'belly', x: 10, y: -24 },
    { to: 'high', x, y: 20 },
  ],
  hands: ['mitten', 'fist'],
});
/**
 * The raised hand swings twice between x -14 and 16 and then rests while she blinks, with her eyes
 * closed from 1.2 to 1.3. The last step repeats the pose of the first, so the movement can start
 * again without a jump.
 */
const knocking: Movement = {
  duration: 1.6,
  steps: [
    { at: 0, ...knock(-14) },
    { at: 0.15, ...knock(16) },
    { at: 0.3, ...knock(-14) },
    { at: 0.45, ...knock(16) },
    { at: 0.7, ...knock(-14) },
    { at: 1.2, eyes: 'closed' },
    { at: 1.3, eyes: '' },
    { at: 1.6, ...knock(-14) },
  ],
};
/**
 * Built from the knocking pose, so one hand stays on her belly while the raised one travels 30
 * units sideways.
 */
const waving: Movement = between(0.8, knock(0), { ...knock(30), head: 4 });

/** Full, and held by one tab at arm's length. */
const nappy = put(
  <>
    {both(shape(box(38, -6, 26, 18, 5), '#FFD34E', 4))}
    {solid(
      'M-46 -8Q0 2 46 -8L48 20Q28 26 32 44Q44 84 0 86T-32 44Q-28 26 -48 20Z',
      '#FFFFFF',
      fill('M-50 52Q-20 40 0 52T50 50V90H-50Z', '#CFDC7A') +
        stroke('M-50 2Q0 14 50 2', 11, '#8FD0F0') +
        both(stroke('M40 22Q20 28 24 46', 3, '#8FD0F0')),
      4,
    )}
    {put(fill(star(5, 11), '#FFB85C'), { y: 30 })}
  </>,
  { x: 56, y: -14, turn: 10 },
);

/**
 * The fields after the spread replace what stranger supplies, and the undefined glasses drop any
 * it may have given her, so the order matters. The nappy is tied to the bone 'heldRight' and moves
 * with it. The scene starts her without it, and the winning picture adds it as 'sp_woman.nappy'
 * along with 'animation2'.
 */
export const mother = rigOf(
  {
    ...stranger('nappy mother', { age: 'woman' }),
    stature: 'middle',
    build: 'normal',
    skin: 'olive',
    hair: 'ponytail',
    hairColour: '#4A2A22',
    glasses: undefined,
    marks: ['bags'],
    top: { kind: 'hoodie', colour: '#FFF3DC' },
    bottom: { kind: 'trousers', colour: '#33508C' },
    face: 'angry',
    pose: { ...knock(0), turn: 0.7 },
  },
  {
    names: { animation: knocking, animation2: { move: waving, face: 'smug' }, talk: 'talk' },
    slots: { nappy: { bone: 'heldRight', svg: put(nappy, { scale: 1.1 }) } },
    scale: 0.92,
  },
);

/**
 * 'animation2' keeps the idle movement and changes just the face from crying to laughing, to go
 * with the mother's 'animation2' in the winning picture.
 */
export const baby = rigOf(
  {
    who: 'pip',
    skin: 'olive',
    top: { kind: 'plain', colour: '#8FD0F0' },
    face: 'crying',
    pose: {
      arms: [[40, 30], { to: 'aside', y: -50 }],
      hands: ['fist', 'fist'],
      legs: [
        [30, -20],
        [30, -20],
      ],
    },
  },
  { names: { animation: 'idle', animation2: { move: 'idle', face: 'laughing' } }, scale: 0.56 },
);
/**
 * Kept apart from the baby because the scene draws it afterwards, over the baby, at the same x of
 * 30.
 */
export const sling = solid('M-32 -22Q0 -14 32 -22Q30 10 0 16Q-30 10 -32 -22Z', '#FF7A5C', '', 4);
const wisp = 'M0 0q-14 -14 0 -28t0 -28';
/**
 * The same line is laid down twice, 12 wide and then 6 wide in green, so the rim of the wider one
 * remains as an outline. The second wisp lands at x 8, y 10.
 */
export const pong = [-18, 8].map((x, i) => put(stroke(wisp, 12) + stroke(wisp, 6, '#B4DC5A'), { x, y: i * 10, turn: -30 })).join('');

const overalls = '#3F6FD0';
export const plumber = rigOf(
  {
    ...stranger('aquarium plumber', { age: 'grandpa' }),
    build: 'plump',
    stature: 'middle',
    skin: 'fair',
    hat: 'beanie',
    hatColour: colours.orange,
    glasses: undefined,
    beard: 'stubble',
    top: { kind: 'shirt', colour: '#8A97A8' },
    bottom: { kind: 'trousers', colour: '#5A6478' },
    face: 'asleep',
    pose: 'ground',
  },
  { names: { animation: 'sleep' }, scale: 0.66 },
);
/**
 * Its upper edge lies at y -20, while the tip of the lighter reaches down to -12. The scene puts
 * both at the same place and draws the pocket later, so the lowest 8 units are covered and the
 * lighter sticks out.
 */
export const pocket = solid('M-24 -20H24V14Q0 32 -24 14Z', overalls, '', 3);
export const pullHere = stroke('M-12 0H12M4 -8L12 0L4 8', 4, '#FFFFFF');
export const lighterTip = shape(box(-12, -36, 24, 24, 4), colours.red, 4) + shape(box(-10, -44, 20, 10, 2), '#DCE4F2', 3);

// ---------------------------------------------------------------- inside

const bathrobe = (colour: string): Partial<Person> => ({
  top: { kind: 'robe', colour, second: '#FFFFFF' },
  glasses: undefined,
  stature: 'middle',
});
/**
 * The robe is spread after stranger and before her own fields: it overrides the first and gives
 * way to the second.
 */
const she: Person = {
  ...stranger('wet nails', { age: 'woman' }),
  ...bathrobe('#FF8FB1'),
  build: 'slim',
  skin: 'light',
  hat: 'towel',
  hatColour: '#B79CF5',
  face: 'smug',
};
const he: Person = {
  ...stranger('face pack', { age: 'man' }),
  ...bathrobe('#FFFFFF'),
  build: 'normal',
  skin: 'tan',
  hair: 'quiff',
  beard: 'pencil',
  face: 'relieved',
};

const slice = (x: number, y: number) =>
  <circle cx={x} cy={y} r="19" {...inked('#D8F2A8', 4)} /> + <circle cx={x} cy={y} r="14" fill="none" stroke="#4FA848" stroke-width="5" />;
/**
 * One slice is drawn at the right, and its mirror image covers the other eye.
 */
const cucumber = { cucumber: { bone: 'face', svg: both(slice(58, 34)) } };

/**
 * 'cross' and 'worried' are the idle movement under another face, so a change of mood needs no
 * movement of its own.
 */
const atThePorthole = (who: Person, turn: number) =>
  rigOf(
    { ...who, crop: 'bust', turn },
    {
      names: { idle: 'idle', talk: 'talk', cross: { move: 'idle', face: 'suspicious' }, worried: { move: 'idle', face: 'scared' } },
      slots: cucumber,
      scale: 0.5,
    },
  );
export const her = atThePorthole(she, -0.3);
export const him = atThePorthole(he, -0.5);

/**
 * The face and pose come after the spread and win over it, so the pair from the porthole returns
 * with the same robes and cucumbers, but sick and at scale 0.74 instead of 0.5.
 */
const gassed = (who: Person, pose: Pose) =>
  rigOf({ ...who, face: 'sick', pose }, { names: { animation: 'idle' }, slots: cucumber, scale: 0.74 });
export const sheGivesUp = gassed(she, { arms: [{ to: 'mouth' }, { to: 'belly' }], turn: -0.6 });
export const heGivesUp = gassed(he, { arms: [{ to: 'belly' }, { to: 'high' }], hands: ['mitten', 'open'], turn: -0.6 });
/**
 * The turns run 8, 24, 40, which fans the wisps out; the middle one also stands 14 units higher.
 */
export const cloud = [-26, 0, 26]
  .map((x, i) => put(stroke(wisp, 12) + stroke(wisp, 6, '#B4DC5A'), { x, y: (i % 2) * -14, turn: 8 + i * 16 }))
  .join('');

/** Out of the porthole to dry; the wrist lies at 0, 0. */
export const herArm = limb('M-100 4Q-56 22 -8 0', '#FF8FB1', 32) + put(hand('open', { skin: skins.light, size: 1.15 }), { turn: -90 });
/**
 * Four nails fan out around the wrist, 26 degrees apart and starting 50 units away from it. They
 * are separate from herArm so that the scene can hide them and leave the arm.
 */
export const longNails = [-42, -16, 10, 36]
  .map((turn) => put(shape('M50 -6Q104 -14 134 22Q98 2 50 6Z', varnish, 4), { x: 6, turn }))
  .join('');
