/** What stands about the yard, before and after its coin. */
import {
  animal,
  animalRig,
  bold,
  both,
  box,
  dot,
  effect,
  fill,
  limb,
  puff,
  puppet,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thing,
  unlined,
} from 'art';
import { oval, times } from 'art/places/brush';
import { gold, lemon, poolBlue } from './farm';

/**
 * Drawn around the origin so that it can be placed anywhere; the coin bears it, and so does the
 * picture on the wide set.
 */
const dumpling = shape('M-24 8Q-26-10-12-12Q0-24 12-12Q26-10 24 8Q0 18-24 8Z', '#FFF1D6', 4) + stroke('M-11-10l4 9M0-16v12M11-10l-4 9', 3);
/**
 * Both lenses and the bridge are a single outline, so one put moves and scales the whole pair.
 */
const shades = shape('M-26-6H26V2Q24 12 14 12T2 2H-2Q-4 12-14 12T-26 2Z', '#2E2A55', 3);

/**
 * The side goes first and reaches 10 below the face, which then covers the rest of it. Change the
 * 58 by 34 of the face and the arc of the side must change too, or the edges no longer meet.
 */
export const coin =
  shape('M-58 0v10a58 34 0 0 0 116 0V0Z', '#E09A1E', 5) +
  shape(oval(0, 0, 58, 34), gold, 5) +
  stroke(oval(0, 0, 45, 25), 3, '#FFF3B0') +
  put(dumpling, { y: 2 });
/** Hers, with its clasp open. */
export const purse = (
  <g>
    {shadow(96, 0, 22)}
    {solid(
      'M-72-50H72Q112-20 98 8Q90 26 56 26H-56Q-90 26-98 8Q-112-20-72-50Z',
      '#1FA58A',
      stroke('M-62-30Q-80-8-74 12M62-30Q80-8 74 12M-32-22Q-42-4-40 10M32-22Q42-4 40 10', 4, '#0F7A68'),
    )}
    {shape('M-76-50L-60-92H60L76-50L62-26H-62Z', '#0F4F48') + limb('M-76-50L-60-92H60L76-50L62-26H-62Z', gold, 11)}
    {shape(oval(8, -106, 11), gold, 4) + shape(oval(0, -10, 12), gold, 4)}
  </g>
);

// ---------------------------------------------------------------- turnips

const turnip = (leaves: string, face: string) =>
  shape(leaves, '#6FA83C', 4) +
  solid('M0 34C-44 14-36-26 0-26S44 14 0 34Z', '#FFF6E4', fill('M-40-30H40V-12Q0-2-40-12Z', '#B565C9'), 4) +
  face;
/**
 * The mouth bends upwards in the middle, its control point 7 above the ends, which turns the
 * corners down. The leaves are drawn before the body, so their roots vanish behind it.
 */
const wilted = turnip(
  'M0-24Q-30-66-48-22Q-26-40 0-24Q24-70 50-28Q28-40 0-24Z',
  dot(-10, 2, 3.5) + dot(10, 2, 3.5) + stroke('M-7 16q7-7 14 0', 3),
);
/**
 * Here the control point of the mouth lies 8 below the ends, which makes the smile. The shades
 * stand in for the eyes.
 */
const perky = turnip(
  'M0-24Q-40-44-26-70Q-8-56 0-34Q4-60 24-72Q38-44 0-24Z',
  put(shades, { y: -4, scale: 0.9 }) + stroke('M-8 13q8 8 16 0', 3),
);
/** What he threatens her with. */
export const dinner = limb('M0 24V-56M-14-78V-62Q0-46 14-62V-78', '#B9BCCB', 11) + unlined(put(wilted, { y: -104, scale: 1.5 }));
/**
 * wide is half the width of the bed. The turnips come before the soil: each is centred at y - 26
 * and reaches 34 lower, to y + 8, while the soil starts at about y - 6, so the lowest 14 are
 * buried. Dividing x by 7 makes them lean outwards, -74 by about -11 and 80 by about 11.
 */
const furrow = (y: number, wide: number, xs: number[]) =>
  xs.map((x) => put(wilted, { x, y: y - 26, turn: x / 7 })).join('') +
  solid(`M${-wide} ${y + 18}Q${-wide} ${y - 10} ${30 - wide} ${y - 6}H${wide - 30}Q${wide} ${y - 10} ${wide} ${y + 18}Z`, '#5E4230', '', 5);
