/** The girl, Gran, the little emperor of the house, and the dog who has to mind him. */
import {
  animal,
  animalRig,
  between,
  effect,
  figure,
  limb,
  type Person,
  person,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  thing,
  unlined,
} from 'art';
import * as things from './things';

const talks = { idle: 'idle', talk: 'talk' } as const;

// ---------------------------------------------------------------- the girl

const girl: Person = {
  age: 'woman',
  build: 'slim',
  skin: 'fair',
  skull: 'heart',
  nose: 'snub',
  eyeShape: 'round',
  browShape: 'straight',
  lips: 'none',
  hair: 'braids',
  hairColour: '#33283A',
  marks: ['freckles'],
  top: { kind: 'shirt', colour: '#5FB8C9' },
  bottom: { kind: 'trousers', colour: '#4A5590' },
};
const small = 0.72;
/** One size for all who stand in front: so they share their pictures. */
const large = 1.04;
const inOveralls: Person = { ...girl, face: 'happy', top: { kind: 'builder' } };
const architect: Person = {
  ...girl,
  lips: '#E0506A',
  top: { kind: 'suit', colour: '#FFF8EC', second: '#19A7A0' },
  bottom: { kind: 'trousers', colour: '#19A7A0' },
};

export const startled = rigOf(
  {
    ...girl,
    face: 'shocked',
    pose: { arms: [[52, 14], { to: 'cheek', x: 20, y: -22, slack: 1.36 }], hands: ['point', 'open'], turn: -0.5 },
  },
  {
    names: { ...talks, off: { move: 'cheer', face: 'laughing' } },
    slots: { chuandan: { bone: 'heldRight', svg: unlined(put(things.flyer, { scale: 0.8, y: 30 })) } },
    scale: large,
  },
);
export const newcomer = rigOf({ ...girl, face: 'thinking', extra: 'none', holds: things.bundle }, { names: talks, scale: small });
export const worker = rigOf(inOveralls, { names: { ...talks, spent: { move: 'idle', face: 'sleepy' }, cry: 'cry' }, scale: small });
export const student = rigOf(
  { ...girl, glasses: 'round', top: { kind: 'hoodie', colour: '#FF8FB1' }, pose: 'carry', holds: thing('books', { size: 150, y: -50 }) },
  { names: talks, scale: small },
);
export const graduate = rigOf(
  { ...girl, glasses: 'round', hat: 'graduate', top: { kind: 'gown' }, pose: 'wave' },
  { names: talks, scale: small },
);
export const boss = rigOf(
  {
    ...architect,
    face: 'smug',
    brows: 'flat',
    hat: 'builder',
    hatColour: '#FFFFFF',
    pose: { arms: [[96, 10], { to: 'hip' }], hands: ['point', 'fist'] },
    holds: things.plans,
  },
  { names: talks, scale: small },
);
export const free = rigOf(
  {
    ...architect,
    face: 'laughing',
    pose: { arms: [{ to: 'aside' }, { to: 'hip', x: 30, y: 10 }], hands: ['open', 'mitten'] },
    holds: { right: put(things.bowl(false), { scale: 1.1, y: -50 }), over: 'arm' },
  },
  { names: talks, scale: large },
);
/** Too glad to stay inside the plane. */
export const airborne = person({ ...girl, face: 'laughing', pose: 'cheer', scale: 0.56, x: 30, y: 40 }) + things.plane;
export const shamed = rigOf({ ...architect, face: 'scared', tint: 'red', pose: 'shock' }, { names: { idle: 'idle' }, scale: large });

/** What a job adds to her overalls, drawn from her feet. */
const worn = (bone: string, svg: string) =>
  figure({ ...inOveralls, scale: small }, { worn: [{ name: 'own', bone, svg }], only: (slot) => slot === 'own' });
const hat = (hat: Person['hat'], hatColour?: string) =>
  figure({ ...inOveralls, hat, hatColour, scale: small }, { only: (slot) => slot === 'hat' });
export const kit = {
  flyers: worn('heldRight', things.leaflets),
  helmet: hat('builder'),
  spatula: hat('cook') + worn('heldRight', put(things.spatula, { y: -30, scale: 1.2 })),
  bag: worn('torso', put(things.deliveryBag, { x: 70, y: -80, scale: 1.7 })),
  cap: hat('cap', '#2FB08A'),
};

