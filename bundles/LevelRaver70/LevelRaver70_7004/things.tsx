/** What stands in the room, before and after. */
import { animal, both, box, colours, effect, fill, glow, ink, inked, limb, put, shade, shadow, shape, solid, stroke, thing } from 'art';
import { halo } from 'art/places/brush';
import { painted } from 'art/places/light';

// ---------------------------------------------------------------- the bed, its seat at y 0

const blanket =
  'M-110 -44C-40 -52 160 -50 236 -38C246 0 244 40 240 74C214 62 200 88 172 74C146 64 128 90 100 76C70 66 52 92 22 78C-8 66 -30 92 -60 78C-82 70 -100 78 -116 74C-122 30 -118 -10 -110 -44Z';

const mended = (x: number, y: number, colour: string, turn: number) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    {shape('M-24 -22H24V22H-24Z', colour, 4)}
    {stroke('M-30 -12h12M-30 6h12M18 -12h12M18 6h12M-12 -28v12M8 -28v12M-12 16v12M8 16v12', 4)}
  </g>
);

const heart = (x: number, y: number, colour: string) => (
  <path
    d="M0 14C-14 2 -16 -10 -6 -12C-2 -12 0 -8 0 -6C0 -8 2 -12 6 -12C16 -10 14 2 0 14Z"
    fill={colour}
    transform={`translate(${x} ${y}) scale(1.3)`}
  />
);

const bed = (frame: string, mattress: string, cover: string) => (
  <>
    {shadow(300, 0, 108)}
    {limb('M-244 -128V96M244 -66V96', frame, 24)}
    {limb('M-244 -120H-244M-228 44H228', frame, 20)}
    {solid(
      'M-232 -6C-236 -30 -214 -34 -190 -32H196C222 -34 238 -26 234 -4L236 36Q236 52 218 52H-216Q-236 52 -234 36Z',
      '#E9E1D6',
      mattress,
    )}
    {cover}
  </>
);

export const oldBed = bed(
  '#77708A',
  <path d="M-60 -40q8 44 -4 96M120 -40q-12 40 0 96" fill="none" stroke="#BDB0A6" stroke-width="5" />,
  solid(
    blanket,
    '#8E93A8',
    <>
      {mended(-84, 20, '#B98A70', -8)}
      {mended(196, 14, '#7FA6A0', 10)}
      {mended(60, 44, '#A99ABF', 4)}
    </>,
    14,
  ),
);

export const newBed = bed(
  '#C98A58',
  '',
  solid(
    blanket,
    '#7FA8F0',
    <>
      {fill('M-140 -60H-72Q-60 20 -78 100H-140Z', glow('#7FA8F0', 0.6))}
      {[heart(-20, 0, '#D0E0FF'), heart(40, 34, '#D0E0FF'), heart(100, -4, '#D0E0FF'), heart(160, 36, '#D0E0FF'), heart(212, 4, '#D0E0FF')]}
    </>,
    14,
  ),
);

/** It has been waiting for years to say hello. */
export const spring = (
  <>
    {stroke('M-4 10V-44', 7, '#8A93A8')}
    {[2, -9, -20, -31].map((y) => (
      <>
        <ellipse cx={-4} cy={y} rx={17} ry={7} fill="none" stroke={ink} stroke-width={10} />
        <ellipse cx={-4} cy={y} rx={17} ry={7} fill="none" stroke="#D5DAE8" stroke-width={4} />
      </>
    ))}
  </>
);

export const pillow = (colour: string, patched = false) =>
  solid(
    'M-62 -18C-70 -48 -44 -54 0 -50C44 -54 70 -48 62 -18C72 14 46 18 0 14C-46 18 -72 14 -62 -18Z',
    colour,
    patched && (
      <>
        {shape('M6 -34H40V0H6Z', '#B98A70', 4)}
        {stroke('M0 -26h12M0 -10h12M34 -26h12M34 -10h12', 4)}
      </>
    ),
  );

/** The grandchildren, who have not come for a long time. */
const child = (x: number, y: number, skin: string, hair: string) => (
  <>
    <circle cx={x} cy={y} r="14" {...inked(skin, 4)} />
    {shape(`M${x - 14} ${y}a14 14 0 0 1 28 0q-14 -9 -28 0Z`, hair, 4)}
  </>
);
export const photo = (
  <g transform="rotate(-12)">
    {solid(box(-50, -40, 100, 80, 8), '#E9B44C')}
    {shape('M-36 -26H36V26H-36Z', '#BFE6F5', 5)}
    {child(-18, 8, '#F0B88E', '#3B2A33')}
    {child(16, 10, '#FFD9BC', '#D9822B')}
  </g>
);
/** All that looks out from under the pillow. */
export const photoCorner = solid('M-40 -26L-8 -76L52 -32Q6 -38 -40 -26Z', '#E9B44C', shape('M-20 -28L-5 -54L30 -30Z', '#BFE6F5', 4));

