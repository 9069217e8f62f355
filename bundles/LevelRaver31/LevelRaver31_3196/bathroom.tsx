/** The bathroom, and what is built into it. */
import { around, body, both, box, clear, colours, dot, fill, inside, limb, puppet, put, shape, solid, stroke, wash } from 'art';
import { band, contact, oval, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

export const floor = 980;
const chrome = '#DDE6F6';

/**
 * Seams for a tiled wall, in one path of lines that spans x -175 to 925. Rounding up the counts
 * leaves no part of the surface without seams: from 700 to 980 at size 56 there are five rows, at
 * 700, 756, 812, 868 and 924, and twenty columns, the last at 889.
 */
const tiles = (top: number, bottom: number, size: number, colour: string) =>
  stroke(
    times(Math.ceil((bottom - top) / size), (i) => `M-175 ${top + i * size}H925`) +
      times(Math.ceil(1100 / size), (i) => `M${i * size - 175} ${top}V${bottom}`),
    3,
    colour,
  );

const duckling = (x: number, y: number) =>
  put(fill('M-16 -4Q0 2 14 -2Q16 14 0 14T-16 -4Z', '#FFC82E') + dot(8, -8, 8, '#FFC82E') + fill('M14 -11l9 3l-9 4Z', colours.orange), {
    x,
    y,
  });

const nook = `M270 ${floor}V480Q270 400 350 400H420Q500 400 500 480V${floor}Z`;
/**
 * Painted from back to front. The fill covers the inner half of the nook's 22 wide outline, the
 * curtain hangs in front of the water, and the rod hides the curtain's top edge. The even
 * ducklings move left as they go down, to 340, 330 and 320, because the cloth narrows there.
 */
const shower = () => (
  <>
    {stroke(nook, 22, '#FFF6EA')}
    {inside(nook, <path d={nook} fill={wash(['#2F7CC8', '#62C4E4'])} />, tiles(400, floor, 38, clear('#FFFFFF', 0.25)))}
    {stroke('M474 880V540Q474 506 446 506T418 536', 10, chrome) + stroke('M452 880H496', 14, chrome)}
    {dot(450, 880, 11, colours.red) + dot(494, 880, 10, '#2F5FD8')}
    {body('M382 566Q386 532 418 532T454 566Z', chrome, '', 4)}
    {times(9, (i) => stroke(`M${392 + (i % 3) * 24} ${586 + Math.floor(i / 3) * 48 + (i % 2) * 14}v16`, 6, clear('#FFFFFF', 0.7)))}
    {body(
      'M270 470H380Q372 700 340 790Q356 860 352 940Q310 956 270 940Z',
      '#8C7FE8',
      stroke('M304 470Q306 700 296 940M342 470Q336 700 318 800', 5, '#7464D0') +
        times(6, (i) => duckling(i % 2 ? 298 : 340 - i * 5, 514 + i * 74)),
    )}
    {stroke('M262 468H508', 9, '#F2C14E')}
    {slab(254, floor - 20, 262, 32, '#FFFFFF', { round: 8 })}
  </>
);

const mirror = () => (
  <>
    {fill(box(58, 668, 156, 122, 44), '#F2C14E')}
    <path d={box(68, 678, 136, 102, 36)} fill={wash(['#E8FAFF', '#8FCBE8'], 'slant')} />
    {stroke('M90 730L120 698M106 746L134 716', 7, clear('#FFFFFF', 0.8))}
  </>
);

const chequers = () => {
  // Seven boundaries make six rows, because each row also reads the next entry. The last one,
  // 1540, is where the 560 high band ends, so the two have to change together.
  const rows = [floor, 1030, 1094, 1176, 1280, 1400, 1540];
  // Column edge i at height y. Edge 7 stays at 375, the middle, and the others spread away from
  // it: a tile is 80 wide at the floor line and 80 + 95.2 = 175.2 wide at y 1540.
  const x = (i: number, y: number) => 375 + (i - 7) * (80 + (y - floor) * 0.17);
  const square = (i: number, top: number, low: number) => `M${x(i, top)} ${top}H${x(i + 1, top)}L${x(i + 1, low)} ${low}H${x(i, low)}Z`;
  return (
    band(floor, 560, '#E4F6F0') +
    fill(
      times(6, (row) => times(14, (i) => ((row + i) % 2 ? square(i, rows[row], rows[row + 1]) : ''))),
      '#8FD4CC',
    )
  );
};

/**
 * The order is the depth. The shadow band falls on the first 70 units of the floor, so it follows
 * the chequers, and the shower comes later still because its step reaches 12 below the floor line.
 */
export const bathroom = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#FFC9A8', horizon: floor })}
    {band(700, floor - 700, wash(['#F890A4', '#E06C90'])) + tiles(700, floor, 56, clear('#FFFFFF', 0.45))}
    {slab(-190, 688, 1130, 16, '#FFF6EA', { round: 0 })}
    {chequers()}
    {band(floor, 70, wash([clear('#3A3478', 0.25), clear('#3A3478', 0)]))}
    {band(346, 50, wash([clear('#5A2A55', 0.3), clear('#5A2A55', 0)]))}
    {stroke('M60 -200V230M690 -200V230', 10, '#A898B4')}
    {shower()}
    {mirror()}
    {contact(385, 1270, 170) + fill(oval(385, 1262, 140, 36), '#8C6BE0') + stroke(oval(385, 1262, 118, 26), 5, '#C8B4FF')}
    {vignette(0.3)}
  </>
));

