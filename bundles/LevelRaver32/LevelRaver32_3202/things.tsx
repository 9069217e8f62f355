/** What might do for a rope: where it is found, and as one length of it. */
import { bold, both, box, dot, fill, inked, limb, put, shape, solid, star, stroke } from 'art';
import { times } from 'art/places/brush';

const bow = (x: number, y: number, colour: string) => put(both(shape('M0 0L15 -9V9Z', colour, 4)), { x, y, turn: 20 });
const sail = solid(
  'M0 -62L46 -14L0 58L-46 -14Z',
  '#F2545B',
  fill('M0 -62L46 -14H0ZM0 58L-46 -14H0Z', '#4C9BE8') + stroke('M0 -62V58M-46 -14H46', 4),
  4,
);
export const kite = stroke('M14 54Q36 76 12 96T20 136', 4) + bow(20, 84, '#FF8FB1') + bow(8, 118, '#6FD9C0') + put(sail, { turn: -14 });

const twinkle = (x: number, y: number, size: number) => put(fill(star(4, size, 0.3), '#FFF6B0'), { x, y });
const stick =
  limb('M0 52V-24', '#8C4BE0', 13) + limb('M0 52V38', '#FFFFFF', 13) + put(solid(star(5, 36, 0.52), '#FFD34E', '', 4), { y: -42 });
export const wand = put(stick, { turn: 18 }) + twinkle(-32, -56, 14) + twinkle(54, -10, 11);

const checks = times(9, (i) => stroke(`M${-60 + i * 16} -10V150M-70 ${8 + i * 16}H70`, 6, '#3A356A55'));
const legs = solid('M-38 0H38L52 128H12L0 46L-12 128H-52Z', '#F6F0FF', checks + fill('M-50 0H50V14H-50Z', '#F2545B'), 5);
const peg = (x: number) => shape(box(x - 5, -14, 10, 26, 3), '#FFD34E', 4);
export const trousers = legs + peg(-26) + peg(26);

const hole = (x: number, y: number) => put(shape('M-7 -7L0 -10L7 -6L5 1L8 8L-1 10L-8 6L-5 0Z', '#B4CCA0', 3), { x, y });
const stocking =
  solid(
    'M-14 0H14L10 62L12 92L32 106Q36 120 18 118L-10 102Z',
    '#C9879A',
    hole(-3, 30) + hole(5, 62) + hole(22, 113) + stroke('M-4 78h9M-4 85h9M-3 92h9', 2),
    3,
  ) + peg(0);
export const stockings = put(stocking, { x: -22, turn: 4 }) + put(stocking, { x: 16, y: -2, turn: -3 });

const ribbed = (d: string) => limb(d, '#8FD8F0', 20) + <path d={d} fill="none" stroke="#3E8CB8" stroke-width={14} stroke-dasharray="3 8" />;
export const hose = ribbed('M50 -56C54 0 -10 -44 -36 -14S20 20 -10 50Q-26 62 -52 56');

const leaf = (x: number, y: number, turn: number) =>
  put(shape('M0 0Q-20 -22 0 -44Q20 -22 0 0Z', '#7FD65A', 4) + stroke('M0 -4V-26', 3, '#3E9444'), { x, y, turn });
export const branch = (
  <>
    {leaf(-6, -34, -20) + leaf(56, -22, 40) + leaf(24, 24, 130) + leaf(54, -18, 110)}
    {limb('M-24 4L-6 -34M0 -2L24 24', '#B97A48', 9) + limb('M-60 14Q0 6 56 -20', '#B97A48', 17)}
  </>
);

const velvet = '#C62F5E';
export const curtain = (
  <>
    {solid(
      'M-58 -130H58Q50 -40 54 40T60 130Q44 140 30 128Q14 140 0 128Q-16 140 -30 128Q-44 140 -58 130Z',
      velvet,
      stroke('M-30 -130V128M0 -130Q-4 0 0 128M30 -130Q24 0 30 128', 5, '#8E1F4C') + stroke('M-60 112H62', 7, '#FFD34E'),
    )}
    {times(4, (i) => (
      <circle cx={-45 + i * 30} cy={-132} r={8} {...inked('#FFD34E', 4)} />
    ))}
  </>
);
export const rail = limb('M-64 0L272 -10', '#D9A23C', 7);

const phone =
  solid(box(-24, -40, 48, 80, 9), '#3A3050', '', 3) + shape(box(-11, -20, 22, 42, 4), '#FFFFFF', 3) + fill('M-9 12H9V20H-9Z', '#F2303B');
