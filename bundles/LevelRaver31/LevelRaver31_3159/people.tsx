/** She, before and after; her date; her poodle. */
import {
  animalRig,
  between,
  both,
  box,
  dot,
  inked,
  limb,
  type Movement,
  type Person,
  person,
  put,
  rigOf,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
} from 'art';
import { trim } from 'art/rig/tailor';
import type { RigData } from 'jsx';
import * as hair from './hair';

export const scale = 1.36;
const mirror = (
  <>
    {limb('M0 16V-30', '#FF8FB1', 14)}
    <ellipse cy="-62" rx="29" ry="38" {...inked('#FF8FB1')} />
    <ellipse cx="-3" cy="-62" rx="19" ry="28" fill="#E4F7FF" />
    {stroke('M-12 -62L2 -78', 5, '#FFFFFF')}
  </>
);
export const her: Person = {
  age: 'woman',
  stature: 'short',
  build: 'normal',
  skull: 'round',
  skin: 'light',
  hair: 'bald',
  hairColour: hair.auburn,
  nose: 'snub',
  eyeShape: 'apart',
  browShape: 'arched',
  marks: ['freckles', 'blush', 'pearls'],
  lips: '#D9485F',
  top: { kind: 'undershirt', colour: '#FFD34E' },
};

const arms = (up: number): Person['pose'] & object => ({
  arms: [{ to: 'hip' }, { to: 'aside', y: up, x: -8 }],
  hands: ['fist', 'fist'],
  turn: 0,
});
const looking = (face: string): Movement => ({
  duration: 3,
  steps: [
    { at: 0, face, ...arms(0), head: 0 },
    { at: 1.4, face, ...arms(12), head: 3 },
    { at: 2.6, face, eyes: 'closed', ...arms(2), head: 0 },
    { at: 2.75, face, ...arms(0) },
    { at: 3, ...arms(0) },
  ],
});
const saying = (face: string, mouth: string): Movement => ({
  duration: 0.4,
  steps: [
    { at: 0, face, mouth, head: -1 },
    { at: 0.2, face, mouth: 'talk', head: 1 },
    { at: 0.4, head: -1 },
  ],
});
const shaking = (face: string, by: number, duration: number): Movement => ({
  duration,
  steps: [-by, by, -by].map((head, i) => ({ at: (i * duration) / 2, face, head })),
});

const onHead = (svg: string, under?: string) => ({ bone: 'head', y: -92, svg, under });
const gleam = stroke('M-62 -72Q-46 -96 -16 -98', 9, '#FFFFFFCC') + put(shape(star(4, 24, 0.3), '#FFFFFF', 3), { x: 52, y: -98 });
const pieces = Object.entries(hair.worn).map(([name, svg]) => [name, onHead(svg, hair.hangsBehind.includes(name) ? 'hairBack' : 'extra')]);

/** The tablecloth hides the rest. */
const atTable = (rig: RigData) => trim({ ...rig, slots: rig.slots.filter(({ name }) => !/^(leg|foot)/.test(name)) });

export const bald = atTable(
  rigOf(
    { ...her, face: 'crying', holds: mirror, pose: arms(0) },
    {
      scale,
      names: {
        worried: looking('crying'),
        hopeful: looking('happy'),
        wail: saying('sobbing', 'wail'),
        talk: saying('happy', 'laugh'),
        zhuan: shaking('dizzy', 9, 0.2),
      },
      slots: {
        gleam: onHead(gleam, 'brows'),
        ...Object.fromEntries(pieces),
        m15: onHead(hair.whirl),
        r3: { bone: 'torso', svg: put(hair.tuft, { turn: -50, scale: 0.55 }), x: 84, y: -88 },
        r31: { bone: 'torso', svg: put(hair.tuft, { turn: -14, scale: 0.62 }), x: 66, y: -78 },
      },
    },
  ),
);

