/** Heads of the animals on four legs: ears, snouts and what sits on top. */
import { both, colours, dot, fill, ink, inked, line, puff, shade, shape, solid, stroke } from '../base';
import { type AnimalFace, eyes, mouth, shine, tinted } from './faces';
import type { Kind } from './kinds';
import type { Limb, Limbs } from './limbs';
import { marks } from './marks';

/** A piece of a head around 0, 0: drawn before the head, over it, or below the whole body. */
export interface Part {
  behind?: (k: Kind) => string;
  front?: (k: Kind) => string;
  back?: (k: Kind) => string;
}

/** The right ear; the left one mirrors it. */
export const ears = {
  floppy: { front: (k: Kind) => solid('M34 -42C54 -54 74 -40 78 -14C81 10 74 30 62 28C48 26 54 2 44 -12C38 -22 26 -34 34 -42Z', k.dark) },
  pointed: {
    behind: (k: Kind) => (
      <>
        {shape('M4 -40Q26 -92 48 -88Q62 -76 56 -8Z', k.colour)}
        {fill('M26 -48Q36 -72 45 -70Q52 -60 51 -34Z', k.tail === 'brush' ? k.dark : '#FFB9C6')}
      </>
    ),
  },
  folded: { front: (k: Kind) => solid('M20 -42Q34 -74 66 -68Q72 -42 54 -18Q42 -38 20 -42Z', k.dark) },
  leaf: {
    behind: (k: Kind) => (
      <>
        {shape('M36 -26C56 -50 90 -42 96 -20C84 -2 58 2 38 -8Z', k.legs ?? k.colour)}
        {fill('M54 -22C66 -34 80 -30 86 -20C76 -12 62 -10 54 -22Z', k.light)}
      </>
    ),
  },
  upright: {
    behind: (k: Kind) => (
      <>
        {shape('M14 -46C14 -76 26 -94 36 -92C50 -80 50 -54 38 -38Z', k.colour)}
        {fill('M26 -54C26 -70 32 -78 36 -78C41 -68 40 -56 36 -48Z', k.light)}
      </>
    ),
  },
  long: {
    behind: (k: Kind) => (
      <>
        {shape('M8 -40C2 -90 14 -122 30 -122C48 -120 50 -80 40 -36Z', k.colour)}
        {fill('M20 -54C17 -86 22 -106 30 -106C38 -104 38 -78 34 -50Z', k.light)}
      </>
    ),
  },
  round: {
    behind: (k: Kind) => (
      <>
        <circle cx="46" cy="-42" r="21" {...inked(k.mark === 'stripes' || k.extra === 'ruff' ? k.colour : k.dark)} />
        {dot(46, -42, 10, shade(k.light, 0.12))}
      </>
    ),
  },
  huge: {
    behind: (k: Kind) => (
      <>
        <circle cx="54" cy="-44" r="33" {...inked(k.colour)} />
        {dot(55, -44, 20, k.light)}
      </>
    ),
  },
  fan: {
    behind: (k: Kind) => (
      <>
        {shape('M30 -44C70 -84 124 -50 118 0C112 40 70 48 44 26Z', k.colour)}
        {fill('M52 -34C78 -58 106 -38 102 -4C98 22 74 28 58 14Z', k.light)}
      </>
    ),
  },
  side: {
    behind: (k: Kind) => (
      <>
        <circle cx="62" cy="-6" r="21" {...inked(k.colour)} />
        {dot(62, -6, 11, k.light)}
      </>
    ),
  },
  hanging: { front: (k: Kind) => solid('M30 -44C52 -52 66 -30 72 6C78 40 72 60 58 58C42 56 46 20 42 -6C40 -22 24 -36 30 -44Z', k.dark) },
  rose: { front: (k: Kind) => solid('M34 -48Q62 -66 82 -40Q80 -22 68 -14Q58 -38 34 -48Z', k.dark) },
  pompom: { front: (k: Kind) => solid(puff(60, 8, 19, 36, 8), k.dark) },
  pricked: {
    behind: (k: Kind) => shape('M14 -46Q34 -80 50 -78Q64 -60 58 -18Z', k.colour) + fill('M33 -50Q41 -66 47 -65Q53 -56 52 -38Z', '#FFC9C0'),
  },
  imp: { behind: (k: Kind) => shape('M50 -14L96 -40Q92 4 54 16Z', k.colour) },
  none: {},
} satisfies Record<string, Part>;

