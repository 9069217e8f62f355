/** What the farmhouse holds, and what becomes of it. */
import {
  animal,
  both,
  box,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thicken,
  thing,
} from 'art';
import { grain, tyre, wood } from 'art/things/materials';

/**
 * Also drawn small on the price tag below, so a change here shows on the brush and the moped too.
 */
export const note = put(thicken(piece('bankNote', { scale: 0.86 }), 0.6), { y: 40 });
/**
 * The pages reach from x -34 to 42 and the cover from -42 to 32, so 10 units of paper stick out on
 * the right; the thin line at x 36 falls in that strip.
 */
export const book = put(
  solid(box(-34, -44, 76, 92, 6), '#FFFDF5', stroke('M36 -36V40', 2, '#B8A48E')) +
    solid(box(-42, -48, 74, 90, 6), colours.blue, fill('M-42 -48h14v90h-14Z', '#2F5FA8') + stroke('M-14 20H18M-8 30H12', 4, '#FFFFFF')) +
    thing('bulb', { size: 40, x: 3, y: -14 }),
  { turn: -6 },
);
/**
 * The handle comes first, so that its inner end at x 44 disappears under the body, whose rim
 * reaches 54.
 */
export const pan =
  limb('M44 -22L88 -12', '#B8603A', 16) +
  solid('M-62 -30H54Q48 16 -4 16Q-56 16 -62 -30Z', '#5A5578') +
  shape('M-62 -30C-62 -48 54 -48 54 -30C54 -14 -62 -14 -62 -30Z', '#33304E', 5);
/**
 * Shares the pan's origin: its centre at x -4 is the middle of the pan's opening, which runs from
 * -62 to 54, so both must be placed at the same spot.
 */
export const rice =
  shape(puff(-4, -42, 44, 16, 9), '#FFE27A', 4) +
  dot(-24, -44, 4, colours.green) +
  dot(6, -48, 4, colours.red) +
  dot(20, -38, 4, colours.green);
/**
 * Stands on y 0 and grows upwards into negative y. Painting order matters: the fire goes over the
 * dark arch, and the top plate, from -132 to -112, goes last to cover the upper edge of the bricks
 * at -120.
 */
export const stove = (
  <>
    {shadow(76)}
    {solid(
      'M-62 -120H62L70 0H-70Z',
      '#C9705A',
      stroke('M-70 -90H70M-70 -60H70M-70 -30H70M-20 -120V-90M30 -90V-60M-48 -60V-30M48 -30V0', 3, '#8A4438'),
    )}
    {shape('M-30 -4V-44Q0 -78 30 -44V-4Z', '#3B1B20') + thing('fire', { size: 48, y: -30 })}
    {solid(box(-70, -132, 140, 20, 8), '#8A87A0')}
  </>
);
/**
 * The cabbages are painted before the wickerwork, so the front of the basket, which starts at y
 * -56, hides their lower parts and they seem to lie inside.
 */
export const basket = (
  <>
    {thing('cabbage', { size: 76, x: -28, y: -70, turn: -30 }) + thing('cabbage', { size: 80, x: 26, y: -74 })}
    {solid('M-62 -56H62L48 0H-48Z', '#D9B860', stroke('M-60 -38H60M-60 -19H60M-30 -56V0M0 -56V0M30 -56V0', 3, '#A07C34'))}
  </>
);
/**
 * The legs start at y -48, inside the seat that covers -60 to -42, so no gap shows where they
 * join.
 */
export const stool = shadow(60) + limb('M-36 -48L-44 -6M36 -48L44 -6', wood, 14) + solid(box(-58, -60, 116, 18, 7), '#DDA470');
export const leaflet = solid(
  box(-34, -44, 68, 88, 3),
  '#FFFDF5',
  put(fill(star(9, 24, 0.65), colours.red), { y: -14 }) + stroke('M-20 20H20M-20 31H10', 5, colours.blue),
  3,
);

/**
 * The dark box is the hole for the drawer. The paper's tip rises to y -163, 13 units above the
 * hole's upper edge at -150, so it still peeps out when `drawerFront` covers the hole.
 */
export const cabinet = (
  <>
    {shadow(66)}
    {solid(box(-58, -170, 116, 170, 6), wood, grain('M-40 -50H10M-10 -28H40'))}
    {solid(box(-64, -180, 128, 18, 6), '#DDA470')}
    {solid(box(-48, -150, 96, 62, 6), '#6B4430')}
    {/* A corner of paper is caught in the drawer. */}
    {shape('M0 -142L30 -163L42 -142Z', '#FFFDF5', 4)}
  </>
);
/**
 * Has the very same box as the dark hole in `cabinet`; change one and the other must follow, or
 * the shut drawer no longer fits.
 */
export const drawerFront = solid(box(-48, -150, 96, 62, 6), '#E8B884') + limb('M-20 -124Q0 -100 20 -124', colours.yellow, 10);
/**
 * Pulled out, the front and its handle sit 62 units lower than in `drawerFront`, and the front is
 * 116 wide instead of 96, as it is nearer. The dark shape widens from 96 to 116 to join the two.
 */
export const drawer =
  shape('M-48 -164H48L58 -84H-58Z', '#6B4430') +
  solid(box(-58, -88, 116, 62, 6), '#E8B884') +
  limb('M-20 -62Q0 -38 20 -62', colours.yellow, 10);

