/** What lies about in her flat. Small things lie around 0, 0, furniture stands on it. */
import { animal, around, bold, both, box, colours, dot, fill, inked, limb, puff, put, shadow, shape, solid, stroke, thing } from 'art';

export const teal = '#1F9E96';
/**
 * The coil of rope and the end hanging from the shut cabinet share this colour, which is what
 * shows that they belong together.
 */
export const hemp = '#E2B872';
const gold = '#F2B23E';

/**
 * Petals first, centre last: a petal reaches from 4 to 18 out of the middle, and the centre of
 * radius 6 covers their inner ends. One flower is thus 36 across.
 */
const daisy = around(6, dot(0, -11, 7, '#FFE27A')) + dot(0, 0, 6, '#E8703A');
/**
 * Takes x, y pairs in the coordinates of the cloth they are printed on. The empty separator
 * matters, since a plain join would put commas into the drawing.
 */
export const chintz = (spots: number[][]) => spots.map(([x, y]) => put(daisy, { x, y })).join('');

/**
 * Only the right-hand curtain is drawn, from x = 66 to 158, and `both` supplies the left one. The
 * valance follows because it has to cover their top edges at -134, and the rings come last, at
 * -152, over its upper edge.
 */
export const curtains =
  both(
    solid(
      'M66 -134H158V134Q132 148 106 134Q108 84 126 44Q72 -20 66 -134Z',
      teal,
      stroke('M100 -130Q104 -30 136 44L128 136', 4, '#17706F') +
        chintz([
          [128, -84],
          [98, -40],
          [142, -8],
          [136, 100],
        ]),
    ) + limb('M122 44L158 50', colours.yellow, 12),
  ) +
  solid(
    'M-162 -146H162V-112Q122 -86 81 -112Q40 -86 0 -112Q-40 -86 -81 -112Q-122 -86 -162 -112Z',
    teal,
    chintz([
      [-120, -122],
      [-40, -122],
      [40, -122],
      [120, -122],
    ]),
  ) +
  [-140, -84, -28, 28, 84, 140].map((x) => <circle cx={x} cy="-152" r="9" fill="none" stroke={colours.yellow} stroke-width="5" />).join('');

// ---------------------------------------------------------------- beauty

const lock = (x: number, y: number, r: number) =>
  solid(puff(x, y, r, r, 6), gold, stroke(`M${x - 11} ${y + 6}a12 12 0 1 1 16 6`, 4, '#B9741E'), 6);
/**
 * Listed from the bottom up, so each lock overlaps the one below it. Kept apart from `curls` so
 * that a head can be drawn between the two.
 */
export const curlsBehind = both(
  [
    [104, 104, 33],
    [122, 58, 34],
    [126, 6, 34],
  ]
    .map(([x, y, r]) => lock(x, y, r))
    .join(''),
);
/**
 * The lock on the crown stands outside `both`: it lies on the middle line, and mirroring would
 * only draw it a second time.
 */
export const curls =
  both(
    [
      [112, -38, 32],
      [92, -84, 36],
      [46, -114, 38],
    ]
      .map(([x, y, r]) => lock(x, y, r))
      .join(''),
  ) + lock(0, -124, 36);
export const wig = bold(curlsBehind + curls, 0.42);
/**
 * Post first, so that the base and the head cover its ends. The scene sets the wig 80 above this
 * origin (832 - 752), level with the eyes at -82; if the head moves, the wig must follow.
 */
export const wigStand = (
  <>
    {limb('M0 -40V-8', '#FFFFFF', 22) + solid(box(-36, -14, 72, 14, 6), '#FFFFFF')}
    {solid('M-42 -82C-42 -138 42 -138 42 -82C42 -50 20 -34 0 -34S-42 -50 -42 -82Z', '#F1ECFA')}
    {stroke('M-24 -82q8 8 16 0M8 -82q8 8 16 0', 4) + stroke('M-8 -56q8 6 16 0', 6, colours.red)}
  </>
);

/**
 * The pump's neck ends at -30, just inside the bottle, which begins at -32 and is drawn over it.
 */
export const shampoo = (
  <>
    {limb('M0 -30V-50H-24', '#FFFFFF', 14)}
    {solid(box(-32, -32, 64, 84, 18), '#5FB4F4')}
    {shape(box(-22, -14, 44, 52, 10), '#FFFFFF', 3)}
    {fill('M-15 32C-22 -14 22 -14 15 32Z', '#7A4A38') + dot(0, 18, 9, '#FBD5AA') + shape(puff(0, -2, 15, 8, 6), '#E4F6FF', 2)}
    {[
      [-42, -34, 9],
      [30, -48, 11],
      [44, -24, 7],
    ].map(([cx, cy, r]) => (
      <circle cx={cx} cy={cy} r={r} {...inked('#E4F6FF', 3)} />
    ))}
  </>
);
/**
 * The loose thread is one path stroked twice, 8 wide and then 3 wide in white, which leaves an
 * outline of 2.5 on either side. Both strokes need the same path.
 */
