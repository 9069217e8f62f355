/** What came a thousand years early, each dressed as what belongs in its place. Drawn around 0, 0. */
import { animal, around, both, box, colours, dot, fill, limb, puff, put, shape, skins, solid, stroke } from 'art';
import { discs, halo, times } from 'art/places/brush';
import { cobalt, koi, lattice, mooncake, persimmon, porcelain, stone, straw, stringOf, timber, tray } from './garden';

/**
 * Both pictures share one origin, because playTargetName swaps one for the other on the spot.
 * Whatever has to stay put is therefore drawn into both, as the slats, writing and thumbs are
 * around the phone.
 */
export interface Gadget {
  /**
   * In the coordinates of the courtyard, while the pictures keep to their own 0, 0. The first
   * one's slats run from -62 to 62 and so fill its width of 124.
   */
  spot: readonly [x: number, y: number, wide: number, tall: number];
  modern: string;
  ancient: string;
  /** In the strip, without its disguise. */
  likeness?: string;
}

/**
 * Also the hair and shoes in family.tsx; the daughter's buns in the second gadget have to match
 * her head.
 */
export const hair = '#2E2A48';
const led = '#7CF2C8';

/**
 * Eight grooves, 14 apart, from -48 to 50.
 */
const slats = solid(
  box(-62, -34, 124, 68, 5),
  straw,
  stroke(
    times(8, (i) => `M${-48 + i * 14}-34v68`),
    2,
    '#A8763C',
  ),
  3,
);
/**
 * Nine columns with the step of the grooves but starting at -55, so each stands 7 to the side of a
 * groove. The last stroke is 4, 8 or 12 long by turns; the longest ends at 22, well above the
 * lower edge at 34.
 */
const writing = stroke(
  times(9, (i) => `M${-55 + i * 14}-22v8m0 6v12m0 6v${4 + (i % 3) * 4}`),
  3,
  timber,
);
/**
 * Part of the gadget and not of grandpa, since they have to lie over the slats, which cover his
 * hands.
 */
const thumbs = both(shape(box(50, -8, 24, 28, 11), skins.fair, 4));
/**
 * Two columns of three icons. Counting colours by three and columns by two keeps equal colours
 * apart: red and green, then persimmon and red, then green and persimmon.
 */
const phone =
  shape(box(-22, -42, 44, 76, 8), hair, 3.5) +
  fill(box(-17, -34, 34, 58, 3), '#BFE6FF') +
  times(6, (i) => fill(box(-13 + (i % 2) * 15, -29 + Math.floor(i / 2) * 17, 11, 11, 3), [colours.red, colours.green, persimmon][i % 3]));

/**
 * Puts a piece at 54, 14 and mirrors it, for the ear cups as well as the hair that replaces them.
 * The hair's own -6, -56 lifts it to 48, -42.
 */
const bun = (art: string) => both(put(art, { x: 54, y: 14 }));
/**
 * The band ends at 54, 6, behind the cups, which are drawn after it and cover its ends.
 */
const headphones =
  limb('M-54 6C-56-66 56-66 54 6', '#6F68A8', 11) + bun(shape(box(-13, -26, 32, 54, 15), '#6F68A8', 4) + stroke('M7-10v22', 4, led));

/**
 * Drawn before either vessel and the same in both pictures. The stem starts at -40, which is
 * behind the thermos cap and right at the mouth of the gourd.
 */
const sprig =
  stroke('M0-40Q4-64-8-80M2-58L20-72', 3.5, timber) +
  [
    [-8, -80],
    [20, -72],
    [-4, -62],
  ]
    .map(([x, y]) => shape(puff(x, y, 7, 7, 5), colours.yellow, 2))
    .join('');
/**
 * The handle comes first: its ends at x 18 disappear behind the body, whose edge is at 19.
 */
const thermos =
  stroke('M18-16q20-2 18 16t-18 16', 6) +
  solid(box(-19, -28, 38, 72, 7), porcelain, stroke('M-19 10q6-9 13 0t13 0t13 0', 4, cobalt), 4) +
  shape(box(-19, -46, 38, 22, 6), '#A9B2C8', 4.5) +
  stroke('M-9-41v12M0-41v12M9-41v12', 2) +
  dot(0, -12, 4, colours.red);
