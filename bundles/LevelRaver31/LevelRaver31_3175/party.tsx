/** The wedding party, the guest whom nobody asked, and the mouse. */
import {
  animalRig,
  between,
  both,
  box,
  dot,
  limb,
  type Person,
  type Pose,
  person,
  puff,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import type { RigData } from 'jsx';
import { gold, red } from './chamber';

const black = '#33283A';
const darn = (x: number, y: number, colour: string) => ({
  bone: 'torso',
  svg: shape(box(-14, -13, 28, 26, 2), colour, 4),
  x,
  y,
  under: 'forearms',
});

// ---------------------------------------------------------------- the bride

const bride: Person = {
  age: 'woman',
  build: 'normal',
  stature: 'middle',
  skin: 'light',
  skull: 'round',
  nose: 'fine',
  eyeShape: 'lined',
  browShape: 'arched',
  hair: 'bob',
  hairColour: black,
  marks: ['blush'],
  turn: 0,
};
const seated: Pose = { sits: 'chair', arms: [{ to: 'belly' }, { to: 'belly' }] };
const biting: Pose = {
  sits: 'chair',
  arms: [
    { to: 'mouth', x: 20, y: -26 },
    { to: 'mouth', x: 20, y: -26 },
  ],
  hands: ['fist', 'fist'],
};

const ragVeil =
  solid(
    'M-112 -110Q-116 -222 0 -220T112 -110L146 10L120 -6L104 16L90 -130Q0 -176 -90 -130L-104 14L-124 -12L-146 6Z',
    '#DC4850',
    shape(box(34, -200, 34, 26, 2), '#8CA0C0', 4) + stroke('M-104 10L-90 -134Q0 -180 90 -134L104 10', 14, '#E0B860'),
  ) + thing('blossom', { size: 64, x: -54, y: -196 });
export const poorBride = rigOf(
  {
    ...bride,
    face: 'happy',
    brows: 'sad',
    mouth: 'wobble',
    extra: 'sweat',
    lips: 'none',
    marks: ['blush', 'drops'],
    top: { kind: 'robe', colour: '#C08C90', second: '#7C5C64' },
    pose: biting,
  },
  {
    names: {
      idle: between(0.24, { x: -2 }, { x: 2 }),
      talk: 'talk',
      relieved: between(2.4, { ...seated, face: 'relieved' }, { ...seated, stretch: 1.02 }),
    },
    slots: { veil: { bone: 'head', svg: ragVeil }, darn: darn(-36, 20, '#D9A441') },
    scale: 0.8,
  },
);

const phoenixCrown =
  both(
    stroke('M122 -150V-50', 4) +
      [-120, -96, -72].map((y) => shape(puff(122, y, 7, 7, 5), '#FFFFFF', 3)).join('') +
      shape('M122 -62l10 34h-20Z', red, 4),
  ) +
  solid(
    'M-96 -128L-134 -160L-92 -176L-92 -216L-48 -206L0 -252L48 -206L92 -216L92 -176L134 -160L96 -128Q0 -180 -96 -128Z',
    gold,
    both(dot(66, -178, 12, '#2FA7C8')),
  ) +
  shape(puff(0, -198, 19, 19, 7), red, 5);
export const fineBride = rigOf(
  { ...bride, face: 'happy', lips: '#D02F45', top: { kind: 'robe', colour: red, second: gold }, pose: seated },
  {
    names: {
      idle: 'idle',
      talk: 'talk',
      animation: 'cry',
      inLove: between(0.9, { ...biting, face: 'love', head: -4 }, { ...biting, head: 5 }),
    },
    slots: {
      collar: {
        bone: 'torso',
        svg: solid('M-54 -136Q0 -110 54 -136Q66 -96 34 -94Q0 -62 -34 -94Q-66 -96 -54 -136Z', gold, dot(0, -98, 8, '#2FA7C8'), 4),
        under: 'forearms',
      },
      crown: { bone: 'head', svg: phoenixCrown },
    },
    scale: 0.8,
  },
);

// ---------------------------------------------------------------- the matchmaker

const matchmaker: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'pear',
  nose: 'pointy',
  eyeShape: 'hooded',
  hair: 'bun',
  hairColour: '#6C6478',
  marks: ['mole', 'folds'],
};
const palmFan = limb('M0 10V-40', '#B9925E', 11) + solid('M0 -36Q-64 -50 -44 -110L-22 -88L-12 -128L8 -96L30 -122Q70 -60 0 -36Z', '#D8C080');
const silkFan = limb('M0 10V-40', gold, 11) + solid(puff(0, -78, 44, 44, 12), '#FFF3DC', thing('blossom', { size: 50, y: -78 }));
const fanning = (y: number): Pose => ({ arms: [{ to: 'hip' }, { to: 'chest', x: 40, y: y - 60 }], hands: ['fist', 'fist'] });

