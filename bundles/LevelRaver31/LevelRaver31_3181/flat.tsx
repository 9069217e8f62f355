/** The flat, cut open at night: the bathroom to the left of the door, the hall to the right. */
import { animal, bold, box, clear, dot, fill, inside, limb, puff, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, contact, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

/**
 * The edge from 432, 1130 to 300, 1534 is drawn again as a stroke in flat and also bounds
 * darkness, so these numbers must move together.
 */
const bathroom = 'M-175 236H432V1130L300 1534H-175Z';
/**
 * The pane is 210 square from 150, 300, so its middle is 255, 405, the spot that the scene uses
 * for windowPane.
 */
const glass = box(150, 300, 210, 210, 6);
const night = wash(['#141A52', '#3A49A0']);
/**
 * Sizes cycle by index: 7, 10, 13, then 7 again.
 */
const stars = (...spots: [x: number, y: number][]) =>
  spots.map(([x, y], i) => put(fill(star(4, 7 + (i % 3) * 3, 0.35), '#FFF3B8'), { x, y })).join('');

/**
 * Eight edges make seven rows. Their heights grow from 45 to 149 towards the viewer, which gives
 * the floor its depth.
 */
const rows = [930, 975, 1030, 1096, 1175, 1270, 1385, 1534];
/**
 * Columns fan out from x 560: one is 56 wide at y 930 and about 107 at y 1534. Negative columns
 * lie to the left.
 */
const across = (column: number, y: number) => 560 + column * (56 + (y - 930) * 0.085);
const chequers = times(7, (row) =>
  times(8, (i) => {
    // Steps of two leave every other tile bare, and odd rows start one column further left: row 0
    // fills 0, -2, -4 and so on, row 1 fills -1, -3, -5.
    const [top, low, left] = [rows[row], rows[row + 1], -2 * i - (row % 2)];
    return fill(
      `M${across(left, top)} ${top}H${across(left + 1, top)}L${across(left + 1, low)} ${low}H${across(left, low)}Z`,
      '#6E8FD0',
      0.6,
    );
  }),
);

const skyline = times(6, (i) => {
  // The remainder only scatters the heights: 30, 67, 54, 41, 78, 65. The houses stand on y 510,
  // the lower rim of the glass.
  const [x, high] = [150 + i * 36, 30 + ((i * 37) % 50)];
  return (
    fill(box(x, 510 - high, 32, high, 2), '#1B1F58') + fill(box(x + 8, 520 - high, 7, 8, 1) + box(x + 19, 536 - high, 7, 8, 1), '#FFD778')
  );
});
/**
 * Clipped to the glass, as the last house reaches x 362 and the pane ends at 360. It is used in
 * flat and again on top of the shade in darkness, so that the window stays bright.
 */
const view = inside(
  glass,
  fill(glass, night),
  halo(310, 350, 70, '#C4D8FF', 0.6),
  dot(310, 350, 24, '#FFF6D2'),
  stars([184, 338], [236, 372]),
  skyline,
);

/**
 * Painted from back to front: the bathroom is laid over the hall, clipped to its outline, and the
 * window frame, 14 wider than the glass on each side, goes in before the view.
 */
export const flat = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#2F9C9A', pattern: 'dots', horizon: 930, floorColour: '#C9854E' })}
    {halo(640, 620, 260, '#FFE9A0', 0.45)}
    {slab(516, 372, 96, 14, '#F2C078')}
    {inside(
      bathroom,
      room({ wall: '#FFA9BE', pattern: 'tiles', horizon: 930 }),
      band(934, 600, wash(['#D9D4F0', '#FFF8F0'])),
      chequers,
      band(934, 40, wash([clear('#2C1A5C', 0.3), clear('#2C1A5C', 0)])),
      halo(260, 720, 280, '#FFF3DC', 0.6),
      contact(236, 1092, 150),
    )}
    {slab(136, 286, 238, 238, '#FFF7E6')}
    {view}
    {slab(124, 512, 262, 18, '#FFFFFF')}
    {slab(20, 690, 124, 14, '#8FE0D8')}
    {stroke('M432 1130L300 1534', 14, '#E8C06A')}
    {band(-200, 420, night)}
    {motes(40, { colour: '#FFF6D2', size: 5, from: -190, to: 190 })}
    {slab(-175, 212, 1100, 30, '#8A5A78', { round: 0 })}
    {vignette()}
  </>
));

/** The wall between them, running towards us, with the door on its hall side. */
export const partition = (
  <>
    {fill('M436 240L524 240V930L436 1130Z', wash(['#1C6670', '#27848A'], 'right'))}
    {shape('M446 520L516 566V946L446 1106Z', '#FFF3DC', 5)}
    {solid(
      'M454 542L509 576V960L454 1086Z',
      '#F2A33B',
      stroke('M465 590L499 606V740L465 752ZM465 880L499 846V944L465 1020Z', 4, '#C27620'),
      5,
    )}
    {shape('M470 806a11 13 0 1 0 .1 0Z', '#FFE98A', 5)}
    {shape('M470 776a6 8 0 1 0 .1 0Z', '#F2343F', 4)}
    {shape(box(416, 238, 22, 894, 3), '#F4E3D8', 5)}
  </>
);

