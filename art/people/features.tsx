/** What a face is put together from: eyes, brows, mouths, noses, glasses. 0, 0 is the middle of the face. */
import { colours, ink, mix, shade } from '../base';
import { both, curve, dot, flat, mirrored, shape } from './ink';

/** Whose face it is: parts take their colours from here. */
export type Look = { skin: string; hair: string; lashes?: boolean; old?: boolean };

// ---------------------------------------------------------------- eyes

type EyeOptions = {
  wide?: number;
  tall?: number;
  pupil?: number;
  spark?: number;
  look?: [x: number, y: number];
  /** How far the lid comes down at the outer and at the inner edge, measured from the middle. */
  lid?: [outer: number, inner: number];
};

const lashesOf = (w: number, side: number) =>
  curve(side < 0 ? `M${-w + 3}-14l-11-6M${-w + 9}-24l-8-10` : `M${w - 3}-14l11-6M${w - 9}-24l8-10`, 5);

/** Two eyeballs. */
const balls =
  (options: EyeOptions = {}) =>
  ({ skin, lashes }: Look) =>
    both((side) => {
      const { wide: w = 27, tall = 33, pupil = 14, look = [2, 2], lid, spark = 5 } = options;
      const onEdge = (y: number, edge: number) => `${(edge * w * Math.sqrt(1 - (y / tall) ** 2)).toFixed(1)} ${y}`;
      const [left, right] = side < 0 ? (lid ?? [0, 0]) : [...(lid ?? [0, 0])].reverse();
      const closed = `M${onEdge(left, -1)}A${w} ${tall} 0 ${left + right > 0 ? 1 : 0} 1 ${onEdge(right, 1)}Z`;
      return (
        <g transform={`translate(${side * (w + 6)} -8)`}>
          <ellipse rx={w} ry={tall} fill="#fff" stroke-width="5" />
          {dot(look[0], look[1], pupil, ink)}
          {dot(look[0] - pupil * 0.35, look[1] - pupil * 0.4, spark, '#fff')}
          {spark > 6 && dot(look[0] + pupil * 0.4, look[1] + pupil * 0.45, spark * 0.5, '#fff')}
          {lid && shape(closed, shade(skin, 0.12), 5)}
          {lashes && lashesOf(w, side)}
        </g>
      );
    });
const lines =
  (d: string, width = 7) =>
  () =>
    mirrored(curve(d, width));

export const eyes = {
  open: balls(),
  happy: lines('M-54 0Q-33-34-12 0'),
  closed: ({ lashes }: Look) => mirrored(curve(`M-54-8Q-33 14-12-8${lashes ? 'M-52-3l-8 7M-33 3v10' : ''}`, 7)),
  tight: lines('M-54-24L-16-8L-54 8'),
  half: balls({ lid: [-4, -4], look: [5, 8] }),
  angry: balls({ lid: [-25, -3], look: [2, 6], pupil: 12 }),
  furious: balls({ lid: [-22, 4], look: [0, 10], pupil: 8, spark: 3 }),
  sad: balls({ lid: [-4, -25], look: [0, 7], pupil: 15 }),
  wide: balls({ wide: 30, tall: 39, pupil: 7, look: [0, 0], spark: 2 }),
  begging: balls({ wide: 31, tall: 37, pupil: 25, look: [0, 5], spark: 9 }),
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
  wink: ({ lashes }: Look) => (
    <>
      {curve('M14-2Q34-26 56-4', 7)}
      <g transform="translate(-33 -8)">
        <ellipse rx="27" ry="33" fill="#fff" stroke-width="5" />
        {dot(3, 2, 14, ink)}
        {dot(-2, -4, 5, '#fff')}
        {lashes && lashesOf(27, -1)}
      </g>
    </>
  ),
};

// ---------------------------------------------------------------- brows

/** From the outer over the middle to the inner end: heights above the eyes. */
const brow =
  (outer: number, middle: number, inner: number, other = [outer, middle, inner]) =>
  ({ hair, old }: Look) =>
    [[outer, middle, inner], other]
      .map(([a, b, c], i) => {
        const side = i ? 1 : -1;
        return curve(`M${side * 60} ${a}Q${side * 38} ${b} ${side * 14} ${c}`, old ? 13 : 10, mix(hair, ink, 0.55));
      })
      .join('');

export const brows = {
  flat: brow(-49, -58, -52),
  raised: brow(-58, -74, -64),
  angry: brow(-58, -52, -32),
  furious: brow(-66, -50, -20),
  sad: brow(-42, -54, -66),
  one: brow(-46, -48, -40, [-60, -80, -66]),
  none: () => '',
};

// ---------------------------------------------------------------- mouths

const inside = '#7A1F33';
const tongue = '#F4728A';
const teeth = '#FFFDF5';

