/** The challengers. They are drawn looking to the right, and each has one thing that she is proud of. */
import {
  animal,
  between,
  bold,
  box,
  dot,
  figure,
  fill,
  limb,
  type Movement,
  type Person,
  type Pose,
  person,
  puff,
  put,
  type RigOptions,
  shape,
  solid,
  star,
  stranger,
  stroke,
  unlined,
} from 'art';
import { oval, times } from 'art/places/brush';
import type { Extra } from 'art/rig/tailor';
import { ruyan } from '../cast';
import { longDress, tiers } from '../cast/tailoring';
import { lean } from './lean';

/**
 * Exported so that the glass, the splash, the puddle and the stains all keep one colour.
 */
export const vinegar = '#9C5A1E';
const gold = '#FFC93C';

// ---------------------------------------------------------------- their pride, each around its middle

const plume = (turn: number, colour: string) =>
  put(solid('M0 0C-46 -40 -40 -110 10 -132C44 -96 36 -36 0 0Z', colour, stroke('M0 0Q-8 -60 8 -116', 4, '#FFFFFF'), 6), {
    x: -40,
    y: -16,
    turn,
  });
/**
 * The plumes come first, so that brim and crown hide their roots. All three grow from the same
 * point and differ only in their turn, from -56 to 14 degrees.
 */
const hat =
  plume(-56, '#FFD34E') +
  plume(-22, '#6FD9C0') +
  plume(14, '#FF8FB1') +
  solid('M-168 22Q-90 -22 0 -16Q100 -22 168 4Q130 46 0 40Q-110 60 -168 22Z', '#E0489A') +
  solid('M-74 6Q-80 -66 0 -66Q80 -66 74 2Q0 26 -74 6Z', '#E0489A', stroke('M-80 -8Q0 12 80 -12', 18, gold));

/**
 * Drawn around 0, 0, so that turn spins the ant on the spot and x and y alone decide where it
 * sits.
 */
const ant = (x: number, y: number, turn: number) =>
  put(dot(-10, 0, 6) + dot(0, 0, 4) + dot(9, 0, 5) + stroke('M-5 -9L5 9M5 -9L-5 9M0 -9V9M12 -3l6 -6', 2.5), { x, y, turn });
const lump = (x: number, y: number, scale: number) =>
  bold(solid('M-22 -16L0 -26L24 -14V14L0 26L-22 14Z', '#F2FBFF', stroke('M-22 -16L0 -4L24 -14M0 -4V26', 3, '#8FC4E0'), 4), { x, y, scale });
/**
 * The ants come last to lie on top of the sugar. Their places follow from the lumps: the middle
 * one is at y 24 with scale 1.45 and ends near 24 + 26 * 1.45 = 62, so the ant at 74 hangs just
 * beneath it. Moving a lump means moving its ant.
 */
const necklace =
  limb('M-44 -40Q0 60 44 -40', gold, 11) +
  lump(-42, -12, 0.8) +
  lump(42, -12, 0.8) +
  lump(0, 24, 1.45) +
  ant(-10, 30, -40) +
  ant(44, -10, 70) +
  ant(16, 74, -70);

/**
 * It looks sad with its owner and laughs among the trophies.
 */
const lapdog = (face: 'sad' | 'laugh') => animal('pug', { pose: 'sit', face, scale: 0.8, y: 70 });
const lead = stroke('M-6 14C-30 120 -120 130 -150 40', 9, '#E8384F');

/**
 * The pane is joined to a string with a plus sign, which relies on JSX here giving markup text.
 * Its radius of 29 is less than the rim's 31, so the rim covers the edge.
 */
const lens = (x: number) => <circle cx={x} r={29} fill="#DFF4FF" fill-opacity={0.3} stroke="none" /> + limb(oval(x, 0, 31), gold, 11);
/**
 * The handle starts at x 70, where the right lens ends (38 + 31 = 69), and is painted first so
 * that the rim closes over the joint.
 */
const lorgnette = limb('M70 6L84 130', gold, 12) + lens(-38) + lens(38);

