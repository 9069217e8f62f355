/** She, with home-made ears; and what nine tails, some paint and a puppy make of her. Her feet stand on 0, 0. */
import {
  animal,
  both,
  colours,
  figure,
  fill,
  type Movement,
  type Person,
  puppet,
  rigOf,
  shadow,
  solid,
  star,
  stroke,
  type Worn,
} from 'art';
import { jaws, mouths } from 'art/people/features';
import { trim } from 'art/rig/tailor';

const girl: Person = {
  age: 'woman',
  hair: 'bob',
  hairColour: '#A4532F',
  nose: 'button',
  lips: 'none',
  face: 'begging',
  mouth: 'laugh',
  top: { kind: 'undershirt' },
  bottom: { kind: 'skirt', colour: colours.red },
  shoes: '#F7F1FF',
  scale: 1.06,
  pose: {
    arms: [
      [118, 30],
      [118, 30],
    ],
    hands: ['open', 'open'],
    legs: [
      [7, 0],
      [7, 0],
    ],
    turn: 0,
  },
};

const band = 'M-108 -8C-102 -88 -52 -117 0 -117S102 -88 108 -8';
const ear = solid(
  'M-100 -30C-118 -92 -116 -138 -104 -170C-68 -156 -36 -128 -18 -92Z',
  '#FF9440',
  fill('M-92 -40C-104 -88 -102 -118 -96 -140C-74 -128 -54 -108 -40 -84Z', '#FFE6D2'),
);
const homeMade = {
  ears: { bone: 'head', y: -104, under: 'skull', svg: both(ear) },
  hairBand: { bone: 'head', y: -104, under: 'hat', svg: stroke(band, 18) + stroke(band, 8, '#FF9440') },
};

const isArm = (slot: string) => /^(arm|hand)/.test(slot);
const isRight = (slot: string) => isArm(slot) && slot.includes('Right');

/** Mouth and chin stay as they are, for the lipstick. */
const looking = (face: string): Movement => {
  const look = { face, mouth: 'laugh', chin: jaws.laugh };
  return {
    duration: 3.4,
    steps: [
      { at: 0, ...look },
      { at: 3.1, ...look, eyes: 'closed' },
      { at: 3.25, ...look },
      { at: 3.4, ...look },
    ],
  };
};
const looks = { animation: looking('begging'), glad: looking('happy'), smug: looking('smug'), thrilled: looking('love') };

/** She blinks; her arms are pieces of their own. */
const whole = rigOf(girl, { names: looks, slots: homeMade, scale: girl.scale });
export const body = trim({ ...whole, slots: whole.slots.filter(({ name }) => !isArm(name)) });
export const leftArm = figure(girl, { only: (slot) => isArm(slot) && !isRight(slot) });
export const rightArm = figure(girl, { only: isRight });

// ---------------------------------------------------------------- her face

/** Something on her face, in its place. */
const onFace = (svg: string) => figure(girl, { worn: [{ name: 'own', bone: 'face', svg }], only: (slot) => slot === 'own' });

/** Between two words: it covers the laugh. */
const skin = '#FFD9BC';
const shut = (rim: number) => <path d="M-54 32Q0 46 54 32C58 72 32 94 0 94S-58 72-54 32Z" fill={skin} stroke={skin} stroke-width={rim} />;
export const speaking = onFace(shut(7) + mouths.talk());
export const speakingRed = onFace(
  <>
    {shut(12)}
    <path d="M-34 50Q-16 34 0 42Q16 34 34 50Q24 84 0 84T-34 50Z" fill={colours.red} stroke-width="5" />
    <path d="M-20 54Q0 50 20 54Q14 70 0 70T-20 54Z" fill="#7A1F33" stroke="none" />
  </>,
);

const foxPaint = (
  <>
    {both(fill('M60 8C74 4 86 -8 92 -28C98 -2 84 18 62 20Z', colours.red))}
    {both(stroke('M60 38L88 31M60 50L89 50', 5, colours.red))}
    {fill('M0 -96C11 -80 11 -68 0 -56C-11 -68 -11 -80 0 -96Z', colours.red)}
  </>
);
export const makeUp = onFace(
  <>
    {foxPaint}
    {stroke('M-54 32Q0 46 54 32C58 72 32 94 0 94S-58 72-54 32Z', 9, colours.red)}
  </>,
);

