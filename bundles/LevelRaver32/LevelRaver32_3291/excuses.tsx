/** The cloud, and all that can take the blame for it: before, at work, and afterwards. */

import { both, box, dot, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

const green = '#CBDD5E';
const cloud = (r: number, x = 0, y = 0) =>
  solid(
    puff(x, y, r, r * 0.78, 9),
    green,
    stroke(`M${x - r * 0.4} ${y}q0 ${-r * 0.36} ${r * 0.36} ${-r * 0.3}t${r * 0.1} ${r * 0.36}`, 5, '#7FA82E'),
    r / 7,
  );
export const whiff = stroke('M-22 0q-12 -14 0 -28t0 -28M4 -8q-12 -14 0 -28t0 -28M30 0q-12 -14 0 -28t0 -28', 6, '#8FC43A');
const once = { times: 1 };
const grows = (...sizes: number[]) => ({ wide: sizes, tall: sizes });

/** From behind her, at 0, 0, to the right. */
export const fart = puppet({
  parts: { cloud: { art: cloud(22, 16, 0) + cloud(34, 56, -14) + cloud(62, 124, -40) } },
  animations: { fangpi: { duration: 1.2, ...once, parts: { cloud: grows(0.1, 1, 1.1, 1, 0.1) } } },
});

export const disaster = puppet({
  parts: {
    low: { art: cloud(150, -210, 50) + cloud(130, 150, 70) + cloud(160, -20, 90) },
    high: { art: cloud(110, 200, -110) + cloud(96, 190, -280) + cloud(90, -370, -90) + thing('skull', { x: 190, y: -280, size: 100 }) },
  },
  animations: { animation: { duration: 0.4, parts: { low: grows(1, 1.05, 1), high: grows(1.04, 1, 1.04) } } },
});

// ---------------------------------------------------------------- the plant, on its pot

const pot = solid('M-34 -52H34L26 0H-26Z', '#E8744A') + solid(box(-40, -62, 80, 18, 6), '#F08A5D');
const leaf = (colour: string) => solid('M0 0Q10 -36 46 -30Q40 2 0 0Z', colour, '', 4);
const petals = (colour: string, heart: string) => shape(puff(0, 0, 34, 34, 8), colour) + shape(oval(0, 0, 17), heart, 4);
const blooming =
  limb('M0 -58V-120', '#3FA35B', 8) + put(both(leaf('#58B552')), { y: -68 }) + put(petals('#FF7FB0', '#FFD34E'), { y: -134 });
const wilted =
  limb('M0 -58Q-6 -140 -40 -104', '#8A7A3A', 8) +
  put(leaf('#A08A44'), { y: -84, turn: 80 }) +
  put(petals('#A98A70', '#E0C890') + stroke('M-11 -5l7 7m0 -7l-7 7M4 -5l7 7m0 -7l-7 7', 2.5), { x: -46, y: -80, scale: 0.9 });
export const plant = blooming + pot;
export const deadPlant = wilted + pot;
export const wilting = puppet({
  parts: { flower: { art: { blooming, wilted }, joint: [0, -58] }, pot: { art: pot } },
  animations: {
    animation: {
      duration: 1.3,
      ...once,
      parts: { flower: { turn: [0, 18, -10, 20, -8, 0, 0] } },
      show: { flower: { 0: 'blooming', 0.7: 'wilted' } },
    },
  },
});

// ---------------------------------------------------------------- mask and socks

export const gasMask = (
  <>
    {solid('M-50 -26Q-50 -62 0 -62T50 -26Q50 26 18 50H-18Q-50 26 -50 -26Z', '#6F8F62')}
    {both(shape(oval(23, -20, 19), '#BDEBFF') + stroke('M14 -22q2 -8 10 -8', 4, '#FFFFFF') + solid(oval(42, 34, 17), '#FFD34E', '', 4))}
    {solid(oval(0, 34, 23), '#4A4468', stroke('M-11 24V44M0 20V48M11 24V44', 3, '#AEB9D6'), 3)}
  </>
);

/** Its heel on 0, 0. */
export const sock = solid(
  'M-26 -84H26V-30Q62 -30 62 -10Q62 3 46 3H-16Q-28 3 -26 -20Z',
  '#F4EFC0',
  stroke('M-30 -70H30', 8, '#F2545B') + stroke('M-30 -54H30', 8, '#3F7FE0') + dot(-16, -6, 15, '#B8C060') + dot(52, -10, 13, '#B8C060'),
  5,
);
const looseSocks = put(sock, { x: -26, y: 40, turn: 16, flip: true, scale: 0.85 }) + put(sock, { x: 26, y: 40, turn: -12, scale: 0.85 });
export const flyingSocks = cloud(62) + looseSocks;
export const waving = puppet({
  parts: { cloud: { art: cloud(76) }, socks: { art: looseSocks + put(whiff, { y: -40 }) } },
  animations: {
    animation: {
      duration: 1.2,
      ...once,
      parts: { cloud: grows(0.1, 1, 1.1, 1), socks: { turn: [0, 30, -30, 30, -30, 0], y: [0, 0, -10, -160] } },
    },
  },
});

// ---------------------------------------------------------------- the ball

const round = (colour: string) =>
  solid(
    oval(0, 0, 72),
    colour,
    stroke('M-70 -16Q0 16 70 -16M-66 22Q0 52 66 22', 4, '#FFFFFF66') + stroke('M-46 -30q10 -22 32 -26', 9, '#FFFFFF'),
    12,
  );
export const ball = round('#8A6CF0');
export const squeaking = puppet({
  parts: { ball: { art: { full: ball, filled: round(green) + thing('plaster', { x: 24, y: 6, size: 56 }) }, joint: [0, 72] } },
  animations: {
    yujiaqiu: {
      duration: 1.2,
      ...once,
      parts: { ball: { tall: [1, 0.6, 1.1, 0.55, 1.15, 1], wide: [1, 1.25, 0.95, 1.3, 0.95, 1] } },
      show: { ball: { 0: 'full', 0.7: 'filled' } },
    },
    yujiaqiu2: { duration: 1.4, parts: { ball: { y: [0, -20, 0], turn: [-4, 4, -4] } }, show: { ball: { 0: 'filled' } } },
  },
});

// ---------------------------------------------------------------- the bucket, on its 0, 0

const pail = (water: string) =>
  solid('M-56 -92H56L44 -6Q0 8 -44 -6Z', '#F2545B', stroke('M-54 -84Q0 -6 54 -84', 6, '#FFF3DC')) +
  shape('M-56 -92a56 17 0 1 0 112 0a56 17 0 1 0 -112 0Z', water);
const bubbles = [
  [-26, -104, 17],
  [12, -112, 23],
  [38, -98, 12],
  [-12, -150, 11],
  [28, -164, 8],
]
  .map(([x, y, r]) => shape(oval(x, y, r), '#D6F08A', 4) + dot(x - r / 3, y - r / 3, r / 4, '#FFFFFF'))
  .join('');
export const bucket = pail('#7FD4FF') + stroke('M-26 -92q12 6 24 0t24 0', 4, '#FFFFFF');
export const fizzing = pail(green) + bubbles;

// ---------------------------------------------------------------- the vacuum cleaner, on its 0, 0

const wheels = both(shape(oval(32, -13, 15), '#4A4468'));
const bend = 'M0 -100C10 -200 -66 -200 -76 -130';
const hose =
  limb('M-76 -134L-92 -16', '#DDE4F5', 11) +
  limb(bend, '#8C96BC', 17) +
  <path d={bend} fill="none" stroke="#4A4468" stroke-width="17" stroke-dasharray="3 9" /> +
  solid('M-130 0Q-128 -24 -92 -24T-58 0Z', '#F2545B');
const drum = solid(
  box(-50, -108, 100, 94, 30),
  '#FFD34E',
  stroke('M-52 -76H52', 5) + stroke('M-20 -58V-36M0 -58V-36M20 -58V-36', 5, '#C9961F'),
);
const swollen = solid(
  oval(0, -72, 62),
  green,
  stroke('M-64 -96Q0 -76 64 -96', 5) + stroke('M-22 -64V-36M0 -60V-30M22 -64V-36', 5, '#7FA82E'),
);
export const vacuum = hose + drum + wheels;
export const fullVacuum = hose + swollen + wheels;
export const sucking = puppet({
  parts: { cloud: { art: cloud(56), at: [-140, -90] }, vacuum: { art: { empty: vacuum, full: fullVacuum } } },
  animations: {
    animation: {
      duration: 1.6,
      ...once,
      parts: {
        cloud: { ...grows(0.2, 1, 0.8, 0, 0), x: [0, 0, 10, 44, 44], y: [0, 0, 30, 80, 80] },
        vacuum: { turn: [0, -4, 4, -4, 4, -4, 4, 0] },
      },
      show: { vacuum: { 0: 'empty', 1.1: 'full' } },
    },
  },
});

// ---------------------------------------------------------------- the durian

export const durian = thing('durian', { size: 130 });
const spikes = Array.from({ length: 21 }, (_, i) => {
  const [turn, far] = [(i * Math.PI) / 20, i % 2 ? 1.2 : 1];
  return `${(Math.cos(turn) * 56 * far).toFixed(0)} ${(Math.sin(turn) * 40 * far + 10).toFixed(0)}`;
});
export const husk = solid(`M${spikes.join('L')}Z`, '#A3B548') + shape('M-56 10a56 18 0 1 0 112 0a56 18 0 1 0 -112 0Z', '#FFF6DC');
export const flesh =
  [-28, 28, 0]
    .map((x) => solid(`M${x - 24} 12C${x - 32} -44 ${x + 32} -44 ${x + 24} 12Q${x} 24 ${x - 24} 12Z`, '#FFDD4A', '', 5))
    .join('') + put(whiff, { y: -34, scale: 0.6 });
/** Its grip at 0, 0, the blade to the left. */
export const knife =
  solid('M-24 -20H-116Q-112 24 -60 26H-24Z', '#DDE4F5', stroke('M-104 4Q-90 18 -26 18', 4, '#FFFFFF')) +
  solid(box(-26, -20, 58, 22, 9), '#8A4A3A');

// ---------------------------------------------------------------- the plunger, on its 0, 0

const stick = limb('M0 -40V-170', '#F2C184', 13);
export const plunger = stick + solid('M-42 0C-44 -58 44 -58 42 0Z', '#E5403A') + solid(box(-47, -8, 94, 14, 7), '#E5403A');
export const stuckPlunger =
  cloud(20, -52, -4) +
  cloud(17, 54, -2) +
  stick +
  solid('M-40 0C-84 -84 84 -84 40 0Z', '#E5403A') +
  solid(box(-47, -8, 94, 14, 7), '#E5403A');
export const plunging = puppet({
  parts: { plunger: { art: { slack: plunger, bulging: stuckPlunger } } },
  animations: {
    saizi: {
      duration: 1.1,
      ...once,
      parts: { plunger: { y: [-130, -190, -200, 0, 0, 0], tall: [1, 1, 1, 0.8, 1.1, 1] } },
      show: { plunger: { 0: 'slack', 0.7: 'bulging' } },
    },
  },
});
