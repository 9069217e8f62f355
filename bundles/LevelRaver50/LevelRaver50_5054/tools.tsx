/** Twelve things that were never meant to cut a rope. */
import { around, both, clear, colours, dot, effect, fill, inked, limb, puppet, put, shape, solid, stroke, thing } from 'art';

const steel = '#DCE4F2';
/**
 * Shared with the long nails on her hand, so the clipped nail matches them.
 */
export const varnish = '#E02A8C';

/**
 * Four copies of one vane at 0, 90, 180 and 270 degrees around 0, 0.
 */
const vanes = [colours.red, colours.yellow, colours.green, colours.blue]
  .map((colour, i) => put(shape('M0 0V-50Q34 -44 28 -14Z', colour, 4), { turn: i * 90 }))
  .join('');
/**
 * The wheel is a part of its own and turns around its hub while the stick keeps still. A full 360
 * ends where 0 began, so the loop has no seam; 'animation' is ten times as fast as 'idle'.
 */
export const pinwheel = puppet({
  parts: { stick: { art: limb('M0 0L-44 96', '#FFFFFF', 8) }, 'm-fengchetou': { art: vanes + dot(0, 0, 7) } },
  animations: {
    idle: { duration: 2, even: true, parts: { 'm-fengchetou': { turn: [0, 120, 240, 360] } } },
    animation: { duration: 0.2, even: true, parts: { 'm-fengchetou': { turn: [0, 120, 240, 360] } } },
  },
});

export const nail = shape('M-46 22Q-6 -40 52 -14Q0 -14 -30 34Z', varnish, 5) + stroke('M-26 8Q-10 -14 10 -18', 4, '#FFB8DE');
export const clipper = (
  <>
    {shape('M-48 -8Q-44 -14 -30 -12L50 8V18L-30 26Q-44 26 -48 16L-34 14L20 12L-34 0Z', steel, 5)}
    {limb('M-26 -20V22', '#9AA6BC', 7)}
    {solid('M-32 -16L-28 -28L40 -46Q54 -42 46 -30Z', '#6FD9C0', '', 3)}
  </>
);
export const shard = shape('M-38 40L-18 -14L26 -48L18 -4L40 34L4 24Z', '#D8F4FF', 5) + stroke('M-14 14L8 -16', 5, '#FFFFFF');
export const axe = thing('axe', { size: 108 });

export const magnifier = (
  <>
    {limb('M16 16L44 44', '#9A6240', 15)}
    <circle cx="-10" cy="-10" r="34" {...inked('#CFEFFF', 15)} />
    <circle cx="-10" cy="-10" r="34" fill="none" stroke={colours.yellow} stroke-width="6" />
    {stroke('M-28 -12Q-26 -26 -12 -28', 5, '#FFFFFF')}
  </>
);
/**
 * The beam narrows to a point at 10, 0, right where the flame sits, so lens, light and fire have
 * to be moved together.
 */
export const burningGlass = (
  <>
    {fill('M-100 -66L-50 -110L10 0Z', clear('#FFF08A', 0.9))}
    {put(effect('flame'), { x: 10, y: 10, scale: 0.5 })}
    {put(magnifier, { x: -70, y: -84, flip: true })}
  </>
);

/**
 * The splinters start 54 units from the middle, which leaves room there for the tool.
 */
export const chips = around(6, shape('M-4 -54L0 -76L6 -54Z', '#F2CB8A', 3));

/**
 * The pupil is 0.45 of the radius, 4.5 for an eye of 10, and sits one unit off centre.
 */
const eye = (x: number, y: number, radius: number) =>
  <circle cx={x} cy={y} r={radius} {...inked('#FFFFFF', 4)} /> + dot(x + 1, y + 1, radius * 0.45);

export const lobster = thing('lobster', { size: 120 }) + both(eye(10, -20, 10));

/**
 * The body comes last and covers the hinges of jaw and tail. Both parts turn around their joints,
 * and their first and last angles agree, so the biting repeats smoothly.
 */
export const piranha = puppet({
  parts: {
    tailFin: { art: shape('M-36 0L-72 -30Q-60 0 -72 30Z', '#5E7FA8', 5), joint: [-36, 0] },
    jaw: {
      art: shape('M20 18L26 2L33 16L41 0L47 14L56 -2L58 18Z', '#FFFFFF', 3) + shape('M0 12L60 16Q50 42 4 38Z', '#F0603C', 5),
      joint: [4, 20],
    },
    body: {
      art: (
        <>
          {shape('M-26 -30L-16 -56L14 -40Z', '#5E7FA8', 5)}
          {shape('M22 -8L28 8L35 -8L42 6L48 -10Z', '#FFFFFF', 3)}
          {solid(
            'M-46 0Q-30 -46 14 -42Q44 -36 54 -10L14 -2L16 38Q-30 44 -46 0Z',
            '#7FA3C8',
            fill('M-50 14Q-10 4 20 14V50H-50Z', '#F0603C'),
            4,
          )}
          {eye(22, -22, 11) + stroke('M8 -38L36 -27', 5)}
        </>
      ),
    },
  },
  animations: { animation: { duration: 0.3, parts: { jaw: { turn: [26, -6, 26] }, tailFin: { turn: [-12, 12, -12] } } } },
});

/**
 * Common to both states of the bag, which stand on the same spot, so opening it changes just the
 * flap.
 */
const bag = solid(
  'M-52 -76H52L58 -14Q58 0 44 0H-44Q-58 0 -58 -14Z',
  '#8C6BE0',
  dot(-26, -30, 8, '#FFFFFF') + dot(4, -16, 8, '#FFFFFF') + dot(32, -34, 8, '#FFFFFF'),
);
export const shutBag = (
  <>
    {limb('M-34 -76Q0 -134 34 -76', '#5E45A8', 9)}
    {bag}
    {solid('M-52 -78H52Q50 -38 0 -34Q-50 -38 -52 -78Z', '#B79CF5', stroke('M0 -44V-68M-10 -58L0 -68L10 -58', 5, '#FFFFFF'), 4)}
  </>
);
/**
 * The order makes the depth: the raised flap lies behind the bag, the dark opening over its upper
 * edge, and the bottle on top.
 */
export const openBag =
  solid('M-50 -78H50Q48 -118 0 -122Q-48 -118 -50 -78Z', '#B79CF5', '', 4) +
  bag +
  <ellipse cy="-76" rx="52" ry="13" {...inked('#3E2C78', 5)} /> +
  thing('babyBottle', { size: 50, x: -26, y: -96, turn: 24 });