/**
 * Shades the bathroom alone and leaves the hall lit. The upper part stops at x 416, where the edge
 * of the partition begins.
 */
export const darkness = (
  <>
    {fill('M-175 240H416V1132H432L300 1534H-175Z', '#0B0B38', 0.66)}
    {halo(255, 405, 220, '#8FB0FF', 0.6)}
    {view}
  </>
);

// ---------------------------------------------------------------- fittings

export const lightSwitch =
  shape(box(-30, -38, 60, 76, 10), '#FFFDF4') + shape(box(-14, -24, 28, 48, 5), '#FFD34E', 4) + stroke('M-14 4H14', 4);
export const tape = [40, -40].map((turn) => put(shape(box(-46, -11, 92, 22, 2), '#C9CEDD', 4), { turn })).join('');

export const water = fill('M-24 44L48 0Q210 130 290 330L70 400Q50 200 -24 44Z', wash([clear('#BDEBFF', 0.8), clear('#7FD0FF', 0.1)]));
/**
 * Falls from around 0, 0 like water does, so both can be placed on the spot of the shower head.
 */
export const drops = times(5, (i) => (
  <path
    d={`M${-14 + i * 14} ${44 - i * 9}Q${56 + i * 36} ${190 - i * 16} ${84 + i * 46} ${370 - i * 14}`}
    fill="none"
    stroke="#3FA9F0"
    stroke-width={7}
    stroke-linecap="round"
    stroke-dasharray={`${22 + i * 3} 24`}
  />
));

export const mouseHole = shape('M-36 0V-34C-36 -84 36 -84 36 -34V0Z', '#2B1640');
/**
 * The clip is the outline of mouseHole drawn in by 3, so the mouse doesn't cover the rim.
 */
export const mouseEyes =
  inside('M-33 -3V-34C-33 -80 33 -80 33 -34V-3Z', animal('mouse', { pose: 'upright', face: 'smug', scale: 0.5, y: 34 })) +
  [-22, 4, 26].map((x, i) => shape(`M${x} ${12 + (i % 2) * 12}l14 -8v12Z`, '#FFD34E', 3)).join('');

/** From the side, the tank to the left. */
export const toilet = bold(
  <>
    {solid('M-96 -100H40C34 -50 22 -30 46 0H-104C-84 -30 -88 -60 -96 -100Z', '#F4FAFF')}
    {solid(box(-168, -336, 84, 200, 14), '#F4FAFF')}
    {solid(box(-176, -354, 100, 28, 10), '#FFFFFF', '', 4)}
    {limb('M-152 -300H-126', '#F2C040', 10)}
    {solid('M-160 -146H92C92 -84 40 -56 -26 -56C-90 -56 -150 -84 -160 -146Z', '#F4FAFF', '', 12)}
    {shape(box(-100, -164, 200, 22, 11), '#4FC9C0')}
    {thing('toiletPaper', { size: 62, x: -128, y: -380 })}
  </>,
  0.85,
);

// ---------------------------------------------------------------- lift-off

const gap =
  'M34 210L20 244L64 300L28 352L84 396L60 470L116 494L110 560L200 546L280 586L318 536L396 540L386 450L412 408L396 330L412 244L398 210Z';
const tile = (x: number, y: number, turn: number) => put(shape('M-18 -14L20 -18L14 16L-14 18Z', '#FFC4D2', 5), { x, y, turn });
/**
 * slice drops the closing Z, so the torn edge gets no line along the top at y 210.
 */
export const hole = (
  <>
    {fill(gap, wash(['#2F3C8C', '#1B2260']))}
    {stroke(gap.slice(0, -1), 7)}
    {stars([96, 280], [372, 290], [104, 380], [380, 420], [360, 500])}
    {tile(60, 520, 20) + tile(392, 680, -30) + tile(330, 800, 50) + tile(110, 800, 70)}
  </>
);

export const cloud = (x: number, y: number, r: number, colour = '#D5F08A') =>
  solid(puff(x, y, r, r * 0.66, 8), colour, stroke(`M${x - r * 0.4} ${y}q${r * 0.1} ${-r * 0.36} ${r * 0.44} ${-r * 0.16}`, 4, '#9CC04E'));
export const launchClouds = cloud(-112, -56, 72) + cloud(104, -60, 68) + cloud(-4, -8, 88, '#EAF8BC');
/**
 * Burns downward from 0, 0 in three nested shapes, 250, 186 and 110 long.
 */
export const flame = (
  <>
    {shape('M-70 0C-96 80 -56 130 -46 170L-28 140L0 250L28 140L46 170C56 130 96 80 70 0Z', '#FF8A3C')}
    {fill('M-46 0C-60 70 -20 120 0 186C20 120 60 70 46 0Z', '#FFD34E')}
    {fill('M-22 0C-28 40 -10 70 0 110C10 70 28 40 22 0Z', '#FFFBE0')}
  </>
);
