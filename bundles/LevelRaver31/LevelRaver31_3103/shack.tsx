/** The shack on an autumn morning, in tin and in marble, with its two windows and its door. */
import { animal, bold, both, box, clear, dot, fill, inside, limb, puff, puppet, put, shade, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { sky } from 'art/places/nature';
import { leaves } from 'art/places/plants';

/**
 * Also imported by `things.tsx`, so the throne, the tablecloth trim and the mole's rim change with
 * it.
 */
export const gold = '#FFC83D';
const wood = '#A9764C';
/**
 * Clips both walls, which therefore have the same outline: the roof peaks at y 130 over the
 * middle, and the sides end at 900, just below the upper edge of the floor.
 */
const gable = 'M-175 400L375 130L925 400V900H-175Z';
/**
 * Runs 15 wider on either side than the gable and 8 higher at the peak, so that the thick roof
 * stroke covers the cut edge of the wall. It stays open, as there is no beam along the bottom.
 */
const eaves = 'M-190 400L375 122L940 400';

/**
 * The two heaps of leaves stand off to the left and right, and leave the middle to the shack.
 */
export const autumn = painted(
  'morning',
  'outdoors',
  () =>
    sky({ horizon: 470, clouds: 3, seed: 4 }) + leaves(-10, 250, 420, 300, '#F5922F') + leaves(770, 240, 440, 320, '#E8583A', { seed: 3 }),
);

// ---------------------------------------------------------------- walls and floors

function tinSheet(x: number, y: number, colour: string, turn: number) {
  // The shadow goes first, shifted by 5 and 7, and turns with the sheet since it is in the same
  // group. Each light line lies 10 to the left of a dark one, which makes a ridge: the first pair
  // is at x + 8 and x + 18.
  return (
    <g transform={`rotate(${turn} ${x + 110} ${y + 150})`}>
      <rect x={x + 5} y={y + 7} width="232" height="300" fill="#40202A" fill-opacity="0.35" />
      <rect x={x} y={y} width="232" height="300" fill={wash([colour, [colour, 0.6], '#B0603A'])} />
      {stroke(
        times(8, (i) => `M${x + 18 + i * 28} ${y + 4}v292`),
        8,
        clear(shade(colour, 0.7), 0.24),
      )}
      {stroke(
        times(8, (i) => `M${x + 8 + i * 28} ${y + 4}v292`),
        4,
        '#FFF0D040',
      )}
      {times(4, (i) => dot(x + 32 + i * 56, y + 16, 4, '#5A3430'))}
    </g>
  );
}
/**
 * `tinWall` picks with `(i * 3) % 7`, which runs 0, 3, 6, 2, 5, 1, 4 and so uses each colour
 * before repeating and keeps equal sheets from touching side by side or one above the other. The 7
 * there is the length of this list; change them together.
 */
const tins = ['#C98A55', '#8FA39A', '#D2A469', '#B9744E', '#A0A08C', '#C58F62', '#7F9A98'];
/**
 * Painted over the wall, not cut through it: the pale blue is a flat colour and does not follow
 * the sky behind. Cracks come first so that the hole covers their inner ends.
 */
const gap = (x: number, y: number, size: number) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    {stroke('M-30 -20l-22 -16l-4 -18M28 18l16 20l-4 18M22 -24l18 -16', 4, '#5A3430')}
    <path d="M-34 -22L-8 -16L4 -32L26 -24L22 -4L36 20L10 16L-4 34L-14 14L-36 10L-24 -4Z" fill="#A5CDF2" stroke="#5A3430" stroke-width="6" />
    {fill('M-34 -22L-8 -16L-24 -4ZM36 20L10 16L22 -4Z', '#E4D8C8')}
  </g>
);
/**
 * Three rows of five sheets, from the bottom row at y 620 upwards in steps of 270. Sheets are 300
 * tall and 232 wide but set 270 and 224 apart, so they overlap by 30 and 8, and each higher row
 * laps over the one beneath.
 */
