/** What stands in his flat, each around its middle: as he shows it, and as it is. */
import {
  around,
  both,
  box,
  colours,
  dot,
  fill,
  glint,
  inside,
  limb,
  person,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { oval, times } from 'art/places/brush';
import { gold, kraft, tape } from './flat';

/**
 * Both strings are drawn around 0, 0 and at one scale, so either can stand in the other's place
 * without a new position. They are plain strings, which is why parts are joined with + and
 * whatever comes later lies on top.
 */
export interface Forms {
  sham: string;
  truth: string;
}

/**
 * The tilt is taken from the position, so no angle has to be passed. The remainder keeps the sign
 * of x: -56 gives -16 degrees, 54 gives 14 and 6 gives 6. The stitches run from 4 outside the edge
 * to 4 inside it.
 */
const patch = (x: number, y: number, colour: string) =>
  put(shape(box(-17, -14, 34, 28, 3), colour, 3) + stroke('M-8-18v8M8-18v8M-8 10v8M8 10v8', 2.5), { x, y, turn: x % 20 });
/**
 * Twenty-two upright lines, 12 apart, from x -130 to 122 and y -120 to 120. The last two digits of
 * the colour are its alpha, about 13 percent, so the card's own colour shows through.
 */
const flutes = stroke(
  times(22, (i) => `M${i * 12 - 130}-120v240`),
  2,
  '#5A3A2A22',
);
/**
 * The flutes belong to the card's own coordinates, so they move and tilt with it, as on the
 * cabinet door that is put at a turn of 4.
 */
const card = (d: string, colour = kraft) => solid(d, colour, flutes);
const crimson = '#D02E4C';

/**
 * Cropped to the head and shrunk to fit the portrait's window. The ruff and shoulders are separate
 * shapes there, so he has to be added after them.
 */
const sitter = person({
  age: 'man',
  skull: 'long',
  nose: 'hooked',
  hair: 'wavy',
  hairColour: '#E8E2D8',
  beard: 'goatee',
  face: 'smug',
  crop: 'head',
  scale: 0.3,
  y: -6,
});
/**
 * In the true form, inside cuts the picture to a window 124 by 100. The shoulders may therefore
 * run down to y 88 although the window ends at 50. The same box is stroked again afterwards, so
 * that a clean line covers the cut.
 */
const draw: Forms = {
  sham: put(
    shape(box(-72, -60, 144, 120, 3), '#F4ECDC', 4) +
      stroke(`${oval(-6, -20, 16, 16)}M-6-4v30l-16 20m16-20l16 20M-30 4l24 4l24-10M-14-14q8-6 14 0`, 4, '#57424A') +
      stroke(`${oval(46, -34, 10, 10)}M46-52v4M28-34h4M46-16v-4M64-34h-4`, 4, colours.orange) +
      tape(-66, -56, -40) +
      tape(66, -56, 40),
    { turn: -4 },
  ),
  truth:
    solid(box(-82, -70, 164, 140, 8), gold, stroke(box(-72, -60, 144, 120, 4), 3, '#C9862C')) +
    inside(
      box(-62, -50, 124, 100, 2),
      fill(box(-62, -50, 124, 100, 2), '#3A4030'),
      shape(oval(0, 58, 44, 30), '#7A1F33', 3),
      shape(puff(0, 28, 32, 9, 12), '#FFFFFF', 3),
      sitter,
    ) +
    stroke(box(-62, -50, 124, 100, 2), 4) +
    both(shape(puff(76, -64, 11, 11, 5), gold, 4) + shape(puff(76, 64, 11, 11, 5), gold, 4)) +
    glint(-58, -66, 14),
};

/**
 * The point given is the upper tip, and the crystal hangs 30 below it.
 */
const crystal = (x: number, y: number) => put(shape('M0 0L8 14L0 30L-8 14Z', '#C8F2FF', 3), { x, y });
/**
 * The point given is the middle of the dish's upper edge. Wax rises 26 above it and the flame ends
 * 46 above, so candle(72, -12) reaches y -58.
 */
const candle = (x: number, y: number) =>
  put(
    shape(box(-5, -26, 10, 26, 2), '#FFFFFF', 3) +
      shape('M0-46Q11-30 0-27Q-11-30 0-46Z', colours.orange, 3) +
      shape('M-12 0H12Q0 14-12 0Z', gold, 3),
    { x, y },
  );
/**
 * The arms end at 72, -10 and 36, -20, and each candle is placed 2 higher, so that its dish covers
 * the arm's end. The gold body comes after the arms to hide where they meet in the middle. A new
 * arm needs its candle moved along with it.
 */
const light: Forms = {
  sham:
    card('M-24-56H24L72 6H-72Z') +
    shape('M-10 6V18C-34 40-20 64 0 64S34 40 10 18V6Z', '#EEE4B8', 5) +
    stroke('M-7 44l7-14l7 14', 3) +
    tape(30, -18, 50) +
    crystal(-50, 8),
  truth:
    both(
      limb('M0 14Q60 50 72-10M0 4Q30 20 36-20', gold, 11) +
        candle(72, -12) +
        candle(36, -22) +
        crystal(68, 16) +
        crystal(46, 32) +
        crystal(22, 34),
    ) +
    solid('M0-66Q12-50 6-30Q22 10 0 40Q-22 10-6-30Q-12-50 0-66Z', gold) +
    crystal(0, 42) +
    glint(58, 54, 14),
};

/**
 * For the true form one number fans the three copies: turn is the angle, and 0.8 of it is the
 * sideways shift, so 16 degrees goes with 12.8 to the right. The right-hand copy is drawn last and
 * lies on top.
 */
const book: Forms = {
  sham: put(
    solid(box(-38, -46, 76, 90, 5), '#7E8E84', fill('M-38-46h12v90h-12Z', '#5E6E68')) +
      shape('M22-46H38V-28Z', '#F4ECDC', 3) +
      shape(box(-16, -26, 40, 22, 2), '#E2D8C0', 3) +
      stroke('M-8-15h24', 3) +
      tape(4, 20, -20),
    { turn: 6 },
  ),
  truth:
    [-16, 0, 16]
      .map((turn) =>
        put(
          solid(box(-34, -46, 68, 88, 5), crimson, stroke(box(-27, -39, 54, 74, 2), 2.5, gold)) +
            fill('M0-26L22-6H15V14H4V0H-4V14H-15V-6H-22Z', gold) +
            stroke('M-14 25h28', 4, gold),
          { turn, x: turn * 0.8 },
        ),
      )
      .join('') + glint(42, -40, 14),
};

/**
 * The point given is the middle of the foot. An ingot is 44 wide and 18 high, and the pile on the
 * safe is worked out from those two numbers.
 */
const ingot = (x: number, y: number) => put(shape('M-22 0L-16-18H16L22 0Z', gold, 4), { x, y });
/**
 * Both forms end at y 104, where the shadow lies: -92 + 196 and -70 + 174. The lower ingots stand
 * 44 apart, exactly touching; the upper two are 18 higher and shifted by 22, so they rest over the
 * joints.
 */
const cabinet: Forms = {
  sham:
    shadow(80, 0, 104) +
    card(box(-72, -92, 144, 196, 4)) +
    card('M-62-80H-2V92H-62Z', '#DDB078') +
    put(card('M0-86H58V86H0Z', '#DDB078'), { x: 8, y: 10, turn: 4 }) +
    stroke(`${oval(-14, 6, 5, 5)}${oval(20, 10, 5, 5)}M-50 50l14 14l-8 12`, 3) +
    tape(64, -60) +
    tape(-64, 60) +
    tape(-64, -56),
  truth:
    shadow(80, 0, 104) +
    solid(box(-72, -70, 144, 174, 14), '#5E6A88') +
    solid(box(-56, -54, 112, 142, 8), '#8C9AB8') +
    put(around(6, limb('M0 0V-36', gold, 11)) + shape(oval(0, 0, 20, 20), gold, 5) + dot(0, 0, 6), { y: 18 }) +
    shape(box(-30, -42, 60, 14, 3), '#9BF0B0', 3) +
    ingot(-44, -72) +
    ingot(0, -72) +
    ingot(44, -72) +
    ingot(-22, -90) +
    ingot(22, -90) +
    glint(46, -100, 14),
};

/**
 * Shared by both forms, so it stays put when the bag around it changes. It is drawn before the
 * bag, which hides its lower end.
 */
const leek = put(limb('M0 20V-30', '#F4F8E0', 14) + limb('M0-30L-8-58M0-30L12-54', colours.green, 12), { x: 30, y: -4, turn: 18 });
/**
 * The quilting is two sets of seven slanting lines, 22 apart. One starts at x -100 to 32 and runs
 * right, the other starts at -30 to 102 and runs left, so that together they cross over the full
 * width of -56 to 56.
 */
const dai: Forms = {
  sham:
    dot(0, -60, 6) +
    leek +
    solid(
      'M-46-10L-22-58H-6L-20-12H20L6-58H22L46-10Q60 60 0 62T-46-10Z',
      '#F2E6EA',
      stroke('M-60 14H60M-60 32H60', 8, '#F08A96') + stroke('M-26-4l6 26M22 0l-4 40', 2.5, '#A898A8'),
    ),
  truth:
    dot(0, -60, 6) +
    leek +
    limb('M-26-6Q-30-58 0-58T26-6', gold, 12) +
    solid(
      'M-44-10H44L56 58H-56Z',
      '#C93C9C',
      stroke(
        times(7, (i) => `M${i * 22 - 100}-10l70 70M${i * 22 - 30}-10l-70 70`),
        2,
        '#8E2878',
      ),
    ) +
    solid('M-44-10H44L46 14Q0 34-46 14Z', '#E05CB4') +
    thing('gem', { size: 30, y: 24 }) +
    glint(-46, 40, 14),
};

/**
 * The back is drawn before the seat, which covers its lower edge, and the arms come after both.
 * The nine buttons run from x -80 to 80 in steps of 20, with even ones at y -34 and odd ones at
 * -14, which gives the zigzag.
 */
const sofa: Forms = {
  sham:
    shadow(130, 0, 80) +
    card('M-108-70L-4-62L110-74V30H-108Z', '#C4925A') +
    card(box(-100, 10, 200, 70, 4)) +
    both(card(box(92, -18, 38, 98, 4), '#DDB078')) +
    stroke('M-2-62V10M0 12V78', 3) +
    stroke('M44 10c-22-4-22-12 0-12s20-12 0-12s-20-12 0-12s18-10 4-12', 5, '#E6E8F0') +
    patch(-56, -28, '#8E9E84') +
    patch(54, 48, '#B87A78') +
    tape(-96, 40) +
    tape(0, -58, 80),
  truth:
    shadow(130, 0, 80) +
    both(limb('M96 56Q112 66 104 78', gold, 16)) +
    limb('M-104 10V-40Q-90-76-44-62Q0-98 44-62Q90-76 104-40V10', gold, 18) +
    solid(
      'M-98 20V-38Q-86-68-42-54Q0-88 42-54Q86-68 98-38V20Z',
      crimson,
      times(9, (i) => dot(i * 20 - 80, i % 2 ? -14 : -34, 4, gold)),
    ) +
    solid(box(-104, 8, 208, 46, 18), '#E8486A') +
    both(solid('M92 56V6C78-26 134-28 130 4Q120 14 120 56Z', crimson) + dot(108, -4, 6, gold)) +
    limb('M-116 58H116', gold, 14) +
    glint(-84, -66, 14),
};

/**
 * Both forms stand on y 88. In the sham one the three boxes start at y 34 while the board on them
 * ends at 36, so no gap shows between them. In the true one the crown's x of -103 is the middle of
 * the head post, which runs from -122 to -84.
 */
const bed: Forms = {
  sham:
    shadow(124, 0, 88) +
    [-110, -36, 40].map((x) => card(box(x, 34, 70, 54, 3))).join('') +
    card(box(-122, -36, 22, 124, 3), '#C4925A') +
    card(box(-108, 12, 228, 24, 3), '#DDB078') +
    thing('brick', { size: 46, x: -72, y: -6 }) +
    solid(
      'M-42 12Q-36-16 10-10T116 4L112 58L70 50L30 62L-40 54Z',
      '#E4E0DC',
      stroke('M-24 6h44M-24 18h44M-24 30h44M-24 42h44M76 14h28M76 26h28M76 38h28', 3, '#8E8A9C') + fill(box(32, 6, 34, 36, 1), '#A8A4B4'),
    ) +
    tape(-74, 60, 90),
  truth:
    shadow(124, 0, 88) +
    solid('M-122 88V-56Q-104-84-84-56V88Z', gold) +
    thing('crown', { size: 50, x: -103, y: -80 }) +
    solid(box(-96, 6, 206, 46, 14), '#FFFFFF') +
    solid(oval(-54, -6, 36, 20), '#FFF0F4') +
    solid(
      'M-30-6Q40-24 108-4V58H-30Z',
      '#8C4BD8',
      fill('M-30-20h26v90h-26Z', '#FFFFFF') + times(3, (i) => dot(-17, i * 20 + 6, 3)) + put(fill(star(5, 15), gold), { x: 50, y: 22 }),
    ) +
    solid(box(-100, 50, 210, 22, 6), gold) +
    solid('M98 88V-12Q112-36 126-12V88Z', gold) +
    glint(112, -34, 14) +
    glint(-100, 20, 14),
};

/**
 * One outline for both forms, so a change here alters both. It stands on y 46 and is at most 24
 * wide to either side; the coloured fills are drawn wider than that and belong in solid's third
 * argument.
 */
const bottle = 'M-9-54H9V-30Q24-20 24-2V46H-24V-2Q-24-20-9-30Z';
/**
 * The sham cap starts at y -60, above the bottle's top at -54, so it is added after the solid and
 * not within it. The glass beside the true bottle ends at y 46, level with the bottle's foot.
 */
const cola: Forms = {
  sham:
    solid(
      bottle,
      '#D8E6EA',
      fill('M-30 20H30V50H-30Z', '#5A3028') +
        fill('M-30-4H30V18H-30Z', colours.orange) +
        dot(-8, 6, 4, '#FFFFFF') +
        dot(6, 9, 3, '#FFFFFF'),
      4,
    ) + shape(box(-11, -60, 22, 12, 3), colours.red, 4),
  truth:
    solid(bottle, '#1F6A48', fill('M-20-60H20V-24H-20Z', gold), 4) +
    shape(box(-18, 0, 36, 34, 6), '#FFF3DC', 3) +
    fill('M-11 26L-13 8L-5 16L0 6L5 16L13 8L11 26Z', '#D9962C') +
    shape('M28 0H50Q50 24 39 24T28 0Z', '#FFE9A0', 3) +
    stroke('M39 24V46M31 46H47', 3) +
    glint(-20, -34, 14),
};

/**
 * The rim lies on y 0, and the lid and the contents are measured from it. The handles come first,
 * so that the body covers their inner ends.
 */
const pot =
  both(stroke('M50 8q16 0 12 14h-12', 5)) + solid('M-54 0H54Q54 46 30 46H-30Q-54 46-54 0Z', '#A8A8B4', stroke('M18 20l10 8l-6 8', 3));
/**
 * The order differs between the forms. The lid follows the pot and closes it, while the contents
 * come before the pot, so that its front hides what reaches below the rim, such as the box that
 * ends at y 4.
 */
const food: Forms = {
  sham:
    pot +
    solid('M-56 0Q0-40 56 0Z', '#C0C0CC') +
    shape(oval(0, -26, 9, 7), '#57424A', 4) +
    stroke('M-34-22q-10-10 0-18M36-22q10-10 0-18', 4, '#FFFFFF'),
  truth:
    shape(oval(0, 0, 54, 12), '#E8C890', 5) +
    thing('cabbage', { size: 52, x: -16, y: -16 }) +
    shape(box(14, -18, 24, 22, 3), '#FFFBEA', 3) +
    pot +
    stroke('M44-22q10-10 0-18', 4, '#FFFFFF'),
};

/**
 * The table top has the same outline in both forms. What carries it in the sham one ends at y 54
 * on either side: -36 + 90 on the left, and on the right -36 + 66 = 30 with another 24 below.
 */
const table2: Forms = {
  sham:
    shadow(140, 0, 54) +
    card(box(-118, -36, 80, 90, 3)) +
    card(box(50, -36, 66, 66, 3)) +
    shape(box(44, 30, 78, 24, 3), '#C8644C', 5) +
    card('M-128-68H128L146-40V-26H-146V-40Z', '#DDB078') +
    stroke('M-146-40H146', 3) +
    tape(-78, -24, 90) +
    tape(84, -24, 80),
  truth:
    shadow(140, 0, 54) +
    both(limb('M104-26Q132 0 108 26Q100 46 120 48', '#3CBE86', 24)) +
    solid('M-112-30H112Q90 8 50-6Q0 20-50-6Q-90 8-112-30Z', '#2CA070') +
    solid('M-128-68H128L146-40V-26H-146V-40Z', '#6FE0AC', stroke('M-120-50q40-16 70 0t80-4t90 6', 4, '#D8FFE8')) +
    stroke('M-144-36H144', 4, gold) +
    thing('gem', { size: 26, y: -8 }) +
    glint(-126, -56, 14),
};

/**
 * The point given is near the foot, not the middle: the bundle reaches from 22 above it to 2
 * below. At 24 high and 60 wide, rows 23 apart overlap by 1.
 */
const bundle = (x: number, y: number) =>
  put(
    shape(box(-30, -22, 60, 24, 3), '#8FD88A', 4) +
      stroke('M-26-13h52M-26-6h52', 1.5, '#3E8E58') +
      shape(box(-7, -22, 14, 24, 1), '#FFF3DC', 3),
    { x, y },
  );
/**
 * Its foot spans -102 to 102, a little more than the bottom row of bundles in the true form, which
 * spans -94 to 94, so the rug seems to have lain over that heap.
 */
const lumpy = 'M-102 50L-78-10H-52Q-34-50 2-48T54-10H78L102 50H50Q0 30-50 50Z';
/**
 * The nine bundles are listed from the bottom row up, 3, 3, 2 and 1, because later ones cover
 * earlier ones. The fringe follows the slanting sides: each step goes 11 down and 4 outwards, from
 * x 80 at y -8 to x 100 at y 47.
 */
const rug: Forms = {
  sham:
    put(piece('bankNote', { scale: 0.34 }), { y: 50, turn: -14 }) +
    solid(lumpy, '#A85C64', stroke('M-82 38L-68 2H-46Q0-66 48 2H68L82 38H52Q0 14-52 38Z', 6, '#E8CCA0')) +
    patch(6, -2, '#8E9E84') +
    stroke(
      times(6, (i) => `M${-80 - i * 4} ${i * 11 - 8}h-12M${80 + i * 4} ${i * 11 - 8}h12`),
      3,
    ),
  truth:
    [
      [-64, 56],
      [0, 58],
      [64, 56],
      [-62, 33],
      [0, 35],
      [62, 33],
      [-32, 11],
      [32, 11],
      [0, -12],
    ]
      .map(([x, y]) => bundle(x, y))
      .join('') +
    put(solid('M-70 14Q0-34 70 14Q0 0-70 14Z', '#A85C64'), { y: -42 }) +
    glint(74, 0, 14),
};

/**
 * The strings are built once, when the module loads, so whoever takes a form from here gets the
 * same finished drawing.
 */
export const furniture = { draw, light, book, cabinet, dai, sofa, bed, cola, food, table2, rug };

/**
 * The board's upper edge is y 0, so a thing stands on it when its foot is placed there.
 */
export const shelf = shape(box(-56, 0, 112, 12, 3), '#8A5A44', 5) + both(stroke('M36 12v16', 6));
/**
 * It ends at y -54, just inside both lamps, whose tops are at -56 and -66, so no gap opens when
 * one takes the other's place.
 */
export const cord = stroke('M0-470V-54', 5);
/**
 * Eleven bundles in rows of 4, 4 and 3, bottom row first, so that the upper ones lie in front.
 * Steps of 64 leave 4 between neighbours, and the top row is shifted by 32 to sit over the gaps.
 */
export const heap = [
  [-96, 0],
  [-32, 0],
  [32, 0],
  [96, 0],
  [-96, -23],
  [-32, -23],
  [32, -23],
  [96, -23],
  [-64, -46],
  [0, -46],
  [64, -46],
]
  .map(([x, y]) => bundle(x, y))
  .join('');
/**
 * The angle grows by 47 with each note, from 0 to 329 for the eighth, so no two of them lie at the
 * same angle.
 */
export const notesInTheAir = [
  [-290, 40],
  [-170, -60],
  [-60, 30],
  [110, -50],
  [200, 60],
  [300, -20],
  [-220, 190],
  [310, 200],
]
  .map(([x, y], i) => piece('bankNote', { x, y, scale: 0.3, turn: i * 47 }))
  .join('');
