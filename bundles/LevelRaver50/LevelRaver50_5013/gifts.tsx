/** What there is within a hundred miles. Things lie around 0, 0. */
import { both, box, clear, dot, fill, inked, limb, puff, put, shape, solid, star, stroke, thing } from 'art';
import { halo, oval } from 'art/places/brush';

/**
 * The palette shared by the drawings below. Each drawing is a string of SVG, so parts are joined
 * with + and a later part is painted over an earlier one.
 */
const [gold, steel, neon] = ['#FFD34E', '#C9D6EE', '#FF3FC8'];
const glint = (x: number, y: number, size = 14) => put(fill(star(4, size, 0.3), '#FFFFFF'), { x, y });

// ---------------------------------------------------------------- from him

export const lipstick =
  halo(0, -30, 50, neon, 0.7) +
  solid('M-14 -8V-38L14 -56V-8Z', neon, '', 4) +
  shape(box(-19, -12, 38, 24, 3), gold, 5) +
  solid(box(-23, 10, 46, 42, 5), '#3A3560', '', 4);
/**
 * The dark ellipse is the opening, 34 by 11. hotWater has to fit into it and is drawn to the same
 * origin.
 */
export const cup =
  limb('M28 -18C62 -22 62 22 26 20', '#FFFFFF', 12) +
  solid('M-34 -34H34V24Q34 38 20 38H-20Q-34 38 -34 24Z', '#FFFFFF') +
  <ellipse cy={-34} rx={34} ry={11} {...inked('#5A6AA8', 5)} /> +
  fill('M0 22C-30 2 -14 -18 0 -4C14 -18 30 2 0 22Z', '#EE4450');
/**
 * Kept apart from the cup so that the scene can hold it as a node of its own, which starts at
 * opacity 0. With radii of 29 and 7.5 it leaves a dark rim of the opening around it.
 */
export const hotWater = <ellipse cy={-33} rx={29} ry={7.5} fill="#8FE4FF" />;
/**
 * x moves the whole plume. It starts at y -48, above the cup, and two bends of 22 each take it up
 * to -92.
 */
export const steam = (x: number) => stroke(`M${x} -48q-11 -11 0 -22t0 -22`, 7, '#FFFFFF');
export const pennant =
  stroke('M-40 -52L0 -78L40 -52', 4) +
  shape('M-44 40L0 76L44 40V20H-44Z', gold, 4) +
  solid('M-42 -52H42V32L0 62L-42 32Z', '#C8243C', '', 5) +
  limb('M-48 -52H48', gold, 11) +
  put(fill(star(5, 25), gold), { y: -12 }) +
  stroke('M-18 26H18', 5, gold);
/**
 * One boot, drawn from x -26 to 50. wellies places it twice, at -26 and 10, and the second covers
 * part of the first.
 */
const welly = solid(
  'M-26 -52H16V4Q50 10 50 34V44H-26Z',
  '#BFF0FF',
  stroke('M-26 -38H16M-26 34H50', 5, '#6FC0F0') + stroke('M-14 -26V16', 6, '#FFFFFF'),
  6,
);
export const wellies = put(welly, { x: -26, y: -4 }) + put(welly, { x: 10, y: 2 }) + glint(30, -44, 17) + glint(-50, 10);
/**
 * One blade is drawn and turned by 0, 90, 180 and 270 degrees, a colour for each. A fifth colour
 * would need another angle than i * 90. The wheel is moved to y -18 as a whole, which is also the
 * centre of the halo.
 */
export const fan =
  halo(0, -18, 68, '#B8FFF0', 0.9) +
  solid('M-10 10H10V42H28V56H-28V42H-10Z', '#FFFFFF', '', 4) +
  put(
    <circle r={42} {...inked('#34305C')} /> +
      ['#FF5FD0', '#FFE84A', '#4AF0C8', '#5AB4FF']
        .map((colour, i) => put(fill('M0 0C-26 -14 -16 -40 10 -35C20 -26 12 -10 0 0Z', colour), { turn: i * 90 }))
        .join('') +
      dot(0, 0, 8, '#FFFFFF'),
    { y: -18 },
  );
