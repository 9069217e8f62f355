/** The rehearsal hall, painted in its place, and its furniture. */
import { around, both, box, clear, dot, fill, inside, limb, put, shadow, shape, solid, star, stroke, wash } from 'art';
import { beams, halo, oval, slab, times } from 'art/places/brush';

/**
 * These tones are also used by the instruments and the clutter, so changing one recolours pieces
 * there as well.
 */
export const brass = '#F5BE45';
export const spruce = '#D98A44';
export const ebony = '#3A3552';
export const ivory = '#FFF3DC';
export const wall = '#9AA5EA';
const plaster = '#F1EEFF';
/**
 * Spans the whole picture, 1130 wide from x 0; that is why 565 turns up below as the middle.
 */
const across = (y: number, tall: number, paint: string) => <rect y={y} width={1130} height={tall} fill={paint} />;

/**
 * Each swag draws the tassel at its left end and leaves the right one to its neighbour. The width
 * of 94 must therefore equal the step at which the hall repeats it; 13 of them reach 1222, past
 * the right edge.
 */
const swag = (x: number) =>
  stroke(`M${x} 236q47 56 94 0`, 9, plaster) + stroke(`M${x} 236v36`, 5, plaster) + dot(x, 236, 10, plaster) + dot(x, 276, 6, plaster);
/**
 * The bars run from the small ring to the frame, and both rings are drawn afterwards to cover the
 * bars' ends.
 */
const roundWindow = (x: number) =>
  put(
    halo(0, 0, 130, '#FFF6D8', 0.6) +
      fill(oval(0, 0, 66), wash(['#8FD0F5', '#FFF0D0'])) +
      around(8, stroke('M0-20V-66', 4, plaster)) +
      stroke(oval(0, 0, 20), 4, plaster) +
      stroke(oval(0, 0, 68), 13, plaster),
    { x, y: 110 },
  );

/** A step of the platform, bowed towards us. */
const riser = (back: number, edge: number, wood: string[]) => {
  // The back is straight and the front edge bows. The control point lies 44 lower, which makes the
  // middle sag by half of that: an `edge` of 1216 reaches 1238.
  const top = `M0 ${back}H1130V${edge}Q565 ${edge + 44} 0 ${edge}Z`;
  // Board 8 is the middle one. The gaps widen from 74 at the back to 88 at the front, which gives
  // the perspective. The lines end at edge + 30, beyond the lowest point of the rim, so they need
  // the clipping by `inside`.
  const boards = times(17, (i) => `M${565 + (i - 8) * 74} ${back}L${565 + (i - 8) * 88} ${edge + 30}`);
  return (
    <>
      {halo(565, edge + 70, 760, '#3A1B5A', 0.4, 50)}
      {fill(`M0 ${edge - 4}H1130v42q-565 44-1130 0Z`, wash(['#5B5FB8', '#43458F']))}
      {inside(top, fill(top, wash(wood)), stroke(boards, 2.5, clear('#A8623A', 0.3)))}
      {stroke(`M0 ${edge}q565 44 1130 0`, 6, brass)}
    </>
  );
};

/**
 * Each piece is a shallow V with a line of 56 down from its point. That equals the row step, so
 * the line ends exactly at the point of the V below it.
 */
const parquet = times(7, (row) => times(12, (i) => `M${i * 100 - 20} ${1250 + row * 56}l50 28l50-28m-50 28v56`));

/**
 * Painted from the wall forwards, except for the platform: the lower step goes first, so that the
 * front of the upper one, from 926 down, covers the lower one's back edge at 940.
 */
