/** The bride, the groom, the two friends who knock with him, and her boss. */
import {
  both,
  box,
  dot,
  effect,
  figure,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';

const red = '#E8303F';
const gold = '#FFD34E';

// ---------------------------------------------------------------- the bride

const skin = '#F0B88E';
const her: Person = {
  age: 'woman',
  stature: 'short',
  skin,
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  hair: 'wavy',
  hairColour: '#5A3038',
  marks: ['mole', 'blush'],
  lips: '#C9505E',
  top: { kind: 'striped', colour: '#FFFFFF', second: '#5CC46B' },
  bottom: { kind: 'pyjamas', colour: '#5CC46B' },
  shoes: '#FFFFFF',
  turn: 0,
};
const curler = (x: number, y: number, turn: number) =>
  put(shape(box(-26, -15, 52, 30, 12), '#8FD0F0', 5) + stroke('M-10 -13V13M10 -13V13', 3), { x, y, turn });
const sleepMask =
  both(curler(104, -150, 60) + curler(118, -70, 96) + stroke('M30 -212q14 -34 40 -26M6 -216q-6 -24 10 -38', 6)) +
  shape('M-78 -196Q0 -216 78 -196Q86 -150 40 -152Q12 -152 0 -164Q-12 -152 -40 -152Q-86 -150 -78 -196Z', '#FF9CB8') +
  both(stroke('M22 -184q18 14 36 0', 5));
const toothbrush = limb('M0 20V-70', '#4C9BE8', 12) + shape(puff(-10, -72, 18, 20, 7), '#FFFFFF', 4);
const panic = (y: number): Pose => ({
  arms: [
    { to: 'cheek', x: 20, y: -22, slack: 1.36 },
    { to: 'chest', x: 86, y, elbow: 'low' },
  ],
  hands: ['mitten', 'fist'],
});
const fret = (mouth: string): Movement => ({
  duration: 0.44,
  steps: [
    { at: 0, ...panic(10), head: -2, mouth },
    { at: 0.22, ...panic(26), head: 2, mouth: '' },
    { at: 0.44, ...panic(10), head: -2 },
  ],
});
export const overslept = rigOf(
  { ...her, face: 'shocked', extra: 'sweat', pose: panic(10), holds: toothbrush },
  { scale: 1, names: { idle: fret(''), talk: fret('talk') }, slots: { sleepMask: { bone: 'head', svg: sleepMask } } },
);

const dressed: Person = {
  ...her,
  hair: 'chignon',
  marks: ['mole', 'blush', 'drops'],
  lips: '#D8203A',
  top: { kind: 'robe', colour: red, second: gold },
  bottom: { kind: 'none' },
  shoes: gold,
};
const crown =
  both(
    limb('M70 -176L128 -186', gold, 9) +
      stroke('M126 -184V-110', 3) +
      times(3, (i) => shape(puff(126, -160 + i * 24, 6, 6, 5), i % 2 ? red : gold, 3)),
  ) +
  solid(
    'M-78 -168L-88 -222L-48 -204L-30 -244L0 -220L30 -244L48 -204L88 -222L78 -168Q0 -198 -78 -168Z',
    gold,
    dot(0, -200, 9, red) + both(dot(50, -190, 6, '#4CC8D8')),
    4,
  );
const collar = shape('M-62 -146Q-76 -104 -40 -104Q-30 -76 0 -86Q30 -76 40 -104Q76 -104 62 -146Q0 -124 -62 -146Z', gold, 5);
const smilingEye = (x: number) => stroke(`M${x - 22} 6q22 -28 44 0`, 7);
const sparkle = (x: number, y: number) => ({ bone: 'head', svg: shape(star(4, 20, 0.4), '#FFF6A8', 3), x, y });
const folded = (y: number): Pose => ({
  arms: [
    { to: 'belly', x: 6, y },
    { to: 'belly', x: 6, y },
  ],
});
const raised = (y: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'aside', y }], hands: ['fist', 'open'] });
/** Her head keeps still, for veil and mouth lie on it. */
export const bride = rigOf(
  { ...dressed, pose: { ...folded(0), turn: 0, chin: 0 } },
  {
    names: {
      idle: {
        duration: 3,
        steps: [
          { at: 0, ...folded(0), eyes: '' },
          { at: 1.5, ...folded(12) },
          { at: 2.6, ...folded(2), eyes: 'closed' },
          { at: 2.75, ...folded(0), eyes: '' },
        ],
      },
      glad: {
        duration: 0.6,
        steps: [
          { at: 0, ...raised(-30), eyes: 'hearts', mouth: 'laugh' },
          { at: 0.3, ...raised(0) },
          { at: 0.6, ...raised(-30) },
        ],
      },
    },
    slots: {
      collar: { bone: 'torso', svg: collar, under: 'skull' },
      crown: { bone: 'head', svg: crown },
      zuiba: { bone: 'face', svg: stroke('M-24 50Q0 68 24 50', 7, '#D8203A') },
      yan1: { bone: 'face', svg: smilingEye(-37), under: 'brows' },
      yan2: { bone: 'face', svg: smilingEye(37), under: 'brows' },
      x1: sparkle(-150, -60),
      x2: sparkle(-128, 10),
      x3: sparkle(152, -70),
      x4: sparkle(130, 0),
      x5: sparkle(146, -220),
    },
  },
);
const parts = inParts(dressed);
export const brideSpeaking = parts.on('face', shape('M-26 46Q0 52 26 46Q22 78 0 78T-26 46Z', '#8A1E3A', 5));
/** Thrown back, so that she can see what else is to be done. */
export const wornVeil = parts.on(
  'head',
  times(9, (i) => limb(`M${-88 + i * 22} ${-174 + (i - 4) ** 2 * 1.4}v16`, gold, 8)) +
    solid(
      'M0 -268C90 -268 130 -200 146 10L104 -6Q112 -110 88 -150Q0 -196 -88 -150Q-112 -110 -104 -6L-146 10C-130 -200 -90 -268 0 -268Z',
      red,
      stroke('M-112 0Q-122 -116 -94 -160Q0 -208 94 -160Q122 -116 112 0', 7, gold),
    ) +
    shape(puff(0, -228, 17, 17, 7), gold, 4),
);

