/** The shop's photo corner: a cup as tall as the room, full of pearls, under a tap that nobody takes for a real one. */
import { animalRig, body, box, clear, dot, fill, inside, limb, put, shape, solid, stroke, wash } from 'art';
import { dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

/**
 * The first colours not only her cup but also the drop, the stream and the tea in the giant cup;
 * the second is his.
 */
export const [milkTea, taro, strawberry] = ['#E9B47C', '#B99BE8', '#FF9DB8'];
const cream = '#FFF8E8';

/** An ordinary cup of it, 100 high, around its middle. */
export const cup = (colour: string, scale = 1) => {
  // Scales each number and joins them for a path: at scale 1.5, -36 and -46 become "-54 -69".
  const at = (...numbers: number[]) => numbers.map((n) => n * scale).join(' ');
  const pearls = [
    [-16, 40],
    [0, 41],
    [16, 40],
    [-9, 27],
    [8, 27],
    [-20, 18],
    [21, 21],
  ].map(([x, y]) => dot(x * scale, y * scale, 6.5 * scale, '#4A2A28'));
  // The straw comes first, so cup and lid cover its lower end. The outlines and the lid's height
  // of 12 are not scaled: at 1.5 the lid is 123 wide and still 12 high.
  return (
    limb(`M${at(6, -44)}L${at(16, -78)}`, '#FF5F7A', 12 * scale) +
    solid(
      `M${at(-36, -46)}L${at(36, -46)}L${at(27, 50)}L${at(-27, 50)}Z`,
      colour,
      fill(box(-40 * scale, -50 * scale, 80 * scale, 24 * scale, 2), cream) + pearls.join(''),
      5,
    ) +
    shape(box(-41 * scale, -53 * scale, 82 * scale, 12, 5), '#FFFFFF', 5)
  );
};

/**
 * Two half circles from the leftmost point. Outline and glint grow with the radius, so a pearl of
 * 40 has a glint 6.8 wide and small ones are not smothered by theirs.
 */
const pearl = (x: number, y: number, radius: number, colour: string) =>
  body(
    `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`,
    colour,
    '',
    radius * 0.2,
  ) +
  stroke(
    `M${x - radius * 0.6} ${y - radius * 0.2}q${radius * 0.1} ${-radius * 0.36} ${radius * 0.44} ${-radius * 0.44}`,
    radius * 0.17,
    clear('#FFFFFF', 0.55),
  );

/**
 * Left open at the top. The bottom's control point is at 1360, so the curve itself gets no lower
 * than 1315 in the middle. It serves both as a surface and as the edge at which the pearls are cut
 * off.
 */
const glass = 'M4 440L30 1270Q375 1360 720 1270L746 440Z';
/**
 * An oval from 4 to 746, the glass's upper corners; the two must be changed together, along with
 * the front outline in the picture below.
 */
const rim = 'M4 440a371 46 0 1 0 742 0a371 46 0 1 0 -742 0Z';
/**
 * Each pearl takes three numbers from it, for x, y and colour, so a change in the rows or their
 * length reshuffles those that follow.
 */
const roll = dice(7);
/**
 * Rows are 62 apart and pearls 80 high, so each row overlaps the one above. Odd rows are shifted
 * by 42, half a step. The heap is wider than the cup on purpose and relies on being cut to the
 * glass.
 */
const heap = times(7, (row) =>
  times(10, (i) =>
    pearl(
      i * 84 + (row % 2) * 42 - 20 + roll(-6, 6),
      930 + row * 62 + roll(-8, 8),
      40,
      ['#5C3634', '#70423A', '#4E3038'][Math.floor(roll(0, 3))],
    ),
  ),
);

/**
 * The order makes the depth: the back of the rim, then the straw, then tea and pearls, which bury
 * the straw's lower end. The last outline of the glass returns along the lower half of the rim
 * only, so that the front edge passes over what is inside.
 */
export const shop = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#7DBE6A', pattern: 'tiles', floor: 'tiles', floorColour: '#F7E3C0', horizon: 1130 })}
    {slab(226, 246, 216, 104, '#2F5A48', { round: 14 })}
    <g opacity={0.9}>{[milkTea, taro, strawberry].map((colour, i) => put(cup(colour), { x: 270 + i * 64, y: 306, scale: 0.6 }))}</g>
    {halo(375, 1310, 420, '#2C1A5C', 0.4, 60)}
    {fill(glass, wash([clear('#F4FFF0', 0.62), clear('#FFF3D8', 0.8)]))}
    {fill(rim, '#D8F0CE')}
    {stroke(rim, 16, '#FFFFFF')}
    {stroke('M610 1000L700 250', 64, '#FF5F7A')}
    <path d="M610 1000L700 250" stroke="#FFFFFF" stroke-width="64" stroke-dasharray="26 44" />
    {inside(glass, fill('M0 940H750V1400H0Z', '#D8924E'), heap)}
    {stroke('M4 440L30 1270Q375 1360 720 1270L746 440A371 46 0 0 1 4 440', 14, '#FFFFFF')}
    {stroke('M40 520L44 620', 16, clear('#FFFFFF', 0.8))}
    {vignette(0.22)}
  </>
));

