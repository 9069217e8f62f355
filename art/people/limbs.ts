/** Arms and legs: four pieces each, which melt into one bent tube. */

import type { RigAttachment, RigBone, RigTube } from 'jsx';
import { ink, shade } from '../base';
import { tidy } from './ink';
import type { Figure } from './person';

/**
 * from, to: the pieces of the limb that are covered (a sleeve: 0 to 1, a sock: 3 to 4);
 * bands: colour, distance and width of stripes across the limb.
 */
export type Cover = {
  colour: string;
  width: number;
  from?: number;
  to?: number;
  bands?: [colour: string, every: number, wide: number];
  /** How far down it begins: something else lies over its upper end. */
  start?: number;
  /** No line across its end: a hand grows out of it. */
  open?: boolean;
  /** Only the part below the elbow, to lie over the whole. */
  lower?: boolean;
};

type Layer = Omit<RigTube, 'bones' | 'end'> & { over: number };

/** One piece: round where it joins the next one. */
function piece(width: number, x: number, from: number, to: number, colour: string, joins: [boolean, boolean]) {
  const w = width / 2;
  const end = (joined: boolean) => (joined ? `a${w} ${w} 0 0 1 ` : 'l');
  const d = tidy(`M${x - w} ${from}${end(joins[0])}${width} 0V${to}${end(joins[1])}${-width} 0Z`);
  return `<path d="${d}" fill="${colour}" stroke="none"/>`;
}

const striped = ({ colour, width, dash }: Omit<Layer, 'over'>, length: number) =>
  `<path d="M0 0V${length.toFixed(1)}" stroke="${colour}" stroke-width="${width.toFixed(1)}"` +
  ` stroke-linecap="butt" stroke-dasharray="${dash}"/>`;

/** First the line of all pieces, then their colour, then the shade, so that no seam shows between them. */
function limbOf(
  bones: RigBone[],
  name: string,
  { colour, width: w, lower, from = lower ? 2 : 0, to = 4, bands, start = 0, open }: Cover,
  line: number,
): (RigAttachment & { bone: string; layer: string })[] {
  const chain = [1, 2, 3, 4].slice(from, to).map((i) => name + i);
  const tip = name.replace('arm', 'hand').replace('leg', 'foot');
  const lengths = [name + 2, name + 3, name + 4, tip].map((next) => bones.find((bone) => bone.name === next)!.y);
  // The shade keeps to the side that lies away from the light.
  const upper = [1, 2, 3].slice(0, to).map((i) => name + i);
  const turn = (bones.reduce((sum, bone) => (upper.includes(bone.name) ? sum + bone.rotation : sum), 0) * Math.PI) / 180;
  const dark = Math.cos(turn) * 0.8 + Math.sin(turn) * 0.6 > 0 ? 1 : -1;
  const strip = (w - 3) * 0.5;
  const edge = line / 2;
  // The curve of a whole limb passes through the middle of its third piece: from there on both run alike.
  const elbow = lengths[2] / 2;
  const [top, inside] = lower ? [elbow, elbow - 1.5] : from ? [-edge, edge] : [start, start ? start - 1.5 : -edge];
  const inner = { width: 2 * w - line, shift: 0, start: inside, over: open ? 1 : -edge, cap: 'butt' } as const;
  const layers = {
    line: { colour: ink, width: 2 * w + line, shift: 0, start: top, over: open ? 0 : edge, cap: 'butt' },
    fill: { colour, ...inner },
    ...(bands && { bands: { colour: bands[0], ...inner, dash: `${bands[2]} ${bands[1]}` } }),
    // A short sleeve has no room for it.
    ...(to - from > 1 && {
      shade: {
        colour: shade(colour, 0.2),
        width: strip,
        shift: dark * (w - 3 - strip / 2),
        start: lower ? inside : from ? 6 : Math.max(start, lengths[0] * 0.47),
        over: -3 - strip / 2,
        cap: 'round',
      },
    }),
  } satisfies Record<string, Layer>;
  return Object.entries<Layer>(layers).flatMap(([layer, { over, ...tube }]) => {
    const end = lengths[to - 1] * (to < 4 ? 0.94 : 1) + over;
    return chain.map((bone, i) => {
      const last = i === chain.length - 1;
      const stop = last ? end : lengths[from + i];
      const picture =
        layer === 'bands' ? striped(tube, stop) : piece(tube.width, tube.shift, i ? 0 : tube.start, stop, tube.colour, [i > 0, !last]);
      return { bone, layer, picture, x: 0, y: 0, tube: i ? ('part' as const) : { ...tube, bones: chain, end } };
    });
  });
}

export function drawLimb({ bones, layers }: Figure, name: string, cloth: string, cover: Cover) {
  for (const { bone, layer, ...attachment } of limbOf(bones, name, cover, layers.line)) {
    const id = `${bone}.${cloth}.${layer}`;
    layers.attachments[id] = attachment;
    layers.slots.push({ name: id, bone, attachment: id });
  }
}
