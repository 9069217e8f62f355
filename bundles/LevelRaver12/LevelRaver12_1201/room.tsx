/** The drawing room, everything in it that is made of her money, and what is left when that is gone. Things lie around their middles. */
import { bold, both, box, dot, fill, limb, person, put, shape, solid, star, stroke, thing } from 'art';
import { halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';
import { aotian } from '../cast';
import { dumpling } from '../cast/props';

export const gold = '#FFC93C';
const walnut = '#8A5236';
/**
 * The notes, the tied bundles and the paper blocks between the books share this green, so a change
 * here recolours all the paper money in the room together.
 */
const paper = '#8FDB8A';
const silk = '#5FBFA6';
/**
 * The insets are fixed amounts, not shares of the size, so a rug needs radii well over 70 and 44.
 * With 470 by 170 the border line runs at 444 by 154 and the inner field is 400 by 126.
 */
const rug = (x: number, y: number, rx: number, ry: number) =>
  fill(oval(x, y, rx, ry), '#B8404E') + stroke(oval(x, y, rx - 26, ry - 16), 7, '#EBB65A') + fill(oval(x, y, rx - 70, ry - 44), '#CC5560');

export const drawingRoom = painted('day', 'indoors', () => (
  <>
    {room({ wall: silk, pattern: 'panels', horizon: 740, floorColour: '#C98A58', skirting: '#E9C06A' })}
    {slab(-175, 96, 1100, 26, '#E9C06A', { round: 0 })}
    {pane(278, 400, 190, 150, { curtain: '#E9C06A', round: 90 })}
    {pane(-150, 330, 110, 260, { round: 55, bars: 0 })}
    {pane(790, 330, 110, 260, { round: 55, bars: 0 })}
    {rug(375, 1090, 470, 170)}
    {sunfall(300, 430, { patch: 860, strength: 0.7 })}
    {vignette()}
  </>
));

/** The same from near, for the opening. */
export const sofaCorner = painted('day', 'indoors', () => (
  <>
    {room({ wall: silk, pattern: 'panels', horizon: 950, floorColour: '#C98A58', skirting: '#E9C06A' })}
    {pane(330, 250, 300, 300, { curtain: '#E9C06A', round: 150 })}
    {slab(-70, 330, 250, 620, '#E9C06A')}
    {slab(-48, 352, 206, 598, '#4A2E55', { round: 4 })}
    {rug(440, 1200, 470, 130)}
    {halo(480, 740, 380, '#FFB3D0', 0.55)}
    {vignette()}
  </>
));

// ---------------------------------------------------------------- money

export const note = (x = 0, y = 0, turn = 0, scale = 1) =>
  put(shape(box(-25, -14, 50, 28, 3), paper, 4) + dot(0, 0, 8, '#3E9B57') + stroke('M-17 -5v10M17 -5v10', 3, '#3E9B57'), {
    x,
    y,
    turn,
    scale,
  });
/**
 * A bar is 52 wide at its foot and 24 tall. The pyramids below space bars 54 apart and 25 up, so a
 * change of shape here means changing those steps as well.
 */
const bar = (x: number, y: number, scale = 1) =>
  put(shape('M-26 12L-19 -12H19L26 12Z', gold, 4) + stroke('M-13 -4H8', 4, '#FFF3B0'), { x, y, scale });
const bundle = (x: number, y: number) => shape(box(x - 26, y - 11, 52, 22, 3), paper, 4) + fill(`M${x - 6} ${y - 9}h12v18h-12Z`, '#FFF6E4');
/**
 * The stack grows upwards from y in steps of 12, the height of one coin. The sideways shift runs
 * 0, 6, 3 and then repeats, which makes it look piled by hand yet the same at each drawing.
 */
const coins = (x: number, y: number, count: number) =>
  times(count, (i) => shape(box(x - 17 + ((i * 5) % 3) * 3, y - i * 12, 32, 12, 6), gold, 4));
const glint = (x: number, y: number, size = 16) => put(fill(star(4, size, 0.25), '#FFFFFF'), { x, y });
/**
 * Row 0 is the bottom one and has the most pieces, and each further row has one fewer, centred on
 * x 0. Three rows at a width of 54 give -54, 0, 54, then -27, 27, then 0. Lower rows are drawn
 * first, so upper pieces overlap them.
 */
const pyramid = (rows: number, draw: (x: number, y: number) => string, wide: number, tall: number) =>
  times(rows, (row) => times(rows - row, (i) => draw((i - (rows - row - 1) / 2) * wide, -row * tall)));

// ---------------------------------------------------------------- the hoards

const velvet = '#D9566B';
/**
 * The order is back to front: notes laid on the backrest before the cushions look stuffed behind
 * them, and those at y 78, laid before the base, stick out from under its edge at 76.
 */
export const sofa = (
  <>
    {limb('M-128 70v20M128 70v20', gold, 20)}
    {solid(
      'M-138 30V-46Q-136 -80 -70 -74Q0 -106 70 -74Q136 -80 138 -46V30Z',
      velvet,
      times(5, (i) => dot(-96 + i * 48, -40 - (i % 2) * 12, 4, '#9C3350')),
    )}
    {note(-70, 0, -50) + note(4, -4, 80) + note(76, 2, 30)}
    {both(solid(box(0, 6, 124, 38, 16), '#EC7585', '', 5))}
    {note(-34, 78, 70) + note(56, 78, 115)}
    {solid(box(-140, 40, 280, 36, 10), velvet, stroke('M-140 66H140', 6, gold), 5)}
    {both(solid('M118 76V6Q108 -26 140 -26T162 8V66Q162 76 150 76Z', velvet, dot(140, -4, 7, gold), 6))}
  </>
);

/**
 * The legs are two stacks of six coins. The top coin starts at 40 - 5 * 12 = -20 and the slab ends
 * at -18, so the slab just covers it. With fewer coins the table top would float.
 */
export const teaTable =
  coins(-52, 40, 6) +
  coins(50, 40, 6) +
  solid(box(-84, -42, 168, 24, 12), '#FFF6E4', stroke('M-50 -42l20 24M30 -42l14 24', 3, '#C9BFD6'), 4);
export const frozen = '#CDEBFA';
/**
 * The dumplings come before the dish so that its rim covers their undersides.
 */
export const plate =
  put(dumpling(frozen), { x: -24, y: -14, scale: 0.6, turn: -10 }) +
  put(dumpling(frozen), { x: 24, y: -14, scale: 0.6, turn: 10 }) +
  shape('M-60 -8H60Q50 8 26 8H-26Q-50 8 -60 -8Z', '#FFFFFF', 5);

/**
 * The two lines part the front at y 2 and 40, and the knobs at -17, 21 and 59 sit about the middle
 * of each drawer.
 */
const drawers =
  solid(box(40, -36, 52, 116, 5), walnut, stroke('M40 2h52M40 40h52', 4), 5) + times(3, (i) => dot(66, -17 + i * 38, 5, gold));
export const desk = (
  <>
    {thing('abacus', { x: -44, y: -88, size: 70 })}
    {thing('telephone', { x: 48, y: -82, size: 64 })}
    {fill('M-44 -40H44V50H-44Z', '#4A2A30')}
    {both(drawers)}
    {solid(box(-102, -58, 204, 26, 7), '#A56A44', '', 4)}
    {shape('M-90 -30h44l-4 22l-12 -6l-6 24l-12 -10l-10 14Z', gold, 3)}
    {shape('M10 -56h70l-12 12l-10 -4l-8 13l-16 -8l-14 6Z', gold, 3)}
    {glint(-70, -20, 14) + glint(52, -54, 14)}
  </>
);

export const airConditioner = (
  <>
    {note(-52, 44, 70) + note(6, 48, 100) + note(58, 42, 60)}
    {solid(box(-98, -40, 196, 76, 20), '#FBF8FF', stroke('M-80 12H80M-80 23H80', 4, '#A9A3C2'), 6)}
    {dot(72, -18, 6, '#4C9BE8')}
    {stroke('M-62 -28v26M-73 -22l22 14M-73 -8l22 -14', 4, '#4C9BE8')}
  </>
);
export const socket = shape(box(-24, -20, 48, 36, 8), '#4A3A55', 5);
/**
 * The wire hangs from 0, 0 and its loose end is at -36, 62. The scene sets its sparks by that:
 * from 128, 300 the end falls at 92, 362, and the flipped wire ends at 164, 362.
 */
export const wire = (colour: string) => limb('M0 0C-8 30 -44 20 -36 62', colour, 13);
export const spark = shape(star(7, 26, 0.42, 0.4), '#FFF06A', 4);

const spines = ['#E8564F', '#4C7FD8', '#F2A23C'];
/**
 * Here y is the line the books stand on, which is also the top of the board below them. Six places
 * 23 apart fill the case from -68 to 69.
 */
const shelfOfBooks = (y: number, row: number) =>
  times(6, (i) => {
    const x = -68 + i * 23;
    // Two neighbours in each row are real books, and the pair moves from row to row: places 0 and
    // 1, then 4 and 5, then 2 and 3. The rest of the places hold blocks of money.
    if ((i + row * 2) % 6 < 2) return shape(box(x, y - 66, 22, 66, 3), spines[(i + row) % 3], 4);
    return shape(box(x, y - 54, 22, 54, 2), paper, 4) + fill(`M${x + 2} ${y - 33}h18v12h-18Z`, '#FFF6E4');
  });
export const bookcase = (
  <>
    {solid('M-84 176V-150Q0 -196 84 -150V176Z', walnut)}
    {shape('M-70 158V-134H70V158Z', '#4A2A30', 4)}
    {times(3, (row) => shelfOfBooks(-48 + row * 98, row) + shape(box(-74, -48 + row * 98, 148, 13, 3), '#A56A44', 4))}
    {put(dumpling(gold), { y: -153, scale: 0.42 })}
  </>
);
/** Where something stood for years the silk has not faded. */
const unfaded = (outline: string) => fill(outline, '#1F7F6E', 0.4);
/**
 * The patch is 4 narrower on each side than the bookcase and no higher, so the bookcase hides it
 * while it stands. Its foot is at 590 + 124 = 714, a little above the horizon at 740.
 */
export const planks =
  unfaded('M-80 124V-150Q0 -192 80 -150V124Z') +
  put(solid(box(-9, -100, 18, 200, 3), '#A56A44', '', 4), { x: -26, y: 76, turn: 14 }) +
  put(solid(box(-70, -9, 140, 18, 3), walnut, '', 4), { y: 170, turn: -5 }) +
  stroke('M76 -156L10 -150M76 -156L26 -104M76 -156L70 -90M44 -153q8 10 6 24q14 -2 23 6M18 -151q16 16 14 41q22 -2 39 12', 3, '#FFFFFF');
/**
 * This too is the outline of the thing in front, drawn 4 smaller, and at 690 + 24 it ends at the
 * same 714 as the patch behind the bookcase.
 */
export const wallBehindSofa = unfaded('M-134 24V-46Q-132 -76 -70 -70Q0 -98 70 -70Q132 -76 134 -46V24Z');
const packet = solid('M-34 -24l8 4l8 -4l8 4l10 -4l10 4l8 -4l8 4l8 -4V24H-34Z', '#8C6BE0', put(dumpling(frozen), { y: 4, scale: 0.5 }), 4);
/**
 * Four packets lie in the lower row and the last two go on top of them at y 40. The turns come
 * from arithmetic, -25, 12, -1, -14, 23 and 10, so the litter looks careless but stays the same.
 */
export const emptyPackets = times(6, (i) =>
  put(packet, { x: [-104, -36, 36, 104, -66, 20][i], y: i < 4 ? 76 : 40, turn: ((i * 37) % 50) - 25 }),
);
export const deskMarks = thing('telephone', { x: -44, y: 62, size: 64, turn: -14 });

/**
 * The rail reaches much farther to the left than to the right, because the portrait is slid to the
 * left along it.
 */
export const rail = limb('M-170 0H76', '#C9A24A', 13);
/**
 * The rings are 108 above the middle of the picture. Hung at 380 they come to 272, which is where
 * the scene puts the rail, so the two have to be moved together.
 */
export const portrait = (
  <>
    {stroke('M-46 -84V-104M46 -84V-104', 5)}
    {both(shape(oval(46, -108, 10), '#FBF8FF', 4))}
    {solid(box(-76, -88, 152, 176, 10), gold, '', 6)}
    {solid(box(-60, -72, 120, 144, 4), '#453A7E', person({ ...aotian.tycoon, crop: 'bust', x: -8, y: 84, scale: 0.36, mouth: 'evil' }), 0)}
    {stroke('M-68 -18v36', 5)}
  </>
);
/**
 * At 128 by 144 the niche is smaller than the frame of 152 by 176, which therefore covers it until
 * it is slid aside.
 */
export const niche = solid(
  box(-64, -70, 128, 144, 8),
  '#5A3A58',
  stroke('M-64 -34H64M-64 2H64M-64 38H64M-20 -70v36M24 -34v36M-20 2v36M24 38v36', 4, '#452B48'),
  0,
);
/**
 * Two bars, one on them and one more on top make a tower. The shift by 58 brings its foot to 70,
 * just above the bottom edge of the niche at 74.
 */
export const goldBars = put(pyramid(2, bar, 54, 25) + bar(0, -50) + glint(22, -58), { y: 58 });

/**
 * The cord starts 640 above its thing, so for a lamp at 380 it begins at -260, well over the top
 * edge of the picture.
 */
const cord = (to: number) => stroke(`M0 -640V${to}`, 7);
const lampshade = solid('M-74 26Q-66 -40 0 -40T74 26Z', '#FFE6A0', stroke('M-34 -34L-42 26M0 -40V26M34 -34L42 26', 4, '#E0B060'), 6);
const diamond = (x: number, y: number, size = 50) => thing('gem', { x, y, size });
/**
 * The shade comes last and hides the end of the cord and the tops of the gems. The pull ring is
 * drawn twice, a wide stroke and a narrow golden one on it, which leaves an outline on both sides.
 */
export const lampUp =
  cord(-40) +
  diamond(-36, 22, 40) +
  diamond(34, 22, 40) +
  stroke('M0 20V66', 5) +
  stroke(oval(0, 80, 13), 12) +
  stroke(oval(0, 80, 13), 5, gold) +
  lampshade;
export const lampDown =
  stroke('M0 -110V-40', 7) +
  stroke('M-56 -10V30M0 -10V50M56 -10V30', 4) +
  diamond(-56, 40) +
  diamond(56, 40) +
  diamond(0, 56, 66) +
  put(lampshade, { y: -30 });
/**
 * This ends at -100, while the lowered lamp and the bare bulb both begin at -110. The overlap of
 * 10 keeps the cord looking whole whichever of them hangs there.
 */
export const lampCord = cord(-100);
export const bareBulb = stroke('M0 -110V-60', 7) + thing('bulb', { y: -36, size: 60, turn: 180 });
export const glitter = glint(-84, 20) + glint(80, 54, 20) + glint(-30, 84, 14) + glint(30, 10, 12);

const steel = '#6F7896';
const safeBody = limb('M-48 66v10M48 66v10', '#4A4468', 24) + solid(box(-72, -74, 144, 144, 14), steel);
export const safe =
  safeBody +
  shape(box(-54, -56, 108, 108, 8), '#939CB8', 5) +
  shape(oval(0, -2, 30), gold, 5) +
  dot(0, -10, 9) +
  fill('M-4 -8h8l5 24h-18Z', '#3B1B20');
/**
 * There is no body here. The dark inside has exactly the box of the closed door, so it must lie on
 * top of the safe at the same spot.
 */
export const openSafe =
  shape(box(-54, -56, 108, 108, 8), '#2B2140', 5) + solid('M56 -58L92 -72V70L56 54Z', '#939CB8', dot(76, 0, 8, gold), 3);
export const cash =
  times(4, (row) => bundle(-26 + (row % 2) * 3, 40 - row * 22) + bundle(26 - (row % 2) * 3, 40 - row * 22)) +
  note(-10, -44, -20) +
  note(-40, 62, 30);
export const key = thing('oldKey', { size: 96 });
export const keyRing = limb('M0 14V50', gold, 13) + stroke(oval(0, 0, 15), 17) + stroke(oval(0, 0, 15), 8, gold) + glint(18, -16, 14);

/**
 * The order is a contract with the list of finds in the scene, which takes these by index. The
 * sixth belongs to the portrait and shows the gold behind it, the seventh to the lamp and the
 * eighth to the safe.
 */
export const likenesses = [
  bold(sofa, 0.4),
  bold(teaTable, 0.7),
  bold(desk, 0.56),
  bold(airConditioner, 0.62),
  bold(bookcase, 0.34),
  bold(goldBars, { y: -30 }),
  diamond(0, 0, 110),
  cash,
];

// ---------------------------------------------------------------- all of it on a heap, which stands on 0, 0

const looseCoins = (count: number, top: number, tall: number) =>
  times(count, (i) => {
    // The coins are scattered by remainders instead of chance, so each drawing is the same. On the
    // heap, coin 1 lands at -123, -197 and coin 2 at 274, -38.
    const at = { x: -520 + ((i * 397) % 1040), y: top + ((i * i * 53) % tall), turn: ((i * 29) % 60) - 30 };
    return put(fill(oval(0, 4, 22, 12), '#D98E2B') + fill(oval(0, 0, 22, 12), '#FFE680') + fill(oval(0, 0, 7, 4), '#D98E2B'), at);
  });
export const heap = (
  <>
    {solid('M-740 40V-20Q-450 -250 -220 -240Q0 -330 220 -240Q450 -250 740 -20V40Z', '#F5B230', looseCoins(50, -250, 240), 0)}
    {put(pyramid(3, bar, 54, 25), { x: -250, y: -50, scale: 1.3 })}
    {put(pyramid(3, bundle, 54, 23), { x: 400, y: -50, scale: 1.3 })}
  </>
);
/** The front of the heap, deep enough to swim in. */
export const surf =
  solid(`M-720 300V0${times(9, () => 'q80 -44 160 0')}V300Z`, gold, looseCoins(44, 14, 270), 0) +
  diamond(-90, 20, 90) +
  diamond(60, 36, 70) +
  glint(-150, -20, 26) +
  glint(110, 6, 22);
export const ingot = bold(bar(0, 0), 2.4);

/**
 * Twelve wedges, 30 degrees apart and each about 13 wide, leave gaps broader than the rays. The
 * scene recolours them by replacing this exact white in the text, so the fill must stay written as
 * it is.
 */
export const beams = times(12, (i) => <path d="M0 0L-130 -1100H130Z" fill="#FFFFFF" transform={`rotate(${i * 30 + 8})`} />);
