/** Clothes that only this story has, each altered from a common garment. 0, 0 is the middle of the hips. */
import { glow, type Person, puff, shade } from 'art';
import { belt, dots, v } from 'art/people/cloth';
import type { Cut, SkirtPaint } from 'art/people/clothes';
import { curve, dot, shape } from 'art/people/ink';

type Top = NonNullable<Person['top']>;
type Trim = (cut: Cut) => string;

const gold = '#FFC93C';
const cream = '#FFF6E4';

/** The garment with something sewn or pinned on its front. */
export const trimmed = (top: Top, ...trims: Trim[]): Top => ({
  ...top,
  // Wraps the garment's own `altered` instead of replacing it, so a `longDress` keeps its skirt
  // under a ruff, and a trimmed top can be trimmed again.
  altered: (cut, usual) => {
    const own = { ...usual, ...top.altered?.(cut, usual) };
    // Trims come after the garment's own paint and in the order given, so in `aotian.disco` the
    // chain lies over the sequins. The `?? ''` keeps the word "undefined" out of the drawing when
    // there is no paint.
    return { ...own, paint: (own.paint ?? '') + trims.map((trim) => trim(cut)).join('') };
  },
});

export const ruff: Trim = ({ m, d }) =>
  shape(puff(0, v(m, 0.98), m.shoulder + 26, m.torso * 0.3, 16, 0.2), d, 4) +
  curve(`M-24 ${v(m, 0.82)}l3 8M0 ${v(m, 0.8)}v9M24 ${v(m, 0.82)}l-3 8`, 3, shade(d, 0.4));

/** The family's crest. */
export const crest: Trim = ({ m }) => (
  <g transform={`translate(0 ${v(m, 0.3)})`}>
    {shape('M-24 8Q-26-10-12-12Q0-24 12-12Q26-10 24 8Q0 18-24 8Z', gold, 4) + curve('M-11-10l4 9M0-16v12M11-10l-4 9', 3)}
  </g>
);

/**
 * The links are drawn twice, at 14 and then in gold at 7, which leaves an outline of 3.5 on either
 * side. The middle of such a curve lies only halfway to its control point, so the chain doesn't
 * hang as low as 0.2, and the pendant at 0.5 meets it.
 */
export const chain: Trim = ({ m }) => {
  const links = `M${-m.shoulder * 0.5} ${v(m, 1)}Q0 ${v(m, 0.2)} ${m.shoulder * 0.5} ${v(m, 1)}`;
  return (
    curve(links, 14) +
    curve(links, 7, gold) +
    shape(puff(0, v(m, 0.5), 19, 19, 10), gold, 4) +
    shape(`M-6 ${v(m, 0.5) - 6}h12v12h-12Z`, '#8A5A1E', 3)
  );
};

export const rose: Trim = ({ m }) => (
  <g transform={`translate(${m.shoulder * 0.6} ${v(m, 0.74)})`}>
    {shape('M0 6Q-20 14-12 32Q4 26 0 6Z', '#4FB06A', 4) + shape(puff(0, 0, 14, 14, 6), '#E8384F', 4) + curve('M-5 2q0-9 8-6q4 6-3 7', 3)}
  </g>
);

/**
 * The hanging end starts at 0.9, within the wrap around the neck, which is drawn last to hide
 * where it begins.
 */
export const knittedScarf: Trim = ({ m }) =>
  shape(`M18 ${v(m, 0.9)}h44l6 ${m.torso * 0.66}h-46Z`, '#FF8FB1', 5) +
  curve([0.62, 0.48, 0.34].map((y) => `M27 ${v(m, y)}l8 7l8-7l8 7l8-7`).join(''), 5, cream) +
  shape(`M-74 ${v(m, 1.06)}H74L66 ${v(m, 0.82)}Q0 ${v(m, 0.64)}-66 ${v(m, 0.82)}Z`, '#FF8FB1', 5);