// ---------------------------------------------------------------- the brother and the dog

const brother: Person = {
  age: 'boy',
  build: 'plump',
  skin: 'fair',
  skull: 'chubby',
  nose: 'button',
  eyeShape: 'small',
  hair: 'bowl',
  hairColour: '#33283A',
  marks: ['blush'],
  top: { kind: 'plain', colour: '#F2545B' },
  bottom: { kind: 'shorts', colour: '#FFD34E' },
};
const bib = {
  bone: 'torso',
  svg: shape('M-44 -92Q-52 -22 0 -20Q52 -22 44 -92Z', '#FFFFFF') + shape('M-12 -58L0 -72L12 -58L0 -42Z', '#FFD34E', 4),
  under: 'skull',
};
const banging = between(
  0.7,
  {
    arms: [
      { to: 'aside', x: -30, y: -30 },
      { to: 'aside', x: -30, y: -70 },
    ],
  },
  {
    arms: [
      { to: 'aside', x: -30, y: -70 },
      { to: 'aside', x: -30, y: -30 },
    ],
  },
);
const hungry: Person = {
  ...brother,
  face: 'angry',
  mouth: 'shout',
  extra: 'none',
  pose: {
    arms: [
      { to: 'aside', x: -30, y: -40 },
      { to: 'aside', x: -30, y: -40 },
    ],
    hands: ['fist', 'fist'],
  },
  holds: { left: thing('spoon', { size: 100, y: -30, turn: -40 }), right: thing('fork', { size: 90, y: -30 }) },
};
export const demanding = (scale: number) => rigOf(hungry, { names: { idle: banging, talk: 'talk' }, slots: { bib }, scale });
const queasy: Person = { ...brother, face: 'sick', eyes: 'spirals' };
export const poorly = rigOf(queasy, { names: { idle: 'dizzy' }, slots: { bib }, scale: 0.68 });
export const limp = figure({ ...queasy, scale: 0.68, y: 130 }, { worn: [{ name: 'bib', ...bib }] });

const yellow = '#F2BC4E';
export const dog = (scale: number, face: 'scared' | 'happy') =>
  animalRig('shiba', { colour: yellow, pose: 'sit', face, names: { idle: 'idle' }, scale });
export const dogOut =
  animal('shiba', { colour: yellow, pose: 'lie', face: 'dizzy', scale: 0.66, y: 44, flip: true }) +
  effect('stars', { scale: 0.5, y: -66, x: -20 });
export const dogAbroad = animalRig('shiba', {
  colour: yellow,
  pose: 'sit',
  face: 'laugh',
  names: { idle: 'idle' },
  scale: 1.15,
});

// ---------------------------------------------------------------- Gran

const gran: Person = {
  age: 'grandma',
  build: 'normal',
  skin: 'tan',
  skull: 'pointed',
  nose: 'hooked',
  eyeShape: 'keen',
  browShape: 'arched',
  hair: 'bun',
  hairColour: '#D9D6E4',
  marks: ['mole', 'folds'],
  top: { kind: 'cardigan', colour: '#7A4FB0', second: '#FFE9C4' },
  bottom: { kind: 'trousers', colour: '#3E3560' },
};
const ladle = put(things.spatula, { y: -40, scale: 1.1 });
export const stubborn = rigOf({ ...gran, face: 'suspicious', pose: 'hips' }, { names: { idle: 'idle' }, scale: large });
export const raging = rigOf({ ...gran, face: 'furious', holds: ladle }, { names: { idle: 'angry' }, scale: large });

const atHome = 0.78;
/** What she carries piggyback, and the fright that comes before it. */
const onHerBack = (who: Person) => ({
  didi: { bone: 'torso', svg: put(person({ ...who, scale: 0.8 }), { x: 56, y: -20, turn: 26 }), under: 'hatBack' },
  gou: { bone: 'head', svg: animal('shiba', { colour: yellow, pose: 'lie', face: 'sick', scale: 0.8, x: -10, y: -186, flip: true }) },
});
const load = { ...onHerBack(queasy), jingya: { bone: 'head', svg: effect('exclamation', { x: 130, y: -200 }) } };
const beckoning = between(0.9, { arms: [{ to: 'hip' }, [56, 50]] }, { arms: [{ to: 'hip' }, [50, 96]] });
const stooping = between(
  0.6,
  { arms: [{ to: 'hip' }, { to: 'hip' }], body: -9, stretch: 0.96 },
  { arms: [{ to: 'hip' }, { to: 'hip' }], body: -6, stretch: 0.93 },
  'scared',
);

