/** What several hair styles share. */
import { glow } from '../base';
import { curve, shape } from './ink';

/** A lighter streak where the light falls. */
export const shine = (d: string, colour: string) => curve(d, 6, glow(colour, 0.35));
export const gleam = curve('M-56-68Q-42-82-22-86', 8, '#fff');

/** A curly outline through these points. */
export const curls = (points: [number, number][], r: number) =>
  `M${points[points.length - 1]}${points.map(([x, y]) => `A${r} ${r} 0 0 1 ${x} ${y}`).join('')}Z`;

export const pulledBack = (c: string) =>
  shape('M-97-2C-110-70-72-115 0-115S110-70 97-2C92-48 66-72 26-82C-26-78-82-52-97-2Z', c) + shine('M-70-74Q-50-96-20-100', c);

/** Points along an ellipse, clockwise from one angle to another; 0 degrees is the top. */
export const arc = (y: number, rx: number, ry: number, from: number, to: number, count: number) =>
  Array.from({ length: count }, (_, i): [number, number] => {
    const angle = ((from + ((to - from) * i) / (count - 1)) * Math.PI) / 180;
    return [Math.round(rx * Math.sin(angle)), Math.round(y - ry * Math.cos(angle))];
  });
