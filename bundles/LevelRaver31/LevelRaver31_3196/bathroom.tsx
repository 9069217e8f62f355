/** The bathroom at night, and what is built into it. */
import { around, both, box, clear, colours, dot, fill, limb, puppet, put, shape, solid, stroke, wash } from 'art';
import { halo, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

const lipstick = clear('#FF7FB0', 0.85);
/** Her plan, in lipstick on the tiles. */
const plan = (
  <>
    <path
      d="M375 900C300 800 450 720 375 630S350 520 375 440"
      fill="none"
      stroke={lipstick}
      stroke-width="9"
      stroke-dasharray="22 22"
      stroke-linecap="round"
    />
    {stroke('M346 462L377 424L398 470', 9, lipstick)}
  </>
);

export const bathroom = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#2F8F8C', pattern: 'tiles', floor: 'tiles', floorColour: '#7A6FB8', horizon: 1010, skirting: '#BFE4DC' })}
    {slab(-190, 640, 1130, 22, '#1F6470', { round: 0 })}
    {slab(-190, 120, 1130, 56, '#8FA6C4', { round: 0 })}
    {slab(332, 150, 86, 130, '#8FA6C4', { round: 0 })}
    {spotlight(375, 320, 375, 1236, 190, { colour: '#E4FFD8', strength: 0.2 })}
    {halo(375, 300, 220, '#F4FFC8', 0.6)}
    {halo(620, 1030, 240, '#FF4A5A', 0.55, 90)}
    {halo(620, 800, 230, '#FF4A5A', 0.3, 300)}
    {slab(540, 552, 160, 16, '#E8C89A', { round: 5 })}
    {halo(144, 740, 100, '#1B1A4A', 0.5)}
    {slab(66, 672, 140, 126, '#BFE4DC', { round: 30 })}
    {slab(76, 682, 120, 106, '#8FCBE0', { round: 22 })}
    {stroke('M98 738L134 700M114 754L146 720', 7, clear('#FFFFFF', 0.6))}
    {plan}
    {vignette(0.55)}
  </>
));

// ---------------------------------------------------------------- the vent, around 0, 0

const hole = box(-76, -50, 152, 100, 12);
const ribbon = (colour: string) => limb('M0 0q12 14 0 28t0 28', colour, 9);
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
export const frosted = both(
  shape(box(0, -174, 98, 170, 3), clear('#C9E4FA', 0.72), 5) +
    stroke('M8 -166H90V-12H8Z', 8, '#FFF3DC') +
    stroke('M40 -112L70 -144M58 -106L72 -120', 5, '#FFFFFF') +
    shape(box(5, -104, 10, 34, 5), colours.yellow, 4),
);
export const casements = both(shape('M98 -174L126 -192V14L98 -4Z', clear('#C9E4FA', 0.85), 5));

export const pipes = limb('M-26 -70V0H-170', '#B4BCD8', 13) + limb('M26 -70V-30', '#B4BCD8', 13);
export const plumbing = limb('M0 0V-60q0 -20 20 -20t20 -20V-130', '#B4BCD8', 17) + dot(40, -150, 6, '#8FE4F6');
export const cable =
  limb('M40 -40q-40 0 -30 36t-36 24', '#FFFFFF', 7) + shape(box(30, -56, 34, 34, 7), '#FFF3DC', 4) + dot(42, -39, 3) + dot(52, -39, 3);

// ---------------------------------------------------------------- the door; the threshold is at y 0

export const hall = (
  <>
    <rect x="-92" y="-390" width="184" height="390" fill={wash(['#6A1E48', '#F2545B', '#FFA05A'])} />
    {shape('M-106 0V-404H106V0H91V-389H-91V0Z', '#FFF3DC', 5)}
  </>
);
const porthole = 'M-62 -290a62 62 0 1 0 124 0a62 62 0 1 0 -124 0Z';
export const door = (
  <>
    {shape(`M-90 -388H90V-2H-90Z${porthole}`, '#E8B85A')}
    <circle cy="-290" r="68" fill="none" stroke="#3B1B20" stroke-width="18" />
    <circle cy="-290" r="68" fill="none" stroke="#FFF3DC" stroke-width="8" />
    {stroke('M-46 -310L-26 -336', 5, clear('#FFFFFF', 0.7))}
    {shape(box(-56, -150, 112, 116, 8), '#D49E44', 4)}
    {limb('M-70 -186H-40', '#D4DCEE', 11)}
  </>
);

export const darkness = <rect x="-8" y="-8" width="16" height="16" fill="#1B1036" />;
export const gymLight = spotlight(0, -760, 0, 0, 250, { colour: '#FFE9B0', strength: 0.4 });
export const nailMarks = both(
  put(
    times(4, (i) =>
      shape(`M${i * 36} ${-360 + Math.abs(i - 1.5) * 26}q22 300 ${10 - i * 6} 700q-30 -380 ${-10 + i * 6} -700Z`, '#FFF3DC', 0),
    ),
    { x: 236 },
  ),
);
