/** The officer, and the four who have something to report. All stand behind the desk. */
import { animal, between, effect, figure, inked, limb, type Movement, type Person, person, put, rigOf, shape, star, thing } from 'art';
import { mouths } from 'art/people/features';
import type { Slots } from 'art/rig/tailor';

/**
 * Both the moving figure and the separate mouth are made from this one description, so a change of
 * pose or size carries the mouth along.
 */
const officer: Person = {
  who: 'hugo',
  top: { kind: 'police' },
  hat: 'police',
  face: 'neutral',
  brows: 'sad',
  marks: ['bags', 'doublechin'],
  scale: 0.94,
  turn: 0,
  holds: thing('doughnut', { size: 90, y: -44 }),
  pose: { arms: [{ to: 'hip' }, { to: 'aside', y: -14 }], busy: true },
};
/** He keeps his head still, for his open mouth is a picture of its own. */
const blinking: Movement = { duration: 3, steps: [{ at: 0 }, { at: 2.7, eyes: 'closed' }, { at: 2.85, eyes: '' }, { at: 3 }] };
const speaking = (face: string, mouth: string): Movement => between(0.4, {}, { face, mouth }, face);
/**
 * `pleased` and `angry` are the names that the level loops in its verdict, and `animation` is the
 * one the scene starts with.
 */
export const police = rigOf(officer, {
  names: { animation: blinking, pleased: speaking('laughing', 'smile'), angry: speaking('angry', 'wobble') },
  scale: officer.scale,
});
/**
 * The whole figure is laid out, but only the slot with the mouth is kept. The picture therefore
 * has the officer's own origin and fits his face when it is put at the same point.
 */
export const openMouth = figure(officer, { worn: [{ name: 'own', bone: 'face', svg: mouths.talk() }], only: (slot) => slot === 'own' });

/**
 * The turn stands before the spread, so a person may bring another one. `happy` and `angry` are
 * the moods the level asks for by name; both reuse the movement for talking and change only the
 * face.
 */
const witness = (who: Person, scale: number, slots?: Slots) =>
  rigOf(
    { turn: 0.4, ...who },
    {
      names: { animation: 'idle', talk: 'talk', happy: { move: 'talk', face: 'laughing' }, angry: { move: 'talk', face: 'furious' } },
      slots,
      scale,
    },
  );
/**
 * Returns only what is held and how, to be spread into a person, so all four witnesses hold their
 * things with the same arms.
 */
const showing = (svg: string): Person => ({
  holds: svg,
  pose: {
    arms: [
      [6, 0],
      [42, 112],
    ],
    busy: true,
  },
});
/**
 * Hangs on the head bone of the first witness and so follows his head; its numbers are measured
 * from that bone.
 */
const seaweed =
  limb('M-10 -196Q-70 -200 -92 -160T-104 -90', '#4FB877', 15) + put(shape(star(5, 36, 0.45), '#FF8A5C', 5), { x: 20, y: -196, turn: 14 });

/**
 * The order is that of the culprits. The index goes into the node names and also picks the entry
 * in `depths`, so a witness who changes places must take his depth along.
 */
export const witnesses = [
  witness(
    {
      who: 'ernie',
      face: 'shocked',
      mouth: 'wobble',
      top: { kind: 'striped', colour: '#FFFFFF', second: '#3F6FC8' },
      ...showing(thing('lifebelt', { size: 104, x: 6, y: -44 })),
    },
    1.05,
    {
      seaweed: { bone: 'head', svg: seaweed },
    },
  ),
  witness(
    {
      who: 'bea',
      face: 'angry',
      hat: 'straw',
      top: { kind: 'apron' },
      ...showing(animal('chicken', { face: 'scared', scale: 0.7, x: 0, y: -12 })),
    },
    1.02,
  ),
  witness(
    {
      who: 'carl',
      face: 'crying',
      ...showing(thing('phone', { size: 104, x: 0, y: -54 }) + thing('brokenHeart', { size: 48, x: 0, y: -62 })),
    },
    1,
  ),
  witness({ who: 'lola', face: 'love', mouth: 'smile', ...showing(thing('rose', { size: 110, x: 4, y: -52 })) }, 1.05),
];
/** How far below the desk's edge each has his feet. */
export const depths = [196, 190, 270, 230];

/** Who described whom: a head for the corner of each photo. */
export const portraits = (
  [{ who: 'ernie' }, { who: 'bea', hat: 'straw' }, { who: 'carl', face: 'crying' }, { who: 'lola', face: 'love' }] as const
).map((who) => put(<circle r="46" {...inked('#FFFFFF', 5)} /> + person({ ...who, crop: 'head', scale: 0.36 }), { x: -112, y: -92 }));

/** The stolen ones are back, and stand on 0, 0. */
export const hens = [
  [0, -124],
  [-36, -62],
  [36, -62],
  [-52, 0],
  [52, 0],
  [0, 6],
]
  .map(([x, y], i) => animal('chicken', { face: i % 2 ? 'happy' : 'laugh', scale: 0.62, x, y, flip: x > 0 }))
  .join('');

export const delight = effect('sparkles', { scale: 0.6 });
export const anger = effect('anger', { scale: 0.7 });