/**
 * The stand ends at y 190 and the streamer's slot lifts the whole by 186, so the foot of the stand
 * comes out in her hand.
 */
const ringLight =
  limb('M0 40V190', '#4A4468', 14) +
  limb(oval(0, 0, 56), '#FFFBE0', 20) +
  solid(box(-23, -40, 46, 80, 9), '#FF8FB1', dot(-9, -26, 7) + dot(9, 4, 8, '#E8384F'), 4);

/**
 * The order is the stacking order. The puffs climb from both ends, left and right in turn, and the
 * last one at the throat covers the join.
 */
const boa = [
  [-74, 110],
  [76, 96],
  [-70, 64],
  [72, 50],
  [-66, 18],
  [66, 6],
  [-44, -14],
  [44, -18],
  [0, -2],
]
  .map(([x, y]) => solid(puff(x, y, 26, 26, 8), '#FF9F3F', '', 5))
  .join('');

/** As they end up on Dashou, from his feet. */
export const trophies = [
  { art: bold(hat, { scale: 0.6, turn: -8 }), at: [0, 338] },
  { art: bold(necklace, 0.7), at: [0, 196] },
  { art: bold(lapdog('laugh'), 0.62), at: [-4, 414] },
  { art: bold(lorgnette, 0.52), at: [4, 274] },
  { art: bold(ringLight, { scale: 0.56, turn: 10 }), at: [66, 384] },
  { art: bold(boa, 0.72), at: [0, 208] },
] as const;

// ---------------------------------------------------------------- how they carry themselves

const airs: Pose = { arms: [{ to: 'hip' }, { to: 'chest', x: 74, y: 6, elbow: 'low' }], hands: ['fist', 'point'], turn: 0.7, head: -5 };
/**
 * Both arms receive the very same object, so it must not be changed in place afterwards.
 */
const pair = (arm: NonNullable<Pose['arms']>[0]): Pose['arms'] => [arm, arm];
const flung: Pose = { arms: pair([74, 40]), hands: ['open', 'open'] };
/**
 * In tui this stands at 0.15 and again at 0.45, which holds the push for 0.3 seconds before she
 * returns. The x of 90 carries the whole figure forward, not just the hands.
 */
const shoving: Pose = {
  arms: [
    [-80, -6],
    [84, 6],
  ],
  hands: ['open', 'open'],
  body: 14,
  x: 90,
};
const sobbing: Pose = { arms: pair({ to: 'cheek', x: 26, y: -30, slack: 1.3 }), hands: ['fist', 'fist'] };
/**
 * One full rock from side to side, with a hop at each quarter. For a duration of 0.6 the steps
 * fall at 0, 0.15, 0.3, 0.45 and 0.6, and the last repeats the first so that the loop has no jump.
 * The pose is spread before the sway values, so it can add arms and hands but cannot override the
 * rocking.
 */
const swaying = (duration: number, face?: string, pose: Pose = {}): Movement => ({
  duration,
  steps: [
    { at: 0, face, ...pose, whole: -2, body: 3, knees: [0.2, 0] },
    { at: duration / 4, ...pose, lift: 10 },
    { at: duration / 2, ...pose, whole: 2, body: -3, knees: [0, 0.2] },
    { at: duration * 0.75, ...pose, lift: 10 },
    { at: duration, ...pose, whole: -2, body: 3, knees: [0.2, 0] },
  ],
});

/**
 * The satisfies check leaves the exact keys known to the compiler, which the removal of aida for
 * the rival makes use of. Movements marked once play through a single time; aida ends on the flung
 * pose, while tui finishes with a bare step.
 */
