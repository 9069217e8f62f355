/** The water town on the night of the regatta, and who reports on it from the air. */
import {
  around,
  bold,
  both,
  box,
  clear,
  dot,
  fill,
  hand,
  limb,
  type Person,
  person,
  puppet,
  put,
  shape,
  skins,
  solid,
  stroke,
  wash,
} from 'art';
import { band, dice, halo, oval, times, touch } from 'art/places/brush';
import { painted, wrap } from 'art/places/light';
import { stars } from 'art/places/nature';
import { lantern } from 'art/places/town';

const quay = 600;

export const night = painted('night', 'outdoors', () => (
  <>
    {band(-200, 820, wash(['#15123F', ['#2E1F6B', 0.5], '#B0448A']))}
    {stars(50, 420)}
    {halo(120, 320, 130, '#FFE9A8', 0.45)}
    {fill('M126 272A50 50 0 1 0 168 340A42 42 0 0 1 126 272Z', '#FFF2C0')}
    {band(quay, 940, wash(['#0B4A58', ['#0E7A70', 0.4], '#06323F']))}
  </>
));

/** White walls under stepped gables. */
function house(x: number, top: number) {
  const step = (left: number, width: number, y: number) =>
    fill(`M${left} ${y}h${width}V${quay}H${left}Z`, wash(['#B9B0E6', '#FFD9B8'])) +
    fill(
      `M${left - 16} ${y - 18}Q${left} ${y - 8} ${left + 14} ${y - 10}h${width - 28}q14 2 30 -8q-4 24 -20 24H${left + 4}q-16 0 -20 -24Z`,
      '#211A47',
    );
  const window = (left: number) =>
    fill(box(left, top + 84, 34, 46, 6), '#FFB43E') + stroke(`M${left + 17} ${top + 84}v46m-17 -23h34`, 3, '#8A3B2E');
  return step(x, 176, top + 48) + step(x + 44, 88, top) + dot(x + 88, top + 38, 13, '#5A3F7E') + window(x + 28) + window(x + 114);
}

const bridge =
  fill(`M760 ${quay}V540Q950 400 1140 540V${quay}H1046A96 96 0 0 0 854 ${quay}Z`, '#8D84C4') +
  stroke('M760 520Q950 380 1140 520', 9, '#CFC6F2') +
  stroke(`M846 ${quay}A104 104 0 0 1 1054 ${quay}`, 12, '#FFD08A');

const lotusLamp = (x: number, y: number, scale: number) =>
  put(
    halo(0, -8, 64, '#FFC266', 0.6, 44) +
      fill(oval(0, 4, 36, 9), '#1FA37A') +
      both(fill('M0 4Q-34 4 -36 -20Q-10 -20 0 4Z', '#FF7FAE') + fill('M0 4Q-24 -8 -17 -32Q2 -20 0 4Z', '#FFB3CE')) +
      fill('M0 0Q-13 -16 0 -38Q13 -16 0 0Z', '#FFF0A0'),
    { x, y, scale },
  );

export const town = painted(
  'night',
  'outdoors',
  () => {
    const roll = dice(7);
    const houses = [
      [10, 420],
      [196, 380],
      [382, 436],
      [568, 396],
      [1140, 390],
      [1322, 430],
    ];
    const lamps = times(20, (i) => lantern(37 + i * 75, 512 + [0, 16, 22, 16][i % 4], 15, i % 2 ? '#FF4A3C' : '#FFB02E'));
    const gleams = (colour: string, count: number, from: number, to: number) =>
      fill(
        times(count, () => touch(roll(0, 1500), roll(from, to), roll(50, 150), roll(4, 9))),
        colour,
      );
    return wrap(
      bridge,
      ...houses.map(([x, top]) => house(x, top)),
      stroke(
        times(5, (i) => `M${37 + i * 300} 488q150 46 300 0`),
        3,
        '#211A47',
      ),
      lamps,
      fill(`M0 ${quay - 14}H850v30H0ZM1050 ${quay - 14}H1500v30H1050Z`, '#4B4386'),
      gleams(clear('#FFC45E', 0.6), 46, 625, 800),
      gleams(clear('#FF6A5E', 0.5), 26, 625, 860),
      gleams(clear('#6FF0CF', 0.3), 60, 800, 1520),
      times(6, (i) => lotusLamp(110 + i * 250, 668 + (i % 3) * 30, 0.75)),
      times(4, (i) => lotusLamp(180 + i * 375, 1310 + (i % 2) * 90, 1.25)),
    );
  },
  { scroll: 1500 },
);

