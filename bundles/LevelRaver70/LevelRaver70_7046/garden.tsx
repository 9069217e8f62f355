/** The courtyard as it has always been, painted in its place, 920 wide. */
import { both, box, clear, colours, dot, fill, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { dice, discs, halo, times, touch } from 'art/places/brush';

/**
 * This and the five tints below are used by gadgets.tsx too, so a change here repaints the
 * disguises along with the courtyard.
 */
export const cobalt = '#2F55A8';
export const porcelain = '#E6EEFB';
export const persimmon = '#FF8A3A';
export const straw = '#E2B878';
export const timber = '#8A5238';
export const stone = '#93A6CE';
/**
 * For pieces that need neither turn nor flip; the koi in the pond need them and go through put.
 */
const at = (x: number, y: number, art: string, scale = 1) => put(art, { x, y, scale });
/**
 * One run of numbers for the whole courtyard, drawn in the order of the code: 180 for the stars,
 * then 78 for the tree's crown and 78 for the bough. One star more would move all the leaves.
 */
const roll = dice(46);

const curl = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    fill('M-110 20H96q26-4 18-22q-10-14-30-6q0-36-40-30q-16-34-52-12q-34-8-38 26q-34-4-34 24Q-110 4-110 20Z', '#8FA8E6') +
      stroke('M-20-4q-18-2-14-18t26-8M44 2q-16-2-12-14t22-4M-70 10H80', 3.5, porcelain),
    scale,
  );

/** Around 0, 0. */
export const moon =
  dot(0, 0, 168, wash(['#FFF6CE', '#FFD97E'], 'slant')) +
  fill(
    discs([
      [-90, -74, 22],
      [-114, 60, 13],
      [90, -104, 15],
      [-30, 130, 18],
    ]),
    '#F2C468',
    0.55,
  );

/**
 * The clouds follow the stars and cover those behind them. The hills end flat at 900, which the
 * wall hides, its cap starting at 826.
 */
const sky =
  fill(box(0, 0, 920, 960, 0), wash(['#141E58', '#27439A', '#6F94DC'])) +
  times(60, () => dot(roll(0, 920), roll(0, 700), roll(1, 3), '#FFF3C4')) +
  curl(150, 380, 0.9) +
  curl(770, 330, 0.8) +
  curl(540, 660, 0.6) +
  curl(330, 190, 0.7) +
  fill('M380 900V760Q440 660 500 760Q560 690 620 770Q720 660 800 760L920 720V900Z', '#4467BA');

/**
 * Tiles 26 apart, x being the middle of the first. The wall's 19 from 450 end at 918, the roof's
 * 16 from 4 at 394.
 */
const ridge = (x: number, y: number, count: number) => times(count, (i) => shape(discs([[x + i * 26, y, 10]]), '#5F84D0', 3));
/**
 * The cap runs to 930, so its right-hand end lies beyond the picture's edge at 920.
 */
const wall =
  fill(box(430, 850, 490, 160, 0), wash(['#A9BDE8', porcelain])) +
  shape(box(430, 826, 500, 30, 4), cobalt, 4) +
  ridge(450, 856, 19) +
  [560, 700]
    .map((x) =>
      at(x, 930, shape('M-34-18L0-36L34-18V18L0 36L-34 18Z', '#FFE2A0', 4) + stroke('M-34-18L34 18M34-18L-34 18M0-36V36', 4, timber)),
    )
    .join('');

/**
 * Rows are 66 high, and every other one is shifted by 75, half a flagstone, so the joints don't
 * line up: 0, 150, 300 in one row and 75, 225, 375 in the next.
 */
const yard =
  fill(box(0, 1000, 920, 630, 0), wash(['#6F8CCE', '#A9BDE8', '#5F7CC0'])) +
  stroke(
    times(9, (row) => `M0 ${1030 + row * 66}H920${times(7, (i) => `M${i * 150 + (row % 2) * 75} ${1030 + row * 66}v66`)}`),
    2.5,
    clear(cobalt, 0.25),
  ) +
  halo(460, 1200, 380, '#FFE9B8', 0.55, 170);

