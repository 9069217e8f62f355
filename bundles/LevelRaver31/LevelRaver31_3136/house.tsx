/** The ruin, and the toadstool that it grows into. Walls and floors count from the stage's corner. */
import { both, box, dot, fill, inside, limb, put, shape, solid, stroke, thing, wash } from 'art';
import { dice, halo, oval, slab, times } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * Each number is the count of bricks in a row, from the ground up. Bricks of 58 by 29 on steps of
 * 62 and 32 leave narrow joints, and odd rows shift 14 to the left: the first brick of row 1 lies
 * at x 26, y 824. The second stump is the same one mirrored about the stage's width of 750.
 */
export const ruin = painted('day', 'outdoors', () => {
  const courses = [4, 3, 3, 2, 1, 1];
  const stump = courses
    .map((count, row) =>
      times(count, (i) => slab(40 + i * 62 - (row % 2) * 14, 856 - row * 32, 58, 29, ['#A86A50', '#94604C'][(i + row) % 2], { round: 3 })),
    )
    .join('');
  return stump + put(stump, { x: 750, flip: true });
});

// ---------------------------------------------------------------- the roof: its rim's middle is 0, 0

export const tatters = (
  <>
    {both(limb('M300 470L316 200L306 0', '#7A5A40', 16))}
    {both(limb('M0 -190Q270 -180 350 0M0 -190Q130 -150 160 6', '#B9A684', 12))}
    {solid(
      'M0 -190Q-270 -180 -350 0L-312 -22L-296 26L-262 -30L-232 -8L-214 -76L-170 -60L-150 -118L-100 -104L-70 -150Z',
      '#C8584C',
      dot(-250, -92, 22, '#E8D8B8') + dot(-140, -156, 16, '#E8D8B8'),
    )}
    {solid(
      'M0 -190Q170 -184 262 -112L236 -96L246 -40L204 -70L176 20L150 -52L116 -34L104 -110L54 -100Z',
      '#C8584C',
      shape(box(132, -140, 50, 44, 3), '#E8C860', 4),
    )}
    {limb('M-346 0H-40L-8 22M40 -8L346 2', '#B9A684', 12)}
    {thing('socks', { size: 64, x: 270, y: 34 })}
  </>
);
/**
 * The underside comes first, and the cap then covers its upper half. The gills fan out from the
 * middle: the first runs from x -210 to -364, the eighth straight down at 0, the last from 210 to
 * 364.
 */
export const toadstool = (
  <>
    {solid(
      oval(0, 0, 350, 34),
      '#F0D4B0',
      stroke(
        times(15, (i) => `M${(i - 7) * 30} -10L${(i - 7) * 52} 40`),
        4,
        '#C89C78',
      ),
    )}
    {solid(
      'M-362 -14C-340 -170 -170 -216 0 -216S340 -170 362 -14Q364 10 330 8Q0 -22 -330 8Q-364 10 -362 -14Z',
      '#F2484F',
      fill(
        oval(-250, -70, 46, 34) +
          oval(-110, -140, 54, 32) +
          oval(10, -62, 50, 30) +
          oval(140, -150, 44, 28) +
          oval(262, -64, 48, 36) +
          oval(-120, -44, 22, 14) +
          oval(136, -56, 20, 14),
        '#FFF6E4',
      ),
      14,
    )}
  </>
);

// ---------------------------------------------------------------- walls, with a round hole for the window

const stalk = 'M84 410H666Q722 660 706 890H44Q28 660 84 410Z';
/**
 * The inner path is a rectangle with a circle of radius 84 around 196, 550. The circle runs the
 * other way round from the rectangle, which makes it a hole under SVG's usual nonzero rule; turn
 * its arcs and the hole closes. The centre must agree with roundWindow in the scene. The outline
 * is added outside the clip, so it keeps its full width.
 */
const wall = (...art: string[]) =>
  inside(stalk, inside('M0 400H750V900H0ZM196 466a84 84 0 0 0 0 168a84 84 0 0 0 0 -168Z', ...art)) + stroke(stalk, 5, '#6A4238');

