/** Grandpa from snowman to massage chair, and Granny. */
import {
  animal,
  between,
  both,
  box,
  dot,
  fill,
  hugging,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  put,
  rigOf,
  shape,
  solid,
  stroke,
} from 'art';

const scale = 0.8;
const snow = '#F8FCFF';
/**
 * `as const` keeps the values as literal names instead of plain strings, also where the object is
 * spread into a larger one.
 */
const talks = { idle: 'idle', talk: 'talk' } as const;
/**
 * One arm goes up by as much as the other goes down, and the head leans by a quarter: 22 gives
 * arms at 22 and -22 and a head at 5.5.
 */
const waving = (up: number): Pose => ({
  arms: [
    { to: 'aside', y: up },
    { to: 'aside', y: -up },
  ],
  hands: ['open', 'open'],
  head: up / 4,
});
/**
 * Swings between two mirrored poses, so the arms change places.
 */
const party: Movement = between(0.8, waving(22), waving(-22), 'laughing');
const patch = (x: number, y: number, colour: string) =>
  put(shape(box(-14, -13, 28, 26, 2), colour, 4) + stroke('M-18 -4h9M9 5h9', 3), { x, y, turn: 10 });

// ---------------------------------------------------------------- Grandpa

const grandpa: Person = {
  age: 'grandpa',
  build: 'slim',
  stature: 'short',
  skin: 'fair',
  skull: 'long',
  nose: 'bulb',
  eyeShape: 'droopy',
  browShape: 'bushy',
  hair: 'horseshoe',
  hairColour: '#DCDCE8',
  beard: 'handlebar',
  marks: ['blush', 'forehead'],
  turn: 0.2,
  top: { kind: 'shirt', colour: '#8C9478' },
  bottom: { kind: 'trousers', colour: '#68607C' },
};
/**
 * Everything but expression, tint and pose comes from `grandpa`, so he stays the same man under
 * the snow.
 */
const frozen: Person = { ...grandpa, eyes: 'wide', brows: 'sad', mouth: 'chatter', tint: 'blue', pose: { arms: hugging() } };

const twig = limb('M70 -110L124 -156M104 -140L130 -130M110 -146L108 -174', '#8A5A3C', 9);
/**
 * The lower lump is drawn first and the upper one laps over it, which hides the seam between them.
 */
const snowBody = (
  <>
    {both(twig)}
    {solid('M-100 92Q-140 10 -84 -40H84Q140 10 100 92Q0 108 -100 92Z', snow, '', 12)}
    {solid('M-60 -146Q-112 -104 -88 -36Q0 6 88 -36Q112 -104 60 -146Q0 -116 -60 -146Z', snow, dot(4, -94, 9) + dot(6, -54, 9), 12)}
    {dot(6, 26, 9)}
    {both(shape('M20 102Q18 78 48 78T84 102Z', '#5C4860', 5))}
  </>
);
const snowCap =
  solid(
    'M-88 -140Q-104 -214 -40 -222Q0 -256 46 -220Q104 -212 88 -140Q76 -128 68 -150Q50 -140 36 -164Q10 -150 -10 -168Q-40 -146 -60 -160Q-72 -126 -88 -140Z',
    snow,
  ) + animal('bird', { scale: 0.8, x: 6, y: -232, face: 'happy', colour: '#F2705B' });
/**
 * Snow and cap hang on the bones of an ordinary figure, so they follow his idle and talking
 * movements.
 */
export const snowman = rigOf(frozen, {
  names: talks,
  slots: { drift: { bone: 'hips', svg: snowBody }, cap: { bone: 'head', svg: snowCap } },
  scale,
});
/**
 * The later keys win: only eyes and tint change, while the sad brows, the chattering mouth and the
 * hugging arms stay from `frozen`.
 */
export const swept = rigOf(
  { ...frozen, eyes: 'open', tint: 'none' },
  { names: talks, slots: { patch: { bone: 'hips', svg: patch(-24, 40, '#D9A441') } }, scale },
);

/**
 * The band is one path stroked twice. The 8 wide colour over the 16 wide line leaves a rim of 4 on
 * each side.
 */
const muffs =
  stroke('M-88 -110Q-92 -206 0 -206T88 -110', 16) +
  stroke('M-88 -110Q-92 -206 0 -206T88 -110', 8, '#2FB8B0') +
  both(shape(puff(88, -96, 22, 30, 8), '#8FF0DC', 5));
/**
 * The base for the three warm rigs below, which differ in pose and expression; a change of clothes
 * here reaches all of them.
 */
const inDown: Person = {
  ...grandpa,
  build: 'big',
  face: 'happy',
  top: { kind: 'hoodie', colour: '#FF8C32' },
  bottom: { kind: 'trousers', colour: '#3C64B0' },
  shoes: '#8A5A3C',
};
/**
 * The seams go under the forearms, or they would run across the arms in front of the chest.
 */
