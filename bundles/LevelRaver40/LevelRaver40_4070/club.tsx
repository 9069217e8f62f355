/** The club: a floor that lights up, the old record above the stage, and the fans. */
import { both, box, clear, dot, effect, fill, inside, limb, type Person, person, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, halo, motes, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { glitter, gold, pink, thirtyYearsAgo, turquoise, violet } from './band';

/**
 * Three strokes along one path, from wide and faint to narrow and strong, and a white core 3 wide.
 * The wide ones must come first, or they would veil the bright line.
 */
const neon = (d: string, colour: string) =>
  [
    [34, 0.1],
    [20, 0.2],
    [9, 0.9],
  ]
    .map(([width, strength]) => stroke(d, width, clear(colour, strength)))
    .join('') + stroke(d, 3, '#FFFFFF');

/**
 * Edges of the rows of tiles from back to front. The gaps grow, 50, 64, 80 and 100, to make the
 * floor come nearer; five edges give four rows, so the count in tiles depends on this list.
 */
const rows = [1010, 1060, 1124, 1204, 1304];
/**
 * Where a column line crosses height y. Columns spread from the middle at 375: one is 88 wide at
 * the back, at 1010, and about 159 at the front, at 1304.
 */
const across = (column: number, y: number) => 375 + column * (88 + (y - rows[0]) * 0.24);
const tiles = (strength: number) =>
  times(4, (row) =>
    times(14, (i) => {
      // Three units are taken off at the top and bottom of a row, which leaves a dark joint of 6
      // between rows.
      const [top, low] = [rows[row] + 3, rows[row + 1] - 3];
      // Fourteen tiles lie evenly about the middle, from -6.96 to 6.96. Each is 0.92 of a column
      // wide, so the joints widen towards the front, from about 7 to nearly 13.
      const [left, right] = [i - 6.96, i - 6.04];
      // Every second tile is dark blue. Three steps more per row shift the pattern, so under a
      // turquoise tile comes a blue one.
      const colour = [turquoise, '#3B2F9A', pink, '#3B2F9A'][(i + row * 3) % 4];
      return fill(
        `M${across(left, top)} ${top}H${across(right, top)}L${across(right, low)} ${low}H${across(left, low)}Z`,
        colour,
        strength,
      );
    }),
  );

const lattice = times(28, (i) => `M${-180 + i * 40} 238l20 -30l20 30`);
/**
 * Painted from back to front. The three arches share the centre 375 (-30 + 405, 40 + 335, 110 +
 * 265) and stand on 1010, the back edge of the floor. The floor band is 294 high, the same as the
 * rows of tiles together.
 */
export const club = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#090B2E', '#131A5C', '#173C86', '#0B0D33']))}
    {halo(375, 800, 520, '#1FB8D6', 0.5, 380)}
    {[pink, turquoise, violet].map((colour, i) =>
      neon(`M${-30 + i * 70} 1010V760a${405 - i * 70} ${330 - i * 70} 0 0 1 ${810 - i * 140} 0V1010`, colour),
    )}
    {motes(40, { colour: '#BFF6FF', size: 5, from: -150, to: 950 })}
    {band(1010, 294, '#15124A')}
    {tiles(0.55)}
    {band(1304, 230, wash(['#07071F', '#120F3E']))}
    {neon('M-175 1304H925', turquoise)}
    {stroke(`M-175 208H925M-175 238H925${lattice}`, 6, '#6672B8')}
    {vignette()}
  </>
));

/**
 * Laid over the club when the photo is taken. It repeats the same tiles at 0.9 instead of 0.55, so
 * they light up exactly where the dim ones lie. Each beam starts at the mirrored side: the one
 * landing at 140 comes from 610, which makes them cross.
 */
export const lights = painted('day', 'indoors', () => (
  <>
    {halo(375, 760, 560, '#FF5FA8', 0.6)}
    {tiles(0.9)}
    {[140, 378, 610].map((x, i) => spotlight(750 - x, -200, x, 1140, 170, { colour: ['#FFF3C8', '#BFFFF8', '#FFD0EA'][i], strength: 0.6 }))}
    {motes(40, { colour: '#FFFFFF', size: 10, from: 200, to: 1200, seed: 3 })}
  </>
));

