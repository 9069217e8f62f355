/** She, who has nothing to hide, and her boyfriend: the postman who has brought it all. */
import { both, colours, dot, type Movement, type Person, put, rigOf, shadow, shape, solid, stranger, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { envelope, note, smallHeart } from './letters';

/**
 * The spread comes first so that the fields below win over whatever the stranger was given;
 * glasses are set to undefined to take off a pair she may have got. Both the girl and the bride
 * start from this, so a change shows in both.
 */
const she: Person = {
  ...stranger('pen friend', { age: 'woman' }),
  stature: 'middle',
  build: 'normal',
  skin: 'fair',
  skull: 'heart',
  hair: 'flick',
  hairColour: '#D9622B',
  eyeShape: 'lined',
  glasses: undefined,
  marks: ['freckles'],
};

const innocent: Person = {
  ...she,
  top: { kind: 'pyjamas', colour: '#3FBF9F' },
  bottom: undefined,
  shoes: 'bare',
  eyes: 'side',
  brows: 'raised',
  mouth: 'kiss',
  pose: {
    arms: [{ to: 'chin', x: 20, y: -20 }, [30, 0]],
    hands: ['mitten', 'fist'],
    legs: [
      [6, 0],
      [9, 0],
    ],
    head: -5,
  },
};
/**
 * The last step stands at 0.6, the full duration, and must move with it. At 0.2 the first leg
 * keeps its usual 6 degrees while the second swings out from 9 to 62.
 */
const kick: Movement = {
  duration: 0.6,
  steps: [
    { at: 0, face: 'shocked' },
    {
      at: 0.2,
      legs: [
        [6, 0],
        [62, -10],
      ],
      body: -7,
    },
    { at: 0.6 },
  ],
};
const drop = (x: number, y: number, turn: number) => put(shape('M0 -20Q18 6 11 14Q0 24 -11 14Q-18 6 0 -20Z', '#8FE0FF', 4), { x, y, turn });
/**
 * The level shows these as girl.sweat and girl.moreSweat, and the second joins the first without
 * replacing it. Its three drops therefore keep clear of the one at 64, -150.
 */
const sweat = {
  sweat: { bone: 'head', svg: drop(64, -150, -10) },
  moreSweat: { bone: 'head', svg: drop(112, -196, -130) + drop(128, -146, -100) + drop(-104, -190, 130) },
};
export const girl = rigOf(innocent, { names: { idle: 'idle', talk: 'talk', kick }, slots: sweat, scale: 0.8 });

/** A rabbit, on its sole. */
export const slipper = (
  <>
    {both(shape('M6 -26Q2 -56 14 -58Q26 -52 20 -24Z', '#FFFFFF', 4))}
    {solid('M-32 2Q-34 -32 0 -32T32 2Z', '#FFFFFF', '', 5)}
    {both(dot(12, -16, 3.5)) + dot(0, -8, 4.5, colours.pink)}
  </>
);

const he: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'tan',
  skull: 'pear',
  nose: 'bulb',
  hair: 'short',
  hairColour: '#33283A',
  beard: 'moustache',
  hat: 'cap',
  hatColour: '#2F6FD0',
  top: { kind: 'shirt', colour: '#2F6FD0' },
};
/**
 * The strap is one line drawn twice, 22 wide and then 12 in red, which leaves an edge of 5 on both
 * sides. The groom takes over the badge alone.
 */
const postBag = {
  badge: { bone: 'head', y: -206, svg: put(envelope('#FFFFFF'), { scale: 0.5 }) },
  strap: { bone: 'torso', under: 'skull', svg: stroke('M-50 -140L62 -20', 22) + stroke('M-50 -140L62 -20', 12, '#E8434F') },
};
/**
 * `shaken` and `broken` are the names the level's moods ask for; both keep the idle movement and
 * change his face.
 */
export const postman = rigOf(
  {
    ...he,
    face: 'suspicious',
    holds: thing('magnifier', { size: 130, y: -40, x: 26, flip: true }),
    pose: { arms: [{ to: 'chest' }, { to: 'chin', x: 70, y: -24 }], hands: ['fist', 'fist'], turn: 0 },
  },
  {
    names: { idle: 'idle', shaken: { move: 'idle', face: 'scared' }, broken: { move: 'idle', face: 'sobbing' } },
    slots: postBag,
    scale: 0.68,
  },
);

// ---------------------------------------------------------------- what she was saving for

/** It hides the hole in the floor. */
export const carpet = shape('M-170 -190H170L260 90H-260Z', '#E8434F', 5) + both(stroke('M148 -184L232 84', 7, colours.yellow));

/** Nothing is wasted: the envelopes make the flounces. */
const flounces = [3, 4, 5]
  .map((count, row) =>
    times(count, (i) => {
      // Distance from the middle of the row. In the lowest row, i = 0 gives -2: x -92, y -40
      // against -28 in the middle, and a turn of 22, so the hem curves up at the sides.
      const aside = i - (count - 1) / 2;
      // Adding the row shifts the alternation by one from row to row.
      const paper = ['#FFFFFF', '#FFD0DE'][(i + row) % 2];
      return put(envelope(paper) + smallHeart(0, 8, 0.22), {
        x: aside * 46,
        y: row * 40 - 108 - aside ** 2 * 3,
        turn: -aside * 11,
        scale: 0.66,
      });
    }),
  )
  .join('');
export const skirt = shadow(130) + flounces;
/**
 * Each banknote is raised by 40 before it is turned, so the five spread from one point in her
 * hand, from -48 to 48 degrees.
 */
export const bride = rigOf(
  {
    ...she,
    top: { kind: 'wedding' },
    bottom: undefined,
    hat: 'veil',
    face: 'laughing',
    holds: { left: times(5, (i) => put(note(0, -40, 0), { turn: i * 24 - 48, scale: 1.4 })) },
    pose: { arms: [{ to: 'aside' }, [44, 0]], hands: ['fist', 'fist'], head: 7 },
  },
  { names: { idle: 'idle' }, scale: 0.86 },
);
export const groom = rigOf(
  {
    ...he,
    top: { kind: 'suit', colour: '#2F6FD0' },
    face: 'love',
    holds: thing('ring', { size: 110, y: -46 }),
    pose: { arms: [[44, 0], { to: 'aside' }], hands: ['fist', 'fist'], head: -7, turn: -0.4 },
  },
  { names: { idle: 'idle' }, slots: { badge: postBag.badge }, scale: 0.86 },
);

/**
 * `width` is half the tier and `y` its lower edge. Every tier is 46 high, which is why the cake
 * stacks them at 0, -46 and -92.
 */
const tier = (width: number, y: number) =>
  solid(
    `M${-width} ${y}v-46h${2 * width}v46Z`,
    '#FFFFFF',
    times(7, (i) => dot(i * 26 - 78, y - 42, 14, '#FF9FBC')),
  );
/** It fills the window where he stood. */
export const cake = tier(88, 0) + tier(64, -46) + tier(40, -92) + smallHeart(0, -166, 0.8);
