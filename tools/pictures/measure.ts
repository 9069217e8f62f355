import { Resvg } from '@resvg/resvg-js';
import { open } from './draw';
import type { Box } from './drawing';

/** Further out than anything that a scene draws. */
const everywhere: Box = { x: -4000, y: -4000, width: 8000, height: 8000 };

/**
 * The box that a drawing fills, none when it shows nothing. Geometry alone is fast and exact, but knows nothing of clips,
 * masks and blurs: such drawings are painted, and the painted pixels are counted. `safely` paints all, since the
 * renderer that measures can end its whole process.
 */
export async function measure(svg: string, safely = false): Promise<Box | undefined> {
  if (safely) return paintedBox(svg, everywhere, true);
  const found = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="1" height="1">${svg}</svg>`,
    {
      font: { loadSystemFonts: svg.includes('<text') },
    },
  ).getBBox();
  if (!found) return undefined;
  const box = { x: found.x, y: found.y, width: found.width, height: found.height };
  if (/ filter="/.test(svg)) return paintedBox(svg, grown(box, 60));
  return /clip-path="|mask="|opacity="0"/.test(svg) ? paintedBox(svg, box) : rounded(box);
}

const grown = ({ x, y, width, height }: Box, by: number): Box => ({ x: x - by, y: y - by, width: width + 2 * by, height: height + 2 * by });

/** To tenths, outwards, so that no line loses its edge. */
function rounded({ x, y, width, height }: Box): Box {
  const down = (value: number) => Math.floor(value * 10 + 0.001) / 10;
  const up = (value: number) => Math.ceil(value * 10 - 0.001) / 10;
  const [left, top] = [down(x), down(y)];
  return { x: left, y: top, width: +(up(x + width) - left).toFixed(1), height: +(up(y + height) - top).toFixed(1) };
}

async function paintedBox(svg: string, within: Box, twice = false): Promise<Box | undefined> {
  const zoom = Math.min(1, 1500 / Math.max(within.width, within.height));
  const pixels = [Math.ceil(within.width * zoom), Math.ceil(within.height * zoom)] as const;
  const edges = edgesOf(await open(svg, within, pixels).extractChannel('alpha').raw().toBuffer(), pixels[0]);
  if (!edges) return undefined;
  const [across, down] = [within.width / pixels[0], within.height / pixels[1]];
  const box = {
    x: within.x + edges.left * across,
    y: within.y + edges.top * down,
    width: (edges.right - edges.left + 1) * across,
    height: (edges.bottom - edges.top + 1) * down,
  };
  return twice ? paintedBox(svg, grown(box, across)) : rounded(box);
}

function edgesOf(alpha: Buffer, width: number) {
  let [left, right, top, bottom] = [width, -1, -1, -1];
  for (let i = 0; i < alpha.length; i++) {
    if (alpha[i] < 3) continue;
    const x = i % width;
    if (x < left) left = x;
    if (x > right) right = x;
    bottom = Math.floor(i / width);
    if (top < 0) top = bottom;
  }
  return right < 0 ? undefined : { left, right, top, bottom };
}