const names = {
  idle: 'idle',
  talk: { duration: 0.4, steps: [{ at: 0, mouth: 'laugh' }, { at: 0.2, mouth: '', head: 4, sway: 6 }, { at: 0.4 }] },
  zou2: swaying(0.6),
  zou: swaying(0.4, 'sobbing', sobbing),
  stung: {
    duration: 2,
    steps: [{ at: 0 }, { at: 0.15, face: 'shocked', body: -5 }, { at: 1.9, body: -8, stretch: 1.03 }, { at: 2, body: -5 }],
  },
  gloats: between(0.4, { head: -6 }, { head: -10, stretch: 1.03 }, 'laughing'),
  aida: {
    duration: 0.8,
    once: true,
    steps: [
      { at: 0, face: 'shocked' },
      { at: 0.1 },
      { at: 0.2, face: 'dizzy', ...flung, whole: -9, head: -24, lift: 20 },
      { at: 0.5, ...flung, whole: 3, head: 14 },
      { at: 0.8, ...flung, head: -8 },
    ],
  },
  tui: {
    duration: 0.7,
    once: true,
    steps: [{ at: 0, body: -8 }, { at: 0.15, ...shoving }, { at: 0.45, ...shoving }, { at: 0.7 }],
  },
} satisfies RigOptions['names'];

/**
 * Layered under the mouth, so that the mouth still shows through a white face.
 */
const flour: Extra = { bone: 'face', under: 'mouth', svg: unlined(fill(puff(0, 14, 70, 58, 11), '#FFFDF6', 0.92)) };

/**
 * The looks are spread last and win over the shared defaults, which is how the dowager becomes a
 * tall grandma with a suspicious face. A pose given there replaces airs entirely, so those entries
 * spread airs again themselves.
 */
const lady = (seed: string, looks: Person, pride: Extra): { who: Person; pride: Extra } => ({
  who: stranger(seed, { age: 'woman', stature: 'middle', face: 'smug', pose: airs, glasses: undefined, hat: undefined, ...looks }),
  pride,
});
const gown = (colour: string, trim: string, flare: number) => longDress(colour, trim, flare, tiers(trim));

/**
 * The order matters well beyond this list. The trophies follow it one for one, the scene numbers
 * the figures from it, and lurkers and shriek pick heads by index. A lady moved or inserted here
 * needs the same change in all of them.
 */
const society = [
  lady(
    'plumes',
    { top: gown('#E0489A', gold, 60), hair: 'ringlets', hairColour: '#E9B04A', skin: 'light', nose: 'pointy' },
    { bone: 'head', y: -196, svg: unlined(hat) },
  ),
  lady(
    'carats',
    { top: gown('#2B6FD6', '#BFE3F0', 34), hair: 'beehive', hairColour: '#B5432E', skin: 'fair', build: 'plump' },
    { bone: 'torso', y: -100, svg: unlined(necklace) },
  ),
  lady(
    'lapdog',
    {
      top: gown('#F5C93C', '#FFF6E4', 76),
      hair: 'perm',
      hairColour: '#4A2F2A',
      skin: 'brown',
      pose: { ...airs, arms: [{ to: 'hip' }, { to: 'belly', x: 50, y: -20 }], hands: ['fist', 'mitten'] },
    },
    { bone: 'torso', x: 70, y: -70, under: 'forearms', svg: unlined(lead + lapdog('sad')) },
  ),
  lady(
    'dowager',
    {
      age: 'grandma',
      stature: 'tall',
      top: gown('#6E3FA8', '#D9C8F5', 50),
      hair: 'chignon',
      hairColour: '#E4E0F0',
      skin: 'light',
      face: 'suspicious',
      marks: ['pearls', 'folds', 'crowsfeet'],
      pose: { ...airs, arms: [{ to: 'hip' }, { to: 'chin', x: 56, y: -56, elbow: 'low' }], hands: ['fist', 'fist'] },
    },
    { bone: 'face', under: 'forearms', svg: unlined(lorgnette) },
  ),
  lady(
    'streamer',
    {
      top: gown('#4FD0B8', '#FF8FB1', 20),
      hair: 'pigtails',
      hairColour: '#FF8FB1',
      skin: 'tan',
      build: 'slim',
      stature: 'tall',
      pose: {
        ...airs,
        arms: [
          { to: 'aside', x: -8, y: -44 },
          { to: 'chest', x: 74, y: 6, elbow: 'low' },
        ],
      },
    },
    { bone: 'heldLeft', y: -186, under: 'forearms', svg: unlined(ringLight) },
  ),
  lady(
    'diva',
    { top: gown('#33283A', '#FF9F3F', 30), hair: 'bob', hairColour: '#20182A', skin: 'olive', build: 'big', stature: 'tall' },
    { bone: 'torso', y: -142, svg: unlined(boa) },
  ),
];