/**
 * A bar every 20, leaving out both edges, where the frame already is: 80 by 60 gets three upright
 * bars and two across. Multiples of 20 keep the panes even.
 */
export const lattice = (x: number, y: number, wide: number, tall: number) =>
  shape(box(x, y, wide, tall, 3), '#FFE2A0', 4) +
  stroke(
    times(Math.round(wide / 20) - 1, (i) => `M${x + (i + 1) * 20} ${y}v${tall}`) +
      times(Math.round(tall / 20) - 1, (i) => `M${x} ${y + (i + 1) * 20}h${wide}`),
    3,
    timber,
  );

/**
 * The first fruit lies in the middle, the other six around it about 60 degrees apart (1.05
 * radians) on an ellipse of 23 by 17; the one after the middle comes to 11, 15.
 */
export const tray = (crop: string) =>
  shape('M-48 0a48 38 0 1 1 0 1Z', straw, 5) +
  stroke('M-39 0a39 30 0 1 1 0 1', 2.5, '#B98A4A') +
  times(7, (i) => shape(discs([[i ? Math.cos(i * 1.05) * 23 : 0, i ? Math.sin(i * 1.05) * 17 : 0, 8]]), crop, 2.5));

const roof = 'M-10 590H290Q340 690 470 690Q450 736 400 736H-10Z';
/**
 * The roof is drawn after the walls and covers their top. Its ribs lean more the further right
 * they are: the first falls straight, the last goes from 384 to 448. The doorway runs from 124 to
 * 256, around x 190, where the fridge has its spot, and the trays at 78 and 294 leave 190 free for
 * the sixth gadget.
 */
const house =
  solid(box(-10, 720, 430, 290, 0), porcelain, fill(box(0, 720, 430, 50, 0), cobalt, 0.25) + fill(box(0, 960, 430, 50, 0), stone)) +
  shape(box(124, 784, 132, 222, 3), '#3A2E58', 5) +
  lattice(20, 850, 80, 80) +
  shape(box(402, 730, 22, 280, 4), '#C4523A', 4) +
  shape(box(116, 772, 280, 12, 4), timber, 4) +
  shape(box(-10, 1002, 450, 22, 4), stone, 4) +
  solid(
    roof,
    cobalt,
    stroke(
      times(17, (i) => `M${i * 24} 590q${i * 1.2} 90 ${i * 4} 146`),
      4,
      '#5F84D0',
    ),
  ) +
  limb('M-10 588H282q20-4 22-24', '#5F84D0', 18) +
  ridge(4, 734, 16) +
  at(78, 662, tray(colours.red)) +
  at(294, 680, tray(persimmon), 0.9);

/**
 * The cord goes first and shows only above and below the paper, from -34 to 36.
 */
const lantern = (colour: string) =>
  stroke('M0-34V36', 3) +
  shape('M-24 0a24 19 0 1 1 0 1Z', colour, 4) +
  stroke('M-8-18q-12 18 0 36M8-18q12 18 0 36', 2) +
  fill(box(-9, -24, 18, 6, 2), colours.yellow);
/**
 * Meant for three tints, as i - 1 puts the middle one on 0. The cords are 70 long and the lanterns
 * 44 apart, so they join into one, and the tassel takes over at 78, just before the last cord ends
 * at 80.
 */
export const stringOf = (tints: string[]) =>
  tints.map((colour, i) => put(lantern(colour), { y: (i - 1) * 44 })).join('') + stroke('M0 78v14M-4 78l-3 14M4 78l3 14', 3, colours.red);
/**
 * The rope passes x 520 at about 707 and x 720 at about 712, where the cords of the two strings
 * begin (706 and 712). Change its curve and they hang in the air. The gap around 620 belongs to
 * the eighth gadget.
 */