// ---------------------------------------------------------------- the groom's party

const groom: Person = {
  age: 'man',
  stature: 'short',
  build: 'slim',
  skin: 'fair',
  skull: 'oval',
  nose: 'round',
  hair: 'quiff',
  hairColour: '#2E2233',
  glasses: 'round',
  top: { kind: 'suit', colour: red },
  bottom: { kind: 'trousers', colour: '#33304E' },
};
const suited: Person = {
  age: 'man',
  stature: 'short',
  top: { kind: 'suit', colour: '#3F8AD0' },
  bottom: { kind: 'trousers', colour: '#2F4F90' },
};
const friends: Person[] = [
  { ...suited, build: 'strong', skin: 'brown', skull: 'brick', nose: 'wide', hair: 'flattop', hairColour: '#2E2233' },
  { ...suited, build: 'plump', skin: 'light', skull: 'pear', nose: 'snub', hair: 'curly', hairColour: '#D9702F', marks: ['freckles'] },
];
const bouquet = thing('bouquet', { size: 130, y: -40, turn: 40 });
const bearer = (who: Person) =>
  figure({
    ...who,
    scale: 0.52,
    face: 'laughing',
    eyes: 'tight',
    turn: 0.8,
    pose: {
      arms: [
        { to: 'above', x: 30 },
        { to: 'above', x: 30 },
      ],
      hands: ['open', 'open'],
      legs: [
        [20, 0],
        [26, -30],
      ],
    },
  });
const ram = (face: Person['face']) =>
  figure({
    ...groom,
    scale: 0.62,
    face,
    extra: 'none',
    turn: 0,
    pose: {
      arms: [
        [6, 0],
        [6, 0],
      ],
    },
  }) + thing('bouquet', { size: 70, x: -6, y: -120, turn: 40 });
export const ramming = puppet({
  parts: {
    all: {},
    rear: { art: bearer(friends[0]), at: [-92, 0], on: 'all' },
    front: { art: bearer(friends[1]), at: [34, 14], on: 'all' },
    groom: { art: { eager: ram('laughing'), bumped: ram('dizzy') }, at: [-156, -296, 88], on: 'all' },
    fu: { art: thing('redEnvelope', { size: 64, turn: 20 }), at: [136, -30], on: 'all' },
    bump: { art: { on: effect('impact', { scale: 0.36 }) }, shows: '', at: [170, -310] },
  },
  animations: {
    animation: {
      duration: 2,
      parts: { all: { x: [0, -8, -20, -26, 16, 6, 0, 0, 0] }, groom: { turn: [0, -2, -4, -4, 3, 0, 0, 0, 0] } },
      show: { groom: { 0: 'eager', 1: 'bumped', 1.7: 'eager' }, bump: { 0: '', 0.95: 'on', 1.3: '' } },
    },
  },
});

const plaster = { bone: 'head', svg: thing('plaster', { size: 70, x: -30, y: -186 }) };
export const walkers = [
  rigOf(
    { ...groom, turn: 0.7, holds: { right: bouquet, over: 'arm' } },
    { scale: 0.86, slots: { plaster }, names: { enter: 'walk', animation: { move: 'idle', face: 'love' } } },
  ),
  rigOf({ ...friends[1], turn: 0.6 }, { scale: 0.7, names: { enter: 'walk', animation: 'dance' } }),
  rigOf({ ...friends[0], turn: 0.6 }, { scale: 0.7, names: { enter: 'walk', animation: 'cheer' } }),
];
export const jilted = rigOf({ ...groom, pose: 'kneel' }, { scale: 0.9, slots: { plaster }, names: { animation: 'cry' } });
export const dismayed = friends
  .map((who, i) => figure({ ...who, scale: 0.7, x: i * 140, face: 'shocked', pose: i ? 'hide' : 'shock' }))
  .join('');
export const wilted = thing('wiltedRose', { size: 100 });

// ---------------------------------------------------------------- in pictures

export const withPizza = figure({ ...her, face: 'love', extra: 'none', crop: 'bust', scale: 0.46 });
export const couple =
  put(figure({ ...groom, face: 'laughing', crop: 'bust', scale: 0.36 }), { x: -32 }) +
  put(figure({ ...dressed, face: 'laughing', crop: 'bust', scale: 0.36 }), { x: 32 });
export const bossHead = figure({
  age: 'man',
  build: 'plump',
  skull: 'pear',
  hair: 'combover',
  hairColour: '#55506A',
  beard: 'pencil',
  face: 'smug',
  top: { kind: 'suit', colour: '#6A6384' },
  crop: 'bust',
  scale: 0.72,
});