export const needle = (
  <>
    {solid(box(-26, -26, 52, 70, 6), '#FFFFFF', stroke('M-30 -10L30 -16M-30 4L30 -2M-30 18L30 12M-30 32L30 26', 3, '#C9B8E8'))}
    {solid(box(-36, -38, 72, 16, 7), '#D99A5B') + solid(box(-36, 36, 72, 16, 7), '#D99A5B')}
    {shape('M-46 34L30 -52Q44 -62 44 -48Q44 -42 38 -38Z', '#D5DCEC', 4) +
      stroke('M36 -49C66 -44 56 4 26 4', 8) +
      stroke('M36 -49C66 -44 56 4 26 4', 3, '#FFFFFF')}
  </>
);
/** Its label shows a hair, struck out. */
export const cream = put(
  <>
    {solid(box(-16, 32, 32, 22, 5), '#FFFFFF')}
    {solid('M-34 -52H34L22 34H-22Z', colours.pink, stroke('M-34 -42H34', 4, '#D9608A'))}
    {dot(0, -8, 20, '#FFFFFF') + stroke('M-9 4q-2 -16 4 -22M1 5q0 -16 8 -20', 3.5)}
    <circle cy="-8" r="20" fill="none" stroke={colours.red} stroke-width="5" />
    {stroke('M-14 -22L14 6', 5, colours.red)}
  </>,
  { turn: 8 },
);
/**
 * Three flat rings, each made of two half ellipses, 16 apart and drawn from the lowest up, so that
 * each lies on the one before. The short strokes of the twist come last and are placed by hand for
 * these three heights.
 */
export const rope =
  [22, 6, -10].map((y) => limb(`M-46 ${y}a46 17 0 1 0 92 0a46 17 0 1 0 -92 0`, hemp, 15)).join('') +
  stroke('M-24 -1l6 9M-2 2l6 9M20 0l6 8M-24 16l6 9M-2 18l6 9M20 16l6 8', 3, '#A8783C');

// ---------------------------------------------------------------- better left alone

const glove = (
  <>
    {solid(
      'M-16 -20C-44 -16 -42 16 -22 18C-28 58 40 58 36 12Q34 -14 18 -20Z',
      '#E8343F',
      stroke('M-22 18Q-10 12 -12 -2', 4) + stroke('M2 34Q18 34 22 18', 5, '#FFB0A8'),
    )}
    {shape(box(-18, -38, 38, 22, 5), '#FFFFFF', 5) + stroke('M-6 -33l14 12M8 -33l-14 12', 3)}
  </>
);
/**
 * The cord goes first, so that its ends at x = -30 and 30 disappear behind the gloves.
 */
export const gloves = stroke('M-30 -24L0 -58L30 -24', 5, '#FFFFFF') + both(put(glove, { x: 38, y: 8, turn: -12 }));
/**
 * The mould and the smell are placed for a cheese of size 96; with another size they would have to
 * be moved as well.
 */
export const cheese =
  thing('cheese', { size: 96 }) +
  dot(-18, 16, 8, '#8FB84A') +
  dot(26, 2, 6, '#8FB84A') +
  stroke('M-22 -42q-10 -10 0 -20t0 -20M2 -52q-10 -10 0 -20t0 -20M26 -48q-10 -10 0 -20', 6, '#9CD84A');

// ---------------------------------------------------------------- litter

const peel = (
  <>
    {solid('M-8 -30C-14 0 -30 16 -56 14C-40 36 -8 24 0 8C10 28 42 36 56 14C30 16 14 0 8 -30Z', '#FFDD4E')}
    {solid('M-10 -28C-20 6 -12 28 2 38C16 24 18 2 10 -28Z', '#FFEB8A', dot(2, 10, 3, '#9A6240'))}
    {limb('M0 -28L3 -42', '#7A5230', 11)}
  </>
);
/**
 * The spine runs from -24 to 36, a little under the head on the left and the tail on the right,
 * which are drawn later and hide its ends.
 */
const fishBone = (
  <>
    {limb('M-24 0H36M-8 -20Q2 0 -8 20M10 -17Q19 0 10 17', '#FFFFFF', 10)}
    {shape('M32 0L56 -20V20Z', '#BFD0E6', 5) +
      shape('M-22 -26Q-58 -18 -60 2Q-54 22 -22 26Z', '#BFD0E6', 5) +
      stroke('M-44 -9l10 10M-34 -9l-10 10', 4)}
  </>
);
/**
 * The lid closes the straight right edge at x = 40. Both are inside `put`, so they turn together.
 */
