/** All that they own, and what it turns into. Furniture stands on 0, 0. */
import { animal, animalRig, bold, both, box, colours, dot, effect, fill, limb, piece, put, shape, solid, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { coin, gold } from './pig';

/**
 * Shared by the carton and the paper dog, so that both look cut from the same board.
 */
const card = '#D2A468';
export const note = bold(piece('bankNote'), { scale: 0.72, y: 32 });
/**
 * Heights are negative going up. The plate's top is at -186, so a thing standing on it belongs 186
 * above the pedestal's own spot.
 */
export const pedestal =
  limb('M0 0V-170', gold, 20) + solid('M-44 4Q-34 -22 0 -22T44 4Z', gold, '', 4) + solid(box(-74, -186, 148, 20, 10), gold, '', 4);

/**
 * The raised back flap comes first and reaches down to -70, while the front begins at -76; the
 * overlap of 6 leaves no gap between them.
 */
export const carton =
  solid('M-76 -70L-66 -124H70L78 -70Z', '#B88850') +
  solid(
    box(-84, -76, 168, 76, 4),
    card,
    stroke('M-30 -18V-54M-42 -42L-30 -56L-18 -42M10 -18V-54M-2 -42L10 -56L22 -42', 5, '#A8483C') + fill(box(50, -80, 18, 80, 0), '#EBCF9A'),
  ) +
  both(shape('M84 -76L108 -50L96 -40L84 -54Z', card, 5));
export const sofa = bold(piece('sofa', { colour: '#2FB0A0' }), 0.42);

/**
 * The bone is drawn before the bin, which hides its lower end, so it seems to stick out.
 */
export const bin = thing('bone', { x: 12, y: -112, size: 50 }) + bold(piece('dustbin'), 0.56);
export const feast =
  solid('M-74 -70H74L82 -4Q0 8 -82 -4Z', '#FFFFFF', stroke('M-90 -16Q0 -4 90 -16', 8, gold)) +
  shape(oval(0, -70, 76, 14), '#FFFFFF', 5) +
  thing('cake', { x: 32, y: -102, size: 66 }) +
  thing('pineapple', { x: -36, y: -106, size: 76 });

export const potty =
  effect('smell', { y: -96, scale: 0.45 }) +
  limb('M30 -46Q66 -48 38 -16', '#E8F0F5', 9) +
  solid('M-28 -58H28Q60 -22 24 -6L28 2H-28L-24 -6Q-60 -22 -28 -58Z', '#E8F0F5', dot(-4, -28, 9, '#5A8FD8') + dot(22, -14, 6, '#4A3A58')) +
  shape(oval(0, -60, 42, 11), '#5A8FD8', 5) +
  fill(oval(0, -60, 29, 5), '#3A3050');
export const throne = bold(piece('toilet', { colour: gold }), 0.5) + thing('crown', { y: -176, size: 54 });
/**
 * Two steps, the upper one narrower: 112 against 140. It ends at -14 and the lower begins at -16,
 * so their outlines meet.
 */
export const dais =
  solid(box(-70, -16, 140, 18, 4), '#FFF3DC', '', 3) +
  solid(box(-56, -32, 112, 18, 4), '#FFF3DC', '', 3) +
  fill(box(-22, -30, 44, 30, 0), '#E8324F');

export const fly = animal('fly', { scale: 0.8, y: 56 });
export const roach = animal('cockroach', { scale: 0.66 });
/**
 * The driver comes first, so that the bodywork hides its lower half; the wheels come last, over
 * the body.
 */
export const sportsCar =
  animal('cockroach', { scale: 0.62, y: -38, x: 14, face: 'smug', flip: true }) +
  shape('M-36 -48L-22 -80L-14 -78L-20 -48Z', '#CFF3FF', 4) +
  solid(
    'M-110 -14Q-112 -44 -40 -52H84L100 -68H114L108 -14Z',
    '#F23A4A',
    stroke('M-110 -30H110', 6, '#FFFFFF') + dot(-98, -32, 8, colours.yellow),
  ) +
  both(shape(oval(62, -12, 22), '#3A3050') + dot(62, -12, 9, gold));

/**
 * The pieces are joined to one string of markup. Without the join, adding the array of legs to a
 * string would put a comma between them.
 */
export const paperDog =
  stroke('M40 -62Q66 -74 60 -100', 5, '#F0E6D0') +
  [-22, 26].map((x) => shape(box(x - 8, -26, 16, 26, 3), '#EBCF9A', 4)).join('') +
  solid(box(-36, -68, 80, 46, 3), card, fill(box(6, -70, 12, 50, 0), '#EBCF9A'), 4) +
  solid(
    box(-62, -120, 66, 58, 3),
    card,
    dot(-44, -98, 5) + dot(-16, -100, 7) + dot(-32, -86, 6) + stroke('M-44 -76Q-38 -70 -32 -78Q-26 -70 -18 -76', 3),
    4,
  ) +
  shape('M-62 -120L-78 -84L-62 -92Z', '#9A6A40', 4) +
  shape('M4 -120L22 -84L4 -92Z', '#9A6A40', 4);
/**
 * The scene asks for an animation called `animation`; `names` supplies the idle one under that
 * name.
 */
export const dog = animalRig('poodle', { pose: 'sit', face: 'happy', names: { animation: 'idle' }, scale: 0.72 });

/** On the new wall; its drawer comes out downwards. */
export const wallChest =
  both(solid('M48 36H80Q80 70 48 78Z', gold, '', 3)) +
  solid(box(-88, -40, 176, 82, 8), '#9A5A3C') +
  solid(box(-98, -50, 196, 16, 7), gold, '', 3);
/**
 * Both arrows point downwards, the way the drawer has to be pulled.
 */
export const drawerFront =
  solid(box(-72, -30, 144, 60, 8), '#FFF3DC', stroke(box(-60, -20, 120, 40, 4), 3, gold), 4) +
  stroke('M-14 -12L0 0L14 -12M-14 2L0 14L14 2', 6, '#E8324F');
export const drawerInside = shape('M-64 -30H64L72 34H-72Z', '#6A4038') + fill('M-60 -26H60L62 -8H-62Z', '#3B1B20', 0.5);
/**
 * Shifted down by 54, the front reaches from 30 to 78 and covers the lower edge of drawerInside,
 * which ends at 34.
 */
export const pulledFront = put(solid(box(-78, -24, 156, 48, 8), '#FFF3DC', dot(0, 0, 9, gold), 4), { y: 54 });
export const treats =
  thing('lollipop', { x: -46, y: -14, size: 64 }) +
  thing('doughnut', { x: 42, y: 4, size: 56 }) +
  thing('gem', { x: 0, y: -20, size: 52 }) +
  thing('chocolate', { x: -8, y: 14, size: 46 });

// ---------------------------------------------------------------- the bankbook

const cover = '#2F7BD8';
/** Not red: money in a red cover is a present for the child. */
export const shutBook =
  solid(box(-25, -34, 50, 68, 5), cover, fill(box(-25, -34, 9, 68, 0), '#1B4F9C') + stroke('M-8 12H17M-8 20H17', 3, '#FFFFFF'), 3) +
  put(coin, { scale: 0.6, x: 5, y: -12 });
/**
 * The ruled lines run at -44, -8, 28 and 64, on the right page only. The left page has the coin,
 * so the balance pictures keep to the right of 0.
 */
export const openBook =
  solid(box(-180, -98, 360, 196, 12), cover) +
  both(shape('M0 -84H166V84H0Z', '#FFFDF2', 4)) +
  times(4, (i) => stroke(`M16 ${i * 36 - 44}H150`, 2, '#B8C4DC')) +
  bold(coin, { x: -84, y: -16, scale: 2 }) +
  stroke('M-140 54H-28', 6, '#B8C4DC');
/**
 * A nought is 16 wide and 24 high before its outline, which fits the steps of 27 across and 41
 * down used in `balance`.
 */
const nought = (x: number, y: number) => stroke(oval(x, y, 8, 12), 5, '#2E7A4A');
/**
 * Laid over the open book as a separate picture, so that the same book can show either this or the
 * full balance.
 */
export const noBalance = nought(136, -60) + thing('web', { x: 70, y: 30, size: 90 });
/**
 * A one followed by 24 noughts in rows of five. The one has the first cell, which is why the count
 * starts from i + 1: i = 0 gives column 1 at x 57, and i = 4 starts the second row at x 30, y -19.
 * The last, i = 23, lands at x 138, y 104. The page ends at 84, so an extra strip of paper is
 * drawn below it first.
 */
export const balance =
  shape('M10 84H156V128Q120 142 84 130T10 134Z', '#FFFDF2', 4) +
  stroke('M24 -68l8 -6v26', 5, '#2E7A4A') +
  times(24, (i) => nought(30 + ((i + 1) % 5) * 27, Math.floor((i + 1) / 5) * 41 - 60));
/**
 * The scene puts it at [174, 90], on the upper right corner of the 360 by 196 cover.
 */
export const closer = shape(oval(0, 0, 24), '#FFFFFF', 5) + stroke('M-9 -9L9 9M9 -9L-9 9', 6);
