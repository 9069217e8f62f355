/** The college's forecourt at noon, what lies about on it, and the duck. */
import { animal, animalRig, dot, fill, limb, puff, put, shadow, shape, solid, stroke, wash } from 'art';
import { slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { air, ground, sky } from 'art/places/nature';
import { tree, woods } from 'art/places/plants';
import { cap, navy, plum } from './graduates';

const stone = '#FFF0D8';
/**
 * Painted from back to front: the dome first, then the wall with nine windows in each of two rows,
 * then the gable and six columns. The columns, at 150 to 560 and 40 wide, stand within the gable's
 * 130 to 620 and cover some of the windows.
 */
const college = (
  <>
    {fill('M235 470a140 170 0 0 1 280 0Z', wash(['#A8E6D8', '#4FA8A8'], 'slant'))}
    {slab(363, 262, 24, 44, stone)}
    {slab(215, 462, 320, 40, stone)}
    {slab(-60, 560, 870, 330, '#E08A6A', { round: 0 })}
    {slab(-76, 540, 902, 28, stone)}
    {times(9, (i) => slab(-28 + i * 95, 610, 46, 90, '#A6DBFA', { round: 20 }) + slab(-28 + i * 95, 750, 46, 90, '#A6DBFA', { round: 6 }))}
    {fill('M130 570L375 474L620 570Z', stone)}
    {times(6, (i) => slab(150 + i * 82, 570, 40, 320, stone))}
  </>
);
/**
 * The same curve as the white string in the forecourt: 300 at its lowest, in the middle, and 200
 * at -175 and 925, where (550 / 55) ** 2 is 100. Change one and the flags leave their string.
 */
const line = (x: number) => 300 - ((x - 375) / 55) ** 2;
/**
 * Flags 52 wide, one every 70, which leaves gaps of 18. Both upper corners lie on the string, so a
 * flag tilts with it.
 */
const bunting = times(16, (i) => {
  const x = -160 + i * 70;
  return fill(
    `M${x} ${line(x)}L${x + 52} ${line(x + 52)}L${x + 26} ${line(x + 26) + 52}Z`,
    ['#FF8FB1', '#FFD34E', '#6FD9C0', '#FFFFFF'][i % 4],
  );
});

/**
 * The ground comes after the college because it has to cover the foot of the wall, which reaches
 * 890 while the grass begins at 880.
 */
export const forecourt = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 820, seed: 6 })}
    {woods(880, 200, '#4FA468', { far: 0.4, seed: 8 })}
    {college}
    {tree(-30, 920, 560, { seed: 3 })}
    {tree(790, 920, 580, { seed: 12 })}
    {ground(880, '#7CC858', { wave: 2 })}
    <ellipse cx={400} cy={1130} rx={520} ry={170} fill="#D9B890" />
    <ellipse cx={400} cy={1124} rx={504} ry={158} fill={wash(['#FFF0D0', '#F7D9A8'])} />
    {[380, 240].map((rx) => (
      <ellipse cx={400} cy={1110} rx={rx} ry={rx * 0.3} fill="none" stroke="#E8C698" stroke-width={5} />
    ))}
    {stroke('M-175 200Q375 400 925 200', 3, '#FFFFFF')}
    {bunting}
    {air(0.2)}
    {vignette(0.18)}
  </>
));

// ---------------------------------------------------------------- in front

const leaf = (x: number, y: number, turn: number, colour: string) =>
  put(shape('M0 0Q16 -18 0 -38Q-16 -18 0 0Z', colour, 4), { x, y, turn });
/** Around its middle. */
export const bush = solid(
  puff(0, 0, 104, 62, 11),
  '#4DB85A',
  [
    [-60, -10],
    [-10, -30],
    [44, -14],
    [-26, 22],
    [30, 26],
    [74, 14],
  ]
    .map(([x, y], i) => (i % 2 ? stroke(`M${x - 12} ${y}q12 14 24 0`, 4, '#2F8A55') : dot(x, y, 9, '#FFFFFF') + dot(x, y, 4, '#FFD34E')))
    .join(''),
  12,
);
export const branch =
  limb('M-40 30Q-10 20 22 -8', '#8A5A44', 11) + leaf(20, -6, 50, '#6FD06A') + leaf(-4, 14, -20, '#6FD06A') + leaf(0, 14, 120, '#4DB85A');
/**
 * A cap is drawn high above its origin, where a head would be. Scaled by 0.7 and lowered by 66, a
 * point at -100 comes to -4, so the lost cap lies around its own spot.
 */
export const lostCap = put(shape('M-76 -100H76L79 -59Q0 -30 -79 -59Z', navy) + cap(navy), { y: 66, scale: 0.7, turn: -6 });

/** On 0, 0; what is thrown away lies between its two halves. */
export const binBack =
  shadow(66) + shape('M-58 -112a58 15 0 1 0 116 0a58 15 0 1 0 -116 0Z', '#2F4A58') + shape(puff(26, -122, 20, 17, 6), '#FFFFFF', 4);
export const litter = shape(puff(0, 0, 22, 16, 6), '#FFF8E4', 4);
/**
 * The upper edge sags to -98 in the middle, close to the -97 where the opening of binBack ends, so
 * the two halves meet.
 */
export const binFront =
  solid('M-58 -112Q0 -84 58 -112L46 -4Q0 10 -46 -4Z', '#7FA8BC', stroke('M-28 -84L-23 -14M0 -80V-10M28 -84L23 -14', 5, '#587F96')) +
  limb('M-58 -112Q0 -84 58 -112', '#A8C8D8', 14) +
  shape('M-50 -112Q-36 -118 -34 -100Q-26 -76 -34 -62Q-44 -76 -46 -90Q-56 -72 -70 -68Q-68 -100 -50 -112Z', '#FFD34E', 4);

// ---------------------------------------------------------------- the duck, and everybody else's caps

export const duck = animalRig('duck', { names: { animation: 'idle' }, face: 'smug', scale: 0.6 });
/**
 * The cap is added after the duck has been scaled, so its offset and size must be changed along
 * with the 2.1.
 */
export const photobomb = animal('duck', { face: 'laugh', scale: 2.1 }) + put(cap(plum), { y: -252, scale: 0.8, turn: 8, x: -8 });
export const flyingCap = put(cap(navy), { y: 56, scale: 0.46 });

/** The white edge of an instant photo. */
export const print = <path d="M-175 -200H925V1534H-175ZM16 236H734V1262H16Z" fill="#FFFDF6" fill-rule="evenodd" />;
