/** The wife below her head, her husband, and his dance partner. */
import {
  bold,
  both,
  colours,
  dot,
  figure,
  fill,
  type Movement,
  type Person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
} from 'art';
import * as face from './face';
import { potHat } from './flat';

/** Her head on her body: how large, and how high above her feet. */
export const smallScale = 0.44;
export const small = (art: string) => bold(art, smallScale);
export const headHeight = 416;

const isBody = (slot: string) => /^(torso|arm|hand|held|leg|foot|pelvis|neck|crook)/.test(slot);
const body = (looks: Person) => figure({ age: 'woman', skin: face.skin, scale: 1.16, ...looks }, { only: isBody });

export const drudge = body({
  top: { kind: 'apron', colour: '#E8C25A', second: '#8FA3A8' },
  bottom: { kind: 'trousers', colour: '#6A6384' },
  pose: { arms: [{ to: 'hip' }, [22, 6]], hands: ['fist', 'fist'] },
  holds: { right: thing('fryingPan', { size: 130, x: 0, y: 56, turn: 228 }), over: 'arm' },
});

const red = '#E5294A';
const skirt =
  solid(
    'M-52 -190H52Q150 -110 172 -6Q130 22 86 4Q44 28 0 8Q-44 28 -86 4Q-130 22 -172 -6Q-150 -110 -52 -190Z',
    red,
    both(stroke('M20 -170Q60 -100 86 4', 5, '#A81838')) +
      [
        [-90, -60],
        [-30, -110],
        [30, -50],
        [104, -70],
        [-40, -24],
      ]
        .map(([x, y]) => put(fill(star(4, 13, 0.35), '#FFE9A0'), { x, y }))
        .join(''),
    14,
  ) + shape('M-56 -200H56V-180H-56Z', colours.yellow, 5);
const bodice = (
  <>
    {shape('M-50 -322Q-44 -270 -16 -274L0 -262L16 -274Q44 -270 50 -322Z', face.skin, 5)}
    {[-2, -1, 0, 1, 2].map((i) => shape(`M${i * 13 - 7} ${-294 - i * i * 3.4}a7 7 0 1 0 14 0a7 7 0 1 0 -14 0Z`, '#FFFFFF', 3))}
    {both(solid(puff(80, -298, 32, 29, 8), '#FF5670', stroke('M72 -310q10 10 4 26', 4, '#A81838'), 4))}
  </>
);
const dressed = (pose: Person['pose']) => {
  const who: Person = {
    age: 'woman',
    skin: face.skin,
    scale: 1.16,
    top: { kind: 'plain', colour: red },
    bottom: { kind: 'trousers', colour: red },
    pose,
  };
  const isArm = (slot: string) => /^(arm|hand)/.test(slot);
  return figure(who, { only: (slot) => isBody(slot) && !isArm(slot) }) + skirt + figure(who, { only: isArm }) + bodice;
};
export const blownAway = dressed('cheer');

const { freshHead, lenses, eyeShadow, lashes, fineBrows, blush, redLips, hairUp } = face;
const earrings = both(dot(214, 92, 9) + put(shape(star(4, 34, 0.5), colours.yellow), { x: 214, y: 126 }));
const madeUp = freshHead + blush + lenses + eyeShadow + lashes + fineBrows + redLips + hairUp + earrings;
export const belle = puppet({
  parts: {
    body: { art: { poised: dressed('hips'), pointing: dressed('point') }, joint: [0, -20] },
    head: { art: small(madeUp), at: [0, -headHeight], on: 'body' },
    wink: { art: { on: small(face.wink) }, at: [0, -headHeight], on: 'body', shows: '' },
  },
  animations: {
    animation2: {
      duration: 1.6,
      parts: { body: { turn: [-1.5, 1.5, -1.5] } },
      show: { body: { 0: 'poised' }, wink: { 0: '', 1.1: 'on' } },
    },
    animation3: { duration: 1.6, times: 1, parts: { body: { turn: [0, 4, -3, 0] } }, show: { body: { 0: 'pointing' } } },
  },
});

const dandy: Person = {
  ...stranger('tango', { age: 'man' }),
  build: 'normal',
  stature: 'middle',
  skin: 'light',
  skull: 'chiselled',
  hair: 'quiff',
  hairColour: '#33283A',
  beard: 'pencil',
  glasses: undefined,
  top: { kind: 'suit', colour: '#F4F0FA', second: '#2FB5AE' },
  bottom: { kind: 'trousers', colour: '#F4F0FA' },
  face: 'smug',
  turn: -0.6,
};
const twirl: Movement = {
  duration: 1,
  once: true,
  even: true,
  steps: Array.from({ length: 9 }, (_, i) => ({
    at: i / 8,
    face: i ? 'dizzy' : 'love',
    ...(i && { arms: [{ to: 'high' }, { to: 'high' }], turn: i % 2 ? 1.4 : -1.4, whole: i % 2 ? 12 : -12, lift: i < 8 ? 50 : 0 }),
  })),
};
const sneeze: Movement = {
  duration: 1.2,
  once: true,
  steps: [
    { at: 0, eyes: 'tight', mouth: 'gasp', body: 10, head: 12 },
    { at: 0.15, eyes: 'tight', mouth: 'shout', body: -18, head: -16 },
    { at: 1.2, eyes: 'tight', mouth: 'shout', body: -6 },
  ],
};
export const husband = rigOf(
  { ...dandy, pose: 'hips' },
  {
    scale: 1.04,
    names: { animation: 'idle', talk: 'talk', animation2: twirl, animation3: sneeze },
    slots: { zui: { bone: 'face', svg: thing('rose', { size: 110, x: -44, y: 60, turn: -80 }) } },
  },
);
export const dishwasher = rigOf(
  {
    ...dandy,
    face: 'sobbing',
    turn: 0,
    top: { kind: 'apron', colour: colours.pink, second: '#F4F0FA' },
    holds: {
      right: thing('sponge', { size: 70 }),
      left: solid('M-52 0a52 52 0 1 0 104 0a52 52 0 1 0 -104 0Z', '#FFFFFF', dot(0, 0, 30, '#CDEBFF')),
      over: 'arm',
    },
  },
  {
    scale: 1.04,
    names: {
      scrubs: {
        duration: 0.5,
        steps: [0, 1, 0].map((out, i) => ({
          at: i / 4,
          head: out * 4,
          arms: [
            { to: 'belly', x: 14 },
            { to: 'belly', x: out * 40 - 20, y: out * 14 },
          ],
        })),
      },
    },
    slots: { pot: { bone: 'head', svg: potHat, y: -290 } },
  },
);

export const partner = rigOf(
  {
    ...stranger('foxtrot', { age: 'woman' }),
    build: 'slim',
    stature: 'tall',
    hair: 'ringlets',
    hairColour: '#EDC25A',
    glasses: 'winged',
    lips: '#B0308A',
    top: { kind: 'dress', colour: '#2FB5AE' },
    bottom: { kind: 'none' },
    face: 'smug',
    pose: 'crossed',
    turn: -0.8,
  },
  { scale: 0.96, names: { idle: 'idle', talk: 'talk', gapes: { move: 'shock', face: 'shocked' } } },
);
