/** Everybody is drawn in one size, so that near and far shots share their pictures. */
import {
  between,
  type Movement,
  onceThrough,
  type Person,
  type Pose,
  poses,
  put,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
  unlined,
} from 'art';
import { acting, aotian, dashou, jingyan, openMouth, qingcheng, ruyan } from '../cast';
import { knitting, notebook } from '../cast/props';
import { book, brace, garland, iceBag, quiltColour, quiltDots, smallPhone } from './suite';

const her = qingcheng.heiress;
const him = aotian.abed;
const doorman = jingyan.doorman;

/**
 * Hangs the art from the right hand's bone but beneath the hand itself, so that the fingers close
 * over whatever is held.
 */
const inHand = (svg: string) => ({ bone: 'heldRight', svg: unlined(svg), under: 'handRight' });

// ---------------------------------------------------------------- Qingcheng

const papers = solid(
  'M-30 -112H48V4H-30Z',
  '#FFFFFF',
  thing('brokenHeart', { x: 9, y: -78, size: 46 }) + stroke('M-16 -42H34M-16 -26H20', 4, '#A9A3C2'),
  4,
);
const crushed = put(
  solid('M-30 -96L26 -104L12 -50L30 10H-26L-8 -44Z', '#33283A', stroke('M-14 -84L6 -62L-4 -44L12 -16', 5, '#8FE8FF'), 0),
  { scale: 1.2 },
);
const sparks =
  put(shape(star(7, 34, 0.4, 0.4), '#FFF06A', 4), { x: 44, y: -120 }) + put(shape(star(6, 22, 0.4), '#FFF06A', 4), { x: -30, y: -140 });
const demanding: Person = {
  ...her,
  face: 'suspicious',
  pose: { arms: [{ to: 'hip' }, { to: 'aside', x: -8, y: -56, elbow: 'low' }], hands: ['fist', 'fist'] },
};
/**
 * The slots are independent of one another, so the papers and the crushed thing would both be in
 * her hand if neither were withheld. The open mouth is made from the same person as the body, so a
 * change to demanding reaches both and they keep fitting.
 */
export const heiress = acting(
  demanding,
  {
    idle: 'idle',
    crushing: { move: between(0.16, { x: -2 }, { x: 2, stretch: 1.02 }), face: 'furious' },
    pleased: { move: 'idle', face: 'smug' },
  },
  { 'qcZui-1': openMouth(demanding), qcHand: inHand(papers), 'qcHand-1': inHand(crushed), qcHandDian: { bone: 'heldRight', svg: sparks } },
);
/**
 * To be withheld while she still holds the papers. The names must match the slot keys given to
 * heiress; qcHand is left out so that the papers stay in view.
 */
export const unarmed = ['qcZui-1', 'qcHand-1', 'qcHandDian'];

/**
 * Repeating this pose in neighbouring steps is what holds the leg in the air between them.
 */
const highKick: Pose = {
  legs: [
    [-6, 0],
    [104, -4],
  ],
  arms: [
    [70, 30],
    [-60, 30],
  ],
  body: -16,
};
/**
 * The satisfies check tests the step against the movement's type without widening it. Being at 0,
 * it has to come first in both kicks.
 */
const windUp = {
  at: 0,
  legs: [
    [0, 0],
    [-40, -60],
  ],
  body: 8,
} satisfies Movement['steps'][0];
/**
 * Both movements reach the kick at 0.12 and last 1.5. In animation the pose is held until 0.8
 * while the face turns to shocked, then the whole body tips by 22 and slides 170 along x. In
 * steady the same pose is repeated at the end, so she keeps her footing.
 */
export const kicker = acting(
  { ...her, view: 'side', face: 'angry' },
  {
    // Her heel slips on the polished floor.
    animation: onceThrough(
      1.5,
      windUp,
      { at: 0.12, ...highKick },
      { at: 0.8, face: 'shocked', ...highKick },
      { at: 1.5, face: 'shocked', ...highKick, whole: -22, x: 170 },
    ),
    steady: onceThrough(1.5, windUp, { at: 0.12, ...highKick }, { at: 1.5, ...highKick }),
  },
);

/**
 * Turned 0.8 where gallant is turned -0.8, so that the two face each other in the embrace.
 */
const swooning: Person = {
  ...her,
  face: 'love',
  extra: 'none',
  mouth: 'smile',
  turn: 0.8,
  pose: {
    arms: [[70, 20], { to: 'chest' }],
    legs: [
      [0, 0],
      [34, -30],
    ],
    hands: ['open', 'mitten'],
    head: 10,
  },
};
export const caught = acting(swooning, { animation: between(2, { sway: 0 }, { sway: 8, head: 14 }) }, { zui: openMouth(swooning) });

// ---------------------------------------------------------------- the staff

