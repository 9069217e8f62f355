/** The deck of a junk, and what lives and lies about on it. */
import {
  animal,
  around,
  both,
  box,
  clear,
  colours,
  dot,
  effect,
  fill,
  inked,
  limb,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
  wash,
} from 'art';
import { band, contact, halo, slab, softDiscs, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const ropeCoil = (x: number, y: number) =>
  contact(x, y + 8, 76, 0.3) +
  times(3, (i) => (
    <>
      <ellipse cx={x} cy={y - i * 11} rx={52 - i * 5} ry="17" fill="none" stroke="#8A5A3A" stroke-width="15" />
      <ellipse cx={x} cy={y - i * 11} rx={52 - i * 5} ry="17" fill="none" stroke="#C99A5E" stroke-width="10" stroke-dasharray="11 3" />
    </>
  ));

export const deck = painted('day', 'outdoors', () => (
  <>
    {band(-200, 680, wash(['#8FD8C4', '#F4F0A0', '#FFE07A']))}
    {halo(60, 330, 300, '#FFFBE0', 0.9)}
    {softDiscs(
      [
        [740, 330, 50],
        [800, 310, 66],
        [870, 336, 46],
        [-120, 260, 50],
        [-60, 270, 40],
      ],
      '#FFFFFF',
    )}
    {band(410, 200, wash(['#3CC4A8', '#128C86']))}
    {stroke(
      times(16, (i) => `M${-160 + i * 70} ${430 + ((i * 29) % 60)}q14 -10 28 0`),
      4,
      clear('#FFFFFF', 0.6),
    )}
    <path d="M190 -200H640Q720 100 660 400L130 420Q90 120 190 -200Z" fill={wash(['#D9603A', '#A8382E'], 'slant')} />
    {fill('M520 250l80 -6l6 70l-82 6Z', '#E89A5C') + fill('M180 20l70 4l-4 60l-70 -4Z', '#8A2E30')}
    {stroke('M150 -60L680 -90M124 60L690 40M112 180L692 160M116 300L680 280M128 420L662 400', 10, '#6B2A24')}
    {band(520, 90, wash(['#8A4E34', '#5E3328']))}
    {stroke(
      times(14, (i) => `M${-150 + i * 82} 530V606`),
      10,
      clear('#3B1B20', 0.25),
    )}
    {slab(-180, 502, 1110, 28, '#C98A58')}
    {[-70, 250, 500, 820].map((x) => (
      <>
        <circle cx={x} cy="566" r="24" fill="none" stroke="#FFF3DC" stroke-width="14" />
        <circle cx={x} cy="566" r="24" fill="none" stroke="#E2604A" stroke-width="14" stroke-dasharray="19 18.7" />
      </>
    ))}
    {band(604, 940, wash(['#D9A868', '#F2CE92', '#DDAA6C']))}
    {stroke(
      times(19, (i) => `M${375 + (i - 9) * 62} 604L${375 + (i - 9) * 150} 1540`),
      4,
      clear('#8A5A3A', 0.4),
    )}
    {/* She drips. */}
    {fill('M150 880Q170 820 375 824T610 884Q640 930 540 944Q520 1000 400 984Q300 1010 250 960Q130 950 150 880Z', '#8FDCD8', 0.55)}
    {contact(375, 870, 130, 0.3)}
    {contact(206, 1138, 80, 0.3)}
    {ropeCoil(36, 660) + ropeCoil(800, 960) + ropeCoil(-70, 1180)}
    {stroke(
      `${times(7, (i) => `M${650 + i * 24} 504q-8 70 ${-30 + i * 4} ${130 + (i % 3) * 12}`)}${times(5, (i) => `M${648 - i * 6} ${526 + i * 25}q80 26 160 0`)}`,
      3,
      clear('#F4E6C0', 0.8),
    )}
    {slab(343, -200, 64, 1000, '#8A5A3A')}
    {vignette()}
  </>
));

const steel = '#B9C2D8';
const eye = (x: number, y: number, radius: number) =>
  <circle cx={x} cy={y} r={radius} {...inked('#FFFFFF', 4)} /> + dot(x, y + 1, radius * 0.45);

export const barrel = solid(
  'M-84 0Q-104 -66 -84 -130H84Q104 -66 84 0Q0 16 -84 0Z',
  '#A8683E',
  stroke('M-50 -130Q-60 -66 -50 10M0 -130V10M50 -130Q60 -66 50 10', 3, '#6B4026') + stroke('M-100 -32Q0 -14 100 -32', 12, '#6A6384'),
);

// ---------------------------------------------------------------- the crew

/** Its grating stands open behind him. */
export const hatch = (
  <>
    {solid(
      'M-92 -34L-84 -128H84L92 -34Z',
      '#B8814A',
      times(15, (i) => fill(box(-70 + (i % 5) * 29, -116 + Math.floor(i / 5) * 27, 22, 19, 3), '#6B4026')),
      5,
    )}
    {shape('M-94 -36H94L110 8H-110Z', '#C98A58', 5) + shape('M-80 -26H80L90 6H-90Z', '#3A2438', 4)}
  </>
);
export const hatchFront = solid(
  box(-110, 0, 220, 34, 6),
  '#9A6240',
  stroke('M-70 12H10M-20 23H70', 3, '#6B4026') + both(fill('M84 -4H114V40H84Z', '#6A6384') + dot(96, 17, 4, steel)),
  5,
);
/** The duster's place. */
export const jar = solid(
  'M-16 -46H16L13 -36Q34 -20 20 0H-20Q-34 -20 -13 -36Z',
  '#F4FBFF',
  stroke('M-30 -18q8 -8 15 0t15 0t15 0t15 0', 5, '#3F6FD0'),
  3,
);

/** On its feet, looking to the right. */
const gullBody = (
  <>
    {stroke('M-8 -24V0H4M14 -24V0H26', 10) + stroke('M-8 -24V0H4M14 -24V0H26', 4, colours.orange)}
    {shape('M36 -108L72 -98L36 -88Z', colours.yellow, 4)}
    {solid('M-50 -62Q-20 -64 -8 -78Q-12 -126 20 -124Q48 -122 42 -84Q54 -24 4 -22Q-34 -22 -50 -62Z', '#FFFFFF')}
    {eye(22, -102, 10) + stroke('M10 -116L34 -110', 4)}
  </>
);
const gullWing = solid('M18 -68Q16 -30 -44 -42Q-24 -78 18 -68Z', steel, '', 3);
export const feather =
  solid(
    'M0 44Q-32 0 4 -54Q34 -6 0 44Z',
    '#FFFFFF',
    fill('M-30 -60H30V-26H-30Z', '#5A6478') + stroke('M-14 -4L0 8M16 -10L2 2', 3, steel),
    3,
  ) + stroke('M-1 58L3 -30', 4);
/** One feather is loose. */
export const gull = put(feather, { x: -42, y: -90, turn: -24, scale: 0.75 }) + gullBody + gullWing;
export const fleeingGull = puppet({
  parts: { body: { art: gullBody }, wing: { art: gullWing, joint: [14, -64] } },
  animations: { animation: { duration: 0.25, parts: { wing: { turn: [-10, 80, -10] } } } },
});

export const basket = solid(
  'M-62 -30H62L52 14H-52Z',
  '#E8C070',
  stroke(`M-70 -14H70M-70 0H70${times(6, (i) => `M${-45 + i * 18} -30V14`)}`, 3, '#A87A30'),
  5,
);

const shank = '#FFB02E';
/** It points to the right; the joint lies at 0, 0. */
export const claw = limb('M0 0L32 -24M0 0L42 0M0 0L32 24M0 0L-8 18', shank, 12) + stroke('M36 -27l8 -2M46 0l8 3M36 27l6 6', 5);
export const raisedClaw = limb('M0 0L-44 6L-78 -12', shank, 13) + put(claw, { x: -78, y: -12, turn: 200 });
/** Stretched to any length. */
export const longLeg =
  <rect x="0" y="-9" width="40" height="18" fill="#3B1B20" /> + <rect x="0" y="-4" width="40" height="8" fill={shank} />;

export const crab = puppet({
  parts: {
    legs: { art: both(limb('M30 6Q56 4 62 30M26 16Q44 20 46 38', '#F0503C', 9)) },
    ...Object.fromEntries(
      [false, true].map((flip) => [
        flip ? 'left' : 'right',
        {
          art: limb('M34 -8Q56 -12 56 -30', '#F0503C', 10) + solid('M56 -26Q28 -44 46 -74L56 -48L70 -74Q88 -42 56 -26Z', '#FF6A4A', '', 3),
          joint: [34, -8] as const,
          flip,
        },
      ]),
    ),
    shell: {
      art:
        both(stroke('M14 -20V-36', 6) + eye(15, -40, 11)) +
        solid('M-46 0Q-44 -28 0 -28T46 0Q40 26 0 26T-46 0Z', '#FF6A4A', stroke('M-12 2Q0 14 12 2', 4), 5),
    },
  },
  animations: {
    animation: { duration: 0.4, parts: { left: { turn: [10, -14, 10] }, right: { turn: [-10, 14, -10] }, legs: { turn: [-6, 6, -6] } } },
  },
});

export const pan =
  solid('M-64 0L-54 32Q0 46 54 32L64 0Z', '#7FA3C8', stroke('M-62 16Q0 32 62 16', 3, '#56708F'), 5) +
  <ellipse rx="64" ry="15" {...inked('#A8E4F5', 5)} /> +
  stroke('M-36 0q10 5 20 0M10 2q10 5 20 0', 3, '#FFFFFF');
export const curledCrayfish = (
  <>
    {stroke('M-26 -26Q-46 -60 -8 -62M-20 -28Q-20 -50 12 -50', 3)}
    {limb('M-14 -14C30 -44 52 24 6 24', '#E8382F', 30)}
    {stroke('M8 -36L6 -8M34 -18L14 -2M34 20L16 6', 3)}
    {shape('M6 20L-22 8L-18 26L-20 42Z', '#FF7A5C', 4)}
    {shape('M-30 -4Q-62 -6 -62 22L-48 12L-44 30Q-22 20 -30 -4Z', '#E8382F', 4)}
    <ellipse cx="-22" cy="-16" rx="22" ry="18" {...inked('#E8382F', 5)} />
    {stroke('M-36 -18q4 5 9 0M-20 -18q4 5 9 0', 3)}
    {stroke('M32 -62h14l-14 14h14', 4, '#3F6FD0')}
  </>
);
export const crayfish = thing('lobster', { size: 110 }) + both(eye(9, -18, 9));

export const frogAtWork = (
  <>
    {limb('M-72 40Q-40 -30 0 10', colours.pink, 13)}
    {animal('frog', { x: -80, y: 84, scale: 0.62, face: 'silly' })}
  </>
);
export const fly = animal('fly', { scale: 0.42 });

// ---------------------------------------------------------------- tools

export const scratcher =
  limb('M0 60V-40', '#8FBF5A', 13) +
  stroke('M-5 30H5M-5 -6H5', 3) +
  times(4, (i) => limb(`M${-12 + i * 8} -50L${-21 + i * 13} -76q2 -8 9 -5`, '#F0D488', 10)) +
  solid('M-7 -28Q-22 -36 -19 -56H19Q22 -36 7 -28Z', '#F0D488', '', 3);
const plume = (colour: string) =>
  shape('M0 0Q-20 -44 -8 -74Q0 -88 8 -74Q20 -44 0 0Z', colour, 4) +
  stroke('M0 -10V-70M-8 -60L0 -50L8 -60M-8 -44L0 -34L8 -44', 2, '#8A4E34');
export const duster = (
  <>
    {limb('M0 70V0', '#9A6240', 11)}
    {[-52, 52, -34, 34, -16, 16, 0].map((turn, i) => put(plume(i % 4 < 2 ? '#D9703A' : '#FFC85C'), { y: 8, turn }))}
    {shape(box(-11, 0, 22, 16, 4), '#33508C', 4)}
  </>
);
export const plunger =
  limb('M0 -74V10', '#E8C08A', 14) +
  solid('M-40 48Q-40 4 0 2Q40 4 40 48Z', '#E0403F', '', 5) +
  shape(box(-45, 42, 90, 12, 6), '#B82E38', 4);
export const ironBar =
  solid(
    'M-52 -13H50V13H-52Q-62 0 -52 -13Z',
    '#7A829C',
    stroke(
      times(7, (i) => `M${-44 + i * 13} 13l8 -26`),
      3,
      '#565C78',
    ) + stroke('M-46 -6H36', 3, '#C9D3E6'),
    4,
  ) + <ellipse cx="50" rx="8" ry="13" {...inked('#C9D3E6', 4)} />;
export const needle =
  shape('M-62 0L44 -9Q62 -9 62 0T44 9Z', '#F2F6FF', 4) +
  stroke('M40 0H52', 4) +
  stroke('M48 0Q70 20 46 30T52 48', 4, colours.red) +
  put(shape(star(4, 15, 0.3), '#FFFFFF', 3), { x: -50, y: -16 });
export const grindstone = (
  <>
    <circle r="48" {...inked('#B4B0BE')} />
    <circle r="34" fill="none" stroke="#908CA0" stroke-width="3" stroke-dasharray="14 10" />
    {limb('M-36 62L0 0L36 62M-24 42H24', '#9A6240', 12)}
    {limb('M0 0L26 -16H42', '#5A5480', 8)}
  </>
);
export const sparks = around(7, stroke('M0 -20V-48', 6, '#FFE75E'));

export const smoke = puppet({
  parts: { cloud: { art: shape(puff(0, 0, 84, 92, 9), '#F3E4FF') + put(effect('sparkles'), { scale: 0.6 }) } },
  animations: {
    animation: { duration: 0.7, times: 1, parts: { cloud: { wide: [0.3, 1.1, 1, 1.15, 0.4], tall: [0.3, 1.1, 1, 1.15, 0.4] } } },
  },
});
