/** What she lets it into, before and after. All lie around 0, 0. */
import { bold, both, box, dot, effect, fill, limb, puff, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';

/**
 * The rim comes second and covers the top of the body; stems that end between 6 and 26 vanish
 * behind it.
 */
const pot = solid('M-36 16H36L28 72H-28Z', '#FF9F3F') + solid(box(-42, 6, 84, 20, 6), '#FFB968', '', 3);
/**
 * The root is at 0, 0 and the tip at -96, so `turn` swings a frond around its root.
 */
const frond = (colour: string) => solid('M0 0C-30 -30 -22 -76 0 -96C22 -76 30 -30 0 0Z', colour, stroke('M0 0V-74', 4, '#00000040'), 4);
/**
 * The list runs from the outermost pair to the upright frond, which ends up in front. That one has
 * turn 0, which is falsy, and so gets full size where the others get 0.86. The pot is added last
 * to hide the roots at y 12.
 */
export const plant = [-48, 48, -22, 22, 0].map((turn) => bold(frond('#4FD06A'), { turn, y: 12, scale: turn ? 0.86 : 1 })).join('') + pot;
/**
 * Each withered frond hangs from the end of a stem, -30, -36 or 36, -44, turned 160 degrees so
 * that its tip points down. Move a stem and its frond must follow.
 */
export const deadPlant =
  stroke('M0 10Q0 -50 -30 -36M0 10Q6 -70 36 -44', 7, '#9A7A3A') +
  bold(frond('#B8923F'), { x: -30, y: -38, turn: -160, scale: 0.55 }) +
  bold(frond('#B8923F'), { x: 36, y: -46, turn: 160, scale: 0.55 }) +
  pot +
  both(stroke('M8 36l12 12m0 -12l-12 12', 4)) +
  stroke('M-8 60H8', 4);

/**
 * `d` is the outline of the body. It has to start at -10, -40 and end at 12, -40, because the
 * yellow tie is drawn over that neck last and covers the join with the tuft.
 */
const binBag = (d: string) =>
  solid('M0 -36L-30 -70L-4 -62L8 -78L16 -60L34 -66Z', '#6E7488', '', 3) +
  solid(d, '#6E7488', stroke('M-8 -32Q-34 -6 -32 20M10 -30Q24 -10 22 8', 5, '#B4BAD0')) +
  limb('M-12 -40H14', '#FFD34E', 6);
export const bag =
  binBag('M-10 -40C-60 -16 -70 52 -44 54H46C72 50 58 -18 12 -40Z') + stroke('M34 -24L60 -48M42 -42l10 12M50 -50l10 12', 5, '#FFF3DC');
/**
 * Same neck as the full bag, but with the sides pulled in to 44 and 46 where the full one has 80
 * and 82; the top therefore stays put when one replaces the other.
 */
export const liftedBag = binBag('M-10 -40C-44 -6 -56 70 0 70S46 -6 12 -40Z');
export const fullBag = binBag('M-10 -40C-80 -30 -74 68 0 68S82 -30 12 -40Z');

/**
 * The bars are far wider than a leg, so they are handed to `solid` as the inner drawing instead of
 * being laid on top.
 */
const stripes = times(6, (i) => stroke(`M-70 ${i * 24 - 50}H70`, 10, '#FFFFFF'));
/**
 * One leg is written out and `both` supplies the other. Its inner edge lies at -1, a little past
 * the middle, so that no gap shows between the halves.
 */
export const stockings = both(solid('M-1 -70H32L28 50L50 60Q54 76 36 74L10 68L6 -30H-1Z', '#FF6FA5', stripes, 3));
export const fullStockings = both(solid('M-1 -62H34C72 -30 62 20 48 46L70 54Q74 76 50 74L22 66C0 30 6 0 4 -16H-1Z', '#FF6FA5', stripes, 4));
/**
 * Stands on 0, 0 and rises to -196, unlike the pieces that are centred there.
 */
export const rack = limb('M0 0V-196M-44 -196H44M-34 0H34', '#FFD34E', 7);

/**
 * `size` is the upright radius; the width is 0.86 of it. For 44 that gives a half width of about
 * 38 and a knot from 44 to 60, drawn first so that the balloon covers its tip.
 */
const balloonOf = (size: number, colour: string) =>
  shape(`M0 ${size}l-9 16h18Z`, colour, 4) +
  solid(oval(0, 0, size * 0.86, size), colour, stroke(`M${-size / 2} -8q2 -20 18 -26`, 6, '#FFFFFF'));
/**
 * The string starts at 56, inside the knot, and is drawn first so that the knot hides its end. A
 * different size needs a different start.
 */
export const balloon = stroke('M0 56q-12 34 -4 70t-40 94', 4, '#FFF3DC') + balloonOf(44, '#FFD34E');
export const fullBalloon =
  balloonOf(58, '#BCD95A') + both(stroke('M10 -8l14 12m0 -12l-14 12', 4)) + stroke('M-18 28q6 -8 12 0t12 0t12 0', 4);

/**
 * The crown follows the brim so that it hides the brim's middle.
 */
export const sunHat =
  solid(oval(0, 12, 74, 20), '#FFDF8A', '', 4) +
  solid('M-38 10C-42 -48 42 -48 38 10Q0 22 -38 10Z', '#FFDF8A', stroke('M-42 2Q0 14 42 2', 14, '#F2545B'), 4);
export const heatPack =
  solid(box(-36, -44, 72, 88, 12), '#FFF3DC') + shape(box(-26, -34, 52, 68, 8), '#FF9F3F', 3) + thing('fire', { size: 48 });
/** The one that was talked out of it. */
export const sleepingWind =
  bold(heatPack, { turn: 90, scale: 0.7, y: 22 }) +
  solid(puff(0, -12, 34, 22, 7), '#BCD95A', both(stroke('M5 -14q7 8 14 0', 4)), 4) +
  effect('sleep', { scale: 0.4, x: 34, y: -52 });

const purse = solid('M-46 -22H46L56 44H-56Z', '#B06CF0');
/**
 * Strap, body, flap, clasp, from back to front. The body is the same `purse` as in the open bag,
 * so opening it does not shift it.
 */
export const handbag =
  limb('M-26 -22C-28 -72 28 -72 26 -22', '#FFD34E', 7) +
  purse +
  solid('M-48 -26H48L50 6Q0 30 -50 6Z', '#D3A4FF', '', 4) +
  shape('M-13 22L0 2L13 22Z', '#FFD34E', 4);
/**
 * The dark lining goes behind the purse, whose upper edge at -22 closes it off.
 */
export const openHandbag = solid('M-46 -22L-42 -56Q0 -78 42 -56L46 -22Z', '#7440B0') + purse;

export const perfume =
  solid(oval(30, -38, 15, 12), '#B06CF0', '', 3) +
  solid(box(-11, -48, 28, 26, 5), '#FFD34E', '', 3) +
  solid('M-14 -24H18L38 2L22 40H-18L-34 2Z', '#FF9FD0', stroke('M-18 2L-8 -12', 6, '#FFFFFF'));
/**
 * Scaled by 0.6 and raised by 16, the bottle reaches from about -46 to 8. The cloth starts at -14
 * and is drawn over it, so some 32 units stick out.
 */
export const pocket = bold(perfume, { scale: 0.6, y: -16 }) + solid('M-24 -14H26V18L1 30L-24 18Z', '#A8CCFF', dot(1, 0, 4), 3);
export const spilt = (
  <>
    {shape(puff(0, 30, 62, 14, 7), '#FF9FD0', 4)}
    {bold(shape(star(4, 20, 0.5, 0.4), '#FFE3F4', 4), { x: -22, y: 22 }) + bold(shape(star(3, 18, 0.5), '#FFE3F4', 4), { x: 26, y: 22 })}
    {fill(puff(0, -26, 60, 40, 8), '#FFB8E0', 0.7)}
    {thing('rose', { size: 64, y: -30 })}
  </>
);

/**
 * The sleeves come first and start inside the shoulders, which lets the body cover their upper
 * ends.
 */
export const coat = (
  <>
    {both(limb('M40 -64Q76 -30 76 30', '#FFC21F', 30))}
    {solid('M-44 -78H44L62 90H-62Z', '#FFC21F', stroke('M0 -30V90', 4) + stroke('M-60 12H60', 14, '#D98A10'))}
    {both(shape('M0 -28L16 -80L40 -70L26 -52L32 -42Z', '#FFE27A', 4))}
    {dot(14, 40, 5) + dot(14, 66, 5)}
  </>
);
/**
 * The grip is at 0, 0 and the head some 240 above it, so a turn swings the mallet from the hand.
 * The handle ends at -200, behind the head.
 */
export const mallet = (
  <>
    {limb('M0 30V-200', '#FFD34E', 18)}
    {solid(box(-84, -290, 168, 104, 20), '#F2303F', stroke('M-64 -290V-186M-44 -290V-186M44 -290V-186M64 -290V-186', 5, '#9E1830'))}
    {solid(box(-26, -296, 52, 116, 10), '#FFD34E', '', 5)}
  </>
);
/**
 * 0, 0 is where the string is tied. The tag is shifted to 14, 40 so that its point meets the
 * string's lower end at 14, 44.
 */
export const priceTag =
  stroke('M0 0L14 44', 4) +
  bold(
    shape('M0 0L24 20V76H-24V20Z', '#FFFFFF', 5) +
      stroke('M-12 60L12 32', 5, '#F2303F') +
      dot(-9, 36, 5, '#F2303F') +
      dot(9, 58, 5, '#F2303F'),
    { x: 14, y: 40, turn: -14 },
  );
