/** Basalt, a pine, the evening sea, and who lives in it. */
import { bold, both, box, clear, dot, fill, inked, limb, mix, puppet, put, shape, solid, stroke, thing, wash } from 'art';
import { band, halo, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { foliage } from 'art/places/plants';
import * as things from './things';

/** Six-sided columns, from the left; each begins at its own height. */
const columns = (x: number, wide: number, tops: number[], colour: string) =>
  tops
    .map((top, i) => {
      const left = x + i * wide;
      return (
        fill(`M${left} ${top}h${wide + 1}V1540H${left}Z`, colour) +
        fill(`M${left} ${top}h${wide * 0.4}V1540H${left}Z`, mix(colour, '#FFC98A', 0.22)) +
        fill(
          `M${left} ${top}l${wide * 0.3} -9h${wide * 0.5}l${wide * 0.2} 9l${-wide * 0.3} 9h${-wide * 0.4}Z`,
          mix(colour, '#FFE9A0', 0.45),
        ) +
        stroke(
          times(5, (k) => `M${left + 3} ${top + 120 + k * 230 + ((i * 71) % 110)}l${wide * 0.36} 7l${wide * 0.54} -7`),
          3,
          mix(colour, '#140F2A', 0.4),
        )
      );
    })
    .join('');

const gull = (x: number, y: number, scale: number) => put(stroke('M-26 0Q-12 -16 0 2Q12 -16 26 0', 5, '#B5603F'), { x, y, scale });

export const evening = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1280, wash(['#5FB8A0', ['#CFE68A', 0.3], ['#FFF08A', 0.55], ['#FFB85A', 0.85], '#FF8A5A']))}
    {halo(330, 900, 480, '#FFFBD0', 0.8)}
    {dot(330, 940, 170, '#FFFBE0')}
    {[
      [-60, 420, 260],
      [420, 560, 220],
      [-100, 760, 300],
      [250, 990, 330],
      [60, 150, 340],
    ].map(([x, y, wide]) => fill(box(x, y, wide, 22, 11) + box(x + 50, y + 18, wide, 18, 9), '#FFFFFF', 0.35))}
    {gull(70, 480, 1)}
    {gull(130, 430, 0.7)}
    {gull(580, 380, 0.8)}
    {columns(-170, 30, [900, 860, 880, 930, 910, 960, 990, 1030], '#C9705F')}
    {band(1070, 470, wash(['#2FB5A0', '#0E6A78', '#0A3F5A']))}
    {stroke(
      times(7, (i) => `M${250 - i * 8 + (i % 2) * 30} ${1082 + i * 17}h${130 + i * 14}`),
      6,
      clear('#FFFBD0', 0.6),
    )}
    {vignette(0.18)}
  </>
));

/** From the stage's corner. The bough runs along y = 278. */
export const rock = painted('day', 'outdoors', () => (
  <>
    {fill('M606 496H710V600Q690 540 622 522Z', '#4A4268')}
    {fill('M606 496l14 -9h90v18h-90Z', '#9C8C84')}
    {columns(700, 58, [250, 200, 170, 190], '#3A3456')}
    {columns(640, 52, [650, 650], '#443D62')}
    {columns(612, 40, [1090], '#4A4268')}
  </>
));
export const pine = painted('day', 'outdoors', () => (
  <>
    {solid(
      'M780 350Q680 300 560 300T300 292Q200 290 110 300Q100 286 112 278Q220 258 320 262T560 258Q690 250 780 236Z',
      '#8A5238',
      stroke('M380 280h70M520 276h90M180 282h50M650 278l50 -6', 4, '#5E3426'),
    )}
    {foliage(
      [
        [70, 282, 46],
        [130, 254, 40],
        [10, 300, 36],
      ],
      '#1F7A5A',
      { seed: 2 },
    )}
    {foliage(
      [
        [660, 226, 42],
        [730, 200, 54],
      ],
      '#1F7A5A',
      { seed: 5 },
    )}
  </>
));

export const waves = (colour: string) =>
  fill(`M-240 0${'q30 22 60 0q20 -18 30 -20q4 16 30 20'.repeat(11)}V300H-240Z`, colour) +
  stroke(`M-240 0${'q30 22 60 0q20 -18 30 -20q4 16 30 20'.repeat(11)}`, 7, '#DFFBF0');

