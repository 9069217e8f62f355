/** Who lives here, what hangs and stands about, and all that goes off. */
import {
  animal,
  around,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
} from 'art';
import { halo } from 'art/places/brush';
import { gold, red, written } from './tiles';
import { dotted } from './yard';

// ---------------------------------------------------------------- people

const grandpa: Person = {
  age: 'grandpa',
  stature: 'short',
  build: 'normal',
  skin: 'fair',
  skull: 'oval',
  nose: 'bulb',
  browShape: 'bushy',
  hair: 'horseshoe',
  hairColour: '#F4F0F8',
  beard: 'goatee',
  marks: ['forehead'],
  shoes: '#3B3550',
  scale: 0.92,
};
/**
 * Amazed and hopeful have no movement of their own; they use the idle one with another face.
 * Build, skull and hair come from the shared `grandpa`, so that he is still the same man when the
 * cheerful figure takes his place.
 */
export const glumGrandpa = rigOf(
  { ...grandpa, eyes: 'sad', brows: 'sad', mouth: 'frown', top: { kind: 'coat', colour: '#7E86A0', second: '#C9CCD8' }, pose: 'crossed' },
  {
    names: { idle: 'idle', talk: 'talk', amazed: { move: 'idle', face: 'shocked' }, hopeful: { move: 'idle', face: 'happy' } },
    scale: grandpa.scale,
  },
);
/**
 * What follows the spread replaces the shared value and doesn't add to it: the blush takes the
 * place of the forehead lines. He knows no `talk`, so a speaker can't make him move his mouth
 * unless that name is added here.
 */
export const gladGrandpa = rigOf(
  {
    ...grandpa,
    face: 'laughing',
    marks: ['blush'],
    hat: 'beanie',
    hatColour: red,
    top: { kind: 'robe', colour: '#F2A33B', second: red },
    pose: { arms: [{ to: 'hip' }, { to: 'high', x: -16 }], hands: ['fist', 'open'] },
  },
  { names: { idle: 'idle' }, scale: grandpa.scale },
);
/** Has smelt the dumplings. */
export const grandchild = person({
  ...stranger('dumplings', { age: 'girl' }),
  hair: 'puffs',
  hairColour: '#2B2233',
  skin: 'fair',
  glasses: undefined,
  face: 'laughing',
  top: { kind: 'coat', colour: '#FF6A5E', second: '#FFFFFF' },
  pose: 'cheer',
  scale: 0.5,
});

export const neighbour = rigOf(
  {
    age: 'man',
    build: 'plump',
    stature: 'squat',
    skin: 'tan',
    skull: 'broad',
    hair: 'messy',
    hairColour: '#2B2233',
    beard: 'stubble',
    face: 'angry',
    top: { kind: 'pyjamas', colour: '#6FD9C0' },
    pose: 'scold',
  },
  { names: { idle: 'idle', talk: 'talk' }, scale: 0.56 },
);

// ---------------------------------------------------------------- about the house

const globe = 'M-22 -38H22C66 -34 66 34 22 38H-22C-66 34 -66 -34 -22 -38Z';
/** Lanterns hang from their 0, 0. */
export const missingLantern =
  stroke('M0 0V14', 4, '#54404F') +
  put(
    dotted(`${globe}M-14 -38C-36 -20 -36 20 -14 38M14 -38C36 -20 36 20 14 38`, '#C8485A') +
      stroke('M-22 -40H22M-22 40H22M0 40V56M-7 70L0 54L7 70', 6, '#C8485A'),
    { y: 50 },
  );
/**
 * Moved down by 50, so the cord that starts at -50 begins exactly at the hook. The globe uses the
 * same outline at the same depth as the dotted one, and the lit lantern therefore covers its
 * placeholder without a shift.
 */
