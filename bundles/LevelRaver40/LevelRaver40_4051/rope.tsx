/** What the things become: thirteen lengths of rope. Each hangs from 0, 0, and what is left of the thing sticks out to the right. */
import { bold, box, colours, dot, fill, ink, limb, put, shade, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import * as things from './things';

/** With its knot, which covers the end of the one above. */
export const lengthOfOne = 67;

/**
 * The thing is drawn first, then the rope, then the knot, so its near end disappears behind them.
 * A flag that begins at x = 10 lands at 4 + 10 × 0.86 = 12.6, inside the rope's half width of 17.
 * Start a new thing at about 10 as well, or a gap opens beside the rope. The knot reaches from -4
 * to 28 and so rises a little above its own length.
 */
const twisted = (colour: string, rest: string) => (
  <>
    {put(rest, { x: 4, scale: 0.86 })}
    {solid(box(-17, 0, 34, lengthOfOne, 14), colour, stroke('M-20 44L20 30M-20 60L20 46', 4, shade(colour, 0.45)), 5)}
    {solid(oval(0, 12, 26, 16), colour, stroke('M-12 -4Q2 10 -6 28M6 -4Q18 10 12 28', 4, shade(colour, 0.5)), 5)}
  </>
);

/**
 * Narrow at the rope, from 8 to 24, and wide at the far end, as cloth is when it is tied by a
 * corner. Curtain and sheet differ in colour and pattern.
 */
const flag = (colour: string, pattern: string) => solid('M10 8Q70 -22 142 -10Q128 14 144 34Q128 52 134 74Q60 70 10 24Z', colour, pattern);
const cord = (d: string, colour: string) => limb(d, colour, 13);

const curtain = twisted(
  '#F2545B',
  flag('#F2545B', stroke('M30 12L130 8M30 20L126 48', 4, '#B93650') + fill('M104 -30h16V90h-16Z', colours.yellow)),
);
const sheet = twisted('#EAF4FF', flag('#EAF4FF', things.heart(62, 20) + things.heart(106, 8) + things.heart(104, 48)));
/**
 * The green limb is a sleeve leading from the knot to the coat. Scales multiply: 0.72 here and
 * 0.86 in twisted leave about 0.62 of the original picture.
 */
const coat = twisted('#4FB28A', limb('M10 12H50', '#4FB28A', 24) + bold(things.coat, { x: 84, y: 36, scale: 0.72, turn: -14 }));
const stockings = twisted(
  '#9A62C0',
  limb('M10 10Q70 -10 112 10L132 -12', '#9A62C0', 26) + limb('M10 18Q60 26 86 62L116 54', '#9A62C0', 26),
);
/**
 * The prongs begin at 124 and the plug reaches to 128, so the plug has to be drawn after them to
 * cover their ends.
 */
const wire = twisted(
  colours.orange,
  cord('M10 12C90 -30 80 70 44 50S70 6 96 24', colours.orange) +
    limb('M124 13H146M124 35H146', '#DDE3F0', 8) +
    shape(box(92, 2, 36, 44, 10), '#4D4A78'),
);
const pipe = twisted('#DDE8F4', put(things.waterPipe, { x: 14, y: 8, turn: -86, scale: 0.9 }));
/** It used to smile. */
const bag = twisted(
  '#FFFFFF',
  solid(
    'M10 10L56 -10Q120 -22 130 0Q138 40 122 70Q70 74 48 44Z',
    '#FFFFFF',
    fill('M0 -20H140V0H0ZM0 56H140V66H0Z', colours.red) + dot(76, 18, 5) + dot(106, 18, 5) + fill(oval(91, 38, 9, 11), ink),
  ),
);
const leash = twisted(
  '#E0405A',
  cord('M10 12Q40 40 66 24', '#E0405A') + limb(oval(98, 20, 32, 22), '#E0405A', 14) + thing('bone', { size: 54, x: 100, y: 56, turn: 44 }),
);
/**
 * Three blossoms follow the upper shoot, at 52, 4, then 90, 7, then 128, 16; the square of i bends
 * the row downwards with it. Two more sit along the lower shoot.
 */
const vine = twisted(
  '#5FAE55',
  cord('M10 12Q70 -10 126 14M10 16Q50 50 100 56', '#5FAE55') +
    times(3, (i) => things.blossom(52 + i * 38, 4 + i * i * 3, 1.2)) +
    times(2, (i) => things.blossom(62 + i * 40, 46 + i * 10, 1.2)),
);
const tap = twisted('#C3CADB', put(things.tap, { x: 70, y: 28 }) + shape('M110 68q-14 20 0 22q14 -2 0 -22Z', '#7CCBF7', 3));
const chain = twisted('#A5AEC8', put(things.chain, { x: 74, y: 26, turn: 12 }));
const rod = twisted('#DDE3F0', bold(things.lightningRod, { x: -20, y: 20, turn: 94, scale: 0.78 }));
const umbrella = twisted(colours.violet, thing('umbrella', { size: 124, x: 74, y: 14, turn: 72 }));

/** "#1" is the first. All of them together reach from her window to the ground. */
export const lengths = [curtain, sheet, coat, stockings, wire, pipe, bag, leash, vine, tap, chain, rod, umbrella];