export const arriving = acting({ ...doorman, view: 'side' }, { animation: 'walk' });
const gallant: Person = {
  ...doorman,
  turn: -0.8,
  holds: unlined(put(notebook, { y: -60, scale: 1.1 })),
  pose: { arms: [[58, 24], { to: 'aside', y: -50, elbow: 'low' }], hands: ['open', 'fist'], body: -6 },
};
/**
 * The mouth slot is zui_1 here but zui in caught, so a without list has to use the name that
 * belongs to its rig.
 */
export const catcher = acting(gallant, { animation: 'idle' }, { zui_1: openMouth(gallant) });

/**
 * The bare steps at 0 and 0.12 keep the body at rest until the kicker's leg is up, so kick and
 * flight fit together when both start at once; change 0.12 in one and the other must follow. The
 * rise is quick at first, 170 by 0.4, then slow, with just 100 more by 1.5.
 */
const launched = (face: string): Movement =>
  onceThrough(
    1.5,
    { at: 0 },
    { at: 0.12 },
    { at: 0.4, face, ...poses.cheer, whole: 16, lift: 170 },
    { at: 1.5, ...poses.cheer, whole: 4, x: 40, lift: 270 },
  );
export const orderly = acting(
  {
    ...stranger('bribed orderly', { age: 'man' }),
    skin: 'fair',
    top: { kind: 'doctor' },
    hat: 'party',
    face: 'smug',
    pose: {
      arms: [
        [80, 6],
        [80, 6],
      ],
      hands: ['open', 'open'],
    },
  },
  { idle: 'idle', animation: launched('shocked') },
);
export const bodyguard = acting(
  {
    ...dashou,
    pose: {
      arms: [
        { to: 'belly', x: 56, y: 20 },
        { to: 'belly', x: 56, y: 20 },
      ],
      hands: ['fist', 'fist'],
    },
  },
  { idle: between(0.6, { sway: -5 }, { sway: 5 }) },
  { knitting: { bone: 'torso', svg: knitting(130), y: -80 } },
);

// ---------------------------------------------------------------- the invalid and his visitor

const onChest = (svg: string, y: number) => ({ bone: 'torso', svg: unlined(svg), y });
/**
 * What he wears hangs in slots on the torso or head, so it follows him through every movement. A
 * smaller y lies higher: the brace at -140 is above the book at -56. The scene withholds
 * lat-tang-shouji and lat-tang-zhuahen at first, which leaves the brace, the book and the ice bag.
 */
export const invalid = acting(
  {
    ...him,
    face: 'sick',
    extra: 'none',
    tint: 'none',
    turn: 0.2,
    pose: {
      sits: 'chair',
      arms: [
        { to: 'belly', x: 50, y: 10 },
        { to: 'belly', x: 50, y: 10 },
      ],
      hands: ['fist', 'fist'],
    },
  },
  {
    idle: 'idle',
    talk: 'talk',
    xiao: { move: between(0.5, { head: -2 }, { head: 2, stretch: 1.02 }), face: 'laughing' },
    yanjingzhuang: { move: between(0.9, { turn: -0.8 }, { turn: 0.8 }), face: 'scared' },
  },
  {
    brace: onChest(brace, -140),
    'lat-tang-zhuahen': onChest(garland, -132),
    'lat-tang-shouji': onChest(smallPhone, -52),
    'lat-tang-shu': onChest(book, -56),
    'lat-tang-tou-zc': { bone: 'head', svg: iceBag, x: 10, y: -282 },
  },
);
export const cured = acting({ ...him, face: 'scared', view: 'side', pose: { knees: [0.35, 0] } }, { animation: launched('sobbing') });
/**
 * Colour and crosses come from the bed's quilt, so that it is recognised as the same one. Four
 * rows of four, begun at y -70 and 52 apart, end at y 86.
 */
const wrap = solid(
  'M-104 -128Q0 -96 104 -128Q134 0 100 96Q0 120 -100 96Q-134 0 -104 -128Z',
  quiltColour,
  quiltDots(-90, -70, 4, 4) + stroke('M60 -116Q20 0 50 110', 5),
);
/**
 * Swings between a squash to 0.9 and a stretched leap of 110 that leans by 8, which together read
 * as hopping inside the quilt.
 */
export const hopping = acting(
  { ...him, face: 'scared', turn: 0.9, pose: 'secret' },
  { animation_1: between(0.45, { stretch: 0.9 }, { lift: 110, stretch: 1.06, whole: 8 }) },
  { quilt: onChest(wrap, 0), garland: onChest(garland, -122) },
);

export const stowaway = acting(
  { ...ruyan.friend, pose: 'kneel', face: 'suspicious' },
  { idle: 'idle', found: { move: 'shiver', face: 'shocked' } },
);
export const chasing = acting({ ...ruyan.friend, view: 'side', face: 'shocked' }, { animation: 'run' });
