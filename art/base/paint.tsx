/** What shapes are filled with, and painting that stays inside a shape. */

import { keep } from 'jsx';
import { clear } from './style';

const directions = { down: [0, 0, 0, 1], right: [0, 0, 1, 0], slant: [0, 0, 1, 1], rise: [0, 1, 1, 0] };

/**
 * A gradient to fill with, from top to bottom unless told otherwise; 'out' runs from the middle to the edge.
 * A stop is a colour or [colour, place 0…1].
 */
export function wash(stops: (string | [string, number])[], towards: keyof typeof directions | 'out' = 'down'): string {
  const marks = stops.map((stop, i) => {
    const [colour, offset] = typeof stop === 'string' ? [stop, i / (stops.length - 1)] : stop;
    return <stop offset={offset} stop-color={colour} />;
  });
  if (towards === 'out') return keep(<radialGradient>{marks}</radialGradient>);
  const [x1, y1, x2, y2] = directions[towards];
  return keep(
    <linearGradient x1={x1} y1={y1} x2={x2} y2={y2}>
      {marks}
    </linearGradient>,
  );
}

/** A round gradient to fill with: the colour dies away softly from the middle (x, y) to the edge. */
export const fading = (colour: string, strength = 0.8, { x = 0.5, y = 0.5, radius = 0.5 } = {}) =>
  keep(
    <radialGradient cx={x} cy={y} r={radius}>
      {[1, 0.74, 0.38, 0.12, 0].map((part, i) => (
        <stop offset={i / 4} stop-color={clear(colour, part * strength)} />
      ))}
    </radialGradient>,
  );

/** Shows a drawing only inside a path. */
export const inside = (path: string, ...art: string[]) => (
  <g
    clip-path={keep(
      <clipPath>
        <path d={path} />
      </clipPath>,
    )}
  >
    {art}
  </g>
);

/** A piece of a scene: the middle (x, y) and the height of what one sees of it. */
export interface Shot {
  art: string;
  cut: readonly [x: number, y: number, height: number];
}

/** Shows a shot in a box with round corners; the box begins at 0, 0. */
export function cutout({ art, cut: [x, y, tall] }: Shot, { width = 300, height = 190, radius = 18 } = {}) {
  const zoom = +(height / tall).toFixed(4);
  const move = `translate(${width / 2} ${height / 2}) scale(${zoom}) translate(${-x} ${-y})`;
  return inside(box(0, 0, width, height, radius), <g transform={move}>{art}</g>);
}

/** A rectangle with round corners, as a path. */
export const box = (x: number, y: number, width: number, height: number, radius = 12) =>
  `M${x + radius} ${y}H${x + width - radius}Q${x + width} ${y} ${x + width} ${y + radius}` +
  `V${y + height - radius}Q${x + width} ${y + height} ${x + width - radius} ${y + height}` +
  `H${x + radius}Q${x} ${y + height} ${x} ${y + height - radius}V${y + radius}Q${x} ${y} ${x + radius} ${y}Z`;
