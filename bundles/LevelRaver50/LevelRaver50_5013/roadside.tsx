/** A slope above a lake, and the caravan that got no further. One stone holds it there. */
import { animal, both, box, clear, dot, effect, fill, inked, inside, limb, puff, put, shadow, shape, solid, stroke, wash } from 'art';
import { brushwork, dice, discs, halo, oval, times, vignette } from 'art/places/brush';
import { type LightName, painted, tone } from 'art/places/light';
import { mountains, sky, water } from 'art/places/nature';

/**
 * The sprigs all draw from this one roll: lavender takes a number for the height, then sprig takes
 * one for the colour.
 */
const roll = dice(4);
/**
 * y is the top of the stalk, which runs down 90 from there. The seven blossoms alternate 5 to the
 * left and right, from y - 30 with radius 6 to y + 24 with radius 9. They form one path, so a
 * sprig has one colour.
 */
const sprig = (x: number, y: number) =>
  stroke(`M${x} ${y + 90}V${y}`, 4, '#5E9A6C') +
  (
    <path
      d={discs(Array.from({ length: 7 }, (_, i) => [x + (i % 2 ? 5 : -5), y - 30 + i * 9, 6 + i * 0.5]))}
      fill={roll() < 0.5 ? '#8E62DC' : '#B48CF4'}
    />
  );

/**
 * Sprigs stand 20 apart. 12 from -170 reach x 50, 12 from 700 reach 920, and 55 from -170 reach
 * 910, which is the full width.
 */
const lavender = (x: number, y: number, count: number) => times(count, (i) => sprig(x + i * 20, y + roll(-22, 22)));

/**
 * Layers go from far to near: sky, mountains, water, meadow, path, lavender. The water starts at
 * 360, above the foot of the mountains, and the meadow covers it from 470 down. Shapes run from x
 * -175 to 925, well to either side of the middle at 375.
 */
const shore = (light: LightName) =>
  painted(light, 'outdoors', () => (
    <>
      {sky({ horizon: 380, clouds: 2 })}
      {mountains(372, 110, '#8E86DC', { seed: 6 })}
      {water(360, 330)}
      {fill('M-175 470Q200 470 480 540T925 590V1534H-175Z', wash([tone('#C8EC78'), ['#84C85A', 0.4], '#4E9E58']))}
      {fill('M-175 560Q200 540 520 596Q600 640 380 664Q100 690 -175 680Z', '#F4DCA8', 0.9)}
      {brushwork(-170, 700, 1090, 800, ['#E6F6A0', '#3E8A50'])}
      {halo(375, 1220, 400, '#FFE6A8', 0.75, 130)}
      {lavender(-170, 800, 12) + lavender(700, 800, 12) + lavender(-170, 1390, 55)}
      {vignette(0.2)}
    </>
  ));
/**
 * Both pictures come from the same drawing, so the scene can lay the evening over the day and the
 * shoreline stays where it is.
 */
export const afternoon = shore('day');
export const sundown = shore('evening');

/** The torch does reach it. */
export const dazzledMoon =
  halo(0, 0, 120, '#FFF6B0', 0.7) +
  <circle r={60} {...inked('#FFF0A0')} /> +
  dot(-26, -36, 8, '#F0D470') +
  dot(38, 26, 7, '#F0D470') +
  both(shape('M5 -16H42Q44 14 22 14T5 -16Z', '#34305C', 4) + stroke('M0 -12H58', 5)) +
  stroke('M-16 34Q-8 26 0 33T16 32', 5);

// ---------------------------------------------------------------- the caravan; the ground is at y 0

const [orange, cream, steel, wood] = ['#FF7A3A', '#FFF3DC', '#8C96BE', '#C98A58'];
/**
 * The hull ends at y -44, above the ground; the tyre fills the space below. The orange band is
 * drawn wider than the hull, with its upper edge under the stripe at -132.
 */
