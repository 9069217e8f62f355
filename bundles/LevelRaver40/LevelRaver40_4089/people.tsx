/** The couple, in parts, with all that the day leaves on them; their baby and their visitors. Everybody stands on 0, 0. */
import {
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inside,
  limb,
  type Person,
  person,
  puff,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { fryingPan, remote } from './things';

/**
 * Every rig in this file gets this same pair of names, so a figure can be asked for 'idle', as the
 * scene does, whichever person it shows.
 */
const speaks = { idle: 'idle', talk: 'talk' } as const;
/**
 * Shared by husband and wife. It sets no lips, so the scene adds lips: 'none' when it spreads this
 * into her head; a lips value put here would be overridden for her but not for him.
 */
export const tired: Person = { eyes: 'tired', brows: 'sad', mouth: 'wobble' };

// ---------------------------------------------------------------- the wife

const she = { who: 'dora' } as const;
/**
 * Body, arms and face marks are all cut from this one base person, and the scene passes it to Head
 * as well. That is why separately drawn parts line up when stacked on the same origin.
 */
export const wife = inParts(she);
/**
 * Has to go to both wife.body and herArms. Given to one alone, the arms would no longer match the
 * clothes.
 */
const suit: Person = {
  top: { kind: 'suit', colour: '#3F4A78', second: colours.red },
  bottom: { kind: 'skirt', colour: '#3F4A78' },
  shoes: colours.red,
};
export const plainFace: Person = { face: 'smug', lips: 'none' };
export const madeUp: Person = { face: 'neutral', eyeShape: 'sultry', brows: 'sad', lips: '#E0173F', marks: ['blush', 'hoops'] };

/**
 * Gives both arm poses for one dress, each pose as one string with left and right joined. The
 * hands mirror each other in x, and a more negative y is higher: -222 for akimbo, -392 for
 * desperate.
 */
const herArms = (dress: Person) => ({
  akimbo: wife.arm('Left', [-72, -222], { hand: 'fist' }, dress) + wife.arm('Right', [72, -222], { hand: 'fist' }, dress),
  desperate: wife.arm('Left', [-112, -392], { hand: 'open' }, dress) + wife.arm('Right', [112, -392], { hand: 'open' }, dress),
});
/**
 * The empty dress overrides nothing, so these arms keep the clothes of the base person, just as
 * wife.body() does without an argument.
 */
export const atEase = { body: wife.body(), ...herArms({}) };
export const inSuit = { body: wife.body(suit), ...herArms(suit) };

export const rings = wife.on('face', both(stroke('M18 22Q40 42 64 18', 13, '#8E6FB0')));
/**
 * Just the sign of side counts. The drop is drawn at positive x, so tear(1) leaves it there and
 * tear(-1) flips it to the other cheek.
 */
export const tear = (side: number) =>
  wife.on('face', put(shape('M52 14C60 40 74 50 70 96Q56 112 42 96C46 52 36 40 30 18Z', '#9BE0FF', 4), { flip: side < 0 }));
export const ringing = thing('alarmClock', { size: 92, y: -36 }) + both(stroke('M54 -72l14 -10M58 -48l18 -2', 6));
/**
 * Painted back to front: straps, screen, letters, keyboard, then the red badge with its mark. The
 * middle letter sits lower than its neighbours: for x -32, 0 and 30 the y is -214, -208 and -214,
 * with turns of -16, 0 and 15.
 */
export const laptopTray = (
  <>
    {both(limb('M30 -316L78 -196', colours.orange, 9))}
    {solid(box(-74, -262, 148, 92, 10), '#59627F', shape(box(-62, -251, 124, 70, 4), '#DDF2FF', 3), 3)}
    {[-32, 0, 30].map((x, i) => thing('letter', { size: 46, x, y: -214 + (i % 2) * 6, turn: x / 2 }))}
    {solid('M-76 -172H76L98 -146H-98Z', '#C5CBE0', stroke('M-66 -160H66', 6, '#8A93B5'), 3)}
    {shape('M70 -284a20 20 0 1 0 1 0Z', colours.red, 4) + stroke('M70 -275v12M70 -254v1', 5, '#FFF')}
  </>
);

// ---------------------------------------------------------------- the husband

const he = { who: 'dante' } as const;
const apron = (colour: string): Omit<Person, 'pose'> => ({
  top: { kind: 'apron', colour, second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#33385C' },
});
export const husband = inParts({ ...he, ...apron('#5CBFA8') });
/**
 * A puff two thirds as high as it is wide: size 40 gives a height of 26.4.
 */
const foam = (x: number, y: number, size: number) => shape(puff(x, y, size, size * 0.66, 8), '#FFFFFF', 4);

export const dry = husband.body();
/**
 * The bottom comes after the spread, so it replaces the dark trousers that apron() supplies. The
 * foam is added last and covers the feet.
 */
export const washed =
  husband.body({ ...apron('#FF8FB1'), bottom: { kind: 'trousers', colour: '#E86A9A' } }) + foam(-40, -12, 40) + foam(52, -8, 30);
export const leftArm = husband.arm('Left', [-104, -206], { hand: 'fist' });
export const rightArm = husband.arm('Right', [104, -206], { hand: 'fist' });
/**
 * The foam sits on the very point the hand reaches for, -104, -206. Move the arm's target and this
 * has to move too; the same holds on the right.
 */
export const soapyLeft = leftArm + foam(-104, -206, 24);
export const soapyRight =
  rightArm +
  foam(104, -206, 24) +
  solid('M72 -336H98V-290Q96 -270 64 -268Q52 -280 72 -294Z', colours.red, stroke('M72 -324H98', 6, '#FFF'), 3);
/**
 * These hands come closer in than the plain arms, 76 from the middle instead of 104, with bent
 * elbows. The scene paints them after the long bill, so they lie above it.
 */
export const billLeft = husband.arm('Left', [-76, -222], { hand: 'fist', slack: 1.6, elbow: 'out' });
export const billRight = husband.arm('Right', [76, -222], { hand: 'fist', slack: 1.6, elbow: 'out' });

/**
 * The thread hangs from -170 to -92 and meets the spider, whose top edge is at -78 - 13 = -91. The
 * legs are made for side -1 and 1, and need join(''), since adding a bare array to a string would
 * put a comma into the markup.
 */
export const cobweb = husband.on(
  'head',
  put(stroke('M0 0L70 10M0 0L56 52M0 0L8 72M26 4Q18 12 21 20Q10 18 3 27M52 8Q38 22 42 39Q20 36 6 54', 4, '#F4F0FF'), { x: 6, y: -216 }) +
    stroke('M96 -170V-92', 3, '#F4F0FF') +
    [-1, 1].map((side) => stroke(`M96 -80l${side * 22} -10M96 -78h${side * 24}M96 -76l${side * 20} 12`, 4)).join('') +
    dot(96, -78, 13) +
    dot(91, -80, 4, '#FFF') +
    dot(101, -80, 4, '#FFF'),
);
/**
 * Half transparent and without outlines, so whichever face is showing beneath can still be read.
 */
export const soot = husband.on(
  'face',
  unlined(fill(puff(-56, 30, 22, 14, 7), '#4A3A50', 0.5) + fill(puff(20, -66, 30, 12, 7), '#4A3A50', 0.5)),
);
export const scribbles = husband.on(
  'face',
  stroke('M58 34a4 4 0 1 1 6 -4a10 10 0 1 1 -12 -8a17 17 0 1 1 -8 24', 5, colours.blue) + dot(0, 18, 13, colours.red),
);
/**
 * The size, place and turn are repeated in the bow slot of gratefulHusband. Change both together,
 * or the bow shifts between the day and the ending.
 */
export const bow = husband.on('head', thing('ribbon', { size: 76, x: -34, y: -214, turn: -16 }));
export const foamBeard = husband.on('face', foam(-26, 100, 34) + foam(30, 104, 30) + foam(0, 124, 22));

// ---------------------------------------------------------------- the baby

const baby: Person = { who: 'pip', scale: 0.62 };
/**
 * The scale after the spread wins: 0.8 here, against the 0.62 that the artist and the rider keep.
 */
export const howlingBaby = person({
  ...baby,
  scale: 0.8,
  face: 'sobbing',
  pose: { sits: 'ground', arms: [{ to: 'high' }, { to: 'high' }] },
});
export const plottingBaby = person({ ...baby, scale: 0.8, face: 'evil', mouth: 'smirk', pose: 'ground', turn: 0.6 });
export const artist = person({
  ...baby,
  face: 'cheeky',
  holds: thing('crayon', { size: 90, y: -20 }),
  pose: { arms: [[30, 0], { to: 'aside' }], hands: ['mitten', 'fist'] },
});
/**
 * Carries its own offset, because it is shown at the husband's origin: -112, -316 lifts it to his
 * shoulder.
 */
export const rider = person({
  ...baby,
  face: 'laughing',
  x: -112,
  y: -316,
  pose: { sits: 'ground', arms: [{ to: 'aside' }, [40, 0]], body: -8 },
});
/**
 * The rider's reaching arm, as a picture of its own. The scene paints the rider before his heads
 * and this after them, so the baby sits behind the head while the hand lies over it.
 */
export const tugging = limb('M-96 -366L-70 -404', '#FFE9A0', 17) + solid('M-70 -422a13 13 0 1 0 1 0Z', '#F0B88E', '', 2);
export const sweetBaby = person({
  ...baby,
  scale: 0.8,
  face: 'laughing',
  pose: { sits: 'ground', arms: [{ to: 'aside' }, { to: 'aside' }] },
});

// ---------------------------------------------------------------- visitors

export const boss = rigOf(
  {
    who: 'arthur',
    face: 'evil',
    pose: 'hips',
  },
  { names: speaks, scale: 0.8 },
);
export const mum = rigOf(
  {
    who: 'nora',
    face: 'suspicious',
    turn: -0.6,
    pose: { arms: [{ to: 'high' }, { to: 'belly' }], hands: ['fist', 'fist'] },
    holds: { left: thing('magnifier', { size: 110, y: -40, turn: 45 }) },
  },
  { names: speaks, scale: 0.7 },
);

// ---------------------------------------------------------------- before and after

const officeWear: Person = { top: { kind: 'suit', colour: '#3F4A78' }, bottom: { kind: 'trousers', colour: '#3F4A78' } };
/**
 * The spread is shallow, so this bottom replaces the whole one from apron(), colour included. Just
 * the apron top is kept from it.
 */
export const crossWife = rigOf(
  {
    ...she,
    ...apron('#5CBFA8'),
    face: 'angry',
    extra: 'vein',
    bottom: { kind: 'trousers' },
    pose: {
      arms: [{ to: 'hip' }, { to: 'aside', x: 14, y: -10 }],
      hands: ['fist', 'fist'],
    },
    holds: put(fryingPan, { turn: 10, scale: 0.85 }),
    turn: 0.7,
  },
  { names: speaks, scale: 1.25 },
);
export const lazyHusband = rigOf(
  {
    ...he,
    ...officeWear,
    face: 'smug',
    turn: -0.5,
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'knee', x: 16, y: -16 },
      ],
      hands: ['mitten', 'fist'],
      body: 5,
    },
    holds: { right: put(remote, { turn: 14 }), over: 'arm' },
  },
  { names: speaks, scale: 1.15 },
);
export const gratefulWife = rigOf(
  {
    ...she,
    face: 'love',
    turn: 0.7,
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 70 }], hands: ['fist', 'open'] },
    holds: { right: thing('cake', { size: 120, y: -50, x: 10 }), over: 'arm' },
    hat: 'crown',
  },
  { names: speaks, scale: 1.15 },
);
/**
 * Bow and medal are slots tied to bones, so they go along with his head and torso when the rig
 * moves.
 */
