/** The flat, and the dirt that each chore takes off it. */
import { bold, box, clear, dot, effect, fill, inside, limb, piece, puff, put, shape, solid, star, stroke, wash } from 'art';
import { band, beams, dice, discs, halo, oval, slab, times, touch, vignette } from 'art/places/brush';
import { horizon, mud } from 'art/places/grime';
import { painted } from 'art/places/light';

const daisies = times(120, (i) => {
  const row = Math.floor(i / 10);
  const where = { x: (i % 10) * 120 - 200 + (row % 2) * 60, y: row * 90 - 170, turn: i * 23 };
  return put(
    fill(discs([0, 1, 2, 3, 4].map((k) => [13 * Math.cos(k * 1.257), 13 * Math.sin(k * 1.257), 9])), '#FFFFFF', 0.55) +
      dot(0, 0, 7, '#FFE07A'),
    where,
  );
});
/** Diamonds that grow towards the viewer. */
const corner = (across: number, deep: number) =>
  `${(375 + across * (62 + deep * 5)).toFixed(0)} ${(horizon + deep * 26 + deep * deep * 2).toFixed(0)}`;
const diamonds = times(8 * 11, (i) => {
  const [across, deep] = [(i % 11) * 2 - 10, Math.floor(i / 11) * 2];
  return `M${corner(across, deep - 1)}L${corner(across + 1, deep)}L${corner(across, deep + 1)}L${corner(across - 1, deep)}Z`;
});

export const room = painted('day', 'indoors', () => (
  <>
    {band(horizon, 660, '#FFF8E4')}
    {fill(diamonds, '#FFCB3D')}
    {band(-200, 1080, wash(['#7F86EE', '#A9B4FA']))}
    {daisies}
    {slab(-175, horizon - 50, 1100, 52, '#FFFFFF', { round: 0 })}
    {band(horizon, 70, wash([clear('#5A2A55', 0.25), clear('#5A2A55', 0)]))}
    {slab(-175, 214, 1100, 14, '#FFFFFF', { round: 0 })}
    {vignette(0.2)}
  </>
));

export const gloom = band(-200, 1740, clear('#2A2450', 0.16));
export const sunlight = painted(
  'day',
  'indoors',
  () => halo(596, 510, 330, '#FFF6C8', 0.6) + beams(620, 480, 760, { turn: 118, strength: 0.4, colour: '#FFF6C8' }),
);
export const polish = (
  <>
    {band(horizon, 660, wash([clear('#B9C4FF', 0.5), clear('#FFFFFF', 0.1)]))}
    {fill(
      times(7, (i) => `M${i * 170 - 60} ${horizon}h${i % 2 ? 26 : 64}l-300 660h${i % 2 ? -34 : -84}Z`),
      '#FFFFFF',
      0.5,
    )}
  </>
);
export const gleam = effect('sparkles', { scale: 0.7 });

// ---------------------------------------------------------------- the round window, around its middle

const glass = oval(0, 0, 122);
const framed = (view: string) =>
  solid(oval(0, 0, 142), '#FFFFFF') + inside(glass, view) + shape(glass, 'none') + solid(box(-150, 128, 300, 24, 8), '#FFFFFF', '', 5);
const smears = () => {
  const roll = dice(5);
  return fill(
    times(16, () => touch(roll(-110, 110), roll(-110, 110), roll(60, 130), 18, roll(-0.8, 0.2))),
    '#77692F',
    0.8,
  );
};
export const dirtyWindow = framed(
  fill(glass, '#3A3524') +
    smears() +
    stroke('M-52 -40v16M-8 -40v16M-64 26Q-30 -6 6 26', 9, '#B9DDF0') +
    stroke('M0 -130V-70M0 60V130M-130 0H-84M40 0H130', 9, '#A39B78'),
);
export const cleanWindow = framed(
  <path d={glass} fill={wash(['#45B4F5', '#D6F4FF'])} /> +
    fill(puff(-70, 10, 50, 20), '#FFFFFF') +
    fill(oval(-60, 120, 130, 60), '#8FD96A') +
    fill(oval(90, 130, 130, 70), '#5CC46B'),
);
/** It hasn't seen this room for years. */
export const sun =
  shape(star(12, 76, 0.74), '#FFB22E', 5) +
  shape(oval(0, 0, 50), '#FFE066', 5) +
  shape(oval(-18, -10, 13, 16) + oval(14, -10, 13, 16), '#FFFFFF', 4) +
  dot(-22, -5, 6) +
  dot(10, -5, 6) +
  shape(oval(-4, 26, 9, 12), '#8A2B3A', 4);