export const grasping = rigOf(
  { ...gran, face: 'evil', pose: { arms: [{ to: 'hip' }, [56, 50]], hands: ['fist', 'open'] } },
  {
    names: {
      gougou: beckoning,
      talk: 'talk',
      zhangshou: between(0.9, { arms: [{ to: 'hip' }, [56, 50]] }, { arms: [{ to: 'high' }, { to: 'high' }], lift: 20 }, 'laughing'),
    },
    scale: atHome,
  },
);
export const pampered = rigOf(
  { ...gran, face: 'smug', hat: 'crown', glasses: 'sun', marks: ['mole', 'hoops'], top: { kind: 'king' }, pose: 'hips' },
  { names: talks, scale: atHome },
);
export const cook = rigOf(
  {
    ...gran,
    face: 'smug',
    pose: { arms: [[50, 30], { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.5 },
    holds: { left: put(things.spatula, { y: -30, flip: true }) },
  },
  {
    names: {
      gougou: 'idle',
      talk: 'talk',
      chaofan: between(0.45, { arms: [[66, -10], { to: 'hip' }], body: -6 }, { arms: [[84, 50], { to: 'hip' }], body: -2 }, 'laughing'),
      aghast: { move: 'shock', face: 'shocked' },
      didi: stooping,
    },
    slots: load,
    scale: atHome,
  },
);
export const laden = rigOf(
  { ...gran, face: 'angry', extra: 'sweat', pose: { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'], body: -7 } },
  { names: talks, slots: onHerBack(queasy), scale: atHome },
);

const spyglass =
  solid('M-20 -13L60 -20V20L-20 13Z', '#E8B04A') + solid('M56 -26H124V26H56Z', '#B9784A') + limb('M126 -24V24', '#BFE8FF', 10);
export const searching = rigOf(
  {
    ...gran,
    face: 'suspicious',
    extra: 'question',
    pose: { arms: [{ to: 'eye', x: 34 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -1 },
    holds: { left: put(spyglass, { flip: true, y: -10 }), over: 'arm' },
  },
  { names: talks, slots: onHerBack({ ...brother, face: 'crying' }), scale: 0.56 },
);
export const denouncing = rigOf(
  {
    ...gran,
    face: 'furious',
    pose: { arms: [{ to: 'hip' }, { to: 'cheek', x: 40, y: -30 }], hands: ['fist', 'fist'], turn: 1 },
    holds: { right: things.megaphone, over: 'arm' },
  },
  { names: { idle: 'talk' }, scale: large },
);

// ---------------------------------------------------------------- the others

export const foreman = rigOf(
  {
    ...stranger('foreman of the cave village', { age: 'man' }),
    build: 'big',
    stature: 'short',
    hair: 'buzz',
    beard: 'walrus',
    hat: 'builder',
    hatColour: '#F2545B',
    top: { kind: 'jacket', colour: '#4D5C8C' },
    pose: 'hips',
  },
  { names: talks, scale: 0.68 },
);
export const nanny = person({
  ...stranger('nanny', { age: 'woman' }),
  face: 'sleepy',
  top: { kind: 'apron', colour: '#6FD9C0' },
  pose: { arms: [{ to: 'aside' }, { to: 'hip' }], turn: -0.8 },
  holds: { left: thing('fan', { size: 130, y: -40 }) },
  scale: 0.62,
});
/** He leans in at the window to say no. */
export const neighbour = person({
  ...stranger('neighbour with a cart', { age: 'grandpa' }),
  hat: 'straw',
  face: 'angry',
  crop: 'bust',
  turn: -0.8,
  scale: 0.46,
});
export const onlookers = ['aunt with a phone', 'man with a phone', 'girl with a phone', 'old man with a phone']
  .map((word, i) =>
    person({
      ...stranger(word, { age: (['woman', 'man', 'teengirl', 'grandpa'] as const)[i] }),
      face: i % 2 ? 'shocked' : 'disgusted',
      pose: 'carry',
      holds: thing('phone', { size: 90, y: -30 }),
      scale: 0.56,
      x: i * 190,
      y: (i % 2) * 14,
    }),
  )
  .join('');
