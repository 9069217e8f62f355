/** The long glass hall by night, and how it looks to somebody in love. */
import { clear, dot, fill, put, stroke, wash } from 'art';
import { band, contact, dice, halo, motes, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { foliage } from 'art/places/plants';

const champagne = '#F3D9A0';
/**
 * The line where wall and floor meet. The arches, the skirting and the perspective of the tiles
 * are measured from it.
 */
const horizon = 800;
/** From one pillar to the next. */
const bay = 330;
/** Where the painting begins, left of the stage, and how long it is: the camera travels along it. */
const left = -185;
const length = 1680;

/**
 * The arch is 286 wide, twice the radius of 143, and leaves 22 free on either side, which makes 44
 * between neighbours in a bay of 330. It springs at y 330 and peaks 170 higher, at 160.
 */
const arch = (x: number) => `M${x + 22} ${horizon - 60}V330a143 170 0 0 1 286 0V${horizon - 60}Z`;
/**
 * The bars repeat the arch's measures as plain numbers, 740 at the foot and 160 at the peak, so
 * they do not follow when horizon or the arch changes.
 */
const bars = (x: number) =>
  `M${x + 117} 330V740M${x + 213} 330V740M${x + 22} 330h286M${x + 22} 470h286M${x + 22} 610h286` +
  `M${x + 117} 330a48 54 0 0 1 96 0M${x + 165} 276V160M${x + 131} 292L${x + 64} 210M${x + 199} 292L${x + 266} 210`;

function nightPane(x: number, seed: number) {
  // Each star takes four rolls in a row, for x, y, radius and opacity, so an extra roll in between
  // would shift all that come after it.
  const roll = dice(seed);
  // The frame is painted last to cover the ragged ends of everything behind it. Stars start at y
  // 230 because there the arch is about 231 wide, from x + 49 to x + 281, which just holds their
  // range of 50 to 280.
  return (
    fill(arch(x), wash(['#101A52', '#24388C', '#5A73C4'])) +
    times(16, () => dot(x + roll(50, 280), roll(230, 620), roll(1.5, 3.4), clear('#FFF6D2', roll(0.4, 1)))) +
    fill(`M${x + 22} 740V670q50 -60 100 -14q60 -70 110 0q40 -30 76 -4V740Z`, '#1B2A6E') +
    fill(`M${x + 22} 560L${x + 308} 330v60L${x + 22} 620Z`, '#FFFFFF', 0.05) +
    stroke(bars(x), 5, clear(champagne, 0.55)) +
    stroke(arch(x), 11, champagne)
  );
}

/**
 * The rod starts at -200 whatever y is, so a lower chandelier simply hangs longer. The crystals
 * follow the curve of the arms: the middle one is at y + 66, the outer ones at y + 66 - 70 / 5 = y
 * + 52.
 */
const chandelier = (x: number, y: number) =>
  halo(x, y, 230, '#FFD98A', 0.55) +
  stroke(`M${x} -200V${y + 40}M${x - 96} ${y}Q${x - 84} ${y + 62} ${x} ${y + 34}Q${x + 84} ${y + 62} ${x + 96} ${y}`, 7, '#E9B85A') +
  stroke(`M${x - 46} ${y - 6}Q${x - 40} ${y + 36} ${x} ${y + 30}Q${x + 40} ${y + 36} ${x + 46} ${y - 6}`, 6, '#E9B85A') +
  [-96, -46, 46, 96].map((dx) => halo(x + dx, y - 22, 40, '#FFF6D2', 1) + fill(oval(x + dx, y - 20, 8, 15), '#FFFFFF')).join('') +
  [-70, -34, 0, 34, 70].map((dx) => fill(`M${x + dx} ${y + 66 - Math.abs(dx) / 5}l8 15l-8 17l-8 -17Z`, '#FFF6E4', 0.9)).join('');

/** Stands on x, y. */
function orangeTree(x: number, y: number, seed: number) {
  const roll = dice(seed);
  // The middle of the crown. The trunk ends here, hidden behind the leaves.
  const top = y - 280;
  const orange = (i: number) => {
    // Spreads the fruit without clumps: 2.4 radians is about 137 degrees, so neighbours in the
    // count land far apart. The distance runs 30, 67, 40 for the first three and stays at 87 or
    // less for the eleven used, inside the crown's radius of 96.
    const [far, turn] = [30 + ((i * 37) % 64), i * 2.4 + roll(0, 0.5)];
    const [ox, oy] = [x + far * Math.cos(turn), top + far * Math.sin(turn)];
    return dot(ox, oy, 13, '#F28A1E') + dot(ox - 3, oy - 3, 8, '#FFB547');
  };
  // The tub comes after the trunk, whose foot at y - 80 has to vanish behind it, and the oranges
  // come after the leaves.
  return (
    contact(x, y, 100) +
    stroke(`M${x} ${y - 80}V${top}`, 15, '#7A5140') +
    slab(x - 50, y - 92, 100, 92, '#EFD9AC') +
    slab(x - 58, y - 102, 116, 18, '#FFF0CC') +
    dot(x, top, 96, '#1F6A50') +
    foliage(
      [
        [x - 36, top + 20, 68],
        [x + 38, top + 18, 68],
        [x, top - 34, 72],
      ],
      '#2F9160',
      { seed, density: 36 },
    ) +
    times(11, orange)
  );
}

function chequers() {
  // Eight edges make seven rows, as each tile also reads the next edge. The gaps grow from 36 to
  // 248, which makes the floor seem to come nearer.
  const rows = [800, 836, 884, 948, 1032, 1142, 1286, 1534];
  // Columns fan out from number 12, fixed at x 760. One column is 76 wide at the horizon and gains
  // 0.2 for every unit below it, so at y 1286 it is 76 + 486 * 0.2 = 173.
  const at = (column: number, y: number) => `${760 + (column - 12) * (76 + (y - horizon) * 0.2)} ${y}`;
  const tile = (row: number, column: number) =>
    `M${at(column, rows[row])}L${at(column + 1, rows[row])}L${at(column + 1, rows[row + 1])}L${at(column, rows[row + 1])}Z`;
  // Odd rows start one column later, which gives the chessboard; the tiles skipped are simply the
  // floor showing through.
  return fill(
    times(7, (row) => times(13, (i) => tile(row, i * 2 + (row % 2)))),
    '#3A4A9C',
    0.5,
  );
}

const flute = (x: number, y: number) =>
  stroke(`M${x} ${y}v-44M${x - 16} ${y}h32`, 5, '#DDE8FF') +
  fill(`M${x - 17} ${y - 116}h34q2 72 -17 76q-19 -4 -17 -76Z`, '#DDE8FF', 0.8) +
  fill(`M${x - 13} ${y - 94}h26q0 48 -13 50q-13 -2 -13 -50Z`, '#FFD66B');

/**
 * Three, two and one, listed from the bottom up so that each layer overlaps the one below.
 */
const platter = (x: number, y: number) =>
  fill(oval(x, y - 6, 96, 20), '#C9CFE8') +
  [
    [-50, -24],
    [0, -20],
    [50, -24],
    [-25, -62],
    [25, -62],
    [0, -100],
  ]
    .map(([dx, dy]) => dot(x + dx, y + dy, 26, '#EE821C') + dot(x + dx - 5, y + dy - 5, 18, '#FFA93A'))
    .join('');

/**
 * Eleven scallops of 160 make 1760, enough to run past the 1680 of the hall.
 */
const buffet = () =>
  band(1276, 70, wash(['#FFF6E4', '#F1DDB8'])) +
  band(1346, 190, wash(['#D9BE92', '#A98E86'])) +
  times(11, (i) => fill(`M${i * 160} 1346q80 96 160 0Z`, '#22307C')) +
  times(5, (i) => platter(i * 400 + 20, 1316) + flute(i * 400 + 190, 1322) + flute(i * 400 + 246, 1310));

/**
 * Painted from back to front, with the buffet nearest. The wall reaches down to 810, a little
 * below the horizon, so no seam shows. The roof struts use the same i * bay - 15 as the panes and
 * must move with them. Chandeliers hang every 495, a bay and a half, each with a pool of light on
 * the floor at the same x.
 */
const hall = painted(
  'day',
  'indoors',
  () =>
    band(-200, 1010, wash(['#141A48', '#232C6C', '#3A4488'])) +
    times(6, (i) => nightPane(i * bay - 15, i + 1)) +
    halo(560, 400, 130, '#FFF6D2', 0.5) +
    dot(560, 400, 38, '#FFF6D2') +
    times(6, (i) =>
      stroke(`M${i * bay - 15} 120L${i * bay + 150} -200L${i * bay + 315} 120M${i * bay - 15} 120h${bay}`, 7, clear(champagne, 0.4)),
    ) +
    band(horizon - 52, 56, wash(['#D9BC84', '#9A7F70'])) +
    band(horizon, 740, wash(['#B89C84', '#F0D8A8', '#E2C08E'])) +
    chequers() +
    band(horizon, 90, wash([clear('#1B1650', 0.5), clear('#1B1650', 0)])) +
    times(4, (i) => chandelier(i * 495 + 315, 250) + halo(i * 495 + 315, 1080, 300, '#FFF3C8', 0.5, 110)) +
    motes(20, { colour: '#FFE9A0', from: 100, to: 700 }) +
    buffet(),
  { scroll: length },
);

/**
 * The rectangle in seen starts at the same left as the drawing and ends at -200 + 1734 = 1534, the
 * last edge of the tiles.
 */
export const orangery = { art: put(hall, { x: left }), density: 0.75, seen: [left, -200, length, 1734] as const };
export const tree = { name: 'orangeTree', art: painted('day', 'indoors', () => orangeTree(0, 0, 3)), density: 1 };
/** The lamps go down for Ruyan. */
export const gloom = painted('night', 'indoors', () => band(-200, 1734, clear('#3A0F5E', 0.5)) + vignette(0.7));

const heart = 'M0 330C-520 -10 -300 -420 0 -190C300 -420 520 -10 0 330Z';
/** Two look on from outside, each through a window of their own. */
export const onlookersWindow = {
  name: 'onlookersWindow',
  density: 0.8,
  art:
    fill('M-112 0V-390a112 130 0 0 1 224 0V0Z', wash(['#101A52', '#24388C', '#5A73C4'])) +
    stroke('M-112 0V-390a112 130 0 0 1 224 0V0', 12, champagne),
};
/**
 * The hearts go from large to small, and each adds 0.24 of the same cream. In the middle all three
 * overlap, which comes to 1 - 0.76 ** 3, or about 0.56.
 */
export const rapture = painted(
  'day',
  'indoors',
  () =>
    band(-200, 1734, wash(['#241B66', '#8A3F96', '#F58A8A'])) +
    halo(375, 700, 620, '#FFC9A0', 0.9) +
    [1.7, 1.35, 1].map((scale) => put(fill(heart, '#FFF0D2', 0.24), { x: 375, y: 690, scale })).join('') +
    chandelier(70, 220) +
    chandelier(680, 220) +
    motes(40, { colour: '#FFF0C0', size: 12, from: 0, to: 1300 }),
);

/** Orange boughs along the lower edge. */
export const boughs = painted('day', 'indoors', () => {
  const roll = dice(4);
  const clumps = Array.from({ length: 9 }, (_, i): [number, number, number] => [i * 135 - 165, 1370 + (i % 2) * 24, 110]);
  // The band fills the gaps below the clumps, which start at the same height of 1370. The oranges
  // lie on top in two staggered rows, at 1296 and 1406, each dropped by up to 50 more.
  return (
    band(1370, 170, '#1F6A50') +
    foliage(clumps, '#2F9160', { density: 34 }) +
    times(16, (i) => put(dot(0, 0, 27, '#F28A1E') + dot(-6, -6, 18, '#FFB547'), { x: i * 70 - 150, y: 1296 + (i % 2) * 110 + roll(0, 50) }))
  );
});