export const poorMatchmaker = rigOf(
  {
    ...matchmaker,
    face: 'scared',
    lips: 'none',
    top: { kind: 'robe', colour: '#7C8C7C', second: '#54584C' },
    holds: palmFan,
    pose: fanning(0),
  },
  { names: { idle: between(0.4, fanning(0), fanning(16)) }, slots: { darn: darn(-30, 40, '#C8785C') }, scale: 0.74 },
);
export const fineMatchmaker = rigOf(
  {
    ...matchmaker,
    face: 'smug',
    lips: '#C92F4B',
    marks: ['mole', 'blush', 'drops'],
    top: { kind: 'robe', colour: '#8C4FD0', second: gold },
    holds: silkFan,
    pose: fanning(0),
  },
  {
    names: { idle: between(1.6, fanning(0), { ...fanning(16), head: 4 }), talk: 'talk', animation2: 'angry' },
    slots: { flower: { bone: 'head', svg: thing('hibiscus', { size: 96 }), x: -70, y: -170 } },
    scale: 0.74,
  },
);

// ---------------------------------------------------------------- the children

const boy: Person = { age: 'boy', skin: 'fair', hair: 'topknot', hairColour: black, eyeShape: 'bead', marks: ['blush'] };
const girl: Person = { age: 'girl', skin: 'light', hair: 'puffs', hairColour: black, marks: ['blush'] };
const hungry = (child: Person, colour: string) =>
  rigOf(
    { ...child, face: 'begging', top: { kind: 'plain', colour }, bottom: { kind: 'trousers', colour: '#6C6478' }, shoes: 'bare' },
    { names: { idle: 'beg' }, slots: { darn: darn(22, -20, '#D9A441') }, scale: 0.54 },
  );
const festive = (child: Person, colour: string, sweet: string) =>
  rigOf(
    { ...child, face: 'laughing', top: { kind: 'robe', colour, second: red }, holds: sweet, pose: 'wave' },
    { names: { idle: between(0.6, { head: -5 }, { head: 5, lift: 16 }) }, scale: 0.54 },
  );
export const hungryChildren = [hungry(boy, '#8C9CB0'), hungry(girl, '#B0988C')];
export const festiveChildren = [
  festive(boy, gold, thing('dango', { size: 110, y: -40, turn: -40 })),
  festive(girl, '#FF9FC0', thing('lollipop', { size: 110, y: -40, turn: 30 })),
];

// ---------------------------------------------------------------- the bandit

const eyepatch = stroke('M-86 -44L84 22', 7) + shape('M8 -22H64Q66 26 36 26T8 -22Z', black);
const headband =
  solid(
    'M-98 -128Q0 -168 98 -128L96 -156Q80 -214 0 -214T-96 -156Z',
    '#E8922F',
    stroke('M-70 -200l14 34M-24 -214l6 40M30 -214l-6 40M74 -196l-14 32', 9, black),
  ) + shape('M92 -150l50 -26l-8 34l16 26Z', '#E8922F');
const pounding = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 20 },
    { to: 'aside', x: 10, y: y + 10 },
  ],
  hands: ['fist', 'fist'],
});
const ducking = (lean: number): Pose => ({
  arms: [
    { to: 'cheek', x: 14 },
    { to: 'cheek', x: 14 },
  ],
  hands: ['open', 'open'],
  head: lean,
  body: lean / 3,
});