/**
 * The far row is drawn first and is the narrower one, 124 against 146 to each side, so the near
 * row overlaps it and looks closer.
 */
export const patch = furrow(-20, 124, [-74, 4, 80]) + furrow(44, 146, [-96, -30, 46, 106]);
/**
 * The whole ring is drawn first, then the turnip, then the front of the ring once more in the same
 * colour, so that the turnip sits in it and not on it.
 */
const afloat = (x: number, y: number, colour: string) =>
  put(shape(oval(0, 20, 44, 19), colour, 5) + perky + shape('M-44 20Q0 36 44 20Q44 40 0 40T-44 20Z', colour, 5), { x, y });
/**
 * The water lies 16 inside the white rim, though 12 at the top. The floating turnips go from the
 * back to the front, y -32, -26 and 4, so the nearest one overlaps the others.
 */
export const pool = (
  <g>
    {solid(box(-160, -66, 320, 140, 60), '#FFFFFF')}
    {solid(
      box(-144, -54, 288, 112, 50),
      poolBlue,
      stroke('M-120 20q14 10 28 0t28 0M60 40q14 10 28 0t28 0M-30-30q14 10 28 0', 4, '#D2F6FF'),
    )}
    {limb('M104-30v-50q0-14 14-14M128-16v-50q0-14 14-14', '#E2E6F2', 9)}
    {afloat(-84, -32, '#FF8FB1') + afloat(66, -26, '#FF7A5C') + afloat(-8, 4, lemon)}
  </g>
);

// ---------------------------------------------------------------- the pennant, which hangs from 0, 0

export const pole = limb('M0 330V-8', '#A8935C', 12);
/**
 * The strings meet at 0, 0, the point it hangs from. The rod is drawn last because it covers both
 * the ends of the strings and the upper edge of the cloth.
 */
export const rag = (
  <g>
    {stroke('M-46 24L0 0L46 30', 4)}
    {solid('M-44 24L44 30L40 104L26 92L16 134L-2 112L-16 140L-26 104L-42 116Z', '#A8695C', put(wilted, { y: 78, scale: 0.66 }), 5)}
    {limb('M-52 23L52 31', '#7A6044', 10)}
  </g>
);
/**
 * Hung from the same 0, 0 as the rag, so either fits the pole. The gold goes under the red cloth
 * and shows as a border below it: 14 deep at the sides, from 120 to 134, and 16 at the point.
 */
export const banner = (
  <g>
    {stroke('M-52 22L0 0L52 22', 4)}
    {shape('M-54 118L0 148L54 118V134L0 166L-54 134Z', gold, 5)}
    {solid('M-54 22H54V120L0 150L-54 120Z', '#D42F4B', thing('trophy', { size: 76, y: 78 }), 5)}
    {limb('M-64 22H64', gold, 12)}
  </g>
);

// ---------------------------------------------------------------- hen and egg

export const barrel = solid(
  'M-42 0Q-54-44-42-88H42Q54-44 42 0Z',
  '#8A6E45',
  stroke('M-16-90V0M16-90V0', 4, '#5E4230') + stroke('M-54-20H54M-54-66H54', 8, '#77788A'),
);
export const straw = solid(
  'M-62-18L-46-12L-36-22L-20-10L0-18L20-10L38-22L46-12L64-18Q54 18 0 18T-62-18Z',
  '#E2BE5C',
  stroke('M-40 0l24 6M6 6l30-8', 3, '#A8843C'),
  5,
);
/**
 * One outline for the plain and the jewelled egg, so that they keep the same form; it stands on y
 * 4 and its top is at -72.
 */
const eggShape = 'M0-72C22-72 32-40 32-26S20 4 0 4S-32-12-32-26S-22-72 0-72Z';
export const egg = solid(eggShape, '#FFF0D9', dot(-10, -44, 3, '#C9A57A') + dot(12, -30, 3, '#C9A57A'), 5);
/**
 * The crown is inside the bold call together with the shell, so the 1.3 covers both and they stay
 * joined. The sparkles are added outside it and keep their own 0.4.
 */
export const jewelEgg =
  bold(
    solid(
      eggShape,
      gold,
      stroke('M-34-30Q0-16 34-30', 12, '#1FA58A') + dot(0, -23, 7, '#F2386B') + dot(-20, -26, 4, '#FFFFFF') + dot(20, -26, 4, '#FFFFFF'),
      5,
    ) + shape('M-14-70l-5-20l12 8l7-14l7 14l12-8l-5 20Z', gold, 4),
    1.3,
  ) + effect('sparkles', { x: 46, y: -84, scale: 0.4 });