const hull = 'M-90 -310H70Q226 -310 226 -150V-90Q226 -44 180 -44H-190Q-226 -44 -226 -90V-170Q-226 -310 -90 -310Z';
/**
 * One outline with three uses in body: it bounds what is seen in the window, it is filled with
 * light, and it is traced as the frame. Changing it here keeps the three together.
 */
const pane = box(-62, -274, 214, 116, 26);
/**
 * inWindow is drawn over the lit pane in the hull's coordinates. Frame and sill follow, so they
 * cover the edge of whoever looks out.
 */
const body = (inWindow: string) => (
  <>
    {limb('M-220 -58H-290', steel, 13)}
    {solid(box(-50, -328, 90, 24, 8), steel, '', 4)}
    {solid(hull, cream, fill('M-230 -132H230V0H-230Z', orange) + stroke('M-230 -132H230', 12, '#2FB8B0'), 12)}
    {solid('M-186 -52V-220Q-186 -262 -142 -262T-98 -220V-52Z', '#2FB8B0', '', 6)}
    <circle cx={-142} cy={-212} r={24} {...inked('#BFE8FF', 5)} />
    {dot(-112, -146, 7)}
    {inside(pane, fill(pane, '#FFE2A0'), inWindow)}
    {stroke(pane, 6)}
    {shape(box(-70, -164, 230, 13, 5), wood, 4)}
    {shape(box(212, -110, 16, 32, 6), '#EE4450', 4)}
  </>
);
/**
 * The tyre is 128 wide above and 172 at the ground, which is what makes it look flat. Five spokes,
 * 72 degrees apart, go round the hub at y -50.
 */
const flatTyre = (
  <>
    {shape('M-78 -50V-58A78 76 0 0 1 78 -58V-50Z', '#2B2A42')}
    {solid(
      'M-64 -58A64 64 0 0 1 64 -58C64 -38 90 -28 86 -10Q84 0 70 0H-70Q-84 0 -86 -10C-90 -28 -64 -38 -64 -58Z',
      '#5A5678',
      stroke('M-66 -66l14 3M-52 -96l11 9M-26 -118l6 13M26 -118l-6 13M52 -96l-11 9M66 -66l-14 3', 6, '#2B2A42'),
    )}
    <circle cy={-50} r={38} {...inked(cream)} />
    {times(5, (i) => put(stroke('M0 -12V-34', 9, steel), { y: -50, turn: i * 72 }))}
    <circle cy={-50} r={12} {...inked(steel, 4)} />
  </>
);
/**
 * The neck runs down to y -140, past the pane's lower edge at -158, so the goat doesn't appear to
 * end above the sill.
 */
const stowaway = limb('M104 -190L116 -140', '#F4F0F0', 54) + animal('goat', { crop: 'head', face: 'smug', scale: 0.72, x: 100, y: -204 });
/**
 * Only the body leans by 3 degrees. The tyre is placed separately and stays level on the ground,
 * painted over the hull.
 */
export const caravan = put(body(stowaway), { turn: 3 }) + put(flatTyre, { x: 60 });

/** The water is at y 0. */
export const adrift = (
  <>
    {shape(oval(0, -2, 186, 24), '#D6F2FF', 0)}
    {inside(box(-300, -400, 600, 400, 0), put(body(''), { scale: 0.66, turn: 10, y: 74 }))}
    {animal('goat', { face: 'smug', scale: 0.5, x: 14, y: -128 })}
    {times(7, (i) => shape(puff(-138 + i * 48, 2, 28, 10, 6), '#FFFFFF', 3.5))}
  </>
);
export const splash = effect('splash', { scale: 1.5 });

// ---------------------------------------------------------------- the camp

/** From the foot of its pole. */
export const washingLine = stroke('M0 -306Q110 -262 420 -330', 4) + limb('M0 0V-316', wood, 12);
/**
 * Stripes lie at x -72, -36, 0, 36 and 72. The round top comes after the cloth to hide where they
 * begin, and the bucket comes last to stand on it.
 */
