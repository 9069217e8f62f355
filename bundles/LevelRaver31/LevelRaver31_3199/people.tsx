/** The tenant, her husky, the landlord and his relations. */
import {
  animalRig,
  between,
  box,
  clear,
  figure,
  fill,
  type Movement,
  type Person,
  type Pose,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
  wash,
} from 'art';

// ---------------------------------------------------------------- the tenant

const tenant: Person = {
  age: 'woman',
  stature: 'short',
  skin: 'light',
  skull: 'round',
  nose: 'button',
  eyeShape: 'apart',
  hair: 'braids',
  hairColour: '#D9702F',
  glasses: 'round',
  marks: ['freckles'],
  lips: '#C9505E',
  top: { kind: 'hoodie', colour: '#2FB8B0' },
  bottom: { kind: 'trousers', colour: '#3F4F98' },
  shoes: '#F2545B',
  face: 'scared',
  tint: 'none',
  turn: 0.3,
};
const flapping = (y: number): Pose => ({ arms: [{ to: 'cheek', x: 20, y: -22, slack: 1.36 }, [24, 80 + y]], hands: ['mitten', 'open'] });
const fret: Movement = {
  duration: 1.6,
  steps: [
    { at: 0, ...flapping(0), head: -4, eyes: '', mouth: '' },
    { at: 0.4, ...flapping(24), stretch: 1.02 },
    { at: 0.8, ...flapping(0), head: 4, eyes: 'side' },
    { at: 1.2, ...flapping(24), stretch: 1.02 },
    { at: 1.6, ...flapping(0), head: -4 },
  ],
};
const telling = (y: number): Pose => ({ arms: [{ to: 'hip' }, [30, 90 + y]], hands: ['fist', 'thumb'] });
const tell: Movement = {
  duration: 0.8,
  steps: [
    { at: 0, ...telling(0), mouth: 'talk' },
    { at: 0.2, ...telling(14), mouth: 'smile', head: 3 },
    { at: 0.4, ...telling(24), mouth: 'laugh', stretch: 1.02 },
    { at: 0.6, ...telling(10), mouth: 'smile', head: -3 },
    { at: 0.8, ...telling(0) },
  ],
};
export const she = rigOf(tenant, {
  scale: 1.1,
  names: { idle: fret, talk: { move: tell, face: 'happy' }, glad: 'cheer', ruined: 'cry', aghast: { move: fret, face: 'shocked' } },
});

// ---------------------------------------------------------------- who did it

export const husky = animalRig('husky', {
  pose: 'sit',
  face: 'silly',
  scale: 1.3,
  names: { idle: 'idle', innocent: { move: 'idle', face: 'happy' }, gobble: { move: 'talk', face: 'laugh' } },
});
export const halo = (
  <>
    <ellipse rx={44} ry={12} fill="none" stroke="#3B1B20" stroke-width={15} />
    <ellipse rx={44} ry={12} fill="none" stroke="#FFE27A" stroke-width={8} />
  </>
);

// ---------------------------------------------------------------- the landlord

const landlord: Person = {
  age: 'man',
  stature: 'short',
  build: 'plump',
  skin: 'tan',
  skull: 'pear',
  nose: 'bulb',
  eyeShape: 'small',
  browShape: 'bushy',
  hair: 'horseshoe',
  hairColour: '#55506A',
  beard: 'walrus',
  top: { kind: 'cardigan', colour: '#B8403E' },
  bottom: { kind: 'trousers', colour: '#7A5A3C' },
};
const size = 0.86;
export const flattering = figure({ ...landlord, hat: 'crown', face: 'laughing', crop: 'bust', scale: 0.32, top: { kind: 'king' } });

const fistAt = (x: number, y: number): Pose => ({ arms: [{ to: 'cheek', x, y, elbow: 'low' }, { to: 'hip' }], hands: ['fist', 'fist'] });
const pound: Movement = {
  duration: 2,
  steps: [
    { at: 0, ...fistAt(34, 24), mouth: 'shout', eyes: '' },
    { at: 0.25, ...fistAt(14, -50), head: -6 },
    { at: 0.7, ...fistAt(30, -20), mouth: 'grit' },
    { at: 1.2, ...fistAt(30, -20), head: 6, eyes: 'side' },
    { at: 2, ...fistAt(34, 24) },
  ],
};
export const knocking = rigOf({ ...landlord, face: 'angry', turn: -0.4, pose: fistAt(0, 0) }, { scale: 0.62, names: { animation: pound } });