// ---------------------------------------------------------------- cupboards

const cupboard = (colour: string, tidy: boolean) => (
  <>
    {shadow(70)}
    {limb('M-44 -10V-4M44 -10V-4', shade(colour, 0.3), 16)}
    {solid(box(-60, -150, 120, 142, 8), colour, !tidy && stroke('M-40 -150L-28 -120L-38 -100', 4, shade(colour, 0.5)))}
    {put(solid(box(-46, -66, 92, 44, 5), glow(colour, 0.15)), { turn: tidy ? 0 : 7 })}
    {solid(box(-46, -132, 92, 44, 5), glow(colour, 0.15))}
    <circle cy="-110" r="7" {...inked(colours.yellow, 4.5)} />
    <circle cy="-42" cx={tidy ? 0 : -4} r="7" {...inked(colours.yellow, 4.5)} />
  </>
);

/** It still has one station: noise. */
const radio = (
  <>
    {stroke('M36 -72L50 -104L44 -112L62 -138', 7)}
    {solid(box(-56, -74, 112, 72, 10), '#A8765A')}
    <circle cx="-22" cy="-38" r="23" {...inked('#6B5060', 5)} />
    {stroke('M-34 -46H-10M-38 -38H-6M-34 -30H-10', 4, '#C9B0B0')}
    {solid(box(12, -60, 34, 18, 3), '#F3E3BE', stroke('M22 -62L36 -40', 4, colours.red), 2)}
    <circle cx="28" cy="-24" r="8" {...inked('#E9D3A4', 4.5)} />
    <g transform="translate(-34 -6) rotate(-8)">
      <path d="M-16 -10H50V6H-16Z" fill="#D8D4C4" opacity="0.9" />
    </g>
  </>
);

const loudspeaker = (
  <>
    {solid(box(-62, -84, 124, 82, 22), '#6C5CE0')}
    {both(
      <>
        <circle cx="32" cy="-40" r="22" {...inked('#2F2A5C', 5)} />
        <circle cx="32" cy="-40" r="9" fill="#A79BFF" />
      </>,
    )}
    {solid(box(-24, -76, 48, 16, 6), colours.mint, '', 2)}
    {effect('notes', { x: 16, y: -132, scale: 0.72, colour: '#FF6FA0' })}
  </>
);

export const oldCupboard = (
  <>
    {cupboard('#A08070', false)}
    {put(radio, { y: -148 })}
  </>
);
export const newCupboard = (
  <>
    {cupboard('#8FD8C8', true)}
    {put(loudspeaker, { y: -148 })}
  </>
);

// ---------------------------------------------------------------- warmth and food

export const crutch = (
  <g transform="rotate(9)">
    {limb('M0 0V-216', '#D9A066', 17)}
    {limb('M-26 -222Q0 -206 28 -224', '#D9A066', 21)}
    {limb('M-2 -120L26 -140', '#D9A066', 13)}
    {stroke('M-12 -76L12 -66M-12 -64L12 -54M-12 -52L12 -42', 7, '#E9E1D6')}
  </g>
);
export const wheelchair = (
  <>
    {shadow(80, 0, 84)}
    {thing('wheelchair', { size: 190 })}
  </>
);

/** It has seen better days. */
export const flame = effect('flame', { scale: 0.46 });
/** A tin and a few twigs. */
export const fire = (
  <>
    {shadow(62)}
    {painted('day', 'indoors', () => halo(0, -100, 230, '#FFA94F', 0.62, 150))}
    {limb('M-24 -66L20 -96M22 -66L-14 -100', '#8A5A3C', 13)}
    {solid(
      'M-46 -72H46L40 -4Q0 8 -40 -4Z',
      '#A3ABC0',
      <>
        {stroke('M-50 -52H50M-50 -22H50', 5, '#7C86A4')}
        <path d="M-60 -40L-30 -34L-38 -4L-60 0Z" fill="#B9785A" opacity="0.7" />
      </>,
    )}
    <ellipse cy="-72" rx="46" ry="11" {...inked('none')} />
  </>
);

