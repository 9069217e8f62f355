/** The twelve things that are missing, each around 0, 0 and about 90 units large, and what stands about in the yard. */
import { around, bold, both, box, colours, dot, fill, inked, limb, puff, put, shape, solid, star, stroke, thing } from 'art';

/**
 * The actors' clothes use it too, so a new shade changes hats and coats along with the things.
 */
export const red = '#E63946';
export const gold = '#FFCB3D';
const stone = '#A9A8BC';
const wood = '#B9784A';
const bamboo = '#C9C060';

/**
 * Four rows, 18 apart, each drawn with its mirror image, make eight bangers on the string. The
 * string begins at -44; the busy scene moves it down by 44, so that it swings from its upper end.
 */
export const bangers = (
  <>
    {stroke('M0 -44V40Q0 48 8 46', 4)}
    {[-30, -12, 6, 24].map((y) => both(put(shape(box(2, -7, 28, 14, 3), red, 4) + fill('M21 -5H26V5H21Z', gold), { y, turn: 22 })))}
  </>
);

/**
 * Painted from back to front, ears first and nose last. It is used small on the strip and large on
 * the dancing lion.
 */
export const lionHead = (
  <>
    {both(shape(puff(32, -32, 11, 11, 6), '#FFFFFF', 3))}
    {shape(puff(0, 2, 43, 39, 13), gold, 4)}
    {shape('M-6 -30L0 -48L6 -30Z', '#3FB8A0', 3)}
    {shape(box(-33, -30, 66, 58, 22), red, 3)}
    {both(shape(puff(17, -22, 13, 5, 6), '#FFFFFF', 2) + <circle cx="17" cy="-8" r="10" {...inked('#FFFFFF', 3)} /> + dot(15, -7, 5))}
    {shape('M-26 12Q0 18 26 12Q24 34 0 34T-26 12Z', '#7A2238', 3)}
    {fill('M-21 15Q0 20 21 15L19 22Q0 26 -19 22Z', '#FFFFFF')}
    <ellipse cy="6" rx="9" ry="6" {...inked('#3FB8A0', 3)} />
  </>
);

const riceCake = (
  <>
    {shape('M-44 28Q0 8 44 28Q0 50 -44 28Z', '#5CB86B', 4)}
    {solid('M-36 24C-44 -8 44 -8 36 24Q0 36 -36 24Z', '#FFFDF4', '', 4)}
    {solid('M-26 0C-32 -32 32 -32 26 0Q0 10 -26 0Z', '#FFFDF4', '', 4)}
    {dot(0, -12, 5, red)}
    {stroke('M-12 -32Q-18 -38 -12 -44M10 -32Q4 -38 10 -44', 4, '#8F8AA8')}
  </>
);

/**
 * Six petals stand 60 degrees apart, so the ring of dots is turned by 30 to fall between them.
 */
export const paperCut = (
  <>
    {fill(puff(0, 0, 39, 39, 12), red)}
    {around(6, fill('M0 -9Q-11 -20 0 -31Q11 -20 0 -9Z', '#FFF3DC'))}
    {put(around(6, dot(0, -32, 4, '#FFF3DC')), { turn: 30 })}
    {dot(0, 0, 4, '#FFF3DC')}
  </>
);

/** Upright, held at 0, 0. */
export const broom =
  limb('M0 -22V40', bamboo, 8) +
  solid('M-8 34H8L30 88Q0 96 -30 88Z', '#E8B85A', stroke('M-4 46L-14 90M4 46L14 90M0 46V92', 2.5) + stroke('M-14 46H14', 6, red), 4);

/**
 * The bowl is painted last and hides the lower edge of the filling.
 */
export const filling = (
  <>
    {shape(puff(0, -8, 33, 19, 9), '#F0958A', 4)}
    {[
      [-18, -14],
      [0, -20],
      [16, -12],
      [-4, -9],
    ].map(([x, y]) => fill(box(x - 4, y - 3, 9, 6, 2), '#3FA35B'))}
    {stroke('M10 -16L34 -44M18 -14L42 -36', 4)}
    {solid('M-42 -4H42Q40 28 16 32H-16Q-40 28 -42 -4Z', '#FFFFFF', stroke('M-42 8H42', 6, colours.blue), 4)}
  </>
);

