/** The twelve tools. Those with a working end have it at 0, 0, and reach from there to the right. */
import { bold, box, colours, dot, fill, limb, puff, put, shape, solid, star, stroke } from 'art';

const steel = '#CBD5E6';

/**
 * The nozzle's hole sits near 0, 0, where the mist begins. With the cap the can spans -10 to 66
 * across and -14 to 158 down, so its middle is 28, 72, the figures the strip uses. The mark goes
 * to y 91, halfway down the white band from 54 to 128.
 */
const can = (colour: string, mark: string) => (
  <>
    {solid(box(6, -14, 40, 34, 8), '#fff')}
    {dot(10, -2, 5)}
    {solid(box(-10, 18, 76, 140, 22), colour, fill('M-10 54H66V128H-10Z', '#fff') + put(mark, { x: 28, y: 91 }))}
  </>
);
/**
 * Five petals, 360 / 5 = 72 degrees apart: the same dot 15 above the centre, turned about 0, 0.
 * The yellow heart comes last so that it covers their inner edges.
 */
const daisy = [0, 72, 144, 216, 288].map((turn) => put(dot(0, -15, 11, colours.pink), { turn })).join('') + dot(0, 0, 9, colours.yellow);
export const deodorant = can(colours.violet, daisy);
export const disinfectant = can(colours.blue, stroke('M-17 0H17M0 -17V17', 14, '#2FA866'));
export const mist = fill('M0 0L-90 -44V44Z', '#fff', 0.6) + fill(puff(-112, 0, 52, 54, 9), '#fff', 0.85);

/**
 * The head surrounds 0, 0 and the handle runs off to the right. Odd and even bristle dots swap
 * heights, which staggers the two rows.
 */
export const scrubber = (
  <>
    {limb('M40 0H170', '#D99A5B', 28)}
    {solid(
      box(-58, -40, 124, 80, 38),
      '#9A97AE',
      [-34, -14, 6, 26, 44].map((x, i) => dot(x, i % 2 ? -16 : 4, 5, '#615C7A') + dot(x - 4, i % 2 ? 20 : -22, 3.5, '#615C7A')).join(''),
    )}
  </>
);
/**
 * The seven grooves start at x -20, -10 + 12 and so on in steps of 22 up to 112, leaving the right
 * end plain as a grip.
 */
export const file = solid(
  box(-40, -18, 230, 36, 18),
  colours.pink,
  stroke([0, 1, 2, 3, 4, 5, 6].map((i) => `M${i * 22 - 20} 18l16 -36`).join(''), 3, '#C2527A'),
);
export const towel = (
  <>
    {solid(
      'M-80 -56Q0 -72 80 -56Q70 0 84 62Q0 78 -84 62Q-70 0 -80 -56Z',
      '#8FE0F0',
      stroke('M-90 26Q0 42 90 26M-90 44Q0 60 90 44', 8, '#fff'),
    )}
    {solid('M-80 -56Q0 -72 80 -56Q88 -30 76 -14Q0 -28 -76 -14Q-88 -30 -80 -56Z', '#B8F0FA')}
  </>
);
/**
 * The gap is half the opening: 16 puts the tips 32 apart, 4 only 8. The joined end at x 176 stays
 * put, so swapping two gaps looks like a squeeze.
 */
export const tweezers = (gap: number) =>
  shape(`M0 ${-gap}Q60 ${-gap - 22} 176 -8V8Q60 ${gap + 22} 0 ${gap}Q60 ${gap + 2} 136 0Q60 ${-gap - 2} 0 ${-gap}Z`, steel, 5);
export const cleaner =
  limb('M4 -10Q-4 6 22 4H70', steel, 12) +
  solid(box(62, -14, 124, 34, 16), colours.mint, stroke('M92 -14V20M110 -14V20M128 -14V20', 4, '#3FA890'));
export const needle =
  shape('M0 0L150 -8V8Z', steel, 4.5) + solid('M138 0A22 22 0 0 1 182 0A22 22 0 0 1 138 0Z', colours.red, dot(152, -8, 5, '#fff'));