export const tinWall = painted('day', 'indoors', () => {
  // Made inside the callback, so each drawing starts with fresh dice. One roll is taken per sheet,
  // in order; an extra roll in the loop would tilt the following sheets differently.
  const roll = dice(3);
  return (
    <>
      {inside(
        gable,
        band(100, 800, '#5A3430'),
        times(15, (i) => tinSheet(-190 + (i % 5) * 224, 620 - Math.floor(i / 5) * 270, tins[(i * 3) % 7], roll(-2.5, 2.5))),
        halo(375, 680, 380, '#FFE2A0', 0.5),
        band(760, 140, wash(['#40202A00', '#40202A70'])),
      )}
      {gap(512, 566, 1.1)}
      {gap(150, 326, 0.9)}
      {gap(556, 290, 0.7)}
      {stroke(eaves, 40, '#5E3B30')}
      {put(stroke(eaves, 14, '#94634A'), { y: -12 })}
    </>
  );
});

/**
 * A half circle of radius 55 with three ribs. The slanting ribs go 36 across and 41 up, a length
 * of about 54.6, so they end at the rim like the upright one.
 */
const fan = (x: number, y: number) => `M${x - 55} ${y}a55 55 0 0 1 110 0M${x} ${y}v-55M${x} ${y}l-36 -41M${x} ${y}l36 -41`;
/**
 * Nine rows of eleven fans, 110 apart, with odd rows shifted by half a fan to fall between those
 * above. The last row sits at y 776, just above the gold strip at 782.
 */
export const silkWall = painted('day', 'indoors', () => (
  <>
    {inside(
      gable,
      band(100, 800, wash(['#22338F', '#3F6FDC'])),
      stroke(
        times(99, (i) => fan(-175 + (i % 11) * 110 + (Math.floor(i / 11) % 2) * 55, 200 + Math.floor(i / 11) * 72)),
        3,
        '#FFE08A50',
      ),
      halo(375, 680, 400, '#D8ECFF', 0.6),
      band(790, 110, '#1C2870'),
      slab(-175, 782, 1100, 14, gold),
      slab(-175, 880, 1100, 20, gold),
    )}
    {stroke(eaves, 44, '#FFF3DC')}
    {put(stroke(eaves, 10, gold), { y: 20 })}
    {times(15, (i) => {
      // The lamps hang 46 below the line of the eaves. Moving 72 sideways lowers a lamp by 35.4,
      // the slope of the roof: the middle one is at 375, 168 and the first at -129, 415.8. Change
      // the roof and this has to follow.
      const [x, y] = [375 + (i - 7) * 72, 168 + Math.abs(i - 7) * 35.4];
      return halo(x, y, 34, '#FFE9A0', 0.8) + dot(x, y, 8, '#FFFBE6');
    })}
  </>
));

/** Across the floor, which runs towards a point high above the middle. */
const across = (column: number, y: number) => 375 + column * (y - 300) * 0.16;
/**
 * The far and near edges are level, and the sides follow `across`. Column 0 from y 900 to 1540 is
 * 96 wide at the back and 198.4 at the front. `from` must lie well below y 300, where the width
 * shrinks to nothing.
 */
const tile = (column: number, from: number, to: number) =>
  `M${across(column, from)} ${from}H${across(column + 1, from)}L${across(column + 1, to)} ${to}H${across(column, to)}Z`;

/**
 * The dark band comes first and shows wherever the boards leave a gap. The jagged hole, about x
 * 335 to 497 and y 1174 to 1276, has to stay under the mole, which the scene sets at 412, 1240.
 */
export const rottenFloor = painted('day', 'indoors', () => {
  const roll = dice(8);
  return (
    <>
      {band(898, 640, '#43293A')}
      {times(14, (i) => {
        // One roll per board decides how far down it breaks.
        const [broken, board] = [roll(940, 1300), ['#8F6A52', '#7F5E4E', '#99745A'][i % 3]];
        // A board is two tiles with a break between them. Every third board, starting with the
        // first, gets a gap of 34, the others 5: if board 3 breaks at 1000, its near part starts
        // at 1034.
        return fill(tile(i - 7, 898, broken) + tile(i - 7, broken + (i % 3 ? 5 : 34), 1540), board);
      })}
      {stroke(
        times(15, (i) => `M${across(i - 7, 900)} 900L${across(i - 7, 1540)} 1540`),
        5,
        '#43293A',
      )}
      {fill('M-20 960Q90 915 220 955Q290 990 200 1015Q60 1050 -30 1015Z', '#8CC8F0', 0.7)}
      {fill('M335 1200l40 -22l18 16l40 -20l14 20l42 4l-14 26l22 26l-52 6l-20 20l-36 -16l-50 6l10 -30Z', '#2A1826')}
      {band(898, 60, wash(['#2A145860', '#2A145800']))}
    </>
  );
});