// ---------------------------------------------------------------- the octopus; the waterline is at 0

const hide = '#D9508F';
/** The tips of the right arms, from the inside out. */
const tips = [
  [146, -138],
  [204, -70],
  [258, -136],
  [318, -76],
] as const;
const arm = ([x, y]: readonly [number, number]) => {
  const path = `M${x - 26} 40C${x - 60} ${y * 0.3} ${x + 26} ${y * 0.5} ${x} ${y}`;
  return (
    limb(path, hide, 30) + <path d={path} fill="none" stroke="#FFC9DD" stroke-width={10} stroke-linecap="round" stroke-dasharray="0 22" />
  );
};
const eye = (pupil: string) => <ellipse cx={40} cy={-84} rx={27} ry={30} {...inked('#FFFFFF')} /> + pupil;
const faces = {
  hungry:
    both(eye(dot(36, -98, 11)) + stroke('M14 -116L66 -132', 9)) +
    shape('M-48 -42Q0 -30 48 -42Q36 0 0 0T-48 -42Z', '#5A1F3A') +
    fill('M-38 -38l10 16l10 -13l9 15l9 -14l9 14l9 -15l10 13l10 -16Q0 -28 -38 -38Z', '#FFFFFF'),
  pleased:
    both(eye(dot(38, -84, 15) + dot(33, -90, 6, '#FFFFFF')) + stroke('M60 -106l14 -10M66 -94l16 -4', 5)) +
    shape('M-22 -34Q-10 -48 0 -38Q10 -48 22 -34Q0 -8 -22 -34Z', '#E8323F', 5),
};

const arms = Object.fromEntries(
  tips.flatMap((tip, i) =>
    [false, true].map((flip) => [`${flip ? 'left' : 'right'}${i}`, { art: arm(tip), joint: [tip[0] - 26, 40] as const, flip }]),
  ),
);
const on = (limbName: string, art: string, where = {}) => {
  const [x, y] = tips[+limbName.slice(-1)];
  return { on: limbName, art: put(bold(art, where), { x, y }) };
};
const worn = { turn: 180, y: 44, scale: 0.8 };
const loot = {
  siwa1: on('left3', things.stockings[0], worn),
  siwa3: on('left2', things.stockings[2], worn),
  siwa2: on('right3', things.stockings[1], worn),
  siwa4: on('right2', things.stockings[3], worn),
  gangling: on('left0', things.barbell, { scale: 0.66, y: -6, turn: 14 }),
  jinbiao: on('right1', things.watch, { y: 18, scale: 0.85 }),
  baobao: on('left1', things.handbag, { scale: 0.66, y: -22, x: -14 }),
  qiantiao: on('right0', things.iou, { scale: 0.66, y: -18 }),
  waitao: { on: 'head', art: bold(things.cape, { y: 128, scale: 1.05 }) },
  wig: { on: 'head', art: bold(things.wig, { y: -112, scale: 0.86 }) },
};
export const finery = [...Object.keys(loot), 'mianmo'];

const waving = (by: number) =>
  Object.fromEntries(Object.keys(arms).map((name, i) => [name, { turn: i % 3 ? [-by, by, -by] : [by, -by, by] }]));

export const octopus = puppet({
  parts: {
    ...arms,
    head: {
      art: solid('M-84 40C-130 -70 -96 -178 0 -178S130 -70 84 40Z', hide, dot(-44, -150, 12, '#F08AB5') + dot(-68, -124, 7, '#F08AB5'), 12),
    },
    mianmo: { on: 'head', art: shape('M-82 -96Q-76 -132 0 -132T82 -96Q84 -6 0 -4T-82 -96Z', things.clay, 5) },
    face: { on: 'head', art: faces },
    fork: on('left0', thing('fork', { size: 84 }), { y: -16 }),
    spoon: on('right0', thing('spoon', { size: 84 }), { y: -16 }),
    ...loot,
  },
  animations: {
    hungry: { duration: 1.4, parts: { ...waving(5), head: { y: [0, -8, 0] } }, show: { face: { 0: 'hungry' } } },
    pleased: { duration: 1.8, parts: { ...waving(4), head: { turn: [-4, 4, -4] } }, show: { face: { 0: 'pleased' } } },
  },
});
