/** The family, frozen and thawed, the man whom they owe money, and the neighbours. */
import {
  animalRig,
  around,
  between,
  both,
  box,
  dot,
  hugging,
  limb,
  type Movement,
  type Person,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { discs, times } from 'art/places/brush';

/**
 * Shared by the grandparents and the child, cold and warm, so they keep their size when the scene
 * changes. The daughter and the collector have scales of their own.
 */
const scale = 0.64;
/** Both arms to one side, then to the other. */
const hula = (duration: number): Movement =>
  between(
    duration,
    { body: -5, head: 8, arms: [{ to: 'aside' }, { to: 'hip' }] },
    { body: 5, head: -8, arms: [{ to: 'hip' }, { to: 'aside' }] },
    'laughing',
  );
/**
 * The point given is the middle, and the five petals are set 10 away from it.
 */
const blossom = (x: number, y: number, colour: string) =>
  put(unlined(around(5, dot(0, -10, 8, colour)) + dot(0, 0, 5, '#FFD34E')), { x, y });
/**
 * The y given is the lowest point, at the middle blossom. The others rise with the square of their
 * distance: one step out by 5, two by 20 and three by 45, so garland(-62) ends at -107 on both
 * sides.
 */
const garland = (y: number) => ({
  bone: 'torso',
  under: 'forearms',
  svg: times(7, (i) => blossom((i - 3) * 17, y - (i - 3) ** 2 * 5, i % 2 ? '#FFFFFF' : '#FF5C9C')),
});
/**
 * The height is passed in because the heads differ: -184 for the child, -186 for Grandpa and -196
 * for the collector.
 */
const snowCap = (y: number) => ({
  bone: 'head',
  svg: shape('M-70 10Q-80 -26 -40 -30Q-20 -62 16 -44Q70 -50 72 8Q52 26 36 10Q14 30 -8 10Q-44 30 -70 10Z', '#F2FAFF'),
  y,
});

/**
 * Holds what stays the same about him and no clothes. Both of his rigs and the photos on the wall
 * spread it, so a change here keeps them alike.
 */
export const grandpa: Person = {
  age: 'grandpa',
  build: 'slim',
  skin: 'tan',
  skull: 'long',
  nose: 'bulb',
  hair: 'horseshoe',
  hairColour: '#F4F0F8',
  beard: 'walrus',
  eyeShape: 'droopy',
};
/**
 * The seven straws fan out: they start 12 apart at the shoulders and end 24 apart at the hem.
 */
const strawCape = solid(
  'M-44 -132H44L92 -20L70 -34L62 -6L42 -26L28 2L10 -22L-6 4L-22 -22L-42 0L-52 -28L-74 -8L-76 -34L-94 -22Z',
  '#C8AC68',
  stroke(
    times(7, (i) => `M${(i - 3) * 12} -126L${(i - 3) * 24} -34`),
    3,
    '#8C7040',
  ),
);
/**
 * The cape lies under the forearms, so that the arms he hugs himself with stay in sight.
 */
export const coldGrandpa = rigOf(
  {
    ...grandpa,
    face: 'scared',
    extra: 'none',
    top: { kind: 'shirt', colour: '#8890A0' },
    bottom: { kind: 'trousers', colour: '#60687C' },
    pose: { arms: hugging() },
  },
  {
    names: { idle: 'idle', talk: 'talk' },
    slots: { cape: { bone: 'torso', svg: strawCape, under: 'forearms' }, snowCap: snowCap(-186) },
    scale,
  },
);
/**
 * The level loops party for the grandparents, the child and the daughter once the money is spent,
 * so each of those rigs needs a movement of that name. The hula lengths of 1, 1.2 and 1.1 differ,
 * which keeps the dancers out of step.
 */
export const beachGrandpa = rigOf(
  {
    ...grandpa,
    face: 'happy',
    glasses: 'sun',
    hat: 'straw',
    top: { kind: 'shirt', colour: '#FF7C3C' },
    bottom: { kind: 'shorts', colour: '#2C9CE0' },
    shoes: 'bare',
  },
  { names: { idle: 'hips', talk: 'talk', party: hula(1) }, slots: { garland: garland(-62) }, scale },
);

export const grandma: Person = {
  age: 'grandma',
  build: 'plump',
  skin: 'light',
  skull: 'chubby',
  nose: 'round',
  hair: 'perm',
  hairColour: '#D8D0EC',
  glasses: 'round',
  marks: ['blush'],
};
/**
 * Eyes, brows and mouth are set one by one here, where the other rigs name a whole face. She sits
 * on the ground in both of her rigs, so she does not jump up when she gets well.
 */
export const illGrandma = rigOf(
  {
    ...grandma,
    eyes: 'tired',
    brows: 'sad',
    mouth: 'wobble',
    tint: 'blue',
    hat: 'beanie',
    hatColour: '#A8606C',
    turn: -0.4,
    top: { kind: 'cardigan', colour: '#88789C' },
    bottom: { kind: 'trousers', colour: '#585070' },
    pose: { sits: 'ground', arms: hugging() },
  },
  {
    names: { idle: 'idle', talk: 'talk' },
    slots: {
      thermometer: { bone: 'head', svg: limb('M0 0L-70 12', '#FFFFFF', 12) + shape(discs([[-74, 13, 11]]), '#4C9BE8', 4), x: -22, y: -30 },
    },
    scale,
  },
);
export const beachGrandma = rigOf(
  {
    ...grandma,
    face: 'happy',
    lips: '#E8486C',
    turn: -0.2,
    top: { kind: 'tshirt', colour: '#FFD040' },
    bottom: { kind: 'trousers', colour: '#FF6C9C' },
    shoes: 'bare',
    pose: { sits: 'ground', arms: [{ to: 'knee' }, { to: 'knee' }] },
  },
  {
    names: { idle: 'idle', party: hula(1.2) },
    slots: { garland: garland(-48), flower: { bone: 'head', svg: thing('hibiscus', { size: 76 }), x: 72, y: -166 } },
    scale,
  },
);

export const child: Person = { age: 'girl', skin: 'fair', hair: 'puffs', hairColour: '#6C3C2C', eyeShape: 'round', marks: ['freckles'] };
const sack = solid(
  'M-40 -84H40Q72 -20 58 52L36 42L20 56L0 44L-22 56L-38 42L-58 52Q-72 -20 -40 -84Z',
  '#B89468',
  shape(box(6, 4, 30, 26, 2), '#D8606C', 3),
);
/**
 * Has no talk, so she cannot be used as a speaker without adding one.
 */
export const coldChild = rigOf(
  {
    ...child,
    face: 'crying',
    tint: 'blue',
    turn: 0.4,
    top: { kind: 'plain', colour: '#98A8B0' },
    bottom: { kind: 'trousers', colour: '#60687C' },
    pose: { arms: hugging() },
  },
  { names: { idle: 'idle' }, slots: { sack: { bone: 'torso', svg: sack, under: 'forearms' }, snowCap: snowCap(-184) }, scale },
);
/**
 * The order matters: the neck covers the ring's right end, and the head, drawn after the beak,
 * covers the beak's base, since the beak starts at x 110 and the head reaches 118.
 */
const duckRing =
  limb('M-64 -8Q0 30 64 -8', '#FFDC40', 42) +
  limb('M74 -12Q96 -30 92 -58', '#FFDC40', 26) +
  shape('M110 -74l30 8l-30 12Z', '#FF8C32', 4) +
  shape(discs([[94, -68, 24]]), '#FFDC40') +
  dot(100, -74, 2);
export const beachChild = rigOf(
  { ...child, face: 'happy', top: { kind: 'striped', colour: '#20B8A8' }, bottom: { kind: 'shorts', colour: '#FF6C9C' }, shoes: 'bare' },
  {
    names: { idle: 'wave', party: { move: 'cheer', face: 'laughing' } },
    slots: { ring: { bone: 'torso', svg: duckRing, under: 'forearms' } },
    scale,
  },
);

/**
 * Has the same hair colour, skin and freckles as the child, and the family likeness rests on that.
 * Change them in both places.
 */
export const daughter: Person = {
  age: 'woman',
  stature: 'short',
  skin: 'fair',
  skull: 'heart',
  hair: 'wavy',
  hairColour: '#6C3C2C',
  marks: ['freckles'],
};
export const homeAgain = rigOf(
  { ...daughter, face: 'happy', turn: 0.4, top: { kind: 'dress', colour: '#9C6CE8' }, shoes: '#FF6C5C' },
  { names: { idle: 'wave', talk: 'talk', party: hula(1.1) }, slots: { garland: garland(-60) }, scale: 0.6 },
);

/**
 * Shared by the frozen man and the waiter. With the same build, turn, arms and scale, he is
 * recognised at once when only clothes, face and what he holds have changed.
 */
const collector: Person = {
  age: 'man',
  build: 'big',
  stature: 'short',
  skin: 'light',
  hairColour: '#302838',
  skull: 'brick',
  hair: 'slick',
  beard: 'pencil',
  nose: 'pointy',
  turn: 0.4,
};
/**
 * Two icicles are written out for one side, the outer one longer, with tips at y -104 and -90. The
 * slot then lifts them by 30.
 */
const icicles = both(shape('M30 -150l10 46l10 -46ZM64 -150l9 60l9 -60Z', '#DDF6FF', 4));
export const frozenCollector = rigOf(
  {
    ...collector,
    face: 'angry',
    tint: 'blue',
    top: { kind: 'suit', colour: '#383450' },
    holds: thing('abacus', { size: 120, y: -40 }),
    pose: { arms: [{ to: 'hip' }, [48, 60]] },
  },
  {
    names: { idle: 'idle', talk: 'talk' },
    slots: { icicles: { bone: 'head', svg: icicles, y: -30 }, snowCap: snowCap(-196) },
    scale: 0.52,
  },
);
/**
 * Needs no talk, unlike the frozen man, who has a line to say when the door opens.
 */
export const waiter = rigOf(
  {
    ...collector,
    face: 'relieved',
    top: { kind: 'shirt', colour: '#FFFFFF' },
    bottom: { kind: 'shorts', colour: '#383450' },
    holds: thing('cocktail', { size: 110, y: -44 }),
    pose: { arms: [{ to: 'hip' }, [48, 60]] },
  },
  { names: { idle: 'idle' }, slots: { garland: garland(-70) }, scale: 0.52 },
);

/**
 * Its idle is replaced by a sad shiver, while the guests below have a dance and no idle. The fox
 * is among them again, smaller, at 0.56 instead of 0.66.
 */
export const coldFox = animalRig('fox', { face: 'sad', pose: 'sit', names: { idle: { move: 'shiver', face: 'sad' } }, scale: 0.66 });
/** The warmth brings the whole wood out. */
export const guests = (['rabbit', 'bear', 'owl', 'fox'] as const).map((kind) =>
  animalRig(kind, { names: { dance: 'dance' }, scale: 0.56 }),
);
