/** She; the man from the gym; and those who hide from him too. */
import { animalRig, box, colours, effect, figure, fill, limb, type Person, person, put, rigOf, solid, stranger, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { leaflet, papers } from './street';

const her: Person = {
  ...stranger('ledge', { age: 'woman' }),
  stature: 'short',
  top: { kind: 'hoodie', colour: colours.yellow },
  bottom: { kind: 'trousers', colour: '#6F8DF0' },
  shoes: '#FFFFFF',
  face: 'scared',
  tint: 'none',
};
const balancing = (lean: number, at: number) => ({
  at,
  body: lean,
  head: -lean,
  arms: [
    [34 + lean, 10],
    [54 - lean * 3, 10],
  ] as [[number, number], [number, number]],
  hands: ['open', 'open'] as ['open', 'open'],
});
export const girl = rigOf(her, {
  names: {
    animation: 'walk',
    animation_1: { duration: 1.6, steps: [balancing(-4, 0), balancing(4, 0.8), balancing(-4, 1.6)] },
    animation_2: { move: 'lie', face: 'dizzy' },
  },
  scale: 0.68,
});

const mug =
  limb('M24 -52q34 0 26 24q-4 12 -26 12', '#FFFFFF', 13) +
  solid(box(-32, -68, 64, 70, 12), '#FFFFFF', stroke('M-40 -48H40', 12, colours.mint)) +
  stroke('M-12 -80q-10 -12 0 -22M12 -80q-10 -12 0 -22', 6, '#FFFFFF');

/** Cocoa, and nobody who sells anything. So she thinks. */
export const atHome = rigOf(
  {
    ...her,
    face: 'relieved',
    mouth: 'laugh',
    holds: { left: put(mug, { y: 6, scale: 1.3, flip: true }) },
    pose: { arms: [{ to: 'aside', y: -40 }, { to: 'hip' }], hands: ['fist', 'fist'], head: 6, turn: 0.3 },
  },
  { names: { animation: 'idle' }, scale: 0.68 },
);
export const sigh = effect('hearts', { scale: 0.5 });
export const cat = animalRig('calico', {
  pose: 'sit',
  face: 'sad',
  names: { animation: 'idle', animation2: { move: 'shiver', face: 'scared' } },
  scale: 0.6,
});

const salesman: Person = {
  ...stranger('leaflets', { age: 'man' }),
  build: 'strong',
  skin: 'fair',
  hair: 'quiff',
  hairColour: '#F2CB6A',
  top: { kind: 'undershirt', colour: '#9BE84C' },
  bottom: { kind: 'shorts', colour: colours.night },
  pose: {
    arms: [
      { to: 'aside', y: -50 },
      { to: 'aside', y: -50 },
    ],
    hands: ['fist', 'fist'],
  },
  scale: 0.72,
};
const isBody = (slot: string) => /^(torso|arm|hand|leg|foot|pelvis|neck)/.test(slot);
export const manBody = figure(salesman, { only: isBody });
const head = (looks: Person) => figure({ ...salesman, ...looks }, { only: (slot) => !isBody(slot) });
export const lookingAway = head({ face: 'evil', eyes: 'side' });
export const lookingUp = head({ face: 'evil', eyes: 'up', brows: 'raised' });
export const fan = times(5, (i) => put(put(leaflet(papers[i % 3]), { y: -42 }), { turn: -44 + i * 22 }));

/** What fine stairs. And where do they lead? */
export const following = rigOf(
  {
    ...salesman,
    face: 'evil',
    brows: 'raised',
    holds: { right: put(fan, { scale: 1.4 }) },
    pose: {
      arms: [{ to: 'hip' }, { to: 'aside', y: -10 }],
      hands: ['fist', 'fist'],
      legs: [
        [4, 0],
        [62, -66],
      ],
      body: 6,
      turn: 0.5,
    },
  },
  { names: { animation: 'idle' }, scale: salesman.scale },
);

/** He only went out for milk, and has been in the bin since. */
const milkman: Person = {
  ...stranger('milk', { age: 'man' }),
  skin: 'light',
  stature: 'short',
  top: { kind: 'pyjamas', colour: colours.blue },
};
const peel = { peel: { bone: 'head', svg: thing('banana', { size: 130, y: -200, turn: 150 }) } };
export const crouching = rigOf(
  { ...milkman, face: 'scared', pose: { sits: 'ground', arms: [{ to: 'cheek' }, { to: 'cheek' }] } },
  { names: { animation: 'idle' }, slots: peel, scale: 0.5 },
);
export const free = rigOf({ ...milkman, face: 'laughing' }, { names: { animation: 'dance' }, slots: peel, scale: 0.56 });

/** Behind the door, at her supper. */
export const neighbour = person({
  ...stranger('supper', { age: 'grandma' }),
  face: 'shocked',
  holds: thing('noodles', { size: 120, y: -20 }),
  pose: { arms: [{ to: 'cheek' }, { to: 'chest' }] },
  scale: 0.42,
});
export const dark = fill('M-4 -4H4V4H-4Z', '#0B0618');