/**
 * Eight edges make seven rows, from 47 deep at the back to 170 at the front. `tile` only narrows
 * sideways, so this growing depth is what makes the floor recede.
 */
const rows = [898, 945, 1002, 1070, 1152, 1250, 1370, 1540];
/**
 * 98 is fourteen columns times seven rows; more would read past the end of `rows`. The row number
 * is added to `i` because fourteen is even, and without it the dark tiles would line up in
 * stripes. The red runner lies on a gold one that shows 8 at the back and 16 at the front as a
 * border.
 */
export const marbleFloor = painted('day', 'indoors', () => (
  <>
    {band(898, 640, '#FFF3E4')}
    {fill(
      times(98, (i) => ((i + Math.floor(i / 14)) % 2 ? tile((i % 14) - 7, rows[Math.floor(i / 14)], rows[Math.floor(i / 14) + 1]) : '')),
      '#5C7C94',
    )}
    {fill('M290 898H460L560 1540H190Z', gold)}
    {fill('M298 898H452L544 1540H206Z', '#D8385A')}
    {halo(375, 1080, 340, '#FFF6D0', 0.35, 130)}
    {band(898, 50, wash(['#2A145850', '#2A145800']))}
  </>
));
/**
 * A picture of its own, listed in the scene after both walls and both floors, so one shading
 * serves the worn and the fine room alike.
 */
export const corners = painted('day', 'indoors', () => vignette(0.3));

// ---------------------------------------------------------------- the window that lets the wind in, around 0, 0

const plank = (x: number, y: number, width: number, turn: number) =>
  put(solid(box(-width / 2, -14, width, 28, 3), '#C99A62', dot(14 - width / 2, 0, 3) + dot(width / 2 - 14, 0, 3), 5), { x, y, turn });

/**
 * The dark pane is painted first, and the splinters over it leave the hole in the middle. The
 * plank is 196 wide against a frame of 176, so it sticks out on both sides.
 */
export const brokenWindow = (
  <>
    {solid(box(-88, -92, 176, 184, 6), wood)}
    <path d={box(-70, -74, 140, 148, 2)} fill={wash(['#3A5C9C', '#6C94CC'])} />
    {shape('M-70 -74H10L-24 -48L-18 -24L-48 -30L-70 6ZM70 74H-20L14 52L16 26L44 36L70 -14ZM70 -74V-40L38 -74Z', '#CDEBF5', 4)}
    {stroke(box(-70, -74, 140, 148, 2))}
    {plank(0, 76, 196, 9)}
  </>
);
/**
 * Only the right curtain is drawn, and `both` adds its mirror image. The rod comes last to cover
 * the upper edges of the curtains.
 */
export const soundWindow = (
  <>
    {solid(box(-84, -90, 168, 180, 8), '#FFFFFF')}
    {solid(
      box(-68, -74, 136, 148, 4),
      '#A6DBFA',
      stroke('M-40 60L50 -60M0 66L60 -14', 12, '#FFFFFF90') + stroke('M0 -80V80M-70 0H70', 8, '#FFFFFF'),
      0,
    )}
    {both(
      solid('M96 -96H24Q30 -20 78 24Q62 60 66 104H98Z', '#D8385A', stroke('M56 -90Q60 -30 84 14', 4, '#A02548')) +
        limb('M76 26H98', gold, 12),
    )}
    {limb('M-102 -98H102', gold, 15)}
  </>
);
/**
 * Used twice by `draught`, the second time smaller and already turned, so the two do not look
 * alike.
 */
const leaf = thing('mapleLeaf', { size: 46 });
const gust = stroke('M-60 0Q-10 -16 40 -4Q72 2 70 -20Q64 -38 46 -26M-40 22Q10 10 56 24', 7, '#FFFFFFD0');
/**
 * Everything drifts to the right, into the room from the window in the left wall. The tracks of a
 * part may have different numbers of values, as each is spread over the same 1.1 seconds: the leaf
 * has two for x and four for y. `high` shrinks to nothing as it ends and `low` grows out of
 * nothing, so one gust seems to follow the other.
 */
