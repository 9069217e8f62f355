/** A man who is patient on the left and emperor on the right, and the two who want him whole. */
import { box, figure, inside, type Person, put, rigOf, shape, solid, thing } from 'art';
import { inParts } from 'art/people/parts';
import { times } from 'art/places/brush';
import { haws, lollipop } from './sweets';

const gold = '#FFD23F';
const black = '#26203E';

const him: Person = { who: 'ben', hair: 'messy', face: 'happy', turn: 0, scale: 1.12 };
const patient: Person = { ...him, top: { kind: 'patient' }, shoes: '#6FB8E0' };
const emperor: Person = { ...him, top: { kind: 'robe', colour: '#FFB81F', second: '#D8303A' }, shoes: black };

const beads = times(7, (i) => times(3, (k) => shape(box(-111 + i * 35, -228 + k * 15, 12, 12, 6), k % 2 ? '#5FE0C0' : '#FF6A6A', 2)));
const crown = {
  name: 'crown',
  bone: 'head',
  svg: solid('M-72 -168L-60 -240H60L72 -168Q0 -190 -72 -168Z', gold) + shape('M-126 -232L-104 -258H104L126 -232Z', black) + beads,
};

const isHead = (slot: string) => /^(skull|tint|hair|wrinkles|mouth|nose|eyes|brows|crown)/.test(slot);

/** One side of him. The halves overlap by a hair, so that no seam shows. */
function half(who: Person, side: -1 | 1, worn: (typeof crown)[] = []) {
  const fist = { to: 'chest', x: 76, y: 30 } as const;
  const cut = (only: (slot: string) => boolean) =>
    inside(
      `M${-side} 40V-800h${side * 260}V40Z`,
      figure({ ...who, pose: { arms: [fist, fist], hands: ['fist', 'fist'], turn: 0, chin: 0 } }, { worn, only }),
    );
  return { body: cut((slot) => !isHead(slot)), head: cut(isHead) };
}

export const left = half(patient, -1);
export const right = half(emperor, 1, [crown]);
export const mouth = inParts(him).only(/^mouth$/, { mouth: 'talk' });

export const discharged = figure({
  ...patient,
  scale: 0.96,
  face: 'laughing',
  pose: { arms: [{ to: 'hip', x: 50, y: 20 }, { to: 'high' }], hands: ['fist', 'fist'], turn: -0.6 },
  holds: { left: thing('suitcase', { size: 130, y: 62 }), right: put(lollipop, { y: -50 }) },
});
export const crowned = figure(
  {
    ...emperor,
    scale: 0.96,
    face: 'smug',
    pose: { arms: [{ to: 'chest', x: 90, y: -10 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: 0.6 },
    holds: { left: put(haws, { y: -40 }) },
  },
  { worn: [crown] },
);

const names = { idle: 'idle', talk: 'talk', cross: { move: 'talk', face: 'furious' }, glad: { move: 'idle', face: 'laughing' } } as const;

const courtHat =
  shape('M-90 -164H-158Q-178 -184 -158 -204H-90ZM90 -164H158Q178 -184 158 -204H90Z', black) +
  solid('M-100 -150Q-110 -214 -62 -220Q-50 -276 0 -276Q50 -276 62 -220Q110 -214 100 -150Q0 -184 -100 -150Z', black) +
  shape(box(-14, -214, 28, 28, 6), '#5FE0C0', 4);
export const doctor = rigOf(
  { who: 'mira', top: { kind: 'doctor' }, turn: 0.6 },
  { scale: 0.98, slots: { courtHat: { bone: 'head', svg: courtHat } }, names },
);

const cap = {
  name: 'cap',
  bone: 'head',
  svg:
    solid('M-96 -150Q-70 -232 0 -238Q70 -232 96 -150Q0 -180 -96 -150Z', '#E8303F') +
    shape('M-108 -176Q0 -206 108 -176L98 -142Q0 -170 -98 -142Z', black) +
    shape(box(-12, -258, 24, 24, 12), gold, 4),
};
const old: Person = { who: 'ernie', top: { kind: 'robe', colour: '#3F6AC8', second: gold }, shoes: black, turn: -0.6 };
const fever = { name: 'fever', bone: 'face', svg: thing('thermometer', { size: 100, turn: 90, x: -44, y: 60 }) };
export const courtier = rigOf(old, {
  scale: 0.9,
  slots: { cap: { bone: 'head', svg: cap.svg }, fever: { bone: 'face', svg: fever.svg } },
  names,
});

export const nextPatient = figure({ ...old, top: { kind: 'patient' }, face: 'dizzy', scale: 1.08, turn: 0 }, { worn: [cap, fever] });

/** He has waited for the emperor since dawn. */
export const official = figure(
  { who: 'walt', crop: 'head', face: 'asleep', scale: 0.5 },
  { worn: [{ name: 'courtHat', bone: 'head', svg: courtHat }], only: (slot) => slot !== 'extra' },
);
