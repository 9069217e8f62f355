/** She who needs nothing, and what becomes of her broom. */
import { between, box, limb, type Person, type Pose, piece, put, rigOf, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';

/**
 * Base for both of her figures: `proud` and `rich` spread it first, so their own keys win and a
 * change here reaches both. Arrays are replaced, not merged, which is why `rich` repeats the
 * freckles when it adds drops.
 */
const she: Person = {
  age: 'woman',
  build: 'slim',
  stature: 'middle',
  skin: 'fair',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'lined',
  browShape: 'straight',
  hairColour: '#3A2C4A',
  marks: ['freckles'],
  turn: 0,
};

/**
 * Spread into both ends of the `thrilled` animation of `proud`, so the hands stay put while only
 * the face and the stretch differ.
 */
const handsToCheeks: Pose = {
  arms: [
    { to: 'cheek', x: 20, y: -22 },
    { to: 'cheek', x: 20, y: -22 },
  ],
  hands: ['open', 'open'],
};
/** One hand says no, the other is held out. */
const noButYes = (x: number): Pose => ({ arms: [[26, 62], { to: 'aside', x, y: -20 }], hands: ['open', 'open'], head: 6 });

/**
 * Worn as a shawl: the upper edge dips between the shoulders, thin strokes stand for print and the
 * single thicker one for a headline. It is drawn in torso coordinates, so the slot gives it no
 * offset.
 */
const newspaper = solid(
  'M-30 -150Q0 -132 30 -150L70 -116L48 -88L30 -98L0 -62L-28 -96L-50 -86L-70 -116Z',
  '#F1ECDD',
  stroke('M-46 -116H-12M-34 -106H-12M10 -106H40M-12 -94H16M-8 -84H8', 4, '#8A8494') + stroke('M10 -120H44', 8, '#55506A'),
  5,
);
/**
 * The stitches have to straddle the edge of the cloth: the left ones run from x -19 to -10 across
 * the edge at -15, the right one from 11 to 20 across the edge at 15.
 */
const patch = (colour: string) => shape(box(-15, -14, 30, 28, 3), colour, 4) + stroke('M-19 -5h9M-19 5h9M11 0h9', 3);

/**
 * In `refuse` only the held-out hand travels, from x -14 to 8, while the other arm and the head
 * keep their place. The keys under `names` are what the scene asks for.
 */
export const proud = rigOf(
  {
    ...she,
    hair: 'braids',
    face: 'happy',
    brows: 'sad',
    mouth: 'chatter',
    lips: 'none',
    tint: 'blue',
    top: { kind: 'cardigan', colour: '#5F7FC0', second: '#D9CDB4' },
    bottom: { kind: 'skirt', colour: '#8A5A78' },
    stockings: { kind: 'stripes', colour: '#E8A04A' },
    shoes: 'bare',
    pose: {
      arms: [[22, 58], { to: 'elbow', x: 12, slack: 1.36 }],
      hands: ['thumb', 'mitten'],
      legs: [
        [-5, 14],
        [-5, 14],
      ],
    },
  },
  {
    names: {
      idle: 'idle',
      refuse: between(0.6, { ...noButYes(-14), face: 'smug', eyes: 'closed', mouth: 'talk' }, { ...noButYes(8), mouth: 'small' }),
      thrilled: between(0.5, { ...handsToCheeks, face: 'love' }, { ...handsToCheeks, stretch: 1.04 }),
    },
    slots: {
      shawl: { bone: 'torso', svg: newspaper, under: 'forearms' },
      patch: { bone: 'hips', svg: put(patch('#F0CB62'), { turn: 12 }), x: 24, y: 34 },
      leaf: { bone: 'head', svg: thing('mapleLeaf', { size: 70, turn: -30 }), x: -54, y: -190 },
    },
    scale: 1.04,
  },
);

/**
 * Each note is laid flat and moved off the origin first, then turned, so the four spread like a
 * fan at -8, 12, 32 and 52 degrees.
 */
const fanOfNotes = times(4, (i) => put(piece('bankNote', { scale: 0.5, turn: -90, x: 22, y: -36 }), { turn: i * 20 - 8 }));
/**
 * The hand moves half as far as `y` does: -26 puts it at -45, and 0 puts it at -32.
 */
const fanning = (y: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'belly', x: 26, y: y / 2 - 32 }], hands: ['fist', 'fist'] });

/**
 * The steps of `idle` end in the pose they began with, so a repeat shows no jump. The end picture
 * in the scene plays `thrilled` by name, so that key has to stay.
 */
export const rich = rigOf(
  {
    ...she,
    hair: 'wavy',
    face: 'smug',
    lips: '#D02F55',
    marks: ['freckles', 'drops'],
    top: { kind: 'wedding', colour: '#2FC79C' },
    holds: fanOfNotes,
    pose: fanning(-26),
  },
  {
    names: {
      idle: {
        duration: 2.4,
        steps: [
          { at: 0, ...fanning(-26) },
          { at: 1, ...fanning(-8), head: -3, eyes: 'closed' },
          { at: 1.3, ...fanning(-14), eyes: '' },
          { at: 2.4, ...fanning(-26) },
        ],
      },
      thrilled: between(0.5, { ...fanning(-26), face: 'laughing', head: -5 }, { ...fanning(0), head: 4, lift: 14 }),
    },
    slots: {
      necklace: {
        bone: 'torso',
        svg: limb('M-24 -140Q0 -108 24 -140', '#FFFFFF', 11) + thing('gem', { size: 44, y: -104 }),
        under: 'forearms',
      },
      tiara: { bone: 'head', svg: thing('crown', { size: 96, turn: 10 }), x: 16, y: -216 },
    },
    scale: 1.04,
  },
);

/** He has kept the broom's head of hair. */
const bristles =
  solid(
    'M-62 6L-34 -40L-78 -140Q0 -166 78 -140L34 -40L62 6Q0 -14 -62 6Z',
    '#F0CB62',
    stroke(
      times(7, (i) => `M${i * 9 - 27} -40L${i * 20 - 60} -160`),
      5,
      '#B98A38',
    ),
  ) + limb('M-34 -38H34', '#D8385A', 18);
/**
 * The head is bald so that the `bristles` slot can take the place of hair. Their yellow, brown and
 * red are the same values as in `things.broom`; recolour both together or the likeness is lost.
 */
export const butler = rigOf(
  {
    age: 'man',
    build: 'slim',
    stature: 'tall',
    skin: 'tan',
    skull: 'long',
    nose: 'pointy',
    eyeShape: 'hooded',
    hair: 'bald',
    hairColour: '#E0B448',
    beard: 'walrus',
    face: 'smug',
    turn: -0.6,
    top: { kind: 'suit', colour: '#33304A', second: '#D8385A' },
    bottom: { kind: 'trousers', colour: '#33304A' },
    holds: thing('featherDuster', { size: 150, y: -30 }),
    pose: { arms: [{ to: 'belly' }, { to: 'chest', x: 16, y: -20 }] },
  },
  { names: { idle: 'idle' }, slots: { bristles: { bone: 'head', svg: bristles, y: -150 } }, scale: 0.68 },
);