/** It hangs from 0, 0, gathered to the left. */
export const curtain = (
  <>
    {solid(
      'M-70 0H70C66 70 20 112 -22 124C-6 146 -2 166 0 186H-70Z',
      gold,
      stroke('M-42 4Q-40 80 -54 122L-50 184M-6 4Q-10 80 -42 122L-26 184M34 4Q22 80 -32 122', 5, '#E09A22') +
        glitter([-24, 40], [16, 36], [-56, 70]),
    )}
    {shape(box(-72, 180, 76, 14, 5), '#E0446A', 5)}
    {limb('M-70 120Q-46 134 -20 122', '#E0446A', 11)}
    {[-52, -16, 20, 54].map((x) => stroke(`M${x} -16a10 10 0 1 0 .1 0`, 10) + stroke(`M${x} -16a10 10 0 1 0 .1 0`, 4, '#E9E4F5'))}
  </>
);

const cone = (x: number, y: number, r: number, squash = 1) => (
  <g transform={`translate(${x} ${y}) scale(1 ${squash})`}>
    {shape(`M0 ${-r}a${r} ${r} 0 1 0 .1 0Z`, '#C9D2EE', 5) +
      dot(0, 0, r * 0.78, '#2A2648') +
      dot(0, 0, r * 0.32, '#8A93C8') +
      dot(-r * 0.1, -r * 0.12, r * 0.1, '#FFFFFF')}
  </g>
);
/** On 0, 0. */
export const loudspeaker = (high: number) => (
  <>
    {solid(box(-104, -high, 208, high, 12), '#6A62A8', stroke(`M-96 ${10 - high}H96`, 5, '#9C95D6'))}
    {both(cone(52, -high / 2 + 2, high * 0.36))}
    {dot(0, -high * 0.62, 6, pink) + dot(0, -high * 0.36, 6, turquoise)}
  </>
);

/**
 * One outline for clipping, filling and both borders, so the picture cannot stick out beyond its
 * frame.
 */
const sleeve = box(-140, -128, 280, 256, 6);
/**
 * Depends on the order of the list in the band. On the cover the middle man stands 68 up and the
 * singer 101, the heights of the loudspeakers beneath them and the same amounts the level raises
 * them by.
 */
const [bass, middle, singer] = thirtyYearsAgo;
/** Their one hit, half out of its sleeve. */
export const record = (
  <>
    {stroke('M-100 -128V-150M100 -128V-150', 5, '#9AA4D8')}
    {shape('M84 -118a118 118 0 1 0 .1 0Z', '#221C38')}
    {[102, 88, 74].map((r) => stroke(`M84 ${-r}a${r} ${r} 0 1 0 .1 0`, 2.5, '#6A62A8'))}
    {inside(
      sleeve,
      fill(sleeve, wash(['#FF7AB8', '#FFB98A', '#FFF0C0'])),
      put(fill(star(14, 260, 0.3), '#FFFFFF', 0.3), { y: -20 }),
      fill('M-140 104H140V130H-140Z', '#7A4FB0'),
      put(
        put(bass, { x: -240 }) + loudspeaker(68) + put(middle, { y: -68 }) + put(loudspeaker(101) + put(singer, { y: -101 }), { x: 236 }),
        { y: 120, scale: 0.36 },
      ),
    )}
    {stroke(sleeve, 14) + stroke(sleeve, 6, '#FFF8EC')}
  </>
);

// ---------------------------------------------------------------- the fans, all three

const glowStick = (colour: string) =>
  stroke('M0 0V-100', 60, clear(colour, 0.35)) + stroke('M0 10V-100', 28, colour) + stroke('M0 -24V-94', 8, '#FFFFFF');
/**
 * The looks are spread first, so the happy face, the size and the raised arms hold whatever is
 * passed in.
 */
const fan = (looks: Person, colour: string) =>
  person({
    ...looks,
    stature: 'short',
    face: 'happy',
    mouth: 'laugh',
    eyes: 'hearts',
    scale: 0.56,
    holds: { left: glowStick(colour), right: glowStick(colour) },
    pose: { arms: [{ to: 'high' }, { to: 'high' }], hands: ['fist', 'fist'] },
  });
export const fans = [fan({ who: 'pearl' }, turquoise), fan({ who: 'edna' }, pink), fan({ who: 'bea' }, '#B8FF5F')];
/**
 * Edna again, this time asleep, with one glow stick sunk to the side. The level swaps her for the
 * lights.
 */
export const dozingFan = person({
  who: 'edna',
  face: 'asleep',
  scale: 0.46,
  holds: { left: put(glowStick(pink), { turn: -60 }) },
  pose: { sits: 'ground', arms: [{ to: 'knee', x: 54 }, { to: 'belly' }], head: 12 },
});
/**
 * Hangs from 0, 0, like the curtain.
 */
export const mirrorBall = stroke('M0 0V70', 4, '#9AA4D8') + thing('mirrorBall', { size: 130, y: 110 });
export const confetti = effect('confetti', { scale: 1.3 });
