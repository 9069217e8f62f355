/** Things to carry, open or pay with that the small things lack. */
import { box, fill, glow, inked, limb, shade, solid, stroke } from '../base';
import { wood } from './materials';

export const props = {
  barrel: (c: string = wood) => (
    <>
      {solid(
        'M-66 -176H66C92 -130 92 -50 66 -4H-66C-92 -50 -92 -130 -66 -176Z',
        c,
        stroke('M-28 -180Q-40 -90 -28 0M28 -180Q40 -90 28 0', 5, shade(c, 0.35)),
        11,
      )}
      {limb('M-80 -136H80M-80 -44H80', '#8B93B5', 18)}
    </>
  ),
  crate: (c: string = '#DDA86C') => (
    <>
      {solid(box(-84, -164, 168, 162, 6), shade(c, 0.2))}
      {limb('M-66 -146L66 -20', c, 28)}
      {limb('M-72 -152H72V-14H-72Z', c, 26)}
    </>
  ),
  bankNote: (c: string = '#8CCF86') => (
    <>
      {solid(box(-90, -92, 180, 90, 8), c, stroke('M-74 -78H74V-16H-74Z', 4, shade(c, 0.4)))}
      <circle cy="-47" r="24" {...inked(glow(c, 0.5), 5)} />
      {stroke('M8 -58Q-10 -64 -10 -54Q-8 -46 2 -46Q12 -42 8 -34Q-2 -28 -10 -36M0 -66V-28')}
    </>
  ),
  coin: (c: string = '#FFC83D') => (
    <>
      {solid('M0 -84A41 41 0 0 1 0 -2A41 41 0 0 1 0 -84Z', c)}
      <circle cy="-43" r="27" {...inked('none', 4)} stroke={shade(c, 0.35)} />
      {fill('M0 -62L6 -49L20 -47L10 -37L12 -24L0 -30L-12 -24L-10 -37L-20 -47L-6 -49Z', shade(c, 0.35))}
    </>
  ),
};
