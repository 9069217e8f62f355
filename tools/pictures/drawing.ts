import { createHash } from 'node:crypto';

/** Where something lies in the space of a drawing; y counts downwards. */
export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A drawing with all that it takes to make a picture of it. */
export interface Drawing {
  /** Made from the content: equal drawings have one key. */
  key: string;
  svg: string;
  box: Box;
  /** Pixels a unit. */
  density: number;
}

/** Of a sheet, in pixels: every phone takes textures of this size. */
export const largestSide = 2048;

export const hashOf = (...content: (string | Buffer)[]): string => {
  const hash = createHash('sha256');
  for (const piece of content) hash.update(piece).update('\0');
  return hash.digest('hex').slice(0, 20);
};

/** Figures and things are crisp; painted places are soft, and large. */
const densityOf = ({ width, height }: Box) => (width * height >= 700 * 1000 ? 1 : 1.5);

export function drawingOf(svg: string, box: Box, density = densityOf(box)): Drawing {
  return { key: hashOf(svg, JSON.stringify(box), String(density)), svg, box, density };
}

/** How many pixels its picture takes. */
export const pixelsOf = ({ box, density }: Drawing): [width: number, height: number] => [
  pixels(box.width * density),
  pixels(box.height * density),
];

const pixels = (length: number) => Math.max(1, Math.ceil(length - 0.01));
