/** What lies about the stairs. Boxes and rubbish stand on 0, 0, the rest lies around it. */
import { animal, bold, both, box, dot, fill, limb, puff, put, shadow, shape, solid, star, stroke, thing } from 'art';

/**
 * Centred on 0, 0, so the worn one needs only a scale and a height. The holes are given for one
 * side and doubled.
 */
export const belt = (
  <>
    {solid(box(-92, -22, 184, 44, 12), '#3F3856', both(dot(62, 0, 9, '#FFD34E') + dot(80, 0, 4, '#FFD34E')), 4)}
    {solid(star(14, 52, 0.84), '#FFC93C', '', 5)}
    {thing('dumpling', { size: 62, turn: 36 })}
  </>
);

export const makeUpBag = (
  <>
    {limb('M26 -10L36 -44', '#8C6BE0', 9) + shape('M28 -42C18 -70 58 -76 48 -40Z', '#FFC9C0', 4)}
    {shape('M-34 -30V-56L-16 -66V-30Z', '#E8284F', 4) + shape(box(-38, -36, 26, 30, 3), '#FFD34E', 4)}
    {solid('M-46 -12H46L52 34Q52 44 40 44H-40Q-52 44 -52 34Z', '#FF8FC0', stroke('M-50 -2H50', 5, '#FFF3DC'))}
    {fill('M-20 20Q-8 6 0 14Q8 6 20 20Q0 40 -20 20Z', '#C4203F')}
  </>
);

export const bun = solid(
  'M-40 18C-52 -10 -22 -26 -8 -36Q0 -46 8 -36C22 -26 52 -10 40 18Q0 38 -40 18Z',
  '#FFFBF0',
  stroke('M-4 -32Q-18 -18 -24 -4M0 -30V-4M4 -32Q18 -18 24 -4', 4, '#C9A888'),
);
/**
 * Its rim is at y 0 and its bottom at 34, unlike the boxes, which stand on 0.
 */
export const steamer = solid(box(-50, 0, 100, 34, 8), '#E8B864', stroke('M-50 12H50M-50 23H50', 3, '#B0732E'), 4);

export const hat = (
  <>
    {solid('M-66 14C-60 -60 -10 -92 40 -76C76 -64 92 -30 90 0L58 -30L66 14Z', '#E8283F')}
    {solid(puff(92, 8, 16, 16, 7), '#FFFFFF', '', 3) + solid(box(-78, 2, 156, 36, 18), '#FFFFFF', '', 5)}
  </>
);

/** Its sole at y 0, the toe to the left. */
export const heel =
  shape('M14 -34H26L24 0H17Z', '#B01E38', 4) +
  solid(
    'M-52 0C-56 -18 -34 -22 -22 -24Q0 -24 18 -54C32 -50 32 -32 24 -26Q4 -24 -14 0Z',
    '#F2344F',
    stroke('M-42 -10l12 -5', 4, '#FFFFFF'),
    3,
  );
/**
 * The farther shoe is painted first, so that the nearer one overlaps it.
 */
export const heels = shadow(64) + put(heel, { x: 26, y: -8, scale: 1.15 }) + put(heel, { x: -12, y: 6, scale: 1.15 });

/**
 * Takes any number of spots. The join matters, because an array added to a string would bring
 * commas into the drawing.
 */
const blossoms = (...spots: [x: number, y: number][]) =>
  spots.map(([x, y]) => fill(puff(x, y, 9, 9, 5), '#FFE27A') + dot(x, y, 4, '#E8384F')).join('');
/**
 * Shared with the hem that peeps out of the purple box, so that the hint matches the dress inside.
 */
const silk = '#19A89A';
/** From the shoulders, at 0, 0, to the calves. */
export const qipao = (
  <>
    {solid(
      'M-22 -18H22L54 -12L76 22L52 40Q40 90 46 122C66 170 62 220 56 262H-56C-62 220 -66 170 -46 122Q-40 90 -52 40L-76 22L-54 -12Z',
      silk,
      stroke('M0 -10Q4 22 48 36M-60 252H60', 6, '#FFD34E') + blossoms([-24, 52], [18, 96], [-22, 148], [28, 180], [-30, 216], [14, 228]),
    )}
    {shape(box(-24, -32, 48, 22, 8), silk, 5) + dot(14, 14, 5, '#E8384F') + dot(32, 28, 5, '#E8384F')}
  </>
);

