/** The cat, the cow, and the mouse with his brothers. */
import { animal, animalRig, dot, effect, fill, limb, puff, puppet, put, shape, stroke, thing } from 'art';
import type { AnimalMotion } from 'art/animals/gaits';
import { addSlots } from 'art/rig/tailor';
import { ball, spinning, stuffed, toAndFro, wornHoop } from './hoops';

const hula: AnimalMotion = { duration: spinning, parts: { whole: { x: toAndFro(7) }, body: { turn: toAndFro(-7) } } };
const tummy = (colour: string) => <ellipse cy={16} rx={58} ry={56} fill={colour} />;

// ---------------------------------------------------------------- the cat

const ginger = '#FFA94D';
const tabby = [-40, -8, 24].map((y) => stroke(`M-104 ${y}l30 6M104 ${y}l-30 6`, 11, '#D9772F')).join('');
export const sleepingCat = (
  <>
    {limb('M-44 -20Q-72 0 -56 34', ginger, 15)}
    {put(ball({ radius: 60, colour: ginger, paint: tabby }), { y: -54 })}
    {limb('M-16 -8h-8M24 -8h8', '#FFF0D2', 19)}
    {animal('cat', { crop: 'head', face: 'sleepy', colour: ginger, scale: 0.68, x: 6, y: -72, turn: 8 })}
  </>
);
export const cat = stuffed(
  animalRig('cat', {
    pose: 'cheer',
    colour: ginger,
    scale: 0.74,
    names: { animation: { move: hula, face: 'laugh' }, animation3: { move: hula, face: 'dizzy' } },
  }),
  { on: 'body', up: 0, radius: 62, colour: ginger, paint: tabby + tummy('#FFF0D2') },
  { animation: 'slim', animation3: 'spins' },
);

// ---------------------------------------------------------------- the cow

const spots = fill(
  'M-100 -40Q-50 -60 -44 -14Q-50 30 -100 20ZM40 -90Q100 -70 96 -10Q50 0 36 -40ZM0 40Q40 20 56 56Q30 100 -6 76Z',
  '#57404F',
);
export const cow = stuffed(
  animalRig('cow', { pose: 'upright', face: 'sad', scale: 0.72, names: { animation: 'idle', animation2: 'dance' } }),
  { on: 'body', up: 0, radius: 66, colour: '#FFF8EC', paint: spots },
  { animation: 'full', animation2: 'empty' },
);
/** What she has in mind instead of sport. */
export const craving =
  shape(puff(0, 0, 42, 34, 9), '#FFFFFF', 4) + thing('rice', { size: 56 }) + shape(puff(-6, 52, 5, 5, 4), '#FFFFFF', 3);
export const toot = effect('fart', { scale: 0.7 });

// ---------------------------------------------------------------- the mice

const grey = '#A9A6C4';
export const mouse = addSlots(
  stuffed(
    animalRig('mouse', {
      pose: 'upright',
      face: 'smug',
      colour: grey,
      scale: 0.82,
      names: { animation: 'idle', animation3: { move: hula, face: 'silly' } },
    }),
    { on: 'body', up: 0, radius: 44, colour: grey, paint: tummy('#FFC9CF') + dot(0, 30, 5) },
    { animation: 'full', animation3: 'full' },
  ),
  { hulaquanhou_1: { bone: 'body', svg: wornHoop(66, 42), y: 6 } },
);

/** Where each of his brothers ends up, from the table. */
const seats = [
  [-330, -110],
  [-210, 130],
  [-90, 90],
  [130, 110],
  [250, 200],
  [220, -150],
  [-140, -170],
  [90, -190],
  [-300, 400],
  [-20, 440],
  [170, 430],
  [-190, 330],
];
const brother = animal('mouse', { pose: 'cheer', face: 'laugh', colour: grey, scale: 0.72 });
const none = { wide: [0], tall: [0] };
export const mice = puppet({
  parts: {
    ...Object.fromEntries(seats.map((_, i) => [`brother${i}`, { art: brother }])),
    eldest: { art: animal('mouse', { pose: 'cheer', face: 'laugh', colour: grey, scale: 0.82 }) + put(wornHoop(56, 24), { y: -30 }) },
  },
  animations: {
    animation: { duration: 0.5, parts: { eldest: { y: [0, -14, 0] }, ...Object.fromEntries(seats.map((_, i) => [`brother${i}`, none])) } },
    animation2: {
      duration: 4,
      parts: Object.fromEntries(
        seats.map(([x, y], i) => [
          `brother${i}`,
          { x: [0, ...Array(8).fill(x)], y: [0, y / 2 - 120, ...Array.from({ length: 15 }, (_, hop) => y - ((hop + i) % 2) * 24)] },
        ]),
      ),
    },
  },
});
