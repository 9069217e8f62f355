/** Dirt to lay over a whole room, and to take off it again: one layer for the floor, one for the wall. */
import { clear, fill, puff, put, stroke } from '../base';
import { band, dice, oval, times } from './brush';

/** Where the room's floor has to begin. */
export const horizon = 880;
export const mud = '#5E5526';

const blots = (seed: number, count: number, from: number, to: number, flat: number) => {
  const roll = dice(seed);
  return times(count, () => {
    const size = roll(22, 64);
    return fill(puff(roll(-150, 900), roll(from, to), size, size * flat, 7, roll()), mud, 0.34);
  });
};
const footprints = times(9, (i) =>
  put(fill(oval(0, 0, 19, 9) + oval(-30, 0, 8, 7), '#43391A', 0.6), { x: 340 + i * 22 + (i % 2) * 34, y: 905 + i * 48, turn: 50 }),
);
export const dirtyFloor = band(horizon, 660, clear(mud, 0.5)) + blots(3, 34, 930, 1500, 0.34) + footprints;
const cobweb = stroke(
  'M0 0L170 0M0 0L150 80M0 0L84 146M0 0V170' +
    [60, 110, 160]
      .map(
        (r) =>
          `M${r} 0Q${r * 0.75} ${r * 0.2} ${r * 0.88} ${r * 0.47}Q${r * 0.58} ${r * 0.56} ${r * 0.5} ${r * 0.86}Q${r * 0.2} ${r * 0.76} 0 ${r}`,
      )
      .join(''),
  4,
  '#F2EFE0',
);
export const dustyWall =
  band(-200, 1080, clear('#55502E', 0.36)) +
  blots(8, 22, 60, 800, 0.8) +
  put(cobweb, { x: -4, y: 226 }) +
  put(cobweb, { x: 754, y: 226, flip: true });