export const draught = puppet({
  parts: { high: { art: gust }, low: { art: gust }, leaf: { art: leaf }, late: { art: put(leaf, { scale: 0.8, turn: 70 }) } },
  animations: {
    animation: {
      duration: 1.1,
      even: true,
      parts: {
        high: { x: [60, 150], y: [-10, 20], tall: [0.8, 1, 1, 0] },
        low: { x: [20, 130], y: [20, 90], tall: [0, 1, 1, 0.6] },
        leaf: { x: [0, 170], y: [0, -20, 30, 110], turn: [0, 400] },
        late: { x: [90, 240], y: [50, 20, 70], turn: [0, -300] },
      },
    },
  },
});

// ---------------------------------------------------------------- the window in the gable, around 0, 0

const arch = 'M-104 92V-10A104 96 0 0 1 104 -10V92Z';
/**
 * Cuts a view to the shape of the window. The arch reaches 104 to either side, so a background has
 * to go a little further; both views use a rectangle from -110 to 110.
 */
const view = (...art: string[]) => inside(arch, ...art);
/**
 * The pale stroke of 13 on the dark one of 24 leaves a dark line of 5.5 along each side. The frame
 * is apart from the views, so swapping the view leaves it alone.
 */
export const gableFrame = stroke(arch, 24) + stroke(arch, 13, '#F0DDB8') + solid(box(-124, 88, 248, 20, 6), '#F0DDB8');

/**
 * The right half only, from the middle at x 0 out to 102. It is 2 smaller than the arch so that it
 * fits inside the frame, and the knob sits near the middle, where the halves meet.
 */
const shutter =
  solid(
    'M0 90V-104A102 94 0 0 1 102 -10V90Z',
    '#4FAE94',
    stroke(
      times(7, (i) => `M22 ${-66 + i * 22}H84`),
      5,
      '#2C7466',
    ),
  ) +
  dot(15, 16, 12) +
  dot(15, 16, 7, gold);
/**
 * The joints are at the outer edges, so narrowing a shutter opens a slit in the middle: at 0.74
 * the left one draws back by about 26 of its 102. The values start and end at 1, which leaves the
 * shutters closed after each rattle.
 */
export const shutters = puppet({
  parts: { left: { art: put(shutter, { flip: true }), joint: [-102, 0] }, right: { art: shutter, joint: [102, 0] } },
  animations: {
    rattle: { duration: 0.4, times: 1, parts: { left: { wide: [1, 0.74, 1, 0.9, 1] }, right: { wide: [1, 0.8, 1, 0.86, 1] } } },
  },
});
/**
 * Stands outside the arch, from x 112 to 148, and so leaves the view free. The outer edge is
 * taller than the inner one, as if the shutter had swung towards us.
 */
export const openShutters = both(
  solid(
    'M112 88V-30L148 -70V108Z',
    '#4FAE94',
    stroke(
      times(6, (i) => `M122 ${-20 + i * 20}h18`),
      4,
      '#2C7466',
    ),
    4,
  ),
);

/**
 * Goes from back to front, with the smoke before the chimney it rises from. The heap reaches to
 * 120 on both sides so that the arch cuts off its upright edges.
 */
export const rubbishTip = view(
  <rect x="-110" y="-110" width="220" height="210" fill={wash(['#77705E', '#C4BC78'])} />,
  shape(puff(20, -74, 52, 20, 8), '#55505C', 4),
  solid('M48 60L54 -52H80L88 60Z', '#B5594A', stroke('M40 -30H90', 10, '#E8DCC8'), 5),
  solid('M-120 100V30Q-70 -30 -20 6Q30 0 60 44L120 30V100Z', '#77794A'),
  thing('bin', { size: 72, x: -54, y: 14, turn: -20 }),
  thing('wheel', { size: 56, x: 58, y: 62 }),
  thing('boot', { size: 52, x: 2, y: 44, turn: 20 }),
  thing('bone', { size: 40, x: -56, y: 70 }),
);
/**
 * Walls always stand on y 44; `top` is where the roof begins, 36 high and 6 wider on each side.
 * The middle one, with top -40 and half 22, is 44 wide and ends at -76.
 */
const turret = (x: number, top: number, half: number) =>
  shape(`M${x - half} 44V${top}H${x + half}V44Z`, '#FFF6EE', 4) +
  shape(`M${x - half - 6} ${top}L${x} ${top - 36}L${x + half + 6} ${top}Z`, '#FF7FA8', 4) +
  dot(x, top + 16, 5, '#5C7CD0');
/**
 * The bands of the rainbow have radii 112, 102 and 92 and a width of 10, so they touch without
 * gaps. Meadow and water are painted later and hide the lower part of the circles.
 */
