/** The master and her moves, and the man who lives here. */
import { between, bold, both, dot, effect, hand, limb, type Person, type Pose, puff, puppet, put, rigOf, shape, solid, stroke } from 'art';
import { oval } from 'art/places/brush';
import type { Slots } from 'art/rig/tailor';
import * as chores from 'art/things/chores';
import * as things from './things';

const scale = 0.9;
const master: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'chubby',
  hair: 'bun',
  hairColour: '#4A4058',
  eyeShape: 'keen',
  browShape: 'straight',
  nose: 'button',
  marks: ['blush', 'mole'],
  face: 'smug',
  top: { kind: 'shirt', colour: '#E8404F' },
  bottom: { kind: 'pyjamas', colour: '#33304F' },
  shoes: '#2A2438',
};
const headband = {
  bone: 'head',
  svg: limb('M-88 -166Q-124 -176 -146 -150M-88 -166Q-118 -146 -126 -112', '#FFD34E', 15) + limb('M-88 -164Q0 -190 88 -164', '#FFD34E', 20),
};
const worn: Slots = { headband, buc: { bone: 'torso', svg: put(chores.apron, { y: -34 }), under: 'skull' } };

const horseStance: Pose['legs'] = [
  [38, -44],
  [38, -44],
];
const ready: Pose = { arms: [{ to: 'hip' }, { to: 'aside', x: -6, y: -30 }], hands: ['fist', 'open'], legs: horseStance };
export const maid = rigOf({ ...master, pose: ready }, { names: { idle: 'idle', talk: 'talk' }, slots: worn, scale });

const fighting = (pose: Pose, other: Pose, holds: Person['holds'], look: Person = {}) =>
  rigOf(
    { ...master, face: 'angry', mouth: 'laugh', ...look, holds, pose: { hands: ['fist', 'fist'], ...pose } },
    { names: { animation: between(0.3, {}, other) }, slots: worn, scale },
  );
const leap: Pose = {
  legs: [
    [50, -110],
    [78, 0],
  ],
  lift: 130,
  body: -6,
};
const reach = (y: number, x = 0): Pose['arms'] => [{ to: 'hip' }, { to: 'aside', x, y }];
const mist = (colour: string) =>
  [
    [64, 0, 18],
    [104, 4, 28],
    [156, 8, 40],
  ]
    .map(([x, y, r]) => shape(puff(x, y, r, r * 0.8, 7), colour, 4))
    .join('');

