/** What the new hut is made of. */
import { dot, fill, limb, shape, solid, stroke } from 'art';
import { dice, oval, times } from 'art/places/brush';

/**
 * Also the default colour of the whipped cream, so a change here reaches every swirl drawn without
 * a colour of its own.
 */
export const icing = '#FFF8EC';
export const strawberry = '#FF8CB4';
export const cherryRed = '#E83C58';
export const chocolate = '#7C4430';
export const sponge = '#F8CC78';
/**
 * Users count on five entries, through i % 5 and fixed picks up to sweets[4]. A shorter list would
 * give undefined colours, and a sixth entry would not be reached by the remainder.
 */
export const sweets = ['#FF5C7C', '#FFD840', '#48D0B0', '#58B0FF', '#B084F4'];

/**
 * The area holds the starting points only: a sprinkle may run 10 past either side and 8 below, so
 * leave a margin or clip it.
 */
export function sprinkles(x: number, y: number, width: number, height: number, count: number) {
  const roll = dice(count);
  return times(count, (i) => stroke(`M${roll(x, x + width)} ${roll(y, y + height)}l${roll(-10, 10)} ${roll(4, 8)}`, 6, sweets[i % 5]));
}

/** Icing that runs down from y in so many tongues, and reaches `up` above it. */
export const dripping = (x: number, y: number, count: number, wide: number, up = 200) =>
  `M${x} ${y - up}V${y}${times(count, (i) => {
    const long = wide * [0.3, 0.06, 0.5, 0.16][i % 4];
    return `v${long}a${wide / 4} ${wide / 4} 0 0 0 ${wide / 2} 0v${-long}a${wide / 4} ${wide / 4} 0 0 1 ${wide / 2} 0`;
  })}v${-up}Z`;

/**
 * The red dashes are 6 narrower than the white line, which leaves a white edge of 3 on both sides.
 * The width must therefore be more than 6.
 */
export const cane = (d: string, width: number) =>
  limb(d, '#FFFFFF', width) + <path d={d} fill="none" stroke={cherryRed} stroke-width={width - 6} stroke-dasharray="14 14" />;

/**
 * Fruit and highlight scale with the radius, but the stem keeps its size. With radius 12 the
 * highlight sits 4 up and 4 left of the centre.
 */
export const cherry = (x: number, y: number, radius = 16) =>
  stroke(`M${x} ${y - radius}q2 -16 14 -22`, 4) +
  shape(oval(x, y, radius), cherryRed, 5) +
  dot(x - radius / 3, y - radius / 3, radius / 4, '#FFFFFF');

/** A swirl of whipped cream, standing on 0, 0. */
export const swirl = (colour = icing) =>
  solid(
    'M-56 0Q-78 -30 -44 -38Q-54 -66 -22 -70Q-20 -92 6 -104Q8 -84 26 -70Q54 -62 44 -38Q78 -28 56 0Q0 14 -56 0Z',
    colour,
    stroke('M-44 -38Q0 -22 34 -34M-22 -70Q0 -58 20 -64', 4, '#C89080') + fill('M-48 -22q10 -8 22 -2q-10 8 -22 2Z', '#FFFFFF'),
  );