export const envelope =
  shape(box(-20, -32, 40, 64, 5), red, 4) + stroke('M-20 -20L0 -8L20 -20', 3) + <circle cy="-6" r="8" {...inked(gold, 3)} />;
export const envelopes = put(envelope, { x: -16, turn: -18 }) + put(envelope, { x: 14, y: 2, turn: 14 });

/**
 * Aerial and handle come first, so that the case covers their ends. The case reaches down to 36;
 * the scene scales it by 0.85 and lifts it by 30, which puts its foot near 0, and there it stays
 * while the radio stretches.
 */
export const radio = (
  <>
    {stroke('M22 -18L38 -44M-22 -18V-30H10V-18', 5)}
    {solid(box(-42, -18, 84, 54, 10), '#3FB8A0', '', 4)}
    <circle cx="-16" cy="9" r="18" {...inked('#FFF3DC', 4)} />
    {stroke('M-26 2H-6M-28 9H-4M-26 16H-6', 3)}
    {shape(box(10, -8, 24, 13, 3), gold, 3)}
    {dot(15, 20, 5) + dot(29, 20, 5)}
  </>
);

export const gift = thing('present', { size: 76 });

export const millstone = (
  <>
    {limb('M30 -4H42V-34', wood, 9)}
    {solid('M-38 -12V22C-38 38 34 38 34 22V-12Z', stone, stroke('M-38 6C-38 22 34 22 34 6', 4), 4)}
    <ellipse cx="-2" cy="-12" rx="36" ry="13" {...inked('#CFCEDE', 5)} />
    <ellipse cx="-4" cy="-13" rx="13" ry="5" {...inked('#F2D36B', 3)} />
  </>
);

/**
 * The dark tip is painted over the pale hair, so it must come after it.
 */
export const brush =
  limb('M0 -42V12', '#C9884A', 10) + shape('M-7 12H7Q15 28 0 48Q-15 28 -7 12Z', '#FFF3DC', 4) + fill('M-9 30H9L0 48Z', '#1E1626');
export const incense = (
  <>
    {stroke('M0 44V16', 4, red)}
    {limb('M0 16V-22', '#D9A441', 7)}
    {dot(0, -24, 9, '#FF7A3D') + dot(0, -24, 4, '#FFF3A0')}
    {stroke('M0 -34Q-14 -38 -10 -46T-22 -54', 4, '#8F8AA8')}
  </>
);

/** As they lie on the strip. */
export const twelve = [
  bangers,
  bold(lionHead, 0.92),
  riceCake,
  paperCut,
  bold(broom, { scale: 0.82, turn: 36, x: 19, y: -26 }),
  filling,
  envelopes,
  radio,
  gift,
  millstone,
  put(brush, { turn: 36, scale: 0.95 }),
  put(incense, { turn: 28, y: 4 }),
];

// ---------------------------------------------------------------- in the yard; all of it stands on 0, 0

export const pole = limb('M0 0L96 -150', bamboo, 9) + stroke('M96 -150V-134Q96 -126 104 -130', 3);
export const burst = (colour: string) => shape(star(8, 26, 0.45, 0.3), colour, 3);

/**
 * The opening is painted last, over the rim at -56. The dough is placed at 52 in the scene, just
 * below that rim.
 */
export const mortar =
  solid('M-46 -56H46Q44 -16 26 -12L32 0H-32L-26 -12Q-44 -16 -46 -56Z', stone, '', 5) +
  <ellipse cy="-56" rx="46" ry="13" {...inked('#6B6884', 5)} />;
/**
 * Its underside is close to 0, so when it is squashed it stays in the mortar and only its top
 * sinks.
 */
export const dough = solid('M-34 -4C-38 -34 38 -34 34 -4Q0 8 -34 -4Z', '#FFFDF4', '', 4);
/** Around its grip, the head to the right. */
export const mallet = limb('M-10 0H74', wood, 9) + solid(box(58, -26, 34, 60, 8), '#D9A066', '', 4);

/**
 * The top lies between -78 and -46, and what is put on the table is drawn at those heights
 * already, so both share one 0, 0.
 */
