/** Nine tails in a fan: first as she dreams of them, in crayon on the wallpaper, then as the household gives them. */
import { clear, colours, fill, inside, shade, solid, stroke } from 'art';

interface Tail {
  /** The node that shows it. */
  name: string;
  /** Degrees from upright, length and width. */
  fan: [turn: number, long: number, wide: number];
  colour: string;
  pattern: string;
}

/** Draws a row of the pattern again and again, up the whole tail. */
const rows = (from: number, step: number, row: (y: number, isOdd: boolean) => string | string[]) =>
  Array.from({ length: Math.floor((600 - from) / step) }, (_, i) => [row(-from - i * step, i % 2 === 1)].flat().join('')).join('');

const leaf = (x: number, y: number, colour: string) => (
  <path d="M0 0C14 -6 22 -22 16 -38C2 -30 -6 -14 0 0Z" fill={colour} transform={`translate(${x} ${y})`} />
);
const blossom = (x: number, y: number) => (
  <g transform={`translate(${x} ${y})`}>
    {[0, 72, 144, 216, 288].map((turn) => (
      <ellipse cy="-10" rx="8" ry="10" fill="#FFD9DF" transform={`rotate(${turn})`} />
    ))}
    <circle r="6" fill={colours.yellow} />
  </g>
);

/** The outer ones first, so that the middle lies in front. */
const tails: Tail[] = [
  {
    name: '#w7', // the toilet
    fan: [-74, 236, 84],
    colour: '#DCEBFA',
    pattern: rows(20, 54, (y) => stroke(`M-80 ${y}Q0 ${y - 22} 80 ${y}`, 5, '#9DC0E4')),
  },
  {
    name: '#w9', // the T-shirt
    fan: [74, 236, 84],
    colour: '#FFFFFF',
    pattern: rows(10, 44, (y) => stroke(`M-90 ${y}Q0 ${y + 20} 90 ${y}`, 20, '#4C9BE8')),
  },
  {
    name: '#w8', // armpit hair
    fan: [-51, 300, 96],
    colour: '#4A2E48',
    pattern: rows(20, 36, (y, isOdd) => [-30, 6].map((x) => stroke(`M${x + (isOdd ? 26 : 0)} ${y}q8 -16 2 -30`, 5, '#7F5C7E'))),
  },
  {
    name: '#w4', // willow leaves
    fan: [51, 300, 96],
    colour: '#7CCB5E',
    pattern: rows(20, 44, (y, isOdd) => [-44, 0, 44].map((x) => leaf(x - (isOdd ? 20 : 0), y, isOdd ? '#B5E88A' : '#4FA34C'))),
  },
  {
    name: '#W1', // the tablecloth
    fan: [-33, 396, 110],
    colour: '#FF8FB8',
    pattern: rows(10, 36, (y, isOdd) => [-60, -20, 20, 60].map((x) => <circle cx={x + (isOdd ? 20 : 0)} cy={y} r="9" fill="#FFE9F2" />)),
  },
  {
    name: '#w6', // the eggplant
    fan: [33, 396, 110],
    colour: '#8A55C8',
    pattern: fill('M-34 -120C-52 -240 -40 -330 -20 -370C-28 -300 -26 -220 -34 -120Z', '#D9B8F8', 0.8),
  },
  {
    name: '#w5', // the durian
    fan: [-17, 496, 112],
    colour: '#E0CE3E',
    pattern: rows(10, 32, (y, isOdd) => [-69, -33, 3, 39].map((x) => stroke(`M${x + (isOdd ? 18 : 0)} ${y}l9 -15l9 15`, 5, '#8E8420'))),
  },
  {
    name: '#w2', // flowers
    fan: [17, 496, 112],
    colour: colours.red,
    pattern: rows(40, 66, (y, isOdd) => [-42, 24].map((x) => blossom(x + (isOdd ? 30 : 0), y))),
  },
  {
    name: '#w3', // the lucky cat
    fan: [0, 512, 104],
    colour: '#FF9A3D',
    pattern: rows(60, 60, (y) => stroke(`M-80 ${y + 16}L-22 ${y}M80 ${y + 16}L22 ${y}`, 13, '#D96A1E')),
  },
];

/** A bushy tail that grows upwards from 0, 0; its tip leans to the right. */
function outline(long: number, wide: number) {
  const p = (x: number, y: number) => `${(x * wide).toFixed(1)} ${(-y * long).toFixed(1)}`;
  return (
    `M${p(0, 0)}C${p(-0.2, 0.2)} ${p(-0.62, 0.42)} ${p(-0.54, 0.68)}C${p(-0.48, 0.86)} ${p(-0.2, 0.97)} ${p(0.36, 1)}` +
    `C${p(0.3, 0.96)} ${p(0.34, 0.93)} ${p(0.42, 0.88)}C${p(0.58, 0.78)} ${p(0.62, 0.66)} ${p(0.54, 0.52)}C${p(0.42, 0.3)} ${p(0.16, 0.16)} ${p(0, 0)}Z`
  );
}

/** Where the white tip begins. */
function jags(long: number, wide: number, at: number) {
  const tooth = (wide * 0.105).toFixed(1);
  const teeth = [14, 20, 14, 20, 14, 20].map((deep) => `l${tooth} ${deep}l${tooth} ${-deep}`);
  return `M${-wide * 0.62} ${-long * at}${teeth.join('')}`;
}

/** Those on the left lean to the left. */
const leaning = (turn: number, art: string) => <g transform={`rotate(${turn}) scale(${turn < 0 ? -1 : 1} 1)`}>{art}</g>;

const crayon = '#F0762A';

export const dreamedTails = tails
  .map(({ fan: [turn, long, wide] }) => {
    const tail = outline(long, wide);
    const hatching = Array.from({ length: 30 }, (_, row) => `M${-wide} ${-row * 19}L${wide} ${-row * 19 - wide * 1.1}`).join('');
    const scribble = (
      <g fill="none" stroke={crayon} stroke-linecap="round" stroke-linejoin="round">
        <path d={tail} fill="#A9DDCE" stroke="none" />
        {inside(
          tail,
          <path d={hatching} stroke="#FFA85C" stroke-width="12" stroke-opacity="0.75" />,
          <path d={`${jags(long, wide, 0.76)}V${-long - 9}H${-wide}Z`} fill={clear('#FFF6E4', 0.95)} stroke-width="6" />,
        )}
        <path d={tail} stroke-width="8" />
        <path d={tail} stroke-width="3" stroke-opacity="0.5" transform="translate(5 -6) scale(1.02 1.01)" />
      </g>
    );
    return leaning(turn, scribble);
  })
  .join('');

/** Each covers the dream that it makes come true. */
export const realTails = tails.map(({ name, fan: [turn, dreamed, narrow], colour, pattern }) => {
  const long = dreamed * 1.14 + 24;
  const wide = narrow * 1.36;
  const edge = jags(long, wide, 0.84);
  const tip = fill(`${edge}V${-long - 20}H${-wide}Z`, '#FFFAF0') + stroke(edge, 5, shade(colour, 0.35));
  return { name, art: leaning(turn * 1.08, solid(outline(long, wide), colour, pattern + tip, 9)) };
});