export const cardboardWall = painted('day', 'indoors', () => {
  const roll = dice(2);
  return wall(
    fill(stalk, '#6A4E3C'),
    times(12, (i) => {
      // Four sheets to a row: i = 6 is column 2 of row 1, at x 378, y 568. The steps of 174 and
      // 164 are 4 more than a sheet's size, so the dark backing shows between them.
      const [x, y] = [30 + (i % 4) * 174, 404 + Math.floor(i / 4) * 164];
      return (
        <g transform={`rotate(${roll(-4, 4).toFixed(1)} ${x + 84} ${y + 80})`}>
          {slab(x, y, 170, 160, ['#B8976A', '#A08868', '#C4A678'][i % 3], { round: 2 })}
          {fill(box(x + 130, y + 60, 76, 22, 1), '#E8DCA8', 0.7)}
        </g>
      );
    }),
    stroke('M520 440l-20 50l26 26l-18 50M330 430l16 40l-14 30', 5, '#5A3C30'),
  );
});
const flags = ['#F2545B', '#FFD34E', '#4C9BE8', '#8C6BE0'];
/**
 * The flags follow the sag of the string by a parabola: the middle one, i = 3, hangs at y 476, and
 * the two end ones 27 higher at 449. The string is painted before them, so their upper edges cover
 * it.
 */
export const cottageWall = painted('day', 'indoors', () =>
  wall(
    fill(stalk, wash(['#E8C8A0', ['#FFF6E0', 0.2], '#FFEBC8'])),
    halo(400, 640, 320, '#FFFFFF', 0.6),
    times(14, (i) => slab(30 + i * 50, 770, 47, 130, '#8FD0B8', { round: 22 })),
    stroke('M300 436Q480 520 676 440', 3, '#8A6448'),
    times(7, (i) => fill(`M${322 + i * 48} ${476 - (i - 3) ** 2 * 3}h38l-19 42Z`, flags[i % 4])),
  ),
);

/** Around 0, 0. */
export const windowFrame = stroke(oval(0, 0, 88, 88), 26) + stroke(oval(0, 0, 88, 88), 15, '#C9854C');
/**
 * One half disc of radius 82, mirrored into a full one that nearly fills the wall's hole of 84;
 * the window frame covers the narrow gap.
 */
export const shutters = both(
  solid('M0 -82A82 82 0 0 1 0 82Z', '#6CB8E8', stroke('M30 -80V80M58 -70V70', 4, '#4488BC')) + dot(14, 8, 11) + dot(14, 8, 6, '#FFD34E'),
);
/**
 * Starts at x 96, outside the hole, so the view through the window stays clear.
 */
export const openShutters = both(solid('M96 -66Q134 -50 134 0T96 66Z', '#6CB8E8', '', 4));
/**
 * Each plank is 216 long, more than the frame's outer width of 202, so both ends rest on the
 * frame. The second lies across the first.
 */
export const boards = [-24, 20]
  .map((turn) => put(solid(box(-108, -15, 216, 30, 3), '#A08058', dot(-92, 0, 4) + dot(92, 0, 4), 5), { turn }))
  .join('');

// ---------------------------------------------------------------- floors

const floor = 'M44 884H706Q800 1040 790 1300Q375 1400 -40 1300Q-50 1040 44 884Z';
/**
 * Three boards to a row and nine rows, with i = 3, 10, 17 and 24 left out, so that the dark ground
 * shows through four gaps. Boards stick out past the floor's edge and are cut off by the clip.
 */
export const duckboards = painted('day', 'indoors', () => {
  const roll = dice(4);
  return inside(
    floor,
    fill(floor, '#54443C'),
    times(27, (i) =>
      i % 7 === 3
        ? ''
        : put(slab(-140, -22, 276, 44, ['#8C7860', '#7C6C5C'][i % 2], { round: 2 }), {
            x: 90 + (i % 3) * 286 + roll(-30, 30),
            y: 908 + Math.floor(i / 3) * 54,
            turn: roll(-3, 3),
          }),
    ),
  );
});
const braids = ['#F28C7C', '#FFF0C8', '#7CC8D8', '#FFD870', '#F28C7C', '#FFF0C8'];
/**
 * The rug is built from the largest oval inwards, as each later one covers the middle of the one
 * before: radii go from 330 by 140 down to 90 by 35. Reversed, the big oval would hide the rest.
 * The first of the braids is thus the outer ring.
 */
export const parquet = painted('day', 'indoors', () => (
  <>
    {inside(
      floor,
      fill(floor, wash(['#E8B070', '#F4C888'])),
      stroke(
        times(9, (i) => `M-50 ${920 + i * 52}H800`),
        3,
        '#C88C54',
      ),
      braids.map((colour, i) => fill(oval(375, 1080, 330 - i * 48, 140 - i * 21), colour)).join(''),
    )}
    {stroke(floor, 10, '#A8703C')}
  </>
));

/** Around 0, 0. */
export const pit =
  shape('M-150 6L-120 -24L-60 -30L-10 -40L60 -30L110 -26L128 6L96 36L20 46L-50 40L-116 34Z', '#3C2C30', 5) +
  fill(oval(-6, 12, 108, 24), '#6CA8C0');
