/** The ward's furniture, and what a resourceful woman finds in it. */
import { around, both, box, colours, dot, effect, fill, inked, limb, puff, puppet, put, shadow, shape, solid, stroke, thing } from 'art';

const heartPath = 'M0 40C-76 -8 -36 -58 0 -22C36 -58 76 -8 0 40Z';
export const heart = solid(heartPath, '#FF4F74', fill('M-30 -18q8 -10 16 -2q-10 2 -12 10Z', '#FFFFFF', 0.8), 5);
export const lemonSlice =
  <circle r="28" {...inked('#FFD83D', 5)} /> + dot(0, 0, 20, '#FFF3A8') + around(6, stroke('M0 0V-19', 3, '#F2BE1E'));
export const ropeAlong = (d: string) =>
  limb(d, '#E3B872', 16) + <path d={d} fill="none" stroke="#A87A3C" stroke-width="10" stroke-dasharray="3 10" />;

// ---------------------------------------------------------------- the bed, seen from its foot

export const bed = (
  <>
    {both(limb('M138 30V70', '#AEB8D6', 18) + dot(138, 78, 15))}
    {limb('M-138 -420V-560Q-138 -600 -98 -600H98Q138 -600 138 -560V-420M-70 -600V-500M0 -600V-500M70 -600V-500', '#AEB8D6', 16)}
    {solid('M-160 -10H160V44H-160Z', '#C9D3F0')}
    {solid('M-120 -520H120Q138 -520 140 -500L162 -4Q162 18 140 18H-140Q-162 18 -162 -4L-140 -500Q-138 -520 -120 -520Z', '#F7F8FF')}
    {solid('M-124 -528Q0 -506 124 -528Q110 -450 126 -376Q0 -396 -126 -376Q-110 -450 -124 -528Z', '#FFF0C2')}
  </>
);

export const quiltRed = '#E8405A';
export const peonies = (spots: number[][]) =>
  spots
    .map(
      ([x, y]) =>
        fill(puff(x - 26, y + 18, 15, 8, 4), '#4FB06A') +
        fill(puff(x + 28, y - 16, 14, 8, 4), '#4FB06A') +
        fill(puff(x, y, 24, 24, 7), '#FFB3CB') +
        fill(puff(x, y, 12, 12, 5), '#FF7FA5') +
        dot(x, y, 6, colours.yellow),
    )
    .join('');
export const quilt =
  solid(
    'M-144 -104H144L164 96Q82 116 0 100Q-82 116 -164 96Z',
    quiltRed,
    peonies([
      [-96, -32],
      [8, -22],
      [100, -34],
      [-52, 58],
      [62, 56],
    ]),
  ) + solid(box(-150, -122, 300, 44, 18), '#FFF3DC', '', 5);

// ---------------------------------------------------------------- the monitor

const green = '#6DFFA8';
const beats = 'M-104 10h10l8 -58l12 100l8 -42h10C-96 -36 -26 -70 0 -30C26 -70 96 -36 56 10h8l10 -58l12 100l8 -42h10M-56 10L0 56L56 10';
export const monitor = puppet({
  parts: {
    housing: {
      art: solid(box(-128, -86, 256, 176, 22), '#E4E9F7') + shape(box(-112, -70, 224, 140, 12), '#1F2B4D', 4),
    },
    trace: {
      art: {
        calm: stroke('M-104 10H-24l8 -16l10 28l8 -12H104', 6, green),
        racing: stroke(beats, 6, '#FF7FA5'),
        flat: stroke('M-104 10H104', 6, colours.red),
      },
    },
    lamp: { art: fill(heartPath, '#FF4F74'), at: [86, -48], size: [0.3, 0.3] },
  },
  animations: {
    animation: {
      duration: 0.36,
      parts: { housing: { turn: [-2, 2, -2] }, trace: { tall: [0.7, 1.1, 0.7] } },
      show: { trace: { 0: 'racing' } },
    },
    animation2: {
      duration: 2,
      parts: { trace: { tall: [0.6, 1.4, 0.8, 0.6, 0.6, 0.6] }, lamp: { wide: [1, 1.3, 1, 1, 1, 1], tall: [1, 1.3, 1, 1, 1, 1] } },
      show: { trace: { 0: 'calm' } },
    },
    animation3: { duration: 1, parts: {}, show: { trace: { 0: 'flat' } } },
  },
});

// ---------------------------------------------------------------- cupboards

const wood = '#E3A868';
export const bedside =
  shadow(150, 0, 76) +
  solid(box(-132, -62, 264, 134, 8), wood) +
  both(shape(box(4, -50, 116, 108, 6), '#F2C48A', 4) + <circle cx="20" cy="2" r="9" {...inked(colours.yellow, 4)} />) +
  solid('M-124 -100H124L144 -70V-58H-144V-70Z', '#F7D9A8', '', 4);
export const bedsideOpen = shape(box(-120, -50, 240, 108, 4), '#FFE9C4', 4) + both(solid('M122 -52L152 -40V80L122 60Z', '#F2C48A', '', 3));
export const medicine =
  solid(box(-62, -70, 124, 140, 12), '#FFFFFF') +
  shape('M-12 -36H12V-12H36V12H12V36H-12V12H-36V-12H-12Z', colours.green, 4) +
  <circle cx="48" cy="30" r="7" {...inked(colours.yellow, 4)} />;
export const medicineOpen = shape(box(-54, -62, 108, 124, 6), '#7F9CC9', 4) + solid('M-60 -68L-94 -80V82L-60 68Z', '#FFFFFF', '', 3);
export const stool = shadow(66) + both(limb('M36 -60L48 -6', '#AEB8D6', 14)) + solid(box(-68, -84, 136, 30, 15), colours.blue);