/**
 * Its foot is at 44, like that of the thermos (-28 + 72), so the vase doesn't jump when they
 * change places.
 */
const gourd = solid(
  'M-7-40H7Q24-26 11-8Q32 4 26 28Q20 44 0 44T-26 28Q-32 4-11-8Q-24-26-7-40Z',
  straw,
  stroke('M-12-8H12', 5, colours.red),
  4,
);

/**
 * Kept out of held, or the hand would turn along with the instrument.
 */
const strumming = shape(box(-46, -6, 28, 24, 11), skins.fair, 4) + stroke('M-27 2h8M-27 10h8', 2);
/**
 * One angle for both instruments, so the neck points the same way before and after.
 */
const held = (art: string) => put(art, { turn: 38 });
/**
 * Made to fit both: they end at 34, on the guitar's lowest bar and just short of the lute's at 36.
 */
const strings = stroke('M-3 34V-86M3 34V-86', 1.2, '#FFF3DC');
/**
 * The cable is drawn first and starts at y 52 inside the body, so it seems to come out from behind
 * it.
 */
const guitar =
  stroke('M14 52Q30 96-10 104', 3.5) +
  solid('M-12-14L-28-34Q-40-14-28 6Q-46 56 0 56T28 6Q38-8 26-24L12-14Z', '#D9705A', fill('M-14-8H12L22 20L4 36H-16Z', '#FFF3DC'), 4) +
  shape(box(-7, -84, 14, 80, 2), timber, 3.5) +
  shape('M-7-82V-110Q14-116 12-96L7-82Z', straw, 3.5) +
  stroke('M-10 6H10M-10 20H10M-10 34H10', 5) +
  dot(20, 36, 4) +
  dot(14, 46, 4) +
  strings;
/**
 * The pegs start at x 6, just inside the neck's edge at 7, and the neck is painted over their
 * roots.
 */
const lute =
  both(stroke('M6-90l16-5M6-100l14-5', 5, timber)) +
  solid(
    'M-7-108H7V-50Q44 10 32 40Q22 58 0 58T-32 40Q-44 10-7-50Z',
    straw,
    stroke('M-10-40H10M-14-28H14M-18-16H18M-14 36H14', 3, timber),
    4,
  ) +
  strings;

/**
 * The arc of the top ends 1 below its start because SVG draws nothing for an arc that ends where
 * it began. With its 52 by 22 top of stone it passes for one of the slabs in garden.tsx.
 */
const vacuum =
  stroke('M-44 24l-18 6M-44 24l-14 14M-44 24l-20-4M44 24l18 6M44 24l14 14M44 24l20-4', 2.5) +
  shape('M-52 0v14a52 22 0 0 0 104 0V0Z', '#5F6C98', 4) +
  shape('M-52 0a52 22 0 1 1 0 1Z', stone, 4) +
  shape('M-14-12v6a14 6 0 0 0 28 0v-6a14 6 0 0 0-28 0Z', porcelain, 3) +
  stroke('M-22 28h44', 5) +
  dot(0, 10, 4.5, led) +
  stroke('M-38 2q38 26 76 0', 2, cobalt);

/**
 * Only the bowl and its rings are turned; post and aerial stay as drawn. The bowl is an ellipse of
 * 48 by 38, the same as the tray that takes its place.
 */
const dish =
  limb('M0 20V52', '#A9B2C8', 11) +
  put(shape('M-48 0a48 38 0 1 1 0 1Z', '#E2CEA8', 5) + stroke('M-39 0a39 30 0 1 1 0 1M-18 0a18 14 0 1 1 0 1', 2, '#B9A07E'), { turn: 24 }) +
  stroke('M-30-6L26-40L16 26M26-40L0 0', 3.5) +
  shape(box(18, -52, 20, 18, 4), '#A9B2C8', 3.5);

/**
 * The fan is moved to -14, the middle of its disc; the blades reach 22 and so stay inside the
 * radius of 25.
 */
const airCon =
  shape(box(-48, -32, 96, 64, 5), '#FFE9B8', 4) +
  shape(discs([[-14, 0, 25]]), '#C9A878', 3) +
  put(around(3, fill('M0 0Q-16-12 0-22Q12-14 0 0Z', timber)), { x: -14 }) +
  stroke('M-39 0H11M-14-25V25M22-18h18M22-6h18M22 6h18M22 18h18M-32 32v8M32 32v8', 2.6, timber) +
  shape('M40 44q-7 12 0 12t0-12Z', '#9FE6F5', 2);