// ---------------------------------------------------------------- with the puppy

const puppy = <g transform="translate(-16 24)">{animal('pug', { pose: 'sit', face: 'laugh', scale: 0.8 })}</g>;
const holding: Person = {
  ...girl,
  holds: puppy,
  pose: { ...(girl.pose as object), arms: [[118, 30], { to: 'belly', x: -8, y: -22 }], hands: ['open', 'fist'] },
};
export const armWithPuppy = figure(holding, { only: (slot) => isRight(slot) || slot === 'held' });

// ---------------------------------------------------------------- the fox

const fox: Person = {
  age: 'woman',
  hair: 'wavy',
  hairColour: '#F3ECFF',
  nose: 'button',
  lips: 'none',
  eyes: 'half',
  brows: 'raised',
  mouth: 'smirk',
  scale: 1.12,
  top: { kind: 'robe', colour: colours.red, second: colours.yellow },
  shoes: 'bare',
  holds: puppy,
  pose: {
    arms: [[112, 40], { to: 'belly', x: -8, y: -22 }],
    hands: ['open', 'fist'],
    legs: [
      [6, 0],
      [6, 0],
    ],
    head: -4,
    turn: 0.2,
  },
};
const trueEar = solid(
  'M-98 -30C-124 -92 -126 -150 -112 -188C-70 -170 -34 -136 -16 -92Z',
  '#FFFDF8',
  fill('M-90 -44C-108 -92 -108 -128 -102 -154C-76 -138 -54 -114 -40 -84Z', '#FF9FB8'),
);
const redLips = (
  <>
    <path d="M-26 54Q-10 42 4 50Q18 40 38 40Q26 74 2 74Q-18 72 -26 54Z" fill={colours.red} stroke-width="5" />
    {stroke('M-26 54Q10 62 44 36', 5)}
  </>
);
const foxWear = {
  ears: { bone: 'head', y: -104, under: 'skull', svg: both(trueEar) },
  paint: { bone: 'face', under: 'glasses', svg: foxPaint },
  lips: { bone: 'face', under: 'nose', svg: redLips },
};
/** She breathes, she blinks, she knows. */
export const foxAlive = rigOf(fox, { names: { animation: 'idle' }, slots: foxWear, scale: fox.scale });

const worn = (slots: Record<string, Omit<Worn, 'name'>>) => Object.entries(slots).map(([name, extra]) => ({ name, ...extra }));
const before = figure(holding, { worn: worn(homeMade) });
const after = figure(fox, { worn: worn(foxWear) });
/** Grows to three times its size, then it is larger than she is. */
const burst = (colour: string, points: number, radius: number) => fill(star(points, radius, 0.72), colour);

/** The light takes her, and gives back a fox. */
export const transformation = puppet({
  parts: {
    her: { art: { girl: before, fox: after } },
    glow: { art: burst('#FFD34E', 16, 157), at: [0, -300] },
    light: { art: burst('#FFFBE6', 12, 143), at: [0, -300] },
  },
  animations: {
    animation: {
      duration: 1,
      times: 1,
      parts: {
        her: { x: [0, -5, 5, -6, 6, -8, 8, -10, 10, 0], y: [0, -20, -50] },
        glow: { turn: [0, 90], wide: [0.05, 0.5, 0.9, 3], tall: [0.05, 0.5, 0.9, 3] },
        light: { turn: [0, -60], wide: [0.05, 0.3, 0.6, 2.9], tall: [0.05, 0.3, 0.6, 2.9] },
      },
    },
    animation2: {
      duration: 1,
      times: 1,
      parts: {
        her: { y: [-50, -50, -50, 0, 0, 0], tall: [1, 1, 1.04, 0.94, 1.02, 1], wide: [1, 1, 0.97, 1.05, 0.99, 1] },
        glow: { turn: [90, 200], wide: [3, 3.2, 1.5, 0.05, 0, 0], tall: [3, 3.2, 1.5, 0.05, 0, 0] },
        light: { turn: [-60, -150], wide: [2.9, 3, 0.9, 0, 0, 0], tall: [2.9, 3, 0.9, 0, 0, 0] },
      },
      show: { her: { 0: 'fox' } },
    },
  },
});

export const herShadow = shadow(120);
