/** The way down, as one tall picture that counts from the first stage's upper left corner, and the places at its two ends. */
import { clear, dot, fill, inside, puff, stroke, wash } from 'art';
import { band, curve, dice, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, sky } from 'art/places/nature';

/**
 * Ground level, in the same count as the strata below. The first layer, the shaft and the column
 * of undug earth start here, and scene.tsx stands the digger at this height, so a change moves
 * them together, but not the places written there as plain numbers.
 */
export const surface = 1187;
/**
 * The last of the deep pictures is cut here. The lowest layer starts at 5640 and is painted 400
 * deep, to 6040, so it still covers this end.
 */
const bottom = 5940;
/** What he digs away. */
const column = { left: 250, width: 250, height: 3850 };

/** Where each begins: soil, the sand of the tombs, the underworld, the core. */
const strata: [top: number, colour: string][] = [
  [surface, '#7A4A30'],
  [1370, '#9A6240'],
  [1660, '#B57A48'],
  [2000, '#94603F'],
  [2290, '#2F8F96'],
  [2560, '#E3B565'],
  [2880, '#CE9850'],
  [3170, '#5A3F8F'],
  [3480, '#46307A'],
  [3800, '#6B2F78'],
  [4090, '#A82F52'],
  [4380, '#DC4A34'],
  [4680, '#F5822E'],
  [4990, '#FFB53C'],
  [5300, '#FFDC6A'],
  [5640, '#FFF3B8'],
];

/** What runs through a stratum, by its depth: roots, masonry, dripstone, glowing veins. */
function grain(top: number, roll: ReturnType<typeof dice>) {
  // Spreads count drawings evenly over 1100 units from -150, then shifts them by up to 24 either
  // way: with 9 the steps are about 122 wide, so neighbours keep their order.
  const across = (count: number, draw: (x: number) => string) =>
    times(count, (i) => draw(Math.round((i * 1100) / count - 150 + roll(-24, 24))));
  // These limits are compared with a layer's top. 1187 and 1370 get roots, 1660 to 2290 stay bare,
  // 2560 and 2880 get masonry, 3170 to 3800 dripstone, and 4090 onward veins. Moving a top across
  // a limit changes what is drawn in it.
  if (top < 1400)
    return stroke(
      across(9, (x) => `M${x} ${top + 20}q-20 50 4 80t-8 70m6 -70q30 10 36 44`),
      6,
      '#E8C08A66',
    );
  if (top < 2500) return '';
  // Four courses, 62 high, with joints 130 apart; odd rows shift by 65, half a brick, so that
  // joints don't line up.
  if (top < 3100)
    return stroke(
      times(
        4,
        (row) => `M-175 ${top + 60 + row * 62}H925${times(9, (i) => `M${i * 130 - 150 + (row % 2) * 65} ${top + 60 + row * 62}v62`)}`,
      ),
      5,
      '#8A5A2C44',
    );
  if (top < 4000)
    return fill(
      across(13, (x) => `M${x - 34} ${top + 34}l34 ${Math.round(roll(70, 190))}L${x + 34} ${top + 34}Z`),
      '#B49BF0',
      0.22,
    );
  return stroke(
    across(7, (x) => `M${x} ${top + 50}l30 50l-24 44l40 60m-16 -104l50 14`),
    8,
    '#FFE98A77',
  );
}

/**
 * The dice are seeded from the layer's index alone, so a layer that is drawn again in a
 * neighbouring picture or in the undug column starts from the same seed and its edge meets itself.
 * Adding a roll before the existing ones changes the later shapes.
 */