const torch = put(solid('M-16 40V-44L-32 -80H32L16 -44V40Z', '#4C9BE8', '', 4) + shape(box(-35, -92, 70, 16, 5), '#FFF6B0', 5), {
  turn: -70,
});
const beam = unlined(put(fill('M-30 -92L-130 -520H130L30 -92Z', wash([clear('#FFF6B0', 0), clear('#FFF6B0', 0.7)])), { turn: -70 }));
const keys =
  <circle r={17} fill="none" stroke-width={5} /> +
  [-34, 0, 34].map((turn) => put(shape('M-5 16H5V40H13V48H5V56H-5Z', '#FFD34E', 3.5), { turn })).join('');
const searching = (body: number): Pose => ({ body, arms: [[84, 40], { to: 'belly', x: 30 }], hands: ['fist', 'fist'], busy: true });
const search: Movement = between(1.2, { body: -9, whole: -2 }, { body: 6, whole: 3, head: -6 });
export const inspecting = rigOf(
  {
    ...landlord,
    face: 'suspicious',
    turn: -0.8,
    pose: searching(0),
    holds: { left: torch, right: thing('clipboard', { size: 120, x: -14, y: -24, turn: -10 }) },
  },
  {
    scale: size,
    names: { animation: search, gloat: { move: search, face: 'evil' }, weep: 'cry' },
    slots: { beam: { bone: 'heldLeft', svg: beam }, keys: { bone: 'hips', svg: keys, x: 30, y: -16 } },
  },
);

// ---------------------------------------------------------------- his relations, in the fanlight

const family: Person[] = [
  { age: 'grandma', hair: 'bun', glasses: 'reading', top: { kind: 'cardigan', colour: '#8C6BE0' } },
  { age: 'woman', hair: 'beehive', hairColour: '#7A2F4A', lips: '#C92F4B', top: { kind: 'plain', colour: '#5CC46B' } },
  { age: 'man', hair: 'bowl', hairColour: '#33304E', top: { kind: 'shirt', colour: '#FF9F3F' } },
];
const relation = (who: Person, face: Person['face']) =>
  figure({ ...who, skin: 'tan', nose: 'bulb', face, turn: 0, crop: 'bust', scale: 0.33 });
const bobbing = (by: number) => ({ y: [0, -by, 0, -by / 2, 0], turn: [0, by / 2, 0, -by / 2, 0] });
/** They stare without stirring until there is something to add up. */
export const relations = puppet({
  parts: {
    ...Object.fromEntries(
      [1, 0, 2].map((i) => [
        `relation${i}`,
        { art: { stare: relation(family[i], 'suspicious'), glee: relation(family[i], 'laughing') }, at: [(i - 1) * 66, 8] as const },
      ]),
    ),
    abacus: { art: { held: thing('abacus', { size: 64 }) }, shows: '', at: [0, -14] },
  },
  animations: {
    animation: {
      duration: 6,
      parts: Object.fromEntries(
        ['relation0', 'relation1', 'relation2', 'abacus'].map((name, i) => {
          const { y, turn } = bobbing(8 + i * 2);
          const often = (values: number[]) => [...Array.from({ length: 7 + i }, () => values.slice(0, -1)).flat(), 0];
          return [name, { y: often(y), turn: often(turn) }];
        }),
      ),
      show: {
        relation0: { 0: 'stare', 0.1: 'glee' },
        relation1: { 0: 'stare', 0.15: 'glee' },
        relation2: { 0: 'stare', 0.2: 'glee' },
        abacus: { 0: '', 0.2: 'held' },
      },
    },
  },
});

/** There is nothing to add up. */
export const mourning = [1, 0, 2].map((i) => put(relation(family[i], 'sobbing'), { x: (i - 1) * 66 })).join('');

export const bill = solid(
  'M-40 0H40C30 90 60 150 30 230C10 280 -60 290 -110 270L-90 214C-30 230 -30 170 -36 120Z',
  '#FFFFFF',
  [24, 50, 76, 102, 128, 154, 180].map((y) => stroke(`M-24 ${y}h28`, 4, '#8E93B8') + stroke(`M14 ${y}h14`, 5, '#F2545B')).join('') +
    stroke('M-70 246l50 -6', 8, '#F2545B'),
  5,
);
