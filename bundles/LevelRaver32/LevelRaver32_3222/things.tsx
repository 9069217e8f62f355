/** What the pond serves on its lily pads. Each lies around 0, 0. */

import { animal, bold, both, box, colours, dot, fill, glint, limb, puff, put, shape, solid, star, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

export const cream = '#FFEEDC';
export const noodle = '#FFD45E';
export const silk = '#57C878';
const hemp = '#E2AE62';

/** A rope along a path. */
export const cord = (d: string, width = 16, colour = hemp) => (
  <>
    {limb(d, colour, width)}
    <path d={d} fill="none" stroke="#9A6240" stroke-width={width - 6} stroke-dasharray="3 11" />
  </>
);
export const slice = (x: number, y: number, radius: number) =>
  dot(x, y, radius, '#2E8F52') +
  dot(x, y, radius - 3, '#E4F9C4') +
  [0, 1, 2, 3, 4].map((i) => dot(x + Math.cos(i * 1.26) * radius * 0.42, y + Math.sin(i * 1.26) * radius * 0.42, 1.8, '#7DBB5A')).join('');

export const cross = limb('M-58 -54L58 54M58 -54L-58 54', colours.red, 20);

// ---------------------------------------------------------------- heads, as large as she wears them

export const egg = solid(
  'M0 -128C62 -128 104 -50 104 14C104 80 54 124 0 124S-104 80 -104 14C-104 -50 -62 -128 0 -128Z',
  cream,
  fill('M-66 -40Q-58 -88 -22 -104Q-48 -76 -52 -36Z', '#FFFFFF'),
);
export const mango = (
  <>
    {solid(
      'M10 -122C84 -122 122 -50 110 24C100 88 40 140 -56 136C-84 134 -78 104 -92 70C-126 -10 -100 -122 10 -122Z',
      '#FFC43D',
      fill(oval(60, -90, 100, 84), '#FF7B4A', 0.7),
    )}
    {solid('M8 -122Q40 -176 104 -150Q66 -104 8 -122Z', colours.green, '', 4)}
  </>
);
export const melon = (
  <>
    {limb('M0 -116q-4 -26 22 -28', '#6B8F3A', 12)}
    {solid(
      oval(0, 2, 130, 122),
      '#7FD467',
      both(stroke('M16 -124l16 40l-8 36l14 44l-12 44l8 40l-20 50M56 -116l34 44l-2 36l18 36l-16 40l0 30l-34 44', 17, '#2F9650')),
    )}
  </>
);

// ---------------------------------------------------------------- the offers

const nest = stroke('M-62 52q30 22 62 20t62 -20', 5, '#E9B85A') + limb('M-58 44q58 44 116 0', '#F0C868', 20);
const strand = (x: number) => limb(`M${x} -66q12 9 0 18t0 18t0 18`, noodle, 15);
const instantNoodles = (
  <>
    {limb('M-44 -62L78 -82M-44 -72L78 -64', colours.red, 10)}
    {solid(puff(0, -10, 56, 20, 9), noodle, stroke('M-48 -14q6 -10 12 0t12 0t12 0t12 0t12 0t12 0t12 0t12 0', 3, '#D2922E'), 4)}
    {[-20, 0, 20].map(strand).join('')}
    {solid(
      'M-58 0H58L42 70H-42Z',
      '#FFF8EC',
      fill('M-60 22H60V50H-60Z', colours.red) + stroke('M-30 36q5 -9 10 0t10 0t10 0t10 0t10 0t10 0', 5, noodle),
    )}
    {shape(box(-64, -6, 128, 14, 6), '#FFFFFF', 4)}
  </>
);
const octopus = (
  <>
    {both(
      limb('M28 4Q60 34 70 8T60 -18', '#FF8262', 21) + limb('M22 12Q34 66 62 52', '#FF8262', 21) + limb('M8 12Q4 60 22 66', '#FF8262', 21),
    )}
    {solid('M-42 10C-76 -100 76 -100 42 10Q0 30 -42 10Z', '#FF8262')}
    {both(shape(oval(18, -24, 14), '#FFFFFF', 4) + dot(16, -21, 6)) + shape(oval(0, 2, 8), '#D8503C', 4)}
  </>
);
const grapes = (
  <>
    {limb('M0 -44Q-2 -68 -18 -76', colours.brown, 12) + solid('M2 -56Q26 -92 62 -64Q34 -38 2 -56Z', '#8FDC6C', '', 4)}
    {[1, 2, 3, 3]
      .flatMap((count, row) => Array.from({ length: count }, (_, i) => [(i - (count - 1) / 2) * (row === 3 ? 40 : 35), 50 - row * 27]))
      .map(([x, y]) => shape(oval(x, y, 21), '#B46CF0', 4) + dot(x - 7, y - 6, 6, '#FFFFFF'))
      .join('')}
  </>
);
const tonic = (
  <>
    {solid('M-14 -46Q-52 -58 -48 -92Q-30 -70 -20 -72Q-22 -96 0 -104Q-2 -80 10 -72Q28 -76 44 -94Q48 -58 14 -46Z', '#E8843C')}
    {solid('M-17 -48H17V-28Q44 -20 44 4V56Q44 70 30 70H-30Q-44 70 -44 56V4Q-44 -20 -17 -28Z', '#C9803C')}
    {shape(box(-31, 2, 62, 52, 8), colours.cream, 4)}
    {shape(oval(0, 36, 14), '#FFD9BC', 3)}
    {stroke('M-8 23l-6 -11M0 21v-13M8 23l6 -11', 4)}
  </>
);
const cucumberPath = 'M-62 48C-84 24 -20 -10 22 -56C46 -82 82 -58 66 -26C40 24 -34 78 -62 48Z';
const bumps = [
  [-38, 36],
  [-10, 10],
  [8, 20],
  [22, -22],
  [48, -44],
]
  .map(([x, y]) => dot(x, y, 4, '#D8F5A8'))
  .join('');
const cucumber =
  solid(cucumberPath, '#3FAE5A', bumps) +
  put(shape(star(5, 15, 0.5), colours.yellow, 4), { x: 64, y: -62 }) +
  shape(oval(42, 46, 27), '#2E8F52') +
  slice(42, 46, 24);
const laser = (
  <g transform="rotate(-42)">
    {stroke('M24 0H84', 13, '#FF8A8A') + stroke('M24 0H84', 5, '#FFFFFF')}
    {put(shape(star(8, 22, 0.45), '#FF4550', 3), { x: 86 })}
    {shape(box(-14, -25, 22, 14, 5), colours.red, 4)}
    {solid(box(-80, -16, 110, 32, 12), '#C9D3E8', fill('M12 -20H40V20H12ZM-62 -20h8v40h-8Z', '#59608A'), 5)}
  </g>
);
const coil = (colour: string) =>
  [8, -4, -16].map((y) => cord(oval(0, y, 54, 34), 16, colour)).join('') + cord('M30 16Q34 56 -10 52T-62 58', 16, colour);
const rope = coil(hemp);

/** The gown on a tailor's stand; she wears the same. */
const gownPath =
  'M-24 -330H24Q62 -322 64 -290Q62 -256 40 -222Q84 -176 92 -118Q94 -84 76 -78H-76Q-94 -84 -92 -118Q-84 -176 -40 -222Q-62 -256 -64 -290Q-62 -322 -24 -330Z';
export const gown = (
  <>
    {solid(
      gownPath,
      silk,
      [
        [-44, -150],
        [8, -176],
        [50, -136],
        [-4, -112],
        [-62, -98],
        [62, -92],
        [-26, -268],
      ]
        .map(([x, y]) => slice(x, y, 17))
        .join('') + stroke('M0 -318Q16 -290 52 -284', 5, colours.yellow),
    )}
    {cord('M-42 -224Q0 -212 42 -224') + cord('M22 -218q34 4 30 26q-24 0 -30 -26q-6 26 2 52', 13)}
  </>
);

export const rootJoint = (length: number, thick: number) =>
  solid(`M0 0C0 ${-thick} ${length} ${-thick} ${length} 0S0 ${thick} 0 0Z`, cream, '', 5);
const holes = [0, 1, 2, 3, 4, 5].map((i) => dot(Math.cos(i * 1.05) * 18, Math.sin(i * 1.05) * 18, 6.5, '#B98A6A')).join('');
const lotusRoot = (
  <>
    {[
      [-82, 34],
      [-28, 2],
      [26, -30],
    ].map(([x, y]) => put(rootJoint(66, 38), { x, y, turn: -30 }))}
    {put(shape(oval(0, 0, 34), '#FFF8EC') + holes + dot(0, 0, 5, '#B98A6A'), { x: 40, y: 36 })}
  </>
);
const dumbbell = put(
  limb('M-50 0H50', '#C9D3E8', 20) + both(solid(box(56, -30, 22, 60, 8), '#7A83B8') + solid(box(32, -48, 28, 96, 10), '#7A83B8')),
  { turn: -18, y: 8 },
);
export const claw =
  limb('M0 -60V0M0 0L-32 34M0 0L2 48M0 0L34 32M0 -8L-26 -8', '#FFC04A', 17) + stroke('M-5 -46h10M-5 -32h10M-5 -18h10', 3, '#C9802C');
const chickenFeet = put(claw, { x: -36, y: 6, turn: 164 }) + put(claw, { x: 40, y: 6, turn: 200 });
const freshener = (
  <>
    {shape(box(-13, -74, 26, 24, 5), '#FFFFFF')}
    {solid('M-34 -26Q-34 -54 0 -54T34 -26V60Q34 70 24 70H-24Q-34 70 -34 60Z', '#6FD0F0', fill('M-40 -60H40V-26H-40Z', '#E4ECF8'))}
    {shape('M-16 40Q-24 -2 20 -6Q24 36 -16 40Z', '#FFFFFF', 4) + stroke('M-18 46L6 10', 3)}
    {stroke('M26 -68l38 -14M28 -62h46M26 -56l38 14', 5, '#E9FBFF')}
  </>
);
const perfume = (
  <>
    {limb('M0 -44Q40 -62 54 -34', colours.yellow, 10) + solid(oval(60, -18, 19, 23), colours.violet, '', 4)}
    {shape(box(-15, -56, 30, 34, 6), colours.yellow)}
    {solid('M-22 -24H22L54 8L34 66H-34L-54 8Z', colours.pink, stroke('M-54 8H54M-22 -24L-16 8L0 66L16 8L22 -24', 3, '#FFE0EC'))}
  </>
);
export const snailNoodles = (
  <>
    {stroke('M-40 -34q-14 -16 0 -30t0 -28M48 -34q-14 -16 0 -30t0 -28', 8, '#C6DC52')}
    {shape(oval(0, -4, 72, 22), '#E8552F') + stroke('M-54 -4q10 -16 20 0t20 0t20 0t20 0t20 0', 7, '#FFF3DC')}
    {thing('snail', { size: 70, x: 4, y: -34 })}
    {solid('M-74 -2Q0 30 74 -2Q70 52 28 62V70H-28V62Q-70 52 -74 -2Z', '#F4F7FF', stroke('M-70 22Q0 54 70 22', 7, colours.blue))}
  </>
);

/** Three for each round, the right one first. */
export const offers = [
  bold(egg, 0.56) + nest,
  bold(mango, { scale: 0.5, turn: 20 }),
  bold(melon, 0.54),
  instantNoodles,
  octopus,
  tonic,
  grapes,
  animal('chicken', { face: 'silly', scale: 0.76, y: 70 }),
  thing('blueberries', { size: 112, y: 10 }),
  cucumber,
  laser,
  rope,
  lotusRoot,
  dumbbell,
  chickenFeet,
  freshener,
  perfume,
  snailNoodles,
];

export const perfectFigure = (
  <>
    {limb('M0 30V66M-28 68H28M0 -84V-96', colours.brown, 14)}
    {bold(gown, { scale: 0.54, y: 90 })}
    {glint(-66, -56, 22, '#FFF6B0') + glint(70, -14, 18, '#FFF6B0') + glint(-72, 24, 13, '#FFF6B0')}
  </>
);
