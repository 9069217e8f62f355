/** He sleeps through all of it. His wife and the child do not. */

import {
  between,
  both,
  box,
  colours,
  dot,
  limb,
  type Movement,
  type Person,
  person,
  puff,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { oval } from 'art/places/brush';
import { gold } from './pig';

const patch = (x: number, y: number, colour: string) =>
  put(shape(box(-16, -15, 32, 30, 3), colour, 4) + stroke('M-20 -5h8M-20 6h8M12 -5h8M12 6h8', 3), { x, y, turn: 12 });

// ---------------------------------------------------------------- the dreamer

const man: Person = {
  age: 'man',
  build: 'slim',
  skin: 'fair',
  skull: 'oval',
  nose: 'round',
  hair: 'messy',
  hairColour: '#5A3A2C',
  beard: 'stubble',
  face: 'relieved',
};
const nightcap = (colour: string, trim: string) => ({
  bone: 'face',
  svg:
    shape('M-88 -62C-80 -170 60 -190 130 -70L104 -58Q96 -84 84 -92L88 -62Z', colour) +
    shape('M-94 -72Q0 -100 94 -72V-46Q0 -72 -94 -46Z', trim) +
    shape(oval(122, -46, 20), trim),
});
const dreaming: Movement = between(3, { head: 7 }, { head: 3, stretch: 1.03 });
const mumbling: Movement = between(0.4, { mouth: 'talk', head: 5 }, { mouth: 'smile', head: 7 });

export const poor = rigOf(
  {
    ...man,
    top: { kind: 'coat', colour: '#7C8A6A' },
    bottom: { kind: 'trousers', colour: '#5A5478' },
    shoes: 'bare',
    pose: { sits: 'ground', arms: [{ to: 'belly' }, { to: 'belly' }] },
  },
  {
    names: { animation: dreaming, talk: mumbling },
    slots: { cap: nightcap('#7F9AC8', '#D9D6E4'), patch: { bone: 'torso', svg: patch(24, -84, '#E0A04C'), under: 'skull' } },
    scale: 0.8,
  },
);
export const rich = rigOf(
  {
    ...man,
    beard: 'pencil',
    top: { kind: 'pyjamas', colour: '#7A4FD0', second: gold },
    shoes: gold,
    pose: { arms: [{ to: 'chest', y: 10 }, { to: 'aside' }], hands: ['mitten', 'open'] },
  },
  {
    names: { xin: 'cheer', xin2: dreaming, talk: mumbling },
    slots: {
      cap: nightcap(gold, '#FFFFFF'),
      bow: {
        bone: 'torso',
        svg: put(both(shape('M0 0L34 -18V18Z', colours.red, 5)) + shape(oval(0, 0, 8), colours.red, 5), { y: -118 }),
        under: 'skull',
      },
    },
    scale: 0.76,
  },
);
/** From his nose, at 0, 0. */
export const bubble = (colour: string) =>
  (
    <path
      d="M0 0C20 -6 30 -34 56 -32A29 29 0 1 1 54 25C30 24 20 6 0 0Z"
      fill={colour}
      fill-opacity={0.7}
      stroke="#FFFFFF"
      stroke-width={4}
    />
  ) + stroke('M54 -20q14 0 18 12', 5, '#FFFFFF');
export const pocket = (colour: string) => solid('M-32 -18H32V20Q0 44 -32 20Z', colour, '', 4) + stroke('M-10 16L0 4L10 16', 5, '#FFFFFF');

// ---------------------------------------------------------------- his wife and their child

const wife: Person = {
  age: 'woman',
  skin: 'tan',
  skull: 'oval',
  nose: 'fine',
  hair: 'chignon',
  hairColour: '#2E2438',
  eyeShape: 'lined',
  marks: ['folds'],
};
const cold: Person = {
  ...wife,
  top: { kind: 'cardigan', colour: '#B08A6A' },
  bottom: { kind: 'skirt', colour: '#6A6488' },
  pose: {
    sits: 'ground',
    arms: [
      { to: 'knee', x: 10, y: 30 },
      { to: 'knee', x: 10, y: 30 },
    ],
  },
};
const earmuffs = {
  bone: 'face',
  svg: limb('M-92 0C-110 -160 110 -160 92 0', '#5FA5A0', 10) + both(shape(puff(94, 6, 22, 28, 7), '#BFE8E0')),
};
export const seated = rigOf(
  { ...cold, face: 'begging', eyes: 'side', mouth: 'frown', turn: 0.5 },
  { names: { animation: 'idle' }, slots: { earmuffs }, scale: 0.74 },
);
export const weeping = rigOf({ ...cold, face: 'sobbing' }, { names: { animation: 'cry' }, slots: { earmuffs }, scale: 0.74 });

const dressed: Person = {
  ...wife,
  marks: ['blush', 'drops'],
  top: { kind: 'dress', colour: '#2FA86A' },
  pose: { arms: [{ to: 'hip' }, { to: 'chest' }] },
};
const tiara = { bone: 'face', svg: shape('M-46 -92L-50 -130L-22 -114L0 -148L22 -114L50 -130L46 -92Q0 -104 -46 -92Z', gold) };
export const standing = rigOf(
  { ...dressed, face: 'happy', turn: 0.4 },
  { names: { animation: 'idle', laughing: { move: 'idle', face: 'laughing' } }, slots: { tiara }, scale: 0.68 },
);
export const sobbing = rigOf({ ...dressed, face: 'sobbing' }, { names: { animation: 'cry' }, slots: { tiara }, scale: 0.68 });

const child: Person = {
  age: 'baby',
  skin: 'tan',
  hat: 'beanie',
  hatColour: '#F2788A',
  top: { kind: 'pyjamas', colour: '#FFE08A' },
  pose: 'ground',
};
export const toddler = rigOf(
  { ...child, face: 'happy' },
  { names: { animation: 'idle', laughing: { move: 'idle', face: 'laughing' }, crying: { move: 'idle', face: 'crying' } }, scale: 0.52 },
);

// ---------------------------------------------------------------- the fly, promoted

export const butler =
  put(both(<ellipse cx={52} cy={-16} rx={50} ry={24} transform="rotate(-26)" fill="#DFF6FF" stroke="#3B1B20" stroke-width={5} />), {
    y: -70,
  }) +
  person({
    age: 'grandpa',
    build: 'slim',
    stature: 'short',
    skull: 'long',
    hair: 'slick',
    beard: 'pencil',
    face: 'smug',
    glasses: 'round',
    top: { kind: 'suit', colour: '#33304E' },
    bottom: { kind: 'trousers', colour: '#33304E' },
    holds: limb('M-60 -24H60', '#D9DEEA', 12) + unlined(thing('teapot', { y: -76, size: 110 })),
    pose: { arms: [{ to: 'belly' }, { to: 'aside', y: -40 }], hands: ['mitten', 'fist'] },
    scale: 0.42,
  }) +
  put(both(stroke('M12 0Q14 -16 28 -20', 4) + dot(28, -20, 6)), { y: -186 });
