/** Eyes and brows. A mood chooses what they do, the person what they look like. 0, 0 is the middle of the face. */
import { colours, ink, mix, shade } from '../base';
import type { Look } from './features';
import { both, curve, dot, mirrored, shape, tidy } from './ink';

export type EyeShape = {
  /** Width, height and pupil as shares of a child's round eye. */
  size: [wide: number, tall: number, pupil: number];
  /** From the middle of the face to the middle of an eye. */
  gap: number;
  /** Where the lid rests in an open eye, at the outer and the inner edge: -1 is the top, 0 the middle. */
  rest?: [outer: number, inner: number];
  /** No white, until they are torn open. */
  bead?: boolean;
  /** A strong upper edge that ends in a wing. */
  liner?: boolean;
};

export const eyeShapes = {
  round: { size: [1, 1, 1], gap: 33 },
  oval: { size: [0.76, 0.74, 0.94], gap: 31 },
  small: { size: [0.62, 0.56, 0.74], gap: 31 },
  close: { size: [0.68, 0.84, 0.68], gap: 20 },
  apart: { size: [0.76, 0.74, 1.04], gap: 40 },
  bead: { size: [0.6, 0.56, 0.7], gap: 31, bead: true },
  hooded: { size: [0.82, 0.72, 0.82], gap: 31, rest: [-0.2, -0.3] },
  droopy: { size: [0.78, 0.76, 0.86], gap: 31, rest: [-0.2, -0.75] },
  keen: { size: [0.8, 0.6, 0.82], gap: 32, rest: [-0.62, -0.45] },
  lined: { size: [0.86, 0.74, 1.04], gap: 35, rest: [-0.58, -0.58], liner: true },
  sultry: { size: [0.88, 0.74, 0.94], gap: 35, rest: [-0.3, -0.24], liner: true },
} satisfies Record<string, EyeShape>;

type EyeOptions = {
  wide?: number;
  tall?: number;
  pupil?: number;
  spark?: number;
  look?: [x: number, y: number];
  /** How far the lid comes down at the outer and at the inner edge, measured from the middle. */
  lid?: [outer: number, inner: number];
  /** Torn open: even small eyes grow large. */
  pops?: boolean;
};

const round = (n: number) => +n.toFixed(1);
/** A picture for the right eye, put on either side. */
const outwards = (side: number, svg: string) => (side > 0 ? svg : <g transform="scale(-1 1)">{svg}</g>);

function eyeball(options: EyeOptions, { skin, lashes, eyeShape: own, lips }: Look, side: number) {
  const { wide = 27, tall = 33, look = [2, 2], pops } = options;
  const [sx, sy, sp] = own.size.map((share) => (pops ? (share + 2) / 3 : share));
  const [w, t, r] = [wide * sx, tall * sy, (options.pupil ?? 14) * sp].map(round);
  const within = (shift: number, room: number) => round(Math.max(-room, Math.min(room, shift)));
  const [x, y] = [within(look[0] * sx, w - r + 1), within(look[1] * sy, t - r)];
  const spark = round((options.spark ?? 5) * sp);
  const resting = pops || look[1] < 0 ? undefined : own.rest?.map((share) => share * t);
  const lid = options.lid?.map((height) => height * sy) ?? resting;
  const edge = (height: number) => w * Math.sqrt(1 - (height / t) ** 2);
  const [outer, inner] = lid ?? [-t * 0.3, -t * 0.3];
  const [from, to] = [`${-edge(inner)} ${inner}`, `${edge(outer)} ${outer}`];
  const arch = tidy(`M${from}A${w} ${t} 0 ${outer + inner > 0 ? 1 : 0} 1 ${to}`);
  const at = `translate(${round(side * Math.max(own.gap, pops ? w + 6 * own.size[0] : 0))} -8)`;

  if (own.bead && !pops) {
    const over = lid ? dot(0, round((outer + inner) / 2 - 7), 15, skin, 8) + curve(tidy(`M-14 ${inner}L16 ${outer}`), 6) : '';
    const flick = lashes && !lid ? curve('M7-7l10-6', 5) : '';
    return <g transform={at}>{dot(x, y, 9.5, ink, 13) + dot(x - 3, y - 5, 3, '#fff') + outwards(side, over + flick)}</g>;
  }
  const lidColour = own.liner && lips ? mix(skin, '#8C5BB8', 0.4) : shade(skin, 0.12);
  const liner = curve(`${lid ? tidy(`M${from}L${to}`) : arch}q7 0 12-9`, 7.5);
  const flicks = curve(tidy(`M${w - 3 * sx} ${-14 * sy}l${11 * sx} ${-6 * sx}M${w - 9 * sx} ${-24 * sy}l${8 * sx} ${-10 * sx}`), 5);
  return (
    <g transform={at}>
      <ellipse rx={w} ry={t} fill="#fff" stroke-width={sy < 1 ? 4 : 5} />
      {dot(x, y, r, ink)}
      {dot(round(x - r * 0.35), round(y - r * 0.4), spark, '#fff')}
      {spark > 6 && dot(round(x + r * 0.4), round(y + r * 0.45), spark * 0.5, '#fff')}
      {outwards(side, (lid ? shape(`${arch}Z`, lidColour, sy < 1 ? 4 : 5) : '') + (own.liner ? liner : lashes ? flicks : ''))}
    </g>
  );
}

const balls =
  (options: EyeOptions = {}) =>
  (look: Look) =>
    both((side) => eyeball(options, look, side));

