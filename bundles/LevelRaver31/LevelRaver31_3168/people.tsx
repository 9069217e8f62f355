/** Mother, her two daughters and their husbands, two children, and the law. */
import {
  animal,
  both,
  dot,
  effect,
  figure,
  inked,
  type Movement,
  type Person,
  type Pose,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  thicken,
  thing,
} from 'art';
import { inParts } from 'art/people/parts';
import * as things from './things';

const talks = { idle: 'idle', talk: 'talk' } as const;
const inAlbum = 0.66;
const belowTheNeck = /^(?!(hairBack|skull|tint|hair|hairSide|wrinkles|mouth|nose|eyes|glasses|hat|brows|extra)$)/;
const hairBehind = /^hairBack$/;
const toAndFro = (one: Pose, other: Pose): Movement => ({
  duration: 0.44,
  steps: [
    { at: 0, ...one },
    { at: 0.22, ...other },
    { at: 0.44, ...one },
  ],
});

// ---------------------------------------------------------------- Mother

const mother: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'light',
  skull: 'pear',
  nose: 'pointy',
  eyeShape: 'hooded',
  browShape: 'arched',
  lips: '#C42E44',
  hair: 'perm',
  hairColour: '#8A3A5A',
  marks: ['folds', 'pearls'],
  glasses: 'winged',
  top: { kind: 'cardigan', colour: '#D9A441', second: '#FFF3DC' },
  bottom: { kind: 'skirt', colour: '#5A4A70' },
};
export const bargaining = rigOf(
  {
    ...mother,
    face: 'smug',
    pose: { arms: [{ to: 'belly', x: 30, y: 10 }, [78, 6]], hands: ['fist', 'point'] },
    holds: { left: things.fanOfEnvelopes, over: 'arm' },
  },
  { names: talks, scale: 1.02 },
);
export const greedy = rigOf({ ...mother, face: 'evil', pose: 'hips' }, { names: talks, scale: inAlbum });
export const inFur = rigOf(
  {
    ...mother,
    face: 'smug',
    extra: 'sweat',
    glasses: 'sun',
    top: { kind: 'coat', colour: '#F59BC4' },
    bottom: { kind: 'skirt', colour: '#F59BC4' },
    pose: 'wave',
  },
  {
    names: talks,
    slots: {
      collar: {
        bone: 'torso',
        svg: shape(puff(0, -118, 104, 40, 12), '#FFF4FA') + shape(puff(0, 44, 100, 18, 14), '#FFF4FA'),
        under: 'skull',
      },
      toque: { bone: 'head', svg: shape(puff(0, -214, 84, 38, 11), '#FFF4FA') },
    },
    scale: inAlbum,
  },
);
const ruined: Person = {
  ...mother,
  hairColour: '#9D8AA0',
  marks: ['folds', 'bags'],
  top: { kind: 'robe', colour: '#9D99AB' },
  shoes: 'bare',
};
export const penniless = rigOf({ ...ruined, face: 'sobbing', pose: 'shock' }, { names: talks, scale: inAlbum });
export const demanding = rigOf({ ...ruined, face: 'furious', pose: 'scold' }, { names: { idle: 'talk' }, scale: inAlbum });
export const pelted = figure(
  { ...ruined, face: 'shocked', pose: 'cheer', scale: inAlbum },
  {
    worn: [
      {
        name: 'yolk',
        bone: 'head',
        svg: put(things.splat, { x: 24, y: -190, scale: 1.5 }) + put(things.splat, { x: -20, y: 90, scale: 0.9, turn: 20 }),
      },
    ],
  },
);

// ---------------------------------------------------------------- the favourite, and her catch

const favourite: Person = {
  age: 'woman',
  build: 'slim',
  stature: 'middle',
  skin: 'light',
  skull: 'pointed',
  nose: 'pointy',
  eyeShape: 'sultry',
  browShape: 'fine',
  lips: '#E0506A',
  hair: 'bun',
  hairColour: '#8A3A5A',
  marks: ['mole'],
  face: 'sleepy',
  extra: 'none',
  top: { kind: 'pyjamas', colour: '#C9B4EC' },
};
export const lounging = rigOf(
  {
    ...favourite,
    face: 'cheeky',
    pose: { arms: [{ to: 'chest', x: 30 }, { to: 'aside' }], hands: ['fist', 'open'], head: 6, turn: 0.5 },
    holds: { left: thing('bubbleTea', { size: 110, y: -20 }), over: 'arm' },
  },
  { names: { idle: 'idle' }, scale: 0.68 },
);
export const sister = inParts({ ...favourite, pose: 'hips', scale: inAlbum });
export const styled: Person = { hair: 'beehive', hairColour: '#FFC93E', face: 'smug', marks: ['mole', 'drops'] };
export const sistersLooks = {
  pyjamas: sister.only(belowTheNeck),
  dress: sister.only(belowTheNeck, { top: { kind: 'wedding', colour: '#B283F0' } }),
  bun: sister.only(hairBehind),
  beehive: sister.only(hairBehind, styled),
};

