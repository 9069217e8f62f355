/** The groom and the bride, in parts that stand on the same 0, 0. */
import {
  around,
  both,
  box,
  clear,
  dot,
  effect,
  fill,
  inked,
  limb,
  type Person,
  person,
  puppet,
  put,
  shape,
  solid,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { inParts } from 'art/people/parts';

const groomLooks: Person = {
  age: 'man',
  build: 'slim',
  stature: 'short',
  skin: 'fair',
  skull: 'round',
  nose: 'round',
  eyeShape: 'oval',
  browShape: 'thick',
  hair: 'quiff',
  hairColour: '#33283A',
  marks: [],
  top: { kind: 'suit', colour: '#2F6F8F', second: '#F2545B' },
  bottom: { kind: 'trousers', colour: '#2F6F8F' },
};
const brideLooks: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'light',
  skull: 'round',
  nose: 'snub',
  eyeShape: 'lined',
  browShape: 'arched',
  hair: 'chignon',
  hairColour: '#6B3A2A',
  lips: '#E5345F',
  marks: ['blush', 'pearls'],
  top: { kind: 'wedding', colour: '#FFFFFF' },
};

// ---------------------------------------------------------------- he

export const groom = inParts({ ...groomLooks, scale: 0.8 });
export const [, hisFace] = groom.at('face');
export const hisBody = groom.body() + thing('rosette', { size: 44, x: 22, y: hisFace + 104 });
export const bouquet = thing('bouquet', { size: 92, y: -26 });
const phone =
  solid(box(-33, -92, 66, 104, 10), '#8C96BC', fill(box(-25, -82, 50, 80, 4), '#EAF6FF') + fill(box(-15, -50, 30, 16, 6), '#5CD65C'), 2) +
  shape(box(18, -102, 24, 24, 12), '#F23545', 4);
export const key = thing('key', { size: 100, turn: 45 });
export const notebook = (
  <>
    {solid(box(-44, -56, 88, 112, 8), '#7A4FB0', fill(box(-24, -34, 56, 64, 6), '#FFF3DC'))}
    {thing('openLock', { size: 42, x: 4, y: -2 })}
    {stroke('M-52 -38h16M-52 -14h16M-52 10h16M-52 34h16', 6, '#DDE3F2')}
  </>
);
const frame = box(-62, -76, 124, 152, 6);
export const portrait =
  solid(
    frame,
    '#FFD0E4',
    person({ ...brideLooks, skull: 'heart', eyes: 'begging', mouth: 'smile', crop: 'head', scale: 0.5, y: 6, turn: 0 }),
    0,
  ) +
  thing('star', { size: 24, x: -40, y: -54 }) +
  <path d={frame} {...inked('none', 16)} /> +
  stroke(frame, 7, '#FFCB45');

export const withBouquet = groom.arm('Left', [-70, -128], { hand: 'fist', holds: bouquet, elbow: 'low' });
export const withPhone = groom.arm('Right', [100, -176], { hand: 'fist', holds: phone, elbow: 'low' });
export const withBook = groom.arm('Right', [96, -170], { hand: 'fist', elbow: 'low' }) + put(notebook, { x: 104, y: -214, turn: 12 });
export const reaching = groom.arm('Left', [-110, -186], { hand: 'fist', elbow: 'low', slack: 1.05 });
export const picking = stroke('M-120 -186L-172 -200l-8 10', 6, '#FFCB45') + reaching + effect('impact', { x: -184, y: -206, scale: 0.35 });
export const behindHerPhoto =
  groom.arm('Left', [-66, hisFace + 78], { hand: 'fist', elbow: 'low', slack: 1.8 }) +
  put(portrait, { y: hisFace - 4, scale: 1.15, turn: -6 });
export const scan = (
  <path d={`M-184 -260L84 ${hisFace - 100}V${hisFace + 90}Z`} fill={wash([clear('#6FF0E0', 0.85), clear('#6FF0E0', 0.2)], 'right')} />
);
export const palmPrint = put(
  stroke('M-8 -6L-20 -24M-2 -8L-6 -32M5 -8L8 -31M10 -4L20 -22M-10 8L-26 2', 7, '#FF7A90') + dot(0, 5, 13, '#FF7A90'),
  { x: -38, y: hisFace + 34, scale: 0.9, turn: -14 },
);
export const lips = thing('mouth', { size: 64 });
export const kissMark =
  thing('mouth', { size: 40, x: -42, y: hisFace + 30, turn: -20 }) + effect('steam', { y: hisFace - 110, scale: 0.7 });

const visitor = inParts({ ...groomLooks, scale: 0.68 });
export const sneaking = puppet({
  parts: {
    body: {
      art:
        visitor.body() +
        visitor.arm('Left', [-74, -140], { hand: 'fist', holds: put(bouquet, { scale: 0.85 }), elbow: 'low' }) +
        visitor.arm('Right', [92, -210], { hand: 'open', elbow: 'low' }),
    },
    head: {
      art: {
        sly: visitor.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows)$/, { face: 'cheeky' }),
        dazed: visitor.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows|extra)$/, { face: 'dizzy' }),
      },
      joint: [0, -190],
      on: 'body',
    },
  },
  animations: {
    animation: { duration: 0.8, parts: { body: { turn: [-4, 0, -4] } }, show: { head: { 0: 'sly' } } },
    slapped: { duration: 0.6, parts: { body: { turn: [10, 14, 10] }, head: { turn: [6, 16, 6] } }, show: { head: { 0: 'dazed' } } },
  },
});

