/** The pen that draws people. Whatever gives no line of its own inherits the ink line of the figure. */
import { keep, shade, thicken } from '../base';

/** An inked shape; a shape without line; a line; a spot. */
export const shape = (d: string, fill: string, width?: number) => <path d={d} fill={fill} stroke-width={width} />;
export const flat = (d: string, fill: string, opacity?: number) => <path d={d} fill={fill} stroke="none" fill-opacity={opacity} />;
export const curve = (d: string, width = 5, colour?: string) => <path d={d} fill="none" stroke-width={width} stroke={colour} />;
export const dot = (x: number, y: number, rx: number, fill: string, ry = rx) => (
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill={fill} stroke="none" />
);

/** Draws a left (-1) and a right (1) one; puts a mirrored copy beside a picture. */
export const both = (draw: (side: number) => string) => draw(-1) + draw(1);
export const mirrored = (svg: string) => svg + <g transform="scale(-1 1)">{svg}</g>;

/** Numbers in a path need one digit after the point. */
export const tidy = (d: string) => d.replace(/-?\d+\.\d+/g, (number) => String(+(+number).toFixed(1)));

/** A round shape lit from the upper left: the shade stays at the lower right. x, y is its middle. */
export const lit = (d: string, fill: string, x = 0, y = 0, by = 0.22) => (
  <>
    {flat(d, shade(fill, by))}
    <path d={d} fill={fill} stroke="none" transform={`translate(${tidy(`${x * 0.09 - 5} ${y * 0.09 - 5}`)}) scale(.91)`} />
    <path d={d} fill="none" />
  </>
);

/**
 * A shape with paint inside: stripes, pockets, an open jacket. `aside` moves the paint to where the body looks.
 * It is a pattern, because whoever takes a figure apart may then move and cut its pictures as they like.
 */
export function painted(d: string, colour: string, paint = '', aside = 0) {
  const pattern = (
    <pattern patternUnits="userSpaceOnUse" x="-250" y="-250" width="500" height="500">
      <g transform="translate(250 250)">
        {flat(d, shade(colour, 0.2))}
        <path d={d} fill={colour} stroke="none" transform="translate(-11 -3)" />
        {aside && paint ? <g transform={`translate(${aside.toFixed(1)} 0)`}>{paint}</g> : paint}
      </g>
    </pattern>
  );
  return <path d={d} fill={keep(pattern)} />;
}

/** Makes the thin lines of a picture stronger; what it keeps gets names of its own then. */
export const strengthen = (svg: string, by: number) =>
  by === 1 ? svg : thicken(svg, by, 8).replace(/(id="|url\(#)(k[\w-]+)/g, `$1$2-${Math.round(by * 100)}`);
