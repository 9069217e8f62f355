/** The hall with all that is what it seems, painted in its place, 1120 wide. */
import { around, both, box, clear, colours, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { discs, halo, slab, times } from 'art/places/brush';
import * as kit from './fittings';
import { cedar, copper, salmon, sea, water } from './fittings';

/**
 * Gives path data for stroke, not markup. The count is rounded up, so a width that is no multiple
 * of the step is still filled: 460 in steps of 16 gives 29 lines. With an exact multiple the far
 * edge gets no line of its own.
 */
const grid = (x: number, y: number, wide: number, tall: number, step: number) =>
  times(Math.ceil(wide / step), (i) => `M${x + i * step} ${y}v${tall}`) +
  times(Math.ceil(tall / step), (i) => `M${x} ${y + i * step}h${wide}`);

/** The floor's pattern; it is also to be had as pyjamas. */
export const checks = (x: number, y: number, columns: number, rows: number, colour = '#B4BFE8') =>
  fill(box(x, y, columns * 40, rows * 40, 0), '#FBEEDC') +
  fill(
    times(columns * rows, (i) => {
      // Counts along the rows: with 28 columns, square 30 is column 2 in row 1.
      const [column, row] = [i % columns, Math.floor(i / columns)];
      // Only squares with an even sum are drawn; the others let the pale ground through. Square 30
      // has the sum 3 and stays pale.
      return (column + row) % 2 ? '' : `M${x + column * 40} ${y + row * 40}h40v40h-40Z`;
    }),
    colour,
  );

/**
 * The stars are scattered by remainders, and x is part of the sum so that the three windows
 * differ: the first star is at y 220 in the window at 200, and at 140 in the one at 560. The bars
 * go over them.
 */
const skylight = (x: number) =>
  fill(`M${x - 110} 270V170a110 110 0 0 1 220 0V270Z`, wash(['#27306B', '#5B63B0'])) +
  times(6, (i) => dot(x - 76 + i * 30, 130 + ((i * 53 + x) % 110), 3, '#FFF3C4')) +
  stroke(`M${x - 110} 270V170a110 110 0 0 1 220 0V270ZM${x} 60V270M${x - 110} 180h220`, 11, '#FFF3DC');

const moon = halo(610, 130, 60, '#FFF3C4', 0.6) + fill('M614 102a28 28 0 1 0 22 42a24 24 0 0 1-22-42Z', '#FFF3C4');
/**
 * The shade comes last and covers the upper half of the bulb, so the light looks out from under
 * it.
 */
const lamp = (x: number) =>
  halo(x, 230, 120, '#FFF3C4', 0.8) +
  stroke(`M${x} 0V190`, 4, sea) +
  dot(x, 226, 17, '#FFFBE2') +
  fill(`M${x - 44} 224q4-38 44-40q40 2 44 40Z`, '#E8705E');
/**
 * The x and y lists belong together, piece by piece; the heights follow the sag of the two lines.
 * Colours go by threes, so both lines carry the same set.
 */
const washing =
  stroke('M74 270Q240 310 420 274M700 274Q900 312 1092 268', 3, sea) +
  [130, 200, 270, 750, 960, 1030]
    .map((x, i) =>
      put(shape(box(-24, 0, 48, 62, 4), ['#FFFFFF', '#FFD98A', '#FFD0D8'][i % 3], 3.5) + stroke('M-20 48h40', 5, i % 2 ? sea : salmon), {
        x,
        y: [280, 286, 286, 280, 286, 278][i],
        turn: i % 2 ? 2 : -3,
      }),
    )
    .join('');

/**
 * The windows are 360 apart and the lamps hang midway between them, at 380 and 740. The washing is
 * last, in front of everything.
 */
const wall = (
  <g>
    {fill(box(0, 0, 1120, 810, 0), wash(['#79C4C0', '#C4EBDD', '#A5DDD2']))}
    {fill(box(0, 640, 1120, 170, 0), '#4FB0B0')}
    {stroke(grid(0, 0, 1120, 800, 40), 2, clear('#FFFFFF', 0.4))}
    {fill(box(0, 628, 1120, 14, 0), salmon)}
    {[200, 560, 920].map(skylight)}
    {moon + lamp(380) + lamp(740) + washing}
  </g>
);

const frame = 'M330 760V520Q330 440 410 440H710Q790 440 790 520V760Z';
/**
 * In the picture's coordinates, because the bather who plays the sunrise lays the same hills over
 * his chin.
 */
export const hills = 'M330 650L420 574L470 606L540 560L620 612Q700 548 790 606V760H330Z';
const pine = (x: number, y: number, r: number) =>
  fill(puff(x, y, r, r * 0.36, 9), '#2F7D62') + fill(puff(x - 5, y - 6, r * 0.7, r * 0.2, 7), '#5FAE7C');
/**
 * Painted from back to front within the arch. The fourteen rays spread from 704, 550, close behind
 * the sunrise's face, and are long enough to be cut off by the frame. The grid of little stones
 * goes over the whole picture, and the border is drawn outside the cut so that it keeps its full
 * width.
 */
const mosaic =
  inside(
    frame,
    fill(frame, wash(['#FFD9A8', '#FFF0CC'])),
    put(around(14, fill('M0 0L-22-300H22Z', '#FFB98A', 0.5)), { x: 704, y: 550 }),
    fill(hills, '#7FA6D2'),
    fill('M420 574l22 14l-20 8l-20-6ZM540 560l28 18l-26 8l-28-8Z', '#FFFFFF'),
    fill('M330 690Q560 640 790 690V760H330Z', '#9CCB96'),
    stroke('M336 720Q372 600 346 520M352 540Q400 520 420 480', 13, '#8A5A44'),
    pine(360, 510, 54) + pine(440, 474, 56),
    put(kit.crane, { x: 436, y: 560 }) + put(kit.crane, { x: 640, y: 626, scale: 0.72, flip: true }),
    stroke(grid(330, 440, 460, 320, 16), 1.2, clear('#FFFFFF', 0.45)),
  ) + stroke(frame, 12, '#E8B04E');

/**
 * The gap from 430 to 690 is meant to be there: the bather with the copper belly lies in it,
 * between the collars at 426 and 694.
 */
const pipes =
  limb('M-10 392H430M690 392H1080Q1104 392 1104 368V-10M60 392V-10', copper, 26) +
  [150, 426, 694, 1000].map((x) => shape(box(x - 7, 372, 14, 40, 4), '#B9623E', 4)).join('') +
  [260, 790].map((x) => put(kit.valve, { x, y: 378 })).join('');

/**
 * The long hand points straight up and the short one almost 30 degrees to its left: eleven
 * o'clock.
 */
const clock = put(
  shape(discs([[0, 0, 44]]), sea, 5) +
    shape(discs([[0, 0, 35]]), '#FFF6E6', 3) +
    around(12, stroke('M0-31v4', 2.5)) +
    stroke('M-9-17L0 0V-26', 5),
  { x: 1040, y: 478 },
);

const lockers =
  solid(box(14, 446, 290, 366, 8), '#B9764A') +
  times(9, (i) => {
    // Three by three, with 6 between the doors. Locker 5 comes to 208, 572, where one of the
    // bathers draws his own open locker over it.
    const [x, y] = [24 + (i % 3) * 92, 456 + Math.floor(i / 3) * 116];
    const vents = stroke(`M${x + 22} ${y + 20}h42M${x + 22} ${y + 32}h42`, 4, '#8A5238');
    return (
      shape(box(x, y, 86, 110, 6), cedar, 4) +
      vents +
      dot(x + 70, y + 62, 5) +
      shape(box(x + 64, y + 68, 12, 20, 4), i % 2 ? colours.red : sea, 2.5)
    );
  });

/**
 * The opening, 128 by 250, is exactly the size of the door, whose middle therefore belongs at 890,
 * 685.
 */
const sauna =
  solid(box(812, 546, 156, 266, 8), '#B9764A') +
  shape(box(826, 560, 128, 250, 4), '#C4523A', 4) +
  halo(890, 690, 70, '#FFC24A', 0.9, 120) +
  stroke(
    times(7, (i) => `M830 ${590 + i * 30}h120`),
    2.5,
    clear('#7A2A2A', 0.5),
  ) +
  shape(box(828, 752, 124, 16, 3), cedar, 4);

const basinOfPool = 'M350 812H770Q810 812 826 850L872 1000Q884 1050 830 1050H290Q236 1050 248 1000L294 850Q310 812 350 812Z';
const side = 'M238 1010V1070Q240 1116 290 1116H830Q880 1116 882 1070V1010Z';
/**
 * The side comes first and the basin over its upper part. The ripples look random but are worked
 * out from i, so they stay put: number 4 lands at 298, 894. The rim is drawn after the cut, over
 * the water's edge.
 */
const pool =
  shadow(340, 560, 1108, 0.16) +
  solid(side, sea, stroke(grid(240, 1010, 660, 110, 27), 2, clear('#FFFFFF', 0.4))) +
  fill(basinOfPool, wash(['#35AFC0', water, '#7FE0DA'])) +
  inside(
    basinOfPool,
    fill(box(240, 810, 640, 40, 0), sea, 0.5),
    times(16, (i) => kit.ripple(290 + ((i * 137) % 540), 866 + ((i * 47) % 160), 16)),
  ) +
  limb(basinOfPool, '#FFF3DC', 22) +
  put(kit.lion, { x: 392, y: 776 }) +
  put(kit.duck, { x: 792, y: 880, scale: 0.6, flip: true }) +
  put(kit.duck, { x: 322, y: 896, scale: 0.8 }) +
  kit.foam(690, 1010, 36, 14, 8);

const hoop = (y: number) => stroke(`M-100 ${y}Q0 ${y + 26} 100 ${y}`, 9, '#6B6488');
const staves = stroke('M-60 0l6 160M-22 0l2 160M22 0l-2 160M60 0l-6 160', 3, '#A8663C');
/**
 * Just the front, with an upper edge that dips in the middle. It is 184 wide, like the water
 * painted for it in the bathhouse, and the hoops sag as the edge does and run past both sides.
 */
export const tub = solid('M-92 0Q0 26 92 0L80 124Q0 150-80 124Z', cedar, staves + hoop(30) + hoop(96));

/**
 * Three rolls on the shelf and one on top at 86, 1178. The place beside it is left free for the
 * bather at 158, 1178, who passes for the fifth.
 */
const towels =
  shadow(110, 122, 1312) +
  limb('M34 1284v26M210 1284v26', '#B9764A', 15) +
  shape(box(12, 1270, 220, 18, 6), cedar, 5) +
  [56, 122, 188].map((x, i) => kit.roll(x, 1236, i % 2 ? '#FFFFFF' : '#FFD0D8')).join('') +
  kit.roll(86, 1178, '#FFFFFF');

const wetFloor =
  shadow(50) +
  shape('M20-120L56-8H30Z', '#E0A82E', 5) +
  solid('M-26-124H26L42 0H24L20-14H-20L-24 0H-42Z', colours.yellow, '', 5) +
  dot(-8, -92, 7) +
  stroke('M-4-80L4-58L22-62M4-58L-6-42M-18-72L-3-76L14-86M-22-30q8-6 16 0t16 0t12 0', 4);

const stool = shadow(46) + both(limb('M26-36L32-4', '#B9764A', 13)) + shape(box(-46, -50, 92, 18, 8), cedar, 5);
const puddle = (x: number, y: number, r: number) =>
  fill(puff(x, y, r, r * 0.24, 7), '#9FE2E2', 0.75) + stroke(`M${x - r / 2} ${y}h${r / 2}`, 3, '#FFFFFF');

/**
 * A real one to go with the false one: it shares the colour, prickles, flower and pot of the
 * bather who stands next to it.
 */
const smallCactus =
  limb('M0 70V4M0 44Q-28 46-26 18', kit.cactusGreen, 24) + kit.prickles(0, 26) + kit.prickles(2, 54) + kit.bloom(0, -10) + kit.pot(70);

/**
 * From back to front, so whatever comes later covers what is before it. The floor of 28 by 21
 * squares fills 1120 by 840 from y 800, and the strip at 790 hides where it meets the wall. No
 * bathers, tub front, door or lid are in here, since those change during play.
 */
export const bathhouse = (
  <g>
    {wall}
    {checks(0, 800, 28, 21)}
    {fill(box(0, 800, 1120, 90, 0), wash([clear('#2A5A78', 0.3), clear('#2A5A78', 0)]))}
    {slab(0, 790, 1120, 18, sea, { round: 0 })}
    {mosaic + pipes + clock + lockers + sauna}
    {kit.steam(846, 506, 36) + kit.steam(968, 440, 30) + kit.steam(360, 318, 50) + kit.steam(860, 300, 44)}
    {put(kit.robe('#FFD98A'), { x: 1090, y: 604 })}
    {pool}
    {shadow(96, 126, 1084) + shape('M34 950a92 22 0 0 1 184 0v10H34Z', '#7FE0DA')}
    {put(smallCactus, { x: 1078, y: 880, scale: 0.8 })}
    {put(kit.mop('#FFF3DC'), { x: 1076, y: 1130, turn: 9 })}
    {towels}
    {puddle(640, 1440, 90) + puddle(300, 1540, 70) + puddle(960, 1560, 80)}
    {times(9, (i) =>
      put(fill('M-7 0Q-13-24-4-28Q9-30 10-18Q9-8 6 0Q0 6-7 0Z', '#8FD6DA'), { x: 400 + i * 36, y: 1340 + (i % 2) * 20, turn: 90 }),
    )}
    {shadow(64, 160, 1440) + times(3, (i) => put(kit.basin(i % 2 ? colours.blue : colours.red), { x: 160, y: 1436 - i * 20 }))}
    {put(wetFloor, { x: 730, y: 1470, turn: 2 })}
    {thing('soap', { x: 610, y: 1426, size: 56 })}
    {put(stool, { x: 900, y: 1450 }) +
      thing('lotion', { x: 884, y: 1374, size: 54 }) +
      thing('sponge', { x: 926, y: 1384, size: 38, turn: 40 })}
    {kit.slippers(1030, 1430, colours.blue, 20) + kit.slippers(470, 1530, colours.red, -30) + kit.slippers(90, 1540, colours.green, 10)}
    {kit.slippers(316, 1150, colours.violet, 70) + kit.slippers(890, 852, colours.red, -8)}
    {put(kit.duck, { x: 820, y: 1560, flip: true })}
  </g>
);

/**
 * Drawn around its middle to fit the sauna's opening. Both pupils sit 3 to the left of their eyes,
 * so the face on it looks aside.
 */
export const door =
  solid(box(-64, -125, 128, 250, 4), cedar, stroke('M-32-125v250M0-125v250M32-125v250', 3, '#A8663C'), 5) +
  shape(discs([[0, -58, 36]]), '#FFD9B0', 5) +
  fill('M-26-66h52v18h-52Z', '#C4523A') +
  both(shape(discs([[10, -57, 8]]), '#FFFFFF', 2.5)) +
  dot(-13, -56, 3.4) +
  dot(7, -56, 3.4) +
  shape(discs([[-44, 20, 10]]), colours.yellow, 4) +
  stroke('M-8 62q-10-10 0-20t0-20M10 62q-10-10 0-20t0-20M28 62q-10-10 0-20t0-20', 5, '#C4523A');

/**
 * Its 0, 0 is the middle of the upper face. At 192 wide it stands out by 4 on either side of the
 * tub.
 */
export const lid =
  shape('M-96 0v10a96 22 0 0 0 192 0V0Z', '#B9764A', 5) +
  solid('M-96 0a96 24 0 1 1 0 1Z', '#E8B074', stroke('M-50-24l-10 50M0-26v52M50-24l10 50', 3, '#A8663C'), 4) +
  limb('M-24 0Q-26-34 0-34T24 0', '#FFF3DC', 11);
