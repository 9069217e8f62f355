/** Collars, buttons, stripes: what clothes are decorated with. 0, 0 is the middle of the hips. */
import { colours, shade } from '../base';
import type { Age } from './body';
import { curve, dot, mirrored, shape } from './ink';

/** Height on the trunk: 0 at the hips, 1 at the chin. */
export const v = (m: Age, share: number) => -m.torso * share;

export const collar = (m: Age, c: string) =>
  mirrored(shape(`M0 ${v(m, 0.84)}L${-m.shoulder * 0.7} ${v(m, 0.83)}L${-m.shoulder * 0.8} ${v(m, 1.02)}H0Z`, c, 5));

export const buttons = (m: Age, c: string, from = 0.7, x = 0) => [0, 1, 2].map((i) => dot(x, v(m, from - i * 0.22), 4.5, c)).join('');

/** The line where a shirt or a jacket is buttoned. */
export const seam = (m: Age, from = 0.9, x = 0) => curve(`M${x} ${v(m, from)}V20`, 4);

export const tie = (m: Age, c: string) =>
  shape(`M-9 ${v(m, 0.88)}H9L6 ${v(m, 0.76)}L14 ${v(m, 0.36)}L0 ${v(m, 0.24)}` + `L-14 ${v(m, 0.36)}L-6 ${v(m, 0.76)}Z`, c, 5);

export const stripes = (m: Age, c: string) =>
  [0.78, 0.54, 0.3, 0.06].map((y) => curve(`M-130 ${v(m, y)}Q0 ${v(m, y - 0.08)} 130 ${v(m, y)}`, m.torso * 0.1, c)).join('');

export const dots = (m: Age, c: string, size = 13) =>
  curve(
    [0, 1, 2, 3, 4, 5, 6, 7]
      .flatMap((row) => [-3, -2, -1, 0, 1, 2, 3].map((i) => `M${(i + (row % 2) / 2) * 32} ${Math.round(v(m, 0.9 - row * 0.18))}h0`))
      .join(''),
    size,
    c,
  );

/** What shows between the two halves of an open jacket. */
export const open = (m: Age, c: string, wide = 0.5) =>
  shape(
    `M${-m.shoulder * wide} ${v(m, 1.05)}L${-m.shoulder * wide * 0.5} ${v(m, 0.5)}` +
      `L${-m.belly * wide * 0.7} 90H${m.belly * wide * 0.7}L${m.shoulder * wide * 0.5} ${v(m, 0.5)}` +
      `L${m.shoulder * wide} ${v(m, 1.05)}Z`,
    c,
    5,
  );

/** A jacket's lapels over a shirt. */
export function lapels(m: Age, c: string, shirt = '#fff') {
  const s = m.shoulder;
  return (
    shape(`M${-s * 0.62} ${v(m, 1.05)}L0 ${v(m, 0.4)}L${s * 0.62} ${v(m, 1.05)}Z`, shirt, 5) +
    mirrored(
      shape(
        `M${-s * 0.6} ${v(m, 1.05)}L0 ${v(m, 0.4)}L${-s * 0.75} ${v(m, 0.62)}` +
          `L${-s * 0.62} ${v(m, 0.74)}L${-s} ${v(m, 0.78)}` +
          `L${-s} ${v(m, 1.05)}Z`,
        c,
        5,
      ),
    )
  );
}

export const pocket = (m: Age, c: string, mark = '') => (
  <g transform={`translate(${m.shoulder * 0.55} ${v(m, 0.56)})`}>
    {shape('M-13-9H13V9Q0 17-13 9Z', c, 4)}
    {mark}
  </g>
);

export const star = (m: Age, c: string) => (
  <path
    d="M0-28L8-9 29-8 13 6 18 27 0 15-18 27-13 6-29-8-8-9Z"
    fill={c}
    stroke="none"
    transform={`translate(0 ${v(m, 0.5)}) scale(${m.torso / 150})`}
  />
);

export const strap = (m: Age, c: string) => curve(`M-130 ${v(m, 0.1)}Q0 ${v(m, 0.02)} 130 ${v(m, 0.1)}`, 15, c);
export const belt = (m: Age, c: string, buckle = colours.yellow as string) =>
  strap(m, c) + <rect x="-11" y={v(m, 0.055) - 10} width="22" height="19" rx="4" fill={buckle} stroke-width="4" />;

/** Cloth that leaves arms and neck free: how much of the way to the arm the neck takes, and how deep it goes. */
export function straps(m: Age, c: string, open: number, neck: number) {
  // The armhole goes round the shoulder in which the arm turns.
  const outer = Math.max(m.shoulder - m.armWidth + 2, m.shoulder * 0.6);
  const pit = m.armWidth * 2.7 - m.torso;
  const side = m.shoulder + m.armWidth;
  return shape(
    `M${-outer} ${v(m, 1.1)}V${m.armWidth - m.torso}Q${-outer} ${pit} ${-side} ${pit}H-200V30H200V${pit}` +
      `H${side}Q${outer} ${pit} ${outer} ${m.armWidth - m.torso}V${v(m, 1.1)}H${outer * open}` +
      `C${outer * open} ${v(m, neck)} ${-outer * open} ${v(m, neck)} ${-outer * open} ${v(m, 1.1)}Z`,
    c,
    4,
  );
}

/** Bandages that cross each other. */
export const wraps = (m: Age, c: string) =>
  curve(
    [0.94, 0.66, 0.38, 0.1]
      .map((y) => `M-130 ${v(m, y - 0.1)}Q0 ${v(m, y)} 130 ${v(m, y + 0.04)}M-130 ${v(m, y + 0.02)}L10 ${v(m, y - 0.07)}`)
      .join(''),
    4,
    shade(c, 0.38),
  );
