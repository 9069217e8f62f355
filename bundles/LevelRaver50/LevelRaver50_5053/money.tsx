/** The fortune, in all the shapes that it is kept in, and the cake that it could have bought all along. */
import { box, colours, dot, fill, puppet, put, shape, solid, stroke } from 'art';
import { dice, times } from 'art/places/brush';

const paper = '#8FDB86';
const print = '#3E9654';
export const gold = '#FFCB3D';

export const note = (x = 0, y = 0, turn = 0) =>
  put(
    shape(box(-29, -16, 58, 32, 3), paper, 4) + dot(0, 0, 10, print) + dot(0, 0, 5, '#E4FBD0') + stroke('M-19 -6v12M19 -6v12', 3, print),
    { x, y, turn },
  );

/**
 * The pale box is 36 high and the green one over it only 24, so a strip of 12 stays pale below as
 * the cut edge of the notes, with one printed line along it.
 */
export const bundle = (x = 0, y = 0, turn = 0) =>
  put(
    <>
      {shape(box(-32, -17, 64, 36, 4), '#E4FBD0', 4)}
      {stroke('M-30 12H30', 2, print) + shape(box(-32, -17, 64, 24, 4), paper, 4)}
      {dot(-19, -5, 5, print) + dot(19, -5, 5, print) + shape(box(-7, -17, 14, 36, 1), gold, 3)}
    </>,
    { x, y, turn },
  );

/** So many bundles in each row, from 0, 0 upwards. */
export const bundles = (...rows: number[]) =>
  rows.map((count, row) => times(count, (i) => bundle((i - (count - 1) / 2) * 62, -18 - row * 33, ((i * 5 + row * 3) % 7) - 3))).join('');

/**
 * Each note stands on end with its centre 34 above the pivot, and the outer `put` turns it about
 * that pivot: -48, -24, 0, 24 and 48 degrees.
 */
export const fan = times(5, (i) => put(note(0, -34, 90), { turn: (i - 2) * 24 }));

/** Notes that shoot up by `rise` and sink by `fall`, over and over. */
export function spray(width: number, rise: number, fall: number, count = 7) {
  // With a width of 170 and seven notes, x runs from -85 to 85. `count` must be at least 2, since
  // the spacing divides by `count - 1`. A `rise` of 0 sends a note through half its fall instead
  // of upwards, so it only drops.
  const roll = dice(width + fall);
  const notes = Array.from({ length: count }, (_, i) => ({ name: `note${i}`, x: (i / (count - 1) - 0.5) * width, reach: roll(0.5, 1) }));
  const flight = ({ x, reach }: (typeof notes)[number]) => ({
    x: [0, x * 0.6, x],
    y: [0, (rise ? -rise : fall / 2) * reach, fall * reach],
    turn: [0, x * 3],
    wide: [0.4, 1, 1, 1, 1, 0],
  });
  return puppet({
    parts: Object.fromEntries(notes.map(({ name }) => [name, { art: note() }])),
    animations: { animation: { duration: 1.2, even: true, parts: Object.fromEntries(notes.map((one) => [one.name, flight(one)])) } },
  });
}

// ---------------------------------------------------------------- the birthday

/** A rolled note, alight; it stands on 0, 0. */
export const candle =
  shape(box(-6, -66, 12, 66, 3), paper, 4) +
  stroke('M-4 -52l8 -5M-4 -38l8 -5', 3, print) +
  shape('M0 -94C14 -78 10 -68 0 -68S-14 -78 0 -94Z', colours.yellow, 4);

export const bun = (
  <>
    {shape('M-72 -10H72Q62 8 40 8H-40Q-62 8 -72 -10Z', '#BFE0F5', 5)}
    {solid('M-50 -12C-62 -78 62 -78 50 -12Q0 -4 -50 -12Z', '#FFF8EA', dot(0, -42, 7, colours.red))}
  </>
);

export const crate = (
  <>
    {solid(box(-104, -92, 208, 92, 6), '#B98352', stroke('M-110 -30H110M-80 -92V0M80 -92V0', 4, '#8A5A38'))}
    {solid(
      `M-112 -104H112L120 -56${'l-20 14l-20 -14'.repeat(6)}Z`,
      '#FFF3DC',
      times(5, (i) => fill(box(-100 + i * 45, -110, 21, 80, 0), '#F2788A', 0.8)),
      4,
    )}
  </>
);

const tierHeight = 52;
/**
 * Ten tiers of 52 on a lift of 14 make 534, where the scene seats the figure on top. The 10 must
 * agree with the `times(10, tier)` below.
 */
export const cakeHeight = tierHeight * 10 + 14;
const tier = (i: number) => {
  const half = 176 - i * 11;
  // Drips stay about 38 wide however narrow the tier is: the lowest has a half width of 176 and 9
  // drips, the highest 77 and 4.
  const drips = Math.round(half / 19);
  const icing = `M${-half} -60V-38${`q${half / drips} 24 ${(2 * half) / drips} 0`.repeat(drips)}V-60Z`;
  // One pearl fewer than there are drips, because they sit where two drips meet.
  const pearls = times(drips - 1, (k) => dot(-half + ((k + 1) * 2 * half) / drips, -17, 7, i % 2 ? '#FFF3DC' : '#E8324F'));
  const sides = i % 3 === 1 ? note(-half - 8, -40, 40) + note(half + 8, -40, -40) : '';
  return put(
    sides + solid(box(-half, -tierHeight, half * 2, tierHeight, 10), i % 2 ? '#8A4A3A' : '#FF8FB1', fill(icing, '#FFFBF2') + pearls),
    {
      y: -14 - i * tierHeight,
    },
  );
};
export const cake = solid(box(-196, -18, 392, 22, 11), gold, '', 4) + times(10, tier);
