/** The shapes that drawings are made of. Paths are written around 0, 0 or where the thing stands. */

import { inside } from './paint';
import { put } from './put';
import { ink, inked, line, shade } from './style';

/** A drawn line. */
export const stroke = (d: string, width = 5, colour: string = ink) => <path d={d} {...inked('none', width)} stroke={colour} />;

/** An inked shape in one flat colour. */
export const shape = (d: string, colour: string, width = line) => <path d={d} {...inked(colour, width)} />;

/** A patch of colour without a line. */
export const fill = (d: string, colour: string, opacity?: number) => <path d={d} fill={colour} fill-opacity={opacity} />;

export const dot = (x: number, y: number, radius: number, colour: string = ink) => <circle cx={x} cy={y} r={radius} fill={colour} />;

/** What a figure wears or holds inherits its ink line: this keeps the line off plain fills. */
export const unlined = (art: string) => <g stroke="none">{art}</g>;

/** A few pixels of one colour, for a node that stretches them over the screen: dusk, a flash, a curtain. */
export const swatch = (colour: string, opacity?: number) => (
  <rect x={-4} y={-4} width={8} height={8} fill={colour} fill-opacity={opacity} />
);

/**
 * An inked shape with a soft shade along its lower right, as the light comes from the upper left.
 * `pattern` is drawn on it and cut off at its edge: spots, stripes, planks.
 */
export const solid = (d: string, colour: string, pattern: string | false | undefined = '', depth = 8) => (
  <>
    {body(d, colour, pattern, depth)}
    <path d={d} {...inked('none')} />
  </>
);

/** The same without its line, for what lies in the painted distance. */
export const body = (d: string, colour: string, pattern: string | false | undefined = '', depth = 8, by?: number) =>
  inside(
    d,
    <path d={d} fill={shade(colour, by)} />,
    <path d={d} fill={colour} transform={`translate(${-depth * 0.9} ${-depth})`} />,
    pattern || '',
  );

/** An arm, leg, tail or pole: a thick line with an ink line around it. */
export const limb = (d: string, colour: string, width: number) => tube(d, ink, width, line) + core(d, colour, width);

/** A limb without its line: it covers the seam where one grows out of a body of the same colour. */
export const core = (d: string, colour: string, width: number) => tube(d, colour, width, -line);

/** `thicken` knows by the mark how wide the limb is, and by how much it differs from that. */
const tube = (d: string, colour: string, width: number, more: number) => (
  <path d={d} fill="none" stroke={colour} stroke-width={width + more} data-limb={width} stroke-linejoin="round" stroke-linecap="round" />
);

/** The same on both sides of x = 0. */
export const both = (art: string) => (
  <>
    {art}
    <g transform="scale(-1 1)">{art}</g>
  </>
);

/** The same several times around 0, 0. */
export const around = (count: number, art: string) =>
  Array.from({ length: count }, (_, i) => <g transform={`rotate(${((i * 360) / count).toFixed(1)})`}>{art}</g>).join('');

const point = (x: number, y: number) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** A closed, bumpy outline: wool, leaves, smoke. */
export function puff(x: number, y: number, rx: number, ry: number, bumps = 9, turn = 0.3): string {
  const points = Array.from({ length: bumps + 1 }, (_, i) => {
    const angle = turn + (i * 2 * Math.PI) / bumps;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)];
  });
  const arcs = points.slice(1).map(([px, py], i) => {
    const r = (Math.hypot(px - points[i][0], py - points[i][1]) * 0.56).toFixed(1);
    return `A${r} ${r} 0 0 1 ${point(px, py)}`;
  });
  return `M${point(points[0][0], points[0][1])}${arcs.join('')}Z`;
}

/** A star with any number of points; `waist` is the share of the radius between them, `wild` makes them uneven. */
export const star = (points: number, radius: number, waist = 0.5, wild = 0) =>
  'M' +
  Array.from({ length: points * 2 }, (_, i) => {
    const reach = (i % 2 ? waist : 1 - (wild * ((i * 7) % 5)) / 5) * radius;
    const angle = (i * Math.PI) / points - Math.PI / 2;
    return point(reach * Math.cos(angle), reach * Math.sin(angle));
  }).join('L') +
  'Z';

/** The star of light on what is new or precious. */
export const glint = (x: number, y: number, size = 16, colour = '#FFFFFF') => put(shape(star(4, size, 0.34), colour, 3), { x, y });
