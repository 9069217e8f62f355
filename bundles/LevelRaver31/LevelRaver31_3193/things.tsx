/** What nobody needs on a train. Each lies around 0, 0. */
import { both, box, dot, fill, limb, puff, put, shape, solid, stroke, thing } from 'art';

export const parcel = (
  <>
    {solid(box(-80, -62, 160, 124, 6), '#DDA25E', fill(box(-15, -64, 30, 130, 0), '#F6DCA8') + stroke('M-80 -34H80', 4))}
    {shape(box(26, 10, 42, 34, 3), '#FFFFFF', 4) + stroke('M35 19v16M43 19v16M52 19v16M59 19v16', 3)}
    {stroke('M-60 42V10m-9 10l9 -10l9 10M-36 42V10m-9 10l9 -10l9 10', 5, '#C4413F')}
  </>
);

const lens = 'M42 -38a38 38 0 1 0 .1 0Z';
export const glasses = both(
  fill(lens, '#CFF2FF', 0.45) +
    stroke(`${lens}M0 -6H5M80 -8H90`, 15) +
    stroke(`${lens}M0 -6H5M80 -8H90`, 6, '#2F9CF0') +
    stroke('M56 -22q8 4 10 14', 4, '#FFFFFF'),
);

export const laptop = (
  <>
    {solid(box(-62, -52, 124, 84, 8), '#4A4F78', '', 3)}
    {fill(box(-52, -42, 104, 64, 3), '#D9F6FF') + stroke('M-42 -26l22 18l18 -10l20 22l22 8', 6, '#F2545B')}
    {solid('M-62 30H62L76 56H-76Z', '#C9D2E6', stroke('M-50 39H50M-56 47H56', 4, '#6C78A4'), 3)}
  </>
);

export const mug = (
  <>
    {stroke('M-16 -66q-10 -10 0 -18M18 -66q-10 -10 0 -18', 6, '#FFFFFF')}
    {limb('M46 -28C92 -34 92 34 46 30', '#FFFFFF', 14)}
    {solid(
      'M-56 -48H56V38Q56 60 34 60H-34Q-56 60 -56 38Z',
      '#FFFFFF',
      stroke('M-60 46H60', 8, '#3F6FD0') + thing('blossom', { size: 54, x: -14, y: 6 }),
    )}
    {shape('M-56 -48a56 13 0 1 0 112 0a56 13 0 1 0 -112 0Z', '#B8702F')}
    {stroke('M24 -44Q36 -30 32 -6', 3) + shape(box(22, -8, 20, 24, 3), '#FFD34E', 3)}
  </>
);

export const camera = (
  <>
    {solid(box(-28, -56, 50, 26, 6), '#C9D2E6', '', 3) + shape(box(36, -46, 18, 12, 3), '#F2545B', 4)}
    {solid(box(-64, -36, 128, 80, 12), '#4A4468', fill(box(-66, -38, 132, 22, 0), '#DDE5F2'))}
    {shape('M0 -34a42 42 0 1 0 .1 0Z', '#DDE5F2') +
      shape('M0 -20a28 28 0 1 0 .1 0Z', '#3F6FD0', 5) +
      dot(0, 8, 13) +
      dot(-10, -2, 7, '#FFFFFF')}
  </>
);

export const wig =
  solid(
    'M-74 52C-104 20 -92 -30 -56 -44C-40 -84 40 -88 62 -50C104 -44 108 16 74 52L62 26Q20 34 -4 10Q-30 34 -62 26Z',
    '#E0602F',
    stroke('M-4 8Q-14 -34 20 -60M-44 14Q-60 -20 -30 -46M38 16Q34 -20 60 -34', 5, '#A83A1E'),
  ) +
  stroke('M-80 30l-6 22', 3) +
  put(shape(box(-10, 0, 20, 28, 3), '#FFFFFF', 4), { x: -86, y: 52, turn: 10 });

export const basket = (
  <>
    {limb('M-50 0C-50 -104 50 -104 50 0', '#C98A3E', 10)}
    {thing('cabbage', { size: 76, x: -32, y: -22 }) +
      thing('carrot', { size: 84, x: 40, y: -28, turn: -20 }) +
      thing('tomato', { size: 46, x: 6, y: -10 })}
    {solid('M-72 -2H72L56 68H-56Z', '#E8B064', stroke('M-70 22H70M-70 46H70M-40 0l6 70M0 0V70M40 0l-6 70', 4, '#B0732E'))}
    {limb('M-72 0H72', '#C98A3E', 12)}
  </>
);

