/** Granny's knitting. */
import { puff, shape, solid, stroke } from 'art';
import { times } from 'art/places/brush';

/**
 * Shared with the furniture that wears these colours, so a change here recolours the blanket, the
 * pot and the washing machine as well.
 */
export const red = '#E4484F';
export const cream = '#FFF3DC';
export const green = '#2FA07C';
export const yellow = '#FFC83D';

/** Rows of stitches over a box. */
export const stitches = (x: number, y: number, width: number, height: number, size = 16, colour = '#3B1B2026') =>
  stroke(
    times(
      Math.ceil(height / size),
      (row) => `M${x} ${y + row * size}${`l${size / 2} ${size * 0.6}l${size / 2} ${-size * 0.6}`.repeat(Math.ceil(width / size))}`,
    ),
    size / 7,
    colour,
  );

/**
 * One tooth is two sizes wide and the count is rounded up, so the line is never shorter than width
 * but may overshoot: 160 at size 12 gives 7 teeth and 168. The peaks rise from y to y - size.
 */
export const zigzag = (x: number, y: number, width: number, size: number, colour: string) =>
  stroke(`M${x} ${y}${`l${size} ${-size}l${size} ${size}`.repeat(Math.ceil(width / size / 2))}`, size * 0.55, colour);

export const bobble = (x: number, y: number, radius: number, colour = cream) => shape(puff(x, y, radius, radius, 8), colour, 4);

/**
 * Two half circles make the outline, starting at the left. The four strands begin 0.45 of a radius
 * apart: for radius 30, at -30, -16.5, -3 and 10.5 from the centre.
 */
export const ball = (x: number, y: number, radius: number, colour: string) =>
  solid(
    `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0Z`,
    colour,
    stroke(
      times(4, (i) => `M${x - radius} ${y - radius + i * radius * 0.45}q${radius} 0 ${radius * 1.7} ${radius}`),
      3,
      '#3B1B2050',
    ),
    5,
  );
