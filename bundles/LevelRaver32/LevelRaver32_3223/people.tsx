/** He, she, and the lady in the wardrobe. */
import { colours, effect, figure, limb, type Person, person, puppet, put, rigOf, shape, skins, solid, star, stroke } from 'art';
import { inParts } from 'art/people/parts';

// ---------------------------------------------------------------- he

const he: Person = {
  age: 'man',
  build: 'slim',
  stature: 'middle',
  skin: 'fair',
  skull: 'oval',
  nose: 'pointy',
  browShape: 'thick',
  hair: 'curtains',
  hairColour: '#4F3430',
  marks: ['freckles'],
  face: 'scared',
  tint: 'none',
  top: { kind: 'shirt', colour: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#8A4A6A' },
  pose: {
    arms: [
      { to: 'hip', x: 104, y: 6, slack: 1.06, elbow: 'low' },
      { to: 'cheek', x: 14, y: -20, slack: 1.4 },
    ],
    hands: ['fist', 'open'],
    turn: -0.5,
  },
};
/** It hangs from its 0, 0. */
export const tie =
  solid('M-8 16L-21 92L0 116L21 92L8 16Z', '#E8323F', stroke('M-24 26l48 20M-24 52l48 20M-24 78l48 20', 6, colours.yellow), 4) +
  shape('M-14 0H14L8 20H-8Z', '#E8323F', 5);
const collar = -156;
export const tieHeight = -inParts(he).at('hips')[1] - collar;
/** What is seen of his hand, round the edge of the paper. */
export const fingers = [0, 1, 2, 3].map((i) => limb(`M${-i * 10} ${i * 12}l-24 -15`, skins.fair, 19)).join('');
export const man = rigOf(he, {
  names: {
    animation: { move: 'idle', face: 'scared' },
    talk: { move: 'talk', face: 'shocked' },
    saved: {
      duration: 1,
      steps: [0, 0.5, 1].map((at, i) => ({
        at,
        face: 'laughing',
        head: i % 2 ? 5 : -2,
        arms: [
          { to: 'hip', x: 104, y: 6, slack: 1.06, elbow: 'low' },
          { to: 'belly', x: 34, y: i % 2 ? 16 : 4 },
        ],
        hands: ['fist', 'thumb'],
      })),
    },
  },
  slots: { lingdai0: { bone: 'torso', y: collar, svg: tie, under: 'skull' } },
});

// ---------------------------------------------------------------- she

const she: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skin: 'tan',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  hair: 'ringlets',
  hairColour: '#8E2F3F',
  lips: '#D8304F',
  marks: ['hoops'],
  top: { kind: 'tshirt', colour: '#FFC83D' },
  bottom: { kind: 'trousers', colour: '#2FA58C' },
  shoes: '#D8304F',
};
const outside = inParts({ ...she, scale: 0.76 });
const [, faceY] = outside.at('face');
const glare = (mouth: Person['mouth']) =>
  outside.only(/^(skull|tint|hair|hairSide|wrinkles|mouth|nose|eyes|brows)$/, { face: 'furious', mouth });

/** Her face lies at 0, 0, in the door's window. */
export const knocking = puppet({
  parts: {
    her: { art: outside.body({}, { without: /^(leg|foot)/ }), at: [0, -faceY] },
    head: { art: { grit: glare('grit'), shout: glare('shout') }, on: 'her' },
    fist: { art: outside.arm('Right', [70, faceY + 56], { hand: 'fist', elbow: 'low', slack: 1.3 }), on: 'her' },
  },
  animations: {
    animation: { duration: 0.6, parts: { fist: { y: [0, -22, 0], x: [0, -6, 0] }, head: { y: [0, 3, 0] } }, show: { head: { 0: 'grit' } } },
    talk: { duration: 0.3, parts: { fist: { y: [0, -22, 0] } }, show: { head: { 0: 'shout', 0.18: 'grit' } } },
  },
});
export const kicking =
  put(effect('impact'), { x: -120, y: -126, scale: 0.6 }) +
  person({
    ...she,
    scale: 0.68,
    face: 'furious',

    pose: {
      arms: [{ to: 'aside' }, { to: 'hip' }],
      hands: ['fist', 'fist'],
      legs: [
        [84, 0],
        [4, 0],
      ],
      body: 10,
      turn: -0.6,
    },
  });
export const angry = person({ ...she, scale: 0.94, face: 'angry', pose: 'hips' });
export const delighted = rigOf(
  {
    ...she,
    scale: 0.94,
    face: 'love',
    pose: {
      arms: [
        { to: 'cheek', x: 20, y: -22, slack: 1.36 },
        { to: 'cheek', x: 20, y: -22, slack: 1.36 },
      ],
      turn: 0.6,
      head: 4,
    },
  },
  { names: { animation: { move: 'talk', face: 'love' } }, scale: 0.94 },
);

// ---------------------------------------------------------------- the college beauty queen of 1988

const beauty: Person = {
  age: 'grandma',
  build: 'slim',
  stature: 'short',
  skin: 'light',
  skull: 'oval',
  hair: 'perm',
  hairColour: '#E6E0F2',
  glasses: 'winged',
  lips: '#E0407A',
  marks: ['pearls', 'crowsfeet'],
  face: 'happy',
  top: { kind: 'dress', colour: '#8C6BE0' },
};
const tiara =
  shape('M-46 0L-54 -42L-24 -22L0 -56L24 -22L54 -42L46 0Q0 -12 -46 0Z', colours.yellow) +
  put(shape(star(5, 12), colours.pink, 3), { y: -22 });
const sash = shape('M-44 -122L-22 -130L58 -22L36 -6Z', colours.pink, 5) + put(shape(star(8, 20, 0.7), colours.yellow, 4), { x: 6, y: -70 });
const regalia = [
  { name: 'sash', bone: 'torso', svg: sash, under: 'skull' },
  { name: 'tiara', bone: 'head', y: -204, svg: tiara },
];
export const queen = figure(
  { ...beauty, scale: 0.62, pose: { arms: [[10, -6], { to: 'cheek', x: 14, y: -10, slack: 1.3 }], hands: ['mitten', 'open'] } },
  { worn: regalia },
);
const planted: Person = { ...beauty, scale: 0.62, face: 'laughing' };
/** A stem stands in for her legs; her face lies at 0, 0. */
export const queenInBloom = figure(
  { ...planted, y: -inParts(planted).at('face')[1] },
  { worn: regalia, only: (slot) => !/^(leg|foot)/.test(slot) },
);