export const table = (colour: string) =>
  limb('M-66 -50V-3M66 -50V-3', '#8A5A3C', 10) + solid('M-72 -78H72L84 -46V-38H-84V-46Z', colour, '', 5);
/**
 * The list is joined with an empty string, as adding an array to text would put commas between the
 * ovals.
 */
export const wrappers =
  [
    [-50, -56],
    [-22, -64],
    [-16, -50],
  ]
    .map(([x, y]) => <ellipse cx={x} cy={y} rx="15" ry="7" {...inked('#FFFDF4', 3)} />)
    .join('') + limb('M16 -52L66 -62', '#E8B85A', 10);
export const dumpling = shape('M-17 4Q-14 -16 0 -16T17 4Q0 12 -17 4Z', '#FFFDF4', 3) + stroke('M-7 -14L-5 -6M0 -16V-7M7 -14L5 -6', 2);
/**
 * The back row comes first, so that the front row overlaps it.
 */
export const dumplings = [
  [-46, -68],
  [-16, -68],
  [-58, -52],
  [-28, -52],
  [2, -52],
]
  .map(([x, y]) => put(dumpling, { x, y }))
  .join('');

export const inkAndPaper =
  shape('M-56 -72H26L30 -44V-6H-60V-44Z', red, 4) + <ellipse cx="54" cy="-58" rx="16" ry="9" {...inked('#1E1626', 4)} />;
/** Brush strokes that are no words. */
export const flourish = stroke('M-8 -10Q10 -16 4 -6Q-12 4 -4 6Q12 0 8 6Q2 14 -6 12', 4, '#2B1A26');
/**
 * Hangs down from 0. The same flourish is used four times, every second one mirrored and turned by
 * -20, -6, 8 and 22, so that they look like different signs.
 */
export const couplet =
  shape(box(-16, 0, 32, 136, 3), red, 3) +
  [22, 54, 86, 116].map((y, i) => put(flourish, { y, flip: i % 2 === 1, turn: i * 14 - 20 })).join('');

export const stool = limb('M-20 -34L-26 -2M20 -34L26 -2', '#8A5A3C', 9) + solid(box(-32, -46, 64, 14, 6), wood, '', 3);
/**
 * The grip is at 0, 0, where the hand holds it and about which it turns.
 */
export const fan = shape('M0 0L-70 -60Q0 -130 70 -60Z', '#FF6FA0') + stroke('M0 0L-28 -88M0 0L28 -88', 5, gold);

export const drum =
  solid(
    'M-30 -52Q-42 -26 -30 0H30Q42 -26 30 -52Z',
    red,
    [-24, -8, 8, 24].map((x) => dot(x, -36, 3, gold) + dot(x, -9, 3, gold)).join(''),
    4,
  ) + <ellipse cy="-52" rx="30" ry="10" {...inked('#FFF3DC', 5)} />;
/**
 * Its lower edge hangs to between -60 and -40, low enough to cover the tops of the legs, which
 * begin at -60.
 */
export const lionBack = solid(
  'M-84 -56Q-96 -128 -44 -128Q0 -104 50 -140L70 -60Q50 -44 32 -56Q14 -42 -6 -54Q-26 -40 -46 -54Q-66 -42 -84 -56Z',
  red,
  stroke('M-90 -74Q-60 -56 -40 -76Q-14 -56 6 -78Q36 -58 66 -84M-90 -100Q-60 -82 -40 -102Q-14 -80 6 -102Q36 -84 60 -110', 8, gold),
);
export const lionLeg = limb('M0 -60V-10', gold, 22) + stroke('M-9 -40H9M-9 -26H9', 5, '#FFFFFF') + shape(box(-13, -12, 32, 13, 6), red, 4);

/**
 * The bucket stands to the left, with its opening around -58, -32. The milk is drawn to end there.
 */