/** It runs right across the room, through 0, 0. */
export const duct = solid(
  box(-560, -58, 1120, 116, 4),
  '#B4C4E0',
  fill('M-560 -44H560V-30H-560Z', '#E8F0FF') +
    both(
      times(
        3,
        (i) =>
          shape(box(120 + i * 200, -62, 16, 124, 2), '#8FA0C8', 4) +
          dot(154 + i * 200, -14, 4, '#6A74A4') +
          dot(154 + i * 200, 30, 4, '#6A74A4'),
      ),
    ),
  14,
);
/** Where she comes out again. */
export const hatch = solid(box(-100, -66, 200, 132, 16), '#D4DCEE') + solid(box(-86, -52, 172, 104, 12), '#2A2450');

// ---------------------------------------------------------------- the vent, around 0, 0

const hole = box(-76, -50, 152, 100, 12);
const ribbon = (colour: string) => limb('M0 0q12 14 0 28t0 28', colour, 9);
/**
 * Each moving part turns about its own 0, 0. The fan sits on the centre of the light at 0, -8, and
 * the grille is drawn from x 0 rightwards, so it swings from its edge. Every list of turns ends
 * where it began or a full circle on, which keeps the loop from jumping.
 */
export const vent = puppet({
  parts: {
    frame: {
      art: (
        <>
          {solid(box(-92, -66, 184, 132, 16), '#D4DCEE')}
          {solid(hole, '#2A2450', fill('M-76 50L-30 16H30L76 50Z', '#4A4484') + dot(0, -8, 30, '#FFF3B0'))}
        </>
      ),
    },
    fan: { art: around(4, fill('M0 0Q-20 -22 0 -29Q14 -22 0 0Z', '#2A2450')), at: [0, -8] },
    grille: {
      art: solid(
        box(0, -4, 44, 116, 8),
        '#D4DCEE',
        times(6, (i) => stroke(`M10 ${14 + i * 16}H34`, 5, '#5B6494')),
        4,
      ),
      at: [88, -58, -10],
    },
    ribbon: { art: ribbon(colours.yellow), at: [-84, 58] },
  },
  animations: {
    idle: {
      duration: 1.2,
      even: true,
      parts: { fan: { turn: [0, 90, 180, 270, 360] }, grille: { turn: [-3, 4, -3] }, ribbon: { turn: [10, 40, 20, 44, 10] } },
    },
  },
});

// ---------------------------------------------------------------- the window; its sill is at y 0

export const night = (
  <>
    <rect x="-100" y="-176" width="200" height="176" fill={wash(['#232C7A', '#7F8FE0'])} />
    {dot(56, -134, 24, '#FFF6D2')}
    {[
      [-70, -150],
      [-16, -160],
      [80, -70],
    ].map(([x, y]) => dot(x, y, 3, '#FFFFFF'))}
    {fill('M-100 0V-52H-70V-30H-52V-74H-18V-40H8V-58H40V-26H62V-48H100V0Z', '#2E2A6A')}
    {[
      [-90, -42],
      [-42, -62],
      [-32, -40],
      [20, -46],
      [74, -36],
      [86, -18],
    ].map(([x, y]) => fill(box(x, y, 8, 10, 1), colours.yellow))}
    {shape('M-110 -186H110V0H98V-174H-98V0H-110Z', '#FFF3DC', 5)}
    {solid(box(-120, -4, 240, 18, 6), '#FFF3DC', '', 4)}
  </>
);
/**
 * Drawn for one side and mirrored. Each pane is 98 wide, so the pair fills the opening from -98 to
 * 98 inside the frame of the night view.
 */