export const lantern = (
  <g transform="translate(0 50)">
    {halo(0, 0, 96, '#FFC060', 0.75)}
    {stroke('M0 -50V56', 4)}
    {shape('M-6 50H6L11 78H-11Z', gold, 4)}
    {solid(
      globe,
      red,
      halo(0, 0, 44, '#FFD98A', 0.9) + stroke('M-14 -38C-40 -20 -40 20 -14 38M14 -38C40 -20 40 20 14 38M0 -38V38', 3, '#C8283A'),
      4,
    )}
    {[-45, 34].map((y) => shape(box(-24, y, 48, 11, 4), gold, 4))}
  </g>
);

const paper = '#FFE9C8';
/**
 * Eight petals stand 45 degrees apart. The small dot at 16, -39 lies about 22 degrees off its
 * petal, so the turned copies fall midway between the petals.
 */
export const paperCut = (
  <>
    {fill(puff(0, 0, 48, 48, 16), red)}
    {around(8, fill('M0 -14C-12 -24 -8 -36 0 -42C8 -36 12 -24 0 -14Z', paper) + dot(0, -28, 3.5, red) + dot(16, -39, 3.5, paper))}
    {fill(star(8, 10, 0.55), paper)}
  </>
);

export const flowerPot = (
  <>
    {shadow(44)}
    {limb('M0 -40V-96', '#5E9A5A', 9)}
    {both(shape('M0 -46Q14 -74 40 -66Q30 -42 0 -46Z', '#6FB36A', 4))}
    {thing('blossom', { y: -108, size: 58 })}
    {solid('M-36 -42H36L26 0H-26Z', '#5F86C8', stroke('M-36 -28H36', 5, '#E9F0FF'), 6)}
  </>
);
/**
 * The embers are drawn before the bowl. Their middle is level with its rim at -56, so the bowl
 * hides their lower half and they seem to lie inside it.
 */
export const brazier = (
  <>
    {shadow(96)}
    {both(limb('M50 -24L64 -4', '#4A4660', 14))}
    {shape(puff(0, -56, 76, 14, 11), '#FF8A3F', 5)}
    {solid('M-94 -56H94Q84 -14 0 -14T-94 -56Z', '#6A6384', stroke('M-90 -44H90', 4, '#D9A566'))}
  </>
);
export const flames = effect('flame', { scale: 0.62 });

// ---------------------------------------------------------------- what goes off

const burst = (colour: string, second: string) =>
  halo(0, 0, 110, colour, 0.35) + around(14, stroke('M0 -26V-66', 6, colour) + dot(0, -84, 6, second) + dot(11, -48, 4, '#FFFFFF'));
/**
 * Gives the sizes of one burst over a loop of seven keys. `at` is the key at which it starts at
 * 0.1; it then grows to 1.1 and is gone for two keys. It must lie between 0 and 6, as a larger one
 * would make the index negative.
 */
const opens = (at: number) => {
  // Turns the list round by `at`, and the 6 keeps the remainder from going below zero. For 4 the
  // result is 1.05, 1.1, 0, 0, 0.1, 0.9: the burst is already open when the loop begins.
  const sizes = [0.1, 0.9, 1.05, 1.1, 0, 0].map((_, i, all) => all[(i + 6 - at) % 6]);
  // The first size is repeated at the end, so the loop closes without a jump. Width and height get
  // the same values, which keeps the burst round.
  return { wide: [...sizes, sizes[0]], tall: [...sizes, sizes[0]] };
};
/**
 * The starts at keys 4, 5 and 2 are staggered so that the sky is not empty at any key: when the
 * first and second bursts are both gone, at key 3, the third stands at 0.9.
 */
export const fireworks = puppet({
  parts: {
    one: { art: burst(gold, '#FF8FB1') },
    two: { art: burst('#6FE9FF', '#FFFFFF'), at: [350, -10], size: [0.85, 0.85] },
    three: { art: burst('#FF7FA8', gold), at: [170, -50], size: [0.75, 0.75] },
  },
  animations: { animation: { duration: 2.2, parts: { one: opens(4), two: opens(5), three: opens(2) } } },
});

