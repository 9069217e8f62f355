/** The household, before and after. All stand on 0, 0 unless they say otherwise. */
import { around, both, box, dot, effect, fill, limb, person, piece, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { halo, oval, times } from 'art/places/brush';
import { digits } from 'art/things/digits';
import { bamboo, snow } from './cottage';
import { grandma } from './family';

const plank = '#A88C74';
const coral = '#FF6C5C';

export const bankNote = thicken(piece('bankNote', { colour: '#FFB868', y: 36, scale: 0.78 }), 0.6);
export const steam = stroke('M-20 0q-10 -12 0 -22t0 -22M20 0q-10 -12 0 -22t0 -22', 7, '#FFFFFFD0');

/**
 * The nine stripes start at i * 28 - 112, which runs from -112 to 112, exactly the width of the
 * mattress at its back edge. Change the count and the step has to change with it.
 */
export const oldBed = (
  <>
    {shadow(140)}
    {limb('M-122 -4V-120M122 -4V-170', '#7C6058', 16) + limb('M122 -150L92 -160', '#7C6058', 12)}
    {solid(
      'M-112 -108H112L128 -62V-40Q0 -20 -128 -40V-62Z',
      '#C0B498',
      stroke(
        times(9, (i) => `M${i * 28 - 112} -110v90`),
        7,
        '#8C94A8',
      ) + shape(box(56, -64, 34, 24, 2), '#C8707C', 3),
    )}
    {stroke('M-96 -96c-22 -6 20 -12 0 -16c-22 -6 20 -12 0 -16c-22 -6 18 -12 2 -18M-20 -30l-6 16M-4 -28l4 18', 4, '#D8E0F0')}
  </>
);
/**
 * Six seams at i * 42 - 104 run from -104 to 106, inside the rounded ends of a mattress that
 * reaches from -140 to 140. The palm is added afterwards and so lies over the headrest end.
 */
export const airBed = (
  <>
    {shadow(146)}
    {solid(
      box(-140, -104, 280, 96, 44),
      '#FF8CB4',
      stroke(
        times(6, (i) => `M${i * 42 - 104} -100q-12 46 0 90`),
        4,
        '#D85C8C',
      ) + stroke('M-110 -84H100', 7, '#FFFFFF80'),
    )}
    {limb('M-108 -70Q-140 -110 -116 -146T-122 -196', '#FF8CB4', 24)}
    {shape('M-140 -210Q-176 -204 -170 -170Q-158 -188 -136 -186Z', '#FFFFFF', 4) +
      shape(oval(-124, -200, 21), '#FF8CB4') +
      dot(-130, -205, 4)}
  </>
);

// ---------------------------------------------------------------- the cabinet

export const cabinet =
  shadow(74) +
  both(limb('M50 -20V-4', '#7C6058', 14)) +
  solid(box(-62, -126, 124, 110, 5), '#B07C5C', fill('M-62 -112H52V-56H-62Z', '#4C3038') + stroke('M-44 -36H44', 4, '#7C5040')) +
  solid(box(-70, -138, 140, 18, 6), '#C8946C', '', 4);
/**
 * Shared by both states, so that the front looks the same shut and open. The handle is on the
 * left, the side to which the drawer is pulled.
 */
const drawer = limb('M-66 -96H-80V-72H-66', '#C3CADB', 7) + solid(box(-68, -112, 122, 56, 4), '#E8B884', '', 5);
/**
 * The white corner comes before the drawer in the string and is therefore painted behind it, as if
 * paper were caught inside. The arrow comes after it, on the front, and points left, the way the
 * solution slides.
 */
export const shutDrawer =
  shape('M14 -110L26 -132L50 -122L46 -110Z', '#FFFFFF', 4) + drawer + fill('M-44 -84L-18 -102V-91H30V-77H-18V-66Z', '#B8543C');
/**
 * Moves the front from -68..54 to -172..-50, clear of the cabinet's left side. Its middle is then
 * at -111, which is why paper and medicine are placed at x -112 in the scene. Corner and arrow are
 * left out here.
 */
export const openDrawer = put(drawer, { x: -104 });
/**
 * Drawn around 0, 0 and scaled before it is moved, so x and y stay the middle of the cross at any
 * size. Its arms span 28: at 0.75 that makes 21 on the medicine, at 2.4 about 67 on the large
 * bill.
 */
const cross = (x: number, y: number, scale: number) => put(stroke('M-14 0H14M0 -14V14', 11, '#28B078'), { x, y, scale });
export const paper = solid('M-34 10V-82H20L36 -66V10Z', '#FFFFFF', cross(0, -54, 0.9) + stroke('M-20 -24H22M-20 -12H10', 4, '#E04850'), 4);
export const medicine =
  solid(box(-26, -64, 52, 72, 12), '#FFB040', fill('M-26 -48H26V-10H-26Z', '#FFFFFF') + cross(0, -29, 0.75), 4) +
  shape(box(-19, -80, 38, 18, 4), '#FFFFFF', 5);

/** The doctor's bill from close up, around its middle: what ails her, what helps, and what that costs. */
export const bill = put(
  solid(
    'M-240 -320H180L240 -260V320H-240Z',
    '#FFFDF4',
    cross(-160, -246, 2.4) +
      stroke('M-90 -266H130M-90 -226H60', 14, '#B8C8D0') +
      stroke('M-200 -176H200M-200 130H200', 4, '#B8C8D0') +
      person({ ...grandma, face: 'scared', extra: 'none', crop: 'head', scale: 0.66, x: -124, y: -10 }) +
      thing('snowflake', { size: 64, x: -180, y: -116 }) +
      thing('thermometer', { size: 84, x: -70, y: 66 }) +
      stroke('M-20 -20H36M14 -44L38 -20L14 4', 11, '#28B078') +
      thing('sun', { size: 120, x: 140, y: -92 }) +
      thing('palm', { size: 130, x: 124, y: 42 }) +
      thing('coin', { size: 84, x: -160, y: 216 }) +
      digits(9999, { colour: '#E04850', scale: 2, x: 44, y: 212 }) +
      stroke('M-90 276H180M-70 292H160', 5, '#E04850'),
  ),
  { turn: -3 },
);

/**
 * The seven finger holes are first repeated around 0, 0 at radius 9 and only then moved up by 22
 * to the middle of the dial. Moved first, they would be spread around the foot of the phone
 * instead.
 */
export const oldPhone =
  solid('M-42 0L-28 -46H28L42 0Z', '#586C68', '', 5) +
  shape(oval(0, -22, 15), '#E8E0C8', 4) +
  put(around(7, dot(0, -9, 2.5)), { y: -22 }) +
  limb('M-40 -54Q-38 -68 -20 -68H20Q38 -68 40 -54', '#586C68', 17) +
  shape('M-8 -78H8V-58H-8Z', '#F0D8A8', 3) +
  stroke('M44 -50q22 6 8 16q22 4 6 16q20 6 8 20l-6 8m6 -8l10 6', 3.5, '#D8E0F0');
/**
 * All parts are put together upright and turned as one, so screen, sun and digits keep their
 * places in the case.
 */
export const newPhone = put(
  solid(box(-34, -112, 68, 112, 12), '#FFFFFF', '', 4) +
    shape(box(-26, -102, 52, 88, 6), '#58C8F8', 3) +
    thing('sun', { size: 40, y: -76 }) +
    digits(30, { y: -36, scale: 0.56 }),
  { turn: 6 },
);

// ---------------------------------------------------------------- table, pot and fan

export const oldTable = (
  <>
    {shadow(90)}
    {limb('M-62 -60L-68 -4M60 -50V-30', '#7C6058', 15) + times(2, (i) => shape(box(38 + i * 4, -14 - i * 14, 46, 14, 2), '#B87058', 4))}
    {put(solid('M-76 -98H76L94 -62V-48H20L10 -58L0 -48H-94V-62Z', plank, stroke('M-94 -62H94M-84 -80H84', 3, '#6C5444')), { turn: 4 })}
    {solid('M-50 -112H-22L-16 -102L-8 -112H14Q8 -80 -18 -80T-50 -112Z', '#C8D0DC', '', 4)}
    {stroke('M30 -80H70M40 -88V-72M50 -88V-72M60 -87V-73', 3.5, '#FFFFFF')}
  </>
);
/**
 * Only the right leg is drawn, and `both` adds its mirror image. The fruit comes last so that it
 * stands on the table top instead of vanishing behind it.
 */
export const fruitTable = (
  <>
    {shadow(94)}
    {both(limb('M58 -50L66 -4', bamboo, 16))}
    {solid('M-104 -68Q-60 -100 30 -96Q96 -92 112 -68Q90 -42 20 -42Q-70 -40 -104 -68Z', '#30C8C0', stroke('M-110 -68H116', 10, '#FFFFFF'))}
    {thing('pineapple', { size: 92, x: -4, y: -114 }) +
      thing('melon', { size: 62, x: -60, y: -88 }) +
      thing('coconutDrink', { size: 72, x: 58, y: -100 })}
  </>
);

/** Today's menu is a snowball. */
export const oldPot = (
  <>
    {shadow(70)}
    {limb('M-52 -4L46 -18M52 -4L-46 -18', '#5C4840', 13)}
    {solid(oval(0, -88, 30), snow, '', 6) + limb('M26 -80L62 -124', '#C8A078', 9)}
    {both(limb('M52 -70H70V-54H50', '#585468', 7))}
    {solid(
      'M-56 -78H56Q62 -18 0 -18T-56 -78Z',
      '#585468',
      stroke('M24 -60l-10 14l12 10', 3) + shape(box(-36, -54, 26, 20, 2), '#A0A0B0', 3),
    )}
    {shape('M-60 -84H60V-72H40l-6 18l-6 -18H-20l-7 14l-6 -14H-60Z', '#DDF6FF', 4)}
  </>
);
/**
 * Order makes the depth: glow and shadow, then the fire, then the food, and the front of the pot
 * after that. Lobster and corn sit at about -100 and the rim at -76, so the pot hides their lower
 * parts and they seem to stick out of it.
 */
export const hotPot = (
  <>
    {halo(0, -30, 110, '#FF9030', 0.6) + shadow(70)}
    {solid('M-40 0L-28 -36H28L40 0Z', '#C8783C') + effect('flame', { scale: 0.18, y: -16 })}
    {thing('lobster', { size: 78, x: -34, y: -100, turn: -18 }) + thing('corn', { size: 56, x: 48, y: -94 })}
    {solid('M-6 -70L0 -130H22L28 -70Z', '#F0A858', '', 4)}
    {solid('M-76 -76H76Q70 -30 0 -30T-76 -76Z', '#F0A858', stroke('M-70 -56H70', 4, '#B86830')) + limb('M-76 -76H76', '#FFCC80', 10)}
  </>
);

/**
 * Foot and pole for fan and heater alike. The pole ends at -120, where a head around -140 covers
 * its top; a head much smaller than theirs (radius 62 and 56) would show the end.
 */
const stand = (colour: string) => shadow(56) + limb('M0 -14V-120', colour, 16) + solid('M-46 0Q-42 -26 0 -26T46 0Z', colour, '', 5);
export const fanStand = stand('#78A090') + dot(-14, -11, 4, coral) + dot(4, -11, 4, '#FFFFFF') + shape(oval(0, -140, 62), '#C8E8FF50', 5);
/**
 * Three blades around 0, 0, a node of their own in the scene, between the stand with its pale disc
 * and the cage.
 */
export const blades = around(3, shape('M0 0Q-34 -30 -12 -50Q30 -56 20 -22Z', '#A8D8C8', 4));
/**
 * Spokes run from 14 to 61, from just outside the hub (radius 12) to just inside the rim (62).
 * Icicles and wind lines belong to the cage, so they are not tied to the blades.
 */
export const fanCage =
  around(12, stroke('M0 -14V-61', 2)) +
  shape(oval(0, 0, 12), '#78A090', 4) +
  shape('M-40 46l4 34l12 -24ZM16 60l10 32l10 -42Z', '#DDF6FF', 3) +
  stroke('M-70 -30h-36M-76 0h-50M-70 30h-32', 5, '#E0F6FF');
/**
 * The halo comes first so that it shines from behind the pole.
 */
export const heaterStand = halo(0, -140, 150, '#FFB030', 0.8) + stand('#FFFFFF');
/**
 * Ten rays, 36 degrees apart, reach from radius 52 to 84. The face has radius 56 and covers their
 * inner ends, which leaves no gap. They are separate from it because the scene rocks the rays
 * while the face stays upright.
 */
export const rays = around(10, shape('M-17 -52L0 -84L17 -52Z', '#FF9030', 5));
/**
 * The glasses are mirrored from one lens, but the two glints on them are written out: mirrored,
 * they would slant in opposite directions.
 */
export const heaterFace =
  solid(oval(0, 0, 56), '#FFD840') +
  both(shape('M4 -18H40Q40 10 22 10T4 -18Z', '#3B1B20', 4)) +
  stroke('M-52 -18H52M-20 24Q0 42 20 24', 5) +
  stroke('M-30 -10l8 8M14 -10l8 8', 3, '#FFFFFF');

/** The girl has built herself a mum, to be going on with. */
export const snowMum = (
  <>
    {shadow(70)}
    {limb('M-40 -110L-78 -150M40 -110L80 -140', '#7C6058', 8)}
    {solid('M-66 0Q-84 -70 -40 -132H40Q84 -70 66 0Z', snow, dot(0, -92, 5) + dot(0, -62, 5))}
    {solid('M-54 -112Q-70 -220 0 -222T54 -112Z', '#A87C58', stroke('M-44 -190V-116M44 -190V-116M0 -222V-200', 3, '#6C4C38'))}
    {solid(oval(0, -160, 40), snow) + both(dot(14, -168, 5)) + stroke('M-14 -142Q0 -132 14 -142', 4, '#E04860')}
    {shape('M0 -162L30 -154L0 -150Z', '#FF8C32', 3) + limb('M-34 -120Q0 -106 34 -120M26 -114l8 34', '#9C6CE8', 14)}
  </>
);
/**
 * Lifted by 52, about half its size, to stand on 0 and not be centred there.
 */
export const suitcase = thing('suitcase', { size: 110, y: -52 });
/**
 * Seven flags are drawn to the right of 0, mirrored, and then moved to the middle at x 375, which
 * makes fourteen. The heights are read off the right half of the string: flag 0 hangs at x 389, y
 * 308, flag 6 at x 665, y 399. Its upper edge drops by 14 - i * 2, steep near the middle and
 * almost level at the end, as the string does. Another flag needs another height in the list.
 */
export const bunting =
  stroke('M30 400Q200 400 375 300Q550 400 720 400', 4, '#FFFFFF') +
  put(
    both(
      times(7, (i) =>
        shape(
          `M${i * 46 + 14} ${[308, 332, 352, 369, 383, 393, 399][i]}l32 ${14 - i * 2}l-20 32Z`,
          [coral, '#FFD840', '#30C8C0', '#9C6CE8'][i % 4],
          4,
        ),
      ),
    ),
    { x: 375 },
  );