/**
 * Painted from back to front: paper cone, leaves, head, bow. The head has to follow the leaves, or
 * they would cover its edges.
 */
export const cauliflower =
  solid('M-44 -6L-8 64H8L44 -6Z', '#FFB8D8', '', 5) +
  both(shape('M0 26C-10 -10 30 -46 58 -36C56 0 34 22 0 26Z', '#5CB85A', 5)) +
  solid(puff(0, -26, 38, 28, 10), '#FFFBE6', stroke('M-22 -30q6 -10 14 -2M4 -38q8 -8 14 2M-6 -14q8 -10 16 0', 4, '#D8C898'), 5) +
  both(shape('M0 38L22 26V50Z', '#EE4450', 4));
/**
 * The arc takes the long way round and leaves a gap of 30 at the top, from x 14 to -16. The short
 * second limb crosses the arc's end there.
 */
export const bracelet = limb('M14 -30A34 34 0 1 1 -16 -29', steel, 13) + limb('M18 -44L10 -18', steel, 12) + glint(30, 20, 17);
/**
 * The point is close to 0, 0, so the nail leans about its tip and not about its middle.
 */
export const nail = put(
  shape('M-8 -72H8V-14L0 8L-8 -14Z', steel, 4) + stroke('M-6 -58h8M-6 -48h8', 3) + <ellipse cy={-74} rx={19} ry={8} {...inked(steel, 4)} />,
  { turn: -20 },
);
/** The last of the air. */
export const hiss = stroke('M6 -10l12 -18M14 -2l22 -10', 5, '#FFFFFF') + shape(puff(38, -40, 15, 11, 6), '#FFFFFF', 3);

// ---------------------------------------------------------------- from her

export const bottle =
  solid(
    'M-10 -46H10Q26 -34 25 -14Q19 0 25 12V46Q25 56 14 56H-14Q-25 56 -25 46V12Q-19 0 -25 -14Q-26 -34 -10 -46Z',
    '#F2FBFF',
    fill('M-30 -12H30V14H-30Z', '#5CC46B') + fill('M-30 50H30V60H-30Z', '#7CC4F0') + stroke('M-14 24V40', 5, '#FFFFFF'),
    5,
  ) + shape(oval(0, -47, 12, 5), '#5E86A8', 4);
/**
 * A single slipper; slippers paints it twice, the tilted one first and the level one over it.
 */
const slipper =
  shape('M-46 8Q-50 22 -34 22H40Q56 22 50 8Z', '#FFF3DC', 5) +
  solid('M-6 8C-6 -30 52 -26 50 8Z', '#3F6FD0', stroke('M10 -24V10M28 -24V10M-6 -6H52', 4, '#9CC0FF'), 4);
export const slippers = put(slipper, { x: -6, y: -18, turn: -8 }) + put(slipper, { x: 2, y: 12 });
/**
 * The two puffs come first, so that the bag's outline covers their lower halves and they look out
 * between the handles.
 */
export const bag =
  shape(puff(-10, -18, 16, 14, 6), '#8FD0F0', 4) +
  shape(puff(12, -22, 15, 14, 6), gold, 4) +
  solid(
    'M-44 -10L-34 -66H-20L-22 -10Q0 0 22 -10L20 -66H34L44 -10C60 30 50 58 0 58S-60 30 -44 -10Z',
    '#FF7A72',
    stroke('M-28 12q-4 16 2 30M30 12q4 14 -2 28M0 16v14', 4, '#D84A50'),
    6,
  );
export const spanner = thing('wrench', { size: 96 });
/**
 * Lies along the x axis with its lens at x 52. torchBeam starts from there, and whoever turns the
 * torch upright turns it by -90.
 */