export const ownCastle = view(
  <rect x="-110" y="-110" width="220" height="210" fill={wash(['#58B4F5', '#E4F8FF'])} />,
  ...['#FF8FA0', '#FFE27A', '#8FE0A0'].map((colour, i) => (
    <circle cy="40" r={112 - i * 10} fill="none" stroke={colour} stroke-width="10" />
  )),
  fill('M-110 100V26Q-50 0 0 26Q60 4 110 24V100Z', '#6CCB70'),
  turret(-38, -8, 14),
  turret(38, -8, 14),
  turret(0, -40, 22),
  shape('M-11 44V24a11 11 0 0 1 22 0V44Z', gold, 4),
  fill('M-110 100V58Q0 44 110 58V100Z', '#4FB8EE'),
  thing('swan', { size: 50, x: -52, y: 60 }),
  thing('sailboat', { size: 52, x: 64, y: 56 }),
);

// ---------------------------------------------------------------- the poster, around 0, 0; the door, on 0, 0

export const poster = put(
  <>
    {solid(
      'M-62 -72H40L62 -46V40L44 34L40 58L18 52L8 74H-62Z',
      '#EFE2C4',
      stroke(
        'M-36 -8L-40 -46L-14 -28H8L32 -46L30 -8Q32 30 -4 30T-36 -8M-18 -6v3M12 -6v3M-10 12q7 7 14 0M-36 8l-16 -3M30 8l16 -3',
        5,
        '#E0742F',
      ) + stroke('M-48 54H0', 7, '#B9A98C'),
      5,
    )}
    {shape('M40 -72L36 -44L62 -46Z', '#CDBE9E', 4)}
    {put(shape(box(-20, -8, 40, 16, 1), '#E8C860', 3), { x: -56, y: -68, turn: -40 })}
  </>,
  { turn: 7 },
);
/**
 * The gold reaches 70 by 80 from the middle and the oval 56 by 66, which leaves a frame of about
 * 14 all round. The ruff comes before the head so that the chin lies over it.
 */
export const portrait = (
  <>
    {solid(puff(0, 0, 70, 80, 16), gold)}
    {solid(
      'M0 -66A56 66 0 0 1 0 66A56 66 0 0 1 0 -66Z',
      '#6A2F6E',
      shape(puff(0, 46, 46, 16, 10), '#FFFFFF', 4) +
        animal('tomcat', { crop: 'head', face: 'smug', scale: 0.6, y: 4 }) +
        thing('crown', { size: 40, y: -44 }),
    )}
  </>
);

/**
 * The bright shape at the back is what shines through the cracks between the boards. Only the
 * boards are tilted; the posts stay upright and come last, to cover the edges of the slanting
 * door. The threshold is at y 0, as in `grandDoor`, so the two can share a spot.
 */
export const brokenDoor = (
  <>
    {shape('M-76 0V-350H76V0Z', '#FFC27E')}
    {put(
      <>
        {solid('M-64 -6V-326H-22V-20L-40 -34Z', wood)}
        {solid('M-22 -326H20V-230L4 -250L-8 -222L-22 -240ZM-22 -130L-6 -150L6 -126L20 -144V-6H-22Z', '#94634A')}
        {solid('M20 -326L44 -300L62 -318V-50L46 -66L20 -30Z', wood)}
        {plank(0, -278, 134, -4)}
        {plank(0, -86, 134, 12)}
        {thing('spoon', { size: 56, x: -44, y: -176, turn: -40 })}
      </>,
      { turn: -5, x: 12 },
    )}
    {limb('M-78 0V-352H78V0', '#7A5038', 16)}
  </>
);
/**
 * The cream leaf is 16 narrower on each side than the gold one behind it, and that rim is the door
 * frame.
 */
export const grandDoor = (
  <>
    {solid('M-84 0V-290A84 76 0 0 1 84 -290V0Z', gold)}
    {solid('M-68 0V-286A68 62 0 0 1 68 -286V0Z', '#FFF6EE', stroke(box(-46, -236, 92, 96, 8) + box(-46, -118, 92, 96, 8), 5, '#E0A83A'))}
    {solid('M-48 -262V-284A48 44 0 0 1 48 -284V-262Z', '#8FE0E8', stroke('M0 -262V-330M0 -262L-40 -316M0 -262L40 -316', 4, '#E0A83A'), 0)}
    {bold(thing('gem', { size: 60 }), { x: -48, y: -160, scale: 0.7 })}
  </>
);
