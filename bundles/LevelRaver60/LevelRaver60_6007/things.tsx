/** What lies about, and what it is fought with. */
import { animal, animalRig, bold, box, dot, fill, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

/** Cut to fit her, around its belt. */
export const apron =
  solid('M-34 -84H34L44 -6L70 92Q52 108 35 96Q18 112 0 98Q-18 112 -35 96Q-52 108 -70 92L-44 -6Z', '#FFFFFF', '', 6) +
  limb('M-28 -84L-22 -106M28 -84L22 -106', '#FFFFFF', 9) +
  shape('M-24 40H24V58Q24 76 0 76T-24 58Z', '#FFB3C4', 4) +
  limb('M-60 -2H60', '#2A2438', 15) +
  limb('M0 0L-22 34M0 0L26 30', '#2A2438', 11) +
  shape(box(-11, -13, 22, 24, 6), '#4A4460', 4);
export const hungApron = stroke('M-22 -106Q0 -140 22 -106', 6) + apron;

export const glassSpray =
  solid(
    'M-12 -26H14L18 -10Q34 0 34 20V52Q34 60 26 60H-26Q-34 60 -34 52V20Q-34 0 -16 -10Z',
    '#59C4FF',
    shape(box(-17, 12, 34, 34, 4), '#FFFFFF', 3) + stroke('M0 12V46M-17 29H17', 3),
    5,
  ) +
  limb('M-18 -40Q-22 -26 -34 -20', '#FFFFFF', 8) +
  solid('M-42 -60H16Q30 -56 26 -40L14 -26H-12V-42H-42Z', '#FFFFFF', '', 4);
export const bugSpray =
  shape(box(-10, -76, 22, 20, 4), '#FFFFFF', 5) +
  solid('M-30 -40Q-30 -60 0 -60T30 -40V52Q30 60 22 60H-22Q-30 60 -30 52Z', '#F2404B', fill('M-40 -60H40V-38H-40Z', '#C9D2E3'), 5) +
  dot(0, 10, 25, '#FFF3DC') +
  fill(oval(0, 12, 8, 13), '#5A3320') +
  stroke('M-14 4L14 20M14 4L-14 20M-15 12H15M-8 -8L0 2L8 -8', 3) +
  stroke('M-18 -8L18 28', 5, '#F2404B');
export const cloth = solid(
  'M-44 -44Q0 -52 44 -44L50 40Q28 52 6 42L2 54Q-24 62 -48 48Z',
  '#FFE066',
  stroke('M-60 22H60M-60 -6H60M-20 -60V60M20 -60V60', 8, '#FF9F3F'),
  6,
);
const feather = (turn: number, i: number) =>
  put(
    solid('M0 0Q-30 -50 0 -98Q30 -50 0 0Z', ['#FF8FB1', '#FF9F3F', '#B98CF5'][i % 3], stroke('M0 -10V-74M0 -40l-10 -12M0 -54l9 -12', 3), 4),
    { turn, y: 6 },
  );
export const duster =
  limb('M0 0V84', '#FFD34E', 13) + [-44, 44, -22, 22, 0].map(feather).join('') + shape(box(-13, -6, 26, 20, 6), '#F2545B', 5);
export const mop =
  limb('M0 -150V80', '#FF6B5E', 14) +
  [-44, 44, -24, 24, 0].map((x) => limb(`M${x / 3} 92Q${x} 110 ${x * 1.1} 152`, '#F4F8FF', 17)).join('') +
  shape(box(-26, 72, 52, 24, 8), '#4C9BE8', 5);

const paper = (x: number, y: number) => solid(puff(x, y, 22, 19, 6), '#F2EEDC', stroke(`M${x - 10} ${y - 6}l10 6l-2 10m2 -10l12 -8`, 3), 4);
const bag = solid(
  'M-14 -36L-26 -60L0 -52L22 -62L14 -36Q56 -16 52 24Q48 44 0 44T-52 24Q-56 -16 -14 -36Z',
  '#4A4A66',
  stroke('M-14 -36H14', 8, '#FFD34E') + stroke('M-32 0Q-38 12 -34 24', 5, '#8E8EB0'),
);
const fishbone =
  stroke('M-30 0H26M-14 -15V15M0 -17V17M13 -13V13', 10) +
  stroke('M-30 0H26M-14 -15V15M0 -17V17M13 -13V13', 5, '#FFF8E4') +
  shape('M-26 -18Q-58 0 -26 18ZM24 0L42 -15V15Z', '#FFF8E4', 4) +
  dot(-34, -3, 3);
export const rubbish = [
  bag + paper(44, 30),
  thing('takeaway', { size: 92, turn: -28, x: -14, y: -6 }) + put(fishbone, { x: 14, y: 32, turn: -8 }),
  thing('can', { size: 70, turn: 70, x: 22, y: 18 }) + paper(-34, 24) + paper(-8, -14),
].map((heap) => bold(heap, 1.2) + animal('fly', { x: 40, y: -44, scale: 0.24 }));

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

export const binMouth = shadow(74) + shape(oval(0, -130, 64, 16), '#24423A');
export const binFront = solid(
  'M-64 -130Q0 -104 64 -130L52 -4Q0 10 -52 -4Z',
  '#58B87A',
  stroke('M-30 -96L-26 -20M0 -92V-16M30 -96L26 -20', 6, '#3A8F5A'),
);
export const binned = [
  bold(bag, { scale: 0.8, x: -14, y: -136 }),
  put(fishbone, { x: 36, y: -152, turn: 110 }),
  paper(-36, -140) + paper(4, -132),
];

export const table = shadow(110) + limb('M-66 -70L-82 -4M66 -70L82 -4', '#B9784A', 16) + solid(oval(0, -84, 116, 32), '#D9955A');
export const plate = solid(oval(0, 0, 88, 24), '#FFFFFF', '', 3) + stroke(oval(0, 0, 58, 13), 4, '#4C9BE8');

/** The lodger. */
export const cockroach = animalRig('cockroach', { face: 'smug', names: { animation: 'idle' }, scale: 1.05 });
export const evicted = animal('cockroach', { face: 'crying', scale: 0.7, flip: true }) + thing('suitcase', { size: 60, x: 20, y: -84 });
