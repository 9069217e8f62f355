/** What lies about the garden, and the rung that each makes. */
import { animal, bold, both, box, dot, fill, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';
import { halo, oval, times } from 'art/places/brush';

const blossom = (x: number, y: number) => shape(puff(x, y, 13, 13, 5), '#FFC0D4', 4) + dot(x, y, 4, '#E8486A');

// Long things lie level, around their middle, as they will in the ladder.
export const branch =
  limb('M-104 4Q-40 -8 10 2T104 -6M-10 0L20 -24M50 2L76 20', '#8A5238', 15) +
  blossom(-52, -8) +
  blossom(24, -26) +
  blossom(78, 20) +
  blossom(100, -10);
/**
 * The gold pieces at the ends are 18 wide against the shaft's 16, and come after it, so they cover
 * it like sleeves.
 */
export const staff =
  limb('M-116 0H76', '#E8D0A0', 16) +
  limb('M-116 0H-100M56 0H76', '#FFD34E', 18) +
  limb('M76 0Q100 -34 126 0Q100 34 76 0', '#FFD34E', 13) +
  limb(oval(92, -26, 12) + oval(92, 26, 12), '#FFD34E', 11);
export const spade =
  limb('M-90 0H50', '#E0B070', 16) +
  limb('M-90 0L-116 -17V17Z', '#E0B070', 10) +
  solid('M46 -28H96Q126 -20 128 0Q126 20 96 28H46Z', '#B4C0D8', stroke('M46 0H92', 4), 5);
/**
 * Five teeth 18 apart, from -36 to 36. The crossbar comes last and covers the places where they
 * and the handle begin. The head is on the right here, and rung '#3' flips it to the left.
 */
export const rake =
  times(5, (i) => limb(`M92 ${-36 + i * 18}H124`, '#C4CBEA', 9)) + limb('M-120 0H90', '#6CB45A', 16) + limb('M92 -38V38', '#8C96B8', 16);
const haw = (x: number) => solid(oval(x, 0, 18), '#F2303F', dot(x - 6, -7, 5, '#FFFFFF'), 4);
/**
 * The fruits are 36 across but only 34 apart, from -54 to 82, so each covers a sliver of the one
 * before. To the left the stick stays bare from -116 to -72.
 */
export const toffeeFruit = limb('M-116 0H110', '#FFF0C0', 9) + times(5, (i) => haw(-54 + i * 34));

/**
 * It grows out of 0 0, so a turn swings it around its stalk. The peach and rung '#9' both rely on
 * that, and mirror it for the second leaf.
 */
const peachLeaf = shape('M0 0Q20 -26 48 -10Q26 14 0 0Z', '#6CC468', 4);
export const peach =
  solid(
    'M4 -54C14 -36 52 -28 50 10C48 44 14 48 0 42C-14 48 -48 44 -50 10C-52 -24 -12 -32 4 -54Z',
    '#FFE0B0',
    halo(4, -30, 80, '#FF5C80', 1) + stroke('M4 -52Q26 -24 22 6', 4),
  ) + put(both(put(peachLeaf, { turn: 8, scale: 1.2 })), { y: 44 });

/**
 * The rollers come last, over the sheet's ends at -84 and 84, and jut out by 8 above and 10 below.
 * Rung '#7' repeats the colours and the painted hills, so a change here needs one there.
 */
export const scroll = (
  <>
    {stroke('M-30 -84L0 -110L30 -84', 4)}
    {solid(
      box(-44, -84, 88, 168, 2),
      '#6CB4B0',
      fill(box(-33, -66, 66, 132, 2), '#FFF8E4') +
        dot(12, -42, 10, '#F2545B') +
        fill('M-33 40L-14 -24L2 14L14 -6L33 44Z', '#5A6484') +
        stroke('M-22 54H20', 4, '#9CA8C0'),
      0,
    )}
    {limb('M-52 -84H52M-54 84H54', '#6A3A2E', 15)}
  </>
);
/**
 * Rung '#4' is the same stone drawn long, with its own copy of the grey, the moss and the crack.
 */
export const stone = solid(
  'M-56 44Q-66 6 -42 -22L-16 -56Q8 -64 26 -38Q62 -10 58 44Q0 56 -56 44Z',
  '#8C8CA8',
  fill('M-40 -20L-14 -52L2 -30L-22 0Z', '#B8B8CC') + fill(puff(30, 46, 36, 22, 7), '#7CB85E') + stroke('M16 -16L28 0L20 14', 4),
);
/**
 * Seams like brickwork: rows 32 apart, uprights 44 apart, odd rows moved by 22. Upright 2 of row 1
 * stands at -110 + 88 + 22 = 0 and runs from -28 to 4. The rows reach 120 to either side, past the
 * edges of both the robe and rung '#10'.
 */
const patches = times(5, (i) =>
  stroke(`M-120 ${-60 + i * 32}H120${times(6, (k) => `M${-110 + k * 44 + (i % 2) * 22} ${-60 + i * 32}v32`)}`, 4, '#D8642C'),
);
export const robe =
  solid('M-26 -72Q0 -62 26 -72Q66 -62 72 -6Q104 30 96 62Q0 80 -96 62Q-104 30 -72 -6Q-66 -62 -26 -72Z', '#FFC23E', patches) +
  limb('M-28 -70L24 10M28 -70L0 -28', '#FFF3DC', 13);
const swirls = both(stroke('M22 8q-4 -20 16 -18q14 4 6 16', 4, '#9CB4E0'));
export const cloud = solid(puff(0, 0, 76, 28, 9), '#FFFFFF', swirls);

/**
 * The right end of the rung made from the robe, with the loose cloth under the round knot. The
 * rung mirrors it for the left end.
 */
const knot = solid('M88 0L126 -18L120 4L128 22Z', '#FFC23E', '', 3) + shape(oval(86, 0, 16), '#FFC23E');
/** By the name of their nodes. */
export const rungs = {
  '#8': branch,
  '#9': limb('M-108 2Q-50 -8 0 0T108 -2', '#6CA048', 13) + both(put(peachLeaf, { x: 52, turn: -8 })) + bold(peach, { scale: 0.58, y: -2 }),
  '#7':
    limb('M-112 0H112', '#6A3A2E', 15) +
    solid(
      box(-92, -16, 184, 32, 8),
      '#FFF8E4',
      fill('M-92 -16H-68V16H-92ZM68 -16H92V16H68Z', '#6CB4B0') +
        fill('M-50 16L-30 -10L-14 8L0 -4L20 16Z', '#5A6484') +
        dot(40, -2, 7, '#F2545B'),
      4,
    ),
  '#6': staff,
  '#5': toffeeFruit,
  '#3': put(rake, { flip: true }),
  '#1': spade,
  '#4': solid(
    'M-104 14L-108 -6L-84 -18L20 -14L90 -19L108 0L98 17Z',
    '#8C8CA8',
    fill(puff(50, 18, 36, 14, 7), '#7CB85E') + stroke('M-30 -14L-20 0L-28 14', 4),
    5,
  ),
  '#10': solid('M-86 -10Q0 -22 86 -10V10Q0 26 -86 10Z', '#FFC23E', patches, 4) + both(knot),
  '#2': solid(puff(0, 0, 104, 13, 14), '#FFFFFF', swirls, 4),
};

// ---------------------------------------------------------------- the Master's stand-in, and his hoard

const straw = shape('M0 -12L26 -24L20 -10L38 -8L22 2L34 16L16 10L14 24L0 12Z', '#F0CE6A', 4);
/** Sleeves with straw for hands, resting on the knees. */
export const sleeves = both(
  put(straw, { x: 80, y: 26, turn: 20, scale: 0.9 }) + solid('M30 -66Q66 -62 76 -14L90 14Q76 44 54 40L40 -10Z', '#F2762E', '', 5),
);
/** He sits so still that it has moved in. */
export const lodger =
  animal('bird', { scale: 0.42, y: -4, face: 'sleepy', flip: true }) +
  solid(
    'M-40 -18L-26 -12L-18 -20L-4 -12L8 -20L18 -12L30 -20L40 -16Q38 10 0 10T-40 -18Z',
    '#B9843C',
    stroke('M-26 -4l20 5M4 0l22 -7', 3, '#7A4A30'),
    4,
  );
/**
 * Each repeat of the wave is a crest and a trough, 52 wide, so three of them run from -80 to 76,
 * past the jar's widest part on both sides.
 */
export const pickleJar =
  shadow(76) +
  solid(
    'M-44 -104H44Q80 -76 70 -34Q62 -4 44 0H-44Q-62 -4 -70 -34Q-80 -76 -44 -104Z',
    '#4C7BD8',
    stroke(`M-80 -58${'q13 -16 26 0t26 0'.repeat(3)}`, 7, '#E4F0FF'),
  ) +
  shape(box(-54, -116, 108, 18, 8), '#E4F0FF', 5);
/** What the stone was keeping down. */
export const pickle = thing('cucumber', { size: 96, y: -26, turn: -40 }) + both(shape(oval(10, -44, 9), '#FFFFFF', 3) + dot(9, -43, 4));
export const clod = shape(puff(0, 0, 40, 13, 7), '#7A4A38', 4);
export const cushion = shadow(112, 0, 12) + solid('M-106 -4a106 26 0 1 0 212 0a106 26 0 1 0 -212 0Z', '#6A7CC0', '', 5);
const ribs = both(stroke('M10 -240Q34 -192 10 -144M28 -238Q62 -192 28 -146', 3, '#C8641C'));
/**
 * Built from behind: the straw hands lie under the ends of the crossbar, the skirt covers the foot
 * of the pole, and the head comes last because it hides the pole's top at -150.
 */
export const scarecrow = (
  <>
    {both(put(straw, { x: 62, y: -108 }))}
    {limb('M0 -50V-150M-62 -108H62', '#B9743C', 15)}
    {solid(
      'M-16 -70H16L52 0H-52Z',
      '#F0CE6A',
      times(5, (i) => stroke(`M${-12 + i * 6} -60L${-36 + i * 18} 0`, 3, '#B8902C')),
    )}
    {limb('M-20 -62H20', '#C4423E', 11) + limb('M0 -236Q0 -252 12 -256', '#5CA84E', 13)}
    {solid(
      'M-60 -192a60 48 0 1 0 120 0a60 48 0 1 0 -120 0Z',
      '#FF9F3F',
      ribs + both(stroke('M12 -200q12 10 24 0', 5)) + stroke('M-16 -174Q0 -160 16 -174', 5),
    )}
  </>
);

/**
 * It stands on y 0 and is 176 wide, and the pit below is 168, so one can take the other's place
 * without a shift.
 */
export const mound =
  shadow(96, 0, 4) +
  solid(
    'M-88 0Q-70 -30 -44 -42Q-20 -76 16 -64Q56 -58 64 -30Q84 -22 88 0Q0 16 -88 0Z',
    '#96603F',
    dot(-40, -18, 5, '#6A4236') + dot(38, -24, 6, '#6A4236') + stroke('M-14 -44L14 -18M14 -44L-14 -18', 8, '#FFF3DC'),
  );
export const pit = shape('M-84 -6a84 22 0 1 0 168 0a84 22 0 1 0 -168 0Z', '#4A2E2A') + both(shape(puff(80, 4, 20, 11, 6), '#96603F', 5));
/**
 * One strap for two parts: it runs from -100 to 4, past the shut lid above and down to the bottom
 * of the body, so the gold lines up across the seam.
 */
const gilt = both(stroke('M44 -100V4', 9, '#FFD34E'));
export const boxBody = solid(box(-64, -52, 128, 56, 6), '#2E7A84', gilt);
/**
 * The lid reaches down to -48, 4 past the top of the body, so no gap opens between them. The clasp
 * lies across that seam and must be drawn last.
 */
export const shutBox =
  boxBody + solid('M-66 -48V-62Q-62 -88 -34 -88H34Q62 -88 66 -62V-48Z', '#3E96A0', gilt) + shape(box(-11, -60, 22, 26, 6), '#FFD34E', 4);
/**
 * It brings no body of its own. Its lower edge at -50 overlaps the top of boxBody at -52, so the
 * two join.
 */
export const openLid =
  solid('M-62 -50L-70 -104Q0 -130 70 -104L62 -50Z', '#24505E') +
  thing('sweet', { size: 44, x: -36, y: -58 }) +
  bold(thing('cookie', { size: 60 }), { x: 36, y: -56, scale: 0.7 });
