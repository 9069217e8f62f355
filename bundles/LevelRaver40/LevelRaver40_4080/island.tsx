/** An island of terraces, each province in its own colour, at the hour when the lanterns are lit. */
import { clear, fading, fill, inside, stroke } from 'art';
import { curve, halo, times, vignette } from 'art/places/brush';
import { lit, painted, shaded } from 'art/places/light';
import { sky, water } from 'art/places/nature';

type Point = [number, number];

/** From the top of the hill to the beach, and from left to right. */
const provinces = [
  ['#7CC66A', '#A6CF5C', '#F2C14E', '#5FBF9A'],
  ['#F2A65A', '#63B884', '#E8CF5A', '#F08C7A'],
  ['#5DB88A', '#F0C050', '#F29A6A', '#8CCB5A'],
  ['#EFB552', '#E88A70', '#86C862', '#4FB0A0'],
];
/**
 * One height for each row of provinces and of walls; the three lists must stay equally long.
 */
const tops = [396, 556, 762, 966];
/**
 * Five borders enclose four provinces. The inner three run halfway between the columns of tables,
 * as 190 does between 98 and 283, and the outer two lie beyond the picture.
 */
const borders = [-200, 190, 375, 560, 950];
const walls = ['#B5643C', '#A8553E', '#98483F', '#8A3F42'];

/** The edge of a terrace, so much deeper; the hill falls off to both sides. */
const edge = (row: number, deeper = 0): Point[] =>
  Array.from({ length: 25 }, (_, i) => {
    const x = -200 + i * 48;
    // The fall is 0 in the middle at 375 and 18 at x = 0, and grows to about 42 at -200. The 5 up
    // and down by turns makes the edge uneven.
    return [x, tops[row] + deeper + ((x - 375) / 375) ** 2 * 18 + (i % 2 ? 5 : -5)];
  });

/**
 * Closes the line into an area down to 1600. The line has to start at x = -200, where the lower
 * left corner is.
 */
const below = (line: Point[]) => `${curve(line)}V1600H-200Z`;

const field = (row: number, i: number, colour: string) => {
  const [from, to] = [borders[i], borders[i + 1]];
  const middle = (from + to) / 2;
  // Reaches from above the highest terrace to far below the last one, because terrace cuts it to
  // shape; only the two bent sides are seen.
  const land = `M${from} 300Q${from + 16} ${tops[row] + 110} ${from - 8} 1600H${to - 8}Q${to + 16} ${tops[row] + 110} ${to} 300Z`;
  return (
    <>
      {fill(land, colour)}
      {times(4, (n) =>
        stroke(`M${from} ${tops[row] + 44 + n * 40}q${(to - from) / 2} -22 ${to - from} 0`, 7, clear(shaded(colour, 0.3), 0.35)),
      )}
      {halo(middle, tops[row] + 40, 110, lit(colour, 0.8), 0.6, 40)}
      {stroke(`M${to} 300Q${to + 16} ${tops[row] + 110} ${to - 8} 1600`, 6, clear('#FFF3C8', 0.8))}
    </>
  );
};

/**
 * The order matters: first a shadow that reaches 24 up onto the terrace behind, then the wall,
 * then the fields. These begin 30 lower, which leaves a strip of wall to be seen, except on the
 * top row.
 */
const terrace = (row: number) => (
  <>
    {fill(below(edge(row, -24)), clear('#4A1C48', 0.22))}
    {fill(below(edge(row)), walls[row])}
    {inside(below(edge(row, row ? 30 : 0)), provinces[row].map((colour, i) => field(row, i, colour)).join(''))}
    {stroke(curve(edge(row, 4)), 9, '#FFF0B8')}
  </>
);

const wave = (y: number, colour: string) => fill(`M-200 ${y}${times(10, () => 'q30 -16 60 0t60 0')}V1600H-200Z`, colour);
/**
 * Each wave fills all that is below it, so they must go from top to bottom. What stays of the
 * white one is a line of foam, 8 high, from 1160 to 1168.
 */
const beach = wave(1128, '#FFE2A0') + wave(1160, '#FFFFFF') + wave(1168, '#4FB6C8') + wave(1226, '#3E9DBB') + wave(1300, '#3584AC');

const palm = (x: number, y: number, size: number, lean: number) => {
  const top: Point = [x + lean, y - size];
  // The turn is in radians and y grows downwards, so negative turns point up. Of the seven leaves
  // only the one at 2.8 is beyond 1.6 and gets the darker green.
  const leaf = (turn: number) => {
    const [dx, dy] = [Math.cos(turn) * size * 0.62, Math.sin(turn) * size * 0.4];
    // The second curve takes back exactly what the first has added, so the leaf ends at the crown
    // where it began.
    return fill(
      `M${top[0]} ${top[1]}q${dx * 0.5} ${dy - size * 0.3} ${dx} ${dy + size * 0.16}q${-dx * 0.4} ${-size * 0.16} ${-dx} ${-dy - size * 0.16}Z`,
      turn > 1.6 ? '#2E7E68' : '#3E9A6C',
    );
  };
  return (
    stroke(`M${x} ${y}Q${x} ${y - size * 0.5} ${top[0]} ${top[1]}`, size * 0.09, '#8A5238') +
    [-2.9, -2.3, -1.5, -0.8, -0.2, 0.3, 2.8].map(leaf).join('')
  );
};

/**
 * The palms stand before the terraces in the list, so the hill covers the feet of their trunks.
 */
export const island = painted('evening', 'outdoors', () => (
  <>
    {sky({ horizon: 400, clouds: 3 })}
    {water(372, 300, '#3FA0C8')}
    {fill('M375 360m-330 0a330 330 0 1 0 660 0a330 330 0 1 0 -660 0Z', fading('#FFF0A8', 0.75))}
    {palm(20, 470, 150, -34)}
    {palm(742, 480, 170, 26)}
    {provinces.map((_, row) => terrace(row))}
    {beach}
    {vignette(0.22)}
  </>
));
