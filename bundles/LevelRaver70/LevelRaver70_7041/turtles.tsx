/** One turtle, and what many of them make. */
import { both, box, colours, dot, fill, limb, put, shape, solid, stroke, thing, type Where } from 'art';
import { dice, oval, times } from 'art/places/brush';

export const hide = '#BFE88A';
const greens = ['#4FB062', '#6FC45A', '#3F9E78'];
const seam = '#2A6B48';

const plates = 'M-8-22H8L13-12L7-3H-7L-13-12ZM-8-22l-2-4M8-22l2-4M13-12H22M-13-12H-22';
/** A shell on its rim, 52 wide. */
const dome = (colour: string) =>
  shape('M-25 0C-25-38 25-38 25 0Z', colour, 3.4) + stroke(plates, 1.8, seam) + shape(box(-27, -4, 54, 7, 3.5), '#F5E2A0', 2.6);

const head = shape(oval(33, -13, 13, 12), hide, 3.2) + dot(34, -17, 5.4, '#FFFFFF') + dot(35.4, -17, 3) + stroke('M34-7q6 2 10-2', 2);

export const gear = {
  none: '',
  shades: shape('M28-22H46v4q-2 6-9 4q-7 2-9-4Z', colours.orange, 2),
  woolly: shape('M20-21q2-17 13-17t13 17Z', colours.red, 2.6) + shape(oval(33, -40, 5), '#FFFFFF', 2.4),
  ring: limb('M-30 0Q0 12 30 0', colours.pink, 11) + stroke('M-12 2v6M12 2v6', 4, '#FFFFFF'),
  bow: shape('M31-27l-11-8v13ZM31-27l11-9v13Z', colours.pink, 2.4) + stroke('M38-21l4-3', 1.6),
  moustache: shape('M40-11q-8-3-13 5q9 2 13-2q4 4 11 1q-4-7-11-4Z', '#6B4232', 1.4),
  label: shape(box(-11, -22, 22, 13, 1), '#FFFFFF', 2) + stroke('M-6-19v7M-2-19v7M3-19v7M6-19v7', 1.4),
  fluff: fill(oval(-4, -30, 9, 6) + oval(6, -28, 8, 6), '#FFFFFF'),
};

/** It looks to the right, and stands a little below 0, 0. */
export const turtle = (where: Where = {}, wears = '', colour = greens[0]) =>
  put(shape('M-24-2l-11 4l11 2Z', hide, 2.4) + both(shape(box(8, -2, 13, 14, 5), hide, 3)) + head + dome(colour) + wears, where);

/** A pile on 0, 0; the numbers are its rows, from the top. */
export function heap(rows: number[], wears = '', scale = 0.7, seed = 1) {
  const roll = dice(seed);
  return rows
    .map((count, row) =>
      times(count, (i) =>
        turtle(
          {
            x: ((i - (count - 1) / 2) * 60 + roll(-5, 5)) * scale,
            y: (row - rows.length + 0.6) * 31 * scale,
            scale,
            turn: roll(-18, 18),
            flip: roll() < 0.45,
          },
          roll() < 0.6 ? wears : '',
          greens[(i + row * 2) % 3],
        ),
      ),
    )
    .join('');
}

export const sunbathers = heap([4, 4, 4, 4, 4, 4, 4, 4, 4], gear.shades, 0.72, 3);
export const skiers = heap([4, 5, 5], gear.woolly, 0.66, 4);

/** Upside down they pass for bowls; around the middle of the cupboard's inside. */
export const crockery = times(3, (shelf) =>
  times(3, (pile) =>
    times(3, (i) => {
      const where = { x: pile * 48 - 48, y: shelf * 84 - 72 - i * 15, scale: 0.74, turn: 180 };
      return i === 2 ? turtle({ ...where, flip: pile === 0 }, '', greens[pile]) : put(dome(greens[(pile + i) % 3]), where);
    }),
  ),
);

const coil = (x: number, tall: number) => stroke(`M${x} 0${times(tall / 10, () => 'l12-5l-12-5')}`, 3.5, '#6B7090');
export const springs =
  [-66, 0, 62]
    .map(
      (x, i) =>
        coil(x - 6, 50 + (i % 2) * 30) + turtle({ x, y: -54 - (i % 2) * 30, scale: 0.78, flip: !i, turn: i * 12 - 12 }, '', greens[i]),
    )
    .join('') + heap([5], gear.fluff, 0.66, 6);

export const den =
  heap([3, 4], '', 0.58, 8) +
  turtle({ x: -50, y: 12, scale: 0.74 }, gear.shades) +
  turtle({ x: 52, y: 12, scale: 0.74, flip: true }, gear.bow, greens[1]) +
  times(3, (i) => thing('mahjong', { x: i * 20 - 20, y: 18, size: 32 }));

const cloak = [2, 3, 4, 4, 5, 5, 5, 6, 6, 6];
/** Shell beside shell, like crochet; it hangs from his shoulders to the floor. Three of them can't keep their heads in. */
export const blanket = (
  <>
    {solid('M-54-226Q0-206 54-226Q112-190 136-6H-136Q-112-190-54-226Z', '#2F8458')}
    {cloak.map((count, row) =>
      times(count, (i) => {
        const where = { x: (i - (count - 1) / 2) * (row ? 44 : 92) + (row % 2) * 6 - 3, y: row * 22 - 202, scale: 0.86 };
        const peeps = i === count - 1 && [3, 7].includes(row);
        return peeps || (row === 9 && !i) ? turtle({ ...where, flip: !peeps }, '', greens[row % 3]) : put(dome(greens[row % 3]), where);
      }),
    )}
  </>
);

/** Heavy lines would clog the parents: they are drawn large with a line of their own. */
const grown = (art: string, scale: number) =>
  put(
    art.replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${(width * 0.62).toFixed(1)}"`),
    { scale },
  );
export const mother = grown(turtle({ y: -12 }, gear.bow, greens[1]), 2.9);
export const father = grown(turtle({ y: -12 }, gear.moustache), 2.1);
export const pouffe = grown(put(dome(greens[1]), { y: -4 }), 3.1);

/** A lamp of stained glass, around its rim; only one has feet and a moustache. */
export const lampshade = (colour: string) => grown(dome(colour), 2.1);
export const fatherAsLamp =
  both(shape(box(22, 0, 19, 20, 8), hide, 4)) +
  shape(oval(0, 18, 19, 21), '#F2F5A8', 4) +
  both(dot(7, 16, 3) + shape('M0 25q8-5 16 5q-11 4-16-1Z', '#6B4232', 1.5)) +
  lampshade(greens[0]);