// ---------------------------------------------------------------- beauty aids

export const iron = thing('iron', { size: 104 });
export const steamingIron =
  thing('iron', { size: 140, turn: -14 }) +
  shape(puff(-84, -20, 26, 18, 7), '#FFFFFF', 4) +
  shape(puff(-106, -62, 17, 12, 6), '#FFFFFF', 4);
export const tongs = put(
  limb('M0 -60V0', '#D5DAEA', 22) +
    limb('M4 4L26 -44', '#AEB8D6', 9) +
    stroke('M-14 -46q14 12 28 -4M-14 -30q14 12 28 -4M-14 -14q14 12 28 -4q-34 -6 -36 14t-12 -4', 6, '#7D4E33') +
    limb('M0 8V52', colours.pink, 27) +
    dot(0, 24, 5, colours.red),
  { turn: 48 },
);
export const flex = stroke('M0 0q-12 14 8 14h44', 5) + shape(box(50, 7, 16, 14, 3), '#FFFFFF', 3);
export const cord =
  ropeAlong('M-14 -36C-56 -20 -50 38 0 38S56 -20 14 -36') +
  ropeAlong('M-6 -36C-32 -14 -28 20 0 20S32 -14 6 -36') +
  ropeAlong('M-16 -38H16Q30 0 36 48');
export const lacing = puppet({
  parts: {
    rope: {
      art:
        [-40, 0, 40].map((y) => ropeAlong(`M-140 ${y}Q0 ${y + 44} 140 ${y}`)).join('') +
        ropeAlong('M-140 0Q-170 -10 -186 -50M140 0Q170 -10 196 -40'),
    },
  },
  animations: {
    animation: { duration: 2, times: 1, parts: { rope: { wide: [1.15, 0.95, 1.05, 0.85, 0.95, 0.72], turn: [0, 4, -4, 4, -4, 0] } } },
  },
});

export const lemonade =
  limb('M6 -10L20 -70L42 -78', colours.red, 10) +
  solid('M-36 -44H36L28 52H-28Z', '#EAF8FF', fill('M-36 -22H36V52H-36Z', '#FFE55C') + dot(-10, 6, 5, '#FFF') + dot(10, 26, 4, '#FFF'), 4) +
  put(lemonSlice, { x: -32, y: -44 });

const needles = both(limb('M-44 -66L40 54', '#D5DAEA', 11) + <circle cx="-44" cy="-66" r="10" {...inked(colours.red, 4)} />);
export const knitting =
  needles +
  solid(
    'M-34 0H34V50Q0 62 -34 50Z',
    '#4A3A58',
    stroke('M-20 10l8 10l8 -10M4 10l8 10l8 -10M-20 30l8 10l8 -10M4 30l8 10l8 -10', 3, '#9A8AB0'),
  ) +
  stroke('M34 50q30 14 20 -10', 4);
export const woolBasket =
  shadow(76) +
  thing('yarn', { size: 72, x: 34, y: -62 }) +
  solid('M-72 -52H72L58 0H-58Z', '#D9A25E', stroke('M-70 -34H70M-66 -17H66M-36 -52V0M0 -52V0M36 -52V0', 3, '#A8703F'));
export const wig =
  shadow(50, 0, 58) +
  solid(
    'M-62 40C-70 -30 -46 -62 0 -62S70 -30 62 40Q66 56 50 56Q34 58 34 40V8L20 -8L12 10L0 -8L-12 10L-20 -8L-34 8V40Q-34 58 -50 56Q-66 56 -62 40Z',
    '#33283A',
    stroke('M-36 -26l9 9l9 -9M-9 -34l9 9l9 -9M18 -26l9 9l9 -9M-57 8l9 9l9 -9M39 8l9 9l9 -9M-57 30l9 9l9 -9M39 30l9 9l9 -9', 4, '#8A7AA0'),
  );

/** It has grown on its own bottle. */
export const tonic =
  shape('M-16 -56L-34 -84L-12 -72L-6 -98L6 -72L26 -90L16 -56Z', '#6CC24A', 4) +
  solid('M-14 -58H14V-36Q38 -28 38 -6V42Q38 52 28 52H-28Q-38 52 -38 42V-6Q-38 -28 -14 -36Z', '#8C5BD0') +
  shape(box(-27, -16, 54, 56, 6), '#FFF3DC', 3) +
  fill('M-20 14L-22 -6L-10 2L-6 -12L2 0L12 -10L12 2L22 -4L20 14Z', '#4FA83B') +
  <circle cy="20" r="14" {...inked('#FFD9BC', 3)} /> +
  dot(-5, 20, 2) +
  dot(5, 20, 2);
export const gush = solid('M-12 -30H12Q14 10 54 30Q70 52 36 48Q24 72 0 52Q-28 70 -38 46Q-72 48 -52 28Q-14 10 -12 -30Z', '#9BE05A');

/** Long past its date. */
export const makeUp =
  put(effect('smell'), { scale: 0.32, x: 34, y: -62 }) +
  <circle cx="-12" cy="-20" r="36" {...inked('#F08FA8')} /> +
  <circle cx="-12" cy="-20" r="25" {...inked('#DDF2FF', 3)} /> +
  stroke('M-26 -36l12 14l-6 8l14 12', 3) +
  solid(box(-54, 10, 84, 28, 13), '#F08FA8') +
  shape(puff(-12, 10, 28, 7, 8), '#B9C98A', 4) +
  thing('lipstick', { size: 66, x: 42, y: 6 });
export const brush = limb('M50 -10L6 46', colours.night, 14) + shape(puff(-6, 64, 24, 22, 8), '#B9C98A', 5);