export const broody = animalRig('chicken', { face: 'angry', scale: 0.56, names: { animation: 'idle' } });
/**
 * Same animal and same 0.56 as the broody one, so the hen keeps her size when one takes the
 * other's place. Only this one can walk, under the name zou.
 */
export const fedHen = animalRig('chicken', { face: 'laugh', scale: 0.56, names: { animation: 'eat', zou: 'walk' } });
/**
 * It shrinks to 0.8 in width while it grows to 1.15 in height, which gives the crawl. Both lists
 * begin and end at 1, so the loop has no jump. The head comes after the four segments and overlaps
 * the nearest.
 */
export const caterpillar = puppet({
  parts: {
    body: {
      art:
        [
          [-44, 8],
          [-26, -4],
          [-6, -12],
          [14, -4],
        ]
          .map(([x, y]) => stroke(`M${x} ${y + 10}v12`, 5) + shape(oval(x, y, 15), '#8FE04A', 5))
          .join('') +
        stroke('M30-24l-6-16M44-24l8-15', 4) +
        shape(oval(36, -6, 20), '#B9F06A', 5) +
        dot(30, -11, 3.5) +
        dot(44, -11, 3.5) +
        shape('M29-1h16q-8 14-16 0Z', '#D42F4B', 3),
      joint: [30, 16],
    },
  },
  animations: { animation: { duration: 0.8, parts: { body: { wide: [1, 0.8, 1], tall: [1, 1.15, 1] } } } },
});

// ---------------------------------------------------------------- the dog

const dish = solid('M-48-20H48Q46 22 0 22T-48-20Z', '#FFFFFF', stroke('M-50-4H50', 7, '#4C9BE8'), 5);
/**
 * The dish is added last, to hide the lower parts of the bone and the food, so that they seem to
 * lie in it.
 */
export const bowl = thing('bone', { size: 70, x: 14, y: -38, turn: 10 }) + shape(puff(-6, -20, 36, 14, 8), '#FFFDF2', 4) + dish;
export const snarling = animalRig('bulldog', { pose: 'sit', face: 'angry', scale: 0.8, names: { animation: 'angry' } });
/**
 * Pose and scale match the snarling one; keep them equal, or the dog will jump when his mood
 * changes.
 */
export const fedDog = animalRig('bulldog', { pose: 'sit', face: 'happy', scale: 0.8, names: { animation: 'idle' } });
export const emptyBowl = bold(dish, 0.8);
/**
 * The turn has three stops and the height five over the same 0.9 seconds, so he hops twice, 16
 * high, for each sway from side to side and back.
 */
export const dancingDog = puppet({
  parts: {
    dog: {
      art:
        animal('bulldog', { pose: 'cheer', face: 'laugh', scale: 0.7 }) +
        put(shape('M0 0L-30-16V16ZM0 0L30-16V16Z', '#F2386B', 4) + shape(oval(0, 0, 8), gold, 4), { y: -56, scale: 0.8 }),
    },
  },
  animations: { animation: { duration: 0.9, parts: { dog: { turn: [-10, 10, -10], y: [0, -16, 0, -16, 0] } } } },
});
export const dogFloor = shape(oval(0, 0, 84, 22), '#C04FE0') + stroke(oval(0, -2, 62, 13), 5, lemon);

// ---------------------------------------------------------------- screens and cameras

export const oldSet = (
  <g>
    {stroke('M-4-22L-24-44M4-22L20-42', 4, '#D9D6E4')}
    {shape(box(-46, -22, 92, 72, 10), '#B5763C', 5) + shape(box(-38, -14, 62, 54, 10), '#C9CCD6', 4) + dot(35, 0, 5) + dot(35, 20, 5)}
    {stroke('M-32-2l10 5l8-7l10 7l10-6l10 4M-32 14l8-5l10 7l10-6l12 6l8-4M-32 30l12-4l8 5l10-6l16 4', 3, '#6A6384')}
  </g>
);
/**
 * The screen lies 7 inside the case on every side, and the green strip ends at y 39, exactly where
 * the screen does.
 */
