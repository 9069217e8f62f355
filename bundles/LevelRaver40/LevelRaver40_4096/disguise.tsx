/** How an animal hides: one drawing, two coats. Hidden it wears what surrounds it, found its own colours and a comic eye. */
import { body, ink, inked, solid } from 'art';

/** Draws an animal around its own 0, 0. */
export type Disguise = (found: boolean) => string;

/** An inked shape, or the same without its line, as the painted distance has it. */
export const form = (d: string, colour: string, lined: boolean, pattern = '', depth = 8) =>
  lined ? solid(d, colour, pattern, depth) : body(d, colour, pattern, depth, 0.2);

/** An open comic eye. */
export const eye = (x: number, y: number, r: number, look = 0.2) => (
  <>
    <circle cx={x} cy={y} r={r} {...inked('#FFF', Math.min(5, r * 0.36))} />
    <circle cx={x + look * r} cy={y + r * 0.08} r={r * 0.56} fill={ink} />
    <circle cx={x + (look - 0.2) * r} cy={y - r * 0.18} r={r * 0.2} fill="#FFF" />
  </>
);
export const cheek = (x: number, y: number, r = 9) => <ellipse cx={x} cy={y} rx={r} ry={r * 0.7} fill="#FF6F7D" fill-opacity={0.5} />;

/** Spikes along an arc; angles in degrees, 0 to the right, -90 up. */
export const spikes = (x: number, y: number, rx: number, ry: number, from: number, to: number, count: number, depth = 0.78) =>
  Array.from({ length: count * 2 + 1 }, (_, i) => {
    const turn = ((from + ((to - from) * i) / (count * 2)) * Math.PI) / 180;
    const reach = i % 2 ? 1 : depth;
    return `${(x + Math.cos(turn) * rx * reach).toFixed(1)} ${(y + Math.sin(turn) * ry * reach).toFixed(1)}`;
  }).join('L');
