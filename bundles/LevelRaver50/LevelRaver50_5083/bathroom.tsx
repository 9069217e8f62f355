/** A bathroom like a little palace, and what stands in it, each piece painted in its place. */
import { around, both, box, clear, dot, fill, inside, limb, puff, put, shadow, shape, solid, star, stroke, wash } from 'art';
import { discs, halo, times } from 'art/places/brush';

export const cobalt = '#2450B8';
export const orange = '#F4722B';
export const brass = '#F0B94A';
const china = '#FBFBFF';
const water = '#7FD8F5';
const ivory = '#FFF4E0';
const cedar = '#B5623A';
/**
 * A band from x -180 to 930, which is 180 beyond either side of a width of 750. The wall reaches
 * down to 805 and the floor starts at 800, so no gap shows between them.
 */
const across = (y: number, tall: number, paint: string) => <rect x={-180} y={y} width={1110} height={tall} fill={paint} />;

/**
 * `draw` paints around 0, 0 and `put` moves the result to its place in the grid. The number of
 * columns is rounded up so that the pattern spans the band: a side of 58 gives 20 columns, the
 * last at x 915.
 */
const stars = (top: number, rows: number, side: number, draw: (row: number, i: number) => string) =>
  times(rows, (row) => times(Math.ceil(1140 / side), (i) => put(draw(row, i), { x: i * side - 187, y: top + row * side })));

/** An arch like a keyhole, which stands on `foot`. */
const arch = (x: number, middle: number, r: number, foot: number) =>
  `M${x - r * 0.84} ${foot}V${middle + r * 0.54}A${r} ${r} 0 1 1 ${x + r * 0.84} ${middle + r * 0.54}V${foot}Z`;
/**
 * The circle is wider than the legs of the arch, which makes the keyhole: with r = 176 the legs
 * stand at about 250 and 546, while the circle reaches from 222 to 574 and up to 224. As 0.84² +
 * 0.54² is nearly 1, its centre lies almost exactly at `middle`.
 */
const alcove = arch(398, 400, 176, 700);
/**
 * Its foot at 770 ends behind the top slab of `plinth`, which covers 754 to 774.
 */
const niche = arch(672, 470, 66, 770);

/**
 * Cloud, sea and sun may overshoot, because `inside` cuts them to the circle. The frame comes last
 * and hides the cut edge, and its bars run from 336 to 460, which is 398 ± 62.
 */
const porthole =
  fill(discs([[398, 330, 62]]), wash(['#6FC4F5', '#D8F4FF'])) +
  inside(
    discs([[398, 330, 62]]),
    fill(puff(428, 310, 20, 8, 7), '#FFFFFF'),
    fill('M330 356Q400 346 466 356V400H330Z', '#2C97D8'),
    dot(370, 306, 13, '#FFF3B0'),
  ) +
  stroke(`${discs([[398, 330, 62]])}M336 330H460M398 268V392`, 7, ivory);
/**
 * Nine drops in three columns and three rows; those with an odd index hang 7 lower, which breaks
 * up the grid.
 */
const shower =
  stroke('M286 660V430q0-40 36-40', 9, '#C98F32') +
  fill('M304 410a26 22 0 0 1 52 0Z', '#C98F32') +
  times(9, (i) => stroke(`M${312 + (i % 3) * 17} ${422 + Math.floor(i / 3) * 24 + (i % 2) * 7}v9`, 3, '#5BBFE8'));

/** A pot on a chain, and what trails from it. */
const ivy = (x: number, y: number, long: number) =>
  stroke(`M${x}-145V${y - 50}l-30 50m30-50l30 50`, 3, brass) +
  fill(`M${x - 34} ${y}a34 34 0 0 0 68 0Z`, orange) +
  times(5, (strand) =>
    times(long - ((strand * 2) % 3) * 2, (i) =>
      put(fill('M0 0Q14 4 0 22Q-14 4 0 0Z', (i + strand) % 2 ? '#4FC47A' : '#2F9E62'), {
        x: x + (strand - 2) * (14 + Math.min(i, 3) * 2),
        y: y - 12 + i * 14,
        turn: i % 2 ? 40 : -40,
      }),
    ),
  );

