/** One consort, eleven times over; the emperor, who does nothing at all; and the civet. */
import {
  between,
  both,
  box,
  colours,
  dot,
  figure,
  type Held,
  limb,
  type Movement,
  type Person,
  type Pose,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { times } from 'art/places/brush';
import { apron, brass, greenHat } from './palace';

// ---------------------------------------------------------------- the consort

const silks = ['#FF7FA0', '#FF9F4F', '#F2545B', '#4FC4B0', '#5AA5F0'];
const consort: Person = {
  age: 'woman',
  stature: 'short',
  skin: 'light',
  skull: 'heart',
  nose: 'fine',
  hair: 'bun',
  hairColour: '#2E2438',
  eyeShape: 'lined',
  marks: ['blush', 'drops'],
  face: 'suspicious',
  top: { kind: 'robe', colour: silks[0], second: '#FFF3DC' },
};
const loops = {
  name: 'loops',
  bone: 'face',
  svg:
    both(limb('M40 -104C40 -170 130 -150 84 -84', '#2E2438', 20)) +
    unlined(thing('blossom', { x: -70, y: -80, size: 62 }) + dot(0, -44, 7, '#E8324F')),
};
const head = (face: Person['face']) => figure({ ...consort, face, extra: 'none', scale: 0.38, crop: 'head' }, { worn: [loops] });

/** Flat on her front, feet in the air, chin on her hands; her head is on the left. */
export const lounging = (i: number) => {
  const silk = silks[i % silks.length];
  return (
    limb('M44 6L70 2L74 -26', '#FFF3DC', 14) +
    shape('M64 -26Q62 -44 78 -42L94 -34Q88 -24 64 -26Z', '#E8324F', 4) +
    solid('M-52 -18Q0 -26 58 -14Q70 4 58 20H-52Z', silk, stroke('M-4 -26V24', 10, '#FFF3DC'), 5) +
    put(head(i === 10 ? 'suspicious' : 'relieved'), { x: -66, y: -12, turn: -10 }) +
    limb('M-30 -4L-36 18H-58', silk, 15) +
    shape(box(-80, 11, 22, 14, 7), '#FFD9BC', 4)
  );
};

type Arms = NonNullable<Pose['arms']>;
/** She goes to and fro between two poses, for ever. */
function atWork(i: number, looks: Person, one: Pose, other: Pose, { duration = 0.6, scale = 0.44, wears = '' } = {}) {
  const pose: Pose = { hands: ['fist', 'fist'], ...one };
  const work: Movement = between(duration, pose, { ...pose, ...other });
  const top = { kind: 'robe', colour: silks[i % silks.length], second: '#FFF3DC' } as const;
  const slots = { loops, ...(wears && { wears: { bone: 'torso', svg: wears, under: 'skull' } }) };
  return rigOf({ ...consort, top, ...looks, pose }, { names: { animation: work }, slots, scale });
}
const pair = (arm: Arms[0]): Arms => [arm, arm];
const raised = (y: number): Arms => [{ to: 'hip' }, { to: 'aside', y }];
const raisedLeft = (y: number): Arms => [{ to: 'aside', y }, { to: 'hip' }];

const rag = solid('M-56 -90Q0 -110 60 -86L52 10L10 -6L-48 16Z', '#8FDCF5');
const brush = limb('M0 20V-70', '#C9955E', 16) + solid(box(-26, -130, 52, 66, 18), '#FFFFFF');
const broom = put(
  limb('M0 -130V70', '#C9955E', 16) + solid('M-16 60H16L58 170H-58Z', '#F0CE6E', stroke('M-8 80L-24 170M8 80L24 170', 5, '#C4963E')),
  { turn: 14 },
);
const buns: Held =
  shape('M-86 -22H86L64 0H-64Z', brass) +
  [-42, 42, 0].map((x) => solid(`M${x - 36} -24C${x - 44} -90 ${x + 44} -90 ${x + 36} -24Z`, '#FFFFFF')).join('');
const bunch = [3, 2, 1].map((count, row) => times(count, (i) => dot((i - (count - 1) / 2) * 40, 30 + row * 34, 22, '#B8E86A'))).join('');
const candle = shape(box(-13, -70, 26, 90, 5), '#FFF3DC') + shape('M0 -128C30 -92 22 -72 0 -72S-30 -92 0 -128Z', colours.yellow);

export const wiping = atWork(0, { holds: { left: rag } }, { arms: raisedLeft(50), turn: -0.5 }, { arms: raisedLeft(-30), body: -4 });
export const frying = atWork(
  1,
  { face: 'angry', holds: thing('spatula', { y: -50, size: 170 }) },
  { arms: raised(-10) },
  { arms: raised(-70), head: 5 },
  { duration: 0.4 },
);
export const sweeping = atWork(
  3,
  { holds: { left: broom } },
  { arms: [[34, 40], { to: 'hip' }], body: -4 },
  { arms: [[14, 10], { to: 'hip' }], body: 3 },
  { scale: 0.5 },
);
export const dusting = atWork(
  4,
  { face: 'begging', holds: thing('featherDuster', { y: -60, size: 190 }) },
  { sits: 'ground', arms: raised(0) },
  { arms: raised(-60), body: 6 },
  { scale: 0.36 },
);
export const serving = atWork(
  2,
  { face: 'smug', holds: buns },
  { arms: raised(-30) },
  { arms: raised(-14), head: -4 },
  { duration: 1.6, wears: put(apron, { y: -24, scale: 1.15 }) },
);
export const washing = atWork(
  4,
  { face: 'sick', extra: 'none' },
  { arms: pair({ to: 'belly', y: 30 }) },
  { arms: pair({ to: 'belly', y: -14 }), stretch: 0.94 },
  { duration: 0.4 },
);
export const pummelling = atWork(
  2,
  { face: 'evil' },
  { arms: [{ to: 'aside' }, [100, 10]], turn: 0.7, body: 6 },
  { arms: [{ to: 'chest' }, [80, 70]] },
  { duration: 0.3, scale: 0.5 },
);
export const feeding = atWork(
  0,
  { holds: { left: bunch } },
  { arms: raisedLeft(40), turn: -0.7 },
  { arms: raisedLeft(0), body: -5 },
  { duration: 1.4, scale: 0.5 },
);
export const scrubbing = atWork(
  3,
  { face: 'angry', holds: rag },
  { arms: raised(-20) },
  { arms: raised(-80), body: 4 },
  { duration: 0.36, scale: 0.38 },
);
export const scouring = atWork(
  1,
  { face: 'suspicious', eyes: 'tight', mouth: 'small', holds: { left: brush } },
  { arms: [[50, 70], { to: 'hip' }] },
  { arms: [[30, 40], { to: 'hip' }], head: 6 },
  { duration: 0.4 },
);
export const shining = atWork(
  0,
  { face: 'neutral', eyes: 'up', holds: { left: candle, right: candle } },
  { sits: 'ground', arms: pair([60, 70]) },
  { arms: pair([70, 70]) },
  { duration: 2, scale: 0.4 },
);

// ---------------------------------------------------------------- the civet

const fur = '#A8927E';
const mask = (eyes: string) =>
  both(solid('M14 -24Q34 -54 42 -14Z', '#54444A', '', 2)) +
  solid(
    'M-42 0C-44 -42 44 -42 42 0Q30 26 0 32Q-30 26 -42 0Z',
    fur,
    both(dot(20, 0, 16, '#54444A')) + stroke('M0 -34V20', 10, '#FFFFFF'),
    3,
  ) +
  dot(0, 22, 7) +
  eyes;
const awake = mask(both(dot(19, -1, 9, '#FFFFFF') + dot(18, 0, 5)));
export const civetTail = (d: string) =>
  limb(d, fur, 22) + <path d={d} fill="none" stroke="#54444A" stroke-width={16} stroke-dasharray="11 13" />;
export const curledCivet =
  civetTail('M40 24Q96 30 84 -22') +
  solid('M-40 40C-50 -34 66 -34 62 40Z', fur, dot(22, 0, 6, '#54444A') + dot(42, 16, 6, '#54444A')) +
  put(awake, { x: -24, y: 8 });
export const danglingCivet =
  civetTail('M0 50Q30 80 6 110') +
  both(limb('M14 40L26 70M16 0L36 18', '#54444A', 14)) +
  solid(box(-26, -20, 52, 80, 24), fur) +
  put(awake, { y: -30 });
const swaddled = put(
  civetTail('M0 60Q10 110 54 104') +
    solid(box(-42, -20, 84, 100, 38), colours.yellow, stroke('M-44 10L44 50M44 10L-44 50', 5, '#E8434C')) +
    put(awake + shape('M-18 -30L-22 -56L-8 -46L0 -62L8 -46L22 -56L18 -30Z', brass, 4), { y: -24 }),
  { turn: 64, scale: 1.9, x: 84, y: -34 },
);
export const nursing = atWork(
  3,
  { face: 'laughing' },
  { arms: pair({ to: 'belly', x: 44, y: -44 }), body: -5 },
  { body: 5 },
  { duration: 1.2, scale: 0.5, wears: unlined(swaddled) },
);

// ---------------------------------------------------------------- the emperor

const emperor: Person = {
  age: 'man',
  build: 'plump',
  skin: 'fair',
  skull: 'pear',
  nose: 'snub',
  hair: 'horseshoe',
  hairColour: '#33283A',
  beard: 'handlebar',
  eyeShape: 'droopy',
  marks: ['doublechin', 'blush'],
  face: 'smug',
  top: { kind: 'robe', colour: '#FFD23E', second: '#F2545B' },
  pose: { sits: 'ground', arms: pair({ to: 'belly', x: 20 }) },
};
export const emperorScale = 0.66;
export const idler = rigOf(emperor, {
  names: {
    animation: 'idle',
    talk: between(0.5, { mouth: 'talk', head: -2 }, { mouth: 'smirk', head: 3, sway: 5 }),
  },
  slots: { 'r-lvmao': { bone: 'face', svg: put(greenHat, { y: -66, scale: 1.2 }) } },
  scale: emperorScale,
});
/** His robe went towards the bill. */
export const debtor = rigOf(
  {
    ...emperor,
    face: 'scared',
    top: { kind: 'undershirt' },
    bottom: { kind: 'dotted' },
    pose: { sits: 'ground', arms: pair({ to: 'cheek', x: 24, y: -22, slack: 1.36 }) },
  },
  { names: { animation: 'idle', talk: { move: 'talk', face: 'scared' } }, scale: emperorScale },
);

const bill =
  solid(
    'M-110 0H10V250Q10 330 -130 330H-220L-196 280H-150Q-110 280 -110 240Z',
    '#FFFFFF',
    times(8, (i) => stroke(`M-92 ${30 + i * 28}h${40 + ((i * 7) % 3) * 8}`, 5, '#8A86A8') + dot(-14, 30 + i * 28, 7, brass)) +
      stroke('M-176 304h80', 12, '#E8324F'),
    3,
  ) + limb('M-122 0H22', '#C4303E', 16);
export const paid = rigOf(
  {
    ...consort,
    face: 'laughing',
    top: { kind: 'robe', colour: '#FFD23E', second: '#F2545B' },
    holds: { left: bill, right: thing('abacus', { x: -20, y: -20, size: 96 }) },
    pose: {
      arms: [
        { to: 'aside', x: -10 },
        { to: 'chest', x: 50 },
      ],
      hands: ['fist', 'fist'],
    },
  },
  {
    names: { animation: 'idle' },
    slots: { loops, crown: { bone: 'face', svg: shape('M-40 -96L-52 -166L-24 -140L0 -180L24 -140L52 -166L40 -96Z', brass) } },
    scale: 0.72,
  },
);
