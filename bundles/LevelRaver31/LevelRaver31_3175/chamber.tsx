/** The bridal chamber at night, in mud and in lacquer, with its door and its moon gate. */
import { both, box, dot, fill, inside, limb, puff, put, shape, solid, stroke, wash } from 'art';
import { band, halo, motes, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { room } from 'art/places/rooms';

export const gold = '#FFC83D';
export const red = '#E2343F';

/** The sign of double joy, 100 high, around 0, 0. */
export const doubleJoy = (colour: string, width = 7) =>
  both(stroke('M0 -40H46M25 -50V-28M10 -28H40M11 -17H39V-4H11ZM17 -4V10M33 -4V10M0 12H48M11 26H39V46H11Z', width, colour));

const bricks = (x: number, y: number) =>
  fill(puff(x + 52, y + 26, 78, 46, 7), '#5C4450') +
  times(5, (i) => slab(x + (i % 3) * 38 - 6 + Math.floor(i / 3) * 18, y + Math.floor(i / 3) * 26, 35, 22, '#B8806C', { round: 2 }));

export const mudWalls = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#8C7484', floor: 'stone', floorColour: '#6C6278', horizon: 700, skirting: '' })}
    {bricks(310, 330)}
    {bricks(630, 290)}
    {stroke('M452 240l-16 50l22 30l-14 44M290 470l24 30l-10 36l20 26', 5, '#4C3848')}
    {put(slab(-600, -22, 1200, 44, '#5C4038'), { x: 375, y: 226, turn: -2 })}
    {fill(
      times(30, (i) => `M${i * 38 - 180} -200h44l-14 ${370 + ((i * 7) % 5) * 16}l-10 -30l-12 20Z`),
      '#8C7448',
    )}
  </>
));

const lantern = (x: number, y: number) => (
  <>
    {halo(x, y, 120, '#FFD070', 0.7)}
    {stroke(`M${x} 230V${y + 70}`, 5, gold)}
    {slab(x - 20, y - 44, 40, 88, gold)}
    <ellipse cx={x} cy={y} rx="46" ry="36" fill={wash(['#FFD890', '#FF5A40'], 'out')} />
    <ellipse cx={x} cy={y} rx="22" ry="36" fill="none" stroke="#E8402C" stroke-width="3" />
  </>
);
export const lacquerWalls = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#B82838', pattern: 'panels', floor: 'wood', floorColour: '#8C5440', horizon: 700, skirting: gold })}
    {halo(375, 480, 320, '#FFB060', 0.6)}
    {band(-200, 420, wash(['#40142C', '#701C30']))}
    {times(7, (i) => fill(`M${i * 170 - 220} 226q85 110 170 0Z`, '#FF5A50') + stroke(`M${i * 170 - 220} 226q85 110 170 0`, 6, gold))}
    {slab(-175, 204, 1100, 28, gold)}
    {[540, 690, -70].map((x) => lantern(x, 326))}
    <ellipse cx="375" cy="1090" rx="400" ry="150" fill="#1F7C78" stroke={gold} stroke-width="10" />
    <ellipse cx="375" cy="1090" rx="350" ry="122" fill="none" stroke="#FFE9A070" stroke-width="6" stroke-dasharray="20 14" />
  </>
));
export const wallSign = shape('M0 -98L98 0L0 98L-98 0Z', gold) + put(doubleJoy(red, 8), { scale: 0.95 });

/** All the light that one candle end gives. */
export const gloom = painted('day', 'indoors', () => band(-200, 1734, '#1C185038') + vignette(0.6) + halo(680, 930, 240, '#FFC060', 0.4));

// ---------------------------------------------------------------- the moon gate, around 0, 0

const circle = 'M-84 116A143 143 0 1 1 84 116Z';
export const garden = painted('day', 'outdoors', () =>
  inside(
    circle,
    <rect x="-150" y="-150" width="300" height="300" fill={wash(['#1C2870', '#6C84D8'])} />,
    halo(-56, -76, 80, '#FFF6D2', 0.6),
    dot(-56, -76, 30, '#FFF6D2'),
    put(motes(30, { size: 16, colour: '#FFFFFF' }), { x: -110, y: -150, scale: 0.26 }),
    fill('M-150 40Q-70 -10 10 36Q80 4 150 30V150H-150Z', '#2C5878'),
    fill('M-70 150Q-30 80 0 50H40Q50 90 80 150Z', '#A8B0D8'),
    stroke('M118 120L112 -120M98 120L88 -30M112 -60l-30 -14M114 -20l24 -20M90 0l-20 -14', 7, '#1C4858'),
  ),
);
const rim = 'M-84 116A143 143 0 1 1 84 116';
export const crumblingGate =
  stroke(rim, 30) + <path d={rim} fill="none" stroke="#A8948C" stroke-width="20" stroke-dasharray="44 5 38 5 50 26" />;
export const gildedGate =
  stroke(rim, 32) + stroke(rim, 21, gold) + <path d={rim} fill="none" stroke={red} stroke-width="7" stroke-dasharray="14 12" />;

// ---------------------------------------------------------------- the door; a leaf hangs on 0, 0 and reaches to the right

export const doorway = <rect x="-112" y="-400" width="224" height="400" fill={wash(['#1C2870', '#7C94E0'])} />;
export const doorFrame = limb('M-118 0V-402H118V0', '#6C4438', 18);
export const rottenLeaf = solid(
  'M0 -4V-392H38V-380L76 -392L92 -366L112 -390V-250L96 -226L112 -200V-4L76 -24L60 -2Z',
  '#A88460',
  stroke('M38 -400V0M76 -400V0', 4, '#6C4C38') + stroke('M0 -310H112M0 -90H112', 18, '#7C5C44'),
);
export const ironLeaf = (
  <>
    {solid(
      box(0, -394, 112, 392, 3),
      red,
      times(12, (i) => dot(22 + (i % 3) * 34, [-366, -120, -80, -40][Math.floor(i / 3)], 8, gold)),
    )}
    {put(shape('M0 -50L50 0L0 50L-50 0Z', gold, 4) + put(doubleJoy(red, 9), { scale: 0.5 }), { x: 56, y: -286 })}
    <circle cx="84" cy="-184" r="16" fill="none" stroke={gold} stroke-width="8" />
  </>
);
/** All that keeps him out. */
export const bolt =
  put(solid(box(-128, -15, 256, 30, 5), '#C9A070', stroke('M-8 -16l10 12l-8 8', 4)), { turn: -3 }) +
  both(shape(box(96, -26, 20, 52, 4), '#6C7088', 5));
export const ironBolt =
  solid(
    box(-128, -17, 256, 34, 5),
    '#A8B0C8',
    times(5, (i) => dot(i * 36 - 72, 0, 5, '#5C6078')),
  ) + both(shape(box(96, -28, 22, 56, 4), gold, 5));
