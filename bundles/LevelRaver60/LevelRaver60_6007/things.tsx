/** What this flat has beyond the usual mops and rubbish. */
import { animal, animalRig, bold, box, dot, limb, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

export const glassSpray =
  solid(
    'M-12 -26H14L18 -10Q34 0 34 20V52Q34 60 26 60H-26Q-34 60 -34 52V20Q-34 0 -16 -10Z',
    '#59C4FF',
    shape(box(-17, 12, 34, 34, 4), '#FFFFFF', 3) + stroke('M0 12V46M-17 29H17', 3),
    5,
  ) +
  limb('M-18 -40Q-22 -26 -34 -20', '#FFFFFF', 8) +
  solid('M-42 -60H16Q30 -56 26 -40L14 -26H-12V-42H-42Z', '#FFFFFF', '', 4);
export const cloth = solid(
  'M-44 -44Q0 -52 44 -44L50 40Q28 52 6 42L2 54Q-24 62 -48 48Z',
  '#FFE066',
  stroke('M-60 22H60M-60 -6H60M-20 -60V60M20 -60V60', 8, '#FF9F3F'),
  6,
);

const banana = (turn: number) => put(solid('M-6 -40H6Q10 4 56 20Q58 34 40 36Q-18 30 -6 -40Z', '#FFE04A', '', 5), { turn });
const bananas = put(banana(34), { x: -22, y: -6 }) + put(banana(0), { x: -2 }) + shape(box(-12, -50, 20, 16, 4), '#7A9A3A', 5);
const grapes =
  limb('M0 -30V-52', '#7A9A3A', 8) +
  [
    [0, 36],
    [-13, 14],
    [13, 14],
    [-25, -10],
    [25, -10],
    [0, -8],
    [-13, -28],
    [13, -28],
  ]
    .map(([x, y]) => shape(oval(x, y, 15), '#C77DF0', 4) + dot(x - 5, y - 5, 4, '#F3DDFF'))
    .join('');
export const fruit = [thing('apple', { size: 92 }), bananas, grapes];
export const served = [
  thing('apple', { size: 66, x: -44, y: -26 }),
  bold(bananas, { scale: 0.9, x: -4, y: -44 }),
  bold(grapes, { scale: 0.76, x: 44, y: -26, turn: 60 }),
];

export const table = shadow(110) + limb('M-66 -70L-82 -4M66 -70L82 -4', '#B9784A', 16) + solid(oval(0, -84, 116, 32), '#D9955A');
export const plate = solid(oval(0, 0, 88, 24), '#FFFFFF', '', 3) + stroke(oval(0, 0, 58, 13), 4, '#4C9BE8');

/** The lodger. */
export const cockroach = animalRig('cockroach', { face: 'smug', names: { animation: 'idle' }, scale: 1.05 });
export const evicted = animal('cockroach', { face: 'crying', scale: 0.7, flip: true }) + thing('suitcase', { size: 60, x: 20, y: -84 });