export const hall = (
  <g>
    {across(0, 800, wash(['#6F78CF', [wall, 0.4], wall]))}
    {across(208, 14, plaster)}
    {times(13, (i) => swag(i * 94))}
    {[170, 960].map(roundWindow)}
    {stroke(box(22, 310, 322, 350, 14) + box(786, 310, 322, 350, 14), 5, clear(plaster, 0.7))}
    {across(684, 110, wash(['#E4E0FA', '#B9B4E6']))}
    {across(678, 12, plaster)}
    {stroke(
      times(10, (i) => box(i * 114 + 10, 706, 92, 56, 6)),
      3,
      '#A29DD8',
    )}
    {fill('M366 790V250A199 199 0 0 1 764 250V790Z', wash(['#2F2C6B', '#4A448F']))}
    {stroke('M366 790V250A199 199 0 0 1 764 250V790', 20, plaster)}
    {put(fill(star(14, 74, 0.6), brass) + dot(0, 0, 32, '#FFE49A'), { x: 565, y: 150 })}
    {across(1200, 424, wash(['#E9AE72', '#F5CC94', '#D9946A']))}
    {stroke(parquet, 2.5, clear('#A8623A', 0.3))}
    {riser(940, 1216, ['#DFA56E', '#F9DBA8'])}
    {riser(780, 930, ['#D99C6C', '#F7D6A2'])}
    {fill(oval(565, 1400, 196, 66), '#C8476B')}
    {stroke(oval(565, 1400, 178, 54), 4, brass)}
    {slab(384, 640, 362, 150, '#8A4A52')}
    {times(5, (i) => stroke(`M${404 + i * 66} 776v-84a29 29 0 0 1 58 0v84Z`, 4, clear(brass, 0.7)))}
    {beams(170, 110, 1400, { count: 3, width: 56, strength: 0.22, turn: 62 })}
  </g>
);

/**
 * Both notes and their beam are one closed outline, so no contour cuts through where they join.
 */
export const notes = (x: number, y: number, colour: string, turn = 0) =>
  put(shape('M-10 6V-24L18-31V0a9 7 0 1 1-6-6V-19L-4-15V7a9 7 0 1 1-6-6Z', colour, 3), { x, y, turn });

/**
 * The dots fall on the three lines: `i * 17 % 34` alternates between 0 and 17, giving x -15 or 2,
 * and each pair of dots moves down by 16, to -20, -4 and 12.
 */
const sheet =
  shape('M-27-34H27V34H-27Z', '#FFFFFF', 3.5) +
  stroke('M-19-20h38M-19-4h38M-19 12h38', 2, '#9C98B8') +
  times(6, (i) => dot(((i * 17) % 34) - 15, Math.floor(i / 2) * 16 - 20, 3.6));
/**
 * Transforms apply from right to left: the sheet is turned first, then flattened to 0.55 of its
 * height, then moved. Flattening before turning would squash the paper along its own side instead
 * of laying it on the floor.
 */
export const looseSheet = (x: number, y: number, turn: number) => (
  <g transform={`translate(${x} ${y}) scale(1 .55) rotate(${turn})`}>{sheet}</g>
);

export const musicStand = (x: number, y: number) =>
  put(
    shadow(36) +
      limb('M0-110V-24M-26 0L0-26L26 0', ebony, 8) +
      shape('M-44-166H44L48-104H-48Z', ebony, 4) +
      put(sheet, { x: -19, y: -142, scale: 0.78, turn: -4 }) +
      put(sheet, { x: 21, y: -142, scale: 0.78, turn: 5 }),
    { x, y },
  );

/**
 * `on` is drawn last and within the chair's own coordinates, so what sits there is placed from the
 * chair's foot and moves along with it. Without it the chair stays empty.
 */
export const chair = (x: number, y: number, on = '') =>
  put(
    shadow(48) +
      both(limb('M30-2V-60M24-60V-100', ivory, 10)) +
      shape(oval(0, -116, 34, 38), ivory, 5) +
      shape(oval(0, -116, 23, 27), '#C8476B', 3) +
      solid(box(-42, -72, 84, 22, 10), '#C8476B', '', 4) +
      on,
    { x, y },
  );

export const podium =
  shadow(124, 0, 44) +
  solid(box(-106, -8, 212, 50, 8), ivory, stroke('M-106 6H106', 5, brass) + times(5, (i) => dot(i * 40 - 80, 25, 5, brass)), 5);

/**
 * The weight at 12, -45 lies on the pendulum's line from 0, -14 to 17, -58; change them together.
 */
export const metronome = (x: number, y: number) =>
  put(
    shape('M-22 0L-8-56H8L22 0Z', spruce, 4) +
      shape('M-11-14L-4-46H4L11-14Z', ivory, 2.5) +
      stroke('M0-14L17-58', 3) +
      dot(12, -45, 5, brass),
    { x, y },
  );