function stratum([top, colour]: (typeof strata)[number], i: number, isPlain = false) {
  const roll = dice(i + 3);
  // Nine points, from -225 to 975. Layer 0 gets no roll, which keeps the street's ground level;
  // the others waver by up to 30.
  const edge = curve(Array.from({ length: 9 }, (_, at) => [at * 150 - 225, top + (i ? roll(-30, 30) : 0)]));
  const pebble = (colour: string) =>
    `<ellipse cx="${roll(-170, 920) | 0}" cy="${roll(top + 50, top + 280) | 0}" rx="${roll(9, 26) | 0}" ry="${roll(6, 13) | 0}" fill="${colour}"/>`;
  // The fill runs 400 down and is overpainted by the next layer. The widest gap between tops is
  // 340, and an edge may sink by 30, so a gap much wider than that would leave a bare strip.
  return (
    fill(`${edge}V${top + 400}H-225Z`, colour) +
    (isPlain ? '' : grain(top, roll)) +
    stroke(edge, 9, clear('#FFF3DC', 0.2)) +
    times(11, () => pebble('#FFF3DC30') + pebble('#2A145826'))
  );
}
/**
 * Maps the whole list and returns '' for layers out of range, since filtering first would renumber
 * them and change their seeds. The margins let in a layer that starts above the range and still
 * reaches it: from 2780 to 4386 keeps the tops from 2560 to 4380.
 */
const between = (from: number, to: number) =>
  strata.map((one, i) => (one[0] > from - 420 && one[0] < to + 40 ? stratum(one, i) : '')).join('');

/**
 * The jagged side of the shaft, with a point at multiples of 70 counted from the picture's top,
 * not from the piece, so the bumps agree where two pieces meet. They go 0, 7, 14 by turns: 1190 is
 * step 17 and gets 14, 1260 gets 0, 1330 gets 7.
 */
const wall = (x: number, from: number, to: number) =>
  times(Math.ceil((to - from) / 70) + 2, (i) => {
    const y = (Math.floor(from / 70) + i - 1) * 70;
    return y > surface && y < surface + column.height ? `L${x + ((y / 70) % 3) * 7} ${y}` : '';
  });
/**
 * Two halves that meet at x 375. Their outer sides lie between 256 and 494, inside the column from
 * 250 to 500, so the undug earth hides the shaft completely until it is taken away.
 */
const shaft = (from: number, to: number) => {
  const [top, end] = [Math.max(surface, from - 80), Math.min(surface + column.height - 4, to + 150)];
  const side = (x: number) => `M375 ${top}H${x}${wall(x, from, to)}V${end}H375Z`;
  // A range wholly below the column gives ''. The result is added to a string, where null would
  // turn up as a word.
  return top < end ? <path d={side(256) + side(480)} fill="#2A1430" fill-opacity={0.72} /> : '';
};

/** In pieces that a phone can hold; they overlap a little. */
export const depths = [surface - 6, 2780, 4360].map((from) => {
  // The pieces run from 1181 to 2787, 2780 to 4386 and 4360 to 5940, which makes overlaps of 7 and
  // 26.
  const to = Math.min(bottom, from + 1606);
  return { art: <g>{between(from, to) + shaft(from, to)}</g>, density: 0.55, seen: [-175, from, 1100, to - from] as const };
});
/**
 * The same layers from the same seeds, clipped to the column, so the pattern carries on across its
 * borders when it lies over the deep pictures.
 */
export const undug = {
  art: inside(`M${column.left} ${surface}h${column.width}v${column.height}h${-column.width}Z`, between(surface, surface + column.height)),
  density: 0.5,
  seen: [column.left, surface, column.width, column.height] as const,
};

/** A hollow in the earth whose floor is at y. */
export const cave = (x: number, y: number, wide: number, tall: number, colour: string) => {
  // wide is half the width. A curve with both handles at one height rises to three quarters of it,
  // hence 1.33: for tall 250 the handles stand at 332.5 and the roof at about 249.
  const arch = `M${x - wide} ${y}C${x - wide - 16} ${y - tall * 1.33} ${x + wide + 16} ${y - tall * 1.33} ${x + wide} ${y}Z`;
  return <g>{stroke(arch, 18, clear('#2A1430', 0.4)) + fill(arch, colour) + halo(x, y - tall * 0.42, wide * 0.9, '#FFF3C8', 0.45)}</g>;
};

