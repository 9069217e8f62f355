/** A woodpecker is only known from the side, clinging to something on its right. Its belly lies at 0, 0. */
import { colours, dot, fill, inked, shape, solid, stroke } from '../base';
import { puppet } from '../rig/puppet';

const black = '#3F3A5E';

const body = (
  <>
    {shape('M-20 20L-16 78L-4 68L6 78L10 28Z', black, 5)}
    {stroke('M14 20L36 16M36 6V26', 11) + stroke('M14 20L36 16M36 6V26', 4, colours.orange)}
    {solid('M-4 -36C30 -30 32 30 2 44C-34 40 -38 -26 -4 -36Z', colours.cream, fill('M-30 28H30V50H-30Z', colours.red), 5)}
    {solid('M-14 -30C12 -16 6 26 -22 50C-40 24 -40 -16 -14 -30Z', black, stroke('M-40 -4L0 0M-40 12L0 16M-40 28L0 32', 5, '#FFFFFF'), 4)}
  </>
);
const head = (
  <>
    {shape('M14 -76C2 -98 -24 -98 -46 -92L-34 -82L-52 -72L-36 -66L-46 -52L-20 -48Z', colours.red, 5)}
    {shape('M18 -64L70 -52L18 -42Z', colours.yellow, 5)}
    {solid('M-30 -52A28 27 0 1 1 26 -52A28 27 0 1 1 -30 -52Z', '#FFFFFF', fill('M-40 -90H30V-70Q-14 -68 -14 -20H-40Z', black), 4)}
    <circle cx="6" cy="-56" r="12" {...inked('#FFFFFF', 4)} />
    {dot(9, -56, 5.5)}
  </>
);

/** "idle" takes aim now and then, "animation" hammers. */
export const woodpeckerRig = (scale = 1) =>
  puppet({
    parts: { body: { art: body }, head: { art: head, joint: [-2, -28], on: 'body' } },
    animations: {
      idle: { duration: 2.4, parts: { head: { turn: [-10, -10, -14, -10, -10, -10, 6, -10, 6, -10] } } },
      animation: { duration: 0.14, parts: { head: { turn: [-26, 12, -26] }, body: { turn: [-5, 4, -5] } } },
    },
    scale,
  });
