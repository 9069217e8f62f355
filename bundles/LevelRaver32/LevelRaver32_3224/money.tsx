/** Her savings, in every form that they take. */
import { box, dot, inked, puppet, put, shape, solid, stroke } from 'art';
import { dice, times } from 'art/places/brush';

const [green, dark] = ['#86DB8A', '#3C9A5C'];

/** Around 0, 0; it peeps out wherever something is hidden. */
export const note = (x = 0, y = 0, turn = 0) =>
  put(
    shape(box(-30, -16, 60, 32, 3), green, 4) +
      <circle r="8" fill="#D8F8C8" stroke={dark} stroke-width="3" /> +
      dot(-20, 0, 3, dark) +
      dot(20, 0, 3, dark),
    { x, y, turn },
  );

/** It lies on its 0, 0. */
export const bundle = (x = 0, y = 0, turn = 0) =>
  put(
    shape(box(-38, -18, 76, 18, 3), '#D8F8C8', 4) +
      stroke('M-34 -8H34', 2.5, dark) +
      shape('M-38 -16L-31 -38H31L38 -16Z', green, 4) +
      dot(-21, -27, 4, dark) +
      dot(21, -27, 4, dark) +
      shape('M-7 -38H7L9 -16V0H-9V-16Z', '#FFD34E', 3),
    { x, y, turn },
  );

/** So many bundles in each row, from the bottom up. */
export const bundles = (...rows: number[]) =>
  rows
    .map((count, row) => times(count, (i) => bundle((i - (count - 1) / 2) * 66 + (row % 2 ? 3 : -2), -row * 22, ((i + row) % 3) * 2 - 2)))
    .join('');

const roll = dice(4);
export const heap =
  solid('M-104 0Q-70 -36 -40 -66Q0 -108 40 -66Q74 -34 104 0Z', dark) +
  [
    [0, -76],
    [-30, -52],
    [30, -54],
    [-56, -28],
    [0, -32],
    [56, -30],
    [-78, -8],
    [-26, -6],
    [28, -8],
    [78, -6],
  ]
    .map(([x, y]) => note(x, y, roll(-32, 32)))
    .join('');

/** One feather of her throne: it points up from 0, 0, far below it. */
export const wad =
  [-13, 13, 0].map((turn) => put(put(note(0, 0, 90), { y: -56, scale: 1.5 }), { y: -128, turn })).join('') +
  <circle cy="-140" r="15" {...inked('#FFD34E', 4)} />;

/** Notes that flutter from 0, 0 to x, y, over a width, in a second. */
export function rain(x: number, y: number, width: number, count = 14, duration = 1) {
  const chance = dice(count + width);
  const steps = 14;
  const names = Array.from({ length: count }, (_, i) => `note${i}`);
  const fall = (i: number) => {
    const [aside, spin] = [chance(-width, width) / 2, chance(-400, 400)];
    // Each is at another point of its way, and unseen while it goes back up.
    const shares = Array.from({ length: steps + 1 }, (_, step) => ((step + i * 5) % steps) / (steps - 1));
    const size = shares.map((share) => (share === 0 || share === 1 ? 0.01 : 1));
    return {
      x: shares.map((share) => x * share + aside * share ** 0.4),
      y: shares.map((share) => y * share),
      turn: shares.map((share) => spin * share),
      wide: size,
      tall: size,
    };
  };
  return puppet({
    parts: Object.fromEntries(names.map((name) => [name, { art: note() }])),
    animations: { animation: { duration, even: true, parts: Object.fromEntries(names.map((name, i) => [name, fall(i)])) } },
  });
}
