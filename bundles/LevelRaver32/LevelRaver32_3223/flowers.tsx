/** Eleven things that pass for flowers, each around its 0, 0, and the bouquet that they make. */
import { around, bold, both, box, colours, dot, fill, inked, limb, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { times } from 'art/places/brush';
import { queenInBloom } from './people';

const green = '#57B25A';
const leaf = (x: number, y: number, turn: number) => put(shape('M0 0Q-16 -20 0 -42Q16 -20 0 0Z', '#7CCB5E', 4), { x, y, turn });
const petals = (count: number, radius: number, wide: number, colour: string) =>
  around(count, <ellipse cy={-radius * 0.64} rx={wide} ry={radius * 0.36} {...inked(colour, 4.5)} />);

const spike = (x: number, y: number, turn: number) =>
  put(
    stroke('M0 40V-20', 4, '#3F7F46') +
      times(4, (i) => both(<ellipse cx="5" cy={4 - i * 10} rx={7 - i} ry="6" fill={i % 2 ? '#A98AF5' : '#7A55D8'} />)),
    { x, y, turn },
  );
export const photo = (
  <>
    {solid(box(-50, -54, 100, 108, 5), '#FFF8EA', '', 4)}
    <path d={box(-39, -43, 78, 86, 2)} {...inked(wash(['#FFE6C0', '#E3D0FF']), 4)} />
    {spike(-20, 2, -10) + spike(0, -4, 0) + spike(20, 2, 10)}
  </>
);
export const redFlower = (
  <>
    {leaf(0, 22, -118) + leaf(0, 22, 118)}
    {solid(puff(0, 0, 38, 36, 8), '#E8323F', stroke('M0 0q10 -2 6 -11q-14 -8 -20 8q0 20 20 17q20 -6 15 -26', 4, '#8E1B34'), 5)}
  </>
);
const rosette = petals(9, 46, 12, '#5CC48B') + put(petals(6, 28, 9, '#A3E6A0'), { turn: 20 }) + dot(0, 0, 7, colours.pink);
export const potPlant =
  put(rosette, { y: -18 }) + solid('M-32 14H32L25 52H-25Z', '#E98A5A') + solid(box(-38, 8, 76, 17, 6), '#F2A06E', '', 3);
const petal = (x: number, y: number, turn: number, colour: string) =>
  put(shape('M0 16C-24 0 -16 -22 0 -12C16 -22 24 0 0 16Z', colour, 4), { x, y, turn });
export const bathPetals = [-22, 20, -46, 0, 44, -20, 24]
  .map((x, i) => petal(x, [-20, -22, 2, -4, 0, 12, 13][i], i * 47 - 60, i % 2 ? '#FF6F9C' : '#FFA8C4'))
  .join('');
const gluedPetals = around(6, petal(0, -28, 0, '#FF6F9C')) + around(3, petal(0, -11, 0, '#FFA8C4'));
const plum = (x: number, y: number, scale: number) =>
  bold(around(5, <circle cy="-15" r="13" {...inked('#FFE3EE', 4)} />) + dot(0, 0, 12, '#FFE3EE') + dot(0, 0, 7, '#F2608C'), {
    x,
    y,
    scale,
  });
export const blossom =
  limb('M48 40Q10 20 -26 -22M14 20L24 -20', '#8A5A3C', 13) + plum(-24, -20, 1) + plum(26, -22, 0.8) + plum(-4, 24, 0.85);
export const teddy = thing('teddy', { size: 112 });
export const scrunchie = (
  <>
    <path d={`${puff(0, 0, 42, 37, 10)}M-15 0a15 12 0 1 0 30 0a15 12 0 1 0 -30 0Z`} fill-rule="evenodd" {...inked('#B07AF0', 5)} />
    {around(10, stroke('M0 -19L2 -29', 3.5, '#6A3FB0') + dot(10, -30, 3, '#FFFFFF'))}
  </>
);
export const cotton = solid(puff(0, 0, 42, 36, 7), '#FFFFFF', stroke('M-20 -4q6 -14 18 -8M4 14q14 2 18 -12', 4, '#C9C2E0'), 6);
export const egg = solid('M0 -36C20 -36 29 -8 29 6C29 24 16 32 0 32S-29 24 -29 6C-29 -8 -20 -36 0 -36Z', '#FBDDB4', '', 6);
export const friedEgg = (
  <>
    {solid(puff(0, 0, 46, 36, 7, 0.8), '#FFFDF4', '', 4)}
    <circle r="18" {...inked('#FFB92E', 5)} />
    {dot(-6, -6, 4, '#FFF3C8')}
  </>
);
export const sunflower =
  petals(11, 48, 10, colours.yellow) + <circle r="20" {...inked('#8A5A3C', 5)} /> + around(5, dot(0, -9, 2.5, '#E0B074'));
const phoneInBloom = put(
  solid(box(-34, -56, 68, 112, 11), '#3D3560', fill(box(-27, -47, 54, 92, 5), '#9BE0FF'), 3) + bold(sunflower, 0.8),
  { turn: 14 },
);

// ---------------------------------------------------------------- the bouquet; the paper opens at 0, 0

const sepals = [-64, 64, -32, 32, 0].map((turn) => put(leaf(0, 0, turn), { y: 196, scale: 1.6 })).join('');

/** From back to front. */
export const blooms = [
  { name: 'flower7', x: -112, y: -212, art: put(photo, { turn: -16, scale: 0.92 }) },
  { name: 'flower4', x: 112, y: -212, art: phoneInBloom },
  { name: 'flower1', x: 0, y: -222, art: petals(12, 88, 17, '#FF9FC4') + queenInBloom + sepals },
  { name: 'flower2', x: -156, y: -128, art: blossom },
  { name: 'flower5', x: -116, y: -34, art: leaf(0, 16, -130) + leaf(0, 16, 130) + cotton },
  { name: 'flower6', x: -70, y: -104, art: put(petals(10, 56, 13, colours.orange), { y: -20 }) + bold(teddy, { scale: 0.86, turn: -8 }) },
  { name: 'flower11', x: 70, y: -104, art: put(friedEgg, { scale: 1.08 }) },
  { name: 'flower9', x: 142, y: -122, art: rosette },
  { name: 'flower8', x: 116, y: -34, art: dot(0, 0, 20, colours.yellow) + scrunchie },
  { name: 'flower10', x: -40, y: -12, art: gluedPetals },
  { name: 'flower3', x: 42, y: -20, art: redFlower },
];

const kraft = '#F2D2A0';
/** A bare stem waits for each. */
export const stems = (
  <>
    {solid(
      'M0 160L-176 -60L-150 -84L-158 -150L-104 -156L-80 -208L-30 -190L0 -226L30 -190L80 -208L104 -156L158 -150L150 -84L176 -60Z',
      '#FFF0F0',
      stroke('M0 140L-150 -84M0 140L-104 -156M0 140L-30 -190M0 140L30 -190M0 140L104 -156M0 140L150 -84', 4, '#F2C4CC'),
    )}
    {blooms.map(({ x, y }) => limb(`M${x * 0.2} 70Q${x * 0.45} ${y * 0.6} ${x} ${y}`, green, 13))}
    {leaf(-8, -130, -40) + leaf(84, -74, 70) + leaf(-88, -166, 10) + leaf(70, -140, -14)}
  </>
);
export const paper = (
  <>
    {solid('M-16 150L-48 216L-14 206L4 222L20 204L50 214L16 150Z', kraft)}
    {solid('M168 -26Q110 30 -40 44L-18 160H18Z', '#FF9FB8', '', 6)}
    {solid(
      'M-168 -26Q-90 36 84 44L18 160H-18Z',
      kraft,
      [-84, -40, 4, 40, -30, 10].map((x, i) => thing('heart', { x, y: [38, 54, 62, 66, 96, 104][i], size: 20 })).join(''),
      6,
    )}
  </>
);

const silk = '#E8323F';
const stripes = stroke(
  times(7, (i) => `M-90 ${i * 26 - 70}l180 70`),
  6,
  colours.yellow,
);
export const bow =
  both(solid('M0 0C30 -44 78 -42 74 -4C72 32 30 26 0 0Z', silk, stripes, 4)) + solid(box(-14, -16, 28, 32, 9), silk, '', 4);
export const bowEnds = solid('M-4 0L-56 56L-50 84L-22 76L6 4Z', silk, stripes, 4) + solid('M0 0L30 70L46 62L12 -2Z', silk, stripes, 4);
