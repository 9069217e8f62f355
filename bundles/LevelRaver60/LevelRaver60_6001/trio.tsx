/** Three melon farmers in their stage costume: cap of rind, two pigtails, white top and skirt, striped tights, red boots. */
import {
  animal,
  bold,
  both,
  box,
  dot,
  figure,
  fill,
  hand,
  limb,
  type Movement,
  type Person,
  put,
  rigOf,
  shape,
  skins,
  solid,
  star,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import type { Worn } from 'art/scenes/stage';
import { flesh, rind, stripe } from './field';

const costume: Person = {
  age: 'woman',
  stature: 'middle',
  top: { kind: 'plain', colour: '#FFFFFF' },
  bottom: { kind: 'skirt', colour: '#FFFFFF' },
  stockings: { kind: 'stripes', colour: '#9BE07A', second: stripe },
  shoes: '#E3273F',
};
const people = [
  { ...costume, skin: 'fair', hair: 'bowl', hairColour: '#B5532A', nose: 'snub', eyeShape: 'round', marks: ['folds', 'drops', 'blush'] },
  { ...costume, skin: 'fair', hair: 'bowl', hairColour: '#8458C8', skull: 'pointed', marks: ['mole', 'drops'] },
  {
    ...costume,
    skin: 'light',
    hair: 'bowl',
    hairColour: '#35263F',
    skull: 'chubby',
    nose: 'button',
    eyeShape: 'apart',
    marks: ['folds', 'drops', 'blush'],
  },
] satisfies Person[];
export const [one, two, three] = people.map(inParts);
/** How far above the feet a head turns. */
export const neck = -three.at('head')[1];

// ---------------------------------------------------------------- the costume

const bow = shape('M0 0L-22 -13V13ZM0 0L22 -13V13Z', '#FFD34E', 5);
/** Hangs from its 0, 0. */
const plait = (colour: string) =>
  shape('M0 104Q-26 134 -14 152L0 142L12 154Q26 132 0 104Z', colour) +
  [88, 54, 18]
    .map((y) => solid(`M0 ${y - 26}C32 ${y - 22} 30 ${y + 18} 0 ${y + 24}C-30 ${y + 18} -32 ${y - 22} 0 ${y - 26}Z`, colour))
    .join('') +
  put(bow, { y: 112 });
const pigtail = (who: number, side: number) => put(plait(people[who].hairColour), { x: side * 104, y: -128, turn: side * -9 });

const cap =
  solid(
    'M-98 -172C-98 -278 98 -278 98 -172Q0 -192 -98 -172Z',
    rind,
    stroke('M-8 -256Q-62 -232 -68 -170M-2 -256Q-26 -220 -24 -176M4 -256Q28 -220 26 -176M10 -256Q64 -232 70 -170', 13, stripe),
  ) + limb('M-96 -172Q0 -192 96 -172', '#F2FBD8', 12);
const stalk = limb('M0 -252Q-4 -276 14 -278', stripe, 9);
const badge =
  shape('M-30 -108A30 34 0 0 0 30 -108Z', rind, 4) +
  unlined(fill('M-22 -106A22 24 0 0 0 22 -106Z', flesh) + dot(-9, -98, 3) + dot(9, -98, 3) + dot(0, -90, 3));
const bootLeg = solid(box(-26, -46, 52, 50, 8), '#E3273F', '', 5) + limb('M-24 -44H24', '#FFFFFF', 11);

const emblem: Worn = { name: 'emblem', bone: 'torso', svg: badge, under: 'skull' };
const boots = (['Left', 'Right'] as const).map(
  (side): Worn => ({ name: `leg${side}Boot`, bone: `foot${side}`, svg: bootLeg, under: `foot${side}` }),
);
export const capped: Worn[] = [{ name: 'cap', bone: 'head', svg: stalk + cap }];

const isLeg = (slot: string) => /^(leg|foot)/.test(slot);
const legs = (who: Person) => figure(who, { worn: boots, only: isLeg });
const top = (who: Person) => figure(who, { worn: [emblem], only: (slot) => /^(neck|torso|emblem)/.test(slot) });
const skirt = (who: Person) => figure(who, { only: (slot) => slot === 'skirt' });
const onHip = (who: typeof one, side: 'Left' | 'Right', change?: Person) =>
  who.arm(side, [side === 'Left' ? -70 : 70, -222], { hand: 'fist', elbow: 'out', slack: 1.45 }, change);

// ---------------------------------------------------------------- on the left

const blossom = (x: number, y: number, colour: string) => put(fill(star(6, 15, 0.68), colour) + dot(0, 0, 5, '#FFE066'), { x, y });
const hair = people[0].hairColour;
export const first = {
  top: top(people[0]),
  arms: onHip(one, 'Left') + onHip(one, 'Right'),
  skirt: legs(people[0]) + skirt(people[0]),
  trousers:
    figure(people[0], { only: (slot) => slot.startsWith('foot') }) +
    solid(
      'M-54 -190H54C90 -130 84 -60 56 -34H14Q2 -70 0 -104Q-2 -70 -14 -34H-56C-84 -60 -90 -130 -54 -190Z',
      '#3D63D8',
      [
        [-44, -150],
        [8, -140],
        [52, -156],
        [-56, -96],
        [-28, -62],
        [34, -104],
        [52, -62],
        [-18, -108],
      ]
        .map(([x, y], i) => blossom(x, y, i % 2 ? '#FF8FB1' : '#FFFFFF'))
        .join(''),
    ),
  belly:
    solid(
      'M-66 -214A66 62 0 1 0 66 -214A66 62 0 1 0 -66 -214Z',
      rind,
      stroke('M-44 -230Q-50 -180 -22 -150M-14 -230Q-18 -180 -6 -150M16 -230Q20 -180 8 -150M46 -230Q52 -180 24 -150', 11, stripe),
    ) +
    solid('M-40 -284Q-74 -256 -70 -206Q0 -228 70 -206Q74 -256 40 -284', '#FFFFFF', stroke('M-30 -226l-8 -18M30 -226l8 -18', 4, '#B9B2CF')) +
    put(badge, { y: -162 }),
  otherPigtail: one.on('head', pigtail(0, 1)),
  pigtail: one.on('head', pigtail(0, -1)),
  knot: one.on(
    'head',
    limb('M-84 -150C-120 -190 -124 -230 -104 -270C-84 -312 -40 -296 -56 -268', hair, 30) +
      limb('M-56 -268C-74 -240 -150 -240 -144 -284C-140 -310 -104 -300 -100 -350', hair, 30) +
      limb('M-113 -240Q-110 -256 -102 -274', hair, 30) +
      put(shape('M0 0Q-28 -30 -16 -50L0 -38L14 -52Q28 -28 0 0Z', hair) + bow, { x: -100, y: -350 }),
  ),
};

// ---------------------------------------------------------------- in the middle

const black: Person = { top: { kind: 'plain', colour: '#34304A' } };
const swatter =
  limb('M0 30V-70', '#FFD34E', 11) +
  solid(
    box(-32, -140, 64, 76, 12),
    '#4C9BE8',
    stroke('M-16 -140v76M0 -140v76M16 -140v76M-32 -120h64M-32 -102h64M-32 -84h64', 3, '#D6ECFF'),
    4,
  );
const wrist = [128, -372] as const;
const raised = (change?: Person) => two.arm('Right', wrist, { hand: 'none', elbow: 'low' }, change);
const welly =
  solid('M8 -98H62L58 -36Q84 -30 84 -10V2H6Z', '#F5B82E', fill('M0 -26Q14 -48 26 -26Q40 -12 50 -34Q66 -40 90 -20V4H0Z', '#7A4E2E')) +
  limb('M8 -96H62', '#D9951C', 12);
const wellyTop = fill('M11 -94H59V-68H10Z', '#F5B82E') + limb('M8 -96H62', '#D9951C', 12);
export const second = {
  pigtails: two.on('head', pigtail(1, -1) + pigtail(1, 1)),
  spare: bold(put(plait(people[1].hairColour), { turn: 124 }), 0.86),
  skirt: skirt(people[1]),
  tights: two.only(/^leg/),
  boots: legs(people[1]),
  wellies: both(welly) + animal('frog', { x: -42, y: -76, scale: 0.46, turn: -12, flip: true }) + put(wellyTop, { flip: true }),
  white: top(people[1]) + onHip(two, 'Left') + raised(),
  black: top({ ...people[1], ...black }) + onHip(two, 'Left', black) + raised(black),
  /** Both count from the wrist. */
  swatting: put(swatter, { y: -24 }) + put(hand('fist', { skin: skins.fair, size: 0.9 }), { turn: 180 }),
  loving:
    limb('M-6 -30L12 -64', skins.fair, 14) +
    limb('M10 -30L-12 -62', skins.fair, 14) +
    put(hand('fist', { skin: skins.fair, size: 0.9 }), { turn: 180 }) +
    thing('heart', { y: -112, size: 76 }),
  wrist: [wrist[0], -wrist[1]] as const,
  cap: capped,
};

// ---------------------------------------------------------------- on the right

const kicking: Person = {
  ...people[2],
  pose: {
    legs: [
      [64, 0],
      [2, 0],
    ],
  },
};
const flap = solid('M16 -322L44 -312Q70 -250 96 -190L48 -176Q44 -250 16 -322Z', '#FFFFFF', dot(62, -204, 5) + dot(50, -248, 5), 5);
export const third = {
  top: top(people[2]),
  skirt: skirt(people[2]),
  arms: onHip(three, 'Left') + onHip(three, 'Right'),
  legs: legs(people[2]),
  kick: legs(kicking),
  /** Her woolly vest, and the buttons that have given up. */
  gap:
    solid('M-22 -322H22L52 -180H-52Z', '#FF9F3F', stroke('M-60 -296H60M-60 -268H60M-60 -240H60M-60 -212H60', 11, '#8C4BD0'), 4) +
    both(flap) +
    stroke('M70 -186q16 14 0 22t8 20', 3) +
    shape('M66 -136a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z', '#FFD34E', 4),
  pigtail: three.on('head', pigtail(2, 1)),
  lent: three.on('head', pigtail(1, -1)),
  /** A bow with nothing in it. */
  stub: three.on(
    'head',
    put(
      (
        <path
          d="M-10 4q-26 22 -6 42q-22 20 0 38q-18 18 6 32l-14 34l24 -10l24 10l-14 -34q24 -14 6 -32q22 -18 0 -38q20 -20 -6 -42"
          fill="#FFFFFF"
          fill-opacity={0.35}
          stroke="#FFFFFF"
          stroke-width={5}
          stroke-dasharray="11 5"
        />
      ) + bow,
      { x: -124, y: -122, turn: 9 },
    ),
  ),
  cap: three.on('head', stalk + cap),
  pot: three.on(
    'head',
    limb('M0 -270Q-14 -296 -6 -316', stripe, 9) +
      put(shape(star(8, 30, 0.66), '#FFFFFF', 5) + shape('M-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z', '#FFD34E', 4), { x: -6, y: -326 }) +
      solid('M-78 -190L-56 -276H56L78 -190Z', '#E58A4E', stroke('M20 -276l-10 22l14 14', 4)) +
      solid(box(-92, -200, 184, 34, 8), '#EE9C60'),
  ),
  crick: three.on('head', put(unlined(shape('M0 -30L-16 4H-2L-8 32L18 -8H3L12 -30Z', '#FFD34E', 4)), { x: -74, y: 0, turn: -60 })),
};

export const looseSkirt = solid(
  'M-44 -46Q0 -56 44 -46L82 40Q62 56 42 46Q22 62 0 50Q-22 62 -42 46Q-62 56 -82 40Z',
  '#FFFFFF',
  stroke('M-24 -34L-42 46M0 -34V50M24 -34L42 46', 4, '#B9B2CF') + stroke('M-48 -34Q0 -44 48 -34', 5),
);
export const fly = animal('fly', { scale: 0.36 });

// ---------------------------------------------------------------- the dance

const step = (side: number): Omit<Movement['steps'][number], 'at'> => ({
  arms: side > 0 ? [{ to: 'hip' }, { to: 'aside', x: -26, y: 70 }] : [{ to: 'aside', x: -26, y: 70 }, { to: 'hip' }],
  knees: side > 0 ? [0.34, 0] : [0, 0.34],
  body: side * 7,
  head: side * 8,
  lift: 14,
});
const melonTwist: Movement = {
  duration: 1,
  steps: [
    { at: 0, ...step(1) },
    { at: 0.25, stretch: 0.94 },
    { at: 0.5, ...step(-1) },
    { at: 0.75, stretch: 0.94 },
    { at: 1, ...step(1) },
  ],
};

export const dancers = people.map((who, i) =>
  rigOf(
    { ...who, face: 'laughing', turn: 0, pose: { hands: ['fist', 'fist'] } },
    {
      names: { animation: melonTwist },
      slots: {
        pigtails: { bone: 'head', svg: pigtail(Math.min(i, 1), -1) + pigtail(i, 1), under: 'hairBack' },
        ...Object.fromEntries([emblem, ...boots].map(({ name, ...worn }) => [name, worn])),
        cap: { bone: 'head', svg: stalk + cap, under: 'brows' },
      },
    },
  ),
);
