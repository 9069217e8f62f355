/** The thirteen things on the strip, and those of them that are seen at work. */
import { bold, both, box, colours, dot, fill, inked, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { concrete, mast, pink, steel, stove } from './station';

const { yellow, orange } = colours;

const hardHat =
  solid('M-36 14Q-38 -32 0 -32T36 14Z', yellow) + shape('M-8 -35H8V12H-8Z', '#FFE9A0', 4) + solid(box(-44, 10, 88, 15, 7), yellow, '', 3);

// The digger faces left.
const cab = (
  <>
    {limb('M92 -110V-150', '#6A6384', 13)}
    {solid('M-56 -50V-110L-36 -180H44V-116H104Q116 -116 116 -100V-50Z', yellow, stroke('M66 -96h32M66 -80h32', 5))}
    {shape('M-38 -108L-24 -162H26V-108Z', '#BDEBFF', 5)}
    {solid(box(-78, -54, 200, 54, 27), '#4A4563')}
    {[-50, -2, 46, 94].map((x) => (
      <circle cx={x} cy="-27" r="14" {...inked(concrete, 4)} />
    ))}
  </>
);
const jib = limb('M-46 -84L-110 -196L-170 -110', orange, 24) + dot(-110, -194, 7);
const scoop = solid('M-150 -120Q-216 -126 -206 -66Q-196 -34 -150 -40L-160 -52L-140 -58L-154 -70L-136 -78Z', '#6A6384');
export const digger = puppet({
  parts: { jib: { art: jib, joint: [-46, -84], on: 'cab' }, scoop: { art: scoop, joint: [-170, -110], on: 'jib' }, cab: { art: cab } },
  animations: {
    animation: { duration: 0.5, parts: { cab: { y: [0, -5, 0, -5, 0] }, jib: { turn: [10, -18, 10] }, scoop: { turn: [20, -30, 20] } } },
  },
});

const tile =
  shape('M-42 0L0 22L42 0V8L0 30L-42 8Z', concrete, 4) +
  solid('M0 -22L42 0L0 22L-42 0Z', '#FFF3DC', fill('M0 -22L21 -11L-21 11L0 22L21 11L-21 -11Z', '#2FB5AE'), 0);
const girders = limb('M-28 -26L28 26M28 -26L-28 26', steel, 9) + limb('M-30 36V-36M30 36V-36M-38 -28H38M-38 28H38', steel, 12);

/** The tip of its bit is at -46, -18. */
export const drill = (
  <>
    {limb('M-44 -18H-20', '#DDE3F2', 8)}
    {solid('M8 -6H30L34 28H12Z', '#4A4563', '', 3) + solid(box(2, 24, 40, 14, 5), colours.green, '', 3)}
    {solid(box(-14, -35, 56, 34, 13), colours.green, stroke('M22 -25v13M31 -25v13', 3.5), 5) +
      shape(box(-25, -27, 14, 18, 3), '#4A4563', 4)}
  </>
);
const brickPile = [
  [-42, 10],
  [0, 10],
  [-21, -12],
]
  .map(([x, y]) => solid(box(x, y - 8, 42, 24, 3), '#E0603F', '', 4))
  .join('');

export const bucket = (
  <>
    {limb('M14 -18L32 -40', '#C98A58', 10)}
    {shape(puff(0, -14, 28, 13, 7), concrete, 5)}
    {solid('M-34 -12H34L26 38H-26Z', '#4C7BD8', fill('M-36 -14H36V-2Q26 16 18 0Q6 2 2 14Q-8 22 -12 2Q-26 10 -36 -2Z', concrete), 5)}
  </>
);
const paintPot = (
  <>
    {stroke('M-30 -16Q0 -62 30 -16', 4)}
    {solid(box(-30, -18, 60, 56, 7), '#FFFFFF', fill('M-32 -20H32V4Q24 18 16 2Q8 0 6 20Q-2 32 -8 18Q-8 0 -16 6Q-26 16 -32 2Z', pink), 5)}
    <ellipse cy="-18" rx="30" ry="9" {...inked(pink, 5)} />
  </>
);
export const brush = (
  <>
    {limb('M0 40V104', '#E0A46C', 20)}
    {solid(
      'M-42 10V-40Q-30 -56 -20 -42Q-8 -58 2 -42Q14 -58 22 -42Q34 -56 42 -40V10Z',
      pink,
      stroke('M-20 8V-20M2 8V-26M22 8V-20', 4, '#D9608A'),
    )}
    {solid(box(-45, 8, 90, 30, 6), '#DDE3F2', '', 4)}
  </>
);
const elbow =
  limb('M-24 26V0Q-24 -20 -4 -20H26', orange, 24) +
  shape(box(-42, 24, 36, 14, 4), '#FFC46E', 5) +
  shape(box(24, -38, 14, 36, 4), '#FFC46E', 5);

const sack = (outline: string) =>
  solid(outline, '#E3C08C', fill('M-40 -2H40V24H-40Z', '#4C7BD8') + fill('M-14 20Q0 -10 14 20Z', '#FFFFFF'), 5);
export const fullSack =
  shape(puff(0, -26, 20, 10, 6), concrete, 4) + sack('M-30 -28Q0 -18 30 -28Q24 -16 32 0Q38 24 34 38H-34Q-38 24 -32 0Q-24 -16 -30 -28Z');
export const emptiedSack = (
  <>
    {shape('M-46 0Q-80 20 -84 76H-34Q-44 40 -26 26Z', concrete, 5) + shape(puff(-58, 80, 52, 16, 8), '#DDDBE6', 5)}
    {bold(sack('M-28 -30H28Q12 4 32 38H-32Q-12 4 -28 -30Z'), { turn: -120, scale: 1.4 })}
  </>
);

const wires = both(stroke('M20 -18Q32 -4 43 -10M16 -30Q30 -20 43 -26', 3));

export const thirteen = [
  hardHat,
  put(bold(jib + scoop + cab, 0.4), { x: 12, y: 28, scale: 0.68 }),
  put(tile, { y: 10 }) + put(tile, { y: -12 }),
  girders,
  drill,
  brickPile,
  bucket,
  paintPot,
  bold(stove, { x: 5, y: 40, scale: 0.53 }),
  wires +
    put(mast, { y: 42, scale: 0.25 }) +
    stroke('M-14 41L0 -42L14 41M-16 -31H16M-20 -15H20M-13 38L9 14L-5 -6', 3.5) +
    thing('bulb', { size: 34, x: 28, y: 22 }),
  elbow,
  shape('M-44 -10H44V8H-44Z', colours.red, 4) + thing('ribbon', { size: 66 }) + thing('scissors', { size: 40, x: 24, y: 24, turn: 130 }),
  fullSack,
];
