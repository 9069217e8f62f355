/** Those who thought they were only neighbours. Everybody is hot in some way. */
import { animal, animalRig, effect, figure, type Person, puppet, put, solid, stroke, thing } from 'art';

// ---------------------------------------------------------------- the handsome man in the shower

const handsome: Person = {
  age: 'man',
  hair: 'quiff',
  hairColour: '#F2C24A',
  face: 'smug',
  top: { kind: 'bare' },
  bottom: { kind: 'shorts', colour: '#FF8FB1' },
  shoes: 'bare',
};
export const bather = figure({
  ...handsome,
  scale: 0.56,
  pose: { arms: [{ to: 'hip' }, { to: 'cheek', x: 10, y: 50 }], hands: ['fist', 'fist'] },
});

// ---------------------------------------------------------------- the coolest man on television

const cool: Person = {
  age: 'man',
  hair: 'mohawk',
  hairColour: '#E24A9E',
  glasses: 'sun',
  face: 'smug',
  eyes: 'open',
  top: { kind: 'suit', colour: '#8C6BE0' },
  bottom: { kind: 'trousers', colour: '#8C6BE0' },
};
export const star = figure({
  ...cool,
  scale: 0.54,
  holds: thing('microphone', { size: 96, turn: -45 }),
  pose: {
    arms: [[138, 8], { to: 'chin', x: 26, y: -20 }],
    hands: ['point', 'fist'],
    legs: [
      [18, -6],
      [10, 0],
    ],
    body: -4,
    head: 6,
  },
});
export const starOnScreen = figure({ ...cool, scale: 0.42, pose: { arms: [{ to: 'hip' }, { to: 'hip' }] } });

// ---------------------------------------------------------------- up to the shoulders in something hot

const isAbove = (slot: string) => !/^(leg|foot|pelvis|arm|hand|held)/.test(slot);
const onRim = solid('M-16 -14C-16 -28 16 -28 16 -12V10Q11 19 5 12Q0 19 -6 12Q-14 19 -16 10Z', '#FFD9BC', '', 3);

/** The surface lies at y 0. */
const soaking = (who: Person) => put(figure({ ...who, scale: 0.52, pose: { turn: 0.2, head: 5 } }, { only: isAbove }), { y: 114 });
export const hands = put(onRim, { x: -82, y: 4, turn: -8 }) + put(onRim, { x: 82, y: 4, turn: 8 });
const towel = solid('M-40 -4Q-36 -20 0 -20T42 -4L40 12Q0 0 -40 12Z', '#FFFFFF', stroke('M-44 2Q0 -12 44 2', 6, '#FF8FB1'), 4);
export const handsomeSoup = soaking({ ...handsome, face: 'relieved' }) + put(towel, { x: 11, y: -168, turn: 8, scale: 0.9 });
export const starSoup = soaking({ ...cool, mouth: 'laugh' });

// ---------------------------------------------------------------- the chicken

/** It has seen worse. */
export const chicken = animalRig('chicken', { face: 'smug', names: { animation: 'idle' }, scale: 0.95 });

const flame = effect('flame', { scale: 0.55, turn: 14 });
export const chickenSoup = put(flame, { x: -84, y: -70 }) + animal('chicken', { face: 'smug', scale: 0.84, y: 46 });

/** On its tail: the root of the fire at 0, 0. */
export const tailFire = puppet({
  parts: { fire: { art: { one: flame, other: put(flame, { flip: true }) }, joint: [0, 30] } },
  animations: {
    animation: {
      duration: 0.4,
      parts: { fire: { tall: [1, 1.15, 0.95, 1.1, 1], turn: [-4, 4, -4] } },
      show: { fire: { 0: 'one', 0.2: 'other' } },
    },
  },
});
