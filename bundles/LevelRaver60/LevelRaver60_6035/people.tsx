/** The three on the pine, hanging and saved. */
import {
  bold,
  box,
  effect,
  figure,
  fill,
  limb,
  type Movement,
  type Person,
  type Pose,
  person,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import * as things from './things';

/** Two moments, to and fro. */
const between = (duration: number, face: string, mouths: [string, string], moved: Pose = {}): Movement => ({
  duration,
  steps: [
    { at: 0, face, mouth: mouths[0] },
    { at: duration / 2, mouth: mouths[1], ...moved },
    { at: duration, mouth: mouths[0] },
  ],
});
const apart = (left: number, right: number): Pose['legs'] => [
  [left, 0],
  [right, 0],
];

// ---------------------------------------------------------------- granny

const trousers = '#3F6FD0';
const granny: Person = {
  age: 'grandma',
  build: 'strong',
  stature: 'middle',
  skin: 'tan',
  skull: 'broad',
  hair: 'perm',
  hairColour: '#C9B8F0',
  marks: ['pearls'],
  top: { kind: 'undershirt', colour: '#FF6F91' },
  bottom: { kind: 'trousers', colour: trousers },
  shoes: '#FFFFFF',
  pose: { arms: [{ to: 'above', x: 30 }, [48, -6]], hands: ['fist', 'fist'], legs: apart(32, 6), turn: 0 },
  scale: 0.78,
};
export const grannyAt = inParts(granny).at;

export const dama = rigOf(granny, {
  names: {
    strained: between(0.5, 'angry', ['grit', 'grit'], { head: 3 }),
    easy: between(2, 'smug', ['smirk', 'smirk'], { head: 5 }),
    talk: between(0.4, 'smug', ['talk', 'smirk'], { head: 2 }),
  },
  slots: {
    bulge: {
      bone: 'legRight3',
      // The cloth is stretched over the plates, and the bar has worn through it.
      svg:
        limb('M-66 12H84', '#C9CEDF', 12) +
        shape(
          'M-25 -34Q-30 -14 -44 -20Q-58 -20 -58 -4V30Q-58 46 -42 44L-24 40H24L52 46Q70 46 70 30V-6Q70 -24 52 -22Q32 -14 25 -34',
          trousers,
        ) +
        stroke('M-42 -4V28M52 -6V30M-30 2l18 6M-30 24l18 -4M40 2l-22 6M40 24l-22 -4', 4, '#27489A'),
    },
    jrt: {
      bone: 'legRight3',
      svg:
        solid('M-26 -14H26Q48 14 22 44H-22Q-48 14 -26 -14Z', '#F0B88E') +
        thing('anchor', { size: 34, y: 18 }) +
        limb('M-26 -16H26', '#8FB0F5', 16),
    },
    gling: { bone: 'footRight', svg: limb('M0 4V50', '#FF6F91', 9) + put(things.barbell, { y: 56 }) },
    qi: { bone: 'head', svg: effect('steam', { y: -150, scale: 0.8 }) },
  },
  scale: granny.scale,
});

// ---------------------------------------------------------------- the woman, who has her by the ankle

const woman: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'fair',
  skull: 'oval',
  hair: 'ponytail',
  hairColour: '#2F7FA8',
  marks: ['mole'],
  top: { kind: 'striped', colour: '#FFFFFF', second: '#2E2A55' },
  bottom: { kind: 'trousers', colour: '#2E2A55' },
  shoes: 'bare',
  pose: {
    arms: [
      { to: 'aside', x: -14, y: -24 },
      { to: 'high', y: 96, x: -14 },
    ],
    hands: ['fist', 'fist'],
    legs: apart(17, 17),
    turn: 0,
  },
  scale: 0.76,
};
export const womanAt = inParts(woman).at;

export const women = rigOf(woman, {
  names: {
    idle: between(1.2, 'crying', ['frown', 'frown'], { legs: apart(21, 13), head: -4 }),
    talk: between(0.4, 'crying', ['talk', 'frown'], { legs: apart(19, 15) }),
  },
  slots: {
    swa2: { bone: 'legLeft1', svg: put(things.stockings[2], { y: 44, flip: true }) },
    swa1: { bone: 'legRight1', svg: put(things.stockings[3], { y: 44 }) },
    swa4: { bone: 'legLeft1', svg: put(things.stockings[0], { x: -34, y: 160, turn: -20, flip: true }) },
    swa3: { bone: 'legRight1', svg: put(things.stockings[1], { x: 34, y: 160, turn: 20 }) },
    mmo: { bone: 'face', svg: things.faceMask, under: 'nose' },
    bb: { bone: 'heldLeft', svg: things.handbag },
  },
  scale: woman.scale,
});

