/** The family, busy with their things or looking up at last; and the moon, who has noticed. */
import { both, colours, dot, fill, type Person, person, put, shadow, shape, stranger, stroke } from 'art';
import { halo } from 'art/places/brush';
import { hair } from './gadgets';

/**
 * The stranger drawn from the word comes first, so the fields after it replace its looks, and
 * undefined clears glasses and beard. What a member brings of its own is spread last and wins:
 * grandpa stands at 0.64 instead of 0.56 and has a moustache after all.
 */
const robed = (word: string, age: Person['age'], colour: string, own: Person): Person => ({
  ...stranger(word, { age }),
  glasses: undefined,
  beard: undefined,
  skin: 'fair',
  stature: 'squat',
  build: 'normal',
  hairColour: hair,
  top: { kind: 'robe', colour },
  shoes: hair,
  turn: 0,
  scale: 0.56,
  ...own,
});

/**
 * Only grandpa's busy mood uses this; he takes the eyes and brows but puts a smirk over the flat
 * mouth.
 */
const down: Person = { eyes: 'down', brows: 'flat', mouth: 'flat' };
/**
 * Spread after gazing in moodsOf, so at the end they share this face, while the pose stays each
 * one's own.
 */
const up: Person = { eyes: 'up', brows: 'raised', mouth: 'laugh', marks: ['blush'] };

/**
 * The first gadget has its spot at x 460 too and brings its own thumbs; move him and the spot has
 * to follow.
 */
const grandpa = robed('poet', 'grandpa', '#FFF3DC', {
  x: 460,
  y: 1226,
  scale: 0.64,
  hair: 'topknot',
  hairColour: '#E6E2F0',
  beard: 'moustache',
  pose: {
    arms: [
      { to: 'chest', x: 56 },
      { to: 'chest', x: 56 },
    ],
    hands: ['fist', 'fist'],
  },
});
const mother = robed('lutenist', 'woman', '#F7A0B0', {
  x: 196,
  y: 1312,
  hair: 'chignon',
  pose: {
    arms: [
      { to: 'belly', x: 40 },
      { to: 'aside', x: -40, y: -40 },
    ],
  },
});
const daughter = robed('daughter', 'girl', colours.mint, { x: 694, y: 1278, hair: 'bowl' });
const father = robed('magistrate', 'man', '#E8A04E', { x: 326, y: 1190, scale: 0.52, build: 'plump', hair: 'topknot', beard: 'goatee' });
const grandma = robed('matriarch', 'grandma', '#A98CE0', { x: 600, y: 1160, scale: 0.52, hair: 'bun', hairColour: '#E6E2F0' });

/**
 * Replaces the busy mood instead of adding to it: the daughter loses her kiss, while grandpa and
 * mother keep their arms, which belong to who.
 */
const robbed: Person = { eyes: 'wide', brows: 'raised', mouth: 'small', extra: 'sweat' };

interface Member {
  who: Person;
  /** The number of the gadget in their hands; the other two only have to put up with it all. */
  has?: number;
  busy: Person;
  /**
   * Left out for grandpa and mother: spreading undefined adds nothing, so they look up in the pose
   * they had.
   */
  gazing?: Person;
}

/** From back to front. */
export const family: Member[] = [
  {
    who: father,
    busy: {
      eyes: 'tight',
      brows: 'angry',
      mouth: 'frown',
      pose: {
        arms: [
          { to: 'cheek', x: 26 },
          { to: 'cheek', x: 26 },
        ],
      },
    },
    gazing: { pose: { arms: [{ to: 'high' }, { to: 'hip' }], hands: ['point', 'fist'] } },
  },
  { who: grandma, busy: { eyes: 'side', brows: 'angry', mouth: 'frown', pose: 'crossed' }, gazing: { pose: 'wave' } },
  { who: grandpa, has: 1, busy: { ...down, mouth: 'smirk' } },
  { who: mother, has: 4, busy: { eyes: 'tight', brows: 'angry', mouth: 'shout' } },
  { who: daughter, has: 2, busy: { face: 'relieved', mouth: 'kiss' }, gazing: { pose: 'wave' } },
];

/** One of them before, without the gadget, and at the end; standing on 0, 0. */
export function moodsOf({ who, busy, gazing }: Member) {
  // The zeros come last to cancel the place in the courtyard that who carries; its scale stays.
  const standing = (mood: Person) => shadow(54) + person({ ...who, ...mood, x: 0, y: 0 });
  return { busy: standing(busy), robbed: standing(robbed), moonstruck: standing({ ...gazing, ...up }) };
}

const brown = '#B9782E';
/** Around the middle of its face. */
export const moonFace = (glad: boolean) =>
  glad
    ? both(stroke('M20-10q16-26 34 0', 7, brown) + dot(56, 18, 15, '#FFB08A')) +
      fill('M-26 14H26Q24 50 0 50T-26 14Z', '#C4523A') +
      fill('M-13 44q13-14 26 0q-13 10-26 0Z', '#FF9C9C')
    : both(stroke('M20-8h34M22-30l30 10', 5, brown) + fill('M26-8h22a11 11 0 0 1-22 0Z', brown)) +
      stroke('M-16 34q16-14 32 0', 5, brown) +
      fill('M-46 10q-12 22 0 22t0-22Z', '#8FD0F0');

const skyLantern = halo(0, 0, 50, '#FFC24A', 0.8) + shape('M-20-22Q0-36 20-22L13 22H-13Z', '#FFB45A', 3) + dot(0, 14, 7, '#FFF6CE');
/**
 * Tilt and size repeat every three: -6, 0 and 6 degrees with scales 1, 0.85 and 0.7, so the fourth
 * looks like the first.
 */
export const skyLanterns = [
  [90, 520],
  [220, 450],
  [270, 560],
  [690, 440],
  [740, 520],
  [40, 420],
  [660, 340],
]
  .map(([x, y], i) => put(skyLantern, { x, y, turn: (i % 3) * 6 - 6, scale: 1 - (i % 3) * 0.15 }))
  .join('');
