/** Three generations, twice each. */
import {
  animal,
  both,
  box,
  dot,
  effect,
  glint,
  hand,
  limb,
  type Moves,
  type Person,
  person,
  puff,
  put,
  rigOf,
  seatOf,
  shape,
  skins,
  solid,
  stroke,
  thing,
} from 'art';
import { keysFor } from 'art/people/rig';
import { oval } from 'art/places/brush';
import { type Slots, trim } from 'art/rig/tailor';
import { gold } from './home';

const alive = (who: Person, scale: number, slots: Slots = {}, more: Record<string, Moves> = {}) =>
  rigOf(who, { names: { idle: 'idle', talk: 'talk', ...more }, slots, scale });
const patch = (x: number, y: number, colour: string, turn = 8) =>
  put(shape(box(-19, -17, 38, 34, 3), colour, 4) + stroke('M-24 -6h10M-24 8h10M14 -6h10M14 8h10', 3), { x, y, turn });
const onTorso = (svg: string) => ({ bone: 'torso', svg, under: 'skull' });
const onHead = (svg: string) => ({ bone: 'head', svg });

// ---------------------------------------------------------------- dad

const dad: Person = {
  age: 'man',
  stature: 'short',
  build: 'plump',
  skin: 'fair',
  skull: 'square',
  nose: 'bulb',
  hairColour: '#3A2C3F',
  beard: 'pencil',
  turn: 0,
};
export const poorDad = alive(
  {
    ...dad,
    hair: 'messy',
    face: 'begging',
    top: { kind: 'undershirt', colour: '#E6DCC0' },
    bottom: { kind: 'shorts', colour: '#6E7F6A' },
    shoes: 'bare',
    pose: { arms: [[16, -10], { to: 'belly', x: 30 }] },
    holds: { right: solid('M-40 -40H-6L2 -26L10 -40H40Q36 0 0 0T-40 -40Z', '#DDE5F2'), over: 'hand' },
  },
  0.88,
  { patches: onTorso(patch(-30, -70, '#B5776B') + shape('M-14 -140L0 -128L14 -140V-116L0 -128L-14 -116Z', '#E3273F', 4)) },
  { scold: { move: 'talk', face: 'angry' } },
);
export const flies = animal('fly', { scale: 0.26, x: 74, y: 24 });

const tailcoat = '#2B3F8F';
const wholeDad = alive(
  {
    ...dad,
    hair: 'slick',
    face: 'smug',
    top: { kind: 'suit', colour: tailcoat, second: gold },
    bottom: { kind: 'trousers', colour: tailcoat },
    pose: {
      arms: [
        [14, -8],
        [20, 0],
      ],
    },
  },
  0.88,
);
const oneArmed = { ...wholeDad, slots: wholeDad.slots.filter(({ name }) => !/^(arm|hand)Right/.test(name)) };
/** His other arm is drawn by itself, for its sleeve slides. */
export const richDad = trim({
  ...oneArmed,
  animations: Object.fromEntries(Object.entries(oneArmed.animations).map(([name, moves]) => [name, keysFor(oneArmed, moves)])),
});
/** The arm across his chest counts from the wrist. */
const arm = (cuff: number) =>
  limb('M56 -62Q100 -30 84 0', tailcoat, 40) +
  limb('M-30 0H70', skins.fair, 30) +
  put(hand('fist', { skin: skins.fair }), { x: -30, turn: 90 }) +
  solid(
    `M${cuff} -25H80Q108 -20 104 2Q100 25 80 25H${cuff}Z`,
    tailcoat,
    stroke(cuff < 0 ? 'M10 -10l12 10l-12 10M34 -10l12 10l-12 10' : 'M66 -24q8 24 0 48M80 -24q8 24 0 48', 5, '#9DB0F5'),
    5,
  ) +
  shape(box(cuff - 6, -28, 16, 56, 5), '#FFFFFF', 5);
export const sleeveDown = arm(-26) + glint(-30, -32, 20);
export const sleeveUp = arm(46);
export const biroWatch =
  stroke('M-8 -15v4M12 -15v4M-8 15v-4M12 15v-4', 3, '#2F5FE0') +
  shape(oval(2, 0, 22), skins.fair, 0) +
  stroke(`${oval(2, 0, 20)}M2 -13V0L12 5`, 4, '#2F5FE0');
export const diamondWatch =
  shape(box(-16, -44, 36, 88, 8), gold, 5) +
  shape(puff(2, 0, 34, 34, 12), '#CFF2FF', 4) +
  shape(oval(2, 0, 25), '#FFFFFF', 4) +
  stroke('M2 -16V0L14 6', 4) +
  glint(36, -34, 18);

