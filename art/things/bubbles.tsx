/** Bubbles and marks around what is in the picture. */
import { colours, fill, limb, line, put, shape, solid, type Where } from '../base';

/** A speech bubble around 0, 0; `tail` is the point that it comes from, seen from its middle. */
export function bubble(
  width = 240,
  height = 120,
  { tail = [-70, 100], colour = '#FFFFFF', ...where }: Where & { tail?: [number, number] | null; colour?: string } = {},
): string {
  const [w, t] = [width / 2, height / 2];
  const oval =
    `M${-w} 0C${-w} ${-t * 0.9} ${-w * 0.75} ${-t} 0 ${-t}C${w * 0.75} ${-t} ${w} ${-t * 0.9} ${w} 0` +
    `C${w} ${t * 0.9} ${w * 0.75} ${t} 0 ${t}C${-w * 0.75} ${t} ${-w} ${t * 0.9} ${-w} 0Z`;
  if (!tail) return put(solid(oval, colour), where);

  // The root of the tail lies inside the bubble, across the way to its tip.
  const [x, y] = tail;
  const long = Math.hypot(x / w, y / t);
  const [rx, ry] = [(x / long) * 0.6, (y / long) * 0.6];
  const side = 18 / Math.hypot(x, y);
  const tip =
    `M${rx - y * side} ${ry + x * side}Q${(rx + x) / 2} ${(ry + y) / 2} ${x} ${y}` +
    `Q${(rx + x) / 2 + y * side} ${(ry + y) / 2 - x * side} ${rx + y * side} ${ry - x * side}Z`;
  return put(
    <>
      {shape(tip, colour, line * 2)}
      {solid(oval, colour)}
      {fill(tip, colour)}
    </>,
    where,
  );
}

/** A ring drawn by hand around a find: green for right, red for wrong. */
export function ring(width = 140, height = 110, { colour = colours.red, ...where }: Where & { colour?: string } = {}): string {
  const at = (x: number, y: number) => `${x * width} ${y * height}`;
  const round =
    `M${at(0.2, -0.5)}C${at(-0.3, -0.62)} ${at(-0.56, -0.2)} ${at(-0.5, 0.12)}` +
    `C${at(-0.4, 0.6)} ${at(0.42, 0.6)} ${at(0.5, 0.06)}C${at(0.56, -0.4)} ${at(0.1, -0.56)} ${at(-0.16, -0.42)}`;
  return put(limb(round, colour, 17), where);
}