const lather = (spots: number[][]) =>
  spots.map(([x, y, r]) => shape(puff(x, y, r, r * 0.7, 8), '#FFFFFF', 4) + dot(x - r * 0.3, y, r * 0.16, '#BFE6FF')).join('');
export const windowFoam = lather([
  [-56, -56, 44],
  [46, -40, 52],
  [-40, 44, 54],
  [62, 58, 36],
]);

// ---------------------------------------------------------------- the sink, on the floor's edge

export const sink =
  limb('M-92 -190V-262Q-92 -290 -66 -290Q-44 -290 -44 -262', '#C9D2E3', 16) +
  solid(box(-122, -150, 244, 150, 6), '#FF8A6B', stroke('M0 -150V0', 5) + dot(-18, -70, 7) + dot(18, -70, 7)) +
  solid('M-130 -196H130V-176Q130 -124 90 -124H-90Q-130 -124 -130 -176Z', '#F4F8FF');
const plate = (colour: string, dirt = '') => solid('M-66 -20H66Q56 2 30 2H-30Q-56 2 -66 -20Z', colour, dirt, 4);
const gravy = fill('M-40 -22h44q-2 18 -12 10q-8 20 -16 0q-12 6 -16 -10Z', '#8A6A24');
const stewpot = (dirt = '') =>
  limb('M-62 -42H62', '#4A4A66', 11) + solid('M-46 -58H46V-12Q46 0 32 0H-32Q-46 0 -46 -12Z', '#C9D2E3', put(dirt, { x: 14, y: -36 }));
export const dirtyDishes =
  times(10, (i) =>
    put(plate(['#E4DDB8', '#A9C4B4', '#DDB9A4'][i % 3], put(gravy, { x: ((i * 3) % 4) * 16 - 10 })), {
      x: 30 + Math.sin(i * 0.9) * 20,
      y: -194 - i * 23,
      turn: Math.cos(i * 2.1) * 7,
    }),
  ) +
  put(stewpot(gravy), { x: 50, y: -424, turn: 12 }) +
  stroke('M-34 -380q-14 -16 0 -32t0 -32M-60 -340q-14 -16 0 -32t0 -32', 7, '#A9DB5A');
export const cleanDishes =
  times(9, (i) => put(plate(i % 2 ? '#FFFFFF' : '#BFE6FF'), { x: 44, y: -196 - i * 17 })) +
  put(stewpot(), { x: 44, y: -352 }) +
  effect('sparkles', { x: -30, y: -380, scale: 0.5 });
export const sinkFoam = lather([
  [-84, -204, 40],
  [100, -200, 34],
  [-20, -196, 36],
]);

// ---------------------------------------------------------------- the toilet's sliding door, on its threshold

export const door =
  limb('M-40 -410V-424M40 -410V-424', '#5C6488', 10) +
  shape(oval(-40, -430, 14) + oval(40, -430, 14), '#C9D2E3', 5) +
  solid(box(-72, -410, 144, 408, 6), '#4FCBB0', stroke('M-72 -130H72M-72 -110H72', 4, '#2E9A86')) +
  shape(box(-42, -384, 84, 96, 14), '#FFFFFF', 5) +
  put(shape('M-26 -32H-8V-2H26Q26 18 6 22L12 34H-18L-14 18Q-26 12 -26 -2Z', '#BFE6FF', 4), { y: -337 }) +
  shape(box(42, -262, 16, 64, 8), '#1F6A60', 4) +
  fill('M-50 -230l26 -22v13h44v18h-44v13Z', '#FFFFFF', 0.85);
export const doorway =
  shape(box(-72, -410, 144, 408, 4), '#3F7F96') +
  stroke('M-68 -330H68M-68 -250H68M-68 -170H68M-24 -406V-70M24 -406V-70', 3, '#6FAFC0') +
  bold(piece('toilet'), { scale: 0.5, x: 0, y: -14 });

// ---------------------------------------------------------------- the sofa

export const sofa = (colour: string) => bold(piece('sofa', { colour }), 0.7);
export const stains =
  fill(puff(-80, -60, 26, 14, 6) + puff(104, -116, 22, 16, 6), mud, 0.55) +
  stroke('M-104 -84q-22 -8 0 -14q22 -6 0 -14q-22 -6 0 -14q18 -6 4 -16', 5);
export const pegs =
  solid(box(-56, -17, 112, 34, 10), '#D9955A', '', 4) + [-34, 0, 34].map((x) => shape(oval(x, 0, 9), '#FFCB3D', 4)).join('');
export const rail = limb('M-150 0H126', '#C9D2E3', 12);
export const lamp =
  stroke('M0 -480V0', 6) + solid('M-62 50Q-56 -4 0 -4T62 50Z', '#FF8A6B') + shape('M-20 52a20 20 0 0 0 40 0Z', '#FFF3B0', 5);