/**
 * The lamps sit at -42, 0 and 42, close to the 44 between the lanterns of stringOf, and both have
 * the same three colours in the same order.
 */
const trafficLight =
  stroke('M0-76v20', 3) +
  shape(box(-27, -66, 54, 134, 12), '#34407E', 4) +
  [colours.red, colours.yellow, colours.green]
    .map((colour, i) => shape(discs([[0, (i - 1) * 42, 17]]), colour, 3) + stroke(`M-20 ${(i - 1) * 42 - 8}q20-26 40 0`, 4))
    .join('') +
  stroke('M0 70v20M-4 70l-3 20M4 70l3 20', 3, colours.red);

/** The two aerials do for ears. */
const astronaut = (suit: string, line: string, visor: string) => {
  // Fills first and outlines afterwards, so that the line can have a colour of its own: pale in
  // the scene, dark in the likeness.
  const part = (d: string, colour = suit) => fill(d, colour) + stroke(d, 3, line);
  // From back to front: the head covers the feet of the aerials, and the arm lies across the pole
  // at x 44 as if holding it.
  return (
    part(box(-34, -8, 26, 44, 6)) +
    both(part(box(6, -76, 9, 40, 4)) + part(box(3, 30, 18, 28, 7))) +
    part(box(-21, -6, 42, 44, 12)) +
    stroke('M44 56V-34', 3, line) +
    part('M44-34h26l-7 10l7 10H44Z', visor) +
    part(box(12, 2, 36, 14, 7)) +
    part(discs([[0, -24, 25]])) +
    part(box(-15, -36, 34, 24, 11), visor) +
    part(box(-11, 10, 18, 13, 2), visor)
  );
};

/**
 * The hull is painted after the tower and the shaft and hides where they begin; the portholes
 * follow at -26, -2 and 22.
 */
const submarine =
  stroke('M-2-30V-50h-12', 6) +
  stroke('M44 0h14M58-14V14', 5) +
  shape(box(-14, -32, 28, 20, 5), persimmon, 3.5) +
  solid(box(-50, -18, 98, 38, 19), persimmon, '', 3) +
  times(3, (i) => shape(discs([[-26 + i * 24, 0, 7]]), '#FFFFFF', 2.5)) +
  dot(72, -8, 4, '#BFE6FF') +
  dot(78, -20, 3, '#BFE6FF');

/**
 * The strings run down to y 20, two below the top of the parcel, which is drawn later and covers
 * their ends.
 */
const drone =
  both(stroke('M0-14H42v-14', 6) + shape('M18-30a24 4 0 1 1 0 1Z', porcelain, 2.5) + stroke('M10 0L18 20', 2.5)) +
  shape(box(-22, -24, 44, 24, 10), porcelain, 4) +
  dot(0, -11, 6) +
  dot(-42, -14, 4.5, colours.red) +
  shape(box(-24, 18, 48, 32, 4), colours.red, 4) +
  mooncake(0, 34, 12);
/**
 * The parcel is the drone's, 24 further left and on a single string, so the gift stays when its
 * bearer changes.
 */
const magpie =
  stroke('M-24 0V20', 2.5) +
  shape(box(-48, 18, 48, 32, 4), colours.red, 4) +
  mooncake(-24, 34, 12) +
  shape('M20-16L64-4L58 8L16-4Z', cobalt, 3.5) +
  solid('M-34-22Q-30-42-14-36Q0-24 28-18Q18 4-8 0Q-30-4-34-22Z', hair, fill('M-20-12Q0-20 16-4L-10 4Z', '#FFFFFF'), 2) +
  shape('M-4-24Q0-60 34-62Q30-34 12-18Z', porcelain, 3.5) +
  shape('M-33-28l-14 6l15 4Z', colours.yellow, 2.5) +
  dot(-24, -28, 3.5, '#FFFFFF');

/**
 * The note and its pin are put as one piece, so they tilt by 8 together.
 */