/** The couple's sofa, standing on 0, 0. */
export const pudding = solid(
  'M-226 0L-208 -128Q-204 -150 -180 -150H180Q204 -150 208 -128L226 0Q0 26 -226 0Z',
  '#FFE08A',
  fill(`M-230 -160H230V-112${'q-23 30 -46 0'.repeat(10)}Z`, '#C8742E'),
);
/**
 * The number is the upper edge. With shells at -50 and -120, each 52 high, a strip of cream from
 * -68 to -50 stays visible between them.
 */
const shell = (y: number) => solid(box(-108, y, 216, 52, 26), '#9BD86E');
/** The friend's stool. */
export const macaron = shape(box(-98, -80, 196, 44, 18), cream) + shell(-50) + shell(-120);
/** A cup that was put down has sunk in a little. */
export const putDown = (art: string, turn: number) => put(art, { turn }) + pearl(-30, 70, 32, '#70423A') + pearl(30, 72, 32, '#5C3634');

/** Its mouth is at 0, 0. */
export const tap = (
  <>
    {limb('M-340 -62H-44Q0 -62 0 -18', '#F2B93E', 44)}
    {stroke('M-330 -72H-50', 7, '#FFF0B0')}
    {solid(box(-34, -22, 68, 24, 8), '#F2B93E', '', 4)}
    {limb('M-30 -84V-104M-58 -108H-2', '#F0474E', 16)}
  </>
);
/**
 * Hangs from 0, 0 and is 46 long, so swelling starts at the tap's mouth.
 */
export const drop = shape('M0 0C22 28 18 46 0 46S-22 28 0 0Z', milkTea, 5);
/**
 * The scene asks for "animation", the name given here to the rig's idle movement.
 */
export const cat = animalRig('calico', { pose: 'sit', face: 'smug', names: { animation: 'idle' }, scale: 0.6 });

// ---------------------------------------------------------------- when it runs

export const stream = solid('M-24 0H24Q30 130 24 240H-24Q-30 130 -24 0Z', milkTea, stroke('M-10 16V110M8 120V200', 6, '#FFE8C8'), 5);
/**
 * Rests on 0, 0 and rises to -98, so the scene can set it on the friend's head by its foot.
 */
export const whip = solid(
  'M-62 0C-80 -26 -54 -42 -44 -40C-50 -66 -22 -72 -12 -74Q0 -82 2 -98C30 -86 44 -66 38 -46C74 -42 78 -14 62 0Q0 18 -62 0Z',
  cream,
  stroke('M-44 -40Q0 -24 38 -46', 4, '#E8C4B4') + dot(-24, -14, 8, '#4A2A28') + dot(28, -18, 8, '#4A2A28') + dot(4, -54, 8, '#4A2A28'),
  5,
);
/** It stands on the cup's bottom, at 0, 0. */
export const tea = put(
  <>
    {fill('M22 870L36 1266Q375 1352 714 1266L728 870Z', wash([clear('#F6CE9C', 0.78), clear(milkTea, 0.8)]))}
    {shape(`M18 862${'q30 -30 59.5 0'.repeat(12)}L730 906${'q-30 26 -59.2 0'.repeat(12)}Z`, cream, 5)}
    {[
      [96, 980],
      [290, 950],
      [500, 1060],
      [650, 960],
      [340, 1130],
      [590, 1180],
      [170, 1210],
      [440, 1250],
    ].map(([x, y]) => pearl(x, y, 27, '#4A2A30'))}
  </>,
  { x: -375, y: -1310 },
);