export const gratefulHusband = rigOf(
  {
    ...he,
    ...officeWear,
    face: 'laughing',
    turn: -0.6,
    pose: { arms: [{ to: 'chest', x: 60 }, { to: 'chest' }], hands: ['fist', 'mitten'] },
    holds: { left: thing('bouquet', { size: 170, y: -50, x: -20, turn: -10 }) },
  },
  {
    names: speaks,
    slots: {
      bow: { bone: 'head', svg: thing('ribbon', { size: 76, x: -34, y: -214, turn: -16 }) },
      medal: { bone: 'torso', svg: thing('goldMedal', { size: 70, x: 30, y: -60 }) },
    },
    scale: 1.1,
  },
);
export const leavingWife = rigOf(
  {
    ...she,
    face: 'furious',
    turn: 0.5,
    pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] },
    holds: thing('saw', { size: 160, y: -50, x: 20, turn: -90 }),
  },
  { names: speaks, scale: 1.05 },
);
/**
 * A still picture, not a rig: the scene gives it its slight movement with breathes, and no
 * animation can be asked of it.
 */
export const leftHusband = person({ ...he, ...officeWear, face: 'sobbing', pose: 'shock', turn: -0.4 });
/**
 * The bride is clipped to a box 2 units inside the blue backing, so her veil can't spill over the
 * frame. The groom is added afterwards, unclipped, and overlaps her where they meet.
 */
export const weddingPhoto =
  solid(box(-104, -72, 208, 144, 8), '#FFF3DC') +
  shape(box(-90, -58, 180, 116, 3), '#BDE6FF', 4) +
  inside(box(-88, -56, 176, 112, 3), person({ ...she, hat: 'veil', face: 'laughing', crop: 'head', scale: 0.42, x: -38, y: 4 })) +
  person({ ...he, face: 'laughing', crop: 'head', scale: 0.42, x: 40, y: 4 });
export const hearts = effect('hearts');