const downs = {
  quilting: {
    bone: 'torso',
    under: 'forearms',
    svg: stroke('M-64 -92Q0 -74 64 -92M-88 -56Q0 -34 88 -56M-84 -28Q0 -10 84 -28', 5, '#C45C24') + stroke('M2 -104V-8', 6, '#FFF3DC'),
  },
  muffs: { bone: 'head', svg: muffs },
};
export const warm = rigOf({ ...inDown, pose: 'point' }, { names: talks, slots: downs, scale });
export const seated = rigOf({ ...inDown, brows: 'sad', pose: 'chair' }, { names: talks, slots: downs, scale });
/**
 * The only one of Grandpa's rigs with `party`, which the level plays on `pamperedGrandpa` when the
 * money is spent. That name must stay here.
 */
export const pampered = rigOf({ ...inDown, face: 'relieved', pose: 'chair' }, { names: { ...talks, party }, slots: downs, scale });

// ---------------------------------------------------------------- Granny

const granny: Person = {
  age: 'grandma',
  stature: 'short',
  skin: 'light',
  skull: 'chubby',
  nose: 'round',
  eyeShape: 'oval',
  hair: 'braids',
  hairColour: '#E4E0EC',
  marks: ['blush', 'folds'],
  lips: 'none',
  turn: -0.4,
};
/**
 * Drawn about the middle of its own lower edge, then lifted by 156 onto the head.
 */
const newspaperHat = put(
  solid('M-92 0L0 -86L92 0Z', '#EEEAE0', stroke('M-20 -46H20M-36 -32H36M-50 -18H-6M8 -18H50', 4, '#9894A0')) +
    shape('M-112 -6H112L96 24H-96Z', '#DCD8D0', 5),
  { y: -156, turn: -6 },
);
export const cold = rigOf(
  {
    ...granny,
    eyes: 'sad',
    brows: 'sad',
    mouth: 'chatter',
    top: { kind: 'cardigan', colour: '#9C7C8C', second: '#C8C0B0' },
    bottom: { kind: 'trousers', colour: '#5C6C7C' },
    pose: { sits: 'ground', arms: hugging() },
  },
  { names: talks, slots: { paper: { bone: 'head', svg: newspaperHat } }, scale: 0.76 },
);
/**
 * The brim is drawn after the crown and covers its lower edge.
 */
const furHat =
  solid('M-76 -150Q-80 -226 0 -226T76 -150Z', '#A060E0') +
  shape(puff(0, -152, 92, 22, 13), '#FFF8F0', 5) +
  shape(puff(0, -232, 20, 18, 7), '#FFF8F0', 5);
/**
 * `cold` is the idle movement with a begging face. The scene starts her with it, and the level
 * changes her to `idle` once she has the bed. `party` is needed for the end.
 */
export const wrapped = rigOf(
  {
    ...granny,
    build: 'plump',
    face: 'happy',
    top: { kind: 'coat', colour: '#A060E0', second: '#FFF8F0' },
    bottom: { kind: 'trousers', colour: '#E8508C' },
    pose: {
      sits: 'ground',
      arms: [
        { to: 'belly', x: 16 },
        { to: 'belly', x: 16 },
      ],
    },
  },
  {
    names: { ...talks, cold: { move: 'idle', face: 'begging' }, party },
    slots: {
      fur: { bone: 'head', svg: furHat, y: -16 },
      collar: { bone: 'torso', svg: shape(puff(0, -112, 60, 14, 10), '#FFF8F0', 5), under: 'forearms' },
    },
    scale: 0.76,
  },
);
/**
 * One side is drawn and mirrored. It is a picture of its own because the level hides it when
 * Granny gets her bed, while she herself stays.
 */
export const chill = both(stroke('M104 -110l12 14l-12 14l12 14l-12 14M126 -96l9 11l-9 11l9 11', 5, '#3C8CE0'));

/**
 * Drawn around its middle, since the level enlarges it from 0.8 to 1 while it drifts.
 */
export const flyingSnow =
  shape(puff(0, 0, 62, 44, 8), snow, 4) +
  shape(puff(84, -56, 22, 18, 6), snow, 4) +
  shape(puff(-70, 66, 26, 20, 6), snow, 4) +
  dot(90, 40, 11, snow) +
  dot(-76, -50, 9, snow);
/**
 * It lies flat about 0, and the level shows it only while the frozen ground is there.
 */
export const sweptSnow =
  solid('M-104 6Q-110 -34 -66 -36Q-30 -60 10 -38Q70 -54 84 -22Q112 -18 106 6Q0 20 -104 6Z', snow) + fill('M-90 4Q0 -8 96 4Z', '#C4D8F8');