const scale = 1.1;
/**
 * Each pride goes into a slot of the same name, so the scene can hide or show it without knowing
 * whose it is. With lean the figures are built at 1.1 / 1.25 = 0.88.
 */
export const ladies = society.map(({ who, pride }) => lean(who, { names, slots: { flour, pride }, scale }));

// ---------------------------------------------------------------- Ruyan

const soaked = (art: string) => unlined(<g opacity={0.8}>{art}</g>);
/**
 * The opacity sits on the group, so overlapping parts do not darken each other.
 */
const stain = soaked(
  fill(
    'M-30 -140Q0 -156 30 -138L34 -70Q52 -40 40 0Q66 30 52 60V104a8 8 0 0 1 -16 0V70Q24 56 18 80V140a9 9 0 0 1 -18 0V86Q-12 66 -22 84V110a8 8 0 0 1 -16 0V56Q-62 30 -38 -4Q-48 -50 -32 -74Z',
    vinegar,
  ) +
    dot(-56, 110, 9, vinegar) +
    dot(62, 146, 8, vinegar) +
    dot(-28, 150, 6, vinegar),
);
const drippingHair = unlined(
  shape(
    'M-82 -176Q-60 -236 0 -232Q64 -236 84 -176Q88 -140 74 -138Q62 -140 62 -164Q50 -176 40 -160V-142a11 11 0 0 1 -22 0V-164Q0 -180 -18 -162a12 12 0 0 1 -24 0Q-54 -176 -62 -156V-124a11 11 0 0 1 -22 0Z',
    vinegar,
    5,
  ) + stroke('M-50 -200q16 -18 40 -18', 7, '#E8AE5E'),
);
const inWhite: Person = { ...ruyan.gala, pose: { ...airs, hands: ['fist', 'open'] } };
/**
 * The scene leaves out these two slots by the same strings at the start, so a renamed key must be
 * renamed there too. The stain is under the skull to keep her head in front of it.
 */
const drenched = { '7/ku': { bone: 'head', svg: drippingHair }, '7/jiu': { bone: 'torso', svg: stain, under: 'skull' } };
/**
 * Takes aida out by destructuring: what remains in unslapped is every other movement.
 */
const { aida: _, ...unslapped } = names;
/**
 * The slower zou2 has to follow the spread to replace the shared one: 1.1 seconds for a sway
 * against 0.6.
 */
export const rival = lean(inWhite, { names: { ...unslapped, zou2: swaying(1.1) }, slots: drenched, scale: 1.04 });
/**
 * A still drawing has no slots to switch, so the entries of drenched become things worn, each key
 * turning into its name. Both stains are therefore part of the picture from the start.
 */
export const sobbingRival = figure(
  { ...inWhite, pose: sobbing, face: 'sobbing', scale: 0.74 },
  { worn: Object.entries(drenched).map(([name, extra]) => ({ name, ...extra })) },
);

// ---------------------------------------------------------------- the pack

const headOf = (who: Person, x: number, y: number, scale: number) =>
  person({ ...who, pose: undefined, face: 'evil', crop: 'head', x, y, scale, flip: true });

/** Those that lie in wait behind a tree. */
export const lurkers = [headOf(society[1].who, -46, 20, 0.5), headOf(society[2].who, 50, 24, 0.5), headOf(ruyan.gala, 0, -6, 0.5)]
  .reverse()
  .join('');

/** A shriek with six faces in it, and one curl of hair. */
export const shriek =
  put(shape(star(15, 330, 0.8, 0.1), gold) + shape(star(15, 292, 0.82, 0.1), '#C8283F', 4), {}) +
  person({ ...ruyan.gala, crop: 'head', y: -150, scale: 0.56 }) +
  times(6, (i) => headOf(society[5 - i].who, ((i % 3) - 1) * 146, i < 3 ? -76 + (i === 1 ? -20 : 0) : 84 + (i === 4 ? 30 : 0), 0.76));