const fridge =
  solid(box(-46, -90, 92, 184, 12), '#DDF2F0', stroke('M-46-24H46M-32-62v24M-32-8v36', 5)) +
  put(shape(box(-14, -16, 28, 32, 2), '#FFF3B0', 2) + stroke('M-6-6v14M2-6v10M8-6v14', 2) + dot(0, -16, 4, colours.red), {
    x: 14,
    y: 22,
    turn: 8,
  }) +
  put(around(6, stroke('M0 0V-13', 3, colours.blue)), { x: 12, y: -56 });

/** Last winter's ice, with a melon on top. */
const iceBlock = (x: number, y: number, turn: number) =>
  put(solid(box(-27, -26, 54, 52, 8), '#BFEAFA', stroke('M-16 4L-2-14M-10 14L10-12', 4, '#FFFFFF'), 4), { x, y, turn });
/**
 * Built from the ground up: the upper block reaches down to 44, over the lower ones that begin at
 * about 42, and the melon's foot at -4 lies over the top of that block at -8.
 */
const iceStore =
  fill(puff(0, 94, 62, 8, 7), '#9FE6F5') +
  iceBlock(-29, 68, -5) +
  iceBlock(30, 69, 4) +
  iceBlock(2, 18, -9) +
  solid('M-48-40a48 36 0 1 1 0 1Z', '#6FBF5A', stroke('M-48-40H48M-44-52Q0-70 44-52M-44-28Q0-10 44-28', 6, '#2F7F4E'), 5);

/**
 * The order matches the numbers used elsewhere: 1, 2 and 4 are the things in use in the level and
 * the has of the family, 11 is the drone and 12 the fridge. An entry put in between would shift
 * those after it, so those numbers would have to change as well.
 */
export const gadgets: Gadget[] = [
  {
    spot: [460, 1112, 124, 92],
    modern: slats + writing + thumbs + halo(14, -20, 60, '#9FE6FF', 0.6) + put(phone, { x: 14, y: -4, turn: 5, scale: 0.85 }),
    ancient: slats + writing + thumbs,
    likeness: put(phone, { scale: 1.45 }),
  },
  {
    spot: [694, 1112, 162, 116],
    modern: headphones,
    likeness: dot(0, 0, 62, '#C9D6F6') + put(headphones, { scale: 0.72 }),
    ancient: bun(shape(discs([[-6, -56, 20]]), hair, 4) + stroke('M-24-50l22 14l18 12M-2-36l14 24', 5, colours.red)),
  },
  { spot: [566, 1190, 88, 110], modern: sprig + thermos, ancient: sprig + gourd, likeness: put(thermos, { scale: 1.3 }) },
  {
    spot: [202, 1224, 150, 140],
    modern: held(guitar) + strumming,
    ancient: held(lute) + strumming,
    likeness: put(held(guitar), { x: -12, y: 14, scale: 0.8 }),
  },
  { spot: [222, 1374, 130, 88], modern: vacuum, ancient: animal('turtle', { y: 36, scale: 0.55 }) },
  { spot: [190, 656, 110, 110], modern: dish, ancient: tray(colours.yellow) },
  { spot: [60, 796, 110, 90], modern: airCon, ancient: lattice(-40, -30, 80, 60) },
  {
    spot: [620, 794, 90, 150],
    modern: trafficLight,
    ancient: stringOf([colours.red, colours.yellow, colours.green]),
    likeness: put(trafficLight, { scale: 0.8 }),
  },
  {
    spot: [548, 462, 120, 140],
    modern: astronaut('#FBDF94', '#DDAA4E', '#EDBE62'),
    ancient: animal('rabbit', { pose: 'sit', face: 'laugh', y: 60, x: 10, scale: 0.5 }),
    likeness: put(astronaut('#FFFFFF', '#3B1B20', colours.blue), { x: -12, y: 8, scale: 0.9 }),
  },
  { spot: [772, 1384, 140, 96], modern: submarine, ancient: koi(colours.yellow) },
  { spot: [676, 606, 130, 110], modern: drone, likeness: dot(0, 6, 62, '#8FA8E6') + put(drone, { scale: 0.9 }), ancient: magpie },
  { spot: [190, 906, 120, 200], modern: fridge, ancient: iceStore, likeness: put(fridge, { scale: 0.66 }) },
];
