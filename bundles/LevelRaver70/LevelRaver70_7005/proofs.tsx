/** What each reply brings him: what the doctor understood on the left, what the court understood on the right. */
import { animal, box, dot, effect, fill, person, put, shadow, shape, solid, stranger, stroke, thing } from 'art';
import { official } from './people';
import { haws, lollipop } from './sweets';

const red = '#E8303F';
const gold = '#FFD23F';

const snores = effect('sleep', { scale: 0.5, colour: '#FFFFFF' });
const teddy = thing('teddy', { size: 124 }) + put(snores, { x: 34, y: -66 });
const minister = official + put(snores, { x: -52, y: -74 });

const laptop = thing('laptop', { size: 134 });
const decrees = [
  [0, 34, 92],
  [-14, 4, 84],
  [10, -26, 90],
]
  .map(([x, y, turn]) => thing('scroll', { size: 92, x, y, turn }))
  .join('');

const threeOf = (one: (i: number) => string) => [0, 1, 2].map((i) => put(one(i), { x: i * 74 - 74, y: 44 })).join('');
const chicks = threeOf(() => shadow(28) + animal('chick', { scale: 0.74 }));
const armies = threeOf(
  (i) =>
    shadow(26) +
    stroke('M26 0V-104', 6, '#8A5A33') +
    shape('M28 -104L66 -90L28 -74Z', [red, gold, '#3F6AC8'][i], 4) +
    person({
      ...stranger(`army ${i}`, { age: 'man' }),
      hat: 'helmet',
      face: 'angry',
      top: { kind: 'robe', colour: [red, gold, '#3F6AC8'][i] },
      scale: 0.19,
    }),
);

const cat = animal('tomcat', { crop: 'head', face: 'smug', scale: 0.3 });
const pane = (x: number, y: number) => shape(box(x - 11, y - 11, 22, 22, 3), '#FFF3B8', 4);
const flat =
  solid(box(-52, -66, 104, 124, 4), '#F4A27A') +
  shape('M-62 -62L0 -100L62 -62Z', '#5B7FB8') +
  pane(-28, -38) +
  pane(28, -38) +
  shape(box(-26, -14, 52, 44, 4), '#FFF3B8', 4) +
  put(cat, { y: 12 });
const roof = (y: number, wide: number) =>
  shape(
    `M${-wide} ${y}Q${-wide * 0.5} ${y - 8} ${-wide * 0.34} ${y - 30}H${wide * 0.34}Q${wide * 0.5} ${y - 8} ${wide} ${y}Z`,
    '#2FA08C',
    4,
  );
const palace =
  solid(box(-54, -20, 108, 78, 2), red) +
  fill(box(-30, -8, 60, 60, 4), gold) +
  put(cat, { y: 24 }) +
  roof(-16, 78) +
  shape(box(-30, -70, 60, 26, 2), red, 4) +
  roof(-66, 52) +
  dot(0, -102, 8, gold);

interface Proof {
  /** From the middle of the bed, to either side. */
  x: number;
  y: number;
  arts: readonly [patient: string, emperor: string];
}

/** In the order of the questions; the last one is answered by what doctor and courtier wear. */
export const proofs: readonly Proof[] = [
  { x: 112, y: 742, arts: [put(lollipop, { turn: -20 }), put(haws, { turn: 20 })] },
  { x: 190, y: 866, arts: [teddy, minister] },
  { x: 290, y: 1012, arts: [laptop, decrees] },
  { x: 226, y: 1150, arts: [chicks, armies] },
  { x: 132, y: 1020, arts: [flat, palace] },
];
