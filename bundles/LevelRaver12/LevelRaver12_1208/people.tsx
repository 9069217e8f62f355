/** The rest of the cast, one last time, and the finale. */
import {
  between,
  box,
  dot,
  effect,
  figure,
  fill,
  hand,
  limb,
  type Movement,
  onceThrough,
  type Person,
  type Pose,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { oval, times } from 'art/places/brush';
import { aotian, dashou, father, needles, openMouth, qingcheng, ruyan } from '../cast';
import { dumpling, knitting } from '../cast/props';
import { scale } from './couple';
import { gold } from './places';
import { falseBeard, scribbles } from './things';

// ---------------------------------------------------------------- the others

export const officiantLooks: Person = {
  ...aotian.tycoon,
  top: { kind: 'robe', colour: '#8C6BE0', second: gold },
  face: 'begging',
  beard: undefined,
  pose: 'shock',
};
/**
 * The sheet reaches from y -80 to 120, and its five lines of writing start at -44.
 */
const speech = solid(box(-104, -80, 208, 200, 8), '#FFF6E4', scribbles(-72, -44, 144, 5, 32));
/**
 * The loose beard and the speech are both tied to the face and lie under the left hand, so they
 * follow the nodding of "talk". The looks above clear his own beard, or it would show beside the
 * false one. The scene starts him without "bq".
 */
export const officiant = rigOf(officiantLooks, {
  scale: 0.52,
  names: { animation: 'idle', talk: between(0.4, { head: -3 }, { head: 3, stretch: 1.02 }) },
  slots: {
    bq: { bone: 'face', svg: put(falseBeard, { y: 104, turn: 12 }), under: 'handLeft' },
    zhi3: { bone: 'face', svg: speech, under: 'handLeft' },
  },
});

/**
 * Drawn downwards to a point at 0, 0, the place where the hand holds it.
 */
const hanky = shape('M0 0L-40-40L-10-50L10-70L40-30Z', '#FFFFFF', 5);
const mourner: Person = {
  ...ruyan.guest,
  face: 'crying',
  pose: {
    sits: 'chair',
    arms: [
      { to: 'cheek', x: 24, y: -30 },
      { to: 'knee', y: 12 },
    ],
    turn: -0.7,
  },
  holds: { left: hanky },
};
/**
 * The scene seats this rig twice on one chair, once sniffing and once crying but hidden, so that
 * the outburst is a swap of figures.
 */
export const guest = rigOf(mourner, { scale: 0.58, names: { sniffs: 'idle', animation: 'cry' } });

/**
 * Serves both backstage and in the finale, where it starts with "proud".
 */
export const founder = rigOf(
  { ...father, face: 'begging', pose: 'shrug' },
  { scale: 0.7, names: { animation: 'idle', talk: 'talk', proud: 'cheer' } },
);
/**
 * The needles swing between opposite values around the resting pose, needles(0). "moved" is the
 * same swing slowed from 0.5 to 0.8 seconds, with a crying face. The knitting hangs from the
 * torso, not the hands, so it keeps still while they work.
 */
export const knitter = rigOf(
  { ...dashou, face: 'relieved', pose: needles(0), turn: -0.5 },
  {
    scale: 0.7,
    names: { animation: between(0.5, needles(8), needles(-8)), moved: { move: between(0.8, needles(8), needles(-8)), face: 'crying' } },
    slots: { work: { bone: 'torso', y: -110, svg: knitting(300), under: 'handLeft' } },
  },
);

/**
 * Disc and ring have the same radius as those of the red shoe below. The scene shows both at
 * 0.4701, which makes 230 about 108.
 */
export const openHand =
  put(fill(oval(0, 0, 230), '#FFF6C2', 0.55) + stroke(oval(0, 0, 230), 14, '#FFFFFF'), {}) +
  put(hand('open', { size: 1.4 }), { scale: 3.6, turn: 200, x: -30, y: 110 });
export const redShoe =
  fill(oval(0, 0, 230), '#FFF6C2', 0.55) +
  stroke(oval(0, 0, 230), 14, '#FFFFFF') +
  put(thing('highHeel', { size: 140 }), { scale: 2.3, turn: -30 });

// ---------------------------------------------------------------- the finale

const recipe = (
  <g>
    {solid(
      box(-54, -150, 108, 140, 4),
      '#FFF6D0',
      put(dumpling(gold), { y: -110, scale: 0.7 }) +
        thing('cabbage', { size: 46, x: -22, y: -52 }) +
        thing('heart', { size: 36, x: 26, y: -52 }),
    )}
    {limb('M-66-152H66M-66-8H66', gold, 16)}
  </g>
);
/**
 * The queen and the chairwoman carry the same slot. The scene leaves it out for the queen at
 * first, while the chairwoman has it from the start.
 */
const recipeInHand = { bone: 'heldRight', svg: recipe, under: 'handRight' };
/**
 * Only the sideways reach varies; going 10, 40, 10 makes the hand rummage in the hair.
 */
const inTheBun = (x: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'above', x, y: -10 }] });
const aloft: Pose = { arms: [{ to: 'hip' }, { to: 'high', x: 30 }] };
/**
 * A side of 1 bends the first knee and tilts the body by 4 and the head by -4, so the head stays
 * level; -1 mirrors this. The cast is there because the chosen knees would otherwise be inferred
 * as number[].
 */