export const torch =
  solid(box(-56, -16, 76, 32, 8), '#3A3560', stroke('M-40 -16V16M-28 -16V16', 4, '#6B66A0'), 4) +
  shape(box(-12, -23, 18, 9, 3), '#EE4450', 3) +
  solid('M16 -16L38 -30H52V30H38L16 16Z', gold, '', 4) +
  <ellipse cx={52} rx={8} ry={29} {...inked('#FFFBD0', 4)} />;
/**
 * Drawn in the torch's own coordinates. It leaves the lens 52 high at x 50, inside the lens's 58,
 * and widens to 120 at x 470.
 */
export const torchBeam = fill('M50 -26L470 -60V60L50 26Z', '#FFF6B0', 0.55);
/**
 * The triples are x, y and radius of the pits.
 */
export const stone = solid(
  'M-8 -38C30 -46 52 -16 48 10C44 44 -10 44 -34 32C-60 16 -48 -30 -8 -38Z',
  '#A8A0B0',
  [
    [-22, 8, 5],
    [14, -16, 4],
    [22, 12, 6],
    [-4, 20, 3],
    [-2, -2, 3],
  ]
    .map(([x, y, r]) => dot(x, y, r, '#7C7488'))
    .join('') + stroke('M-30 -12Q-22 -26 -6 -27', 6, '#DAD4E2'),
);
export const dish =
  <ellipse cy={16} rx={66} ry={26} {...inked('#FFFFFF')} /> +
  shape('M26 6L56 -14L54 22Z', '#4A3438', 4) +
  shape('M-50 8C-34 -26 20 -22 34 6C20 32 -34 32 -50 8Z', '#4A3438', 4) +
  stroke('M-34 -2l10 10m0 -10l-10 10', 3.5, '#FFFFFF') +
  stroke('M-6 -6v22M8 -4v18', 3.5, '#9A6240') +
  stroke('M-10 -24q-9 -9 0 -18t0 -16M16 -22q-9 -9 0 -18', 6, clear('#4A4664', 0.8));

// ---------------------------------------------------------------- to make them with

/** Its spout is on the left. */
export const kettle =
  limb('M-26 -28C-30 -76 34 -76 30 -28', '#3A3560', 10) +
  solid('M-36 20L-70 -26H-54L-30 -6Z', '#2FB8B0', '', 3) +
  solid('M-44 36C-54 -52 58 -52 48 36Z', '#2FB8B0', stroke('M-22 -10Q-14 -22 0 -22', 5, '#C8FFF4')) +
  <circle cx={2} cy={-36} r={8} {...inked(gold, 4)} />;
/**
 * Drawn from its upper end, so it is placed by the point where the water leaves the spout.
 */
export const stream = limb('M0 0Q-8 20 -8 52', '#8FE4FF', 11);
/**
 * The origin is the lower end of the handle, so the hammer is placed by its grip, with the head
 * above.
 */
export const hammer = limb('M0 0V-76', '#D99A58', 14) + solid('M-34 -96H14Q36 -92 40 -68Q26 -78 14 -72H-34Z', '#8C96BE', '', 4);
const red = '#EE4450';
/**
 * toolbox, toolboxLid and raisedLid share one origin, the middle of the box's foot. The scene puts
 * all three at the same spot and changes lids without moving anything.
 */
export const toolbox = solid(box(-78, -56, 156, 56, 8), red) + put(thing('wrench', { size: 38 }), { y: -28 });
export const toolboxLid =
  limb('M-28 -84V-104H28V-84', '#3A3560', 11) +
  limb('M40 -58L92 -68', '#D99A58', 12) +
  solid('M-82 -56V-72Q-82 -88 -62 -88H62Q82 -88 82 -74V-66Z', red) +
  shape(box(-11, -70, 22, 22, 4), steel, 4);
/**
 * Reaches from -116 down to -52, 4 below the box's upper edge at -56. Painted before the box, it
 * therefore leaves no gap behind it.
 */
export const raisedLid = solid(box(-78, -116, 156, 64, 10), red) + shape(box(-66, -106, 132, 48, 6), '#8A2440', 4);
