import type { Point, Rect } from '../node/geometry';
import { system } from '../system/system';
import { screen } from './screen';

/** A part of the window, in its own points from the upper left corner. */
export type Sides = Record<'left' | 'top' | 'right' | 'bottom', number>;

const unitsPerPoint = () => screen.visible.height / system.window.height;

/** From the window's points to the world. */
export function worldPoint({ clientX, clientY }: { clientX: number; clientY: number }): Point {
  const units = unitsPerPoint();
  return { x: clientX * units - screen.margin, y: (system.window.height - clientY) * units };
}

/** And back. */
export function pagePoint({ x, y }: Point): Point {
  const units = unitsPerPoint();
  return { x: (x + screen.margin) / units, y: system.window.height - y / units };
}

/** Without what lies in the margins. */
export function worldRect({ left, top, right, bottom }: Sides): Rect {
  const [from, to] = [worldPoint({ clientX: left, clientY: bottom }), worldPoint({ clientX: right, clientY: top })];
  const [x, end] = [from.x, to.x].map((side) => Math.min(Math.max(0, side), screen.visible.width));
  return { x, y: from.y, width: end - x, height: to.y - from.y };
}