const strut = (at: number, side: number) =>
  ({ at, ...aloft, knees: side > 0 ? [0.3, 0] : [0, 0.3], body: side * 4, head: side * -4, lift: 8 }) as Movement['steps'][number];
/**
 * The raised arm is part of the base looks, since the open mouth is built from this same person.
 */
const queenLooks: Person = { ...qingcheng.queen, pose: { ...aloft, hands: ['fist', 'fist'] } };
/**
 * She searches her bun until 1.3, has the arm up by 1.6 and holds it to 4.1. Five strutting steps
 * follow, 0.35 seconds apart, beginning and ending on side -1. From 6 to 10.5 she holds the pose
 * again, so the end of the animation comes long after the last movement.
 */
export const queen = rigOf(queenLooks, {
  scale,
  names: {
    animation: onceThrough(
      10.5,
      { at: 0, arms: [{ to: 'hip' }, { to: 'hip' }] },
      { at: 0.7, ...inTheBun(10) },
      { at: 1, ...inTheBun(40) },
      { at: 1.3, ...inTheBun(10) },
      { at: 1.6, ...aloft, stretch: 1.04 },
      { at: 4.1, ...aloft },
      ...[4.4, 4.75, 5.1, 5.45, 5.8].map((at, i) => strut(at, i % 2 ? 1 : -1)),
      { at: 6, ...aloft },
      { at: 10.5, ...aloft },
    ),
  },
  slots: { recipe: recipeInHand, zui33: openMouth(queenLooks) },
});
/**
 * This pose replaces the queen's as a whole, it is not merged with it; that is why arms and hands
 * are both given again.
 */
export const chairwoman = rigOf(
  {
    ...queenLooks,
    face: 'laughing',
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'high', x: 30 },
      ],
      hands: ['mitten', 'fist'],
    },
  },
  { scale, names: { animation: 'idle' }, slots: { recipe: recipeInHand } },
);
/**
 * The crown's path is enlarged by multiplying each number by 4.4, so -44 becomes -193.6. The space
 * put before each result keeps neighbours apart, and the pattern knows whole numbers only: a
 * decimal in the path would be split in two. The back is drawn later and covers the crown's foot,
 * which reaches down to y -347 while the back starts at -400.
 */
export const throne = (
  <g>
    {put(
      solid(
        'M-44 12Q-50-4-36-10Q-34-26-18-24Q-10-36 0-30Q10-36 18-24Q34-26 36-10Q50-4 44 12Z'.replace(/-?\d+/g, (n) => ` ${+n * 4.4}`),
        gold,
      ),
      { y: -400 },
    )}
    {solid(box(-150, -400, 300, 330, 30), gold) +
      solid(
        box(-122, -420, 244, 330, 50),
        '#D42F4B',
        times(12, (i) => dot((i % 3) * 80 - 80, Math.floor(i / 3) * 70 - 370, 6, gold)),
      )}
    {solid(box(-150, -110, 300, 104, 16), gold) + shape(box(-176, -190, 60, 186, 26), gold) + shape(box(116, -190, 60, 186, 26), gold)}
  </g>
);

/** They have all been after the dumplings: now they may fold them. */
export const kitchenHand = (who: Person) =>
  puppet({
    parts: {
      cook: {
        art: figure(
          {
            ...who,
            top: { kind: 'apron', colour: '#9FDCC8', second: '#FFFFFF' },
            scale: 0.46,
            pose: {
              arms: [
                { to: 'chest', x: 24 },
                { to: 'chest', x: 24 },
              ],
            },
          },
          {
            // Drops the slots whose names begin with leg or foot; the workbench is drawn over that
            // part of the cook.
            only: (slot) => !/^(leg|foot)/.test(slot),
            worn: [{ name: 'work', bone: 'torso', y: -96, svg: dumpling(), under: 'handLeft' }],
          },
        ),
      },
    },
    animations: { animation: { duration: 0.6, parts: { cook: { turn: [-2, 2, -2], y: [0, 4, 0] } } } },
  });
/**
 * The dumplings stand at x -87, -29, 29 and 87, evenly around the middle, on the upper edge at y
 * -16.
 */
export const workbench =
  solid(box(-130, -16, 260, 150, 8), '#FFF4EC', stroke('M-130 22H130', 10, '#1FA58A')) +
  times(4, (i) => put(dumpling(), { x: i * 58 - 87, y: -16, scale: 0.56 }));
/**
 * The step of 0.2856 is a full turn divided by 22. Even points lie on the outer ellipse of 310 by
 * 150, odd ones on the inner of 250 by 104, which gives eleven spikes. The number of points must
 * stay even, or two outer ones would meet where the outline closes.
 */
export const shout =
  shape(
    `${times(22, (i) => `${i ? 'L' : 'M'}${((i % 2 ? 250 : 310) * Math.cos(i * 0.2856)).toFixed()} ${((i % 2 ? 104 : 150) * Math.sin(i * 0.2856)).toFixed()}`)}L310 0Z`,
    '#FFF3A0',
  ) + effect('hearts', { x: 240, y: -90, scale: 0.6 });
/**
 * Fourteen stitches of 20 units run from x -140 to 140, a little wider than the heap's half width
 * of 130, so the rows reach its edges.
 */
export const heap = solid(
  puff(0, -30, 130, 40, 9),
  '#E8384F',
  stroke(
    times(4, (i) => `M-140 ${i * 20 - 70}${'l10 8l10-8'.repeat(14)}`),
    4,
    '#FF9AA6',
  ),
);