const festoon =
  stroke('M466 696Q640 740 850 690', 3.5) +
  at(520, 784, stringOf([colours.red, colours.red, colours.red])) +
  at(720, 790, stringOf([colours.yellow, colours.red, colours.yellow]));

/**
 * Leaves are strewn by roll, fruit by rule: each is 2.4 radians further round and a tenth further
 * out, from 0.3 to 0.8 of the radius, so none reaches the rim.
 */
const crown = (x: number, y: number, rx: number, ry: number) =>
  solid(
    puff(x, y, rx, ry, 13),
    '#2F7F8E',
    fill(
      times(26, () => touch(x + roll(-rx, rx), y + roll(-ry, ry), 30, 9, roll(-1, 1))),
      '#5FB0AE',
    ),
    12,
  ) +
  times(6, (i) =>
    at(
      x + Math.cos(i * 2.4) * rx * (0.3 + i * 0.1),
      y + Math.sin(i * 2.4) * ry * (0.3 + i * 0.1),
      shape('M-14 0a14 12 0 1 1 0 1Z', persimmon, 3) + stroke('M-6-11H6', 4, '#1F5A5A'),
    ),
  );
/**
 * The crown is 110 to either side of 880, so its right side runs out of the picture.
 */
const tree =
  shadow(70, 860, 1030) +
  solid(
    'M820 1030Q850 900 826 760Q816 690 790 640L820 620L856 700L880 560H910Q880 800 904 1030Z',
    timber,
    stroke('M860 990q10-60-2-130', 3),
  ) +
  crown(880, 470, 110, 80);
/** The bough that hides the drone, around 0, 0. */
export const bough = crown(0, 0, 104, 76);

/**
 * Used twice: as a stone band 24 thick and then as the water, which covers the inner half of the
 * band and leaves the rest as a rim.
 */
const pondEdge = 'M560 1400Q560 1326 700 1322Q800 1290 930 1300V1560Q760 1580 640 1520Q560 1480 560 1400Z';
/**
 * It looks to the left, hence the flip for the one that swims the other way. Tail and fin come
 * first, so the body covers where they are attached.
 */
export const koi = (colour: string) =>
  shape('M34 0L62-20Q54 0 62 20Z', colour, 3.5) +
  shape('M-6-16L14-30L20-10Z', colour, 3.5) +
  solid(
    'M-46 0Q-30-24 4-18Q30-12 40 0Q30 14 4 18Q-30 22-46 0Z',
    colour,
    fill(
      discs([
        [-4, -10, 12],
        [20, 8, 8],
      ]),
      '#FFFFFF',
    ),
    3,
  ) +
  dot(-30, -3, 3);
/**
 * The two lines to the middle leave a notch on the right; the long way round makes the leaf.
 */
const pad = (x: number, y: number) => at(x, y, shape('M0 0L30-8A32 14 0 1 0 32 3Z', '#4FA88A', 3));
const pond =
  limb(pondEdge, stone, 24) +
  fill(pondEdge, wash(['#1F3A8A', '#3F68C0'])) +
  halo(720, 1470, 110, '#FFE9A8', 0.6, 34) +
  put(koi(persimmon), { x: 636, y: 1386, turn: -14, scale: 0.8, flip: true }) +
  put(koi(colours.red), { x: 790, y: 1500, turn: 8, scale: 0.9 }) +
  pad(870, 1350) +
  pad(660, 1468) +
  at(870, 1344, both(shape('M0 0Q30 0 30-24Q8-22 0 0Z', '#FFB0C8', 3)) + shape('M0 0Q-20-18 0-40Q20-18 0 0Z', '#FFD0DC', 3));

/**
 * The side is 12 deep and drawn before the top, which covers its upper edge. Between the slabs at
 * 76 and 366 is a gap where the fifth gadget lies.
 */
