/** What the street has to offer, each around its middle; and the same, lashed into the way. */
import { animal, bold, both, box, colours, dot, limb, piece, puff, put, shape, solid, stroke } from 'art';
import { times } from 'art/places/brush';
import { knob, metal } from 'art/things/materials';

export const bicycle = piece('bicycle', { colour: colours.yellow, scale: 0.54, y: 66 });
export const houseNum = (
  <>
    {solid(box(-52, -38, 104, 76, 14), '#3F6FE0') + stroke(box(-43, -29, 86, 58, 8), 3, '#FFFFFF')}
    {stroke('M-26 -10L-16 -17V17M6 -14C28 -26 30 0 13 0C34 0 28 28 5 14', 7, '#FFFFFF')}
  </>
);
export const tree = (
  <>
    {solid('M-24 110Q-10 90 -11 0H11Q10 90 24 110Z', '#A8744E')}
    {solid(puff(0, -38, 62, 62, 9), '#4FB86A', stroke('M-34 -48q10 12 22 0M8 -66q10 12 22 0M0 -18q10 12 22 0', 4, '#2F8447'))}
  </>
);
export const pipe = (
  <>
    {limb('M14 -62V52Q14 80 -20 84', metal, 30) + stroke('M8 -50V44', 5, '#FFFFFF')}
    {solid('M-18 -92H46L32 -58H-4Z', metal) + shape(box(-8, -22, 44, 14, 4), '#8B87A8', 4) + shape(box(-8, 28, 44, 14, 4), '#8B87A8', 4)}
    {shape('M-44 92q-14 20 0 22q14 -2 0 -22Z', '#7FD0F0', 3)}
  </>
);
export const bin = piece('dustbin', { colour: '#5CC4A0', scale: 0.68, y: 66 });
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
export const dog = (face: 'happy' | 'scared') => animal('dalmatian', { face, scale: 0.66, y: 66, flip: true });
export const wag = (y: number) => stroke(`M0 ${y}q12 6 14 20M10 ${y - 10}q16 8 18 26`, 4, '#FFFFFF');

const dry = '#C9A27A';
export const branchEnd = limb('M-70 6L-34 -4L0 4M-34 -4L-22 -32', dry, 15);
export const branchTip = limb('M0 4L36 -4L72 4M36 -4L50 28', dry, 13) + shape('M72 4Q76 -24 98 -22Q98 2 72 4Z', colours.orange, 4);
export const branch = branchEnd + branchTip + stroke('M-2 -6l5 7l-6 4l5 8', 4);

const lashing = limb('M-26 6H26', '#F2CB6A', 13) + times(4, (i) => stroke(`M${-19 + i * 12} 10l4 -8`, 2.5));
/** Hangs from the rope that she walks on. */
const lashed = (art: string, y: number, scale: number, turn: number) => bold(art, { y, scale, turn }) + lashing;

export const pieces = {
  '#s': lashed(bicycle, 92, 0.8, 84),
  '#zp-1': lashed(houseNum, 40, 0.8, -14),
  '#s-1': lashed(tree, 92, 0.8, 176),
  '#sg-1': lashed(pipe, 84, 0.9, 4),
  '#ljt': lashed(bin, 54, 0.76, 6),
  '#kt': lashed(air, 60, 0.84, -86),
  '#m': lashed(door, 82, 0.68, -4),
  '#go': lashed(dog('scared'), 64, 0.86, -80),
  '#lyg-1': lashed(rack, 84, 0.76, -88),
  '#gangling-2': lashed(dumbbell, 66, 0.9, 84),
  '#sz': put(branch, { x: 20, y: 6, scale: 0.7 }),
};
