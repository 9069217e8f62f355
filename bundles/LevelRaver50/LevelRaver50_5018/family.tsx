/** Granny, who thinks that everybody is starving; the girl, who agrees; and those who had hoped to stay out of it. */
import { animal, animalRig, both, limb, type Person, person, puppet, rigOf, shape, solid, stranger, stroke, thing } from 'art';
import type { Movement } from 'art/people/movements';
import { inParts } from 'art/people/parts';
import type { Pose } from 'art/people/poses';
import { kelp } from './fillings';

const she: Person = {
  ...stranger('zongzi', { age: 'grandma' }),
  skin: 'tan',
  skull: 'chubby',
  nose: 'button',
  build: 'big',
  hair: 'topknot',
  hairColour: '#F4F0F4',
  face: 'happy',
  top: { kind: 'apron', colour: '#F2545B' },
};
/** She rubs her hands; spread out, they would hide what is in the fridge. */
const rubbing = (by: number): Pose => ({
  arms: [
    { to: 'belly', x: 10, y: 16 + by },
    { to: 'belly', x: 10, y: 16 - by },
  ],
});
const scheming: Movement = {
  duration: 0.44,
  steps: [
    { at: 0, mouth: 'talk', head: -3, ...rubbing(12) },
    { at: 0.22, mouth: 'smile', head: 3, ...rubbing(-12) },
    { at: 0.44, head: -3, ...rubbing(12) },
  ],
};
const permAboveFace = 106;
export const granny = rigOf(
  { ...she, pose: rubbing(0) },
  {
    names: { idle: 'idle', talk: scheming, sorry: { move: 'shock', face: 'shocked' } },
    slots: { perm: { bone: 'face', svg: kelp, y: -permAboveFace } },
  },
);
export const permHeight = permAboveFace - inParts(she).at('face')[1];
export const grannyOnTop = rigOf(
  { ...she, face: 'laughing', pose: { sits: 'ground', arms: [{ to: 'high' }, { to: 'high' }], hands: ['thumb', 'open'] } },
  { names: { idle: 'idle' }, scale: 0.74 },
);

const bowl = solid('M-44 -52H56Q54 -6 24 0V8H-12V0Q-42 -6 -44 -52Z', '#FFFFFF', stroke('M-44 -36H56', 7, '#3A55B0'));
const child: Person = {
  ...stranger('nibbler', { age: 'girl' }),
  skin: 'tan',
  hair: 'puffs',
  hairColour: '#33242E',
  glasses: undefined,
  marks: ['blush'],
  face: 'happy',
  top: { kind: 'dress', colour: '#FFD34E' },
  scale: 0.66,
};
export const girl = rigOf(
  {
    ...child,
    pose: {
      arms: [
        { to: 'chest', x: 40, y: -10 },
        { to: 'chest', x: 44, y: -24 },
      ],
      hands: ['fist', 'fist'],
      turn: 0.6,
    },
    holds: { left: limb('M-4 16L-64 -74M6 16L-40 -88', '#F2545B', 15), right: bowl },
  },
  {
    names: { idle: 'idle', talk: 'talk', agog: { move: 'idle', face: 'love' }, thrilled: { move: 'cheer', face: 'love' } },
    scale: child.scale,
  },
);
export const angryGirl = rigOf({ ...child, face: 'furious', pose: 'hips' }, { names: { idle: 'angry', talk: 'talk' }, scale: child.scale });

// ---------------------------------------------------------------- Grandpa, caught snacking in the larder

const snack = thing('iceCream', { size: 110, y: -30, x: 14 });
const he: Person = {
  ...stranger('larder', { age: 'grandpa' }),
  skin: 'fair',
  hair: 'horseshoe',
  build: 'plump',
  top: { kind: 'undershirt' },
  bottom: { kind: 'shorts' },
  holds: { right: snack, over: 'hand' },
  scale: 0.62,
};
export const grandpa = (['chew', 'small'] as const).map((mouth, i) =>
  person({ ...he, face: 'shocked', mouth, pose: { arms: [[6, -4], { to: 'chest', x: 6, y: i * -10 }], hands: ['mitten', 'fist'] } }),
);
export const gladGrandpa = rigOf(
  { ...he, face: 'laughing', pose: { arms: [[6, -4], { to: 'chest', x: 6 }], hands: ['mitten', 'fist'] } },
  { names: { idle: 'idle' }, scale: he.scale },
);
export const grandpasCrown = 62 - inParts(he).at('face')[1];
/** What the sack was hiding. */
export const hoard =
  thing('cupcake', { size: 58, x: -40, y: -26 }) + thing('cookie', { size: 50, x: 42, y: -22 }) + thing('slice', { size: 58, y: -22 });

// ---------------------------------------------------------------- the livestock

export const pig = animalRig('pig', { face: 'smug', names: { idle: 'idle' }, scale: 0.72 });
export const pigInside = animalRig('pig', { crop: 'head', face: 'laugh', names: { idle: 'idle' }, scale: 0.86 });
export const duck = animal('duck', { face: 'smug', scale: 0.72 });
const wing = solid('M36 -60Q70 -110 84 -92Q90 -70 76 -64Q80 -48 64 -44Q60 -30 40 -34Z', '#9A7050', '', 4);
export const startledDuck = puppet({
  parts: { wings: { art: both(wing), joint: [0, -44] }, body: { art: animal('duck', { face: 'scared', scale: 0.72 }) } },
  animations: { idle: { duration: 0.24, parts: { wings: { tall: [1, 0.3, 1] } } } },
});
export const feather = shape('M44 14Q48 -10 74 -8Q70 16 44 14Z', '#C8A078', 3) + stroke('M38 18L64 0', 3);
export const robbedDuck = animal('duck', { face: 'angry', scale: 0.72 });
export const nest =
  shape('M-58 -30Q0 -16 58 -30Q56 2 30 2H-30Q-56 2 -58 -30Z', '#E8BC5A', 5) +
  stroke('M-48 -16L-10 -8M0 -16L44 -10M-30 -4L20 -6M-58 -30l-10 -6M58 -30l10 -8', 3, '#A8762C');
