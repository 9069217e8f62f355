/** The stairs of the log cabin, dressed for Christmas, and what the camera adds. */
import { box, clear, dot, fill, inside, type Person, person, puff, put, star, stroke, thing, wash } from 'art';
import { band, contact, dice, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const roll = dice(4);
const bulbs = ['#FFE27A', '#FF7A7A', '#8FE8FF', '#FFB3E0'];
const bulb = (x: number, y: number, i: number) => halo(x, y, 26, bulbs[i % 4], 0.8) + dot(x, y, 7, bulbs[i % 4]);

/**
 * The last log runs from 1060 to 1130, so the floor, painted later from 1120, overlaps it and
 * leaves no gap.
 */
const logs = times(19, (i) =>
  band(
    -200 + i * 70,
    70,
    wash([
      ['#B8703C', 0],
      ['#D9955A', 0.25],
      ['#A85E34', 0.85],
      ['#6E3A2C', 1],
    ]),
  ),
);

/**
 * A circle of radius 104 around 480, 366. It ends .1 beside its start because SVG drops an arc
 * whose two ends coincide.
 */
const glass = 'M480 262a104 104 0 1 0 .1 0Z';
const snowyWindow =
  stroke(glass, 30, '#FFF3DC') +
  inside(
    glass,
    fill(glass, wash(['#1F2C7A', '#5F7FD8'])),
    fill('M370 440Q440 400 500 430T600 420V480H370Z', '#EEF6FF'),
    times(22, (i) => dot(roll(380, 580), roll(270, 420), 3 + (i % 3), '#FFFFFF')),
  ) +
  stroke('M480 262V470M376 366H584', 9, '#FFF3DC');

/**
 * Centred on 370, 416, where the scene also puts its portrait zone, so the two have to move
 * together.
 */
const oval = 'M370 352a52 64 0 1 0 .1 0Z';
/**
 * The place is fixed in cabin coordinates, so the melted portrait, set at 0, 0 in the scene,
 * covers the suspicious one on the wall.
 */
const mother = (face: Person['face']) =>
  stroke(oval, 20, '#F2C040') +
  inside(oval, fill(oval, '#CFE8E0'), person({ who: 'nora', crop: 'bust', hair: 'bob', face, scale: 0.42, x: 370, y: 486 }));
/** She is the judge, and in the end even her portrait melts. */
export const meltedMother = mother('love');

/**
 * Tiers go from the bottom up, each painted over the one below. The first reaches 250 to either
 * side at y 1116, the seventh 70 at y 426.
 */
const tree = times(7, (i) => {
  const [y, wide] = [1116 - i * 115, 250 - i * 30];
  // Four scallops of half the width lead back from the right tip to the left one. For 250 that is
  // 4 times 125, from x 362 to -138; another count would miss the start of the left side.
  const fringe = `q${-wide / 4} 34 ${-wide / 2} 0`.repeat(4);
  return (
    fill(
      `M112 ${y - 190 + i * 12}Q${112 + wide * 0.5} ${y - 40} ${112 + wide} ${y}${fringe}Q${112 - wide * 0.5} ${y - 40} 112 ${y - 190 + i * 12}Z`,
      wash(['#1B6B4C', '#3FA860']),
    ) + times(5, (n) => bulb(112 + (n - 2) * wide * 0.36, y - 34 + n * 7, i + n))
  );
});

/** Where each tread begins, and how high it is. The sisters have the wide ones. */
const treads = [
  [232, 1086],
  [268, 1032],
  [452, 980],
  [488, 928],
  [716, 876],
  [770, 824],
  [824, 772],
  [878, 720],
];
/**
 * Each pair goes along to x before it rises to y, so a tread ends where the next begins, and the
 * last ends at 930.
 */
const outline = `M232 1140${treads.map(([x, y]) => `H${x}V${y}`).join('')}H930V1140Z`;
/**
 * Posts, handrail, greenery and bulbs all take their height from this slope: 868 at x 232, about
 * 547 at x 930.
 */
const rail = (x: number) => 868 - (x - 232) * 0.46;
const banister =
  times(14, (i) => slab(246 + i * 52, rail(252 + i * 52), 14, 280, '#FFF3DC', { round: 4 })) +
  stroke(`M232 ${rail(232)}L930 ${rail(930)}`, 20, '#6E3A2C') +
  times(26, (i) => fill(puff(236 + i * 27, rail(236 + i * 27) + roll(4, 20), 24, 19, 7), i % 2 ? '#2F8F56' : '#1F7348')) +
  times(13, (i) => bulb(250 + i * 54, rail(250 + i * 54) + 14, i));

/**
 * Paint order does the hiding. The stairs come after the banister because its posts reach down
 * past the treads, and the tree stands behind both.
 */
export const cabin = painted('day', 'indoors', () => (
  <>
    {logs}
    {halo(420, 680, 480, '#FFE0A0', 0.55)}
    {put(snowyWindow, { x: 140, y: -10 })}
    {band(1120, 420, wash(['#7A2438', '#B83A48']))}
    {times(24, (i) =>
      put(fill(star(6, 15, 0.4), '#FFE9D0', 0.22), {
        x: -150 + (i % 12) * 96 + Math.floor(i / 12) * 48,
        y: 1200 + Math.floor(i / 12) * 110,
      }),
    )}
    {stroke('M-175 1140H925M-175 1390H925', 6, clear('#FFE9D0', 0.4))}
    {mother('suspicious')}
    {tree}
    {banister}
    {fill(outline, wash(['#FFF3DC', '#DDBFA8']))}
    {inside(
      outline,
      stroke(
        times(16, (i) => `M${250 + i * 44} 700V1140`),
        3,
        clear('#A8785A', 0.35),
      ),
    )}
    {treads.map(([x, y], i) => slab(x - 10, y - 4, (treads[i + 1]?.[0] ?? 930) - x + 10, 20, '#C4313F', { round: 6 }))}
    {fill(box(500, 970, 236, 140, 20), wash(['#4A2430', '#8A4E3C']))}
    {slab(490, 1102, 256, 14, '#D9955A')}
    {contact(134, 1160, 110)}
    {[290, 450].map((x) => dot(x, 259, 9, '#6E3A2C') + dot(x - 1, 257, 7, '#F2C040'))}
    {motes(16, { colour: '#FFE9A0', from: 200, to: 1000 })}
    {vignette()}
  </>
));

/**
 * Each corner starts at the inner end of its upright: the one for 1, 1 goes from 346, 340 down to
 * 410 and then 70 inwards.
 */
export const viewfinder = [1, -1]
  .flatMap((x) => [1, -1].map((y) => stroke(`M${x * 346} ${y * 340}v${y * 70}h${-x * 70}`, 10, '#FFFFFF')))
  .join('');

/**
 * The layers share one centre: 680 wide for the stripes, 632 for the white, 608 for the picture.
 * That leaves 24 of stripes and 12 of white all round.
 */
const paper = box(-340, -480, 680, 960, 18);
/** The Christmas card, with this picture of the stage on it. */
export const card = (stage: string) =>
  put(
    fill(box(-332, -468, 680, 960, 18), '#2A1030', 0.4) +
      inside(
        paper,
        fill(paper, '#FFFFFF'),
        stroke(
          times(28, (i) => `M${-1300 + i * 64} 490l980 -980`),
          22,
          '#E8384F',
        ),
      ) +
      fill(box(-316, -456, 632, 912, 10), '#FFFFFF') +
      inside(box(-304, -444, 608, 888, 6), put(stage, { y: -110, scale: 0.82 })) +
      stroke(paper, 6) +
      thing('ribbon', { size: 130, x: -250, y: -410, turn: -20 }),
    { turn: -2, y: 70 },
  );
