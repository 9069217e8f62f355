/** Things to carry, open or pay with that the small things lack. */
import { box, colours, fill, glow, inked, limb, shade, solid, stroke } from '../base';
import { grain, knob, wood } from './materials';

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
  chest: (c: string = wood) => (
    <>
      {solid(box(-110, -100, 220, 98, 8), c, grain('M-120 -50H120'))}
      {solid('M-114 -96C-114 -176 114 -176 114 -96Z', glow(c, 0.08), grain('M-100 -130H100'))}
      {limb('M-78 -148V-10M78 -148V-10M-112 -98H112', colours.yellow, 17)}
      {solid(box(-22, -116, 44, 50, 8), colours.yellow)}
      {stroke('M0 -96V-84', 8)}
    </>
  ),
  openChest: (c: string = wood) => (
    <>
      {solid('M-114 -96L-122 -186C-100 -236 100 -236 122 -186L114 -96Z', shade(c, 0.45))}
      {[
        [-70, -112],
        [-36, -124],
        [0, -130],
        [36, -124],
        [70, -112],
        [-52, -102],
        [-16, -108],
        [20, -108],
        [54, -102],
      ].map(([x, y]) => knob(x, y, 21, '#FFC83D'))}
      {solid(box(-110, -100, 220, 98, 8), c, grain('M-120 -50H120'))}
      {limb('M-78 -92V-10M78 -92V-10M-112 -98H112', colours.yellow, 17)}
    </>
  ),
  rope: (c: string = '#E2B878') => (
    <>
      {limb('M60 -26Q120 -30 132 -8', c, 21)}
      {[-20, -40, -60].map((y, i) => (
        <>
          {stroke(`M-76 ${y}a76 20 0 1 0 152 0a76 20 0 1 0 -152 0Z`, 24)}
          <path d={`M-76 ${y}a76 20 0 1 0 152 0a76 20 0 1 0 -152 0Z`} {...inked('none', 13)} stroke={i % 2 ? shade(c, 0.12) : c} />
        </>
      ))}
    </>
  ),
  priceTag: (c: string = colours.yellow) => (
    <>
      {stroke('M-66 -60Q-110 -70 -104 -112')}
      {solid('M-84 -60L-48 -104H78Q90 -104 90 -92V-28Q90 -16 78 -16H-48Z', c)}
      <circle cx="-54" cy="-60" r="9" {...inked('#FFF', 5)} />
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
  redEnvelope: (c: string = '#E8434C') => (
    <>
      {solid(box(-50, -142, 100, 140, 10), c)}
      {solid('M-50 -132Q-50 -142 -40 -142H40Q50 -142 50 -132V-112Q0 -74 -50 -112Z', shade(c, 0.12))}
      {knob(0, -90, 17)}
      {stroke('M-7 -90H7M0 -97V-83', 4)}
      {stroke('M-28 -40Q0 -20 28 -40', 5, colours.yellow)}
    </>
  ),
};
