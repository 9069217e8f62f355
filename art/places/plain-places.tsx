/** Places without a ground: the sky, and a pattern for puzzles. */
import { clear, wash } from '../base';
import { band, discs, halo } from './brush';
import { frame, lit, shaded, tone } from './light';
import { air, cloud, sky } from './nature';
import type { Look } from './place';

export const plainPlaces = {
  sky: () => (
    <>
      {sky({ horizon: 1560, clouds: 4, seed: 3 })}
      {[
        [90, 1010, 460],
        [690, 1090, 480],
        [330, 1210, 620],
        [-10, 1330, 560],
        [720, 1370, 620],
      ].map(([x, y, w], i) => cloud(x, y, w, { seed: i + 2 }))}
      {air()}
    </>
  ),

  dots: ({ wall = '#8ADBD0', accent = '#FFFFFF' }: Look) => (
    <>
      {band(frame.top, 1734, wash([lit(tone(wall), 0.4), tone(wall), shaded(tone(wall), 0.2)], 'slant'))}
      <path
        fill={clear(tone(accent), 0.24)}
        d={discs(
          Array.from({ length: 150 }, (_, i) => [
            frame.left + 20 + (i % 10) * 120 + (Math.floor(i / 10) % 2) * 60,
            frame.top + 30 + Math.floor(i / 10) * 120,
            26 + (Math.floor(i / 10) / 15) * 12,
          ]),
        )}
      />
      {halo(300, 480, 700, lit(tone(wall), 0.9), 0.7)}
      {calmFloor(tone(wall))}
    </>
  ),
} satisfies Record<string, (look: Look) => string>;

/** A pool of light for figures to stand in where there is no ground. */
const calmFloor = (own: string) => (
  <>
    {halo(375, 1080, 520, shaded(own, 0.5), 0.34, 110)}
    {halo(375, 1050, 430, lit(own, 0.9), 0.6, 76)}
  </>
);