export const schoolbag = (
  <>
    {['#F2545B', '#5CC46B', '#FFD34E'].map((colour, i) =>
      put(shape(box(-14, -46, 28, 70, 3), colour, 5), { x: i * 28 - 26, y: -66, turn: i * 14 - 14 }),
    )}
    {solid(box(-62, -70, 124, 156, 34), '#8C6BE0', stroke('M-62 -24Q0 -6 62 -24', 5))}
    {solid(box(-42, 14, 84, 56, 12), '#B49AF5', stroke('M-42 32H42', 4), 4) + thing('star', { size: 34, y: -42 })}
  </>
);

const jaw =
  shape('M-42 0V-12Q0 -34 42 -12V0Z', '#FF8FA8', 5) +
  shape(box(-38, -4, 76, 17, 5), '#FFFFFF', 4) +
  stroke('M-22 -3v15M-7 -3v15M8 -3v15M23 -3v15', 3);
export const teeth = put(jaw, { y: -16, turn: -8 }) + put(jaw, { y: 18, turn: 184 });

export const doughnuts = [-36, 36]
  .map(
    (x) =>
      solid(`M${x} -38a38 38 0 1 0 .1 0Z`, '#E8B064') +
      shape(puff(x, -2, 25, 25, 7), '#FF8FC0', 3) +
      shape(`M${x} -12a10 10 0 1 0 .1 0Z`, '#8A4A2E', 4) +
      stroke(`M${x - 20} -8l4 -6M${x + 14} -18l6 4M${x + 10} 16l7 -3M${x - 14} 14l5 3`, 4, '#FFFFFF'),
  )
  .join('');

export const chocolate =
  shape(box(-36, -40, 72, 80, 5), '#6B3A24', 5) +
  [0, 1, 2, 3, 4, 5].map((i) => fill(box(-29 + (i % 2) * 31, -34 + Math.floor(i / 2) * 24, 27, 20, 4), '#A0603A')).join('');

export const loaf = solid(box(-58, -26, 116, 52, 26), '#E8A54E', stroke('M-32 -16l12 22M-4 -18l12 22M24 -16l12 22', 7, '#FFF0C8'));

// ---------------------------------------------------------------- layers against the cold; the tops around the chest, the rest below the hips

const quilting = (colour: string, ...ys: number[]) => stroke(ys.map((y) => `M-130 ${y}Q0 ${y + 22} 130 ${y}`).join(''), 4, colour);
export const coat = (
  <>
    {both(
      solid('M50 -70C104 -70 116 0 114 66Q92 84 66 70Z', '#F2453F', quilting('#B02A38', -30, 4, 38)) +
        shape('M90 70c26 0 22 36 0 36s-24 -36 0 -36Z', '#FFFFFF', 5),
    )}
    {solid(
      'M-56 -78H56C92 -30 96 50 80 98Q0 116 -80 98C-96 50 -92 -30 -56 -78Z',
      '#F2453F',
      quilting('#B02A38', -36, 2, 40, 74) + stroke('M0 -70V110', 5),
    )}
    {solid(puff(0, -70, 66, 16, 10), '#FFF8EC', '', 3)}
  </>
);
export const jumper = (
  <>
    {both(limb('M48 -50Q76 -10 72 62', '#FFD34E', 42))}
    {solid(
      'M-50 -72H50C68 -20 70 40 62 88H-62C-70 40 -68 -20 -50 -72Z',
      '#FFD34E',
      stroke(`M-72 0${'l12 -16l12 16'.repeat(6)}M-72 28${'l12 -16l12 16'.repeat(6)}`, 6, '#E8773F') + stroke('M-70 70H70', 4),
    )}
    {shape(box(-34, -84, 68, 24, 10), '#F2B92E', 5)}
  </>
);
export const trousers = solid(
  'M-68 -70H68C88 -20 88 30 74 64H8L0 -10L-8 64H-74C-88 30 -88 -20 -68 -70Z',
  '#3FA08F',
  stroke('M-90 -30H90M-90 4H90M-90 36H90', 4, '#2A7468') +
    [
      [-44, -14],
      [40, 18],
      [-36, 48],
      [50, -16],
    ]
      .map(([x, y]) => fill(puff(x, y, 8, 8, 5), '#FFD0E0') + dot(x, y, 4, '#FFD34E'))
      .join(''),
);
/** Too short, and mothy: the long johns look out. */
export const tights = (
  <>
    {solid(
      'M-52 -70H52C60 -30 59 0 55 28H10L0 -26L-10 28H-55C-59 0 -60 -30 -52 -70Z',
      '#453C5E',
      both(stroke('M22 -50V60M33 -50V60M44 -50V60', 3, '#7A70A0')) +
        shape(puff(-33, 0, 11, 13, 7), '#A5DCF5', 4) +
        dot(-33, 0, 4, '#FFFFFF'),
    )}
    {both(shape(box(7, 18, 52, 18, 8), '#5E5480', 5))}
  </>
);