const can = put(
  solid('M-40 -24L-6 -20L4 -10L12 -24L40 -22V24L8 20L0 12L-10 24H-40Z', colours.red, stroke('M-34 6Q-10 -12 4 2T40 -4', 7, '#FFFFFF')) +
  <ellipse cx="40" rx="9" ry="23" {...inked('#D5DCEC', 5)} />,
  { turn: -18 },
);
const paper = solid(
  'M-40 -8L-26 -34L2 -30L20 -38L42 -12L34 6L38 24L8 34L-12 28L-32 26Z',
  '#FFFFFF',
  stroke('M-26 -30L-10 -6L-30 10M-10 -6L16 -14L22 -34M16 -14L12 12L34 20M12 12L-10 26', 3, '#A79CC0'),
);
/**
 * The order counts: the scene pairs each index with a place on the floor and one in the bin, so
 * the peel is `litter_0` and the paper `litter_3`.
 */
export const litter = [peel, can, fishBone, paper];
/**
 * Drawn 24 below the origin, because it shares its place with a piece of litter and should show
 * beneath it.
 */
export const stain = fill(puff(0, 24, 62, 17, 7), '#6B4A2A', 0.28);

/**
 * The opening must fit the front wall in `bin`: same height, same half width of 62. The wall's
 * upper edge sinks to (-122 - 92) / 2 = -107 in the middle, just above the ellipse's lowest point
 * at -105, so no gap shows.
 */
export const binInside = shadow(66) + <ellipse cy="-122" rx="62" ry="17" {...inked('#2F4A66')} />;
export const bin = solid(
  'M-62 -122Q0 -92 62 -122L50 -6Q0 12 -50 -6Z',
  '#7FB0D8',
  stroke('M-30 -90L-25 -18M0 -86V-14M30 -90L25 -18', 6, '#5586B4'),
);

// ---------------------------------------------------------------- furniture

const wood = '#C9854A';
/**
 * Shared by the shut and the open cabinet, so only the front changes between them. It stands on 0
 * and is 240 high and 196 wide, the size the scene gives `cabinetNode_2`.
 */
const woodenCase =
  shadow(104) +
  limb('M-70 -16V-4M70 -16V-4', '#8A5630', 20) +
  solid(box(-90, -226, 180, 212, 10), wood) +
  solid(box(-98, -240, 196, 20, 8), '#DDA066');
/**
 * The rope's end comes out at x = 0, where the doors meet, and trails to the right. It is added
 * after `both`, or there would be two of them.
 */
export const woodenCabinet =
  woodenCase +
  both(
    shape(box(4, -210, 74, 184, 8), '#DDA066', 5) + stroke('M28 -190Q44 -150 36 -120T44 -48M58 -184V-130', 3, '#B9783F') +
    <circle cx="18" cy="-120" r="8" {...inked(colours.yellow, 4)} />,
  ) +
  limb('M0 -52Q-4 -20 14 -8T46 4', hemp, 13);
/**
 * The shelf at -120 divides what the scene puts inside: the tape lies 1070 - 906 = 164 above the
 * foot, the rope 1070 - 998 = 72.
 */
export const woodenCabinetOpen =
  woodenCase +
  shape(box(-78, -210, 156, 184, 6), '#6B3F2A', 5) +
  limb('M-74 -120H74', '#DDA066', 12) +
  both(solid('M78 -210L106 -222V-8L78 -26Z', '#DDA066'));

/**
 * Centred on 0, 0, unlike the wooden case, so the scene places it by its middle.
 */
const whiteCase = solid(box(-74, -76, 148, 152, 14), '#FFFFFF');
export const whiteCabinet =
  whiteCase +
  both(shape(box(6, -60, 54, 120, 8), '#EEF1FC', 4) + <circle cx="20" cy="8" r="7" {...inked(colours.pink, 4)} />) +
  solid(box(-82, -86, 164, 16, 6), '#FFFFFF');
/**
 * The cobweb's last thread ends at -10, straight above the spider at x = 26; the two have to be
 * moved together.
 */
export const whiteCabinetOpen =
  whiteCase +
  shape(box(-60, -62, 120, 124, 8), '#8E86B8', 4) +
  limb('M-56 58H56', '#FFFFFF', 10) +
  stroke(
    'M-58 -60L-4 -48M-58 -60L-18 -24M-58 -60L-46 -6M-14 -50Q-30 -44 -26 -32Q-44 -32 -48 -16M-34 -55Q-46 -48 -53 -36M26 -60V-10',
    2.5,
    '#FFFFFF',
  ) +
  animal('spider', { face: 'sleepy', scale: 0.3, x: 26, y: 16 }) +
  both(solid('M62 -64L88 -74V80L62 64Z', '#FFFFFF')) +
  solid(box(-82, -86, 164, 16, 6), '#FFFFFF');

/**
 * The top's middle is at -86, which in the scene is 1290 - 86 = 1204. Cheese and present are
 * placed a little higher, at 1170 and 1158, so that they stand on it.
 */
export const table = (
  <>
    {shadow(120)}
    {limb('M-78 -70L-92 -4M78 -70L92 -4', '#8A5630', 17)}
    {solid('M-124 -84C-124 -126 124 -126 124 -84V-74C124 -32 -124 -32 -124 -74Z', '#DDA066')}
    <ellipse cy="-86" rx="124" ry="32" {...inked('#F4CE96')} />
  </>
);