/** A shut left eye, drawn for round eyes and fitted to the person's. */
function shut(d: string, { eyeShape: { size, gap } }: Look) {
  const share = Math.min((size[0] + 1) / 2, gap / 27, 1);
  return <g transform={`translate(${-gap} -8) scale(${share.toFixed(2)}) translate(33 8)`}>{curve(d, 7.5)}</g>;
}
const smiling = (look: Look) => shut(`M-54 0Q-33-34-12 0${look.eyeShape.liner ? 'M-52-3l-11-5' : ''}`, look);

export const eyes = {
  open: balls(),
  happy: (look: Look) => mirrored(smiling(look)),
  closed: (look: Look) => mirrored(shut(`M-54-8Q-33 14-12-8${look.lashes ? 'M-52-3l-8 7M-33 3v10' : ''}`, look)),
  tight: (look: Look) => mirrored(shut('M-54-24L-16-8L-54 8', look)),
  half: balls({ lid: [-4, -4], look: [5, 8] }),
  angry: balls({ lid: [-25, -3], look: [2, 6], pupil: 12 }),
  furious: balls({ lid: [-22, 4], look: [0, 10], pupil: 8, spark: 3, pops: true }),
  sad: balls({ lid: [-4, -25], look: [0, 7], pupil: 15 }),
  wide: balls({ wide: 30, tall: 39, pupil: 7, look: [0, 0], spark: 2, pops: true }),
  begging: balls({ wide: 31, tall: 37, pupil: 25, look: [0, 5], spark: 9, pops: true }),
  up: balls({ look: [9, -16] }),
  down: balls({ look: [2, 16] }),
  side: balls({ look: [14, 2] }),
  tired: balls({ lid: [6, 4], look: [0, 12], pupil: 12 }),
  hearts: () =>
    both((side) => (
      <g transform={`translate(${side * 35} -8)`}>
        {shape('M0 32C-52-4-28-38 0-16C28-38 52-4 0 32Z', colours.red)}
        {curve('M-19-8q0-9 8-11', 5, '#fff')}
      </g>
    )),
  spirals: () =>
    both((side) => (
      <g transform={`translate(${side * 33} -8)`}>
        <ellipse rx="28" ry="33" fill="#fff" stroke-width="5" />
        {curve('M1 0c5-7 11 3 4 9s-19 2-18-9 14-19 25-12 12 25 1 33', 5)}
      </g>
    )),
  wink: (look: Look) => <g transform="scale(-1 1)">{smiling(look)}</g> + eyeball({}, look, -1),
};

// ---------------------------------------------------------------- brows

export type BrowShape = {
  /** Thickness at the outer end, in the middle and at the inner end. */
  thick: [outer: number, middle: number, inner: number];
  /** From where to where it reaches, counted from the middle of the face. */
  span?: [outer: number, inner: number];
  /** Added to the curve of the mood. */
  arch?: number;
  shaggy?: boolean;
};

export const browShapes = {
  plain: { thick: [10, 10, 10] },
  fine: { thick: [4, 6, 7], span: [58, 17], arch: 3 },
  arched: { thick: [3, 8, 10], span: [62, 16], arch: 9 },
  straight: { thick: [8, 12, 13], span: [58, 13], arch: -7 },
  thick: { thick: [11, 19, 18], span: [60, 14] },
  short: { thick: [11, 14, 13], span: [46, 22], arch: -4 },
  joined: { thick: [10, 17, 14], span: [60, 3], arch: -2 },
  bushy: { thick: [12, 16, 13], span: [57, 15], shaggy: true },
} satisfies Record<string, BrowShape>;

function oneBrow([outer, middle, inner]: number[], { hair, browShape, eyeShape }: Look) {
  const { thick, span: [far, near] = [60, 14], arch = 0, shaggy } = browShape;
  const colour = mix(hair, ink, shaggy ? 0.08 : 0.55);
  // Brows follow smaller eyes down, but a frown stops short of covering them.
  const lower = (1 - eyeShape.size[1]) * 34;
  const [a, b, c] = [outer + lower, middle + lower - arch, inner + lower * (inner > -35 ? 0.3 : 1)];
  const [p, q, r] = thick.map((width) => width / 2);
  const mid = (far + near) / 2;
  const bulge = 2 * q - (p + r) / 2;
  const upper = shaggy
    ? `L${far + 6} ${a - p - 5}L${far - 9} ${a - p - 4}L${mid + 10} ${(a + b) / 2 - q - 9}L${mid} ${(b + c) / 2 - q - 1}Q${near + 8} ${c - r - 4} ${near} ${c - r}`
    : `A${p} ${p} 0 0 0 ${far} ${a - p}Q${mid} ${b - bulge} ${near} ${c - r}`;
  const d = tidy(
    `M${near} ${c + r}Q${mid} ${b + bulge} ${far} ${a + p}${shaggy ? `l12 2l-7-10` : ''}${upper}A${r} ${r} 0 0 0 ${near} ${c + r}Z`,
  );
  return shaggy ? shape(d, colour, 4) : <path d={d} fill={colour} stroke={colour} stroke-width="1" />;
}

/** From the outer over the middle to the inner end: heights above the eyes. */
const brow =
  (left: number[], right = left) =>
  (look: Look) =>
    outwards(-1, oneBrow(left, look)) + oneBrow(right, look);

export const brows = {
  flat: brow([-49, -58, -52]),
  raised: brow([-58, -74, -64]),
  angry: brow([-58, -52, -32]),
  furious: brow([-66, -50, -20]),
  sad: brow([-42, -54, -66]),
  one: brow([-46, -48, -40], [-60, -80, -66]),
  none: () => '',
};