const swindler: Person = {
  ...stranger('seller of tinned air', { age: 'man' }),
  build: 'slim',
  stature: 'middle',
  hair: 'quiff',
  hairColour: '#33283A',
  beard: undefined,
  top: { kind: 'suit', colour: '#8BD14A', second: '#FF8FB1' },
  bottom: { kind: 'trousers', colour: '#8BD14A' },
};
const tinInHand = <g stroke="none">{put(thicken(things.tin, 0.7), { scale: 1.7, y: -46, x: -10 })}</g>;
export const salesman = rigOf(
  {
    ...swindler,
    face: 'smug',
    pose: { arms: [{ to: 'belly', x: 20 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.6 },
    holds: { left: tinInHand, over: 'arm' },
  },
  { names: talks, scale: 0.64 },
);
const scrubbing = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 16, y: 10 },
    { to: 'chest', x: 16, y },
  ],
  head: y / 10,
});
const convict = (who: Person) =>
  rigOf(
    {
      ...who,
      top: { kind: 'striped', colour: '#FFFFFF', second: '#33283A' },
      bottom: { kind: 'trousers', colour: '#33283A' },
      pose: { hands: ['fist', 'fist'] },
      holds: { left: things.plate, right: thing('sponge', { size: 70 }), over: 'arm' },
    },
    { names: { idle: toAndFro(scrubbing(-20), scrubbing(24)) }, scale: 0.62 },
  );
export const convicts = [convict({ ...favourite, ...styled, face: 'sobbing' }), convict({ ...swindler, face: 'scared' })];

const officer: Person = {
  ...stranger('officer with a seal', { age: 'man' }),
  build: 'strong',
  stature: 'middle',
  face: 'suspicious',
  extra: 'none',
  hat: 'police',
  top: { kind: 'police' },
  bottom: { kind: 'trousers', colour: '#33385C' },
};
export const policeman = rigOf({ ...officer, pose: 'crossed' }, { names: talks, scale: 0.62 });
/** He has opened the evidence, and it is rather good. */
export const sentry = rigOf(
  {
    ...officer,
    face: 'relieved',
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 30, y: 10 }], hands: ['fist', 'fist'], head: 7 },
    holds: { right: tinInHand, over: 'arm' },
  },
  { names: { idle: 'idle' }, scale: 0.62 },
);
const sealer = inParts({ ...officer, scale: 0.62 });
export const shoulder = sealer.at('armLeft1');
export const sealing = figure({ ...officer, pose: 'hips', scale: 0.62 }, { only: (slot) => !/^(arm|hand)Left/.test(slot) });
/** Around its shoulder. */
export const sealingArm = put(sealer.arm('Left', [shoulder[0] - 90, shoulder[1] - 20], { hand: 'fist', holds: things.stamp }), {
  x: -shoulder[0],
  y: -shoulder[1],
});

// ---------------------------------------------------------------- the elder daughter

const heroine: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skin: 'light',
  skull: 'oval',
  nose: 'button',
  eyeShape: 'oval',
  browShape: 'plain',
  lips: '#E58A8A',
  hair: 'chignon',
  hairColour: '#4F3430',
  marks: ['blush'],
  top: { kind: 'apron', colour: '#6F8DB8' },
  bottom: { kind: 'trousers', colour: '#4A4468' },
};
/** Mother has thrown the bridal cloth over her as she stood at the sink. */
const bridalCloth =
  solid(
    'M-122 -96C-130 -200 -70 -244 0 -244S130 -200 122 -96Q96 -170 0 -172T-122 -96Z',
    '#F0384A',
    stroke('M-122 -108Q-96 -182 0 -184T122 -108', 9, '#FFC93E'),
  ) +
  both(stroke('M122 -96V-76', 5) + shape('M122 -80L134 -38H110Z', '#FFC93E', 4)) +
  thing('hibiscus', { size: 80, x: -60, y: -222 });
export const dismayed = rigOf(
  {
    ...heroine,
    face: 'begging',
    pose: { arms: [{ to: 'chest', x: 30 }, [30, 96]], hands: ['fist', 'fist'], turn: -0.7 },
    holds: { left: thing('sponge', { size: 80, y: -16 }), right: put(things.plate, { y: -40 }) },
  },
  { names: talks, slots: { bridalCloth: { bone: 'head', svg: bridalCloth } }, scale: 1 },
);
export const leaving = figure({
  ...heroine,
  face: 'suspicious',
  pose: 'walk',
  holds: put(things.suitcase, { scale: 0.8, y: 66 }),
  scale: 1.02,
});

export const wife = inParts({ ...heroine, pose: 'hips', scale: inAlbum });
export const wifesLooks = {
  hair: wife.only(hairBehind),
  apron: wife.only(belowTheNeck),
  dress: wife.only(belowTheNeck, { top: { kind: 'dress', colour: '#E0384A', second: '#FFD34E' }, bottom: undefined }),
};

