/** What a neck can be made of. All lie around 0, 0, but for the parasol, which is held there. */
import { bold, box, dot, fill, limb, puff, shadow, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';

export const cloud = solid(puff(0, 0, 62, 32, 8), '#FFFFFF');
export const stone = solid(
  'M-58 30L-50 -12L-18 -36L30 -32L56 -4L60 30Q0 40 -58 30Z',
  '#A39BB8',
  stroke('M-18 -36L-8 -4L-34 14M-8 -4L36 2', 4, '#7D7499'),
);
/**
 * Upright in the grass at 140; in the neck it lies on its side, turned 78 and cut down to 124.
 */
export const flower = thing('sunflower', { size: 140 });
export const stump = (
  <>
    {solid(
      'M-44 -28V14Q-46 28 -62 36L-26 34L-6 44L18 34L62 36Q46 28 44 14V-28Z',
      '#A9683C',
      stroke('M-24 -14V24M2 -8V28M26 -14V18', 4, '#7A4527'),
    )}
    {solid(oval(0, -28, 44, 16), '#F7D79C', stroke(oval(0, -28, 24, 8) + oval(0, -28, 7, 2), 3, '#C28F52'), 2)}
  </>
);
/**
 * Lifted 26 above 0, 0, the point at the girl's hand, and the drag item's touch area goes up by 24
 * to follow it. The one in joints has no such shift, since it must lie in the middle of its joint.
 */
export const hotDog = thing('hotDog', { size: 104, y: -26, turn: -25 });
export const lamp = (
  <>
    {stroke('M-26 -34C-30 -80 30 -80 26 -34', 6)}
    {limb('M-26 -30Q-46 0 -32 36M26 -30Q46 0 32 36', '#E8453C', 6)}
    {solid('M-18 -26C-36 -4 -30 22 -18 30H18C30 22 36 -4 18 -26Z', '#FFF3B0', fill('M0 -12Q18 14 0 22Q-18 14 0 -12Z', '#FF9F3F'), 3)}
    {solid('M-30 -24Q-24 -48 0 -48T30 -24Z', '#E8453C', '', 4)}
    {solid(box(-38, 28, 76, 24, 9), '#E8453C', '', 5)}
  </>
);
/**
 * Kept apart from the stick because the neck takes the canopy alone.
 */
const canopy = solid(
  'M-96 22C-88 -28 -44 -46 0 -46S88 -28 96 22Q72 6 48 24Q24 6 0 24Q-24 6 -48 24Q-72 6 -96 22Z',
  '#FF6FA5',
  fill('M0 -46Q-44 -20 -48 26H0ZM0 -46Q44 -20 48 26H100V-46Z', '#FFF3F6'),
);
/**
 * The stick runs from 22 below the grip to 206 above it, so 0, 0 fits the lady's hand and the drag
 * item alike. Stick and canopy turn together by 14, which is why the touch area sits 36 right and
 * 96 up.
 */
export const parasol = bold(limb('M0 22V-206', '#8A5A44', 7) + bold(canopy, { y: -152 }), { turn: 14 });
/**
 * Drawn once in full size and scaled where it is used: 0.64 for dragging, 0.56 in the neck.
 */
export const hat = (
  <>
    {solid('M-92 10C-96 -92 96 -92 92 10Z', '#F1E0B0', fill('M-100 -18H100V6H-100Z', '#C4482F') + stroke('M0 -66V-20', 4, '#CDB67C'))}
    {solid('M-132 24Q-110 -2 0 -2T132 24Q126 40 0 24Q-126 40 -132 24Z', '#F1E0B0', '', 4)}
    {shape(oval(0, -70, 13, 8), '#F1E0B0')}
  </>
);
const chick = solid(oval(0, 0, 24, 26), '#FFE14E', dot(-9, -7, 4) + dot(9, -7, 4), 4) + shape('M-8 1H8L0 13Z', '#FF8A2B', 3);
const twigs = solid(
  'M-60 -8Q0 6 60 -8Q58 36 0 36T-60 -8Z',
  '#B9803F',
  stroke('M-58 6L-4 22M-30 4L40 26M8 8L60 2M-44 26L0 8M24 16L54 12', 4, '#7A4527'),
);
/**
 * The twigs come last and hide the chicks' lower parts: the left one reaches down to 8 and the
 * right one to 12, both below the rim.
 */
export const nest = bold(chick, { x: -25, y: -18, turn: -10 }) + bold(chick, { x: 26, y: -14, turn: 12 }) + twigs;
export const flask = thing('thermos', { size: 116 });
/**
 * The stalk ends 70 above the middle. With the apple at 312 that is 242, inside the crown, so it
 * seems to hang from the leaves.
 */
export const apple = stroke('M0 -34V-70', 6, '#6B4630') + thing('apple', { size: 84 });

/** As they lie in the neck. */
export const joints = {
  cloud,
  stone: bold(stone, 0.9),
  flower: thing('sunflower', { size: 124, turn: 78 }),
  spiling: bold(stump, 0.88),
  hotDog: thing('hotDog', { size: 112, turn: 42 }),
  lamp: bold(lamp, { turn: -80, scale: 0.88 }),
  umbrella: bold(canopy, { scale: 0.8, y: 6 }),
  hat: bold(hat, { scale: 0.56, y: 12 }),
  nest: bold(nest, { y: 4 }),
  thermalMug: thing('thermos', { size: 116, turn: -90 }),
};

/**
 * Rooted at 0, 0 with its tip at -72, so that leaves can fan out by turning. A turn of 56 shifts
 * the root just to 7.2 while the tip swings far to the right.
 */
const leaf = (colour: string) => solid('M0 0C-26 -20 -20 -54 0 -72C20 -54 26 -20 0 0Z', colour, stroke('M0 -4V-54', 3, '#8FE0A8'), 3);
/** One of the tenants is peeping. */
export const leaves = (
  <>
    {bold(twigs, { y: 20 })}
    {bold(chick, { x: 46, y: -30, turn: 24, scale: 0.85 })}
    {[-84, 84, -52, 56, -20, 16].map((turn, i) => bold(leaf(i % 3 ? '#1F8A5B' : '#2FA568'), { x: turn / 5 - 4, y: 34, turn, scale: 1.1 }))}
  </>
);

/**
 * Shared by the closed and the open bag, which stand at the same place and tilt in the scene, so
 * nothing jumps when uncover swaps them.
 */
const sack = (
  <>
    {shadow(70, 0, 58)}
    {limb('M-50 -30Q-76 10 -52 44M50 -30Q76 10 52 44', '#244C8F', 9)}
    {solid(box(-54, -48, 108, 106, 24), '#3C7BE0')}
    {solid(box(-34, 12, 68, 36, 10), '#FFD34E', stroke('M-26 24H26', 4), 4)}
  </>
);
/**
 * The flask is painted before the sack, so its top alone looks out and hints at what is inside.
 */
export const bag = (
  <>
    {limb('M-18 -58Q0 -88 18 -58', '#244C8F', 8)}
    {thing('thermos', { size: 90, x: 34, y: -44, turn: 20 })}
    {sack}
    {solid('M-56 -30Q-58 -64 0 -64T56 -30Q56 -2 0 -2T-56 -30Z', '#6FA8FF')}
    {limb('M0 -56V-4', '#244C8F', 10) + shape('M-17 4L0 -24L17 4Z', '#FFD34E', 4)}
  </>
);
/**
 * The raised flap goes behind the sack and the dark opening in front. No flask is drawn, because
 * uncover shows it as a drag item 80 above the bag.
 */
export const openBag =
  solid('M-52 -44Q-58 -104 0 -104T52 -44Z', '#244C8F') + sack + shape(oval(0, -42, 46, 13), '#1B2350', 5) + dot(0, -90, 5, '#FFFFFF');
