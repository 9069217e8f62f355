/** Nine sisters with one face and nine hairdressers; and the lad with the eggs. All stand on 0, 0. */

import {
  both,
  box,
  colours,
  crowd,
  dot,
  fill,
  inside,
  limb,
  type Person,
  person,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thicken,
  unlined,
} from 'art';
import { oval } from 'art/places/brush';
import { pile } from './places';
import { egg } from './things';

/**
 * What all sisters share. It is spread first wherever a figure is put together, so anything named
 * later wins over it.
 */
const granny: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'short',
  skull: 'round',
  nose: 'round',
  eyeShape: 'oval',
  skin: 'fair',
  marks: ['crowsfeet', 'blush'],
  bottom: { kind: 'trousers', colour: '#4A4470' },
  scale: 0.64,
};
/** From her belt down to her feet. */
export const feet = [0, -105] as const;

/**
 * Only what tells one sister from another; without glasses the field stays undefined.
 */
const looks = (colour: string, hair: Person['hair'], hairColour: string, glasses?: Person['glasses']): Person => ({
  top: { kind: 'cardigan', colour, second: '#4A4470' },
  hair,
  hairColour,
  glasses,
});
/**
 * The order counts: entry i is the granny at pile[i], the one on stools[i] and the skin sister(i +
 * 1), so a change of order has to suit all three.
 */
const sisters = [
  looks(colours.red, 'bun', '#F4F0F8', 'round'),
  looks(colours.blue, 'perm', '#C8A8F0'),
  looks(colours.pink, 'pixie', '#D9D6E4', 'winged'),
  looks(colours.green, 'curly', '#F4F0F8'),
  looks(colours.violet, 'bob', '#B8B4C8', 'square'),
  looks(colours.orange, 'chignon', '#D9D6E4'),
  looks('#2FB8B0', 'perm', '#FFC0D0', 'sun'),
  looks('#B8506E', 'braids', '#F4F0F8'),
  looks('#8FD0F0', 'curly', '#A8C8F0', 'wire'),
];
/**
 * Gives sister1 to sister9, the names that the level puts together from the number of the granny
 * whose turn it is.
 */
const skins = Object.fromEntries(sisters.map((sister, i) => [`sister${i + 1}`, sister]));
/**
 * One rig with all nine skins, so a single figure can play whichever sister is crossing. The first
 * sister only fills in the default looks, and what is passed as how overrides them.
 */
const anySister = (how: Person, names: RigOptions['names']) =>
  rigOf({ ...granny, ...sisters[0], ...how }, { names, skins, scale: granny.scale });

/**
 * The names tie the movement to the word that the scene asks for: every figure there plays
 * 'animation', which here means the hips pose.
 */
export const standing = anySister({ face: 'happy' }, { animation: 'hips', talk: 'talk' });
export const walking = anySister({ view: 'side', face: 'happy' }, { animation: 'walk' });
/**
 * Serves the balloons, the hanger and the bamboo pole, where she holds on to something above her.
 */
export const hanging = anySister({ face: 'laughing' }, { animation: 'hang' });
export const cheering = anySister({ face: 'laughing' }, { animation: 'jump' });

/** Those on top can see the eggs; those below can feel those on top. */
const inThePile: Person[] = [
  { face: 'love', extra: 'none', pose: 'wave' },
  { face: 'shocked', pose: 'shock' },
  { face: 'begging', pose: 'hips' },
  { face: 'happy', pose: 'crossed' },
  { face: 'smug', pose: 'hips' },
  { face: 'angry', pose: 'stand' },
  { face: 'neutral', pose: 'crossed' },
  { eyes: 'up', brows: 'sad', mouth: 'grit', pose: 'beg' },
  { face: 'suspicious', pose: 'crossed' },
];
/**
 * The mood goes by the place in the pile, and the turn comes last so that all nine look the same
 * way.
 */
export const waiting = sisters.map((sister, i) => person({ ...granny, ...sister, ...inThePile[i], turn: 0.7 }));
/**
 * Drawn at 0.58 instead of the usual 0.64. Three faces take turns, so grannies 1, 4 and 7 laugh,
 * and the egg is held in the right hand.
 */
export const seated = sisters.map((sister, i) =>
  person({
    ...granny,
    ...sister,
    scale: 0.58,
    face: (['laughing', 'love', 'happy'] as const)[i % 3],
    extra: 'none',
    holds: { right: put(unlined(thicken(egg, 0.45)), { scale: 2.5, y: -26 }), over: 'hand' },
    pose: {
      sits: 'chair',
      arms: [
        { to: 'knee', y: 12 },
        { to: 'belly', x: 44, y: 10 },
      ],
      hands: ['mitten', 'fist'],
    },
  }),
);

/** Word has got round, too late. */
export const grandpas = crowd(7, 'eggs', { age: 'grandpa', stature: 'short' })
  .map((who, i) =>
    person({
      ...who,
      face: (['shocked', 'sobbing', 'begging'] as const)[i % 3],
      pose: i % 3 ? 'stand' : 'shock',
      scale: 0.6,
      x: pile[i + 2][0] * 1.1,
      y: 156 - pile[i + 2][1],
    }),
  )
  .join('');

/** Around her middle. */
export const diver = put(
  <>
    {both(limb('M20 50V92', colours.orange, 30) + solid('M6 92H36L62 108H4Z', colours.blue) + limb('M36 6L62 44', colours.orange, 24))}
    {solid(box(-42, -12, 84, 78, 24), colours.orange, stroke('M-44 44H44', 8, '#4A4470'))}
    {solid(oval(0, -56, 62, 60), '#E8B04A')}
    {inside(
      oval(0, -56, 44, 42),
      fill(oval(0, -56, 44, 42), '#BFEFFF'),
      person({ ...granny, crop: 'head', hair: 'bun', face: 'happy', scale: 0.36, y: -56 }),
    )}
    {stroke(oval(0, -56, 44, 42), 5) + both(dot(53, -56, 4)) + shape(box(-10, -126, 20, 12, 3), '#E8B04A', 4)}
  </>,
  { scale: 1.25, y: -30 },
);

/**
 * Shared by both moods of the lad, so that one can replace the other on the same spot without a
 * jump. His turn is the opposite of the grannies', which makes him face them.
 */
const lad: Person = {
  age: 'man',
  build: 'slim',
  stature: 'short',
  skull: 'long',
  nose: 'snub',
  skin: 'brown',
  hair: 'curly',
  hairColour: '#2E2430',
  hat: 'cap',
  hatColour: colours.green,
  top: { kind: 'apron', colour: colours.green },
  turn: -0.7,
  scale: 0.59,
};
export const clerk = rigOf({ ...lad, face: 'smug' }, { names: { animation: 'idle', talk: 'talk' }, scale: lad.scale });
/** He had been sure that nobody would make it. */
export const soldOut = rigOf({ ...lad, face: 'shocked', tint: 'blue' }, { names: { animation: 'shock' }, scale: lad.scale });