export const atWork = rigOf(
  { ...heroine, face: 'laughing', pose: { hands: ['fist', 'fist'] } },
  {
    names: {
      animation: toAndFro({ arms: [{ to: 'belly' }, [20, 10]], body: 8 }, { arms: [{ to: 'belly' }, [50, 10]], body: 3 }),
      animation2: toAndFro({ arms: [{ to: 'belly' }, [66, 60]] }, { arms: [{ to: 'chest' }, [76, 74]], body: -3 }),
      animation3: toAndFro(
        {
          arms: [
            { to: 'chest', x: 24 },
            { to: 'belly', x: 24 },
          ],
        },
        {
          arms: [
            { to: 'belly', x: 24 },
            { to: 'chest', x: 24 },
          ],
          head: 4,
        },
      ),
    },
    slots: {
      saoba: { bone: 'heldRight', svg: put(things.broom, { scale: 1.2, y: -20, turn: -14 }), under: 'handRight' },
      wok: { bone: 'heldRight', svg: put(things.pan, { scale: 1.3 }), under: 'handRight' },
      chan: { bone: 'heldLeft', svg: put(things.spatula, { turn: 70, x: 30 }), under: 'handLeft' },
      maoxian: { bone: 'torso', svg: things.knitting, under: 'handLeft' },
    },
    scale: inAlbum,
  },
);

// ---------------------------------------------------------------- the duck farmer and his two

const farmer: Person = {
  age: 'man',
  build: 'strong',
  stature: 'middle',
  skin: 'tan',
  skull: 'square',
  nose: 'round',
  eyeShape: 'bead',
  browShape: 'thick',
  hair: 'crew',
  hairColour: '#33283A',
  marks: ['blush'],
  turn: -0.6,
};
export const suitor = rigOf(
  {
    ...farmer,
    hat: 'straw',
    top: { kind: 'undershirt' },
    bottom: { kind: 'shorts', colour: '#5E7A4A' },
    pose: { arms: [{ to: 'chest', x: 20 }, [14, -8]], hands: ['fist', 'mitten'] },
    holds: { left: thing('bouquet', { size: 130, y: -30, x: -10 }) },
  },
  { names: talks, scale: 0.62 },
);
export const gentleman = rigOf(
  {
    ...farmer,
    face: 'laughing',
    top: { kind: 'suit', colour: '#2F5FA8', second: '#FFD34E' },
    bottom: { kind: 'trousers', colour: '#2F5FA8' },
    pose: { arms: [[14, -8], { to: 'chest', x: 20 }], hands: ['mitten', 'thumb'] },
  },
  { names: talks, slots: { duckling: { bone: 'head', svg: animal('chick', { scale: 0.8, y: -206, flip: true }) } }, scale: 0.62 },
);

const small = 0.54;
const twins: Person[] = [
  { age: 'boy', skin: 'tan', hair: 'spiky', hairColour: '#33283A', eyeShape: 'bead' },
  { age: 'girl', skin: 'tan', hair: 'bun', hairColour: '#6B4630' },
];
const pair = (look: (i: number) => Person, slots = {}) =>
  twins.map((twin, i) => rigOf({ ...twin, ...look(i) }, { names: talks, slots, scale: small }));
const green = '#5CC46B';
const hood =
  both(<circle cx="56" cy="-218" r="36" {...inked(green)} />) +
  solid('M-112 -70C-130 -250 130 -250 112 -70Q104 -150 0 -154T-112 -70Z', green) +
  both(<circle cx="56" cy="-220" r="22" {...inked('#FFFFFF', 4)} /> + dot(54, -220, 10)) +
  stroke('M-30 -184Q0 -168 30 -184', 5);
const frog: Person = {
  top: { kind: 'hoodie', colour: green },
  bottom: { kind: 'trousers', colour: green },
  shoes: '#FFD34E',
  hair: 'bald',
};

export const shivering = pair(() => ({
  face: 'begging',
  extra: 'none',
  pose: 'crossed',
  top: { kind: 'tshirt', colour: '#C4DCEA' },
  bottom: { kind: 'shorts', colour: '#8A7A70' },
  shoes: 'bare',
}));
export const snug = pair((i) => ({
  face: 'happy',
  hat: 'beanie',
  hatColour: things.wool,
  top: { kind: 'cardigan', colour: things.wool, second: i ? '#FFF3DC' : '#FFD34E' },
}));
export const frogs = pair(() => ({ ...frog, face: 'laughing', pose: 'hips' }), { hood: { bone: 'head', svg: hood } });

const throwing = (twin: Person) =>
  figure(
    {
      ...twin,
      ...frog,
      face: 'cheeky',
      pose: { arms: [[70, 10], { to: 'high' }], hands: ['point', 'fist'], turn: -0.8 },
      holds: thing('egg', { size: 76, y: -26 }),
      scale: small,
    },
    { worn: [{ name: 'hood', bone: 'head', svg: hood }] },
  );
export const volley = puppet({
  parts: { boy: { art: throwing(twins[0]), at: [-58, 0] }, girl: { art: throwing(twins[1]), at: [58, 10] } },
  animations: {
    animation: { duration: 0.6, parts: { boy: { turn: [2, -6, 2], y: [0, -20, 0] }, girl: { turn: [-3, 4, -3], y: [-20, 0, -20] } } },
  },
});
export const seeingStars = effect('stars', { scale: 0.8 });