const posing = (up: number, head: number) => ({ ...arms(up), hands: ['fist', 'open'] as ['fist', 'open'], head });
export const belle = atTable(
  rigOf(
    { ...her, eyeShape: 'lined', face: 'laughing', top: { kind: 'dress', colour: '#EE3A40' }, pose: posing(0, 0) },
    {
      scale,
      names: {
        animation: between(1.4, posing(-30, -3), posing(0, 3)),
        talk: saying('happy', 'laugh'),
      },
      slots: { mane: onHead(hair.mane, 'hairBack'), fringe: onHead(hair.fringe, 'brows') },
    },
  ),
);

/** Only yesterday. */
export const portrait = person({ ...her, hair: 'wavy', face: 'smug', crop: 'bust', scale: 0.36 });

// ---------------------------------------------------------------- her date

const toupee = solid(
  'M-74 14C-90 -60 60 -84 80 10L58 -4L50 18L30 -2L16 18L0 -2L-18 18L-30 -2L-50 18L-58 0Z',
  '#7D4E33',
  stroke('M-30 -44Q-50 -30 -52 -12M-24 -44Q-8 -30 -6 -14M-16 -48Q24 -44 38 -14', 4, '#4F3430'),
);
/** He doffs his hair like a hat. */
export const date = rigOf(
  {
    ...stranger('suitor', { age: 'man' }),
    build: 'slim',
    skull: 'oval',
    hair: 'bald',
    skin: 'tan',
    beard: 'moustache',
    glasses: undefined,
    face: 'love',
    extra: 'none',
    top: { kind: 'suit', colour: '#FFF3DC', second: '#EE3A40' },
    holds: { left: put(toupee, { x: 62, y: -34, turn: -14, scale: 1.25 }), right: thing('bouquet', { size: 150, y: -30 }) },
    pose: { arms: [{ to: 'above', y: 30 }, { to: 'belly' }], hands: ['fist', 'fist'], busy: true },
  },
  { scale: 0.8, names: { animation: 'idle' }, slots: { gleam: onHead(gleam, 'brows') } },
);

// ---------------------------------------------------------------- the poodle

const coat = { bone: 'body', under: 'head', svg: put(hair.wool(72, 46), { y: -6 }) };
export const poodle = animalRig('poodle', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, slots: { coat }, scale: 0.95 });
export const shornPoodle = animalRig('poodle', {
  pose: 'sit',
  face: 'angry',
  names: { animation: { move: 'shiver', face: 'angry' } },
  scale: 0.95,
});
/** Once it has got away, no scissors get near it again. */
export const armour = (
  <>
    {solid(
      'M-58 -92Q0 -62 58 -92Q96 -50 84 0H-84Q-96 -50 -58 -92Z',
      '#B8C2D6',
      stroke('M0 -80V0M-90 -18H90', 4) + both(dot(62, -50, 5) + dot(46, -70, 5)),
    )}
    {stroke('M-13 -46V-56A13 13 0 0 1 13 -56V-46', 7)}
    {shape(box(-22, -48, 44, 38, 8), '#FFD34E', 5)}
    {dot(0, -33, 5) + stroke('M0 -33V-21', 4)}
    {limb('M40 -170L104 -188', '#4A3A55', 14)}
    {solid('M-50 -160V-196Q-50 -210 -34 -210H34Q50 -210 50 -196V-160Z', '#B8C2D6')}
    {limb('M-56 -158H56', '#DCE3EE', 10)}
  </>
);
/** What was under the coat. */
export const boxers = solid(
  'M-42 -42H42L50 -6H8L0 -18L-8 -6H-50Z',
  '#4C9BE8',
  [-30, -14, 14, 30].map((x) => dot(x, Math.abs(x) > 20 ? -18 : -31, 5, '#FFFFFF')).join(''),
);
/** What was under the pompoms. */
export const bareEars = both(solid('M18 -30C52 -44 66 0 58 30C44 40 32 14 28 -4Z', '#FFC9D2'));
