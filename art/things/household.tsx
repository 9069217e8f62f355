/** Machines and fittings of a home. */
import { box, colours, fill, glow, ink, inked, limb, puff, shade, shape, solid, stroke } from '../base';
import { darkWood, gleam, grain, knob, metal, porcelain, wood } from './materials';

export const household = {
  fridge: (c: string = '#8FD8D2') => (
    <>
      {limb('M-92 -18V-12M92 -18V-12', '#6A6384', 28)}
      {solid(
        box(-132, -495, 265, 478, 50),
        c,
        <>
          {fill('M-138 -328H138V-318H-138Z', shade(c, 0.5))}
          {fill('M-105 -412Q-105 -465 -58 -468V-452Q-88 -450 -90 -412Z', '#FFFFFF', 0.7)}
        </>,
        18,
      )}
      {stroke('M-130 -322H130')}
      {limb('M-98 -295V-212M-98 -382V-355', '#F4F6FB', 19)}
      {solid(box(8, -278, 70, 75, 4), '#FFF7C9', stroke('M22 -258H60M22 -240H52M22 -222H58', 4, '#9AA3C0'))}
      <circle cx="42" cy="-278" r="9" {...inked(colours.red, 4)} />
    </>
  ),
  stove: (c: string = '#F4EDE8') => (
    <>
      {solid(box(-122, -237, 244, 232, 18), c, '', 10)}
      {stroke('M-120 -177H120')}
      {[-80, -32, 32, 80].map((x) => (
        <>
          {knob(x, -206, 14, colours.red)}
          {stroke(`M${x} -216V-207`, 4)}
        </>
      ))}
      {solid(
        box(-90, -143, 179, 106, 18),
        '#5A4A68',
        <>
          {fill('M-103 -69H103V-23H-103Z', '#FF9F3F', 0.55)}
          {gleam(-46, -121.9)}
        </>,
      )}
      {limb('M-74 -159H74', metal, 14)}
      {solid(box(-133, -255, 267, 28, 9), '#6A6384')}
    </>
  ),
  washingMachine: (c: string = '#F6F3F8') => (
    <>
      {solid(box(-114, -251, 229, 246, 20), c, '', 10)}
      {stroke('M-112 -196H112')}
      {solid(box(-95, -233, 73, 22, 7), '#BFD4F2')}
      {knob(44, -222, 12, colours.orange)}
      {knob(84, -222, 12, colours.mint)}
      <circle cy="-99" r="79" {...inked(metal)} />
      {solid(
        'M0 -156A57 57 0 0 1 0 -42A57 57 0 0 1 0 -156Z',
        '#8CC8F0',
        <>
          {fill('M-66 -92Q-33 -114 0 -95T66 -97V-33H-66Z', colours.blue)}
          {fill('M-44 -66Q-22 -101 7 -77Q33 -92 44 -59Q11 -33 -44 -66Z', colours.pink)}
          {gleam(-26.4, -129.8, 0.99)}
        </>,
      )}
    </>
  ),
  television: (c: string = '#D9744A') => (
    <>
      {stroke('M-10 -216L-60 -286M10 -216L56 -292', 7)}
      {knob(-60, -286, 9, colours.red)}
      {knob(56, -292, 9, colours.red)}
      {limb('M-90 -24L-108 -10M90 -24L108 -10', darkWood, 18)}
      {solid(box(-150, -220, 300, 200, 40), c, '', 11)}
      {solid(
        'M-124 -186C-100 -200 30 -200 56 -186C66 -160 66 -80 56 -54C30 -40 -100 -40 -124 -54C-134 -80 -134 -160 -124 -186Z',
        '#8FD0E8',
        gleam(-106, -160, 1.3),
      )}
      {knob(104, -170, 17, '#FFE9C0')}
      {knob(104, -124, 12, '#FFE9C0')}
      {stroke('M86 -84H122M86 -68H122M86 -52H122')}
    </>
  ),
  bathtub: (c: string = porcelain) => (
    <>
      {limb('M-168 -36L-185 -12M168 -36L185 -12', colours.yellow, 26)}
      {limb('M204 -156V-235Q204 -269 173 -269Q154 -269 154 -245', metal, 20)}
      {shape(puff(-24, -175, 180, 29, 14), '#FFFFFF')}
      {solid(
        'M-245 -168H245C250 -72 192 -26 144 -24H-144C-192 -26 -250 -72 -245 -168Z',
        c,
        fill('M-211 -120Q-204 -72 -168 -58L-158 -70Q-187 -89 -192 -120Z', '#FFF'),
        14,
      )}
      {limb('M-242 -168H242', '#FFFFFF', 31)}
      {[
        [-72, -223, 14],
        [-36, -247, 10],
        [72, -228, 12],
      ].map(([x, y, r]) => (
        <circle cx={x} cy={y} r={r} {...inked('#E6F6FF', 4)} />
      ))}
    </>
  ),
  toilet: (c: string = porcelain) => (
    <>
      {solid(box(-83, -301, 166, 133, 21), c)}
      {solid(box(-92, -320, 184, 32, 14), c)}
      {limb('M-57 -267H-34', metal, 14)}
      {solid('M-51 -74H51L64 -14Q67 -2 53 -2H-53Q-67 -2 -64 -14Z', c)}
      {solid('M-97 -147C-97 -80 -53 -55 0 -55C53 -55 97 -80 97 -147Z', c, '', 11)}
      <ellipse cy="-150" rx="103" ry="30" {...inked('#FFFFFF')} />
      <ellipse cy="-148" rx="67" ry="15" {...inked('#8CC8F0', 5)} />
    </>
  ),
  sink: (c: string = porcelain) => (
    <>
      {solid('M-30 -150H30L44 -12Q44 -2 32 -2H-32Q-44 -2 -44 -12Z', c)}
      {limb('M0 -218V-253Q0 -281 30 -281Q51 -281 51 -258', metal, 20)}
      {knob(-39, -228, 12, colours.red)}
      {knob(69, -228, 12, colours.blue)}
      {solid('M-133 -212H133C129 -147 83 -124 0 -124C-83 -124 -129 -147 -133 -212Z', c, '', 11)}
      {limb('M-136 -212H136', '#FFFFFF', 25)}
    </>
  ),
  fireplace: (c: string = '#C8705A') => (
    <>
      {solid(
        box(-192, -324, 384, 322, 7),
        c,
        stroke(
          'M-204 -264H204M-204 -204H204M-204 -144H204M-204 -84H204M-96 -324V-264M0 -324V-264M96 -324V-264M-156 -264V-204M156 -264V-204' +
            'M-156 -144V-84M156 -144V-84',
          4,
          shade(c, 0.4),
        ),
        14,
      )}
      {solid('M-115 -2V-156Q-108 -235 0 -235Q108 -235 115 -156V-2Z', '#47304E')}
      {limb('M-55 -19L55 -36M-55 -36L55 -19', darkWood, 25)}
      {solid(
        'M0 -36C-55 -36 -62 -79 -43 -110C-36 -96 -31 -94 -24 -96C-26 -134 -7 -154 10 -175C10 -144 31 -134 34 -110C38 -115 41 -120 41 -130' +
          'C65 -91 53 -36 0 -36Z',
        '#FF8A3A',
        fill('M0 -29C-29 -31 -26 -67 -2 -96C10 -77 26 -70 22 -48Q17 -31 0 -29Z', '#FFE27A'),
      )}
      {solid(box(-221, -360, 442, 46, 14), wood, grain('M-144 -338H-48M72 -338H156'))}
    </>
  ),
  aquarium: (c: string = '#7FD0F2') => (
    <>
      {solid(
        box(-140, -190, 280, 188, 14),
        '#E3F6FD',
        <>
          {fill('M-150 -150Q-70 -164 0 -150T150 -150V10H-150Z', c)}
          {fill('M-150 -24Q-60 -44 0 -26T150 -30V10H-150Z', '#F5D28A')}
          {stroke('M-90 -26Q-106 -60 -90 -90Q-78 -110 -90 -126M-70 -26Q-58 -50 -70 -76', 9, '#4FAE62')}
          {gleam(70, -120, 1)}
        </>,
      )}
      {limb('M-144 -188H144', '#54618C', 19)}
    </>
  ),
  safe: (c: string = '#7C86AC') => (
    <>
      {limb('M-70 -14V-10M70 -14V-10', ink, 24)}
      {solid(box(-104, -204, 208, 190, 16), c, '', 11)}
      {solid(box(-80, -180, 160, 142, 10), glow(c, 0.18))}
      <circle cx="-14" cy="-110" r="36" {...inked(metal)} />
      {stroke('M-14 -136V-126M-14 -94V-84M-40 -110H-30M2 -110H12')}
      {knob(-14, -110, 10, '#FFF')}
      {limb('M52 -136V-84', metal, 14)}
    </>
  ),
  dustbin: (c: string = '#7FA6A0') => (
    <>
      {solid('M-62 -148H62L52 -4H-52Z', c, stroke('M-28 -130L-22 -20M0 -130V-20M28 -130L22 -20', 6, shade(c, 0.4)))}
      {solid('M-76 -146C-70 -178 70 -178 76 -146Z', glow(c, 0.15))}
      {limb('M-16 -176Q0 -194 16 -176', metal, 12)}
    </>
  ),
};
