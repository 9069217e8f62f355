/** Tulips as far as the windmill, the cart that the men have climbed, and the picnic. */
import { around, both, box, clear, dot, fill, inked, limb, put, shadow, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, slab, times, vignette } from 'art/places/brush';
import { lit, painted, shaded } from 'art/places/light';
import { sky } from 'art/places/nature';
import { woods } from 'art/places/plants';
import { biscuit } from './couples';

const horizon = 600;
const blooms = ['#FF6F9C', '#FFD23E', '#B884F0', '#FF8A4A', '#FFF4F0'];
const blossom = 'M-15 -22L-7 -12L0 -26L7 -12L15 -22C22 12 -22 12 -15 -22Z';

/** One row of one colour, from the horizon to the viewer; 0 is the one in the middle. */
function row(number: number) {
  const colour = blooms[(number + 20) % blooms.length];
  const roll = dice(number + 30);
  const xAt = (across: number, near: number) => 375 + (number + across) * (46 + near * 330);
  const tulip = (i: number) => {
    const near = ((i + 6) / 52) ** 1.8;
    const [x, y] = [xAt(roll(-0.36, 0.36), near), horizon + near * 934];
    if (x < -200 || x > 950) return '';
    return put(stroke('M0 0V26', 4, '#3E9A58') + fill(blossom, lit(colour, roll(0.1, 0.4))), { x, y, scale: 0.34 + near * 1.7 });
  };
  const strip = `M${xAt(-0.42, 0)} ${horizon}H${xAt(0.42, 0)}L${xAt(0.42, 1)} 1534H${xAt(-0.42, 1)}Z`;
  if (number === 0) return fill(strip.replace(/L.*/, 'L640 1534H110Z'), wash(['#FBE8C4', '#E8C08C']));
  return fill(strip, wash([colour, [shaded(colour, 0.25), 0.25], shaded(colour, 0.55)])) + times(46, tulip);
}

const sail =
  slab(-5, -190, 10, 190, '#8A6A70', { round: 2 }) +
  fill(box(5, -188, 42, 140, 3), '#FFF8EC') +
  stroke(
    times(6, (i) => `M5 ${-172 + i * 22}h42`),
    3,
    '#C8A090',
  );
const windmill = (
  <>
    {fill('M-74 0L-42 -270H42L74 0Z', wash(['#E89078', '#B85C68'], 'right'))}
    {fill('M-52 -266C-52 -342 52 -342 52 -266Z', '#5E6A9C')}
    {fill(box(-18, -64, 36, 64, 14) + box(-13, -170, 26, 38, 10), '#FFF0D0')}
    {put(around(4, sail) + dot(0, 0, 13, '#6A4A58'), { y: -280, turn: 32 })}
  </>
);

export const field = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon, clouds: 3, seed: 4 })}
    {woods(horizon + 4, 50, '#6FB890', { far: 0.5 })}
    {band(horizon, 934, wash(['#9AD484', '#3E9A58']))}
    {put(windmill, { x: 672, y: horizon + 10, scale: 0.9 })}
    {put(windmill, { x: 40, y: horizon + 4, scale: 0.36 })}
    {times(25, (i) => (i === 12 ? '' : row(i - 12)))}
    {row(0)}
    {band(horizon - 20, 90, wash([clear('#FFF0D8', 0), clear('#FFF0D8', 0.5), clear('#FFF0D8', 0)]))}
    {fill('M-175 1534V1230Q375 1060 925 1230V1534Z', wash(['#A6DC78', '#5CB060']))}
    {vignette(0.16)}
  </>
));

const wheel = (
  <>
    {around(8, limb('M0 0V-52', '#FFD23E', 10))}
    {limb('M0 -56a56 56 0 1 0 .1 0', '#FFD23E', 15)}
    <circle r={13} {...inked('#E23B4E', 5)} />
  </>
);
const paintedTulip = (x: number, colour: string) =>
  put(stroke('M0 0V26M0 24L-12 12M0 24L12 12', 4, '#DFFFD0') + fill(blossom, colour), { x, y: 56 });
/** Its top is at y 0. */
export const cart =
  shadow(210, 0, 180) +
  both(limb('M186 100V176', '#C98A58', 18)) +
  solid(box(-206, 8, 412, 104, 10), '#2FA8A0', [-52, 92].map((x) => paintedTulip(x, blooms[0])).join('')) +
  solid(box(-220, -6, 440, 24, 10), '#E0A46C', '', 5) +
  put(wheel, { x: 20, y: 118 });

const wicker = stroke(times(9, (i) => `M${-80 + i * 20} -80V0`) + times(3, (i) => `M-99 ${-56 + i * 20}H99`), 4, '#B07838');
export const picnic = (
  <>
    {shadow(130, 10)}
    {solid('M-92 -76H72L60 0H-80Z', '#E8B468', wicker)}
    {solid(
      'M-98 -84H78L70 -56L-10 -36L-90 -56Z',
      '#FFFFFF',
      stroke(`M-99 -70H99M-99 -48H99${times(6, (i) => `M${-86 + i * 30} -90v60`)}`, 9, '#FF5F7A88'),
      4,
    )}
    {thing('cookie', { x: 104, y: -18, size: 52 })}
    {thing('cookie', { x: -108, y: -8, size: 44, turn: 50 })}
  </>
);
const china = (drink: string) => (
  <>
    {shape('M-58 30H58Q40 48 0 48T-58 30Z', '#FFFFFF', 5)}
    {limb('M38 -16C74 -24 70 16 30 16', '#FFFFFF', 11)}
    {solid('M-44 -28H44C44 14 30 34 0 34S-44 14 -44 -28Z', '#FFFFFF', put(fill(blossom, '#3F7FD8'), { y: 16 }), 6)}
    <ellipse cy={-28} rx={44} ry={11} {...inked(drink, 5)} />
  </>
);
export const cup = stroke('M-14 -46q-12 -12 0 -24t0 -22M14 -46q-12 -12 0 -24t0 -22', 7, '#FFFFFF') + china('#C8742E');
/** The biscuit has won: it stands in the empty cup, without a mark on it. */
export const emptyCup =
  china('#E4DCE8') +
  put(biscuit, { y: -52, turn: -68, scale: 0.8 }) +
  shape('M-44 -28Q0 -8 44 -28L42 -12H-42Z', '#FFFFFF', 0) +
  stroke('M-42 -10L-44 -28Q0 -8 44 -28L42 -10', 5);

export const petals = times(9, (i) =>
  put(shape('M0 -14C16 -6 12 14 0 14S-14 -2 0 -14Z', blooms[i % 4], 3), { x: ((i * 53) % 150) - 75, y: i * 26 - 110, turn: i * 70 }),
);
export const rings = both(stroke('M18 -28a28 28 0 1 0 .1 0', 17)) + both(stroke('M18 -28a28 28 0 1 0 .1 0', 8, '#FFC93C'));
