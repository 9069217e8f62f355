/** The claimants, the children and the chief. */
import {
  box,
  dot,
  effect,
  fill,
  inside,
  type Person,
  person,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';

const names: RigOptions['names'] = { idle: 'idle', talk: 'talk', angry: 'angry' };

const mum: Person = { who: 'dora', hair: 'flick', hairColour: '#A4532F', top: { kind: 'jacket', colour: '#F2608A' } };
const grandad: Person = { who: 'ernie', hat: 'cap', hatColour: '#8A7A52' };
const housewife: Person = { who: 'kim', stature: 'middle', hair: 'chignon', marks: [], top: { kind: 'coat', colour: '#7A5FD8' } };
const boss: Person = { who: 'dante', glasses: 'square', top: { kind: 'suit', colour: '#3B4260', second: '#FFD34E' } };
const children: Person[] = [
  { who: 'lily' },
  { who: 'nia' },
  { who: 'bo' },
  { who: 'lily', hair: 'bob', hairColour: '#4F3430', skin: 'olive', marks: [], top: { kind: 'dress', colour: '#FFC93C' } },
];

/** It was put on with a felt pen, and it is a warm day. */
const runningMole = unlined(stroke('M50 32v30M60 32v16', 7, '#3B3F9A') + dot(54, 30, 12, '#3B3F9A') + dot(50, 66, 6, '#3B3F9A'));
export const mother = rigOf(mum, { names, slots: { mole: { bone: 'face', svg: runningMole } } });
export const grandpa = rigOf({ ...grandad, face: 'smug' }, { names, scale: 1.05 });

const watch = (face: string) =>
  solid(box(-62, -190, 124, 380, 40), '#FF8FB1') + solid(oval(0, 0, 150), '#F2608A') + shape(oval(0, 0, 124), '#FFF3DC') + face;
export const father = rigOf(
  { ...boss, pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 20 }], hands: ['fist', 'fist'] } },
  {
    names,
    slots: {
      watch: {
        bone: 'handRight',
        svg: shape(box(-32, -20, 64, 26, 8), '#FF8FB1') + shape(oval(0, -7, 24), '#F2608A') + shape(oval(0, -7, 13), '#FFF3DC', 3),
      },
    },
  },
);
export const watchFace = watch(inside(oval(0, 0, 121), person({ ...children[3], crop: 'head', face: 'laughing', scale: 0.9, y: 10 })));

const her = inParts(housewife);
const worn = [{ name: 'scar', bone: 'face', svg: stroke('M-34 -58L30 -72M-20 -70l4 18M-2 -74l4 18M16 -78l4 18', 5, '#A8705A') }];
const knife = (turn: number) => put(thing('kitchenKnife', { size: 150, x: 38, y: 42 }), { turn, x: 140, y: -330 });
export const kidnapper = {
  body: her.body() + her.arm('Right', [96, -150]),
  sweet: her.head({ face: 'happy' }, { worn }),
  fierce: her.head({ face: 'evil' }, { worn }),
  fringe: her.on(
    'face',
    solid(
      'M-84 -30Q-96 -108 0 -108T84 -30L60 -44L42 -30L20 -44L0 -30L-20 -44L-42 -30L-60 -44Z',
      '#E0742F',
      stroke('M-40 -88l-8 30M0 -92v32M40 -88l8 30', 4, '#A4532F'),
    ),
  ),
  emptyHand: her.arm('Left', [-96, -150]),
  raisedArm: her.arm('Left', [-136, -310], { hand: 'fist', elbow: 'low' }),
  knifeLow: put(knife(-60), { flip: true }),
  knifeHigh: put(knife(-128), { flip: true }),
  zapped:
    her.only(/^(skull|hair|mouth|nose|eyes|brows|extra)$/, { face: 'dizzy', hair: 'wild' }) +
    [-1, 1].map((side) => effect('lightning', { x: side * 130, y: -280, scale: 0.7, flip: side < 0 })).join(''),
};

export const child = (i: number) =>
  rigOf({ ...children[i], face: i === 3 ? 'laughing' : 'neutral', turn: -0.6 }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.76 });
export const waitingChild = (i: number) => person({ ...children[i], pose: 'chair', scale: 0.42 });

const chief: Person = { who: 'hugo', stature: 'tall', beard: 'walrus', hat: 'police', top: { kind: 'police' } };
export const sternChief = rigOf({ ...chief, face: 'angry', pose: 'hips' }, { names: { idle: 'idle', talk: 'talk' }, scale: 0.94 });
export const gladChief = rigOf(
  { ...chief, face: 'laughing', pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'thumb'] } },
  { names: { idle: 'idle', talk: 'talk' }, scale: 0.94 },
);

const framed = (frame: string, art: string) => fill(frame, '#CFE6FA') + inside(frame, art) + stroke(frame, 5);

/** The photos on the four cards. */
export const portraits = [{ ...mum, marks: ['mole'] } as Person, grandad, housewife, boss].map((who) =>
  framed(box(-90, -110, 180, 220, 10), person({ ...who, crop: 'bust', scale: 0.62, y: 112 })),
);

export const mugshots = [mum, grandad, housewife].map(
  (who) =>
    framed(box(-46, -54, 92, 108, 6), person({ ...who, crop: 'head', face: 'crying', scale: 0.36, y: 8 })) +
    stroke('M-28 -54v108M0 -54v108M28 -54v108', 4, '#4A5577'),
);
