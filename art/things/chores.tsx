/** For a day of cleaning: the tools, around their grip, the rubbish, and a bin that fills. */
import { animal } from '../animals';
import { bold, box, dot, fill, limb, puff, put, shadow, shape, solid, stroke } from '../base';
import { oval } from '../places/brush';
import { thing } from './small';

/** Cut to fit a woman, around its belt. */
export const apron =
  solid('M-34 -84H34L44 -6L70 92Q52 108 35 96Q18 112 0 98Q-18 112 -35 96Q-52 108 -70 92L-44 -6Z', '#FFFFFF', '', 6) +
  limb('M-28 -84L-22 -106M28 -84L22 -106', '#FFFFFF', 9) +
  shape('M-24 40H24V58Q24 76 0 76T-24 58Z', '#FFB3C4', 4) +
  limb('M-60 -2H60', '#2A2438', 15) +
  limb('M0 0L-22 34M0 0L26 30', '#2A2438', 11) +
  shape(box(-11, -13, 22, 24, 6), '#4A4460', 4);
export const hungApron = stroke('M-22 -106Q0 -140 22 -106', 6) + apron;

export const bugSpray =
  shape(box(-10, -76, 22, 20, 4), '#FFFFFF', 5) +
  solid('M-30 -40Q-30 -60 0 -60T30 -40V52Q30 60 22 60H-22Q-30 60 -30 52Z', '#F2404B', fill('M-40 -60H40V-38H-40Z', '#C9D2E3'), 5) +
  dot(0, 10, 25, '#FFF3DC') +
  fill(oval(0, 12, 8, 13), '#5A3320') +
  stroke('M-14 4L14 20M14 4L-14 20M-15 12H15M-8 -8L0 2L8 -8', 3) +
  stroke('M-18 -8L18 28', 5, '#F2404B');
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

/** The bin stands on 0, 0: its mouth, then what has been `binned`, then its front. */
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
