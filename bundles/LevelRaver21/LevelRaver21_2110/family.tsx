/** The clock's keepers, now and in their best years, and their daughter. */

import {
  around,
  between,
  both,
  box,
  effect,
  fill,
  inside,
  limb,
  type Person,
  type Pose,
  person,
  piece,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { oval } from 'art/places/brush';
import { aqua, brass, tangerine } from './tower';

/**
 * The level sets this mood on the couple at either age, so all four of their rigs list it. The as
 * const keeps the two words as literal types instead of plain strings.
 */
const aghast = { move: 'idle', face: 'shocked' } as const;

// ---------------------------------------------------------------- he

const he: Person = {
  skin: 'tan',
  skull: 'square',
  nose: 'bulb',
  eyeShape: 'round',
  browShape: 'bushy',
  beard: 'handlebar',
  stature: 'short',
  turn: 0.3,
};
/**
 * Age, hair and marks are all that differ between this and the younger man. What they share is in
 * he, so a change there alters both, and the picture with wings too.
 */
const oldHe: Person = { ...he, age: 'grandpa', hair: 'horseshoe', hairColour: '#ECE8F0', marks: ['bags', 'forehead'] };
const youngHe: Person = { ...he, age: 'man', hair: 'quiff', hairColour: '#38262C' };
/**
 * Drawn far above 0 because it hangs on the head bone of the rig below. The cap goes on last and
 * covers the top of the bag.
 */
const icePack = solid('M-48 -176Q-60 -222 0 -224T48 -176Q0 -164 -48 -176Z', '#7CB8E8') + shape(box(-12, -240, 24, 18, 4), '#FFFFFF', 5);

export const illGrandpa = rigOf(
  {
    ...oldHe,
    build: 'slim',
    eyes: 'tired',
    brows: 'sad',
    mouth: 'wobble',
    tint: 'green',
    top: { kind: 'pyjamas', colour: '#A8B0CC' },
    shoes: 'bare',
    pose: { sits: 'ground', arms: [{ to: 'belly' }, { to: 'chest' }] },
  },
  {
    names: { idle: 'idle', talk: { move: 'talk', face: 'happy' }, aghast },
    slots: { icePack: { bone: 'head', svg: icePack } },
    scale: 0.76,
  },
);
/**
 * One end is drawn and both repeats it on the other side. The eight studs reach from 20 to 36 out
 * of the centre; the disc of radius 25 is laid over them, so 11 of each stick out.
 */
const dumbbell =
  limb('M-44 0H44', '#8C8CA4', 12) +
  both(put(around(8, shape(box(-7, -36, 14, 20, 2), brass, 4)) + shape(oval(0, 0, 25), brass, 5), { x: 52 }));
/**
 * Only the lifting hand depends on y, and a smaller y is higher; the other stays on the hip. One
 * function for every pose keeps him seated with his fists closed throughout.
 */
const lifting = (y: number): Pose => ({ sits: 'ground', arms: [{ to: 'hip' }, { to: 'aside', x: 26, y }], hands: ['fist', 'fist'] });
/**
 * The empty pose in idle changes nothing, so he moves between his own lifting(0) and lifting(-50).
 * The party swing from 30 to -20 is just as long but takes 0.8 seconds instead of 1.4, and his
 * head rocks with it.
 */
export const fitGrandpa = rigOf(
  {
    ...youngHe,
    build: 'strong',
    face: 'happy',
    top: { kind: 'striped', colour: '#FFFFFF', second: '#2C58B4' },
    bottom: { kind: 'trousers', colour: '#2C58B4' },
    holds: { right: dumbbell, over: 'arm' },
    pose: lifting(0),
  },
  {
    names: {
      idle: between(1.4, {}, lifting(-50)),
      talk: 'talk',
      aghast,
      party: between(0.8, { ...lifting(30), head: -6 }, { ...lifting(-20), head: 6 }, 'laughing'),
    },
    scale: 0.72,
  },
);

// ---------------------------------------------------------------- she

const she: Person = { skin: 'fair', skull: 'heart', nose: 'snub', eyeShape: 'oval', stature: 'short', turn: -0.3 };
const oldShe: Person = {
  ...she,
  age: 'grandma',
  hair: 'plait',
  hairColour: '#E0DCE8',
  marks: ['mole', 'crowsfeet', 'folds'],
  lips: 'none',
};
const youngShe: Person = { ...she, age: 'woman', hair: 'plait', hairColour: '#38262C', marks: ['mole', 'blush'], lips: '#E0384C' };

/**
 * The stick is a hook at the hand and then a straight line down to 92. It is held over the arm, in
 * the fist that the pose closes; another hand shape would let go of it.
 */
export const oldGranny = rigOf(
  {
    ...oldShe,
    face: 'neutral',
    eyes: 'sad',
    brows: 'sad',
    mouth: 'frown',
    top: { kind: 'cardigan', colour: '#9C7CA8', second: '#E0D4C0' },
    bottom: { kind: 'skirt', colour: '#585070' },
    holds: { left: limb('M-16 -6Q0 -26 2 0V92', '#C8985C', 12), over: 'arm' },
    pose: { arms: [[44, -10], { to: 'hip' }], hands: ['fist', 'fist'], body: -9, head: 4 },
  },
  { names: { idle: 'idle', talk: 'talk', aghast }, scale: 0.78 },
);
/**
 * Just the first party pose has a lift, so she hops by 14 and lands again as the raised arm comes
 * down. The other hand stays on her hip in both poses.
 */
export const youngGranny = rigOf(
  { ...youngShe, face: 'happy', top: { kind: 'dress', colour: '#F0405C' }, shoes: '#FFFFFF', pose: 'hips' },
  {
    names: {
      idle: 'idle',
      talk: 'talk',
      aghast,
      party: between(
        0.8,
        { arms: [{ to: 'hip' }, { to: 'high' }], hands: ['fist', 'open'], body: 5, lift: 14 },
        { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'open'], body: -2 },
        'laughing',
      ),
    },
    scale: 0.76,
  },
);

