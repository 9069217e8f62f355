/** Furniture: it stands on 0, 0. */
import { box, colours, dot, fill, glow, limb, shade, solid, stroke } from '../base';
import { darkWood, gleam, grain, knob, metal, porcelain, wood } from './materials';

export const furniture = {
  bed: (c: string = colours.blue) => (
    <>
      {solid(box(-302, -255, 55, 255, 23), wood)}
      {solid(box(250, -166, 49, 166, 21), wood)}
      {solid(box(-255, -86, 510, 44, 10), darkWood)}
      {solid(box(-247, -140, 497, 62, 23), porcelain)}
      {solid('M-237 -146C-247 -195 -208 -203 -161 -195C-109 -205 -81 -190 -91 -146C-104 -127 -221 -127 -237 -146Z', '#FFFFFF')}
      {solid(
        'M-86 -159C-26 -187 195 -185 247 -159C263 -130 260 -91 255 -57C229 -42 208 -65 182 -55C151 -42 125 -68 94 -55C60 -42 31 -68 0 -55' +
          'C-31 -44 -65 -52 -83 -62C-70 -99 -75 -130 -86 -159Z',
        c,
        fill('M-104 -195H-39Q-26 -117 -47 -26H-104Z', glow(c, 0.6)),
        16,
      )}
    </>
  ),
  cot: (c: string = '#FFF3DC') => (
    <>
      {limb('M-130 -160V-20M130 -160V-20', c, 24)}
      {solid(box(-126, -84, 252, 40, 10), '#BFE3F5')}
      {limb([-90, -54, -18, 18, 54, 90].map((x) => `M${x} -146V-40`).join(''), c, 14)}
      {limb('M-130 -150H130M-130 -36H130', c, 20)}
      {knob(-130, -176, 12, colours.pink)}
      {knob(130, -176, 12, colours.pink)}
    </>
  ),
  sofa: (c: string = colours.red) => (
    <>
      {limb('M-211 -36V-12M211 -36V-12', darkWood, 26)}
      {solid('M-211 -72V-228C-204 -271 -36 -262 0 -252C36 -262 204 -271 211 -228V-72Z', c, stroke('M0 -252V-108', 5, shade(c, 0.4)), 14)}
      {solid(box(-206, -146, 206, 77, 29), glow(c, 0.22))}
      {solid(box(0, -146, 206, 77, 29), glow(c, 0.22))}
      {solid(box(-216, -82, 432, 55, 17), c)}
      {solid('M-266 -144C-271 -187 -190 -187 -192 -144V-41Q-192 -24 -209 -24H-250Q-266 -24 -266 -41Z', c)}
      {solid('M192 -144C190 -187 271 -187 266 -144V-41Q266 -24 250 -24H209Q192 -24 192 -41Z', c)}
    </>
  ),
  armchair: (c: string = colours.green) => (
    <>
      {limb('M-103 -36V-12M103 -36V-12', darkWood, 26)}
      {solid(
        'M-108 -72V-252C-101 -307 101 -307 108 -252V-72Z',
        c,
        [
          [-43, -228],
          [43, -228],
          [0, -192],
        ]
          .map(([x, y]) => dot(x, y, 7, shade(c, 0.45)))
          .join(''),
        14,
      )}
      {solid(box(-101, -146, 202, 74, 29), glow(c, 0.22))}
      {solid(box(-110, -82, 221, 55, 17), c)}
      {solid('M-161 -149C-166 -192 -84 -192 -86 -149V-41Q-86 -24 -103 -24H-144Q-161 -24 -161 -41Z', c)}
      {solid('M86 -149C84 -192 166 -192 161 -149V-41Q161 -24 144 -24H103Q86 -24 86 -41Z', c)}
    </>
  ),
  chair: (c: string = wood) => (
    <>
      {limb('M-51 -264V-126M51 -264V-126', c, 21)}
      {solid(box(-62, -274, 124, 44, 18), c)}
      {solid(box(-57, -212, 115, 30, 12), c)}
      {limb('M-53 -115L-60 -12M53 -115L60 -12', c, 21)}
      {limb('M-55 -57H55', shade(c, 0.15), 15)}
      {solid(box(-76, -143, 152, 37, 16), glow(c, 0.15))}
    </>
  ),
  stool: (c: string = colours.red) => (
    <>
      {limb('M-30 -116L-46 -10M30 -116L46 -10M-38 -54H38', metal, 14)}
      {solid(box(-62, -142, 124, 38, 18), c)}
    </>
  ),
  table: (c: string = wood) => (
    <>
      {solid('M-167 -165H-130L-141 -4H-161Z', shade(c, 0.2))}
      {solid('M167 -165H130L141 -4H161Z', shade(c, 0.2))}
      {solid(box(-176, -165, 352, 33, 7), shade(c, 0.1))}
      {solid(box(-205, -194, 409, 37, 15), c, grain('M-143 -176H-66M44 -172H132M-22 -180H11'))}
    </>
  ),
  wardrobe: (c: string = wood) => (
    <>
      {limb('M-140 -26V-13M140 -26V-13', darkWood, 31)}
      {solid(box(-172, -536, 343, 515, 21), c, '', 10)}
      {solid(box(-190, -556, 380, 42, 16), shade(c, 0.12))}
      {solid(box(-151, -494, 143, 447, 10), glow(c, 0.2))}
      {solid(box(8, -494, 143, 447, 10), glow(c, 0.2))}
      {stroke('M-122 -463H-36V-286H-122ZM36 -463H122V-286H36Z', 4, shade(c, 0.3))}
      {knob(-26, -255)}
      {knob(26, -255)}
    </>
  ),
  mirror: (c: string = '#E9B44C') => (
    <>
      {limb('M-72 -72L-101 -12M72 -72L101 -12', shade(c, 0.2), 22)}
      {solid('M0 -451C91 -451 125 -348 125 -247C125 -132 84 -48 0 -48C-84 -48 -125 -132 -125 -247C-125 -348 -91 -451 0 -451Z', c)}
      {solid(
        'M0 -418C67 -418 94 -331 94 -247C94 -154 62 -82 0 -82C-62 -82 -94 -154 -94 -247C-94 -331 -67 -418 0 -418Z',
        '#BFE6F5',
        gleam(-60, -307.2, 2.28),
      )}
      {knob(0, -449, 17, colours.red)}
    </>
  ),
};