export const table =
  shadow(60) +
  both(limb('M-44 0L40 -130', steel, 10)) +
  solid(
    'M-84 -160L-92 -104Q0 -76 92 -104L84 -160Z',
    '#FFFFFF',
    stroke(
      times(5, (i) => `M${-72 + i * 36} -160V-80`),
      16,
      '#FF8A8A',
    ),
    5,
  ) +
  shape(oval(0, -160, 84, 36), '#FFF6F0') +
  put(solid('M-28 -72H28Q44 -30 26 0H-26Q-44 -30 -28 -72Z', '#5A8AE8', stroke('M-40 -40H40', 8, '#FFFFFF')), { y: -176 });
export const flames =
  shape('M-84 0Q-100 -40 -66 -66Q-60 -40 -44 -42Q-36 -70 -10 -84Q-6 -50 14 -46Q30 -56 44 -78Q96 -40 84 0Z', '#FF8A2B', 4) +
  fill('M-50 0Q-56 -26 -36 -30Q-20 -20 -10 -48Q10 -16 36 -40Q58 -20 50 0Z', '#FFE25A');
/**
 * The scene places this at the same spot as the flames but after them, so logs and bar lie in
 * front of the fire.
 */
export const grill =
  both(limb('M-70 16L64 -6', '#8A5A3A', 20) + limb('M112 -62L128 14', '#4A4664', 10)) + limb('M-134 -62H134', '#4A4664', 11);
export const handbag =
  shadow(64) + solid('M-48 -62H48L60 -8Q60 0 50 0H-50Q-60 0 -60 -8Z', '#8E62DC') + limb('M-26 -48C-26 -8 26 -8 26 -48', '#FFD34E', 9);

// ---------------------------------------------------------------- the boxes, standing on 0, 0

export const wrapping = { his: '#3FA8F0', hers: '#FF6F9E' };
const ribbon = '#FFD83A';
/**
 * half is half the width. The dots span -165 to 165 whatever the width, enough for the widest wall
 * at 128 to each side, and alternate between y -66 and -28.
 */
const wall = (colour: string, half: number) =>
  solid(
    box(-half, -96, half * 2, 96, 8),
    colour,
    times(12, (i) => dot(-165 + i * 30, i % 2 ? -28 : -66, 7, clear('#FFFFFF', 0.5))) + fill(box(-16, -100, 32, 100, 0), ribbon),
  );
/**
 * Its origin is the box's upper edge. It is 104 wide to each side against the wall's 94, and it
 * reaches 4 below the edge, so no gap shows when it is shut.
 */
const lid = (colour: string) =>
  both(solid('M0 -44C40 -104 84 -56 52 -38Q30 -30 0 -44Z', ribbon, fill('M16 -46C40 -76 58 -50 16 -46Z', '#B8741E'), 5)) +
  shape(box(-13, -58, 26, 28, 8), ribbon, 5) +
  solid(box(-104, -32, 208, 36, 8), colour, fill(box(-16, -34, 32, 40, 0), ribbon));
/**
 * The dark inside of the wide box. It has to be painted first, then the contents, then boxFront,
 * whose upper edge at -96 covers its lower edge at -92.
 */
export const boxBack = shape('M-126 -92L-112 -132H112L126 -92Z', '#6A3A62');
export const boxFront = (colour: string) => wall(colour, 128);
export const shutBox = (colour: string) => wall(colour, 94) + put(lid(colour), { y: -96 });
/**
 * Inside, contents and wall are layered in one picture, so contents show only above the wall's
 * edge. side is 1 or -1 and lays the lid, smaller and turned by 64 degrees, to the right or left
 * of the box.
 */
export const openedBox = (colour: string, side: number, contents: string) =>
  shape('M-92 -92L-80 -122H80L92 -92Z', '#6A3A62') +
  contents +
  wall(colour, 94) +
  put(lid(colour), { x: side * 124, y: -10, turn: side * 64, scale: 0.72 });