// ---------------------------------------------------------------- the old man, who hangs by his belt

const shirt = '#FFF3DC';
const oldMan: Person = {
  age: 'grandpa',
  build: 'plump',
  stature: 'short',
  skin: 'light',
  skull: 'pear',
  hair: 'bald',
  hairColour: '#FFFFFF',
  beard: 'handlebar',
  top: { kind: 'shirt', colour: shirt },
  bottom: { kind: 'trousers', colour: '#6A5A8E' },
  pose: {
    arms: [
      [34, -10],
      [52, 6],
    ],
    hands: ['open', 'open'],
    legs: apart(12, 16),
    turn: 0,
  },
  scale: 0.9,
};
export const oldManAt = inParts(oldMan).at;

const onTrunk = (svg: string) => ({ bone: 'torso', svg, under: 'skull' });
export const daye = rigOf(oldMan, {
  names: {
    idle: between(0.9, 'scared', ['frown', 'frown'], { legs: apart(26, 2), sway: 4 }),
    talk: between(0.4, 'begging', ['talk', 'frown'], { legs: apart(18, 10) }),
    deyi: between(0.4, 'smug', ['talk', 'smirk'], { head: -4 }),
    chi_1: {
      duration: 2,
      once: true,
      steps: Array.from({ length: 9 }, (_, i) => ({
        at: i / 4,
        face: 'eating',
        mouth: i % 2 ? 'small' : 'chew',
        stretch: i === 3 ? 0.88 : 1,
      })),
    },
    bieniao: {
      duration: 3,
      steps: Array.from({ length: 13 }, (_, i) => ({
        at: i / 4,
        face: 'scared',
        legs: apart(i % 2 ? 40 : -6, i % 2 ? -6 : 40),
        sway: i % 2 ? 50 : 0,
      })),
    },
  },
  slots: {
    dzi: onTrunk(
      solid(
        'M-70 -104Q-124 -70 -104 -26Q0 6 104 -26Q124 -70 70 -104Q0 -124 -70 -104Z',
        shirt,
        stroke('M0 -120V0M-14 -66l-16 -4M14 -66l16 -4M-14 -44l-16 4M14 -44l16 4', 4),
      ),
    ),
    ydai: onTrunk(things.belt),
    pocket: onTrunk(shape('M-66 -96H-10V-60Q-38 -44 -66 -60Z', '#8FD0F5', 5)),
    wt1: onTrunk(things.coat),
    wt2: { bone: 'torso', svg: things.cape, under: 'skull' },
    sho44: { bone: 'armLeft1', svg: things.sleeve },
    sho55: { bone: 'armRight1', svg: things.sleeve },
    sb_1: { bone: 'handRight', svg: put(things.watch, { y: -14 }) },
    tfa: { bone: 'face', svg: put(things.wig, { y: -8, turn: -7, scale: 0.92 }) },
    xxu: { bone: 'face', svg: bold(thing('drop', { size: 50 }), { x: 82, y: -20 }) },
    kx: { bone: 'face', svg: unlined(fill(box(-80, 22, 40, 20, 10) + box(40, 22, 40, 20, 10), '#FF6F91', 0.6)) },
  },
  scale: oldMan.scale,
});

const withBelt = (look: Person) =>
  figure(
    { ...oldMan, ...look },
    { worn: [{ name: 'belt', bone: 'torso', svg: bold(things.belt, { scale: 0.92, y: -8 }), under: 'skull' }] },
  );
export const castaway = person({ ...oldMan, face: 'dizzy', bottom: { kind: 'dotted' }, pose: 'ground', scale: 0.5 });

// ---------------------------------------------------------------- on top

const lifting: Pose = {
  arms: [
    { to: 'high', x: 56 },
    { to: 'high', x: 56 },
  ],
  hands: ['open', 'open'],
  legs: apart(12, 12),
  turn: 0,
};
const champion: Person = { ...granny, pose: lifting, scale: 0.9 };
export const palm = inParts(champion).at('handRight');
export const victor = rigOf(champion, { names: { talk: between(0.4, 'laughing', ['laugh', 'talk']) }, scale: champion.scale });
const cheering: Pose = { sits: 'ground', arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] };
export const savedWoman = person({ ...woman, face: 'laughing', pose: cheering, scale: 0.62 });
export const savedMan = withBelt({ face: 'laughing', pose: cheering, scale: 0.62 });