export const spraying = fighting(
  { ...leap, lift: 150, arms: reach(-30) },
  { arms: reach(20) },
  put(things.glassSpray, { flip: true, y: -10 }) + put(mist('#E4F6FF'), { y: -62 }),
);
export const wiping = fighting(
  {
    ...leap,
    lift: 230,
    arms: [
      { to: 'aside', y: 60 },
      { to: 'aside', y: -50 },
    ],
  },
  {
    arms: [
      { to: 'aside', y: -50 },
      { to: 'aside', y: 60 },
    ],
  },
  { left: put(things.cloth, { y: -20 }), right: put(things.cloth, { y: -20 }), over: 'hand' },
);
export const dusting = fighting(
  { ...leap, lift: 50, arms: reach(50) },
  { arms: reach(-90, 10), body: 8 },
  put(chores.duster, { x: 24, y: -50, turn: 26 }) + put(mist('#CFC8B8'), { y: -110, turn: -20 }),
);
export const gassing = fighting(
  { legs: horseStance, body: 8, arms: reach(-120) },
  { arms: reach(-96) },
  put(chores.bugSpray, { y: -8 }) + put(mist('#C4EE7A'), { y: -70, turn: 40 }),
);
const dish = shape(oval(0, 0, 44), '#FFFFFF') + stroke(oval(0, 0, 26), 4, '#4C9BE8') + shape(puff(24, -38, 22, 16, 6), '#FFFFFF', 4);
export const washing = fighting(
  {
    legs: horseStance,
    arms: [
      { to: 'aside', y: 40 },
      { to: 'aside', y: -90 },
    ],
  },
  {
    arms: [
      { to: 'aside', y: -90 },
      { to: 'aside', y: 40 },
    ],
  },
  { left: put(dish, { y: -30 }), right: put(dish, { y: -30 }) },
);
export const mopping = fighting(
  {
    legs: [
      [52, 0],
      [56, -76],
    ],
    body: 10,
    arms: [{ to: 'aside' }, { to: 'hip', x: 50, y: 40 }],
  },
  {
    arms: [
      { to: 'aside', y: 30 },
      { to: 'hip', x: 76, y: 56 },
    ],
  },
  put(chores.mop, { turn: -24, x: 10, y: 22 }) + effect('splash', { x: 90, y: 150, scale: 0.5 }),
);
/** The crane, on one leg. */
export const victorious = rigOf(
  {
    ...master,
    face: 'laughing',
    holds: put(chores.mop, { turn: 180, y: -40 }),
    pose: {
      arms: [{ to: 'high' }, { to: 'aside' }],
      hands: ['open', 'fist'],
      legs: [
        [84, -84],
        [0, 0],
      ],
    },
  },
  {
    names: { animation: between(1, {}, { stretch: 1.03, head: 5, sway: 5 }) },
    slots: worn,
    scale,
  },
);
export const ashamed = rigOf({ ...master, face: 'scared', pose: 'shock' }, { names: { animation: 'idle' }, slots: worn, scale });
export const sweat = effect('sweat', { scale: 0.7 });

// ---------------------------------------------------------------- the owner

const owner: Person = {
  age: 'man',
  build: 'slim',
  stature: 'short',
  skull: 'oval',
  nose: 'long',
  hair: 'wild',
  hairColour: '#E0873A',
  beard: 'stubble',
  glasses: 'round',
  top: { kind: 'pyjamas', colour: '#6FD9C0' },
  shoes: '#FF8FB1',
};
export const found = rigOf(
  { ...owner, face: 'sleepy', pose: 'chair' },
  { names: { animation: 'idle', cheer: { move: 'cheer', face: 'laughing' } }, scale: 0.6 },
);
export const scolding = rigOf({ ...owner, face: 'furious', pose: 'scold' }, { names: { animation: 'angry' }, scale: 0.8 });
export const anger = effect('anger');

const fluff = '#A8A190';
const eye = (x: number) =>
  shape(oval(x, -196, 19, 21), '#FFFFFF', 5) + dot(x - 5, -190, 6) + shape(`M${x - 19} -198a19 20 0 0 1 38 0Z`, fluff, 4);
/** The same man before he is dusted: he last moved in spring. */
export const dustHeap = puppet({
  scale: 1.08,
  parts: {
    slippers: { art: both(solid(oval(34, -12, 26, 14), '#FF8FB1', '', 4)) },
    heap: {
      art:
        solid(puff(0, -84, 92, 66, 15), fluff) +
        solid(puff(0, -184, 68, 70, 13), fluff, stroke('M-40 -150l8 6M30 -146l10 -6M-6 -236l8 4', 4, '#7A7466')) +
        put(hand('fist', { size: 0.7 }), { x: -40, y: -96, turn: 120 }) +
        bold(shape('M-10 -34h20v60h-20Z', '#4A4A66') + dot(0, -22, 5, '#F2545B'), { x: -66, y: -116, turn: -40, scale: 0.9 }),
    },
    eyes: { art: { open: eye(-24) + eye(20), shut: stroke('M-42 -192h34M2 -192h34', 5) }, on: 'heap' },
  },
  animations: {
    animation: { duration: 3, parts: { heap: { tall: [1, 1.025, 1] } }, show: { eyes: { 0: 'open', 2.2: 'shut', 2.7: 'open' } } },
  },
});
