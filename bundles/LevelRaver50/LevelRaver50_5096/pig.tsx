/** Their home: the giant piggy bank of a bank that went bust. It is empty but for them. */
import { both, box, clear, dot, fill, inside, puppet, put, shape, solid, stroke, wash } from 'art';
import { brushwork, halo, motes, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

export const gold = '#FFC93A';

export const night = painted('day', 'outdoors', () => (
  <>
    {fill(box(-175, -200, 1100, 1734, 0), wash(['#0E2E48', ['#17707E', 0.45], '#17707E']))}
    {times(12, (i) => {
      const [x, top] = [i * 96 - 180, 330 + ((i * 67) % 150)];
      return (
        fill(box(x, top, 84, 900, 0), '#124A62') +
        times(8, (k) => ((i + k) % 3 ? fill(box(x + 16 + (k % 2) * 34, top + 22 + Math.floor(k / 2) * 46, 16, 22, 2), '#FFD98A', 0.7) : ''))
      );
    })}
    {motes(70, { colour: '#FFFFFF', size: 6, from: -200, to: 1200 })}
    {fill('M-175 1180Q375 1100 925 1180V1534H-175Z', wash(['#D6ECF5', '#8FB8D8']))}
    {vignette()}
  </>
));

const belly = 'M375 396C640 396 800 520 800 860C800 1200 740 1330 375 1330S-50 1200 -50 860C-50 520 110 396 375 396Z';
const room = 'M375 452C620 452 756 520 756 860C756 1180 730 1296 375 1296S-6 1180 -6 860C-6 520 130 452 375 452Z';

/** In the stage's own places. */
const pig = (colour: string, dark: string, face: string, wall: string) => (
  <>
    {put(both(solid(box(150, 1240, 150, 140, 30), colour, fill(box(140, 1346, 170, 50, 0), dark))), { x: 375 })}
    {solid(belly, colour, '', 20)}
    {inside(room, wall)}
    {stroke(room, 7)}
    {put(
      <>
        {both(solid('M96 -96Q170 -150 232 -112Q236 -50 186 -10Z', colour, fill('M140 -84Q180 -116 210 -100Q206 -60 184 -44Z', dark)))}
        {solid(
          oval(0, 10, 216, 116),
          colour,
          both(dot(156, 44, 30, clear('#FF5A7A', 0.35))) + stroke('M-150 -40Q-120 -78 -70 -86', 10, clear('#FFFFFF', 0.55)),
          14,
        )}
        {shape(box(-54, -92, 108, 16, 8), '#3B1B20')}
        {solid(oval(0, 42, 68, 44), dark, both(fill(oval(24, 42, 11, 18), '#3B1B20')), 5)}
        {face}
      </>,
      { x: 375, y: 334 },
    )}
  </>
);

const crack = (x: number, y: number, turn: number, colour = '#4A3A58') =>
  put(stroke('M0 0l26 22l-14 26l30 24l-8 34M12 48l-34 16M42 72l36 -6', 5, colour), { x, y, turn });
const sadFace =
  both(shape(oval(104, -10, 24, 26), '#FFFFFF', 5) + dot(100, -2, 11) + stroke('M76 -54L134 -36', 7)) +
  stroke('M-30 108Q0 94 30 108', 6) +
  shape('M-136 20q16 28 0 32q-16 -4 0 -32Z', '#9BE0FF', 4) +
  crack(130, -70, 0, '#3B1B20') +
  [40, -40].map((turn) => put(shape(box(-36, -11, 72, 22, 8), '#F6DDB0', 4), { x: 160, y: 4, turn })).join('');
const hole = 'M470 520L512 500L540 528L590 512L600 560L630 590L586 612L566 650L524 622L476 630L488 580L452 560Z';
export const chipped = pig(
  '#E0A0B0',
  '#C87C94',
  sadFace,
  fill(box(-20, 440, 800, 400, 0), wash(['#7C6480', '#A88C9C'])) +
    brushwork(0, 470, 750, 300, ['#C8AEB8', '#5C4868']) +
    crack(290, 480, 20) +
    crack(460, 600, 70) +
    crack(620, 590, -30) +
    crack(70, 570, 10) +
    crack(380, 560, -10) +
    shape(hole, '#124A62', 5) +
    dot(520, 556, 6, '#FFFFFF') +
    dot(570, 580, 8, '#FFFFFF') +
    dot(548, 604, 4, '#FFFFFF'),
);
export const gilded = pig(
  gold,
  '#F29A2E',
  both(stroke('M78 -4Q104 -42 130 -4', 9)) + shape('M-44 92Q0 104 44 92Q36 122 0 122T-44 92Z', '#C4303E', 5),
  fill(box(-20, 440, 800, 400, 0), wash(['#B8284E', '#E8506A'])) +
    times(60, (i) =>
      put(fill('M0 -13L9 0L0 13L-9 0Z', '#FFC98A', 0.5), {
        x: (i % 12) * 66 + (Math.floor(i / 12) % 2) * 33,
        y: 490 + Math.floor(i / 12) * 50,
      }),
    ) +
    halo(375, 560, 300, '#FFE0A0', 0.4) +
    fill(box(-20, 722, 800, 60, 0), '#FFF3DC') +
    stroke('M-20 724H780', 7, gold),
);

const floor = (art: string) => inside(room, inside(box(-20, 770, 800, 540, 0), art)) + inside(box(-20, 770, 800, 540, 0), stroke(room, 7));
export const boards = floor(
  fill(box(-20, 770, 800, 540, 0), wash(['#6A5458', '#947A6C'])) +
    times(11, (i) => stroke(`M${i * 76 - 5} 770L${i * 120 - 225} 1300`, 4, '#54404A')) +
    times(12, (i) => stroke(`M${((i * 197) % 700) + 10} ${820 + i * 38}h50`, 3, '#54404A')) +
    shape(
      'M270 1200L310 1180L330 1196L372 1168L396 1190L446 1176L452 1204L494 1222L456 1240L462 1264L400 1254L366 1274L336 1250L282 1256L298 1228Z',
      '#241830',
      5,
    ),
);
export const plank = shape('M-45 36L25 -36L45 -20L-23 50Z', '#B0927A', 5);
const tile = (column: number, row: number) => {
  const at = (c: number, r: number) => `${375 + (c - 5) * (76 + r * 9)} ${770 + r * 62 + r * r * 4.5}`;
  return fill(`M${at(column, row)}L${at(column + 1, row)}L${at(column + 1, row + 1)}L${at(column, row + 1)}Z`, '#F6D9A0');
};
export const marble = floor(
  fill(box(-20, 770, 800, 540, 0), '#FFF6E4') +
    times(70, (i) => ((i + Math.floor(i / 10)) % 2 ? tile(i % 10, Math.floor(i / 10)) : '')) +
    fill(box(-20, 770, 800, 14, 0), '#8A4A5A', 0.2),
);
export const drift =
  solid('M-58 12Q-40 -6 -22 -12Q0 -50 22 -16Q44 -8 56 12Q0 22 -58 12Z', '#EAF6FF', '', 3) + shape('M10 40l22 -16l8 22Z', '#E0A0B0', 4);

/** So many of a thing, falling over and over. */
export function falling(art: string, count: number, width: number, drop: number, duration: number) {
  const names = Array.from({ length: count }, (_, i) => `flake${i}`);
  const fall = (i: number) => {
    const shares = Array.from({ length: 13 }, (_, step) => ((step + i * 5) % 12) / 11);
    return {
      y: shares.map((share) => share * drop),
      x: shares.map((share) => (((i * 7) % count) / (count - 1) - 0.5) * width * (0.4 + share)),
      wide: shares.map((share) => (share % 1 ? 1 : 0)),
    };
  };
  return puppet({
    parts: Object.fromEntries(names.map((name) => [name, { art }])),
    animations: { animation: { duration, even: true, parts: Object.fromEntries(names.map((name, i) => [name, fall(i)])) } },
  });
}
export const coin = solid(oval(0, 0, 20), gold, stroke(box(-6, -6, 12, 12, 1), 3, '#B9741C'), 3);