/**
 * Size and tilt end on the values they began with, so the flash can throb over and over without a
 * jerk.
 */
export const bang = puppet({
  parts: {
    flash: { art: shape(star(12, 130, 0.62, 0.25), '#FF8A3F') + fill(star(10, 96, 0.66), '#FFE98A') + written('炮', 96, { colour: red }) },
  },
  animations: { animation: { duration: 0.24, parts: { flash: { wide: [0.8, 1.15, 0.8], tall: [0.8, 1.15, 0.8], turn: [-5, 5, -5] } } } },
});

/** It stands on its stick at 0, 0. */
export const rocket = (
  <>
    {limb('M22 -70V-4', '#D9A566', 9)}
    {stroke('M-4 -50Q-2 -22 -22 -26T-44 -12', 5)}
    {both(shape('M26 -96L50 -46L26 -54Z', gold, 5))}
    {solid(box(-30, -176, 60, 128, 8), red, stroke('M-34 -150L34 -170M-34 -112L34 -132M-34 -74L34 -94', 11, '#FFF3DC'), 6)}
    {solid('M-42 -172L0 -228L42 -172Z', gold)}
  </>
);
/**
 * Pose and scale are the same for each face, so only the expression changes when one picture
 * replaces another in flight.
 */
const rider = (face: 'silly' | 'scared' | 'laugh') => animal('monkey', { pose: 'cheer', face, scale: 0.7 });
/**
 * Five zeros hold the height while the rocket only shakes on the ground. With the twelve heights
 * after them they make 17 keys, as many as `x`, `turn`, `wide` and `tall` have; a key added to one
 * list belongs in the others too.
 */
const still = (count: number) => Array<number>(count).fill(0);

/** He has climbed the rocket. Lit, it shakes, loops across the yard and makes for the sky. */
export const monkey = puppet({
  parts: {
    flight: { joint: [0, -120] },
    flame: { art: { lit: put(effect('flame', { scale: 0.8 }), { turn: 180 }) }, shows: '', on: 'flight', at: [0, -56] },
    rocket: { art: rocket, on: 'flight' },
    monkey: { art: { silly: rider('silly'), scared: rider('scared'), laugh: rider('laugh') }, on: 'flight', at: [-50, -44] },
  },
  animations: {
    animation: { duration: 0.6, parts: { monkey: { y: [0, -16, 0], turn: [-6, 6, -6] } } },
    animation2: {
      duration: 4,
      times: 1,
      even: true,
      parts: {
        flight: {
          x: [0, -5, 5, -5, 0, -50, -270, -480, -500, -300, -90, -80, -230, -280, -280, -280, -280],
          y: [...still(5), -190, -300, -220, -20, 60, -90, -340, -520, -620, -620, -620, -620],
          turn: [0, 4, -4, 4, 0, -40, -90, -140, -210, -280, -340, -385, -390, -360, -360, -360, -360],
          wide: [1, 1, 1, 1, 1, 1.1, 1.3, 1.5, 1.6, 1.5, 1.2, 0.9, 0.5, 0, 0, 0, 0],
          tall: [1, 1, 0.95, 0.9, 0.8, 1.2, 1.3, 1.5, 1.6, 1.5, 1.2, 0.9, 0.5, 0, 0, 0, 0],
        },
      },
      show: { monkey: { 0: 'scared', 2: 'laugh' }, flame: { 0: 'lit' } },
    },
  },
});

/** The biggest firework of the night, and he loves it. */
export const monkeyStar = (
  <>
    {halo(0, 0, 210, '#FFE98A', 0.7)}
    {around(18, stroke('M0 -100V-150', 8, gold) + dot(0, -172, 8, '#FF7FA8') + dot(23, -130, 6, '#FFFFFF'))}
    {put(put(rocket, { x: 14, y: 130 }) + put(rider('laugh'), { y: 92, x: -44 }), { turn: 22 })}
  </>
);
