/** Three generations, and a dog who knows. */
import { animalRig, both, box, colours, dot, type Person, put, rigOf, shape, solid, stroke } from 'art';
import { times } from 'art/places/brush';
import { note } from './money';

// ---------------------------------------------------------------- Granny; she sits on 0, 0

const wool = '#8C6BE0';
const granny: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'chubby',
  nose: 'button',
  hair: 'chignon',
  hairColour: '#E4E0EC',
  marks: ['crowsfeet', 'blush', 'forehead'],
  face: 'begging',
  top: { kind: 'plain', colour: wool },
  bottom: { kind: 'trousers', colour: '#5F8FC8' },
  stockings: { kind: 'socks', colour: '#FFC04A' },
  shoes: '#FFC04A',
  pose: {
    sits: 'ground',
    arms: [
      [50, 84],
      [50, 84],
    ],
    hands: ['open', 'open'],
    turn: 0.2,
  },
};
const shades =
  both(shape('M6 -26H72Q76 24 42 24Q8 24 6 -26Z', '#2E2A55') + stroke('M24 -12l14 0M24 0l6 0', 5, '#FFFFFF')) +
  stroke('M-90 -24H90', 9, colours.yellow);
const swaying = (look: object, sway = 8) => ({
  duration: 1.4,
  steps: [0, 0.7, 1.4].map((at, i) => ({ at, ...look, head: i % 2 ? 4 : -4, sway: i % 2 ? sway : 0 })),
});
export const grandma = rigOf(granny, {
  names: {
    animation: { move: 'idle', face: 'begging' },
    talk: { duration: 0.4, steps: [{ at: 0, face: 'crying', mouth: 'wail' }, { at: 0.2, mouth: 'wobble', head: 3, sway: 6 }, { at: 0.4 }] },
    whistling: swaying({ face: 'happy', eyes: 'up', mouth: 'kiss' }),
    caught: swaying({ face: 'scared', eyes: 'side', mouth: 'grit' }, 2),
    rich: swaying({ face: 'laughing', hands: ['thumb', 'thumb'] }, 14),
  },
  slots: { shades: { bone: 'face', svg: shades } },
});

const sock = put(
  solid(
    'M0 -46C24 -46 30 -18 24 4C22 22 14 32 0 32S-22 22 -24 4C-30 -18 -24 -46 0 -46Z',
    '#FFC04A',
    stroke('M-30 -14H30M-30 2H30', 7, '#FFF3DC') + dot(0, 30, 15, '#E0485A') + dot(0, -52, 22, '#E0485A'),
    4,
  ),
  { x: 74, y: 6, turn: 16 },
);
/** They lie before her cardigan, soles first. */
export const legs = solid('M-78 -24Q0 -8 78 -24Q104 6 88 30Q50 40 20 16Q0 6 -20 16Q-50 40 -88 30Q-104 6 -78 -24Z', '#5F8FC8') + both(sock);
const knit = stroke('M0 -110V0', 4) + times(3, (i) => dot(12, -92 + i * 26, 6, colours.cream));
/** It bulges, and its hem has ridden up over what is under it. */
export const cardigan = (
  <>
    {solid(box(-76, -50, 152, 60, 16), '#FFE0E8')}
    {note(-34, -14, 76) + note(36, -14, 104) + note(0, -12, 92)}
    {solid(
      'M-52 -108Q0 -96 52 -108Q84 -96 82 -70Q100 -50 86 -14Q0 -44 -86 -14Q-100 -50 -82 -70Q-84 -96 -52 -108Z',
      wool,
      knit + stroke('M-100 -16Q0 -52 100 -16', 16, '#B79BF5'),
    )}
  </>
);
/** Rolled up to the chest: underneath she is quilted with money. */
export const lining = (
  <>
    {solid('M-70 -96H70Q94 -50 84 0H-84Q-94 -50 -70 -96Z', '#FFE0E8')}
    {times(10, (i) => note((i % 5) * 33 - 66, i < 5 ? -62 : -26, 90 + (2 - (i % 5)) * 5))}
    {stroke('M-86 -24Q0 -12 86 -24', 8, colours.yellow)}
    {solid(box(-82, -110, 164, 28, 14), '#B79BF5', '', 4)}
  </>
);
export const chain =
  times(9, (i) =>
    put(shape(box(-10, -7, 20, 14, 7), colours.yellow, 4), {
      x: 52 * Math.sin((i - 4) * 0.4),
      y: 52 * Math.cos((i - 4) * 0.4),
      turn: (4 - i) * 23,
    }),
  ) + solid('M-24 80a24 24 0 1 0 48 0a24 24 0 1 0 -48 0Z', colours.yellow, shape(box(-7, 73, 14, 14, 2), '#B9812A', 3), 4);

// ---------------------------------------------------------------- her son and his daughter

const bill = put(
  shape(box(-26, -74, 52, 84, 3), '#FFFFFF', 4) +
    stroke('M-14 -58H14M-14 -46H14M-14 -34H4', 3, '#8A86A8') +
    stroke('M-14 -20H14', 6, colours.red),
  { turn: -8 },
);
export const son = rigOf(
  {
    age: 'man',
    build: 'normal',
    stature: 'short',
    skin: 'fair',
    skull: 'chubby',
    nose: 'wide',
    hair: 'receding',
    hairColour: '#33283A',
    glasses: 'square',
    beard: 'stubble',
    face: 'suspicious',
    top: { kind: 'jacket', colour: '#E8923F' },
    bottom: { kind: 'trousers', colour: '#4A5078' },
    holds: { left: bill },
    pose: {
      arms: [
        [20, 70],
        [8, -8],
      ],
      hands: ['fist', 'mitten'],
      turn: -0.7,
    },
  },
  {
    names: {
      animation: { move: 'idle', face: 'suspicious' },
      talk: { move: 'talk', face: 'smug' },
      stunned: { move: 'idle', face: 'shocked' },
    },
    scale: 0.94,
  },
);

const girl: Person = { age: 'girl', skin: 'fair', skull: 'chubby', hair: 'pigtails', hairColour: '#33283A', top: { kind: 'school' } };
export const waiting = rigOf({ ...girl, face: 'begging', pose: 'secret', turn: -0.6 }, { names: { animation: 'idle' }, scale: 0.6 });
export const graduating = rigOf({ ...girl, face: 'laughing', hat: 'graduate' }, { names: { animation: 'cheer' }, scale: 0.6 });

export const dog = animalRig('bulldog', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, scale: 0.72 });