// ---------------------------------------------------------------- the two ends

const lantern = (x: number, y: number) =>
  stroke(`M${x} ${y - 60}V${y + 56}`, 5, '#FFD34E') +
  <ellipse cx={x} cy={y} rx={34} ry={30} fill="#F2453F" /> +
  halo(x - 6, y - 4, 26, '#FFE08A', 0.8);

/**
 * Painted from back to front. The remainder staggers the far roofs by 0, 70, 140, 40 and 110, and
 * the closing strip of grass ends at 1189, 2 past the surface, so no gap shows above the soil.
 */
export const street = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 1100 })}
    {[300, 420, 540, 660, 790].map((x, i) => slab(x, 760 + ((i * 70) % 170), 110, 440, '#8FB4E0', { far: 0.45 }))}
    {hill(1090, 70, '#6DBB6A', { foot: 100 })}
    {slab(-180, 640, 420, 550, '#FFF0D2')}
    {slab(-180, 800, 396, 250, '#6A3A34')}
    {halo(90, 930, 170, '#FFC060', 0.8)}
    {slab(-180, 1030, 440, 160, '#D6483C')}
    {slab(-180, 1016, 456, 26, '#E8B070')}
    {fill('M-180 560H170Q210 680 300 690Q290 736 240 740H-180Z', '#2F7F78')}
    {times(10, (i) => stroke(`M${i * 42 - 190} 566Q${i * 44 - 186} 680 ${i * 47 - 170} 734`, 6, '#57A89C'))}
    {lantern(226, 800)}
    {band(surface - 22, 24, '#7CC45E')}
  </>
));

/** Just under the far side, where up is up again. */
export const crust = painted('day', 'outdoors', () => (
  <>
    {band(-200, 500, wash(['#5FB8F0', '#CFEFFF']))}
    {['#EFA85C', '#D9743F', '#E8945A', '#BF5A3C', '#D9743F', '#9C4638'].map((colour, i) => stratum([290 + i * 210, colour], i, true))}
    {fill('M240 290H510L500 1534H250Z', '#2A1430', 0.72)}
    {cave(110, 1090, 124, 250, '#7A3438')}
    {cave(640, 1090, 124, 300, '#4A3A8A')}
    {fill(puff(375, 1360, 190, 262, 14), '#6A3030')}
    {vignette()}
  </>
));

/**
 * wide is half the width at the shoulder; the foot spreads to 1.5 times that. The foot is at 790,
 * and the desert's ground, painted later from 770, covers it.
 */
const mesa = (x: number, wide: number, tall: number, colour: string) =>
  fill(
    `M${x - wide * 1.5} 790L${x - wide} ${790 - tall * 0.4}L${x - wide * 0.86} ${790 - tall}H${x + wide * 0.86}L${x + wide} ${790 - tall * 0.4}L${x + wide * 1.5} 790Z`,
    colour,
  ) +
  stroke(`M${x - wide * 0.86} ${790 - tall * 0.72}h${wide * 1.72}M${x - wide * 0.92} ${790 - tall * 0.5}h${wide * 1.84}`, 9, '#FFFFFF26');

/**
 * The pebbles are scattered by remainders instead of dice, so they fall alike each time: number 5
 * lands at x 1165 % 1000 - 120 = 45 and y 860 + 485 = 1345.
 */
export const desert = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 780, clouds: 3, seed: 4 })}
    {mesa(420, 70, 190, '#E8A088') + mesa(70, 130, 330, '#D9683F') + mesa(730, 120, 390, '#CC5A3C')}
    {ground(770, '#F2B866')}
    {times(14, (i) => dot(((i * 233) % 1000) - 120, 860 + ((i * 97) % 520), 6 + (i % 3) * 3, '#C9843F'))}
    {vignette()}
  </>
));
