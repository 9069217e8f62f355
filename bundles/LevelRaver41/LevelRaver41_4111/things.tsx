/** What the street has to offer, each around its middle; and the same, laid as a step. */
import { animal, bold, both, box, colours, dot, limb, piece, puff, put, shape, solid, stroke } from 'art';
import { knob, metal } from 'art/things/materials';
import { stairs } from './street';

export const bicycle = piece('bicycle', { colour: colours.yellow, scale: 0.54, y: 66 });
export const houseNum = (
  <>
    {solid(box(-52, -38, 104, 76, 14), '#3F6FE0') + stroke(box(-43, -29, 86, 58, 8), 3, '#FFFFFF')}
    {stroke('M-26 -10L-16 -17V17M6 -14C28 -26 30 0 13 0C34 0 28 28 5 14', 7, '#FFFFFF')}
  </>
);
const leafMarks = [
  [-84, -110],
  [-20, -170],
  [56, -130],
  [-30, -70],
  [70, -60],
]
  .map(([x, y]) => `M${x} ${y}q14 16 30 0`)
  .join('');
const crown = solid(puff(0, -100, 132, 112, 11), '#4FB86A', stroke(leafMarks, 5, '#2F8447'), 18);
const trunk = (long: number) =>
  solid(`M-36 ${long}Q-16 ${long - 30} -18 40L-56 -10H-24L0 16L24 -10H56L18 40Q16 ${long - 30} 36 ${long}Z`, '#A8744E');
export const tree = trunk(490) + crown;
export const pipe = (
  <>
    {limb('M14 -92V72Q14 100 -20 104', metal, 30) + stroke('M8 -80V64', 5, '#FFFFFF')}
    {solid('M-18 -122H46L32 -88H-4Z', metal) + shape(box(-8, -42, 44, 14, 4), '#8B87A8', 4) + shape(box(-8, 38, 44, 14, 4), '#8B87A8', 4)}
  </>
);
export const bin = piece('dustbin', { colour: '#5CC4A0', scale: 0.86, y: 84 });
/** It is taken. */
export const peephole =
  shape(box(-38, -26, 76, 32, 14), '#2E2A55', 4) + both(dot(15, -10, 11, '#FFFFFF')) + dot(-19, -10, 5) + dot(11, -10, 5);
export const air = (
  <>
    {solid(box(-66, -40, 132, 80, 12), '#FFFFFF') + shape(box(-52, 8, 104, 20, 5), '#5E5A8C', 4) + stroke('M-48 18H48', 3, '#C8F4FF')}
    {stroke('M-36 -28V-4M-47 -22L-25 -10M-25 -22L-47 -10', 4, colours.blue) + dot(44, -18, 6, colours.green)}
  </>
);
export const door = (
  <>
    {solid(box(-52, -110, 104, 220, 4), '#E8695A')}
    {stroke(box(-34, -90, 68, 76, 6), 4, '#A8404A') + stroke(box(-34, 22, 68, 68, 6), 4, '#A8404A') + knob(34, 4)}
  </>
);
export const rack = (
  <>
    {stroke('M-56 -44v10l-30 14h60l-30 -14', 4)}
    {solid('M-72 -30L-96 -12L-86 4L-78 -2V44H-34V-2L-26 4L-16 -12L-40 -30Q-56 -20 -72 -30Z', colours.mint, '', 4)}
    {solid(
      'M-4 -42H48L54 10H28L22 -10L16 10H-10Z',
      '#FFFFFF',
      dot(8, -22, 5, colours.red) + dot(36, -26, 5, colours.red) + dot(40, -2, 5, colours.red),
      4,
    )}
    {solid('M68 -42H88V6Q88 24 60 26Q48 14 68 4Z', colours.yellow, '', 4)}
    {limb('M-104 -44H104', metal, 12)}
  </>
);
export const dumbbell =
  limb('M-66 0H66', metal, 15) +
  both(solid(box(44, -27, 18, 54, 7), '#6A6394', '', 4) + solid(box(24, -38, 24, 76, 8), colours.red, '', 5));
export const dog = animal('shiba', { face: 'happy', scale: 0.72, y: 66, flip: true });
/** It has not noticed that the tree is gone. */
export const owl = animal('owl', { face: 'sleepy', scale: 0.55 });
export const wag = (y: number) => stroke(`M0 ${y}q12 6 14 20M10 ${y - 10}q16 8 18 26`, 4, '#FFFFFF');

const dry = '#C9A27A';
export const branchEnd = limb('M-70 6L-34 -4L0 4M-34 -4L-22 -32', dry, 15);
export const branchTip = limb('M0 4L36 -4L72 4M36 -4L50 28', dry, 13) + shape('M72 4Q76 -24 98 -22Q98 2 72 4Z', colours.orange, 4);
export const branch = branchEnd + branchTip + stroke('M-2 -6l5 7l-6 4l5 8', 4);

const edge = `M${-stairs.run / 2} ${stairs.rise + 4}V4H${stairs.run / 2}`;
/** Each is lashed to the one below, and so the rope draws the stairs. */
const step = (art: string) =>
  put(art, { x: 10, y: 4 }) +
  limb(edge, '#F2CB6A', 14) +
  <path d={edge} fill="none" stroke="#B9843E" stroke-width="8" stroke-dasharray="3 9" />;

/** She treads on their 0, 0. They lie flat, so that each shows below the next. */
export const pieces = {
  '#s': step(bold(bicycle, { x: 30, y: 44, scale: 0.8, turn: 4 })),
  '#zp-1': step(put(houseNum, { x: 26, y: 34, turn: 5 })),
  '#s-1': step(bold(trunk(220) + crown, { x: 62, y: 42, scale: 0.42, turn: 106 })),
  '#sg-1': step(bold(pipe, { x: 34, y: 28, scale: 0.8, turn: -90 })),
  '#ljt': step(bold(bin, { x: 36, y: 36, scale: 0.66, turn: 90 })),
  '#kt': step(put(air, { x: 32, y: 34, scale: 0.92, turn: -2 })),
  '#m': step(bold(door, { x: 40, y: 32, scale: 0.7, turn: 91 })),
  '#go': step(animal('shiba', { face: 'scared', pose: 'lie', scale: 0.8, x: 62, y: 100 })),
  '#lyg-1': step(bold(rack, { x: 56, y: 34, scale: 0.74 })),
  '#gangling-2': step(put(dumbbell, { x: 24, y: 28, scale: 0.94 })),
  '#sz': put(branch, { x: 20, y: 6, scale: 0.7 }),
};