// ---------------------------------------------------------------- she

export const bride = inParts({ ...brideLooks, scale: 0.72 });
export const [, herFace] = bride.at('face');
export const herBody = bride.body();
export const akimbo = (side: 'Left' | 'Right') => bride.arm(side, [side === 'Left' ? -70 : 70, -122], { hand: 'fist', slack: 1.45 });
export const bag = thing('handbag', { size: 116 }) + thing('gem', { size: 30, y: 14 }) + effect('sparkles', { x: 44, y: -40, scale: 0.35 });

export const veil = bride.on(
  'face',
  <>
    {[-120, -80, -40, 0, 40, 80, 120].map((x) => limb(`M${x} 84V116`, '#FFCB45', 15))}
    {solid(
      'M0 -122C-76 -122 -116 -84 -126 -20Q-136 40 -144 84Q-64 108 0 94Q64 108 144 84Q136 40 126 -20C116 -84 76 -122 0 -122Z',
      '#E5343F',
      stroke('M-146 66Q-64 90 0 76Q64 90 146 66', 12, '#FFCB45') + both(stroke('M62 -70Q84 -10 84 56', 5, '#B8203A')),
    )}
    {put(around(6, dot(0, -27, 15, '#FFCB45')) + dot(0, 0, 17, '#FFF3DC'), { y: -14 })}
    {thing('crown', { size: 96, y: -134 })}
  </>,
);
const herHead = (look: Person) => bride.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows)$/, look);
export const cross = puppet({
  parts: {
    body: { art: herBody + akimbo('Left') + herHead({ face: 'angry' }) + veil },
    arm: { art: bride.arm('Right', [112, -240], { hand: 'open', elbow: 'low' }), joint: bride.at('armRight1'), on: 'body' },
  },
  animations: {
    animation: { duration: 0.9, parts: { body: { tall: [1, 1.03, 1] }, arm: { turn: [0, -8, 0] } } },
    animation2: { duration: 0.4, parts: { body: { turn: [-6, 10, 4, 0] }, arm: { turn: [-10, 40, 20, 0] } } },
  },
});
export const smack =
  effect('impact', { x: 186, y: -262, scale: 0.7 }) +
  bride.arm('Right', [150, -226], { hand: 'open', elbow: 'low' }) +
  stroke('M112 -150Q150 -156 172 -190M128 -128Q172 -136 196 -176', 5, '#FFFFFF');
/** Stretched along x, as long as need be. */
export const pout = fill('M0 -14H40V14H0Z', '#3B1B20') + fill('M0 -9H40V9H0Z', '#FFD9BC');

// ---------------------------------------------------------------- both

const winner = inParts({ ...brideLooks, scale: 0.84 });
export const carriedOff = puppet({
  parts: {
    she: { art: winner.body() + winner.only(/^(skull|hair|hairSide|mouth|nose|eyes|brows)$/, { face: 'laughing' }) },
    bag: { art: put(bag, { scale: 0.75 }), at: [-112, -244, 14], on: 'she' },
    he: {
      art: person({ ...groomLooks, face: 'love', pose: { arms: [{ to: 'cheek' }, { to: 'cheek' }] }, scale: 0.74, turn: 0 }),
      at: [-176, -452, 88],
      on: 'she',
    },
    arms: {
      art:
        winner.arm('Left', [-116, -388], { hand: 'open', slack: 1.08 }) + winner.arm('Right', [104, -388], { hand: 'open', slack: 1.08 }),
      on: 'she',
    },
  },
  animations: {
    animation: { duration: 0.7, parts: { she: { turn: [-2, 2, -2], tall: [1, 0.97, 1, 0.97, 1] }, he: { y: [0, -14, 0, -14, 0] } } },
  },
});

// ---------------------------------------------------------------- her parents

const spareLocks = (
  <g stroke="none">
    {stroke('M0 0V150', 5)}
    {[0, 1, 2, 3].map((i) => thing('lock', { size: 62, x: i % 2 ? 16 : -16, y: 52 + i * 36, turn: i % 2 ? -20 : 20 }))}
  </g>
);
/** He had more of them. */
export const father = person({
  ...stranger('locksmith', { age: 'grandpa', skin: 'light', build: 'plump', stature: 'short' }),
  top: { kind: 'suit', colour: '#7A4FB0', second: '#FFCB45' },
  face: 'crying',
  pose: { arms: [{ to: 'aside' }, { to: 'chest' }], hands: ['fist', 'mitten'] },
  holds: { left: spareLocks },
  scale: 0.62,
});
export const mother = person({
  ...stranger('safe-cracker', { age: 'grandma', skin: 'light', stature: 'short' }),
  top: { kind: 'dress', colour: '#3CC9C0' },
  eyes: 'wink',
  mouth: 'smile',
  pose: { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'fist'] },
  holds: { right: put(notebook, { x: 30, y: -36, scale: 1.1, turn: 14 }) },
  scale: 0.62,
});
