/** What a face is put together from besides its eyes: mouths, noses, glasses. 0, 0 is the middle of the face. */
import { channels, mix, shade } from '../base';
import type { BrowShape, EyeShape } from './eyes';
import { both, curve, dot, flat, mirrored, shape } from './ink';

/** Whose face it is: parts take their colours and shapes from here. */
export type Look = {
  skin: string;
  hair: string;
  eyeShape: EyeShape;
  browShape: BrowShape;
  lashes?: boolean;
  lips?: string;
  narrow?: boolean;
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

/** Shut mouths with lipstick: the lips, and the line between them. */
const paintedLips: Partial<Record<string, [lips: string, between: string]>> = {
  smile: ['M-29 47Q-14 46-7 43L0 46L7 43Q14 46 29 47Q18 70 0 70T-29 47Z', 'M-32 45Q0 65 32 45'],
  flat: ['M-25 55Q-14 47-7 45L0 48L7 45Q14 47 25 55Q14 68 0 68T-25 55Z', 'M-26 55H26'],
  frown: ['M-27 61Q-16 46-7 43L0 46L7 43Q16 46 27 61Q0 72-27 61Z', 'M-29 62Q0 47 29 62'],
  smirk: ['M-23 55Q-10 48-3 45L4 47L11 43Q22 45 33 43Q26 68 4 69Q-12 69-23 55Z', 'M-24 55Q12 63 36 41'],
};

/** A mouth as this person has it. An open one gets its lipstick as a rim around its outline, which is its first path. */
export function mouthOf(name: keyof typeof mouths, { lips, skin, narrow }: Look): string {
  const plain = mouths[name]();
  const smaller = (svg: string) => <g transform="translate(0 5) scale(.86)">{svg}</g>;
  if (!lips) return narrow ? smaller(plain) : plain;
  // On dark skin a bright red would shout: there lipstick is deeper, and an open mouth has no rim.
  const deep = channels(skin)[0] < 200;
  const shut = paintedLips[name];
  if (shut) return flat(shut[0], deep ? mix(lips, '#5A1F33', 0.45) : lips) + curve(shut[1], 4);
  const [, outline] = plain.match(/^<path d="([^"]+Z)"/) ?? [];
  const rim = outline && !deep && name !== 'bleh' ? curve(outline, 14, lips) : '';
  return smaller(rim + plain);
}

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
  fine: (skin: string) => curve('M7 6Q10 17 16 25Q13 33 2 32', 4.5, mix(skin, '#3B1B20', 0.75)),
  snub: (skin: string) => dot(3, 23, 11, red(skin, 0.2), 8) + curve('M-8 28Q3 37 14 28', 4.5, mix(skin, '#3B1B20', 0.75)),
  straight: (skin: string) => flat('M4-12L22 28L-4 35Z', shade(skin, 0.14)) + curve('M5-10L22 27Q20 35-4 35', 5),
  pointy: (skin: string) => shape('M3-4Q12 14 38 24Q44 34 30 36L-4 35', red(skin, 0.14), 5),
  wide: (skin: string) => shape('M-10 16C-28 18-26 37-12 35Q3 43 18 35C32 37 34 18 16 16', red(skin, 0.12), 5),
  bulb: (skin: string) =>
    shape('M-6 0C-8 10-24 14-22 29C-20 48 30 48 32 28C33 14 16 10 14 0', red(skin, 0.36), 5) + curve('M-10 24q2-6 8-7', 5, '#FFF3EC'),
};

export const glasses = {
  round: () => both((s) => <circle cx={s * 34} cy="-6" r="36" fill="none" stroke-width="6" />) + curve('M-70-8l-14-4M70-8l10-4', 6),
  square: () =>
    both((s) => <rect x={s * 35 - 34} y="-34" width="68" height="54" rx="12" fill="none" stroke-width="8" />) +
    curve('M-70-12l-14-3M70-12l10-3', 7),
  /** Low on the nose, to look over. */
  reading: () =>
    mirrored(<path d="M10 4H62Q62 30 36 30T10 4Z" fill="#DFF3FF" fill-opacity=".55" stroke-width="5" />) +
    curve('M-10 6Q0 0 10 6M-62 4l-20-12M62 4l16-10', 5),
  winged: () => mirrored(curve('M7-14C14-36 50-32 76-38C72 6 60 20 38 20S6 6 7-14L0-16', 8, '#C4314F')),
  wire: () =>
    mirrored(<path d="M9-14Q10-32 36-32T63-10Q62 16 36 16T9-14L0-17M63-14l16-3" fill="#DFF3FF" fill-opacity=".25" stroke-width="4" />),
  sun: () =>
    both((s) => shape(`M${s * 2}-42H${s * 76}C${s * 80} 10 ${s * 66} 30 ${s * 40} 30S${s * 4} 10 ${s * 2}-42Z`, '#34305A')) +
    curve('M-56-28l-14 28M24-28l-14 28', 7, '#8E86C8'),
};
