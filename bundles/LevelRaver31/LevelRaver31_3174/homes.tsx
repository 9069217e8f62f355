/** Two homes, cut open, under one sky: lilac luxury on the left, straw and stones on the right. */
import { clear, fill, glow, inside, line, solid, stroke, wash } from 'art';
import { band, halo, slab, times, vignette } from 'art/places/brush';
import { sofa } from 'art/places/furniture';
import { frame, lit, painted, tone } from 'art/places/light';
import { hill, sky } from 'art/places/nature';
import { grass } from 'art/places/plants';
import { drape, hangingLamp, outlook, room } from 'art/places/rooms';
import { skyline } from 'art/places/town';

/**
 * Paints two homes in cross-section at night, a twinkling star, and a hole in the hut's wall that
 * is either open or bricked up. The pieces are painted under their own hour and place, so the
 * flat, the hut and the yard are lit differently. In homes they are stacked from back to front in
 * scene coordinates, with both rooms clipped to shape and the outer shells laid over the cut
 * edges. The star and the two states of the hole are drawn around 0, 0 instead and need placing.
 */
const outside = painted('night', 'outdoors', () => (
  <>
    {sky({ horizon: 760 })}
    {skyline(760, 470, { far: 0.5, seed: 4, to: 400 })}
    {hill(600, 90, '#6FA58C', { far: 0.5, seed: 4 })}
    {fill('M740 800Q840 776 940 800V1160H740Z', wash([tone('#5E9C86'), tone('#4C8A6E')]))}
    {inside('M740 800H940V1160H740Z', grass(830, '#6FB56A', { count: 24 }))}
  </>
));

/**
 * The view is clipped to the window first; bars and curtains then go over its edges.
 */
const flat = painted('night', 'indoors', () => (
  <>
    {room({ wall: '#B9B4F0', pattern: 'panels', floor: 'tiles', floorColour: '#F1E4F4', horizon: 836 })}
    {inside(
      'M34 500H336V780H34Z',
      outlook(34, 500, 302, 280),
      skyline(780, 250, { far: 0.2, seed: 7, colour: '#6E6AC8', from: 20, to: 340 }),
    )}
    {[34, 180, 326].map((x) => slab(x - 6, 494, 12, 292, '#E9C77A', { round: 2 }))}
    {slab(22, 490, 326, 14, '#E9C77A')}
    {slab(22, 778, 326, 16, '#E9C77A')}
    {drape(-16, 470, 62, 360, '#8F6BD8')}
    {drape(324, 470, 50, 360, '#8F6BD8')}
    {sofa(22, 858, 316, '#D9B0E8', { height: 210 })}
    {hangingLamp(180, 470, { colour: '#FFD98A', size: 34 })}
  </>
));

/**
 * Entries are x, y and scale. The scale works after the move, so it changes a stone's size and not
 * its corner: 0.8 makes the second 72 wide, starting at 410.
 */
const stones = [
  [424, 500, 1],
  [410, 760, 0.8],
  [690, 770, 0.9],
  [560, 420, 0.7],
];
const hut = painted('evening', 'indoors', () => (
  <>
    {room({ wall: '#DDB183', pattern: 'plain', floor: 'stone', floorColour: '#B98E6E', horizon: 836, skirting: '' })}
    {stones.map(([x, y, scale]) => (
      <path
        d="M0 0L50 -10L90 6L78 44L44 52L10 40Z"
        fill={tone('#B9755A')}
        fill-opacity="0.45"
        transform={`translate(${x} ${y}) scale(${scale})`}
      />
    ))}
    {[397, 737].map((x) => slab(x - 12, 430, 24, 420, '#9A6A48', { round: 4 }))}
    {halo(560, 700, 260, '#FFD08A', 0.55, 260)}
  </>
));

/** Three bands of straw from the ridge down to the eaves; their tips hang into the room. */
const bands = [
  { from: 34, deep: 36, seed: 7, colour: '#A87040' },
  { from: 14, deep: 36, seed: 5, colour: '#D09A52' },
  { from: -8, deep: 38, seed: 11, colour: '#F0C574' },
];
const thatch = (side: number) => {
  // Share runs from 0 at the ridge to 1 at the eaves, and side picks the slope: on the right from
  // 567, 300 to 799, 504, before the drop is added.
  const at = (share: number, down: number) => `${(567 + side * share * 232).toFixed(1)} ${(300 + share * 204 + down).toFixed(1)}`;
  // The lowest band is drawn first, so the tips of the one above hang over its top edge.
  return bands.map(({ from, deep, seed, colour }) => {
    // Odd points hang 20 to 36 lower than even ones. With seed 7 the first odd one adds 27, so the
    // straw looks uneven but comes out the same on each run.
    const tips = Array.from({ length: 25 }, (_, i) => at(i / 24, from + deep + (i % 2 ? 20 + ((i * seed) % 17) : 0)));
    // The tips are reversed because the outline has just reached the eaves and must walk back to
    // the ridge without crossing itself.
    const outline = `M${at(0, from)}L${at(1.01, from)}L${tips.reverse().join('L')}Z`;
    return fill(outline, wash([lit(tone(colour), 0.3), tone(colour)]));
  });
};
const shells = (
  <>
    {painted('day', 'indoors', () => (
      <>
        {slab(-180, 406, 562, 36, '#D9D0F4', { round: 6 })}
        {slab(-180, 438, 546, 10, '#E9C77A', { round: 2 })}
        {slab(-180, 1126, 556, 32, '#D9D0F4', { round: 4 })}
        {slab(360, 406, 28, 752, '#C9BEEA', { round: 4 })}
      </>
    ))}
    {painted('evening', 'indoors', () => (
      <>
        {slab(386, 1126, 396, 32, '#A9764F', { round: 4 })}
        {slab(752, 470, 20, 670, '#9A6A48', { round: 4 })}
        {thatch(-1)}
        {thatch(1)}
        {slab(541, 288, 52, 24, '#D9A258', { round: 11 })}
      </>
    ))}
  </>
);

