/** She, in layers, and he, flat on his back. Their feet are at 0, 0. */
import {
  between,
  both,
  colours,
  dot,
  effect,
  fill,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  star,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { heart, lemonSlice, peonies, quiltRed, ropeAlong } from './things';

// ---------------------------------------------------------------- she

const looks = {
  age: 'grandma',
  stature: 'middle',
  skull: 'round',
  nose: 'round',
  hair: 'bald',
  scale: 1.4,
  top: { kind: 'cardigan', colour: '#3FA08F', second: '#FFF3DC' },
  bottom: { kind: 'skirt', colour: '#6B5A9A' },
} as const;
export const lady = inParts({ ...looks, build: 'plump' });
const laced = inParts({ ...looks, build: 'slim' });

export const body1 = lady.body() + lady.arm('Left', [-44, -270]) + lady.arm('Right', [44, -262]);
const akimbo = laced.arm('Left', [-84, -226], { hand: 'fist' }) + laced.arm('Right', [128, -330], { hand: 'open', elbow: 'low' });
const belt =
  ropeAlong('M-70 -236Q0 -222 70 -236') +
  ropeAlong('M-72 -216Q0 -202 72 -216') +
  ropeAlong('M0 -216C-60 -270 -70 -190 0 -216C70 -270 70 -190 0 -216M0 -216L-22 -160M0 -216L26 -164');
export const body2 = laced.body() + belt + akimbo;
const gown = solid(
  'M-72 -220H72C140 -170 172 -90 176 -6Q132 24 88 2Q44 30 0 6Q-44 30 -88 2Q-132 24 -176 -6C-172 -90 -140 -170 -72 -220Z',
  quiltRed,
  peonies([
    [-104, -60],
    [0, -52],
    [104, -60],
    [-58, -140],
    [62, -140],
  ]) + stroke('M-176 -12Q-132 18 -88 -4Q-44 24 0 0Q44 24 88 -4Q132 18 176 -12', 22, '#FFF3DC'),
);
export const body3 = laced.body() + gown + belt + akimbo;

export const wrinkled: Person = {
  eyes: 'sad',
  brows: 'sad',
  mouth: 'smile',
  lips: 'none',
  marks: ['bags', 'forehead', 'folds', 'crowsfeet', 'cheekbones', 'chin'],
};
export const smooth: Person = { face: 'happy', eyeShape: 'lined', browShape: 'arched', lips: '#E0405F', marks: ['blush'] };

const feeling = (look: Person) => lady.head(look, { without: /^(?!eyes|brows|mouth|extra)/ });
export const aghast = feeling({ eyes: 'wide', brows: 'sad', mouth: 'gasp', extra: 'sweat' });
export const overjoyed = feeling({ ...smooth, face: 'laughing' });

const styles: Person[] = [
  { hair: 'bun', hairColour: '#EFEDF5' },
  { hair: 'ringlets', hairColour: '#33283A' },
  { hair: 'long', hairColour: '#33283A' },
];
/** White, curly, black. Both of her faces wear the same pictures. */
export const hair = styles.map((style, i) => ({
  behind: { name: `hairBehind${i}`, art: lady.only(/^hairBack$/, style) },
  before: { name: `hairBefore${i}`, art: lady.only(/^hair$/, style) },
}));

const blotch = (name: string, x: number, y: number) => ({
  name,
  art: lady.on('face', unlined(dot(x, y, 8, '#C08A58') + dot(x + 13, y + 8, 4.5, '#C08A58') + dot(x - 4, y + 15, 3.5, '#C08A58'))),
});
export const spots = { 1: blotch('leftSpots', -62, 26), 3: blotch('rightSpots', 56, 32), 4: blotch('templeSpots', -22, -60) };
export const browSpots = blotch('browSpots', 14, -56);
export const lemonEarrings = lady.on('head', both(put(lemonSlice, { x: 102, y: -34, scale: 0.8 })));
export const rash = lady.on(
  'face',
  [
    [-66, 26],
    [-48, 46],
    [-70, 50],
    [60, 24],
    [72, 44],
    [50, 54],
    [-20, -56],
    [14, -64],
    [36, -52],
    [0, 76],
    [4, 14],
  ]
    .map(([x, y], i) => unlined(dot(x, y, 7 + (i % 3) * 2, '#F0384F') + dot(x - 2, y - 2, 2.5, '#FFC2C8')))
    .join(''),
);
export const lawn = lady.on(
  'head',
  solid(
    'M-104 -70L-150 -96L-120 -118L-166 -170L-112 -170L-128 -244L-76 -212L-62 -282L-26 -230L4 -296L30 -230L74 -278L80 -210L134 -240L114 -170L166 -166L122 -116L150 -92L104 -70L84 -134L58 -146L40 -128L16 -150L-12 -132L-36 -152L-60 -134L-82 -140Z',
    '#6CC24A',
    stroke('M-70 -170L-90 -210M-20 -180L-28 -220M30 -180L40 -224M80 -160L104 -196', 5, '#3F8F3B'),
  ) +
    thing('sunflower', { size: 70, x: 56, y: -250 }) +
    thing('snail', { size: 56, x: -84, y: -186 }),
);

// ---------------------------------------------------------------- he

const he = {
  who: 'ernie',
  age: 'man',
  stature: 'tall',
  beard: 'walrus',
  browShape: 'bushy',
  top: { kind: 'patient' },
  bottom: { kind: 'shorts', colour: '#8FC4F5' },
  shoes: 'bare',
  scale: 0.95,
} as const;
export const patient = inParts(he);
export const lying = patient.body() + patient.arm('Left', [-72, -176], { slack: 1.02 }) + patient.arm('Right', [72, -176], { slack: 1.02 });
const head = (name: string, look: Person) => ({
  name,
  art: patient.only(/^(skull|tint|hair|wrinkles|mouth|moustache|nose|eyes|brows|extra)$/, look),
});
export const heads = {
  asleep: head('laod-1', { face: 'asleep' }),
  peeping: head('laod-2', { eyes: 'wink', brows: 'one', mouth: 'smile' }),
  startled: head('laodd-3', { face: 'shocked' }),
  delighted: head('laodd-4', { eyes: 'wide', mouth: 'laugh' }),
  sick: head('han', { face: 'sick', mouth: 'gasp', extra: 'sweat' }),
};
export const icePack = patient.on(
  'head',
  solid('M-70 -176C-84 -226 -20 -230 -14 -238H14C20 -230 84 -226 70 -176Q0 -196 -70 -176Z', '#8FD0F0') +
    solid('M-18 -254H18V-236H-18Z', '#FFFFFF', '', 2),
);
export const rosyCheeks = patient.on('face', unlined(both(fill(puff(58, 32, 15, 10, 12), '#FF6F86', 0.7))));
export const bowTie = put(both(solid('M0 0L40 -20V20Z', colours.red, '', 3)) + shape('M-9 -9H9V9H-9Z', colours.red, 4), {
  y: patient.at('face')[1] + 116,
});
export const heartEye = put(heart, { scale: 0.62 });

/** Enough for a wig. */
export const shinHair =
  unlined(fill(puff(0, -62, 22, 30, 9), '#2A1F30', 0.22)) +
  Array.from({ length: 20 }, (_, i) => {
    const row = Math.floor(i / 4);
    const across = (i % 4) - 1.5;
    const x = across * 13 + (row % 2 ? 2 : -2);
    return put(stroke('M-3 5C-8 -6 7 -8 6 0C5 4 0 3 1 0', 2.6, '#2A1F30'), { x, y: -90 + row * 14 + (i % 2) * 4, turn: i * 70 });
  }).join('');
export const smoothLegs =
  put(shape(star(4, 20, 0.3), '#FFFFFF', 3), { x: -52, y: -70 }) + put(shape(star(4, 15, 0.3), '#FFFFFF', 3), { x: 54, y: -50 });

export const heartbeat = puppet({
  parts: { heart: { art: heart } },
  animations: { animation: { duration: 0.36, parts: { heart: { wide: [0.8, 1.5, 0.8], tall: [0.8, 1.5, 0.8], x: [0, -24, 0] } } } },
});

export const dancing = rigOf(
  {
    ...he,
    face: 'love',
    holds: { left: thing('rose', { size: 110, y: -40 }) },
    turn: -0.6,
    pose: { arms: [{ to: 'aside' }, { to: 'high' }], hands: ['fist', 'open'] },
  },
  {
    names: {
      animation: between(
        0.7,
        {
          legs: [
            [22, -40],
            [22, -40],
          ],
          body: -4,
        },
        {
          legs: [
            [34, -10],
            [34, -10],
          ],
          lift: 50,
          body: 4,
        },
      ),
    },
    slots: { bowTie: { bone: 'torso', y: -166, svg: both(solid('M0 0L40 -20V20Z', colours.red, '', 3)) } },
    scale: 1.08,
  },
);
export const soul =
  solid('M-40 30C-40 90 10 80 -6 130C60 100 44 60 40 30Z', '#D9F0FF') +
  person({ ...he, skin: 'ghost', face: 'dizzy', crop: 'head', scale: 0.6 });
export const hearts = effect('hearts');
