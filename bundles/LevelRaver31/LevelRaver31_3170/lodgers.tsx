/** Who moves in as soon as the dormitory is clean. All of them have lived there before. */
import { animal, bold, both, box, dot, effect, fill, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { bugSpray } from 'art/things/chores';
import { plunger, poo } from './dormitory';

/**
 * Stands on y 0 with its top at -64. In mice the blue one, scaled by 1.04 and 4 lower, ends at
 * about -63, which is why the mouse on top of it is put at -60.
 */
const suitcase = (colour: string) =>
  stroke('M-16 -62V-84H16V-62', 8) +
  solid(box(-46, -64, 92, 64, 12), colour, fill('M-28 -70H-16V10H-28ZM16 -70H28V10H16Z', '#FFE3A8'), 5) +
  shape(box(-7, -44, 14, 14, 3), '#FFCB3D', 3);

/** This time they bring the rent. */
export const mice =
  shadow(160) +
  put(suitcase('#4C9BE8'), { x: -106, y: 4, scale: 1.04 }) +
  animal('mouse', { pose: 'upright', face: 'smug', scale: 0.56, x: -106, y: -60 }) +
  put(suitcase('#F2545B'), { x: 112, y: 4 }) +
  animal('mouse', { pose: 'upright', face: 'happy', scale: 1, x: -28 }) +
  thing('sunHat', { size: 92, x: -28, y: -158 }) +
  animal('mouse', { pose: 'upright', face: 'laugh', x: 74, y: 10, scale: 1.2 }) +
  thing('money', { size: 76, x: 122, y: -84, turn: -14 });

/**
 * Three caps for five heads: i % 3 starts again, so sleepers 3 and 4 wear the same blue and yellow
 * as sleepers 0 and 1.
 */
const nightcaps = ['#4C9BE8', '#FFCB3D', '#58B87A'];
/**
 * i runs from 0 to 4 and i - 2 centres the row: x goes from -108 to 108 and the tilt from -8 to 8.
 * Odd ones lie 6 higher and have their mouths open. fullBed paints them between sheet and blanket,
 * so the blanket covers what is below.
 */
const sleeper = (i: number) =>
  put(
    both(stroke('M14 -20Q30 -40 34 -16', 5)) +
      solid(oval(0, 0, 27, 28), '#B5653A', fill(oval(0, 22, 22, 16), '#DB9560'), 5) +
      both(stroke('M6 0q6 7 13 0', 4)) +
      (i % 2 ? shape(oval(0, 15, 6, 7), '#5A2330', 3) : stroke('M-7 13q7 6 14 0', 4)) +
      solid('M-25 -10Q-20 -34 4 -40Q26 -46 34 -24Q24 -26 23 -12Q0 -22 -25 -10Z', nightcaps[i % 3], '', 5) +
      dot(34, -20, 8, '#FFFFFF'),
    { x: (i - 2) * 54, y: i % 2 ? -64 : -58, turn: (i - 2) * 4 },
  );
/** Five cockroaches in one bed; it lies on the mattress. */
export const fullBed =
  solid(box(-142, -70, 284, 60, 24), '#FFFFFF', '', 5) +
  times(5, sleeper) +
  solid(
    'M-148 -28Q-120 -42 -92 -30T-36 -30T20 -30T76 -30T148 -30V16Q140 26 120 20H-120Q-140 26 -148 16Z',
    '#FF8FB1',
    stroke('M-160 -4H160M-96 -50V40M-32 -50V40M32 -50V40M96 -50V40', 7, '#FFFFFF88'),
  );
export const snoring = effect('sleep', { scale: 0.6 });

/** Online again. */
export const spider =
  stroke('M0 -190V-30', 4, '#FFFFFF') +
  animal('spider', { face: 'happy', scale: 0.74, y: 24 }) +
  thing('laptop', { size: 64, x: 2, y: 40 });

/** Back from the sea, with the plunger for a hat. */
export const bather = poo + put(plunger, { y: -66, scale: 0.7 });

/**
 * The pot is painted last, so its rim at -46 covers the feet of the mushrooms.
 */
export const stew =
  thing('mushroom', { size: 60, x: -20, y: -60, turn: -14 }) +
  thing('mushroom', { size: 52, x: 24, y: -56, turn: 16 }) +
  solid('M-56 -46H56L46 2H-46Z', '#F2803D', stroke('M-70 -24H70', 7, '#FFB56B'), 5);

/** The empty can has its uses. */
export const vase = thing('sunflower', { size: 84, y: -84 }) + bold(bugSpray, 0.72);

/**
 * i - 2 centres the five stars, from x -66 to 66, on a plate that reaches from -90 to 90.
 */
export const fiveStars =
  stroke('M-66 -24L0 -74L66 -24', 5) +
  solid(box(-90, -28, 180, 56, 16), '#7A4FC9') +
  times(5, (i) => thing('star', { size: 38, x: (i - 2) * 33 }));