const chequers = (count: number) => times(count, (i) => fill(`M${i * 20 - 200} ${(i % 2) * 20 - 30}h20v20h-20Z`, '#2E2A55'));
/** A gate of lanterns on the far side, and a line of floats from there to the near one. */
export const finishLine = (
  <>
    {times(13, (i) => shape(oval(-i * 6, 250 + i * 50, 22, 15), i % 2 ? '#FFFFFF' : '#F2545B', 4))}
    {both(limb('M110 -30V230', '#E23B3B', 18) + solid(oval(110, -52, 30, 26), '#FFC93E'))}
    {solid('M-110 -30H110V30H-110Z', '#FFFFFF', chequers(20) + put(chequers(20), { y: 40 }))}
  </>
);

export const firework = (colour: string) =>
  around(14, stroke('M0 -34V-84', 6, colour) + dot(0, -102, 7, '#FFF6C8')) + put(around(14, dot(0, -58, 4, '#FFFFFF')), { turn: 13 });

// ---------------------------------------------------------------- the press

const reporter: Person = {
  age: 'woman',
  skin: 'fair',
  skull: 'heart',
  hair: 'flick',
  hairColour: '#8A3B2E',
  glasses: 'square',
  lips: '#C92F4B',
};

export const rotor =
  both(solid('M0 0Q60 -22 136 -14Q150 0 136 12Q60 16 0 0Z', '#F4F7FF', fill('M104 -30h50v60h-50Z', '#F2545B'), 4)) +
  shape(oval(0, 0, 15), '#FFD34E');

/** Dressed up as a carp for the festival. */
const carp = (pilot: string) => (
  <>
    {limb('M0 -60V-92', '#C9CFE6', 12)}
    {stroke('M-40 56V82M40 56V82', 7)}
    {limb('M-74 84H66Q84 84 88 72', '#C9CFE6', 10)}
    {solid('M70 -8L170 -58Q150 -6 172 40L70 18Z', '#FF6A4A', stroke('M100 0L160 -30M100 8L160 22', 4, '#FFD9A8'))}
    {solid(
      oval(0, 0, 108, 68),
      '#FFFFFF',
      fill(oval(64, -44, 56, 46) + oval(50, 62, 44, 30), '#FF6A4A') + stroke('M40 -10q16 12 0 26M66 -4q16 12 0 26', 4),
    )}
    {solid(oval(-38, -4, 56, 52), '#A8E6FF', pilot, 3)}
  </>
);
export const copter = carp(person({ ...reporter, crop: 'head', face: 'happy', scale: 0.42, x: -38, y: 2 }));
export const emptyCopter = carp('');

/** She goes on reporting, from a sky lantern. */
const balloon = (
  <>
    {stroke('M-44 -78L-58 84M44 -78L58 84', 4)}
    {shape('M-44 -76C-96 -170 -60 -206 0 -206S96 -170 44 -76Z', wash(['#FF7A3C', '#FFE98A']))}
    {stroke('M-18 -78Q-40 -160 0 -204Q40 -160 18 -78', 3, '#D9552E')}
    {limb('M26 62L72 74L92 44', '#4C9BE8', 20)}
    {solid('M-38 96Q-40 42 0 42T38 96Z', '#4C9BE8')}
  </>
);
const basket = (
  <>
    {solid('M-64 82H64L52 136H-52Z', '#D9A05B', stroke('M-70 100H70M-70 118H70M-30 80V140M0 80V140M30 80V140', 3, '#9A6240'))}
    {put(hand('fist', { skin: skins.fair, size: 0.7 }), { x: 90, y: 52, turn: 190 })}
  </>
);

