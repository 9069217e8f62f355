/** The first lesson: six teachers ready and awake, before a class that is neither. */
import { box, type Person, person, put, shadow, shape, solid, stroke } from 'art';
import { slab, vignette } from 'art/places/brush';
import { clock } from 'art/places/fittings';
import { painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';
import { company, shorn } from './company';
import { teachers } from './teachers';

/**
 * Matches whole part names, so `hair`, `hairBack` and the hands stay out and are drawn at their
 * own depth. Only these parts are given the look.
 */
const face = /^(skull|tint|beard|mouth|moustache|nose|eyes|brows|extra|wrinkles)$/;

/** One of the six as a single picture, in long johns or with all that is theirs. */
const standing = (i: number, dressed: boolean, look: Person) => {
  const { parts, longJohns, kit } = teachers[i];
  // Sorts by the order of the layers asked for, not by the order in the kit: bottoms first, then
  // shoes, then tops over them. Undressed it yields an empty string.
  const worn = (...layers: string[]) =>
    dressed ? layers.flatMap((wanted) => kit.filter(({ layer }) => layer === wanted).map((piece) => piece.worn)).join('') : '';
  // Painted from back to front; what hangs behind must come first and the hands last, over the
  // things they hold. `|| ''` keeps a `false` from being joined in as text.
  return [
    (dressed && kit[0].behind) || '',
    parts.only(/^hairBack$/) + longJohns,
    worn('bottom', 'shoes', 'top'),
    parts.only(face, look) + parts.only(/^hair$/),
    worn('head', 'hand') + parts.only(/^hand/),
  ].join('');
};

/** Three before, three behind them. */
const spots = [
  [200, 800],
  [430, 812],
  [640, 800],
  [112, 664],
  [326, 664],
  [590, 664],
] as const;
/**
 * The back row, 3 to 5, is painted first so that the front row overlaps it. The index picks both
 * teacher and spot.
 */
const group = (dressed: boolean, face: Person['face']) =>
  [3, 4, 5, 0, 1, 2]
    .map((i) => put(shadow(100) + standing(i, dressed, { face }), { x: spots[i][0], y: spots[i][1], scale: 0.52 }))
    .join('');
export const staff = group(true, 'shocked');
export const sleepwalkers = group(false, 'asleep');

export const schoolroom = painted('morning', 'indoors', () => (
  <>
    {room({ wall: '#F9DFA4', pattern: 'panels', horizon: 630 })}
    {pane(-60, 250, 130, 250)}
    {pane(680, 250, 130, 250)}
    {slab(120, 236, 510, 250, '#B97846', { round: 10 })}
    {slab(136, 252, 478, 218, '#3F8F74', { round: 4 })}
    {clock(375, 176, 42)}
    {sunfall(20, 330, { patch: 720 })}
    {vignette()}
  </>
));

/**
 * `who` is spread first, so crop, face and scale win over whatever it brings.
 */
const pupil = (who: Person, x: number, y: number) =>
  put(solid(box(-104, -40, 208, 130, 40), '#FFFFFF'), { x, y }) + person({ ...who, crop: 'head', face: 'asleep', scale: 0.72, x, y });

/** One bed for the whole class. The boy with the beard has heard the two words. */
const inBed = [
  solid(box(-200, 868, 1150, 300, 30), '#C98450'),
  shape(box(-190, 930, 1130, 300, 20), '#E9F1FF'),
  pupil({ who: 'lily' }, 112, 960),
  pupil({ who: 'milo', beard: 'sage', hairColour: '#FFFFFF' }, 364, 950),
  pupil({ who: 'nia' }, 616, 960),
  solid('M-190 1086Q-90 1020 10 1056Q120 1094 250 1056Q380 1020 500 1056Q620 1094 740 1056Q850 1024 940 1086V1660H-190Z', '#7A6BE0'),
  ...[-60, 190, 440, 690].flatMap((x, i) => [
    stroke(`M${x} 1100Q${x + 16} 1300 ${x - 20} 1640`, 5, '#5A4AC0'),
    shape(box(x + 90, 1110 + (i % 2) * 270, 92, 92, 10), ['#FFD34E', '#FF8FB1', '#6FD9C0', '#FF9F3F'][i], 4),
  ]),
  put(company[0].before, { x: 200, y: 1330, scale: 0.95 }),
  put(shorn('sleepy'), { x: 520, y: 1350 }),
].join('');
/**
 * Lifted by 90, the bed's upper edge lies at 868 - 90 = 778 and covers the feet of the front row,
 * which stand at 800 and 812.
 */
export const pupils = put(inBed, { y: -90 });