/**
 * The jaws stand at plus and minus gap, but the lever's far end moves four times as far: gap 12
 * puts it at y -82, gap 1 at -38.
 */
export const clipper = (gap: number) => (
  <>
    {shape(`M0 ${gap}L4 ${gap + 20}L156 20V4L26 ${gap + 4}Z`, '#9FACC6', 5)}
    {shape(`M0 ${-gap}L4 ${-gap - 20}L156 -6V8L26 ${-gap - 2}Z`, steel, 5)}
    {limb(`M34 ${-gap - 22}L150 ${-34 - gap * 4}`, colours.yellow, 20)}
    {limb(`M34 ${-gap - 24}V${gap + 18}`, steel, 10)}
  </>
);
export const tube = (
  <>
    {shape(box(0, -11, 30, 22, 4), '#fff', 5)}
    {solid(
      'M26 -20L44 -32L170 -42V42L44 32L26 20Z',
      '#fff',
      fill('M70 -44H140V44H70Z', colours.green) + stroke('M92 0H118M105 -13V13', 9, '#fff') + stroke('M156 -42V42', 4),
    )}
  </>
);
/**
 * The path never turns back towards the left, so a horizontal fill can uncover it from end to end
 * like paste being squeezed out.
 */
export const paste = limb('M0 0Q30 -16 50 16T100 44T150 80T200 84', '#F2FFF0', 30);
export const brush =
  shape('M0 0Q16 -18 44 -9V9Q16 18 0 0Z', colours.red, 4.5) + limb('M46 0H84', '#fff', 11) + solid(box(82, -20, 84, 40, 10), '#4A3A6A');
/**
 * The bottle without a top. The open one adds a neck, the one on the strip a cap.
 */
const varnish = solid(
  'M-24 -16H24Q56 0 50 56Q48 70 30 70H-30Q-48 70 -50 56Q-56 0 -24 -16Z',
  colours.red,
  stroke('M-30 14Q-36 30 -33 48', 7, '#fff'),
);
export const openVarnish = shape(box(-16, -34, 32, 22, 4), steel) + varnish;
export const oil = (
  <>
    {shape(box(-15, -84, 30, 50, 6), '#FFE9A8')}
    {solid(
      'M-15 -44C-76 -20 -64 66 0 66S76 -20 15 -44Z',
      '#FFB92E',
      put(daisy, { y: 14, scale: 1.1 }) + stroke('M-36 -8Q-44 6 -42 22', 6, '#fff'),
    )}
  </>
);
/** Upside down: the script turns it over as it spreads. */
export const poured = put(
  fill('M-8 0Q-14 60 -50 90C-130 110 -130 210 -70 230C-70 310 10 320 30 250C120 250 130 130 50 96Q14 60 8 0Z', '#FFD34E', 0.8) +
    put(fill(star(4, 26, 0.3), '#fff'), { x: -30, y: 160 }),
  { turn: 180 },
);

/**
 * Shifts first and turns afterwards, so the tool turns about its middle. The file runs from -40 to
 * 190; with middle 75 it lies from -115 to 115.
 */
const slanting = (art: string, middle: number, scale = 0.56) => bold(put(art, { x: -middle }), { scale, turn: -42 });
/**
 * Centres in both directions: the oil reaches from -84 to 66, hence y -9.
 */
const upright = (art: string, x: number, y: number, scale: number) => bold(put(art, { x: -x, y: -y }), scale);

/** In the order of their numbers. */
export const onTheStrip = [
  upright(deodorant, 28, 72, 0.5),
  slanting(scrubber, 62, 0.46),
  slanting(file, 75, 0.48),
  upright(oil, 0, -9, 0.58),
  upright(towel, 0, 3, 0.5),
  slanting(tweezers(14), 88),
  upright(solid(box(-19, -86, 38, 74, 8), '#4A3A6A') + varnish, 0, -8, 0.56),
  slanting(cleaner, 92),
  upright(disinfectant, 28, 72, 0.5),
  slanting(tube, 92, 0.48),
  slanting(needle, 92, 0.6),
  upright(clipper(8), 78, -20, 0.54),
];
