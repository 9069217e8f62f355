/**
 * icon('gift', { x: 100, y: 100, size: 60 }): the icons of the interface. Each is drawn around 0, 0 in a box of
 * 100 × 100 units and stays readable at 44. A new one is a function in `icon-signs` (for buttons) or `icon-things`.
 */
import { put, type Where } from '../base';
import { signs } from './icon-signs';
import { things } from './icon-things';

const icons = { ...signs, ...things };
export type IconName = keyof typeof icons;
export const iconNames = Object.keys(icons) as IconName[];

/** `size` is the side of its box; x, y is its middle. */
export const icon = (name: IconName, { size = 100, ...where }: Where & { size?: number } = {}) =>
  put(
    <g stroke-linejoin="round" stroke-linecap="round">
      {icons[name]()}
    </g>,
    { ...where, scale: ((where.scale ?? 1) * size) / 100 },
  );
