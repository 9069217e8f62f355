/** The clerk and her husky, each in the other's body. Both stand on 0, 0. */
import {
  animal,
  animalRig,
  around,
  both,
  box,
  dot,
  fill,
  limb,
  type Person,
  person,
  puppet,
  put,
  shape,
  solid,
  stranger,
  stroke,
  thing,
} from 'art';
import { hand } from 'art/people/hands';
import { inParts } from 'art/people/parts';
import { oval } from 'art/places/brush';

const fur = '#667494';
const white = '#F8F6FF';
const turquoise = '#23C4C9';
const marigold = '#FFB23E';
const navy = '#39457E';

export const blossom = (x: number, y: number, colour = '#FFF3A8') =>
  put(around(5, dot(0, -10, 7, colour)) + dot(0, 0, 5, '#FF6F91'), { x, y });
const collar = limb('M-52 0Q0 22 52 0', '#EE3B48', 24) + shape(oval(0, 30, 14), '#FFC62E', 4);

// ---------------------------------------------------------------- the woman

const clerk: Person = {
  ...stranger('overtime', { age: 'woman' }),
  skin: 'light',
  stature: 'middle',
  build: 'big',
  skull: 'round',
  nose: 'button',
  eyeShape: 'round',
  hair: 'wavy',
  hairColour: '#7A3E2A',
  glasses: undefined,
  marks: ['pearls', 'mole'],
  top: { kind: 'pyjamas', colour: marigold },
  bottom: { kind: 'pyjamas', colour: marigold },
  scale: 1.14,
};
export const woman = inParts(clerk);
const faceHeight = -woman.at('face')[1];

/** She sits up and begs, whatever she has on. */
function begging(sleeve: string, change: Person, trimmings = '') {
  const parts = inParts({ ...clerk, ...change });
  const [x, y] = parts.at('armRight1');
  const paw =
    limb(`M${x} ${y + 6}L${x + 26} ${y + 84}`, sleeve, 38) +
    limb(`M${x + 26} ${y + 84}Q${x + 14} ${y + 30} ${x - 14} ${y + 30}`, sleeve, 36) +
    put(hand('fist', { size: 1.25 }), { x: x - 18, y: y + 32, turn: 18 });
  return puppet({
    parts: {
      trunk: { art: parts.body() + trimmings + put(collar, { y: 104 - faceHeight }) },
      left: { art: put(paw, { flip: true }), joint: [-x, y] },
      right: { art: paw, joint: [x, y] },
    },
    animations: { idle: { duration: 0.6, parts: { left: { turn: [0, -9, 0] }, right: { turn: [9, 0, 9] } } } },
  });
}
const suit: Person = { top: { kind: 'suit', colour: navy }, bottom: { kind: 'skirt', colour: navy } };
const flowers = [-60, 0, 60].map((x) => blossom(x, 250 - faceHeight + (x ? 0 : 20))).join('');
export const outfits = {
  ladyFatCasual1: begging(marigold, {}),
  ladyFatCasual2: begging(
    turquoise,
    { top: { kind: 'tshirt', colour: turquoise }, bottom: { kind: 'shorts', colour: '#FF6F91' } },
    flowers,
  ),
  ladyFatUniform: begging(navy, suit),
  ladyUniform: begging(navy, { ...suit, build: 'normal' }),
  ladyCasual1: begging(marigold, { build: 'normal' }),
};
const tongue = shape('M-18 62H22V96Q2 122 -18 96Z', '#FF7F96', 5) + stroke('M2 66V92', 3, '#C9405E');
export const panting = [{ name: 'tongue', bone: 'face', svg: tongue }];
export const darkRings = woman.on('face', both(stroke('M18 14Q40 30 64 10', 9, '#7A5AA890')));
export const briefcaseInMouth = woman.on('face', thing('briefcase', { size: 170, y: 130 }));
export const crown = woman.on('face', thing('crown', { size: 130, y: -150, turn: 8 }));

export const tail = solid('M0 14C60 30 122 -6 112 -96C84 -56 44 -40 0 -26Z', fur, fill('M70 -110H130V-20L96 -34L92 -14Z', white));

// ---------------------------------------------------------------- the dog, in her glasses

export const headHeight = 330;
const headScale = 1.9;
export const glasses = (
  <>
    {both(
      stroke('M12 -22Q44 -56 92 -52Q86 18 48 18Q14 16 12 -22Z', 15) +
        stroke('M12 -22Q44 -56 92 -52Q86 18 48 18Q14 16 12 -22Z', 7, '#FF4F8B'),
    )}
    {stroke('M-12 -22H12', 7, '#FF4F8B')}
    {both(shape(oval(116, -58, 11), '#FFFDF5', 4))}
  </>
);
export const head = (face: 'smug' | 'angry') =>
  animalRig('husky', { crop: 'head', face, names: { idle: 'idle', talk: 'talk' }, scale: headScale });
export const weary =
  both(stroke('M24 30Q50 46 78 26', 9, '#7A5AA8A0')) + stroke('M-30 -96V-66M-10 -102V-62M10 -102V-62M30 -96V-66', 6, '#39306A');

