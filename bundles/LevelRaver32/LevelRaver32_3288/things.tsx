/** What leaves the shop unpaid, and what gives it away. Each lies around 0, 0. */
import { animal, both, box, colours, dot, fill, limb, put, shape, solid, star, stroke, thing } from 'art';

const tag = (x: number, y: number, turn = 0) =>
  put(stroke('M0 0V18', 3) + shape('M0 14L15 28V58H-15V28Z', colours.yellow, 4) + stroke('M-8 36v14M-2 36v14M3 36v14M8 36v14', 2.5), {
    x,
    y,
    turn,
  });

const bun = (x: number, y: number) =>
  put(
    solid('M0 -34Q44 -22 42 12Q40 30 0 30T-42 12Q-44 -22 0 -34Z', '#FFF8EC', both(stroke('M0 -32Q20 -20 22 -4M0 -32Q7 -18 6 -6', 3)), 5),
    { x, y },
  );
const pod = (x: number, y: number, turn: number) =>
  put(solid('M-34 0Q0 -30 34 0Q0 26 -34 0Z', '#4FB84A', [-14, 0, 14].map((at) => dot(at, -1, 6.5, '#C8F080')).join(''), 4), { x, y, turn });
const denture =
  solid(box(-52, -30, 104, 60, 28), '#FF7C98', '', 5) +
  shape(box(-44, -19, 88, 38, 12), '#FFFFFF', 4) +
  stroke('M-44 0H44M-27 -19V19M-9 -19V19M9 -19V19M27 -19V19', 3);
const quiff = solid(
  'M-104 52Q-124 -20 -70 -46Q-40 -96 40 -84Q130 -84 124 -24Q122 0 100 8L102 52Q84 40 80 14Q0 30 -80 10Q-86 40 -104 52Z',
  '#E8602C',
  stroke('M-70 -10Q-30 -66 70 -56M-30 4Q10 -36 96 -28', 5, '#FFB060'),
);
const cupNoodles = (
  <>
    {limb('M10 -40L44 -74M20 -38L58 -62', '#F0C868', 10)}
    {solid(
      'M-44 -34Q-30 -62 -12 -48Q6 -68 20 -48Q40 -58 44 -34Z',
      '#FFD45E',
      stroke('M-30 -40q8 -12 14 0t14 0t14 0t14 0', 3, '#D2922E'),
      4,
    )}
    {solid(
      'M-50 -34H50L36 50H-36Z',
      '#FFF8EC',
      fill('M-50 -12H50V26H-50Z', colours.red) + stroke('M-28 8q7 -12 14 0t14 0t14 0t14 0', 5, '#FFD45E'),
      5,
    )}
  </>
);

/** As they are found. */
export const pictures: Record<string, string> = {
  sugar: thing('lollipop', { size: 110 }),
  huanggua: thing('cucumber', { size: 104, turn: -36 }),
  baozi: bun(0, -24) + bun(-30, 18) + bun(30, 20),
  bean: pod(-8, -26, -24) + pod(6, 4, -10) + pod(-4, 34, 6),
  meat: thing('steak', { size: 112 }),
  pangxie: thing('crab', { size: 108 }),
  drink: thing('cola', { size: 108 }),
  cat: animal('kitten', { pose: 'sit', face: 'happy', colour: '#FFB25E', scale: 0.74, y: 62 }),
  cake: thing('cake', { size: 96 }),
  liulian: thing('durian', { size: 116 }),
  wig: put(quiff, { scale: 0.52, y: 20 }),
  teeche: put(denture, { y: 16 }),
  pao: cupNoodles,
};

/** Those in plain sight, as they are worn. */
export const worn: Record<string, string> = {
  sugar: thing('lollipop', { size: 116, turn: 128 }) + tag(18, 8, -10),
  bean: [-88, -30, 30, 88].map((x) => pod(x, 8 - Math.abs(x) / 9, -x / 9)).join('') + tag(56, 12, -12),
  cat: put(pictures.cat, { scale: 1.3, y: -12 }) + tag(-36, 8, 30),
  wig: quiff + tag(112, -10, -26),
  teeche: denture + tag(48, 10, -34) + put(shape(star(4, 18, 0.34), '#FFFFFF', 3), { x: -48, y: -24 }),
};

export const openWide = shape(box(-58, -36, 116, 78, 38), '#7A1F36') + put(denture, { y: -44, turn: -14 });
export const steam = both(stroke('M74 0q16 -14 4 -28t6 -28', 8, '#FFFFFF'));
export const bulge =
  stroke('M8 -46q-12 -12 0 -24', 7, '#3C7A28') +
  solid('M40 -66L4 -48Q-10 -20 -4 14Q2 50 36 64Z', '#2FA89A', stroke('M-4 -26L30 -38', 4), 5);
export const pinch = stroke('M0 -22l26 -14M4 0h30M0 22l26 14', 6, colours.red);
export const straw = limb('M0 20L-14 -22L-40 -30', '#FF5F86', 14);
export const spikes = [0, 26, 52].map((y) => shape(`M${-y / 9} ${y - 36}l-22 8l20 12`, '#B4C44A', 4)).join('');
export const bag =
  limb('M-38 -40Q-36 -100 -14 -98Q26 -96 34 -40', '#B8562E', 13) +
  solid('M-54 -52H54L62 44Q62 56 48 56H-48Q-62 56 -62 44Z', '#FFC43D', stroke('M-56 -22Q0 10 56 -22', 4) + dot(0, -6, 8, '#B8562E'));
