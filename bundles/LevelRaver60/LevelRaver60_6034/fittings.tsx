/** What belongs in a bathhouse, and what the bathers pass themselves off as. Drawn around 0, 0. */
import { around, both, box, colours, dot, fill, limb, puff, put, shadow, shape, solid, stroke } from 'art';
import { discs, times } from 'art/places/brush';

export const cedar = '#D9975A';
export const copper = '#E08A5A';
export const salmon = '#F4A08C';
const jade = '#8FC7B4';
export const water = '#4CC9D0';
export const sea = '#2A8F9C';

export const foam = (x: number, y: number, rx: number, ry: number, bumps = 10) =>
  shape(puff(x, y, rx, ry, bumps), '#FFFFFF', 3.5) +
  stroke(`M${x + rx * 0.3} ${y + ry * 0.4}q9 4 14-6M${x - rx * 0.6} ${y + ry * 0.2}q3 9 12 7`, 3, '#B5DDEA');
export const bubble = (x: number, y: number, r: number) =>
  fill(discs([[x, y, r]]), '#FFFFFF', 0.4) +
  stroke(discs([[x, y, r]]), 2, '#FFFFFF') +
  dot(x - r * 0.35, y - r * 0.35, r * 0.22, '#FFFFFF');
export const ripple = (x: number, y: number, r: number) => stroke(`M${x - r} ${y}q${r} ${r * 0.4} ${2 * r} 0`, 4, '#E2FBF8');
export const steam = (x: number, y: number, r: number) =>
  fill(puff(x, y, r, r * 0.62, 9), '#FFFFFF', 0.92) +
  stroke(`M${x - r * 0.7} ${y + r * 0.2}q8 14 22 8M${x + r * 0.75} ${y}q4 16-14 20`, 3, '#C9DFE6');

export const duck =
  solid('M-34-22Q-20-12-4-16H22Q36-8 28 6Q22 14-6 14Q-34 12-34-22Z', colours.yellow, stroke('M-16-4q10 10 22-1', 3, '#E09A2E'), 4) +
  shape('M26-32q20-2 17 5q-5 8-18 3Z', colours.orange, 3.5) +
  shape(discs([[13, -30, 17]]), colours.yellow, 5) +
  dot(18, -34, 3.4);

/** It stands on one leg, 110 below the middle of its head. */
export const crane =
  stroke('M-26 96V156h12M-22 96l22 22l-30 8', 4, '#4A4458') +
  shape('M-52 62Q-84 70-88 100L-44 92Z', '#4A4458', 3) +
  stroke('M-4 66Q16 40 0 8', 11, '#4A4458') +
  shape('M-66 82Q-50 44-12 54Q12 66 0 86Q-24 108-66 82Z', '#FFFFFF', 3) +
  shape('M10-4L46 6L10 9Z', colours.orange, 2.5) +
  shape(discs([[0, 0, 14]]), '#FFFFFF', 3) +
  fill('M-12-6Q0-22 12-7Z', colours.red) +
  dot(4, 1, 2.6);

export const valve = limb('M0 0V-22', '#8E94B4', 9) + limb('M-22-26H22', colours.red, 11);

export const mane = shape(puff(0, 0, 50, 50, 13), jade, 4) + around(13, stroke('M-4-46q8-6 9 4', 2.5, '#4F8F80'));
export const jet =
  stroke('M0 26Q4 50 2 92', 13, '#BDF3F2') + stroke('M-1 34Q2 54 0 80', 3, '#FFFFFF') + fill(puff(2, 94, 24, 7, 8), '#FFFFFF');
export const lion =
  mane +
  both(shape(discs([[25, -28, 10]]), '#B5DECB', 3.5)) +
  shape(discs([[0, 0, 34]]), '#B5DECB', 4) +
  dot(0, 24, 9) +
  both(shape(discs([[10, 11, 11]]), '#D5EFE0', 3) + dot(14, -9, 4) + stroke('M6-15l17-5', 4)) +
  fill('M-9-1H9L0 9Z', '#3F6F66') +
  jet;

/** On its hook, with the hood around 0, 0. */
export const robe = (colour: string) =>
  stroke('M0-44v-16', 5) +
  dot(0, -62, 7, '#B9823E') +
  both(limb('M24 44Q38 70 34 116', colour, 21)) +
  solid('M-26 30H26L34 168H-34Z', colour, stroke('M-18 34L8 92V168M18 34L0 70', 3) + stroke('M-30 96H30M4 96l-10 30', 7, '#FFFFFF'), 5) +
  solid('M0-48Q44-34 38 12Q32 42 0 44Q-32 42-38 12Q-44-34 0-48Z', colour, '', 5) +
  fill('M0-26Q26-18 24 10Q18 30 0 30Q-18 30-24 10Q-26-18 0-26Z', '#5A2A55', 0.4);

export const roll = (x: number, y: number, colour: string, r = 33) =>
  put(
    shape(discs([[0, 0, 33]]), colour, 4.5) +
      stroke('M0 0a5 5 0 0 1 9 3a11 11 0 0 1-21-3a18 18 0 0 1 33-7a23 23 0 0 1-30 28', 3, '#B9788A'),
    {
      x,
      y,
      scale: r / 33,
    },
  );

export const strands = (colour: string) =>
  times(7, (i) => limb(`M${(i - 3) * 3} -44Q${(i - 3) * 15} -50 ${(i - 3) * 13} ${i % 6 ? -20 : 22}`, colour, 10));
export const mop = (colour: string) =>
  limb('M0 0V190', cedar, 12) +
  times(7, (i) => limb(`M${(i - 3) * 3} -40Q${(i - 3) * 14} -46 ${(i - 3) * 11} ${22 + (i % 2) * 8}`, colour, 11));

export const cactusGreen = '#86C46B';
export const prickles = (x: number, y: number) => stroke(`M${x} ${y}l-5-7M${x} ${y}l5-7`, 2.2, '#2F6B45');
export const pot = (y: number) =>
  shadow(44, 0, y + 56) + solid(`M-38 ${y}H38L30 ${y + 56}H-30Z`, '#D9705A', '', 5) + shape(box(-45, y - 8, 90, 20, 6), '#E88A6E', 5);
export const bloom = (x: number, y: number) => shape(puff(x, y, 11, 8, 6), colours.pink, 3) + dot(x, y, 3.5, colours.yellow);

/** Enamel, and upside down to drain. */
export const basin = (colour: string) =>
  solid(
    'M-56 0Q-52-44-28-48H28Q52-44 56 0Z',
    '#FFF6E6',
    put(around(5, dot(0, -8, 6, colour)) + dot(0, 0, 4, colours.yellow), { y: -24 }) +
      both(fill('M16-22q12-12 22-2q-10 9-22 2Z', colours.green)),
    5,
  ) + limb('M-60 0H60', colour, 11);

export const slippers = (x: number, y: number, colour: string, turn = 0) =>
  put(both(shape(box(3, -24, 22, 50, 11), colour, 4) + shape('M2-4Q14-18 26-4V6Q14-4 2 6Z', '#FFFFFF', 3)), { x, y, turn });
export const foot = (x: number, y: number, skin: string, turn = 0) =>
  put(shape('M-8 0Q-16-30-6-36Q10-42 13-28Q12-12 7 0Q0 7-8 0Z', skin, 3.5) + stroke('M-5-35v6M1-37v7M7-35v6', 2), { x, y, turn });
export const fist = (x: number, y: number, skin: string) => shape(discs([[x, y, 10]]), skin, 3.5);
