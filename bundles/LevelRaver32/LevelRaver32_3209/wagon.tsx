/** The graveyard, and the wagon in it, cut open: as she has painted it, and haunted. All counts from the stage's corner. */
import { around, bold, box, clear, dot, fill, inside, limb, piece, puff, put, shape, solid, stroke, swatch, thing, wash } from 'art';
import { band, halo, motes, softDiscs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

export const poison = '#8CFFB0';
const shell = 'M180 1190V430C180 290 300 240 490 240S800 290 800 430V1190Z';
const floor = 'M180 1190L300 930H800V1190Z';
const sideWall = 'M180 1190V200H300V930Z';
const boards = (colour: string) => times(9, (i) => stroke(`M${300 + i * 62} 930L${180 + i * 84} 1190`, 4, colour));

const grave = (x: number, y: number, scale: number) =>
  put(fill('M-34 0V-62C-34 -112 34 -112 34 -62V0Z', '#3C5A86') + stroke('M-16 -62H16M-16 -44H16', 5, '#2A3E6A'), {
    x,
    y,
    scale,
    turn: x % 9,
  });
const wheel = (x: number) =>
  put(
    around(12, limb('M0 0V-78', '#FFD34E', 9)) +
      <circle r={82} fill="none" stroke="#3B1B20" stroke-width={28} /> +
      <circle r={82} fill="none" stroke="#E85C9A" stroke-width={17} /> +
      shape(puff(0, 0, 18, 18, 8), '#FFF3DC'),
    { x, y: 1230 },
  );

export const graveyard = painted('day', 'outdoors', () => (
  <>
    {band(-200, 1200, wash(['#120E3A', '#1D3566', '#2F8088']))}
    {motes(40, { colour: '#FFFFFF', size: 3, from: -200, to: 700 })}
    {halo(70, 320, 260, '#D8FFE0', 0.55)}
    {dot(70, 320, 84, '#F1FFD8') + dot(40, 290, 15, '#D5EDC0') + dot(104, 330, 10, '#D5EDC0')}
    {stroke('M-60 900C-20 700 -50 560 10 440M-32 640Q40 600 60 520M-8 480Q-70 420 -60 340M880 900Q840 600 890 420', 18, '#1A1F4E')}
    {fill('M-175 860Q40 770 300 860T925 830V1534H-175Z', '#22506A')}
    {grave(-90, 900, 1) + grave(34, 860, 0.8) + grave(132, 880, 0.7) + grave(860, 900, 1)}
    {band(1100, 434, wash([clear('#173A4E', 0), '#173A4E', '#101E3C']))}
    {grave(-70, 1340, 1.4) + grave(535, 1350, 0.9) + grave(250, 1480, 1.2) + grave(640, 1500, 1.3)}
    {halo(0, 940, 300, poison, 0.4, 80) + halo(420, 1330, 520, poison, 0.3, 70)}
    {vignette()}
    {wheel(370) + wheel(700)}
    {limb('M30 1130V1290M150 1130V1290', '#7A4A6A', 16)}
    {solid(
      'M-40 1190L10 1060H200V1190Z',
      '#B87A8E',
      times(4, (i) => stroke(`M-40 ${1086 + i * 28}H200`, 3, '#8E5470')),
    )}
    {inside(
      shell,
      band(200, 740, wash(['#F5B6E4', '#D3A6F2'])),
      times(9, (i) => fill(`M${312 + i * 58} 200h26V930h-26Z`, '#FFFFFF', 0.22)),
      fill('M300 800H800V930H300Z', '#FFF0F6') + times(12, (i) => stroke(`M${320 + i * 42} 812V930`, 3, '#E8C8E4')),
      stroke('M300 802H800', 12, '#F08CBE'),
      fill(sideWall, '#B98AD8'),
      fill(floor, wash(['#E0A06C', '#F7CF98'])) + boards('#CF8F60'),
      halo(380, 450, 330, '#FFF3C0', 0.55),
      fill(puff(480, 1140, 130, 32, 18), '#8FE3D8') + <ellipse cx={480} cy={1140} rx={96} ry={22} fill="#FFF3DC" />,
    )}
  </>
));

const scallops = times(17, (i) => shape(`M${162 + i * 39} 1216a19.5 22 0 0 0 39 0Z`, i % 2 ? '#FFF3DC' : '#FF8FB1', 4));
/** The cut edge: roof and walls, and the beam below. */
export const roof = limb('M172 620V430C172 280 296 230 490 230S808 280 808 430V1190', '#E85C9A', 22);
export const chassis =
  scallops +
  solid(
    box(-50, 1186, 876, 32, 8),
    '#E85C9A',
    times(22, (i) => dot(i * 40 - 30, 1202, 5, '#FFE9A0')),
    5,
  );

export const posters = (
  <>
    {put(shape(box(-52, -62, 104, 124, 4), '#D8F4FF', 5) + thing('rainbow', { size: 78 }) + dot(0, -54, 6, '#F2545B'), {
      x: 244,
      y: 462,
      turn: -6,
    })}
    {put(shape(box(-36, -42, 72, 84, 4), '#FFF6C8', 5) + thing('unicorn', { size: 56 }), { x: 376, y: 500, turn: 7 })}
    {thing('heart', { size: 46, x: 486, y: 590, turn: -14 }) + thing('star', { size: 42, x: 350, y: 610 })}
  </>
);

const stones = times(60, (i) => (
  <path
    d={box(250 + (i % 5) * 116 + (Math.floor(i / 5) % 2) * 58, 222 + Math.floor(i / 5) * 59, 108, 51, 10)}
    fill={i % 7 < 3 ? '#3F8A7C' : '#34746F'}
  />
));
const web = (x: number, y: number, turn: number) =>
  put(
    stroke(
      'M0 0L130 0M0 0L112 66M0 0L66 112M0 0V130M110 0Q88 22 95 56Q62 62 56 95Q22 88 0 110M64 0Q50 14 55 32Q36 36 32 55Q14 50 0 64',
      3,
      '#D8FFF0',
    ),
    { x, y, turn },
  );
export const dungeon = inside(
  shell,
  fill('M180 200H800V930H180Z', '#22505A') + stones,
  fill(sideWall, '#1E4452'),
  fill('M300 200V930H800V200Z', wash([clear('#141A44', 0.5), clear('#141A44', 0), clear(poison, 0.3)])),
  web(184, 400, -20) + web(300, 640, 0),
  put(shape(box(-46, -56, 92, 112, 4), '#4A2C5A', 5) + thing('skull', { size: 66 }), { x: 376, y: 560, turn: 14 }),
  thing('bat', { size: 84, x: 492, y: 596, turn: 30 }) + thing('bat', { size: 60, x: 244, y: 540, turn: 10 }),
);
export const crypt = (
  <>
    {fill(floor, wash(['#2C3F5E', '#4A5C80'])) + boards('#1E2A4A')}
    {inside(
      floor,
      softDiscs(
        [
          [300, 1170, 70],
          [420, 1190, 70],
          [560, 1180, 76],
          [720, 1190, 70],
          [360, 960, 44],
          [560, 950, 40],
        ],
        poison,
        { strength: 0.4 },
      ),
    )}
    {thing('bone', { size: 64, x: 350, y: 1020, turn: 30 })}
    {bold(piece('gravestone'), { x: 350, y: 1176, scale: 0.36, turn: -8 })}
  </>
);

// ---------------------------------------------------------------- the door, seen from the side

const leaf = 'M184 1176V616Q240 590 294 650V944Z';
export const doorway = shape(leaf, '#1C3F62');
const planks = (colour: string) => stroke('M222 590V1110M260 590V1030', 4, colour);
export const door = (
  <>
    {solid(leaf, '#6FD9C0', planks('#46B5A4'))}
    {shape('M240 770C196 730 214 676 240 706C264 680 280 726 240 770Z', '#1C3F62', 5)}
    {shape('M184 1020L294 872V846L184 984Z', '#FFF3DC', 4)}
    {shape(puff(208, 890, 11, 14, 7), '#FFD34E', 5)}
  </>
);
export const hauntedDoor = (
  <>
    {solid(leaf, '#4A2C5A', planks('#321C44'))}
    {shape('M200 730L230 752L206 776Z', poison, 4) + shape('M280 726L250 752L274 768Z', poison, 4)}
    {shape('M198 850Q240 850 284 812Q276 910 206 960Z', '#16102E', 5)}
    {shape('M204 850L216 884L228 846ZM250 836L262 864L274 820Z', '#FFFFFF', 3)}
  </>
);
export const openDoor = solid('M294 650L396 664V954L294 944Z', '#4A2C5A', stroke('M328 640V960M362 640V960', 4, '#321C44'));
export const doorLight =
  fill(leaf, poison, 0.7) + fill('M184 1176L294 944L640 1060L560 1186Z', wash([clear(poison, 0.3), clear(poison, 0)], 'right'));

// ---------------------------------------------------------------- the verdict

export const flash = swatch('#E6FFEE');
export const party = halo(470, 860, 420, poison, 0.35) + motes(30, { colour: '#D8FFE0', size: 9, from: 280, to: 1150 });
export const caught =
  <rect x={-175} y={-200} width={1100} height={1734} fill="#120E3A" fill-opacity={0.8} /> + halo(375, 860, 460, poison, 0.6);
