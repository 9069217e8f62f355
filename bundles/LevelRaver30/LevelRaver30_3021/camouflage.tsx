/** One pattern for the uniforms and the sheet behind them. */
import { fill, keep, puff } from 'art';

/** Whatever is drawn in this colour gets the pattern from `camouflaged`. */
export const olive = '#7F9C4A';

const blotches: [x: number, y: number, rx: number, ry: number, colour: string][] = [
  [28, 22, 21, 11, '#46663A'],
  [92, 18, 17, 9, '#D2C486'],
  [62, 54, 22, 10, '#7A5A38'],
  [18, 74, 13, 10, '#D2C486'],
  [100, 80, 15, 12, '#46663A'],
  [54, 100, 20, 10, '#B2C468'],
];
const pattern = keep(
  <pattern width="120" height="120" patternUnits="userSpaceOnUse" patternTransform="rotate(-18)">
    <rect width="120" height="120" fill={olive} stroke="none" />
    <g stroke="none">{blotches.map(([x, y, rx, ry, colour], i) => fill(puff(x, y, rx, ry, 5, i), colour))}</g>
  </pattern>,
);

export const camouflaged = (art: string) => <g fill={pattern}>{art.replaceAll(`"${olive}"`, `"${pattern}"`)}</g>;