/**
 * The ledge is 14 thick around y -110, so it just covers the paper's lower edge at -116.
 */
export const easel =
  shadow(60) +
  limb('M-12 -270L-48 -6M12 -270L48 -6', wood, 14) +
  solid(box(-58, -256, 116, 140, 4), '#FFFDF5', '', 4) +
  limb('M-62 -110H62', '#95603F', 14);
/**
 * Hung on both the brush and the moped; its origin is the middle of the tag, so a tag placed at y
 * -66 has its top at -88.
 */
const priceTag = shape(box(-40, -22, 80, 44, 6), '#FFFDF5', 4) + put(note, { scale: 0.4 });
/**
 * The string ends at y -84, a little below the tag's top, and the tag is painted after it to cover
 * the end.
 */
export const brush = (
  <>
    {thing('palette', { size: 72, x: -18, y: -148 }) + thing('paintbrush', { size: 84, x: 22, y: -162 })}
    {stroke('M0 -104V-84', 3) + put(priceTag, { y: -66, turn: 8 })}
  </>
);
export const crayonHen = (
  <>
    {fill(puff(0, 8, 30, 24, 7), colours.orange) + dot(20, -24, 15, colours.orange)}
    {stroke('M14 -42l4 -8l5 8l6 -6', 6, colours.red) +
      stroke('M-8 30v18M10 30v18M-30 0l-14 -14M34 -24l10 4', 5, '#B8603A') +
      dot(23, -26, 3)}
    {dot(-34, -46, 11, colours.yellow)}
  </>
);
export const masterpiece = (
  <>
    {solid(puff(0, 0, 88, 92, 16), '#F2B93B')}
    {shape(box(-58, -62, 116, 124, 4), '#2F6A6A', 5)}
    {animal('rooster', { y: 56, scale: 0.5, face: 'smug' })}
    {thing('rosette', { size: 56, x: 66, y: 66 })}
  </>
);

// ---------------------------------------------------------------- the door and the yard

const leaf = solid(
  'M0 -290H146V0H0Z',
  '#B8503E',
  stroke('M36 -290V0M73 -290V0M110 -290V0', 3, '#843428') + put(shape('M0 -38L38 0L0 38L-38 0Z', colours.yellow, 4), { x: 76, y: -210 }),
);
export const door =
  both(leaf + <circle cx={26} cy={-120} r={14} {...inked('none', 6)} stroke={colours.yellow} />) +
  thing('feather', { size: 48, x: -70, y: -2, turn: 60 });
/**
 * Begins at x 146, where the closed leaf ends, so the door seems to turn on that edge. The far
 * side is taller, from -306 to 20, because it swings towards the viewer.
 */
export const openDoor = both(solid('M146 -290L168 -306V20L146 0Z', '#B8503E'));
/**
 * The posts lean and the roof beam climbs from -120 to -140, which makes the shelter look crooked
 * beside `henhouse`.
 */
export const hens =
  stroke('M-50 0L-56 -120L50 -140L52 0', 8, '#8A6A4C') +
  shape('M-68 -116L10 -146L22 -128L62 -146L60 -128L-62 -102Z', '#9A8A78', 4) +
  animal('chicken', { face: 'sad', scale: 0.6, y: 6 });
export const henhouse = (
  <>
    {solid('M-56 -60V-160L0 -204L56 -160V-60Z', '#FFE9B8', fill('M-20 -60V-124Q0 -150 20 -124V-60Z', '#6B4430')) +
      limb('M-66 -154L0 -208L66 -154', colours.red, 16) +
      limb('M-44 -56V-10M44 -56V-10', wood, 12)}
    {animal('chicken', { face: 'laugh', scale: 0.52, x: -14, y: 8 }) + animal('chick', { scale: 0.4, x: 44, y: 10 })}
  </>
);
export const moped = (
  <>
    {tyre(-42, 22) + tyre(46, 22)}
    {limb('M46 -30L32 -108H14', '#8A87A0', 10)}
    {solid(
      'M-66 -28Q-68 -72 -14 -68L-8 -38H18L26 -92H44L62 -36L22 -22Z',
      '#3FD0C0',
      fill('M-34 -62L-46 -44H-37L-42 -30L-24 -50H-33L-26 -62Z', colours.yellow),
      4,
    )}
    {shape(box(-62, -82, 54, 15, 7), '#4B4060', 4) + shape(box(36, -104, 18, 18, 9), colours.yellow, 4)}
  </>
);
/**
 * Built on the same `moped` as `sold`, so one picture can replace the other without the machine
 * moving.
 */
export const forSale = moped + stroke('M16 -108L2 -140', 3) + put(priceTag, { y: -160, turn: -10 });
export const sold = moped + thing('ribbon', { size: 60, x: -8, y: -112 }) + effect('sparkles', { scale: 0.5, y: -190 });

// ---------------------------------------------------------------- later

export const pets =
  shadow(110) +
  animal('shiba', { pose: 'sit', face: 'laugh', x: 44, scale: 0.72, flip: true }) +
  animal('chicken', { face: 'happy', x: -62, scale: 0.6 });
export const confetti = effect('confetti');