const nose = (y: number, w = 12) => (
  <>
    {fill(`M${-w} ${y - 5}Q0 ${y - 11} ${w} ${y - 5}Q${w} ${y + 3} 0 ${y + 7}Q${-w} ${y + 3} ${-w} ${y - 5}Z`, ink)}
    <ellipse cx={-w * 0.35} cy={y - 4} rx={w * 0.32} ry="2" fill="#FFF" opacity="0.7" />
  </>
);

/** Snouts with the height at which the mouth hangs. */
export const snouts = {
  muzzle: {
    mouth: 24,
    art: (k: Kind) => (
      <>
        <ellipse cy="24" rx="32" ry="24" fill={k.light} />
        {nose(12)}
      </>
    ),
  },
  long: {
    mouth: 36,
    art: (k: Kind) => shape('M-14 4C-42 20 -38 68 0 68S42 20 14 4', k.light, 5) + nose(20, 14),
  },
  jowls: {
    mouth: 32,
    art: (k: Kind) => (
      <>
        {both(shape('M0 8C24 0 52 16 52 42C52 62 28 62 20 40Q12 28 0 26', k.light, 5))}
        {both(dot(34, 30, 2) + dot(39, 40, 2))}
        {nose(11, 16)}
      </>
    ),
  },
  small: {
    mouth: 22,
    art: (k: Kind) => (
      <>
        {k.extra === 'whiskers' && <ellipse cy="22" rx="26" ry="16" fill={k.light} opacity="0.8" />}
        {nose(13, 8)}
      </>
    ),
  },
  disc: {
    mouth: 29,
    art: (k: Kind) => (
      <>
        <ellipse cy="14" rx="23" ry="16" {...inked(k.dark, 5)} />
        <ellipse cx="-8" cy="14" rx="4" ry="6" fill={ink} />
        <ellipse cx="8" cy="14" rx="4" ry="6" fill={ink} />
      </>
    ),
  },
  broad: {
    mouth: 32,
    art: (k: Kind) => (
      <>
        {solid('M0 6C40 4 52 20 50 38C48 60 26 66 0 66C-26 66 -48 60 -50 38C-52 20 -40 4 0 6Z', k.light)}
        <ellipse cx="-20" cy="22" rx="5" ry="6" fill={ink} />
        <ellipse cx="20" cy="22" rx="5" ry="6" fill={ink} />
      </>
    ),
  },
  trunk: {
    mouth: 34,
    art: (k: Kind) => (
      <>
        {shape('M12 0C30 8 46 12 52 -4C55 -16 50 -26 58 -34C68 -42 84 -34 82 -16C84 16 64 36 34 29C14 25 0 18 -4 6', k.colour)}
        {stroke('M64 21L57 11M77 3L66 0', 4)}
      </>
    ),
  },
  teeth: {
    mouth: 20,
    art: (k: Kind) => (
      <>
        {shape('M-8 24H8V40Q0 43 -8 40Z', '#FFF', 4)}
        {stroke('M0 26V39', 3)}
        {fill('M-8 8Q0 2 8 8Q6 16 0 17Q-6 16 -8 8Z', shade(k.light, 0.35))}
      </>
    ),
  },
  none: {
    mouth: 18,
    art: () => (
      <>
        {dot(-5, 10, 2.5)}
        {dot(5, 10, 2.5)}
      </>
    ),
  },
} satisfies Record<string, { mouth: number; art: (k: Kind) => string }>;

