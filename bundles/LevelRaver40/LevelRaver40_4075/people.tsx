/** She and the leopard, and everybody else who ends up under her feet or watching. */
import { animal, animalRig, both, colours, dot, effect, limb, type Person, person, puppet, put, rigOf, shape, stranger, stroke } from 'art';
import { hand } from 'art/people/hands';
import { noodles, scarf, stocking, syrup } from './things';

const her: Person = {
  ...stranger('cough', { age: 'woman' }),
  stature: 'short',
  skin: 'fair',
  hair: 'ponytail',
  top: { kind: 'dress', colour: '#FF6F9A' },
  face: 'scared',
  tint: 'none',
  holds: put(syrup, { y: -40, scale: 1.7 }),
  pose: { arms: [[30, 10], { to: 'aside', x: 10, y: -50 }], hands: ['fist', 'fist'], busy: true },
};
export const girl = rigOf(her, {
  names: { fleeing: 'run', animation: 'idle', animation2: 'walk', smitten: { move: 'idle', face: 'love' } },
  slots: { mz_1: 'held', stocking: { bone: 'handLeft', under: 'handLeft', svg: stocking } },
  scale: 0.88,
});

/** Up to her neck in the river, where the duck has found a seat. */
export const soaked = (
  <>
    {person({ ...her, holds: undefined, face: 'dizzy', crop: 'head', scale: 0.62, y: -56 })}
    {animal('duck', { face: 'smug', scale: 0.5, y: -112 })}
    {shape('M-96 0q16 -22 32 -6q16 -18 32 -2q16 -16 32 0q16 -16 32 0q16 -16 32 2q16 -16 32 6C80 44 -80 44 -96 0Z', '#9FE4FA', 5)}
  </>
);

export const leopard = animalRig('leopard', {
  face: 'angry',
  names: {
    idle: { move: 'angry', face: 'angry' },
    animation: { move: 'walk', face: 'angry' },
    animation3: { move: 'shiver', face: 'sick' },
  },
  slots: { scarf: { bone: 'head', under: 'head', svg: put(scarf('#EE4450'), { y: 68 }) } },
  scale: 1.25,
});
const rosettes = (...places: [number, number][]) => (
  <g stroke="none">{places.map(([x, y]) => dot(x, y, 8, '#6A3A2A') + dot(x + 1, y + 1, 4, '#F09A3E'))}</g>
);
/** It has kept its colour, and its spots. */
export const cat = animalRig('cat', {
  colour: '#FFC94E',
  pose: 'sit',
  face: 'laugh',
  names: { animation: 'idle' },
  slots: {
    spots: { bone: 'head', svg: both(rosettes([34, -32], [50, -12])) },
    coat: { bone: 'body', under: 'head', svg: both(rosettes([32, -12], [14, 8])) },
  },
  scale: 1.2,
});
/** Word has got round. */
export const patient = (name: 'bear' | 'lion' | 'elephant', colour: string, scale: number) =>
  animalRig(name, {
    pose: 'sit',
    face: 'sick',
    names: { animation: { move: 'idle', face: 'sick' } },
    slots: {
      scarf: { bone: 'head', under: 'head', svg: put(scarf(colour), { y: 72 }) },
      thermometer: { bone: 'head', svg: limb('M10 42L76 58', '#FFFFFF', 11) + stroke('M18 44L54 53', 4, '#EE4450') },
    },
    scale,
  });
export const smoke = puppet({
  parts: { puff: { art: effect('smoke', { scale: 1.3 }) } },
  animations: { animation: { duration: 1, times: 1, parts: { puff: { wide: [0.2, 1.6, 1.7, 1.2, 0], tall: [0.2, 1.1, 1.2, 0.9, 0] } } } },
});

export const crocodile = animalRig('crocodile', { face: 'angry', names: { animation: 'idle', animation2: 'dizzy' }, scale: 0.56 });
export const snapping = animal('crocodile', { face: 'angry', scale: 1.05, turn: -24 });
export const duck = animalRig('duck', { face: 'laugh', names: { animation: 'dance' }, scale: 0.6 });
export const dog = animalRig('dachshund', { face: 'scared', names: { animation: 'shiver' }, scale: 0.8 });

const sleeper: Person = {
  ...stranger('nap', { age: 'man' }),
  skin: 'fair',
  top: { kind: 'pyjamas', colour: '#7FA8F0' },
  bottom: { kind: 'pyjamas', colour: '#7FA8F0' },
  face: 'sleepy',
  shoes: 'bare',
  scale: 0.42,
};
export const standingMan = rigOf(sleeper, { names: { animation: 'sleep' }, scale: sleeper.scale });
export const lyingMan = (face: Person['face']) => put(person({ ...sleeper, face, extra: 'none' }), { x: 110, turn: -90 });

const cook: Person = { ...stranger('lamian', { age: 'man' }), hat: 'cook', top: { kind: 'cook' }, crop: 'bust', scale: 0.4 };
const fists =
  limb('M-30 50L-66 14M30 50L66 14', '#FFFFFF', 17) +
  both(put(hand('fist', { skin: '#D9A070', size: 0.55 }), { x: 64, y: 18, turn: -140 }));
export const noodleCook = puppet({
  parts: {
    cook: { art: person({ ...cook, skin: 'tan', face: 'smug', y: 64 }) + fists, joint: [0, 60] },
    lmt_2: { art: noodles(68, 70), at: [0, 10], on: 'cook' },
  },
  animations: { animation: { duration: 1, parts: { cook: { turn: [-3, 3, -3] }, lmt_2: { tall: [0.8, 1.15, 0.8] } } } },
});

const god: Person = {
  ...stranger('river god', { age: 'grandpa' }),
  hair: 'topknot',
  beard: 'sage',
  hairColour: '#FFFFFF',
  top: { kind: 'robe', colour: '#FFFFFF', second: colours.mint },
  face: 'laughing',
  pose: {
    arms: [
      { to: 'aside', x: 20, y: -70 },
      { to: 'aside', x: 20, y: -70 },
    ],
    hands: ['fist', 'fist'],
  },
  scale: 0.42,
};
export const riverGod = person(god) + effect('splash', { scale: 0.6, y: -4 });