/**
 * The ribbon runs from -94 to 2, a little past the box at either end, so no strip of the box's
 * colour is left there.
 */
const carton = (colour: string, ribbon: string) => solid(box(-62, -92, 124, 92, 6), colour, fill(box(-12, -94, 24, 96, 0), ribbon));
/**
 * Its lower edge is at y 0 and it is 140 wide against the box's 124, so it juts out by 8 on each
 * side.
 */
const lid = (colour: string, ribbon: string) =>
  both(shape('M0 -26C16 -66 62 -52 40 -28Z', ribbon, 5)) +
  solid(box(-70, -28, 140, 28, 6), colour, fill(box(-12, -30, 24, 32, 0), ribbon), 4);
/**
 * The shut box lowers its lid to -84, which overlaps the top at -92 by 8. In the open one the dark
 * inside is painted before the front, so it seems to lie behind it. The lid is handed out as well,
 * to lie on its own.
 */
const gift = (colour: string, ribbon: string) => ({
  shut: shadow(76) + carton(colour, ribbon) + put(lid(colour, ribbon), { y: -84 }),
  open: shadow(76) + shape('M-62 -92L-46 -118H46L62 -92Z', '#3A2040') + carton(colour, ribbon),
  lid: lid(colour, ribbon),
});
export const purple = gift('#9B6BF0', '#FFD34E');
export const green = gift('#4FC06A', '#FFFFFF');
/**
 * Drawn in the box's own coordinates, just under the lid, so as a child of the shut box it needs
 * no place.
 */
export const hem = solid('M14 -86H58Q76 -60 68 -26Q40 -40 24 -56Z', silk, blossoms([48, -62]), 3);

/**
 * The same lines twice, 11 wide and then 4 wide in white, leave a rim of 3.5 on each side. Both
 * paths must stay alike.
 */
const fishBone =
  stroke('M-30 0H26M-16 -13V13M-3 -15V15M10 -13V13', 11) +
  stroke('M-30 0H26M-16 -13V13M-3 -15V15M10 -13V13', 4, '#FFFFFF') +
  shape('M22 -17Q52 0 22 17ZM-28 0L-44 -14V14Z', '#EEF2FA', 4);
export const rubbish = (
  <>
    {shadow(70)}
    {solid(
      'M-40 -6C-66 -30 -40 -64 -14 -70L-26 -90H12L2 -70C36 -62 52 -26 30 -6Z',
      '#7A80A0',
      stroke('M-12 -62Q-30 -44 -28 -24M2 -62Q16 -46 14 -30', 4, '#4A4F70'),
    )}
    {thing('banana', { size: 58, x: 44, y: -22 }) +
      put(fishBone, { x: -22, y: -6, turn: 8 }) +
      animal('fly', { scale: 0.22, x: 44, y: -70 })}
  </>
);

export const egg = solid(
  'M0 -42C26 -42 36 0 34 12C32 46 -32 46 -34 12C-36 0 -26 -42 0 -42Z',
  '#FFF6E0',
  dot(-10, 6, 4, '#D9B888') + dot(12, -12, 3, '#D9B888') + dot(10, 20, 4, '#D9B888'),
);
export const nest =
  solid('M-52 -12Q0 4 52 -12C56 34 -56 34 -52 -12Z', '#C98F4A', stroke('M-54 0L10 20M-20 -4L52 8M-44 16L30 -2', 4, '#7A4A26'), 4) +
  stroke('M-48 -6l-20 -10M48 -4l20 -12M44 10l20 6', 5, '#7A4A26');
/**
 * The egg comes first, so that the rim hides its lower end: it reaches down to about 6.5, while
 * the middle of the rim is at -4.
 */
export const eggInNest = bold(egg, { scale: 0.6, y: -16 }) + nest;
export const plate = shape('M-62 -10H62Q50 14 28 14H-28Q-50 14 -62 -10Z', '#FFFFFF') + stroke('M-44 1H44', 4, '#4C9BE8');
/**
 * The shell is painted over the chick, which therefore seems to sit in it, and the hat comes last.
 */
export const hatched =
  animal('chick', { face: 'laugh', scale: 0.92, y: -10 }) +
  shape('M-40 -34l13 10l13 -12l14 12l14 -12l13 12l13 -10C42 4 -42 4 -40 -34Z', '#FFF6E0', 5) +
  bold(hat, { scale: 0.36, y: -106, x: -4 });
