/** She; the man from the gym; and those whom he has met already. */
import {
  animal,
  animalRig,
  box,
  colours,
  effect,
  figure,
  fill,
  inside,
  limb,
  type Person,
  person,
  put,
  rigOf,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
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
    [26 + lean, 10],
    [74 - lean * 3, 10],
  ] as [[number, number], [number, number]],
  hands: ['open', 'open'] as ['open', 'open'],
});
export const girl = rigOf(her, {
  names: {
    animation: 'walk',
    animation_1: { duration: 1.6, steps: [balancing(-4, 0), balancing(4, 0.8), balancing(-4, 1.6)] },
    animation_2: { move: 'lie', face: 'dizzy' },
  },
  scale: 0.52,
});

const mug =
  limb('M24 -52q34 0 26 24q-4 12 -26 12', '#FFFFFF', 13) +
  solid(box(-32, -68, 64, 70, 12), '#FFFFFF', stroke('M-40 -48H40', 12, colours.mint)) +
  stroke('M-12 -80q-10 -12 0 -22M12 -80q-10 -12 0 -22', 6, '#FFFFFF');

/** Through her window, which stands on 0, 0: cocoa, cat and nobody who sells anything. */
const pane = box(-140, -296, 280, 280, 60);
export const parlour = (
  <>
    {solid(box(-156, -312, 312, 312, 72), '#FFF3DC')}
    {inside(
      pane,
      <path d={pane} fill={wash(['#FFF3B0', '#FFA85E'])} />,
      solid(box(-124, -130, 248, 170, 44), colours.red),
      person({
        ...her,
        top: { kind: 'pyjamas', colour: colours.pink },
        face: 'relieved',
        holds: put(mug, { y: 6, scale: 1.3 }),
        pose: { arms: [{ to: 'belly' }, { to: 'belly', x: 40, y: -6 }], head: -6 },
        scale: 0.76,
        x: 30,
        y: 92,
      }),
      animal('calico', { face: 'laugh', pose: 'sit', scale: 0.68, x: -86, y: 0 }),
    )}
    {stroke(pane, 6)}
  </>
);
export const sigh = effect('hearts', { scale: 0.8 });
export const cat = animalRig('calico', { pose: 'sit', face: 'sad', names: { animation: 'idle' }, scale: 0.55 });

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
  scale: 0.62,
};
const isBody = (slot: string) => /^(torso|arm|hand|leg|foot|pelvis|neck)/.test(slot);
export const manBody = figure(salesman, { only: isBody });
const head = (looks: Person) => figure({ ...salesman, ...looks }, { only: (slot) => !isBody(slot) });
export const lookingAway = head({ face: 'evil', eyes: 'side' });
export const lookingUp = head({ face: 'evil', eyes: 'up', brows: 'raised' });
export const inTears = head({ face: 'sobbing' });
export const fan = times(5, (i) => put(put(leaflet(papers[i % 3]), { y: -42 }), { turn: -44 + i * 22 }));

/** He only went out for milk. */
export const victim = (
  <>
    {person({ ...stranger('milk', { age: 'man' }), skin: 'light', face: 'dizzy', crop: 'head', scale: 0.36, y: -104 })}
    {shape('M-62 0Q-40 -76 0 -76T62 0Z', papers[0], 4)}
    {times(9, (i) =>
      put(leaflet(papers[i % 3]), {
        x: i < 5 ? -52 + i * 26 : -36 + (i - 5) * 24,
        y: i < 5 ? -16 : -50,
        scale: 0.6,
        turn: ((i * 53) % 90) - 45,
      }),
    )}
  </>
);

/** Behind the door, at her supper. */
export const neighbour = person({
  ...stranger('supper', { age: 'grandma' }),
  face: 'shocked',
  holds: thing('noodles', { size: 120, y: -20 }),
  pose: { arms: [{ to: 'cheek' }, { to: 'chest' }] },
  scale: 0.42,
});
export const dark = fill('M-4 -4H4V4H-4Z', '#0B0618');
