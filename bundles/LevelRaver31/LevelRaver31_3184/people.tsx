/** Everybody who was at Mum's table, or near it. */
import {
  both,
  box,
  dot,
  limb,
  type Movement,
  type Person,
  type Pose,
  put,
  type RigOptions,
  rigOf,
  shape,
  stroke,
  thing,
  unlined,
} from 'art';
import { spinning, stuffed, wornHoop } from './hoops';

type Arm = NonNullable<Pose['arms']>[0];

/** `held` is a right arm that stays where it is. */
const groan = (held?: Arm): Movement => {
  const arms = (out: number): Pose['arms'] => [[out, -44], held ?? [out, -44]];
  return {
    duration: 2.4,
    steps: [
      { at: 0, arms: arms(62), head: -3, eyes: '', mouth: '' },
      { at: 1.2, arms: arms(72), head: 4, stretch: 1.03 },
      { at: 1.6, arms: arms(70), head: 2, eyes: 'closed', mouth: 'small' },
      { at: 2, arms: arms(64), eyes: '', mouth: '' },
      { at: 2.4, arms: arms(62), head: -3 },
    ],
  };
};
const hula = (held?: Arm): Movement => ({
  duration: spinning,
  steps: Array.from({ length: 7 }, (_, i) => {
    const side = i % 2 ? -1 : 1;
    const arm = (by: number): Arm => ({ to: 'aside', x: -16, y: 14 * by, elbow: 'low' });
    return { at: (i * spinning) / 6, x: 9 * side, body: -7 * side, arms: [arm(side), held ?? arm(-side)], hands: ['fist', 'fist'] };
  }),
});

interface Diner {
  scale: number;
  /** On the belly. */
  paint?: string;
  held?: Arm;
  slots?: RigOptions['slots'];
}

/** Groans as "animation2", spins it off as "animation3", and goes on for the fun of it as "animation". */
function diner(who: Person, { scale, paint, held, slots }: Diner) {
  const rig = rigOf(
    { build: 'slim', stature: 'short', turn: 0, eyes: 'tired', brows: 'sad', mouth: 'wobble', ...who },
    {
      scale,
      slots,
      names: {
        animation: { move: hula(held), face: 'laughing' },
        animation2: groan(held),
        animation3: { move: hula(held), face: 'dizzy' },
      },
    },
  );
  const belly = { on: 'torso', up: 44 * scale, radius: 124 * scale, colour: who.top?.colour ?? '#FFFFFF', paint };
  return stuffed(rig, belly, { animation: 'slim', animation2: 'full', animation3: 'spins' });
}

const trousers = (colour: string) => shape('M-110 36Q0 76 110 36V110H-110Z', colour, 5);
const buttons = (under: string) =>
  [-58, -20, 18].map((y) => shape(`M0 ${y}Q16 ${y + 19} 0 ${y + 38}Q-16 ${y + 19} 0 ${y}Z`, under, 4) + dot(0, y, 6)).join('');
const stripes = (colour: string) => [-64, -28, 8, 44].map((y) => stroke(`M-110 ${y}Q0 ${y + 34} 110 ${y}`, 17, colour)).join('');

// ---------------------------------------------------------------- the family

const bowlOfRice = thing('rice', { size: 124, y: -44 });
export const rice = thing('rice', { size: 92 });
const serving: Arm = { to: 'aside', x: 4, y: -24, elbow: 'low' };
export const mum = diner(
  {
    age: 'woman',
    skin: 'fair',
    skull: 'round',
    nose: 'round',
    hair: 'bun',
    hairColour: '#4A2C30',
    lips: '#C92F4B',
    marks: ['pearls', 'blush'],
    face: 'happy',
    eyes: 'open',
    brows: 'raised',
    mouth: 'smile',
    top: { kind: 'apron', colour: '#E8404F', second: '#FFFFFF' },
    bottom: { kind: 'trousers', colour: '#5A4A8A' },
  },
  {
    scale: 0.76,
    held: serving,
    slots: { fan: { bone: 'heldRight', svg: unlined(bowlOfRice) } },
    paint:
      shape('M-44 -92H44Q50 -30 80 -10Q84 70 0 96Q-84 70 -80 -10Q-50 -30 -44 -92Z', '#FFF6E6', 5) +
      shape('M-32 14H32Q32 52 0 52T-32 14Z', '#FFB4C8', 5),
  },
);
export const sister = diner(
  {
    age: 'woman',
    skin: 'fair',
    skull: 'heart',
    nose: 'snub',
    eyeShape: 'lined',
    hair: 'ponytail',
    hairColour: '#2E2233',
    marks: ['hoops'],
    top: { kind: 'hoodie', colour: '#A46CEB' },
    bottom: { kind: 'trousers', colour: '#33385C' },
  },
  {
    scale: 0.68,
    paint: trousers('#33385C') + stroke('M-18 -80V-44M18 -80V-40', 6, '#FFFFFF') + shape('M-34 -8H34L50 34Q0 46 -50 34Z', '#8C54D4', 5),
  },
);
export const dad = diner(
  {
    age: 'man',
    skin: 'fair',
    skull: 'square',
    hair: 'combover',
    hairColour: '#33304E',
    glasses: 'square',
    top: { kind: 'shirt', colour: '#8FD0F0' },
    bottom: { kind: 'trousers', colour: '#7A5A3C' },
  },
  { scale: 0.55, paint: buttons('#FFFFFF') + trousers('#7A5A3C') },
);
export const ancestor = diner(
  {
    age: 'grandpa',
    skin: '#F3DDB0',
    skull: 'long',
    hair: 'topknot',
    hairColour: '#FFFFFF',
    beard: 'goatee',
    browShape: 'bushy',
    top: { kind: 'robe', colour: '#3F5FA0', second: '#FFD34E' },
  },
  {
    scale: 0.5,
    paint: shape(box(-34, -34, 68, 62, 6), '#FFD34E', 5) + dot(0, -3, 17, '#E8404F') + stroke('M-110 40Q0 80 110 40', 14, '#E8404F'),
  },
);