export const socket = shape(box(-24, -24, 48, 48, 8), '#FFF3DC', 4) + stroke('M-8 -7V7M8 -7V7', 4);
export const cable = (
  <>
    {limb('M0 -66C-6 -20 -50 -50 -36 -10S44 -20 34 10S-40 20 -34 56Q-28 80 -4 66', '#FFFFFF', 8)}
    {shape(box(-16, -88, 32, 32, 6), '#FFFFFF', 5)}
    {put(phone, { x: 22, y: 62, turn: 14, scale: 0.9 })}
  </>
);

const dusk = '#27395A';
/** The tree's shadow has fingers. */
export const treeShadow = (
  <g opacity={0.8}>
    {fill('M-34 150Q-10 90 -16 10L-8 -60L10 -56Q6 40 14 90Q18 130 36 150Z', dusk)}
    {stroke('M0 -50L-8 -120M-8 20L-44 -30L-50 -84M4 -10L40 -56L46 -112M8 70L48 30', 13, dusk)}
    {stroke(
      'M-8 -120L-28 -150M-8 -120L12 -156M-46 -50L-24 -84M-50 -84L-60 -108M44 -84L62 -104M46 -112L38 -140M48 30L62 -4M48 30L68 34',
      7,
      dusk,
    )}
  </g>
);

const hemp = (d: string) => limb(d, '#E0B468', 13) + <path d={d} fill="none" stroke="#A87A3C" stroke-width={8} stroke-dasharray="3 9" />;
export const rope = (
  <>
    {hemp('M0 -46C-62 -30 -56 46 0 46S62 -30 0 -46') + hemp('M0 -46C-40 -24 -36 32 0 32S40 -24 0 -46')}
    {hemp('M4 -44Q22 20 36 62') + hemp('M-12 -46H12')}
  </>
);
const bell = dot(0, 46, 8) + solid('M-26 42Q-18 30 -18 18Q-16 0 0 0T18 18Q18 30 26 42Z', '#FFD34E', '', 4);
/** Over his ear, with the string that leads to the coil. */
export const bellPull = stroke('M0 -16V0M0 -16L12 -12Q26 150 -20 258', 4, '#FFF3DC') + bell;

// ---------------------------------------------------------------- knotted

export const pieceHeight = 78;
const knot = (colour: string) => put(both(shape('M0 0L22 -12L24 8Z', colour, 4)) + <circle r={10} {...inked(colour, 5)} />, { y: 39 });

/** From knot to knot; what is left over sticks out to the left, where she isn't. */
export const pieces: Record<string, string> = {
  s2:
    solid(
      'M-8 -39Q-70 -30 -84 6Q-66 6 -62 26Q-44 16 -34 34L8 39Q24 0 8 -39Z',
      velvet,
      stroke('M-4 -36Q-44 -16 -60 22M0 -30Q-20 0 -30 30', 4, '#8E1F4C'),
      4,
    ) + knot(velvet),
  s10: stroke('M0 -39V39', 5) + bold(sail, { scale: 0.82, turn: 56, x: -8 }) + bow(-66, 36, '#FF8FB1') + knot('#6FD9C0'),
  s6: bold(legs, { scale: 0.62, turn: 14, y: -38 }) + knot('#F6F0FF'),
  s8: bold(stick, { scale: 0.8, turn: -8, y: 6 }) + twinkle(-44, -6, 15) + twinkle(-28, 22, 9) + knot('#FF8FB1'),
  s7: ribbed('M0 -39C0 0 -60 30 -60 0S0 0 0 39') + knot('#8FD8F0'),
  s9:
    leaf(-8, -6, -70) +
    leaf(-30, 22, -100) +
    leaf(4, -12, 50) +
    limb('M0 8L-30 22', '#B97A48', 8) +
    limb('M0 -39Q-8 0 0 39', '#B97A48', 17) +
    knot('#7FD65A'),
  s4:
    limb('M0 -39Q20 -20 0 -12T0 12T0 39M0 -12Q-30 -34 -46 -22', '#FFFFFF', 8) +
    put(phone, { x: -54, y: 8, turn: 14, scale: 0.8 }) +
    knot('#FFFFFF'),
  s1: put(treeShadow, { scale: 0.42, turn: -62, x: -34, y: -4 }) + stroke('M0 -39Q8 0 0 39', 15, dusk) + knot(dusk),
  s5: hemp('M0 -39V39') + stroke('M0 -24L-34 -18', 4) + put(bell, { x: -34, y: -18, turn: 24 }) + knot('#E0B468'),
};
export const firstKnot = put(knot('#FFF3DC'), { y: -39 });