export const frosted = both(
  shape(box(0, -174, 98, 170, 3), clear('#C9E4FA', 0.72), 5) +
    stroke('M8 -166H90V-12H8Z', 8, '#FFF3DC') +
    stroke('M40 -112L70 -144M58 -106L72 -120', 5, '#FFFFFF') +
    shape(box(5, -104, 10, 34, 5), colours.yellow, 4),
);
export const casements = both(shape('M98 -174L126 -192V14L98 -4Z', clear('#C9E4FA', 0.85), 5));

/**
 * The gap from -50 to 50 lies behind the heater, which is 172 wide and hangs on the same spot, so
 * the cut ends show only without it.
 */
export const pipes = limb('M-50 -40H-320', '#B4BCD8', 13) + limb('M50 -40H130', '#B4BCD8', 13);
export const plumbing = limb('M0 0V-60q0 -20 20 -20t20 -20V-130', '#B4BCD8', 17) + dot(40, -150, 6, '#8FE4F6');
export const cable =
  limb('M40 -40q-40 0 -30 36t-36 24', '#FFFFFF', 7) + shape(box(30, -56, 34, 34, 7), '#FFF3DC', 4) + dot(42, -39, 3) + dot(52, -39, 3);

// ---------------------------------------------------------------- the door; the threshold is at y 0

const doorSize = 1.14;
/**
 * The hall and the door share one scale and one threshold, so the leaf, 180 wide, keeps a margin
 * of 1 on either side in the opening of 182.
 */
export const hall = put(
  <>
    <rect x="-92" y="-390" width="184" height="390" fill={wash(['#6A1E48', '#F2545B', '#FFA05A'])} />
    {shape('M-106 0V-404H106V0H91V-389H-91V0Z', '#FFF3DC', 5)}
  </>,
  { scale: doorSize },
);
/**
 * A second loop in the door's own path. It runs against the direction of the outer edge, so the
 * fill leaves a hole there, and the hall and the man show through it.
 */
const porthole = 'M-62 -290a62 62 0 1 0 124 0a62 62 0 1 0 -124 0Z';
export const door = put(
  <>
    {shape(`M-90 -388H90V-2H-90Z${porthole}`, '#4FB0A8')}
    <circle cy="-290" r="68" fill="none" stroke="#3B1B20" stroke-width="18" />
    <circle cy="-290" r="68" fill="none" stroke="#FFF3DC" stroke-width="8" />
    {stroke('M-46 -310L-26 -336', 5, clear('#FFFFFF', 0.7))}
    {shape(box(-56, -150, 112, 116, 8), '#3A9490', 4)}
    {stroke('M88 -214L60 -204L66 -188L40 -182M-88 -372L-64 -362L-68 -348', 4)}
    {limb('M-70 -186H-40', '#D4DCEE', 11)}
  </>,
  { scale: doorSize },
);
/** He knocks. */
export const knocks = limb('M-22 -36L-42 -52M-26 0H-52M-22 36L-42 52', colours.yellow, 10);

export const darkness = <rect x="-8" y="-8" width="16" height="16" fill="#1B1036" />;
export const gymLight = spotlight(0, -760, 0, 0, 250, { colour: '#FFE9B0', strength: 0.4 });
/**
 * Four scratches for one hand, mirrored for the other. The middle two start at -347 and the outer
 * two at -321, like fingertips, and each bends a little differently from its neighbour.
 */
export const nailMarks = both(
  put(
    times(4, (i) =>
      shape(`M${i * 36} ${-360 + Math.abs(i - 1.5) * 26}q22 300 ${10 - i * 6} 700q-30 -380 ${-10 + i * 6} -700Z`, '#FFF3DC', 0),
    ),
    { x: 236 },
  ),
);
