/** What rides along with the family. */
import { both, box, colours, dot, fill, put, shape, solid, stroke } from 'art';

const { red, orange, yellow, mint } = colours;

export const wings = both(
  solid('M4 -66C30 -150 100 -130 72 -70C96 -30 40 -10 4 -56Z', '#C58CF5', dot(56, -96, 12, yellow) + dot(52, -48, 8, '#FFFFFF'), 4),
);
export const swallow = (
  <>
    {shape('M-20 0L-66 -14L-44 4L-64 20L-16 12Z', '#3F4A8C', 4)}
    {solid('M-30 4Q0 -14 30 -8Q50 -8 48 6Q20 34 -30 4Z', '#3F4A8C', fill('M-10 30Q10 2 50 8V30Z', '#FFFFFF'), 0)}
    {shape('M47 -3L62 2L47 7Z', orange, 3) +
      dot(35, 0, 5.5, '#FFFFFF') +
      dot(36, 0, 2.5) +
      shape('M8 6Q-4 36 -34 40Q-14 22 -12 4Z', '#5F6FC0', 4)}
  </>
);
export const bags = (
  <>
    {solid(box(-58, -34, 116, 34, 8), '#C98450', stroke('M-32 -34V0M32 -34V0', 6, yellow), 4)}
    {put(solid(box(-44, -30, 88, 30, 14), mint, stroke('M-20 -30V0M0 -30V0M20 -30V0', 5, '#FFFFFF'), 4), { x: 6, y: -34, turn: 3 })}
  </>
);

export const cone = (
  <>
    {solid('M-9 -44H9L30 32H-30Z', '#FF7A2E', fill('M-30 -18H30V-2H-30ZM-30 12H30V22H-30Z', '#FFFFFF'), 5)}
    {solid(box(-42, 30, 84, 13, 5), '#FF7A2E', '', 3)}
  </>
);
/** Tied at 0, 0, it flies to the left. */
export const cape =
  solid(
    'M0 -6Q-50 -50 -90 -34T-170 -50L-152 -20L-176 4Q-120 26 -84 12T0 8Z',
    red,
    stroke('M-20 -4Q-60 -22 -90 -12T-140 -16', 4, '#B82F48'),
    5,
  ) + dot(0, 0, 7, yellow);
export const hangingCape =
  solid('M-12 -44H12Q34 0 44 46L20 38L0 50L-20 38L-44 46Q-34 0 -12 -44Z', red, stroke('M-4 -30L-16 34M6 -30L18 34', 4, '#B82F48'), 5) +
  both(shape('M0 -42L22 -54L18 -34Z', yellow, 4));