export const wideSet =
  shape(box(-66, -46, 136, 92, 6), '#2E2A55', 5) +
  fill(box(-59, -39, 122, 78, 3), '#7FE0FF') +
  fill('M-59 22H63V39H-59Z', '#6FD06A') +
  thing('rainbow', { size: 74, x: -22, y: -2 }) +
  bold(dumpling, { x: 26, y: 10, scale: 1.2 });
/**
 * The fork is drawn first, so the telephone lies across its prongs. The band is in the same put as
 * the telephone, and so tilts by -8 along with it.
 */
export const phoneOnFork = (
  <g>
    {shadow(36) + limb('M0 0V-84', '#A8935C', 13)}
    {limb('M-46-186V-116Q-46-84 0-84T46-116V-186M-16-196V-86M16-196V-86', '#B9BCCB', 10)}
    {put(
      solid(
        box(-27, -42, 54, 88, 10),
        '#4A4468',
        fill(box(-20, -33, 40, 66, 4), '#BFE3F0') + stroke('M-20-16l16 12l-6 12l22 16', 3) + dot(9, -22, 7, '#F2384B'),
        4,
      ) + fill('M-50 18L50 24V38L-50 32Z', '#E2BE5C'),
      { y: -128, turn: -8 },
    )}
  </g>
);
/**
 * The holes sit 15 from the middle of each reel, 1.57 radians or a quarter turn apart: on the left
 * reel the first two are at -7, -176 and about -22, -161. The body comes after the reels and
 * covers their lowest 3.
 */
export const filmCamera = (
  <g>
    {shadow(60) + limb('M0-90L-46 0M0-90L46 0M0-90V6', '#D9A05C', 11)}
    {[-22, 34].map(
      (x) =>
        shape(oval(x, -176, 29), '#E2E6F2', 5) +
        times(4, (i) => dot(x + 15 * Math.cos(i * 1.57), -176 + 15 * Math.sin(i * 1.57), 6, '#4A4468')),
    )}
    {shape('M-36-128L-74-146V-88L-36-106Z', '#4A4468') +
      solid(box(-40, -150, 100, 66, 10), '#D42F4B', put(shape(star(5, 20), gold, 3), { x: 10, y: -117 }))}
  </g>
);

// ---------------------------------------------------------------- what they sit and stand on

export const crate =
  shadow(104) +
  solid(box(-88, -72, 176, 72, 4), '#B08D5C', stroke('M-90-48H90M-90-24H90', 4, '#6E5438')) +
  both(shape(box(70, -72, 18, 72, 2), '#8A6E45', 4));
const lamps = [lemon, '#FF6FB0', poolBlue];
/**
 * Twelve lamps in four columns and three rows. Lamp 5 is in column 1 of row 1, at x -43 and y -68,
 * and takes colour (5 + 1) % 3 = 0, lemon. Neighbours across and down never share a colour. The
 * oval on top hides the straight upper edge.
 */
export const podium = (
  <g>
    {shadow(116) +
      solid(
        'M-104-130V-10Q0 24 104-10V-130Z',
        '#4A2F8A',
        times(12, (i) => fill(box((i % 4) * 48 - 91, Math.floor(i / 4) * 34 - 102, 38, 26, 6), lamps[(i + Math.floor(i / 4)) % 3])),
      )}
    {shape(oval(0, -130, 104, 22), '#FF9FD8')}
  </g>
);
/**
 * Drawn from back to front: parasol, legs, backrest, seat. The seat has to be last, as it spans y
 * -86 to -56 and so covers the foot of the backrest at -70.
 */
export const beachChair = (
  <g>
    {shadow(110) + limb('M-84-150V-440', '#FFFFFF', 10)}
    {put(
      solid(
        'M-110 0Q0-110 110 0Q82 16 55 0Q28 16 0 0Q-28 16-55 0Q-82 16-110 0Z',
        '#FFFFFF',
        fill('M0-60L-110 0V20H-55ZM0-60V20H55Z', lemon),
      ),
      { x: -84, y: -420, turn: -16, scale: 0.8 },
    )}
    {both(limb('M72-70L84 0', '#FFFFFF', 14))}
    {solid('M-84-70C-140-330 140-330 84-70Z', '#FFFFFF', stroke('M-66-300V-60M-22-300V-60M22-300V-60M66-300V-60', 22, poolBlue))}
    {solid(box(-96, -86, 192, 30, 14), lemon)}
  </g>
);