/**
 * The tilt comes from the position: at x -40 it is -20 degrees, at 40 it is 20, so patches on
 * opposite sides lean opposite ways.
 */
const patch = (x: number, y: number, colour: string) => (
  <g transform={`translate(${x} ${y}) rotate(${x / 2})`}>
    {shape('M-16-14h32v28h-32Z', colour, 4) + curve('M-20-5h8M12 5h8M-5-18v8M5 10v8', 3)}
  </g>
);
export const patches: Trim = ({ m }) => patch(-m.belly * 0.5, v(m, 0.26), '#E8773F') + patch(m.belly * 0.56, v(m, 0.1), '#6FA8D8');
export const sequins: Trim = ({ m, c }) => dots(m, glow(c, 0.7), 9);
export const belted: Trim = ({ m }) => belt(m, '#8E3B46');

/** A dress down to the floor, with this on its skirt. */
export const longDress = (colour: string, second: string, flare: number, paint?: SkirtPaint): Top => ({
  kind: 'dress',
  colour,
  second,
  // The empty `paint` clears what a common dress has on its front; `trimmed` then adds its trims
  // to nothing.
  altered: ({ c }) => ({ sleeves: 3, paint: '', skirt: { length: 0.94, flare, colour: c, paint } }),
});

/** Rows of scallops: frills, clouds, feathers. */
export const tiers =
  (colour: string): SkirtPaint =>
  (_wide, hem) =>
    curve([0.3, 0.58, 0.86].map((y) => `M-162 ${hem * y}${'q18 24 36 0'.repeat(9)}`).join(''), 7, colour);

const blossom = (x: number, y: number) =>
  [0, 1, 2, 3, 4].map((i) => dot(x + 8 * Math.cos(i * 1.257), y + 8 * Math.sin(i * 1.257), 6, gold)).join('') + dot(x, y, 4, cream);

/** Was a curtain until a moment ago: the rings are still on the hem, the cord is its belt. */
export const curtainQipao: Top = {
  kind: 'dress',
  colour: '#C8283F',
  altered: ({ m, c }) => ({
    paint:
      blossom(-22, v(m, 0.56)) +
      blossom(22, v(m, 0.36)) +
      curve(`M-26 ${v(m, 0.96)}Q0 ${v(m, 0.82)} 26 ${v(m, 0.96)}M0 ${v(m, 0.88)}Q10 ${v(m, 0.68)} 60 ${v(m, 0.66)}`, 6, gold),
    skirt: {
      length: 0.86,
      flare: 8,
      colour: c,
      // Everything is placed by shares of the width and the hem, so it follows the skirt. The five
      // rings spread to 0.72 of `wide` on either side, 12 above the hem.
      paint: (wide, hem) =>
        blossom(-wide * 0.4, hem * 0.3) +
        blossom(wide * 0.1, hem * 0.6) +
        [-2, -1, 0, 1, 2]
          .map((i) => <circle cx={i * wide * 0.36} cy={hem - 12} r={7} fill={shade(c, 0.6)} stroke={gold} stroke-width={4} />)
          .join('') +
        curve('M-70-8Q0 8 70-8M26 0v40', 7, gold) +
        shape('M20 36h12l7 30H13Z', gold, 4),
    },
  }),
};

/** Her quilt, with sleeves. */
export const quilt: Top = {
  kind: 'coat',
  colour: '#F2B8A0',
  altered: ({ m, c }) => {
    // Each step adds two crossing lines, 56 below the last pair, which makes the diamonds. They
    // start from -302 down to -22, and the lowest end at 178.
    const seams = [-2, -1, 0, 1, 2, 3].map((i) => `M-130 ${i * 56 - 190}l260 200M130 ${i * 56 - 190}l-260 200`).join('');
    const quilted = curve(seams, 4, shade(c, 0.3));
    // The same seams go on the back and the front, but the patch only on the front.
    return { long: 0.7, back: quilted, paint: quilted + patch(m.belly * 0.3, v(m, 0.2), '#8FCBB4') };
  },
};
