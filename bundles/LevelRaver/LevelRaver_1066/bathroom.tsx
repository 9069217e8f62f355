/** An old bathroom at night: mustard tiles, a copper tub. Walls are painted in place, fittings lie around their own 0, 0. */
import { both, box, clear, colours, dot, fill, hand, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { dice, halo, times } from 'art/places/brush';

/**
 * An ellipse around x, y as a closed path: it starts at the left end, and two half arcs lead to
 * the right end and back. oval(84, 108) reaches from -84 to 84 across and from -108 to 108 down.
 */
export const oval = (rx: number, ry: number, x = 0, y = 0) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
export const brass = '#E8B04A';
const copper = '#D9743C';
const coal = '#34303F';

const roll = dice(6);
const glazes = ['#E9B63E', '#E2A932', '#F0C452', '#DDA23A'];
/**
 * Lays tiles in a brick bond. A cell is 72 by 38 and the tile in it 68 by 34, so 4 of the ground
 * stay visible as a joint. Odd rows move half a cell, 36, to the left, so an area must begin far
 * enough left and reach far enough right to cover its edges in both kinds of row.
 */
const tiles = (left: number, top: number, columns: number, rows: number) =>
  times(rows * columns, (i) => {
    const row = Math.floor(i / columns);
    const [x, y] = [left + (i % columns) * 72 - (row % 2) * 36, top + row * 38];
    return fill(box(x + 2, y + 2, 68, 34, 4), glazes[Math.floor(roll(0, 4))]) + fill(box(x + 8, y + 6, 30, 4, 2), '#FFF0B8', 0.5);
  });
/**
 * The Z has to stay the last character: walls cuts it off with slice to draw the arch's frame
 * without a line along the bottom.
 */
const shower = 'M470 620V330Q470 196 612 196T754 330V620Z';
/**
 * 16 columns by 12 rows, 76 and 66 apart, with every second row moved by 38. The product has to
 * match the 16 used in the divisions below.
 */
const fans = times(192, (i) => {
  const [x, y] = [(i % 16) * 76 + (Math.floor(i / 16) % 2) * 38 - 210, Math.floor(i / 16) * 66 - 110];
  return fill(`M${x} ${y}q-2-14-13-16q11-2 13-16q2 14 13 16q-11 2-13 16Z`, '#5C5470');
});
/**
 * 26 columns by 8 rows of floor. The columns are counted from -13 to 12, so that the middle of the
 * picture, x 375, is a straight joint from which the others spread to both sides.
 */
const floorTiles = times(208, (i) => {
  const [column, row] = [(i % 26) - 13, Math.floor(i / 26)];
  const corner = (c: number, r: number) => `${375 + c * (62 + r * 11)} ${962 + r * 40 + r * r * 4}`;
  const tile = `M${corner(column, row)}L${corner(column + 1, row)}L${corner(column + 1, row + 1)}L${corner(column, row + 1)}Z`;
  // Every other tile stays empty and lets the pale floor through. Left of the middle an odd sum
  // gives -1, which counts as true just like 1.
  return (column + row) % 2 ? fill(tile, '#5C5468') : '';
});

/**
 * Painted from back to front. The brown under the tiles shows as their joints, so it has to come
 * first. The 23 columns from -432 still cover -400 to 1150 in the shifted rows, and 9 rows of 38
 * lead from 620 to the floor at 962. The dark ledge at 604 is broken between 470 and 754, where
 * the shower arch stands.
 */
export const walls = (
  <g>
    {fill('M-400-145H1150V640H-400Z', wash(['#2A2736', '#474057']))}
    {fans}
    {fill('M-400 620H1150V962H-400Z', '#96702E')}
    {tiles(-432, 620, 23, 9)}
    {fill('M-400 604H470V624H-400ZM754 604H1150V624H754Z', coal)}
    {inside(box(400, 100, 420, 524, 0), stroke(shower.slice(0, -1), 26, coal))}
    {inside(shower, fill(shower, '#96702E'), tiles(432, 164, 6, 12))}
    {fill('M-400 962H1150V1480H-400Z', '#CFC4B8')}
    {floorTiles}
    {fill('M-400 940H1150V966H-400Z', coal)}
    {halo(330, 1140, 190, '#2C1A5C', 0.4, 40)}
    {thing('lotion', { size: 56, x: 560, y: 684 })}
    {thing('soap', { size: 48, x: 620, y: 692 })}
    {shape(box(524, 710, 130, 12, 5), '#F3E6CC', 4)}
    {limb('M470 284H756', '#C4CAD8', 11)}
    {limb('M690 900V370Q690 326 646 334', '#C4CAD8', 15)}
    {shape('M650 322L600 350Q620 384 660 376Z', '#C4CAD8', 5)}
  </g>
);

/** One lamp is not much. */
export const gloom = (
  <rect
    x={-400}
    y={-145}
    width={1550}
    height={1624}
    fill={wash(
      [
        [clear('#140C30', 0), 0.18],
        [clear('#140C30', 0.42), 0.6],
      ],
      'out',
    )}
  />
);

// ---------------------------------------------------------------- the window

export const pane = 'M-78 96V-24A78 78 0 0 1 78-24V96Z';
/**
 * scene.tsx uses this sky twice, behind the shadow and again as the ground of #hand, so that the
 * hand's node covers the whole view when it appears.
 */
export const night = fill(pane, wash(['#24407C', '#7FA6D0'])) + halo(34, -50, 44, '#FFFFFF', 0.6) + dot(34, -50, 17, '#F4F6E0');
export const shadowOutside = fill(`${puff(-4, 6, 38, 22, 7)}M-28 14H20V46H-28Z${oval(34, 30, -4, 62)}`, '#1C2450', 0.6);
/**
 * The sill starts at 94 and hides the lower edge of the pane at 96. The frame is a drawing of its
 * own because the shadow and the cook at the window have to lie beneath it.
 */
export const windowFrame =
  stroke('M-58-18l26-34M-58 6l44-58', 6, '#FFFFFF55') + limb(pane, '#F3E6CC', 16) + solid(box(-98, 94, 196, 20, 6), '#F3E6CC');

// ---------------------------------------------------------------- the lamp

/** It hangs on a pulley; its pattern shows which way it goes. */
export const lampShade = (
  <>
    {halo(0, 66, 120, '#FFE9A0', 0.6, 70)}
    {stroke('M0-560V-56', 5, '#CDBE9C')}
    {solid('M-34-58H34Q70-30 76 46H-76Q-70-30-34-58Z', '#E8573F', stroke('M-18-58L-38 46M18-58L38 46M0-58V46', 4, '#B83A34'))}
    {times(13, (i) => stroke(`M${i * 12 - 72} 50v16`, 6, '#FFD98A'))}
    {shape(box(-80, 38, 160, 14, 6), brass, 5)}
    {shape('M0-34L22-6H9V20H-9V-6H-22Z', '#FFE9B8', 4)}
  </>
);
export const counterweight = stroke('M0-480V-20', 4, '#CDBE9C') + solid('M0-26Q22 4 14 20Q0 32-14 20Q-22 4 0-26Z', brass);

// ---------------------------------------------------------------- the cabinet

const cupboard = solid(box(-62, -70, 124, 140, 10), '#F3E6CC');
/**
 * Shut and open share the cupboard and the same origin, so exchanging one for the other does not
 * make the cabinet jump.
 */
export const cabinetShut = (
  <>
    {cupboard}
    {shape(box(-48, -56, 96, 112, 8), '#FFF6E2', 4)}
    {shape('M-9-28H9V-9H28V9H9V28H-9V9H-28V-9H-9Z', colours.green, 4)}
    {shape(oval(8, 8, -48, 14), brass, 4)}
    {dot(40, 64, 5, colours.red)}
  </>
);
export const cabinetOpen = (
  <>
    {cupboard}
    {shape(box(-50, -58, 100, 116, 6), '#6E5A64', 4)}
    {thing('lotion', { size: 44, x: -30, y: 34 })}
    {solid('M62-68L92-82V82L62 68Z', '#FFF6E2')}
  </>
);

// ---------------------------------------------------------------- mirror and sink

export const glass = oval(84, 108);
/**
 * The mirror is made of separate layers: this ground, then the cook of spot 9, then the silvering,
 * then the frame. finger1End fades the silvering to 60, which brings out the cook while the frame
 * stays as it is.
 */
export const behindGlass = fill(glass, '#2A2038') + halo(0, 0, 84, '#B0507A', 0.6);
export const silvering = inside(
  glass,
  fill(glass, wash(['#CFE4EE', '#8FA8C4'], 'slant')),
  stroke('M-70 0L0-90M-60 40L50-100M20 90L80 14', 12, '#FFFFFF77'),
);
export const mirrorFrame = (
  <>
    {limb(glass, brass, 18)}
    {shape('M-26-110Q-30-136-12-130Q0-148 12-130Q30-136 26-110Z', brass, 5)}
    {/* Somebody has tried it before. */}
    {stroke('M44 44q0-14 10-14t10 14v8M50 54v-10q4-8 8 0v12', 2.5, '#5F7596')}
  </>
);
const pointing = put(hand('point', { skin: '#FF7FA8', size: 1.15 }), { y: 28, turn: 180 });
/**
 * The hand is painted over the cuff. gloveImage reuses this drawing turned, flipped and shrunk to
 * 0.8, so a change here also shows in the mirror.
 */
export const glove = solid('M-17 26H17L23 54H-23Z', '#FF9FC0') + pointing;
/** Its image: tip on tip. */
export const gloveImage = <g opacity={0.75}>{put(glove, { turn: 180, scale: 0.8, flip: true })}</g>;

/**
 * Stands on y 0 with the rim at -190, so the node is placed where the foot meets the floor.
 */
export const sink = (
  <>
    {shadow(70)}
    {solid('M-26-130H26L22-24L44 0H-44L-22-24Z', '#F6F2F0')}
    {limb('M-44-186V-208Q-44-226-20-218', brass, 15)}
    {solid('M-100-176H100Q92-110 0-108T-100-176Z', '#F6F2F0')}
    {solid(box(-108, -190, 216, 22, 10), '#FFFFFF')}
  </>
);

// ---------------------------------------------------------------- the tub

const chillies = times(18, (i) =>
  put(fill('M-16-8Q10-12 18 18Q-2 4-18 4Z', '#E8473F') + stroke('M-17-2l-8-4', 5, '#4FA85A'), {
    x: (i % 3) * 84 - 92 + (Math.floor(i / 3) % 2) * 34,
    y: Math.floor(i / 3) * 96 + 56,
    turn: i * 67,
  }),
);
/**
 * Both states of the curtain have six rings on the same rail: shut they run from -118 to 122, open
 * they crowd together from 98 to 133.
 */
const rings = (from: number, gap: number) => times(6, (i) => stroke(oval(7, 12, from + i * gap, 0), 4, brass));
/** From the middle of its rail. */
export const curtainShut =
  solid(
    'M-128 8H132V600H-132Q-120 250-128 8Z',
    '#FFF3E2',
    chillies + stroke('M-66 8Q-56 260-62 604M0 8Q8 260 4 604M66 8Q72 260 68 604', 9, '#5A2A5522'),
  ) + rings(-118, 48);
export const curtainOpen =
  solid('M96 8H140V600H90Q122 280 96 8Z', '#FFF3E2', chillies + stroke('M114 8Q128 260 112 600', 5, '#5A2A5533')) + rings(98, 7);

/**
 * A wider heap passes a larger last number to puff: 56 gives 9 + 4 = 13, and 62 gives 10 + 4 = 14.
 */
export const foam = (x: number, y: number, rx: number, ry: number) => solid(puff(x, y, rx, ry, Math.round(rx / 6) + 4), '#FFFFFF', '', 6);
/**
 * The heaps lie around y -158, where the tub has its rim. The scene paints them before the tub, so
 * the rim covers their lower edge.
 */
export const tubFoam = foam(-84, -158, 56, 26) + foam(92, -160, 56, 30) + foam(4, -152, 62, 20);
/**
 * Its origin is on the floor, the same point the foam is drawn from, so the two nodes need the
 * same position in the scene.
 */
export const tub = (
  <>
    {shadow(150)}
    {both(shape('M70-34Q104-40 106-16L120 0H84Q88-16 70-18Z', brass, 5))}
    {solid(
      'M-146-140H146Q146-18 70-20H-70Q-146-18-146-140Z',
      copper,
      stroke('M-118-108Q-112-62-80-48', 10, '#FFC08A') + times(9, (i) => dot(i * 30 - 120, -118, 4, '#8E4430')),
      14,
    )}
    {solid(box(-158, -154, 316, 24, 12), '#F09A5A')}
  </>
);

export const stool = shadow(50) + limb('M-28-40L-36-4M28-40L36-4', '#8A5A44', 16) + solid(box(-50, -56, 100, 20, 9), '#B9804E');
export const mat = solid(oval(150, 36), '#C8443C', stroke(oval(124, 24), 5, '#FFD98A'));

/** So many plates, not quite on top of each other. */
export const plates = (count: number) =>
  times(count, (i) =>
    put(shape('M-48-14H48Q42 2 24 2H-24Q-42 2-48-14Z', i % 3 ? '#FFFFFF' : '#9CC8F0', 4), { x: Math.sin(i * 0.55) * 9, y: -i * 14 }),
  );