const glowing = 'M-60 -96H60M-60 -74H60M-60 -52H60';
export const heater = (
  <>
    {shadow(72)}
    {painted('day', 'indoors', () => halo(0, -60, 170, '#FF8A3A', 0.75, 130))}
    {limb('M-46 -6H-30M30 -6H46', '#6A6384', 17)}
    {solid(box(-68, -128, 136, 118, 18), '#FFF3E4')}
    {solid(box(-52, -112, 104, 78, 8), '#7A3040', stroke(glowing, 10, '#FF9A3D') + stroke(glowing, 4, '#FFF0A0'), 0)}
    <circle cx="44" cy="-22" r="6" {...inked(colours.red, 4)} />
  </>
);

export const leftovers = (
  <>
    {shadow(110, 0, 4)}
    {both(limb('M62 -80L72 -6', '#8A6C58', 17))}
    {solid(box(-100, -102, 200, 26, 6), '#A5846C', stroke('M-60 -90H-10M30 -86H80', 4, '#7F614F'))}
    {solid(
      'M-84 -104C-90 -146 -58 -156 -40 -150C-20 -158 12 -146 8 -104Z',
      '#C9A070',
      <>
        <circle cx={-62} cy={-132} r={12} fill="#7FA86A" />
        <circle cx={-30} cy={-118} r={9} fill="#7FA86A" />
        <circle cx={-10} cy={-136} r={8} fill="#7FA86A" />
      </>,
    )}
    {solid('M22 -134H88Q86 -102 64 -102H46Q24 -102 22 -134Z', '#D5DAE8')}
    <ellipse cx="55" cy="-134" rx="33" ry="8" {...inked('#B9C9C0', 5)} />
  </>
);

export const feast = (
  <>
    {shadow(116, 0, 4)}
    {both(limb('M72 -90L84 -6', '#B9784A', 19))}
    {solid(
      'M-118 -112H118L124 -62Q104 -44 84 -60Q62 -42 42 -60Q20 -42 0 -60Q-20 -42 -42 -60Q-62 -42 -84 -60Q-104 -44 -124 -62Z',
      '#FFFFFF',
      <path d="M-130 -100H130" stroke={colours.red} stroke-width="10" stroke-dasharray="20 16" />,
    )}
    {thing('cake', { x: -66, y: -158, size: 104 })}
    {thing('stew', { x: 18, y: -148, size: 92 })}
    {thing('drumstick', { x: 84, y: -142, size: 76 })}
  </>
);

export const rat = (
  <>
    {shadow(52)}
    {animal('mouse', { face: 'smug', flip: true, scale: 1.05 })}
  </>
);
export const cat = (
  <>
    {shadow(60)}
    {animal('tomcat', { pose: 'sit', face: 'laugh', scale: 0.72 })}
  </>
);

// ---------------------------------------------------------------- money

/** Thin lines, so that a pile of them still looks green. */
const line = { stroke: ink, 'stroke-width': 4 };
export const bankNote = (
  <>
    <rect x={-108} y={-52} width={216} height={104} rx={9} fill="#8EDB8A" {...line} />
    <rect x={-94} y={-38} width={188} height={76} rx={4} fill="none" stroke="#5FAE6C" stroke-width={5} />
    <circle r={29} fill="#B9F0AE" {...line} />
    {stroke('M12 -10Q8 -16 0 -16Q-12 -16 -12 -8Q-12 -1 0 0Q12 1 12 8Q12 16 0 16Q-9 16 -13 9M0 -23V23', 5)}
  </>
);
/** The undermost, and what makes one look at all of them first. */
export const shiningNote = (
  <>
    {painted('day', 'indoors', () => (
      <>
        {halo(0, -40, 250, '#FFD34E', 0.8, 190)}
        {halo(0, -40, 150, '#FFF6C8', 0.8, 110)}
      </>
    ))}
    {effect('sparkles', { x: 118, y: -140, scale: 0.6 })}
    {effect('sparkles', { x: -126, y: -70, scale: 0.5, flip: true })}
    {bankNote}
  </>
);

/** Trembling, on one side of a body. */
export const tremble = (side: 'left' | 'right') => {
  const waves = 'M0 -26Q14 0 0 26M18 -16Q28 0 18 16';
  return put(stroke(waves, 13) + stroke(waves, 6, '#BFE6FF'), { flip: side === 'left' });
};