// ---------------------------------------------------------------- pictures

const daughterLooks: Person = {
  age: 'woman',
  skin: 'fair',
  skull: 'chubby',
  nose: 'bulb',
  hair: 'flick',
  lips: '#D8485C',
  eyeShape: 'lined',
  hairColour: '#7C4434',
  marks: ['mole', 'folds', 'hoops'],
  turn: 0,
};
/**
 * One outline serves as the cut for the picture, its ground and the frame, so the three fit at any
 * size. It is centred on 0, 0 and doesn't stand on it as the figures do.
 */
const pane = box(-54, -60, 108, 120, 4);
/**
 * The frame comes after the picture and covers the edge where it is cut off.
 */
const framed = (art: string, ground: string, wood: string) => inside(pane, fill(pane, ground), art) + limb(pane, wood, 12);
/**
 * Turn, crop, scale and y are set after who and win over what it holds. A caller can choose face,
 * hat and clothes, but of the placing only y.
 */
const portrait = (who: Person, y = 62) => person({ ...who, turn: 0, crop: 'bust', scale: 0.34, y });

/**
 * The brown veil at half strength lies over the portrait and dulls it, and the white crack over
 * both stays bright. The tilt is applied last and takes the frame along.
 */
export const fadedPhoto = put(
  framed(
    portrait({ ...daughterLooks, face: 'neutral' }) + fill(pane, '#C8B490', 0.5) + stroke('M54 -30L20 -10L28 14L4 60', 3, '#FFFFFF'),
    '#B8B0A0',
    '#74503C',
  ),
  { turn: 7 },
);
/**
 * Her marks are replaced and not added to, which drops the folds and hoops for the wedding day.
 * The bouquet is added outside framed, so it overlaps the frame instead of being cut off by it.
 */
export const weddingPhoto =
  framed(
    portrait({ ...daughterLooks, marks: ['mole', 'blush'], face: 'laughing', hat: 'veil', top: { kind: 'wedding' } }),
    '#FF9CB4',
    brass,
  ) + thing('bouquet', { size: 60, x: -46, y: 46 });
export const blankPhoto = put(framed(thing('web', { size: 104 }), '#E8E0D0', '#585060'), { turn: 18 });