/**
 * Rows of diamonds that grow towards the viewer. `tall` is exactly the step to the next `y`, so
 * the rows join: row 1 starts at 854 and is 62 tall, and row 2 starts at 916. Whoever changes one
 * formula has to change the other. The last row ends at 1574 and is cut off at 1480 in `bathroom`.
 */
const floor = times(9, (row) => {
  const [y, tall] = [800 + row * 50 + row * row * 4, 54 + row * 8];
  const wide = 84 + row * 9;
  return times(13, (i) => `M${375 + (i - 6) * wide} ${y}l${wide / 2} ${tall / 2}l${-wide / 2} ${tall / 2}l${-wide / 2} ${-tall / 2}Z`);
});

/**
 * Painted from back to front, so the order matters. The alcove and the niche are stroked before
 * they are filled, and the filling hides the inner half of the stroke: of the ivory 44 only 22
 * remain, outside the arch. The orange strip at 554 lies over the joint between the blue wall and
 * the ivory band at 560.
 */
export const bathroom = (
  <g>
    {across(-145, 950, wash(['#16307E', cobalt, '#3B78DC']))}
    {stars(
      -130,
      12,
      58,
      (row, i) => fill(star(8, 21, 0.72), '#8FC0FF', 0.2) + dot(29, 29, 4, clear((row + i) % 2 ? brass : '#FFFFFF', 0.5)),
    )}
    {across(560, 244, ivory)}
    {stars(596, 5, 44, (row, i) => fill(star(8, 18, 0.7), (row + i) % 2 ? '#35A9B8' : cobalt) + dot(0, 0, 5, ivory))}
    {across(554, 16, orange)}
    {stroke(alcove, 44, ivory)}
    <path d={alcove} fill="none" stroke={orange} stroke-width={32} stroke-dasharray="27 27" />
    {fill(alcove, wash(['#F79A55', '#FFD9A0', '#FFF0D8']))}
    {inside(
      alcove,
      stars(240, 9, 52, () => stroke(star(8, 22, 0.74), 2, clear('#FFFFFF', 0.45))),
    )}
    {porthole + shower}
    {ivy(196, 170, 8) + ivy(668, 286, 7)}
    {stroke(niche, 16, ivory)}
    {fill(niche, wash(['#12505F', '#2C97A3']))}
    {across(800, 680, wash(['#F6E6D0', '#FFF7EA', '#E9D2C0']))}
    {inside(box(-180, 800, 1110, 680, 0), fill(floor, '#F08A4B', 0.5))}
    {across(796, 10, clear('#2C1A5C', 0.25))}
    {halo(400, 820, 260, '#2C1A5C', 0.3, 36)}
  </g>
);

// ---------------------------------------------------------------- the bath

export const foam = (x: number, y: number, rx: number, ry: number, bumps: number) =>
  solid(puff(x, y, rx, ry, bumps), '#FFFFFF', '', 5).replace(/stroke-width="6"/, 'stroke-width="4"');
/**
 * Kept apart from `bath`, which has foam of its own over the rim, so that something can be placed
 * between the two. The bubbles are spread by remainders, which keeps them the same on each run:
 * their heights go 500, 552, 526 and then repeat.
 */
export const foamBehind =
  foam(400, 640, 166, 36, 19) + times(6, (i) => stroke(discs([[262 + i * 56, 500 + ((i * 5) % 3) * 26, 7 + (i % 3) * 3]]), 2.5, '#FFFFFF'));

export const kiss = (
  <g>
    {fill('M-24 0Q-14-17-6-15L0-10L6-15Q14-17 24 0Q0-6-24 0ZM-24 2Q0 0 24 2Q14 19 0 19T-24 2Z', '#E8304F')}
    {stroke('M-11 7v5M-4 7v8M4 7v8M11 7v5M-9-10v3M9-10v3', 1.5, '#FFC2C8')}
  </g>
);
/** Every tile has its blossom, but one. */
const blossom =
  fill('M-24 0Q-10-4-10-12Q-4-11 0-20Q4-11 10-12Q10-4 24 0Q10 4 10 12Q4 11 0 20Q-4 11-10 12Q-10 4-24 0Z', '#EE5236') +
  dot(0, 0, 3.5, ivory);
/**
 * Tiles of 62 by 56 around their centres: the first centre at 245 puts the left edge at 214, where
 * the tub begins, and six of them fill its width of 372 exactly. The kiss replaces the blossom on
 * the third tile of the upper row.
 */