export const millBed = (
  <>
    {solid('M-30 -40H30L36 0H-36Z', '#8C8AA4', '', 4)}
    {solid('M-54 -50V-40C-54 -20 54 -20 54 -40V-50Z', stone, '', 3)}
    <ellipse cy="-50" rx="54" ry="15" {...inked('#CFCEDE', 5)} />
    {limb('M0 -50V-66', wood, 8)}
    {solid('M-76 -30H-40L-44 6H-72Z', wood, stroke('M-76 -14H-40', 3), 3)}
    {shape(puff(-58, -32, 15, 7, 7), '#F2D36B', 3)}
  </>
);
/**
 * Needs the same place as the mill bed, and must be painted after it, to run into the bucket and
 * cover what was in it.
 */
export const soyMilk =
  limb('M-44 -48Q-58 -48 -58 -32', '#FFFFFF', 9) + <ellipse cx="-58" cy="-31" rx="19" ry="9" {...inked('#FFFFFF', 4)} />;

const paperBall = shape(star(7, 13, 0.8, 0.3), '#FFFDF4', 3) + stroke('M-5 -3L2 1L-1 6M2 1L6 -4', 2);
const peel = shape('M-3 -26H4Q6 -10 26 -4Q16 4 6 -5Q6 6 -4 8Q-8 2 -6 -5Q-14 4 -26 -2Q-6 -10 -3 -26Z', colours.yellow, 3);
const fishBone = stroke('M-18 0H14M-9 -7V7M-1 -9V9M7 -8V8', 3) + shape('M13 -10Q34 0 13 10ZM-16 0L-27 -8V8Z', '#B8D4E8', 3);
/**
 * Each piece is drawn around its own 0, 0 and only placed here, so one can be moved without
 * touching the others.
 */
export const litter = put(fishBone, { x: 22, y: -32, turn: -8 }) + put(peel, { x: -12, y: -6 }) + put(paperBall, { x: 26, y: -8 });
/** What she would like to hear. */
export const wishForMusic = (
  <>
    <circle cx="46" cy="-14" r="5" {...inked('#FFFFFF', 3)} />
    {shape(puff(0, 0, 34, 26, 8), '#FFFFFF', 3)}
    {stroke('M-7 10V-12L13 -16V6', 4, '#8C5BD0')}
    {dot(-12, 10, 6, '#8C5BD0') + dot(8, 6, 6, '#8C5BD0')}
  </>
);
export const dustpan = limb('M0 -20L-6 -70', wood, 7) + solid('M-16 -26H14L34 2H-22Z', '#6FA8D8', '', 3);

/**
 * Drawn upwards from its lower end and then raised by 36. The box is 46 high, so that end is about
 * 10 below the rim and the rocket seems to stick in it.
 */
const rocket = (x: number, turn: number, colour: string) =>
  put(shape(box(-9, -46, 18, 46, 2), colour, 4) + shape('M-13 -46L0 -68L13 -46Z', gold, 4), { x, y: -36, turn });
/**
 * The upright one comes last and stands in front of the two that lean outwards.
 */
export const rockets = rocket(-22, -12, colours.blue) + rocket(22, 12, colours.green) + rocket(0, 0, colours.violet);
/**
 * The fuse ends at -62, -30. With the box at 58 that is -4, 30 in the scene, next to where the
 * sparks fly at [0, 36].
 */
export const fireworkBox =
  stroke('M-38 -14Q-58 -6 -62 -30', 4) + solid(box(-38, -46, 76, 46, 4), red, put(fill(star(5, 16), gold), { y: -22 }), 4);
/**
 * Fourteen rays are about 25.7 degrees apart, so turning the inner ring by 13 puts it between the
 * outer ones.
 */
export const firework = (colour: string) =>
  around(14, stroke('M0 -26V-58', 5, colour) + dot(0, -72, 5, '#FFF6C8')) +
  put(around(14, stroke('M0 -12V-36', 3, '#FFF6C8')), { turn: 13 });

/**
 * Both colours are passed in, so that the lit and the unlit lantern keep one outline.
 */
export const lantern = (colour: string, trim: string) => (
  <>
    {stroke('M0 20V36', 5, trim)}
    <ellipse rx="22" ry="19" {...inked(colour, 4)} />
    {stroke('M-6 -17Q-16 0 -6 17M6 -17Q16 0 6 17M-8 -20H8M-8 20H8', 3, trim)}
  </>
);