export const mouths = {
  smile: () => curve('M-32 42Q0 72 32 42M-38 42q5-5 10 2M38 42q-5-5-10 2', 6),
  laugh: () => (
    <>
      {shape('M-54 32Q0 46 54 32C58 72 32 94 0 94S-58 72-54 32Z', inside)}
      {flat('M-50 37Q0 50 50 37L47 50Q0 63-47 50Z', teeth)}
      {flat('M-34 80Q0 52 34 80Q18 91 0 91T-34 80Z', tongue)}
    </>
  ),
  smirk: () => curve('M-26 56Q16 68 42 38M35 31q13 2 12 15', 6),
  frown: () => curve('M-30 64Q0 38 30 64', 6),
  flat: () => curve('M-26 54H26', 6),
  small: () => <ellipse cx="0" cy="54" rx="13" ry="12" fill={inside} />,
  talk: () => (
    <>
      {shape('M-30 42Q0 36 30 42C30 66 16 76 0 76S-30 66-30 42Z', inside)}
      {flat('M-18 67Q0 54 18 67Q10 73 0 73T-18 67Z', tongue)}
    </>
  ),
  /** Full cheeks, the mouth shut. */
  chew: () => (
    <>
      {curve('M-16 55q9 8 17 0t17 1', 6)}
      {curve('M-50 42q-15 14-3 29M50 42q15 14 3 29', 5)}
    </>
  ),
  grit: () => (
    <>
      {shape('M-50 44Q0 28 50 44Q57 60 47 76Q0 64-47 76Q-57 60-50 44Z', teeth)}
      {curve('M-52 60Q0 46 52 60M-28 39L-27 69M0 36V66M28 39L27 69', 4)}
    </>
  ),
  shout: () => (
    <>
      {shape('M-50 92C-72 44-34 30 0 30S72 44 50 92Q0 74-50 92Z', inside)}
      {flat('M-46 42Q0 28 46 42L41 55Q0 42-41 55Z', teeth)}
      {flat('M-38 84Q0 54 38 84Q0 71-38 84Z', tongue)}
    </>
  ),
  wail: () => (
    <>
      {shape('M-58 76C-70 36-30 26 0 26S70 36 58 76C46 104 24 84 0 84S-46 104-58 76Z', inside)}
      {flat('M-42 80C-28 52 28 52 42 80C30 88 16 80 0 80S-30 88-42 80Z', tongue)}
      {flat('M-44 39Q0 25 44 39L37 49Q0 38-37 49Z', teeth)}
    </>
  ),
  wobble: () => curve('M-38 58q9-14 19 0t19 0 19 0 19 0', 6),
  chatter: () => (
    <>
      {shape('M-46 48q11-12 23 0t23 0 23 0 23 0V70q-12 11-23 0t-23 0-23 0-23 0Z', teeth)}
      {curve('M-44 59q10-8 21 0t23 0 23 0 21 0M-23 49v21M0 49v21M23 49v21', 4)}
    </>
  ),
  gasp: () => (
    <>
      {shape('M-27 66C-27 22 27 22 27 66S-27 110-27 66Z', inside)}
      {dot(0, 86, 15, tongue, 9)}
    </>
  ),
  evil: () => (
    <>
      {shape('M-60 26Q0 62 60 26C58 70 32 90 0 90S-58 70-60 26Z', teeth)}
      {curve('M-55 46Q0 78 55 46M-31 43L-27 80M0 48V88M31 43L27 80', 4)}
    </>
  ),
  bleh: () => (
    <>
      {shape('M-10 50V80Q-8 98 10 98T30 80V48Z', tongue)}
      {curve('M10 62V80', 4)}
      {curve('M-36 40Q0 70 40 40', 6)}
    </>
  ),
  yuck: () => (
    <>
      {shape('M-44 68C-40 38 6 34 40 42C52 58 36 70 26 70Q-10 60-44 68Z', inside)}
      {shape('M-18 61Q6 50 26 62L22 86Q8 100-8 90Q-18 82-18 61Z', tongue)}
    </>
  ),
  queasy: () => (
    <>
      {curve('M-28 60q9-13 19-2t18 0 18-4', 6)}
      {curve('M-50 44q-9 11 0 23M50 44q9 11 0 23', 4)}
    </>
  ),
  snore: () => (
    <>
      {shape('M-16 50Q2 40 20 50Q22 74 2 74T-16 50Z', inside)}
      {shape('M17 64q10 14 3 22q-8 5-11-2q-1-8 8-20Z', '#BDEBFF', 4)}
    </>
  ),
  kiss: () => curve('M-4 42q18 2 4 11q16 5-4 13', 6),
};

/** How far a wide open mouth pulls down the chin. */
export const jaws: Partial<Record<string, number>> = { laugh: 22, shout: 20, wail: 22, gasp: 30, evil: 14, bleh: 10 };

// ---------------------------------------------------------------- noses, glasses

const red = (skin: string, share: number) => mix(skin, '#E8505B', share);

export const noses = {
  button: (skin: string) => <ellipse cx="3" cy="27" rx="9" ry="7" fill={red(skin, 0.35)} stroke="none" />,
  round: (skin: string) => shape('M-9 27C-9 15 15 13 16 26C16 36-7 38-9 27Z', red(skin, 0.22), 5),
  big: (skin: string) => shape('M-16 26C-16 6 22 2 25 22C26 38-14 42-16 26Z', red(skin, 0.25), 5) + curve('M-5 17q5-5 10-5', 5, '#fff'),
  long: (skin: string) => shape('M-8 4C-16 40-14 52 4 52S24 42 18 26', red(skin, 0.2), 5),
  hooked: (skin: string) => shape('M-6 2C14-2 46 22 34 50C22 40 4 44-8 32', red(skin, 0.2), 5) + dot(20, 24, 4, shade(skin, 0.5)),
};

export const glasses = {
  round: () => both((s) => <circle cx={s * 34} cy="-6" r="36" fill="none" stroke-width="6" />) + curve('M-70-8l-14-4M70-8l10-4', 6),
  square: () =>
    both((s) => <rect x={s * 35 - 34} y="-34" width="68" height="54" rx="12" fill="none" stroke-width="8" />) +
    curve('M-70-12l-14-3M70-12l10-3', 7),
  sun: () =>
    both((s) => shape(`M${s * 2}-42H${s * 76}C${s * 80} 10 ${s * 66} 30 ${s * 40} 30S${s * 4} 10 ${s * 2}-42Z`, '#34305A')) +
    curve('M-56-28l-14 28M24-28l-14 28', 7, '#8E86C8'),
};
