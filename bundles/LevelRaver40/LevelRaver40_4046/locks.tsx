/** Nine locks, each around 0, 0. Every one shows what it wants. */
import { box, colours, dot, effect, fill, inked, limb, put, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { gleam, metal } from 'art/things/materials';

const dark = '#2E2A55';
/**
 * The common body of most locks, 176 by 132 around the middle, with a bolt near each corner.
 * Pictures are joined with +, and what comes later lies on top.
 */
const casing = (colour: string) =>
  solid(box(-88, -66, 176, 132, 24), colour) + [-72, 72].map((x) => dot(x, -50, 4) + dot(x, 50, 4)).join('');
const screen = shape(box(-60, -46, 120, 92, 12), dark, 5);

export const padlock = (
  <>
    {limb('M-36 -10V-34C-36 -80 36 -80 36 -34V-10', metal, 20)}
    {solid(box(-62, -26, 124, 98, 20), colours.yellow)}
    {dot(0, 10, 14) + fill('M-6 14H6L11 50H-11Z', '#3B1B20')}
  </>
);

/**
 * Each bar begins 13 higher and is 13 taller than the one before, so all five stand on the same
 * line: 18 + 16 and -34 + 68 both give 34.
 */
export const bars = (colour: string) => times(5, (i) => fill(box(2 + i * 17, 18 - i * 13, 13, 16 + i * 13, 3), colour));
export const signal = (
  <>
    {casing('#E7E3EF') + screen + put(bars('#5E5A8C'), { x: -38 })}
    {stroke('M-46 -32L-26 -12M-26 -32L-46 -12', 7, colours.red)}
  </>
);

/**
 * Keeps its screen empty, so that the cell and its filling can be separate pictures and change on
 * their own.
 */
export const charger = casing('#7FD0F0') + screen;
export const cell = stroke(box(-46, -26, 84, 52, 8), 6, '#FFFFFF') + fill(box(40, -11, 10, 22, 3), '#FFFFFF');
export const flat = fill(box(-39, -19, 12, 38, 3), colours.red);
/**
 * Four blocks in steps of 18 run from -39 to 30 and stay inside the cell, which ends at 38.
 */
export const full = times(4, (i) => fill(box(-39 + i * 18, -19, 15, 38, 3), '#7CF08A'));

/** The phone's screen, once a lock is short of power. */
export const charged = fill(box(-21, -31, 42, 62, 5), dark) + put(cell + full, { turn: -90, scale: 0.52 });

/**
 * One path for both the dark hollow and its white outline, so the two cannot drift apart.
 */
export const crescent = 'M-62 -22Q0 26 62 -22C56 56 -56 56 -62 -22Z';
export const melonLock = (
  <>
    {solid(
      box(-88, -66, 176, 132, 50),
      '#D5F2A0',
      times(5, (i) => stroke(`M${-68 + i * 34} -70l-8 24l12 22l-12 24l12 22l-12 24l8 24`, 10, '#3F9A52')),
    )}
    {shape(crescent, dark) + stroke(crescent, 3, '#FFFFFF')}
  </>
);

/**
 * The ice lies over a smaller padlock. The last two digits of its colour are the opacity, about 72
 * percent, and let the lock show through.
 */
export const frozen = (
  <>
    {put(padlock, { scale: 0.74 })}
    {shape('M-84 -52L-60 -72H66L86 -50V52L72 56L62 80L50 58H14L2 84L-10 58H-48L-60 78L-70 56L-84 50Z', '#BDEBFFB8')}
    {gleam(-70, -44) + thing('snowflake', { x: 56, y: -40, size: 46 })}
  </>
);

/**
 * The display fills only the upper half, down to -6, and leaves the lower half free for the
 * button.
 */
export const counter = casing('#FFF3DC') + shape(box(-56, -56, 112, 50, 10), dark, 5);
export const buttonUp =
  <ellipse cy="8" rx="36" ry="25" {...inked('#A8324A', 5)} /> + <ellipse cy="-3" rx="36" ry="24" {...inked(colours.red, 5)} />;
/**
 * The cap sits at 8 instead of -3, right where the base was, so the button seems pushed in by 11.
 */
export const buttonDown = <ellipse cy="8" rx="36" ry="24" {...inked('#D8404F', 5)} />;

/** Wants the mains: a socket, and the sign of a power pole. */
export const mains = (
  <>
    {casing(colours.yellow)}
    {shape(box(-72, -40, 76, 84, 14), '#FFFFFF', 5) + stroke('M-48 -18V0M-20 -18V0M-34 16V26', 8)}
    {stroke('M44 44V-40M22 -28H66M26 -10H62', 8) + dot(24, -37, 5) + dot(64, -37, 5)}
  </>
);

/**
 * The dark strip on the right is left empty for the bars of loudness.
 */
export const listener = (
  <>
    {casing('#FFC9DA') + thing('ear', { x: -32, size: 92 }) + shape(box(20, -48, 40, 96, 8), dark, 5)}
    {thing('note', { x: -4, y: -36, size: 40 })}
  </>
);
/**
 * Built upwards from 0 in steps of 17, green at the bottom and red at the top, so that stretching
 * its height from 0 makes it rise.
 */
export const loudness = ['#7CF08A', '#7CF08A', colours.yellow, colours.orange, colours.red]
  .map((colour, i) => fill(box(-13, -15 - i * 17, 26, 14, 3), colour))
  .join('');

export const conductor = (
  <>
    {casing(metal) + shape(box(-66, -50, 132, 100, 12), '#4C7FD0', 5)}
    {effect('lightning', { y: 14, scale: 0.34 }) +
      thing('cloud', { x: -28, y: -22, size: 58 }) +
      thing('cloud', { x: 28, y: -22, size: 58 })}
  </>
);
/**
 * The crack runs from -66 to 66, the full height of the casing.
 */
export const scorched = casing('#57506E') + stroke('M-10 -66L10 -24L-16 4L14 30L0 66', 7, colours.yellow);
