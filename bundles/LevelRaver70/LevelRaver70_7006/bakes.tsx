/** What the shop sells, and a cat can pass for. Each stands on 0, 0; `marks` is drawn on it in place of the baker's. */
import { both, box, colours, dot, fill, limb, puff, put, shape, solid, stroke } from 'art';
import { discs, times } from 'art/places/brush';

/**
 * Several of these colours are also the fur of cats in cats.tsx, so a change here recolours a good
 * and the cat posing as it together.
 */
export const crust = '#E2A04E';
export const rye = '#A8663C';
export const crumb = '#FFE9BC';
export const icing = '#FFB0C8';
export const honey = '#FFB838';
export const china = '#DDEBFA';
export const sacking = '#EBD9B8';

/**
 * Passing `marks` replaces the three cuts, and an empty string leaves the crust bare; the default
 * steps in only when the argument is undefined.
 */
export const loaf = (marks = stroke('M-26-72l12 20M-2-76l12 22M22-72l10 18', 6, crumb)) =>
  solid('M-50 0V-42Q-66-80 0-80T50-42V0Z', crust, fill('M-60-40H60V0H-60Z', '#F2C478', 0.7) + marks, 6);
export const cob = (marks = stroke('M-22-58L22-26M22-58L-22-26', 6, crumb)) =>
  solid('M-42 0Q-58-6-54-28Q-46-74 0-74T54-28Q58-6 42 0Z', rye, marks, 6);

/**
 * The default label takes the colour of its dot from the parameter before it. Shine and lid are
 * not part of `marks`, so a jar with another label keeps them.
 */
export const jar = (colour: string, marks = shape(box(-22, -52, 44, 30, 6), '#FFF6E6', 3) + dot(0, -37, 8, colour)) =>
  solid(box(-42, -82, 84, 82, 20), colour, marks + stroke('M-31-64v34', 5, '#FFFFFFAA'), 6) + shape(box(-33, -96, 66, 16, 5), '#E8705E', 5);

/**
 * The marks go on the middle piece, which is painted after the two horns and covers their inner
 * ends.
 */
export const croissant = (marks = '') =>
  both(solid('M30-40Q62-34 62 0Q44 2 28-10Z', crust, '', 4) + solid('M10-56Q46-58 48-30L26-4L8-10Z', crust, '', 4)) +
  solid('M-28-54Q0-70 28-54L20-8Q0-2-20-8Z', crust, marks, 4);

export const toast = (marks = '') =>
  shape('M-32 0V-44Q-46-70 0-70T32-44V0Z', crust, 5) + fill('M-25 0V-46Q-35-63 0-63T25-46V0Z', crumb) + marks;
export const toaster = solid(
  box(-84, -62, 168, 62, 18),
  '#7FC4D8',
  stroke('M-60-44h60', 5, '#FFFFFF') + dot(52, -28, 10) + dot(52, -28, 6, colours.red),
);

/** It hangs on 0, 0. */
export const pretzel = (colour = '#B9703A') =>
  limb('M-30 84L16 34Q34 6 50 30Q62 80 0 92Q-62 80-50 30Q-34 6-16 34L30 84', colour, 19) +
  stroke('M0 0v40', 3) +
  times(5, (i) => dot([-48, -38, 0, 44, 48][i], [44, 22, 92, 24, 54][i], 2.4, '#FFFFFF'));

/** Its rim is at 0, 0. */
export const shade = (colour: string, marks = '') => dot(0, 4, 16, '#FFFBE2') + solid('M-56 0Q-52-66 0-66T56 0Z', colour, marks, 6);

export const cup = (colour: string) => solid('M-38-42H38L28 0H-28Z', colour, stroke('M-20-42l4 42M0-42V0M20-42l-4 42', 2.5), 4);
/**
 * The cream reaches down to about -38 and a cup's rim is at -42, so the cup has to be added after
 * it to hide the lower edge. The cherry is no part of `marks` and stays whatever they are.
 */
export const whip = (colour: string, marks = stroke('M-28-58Q4-48 30-68M-16-78Q4-72 18-86', 3, '#C9A0A8')) =>
  solid(puff(0, -66, 36, 28, 9), colour, marks, 4) + shape(discs([[0, -102, 9]]), colours.red, 3.5);

/**
 * The hole is painted last, with a radius of 9 around 0, -42, so marks that come too near the
 * middle disappear under it.
 */
export const doughnut = (colour: string, marks = '') =>
  solid(
    discs([[0, -46, 46]]),
    crust,
    fill(puff(0, -48, 35, 35, 9), colour) + stroke('M-28-52l5-6M24-38l6 3M-12-22l7 2M12-22l5-4', 4, '#FFFFFF') + marks,
    5,
  ) + shape(discs([[0, -42, 9]]), '#8A5238', 4);

export const swissRoll = (colour: string) =>
  solid(box(-30, -72, 100, 72, 32), colour, stroke('M24-72q22 36 0 72M44-72q20 36 0 72', 4, '#FFF6E6'), 5) +
  shape(discs([[-26, -36, 36]]), colour, 5);
/**
 * It starts at -26, -36, the centre of the roll's round end, and has to be added after the roll or
 * it would be covered.
 */
export const spiral = stroke('M-26-36a5 5 0 0 1 9 3a11 11 0 0 1-21-3a18 18 0 0 1 33-7a23 23 0 0 1-30 28', 5, '#FFF6E6');

/**
 * Here y is the underside. With a thickness of 20, a pancake at -10 reaches up to -30, and the
 * next one goes at -29 to sit on it.
 */
export const pancake = (y: number, x = 0) => solid(box(x - 58, y - 20, 116, 20, 10), '#F2C478', '', 3);

export const baguette = (
  marks = stroke(
    times(5, (i) => `M-11 ${-226 + i * 36}l22-14`),
    6,
    crumb,
  ),
) => solid(box(-24, -270, 48, 270, 24), crust, marks, 6);
/**
 * `wide` is half the width at the rim, and the foot is 14 narrower on both sides. The weave is a
 * fixed grid of 12 by 7 that starts at the left of the rim and climbs to 110; the tallest basket
 * in use is 104, and a much taller one would show a bare band.
 */
export const basket = (wide: number, tall: number) =>
  solid(
    `M${-wide} ${-tall}H${wide}L${wide - 14} 0H${14 - wide}Z`,
    '#C98F52',
    stroke(
      times(12, (i) => times(7, (row) => `M${i * 28 - wide + (row % 2) * 14 - 14} ${-8 - row * 17}q9 7 18 0`)),
      3,
      '#8A5238',
    ),
  ) + limb(`M${-wide} ${-tall}H${wide}`, '#B9764A', 15);

const wheat = stroke('M0-22V-70', 3, '#4C7FC8') + times(3, (i) => both(fill(`M0 ${-32 - i * 13}q14-2 15-15q-14 2-15 15Z`, '#4C7FC8')));
/**
 * Unlike the marks of the loaf or the jar, these are added to the wheat and do not replace it.
 */
export const sack = (marks = '') =>
  solid('M-56 0Q-76-8-68-70Q-66-110-56-140Q0-154 56-140Q66-110 68-70Q76-8 56 0Z', sacking, put(wheat, { y: 8, scale: 0.9 }) + marks);