/** In a frame with wings, and none the worse for it. */
const inHeaven = (who: Person) =>
  both(shape('M70 -10Q120 -70 140 -40Q136 -16 120 -12Q126 8 104 10Q100 30 70 26Z', '#FFFFFF', 5)) +
  put(framed(portrait({ ...who, face: 'cheeky' }), '#CCE8FF', '#FFFFFF'), { scale: 1.3 }) +
  limb('M-40 -108a40 11 0 1 0 80 0a40 11 0 1 0 -80 0', '#FFE04C', 9);
/**
 * The wings begin at x 70, which is where the enlarged pane ends: 54 * 1.3 = 70.2. Change one of
 * the two and the other has to follow.
 */
export const lateGrandpa = inHeaven(oldHe);
export const lateGranny = inHeaven(oldShe);

// ---------------------------------------------------------------- callers

export const postman = person({
  ...stranger('pension', { age: 'man' }),
  face: 'laughing',
  hat: 'cap',
  hatColour: '#2C9C58',
  top: { kind: 'courier', colour: '#2C9C58' },
  turn: -0.6,
  scale: 0.46,
});

const rider: Person = { ...daughterLooks, build: 'plump', top: { kind: 'courier', colour: tangerine }, crop: 'bust' };
/**
 * She has no aghast and no party, so she can't join the lists of figures that the level sets to
 * those moods.
 */
export const daughter = rigOf(
  { ...rider, face: 'laughing' },
  { names: { idle: 'idle', talk: { move: 'talk', face: 'shocked' } }, scale: 0.64 },
);
/**
 * The shell is centred at -116 with radius 74 and so reaches down to -42, which covers the top 16
 * of the collar that ends at -58. The visor is last, over shell and stripe.
 */
export const helmet = (
  <>
    {solid('M-66 0Q-66 -58 0 -58T66 0Z', tangerine)}
    {solid(oval(0, -116, 74), '#FFFFFF', fill(box(-14, -200, 28, 60, 0), tangerine))}
    {shape(box(-56, -146, 112, 66, 30), '#38305C') + stroke('M-34 -112l20 -20M-12 -112l10 -10', 6, aqua)}
  </>
);
/** A flying takeaway, with dinner on its bonnet. */
export const saucer = (
  <>
    {both(
      shape('M40 60Q34 100 62 138Q90 100 84 60Z', '#FFB43C', 4) +
        fill('M52 70Q52 96 62 112Q72 96 72 70Z', '#FFF6C4') +
        shape(box(36, 44, 52, 30, 8), '#8C8CA4', 5),
    )}
    {solid('M-112 0L-162 -62H-134L-84 0Z', tangerine)}
    {solid('M-150 -6H150Q176 6 150 26Q90 66 0 66T-150 26Q-176 6 -150 -6Z', '#FFFFFF', fill(box(-180, 14, 360, 18, 0), tangerine))}
    {[-90, -30, 30, 90].map((x) => shape(oval(x, 23, 8), '#FFE04C', 3))}
  </>
);
export const dinner = thing('stew', { size: 112, y: -42 });
/**
 * The knob spans -114 to -94 and so sinks 2 into the dome, whose top is at -96; that way no gap
 * shows between them. The rim lies on 0.
 */
export const dishCover =
  solid('M-66 0Q-66 -96 0 -96T66 0Z', '#D8DCEC', stroke('M-44 -40Q-38 -70 -12 -78', 7, '#FFFFFF')) + shape(oval(0, -104, 10), brass, 5);
export const steam = stroke('M-30 0q-16 -18 0 -36t0 -36M2 -6q-16 -18 0 -36t0 -36M34 0q-16 -18 0 -36t0 -36', 10, '#FFFFFFD0');
/**
 * The outline is a bubble whose tail points down to the left at -40, 48. The note is shrunk to
 * 0.36 to fit inside it.
 */
export const bill =
  shape('M-44 -34H44V26H-10L-40 48L-30 26H-44Z', '#FFFFFF', 5) + piece('bankNote', { colour: '#F4768C', scale: 0.36, y: 12 });
export const hearts = effect('hearts');
export const confetti = effect('confetti');
