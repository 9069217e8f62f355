/** Grandpa and the ten, who are as like as peas: on their bunks, and at work. */
import {
  bold,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  type Movement,
  type Person,
  type Pose,
  person,
  piece,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import type { Play } from 'art/rig/motion';
import * as things from './things';

// ---------------------------------------------------------------- grandpa

const grandpa: Person = {
  age: 'grandpa',
  build: 'slim',
  stature: 'short',
  skin: 'fair',
  skull: 'gaunt',
  nose: 'bulb',
  hair: 'horseshoe',
  hairColour: '#FFFFFF',
  beard: 'goatee',
  browShape: 'bushy',
  top: { kind: 'undershirt', colour: '#FFFFFF' },
  bottom: { kind: 'shorts', colour: '#3F5C8C' },
  shoes: '#3A356A',
};

const knees = (out: number): Movement['steps'][number]['legs'] => [
  [out, -out * 1.7],
  [out, -out * 1.7],
];
const trembling = (face: string, mouths: string[], by: number): Movement => ({
  duration: 0.4,
  steps: [0, 1, 2].map((i) => ({ at: i * 0.2, face, mouth: mouths[i % 2], legs: knees(40 + (i % 2) * by), head: (i % 2) * 2 })),
});

export const porter = rigOf(
  {
    ...grandpa,
    face: 'crying',
    pose: {
      arms: [
        [62, 14],
        [62, 14],
      ],
      hands: ['fist', 'fist'],
      legs: knees(40),
      turn: 0,
    },
  },
  {
    names: {
      strained: trembling('scared', ['grit', 'grit'], 5),
      talk: trembling('crying', ['talk', 'wobble'], 5),
      hopeful: trembling('happy', ['smile', 'smile'], 2),
    },
    slots: { braces: { bone: 'torso', svg: both(limb('M30 -140Q22 -90 52 -50', '#C9A45A', 13)), under: 'skull' } },
    scale: 0.84,
  },
);

/** It bends under the load, away from him. */
export const stick = limb('M0 -158Q44 -80 8 0', '#9A6240', 13);

const ticking = ['#E8577A', '#6FD9C0', '#F6C453', '#8C6BE0', '#FF9F3F'];
const mattress = (i: number, tall = 30) =>
  solid(box(-156, -4, 312, tall, 14), '#FFF6E4', stroke([-5, -3, -1, 1, 3, 5].map((x) => `M${x * 24} -10v70`).join(''), 22, ticking[i]), 5);

/** The mattress lies at 0, 0, on poles that stand on the one below. */
export const bunk = (i: number) => (
  <>
    {both(i ? limb('M146 10V146', '#D9B860', 13) + stroke('M140 64h12M140 104h12', 3) : limb('M140 14L30 170', '#D9B860', 13))}
    {mattress(i)}
  </>
);

/** All five under one man. */
export const mattresses = ticking.map((_, i) => put(mattress(i, 46), { x: i % 2 ? 7 : -5, y: -42 - i * 42 })).join('');

export const pensioner = rigOf(
  {
    ...grandpa,
    face: 'laughing',
    glasses: 'sun',
    top: { kind: 'pyjamas', colour: '#E8577A' },
    bottom: undefined,
    shoes: 'bare',
    pose: {
      sits: 'ground',
      arms: [
        { to: 'aside', y: -30 },
        { to: 'aside', y: -40 },
      ],
      hands: ['thumb', 'fist'],
      turn: 0,
      head: -5,
    },
    holds: thing('coconutDrink', { size: 120, y: -34 }),
  },
  { names: { idle: 'idle', talk: 'talk' }, scale: 0.92 },
);

// ---------------------------------------------------------------- the ten

const grandson: Person = {
  age: 'man',
  build: 'plump',
  skin: 'light',
  skull: 'chubby',
  nose: 'bulb',
  hair: 'bowl',
  hairColour: '#33263A',
  beard: 'stubble',
};

const held = (name: Parameters<typeof thing>[0], size = 130) => thing(name, { size, y: -30 });
// biome-ignore format: one a line
const pastimes: [pyjamas: string, face: Person['face'], holds?: string][] = [
  ['#4C9BE8', 'eating', held('popcorn')],
  ['#F2545B', 'smug', held('remote')],
  ['#FFD34E', 'asleep'],
  ['#5CC46B', 'eating', held('pizza')],
  ['#FF8FB1', 'cheeky', held('lollipop')],
  ['#8C6BE0', 'sleepy', held('teddy', 150)],
  ['#6FD9C0', 'relieved', held('bubbleTea')],
  ['#FF9F3F', 'laughing', held('gamepad')],
  ['#FFFFFF', 'smug', held('fan', 150)],
  ['#B9DB6A', 'asleep'],
];

export const spongers = pastimes.map(([colour, face, holds], i) => {
  const duration = 2.6 + ((i * 7) % 10) / 6;
  const lazing: Movement = {
    duration,
    steps: [
      { at: 0, eyes: '' },
      { at: duration / 2, stretch: 1.04, head: i % 3 ? 7 : -7, sway: 6 },
      ...(face === 'smug' || face === 'sleepy' ? [{ at: duration - 0.4, eyes: 'closed' }] : []),
      { at: duration, eyes: '' },
    ],
  };
  const arms: Pose['arms'] = [{ to: 'belly' }, holds ? { to: 'chest', x: 50, y: -10 } : { to: 'belly' }];
  return rigOf(
    {
      ...grandson,
      face,
      holds,
      top: { kind: 'pyjamas', colour },
      shoes: 'bare',
      pose: { sits: 'ground', arms, head: holds ? 0 : 10 },
    },
    { names: { idle: lazing }, scale: 0.345 },
  );
});

const atWork = (look: Person) => person({ ...grandson, scale: 0.36, ...look });

/** He stands on 0, 0, with something that keeps moving. `leap` is what he does when he falls for the lure. */
function job(
  name: string,
  art: string,
  leap: Play,
  [prop, joint, play]: [string, [number, number], Play],
  idle: Play = { tall: [1, 1.03, 1] },
) {
  const thrice = Object.fromEntries(Object.entries(play).map(([field, [first, ...rest]]) => [field, [first, ...rest, ...rest, ...rest]]));
  return puppet({
    parts: { man: { art }, prop: { art: prop, joint, on: 'man' } },
    animations: {
      [name]: { duration: 2, times: 1, parts: { man: leap, prop: thrice } },
      idle: { duration: 1.2, parts: { man: idle, prop: play } },
    },
  });
}

const hops: Play = { y: [0, -34, 0, -26, 0, -18, 0], tall: [0.7, 1.1, 0.92, 1.06, 0.95, 1.03, 1] };
const sways: Play = { turn: [0, -12, 12, -12, 12, 0], tall: [0.7, 1.05, 1, 1, 1, 1] };
const waggle: Play = { turn: [-10, 10, -10] };

export const clerk = job(
  'cunzhe',
  atWork({
    face: 'shocked',
    glasses: 'round',
    top: { kind: 'suit', colour: '#DDE3F0', second: colours.red },
    pose: {
      arms: [
        { to: 'cheek', x: 20 },
        { to: 'aside', y: -60 },
      ],
    },
    holds: bold(things.bankbook, { scale: 1.7, x: 20, y: -40 }),
  }),
  hops,
  [thing('abacus', { size: 58, x: -62, y: -34 }), [-62, -10], waggle],
);

export const collector = job(
  'aixin',
  atWork({ face: 'love', top: { kind: 'apron', colour: '#8C6BE0' }, pose: { arms: [{ to: 'chest' }, [80, 10]] } }),
  sways,
  [bold(things.figurine, { scale: 0.75, x: 70, y: -124 }), [70, -80], waggle],
);

export const caller = job(
  'shouji',
  atWork({ face: 'laughing', top: { kind: 'shirt', colour: '#8FE3F0' }, pose: { arms: [[70, 30], { to: 'hip' }] } }) +
    stroke('M-40 -134A40 48 0 0 1 42 -134M42 -124Q38 -104 20 -104', 6, '#3A356A') +
    both(shape(box(34, -146, 14, 28, 6), colours.red, 4)),
  hops,
  [bold(things.phone, { scale: 0.66, x: -68, y: -106 }), [-68, -80], waggle],
);

export const courier = job(
  'dp',
  atWork({
    face: 'laughing',
    hat: 'helmet',
    hatColour: '#FF8FB1',
    top: { kind: 'courier', colour: '#FF8FB1' },
    pose: {
      view: 'side',
      sits: 'chair',
      arms: [
        [70, 20],
        [66, 24],
      ],
    },
    x: -22,
    y: -34,
    scale: 0.33,
  }) + things.scooter,
  { turn: [0, -24, -18, -26, -20, 0], x: [0, -14, 0, 10, 20, 0] },
  [thing('takeaway', { size: 52, x: -76, y: -94 }), [-76, -70], waggle],
  { y: [0, -2, 0, -2, 0, -2, 0] },
);

export const mover = job(
  'jiege3',
  atWork({
    face: 'sobbing',
    top: { kind: 'undershirt', colour: '#2FA39A' },
    pose: { arms: [{ to: 'above' }, { to: 'above' }], legs: knees(50) },
    scale: 0.31,
  }),
  { tall: [1.1, 0.7, 0.8, 0.72, 0.9, 1], turn: [0, 0, -8, 8, -6, 0] },
  [piece('fridge', { colour: '#DDF6F4', scale: 0.25, turn: 90, x: -62, y: -166 }), [0, -134], { turn: [-4, 4, -4] }],
  { x: [0, 2, -2, 2, -2, 0] },
);

export const dunker = job(
  'animation2',
  atWork({
    face: 'dizzy',
    top: { kind: 'undershirt', colour: colours.red },
    bottom: { kind: 'shorts', colour: colours.red },
    pose: 'jump',
    y: 6,
    scale: 0.33,
  }) + put(things.hoop, { y: -70 }),
  { turn: [0, 0, 360, 360], y: [0, -50, -30, 0] },
  [thing('basketball', { size: 50, x: -68, y: -26 }), [-68, -26], { y: [0, -40, 0] }],
  { turn: [-2, 2, -2] },
);

export const hero = job(
  'dijia',
  solid('M-30 -96H30L70 -10Q0 -24 -70 -10Z', '#FFFFFF', stroke('M-80 -44H80', 14, '#FF7A2F'), 4) +
    atWork({ face: 'smug', top: { kind: 'striped', colour: '#FF7A2F' }, bottom: { kind: 'trousers', colour: '#FF7A2F' }, pose: 'scold' }) +
    solid('M-34 -150L-8 -212H8L34 -150H46V-140H-46V-150Z', '#FF7A2F', stroke('M-40 -180H40', 14, '#FFFFFF'), 4),
  { wide: [1, -1, 1, -1, 1, 1, 1], tall: [0.6, 0.8, 1, 1.15, 1.2, 1.1, 1] },
  [bold(things.heroWand, { scale: 0.6, x: 60, y: -136 }), [56, -110], waggle],
);

export const flyer = job(
  'zhuqingting',
  limb('M-44 -100V-176', '#E8C878', 8) +
    atWork({
      face: 'laughing',
      top: { kind: 'builder' },
      pose: { arms: [{ to: 'high' }, [80, 10]], legs: knees(24), hands: ['fist', 'fist'] },
      holds: thing('bucket', { size: 150, y: 60 }),
      scale: 0.32,
      y: -6,
    }),
  { y: [0, -10, -40, -20, -44, 0], turn: [0, 8, -8, 8, -8, 0] },
  [put(things.blades + dot(0, 0, 6), { x: -44, y: -176 }), [-44, -176], { wide: [1, -1, 1, -1, 1, -1, 1] }],
  { y: [-4, -16, -4] },
);

const hangingBat = (
  <>
    {both(bold(things.wing, { x: 20, y: -70, scale: 1.05 }))}
    {both(put(things.batEar, { x: 4, y: -158 }))}
    <ellipse cy={-128} rx={50} ry={47} {...inked(things.fur, 5)} />
    {atWork({
      face: 'asleep',
      extra: 'none',
      top: { kind: 'hoodie', colour: things.fur },
      bottom: { kind: 'trousers', colour: things.fur },
      shoes: things.fur,
      pose: 'crossed',
    })}
  </>
);
export const bat = job(
  'chaoren',
  put(hangingBat, { y: -192, turn: 180 }),
  { y: [0, -30, 0, -30, 0], wide: [0.6, 1.15, 0.85, 1.15, 1], turn: [0, 8, -8, 8, 0] },
  [effect('sleep', { scale: 0.4, x: 70, y: -50 }), [70, -50], { y: [0, -10, 0] }],
);

export const lodger = job(
  'huluxi',
  both(limb('M22 -20L28 0', '#FFD9BC', 14)) +
    bold(things.gourd, { scale: 1.4, y: -88 }) +
    fill(box(-38, -96, 76, 72, 34), '#6A3A2A') +
    atWork({ crop: 'head', face: 'begging', scale: 0.31, y: -58 }),
  { tall: [0.5, 1.3, 0.8, 1.15, 0.92, 1], wide: [1.4, 0.75, 1.2, 0.9, 1.06, 1] },
  [limb('M44 -56L70 -72', '#FFD9BC', 13) + shape('M66 -72a10 10 0 1 1 1 1Z', '#FFD9BC', 5), [44, -56], { turn: [-20, 20, -20] }],
);
