/** His flat, 900 wide, and its furniture. Each piece stands on its 0, 0 unless it says otherwise. */
import { around, both, box, clear, colours, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { beams, halo, oval, slab, times } from 'art/places/brush';
import { hide, lampshade } from './turtles';

const navy = '#34497F';
/**
 * Centred on x, y with its points up and down. It is twice `wide` across and twice `tall` high,
 * and its upright sides are `tall` long: 42 and 48 give a cell of 84 by 96 with sides of 48.
 */
const hexagon = (x: number, y: number, wide: number, tall: number) =>
  `M${x} ${y - tall}l${wide} ${tall / 2}v${tall}l${-wide} ${tall / 2}l${-wide} ${-tall / 2}v${-tall}Z`;
/**
 * Rows lie one and a half times `tall` apart so that the points interlock, and odd rows shift
 * right by `wide`, half a cell. The columns have to span the 900 of the room: a `wide` of 42 gives
 * 11 + 1 of them, with centres from 0 to 924 in the even rows. `has` picks the cells, so the same
 * grid serves for a few tinted tiles and for all the outlines.
 */
const honeycomb = (rows: number, top: number, wide: number, tall: number, has: (row: number, i: number) => boolean) =>
  times(rows, (row) =>
    times(Math.ceil(450 / wide) + 1, (i) => (has(row, i) ? hexagon((i * 2 + (row % 2)) * wide, top + row * tall * 1.5, wide, tall) : '')),
  );

/** Small wet feet have gone this way. */
const tracks = (x: number, y: number, steps: number, right: number, down: number) =>
  times(steps, (i) => oval(x + i * right + (i % 2) * 12, y + i * down - (i % 2) * 10, 7, 4));

/**
 * Painted from back to front. Wall and floor each call their grid twice, for the tints and for the
 * outlines, and the measures of the two calls have to agree or the tints slip out of their tiles.
 * The wall's 12 rows end at 11 * 72 + 48 = 840, just under the floor's upper edge at 830, and the
 * skirting covers the seam. The floor is clipped because its first row, centred on that edge,
 * would stick up into the wall.
 */
export const room = (
  <g>
    {fill('M0 0H900V840H0Z', wash(['#F59A62', '#FFC48C', '#FFD6A4']))}
    {fill(
      honeycomb(12, 0, 42, 48, (row, i) => (row * 2 + i * 3) % 7 === 0),
      '#FFF0C8',
      0.4,
    )}
    {stroke(
      honeycomb(12, 0, 42, 48, () => true),
      3,
      clear('#D9703E', 0.3),
    )}
    {fill('M0 0H900V60H0Z', '#FFF3DC')}
    {fill(
      times(19, (i) => oval(i * 50, 58, 25, 20)),
      '#FFF3DC',
    )}
    {halo(450, 520, 300, '#FFF6C8', 0.7)}
    {fill('M0 640H340V830H0Z', wash(['#E4F3FA', '#C4E4F4']))}
    {stroke(`${times(9, (i) => `M${i * 40 + 18} 640v190`)}${times(5, (i) => `M0 ${640 + i * 40}H340`)}`, 2.5, '#A9CBE0')}
    {inside(
      'M0 830H900V1600H0Z',
      fill('M0 830H900V1600H0Z', wash(['#41568F', '#5F78B8', navy])),
      fill(
        honeycomb(18, 830, 50, 30, (row, i) => row % 2 === 0 && (i + row / 2) % 3 === 0),
        '#F5E6C8',
        0.3,
      ),
      stroke(
        honeycomb(18, 830, 50, 30, () => true),
        3,
        clear('#C4D4F5', 0.3),
      ),
    )}
    {slab(-10, 812, 920, 24, '#FFF3DC', { round: 0 })}
    {fill(oval(450, 1330, 236, 84), '#F5DCA8')}
    {stroke(oval(450, 1330, 212, 68), 9, '#E8845A')}
    {fill(box(30, 884, 272, 44, 20), '#F2A8C0')}
    {fill(tracks(520, 900, 9, 24, 28) + tracks(190, 1160, 7, 16, 14) + tracks(330, 900, 6, -26, 12), '#CDEFFA', 0.5)}
    {beams(160, 480, 1000, { count: 3, width: 50, strength: 0.14 })}
  </g>
);

/** Around its middle. */
export const banner =
  stroke('M-300-30L-450-70M300-30L450-70', 4) +
  solid(
    'M-304-34Q0-22 304-34L292 2L304 38Q0 50-304 38L-292 2Z',
    '#D8434F',
    stroke('M-290-22Q0-10 290-22M-290 28Q0 40 290 28', 2.5, colours.yellow),
    4,
  );

/**
 * Its zero is the middle of the lower edge. The sky is clipped to the glass, since the cloud would
 * otherwise spill over the frame below, and the bar comes after it so as to cross it.
 */
export const windowFrame =
  solid(box(-112, -226, 224, 226, 6), '#FFF3DC', '', 4) +
  shape(box(-98, -212, 196, 198, 3), '#9FDCF7', 4) +
  inside(box(-96, -210, 192, 194, 3), thing('sun', { x: 40, y: -156, size: 90 }), fill(puff(-50, -20, 80, 40), '#FFFFFF')) +
  stroke('M0-212V-14', 7, '#FFF3DC') +
  limb('M-126-238H126', '#8A5238', 11);
/**
 * Painted with the window from the start; it comes into its own when the closed curtain is hidden.
 */
export const gathered = both(
  solid('M122-240H92Q94-160 112-120Q100-60 102-6q12 10 22 0Z', '#8C6BE0', '', 3) + limb('M110-120h14', colours.yellow, 9),
);
/** Somebody's foot shows below it. */
export const curtain =
  shape(box(34, -10, 15, 26, 6), hide, 3.5) +
  shape(box(60, -10, 15, 26, 6), hide, 3.5) +
  both(
    solid(
      `M0-240H118V-2${times(4, () => 'q-15 12-29.5 0')}Z`,
      '#8C6BE0',
      stroke('M30-240q-6 120 0 240M60-240q6 120 0 240M90-240q-6 120 0 240', 4, '#6B4DC0') + stroke('M0-34H120', 8, colours.yellow),
      6,
    ),
  );

/**
 * Serves both bare, in the place of the turtle that posed as a lamp, and inside the shaded lamps,
 * so its zero has to suit the two.
 */
export const bulb =
  halo(0, 16, 60, '#FFF6C8', 0.9) + shape(box(-9, -22, 18, 20, 3), '#8B93B5', 3.5) + shape(oval(0, 16, 19, 21), '#FFF3A8', 4);
/**
 * Ends at -20, just inside the bulb's cap, so the bulb has to be painted after it. The length
 * shrinks with any scale put around it: 490 at 0.9 reaches up 441.
 */
export const flex = (long: number) => stroke(`M0 ${-long}V-20`, 4);
export const lamp = (colour: string) => bulb + lampshade(colour);

/** Around its middle; a tail hangs from its flap. */
export const airConditioner =
  shape('M50 38q2 22 14 26q-2-14 2-26Z', hide, 3.5) +
  solid(box(-116, -44, 232, 88, 16), '#F4F8FF', stroke('M-116 14H116M-100 28H100', 3.5, '#8B93B5'), 6) +
  dot(92, -18, 5, colours.green) +
  stroke('M-80-26v24M-91-20l22 12M-69-20l-22 12', 3.5, colours.blue);
/**
 * Laid over the closed machine, which stays where it is. The icicles are eight points of 26 each,
 * from -104 to 104, hanging 18, 27 and 36 deep in turn. The flap comes last to cover their
 * straight upper edge at 56.
 */
export const airConditionerOpen =
  shape(box(-106, -30, 212, 72, 8), '#35508A', 4) +
  [-56, 56]
    .map((x) => put(stroke(oval(0, 0, 28), 3, '#9FB4DC') + around(4, fill('M0 0q-16-22 4-24q10 8-4 24Z', '#CDEFFA')), { x, y: 5 }))
    .join('') +
  shape(`M-104 56${times(8, (i) => `l13 ${18 + (i % 3) * 9}l13 ${-18 - (i % 3) * 9}`)}Z`, '#CDEFFA', 3) +
  solid('M-108 40H108L116 60H-116Z', '#F4F8FF', '', 3);

/**
 * Cupboard and shutter share this, so the slats cover exactly the hole in front of the shelves,
 * from -306 down to -48.
 */
const opening = box(-78, -306, 156, 258, 3);
/**
 * Its points are fixed to the upper left corner of the opening and have to move along if that
 * changes.
 */
const cobweb = stroke(
  'M-76-304l58 22M-76-304l40 46M-76-304l14 60M-30-304q-6 8-2 16q-14 4-14 18q-14 0-20 12l-10-2M-52-304q-2 18-24 24',
  2,
  '#E8D8D0',
);
export const cupboard =
  shadow(100) +
  both(limb('M72-30V-4', '#8A5238', 16)) +
  solid(box(-92, -322, 184, 300, 10), '#C9824A', '', 6) +
  shape(opening, '#6B3A34', 4) +
  stroke('M-76-220H76M-76-136H76', 6, '#E2B070') +
  cobweb +
  thing('teapot', { x: -42, y: -346, size: 60 }) +
  thing('melon', { x: 40, y: -346, size: 54 });
/**
 * Fourteen slats 18 apart run from -290 to -56, within the opening. The arrows point down because
 * that is the way the level wants it slid.
 */
export const shutter =
  solid(
    opening,
    '#F5D890',
    stroke(
      times(14, (i) => `M-80 ${i * 18 - 290}H80`),
      2.5,
      '#C9A050',
    ),
    4,
  ) +
  limb('M-30-286H30', '#8B93B5', 12) +
  stroke('M-22-214l22 22l22-22M-22-182l22 22l22-22', 8, '#B9632E');
/**
 * The shutter once it is down, a roll across the lower edge of the opening. It is painted in front
 * of the turtles on the shelves.
 */
export const shutterDown = solid(box(-80, -54, 160, 28, 12), '#F5D890', stroke('M-80-40H80', 2.5, '#C9A050'), 3);

const rose = '#E8607A';
/**
 * Stays for the whole level. The lumps, and later the torn cover, are laid over its seat, so all
 * three have to keep the same zero.
 */
export const sofa =
  shadow(164) +
  both(limb('M124-20V-4', '#8A5238', 16)) +
  solid(
    'M-132-70V-150Q-132-184-90-184Q0-204 90-184Q132-184 132-150V-70Z',
    rose,
    times(5, (i) => dot(i * 46 - 92, -150, 4, '#A83458')),
    7,
  ) +
  solid(box(-136, -84, 272, 66, 14), rose, stroke('M-136-48H136', 4), 6) +
  both(solid(box(114, -122, 44, 104, 20), '#F2788E', '', 6));
/** The cover has lumps, and a seam is giving way. */
export const bulges =
  shape(`M-108-78${times(4, (i) => `q${i % 2 ? '27-56' : '27-40'} 54 0`)}`, rose, 5) +
  shape('M-18-64q22-12 44 0q-22 12-44 0Z', '#54283A', 3) +
  both(dot(7, -64, 5, '#FFFFFF') + dot(7, -64, 2.5));
/**
 * The tear zigzags from -106 to 106, which keeps it between the arms that begin at 114.
 */
export const sofaBroken =
  shape('M-106-74l20-40l18 20l22-38l22 30l24-34l22 34l24-28l16 36l22-18l22 38l-26 24l-34-10l-44 14l-46-14l-34 10Z', '#54283A', 4) +
  shape(puff(-96, -66, 18, 11, 6), '#FFFFFF', 3) +
  shape(puff(98, -64, 16, 10, 6), '#FFFFFF', 3);

/** It runs on castors. */
export const catHouse =
  both(shape(oval(58, -10, 11), '#4F4763', 4)) +
  solid('M-82-16V-104L0-156L82-104V-16Z', '#FFD34E', stroke('M-82-44H82M-82-74H82', 2.5, '#D9A030'), 6) +
  limb('M-92-100L0-160L92-100', '#D8434F', 18) +
  shape('M-52-18V-60l-2-26l20 12h16l20-12l-2 26V-18Z', '#54283A', 4) +
  shape('M-18-118q14-14 28 0l10-8v16l-10-8q-14 14-28 0Z', '#8FD0F0', 3) +
  stroke('M22-76l16 16l-16 16M46-76l16 16l-16 16', 7, '#B9632E');
/**
 * Most of it lies behind the cat house, which is 164 wide to its 152. When the house has slid 150
 * to the right, its left wall stands at 68 and the hole is open but for the last bit.
 */
export const trapdoor =
  shape(oval(0, -30, 76, 26), '#2A2040', 5) +
  halo(0, -30, 66, '#FFD98A', 0.7, 22) +
  limb('M-34-12V-66M-4-8V-66M-34-54h30M-34-30h30', '#E2B070', 8);

/** The home that he bought for the two of them, on its shelf. They left by the ladder. */
export const bowl =
  limb('M-58 6H58', '#C9824A', 12) +
  solid(
    'M-36-66C-58-44-48-8-28 0H16C36-8 46-44 24-66Z',
    '#EAF8FF',
    fill('M-60-30q14-7 28 0t28 0t28 0t28 0V0H-60Z', '#7FCBF0') + fill(oval(-16, -2, 22, 12), '#F5DCA8'),
    3,
  ) +
  stroke('M-18-12q-5-14 0-26', 4, '#8A5238') +
  stroke('M-18-38q-10-8-16 2M-18-38q10-8 16 2M-18-38q-2-10-8-11', 4, '#3F9E78') +
  limb('M-38-67H26', '#EAF8FF', 8) +
  stroke(`M2-14L22-84M16-12L36-82${times(4, (i) => `M${5 + i * 4.5} ${-26 - i * 16}l14 3`)}M30-74Q52-60 50 6V52`, 3.5, '#8A5238') +
  times(3, (i) => dot(50, i * 18 + 16, 4.5, '#8A5238'));

/**
 * Their zeros differ: the shower rises from its foot, while the photograph is centred, and the
 * scene places two small turtles in it by that middle.
 */
export const odds = {
  shower: limb('M0 0V-150q0-26 30-26h16', '#C5CDE2', 11) + shape('M30-158q20-36 44 0Z', '#C5CDE2', 4),
  photograph: put(solid(box(-46, -36, 92, 72, 4), '#C9824A', '', 3) + shape(box(-36, -26, 72, 52, 2), '#CDEFFA', 3), { turn: -3 }),
};

const eggshell = (x: number, y: number, turn: number) =>
  put(shape('M-15-14l6 5l5-6l5 6l5-6l4 6l5-5Q15 6 0 6T-15-14Z', '#FFF8E8', 3), { x, y, turn });
/**
 * Scattered around one point, with the shells 24 to 44 above it and the slipper 96 below.
 */
export const leftovers =
  eggshell(0, -24, -20) + eggshell(34, -34, 70) + eggshell(-30, -44, 10) + thing('slipper', { x: -6, y: 96, size: 70, turn: 20 });
export const nibbled =
  shape(oval(0, 6, 46, 14), '#F4F8FF', 4) + thing('cabbage', { x: -6, y: -14, size: 58, turn: 40 }) + eggshell(44, 22, 30);
