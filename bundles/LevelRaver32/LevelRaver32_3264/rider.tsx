/** Where a rider sits on the stage, and the shadow that keeps their place. */
import { ink, put } from 'art';

export interface Rider {
  art: string;
  /** What they take up: left, top, right, bottom. */
  room: readonly [number, number, number, number];
  line?: string;
}

export const middleOf = ({ room: [left, top, right, bottom] }: Rider) => [(left + right) / 2, (top + bottom) / 2] as const;
export const sizeOf = ({ room: [left, top, right, bottom] }: Rider) => [right - left, bottom - top] as const;
/** A drawing on the stage, moved so that the rider's middle is its 0, 0. */
export function centred(rider: Rider, art = rider.art) {
  const [x, y] = middleOf(rider);
  return put(art, { x: -x, y: -y });
}

const dyed = (art: string, lines: string, rest: string) =>
  art.replace(/\b(fill|stroke)="(?!none)([^"]*)"/g, (_, what, colour) => `${what}="${colour === ink ? lines : rest}"`);
/** Who is still missing: a shadow with a white rim. */
export const shadowOf = (art: string) =>
  dyed(art, '#FFFFFF', '#FFFFFF').replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${+width + 12}"`) +
  dyed(art, '#8068BE', '#A48FDA');
