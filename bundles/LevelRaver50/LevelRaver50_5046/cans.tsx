/** Ten flavours, and what they do when they have been rocked for long enough. */
import { both, box, dot, fill, glow, puff, puppet, put, shape, solid, star, stroke } from 'art';
import { times } from 'art/places/brush';

/**
 * The tin below runs from -42 to 42, so cans whose middles are 84 apart stand on each other
 * without a gap. The two have to change together.
 */
export const canHeight = 84;
/**
 * Picked by index elsewhere: 8 is the can under the floor and 9 the courier's, which the phone and
 * its shop show too.
 */
export const flavours = ['#FF8A2F', '#F2454F', '#8C5CE0', '#FF6FB0', '#38B860', '#FFC82E', '#2F8CE8', '#20C0B8', '#B8602E', '#9CD02E'];

const tin = 'M-22 -42H22L29 -31V33L23 42H-23L-29 33V-31Z';
/** Around its middle. */
export const can = (colour: string) =>
  shape(box(-4, -48, 20, 8, 4), '#E4E8F4', 3) +
  solid(
    tin,
    colour,
    fill('M-30 -44H30V-30H-30ZM-30 33H30V44H-30Z', '#DCE0F0') +
      put(fill(star(9, 21, 0.68), '#FFFFFF') + dot(0, 0, 9, colour), { x: 2, y: 5 }) +
      dot(14, -21, 4, '#FFFFFF') +
      stroke('M-21 -22V24', 4, glow(colour, 0.6)),
    5,
  );
/**
 * At 0.92 the outline is some 77 high instead of 84, so a can standing in the same place covers
 * it.
 */
export const missingCan = (
  <path
    d={tin}
    fill="#FFFFFF"
    fill-opacity={0.5}
    stroke="#7A4CC8"
    stroke-width={4}
    stroke-dasharray="9 8"
    stroke-linejoin="round"
    transform="scale(0.92)"
  />
);
/**
 * The rim is at y 0 and the bowl hangs below, so a can whose middle is half a canHeight up stands
 * on the rim.
 */
export const saucer = shape('M-46 0H46Q36 15 18 15H-18Q-36 15 -46 0Z', '#FFFFFF', 5);

const foam = (x: number, y: number, wide: number, tall: number) => shape(puff(x, y, wide, tall, 9), '#FFFFFF', 4);
/**
 * The arc ends .1 beside its start, because an SVG arc whose ends coincide is not drawn at all.
 */
const bubble = (x: number, y: number, r: number) => shape(`M${x} ${y - r}a${r} ${r} 0 1 0 .1 0Z`, '#FFFFFF', 2.5);
const fizz = '#FF9A3C';
/** Five tongues, the outer ones falling over. */
const spurt =
  'M-9 0Q-22 -62 -66 -66Q-92 -64 -100 -80Q-100 -104 -70 -100Q-44 -94 -28 -70Q-38 -110 -66 -134Q-78 -156 -56 -162Q-30 -156 -13 -104Q-12 -140 -18 -178Q-16 -204 0 -204' +
  'Q16 -204 18 -178Q12 -140 13 -104Q30 -156 56 -162Q78 -156 66 -134Q38 -110 28 -70Q44 -94 70 -100Q100 -104 100 -80Q92 -64 66 -66Q22 -62 9 0Z';
const fizzing =
  both(stroke('M2 -20Q16 -80 46 -134M12 -44Q36 -80 70 -84', 4, '#FFF0C0') + dot(56, -148, 5, '#FFFFFF') + dot(86, -84, 5, '#FFFFFF')) +
  stroke('M0 -60V-184', 5, '#FFF0C0');
/**
 * Four of these go into a fountain, scattered without chance: (i * 29) % 54 gives 0, 29, 4 and 33,
 * which puts them at x 70, 99, 74 and 103, each 22 lower than the last.
 */
const droplet = shape('M0 -12C12 4 9 13 0 13S-12 4 0 -12Z', fizz, 3);

/** It springs from 0, 0. */
export const fountain = (scale: number) =>
  puppet({
    parts: {
      drops: { art: both(times(4, (i) => put(droplet, { x: 70 + ((i * 29) % 54), y: -44 + i * 22, turn: -14 }))) },
      jet: {
        art:
          solid(spurt, fizz, fizzing, 0) +
          bubble(-44, -196, 9) +
          bubble(46, -204, 12) +
          bubble(98, -134, 8) +
          bubble(-102, -128, 7) +
          foam(0, -2, 27, 11),
      },
    },
    animations: {
      idle: { duration: 0.4, even: true, parts: { jet: { tall: [1, 1.1, 1], wide: [1, 0.94, 1] }, drops: { y: [-16, 40] } } },
    },
    scale,
  });
/** What comes down again, around the saucer on her head. */
export const froth = both(foam(74, 34, 30, 19) + foam(44, 14, 30, 16) + bubble(112, 8, 8));