/** Strong enough a line that her glasses are drawn finer: else they look like a mask. */
const looking = (looks: Person) => person({ ...reporter, crop: 'head', scale: 0.5, line: 1.85, ...looks });
const wag = (turn: number) => ({ head: { turn: [-turn, turn, -turn] } });
/** She goes on reporting, from a sky lantern. */
export const lady = puppet({
  parts: {
    balloon: { art: balloon },
    head: {
      joint: [0, 46],
      art: {
        calm: looking({ face: 'happy' }),
        shut: looking({ face: 'happy', eyes: 'closed' }),
        open: looking({ face: 'happy', mouth: 'talk' }),
        cross: looking({ face: 'angry', mouth: 'talk' }),
        glad: looking({ face: 'laughing' }),
      },
    },
    basket: { art: basket },
  },
  animations: {
    idle: { duration: 3, parts: wag(3), show: { head: { 0: 'calm', 2.8: 'shut' } } },
    talk: { duration: 0.4, parts: wag(2), show: { head: { 0: 'open', 0.2: 'calm' } } },
    scold: { duration: 0.3, parts: wag(5), show: { head: { 0: 'cross' } } },
    glad: { duration: 0.6, parts: wag(7), show: { head: { 0: 'glad' } } },
  },
});

export const radish = bold(
  [-28, 0, 28].map((turn) => put(solid('M0 0Q-22 -30 0 -52Q22 -30 0 0Z', '#5CC46B', '', 4), { y: -34, turn })).join('') +
    solid(
      'M0 62C-14 30 -30 4 -26 -20C-22 -46 22 -46 26 -20C30 4 14 30 0 62Z',
      '#FFFFFF',
      fill('M-30 -50H30V-22H-30Z', '#D7F0B0') + stroke('M-24 -4h16M8 14h14M-14 28h10', 3),
    ),
  { turn: 12 },
);

// ---------------------------------------------------------------- the coach

const teeth = (y: number, way: number) => times(5, (i) => shape(`M${14 + i * 17} ${y}l8 ${way * 17}l8 ${-way * 17}Z`, '#FFFFFF', 3));
const sharkOf = (mouth: string) => (
  <>
    {solid('M-70 0L-124 -48Q-108 0 -122 42Z', '#8FB2DC')}
    {solid('M-34 -36Q-26 -82 12 -88Q6 -60 26 -38Z', '#8FB2DC')}
    {solid(
      'M-92 0C-50 -56 60 -66 106 -14C110 -6 106 2 98 8C50 62 -50 52 -92 0Z',
      '#8FB2DC',
      fill('M-100 8Q0 22 120 -4V70H-100Z', '#F3F7FB'),
    )}
    {shape('M-24 16L-44 56Q-8 50 6 20Z', '#8FB2DC', 5)}
    {stroke('M-8 -18q-6 10 0 20M-22 -16q-6 10 0 18', 4)}
    {shape(oval(48, -24, 13), '#FFFFFF', 4) + dot(52, -23, 6) + stroke('M32 -42L64 -33', 6)}
    {mouth}
  </>
);
const shark = sharkOf(shape('M30 6Q66 14 98 2Q72 42 30 6Z', '#FFFFFF', 4) + stroke('M48 10v9M63 11v12M78 9v9', 3));
export const bitingShark = bold(
  sharkOf(shape('M10 -2H104Q112 30 100 58H14Q-4 30 10 -2Z', '#8E2440', 5) + teeth(-1, 1) + teeth(57, -1)),
  1.15,
);

export const swimmingShark = puppet({
  parts: { shark: { art: shark } },
  animations: { animation: { duration: 0.9, parts: { shark: { turn: [-4, 4, -4], y: [0, 6, 0] } } } },
  scale: 0.85,
});