const slabOf = (x: number, y: number) =>
  at(
    x,
    y,
    shape('M-52 0v12a52 22 0 0 0 104 0V0Z', '#6F84B8', 4) +
      shape('M-52 0a52 22 0 1 1 0 1Z', stone, 4) +
      stroke('M-20-6l14 4l10-6M12 8l14-3', 2.5, cobalt),
  );
/**
 * The middle stem is 20 taller than the others. Each flower sits 4 above the end of its stem and
 * hides it, and the pot comes last, over the stems' feet.
 */
const mums = (x: number, y: number) =>
  at(
    x,
    y,
    times(
      3,
      (i) =>
        stroke(`M0-40L${(i - 1) * 30} ${-80 - (i % 2) * 20}`, 5, '#2F7F6E') +
        shape(puff((i - 1) * 30, -84 - (i % 2) * 20, 17, 15, 10), colours.yellow, 3) +
        dot((i - 1) * 30, -84 - (i % 2) * 20, 5, persimmon),
    ) + solid('M-34-48H34Q40-10 22 0H-22Q-40-10-34-48Z', porcelain, stroke('M-34-24q9-10 17 0t17 0t17 0t17 0', 4, cobalt), 4),
  );

/**
 * Stacked from the foot up; the roof reaches down to -132 and so overlaps the lit box, which
 * begins at -138.
 */
const stoneLamp = at(
  822,
  1250,
  shadow(50) +
    solid('M-34 0L-16-20V-80H16V-20L34 0Z', stone, '', 4) +
    shape(box(-38, -92, 76, 14, 4), stone, 5) +
    shape(box(-26, -138, 52, 46, 4), '#FFE2A0', 5) +
    stroke('M0-138v46', 3) +
    solid('M-56-144Q-16-148 0-180Q16-148 56-144Q50-132 36-132H-36Q-50-132-56-144Z', stone, '', 4),
);
const eaveLamp = at(448, 780, lantern('#FFD98A'), 1.25);

/**
 * Painted from back to front. The yard begins at 1000 and covers the foot of the wall at 1010; the
 * house comes after it, so that its step lies on the paving. The moon is left out because lookUp
 * moves it by itself.
 */
export const garden = (
  <g>
    {sky + wall + yard + house + tree + festoon + eaveLamp + pond + stoneLamp}
    {slabOf(76, 1340) + slabOf(366, 1400) + slabOf(470, 1480) + slabOf(420, 1570) + mums(56, 1140) + mums(90, 1520)}
  </g>
);

/**
 * The cake shrinks with r, but the stamp stays 14 by 10: at the 12 used for the parcels it still
 * fits into a width of 24.
 */
export const mooncake = (x: number, y: number, r = 20) =>
  shape(puff(x, y, r, r * 0.8, 10), '#E2A04E', 3) + stroke(`M${x - 7} ${y - 5}h14v10h-14Z`, 2, timber);
/**
 * It stands on 0, 0, so the y it is put at is where its foot goes.
 */
const flask = (colour: string) =>
  solid('M-8-74H8V-58Q28-50 24-26L16 0H-16L-24-26Q-28-50-8-58Z', colour, stroke('M-24-32q8-9 16 0t16 0t16 0', 4, cobalt), 4);

/** It stands on 0, 0. */
export const table =
  shadow(190) +
  both(limb('M140-60Q160-30 144-6', timber, 20)) +
  solid('M-170-112H170L186-72V-54H-186V-72Z', '#C4523A', stroke('M-186-72H186', 3)) +
  shape('M-150-90a56 12 0 1 0 0-1Z', porcelain, 3) +
  mooncake(-116, -102) +
  mooncake(-74, -102) +
  mooncake(-95, -126) +
  thing('grapes', { x: -8, y: -104, size: 46, turn: 50 }) +
  at(46, -84, flask(porcelain)) +
  at(152, -80, shape('M-14-18H14Q12 0 0 0T-14-18Z', porcelain, 3));