/** In front of both doors, where their light falls. */
const yard = painted('night', 'outdoors', () => (
  <>
    {band(1150, frame.bottom - 1150, wash(['#6E6AC0', '#45449A']))}
    {times(16, (i) => (
      <path d={`M${i * 74 - 200} 1150l-${(7 - i) * 14} 380`} stroke={clear('#8E8CD8', 0.35)} stroke-width="4" />
    ))}
    {[1196, 1262].map((y) => band(y, 4, clear('#8E8CD8', 0.35)))}
    {fill('M384 1150H940V1540H396Q340 1400 372 1290T384 1150Z', wash(['#6FAE6A', '#3A7A72']))}
    {inside('M410 1150H940V1540H410Z', grass(1190, '#6FB56A', { count: 40 }))}
    {halo(170, 1160, 330, '#E0D0FF', 0.65, 110)}
    {halo(580, 1160, 330, '#FFD27A', 0.8, 120)}
    {halo(375, 1270, 300, '#FFDFA0', 0.9, 120)}
  </>
));

/**
 * The rooms end at x 366 and begin again at 384; the wall in shells spans 360 to 388 and closes
 * that gap, so shells must come after both.
 */
export const homes = (
  <>
    {outside}
    {yard}
    {inside('M-180 440H366V1130H-180Z', flat)}
    {inside('M384 1130V500L567 340L756 500V1130Z', hut)}
    {shells}
    {painted('night', 'indoors', () => vignette(0.34))}
  </>
);

/** They twinkle over both roofs. */
export const star = (
  <>
    {painted('night', 'indoors', () => halo(0, 0, 52, '#FFF0A8', 0.7))}
    <path
      d="M0 -24L7 -8L24 -7L11 4L15 22L0 12L-15 22L-11 4L-24 -7L-7 -8Z"
      fill="#FFE27A"
      stroke="#FFF8D8"
      stroke-width="4"
      stroke-linejoin="round"
    />
  </>
);

// ---------------------------------------------------------------- the hole in the wall of the hut

const outline = 'M-68 -50L-46 -84L-12 -76L20 -92L56 -70L72 -16L58 24L68 52L26 66L-14 54L-50 64L-72 26L-60 -6Z';
const night = painted('night', 'indoors', () => <rect x="-90" y="-90" width="180" height="180" fill={wash(['#39449A', '#7C8FD8'])} />);
const chest = solid(
  'M-40 80C-44 40 -30 10 0 10S44 40 40 80Z',
  '#E9DFD6',
  fill('M-20 80C-20 50 -10 34 0 34S20 50 20 80Z', glow('#E9DFD6', 0.6)),
);
/**
 * The line is drawn after the clip, which would otherwise cut away its outer half. The bricked
 * version uses the same outline, so the two match exactly.
 */
export const hole = inside(outline, night + chest) + stroke(outline, line);

/**
 * These rows reach from y -108 to 84, enough to cover the hole from -92 to 66.
 */
const rows = [-4, -3, -2, -1, 0, 1, 2];
const brickwork = rows.flatMap((row) =>
  [-2, -1, 0, 1, 2].map((i) => {
    // Steps of 46 and 28 leave joints of 4 around bricks of 42 by 24. Odd rows shift by half a
    // step; for row -3 the remainder is -1, which still counts as true.
    const [x, y] = [(i + (row % 2 ? 0.5 : 0)) * 46 - 21, row * 28 + 4];
    // Lighter bricks fall in even rows alone, since an odd row gives an odd sum: row 0 has them at
    // i -2, 0 and 2, row 2 at -1 and 1.
    return <rect x={x} y={y} width="42" height="24" rx="5" fill={(row * 3 + i * 2) % 4 ? '#E0775A' : '#F0967A'} />;
  }),
);
export const bricked = inside(outline, fill('M-90 -110H90V110H-90Z', '#F3DCC0'), brickwork.join('')) + stroke(outline, line);