const tiles = times(2, (row) =>
  times(6, (i) =>
    put(stroke('M-31-28h62v56h-62Z', 3, cobalt) + (row === 0 && i === 2 ? put(kiss, { turn: -14 }) : blossom), {
      x: 245 + i * 62,
      y: 724 + row * 56,
    }),
  ),
);
/**
 * The rim follows the tub and covers its upper edge, and the foam follows the rim so that it
 * spills over it.
 */
export const bath = (
  <g>
    {solid(box(214, 690, 372, 122, 8), ivory, tiles)}
    {solid(box(204, 668, 392, 28, 12), china, '', 5)}
    {foam(318, 668, 46, 12, 9) + foam(420, 666, 40, 13, 8)}
  </g>
);

const duckBody = solid('M-30-22Q-18-14-6-18Q30-26 30 0Q28 16 2 16Q-30 16-30-22Z', '#FFD83D', stroke('M-14-6q8 14 22 2', 3, '#D99A1E'), 4);
const duckHead = shape('M24-36q18-2 18 4q-4 8-18 6Z', orange, 4) + shape(discs([[12, -34, 17]]), '#FFD83D', 5) + dot(17, -38, 3.4);
/**
 * Pictures are joined like strings, and what is added later lies on top: the head over the body,
 * and in `grandDuck` the pearls over both.
 */
export const duck = duckBody + duckHead;
/** One of them is going out tonight. */
export const grandDuck =
  duck +
  stroke('M15-41l-4-6M18-42v-7M20-41l5-5', 1.8) +
  [
    [-5, -20],
    [0, -13],
    [8, -9],
    [16, -8],
    [24, -11],
    [29, -18],
  ]
    .map(([x, y]) => shape(discs([[x, y, 4.8]]), '#FFFFFF', 1.8))
    .join('');

// ---------------------------------------------------------------- the washstand

const mirror = arch(96, 340, 62, 450);
/**
 * The dark inside is part of the washstand, so the cupboard looks open unless `slidingDoor` is
 * laid over it. With its centre at 104, 732 the door spans 22 to 186, the full width of this box,
 * and its rollers come down to 818, the height of the brass rail.
 */
const cupboard = box(22, 650, 164, 164, 4);
export const washstand = (
  <g>
    {stroke(mirror, 20)}
    {stroke(mirror, 11, brass)}
    {shape(mirror, wash(['#E4F7FF', '#9CCBEF'], 'slant'), 3)}
    {stroke('M66 340l44-44M72 368l62-62', 6, '#FFFFFF')}
    {shape(box(26, 528, 150, 12, 5), brass, 4)}
    {shape(box(126, 490, 30, 38, 9), '#6FD9C0', 4) + shape(box(135, 476, 12, 14, 3), brass, 3)}
    {limb('M92 600V574q0-14 14-14t14 12', brass, 13)}
    {solid('M40 596H168Q164 634 128 634H80Q44 634 40 596Z', china, stroke('M44 612q10 8 20 0t20 0t20 0t20 0t20 0t20 0', 4, cobalt), 5)}
    {shadow(104, 104, 830)}
    {solid(box(12, 638, 184, 190, 6), cedar)}
    {shape(box(6, 628, 196, 16, 6), china, 5)}
    {shape(cupboard, '#3A2140', 4)}
    {limb('M18 818H190', brass, 9)}
  </g>
);
/**
 * Holes at x -22, 16 and 54 and at y -44, -2 and 40. The eyes in `slidingDoor` sit in the first
 * two of the middle row, so they have to move along with this grid.
 */
const lattice = times(3, (row) => times(3, (i) => put(fill(star(8, 15, 0.66), '#3A2140'), { x: i * 38 - 22, y: row * 42 - 44 })));
/** Around 0, 0. It runs on rollers, and somebody looks through it. */
export const slidingDoor = (
  <g>
    {solid(box(-82, -82, 164, 162, 4), '#D9854F', lattice)}
    {[-22, 16].map((x) => dot(x, -2, 8, '#FFFFFF') + dot(x + 3, -1, 4))}
    {shape(box(-68, -28, 14, 56, 7), brass, 4)}
    {[-56, 56].map((x) => shape(discs([[x, 79, 7]]), brass, 3.5))}
    {stroke('M-16 64H26l-9-7m9 7l-9 7', 4, '#FFE0B0')}
  </g>
);
/**
 * The door once it has slid away, seen as a strip 34 wide. It has the same top and height as the
 * closed one, but is painted in its final place and not around 0, 0.
 */
