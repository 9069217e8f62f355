/** He, before each of the doors; and she, who has had them put in. Both stand on 0, 0. */
import { both, effect, figure, limb, type Person, person, put, rigOf, shadow, solid, stranger, stroke, thing, unlined } from 'art';
import { inParts } from 'art/people/parts';
import * as things from './things';

const he: Person = {
  ...stranger('locked out', { age: 'man', build: 'slim', stature: 'middle' }),
  skin: 'tan',
  skull: 'oval',
  marks: ['blush'],
  nose: 'snub',
  hair: 'quiff',
  hairColour: '#33283A',
  beard: undefined,
  glasses: undefined,
  hat: undefined,
  top: { kind: 'suit', colour: '#FFF6E8', second: '#E8484F' },
  bottom: { kind: 'trousers', colour: '#2F8F8A' },
};
const she: Person = {
  ...stranger('ten doors', { age: 'woman', build: 'normal', stature: 'middle' }),
  skin: 'light',
  skull: 'heart',
  hair: 'wavy',
  marks: ['drops'],
  hairColour: '#E0742F',
  glasses: undefined,
  hat: undefined,
  top: { kind: 'dress', colour: '#B455E0' },
  bottom: undefined,
};

export const him = inParts(he);
export const body = shadow(96) + him.body();
const onFace = (art: string) => him.on('face', unlined(art));
const right = (x: number, y: number, holds?: string) => him.arm('Right', [x, y], { hand: holds ? 'fist' : 'point', holds, slack: 1.1 });

export const lovelyEyes = onFace(things.lovelyEyes);
export const swollenLips = onFace(put(things.lips, { x: 12, y: 68, scale: 1.05 }));
export const withFlowers =
  thing('bouquet', { size: 120, x: -124, y: -226, turn: 24 }) + him.arm('Left', [-84, -190], { hand: 'fist', slack: 1 });
export const arms = {
  scratching: him.arm('Right', [104, -350], { hand: 'open' }),
  unlocking: right(140, -300, put(things.key(-135), { x: 46 })),
  shouting: put(things.horn, { x: 104, y: -366, turn: -6 }) + him.arm('Right', [88, -290], { hand: 'fist' }),
  pointing: right(160, -300),
  sending: right(140, -190),
  holdingUp: him.arm('Right', [60, -264], { hand: 'fist' }),
  swiping: right(160, -310, put(things.phone, { x: 14, y: -40, turn: 14 })),
};

/** Half way through the flap. */
export const catsRear = (
  <>
    {limb('M0 -30C-10 -70 -50 -70 -44 -116', '#FF9F3F', 20)}
    {both(limb('M26 20L34 62', '#FF9F3F', 26))}
    {solid('M-48 6C-48 -62 48 -62 48 6C48 56 -48 56 -48 6Z', '#FF9F3F', stroke('M-50 -10h24M-50 12h20M50 -10h-24M50 12h-20', 7, '#D9701F'))}
  </>
);

const strapped = (x: number) => ({
  name: 'cushion',
  bone: 'hips',
  svg: unlined(put(things.peach, { x, y: -14, scale: 1.15, turn: -30 })),
});
const changed = {
  name: 'changed',
  bone: 'face',
  svg: unlined(things.lovelyEyes + put(things.lips, { x: 14, y: 68, scale: 1.05 })),
};
export const bumping = figure(
  {
    ...he,
    view: 'side',
    flip: true,
    face: 'angry',
    pose: {
      body: 26,
      arms: [
        [70, 40],
        [50, 50],
      ],
      legs: [
        [44, -40],
        [30, -36],
      ],
      hands: ['fist', 'fist'],
    },
  },
  { worn: [strapped(-66), changed] },
);
export const running = figure({ ...he, pose: 'run', face: 'laughing' }, { worn: [{ ...strapped(-60), under: 'torso' }, changed] });
export const drilling = put(
  him.body() +
    figure({ ...he, face: 'evil', pose: { turn: 0.8 } }, { only: (slot) => /^(skull|hair|mouth|nose|eyes|brows)$/.test(slot) }) +
    him.arm('Left', [50, -230], { hand: 'fist' }) +
    right(110, -270, put(things.drill, { x: 30, y: -26 })),
  { y: 240 },
);

/** After the launch. */
export const leftBehind =
  <ellipse rx="120" ry="22" fill="#33283A" opacity="0.6" stroke="none" /> +
  him.only(/^foot/) +
  both(effect('smoke', { x: 40, y: -70, scale: 0.45 })) +
  thing('bouquet', { size: 110, x: -126, y: -20, turn: -40 });

// ---------------------------------------------------------------- she

export const sulking = rigOf(
  { ...she, crop: 'bust', face: 'smug', turn: -0.8 },
  {
    names: {
      idle: 'idle',
      talk: 'talk',
      laughing: { move: 'idle', face: 'laughing' },
      cross: { move: 'idle', face: 'suspicious' },
      aghast: { move: 'idle', face: 'shocked' },
    },
    scale: 0.86,
  },
);
/** With all ten keys. */
export const keyRing =
  stroke('M0 0a18 18 0 1 0 0.1 0', 5) +
  [-30, 0, 30].map((turn) => put(thing('key', { size: 50, y: 44, turn: -45 }), { y: 14, turn })).join('');
export const portrait = things.framed(person({ ...she, crop: 'head', face: 'happy', scale: 1.15, y: 10 }), '#FFD0E0');
export const birthday = things.framed(
  person({ ...she, crop: 'head', face: 'laughing', hat: 'party', scale: 0.66, y: -42 }) + put(things.birthdayCake, { y: 86 }),
  '#CFF0FF',
);

export const forgiving = rigOf(
  {
    ...she,
    face: 'laughing',
    turn: -0.6,
    holds: { right: thing('bouquet', { size: 120, x: 30, y: -34, flip: true, turn: -20 }), over: 'arm' },
    pose: {
      arms: [[52, 24], { to: 'chest', x: 30, y: -30 }],
      head: -8,
      body: -4,
    },
  },
  { names: { idle: 'idle', talk: 'talk' } },
);
export const forgiven = rigOf(
  { ...he, face: 'happy', extra: 'hearts', pose: { arms: [{ to: 'aside' }, [60, 20]], hands: ['open', 'mitten'], head: 6, body: 3 } },
  { names: { idle: 'idle' }, slots: { cushion: { ...strapped(-56), under: 'torso' }, changed } },
);
