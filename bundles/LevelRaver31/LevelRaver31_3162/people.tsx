/** The two lovers, and the neighbours who pay for it. */
import {
  animalRig,
  between,
  both,
  colours,
  effect,
  figure,
  fill,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  unlined,
} from 'art';
import type { Movement } from 'art/people/movements';
import type { Pose } from 'art/people/poses';
import { discs } from 'art/places/brush';

/**
 * Used for him and for her, in the person and again in the rig options, so the lovers keep their
 * proportion to each other.
 */
const scale = 0.6;

// ---------------------------------------------------------------- he

const he: Person = {
  who: 'ben',
  hair: 'quiff',
  hairColour: '#5A3426',
  beard: 'pencil',
  top: { kind: 'jacket', colour: '#E8453F', second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#FFF3DC' },
  scale,
};
/**
 * One rose for the suitor, the acrobat and the hero of the couple, so it stays the same as one
 * picture replaces another. The fallen man has none.
 */
const rose = thing('rose', { size: 130, y: -36 });

export const suitor = rigOf(
  {
    ...he,
    face: 'smug',
    holds: rose,
    pose: { arms: [{ to: 'hip' }, { to: 'aside', x: -20, y: -40 }], hands: ['fist', 'fist'], head: 6, turn: 0.9 },
  },
  { names: { idle: 'idle', talk: 'talk' }, scale },
);

/**
 * A tilt to one side, where side is 1, -1 or 0 for upright. With 1 the arms start at 52 and 24,
 * the body leans 5 and the head -6, against the body, as in someone keeping his balance.
 */
const leaning = (side: number): Pose => ({
  arms: [
    [38 + side * 14, 112],
    [38 - side * 14, 112],
  ],
  legs: [
    [2, 0],
    [2, 0],
  ],
  body: side * 5,
  head: -side * 6,
});
const wobble: Movement = between(1.2, leaning(1), leaning(-1));
/**
 * The resting pose is the upright middle of the wobble. For aghast the movement stays the same and
 * only the face changes, so his swaying goes on when she faints.
 */
export const acrobat = rigOf(
  { ...he, face: 'scared', tint: 'none', mouth: 'grit', holds: rose, pose: { ...leaning(0), hands: ['open', 'fist'] } },
  { names: { idle: wobble, aghast: { move: wobble, face: 'shocked' } }, scale },
);
export const fallen = rigOf({ ...he, face: 'dizzy', hair: 'messy', pose: 'ground' }, { names: { idle: 'idle' }, scale });

// ---------------------------------------------------------------- she

const she: Person = {
  who: 'hana',
  build: 'normal',
  stature: 'short',
  hair: 'ringlets',
  hairColour: '#B5502E',
  top: { kind: 'dress', colour: '#8C6BE0' },
  shoes: 'bare',
  scale,
};
/**
 * Shared by the patient and the fainted woman, so that the raised foot keeps its place when one
 * replaces the other.
 */
const footUp: Pose = {
  legs: [
    [-84, 84],
    [84, -4],
  ],
  seated: true,
  arms: [
    { to: 'cheek', x: 14, y: -20 },
    { to: 'aside', y: -20 },
  ],
  hands: ['mitten', 'open'],
};

/** Sole towards us, toes up; the ankle is at 0, 0. */
const bigFoot = 'M-34 20Q-38 -20 -54 -56Q-60 -104 0 -104T56 -60Q40 -20 36 20Q32 52 0 52T-34 20Z';
/**
 * Toes in the colour of the foot they belong to, the big one last. They are painted before the
 * sole, which covers their lower parts.
 */
const toes = (colour: string) =>
  [
    [52, -96, 11],
    [34, -110, 13],
    [10, -118, 15],
    [-30, -120, 26],
  ]
    .map(([x, y, r]) => shape(discs([[x, y, r]]), colour, 7))
    .join('');
/**
 * The foot is drawn upright with its ankle at 0, 0, and this lays it along the leg. Swelling and
 * bandage both go through it, so they sit in the same place.
 */
const onLeg = (foot: string) => put(foot, { turn: -90, y: 24 });
const swelling = onLeg(
  toes('#FF8A80') +
    solid(bigFoot, '#FFA294', stroke('M-28 -56Q0 -40 30 -58', 5, '#E06A66')) +
    stroke('M-72 -140l-18 -16M-30 -162v-24M16 -150l14 -20', 9, '#E8453F'),
);
const bandage = onLeg(
  toes('#FBD5AA') +
    solid(bigFoot, '#FFFFFF', stroke('M-60 -76L60 -60M-50 -24L56 -52M-44 -10L44 14', 5, '#B9B4D8')) +
    put(both(shape('M0 0L40 -24V24Z', colours.pink)) + shape(discs([[0, 0, 11]]), colours.pink), { y: -20 }),
);
/**
 * Ties a drawing to a bone, so that it moves with that part of the body.
 */
const on = (bone: string, svg: string) => ({ bone, svg });

/**
 * The slot names are those that the level swaps under womanSp: swelling, n_0 and n_4 make way for
 * n_2 and n_3 when the medicine is given. Her idle is the crying movement, while thanks and
 * smitten bring a happier face for the time after. Renaming a slot or an animation here means
 * changing the level class as well.
 */
export const patient = rigOf(
  { ...she, face: 'crying', pose: footUp },
  {
    names: { idle: 'cry', talk: 'talk', thanks: { move: 'talk', face: 'happy' }, smitten: { move: 'idle', face: 'love' } },
    slots: {
      swelling: on('footRight', swelling),
      n_0: on('face', stroke('M-44 -66v34M-22 -70v44M0 -72v48M22 -70v44M44 -66v34', 7, '#5B6FD8')),
      n_2: on('footRight', bandage),
      n_3: on('face', unlined(both(fill(discs([[56, 38, 17]]), '#FF7FA0', 0.7)))),
      n_4: on('face', effect('spiral', { x: 120, y: -80, scale: 0.7 })),
    },
    scale,
  },
);
/**
 * Starts from footUp but replaces the arms and tilts body and head, leaving the legs as they were.
 * The swelling is still there, since she faints only without the medicine.
 */
export const fainted = rigOf(
  {
    ...she,
    face: 'dizzy',
    tint: 'blue',
    pose: {
      ...footUp,
      arms: [
        [20, 0],
        [30, 0],
      ],
      body: -20,
      head: -22,
    },
  },
  { names: { idle: 'idle' }, slots: { swelling: on('footRight', swelling) }, scale },
);

// ---------------------------------------------------------------- both, with his feet at 0, 0

const hero = (face: Person['face'], lipstick = '') =>
  figure(
    {
      ...he,
      face,
      extra: 'none',
      holds: { left: rose },
      pose: {
        arms: [{ to: 'aside' }, [50, 20]],
        legs: [
          [46, 30],
          [0, 0],
        ],
        hands: ['fist', 'open'],
        body: 6,
        turn: 0.8,
      },
    },
    { worn: lipstick ? [{ name: 'lipstick', bone: 'face', svg: lipstick }] : [] },
  );
const kissMark = shape('M-20 0Q-8 -16 0 -7Q8 -16 20 0Q0 20 -20 0Z', '#F2386B', 0) + stroke('M-14 0H14', 3, '#FFD9BC');
/**
 * Two marks for his face, passed to hero only for the kissing picture; without them hero gets an
 * empty list of worn things.
 */
const kisses = put(kissMark, { x: -46, y: 40, turn: -20 }) + put(kissMark, { x: 18, y: -52, turn: 15 });
/**
 * The given look is spread after her usual traits, so it can replace any of them. The bandage is
 * fixed, because the couple appears once all ten steps, the medicine among them, are done.
 */
const heroine = (look: Person) =>
  figure(
    {
      ...she,
      ...look,
      flip: true,
      pose: {
        arms: [{ to: 'chest' }, [70, 30]],
        legs: [
          [50, 40],
          [0, 0],
        ],
        body: 9,
        head: 6,
        turn: 1,
      },
    },
    { worn: [{ name: 'bandage', bone: 'footLeft', svg: bandage }] },
  );

/**
 * He and she each have two drawings, gaze and kiss, and the hearts start with nothing shown. In
 * animation2 the show entries switch all four parts at time 0, so the kiss and the hearts begin
 * together. Each movement ends on the value it began with, such as -3, 2, -3, which lets it repeat
 * without a jerk. The two groups of hearts rise and sink in opposite phase.
 */
export const couple = puppet({
  parts: {
    she: { art: { gaze: heroine({ face: 'love', extra: 'none' }), kiss: heroine({ eyes: 'closed', mouth: 'kiss' }) }, at: [164, 22] },
    he: { art: { gaze: hero('laughing'), kiss: hero('love', kisses) } },
    hearts: { art: { hearts: effect('hearts', { scale: 0.8, colour: '#F2386B' }) }, at: [-170, -130], shows: '' },
    more: { art: { hearts: effect('hearts', { scale: 0.9, flip: true }) }, at: [290, -250], shows: '' },
  },
  animations: {
    animation: { duration: 1.2, parts: { he: { turn: [-3, 2, -3] }, she: { turn: [0, -2, 0] } } },
    animation2: {
      duration: 0.8,
      parts: { he: { turn: [1, 3, 1] }, she: { turn: [-5, -3, -5] }, hearts: { y: [0, -20, 0] }, more: { y: [-16, 0, -16] } },
      show: { he: { 0: 'kiss' }, she: { 0: 'kiss' }, hearts: { 0: 'hearts' }, more: { 0: 'hearts' } },
    },
  },
});

// ---------------------------------------------------------------- the neighbours

const grandad: Person = { who: 'walt', crop: 'head', hat: 'beanie', hatColour: '#6FD9C0', scale: 0.44 };
/**
 * Asleep, he is tilted by 14 degrees; woken, he is upright. Crop, hat and scale come from the
 * shared description, so the swap changes nothing else.
 */
export const sleeper = put(person({ ...grandad, face: 'asleep' }), { turn: -14 });
export const woken = person({ ...grandad, face: 'furious' });

/**
 * The stranger's traits come first, and the shirt, crop and scale after them take precedence.
 */
const granny: Person = {
  ...stranger('yogi', { age: 'grandma' }),
  top: { kind: 'undershirt', colour: '#5CC46B' },
  crop: 'bust',
  scale: 0.44,
};
export const yogi = person({ ...granny, face: 'relieved', extra: 'none' });
export const robbedYogi = person({ ...granny, face: 'shocked' });

/**
 * The level loops hot after the thaw, and it is the crying movement under another name.
 */
export const penguin = animalRig('penguin', { names: { idle: 'idle', hot: 'cry' }, scale: 0.55 });
/**
 * Sleeps until the table is taken, when the level loops woken. Both names belong to one rig, so
 * the dog stays lying where it is.
 */
export const dog = animalRig('dachshund', {
  pose: 'lie',
  face: 'sleepy',
  names: { idle: 'sleep', woken: { move: 'talk', face: 'angry' } },
  scale: 0.56,
});
/**
 * Centred 30 above y 0, so the cloud of dust spreads mostly over the ground line.
 */
export const dust = solid(puff(0, -30, 130, 34, 11), '#FFF3DC');
