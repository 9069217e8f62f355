/** The morning before the date: the firm's test kitchen, where she has eaten her way through the beans. */
import { bold, box, clear, dot, fill, limb, person, put, shape, solid, stroke } from 'art';
import { halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { hangingLamp, room } from 'art/places/rooms';
import { dashou, qingcheng } from '../cast';

/**
 * `shelf` picks from these with `% 5`, so changing how many there are means changing that number
 * too. The first one also fills the bowl in `tasted`.
 */
const beanColours = ['#B5432E', '#8FC44A', '#F0C050', '#4A3A50', '#F3E3C8'];
/** The edge of the table. */
export const tableTop = 930;

/**
 * `x` is the jar's middle and `y` its base. The beans fill four rows of three from the bottom up:
 * for `i` = 7 that is column 1, row 2, at `y - 46`.
 */
const jar = (x: number, y: number, colour: string) =>
  fill(box(x - 36, y - 92, 72, 92, 16), '#FFFFFF', 0.6) +
  times(12, (i) => fill(oval(x - 20 + (i % 3) * 20, y - 12 - Math.floor(i / 3) * 17, 11, 8), colour)) +
  slab(x - 30, y - 104, 60, 16, '#C98450');
/**
 * `first` shifts the colours, so that jars above one another on the two shelves differ.
 */
const shelf = (y: number, first: number) =>
  times(11, (i) => jar(i * 100 - 125, y, beanColours[(i + first) % 5])) + slab(-175, y, 1100, 18, '#C98A58');

export const kitchen = painted(
  'day',
  'indoors',
  () =>
    room({ wall: '#9FDCC8', pattern: 'tiles', horizon: tableTop }) +
    shelf(400, 0) +
    shelf(550, 2) +
    halo(375, 640, 340, '#FFF6D0', 0.9) +
    hangingLamp(375, 170, { colour: '#FF7F6E', size: 80, on: true }) +
    slab(-175, tableTop + 20, 1100, 600, '#1F6A60') +
    stroke(`M30 ${tableTop + 80}H720V1250H30Z`, 6, clear('#FFE3A0', 0.5)) +
    vignette(),
);

const bowl = solid('M-50 -34H50Q44 0 0 0T-50 -34Z', '#FFFFFF', stroke('M-50 -20H50', 6, '#4C9BE8'), 5);
/**
 * The sway comes from a sine, not from chance, so a pile looks the same at each drawing. A bowl is
 * 34 tall but the step is 24, so each sits 10 deep in the one below.
 */
const pile = (x: number, count: number) => times(count, (i) => put(bowl, { x: x + Math.sin(i * 1.3 + x) * 9, y: -i * 24 }));
/**
 * Rows of four, three and two beans. Reversing paints the top row first, so that lower beans
 * overlap the upper ones, and the bowl comes last to hide the bottom row's undersides.
 */
const heaped = (colour: string) =>
  [-30, -10, 10, 30, -20, 0, 20, -9, 10]
    .map(
      (x, i) =>
        shape(oval(x, i < 4 ? -38 : i < 7 ? -51 : -63, 12, 9), colour, 3) + dot(x - 3, i < 4 ? -41 : i < 7 ? -54 : -66, 2, '#FFFFFF'),
    )
    .reverse()
    .join('') + bowl;

/** Both stand on the table, at 0, 0. */
export const taster = person({ ...qingcheng.date, face: 'eating', crop: 'bust', y: -10, scale: 1.2 });
export const tasted =
  person({ ...dashou, face: 'shocked', crop: 'bust', x: 256, y: -4, scale: 1 }) +
  pile(-300, 15) +
  pile(-196, 9) +
  pile(196, 3) +
  pile(300, 4) +
  limb('M20 -70L84 -140', '#FFC93C', 14) +
  bold(heaped(beanColours[0]), 1.5) +
  solid(box(-550, 0, 1100, 36, 4), '#C98450');