/** With skin m1 he has met the iron door. */
const sore = (rig: RigData): RigData => ({ ...rig, skins: { m1: { swelling: 'swelling' } } });
export const bandit = sore(
  rigOf(
    {
      age: 'man',
      build: 'strong',
      stature: 'middle',
      skin: 'tan',
      skull: 'brick',
      nose: 'bulb',
      browShape: 'bushy',
      hair: 'bald',
      hairColour: black,
      beard: 'full',
      face: 'evil',
      top: { kind: 'jacket', colour: '#7C5438', second: '#E8D8B8' },
      bottom: { kind: 'trousers', colour: '#3C4458' },
      pose: pounding(0),
    },
    {
      names: {
        knock: {
          duration: 2,
          steps: [0, 0.15, 0.3, 0.45, 0.6, 1.2, 1.85, 2].map((at, i) => ({
            at,
            ...pounding([-30, 30, -30, 30, -30, 0, 40, -30][i]),
            mouth: i < 5 ? 'shout' : 'evil',
          })),
        },
        animation3: {
          duration: 2.7,
          steps: [
            { at: 0, face: 'smug' },
            { at: 0.7, face: 'shocked' },
            ...[1, 1.25, 1.5, 1.75, 2, 2.25, 2.5, 2.7].map((at, i) => ({ at, face: 'sobbing', ...ducking(i % 2 ? 12 : -12) })),
          ],
        },
        animation: 'dizzy',
        gloat: between(0.4, { face: 'laughing' }, { stretch: 1.04 }),
      },
      slots: {
        eyepatch: { bone: 'face', svg: eyepatch },
        headband: { bone: 'head', svg: headband },
        swelling: {
          bone: 'handRight',
          svg: solid(puff(0, 26, 44, 44, 6), '#FF6C60', stroke('M-46 14L46 34M-40 44L44 8', 13, '#FFFFFF')),
          hidden: true,
        },
      },
      keep: ['swelling'],
      scale: 0.7,
    },
  ),
);

// ---------------------------------------------------------------- the groom

const groom: Person = {
  age: 'man',
  build: 'slim',
  stature: 'middle',
  skin: 'fair',
  skull: 'oval',
  nose: 'round',
  eyeShape: 'droopy',
  glasses: 'round',
  hair: 'short',
  hairColour: black,
  top: { kind: 'robe', colour: red, second: gold },
};
const groomsThings = {
  cap: {
    bone: 'head',
    svg:
      both(solid('M70 -170Q150 -200 152 -166T70 -156Z', black)) +
      solid('M-90 -130Q-96 -190 -56 -196Q-56 -246 0 -246T56 -196Q96 -190 90 -130Q0 -160 -90 -130Z', '#44385C', dot(0, -176, 14, gold)),
  },
  rosette: {
    bone: 'torso',
    svg: solid(puff(0, -86, 34, 34, 8), '#FF7C8C', stroke('M-14 -86a14 14 0 1 1 14 14', 4, red)),
    under: 'forearms',
  },
};
const dressed = (more: Person, names: RigOptions['names'], scale: number) =>
  rigOf({ ...groom, ...more }, { names, slots: groomsThings, scale });

export const waitingGroom = dressed({ face: 'begging', pose: 'shrug' }, { idle: 'idle' }, 0.27);
/** The bearers want their fare. */
export const sedanChair = put(
  limb('M-110 -40H110', '#B9925E', 14) +
    solid(box(-56, -150, 112, 150, 6), red, shape(box(-30, -124, 60, 56, 6), '#FFE9A0')) +
    solid('M-76 -146Q-20 -160 0 -200Q20 -160 76 -146Z', gold),
  { scale: 0.56 },
);
export const happyGroom = dressed(
  { face: 'laughing', turn: -0.6, pose: { arms: [[14, -8], { to: 'belly', y: -14 }] } },
  { idle: 'idle', talk: 'talk' },
  0.76,
);
export const fleeingGroom = dressed({ face: 'scared', pose: 'shock' }, { idle: 'shiver' }, 0.42);
export const bearer = (hair: Person['hair']) =>
  person({
    age: 'man',
    build: 'plump',
    skin: 'olive',
    hair,
    hairColour: black,
    face: 'shocked',
    pose: 'run',
    top: { kind: 'plain', colour: gold },
    scale: 0.34,
  });

// ---------------------------------------------------------------- the mouse

const sweatband = {
  band: { bone: 'head', svg: put(shape('M50 -32l34 -12l-6 18l14 16Z', red, 5) + limb('M-46 -28Q0 -42 50 -28', red, 17), { scale: 0.7 }) },
};
export const mouse = animalRig('mouse', { pose: 'upright', face: 'smug', names: { idle: 'idle' }, slots: sweatband });
export const masterMouse = animalRig('mouse', {
  pose: 'cheer',
  face: 'angry',
  names: { attack: 'angry', champion: { move: 'dance', face: 'laugh' }, beaten: 'dizzy' },
  slots: sweatband,
});
export const wish =
  shape('M-26 30L-34 54L-6 34Z', '#FFFFFF', 4) + shape(box(-38, -34, 76, 70, 26), '#FFFFFF', 4) + thing('redEnvelope', { size: 52 });
