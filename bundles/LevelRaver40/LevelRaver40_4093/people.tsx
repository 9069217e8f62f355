/** She, her friend, her relations and the police. Feet stand on 0, 0. */
import {
  between,
  both,
  box,
  colours,
  dot,
  figure,
  fill,
  inked,
  type Movement,
  type Person,
  person,
  put,
  type RigOptions,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { plastic, sack as sackOf, sheen, tape } from './bags';

const alive = (who: Person, options: RigOptions) => rigOf(who, { ...options, scale: who.scale });

// ---------------------------------------------------------------- she and her friend

const she: Person = { who: 'hana', hair: 'wavy', hairColour: '#6B3A2A', marks: ['pearls'], scale: 0.82, turn: -0.5 };
const pearls = {
  bone: 'torso',
  under: 'skull',
  svg: [-30, -17, 0, 17, 30].map((x) => <circle cx={x} cy={-118 - (x * x) / 40} r={9} {...inked('#FFFDF5', 4)} />).join(''),
};
export const rich = alive(
  {
    ...she,
    face: 'shocked',
    extra: 'sweat',
    top: { kind: 'dress', colour: '#E0456E' },
    bottom: undefined,
    shoes: colours.yellow,
    pose: 'shock',
  },
  { names: { idle: 'idle', talk: 'talk' }, slots: { pearls } },
);
const poncho = {
  bone: 'torso',
  under: 'skull',
  svg:
    solid(
      'M-26 -156Q0 -140 26 -156L62 -138Q84 -40 74 60L50 44L30 68L4 46L-22 68L-44 46L-74 62Q-84 -40 -62 -138Z',
      plastic,
      sheen('M-44 -110Q-56 -40 -48 20M40 -60l8 60'),
    ) + tape(10, -50, 30),
};
const trembling: Movement = between(0.2, { x: -2 }, { x: 2 });
export const poor = alive(
  {
    ...she,
    hat: 'beanie',
    hatColour: '#4F7A6A',
    marks: ['plaster'],
    face: 'begging',
    top: { kind: 'plain', colour: plastic },
    bottom: { kind: 'shorts', colour: plastic },
    shoes: 'bare',
  },
  { names: { idle: trembling, talk: 'talk' }, slots: { poncho } },
);
const eyes = both(<ellipse cx={24} cy={-170} rx={19} ry={22} {...inked('#FFFFFF', 5)} /> + dot(22, -168, 8));
export const sack = sackOf(96, 290) + eyes;
export const peeping =
  person({
    ...she,
    face: 'laughing',
    top: { kind: 'dress', colour: '#E0456E' },
    bottom: undefined,
    pose: {
      arms: [
        { to: 'chest', x: 30, y: 10 },
        { to: 'chest', x: 30, y: 10 },
      ],
      hands: ['thumb', 'thumb'],
    },
    y: -10,
  }) +
  solid(
    'M-76 -150L-50 -130L-20 -154L10 -128L44 -152L76 -140Q116 -50 84 0H-84Q-116 -50 -76 -150Z',
    plastic,
    sheen('M-62 -104Q-76 -64 -64 -26'),
  );

const friend: Person = {
  who: 'iris',
  hairColour: '#2FB8B0',
  top: { kind: 'jacket', colour: colours.yellow },
  bottom: { kind: 'trousers', colour: '#33385C' },
  scale: 0.78,
  turn: -0.6,
};
const names = { idle: 'idle', talk: 'talk' } as const;
export const ready = alive({ ...friend, face: 'smug', pose: 'crossed' }, { names });
const mobile = solid(box(-24, -50, 48, 96, 11), colours.pink, dot(-9, -34, 6));
export const phoning = alive(
  {
    ...friend,
    face: 'cheeky',
    mouth: 'smirk',
    pose: { arms: [{ to: 'cheek', x: 16, y: -14 }, { to: 'belly' }], hands: ['fist', 'fist'] },
    holds: { left: put(mobile, { x: -4, y: -26, turn: 8 }) },
  },
  { names },
);
export const together =
  person({ ...she, crop: 'head', face: 'laughing', x: -27, y: 2, scale: 0.3 }) +
  person({ ...friend, crop: 'head', face: 'laughing', x: 29, y: 4, scale: 0.3 });

// ---------------------------------------------------------------- the relations

const mum: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'chubby',
  hair: 'perm',
  hairColour: '#8A3A6A',
  eyeShape: 'keen',
  marks: ['mole', 'hoops'],
  lips: '#D92B4F',
  top: { kind: 'cardigan', colour: '#E88A2E' },
  scale: 0.7,
  turn: 0.8,
};
const brother: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'chubby',
  hair: 'quiff',
  hairColour: '#6B3A2A',
  beard: 'stubble',
  nose: 'snub',
  top: { kind: 'hoodie', colour: '#5CA84B' },
  bottom: { kind: 'shorts' },
  scale: 0.7,
  turn: 0.8,
};

const pounding = (duration: number): Movement => ({
  duration,
  steps: [
    { at: 0, body: -3, arms: [{ to: 'hip' }, { to: 'aside', x: -30, y: 30 }] },
    { at: duration * 0.6, body: 6, arms: [{ to: 'hip' }, { to: 'aside', x: 10, y: -20 }] },
    { at: duration, body: -3, arms: [{ to: 'hip' }, { to: 'aside', x: -30, y: 30 }] },
  ],
});
const looking: Movement = between(1, { head: -12 }, { head: 12 });
const coins = {
  bone: 'face',
  svg: unlined(fill('M30 -8L520 -130V90Z', '#FFE066', 0.4)) + both(thing('coin', { size: 58, x: 36, y: -8 })),
};

/** Out on the landing they are further off, and leave the door free. */
const relation = (who: Person, pace: number) => ({
  banging: alive(
    {
      ...who,
      scale: 0.6,
      face: 'furious',
      extra: 'vein',
      tint: 'none',
      pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] },
    },
    { names: { animation: pounding(pace) } },
  ),
  scanning: alive({ ...who, face: 'evil', pose: 'hips' }, { names: { animation: looking }, slots: { coins } }),
  grabbing: alive({ ...who, face: 'evil', pose: 'shrug' }, { names: { ...names, baffled: { move: 'idle', face: 'shocked' } } }),
  caught: figure(
    {
      ...who,
      face: 'sobbing',
      turn: 0,
      pose: {
        arms: [
          { to: 'belly', y: -10 },
          { to: 'belly', y: -10 },
        ],
        hands: ['fist', 'fist'],
      },
    },
    {
      worn: [
        {
          name: 'cuffs',
          bone: 'torso',
          svg: put(both(shape('M16 -22h18v44H16Z', '#DDE2EE', 5)) + stroke('M-16 18Q0 34 16 18', 6, '#DDE2EE'), { y: -48 }),
        },
      ],
    },
  ),
});
export const mother = relation(mum, 0.6);
export const son = relation(brother, 0.4);

const uniform: Person = { top: { kind: 'police' }, bottom: undefined, hat: 'police', face: 'suspicious', pose: 'hips', scale: 0.84 };
export const police = person({ who: 'mira', ...uniform, x: -88 }) + person({ who: 'dante', ...uniform, x: 88 });
