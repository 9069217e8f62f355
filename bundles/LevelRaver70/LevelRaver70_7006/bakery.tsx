/** The shop with all that is what it seems, painted in its place, 1120 wide. */
import { both, box, clear, colours, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { halo, slab, times } from 'art/places/brush';
import * as bakes from './bakes';

/**
 * Also the sheen behind the awning aside, this green belongs to the counter; the wall and floor
 * use greens of their own.
 */
const pistachio = '#A9CC8E';
const wood = '#B9764A';
/**
 * Goods are drawn around 0, 0, and this sets them down in shop coordinates; for those that stand,
 * y is the surface under them, such as 540 for the top board.
 */
const at = (x: number, y: number, art: string, scale = 1) => put(art, { x, y, scale });

/**
 * Fourteen stripes and fourteen awning scallops at steps of 80 fill the 1120 exactly. A scallop
 * drops 44 straight and 34 more in its arc from 136, so the awning ends at 214. The wall runs on
 * to 1100, 10 past the floor's upper edge, and the floor painted over it leaves no gap.
 */
const wall = (
  <g>
    {fill(box(0, 0, 1120, 1100, 0), wash(['#F2C878', '#FFEDB8', '#F7DC9A']))}
    {times(14, (i) => fill(box(i * 80 + 20, 0, 40, 1100, 0), '#FFFFFF', 0.22))}
    {slab(0, 880, 1120, 220, '#8FB87E', { round: 0 })}
    {slab(0, 96, 1120, 40, '#96603F', { round: 0 })}
    {times(14, (i) => fill(`M${i * 80} 136h80v44a40 34 0 0 1-80 0Z`, i % 2 ? '#FFF6E6' : '#7FB07A'))}
  </g>
);

/**
 * Odd rows shift left by 70, half the step of 140, to stagger the tiles. The outermost diamonds
 * overshoot the shop, reaching -106 in odd rows and 1156 in even ones, which is why they go
 * through `inside` with the floor's own box.
 */
const floor = (
  <g>
    {fill(box(0, 1090, 1120, 540, 0), wash(['#9CBE92', '#CFE2B0', '#B5D09E']))}
    {inside(
      box(0, 1090, 1120, 540, 0),
      times(7, (row) => times(9, (i) => fill(`M${i * 140 - (row % 2) * 70} ${1090 + row * 80}l36 30l-36 30l-36-30Z`, '#FFF6DC', 0.45))),
    )}
    {halo(540, 1380, 300, '#FFF6DC', 0.6, 110)}
  </g>
);

const dome = 'M46 900V730Q46 540 226 540T406 730V900Z';
/**
 * Courses lie 30 apart from 560 to 890 and uprights 60 apart, with odd courses moved by 30 so that
 * the joints alternate.
 */
const bricks = times(12, (row) => `M40 ${560 + row * 30}H410${times(7, (i) => `M${46 + i * 60 + (row % 2) * 30} ${560 + row * 30}v30`)}`);
/**
 * Painted back to front: chimney and ears come first so that the dome covers their lower ends. The
 * ears stay whether or not the cat is found, and the pink inside them comes from the first cat's
 * `awake` art at 226, 690, so oven and cat must move together. The flames are missing from the sum
 * because the scene animates them as a node of their own at 226, 876, in the oven's mouth. The
 * logs pile up as 4, 3 and 1.
 */
const oven =
  solid(
    box(186, 214, 80, 340, 4),
    '#C9704E',
    stroke(
      times(11, (i) => `M186 ${240 + i * 30}h80M${212 + (i % 2) * 28} ${240 + i * 30}v30`),
      2.5,
      '#A8543E',
    ),
  ) +
  solid('M172 136H280V214H172Z', '#C9704E') +
  at(226, 0, both(solid('M70 566L150 506L166 640Z', '#D9805E'))) +
  solid(dome, '#D9805E', stroke(bricks, 2.5, '#B9624A'), 14) +
  shape('M140 880V830Q140 764 226 764T312 830V880Z', '#54283A') +
  halo(226, 850, 90, '#FFB838', 0.9, 70) +
  solid(
    box(30, 900, 392, 200, 6),
    '#C9B9A8',
    stroke('M30 960H420M30 1030H420M120 900v60M330 900v60M80 1030v70M370 1030v70', 2.5, '#A08E86'),
  ) +
  shape(box(20, 878, 412, 26, 8), '#E8DCC8') +
  shape('M70 1098V1010Q70 950 150 950T230 1010V1098Z', '#54384A', 5) +
  times(8, (i) =>
    at(
      [96, 132, 168, 204, 114, 150, 186, 150][i],
      i < 4 ? 1078 : i < 7 ? 1046 : 1014,
      shape('M-17 0a17 17 0 1 1 0 1Z', '#E8B074', 4) + stroke('M-7 0a7 7 0 1 1 7 7', 2, wood),
    ),
  );

/** They stand on 0, 0. */
export const flames =
  fill('M-66 0q-6-40 18-56q0 22 16 22q-2-40 30-56q-4 34 20 46q14-6 14-24q40 30 32 68Z', '#FF8A3A') +
  fill('M-30 0q0-30 26-44q2 20 16 24q10-2 14-10q12 14 8 30Z', colours.yellow);

/**
 * The boards' upper edges, 540, 700 and 860, are also the y of the cats on them, and the goods
 * leave gaps for those cats: the loaves at 514 and 748 make room for the one at 632, the cobs at
 * 856 and 1068 for the one at 966. The mapped arrays need join(''), or adding them to text would
 * put commas into the markup.
 */
const shelves =
  slab(444, 440, 660, 440, '#8A5A44') +
  [540, 700, 860].map((y) => fill(box(444, y + 18, 660, 26, 0), '#3A1B3A', 0.22) + shape(box(432, y, 684, 18, 5), wood, 5)).join('') +
  at(514, 540, bakes.loaf()) +
  at(748, 540, bakes.loaf()) +
  at(856, 540, bakes.cob(), 0.9) +
  at(1068, 540, bakes.cob(), 0.8) +
  at(486, 700, bakes.jar('#D94A5E'), 0.9) +
  at(672, 700, bakes.jar(bakes.honey)) +
  at(756, 700, bakes.jar('#8C6BE0'), 0.75) +
  [1000, 1066]
    .map((x) =>
      at(
        x,
        700,
        limb('M20-32q22 0 14 14q-4 6-16 6', bakes.china, 8) +
          solid('M-26-42H26Q24 0 10 0H-10Q-24 0-26-42Z', bakes.china, stroke('M-26-26q9-8 17 0t17 0t17 0', 4, '#4C7FC8'), 4),
      ),
    )
    .join('') +
  at(492, 860, bakes.croissant(), 0.78) +
  at(734, 860, bakes.croissant()) +
  thing('cheese', { x: 1064, y: 826, size: 68 });

/**
 * The pretzels leave 676 free for the cat that hangs between them. The glow at 440 has no lamp
 * here, because the cat at 440, 410 draws both the shade and its cord.
 */
const overhead =
  limb('M500 298H860', '#8E94B4', 10) +
  stroke('M510 298V200M850 298V200', 4) +
  at(562, 300, bakes.pretzel(), 0.9) +
  at(796, 300, bakes.pretzel(), 0.9) +
  halo(440, 440, 110, '#FFFBE2', 0.7) +
  halo(960, 440, 110, '#FFFBE2', 0.7) +
  stroke('M960 0V350', 4) +
  at(960, 410, bakes.shade('#5F9A86'));

const glass = box(424, 1038, 660, 134, 12);
/**
 * Cats share these surfaces: 1166 inside the case, at 590, 812 and 950, and 1004 on the top, at
 * 502 and 928. Moving the counter means changing their `at` values too.
 */
const counter =
  shadow(360, 760, 1226, 0.2) +
  solid(box(406, 1016, 696, 210, 8), pistachio, stroke('M420 1198H1090', 4, '#FFF6E6')) +
  shape(glass, '#FFF9E8', 5) +
  inside(
    glass,
    fill(glass, wash([clear('#7FC4D8', 0.5), clear('#7FC4D8', 0.05)])),
    stroke('M470 1030l-50 70M500 1030l-90 130M1070 1030l-40 56', 10, '#FFFFFF'),
  ) +
  shape(box(394, 1002, 720, 22, 8), '#FFF3DC') +
  at(486, 1166, bakes.whip(bakes.icing) + bakes.cup(colours.yellow)) +
  at(700, 1166, bakes.doughnut('#8A5238')) +
  at(1052, 1166, bakes.whip('#FFFFFF') + bakes.cup(colours.pink), 0.72) +
  at(
    684,
    1004,
    limb('M0-4V-24', bakes.china, 14) +
      shape(box(-66, -34, 132, 10, 5), bakes.china, 4) +
      at(-6, -34, bakes.swissRoll('#F2A0A8') + bakes.spiral, 0.85),
  ) +
  thing('serviceBell', { x: 812, y: 980, size: 52 }) +
  thing('scales', { x: 1060, y: 958, size: 92 });

/**
 * The seat's upper edge is 1316, and the bowl of dough among the cats is set at 866, 1318 to rest
 * on it.
 */
const stool =
  shadow(70, 866, 1404) +
  at(866, 0, both(limb('M44 1330L56 1398', wood, 15)) + limb('M-48 1370H48', wood, 10) + shape(box(-76, 1316, 152, 20, 8), '#D9975A', 5));
const flour = (x: number, y: number, r: number) => fill(puff(x, y, r, r * 0.22, 9), '#FFFFFF', 0.85);

const pawPrint = dot(0, 4, 12, '#FFFFFF') + dot(0, -17, 6, '#FFFFFF') + both(dot(14, -11, 6, '#FFFFFF'));

/**
 * The shadow at 318, 1230 and the flour around 150, 1410 are for the basket of baguettes and the
 * sack that are cats, drawn as nodes of their own. The crumbs' heights come from (i * 37) % 40,
 * which gives 0, 37, 34, 31 and so on: they look scattered but fall the same way each time.
 */
const inFront =
  shadow(74, 318, 1230) +
  flour(150, 1410, 130) +
  shadow(70, 80, 1290) +
  at(80, 1290, shape(puff(0, -146, 44, 22, 7), '#FFFFFF', 4) + bakes.sack() + limb('M-56-138Q0-126 56-138', bakes.sacking, 18)) +
  stool +
  shadow(80, 1030, 1400) +
  at(1002, 1356, bakes.cob(), 0.75) +
  at(1060, 1352, bakes.loaf(), 0.7) +
  at(1030, 1400, bakes.basket(76, 56)) +
  times(6, (i) => put(pawPrint, { x: 300 + i * 110, y: 1460 + (i % 2) * 46, turn: 85 })) +
  thing('rollingPin', { x: 366, y: 1372, size: 84, turn: 30 }) +
  times(7, (i) => dot(420 + i * 17, 1296 + ((i * 37) % 40), 3, bakes.crust));

/**
 * The order of the sum is the order of painting, so whatever stands in front has to be added
 * later.
 */
export const bakery = <g>{wall + floor + oven + shelves + overhead + counter + inFront}</g>;
