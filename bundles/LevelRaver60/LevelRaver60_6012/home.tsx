/** A mansion hung with old quilts: each part of it as the boy knows it, and as it is. */
import {
  animal,
  bold,
  both,
  box,
  clear,
  dot,
  fill,
  glint,
  inside,
  limb,
  piece,
  puff,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { band, brushwork, dice, halo, oval, slab, times, touch, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

export const gold = '#FFC93C';
const horizon = 860;
const stitches = (d: string, colour = '#F4E9CF') => <path d={d} fill="none" stroke={colour} stroke-width={4} stroke-dasharray="11 10" />;

// ---------------------------------------------------------------- wall and floor

const rags = ['#5F86A8', '#B8A47E', '#7FA08F', '#B5776B', '#48688E', '#CDBB94', '#8A86A6'];
const quilt = () => {
  const roll = dice(6);
  return times(63, (i) => {
    const patch = box(-84, -70, 168, 140, 6);
    const print = [
      stroke('M-50 -70v140M0 -70v140M50 -70v140', 16, clear('#FFFFFF', 0.12)),
      times(6, (k) => dot((k % 3) * 50 - 50, k < 3 ? -26 : 28, 10, clear('#FFFFFF', 0.16))),
      '',
    ][i % 3];
    const where = { x: (i % 8) * 156 - 170 + roll(-10, 10), y: Math.floor(i / 8) * 134 - 140 + roll(-8, 8), turn: roll(-4, 4) };
    return put(
      fill(patch, rags[(i * 3 + Math.floor(i / 8) * 2) % 7]) +
        inside(patch, print) +
        stitches(box(-72, -58, 144, 116, 4), clear('#F4E9CF', 0.6)),
      where,
    );
  });
};
const straws = (colour: string, seed: number) => {
  const roll = dice(seed);
  return fill(
    times(110, () => touch(roll(-175, 925), roll(horizon, 1534), roll(50, 110), 5, roll(-0.5, 0.5))),
    colour,
    0.7,
  );
};
export const shack = painted('day', 'indoors', () => (
  <>
    {band(-200, 1070, '#48688E')}
    {quilt()}
    {fill('M596 250H676L596 350Z', '#FFB9C6') + stroke('M600 280h46M600 308h24', 9, gold) + fill('M676 250L596 350L664 326Z', '#E9DDBE')}
    {band(horizon, 680, wash(['#8F7348', '#C2A064']))}
    {straws('#E3C67E', 2) + straws('#7A5E3A', 3)}
    {vignette(0.34)}
  </>
));

const koi = (x: number, y: number, turn: number, colour: string) =>
  put(
    fill('M46 0Q20 -24 -26 -5L-54 -18Q-46 0 -54 18L-26 5Q20 24 46 0ZM16 -10L-2 -28L0 -8ZM16 10L-2 28L0 8Z', colour) +
      fill(oval(12, -2, 12, 8), '#FFFFFF') +
      dot(34, -4, 2.5, '#23505E'),
    { x, y, turn },
  );
const panel = (x: number) => {
  const d = `M${x} 770V330a66 66 0 0 1 132 0V770Z`;
  return (
    <path d={d} fill={wash(['#FFF1F0', '#FFD3DA'])} stroke="#F2B63C" stroke-width={7} /> +
    put(fill(star(4, 18, 0.4), '#F2B63C'), { x: x + 66, y: 312 })
  );
};
export const mansion = painted('day', 'indoors', () => (
  <>
    {band(-200, 1070, wash(['#F58FAE', '#FFB9C6']))}
    {brushwork(-175, -200, 1100, 1000, ['#FFFFFF'], { turn: -0.7, thick: 5, count: 30, strength: 0.3 })}
    {times(7, (i) => panel(i * 172 - 207))}
    {slab(-175, 214, 1100, 22, gold, { round: 0 })}
    {slab(-175, 800, 1100, 62, '#FFFFFF', { round: 0 })}
    {band(horizon, 680, wash(['#1FA9BE', '#6FE6DA']))}
    {koi(250, 1010, 160, '#FF7A3C') +
      koi(520, 1000, 10, '#F2404B') +
      koi(236, 1190, -50, '#FF7A3C') +
      koi(520, 1296, 190, '#FFD34E') +
      koi(690, 960, 200, '#FF7A3C') +
      koi(220, 1390, 0, '#F2404B') +
      koi(-70, 1100, 40, '#FFD34E') +
      koi(830, 1180, 140, '#FF7A3C')}
    {stroke(
      times(9, (i) => `M${i * 150 - 225} ${horizon}L${i * 270 - 705} 1534`) + [940, 1050, 1200, 1400].map((y) => `M-175 ${y}H925`).join(''),
      4,
      clear('#FFF3B8', 0.75),
    )}
    {halo(375, 1100, 420, '#FFFFFF', 0.25, 160)}
    {vignette(0.14)}
  </>
));

// ---------------------------------------------------------------- what hangs on the wall

const nail = (x: number, y: number) => shape(oval(x, y, 9), gold, 4);
const slung = (cloth: string, rope: string, pattern: string) =>
  limb('M-132 -92L-104 -20M132 -92L104 -20', rope, 8) +
  both(nail(132, -92)) +
  solid('M-112 -28Q0 14 112 -28Q80 58 0 58T-112 -28Z', cloth, pattern);
export const sackHammock =
  animal('tomcat', { crop: 'head', face: 'sad', scale: 0.66, y: -38 }) +
  slung('#C9AE7A', '#C9AE7A', shape(box(14, 8, 44, 32, 3), '#B5776B', 4) + stitches('M-96 -6Q0 34 96 -6', '#7A5E3A'));
export const silkHammock =
  animal('persian', { crop: 'head', face: 'smug', scale: 0.66, y: -38 }) +
  thing('crown', { size: 52, y: -98 }) +
  slung('#8C4BD0', gold, stroke('M-112 -16Q0 26 112 -16', 10, gold)) +
  [-60, 0, 60].map((x) => shape(`M${x} ${58 - Math.abs(x) / 4}l-9 24h18Z`, gold, 4)).join('');
const bulb = solid(
  'M-5 -34H5Q6 -20 20 -12C42 4 26 28 0 26C-26 28 -42 4 -20 -12Q-6 -20 -5 -34Z',
  '#F8EEF4',
  stroke('M-4 -16Q-22 6 -10 26M4 -16Q22 6 10 26', 3, '#A8709A'),
  4,
);
export const garlic =
  limb('M0 -100V20', '#E3C67E', 7) +
  nail(0, -100) +
  times(3, (i) => put(bulb, { x: i % 2 ? 18 : -16, y: i * 40 - 40, turn: i % 2 ? -30 : 30 }));
export const pearls =
  times(16, (i) => {
    const turn = ((i + 0.5) / 16) * 2 * Math.PI;
    return shape(oval(Math.sin(turn) * (30 - 12 * Math.cos(turn)), -46 - 54 * Math.cos(turn), 10), '#FFF6FA', 4);
  }) +
  nail(0, -100) +
  thing('gem', { size: 52, y: 34 });

// ---------------------------------------------------------------- the window, around its middle

const opening = box(-124, -104, 248, 208, 10);
const planks = (x: number, width: number) =>
  solid(box(x, -104, width, 208, 4), '#9CB86E', stroke(`M${x + width / 3} -104v208M${x + (2 * width) / 3} -104v208`, 4, '#647F44'), 5);
export const windowFrame = solid(box(-138, -118, 276, 236, 14), '#A87A4E') + solid(box(-150, 108, 300, 22, 6), '#C49A68');
/** Two ears are caught in them. */
export const shutters =
  planks(-124, 124) +
  planks(0, 124) +
  both(shape(oval(20, 40, 11), '#8A6240', 5) + shape(box(52, -20, 52, 90, 6), '#9BDCFA', 5) + stroke('M78 -20v90M52 25h52', 4)) +
  put(both(put(solid('M0 0Q-24 -44 0 -80Q24 -44 0 0Z', '#A9A3B8', fill('M0 -14Q-9 -42 0 -62Q9 -42 0 -14Z', '#FFB3C4'), 3), { turn: 34 })), {
    y: -22,
  });
export const openShutters = both(planks(124, 26));
export const lane =
  inside(
    opening,
    <path d={opening} fill={wash(['#7FCBF7', '#E4F7FF'])} />,
    fill(puff(-50, -60, 44, 16), '#FFFFFF'),
    fill('M-124 30Q0 -10 124 24V104H-124Z', '#8FD96A'),
    fill('M-124 62H124V104H-124Z', '#E3CFA4'),
  ) + shape(opening, 'none');
const ears = (x: number, y: number) =>
  put(
    both(
      put(solid('M0 0Q-16 -32 0 -58Q16 -32 0 0Z', '#A9A3B8', fill('M0 -10Q-6 -30 0 -46Q6 -30 0 -10Z', '#FFB3C4'), 3), { x: 9, turn: 16 }),
    ),
    { x, y },
  );
export const donkey =
  limb('M14 40V86M34 40V86M62 40V86M80 40V86', '#A9A3B8', 13) +
  solid(oval(44, 30, 48, 28), '#A9A3B8') +
  ears(76, -34) +
  solid(oval(76, -12, 28, 32), '#A9A3B8', '', 4) +
  solid(oval(84, 14, 27, 19), '#F4E9DC', dot(78, 10, 3) + dot(94, 10, 3), 3) +
  shape(oval(68, -18, 9, 10) + oval(88, -18, 9, 10), '#FFFFFF', 3) +
  dot(68, -15, 4) +
  dot(88, -15, 4);
export const cart =
  solid(puff(-66, 0, 40, 22), '#F2D36B') +
  limb('M-30 34L40 26', '#A87A4E', 9) +
  solid('M-116 4H-16L-24 50H-108Z', '#B9784A', stroke('M-116 26H-16', 4)) +
  shape(oval(-66, 60, 29), '#E3C67E') +
  stroke('M-95 60h58M-66 31v58M-86 40l40 40M-46 40l-40 40', 4);
/** It has kept its ears. */
export const sportsCar =
  ears(-6, -12) +
  solid('M-112 62V28L-70 18Q-50 -18 -10 -16Q24 -16 48 18Q104 24 114 46V62Z', '#F2303F', stroke('M-112 44H114', 6, '#FFFFFF')) +
  shape('M-52 18Q-38 -6 -10 -5Q14 -5 30 18Z', '#BFE6FF', 4) +
  limb('M-114 6H-86M-100 8V22', '#F2303F', 8) +
  [-66, 66].map((x) => shape(oval(x, 64, 23), '#3A3350') + shape(oval(x, 64, 11), gold, 3)).join('') +
  glint(92, 10, 18);

// ---------------------------------------------------------------- on the floor

export const hayBale =
  solid(box(-96, -136, 192, 80, 16), '#E3C067', stroke('M-50 -140v90M50 -140v90', 6, '#8A6240')) +
  solid(
    box(-108, -76, 216, 76, 16),
    '#F2D36B',
    stroke('M-56 -80V0M56 -80V0', 6, '#8A6240') + stroke('M-96 -52h26M-30 -30h44M-20 -56h50M70 -40h26M-90 -22h20', 3, '#B8923C'),
  );
export const velvetSofa = bold(piece('sofa', { colour: '#8C4BD0' }), 0.46);
export const book = (colour: string) =>
  solid(
    box(-38, -50, 76, 100, 6),
    colour,
    fill('M-38 -50h12V50h-12Z', '#3B1B20', 0.25) +
      fill(box(-14, -32, 40, 26, 3), '#F4E9CF') +
      stroke('M-6 -24h24M-6 -14h16', 3) +
      fill('M38 26L16 50H38Z', '#F4E9CF'),
    4,
  ) + limb('M20 -52V-64', gold, 7);
export const phone =
  solid(box(-30, -54, 60, 108, 14), gold, '', 4) +
  shape(box(-22, -42, 44, 80, 6), '#2E2A55', 3) +
  stroke('M-14 26L-4 6L4 16L14 -26', 5, '#6FF0A0') +
  glint(30, -48);

const bottle = (colour: string) =>
  shape(box(-9, -70, 18, 14, 3), colour, 4) +
  solid(
    'M-8 -56H8Q24 -42 22 -26L18 -14L22 0V36Q22 44 14 44H-14Q-22 44 -22 36V0L-18 -14L-22 -26Q-24 -42 -8 -56Z',
    '#D6F2FA',
    fill('M-24 -4H24V20H-24Z', colour) + stroke('M-10 -38V-22', 4, '#FFFFFF'),
    4,
  );
export const bottles =
  put(bottle('#5CC46B'), { x: -44, y: -50, turn: -12 }) +
  put(bottle('#F2545B'), { x: 6, y: -54, turn: 4 }) +
  put(bottle('#4C9BE8'), { x: 26, y: -16, turn: 82 });
const ingot = (x: number, y: number) => put(solid('M-26 -36H26L36 0H-36Z', gold, fill('M-26 -36H26L28 -26H-28Z', '#FFF3B0'), 5), { x, y });
export const ingots = ingot(-36, 4) + ingot(38, 4) + ingot(-30, -32) + ingot(42, -32) + ingot(4, -68) + glint(34, -104, 18);

export const bunTable =
  solid(
    box(-92, -92, 184, 92, 4),
    '#B9905E',
    stroke('M-92 -62H92M-92 -30H92', 4, '#7A5E3A') + stroke('M-72 -92V0M72 -92V0', 5, '#7A5E3A'),
  ) +
  shape(oval(0, -98, 66, 13), '#C9D2E3', 5) +
  solid(
    'M-44 -104C-58 -176 58 -176 44 -104Q0 -94 -44 -104Z',
    '#FFF8EA',
    stroke('M0 -156L-16 -136M0 -156V-132M0 -156L16 -136', 4, '#C9B48E'),
  ) +
  shape('M40 -104Q44 -134 76 -134L62 -118L84 -116Q70 -96 40 -104Z', '#F2404B', 4) +
  stroke('M-16 -170q-10 -12 0 -22t0 -22M12 -172q-10 -12 0 -22', 5, '#FFFFFF');
export const feast =
  both(limb('M70 -70Q92 -30 76 -4', gold, 14)) +
  solid('M-106 -100H106V-62Q80 -36 53 -62Q26 -36 0 -62Q-26 -36 -53 -62Q-80 -36 -106 -62Z', '#FFFFFF', stroke('M-106 -86H106', 6, gold)) +
  shape(oval(0, -106, 92, 15), gold, 5) +
  thing('lobster', { size: 160, y: -140, turn: 90 }) +
  glint(-84, -150, 18);

export const magnifier =
  limb('M30 26L70 62', '#8C4BD0', 20) +
  shape(oval(-4, -8, 46), gold) +
  shape(oval(-4, -8, 35), '#CFF2FF', 4) +
  stroke('M-26 -14Q-22 -30 -8 -32', 6, '#FFFFFF');
