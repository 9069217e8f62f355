/** Tools that several levels build into drawings of their own. Each lies around 0, 0 in its natural size; the shovel lies flat. */
import { box, colours, dot, inked, limb, put, shape, solid, stroke } from '../base';
import { effect } from '../effects';
import { metal, wood } from './materials';

export const shovel = (
  <>
    {limb('M-72 0H40', wood, 15) + limb('M-72 0L-98 -16V16Z', colours.red, 11)}
    {solid('M34 -28H74Q104 -20 110 0Q104 20 74 28H34Z', metal, stroke('M34 0H76', 5, '#8B87A8'), 5)}
  </>
);

export const showerHead = (
  <>
    {limb('M-58 190V-46Q-58 -84 -26 -72L-4 -40', '#C9D6EA', 12)}
    {put(solid('M-12 -34H12L44 6H-44Z', '#DDE8F7', '', 5) + shape(box(-48, 2, 96, 16, 7), '#8FA6CE', 5), { turn: -32 })}
    {shape('M-58 120a14 14 0 1 0 .1 0Z', '#F2545B', 5)}
  </>
);

export const tape = (
  <>
    {shape('M0 16H62L56 23L63 29L57 36H0Z', '#F6DE8E', 5)}
    <circle cx="-8" r="36" {...inked('#F6DE8E')} />
    <circle cx="-8" r="21" {...inked('#C98A58', 4)} />
    {dot(-8, 0, 14, '#6B3F2A')}
  </>
);

export const lighter =
  shape(box(-16, -30, 30, 18, 3), '#DCE4F2', 4) +
  <circle cx="9" cy="-32" r="7" {...inked('#6A6384', 3)} /> +
  solid(box(-18, -14, 36, 56, 8), colours.red, '', 4);
export const litLighter = put(effect('flame'), { x: -4, y: -34, scale: 0.42 }) + lighter;