const trunk = (half: number) => `M-62 -250C${-half - 14} -170 ${-half - 30} -30 0 -30S${half + 14} -170 62 -250Z`;
const feet = both(limb('M44 -60V-24', fur, 58) + solid(oval(52, -16, 42, 20), white, stroke('M46 -14V2M66 -14V2', 4), 4));
/** Paws on her hips: she has never stood any other way. */
const arms = (half: number, sleeve: string) =>
  both(
    limb(`M62 -212L${half + 44} -160L${half + 2} -122`, fur, 42) +
      (sleeve && limb(`M62 -212L${half + 24} -174`, sleeve, 50)) +
      shape(oval(half - 4, -118, 23), white, 5),
  );
const body = (half: number, clothes = '', sleeve = '') =>
  feet +
  arms(half, sleeve) +
  solid(trunk(half), fur, fill(oval(0, -120, half * 0.66, 84), white) + clothes, 12) +
  both(shape(oval(half - 4, -118, 23), white, 5));
const shirt = both(shape('M10 -260Q12 -140 44 -76H190V-260Z', turquoise, 5) + blossom(52, -186) + blossom(66, -106) + blossom(112, -150));
const garland = [-60, -32, 0, 32, 60]
  .map((x, i) =>
    put(around(5, shape(oval(0, -11, 9), i % 2 ? '#FFE04A' : '#FF6F91', 3)) + dot(0, 0, 7, white), { x, y: -196 - (x * x) / 130 }),
  )
  .join('');
const [slim, fat] = [80, 128];

export const bare = body(slim);
export const inShirt = body(slim, shirt, turquoise);
export const garlanded = inShirt + garland;
export const fatBare = body(fat);
export const fatInShirt = body(fat, shirt, turquoise) + garland;
export const inSuit = body(
  slim,
  shape('M-190 -260H-40L0 -140L40 -260H190V-60H-190Z', navy, 5) + shape('M0 -226L14 -170L0 -146L-14 -170Z', '#EE3B48', 4),
  navy,
);
export const floweredTail = tail + put(blossom(0, 0, '#FF6F91'), { x: 78, y: -30, scale: 1.6 });
export const sunHat = thing('hibiscus', { size: 84, x: -84, y: -104 });
export const shades = both(shape('M12 -22Q44 -56 92 -52Q86 18 48 18Q14 16 12 -22Z', '#2A2438') + stroke('M44 -26L62 -36', 5, white));

const splat = (x: number, y: number, r: number) =>
  dot(x, y, r, '#8A5A34') + dot(x + r, y - r * 0.6, r * 0.5, '#8A5A34') + dot(x - r * 1.3, y + r * 0.5, r * 0.3, '#8A5A34');
export const mud = (wide: number) =>
  splat(-52, -18, 14) + splat(58, -20, 13) + splat(-22 * wide, -70, 17) + splat(26 * wide, -56, 10) + splat(84, -280, 13);
export const slimSinger = thing('microphone', { size: 124, x: -56, y: -190 });
export const fatSinger = thing('microphone', { size: 150, x: -76, y: -176 });
export const phoneInPaw = put(
  solid(box(-38, -62, 76, 124, 12), '#3F3A52') +
    shape(box(-29, -50, 58, 96, 5), white, 3) +
    stroke('M-14 -16L14 12M14 -16L-14 12', 9, '#EE3B48'),
  { x: 84, y: -166, turn: 10 },
);

// ---------------------------------------------------------------- the night before

const atHerDesk = (look: Person) => person({ ...clerk, ...look, glasses: 'winged', crop: 'bust', scale: 1.75 });
export const sleepless = atHerDesk({ face: 'sleepy', brows: 'sad', mouth: 'frown' });
export const soulless = atHerDesk({ face: 'dizzy' });

const licker = (face: 'happy' | 'laugh', turn: number) => put(animal('husky', { pose: 'sit', face, scale: 2, flip: true }), { turn });
const slurp =
  solid('M6 -10C-40 -2 -70 -30 -112 -34C-168 -36 -168 42 -112 42C-60 42 -20 28 8 10Z', '#FF7F96') +
  stroke('M-8 4Q-60 8 -112 0', 5, '#C9405E') +
  stroke('M-108 -20Q-128 -22 -138 -10', 6, '#FFE0EC');
const drop = (x: number, y: number, turn: number) => put(shape('M0 -18C16 4 12 14 0 14S-16 4 0 -18Z', '#BFEBFF', 4), { x, y, turn });
export const waitingDog = licker('happy', 0);
export const lickingLow = licker('laugh', -2) + put(slurp, { x: -18, y: -210, turn: -2, scale: 1.25 }) + drop(-170, -124, 0);
export const lickingHigh =
  licker('laugh', -4) + put(slurp, { x: -26, y: -208, turn: 16, scale: 1.35 }) + drop(-226, -190, 50) + drop(-186, -156, 20);

const wisp = (colour: string, head: string) =>
  put(dot(0, 10, 104, '#FFFFFF30') + solid('M-50 0C-50 70 -10 100 34 122Q14 90 40 66Q56 40 50 0Z', colour) + head, { scale: 1.4 });
export const herSoul = wisp(
  '#FFD0E4',
  person({ ...clerk, skin: '#FFE4F0', hairColour: '#F59AC4', face: 'shocked', glasses: 'winged', crop: 'head', scale: 0.6 }),
);
export const hisSoul = wisp('#C4F0FF', animal('husky', { crop: 'head', face: 'silly', colour: '#8FD8F5', scale: 0.95 }));
