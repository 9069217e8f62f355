/** Patterns on head and body; they are cut off at the edge. */
import { both, dot, fill } from '../base';
import type { Kind } from './kinds';

export const marks = {
  patch: {
    head: (k: Kind) => <ellipse cx="24" cy="-14" rx="26" ry="30" fill={k.light} />,
    body: (k: Kind) => <ellipse cx="-40" cy="-104" rx="26" ry="20" fill={k.dark} opacity="0.75" />,
  },
  tabby: {
    head: (k: Kind) => fill('M-5 -60H5L3 -30H-3ZM-20 -60H-10L-10 -36H-15ZM20 -60H10L10 -36H15Z', k.dark),
    body: (k: Kind) => fill('M-64 -130L-50 -84L-46 -130ZM-38 -130L-24 -84L-20 -130ZM-12 -130L2 -84L6 -130Z', k.dark),
  },
  spots: {
    head: (k: Kind) => fill('M8 -70Q4 -20 34 -2Q70 0 70 -40Z', k.dark),
    body: (k: Kind) => (
      <>
        <ellipse cx="-50" cy="-98" rx="24" ry="18" fill={k.dark} />
        <ellipse cx="6" cy="-66" rx="20" ry="15" fill={k.dark} />
        <ellipse cx="-36" cy="-46" rx="13" ry="9" fill={k.dark} />
      </>
    ),
  },
  mask: {
    head: (k: Kind) =>
      fill(
        'M0 -26C14 -46 48 -38 46 -8C46 0 42 4 44 16C44 44 24 60 0 60C-24 60 -44 44 -44 16C-42 4 -46 0 -46 -8C-48 -38 -14 -46 0 -26Z',
        k.light,
      ),
    body: () => '',
  },
  rings: {
    head: (k: Kind) => (
      <g transform="translate(5 0)">{both(<ellipse cx="29" cy="-8" rx="26" ry="31" fill={k.dark} transform="rotate(28 29 -8)" />)}</g>
    ),
    body: () => '',
  },
  stripes: {
    head: (k: Kind) => (
      <>
        {both(fill('M70 0L42 6L70 14ZM70 22L44 24L66 36Z', k.dark))}
        {fill('M-4 -60H4L2 -28H-2ZM-22 -60H-12L-10 -34H-13ZM22 -60H12L10 -34H13Z', k.dark)}
      </>
    ),
    body: (k: Kind) =>
      fill(
        'M-72 -130L-58 -74L-54 -130ZM-44 -130L-30 -70L-26 -130ZM-16 -130L-2 -74L2 -130ZM-60 -30L-50 -64L-44 -30ZM-30 -30L-20 -60L-14 -30Z',
        k.dark,
      ),
  },
  blaze: { head: (k: Kind) => fill('M5 -60Q10 -6 44 14V60H-34V14Q0 -6 5 -60Z', k.light), body: (k: Kind) => dot(42, -70, 26, k.light) },
  pips: {
    head: (k: Kind) => fill('M0 10Q30 -10 70 4V60H-70V4Q-30 -10 0 10Z', k.light) + dot(-15, -42, 7, k.light) + dot(25, -42, 7, k.light),
    body: () => '',
  },
  dots: {
    head: (k: Kind) => dot(-8, -46, 6, k.dark) + dot(18, -42, 4, k.dark) + dot(-34, 22, 6, k.dark),
    body: (k: Kind) =>
      [-66, -92, -40, -104, -38, -74, -12, -90, -8, -58, 30, -66, -70, -66, 36, -40, -36, -42]
        .map((x, i, all) => (i % 2 ? '' : dot(x, all[i + 1], 6 + (i % 3), k.dark)))
        .join(''),
  },
  rosettes: {
    head: (k: Kind) => both(dot(52, 8, 5, k.dark) + dot(48, 26, 4, k.dark) + dot(34, -44, 5, k.dark)) + dot(4, -46, 6, k.dark),
    body: (k: Kind) =>
      [-64, -92, -36, -106, -38, -76, -10, -92, -8, -60, 28, -64, -68, -62, -38, -46]
        .map((x, i, all) => (i % 2 ? '' : dot(x, all[i + 1], 10, k.dark) + dot(x + 2, all[i + 1] - 1, 5, '#E0892E')))
        .join(''),
  },
  furrows: {
    head: (k: Kind) => dot(-17, -12, 24, k.light) + dot(27, -12, 24, k.light) + fill('M-16 -44Q5 -54 26 -44Q5 -48 -16 -44Z', k.dark),
    body: () => '',
  },
  points: { head: (k: Kind) => <ellipse cx="5" cy="6" rx="38" ry="40" fill={k.light} />, body: () => '' },
  calico: {
    head: (k: Kind) => dot(-42, -34, 42, '#F5A04A') + dot(52, -42, 36, k.dark),
    body: (k: Kind) => dot(-58, -100, 30, '#F5A04A') + dot(-10, -112, 22, k.dark) + dot(44, -50, 18, '#F5A04A'),
  },
  cheeks: { head: (k: Kind) => fill('M0 10Q30 -10 66 4V60H-66V4Q-30 -10 0 10Z', k.light), body: () => '' },
} satisfies Record<string, { head: (k: Kind) => string; body: (k: Kind) => string }>;
