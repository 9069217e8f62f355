/** She, who has paid for a year of training, and he, who takes that seriously. */
import {
  between,
  bold,
  both,
  box,
  colours,
  dot,
  figure,
  hand,
  limb,
  type Person,
  person,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import type { Movement } from 'art/people/movements';
import { inParts } from 'art/people/parts';
import type { Pose } from 'art/people/poses';

// ---------------------------------------------------------------- she

const pyjamas = '#FFD34E';
const she: Person = {
  who: 'kim',
  hair: 'bun',
  top: { kind: 'pyjamas', colour: pyjamas },
  bottom: { kind: 'pyjamas', colour: pyjamas },
  shoes: '#FF8FB1',
  scale: 0.8,
};

/**
 * The side is a fraction of 20, so -0.5 and 0.5 move the slippers 10 to the left and 10 to the
 * right. The ears are joined into one string because the body is added to them with a plus.
 */
const bunny = (side: number) =>
  [-13, 13].map((x) => put(shape('M-7 0Q-12 -40 0 -40T7 0Z', '#FFD0E2', 5), { x: side * 20 + x, y: -4, turn: x })).join('') +
  solid(box(side * 20 - 34, -12, 68, 42, 20), colours.pink, dot(side * 20 - 12, 6, 4) + dot(side * 20 + 12, 6, 4), 4);
const slippers = { leftBunny: { bone: 'footLeft', svg: bunny(-0.5) }, rightBunny: { bone: 'footRight', svg: bunny(0.5) } };

export const cowering = rigOf(
  { ...she, face: 'scared', tint: 'none', pose: 'shock' },
  {
    names: {
      idle: between(0.24, { x: -3 }, { x: 3 }),
      talk: 'talk',
    },
    slots: slippers,
    scale: she.scale,
  },
);

/**
 * The arms move against each other: up(24) puts them at 54 and 6, up(-24) at 6 and 54, and up(0)
 * holds both at 30 as the resting pose.
 */
const up = (y: number): Pose['arms'] => [
  { to: 'high', x: -26, y: 30 + y },
  { to: 'high', x: -26, y: 30 - y },
];
const stretching: Movement = between(0.9, { arms: up(24) }, { arms: up(-24), stretch: 1.05 });
export const reaching = rigOf(
  { ...she, face: 'begging', eyes: 'up', mouth: 'grit', pose: { arms: up(0), hands: ['open', 'open'], turn: 0 } },
  { names: { idle: stretching, talk: 'talk' }, slots: slippers, scale: she.scale },
);

const weights = both(solid(box(170, -80, 40, 160, 12), colours.red) + solid(box(208, -58, 32, 116, 10), colours.blue));
/**
 * The same curve twice, 26 wide as an outline and then 14 wide in colour, which leaves an edge of
 * 6 on each side. The weights come last and cover the bar, whose ends reach 22 beyond them.
 */
const barbell = stroke('M-262 8Q0 -30 262 8', 26) + stroke('M-262 8Q0 -30 262 8', 14, '#C4CEE8') + weights;
/**
 * The second joint turns back one and a half times as far as the first: 24 gives -36, and 66 gives
 * -99. Both legs get the same values, so they bend together.
 */
const bent = (by: number): Pose['legs'] => [
  [by, -1.5 * by],
  [by, -1.5 * by],
];
/** The first of five hundred. */
export const squatting = rigOf(
  {
    ...she,
    face: 'sobbing',
    pose: {
      arms: [
        { to: 'aside', y: 20 },
        { to: 'aside', y: 20 },
      ],
      hands: ['fist', 'fist'],
      turn: 0,
    },
    scale: 0.9,
  },
  {
    names: {
      idle: between(0.8, { legs: bent(24), body: -2 }, { legs: bent(66), body: 2 }),
    },
    slots: { ...slippers, barbell: { bone: 'torso', svg: put(barbell, { y: -190 }), under: 'torso' } },
    scale: 0.9,
  },
);

const slipper = (
  <>
    {solid('M30 -8Q26 -50 40 -48T42 -8ZM42 -6Q54 -44 64 -36T52 0Z', '#FFD0E2', '', 0)}
    {solid(
      'M-24 -10Q-4 0 16 -12Q62 -22 62 10Q62 24 44 24H-12Q-28 24 -24 -10Z',
      colours.pink,
      dot(42, 2, 3.5) + dot(59, 9, 5, '#FFFFFF'),
      4,
    )}
  </>
);
/**
 * Joined without a separator because the callers add the result to other strings, and an array
 * would turn into text with commas between the dots.
 */
const dots = (spots: number[][]) => spots.map(([x, y]) => dot(x, y, 5, '#FFFFFF')).join('');
/**
 * It starts at 0, 0 so that it turns at the hip. The puppet below uses it twice, once flipped, and
 * lets one leg rest at 0 while the other is swung out by 26.
 */
const leg =
  limb('M0 0V100', pyjamas, 44) +
  dots([
    [-6, 36],
    [8, 58],
    [-6, 80],
  ]) +
  put(slipper, { y: 116 });
/** What is left of her, hanging from the middle of the vent. */
export const legs = puppet({
  scale: 1.1,
  parts: {
    left: { art: leg, at: [28, 40], flip: true },
    right: { art: leg, at: [28, 40] },
    seat: {
      art: solid(
        'M-66 -6Q-66 -44 0 -44T66 -6Q68 62 30 62Q8 62 0 52Q-8 62 -30 62Q-68 62 -66 -6Z',
        pyjamas,
        dots([
          [-44, 0],
          [-14, -6],
          [16, -6],
          [44, 0],
          [-30, 26],
          [0, 20],
          [30, 26],
          [-44, 44],
          [44, 44],
        ]) + stroke('M-70 -20Q0 -36 70 -20', 4),
      ),
    },
  },
  animations: {
    idle: { duration: 0.5, parts: { left: { turn: [26, 0, 26] }, right: { turn: [0, -26, 0] }, seat: { turn: [-3, 3, -3] } } },
  },
});

/** The rest of her, one hatch further on, with provisions. */
export const resting =
  solid('M-66 52Q-66 8 0 8T66 52Z', pyjamas) +
  limb('M-52 40Q-84 84 -92 44M52 40Q76 56 66 96', pyjamas, 26) +
  put(hand('open', { size: 0.7 }), { x: 66, y: 98 }) +
  person({ ...she, face: 'laughing', crop: 'head', scale: 0.62, turn: -0.3, y: -22 }) +
  thing('doughnut', { size: 70, x: -92, y: 2 }) +
  put(hand('fist', { size: 0.7 }), { x: -92, y: 50, turn: 180 });

// ---------------------------------------------------------------- he

const he: Person = {
  who: 'bruno',
  top: { kind: 'undershirt', colour: '#35D07A' },
  bottom: { kind: 'shorts', colour: '#2E2A55' },
  stockings: { kind: 'socks' },
  shoes: '#FFFFFF',
  turn: 0,
};
/**
 * Keyed by slot name. The two rigs take it as it is, while the giant figure needs a list and gets
 * one by writing each key into a name field.
 */
const kit = {
  sweatband: { bone: 'face', svg: shape(box(-70, -82, 140, 26, 10), colours.red) + stroke('M-62 -69H62', 6, '#FFFFFF') },
  whistle: { bone: 'torso', svg: stroke('M-26 -176L0 -112L26 -176', 5, '#FFFFFF') + thing('whistle', { size: 56, y: -100 }) },
};
const dumbbell =
  limb('M-50 0H50', '#C4CEE8', 14) + both(solid(box(30, -38, 28, 76, 9), '#55508F') + solid(box(56, -26, 16, 52, 6), '#55508F', '', 3));

export const lurking = rigOf(
  {
    ...he,
    face: 'evil',
    pose: {
      arms: [
        [6, 0],
        [6, 0],
      ],
      hands: ['fist', 'fist'],
    },
  },
  { names: { idle: 'idle' }, slots: kit, scale: 0.67 },
);
export const proud = rigOf(
  {
    ...he,
    face: 'crying',
    mouth: 'laugh',
    holds: { left: thing('trophy', { size: 150, y: -50 }) },
    pose: {
      arms: [{ to: 'aside', y: -20 }, { to: 'hip' }],
      hands: ['fist', 'fist'],
    },
  },
  { names: { idle: 'idle' }, slots: kit, scale: 0.7 },
);

const large: Person = { ...he, face: 'evil', pose: 'hips', scale: 1.5 };
/**
 * The same man taken apart, so that his left arm can be drawn alone. The body and the arm must
 * both come from the one description, or they would no longer fit at the shoulder.
 */
const giant = inParts(large);
export const looming = figure(large, {
  worn: Object.entries(kit).map(([name, worn]) => ({ name, ...worn })),
  // Leaves out armLeft1 and whatever else belongs to that arm and hand, because they are drawn
  // separately with the dumbbell; otherwise he would have two left arms.
  only: (slot) => !/^(arm|hand)Left/.test(slot),
});
/**
 * Where the arm joins the body, with y counted downwards. The arm's picture is shifted by minus
 * this point, so the joint lies on its 0, 0 and the scene can shake it there.
 */
export const shoulder = giant.at('armLeft1');
/** Around the shoulder. */
export const armWithDumbbell = put(giant.arm('Left', [-270, shoulder[1] - 150], { hand: 'fist', holds: bold(dumbbell, 1.7) }), {
  x: -shoulder[0],
  y: -shoulder[1],
});
