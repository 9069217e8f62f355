/** The evidence, as it lies about the roof. */
import { bold, both, box, dot, effect, fill, inside, limb, type Person, person, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { jingyan, qingcheng, ruyan } from '../cast';
import { dumpling } from '../cast/props';
import { gold, roseGold, roses } from './places';

export const head = (who: Person, x: number, y: number, scale: number) => person({ ...who, crop: 'head', x, y, scale });
/**
 * Every third row is cut to 0.6 of the width, like the end of a paragraph. The pen follows the
 * gap: with `wide` 48, `rows` 3 and `gap` 13, as in `openEnvelope`, the last row is 28.8 long and
 * the lines are 13 / 5 = 2.6 thick.
 */
export const scribbles = (x: number, y: number, wide: number, rows: number, gap = 22) =>
  stroke(
    times(rows, (i) => `M${x} ${y + i * gap}h${wide * (i % 3 === 2 ? 0.6 : 1)}`),
    gap / 5,
    '#B9A6A0',
  );

export const kissMark = shape('M-32 0Q-16-24 0-12Q16-24 32 0Q0 32-32 0Z', '#B03BC0', 3) + stroke('M-24 0Q0 8 24 0', 4, '#F7C9F0');
export const falseBeard =
  stroke('M-60-10L-90-60M60-10L86-70', 3) +
  solid('M-70-14Q0 10 70-14Q80 50 30 70L0 110L-30 70Q-80 50-70-14Z', '#FFFFFF', stroke('M-30 20v30M0 24v50M30 20v30', 4, '#C9C4DC'));

const ropes = 'M-24-44C-28-10-8 10-20 40T-36 74M24-44C20-10 40 10 28 40T14 78';
export const ropeLadder = (
  <g>
    {limb(ropes, '#F7DFA0', 11)}
    {[
      [0, -18, 0],
      [7, 16, -8],
      [0, 50, 10],
    ].map(([x, y, turn]) => put(shape(box(-34, -5, 68, 11, 5), '#D9853C', 4), { x, y, turn }))}
    {both(shape(puff(24, -46, 10, 10, 5), '#F7DFA0', 4) + stroke('M28-54l10-14M22-56l-4-14', 5))}
  </g>
);

/** The picture is 130 × 150. Her face is only stuck on, and somebody's curl sticks out above it. */
export const portrait = (size: number, isTorn: boolean) => {
  // Scales coordinates, while line widths and corner radii stay as written: at size 2 the picture
  // grows to 260 × 300, but its edge is still 4 wide. A coordinate that skips `s` comes loose at
  // any size but 1.
  const s = (n: number) => n * size;
  const bust = (who: Person, x: number, flip = false) => person({ ...who, crop: 'bust', x: s(x), y: s(82), scale: s(0.29), flip });
  // Covers the left of the picture, from -66 to 2, where the bust at -32 stands. Its upper right
  // corner is cut off, and the white triangle comes last to lie over that cut as the curled-up
  // paper. With `isTorn` it is left out and the bust shows.
  const sticker =
    shape(`M${s(-66)} ${s(-36)}H${s(-14)}L${s(2)} ${s(-20)}V${s(76)}H${s(-66)}Z`, '#FFE2EA', 3) +
    head(qingcheng.heiress, s(-32), s(32), s(0.23)) +
    shape(`M${s(-18)} ${s(-38)}L${s(4)} ${s(-16)}L${s(-22)} ${s(-12)}Z`, '#FFFFFF', 4);
  return (
    <g>
      {solid(box(s(-76), s(-86), s(152), s(172), 8), roseGold)}
      {inside(
        box(s(-65), s(-75), s(130), s(150), 2),
        fill(box(s(-65), s(-75), s(130), s(150)), '#BFE9F7'),
        bust({ ...jingyan.groom, face: 'love', extra: 'none' }, 32, true),
        bust({ ...ruyan.gala, face: 'cheeky' }, -32),
        isTorn ? '' : sticker,
      )}
      {stroke(box(s(-65), s(-75), s(130), s(150), 2), 4)}
    </g>
  );
};
export const easel = shadow(70, 0, 190) + limb('M-50 190L0-104L50 190M-70 92H70', '#FFFFFF', 13);

/**
 * One number is both the turn and the shift, so the tickets fan out: the first goes by -16, the
 * second by 14 and lies on top.
 */
export const tickets = [-16, 14]
  .map((turn) =>
    put(
      shape(box(-20, -84, 40, 84, 4), '#FFFFFF', 4) +
        fill('M-18-82H18V-68H-18Z', '#39A8E8') +
        put(fill('M0-16L4-4L16 4V8L4 4L3 12L8 17H-8L-3 12L-4 4L-16 8V4L-4-4Z', '#2F7FD0'), { y: -48 }),
      { turn, x: turn },
    ),
  )
  .join('');
/**
 * The handle comes before the body, which hides its ends: they reach down to -32, and the body
 * begins at -34.
 */
export const suitcase =
  shadow(70, 0, 46) +
  limb('M-20-32V-48H20V-32', '#7A4A3A', 10) +
  solid(
    box(-62, -34, 124, 78, 12),
    '#3F6FD0',
    stroke('M-38-40V50M38-40V50', 9, '#E2BE7C') + put(shape(oval(0, 0, 25), '#FFF6C2', 3) + thing('palm', { size: 38 }), { y: 2 }),
  );

/**
 * Stands on y 0 and is 70 high, so steamers can be stacked by moving each one up.
 */
export const steamer = (half: number) =>
  solid(
    box(-half, -70, half * 2, 70, 12),
    '#EDC47C',
    stroke(`M${-half} -52H${half}M${-half} -18H${half}`, 4, '#B9873F') + stroke(`M${-half} -35H${half}`, 9, '#FF9FB8'),
  );
export const steamerLid = solid('M-90 0Q0-70 90 0V18H-90Z', '#EDC47C', stroke('M-90 0H90', 4, '#B9873F')) + stroke('M-14-34q14-30 28 0', 7);
const flake = 'M0-17V17M-15-8L15 8M-15 8L15-8';
export const frozen = (
  <g>
    {[
      [-24, 4],
      [26, 4],
      [0, -24],
    ].map(([x, y]) => bold(dumpling('#BFE6FA'), { x, y, scale: 0.66 }))}
    {shape('M-54 16H54L46 44L36 26L24 54L12 26L-2 46L-14 26L-30 56L-40 26L-48 38Z', '#E9FAFF', 4)}
    {put(stroke(flake, 10, '#4C9BE8') + stroke(flake, 4, '#FFFFFF'), { x: 46, y: -40 })}
  </g>
);
/**
 * Each tier is 70 × 0.66 = 46.2 high and stands 46 above the one below, so no gap shows. The top
 * one ends at -92 - 46.2 = -138.2. The ice of `frozen` begins at its own y 16, here -156 + 16 =
 * -140, and so hangs down over that edge. A new tier or scale means working out both offsets
 * again.
 */
export const cake =
  shape(oval(0, 0, 86, 18), roseGold, 5) +
  [112, 96, 80].map((half, i) => bold(steamer(half), { y: -i * 46, scale: 0.66 })).join('') +
  put(frozen, { y: -156 });

const cover = shape(box(-50, -32, 100, 64, 6), '#E8384F', 5);
export const envelope = put(cover + stroke('M-48-30L0 8L48-30', 4) + shape(oval(0, 6, 11), gold, 4), { turn: -10 });
/**
 * The order makes the letter stick out: first the raised flap, then the paper, then the pocket,
 * whose front hides the paper's lower end. The corners at 50 and the turn of -10 are those of
 * `envelope`, so the two match in place and size.
 */
export const openEnvelope = put(
  shape('M-50-30L0-64L50-30Z', '#B52A44', 5) +
    shape(box(-38, -78, 76, 90, 4), '#FFFFFF', 4) +
    scribbles(-24, -62, 48, 3, 13) +
    shape('M-50-30L0 4L50-30V32H-50Z', '#E8384F', 5),
  { turn: -10 },
);

export const drone = (
  <g>
    {limb('M-58-22V-6H58V-22', '#4A4468', 10) + both(shape(oval(58, -26, 34, 7), '#E9E6F7', 4))}
    {solid(box(-38, -22, 76, 38, 18), '#3F6FD0', '', 5) +
      shape(oval(0, 28, 24), '#4A4468', 5) +
      shape(oval(0, 28, 14), '#BFF0FF', 3) +
      dot(-4, 30, 7)}
  </g>
);
export const redLight = shape(oval(0, 0, 8), '#FF3048', 3);
export const blindfold = bold(dumpling(), 0.8);

export const deskSign =
  solid('M-52 30L-46-26H46L52 30Z', gold, '', 5) + head(jingyan.groom, -14, 6, 0.19) + thing('crown', { size: 36, x: 26, y: 2 });
export const flowers =
  shape('M-30 10H30L24 44H-24Z', '#FFFFFF', 5) +
  roses([
    [-24, -50],
    [20, -54],
    [-40, -14],
    [0, -22],
    [36, -20],
    [-22, 10],
    [14, 10],
  ]);

export const phone =
  shape(box(-24, -42, 48, 84, 9), '#2E2A55', 4) +
  fill(box(-18, -34, 36, 66, 4), '#D9F7E2') +
  fill(box(-14, -26, 22, 14, 5), '#FFFFFF') +
  fill(box(-6, -4, 20, 14, 5), '#5CC46B') +
  shape(oval(22, -38, 10), '#FF3048', 3);
export const platter = shape(oval(0, 24, 72, 20), '#E2E6F2', 5) + put(phone, { y: 2, turn: 68, scale: 0.95 });
/**
 * Fits `platter` when both are drawn at the same spot: its rim reaches 64 to either side at y 26,
 * within the plate's 72 around y 24.
 */
export const cloche =
  solid('M-64 26C-66-62 66-62 64 26Q0 42-64 26Z', '#C9D0E6', stroke('M-44 0Q-40-22-18-30', 7, '#FFFFFF')) +
  shape(oval(0, -46, 11), gold, 5) +
  stroke('M-16 6H22M10-6L24 6L10 18', 5, '#7A80A8');
export const lectern =
  shadow(90) +
  solid('M-74-270H74L66-240V-22H80V0H-80V-22H-66V-240Z', roseGold, stroke(box(-46, -222, 92, 180, 10), 4, '#FFE2D2')) +
  put(dumpling(gold), { y: -170, scale: 0.7 });
/**
 * Drawn from back to front: the legs, the backrest down to -70, then the seat from -76, which
 * covers the backrest's lower edge.
 */
export const chair =
  shadow(80) +
  both(limb('M56-200V0', roseGold, 13)) +
  solid(box(-66, -220, 132, 150, 40), '#FFFFFF') +
  solid(box(-72, -76, 144, 24, 10), '#FFFFFF') +
  put(shape(puff(0, 0, 16, 12, 6), '#FFFFFF', 4), { x: -80, y: 0 }) +
  effect('splash', { x: 60, y: 4, scale: 0.2 });