export const doorAside = solid(box(172, 650, 34, 162, 4), '#D9854F') + shape(box(180, 704, 12, 56, 6), brass, 4);

/** Around 0, 0: not a flower among them. */
export const vase =
  ['#FF6F9F', '#B98CF5', '#FFD83D', '#6FD9C0', '#FF8A4B']
    .map((colour, i) =>
      put(limb('M0 0V-74', colour, 10) + shape(box(3, -78, 12, 24, 3), '#FFFFFF', 2.5) + stroke('M6-70h8M6-62h8', 1.6, cobalt), {
        y: 26,
        turn: i * 19 - 42,
      }),
    )
    .join('') +
  both(shape('M8 10Q24-14 42-2Q30 16 8 10Z', '#4FB860', 3)) +
  solid('M-14 6H14Q10 16 22 28Q28 50 12 52H-12Q-28 50-22 28Q-10 16-14 6Z', china, put(fill(star(8, 11, 0.66), cobalt), { y: 34 }), 4);

export const plinth = solid(box(620, 768, 104, 44, 4), '#E4E4F2') + shape(box(610, 754, 124, 20, 5), '#F2F2FA', 5);

// ---------------------------------------------------------------- the toilet

export const toilet = (
  <g>
    {shadow(80, 106, 1160)}
    {solid(box(44, 922, 124, 110, 14), china, stroke('M44 960q10 8 20 0t20 0t20 0t20 0t20 0t20 0', 4, cobalt))}
    {solid(box(36, 908, 140, 22, 8), china, '', 4)}
    {limb('M168 944h20', brass, 12)}
    {solid('M72 1110H140L150 1160H62Z', china)}
    {solid('M30 1048H182Q182 1124 106 1124T30 1048Z', china, put(fill(star(8, 15, 0.68), cobalt), { x: 106, y: 1100 }))}
  </g>
);
/**
 * Two half arcs around x = 106, the middle of the bowl, starting from the left end; `y` is the
 * height of the centre. `oval(78, 25, 1054)` therefore spans 28 to 184, just over the bowl's 30 to
 * 182.
 */
const oval = (rx: number, ry: number, y: number) => `M${106 - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
/** It holds down more than it can. */
export const lidShut =
  shape(oval(78, 25, 1054), water, 4) +
  shape('M150 1066q14 12 8 34q-12 10-14-4q4-14-8-26Z', '#C75CD0', 3.5) +
  shape('M50 1068q-8 16 0 20q9-2 6-18Z', water, 3) +
  solid(oval(80, 27, 1040), orange, stroke('M92 1046l14-12l14 12', 6, '#FFD9B0'), 5);
/**
 * Drawn in the same coordinates as `lidShut` and `toilet`, so the two lids can be exchanged
 * without being moved. The raised lid comes first because the seat and the water lie in front of
 * it.
 */
export const lidOpen = solid(oval(64, 58, 974), orange) + shape(oval(80, 26, 1048), china) + shape(oval(56, 14, 1048), water, 4);

/** It stands on 0, 0. */
export const jet =
  shape(
    'M-20 0Q-12-50-30-80Q-62-76-66-60Q-80-104-36-108Q-24-126 0-116Q24-126 36-108Q80-104 66-60Q62-76 30-80Q12-50 20 0Q0 8-20 0Z',
    water,
    4,
  ) + stroke('M-5-10Q-2-60-20-94M8-30Q8-70 26-96', 4, '#FFFFFF');
/**
 * Uses the coordinates of `jet`, beside its crown, so both need to be put at the same point.
 */
export const drops = both(shape('M76-50q10 14 2 18q-10-2-2-18ZM60-28q8 12 1 15q-8-2-1-15Z', water, 2.5));

/**
 * The brass line is inset by 14 at the sides and by 12 above and below, and the ring of dots is
 * set at 410, 1206, next to the mat's true centre of 411, 1205.
 */
export const mat =
  fill(box(236, 1150, 350, 110, 22), '#D63F5C') +
  stroke(box(250, 1162, 322, 86, 14), 4, brass) +
  put(around(8, dot(0, -18, 5, ivory)), { x: 410, y: 1206 });
