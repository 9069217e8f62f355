/** The last provisions on board, and where they are kept. */
import { both, box, dot, fill, inside, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';

/**
 * The remainders scatter the crumbs without chance, so they fall alike each time. x stays within
 * -28 to 29 and y within -36 to 41; the second crumb, for one, lands at -5, -5.
 */
const crumbs = times(14, (i) => dot(-28 + ((i * 23) % 58), -36 + ((i * 31) % 78), 3, '#A85F1E'));
export const cutlet = limb('M0 -30V-58', '#FFF4E0', 22) + solid(puff(0, 6, 40, 48, 12), '#E9A23B', crumbs);
/**
 * Only the right leg and wing are written out, and both adds their mirror images. Legs and neck
 * come before the body, which covers their inner ends.
 */
export const roastDuck = (
  <>
    {both(limb('M18 48L30 72', '#FFF4E0', 18))}
    {limb('M0 -10V-48Q0 -70 -18 -62', '#B5501F', 26)}
    {shape('M-26 -66L-50 -48L-22 -48Z', '#FFB321', 4)}
    {shape(oval(-16, -58, 15), '#B5501F', 5)}
    {stroke('M-23 -60q5 5 10 0', 3)}
    {solid('M0 -26C52 -22 52 60 0 62C-52 60 -52 -22 0 -26Z', '#C25A22', stroke('M-14 -6Q-22 14 -16 34', 6, '#F7B26A'))}
    {both(shape('M30 -6Q54 14 36 36Q22 20 30 -6Z', '#A0441A', 4))}
  </>
);
export const porkChop =
  limb('M14 -6L50 -28', '#FFF4E0', 22) +
  solid(
    'M-52 4C-58 -40 -6 -46 24 -22C40 -6 20 26 -12 30Q-48 32 -52 4Z',
    '#E0976A',
    stroke('M-36 8l14 -30M-18 14l14 -32M0 14l12 -26', 5, '#8A4A28'),
  );
/**
 * The pan is drawn last and covers the tips of the flames: they reach up to y 10, while its lower
 * edge hangs down to 24.
 */
export const stove =
  shadow(64, 0, 66) +
  solid(box(-44, 30, 88, 36, 8), '#3E8F86') +
  fill('M-30 30l8 -16l8 12l14 -16l12 16l10 -12l8 16Z', '#FFB321') +
  limb('M50 4L86 -8', '#3F3A52', 18) +
  solid(oval(0, 4, 60, 20), '#4E4866');

const mushroom =
  shape(box(-10, -24, 20, 44, 8), '#FFF0D6', 5) +
  solid('M-32 -18C-32 -60 32 -60 32 -18Q0 -10 -32 -18Z', '#A9744E', dot(-10, -34, 5, '#E9CBA6'), 4);
/**
 * The upright mushroom comes last, so it stands in front of the two smaller ones that lean
 * outwards.
 */
export const mushrooms =
  put(mushroom, { x: -24, y: 16, turn: -24, scale: 0.85 }) +
  put(mushroom, { x: 26, y: 18, turn: 26, scale: 0.8 }) +
  put(mushroom, { y: 6 });
/**
 * The cuff starts 80 above the boot's origin, at 1170 in the scene, and the front mushroom's stalk
 * ends at 1176. The boot is drawn after the mushrooms, so they seem to grow out of it.
 */
export const boot =
  shadow(58, 16) +
  solid('M-32 -72H32V-38Q78 -34 76 0H-32Z', '#FFC62E', fill('M-40 -12H80V0H-40Z', '#5A4A52')) +
  shape(box(-38, -80, 76, 16, 6), '#FFDD70', 5);

export const cucumber =
  solid(
    box(-74, -22, 148, 44, 22),
    '#49A84C',
    stroke('M-54 -8H50M-48 9H56', 4, '#8FD46E') + times(6, (i) => dot(-50 + i * 20, i % 2 ? -14 : 1, 3, '#246B34')),
  ) + limb('M74 0l12 -6', '#246B34', 14);
/** It has been issued as the spare torpedo. */
export const cucumberInFins = shape('M-50 -16L-88 -40V40L-50 16Z', '#E8473C', 5) + cucumber;
export const cradle = shadow(84, 0, 42) + both(shape('M24 10H52L60 42H16Z', '#59637E', 5));

export const ham =
  limb('M20 -20L46 -46', '#FFF4E0', 22) +
  solid('M-44 -6Q-10 -46 30 -32Q44 8 8 46Z', '#C9603F') +
  put(shape(oval(0, 0, 40, 26), '#FF9FAE', 5) + dot(0, 0, 8, '#FFF4E0'), { x: -18, y: 20, turn: 45 });
/**
 * Egg and cup share one spot in the scene. The cup starts at y 0 and is drawn later, so it hides
 * the egg's lower end, which goes down to 22.
 */
export const egg = solid('M0 -46C30 -46 42 18 0 22C-42 18 -30 -46 0 -46Z', '#FFF6E6');
export const eggCup = solid('M-32 0H32Q30 28 8 32L20 44H-20L-8 32Q-30 28 -32 0Z', '#3E7FD6', stroke('M-32 12H32', 5, '#FFFFFF'), 4);
export const crab = thing('crab', { size: 112 }) + both(shape(oval(11, -14, 10), '#FFFFFF', 3) + dot(9, -13, 4));

export const sauce = (
  <>
    {shape('M-9 -38L-3 -68H3L9 -38Z', '#E8473C', 5)}
    {solid(
      'M-18 -30H18Q32 -18 30 44Q30 54 20 54H-20Q-30 54 -30 44Q-32 -18 -18 -30Z',
      '#FFF6DC',
      fill('M-32 -2H32V34H-32Z', '#3E7FD6') + fill(oval(0, 16, 16, 12), '#FFFFFF') + dot(0, 16, 7, '#FFB321'),
    )}
    {shape(box(-20, -42, 40, 14, 4), '#E8473C', 5)}
  </>
);

// ---------------------------------------------------------------- the garden

const tumbler = 'M-30 -42H30L23 40H-23Z';
/**
 * The water is clipped to the glass, and the outline comes last to cover the seam. The level is at
 * -22, which leaves 20 free below the rim.
 */
export const water =
  fill(tumbler, '#EAF8FF') +
  inside(tumbler, fill('M-30 -22H30V40H-30Z', '#4FBFF5') + stroke('M-14 -10L-11 26', 5, '#FFFFFF')) +
  stroke(tumbler, 5);
/**
 * Only the glass is tipped. The stream is added outside the turn, so it still falls straight down
 * the picture.
 */
export const pouring = put(water, { turn: -115 }) + limb('M-44 10Q-62 40 -60 120', '#7FD4FA', 22);

/** A diver's helmet for a flower pot. */
export const pot =
  shadow(62) +
  solid('M-54 0Q-52 -22 -30 -24H30Q52 -22 54 0Z', '#C9822E') +
  solid('M-36 -96C-76 -50 -46 -16 0 -16S76 -50 36 -96Z', '#E8A53C') +
  shape(oval(0, -96, 37, 9), '#5A3A2A', 5) +
  shape(oval(0, -52, 23), '#8FD0E0', 6) +
  stroke('M-8 -73V-31M8 -73V-31M-22 -52H22', 4);
/**
 * A leaf grows from 0, 0 to the right and is turned about that end, so x and y say where it joins
 * the stem. At 90 it hangs straight down, as on the wilted plant; at -40 it points up and to the
 * right.
 */
const leaf = (x: number, y: number, turn: number, colour: string) => put(shape('M0 0Q20 -22 46 0Q20 18 0 0Z', colour, 4), { x, y, turn });
export const wilted =
  limb('M0 0C-6 -70 10 -96 34 -78Q44 -66 40 -52', '#B0A04E', 16) +
  leaf(-2, -44, 130, '#C9B45A') +
  leaf(40, -56, 90, '#C9B45A') +
  leaf(2, -30, 40, '#B0A04E');
/**
 * The stem starts at 0, 0 like the wilted one, so either plant fits the same spot. That spot is
 * 1046, and the pot's opening, drawn later, is centred on 1044 and covers the foot of the stem.
 */
export const thriving =
  limb('M0 0Q-14 -60 0 -132', '#4FB558', 17) +
  leaf(0, -128, -40, '#7ED24E') +
  leaf(0, -124, -150, '#7ED24E') +
  leaf(-4, -24, 190, '#4FB558') +
  leaf(-2, -20, -10, '#7ED24E');