// ---------------------------------------------------------------- mum

const mum: Person = { age: 'woman', stature: 'middle', build: 'slim', skin: 'light', skull: 'heart', hairColour: '#7A3B2A', turn: 0.2 };
export const poorMum = alive(
  {
    ...mum,
    hair: 'plait',
    face: 'crying',
    top: { kind: 'cardigan', colour: '#A8927A' },
    bottom: { kind: 'skirt', colour: '#6A6384' },
    pose: { arms: [[14, -8], { to: 'chest', x: 30, y: -34, elbow: 'low' }] },
    holds: { right: thing('onion', { size: 76, y: -36 }), over: 'arm' },
  },
  0.84,
  { patches: onTorso(patch(-20, -44, '#5F86A8')) },
);
export const richMum = alive(
  {
    ...mum,
    hair: 'wavy',
    face: 'happy',
    marks: ['drops', 'pearls', 'blush'],
    top: { kind: 'dress', colour: '#12A87A' },
    shoes: gold,
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 30, y: -34, elbow: 'low' }] },
    holds: thing('gem', { size: 62, y: -34 }),
  },
  0.84,
  {
    tiara: onHead(shape('M-52 -186L-58 -226L-26 -208L0 -244L26 -208L58 -226L52 -186Q0 -202 -52 -186Z', gold, 5)),
  },
);

// ---------------------------------------------------------------- granny

const granny: Person = { age: 'grandma', skin: 'fair', hair: 'perm', pose: 'chair', turn: 0.3 };
const small = 0.7;
const seat = seatOf({ ...granny, scale: small });
/** The lead of what she sits on is not quite hidden. */
export const poorGranny =
  stroke('M-60 -10q-34 4 -26 22t40 6', 5) +
  shape(box(-48, 8, 26, 18, 5), '#FFFFFF', 4) +
  solid('M-84 0Q-96 -150 -70 -250Q0 -290 70 -250Q96 -150 84 0Z', '#B8A47E', patch(-62, -90, '#5F86A8') + patch(62, -130, '#B5776B')) +
  person({
    ...granny,
    scale: small,
    hat: 'beanie',
    hatColour: '#8A86A6',
    eyes: 'closed',
    brows: 'sad',
    mouth: 'wobble',
    top: { kind: 'coat', colour: '#8A7F8F' },
  }) +
  both(stroke('M100 -190q10 14 0 28t0 28', 5, '#FFFFFF'));
export const massageChair =
  solid(box(-80, -290, 160, 270, 46), '#E3273F', stroke('M-40 -290V-20M40 -290V-20', 4, '#A81838')) +
  both(solid(box(58, -seat - 66, 40, seat + 66, 18), gold, dot(78, -seat - 40, 6, '#6FF0A0') + dot(78, -seat - 20, 6, '#F2545B'), 5));
export const richGranny = alive(
  {
    ...granny,
    hairColour: '#D9B8FF',
    glasses: 'sun',
    face: 'laughing',
    marks: ['pearls', 'blush'],
    top: { kind: 'coat', colour: '#FFFFFF' },
    shoes: gold,
    holds: thing('coconutDrink', { size: 84, y: -26 }),
  },
  small,
);

// ---------------------------------------------------------------- the boy

const boy: Person = {
  age: 'boy',
  skin: 'fair',
  hair: 'bowl',
  hairColour: '#3A2C3F',
  marks: ['freckles'],
  top: { kind: 'plain', colour: '#FF9F3F' },
  bottom: { kind: 'shorts', colour: '#5F86A8' },
  turn: -0.5,
};
const mended = { patches: onTorso(patch(14, -40, '#7FA08F')) };
export const doubter = alive({ ...boy, face: 'suspicious', pose: 'think' }, 0.86, mended, { gape: { move: 'idle', face: 'shocked' } });
export const heir = rigOf(
  { ...boy, face: 'shocked', turn: 0 },
  {
    names: { cheer: { move: 'cheer', face: 'laughing' }, idle: 'idle', cry: { move: 'cry', face: 'sobbing' } },
    slots: { ...mended, crown: onHead(thing('crown', { size: 140, y: -236, turn: 8 })) },
    scale: 0.86,
  },
);
export const cape = solid('M-40 -156H40L104 -6Q0 14 -104 -6Z', '#8C4BD0') + limb('M-100 -6Q0 12 100 -6', '#FFFFFF', 16);
export const question = effect('question', { scale: 0.8 });
export const tear = effect('sweat', { scale: 0.4, x: -80, y: 50 });