/** What makes a head special. */
export const extras = {
  whiskers: { front: () => both(stroke('M40 18L68 12M40 26L68 30', 3.5)) },
  collar: {
    behind: () => shape('M-46 36Q0 62 46 36L44 56Q0 82 -44 56Z', colours.red, 5) + <circle cy="74" r="9" {...inked(colours.yellow, 4)} />,
  },
  topknot: { front: (k: Kind) => solid(puff(0, -62, 32, 21, 8), k.dark) },
  fluff: {
    behind: (k: Kind) => both(shape('M0 70L18 62L32 70L42 56L66 58L64 42L88 34L74 20L88 4L60 -14L0 0', k.colour)),
    front: () => both(stroke('M40 18L68 12M40 26L68 30', 3.5)),
  },
  horns: { behind: () => both(shape('M20 -44C24 -60 40 -62 40 -82C58 -66 54 -42 36 -34Z', '#F2DDB4')) },
  fleece: { front: (k: Kind) => shape(puff(0, -50, 36, 17, 8), k.colour) },
  beard: {
    behind: (k: Kind) => (
      <>
        {shape('M-16 44Q-8 76 4 84Q14 70 16 44Z', k.light)}
        {both(shape('M10 -44C10 -70 22 -92 48 -94C40 -80 34 -62 32 -38Z', '#C9A98A'))}
      </>
    ),
  },
  mane: {
    behind: (k: Kind) => shape('M-8 -64C-60 -70 -66 -10 -58 46C-50 64 -30 50 -20 30L0 -40Z', k.dark),
    front: (k: Kind) => solid('M-14 -66C4 -78 24 -66 20 -46C16 -34 8 -30 4 -22C-2 -30 -16 -34 -20 -48Z', k.dark),
  },
  ruff: { behind: (k: Kind) => solid(puff(0, 0, 72, 68, 13), k.dark) },
  antennae: {
    behind: (_k: Kind) =>
      both(
        <>
          {stroke('M22 -40Q26 -76 44 -84', line)}
          <circle cx="46" cy="-86" r="10" {...inked(colours.yellow)} />
        </>,
      ),
  },
  imp: { front: () => both(shape('M20 -50C16 -70 26 -84 44 -90C42 -74 48 -62 46 -42Q34 -52 20 -50Z', '#FFE9C0')) },
  wings: {
    back: (k: Kind) => both(shape('M30 70C50 10 100 -10 136 -4C120 10 124 24 132 36C114 34 108 44 110 58C92 54 84 66 80 82Z', k.dark)),
    front: (k: Kind) => (
      <>
        {both(shape('M28 -48C24 -66 34 -80 50 -86C48 -72 54 -60 50 -38Z', k.light))}
        {shape('M-18 -52L-10 -76L0 -58L10 -76L18 -52Z', k.dark)}
      </>
    ),
  },
} satisfies Record<string, Part>;

/** The parts of a head around 0, 0; `at` is where the neck holds it. */
export function head(k: Kind, at: Limb['at']): Limbs {
  const [w, t] = k.head ?? [62, 54];
  const skin = (face: AnimalFace) => tinted(k.extra === 'fleece' ? k.light : k.colour, face);
  const around = (face: AnimalFace) => (k.mark === 'rings' ? k.dark : k.mark === 'mask' ? k.light : skin(face));
  const ear: Part = ears[k.ears];
  const extra: Part = k.extra ? extras[k.extra] : {};
  const snout = snouts[k.snout];
  const skull =
    `M0 ${-t}C${w * 0.7} ${-t} ${w * 0.95} ${-t * 0.4} ${w} ${t * 0.15}C${w} ${t * 0.75} ${w * 0.6} ${t} 0 ${t}` +
    `C${-w * 0.6} ${t} ${-w} ${t * 0.75} ${-w} ${t * 0.15}C${-w * 0.95} ${-t * 0.4} ${-w * 0.7} ${-t} 0 ${-t}Z`;
  const aside = (art: string) => <g transform="translate(5 0)">{art}</g>;
  return {
    head: {
      on: 'body',
      at,
      art: (face) => (
        <>
          {extra.behind?.(k)}
          {ear.behind && both(ear.behind(k))}
          {solid(skull, skin(face), (k.mark ? marks[k.mark].head(k) : '') + shine(-w * 0.55, -t * 0.62))}
          {aside(
            <>
              {face === 'happy' && both(<ellipse cx="42" cy="14" rx="10" ry="7" fill="#FF6F7D" fill-opacity="0.45" />)}
              {snout.art({ ...k, colour: skin(face) })}
            </>,
          )}
        </>
      ),
    },
    mouth: { on: 'head', art: (face) => aside(mouth(face, 0, snout.mouth)) },
    eyes: { on: 'head', art: (face) => aside(eyes(face, { y: -15, gap: 20, r: 19, lid: tinted(around(face), face) })) },
    ears: { on: 'head', art: `${ear.front ? both(ear.front(k)) : ''}${extra.front?.(k) ?? ''}` },
  };
}
