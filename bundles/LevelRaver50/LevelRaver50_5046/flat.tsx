/** Her flat: graph paper, squiggles and no two things of one colour. */
import { animal, both, box, clear, dot, fill, limb, put, shadow, shape, solid, star, stroke, swatch, thing, wash } from 'art';
import { band, dice, halo, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { can, flavours } from './cans';

/**
 * Where the wall meets the floor. The scene stands the door on it and sets the fridge and the sofa
 * a little in front, so they move along when it changes.
 */
export const horizon = 790;
/**
 * Matched by position, so a colour put in between would rename those after it.
 */
const [black, pink, teal, yellow] = ['#34304E', '#FF7CB4', '#2CC4BC', '#FFD83E'];

/**
 * Four half waves of 22 run from -45 to 43, nearly centred on 0, so that a turn spins the line
 * about its own middle.
 */
const squiggle = (x: number, y: number, turn: number, colour: string, width = 9) =>
  put(stroke('M-45 0q11 -22 22 0t22 0t22 0t22 0', width, colour), { x, y, turn });
/**
 * Depths below the horizon. The steps grow from 44 to 164, which makes the tiles look nearer
 * towards the bottom; nine edges bound eight rows.
 */
const rows = [0, 44, 98, 164, 244, 340, 456, 596, 760];
/**
 * Column 0 stays at 375, the middle of the picture, at every depth, while the others fan out:
 * column 1 is at 459 on the horizon and at about 558 at depth 760.
 */
const across = (column: number, depth: number) => 375 + column * (84 + depth * 0.13);
const tiles = times(8, (row) =>
  times(16, (i) => {
    // i runs from 0 to 15 and the columns from -8 to 7, as many on the left as on the right. Even
    // at the horizon, where tiles are narrowest, they reach from -297 to 1047, past both ends of
    // the wall.
    const [column, far, near] = [i - 8, rows[row], rows[row + 1]];
    const corners = `M${across(column, far)} ${horizon + far}H${across(column + 1, far)}L${across(column + 1, near)} ${horizon + near}H${across(column, near)}Z`;
    // Every other tile is left out, and the pale floor band painted before shows through as the
    // second colour.
    return (i + row) % 2 ? fill(corners, '#FFB4D2') : '';
  }),
);

/**
 * Painted from back to front: the graph paper lies under the big shapes and the floor band under
 * its tiles. The white strip comes after both wall and floor, from 26 above the horizon to 2
 * below, and so covers their seam. The halo is placed about where she stands in the scene.
 */
export const room = painted('day', 'indoors', () => (
  <>
    {band(-200, horizon + 200, wash(['#DCD8F0', ['#FCFAFF', 0.45], '#E8E4F6']))}
    {stroke(
      times(23, (i) => `M${-175 + i * 50} -200V${horizon}M-175 ${horizon - i * 50}H925`),
      2.5,
      clear(black, 0.3),
    )}
    {dot(400, 500, 190, yellow)}
    {fill('M-175 -200H330L-175 420Z', teal)}
    {fill('M925 -200V330L420 -200Z', pink)}
    {squiggle(430, 280, -20, black) +
      squiggle(498, 470, 50, pink, 12) +
      squiggle(-80, 560, 70, black) +
      squiggle(830, 520, -60, teal, 12) +
      squiggle(380, 20, 10, black)}
    {fill('M282 300L330 250L346 320Z', '#7A5CE0')}
    {band(horizon, 750, '#FFE6EE')}
    {tiles}
    {band(horizon - 26, 28, '#FFFFFF')}
    {times(28, (i) => fill(`M${-180 + i * 40} ${horizon + 2}l12 -28h20l-12 28Z`, black))}
    {band(horizon, 60, wash([clear('#5A2A75', 0.3), clear('#5A2A75', 0)]))}
    {halo(360, 1236, 260, '#7A4CC8', 0.3, 70)}
    {vignette(0.2)}
  </>
));

/**
 * Both arrowheads point right. They show which way to slide, so the cupboard door uses them as
 * they are and the fridge handle flipped, in step with the directions in initTouchNode.
 */
const chevrons = (colour: string) => stroke('M-16 -15l15 15l-15 15M6 -15l15 15l-15 15', 7, colour);
/**
 * Strokes lie up to wide and tall away from the middle on either side, so the sofa's 140 and 50
 * make a patch of 280 by 100.
 */
function sprinkles(wide: number, tall: number, colour: string) {
  const roll = dice(wide);
  return times(22, () => put(stroke('M-5 0H5', 4, colour), { x: roll(-wide, wide), y: roll(-tall, tall), turn: roll(0, 180) }));
}

// ---------------------------------------------------------------- on the left: a cupboard above the fridge

export const cupboard = solid(
  box(-112, -66, 224, 132, 8),
  '#7A5CE0',
  fill(box(-102, -56, 204, 112, 4), black) + fill(box(0, -56, 102, 112, 4), '#B8A4F4') + stroke('M-104 58H104M-104 -58H104', 5, '#FFFFFF'),
  0,
);
/**
 * One picture serves for shut and open. The door covers one half of the cupboard, and the scene
 * shows it again 100 further right, over the other half.
 */
export const cupboardDoor =
  solid(box(-53, -55, 106, 110, 4), yellow, put(chevrons(black), { x: 10 }), 5) + shape(box(-41, -24, 14, 48, 7), black, 3);

/**
 * Shared by the shut and the open fridge, as are the feet, so that nothing jumps when one replaces
 * the other.
 */
const fridgeBody = box(-82, -340, 164, 332, 30);
const fridgeFeet = shadow(92) + both(limb('M52 -10V-2', black, 18));
export const fridge =
  fridgeFeet + solid(fridgeBody, teal, stroke('M-82 -290H82', 5) + put(thing('snowflake', { size: 56 }), { x: -14, y: -236 }));
export const fridgeHandle = limb('M0 -46V46', '#FFFFFF', 17) + put(chevrons('#FFFFFF'), { x: -60, y: 20, flip: true });
/**
 * The shelf is 168 above the floor point. With the fridge at y 804 that is 636, and the cans at y
 * 590 reach down to 632, so they stand on it; move the shelf and they float.
 */
export const openFridge = (
  <>
    {fridgeFeet}
    {solid(fridgeBody, teal, stroke('M-82 -290H82', 5))}
    {solid(
      box(-68, -280, 136, 258, 12),
      '#E4FAFF',
      stroke('M-70 -168H70', 7, '#8CCCE4') + thing('cheese', { size: 70, y: -128, x: -20 }) + thing('carrot', { size: 66, y: -60, x: -16 }),
      0,
    )}
    {solid('M-82 -290L-128 -272V8L-82 -16Z', '#24A8A4', '', 3)}
  </>
);

// ---------------------------------------------------------------- on the right: the fish above the door

export const tank =
  solid(
    box(-122, -66, 244, 132, 12),
    '#8CE0F4',
    fill('M-122 -66H122V-46Q90 -54 60 -46T0 -46T-60 -46T-122 -46Z', '#E4FAFF') +
      fill('M-122 48Q0 36 122 48V66H-122Z', '#F6DC9A') +
      stroke('M-100 50q-12 -18 0 -34t0 -30M-82 50q10 -14 0 -30', 7, '#38B860') +
      dot(20, -24, 5, '#FFFFFF') +
      dot(30, -36, 3, '#FFFFFF'),
    0,
  ) + shape(box(-134, 64, 268, 14, 6), black, 4);
/**
 * Kept apart from the tank because swim moves and mirrors it alone.
 */
export const fish = animal('fish', { scale: 0.46, y: 28 });

/**
 * Both doors start from this outline, with the sill at y 0, so either can be put straight on the
 * horizon and the opening stays where it was.
 */
const doorway = 'M-78 0V-300A78 78 0 0 1 78 -300V0Z';
export const door =
  solid(doorway, '#3F6CE8', fill('M-78 0V-70L-52 -100L-26 -70L0 -100L26 -70L52 -100L78 -70V0Z', yellow)) +
  shape('M0 -326a36 36 0 1 0 .1 0Z', '#CFF0FF') +
  shape('M-52 -190a12 12 0 1 0 .1 0Z', pink, 5) +
  shape(box(-22, -160, 64, 18, 5), '#FFFFFF', 4);
export const openDoor =
  solid(doorway, '#FFE9A8', fill('M-78 -50H78V0H-78Z', '#D8A868'), 0) + solid('M78 -320L108 -330V14L78 0Z', '#3F6CE8', '', 3);

// ---------------------------------------------------------------- in between

export const frame = solid(
  box(-54, -68, 108, 136, 4),
  black,
  fill(box(-44, -58, 88, 116, 2), '#FFF06A') + fill(star(12, 62, 0.55), '#FF9CC8'),
  0,
);
/**
 * The order gives the depth: feet, back, seat and last the arms, each covering the edges of what
 * came before.
 */
export const sofa = (
  <>
    {shadow(180)}
    {both(shape('M120 -30a16 16 0 1 0 .1 0Z', yellow, 5))}
    {solid(
      'M-146 -70V-130Q-146 -190 -76 -190Q-20 -190 0 -156Q20 -190 76 -190Q146 -190 146 -130V-70Z',
      '#A8E8DC',
      put(sprinkles(140, 50, '#FFFFFF'), { y: -130 }),
    )}
    {solid(box(-156, -84, 312, 58, 20), '#C8F4EA')}
    {both(
      solid(
        box(138, -116, 36, 92, 18),
        '#FFFFFF',
        times(4, (i) => stroke(`M130 ${-100 + i * 22}H180`, 9, black)),
        0,
      ),
    )}
  </>
);
/**
 * It shows the flavour that the shop sells and the courier brings; all three use index 9.
 */
export const phone = put(
  solid(
    box(-28, -48, 56, 96, 11),
    black,
    fill(box(-21, -38, 42, 74, 4), '#FFD83E') + put(can(flavours[9]), { scale: 0.5, y: -6 }) + fill(box(-15, 22, 30, 9, 4), '#38B860'),
    0,
  ) + shape('M26 -56a11 11 0 1 0 .1 0Z', '#F2454F', 4),
  { turn: -10 },
);

export const skateboard =
  shadow(96, 0, 40) + both(shape('M54 10a15 15 0 1 0 .1 0Z', yellow, 5)) + limb('M-94 -12Q-82 4 -60 4H60Q82 4 94 -12', teal, 18);
const spines = (x: number, y: number) => stroke(`M${x - 5} ${y - 5}l5 7l6 -7`, 3, '#1E6A3E');
/** It does what she does. */
export const cactus = (
  <>
    {shadow(52)}
    {limb('M0 -104H-34V-136M0 -90H34V-112', '#48B868', 25)}
    {limb('M0 -60V-150', '#48B868', 48)}
    {spines(-6, -92) + spines(10, -76) + dot(-9, -140, 4) + dot(9, -140, 4) + stroke('M-7 -126Q0 -119 7 -126', 3)}
    {solid(
      'M-42 -58H42L32 0H-32Z',
      '#FFFFFF',
      times(5, (i) => stroke(`M${-60 + i * 26} 4l24 -66`, 9, black)),
      0,
    )}
  </>
);
/**
 * Crack and hole share this outline and are put at one spot, so the hole opens exactly where the
 * tile was.
 */
const tile = 'M-70 -38H62L86 36H-62Z';
/** One tile is in pieces. */
export const crack =
  shape(tile, '#FF9CC4', 4) +
  stroke('M4 4L-22 -8L-34 2L-66 -10M4 4L-14 18L-10 26L-30 36M4 4L30 12L36 26L56 36M4 4L36 -10L50 -4L68 -16M4 4L-4 -20L8 -38', 5) +
  shape('M-14 2L6 -6L28 10L2 18Z', black, 3);
export const hole =
  solid(tile, '#2A2040', fill('M-72 -40H64L70 -20H-68Z', '#8C84A8'), 0) +
  shape('M-70 -38H-36L-52 -22L-50 -8L-66 0ZM86 36H44L60 22L62 8L74 0Z', '#FF9CC4', 4) +
  shape('M-104 20L-78 12L-84 38ZM76 -44L102 -36L84 -22Z', '#FF9CC4', 4);
/**
 * Drawn around its own middle, so that one shape does for all three sizes. The small ones below
 * are also set higher, which makes them look further away.
 */
const puddle = (x: number, y: number, scale: number) =>
  put(
    fill('M-120 0Q-130 -22 -70 -22Q-30 -36 30 -24Q110 -30 104 -6Q150 10 80 20Q30 36 -30 22Q-110 28 -120 0Z', '#FFA84E') +
      stroke('M-84 -6Q-60 -14 -30 -12M40 12H66', 5, '#FFF0C0') +
      dot(84, -10, 8, '#FFFFFF') +
      dot(70, -16, 5, '#FFFFFF'),
    { x, y, scale },
  );
export const puddles = puddle(-20, 0, 1.3) + puddle(-250, -60, 0.6) + puddle(210, -96, 0.55);

// ---------------------------------------------------------------- the shop in her phone

export const dusk = swatch('#1B0D32');
/**
 * The purple head and the white foot are left empty for the title and the buy button, which the
 * scene lays over them. Drawings count y downwards and nodes upwards: the head at -350 to -230 is
 * where the title at 288 goes.
 */
export const shop = (
  <>
    {solid(box(-220, -380, 440, 760, 54), black, '', 0)}
    {solid(
      box(-196, -350, 392, 700, 32),
      '#FFFFFF',
      fill('M-200 -350H200V-230H-200Z', '#7A5CE0') +
        fill('M-200 -230H200V150H-200Z', '#B8F4EC') +
        put(fill(star(14, 176, 0.7), yellow), { y: -40 }),
      0,
    )}
    {put(can(flavours[9]), { y: -40, scale: 2.5, turn: 10 })}
    {times(5, (i) => put(shape(star(5, 20), yellow, 4), { x: -96 + i * 48, y: 184 }))}
    {shape('M206 -408a38 38 0 1 0 .1 0Z', '#F2454F') + stroke('M192 -384l28 28m0 -28l-28 28', 9, '#FFFFFF')}
  </>
);