const hoopOnHim = (y: number, turn: number) => ({ bone: 'torso', svg: put(wornHoop(108, 44), { turn }), y });
export const brother = rigOf(
  {
    age: 'man',
    build: 'slim',
    stature: 'middle',
    skin: 'fair',
    skull: 'gaunt',
    nose: 'pointy',
    hair: 'spiky',
    hairColour: '#2E2233',
    top: { kind: 'undershirt', colour: '#FFFFFF' },
    bottom: { kind: 'shorts', colour: '#E8404F' },
    turn: 0,
  },
  {
    scale: 0.68,
    names: { animation: 'dizzy', animation2: { move: hula(), face: 'cheeky' } },
    slots: {
      hulaquanqian15: hoopOnHim(52, -5),
      hulaquanqian13: hoopOnHim(4, 6),
      hulaquanqian11: hoopOnHim(-44, -6),
      hulaquanqian9: hoopOnHim(-92, 5),
      sweatband: { bone: 'head', svg: shape('M-90 -150Q0 -176 90 -150L94 -128Q0 -154 -94 -128Z', '#E8404F') },
    },
  },
);

// ---------------------------------------------------------------- who else had some

const bib =
  shape('M-46 -50H46V0Q80 10 110 0V110H-110V0Q-80 10 -46 0Z', '#3F7AD0', 5) +
  both(stroke('M34 -50L30 -96', 13, '#3F7AD0') + dot(33, -38, 7, '#FFD34E'));
export const farmer = diner(
  {
    age: 'man',
    skin: 'tan',
    skull: 'broad',
    nose: 'bulb',
    hair: 'short',
    beard: 'chinstrap',
    hat: 'straw',
    top: { kind: 'plain', colour: '#FFE066' },
    bottom: { kind: 'trousers', colour: '#3F7AD0' },
  },
  {
    scale: 0.5,
    paint: bib,
    slots: {
      bib: {
        bone: 'torso',
        svg: both(stroke('M26 -90V-150', 12, '#3F7AD0')) + shape('M-34 -100H34V-40H52V14H-52V-40H-34Z', '#3F7AD0'),
        under: 'pelvis',
      },
    },
  },
);
const mask = <path d="M-84 -22Q0 -44 84 -22Q90 26 44 28Q16 28 0 12Q-16 28 -44 28Q-90 26 -84 -22Z" fill="#7A72B8" />;
export const burglar = diner(
  {
    age: 'man',
    skin: 'light',
    skull: 'oval',
    nose: 'long',
    hair: 'buzz',
    beard: 'stubble',
    hat: 'beanie',
    hatColour: '#33304E',
    top: { kind: 'striped', colour: '#FFFFFF', second: '#33304E' },
    bottom: { kind: 'trousers', colour: '#33304E' },
  },
  {
    scale: 0.54,
    paint: stripes('#33304E') + shape('M-34 -92H34L0 -24Z', '#FF8FB1', 5),
    slots: { mask: { bone: 'face', svg: mask, under: 'nose' } },
  },
);
const springOnion = limb('M0 -30L-14 -110M0 -30L20 -116', '#6FD45A', 20) + limb('M0 24V-36', '#FFFFFF', 24);
export const neighbour = diner(
  {
    age: 'grandpa',
    skin: 'brown',
    skull: 'oval',
    hair: 'horseshoe',
    beard: 'moustache',
    holds: springOnion,
    top: { kind: 'cardigan', colour: '#F27FA5' },
    bottom: { kind: 'trousers', colour: '#6B5A7A' },
  },
  { scale: 0.56, paint: buttons('#FFF3DC') + trousers('#6B5A7A') },
);
export const presenter = diner(
  {
    age: 'woman',
    skin: 'dark',
    skull: 'oval',
    hair: 'afro',
    hairColour: '#2E2233',
    lips: '#D0486E',
    top: { kind: 'jacket', colour: '#FFD34E' },
    bottom: { kind: 'trousers', colour: '#E8404F' },
  },
  { scale: 0.44, paint: buttons('#FFFFFF') + trousers('#E8404F') },
);
