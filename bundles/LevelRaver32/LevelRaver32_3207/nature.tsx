/** What the valley is made of. The faces are made of the same, or they would stand out. */
import { both, box, dot, fill, put, stroke, wash } from 'art';
import { discs, halo, oval, times, touch } from 'art/places/brush';
import { foliage } from 'art/places/plants';

export const night = '#2C2558';
export const cloudPink = wash(['#FFE0D2', '#F2A9C0', '#C98AC4']);

export const bird = (x: number, y: number, scale = 1, turn = 0) =>
  put(fill('M-17 2Q-9-11 0-2Q9-11 17 2Q9-4 2 3L0 6L-2 3Q-9-4-17 2Z', night), { x, y, scale, turn });

export const cloud = (x: number, y: number, scale: number) =>
  put(
    fill('M-110 20Q-90 0-66 4Q-62-26-30-22Q-12-52 20-32Q50-38 56-8Q86-10 112 20Q0 30-110 20Z', cloudPink) +
      stroke('M-44-4q10-10 24-2M14-12q12-8 22 4', 3, '#D58AB8'),
    { x, y, scale },
  );

export const fir = (x: number, y: number, tall: number, colour = '#24586A') =>
  put(
    fill('M0-100L14-68H7L22-38H12L30-6H4V4H-4V-6H-30L-12-38H-22L-7-68H-14Z', colour) +
      fill('M0-100L-14-68H-7L-22-38H-12L-30-6H-8Z', '#FFD9B0', 0.13),
    { x, y, scale: tall / 100 },
  );

export const shrub = (x: number, y: number, r: number, colour = '#3F8F72') =>
  foliage(
    [
      [x - r * 0.7, y + r * 0.2, r * 0.7],
      [x + r * 0.7, y + r * 0.2, r * 0.7],
      [x, y, r],
    ],
    colour,
    { seed: Math.abs(x), density: 22, leaf: 0.4 },
  );

/** Seen from the front, its dark head `aside` from the middle. */
export const sheep = (x: number, y: number, aside: number, scale = 1) =>
  put(
    stroke('M-8 8v9M8 8v9', 3, night) +
      fill(
        discs([
          [-11, 1, 9],
          [-4, -5, 9],
          [6, -5, 9],
          [12, 1, 9],
          [0, 4, 10],
        ]),
        '#FFF3E8',
      ) +
      put(fill(oval(0, 0, 5.5, 7), night) + both(fill(oval(7, -4, 3.4, 1.6), night)), { x: aside }),
    { x, y, scale },
  );

export const haycock = (x: number, y: number) =>
  put(
    fill('M-13 10Q-12-10 0-18Q12-10 13 10Q0 14-13 10Z', wash(['#F5D078', '#C9904F'], 'slant')) + stroke('M-5-2v8M4-4v9', 1.4, '#B07A3F'),
    { x, y },
  );

/** White pales that sag by so much in the middle. */
export const pales = (x: number, y: number, count: number, sag: number) => {
  const low = (i: number) => y + sag * (1 - ((2 * i) / (count - 1) - 1) ** 2);
  const left = x - (count - 1) * 5;
  return (
    stroke(`M${left - 5} ${y + 4}Q${x} ${y + 6 + sag * 2} ${2 * x - left + 5} ${y + 4}`, 3, '#5A4058') +
    times(count, (i) => fill(box(left + i * 10 - 3.5, low(i) - 2, 7, 15, 2), '#FFF0E0'))
  );
};

export const lilyPad = (x: number, y: number, bloom = false, scale = 1) =>
  put(
    fill('M0 0L20-5A22 12 0 1 0 22 2Z', wash(['#8FD49A', '#3F9F7F'])) +
      (bloom
        ? fill(
            times(5, (i) => touch((i - 2) * 5, -6 + Math.abs(i - 2) * 2, 20, 7, 1.57 + (i - 2) * 0.5)),
            '#FFE6F0',
          ) + dot(0, -3, 4, '#7A3A68')
        : ''),
    { x, y, scale },
  );

export const carp = (x: number, y: number, turn = 0, colour = '#F2605A') =>
  put(
    fill('M26 2Q8-14-16-1L-28-8L-24 1L-29 8L-16 3Q6 8 26 2Z', colour) + dot(18, -1, 1.3, night) + fill(oval(2, -3, 5, 2), '#FFE6D8', 0.7),
    { x, y, turn },
  );

export const ripple = (x: number, y: number, wide: number) => fill(touch(x, y, wide, 3), '#FFE9E0', 0.5);

export const lamp = (x: number, y: number, r = 6) => halo(x, y, r * 4, '#FFC860', 0.8) + dot(x, y, r, '#FFE9A0');

/** A hanging twig of the willow. */
export const withe = (x: number, y: number, long: number, lean: number, colour: string) =>
  fill(
    times(Math.round(long / 8), (i) =>
      touch(x + lean * Math.sqrt((i * 8) / long) + (i % 2 ? 3 : -3), y + i * 8, 22, 6, 1.57 + (i % 2 ? -0.35 : 0.35)),
    ),
    colour,
  );
