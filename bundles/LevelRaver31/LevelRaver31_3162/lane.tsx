/** A seaside lane: her tall blue house, the neighbour's low yellow one, and what opens in them. */
import { around, both, box, clear, colours, dot, fill, limb, puff, put, shape, solid, stroke, wash } from 'art';
import { band, brushwork, dice, discs, halo, slab, times, touch, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { sky, water } from 'art/places/nature';
import { leaves } from 'art/places/plants';

/**
 * Where the houses end and the paving begins; the cobbles and both bands are measured from it.
 */
const street = 1130;

/**
 * Lays 110 stones in ten rows of eleven. Stones are 94 wide on a step of 104, which leaves gaps of
 * 10, and odd rows shift by 52, half a step, so the joints do not line up. Stone 23, for example,
 * is in row 2, column 1, at x -190 + 104 = -86 and y 1130 + 14 + 82 = 1226.
 */
function cobbles() {
  const roll = dice(4);
  return times(110, (i) => {
    const row = Math.floor(i / 11);
    const [x, y] = [-190 + (i % 11) * 104 + (row % 2) * 52, street + 14 + row * 41];
    // Two rolls for each stone: one picks the light or the dark colour, the other its strength
    // between 0.2 and 0.5. Adding a roll here would change the look of the stones that follow.
    return <rect x={x} y={y} width={94} height={32} rx={15} fill={clear(roll() < 0.5 ? '#FFF0D6' : '#C9957E', roll(0.2, 0.5))} />;
  });
}

/** Roses that climb where he can't. */
function climbingRoses() {
  const roll = dice(8);
  // Each clump is x, y and width. The first five follow the stem up the wall, the others run over
  // the top and down the right-hand side, so the stem's path and these points should be changed
  // together.
  const clumps = [
    [300, 800, 90],
    [325, 690, 120],
    [296, 570, 110],
    [330, 450, 130],
    [310, 320, 140],
    [420, 262, 190],
    [600, 250, 210],
    [790, 280, 200],
    [850, 460, 140],
  ];
  // Eight blossoms to a clump, 72 in all, scattered up to 45% of its width to either side. The
  // clump at x 420 with width 190 thus gets them between 334.5 and 505.5.
  const blossoms = clumps.flatMap(([x, y, width]) =>
    Array.from({ length: 8 }, (): [number, number, number] => [x + roll(-0.45, 0.45) * width, y + roll(-42, 42), roll(6, 11)]),
  );
  // Stem, leaves, blossoms, highlights: what comes later is painted over what came before. A
  // highlight is the same disc moved 2 up and left with 0.45 of the radius, so 10 becomes 4.5.
  return (
    <>
      {stroke('M300 1130C270 1000 340 920 304 800S340 560 310 320', 9, '#6E8A62')}
      {clumps.map(([x, y, width], seed) => leaves(x, y, width, 120, '#4DAE7A', { seed, far: 0.15 }))}
      <path d={discs(blossoms)} fill="#FF74A8" />
      <path d={discs(blossoms.map(([x, y, r]) => [x - 2, y - 2, r * 0.45]))} fill="#FFD0E2" />
    </>
  );
}

/**
 * Painted from back to front: sky and sea, the two houses, the window, the roses, and last the
 * street with its shadow. The window runs from x 510 to 700 and its 16-wide outline reaches 502
 * and 708, so shutters at 452 to 500 and from 710 on just clear it. The roses must come after the
 * wall and shutters, or they would vanish behind them.
 */
export const lane = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 600, clouds: 0 })}
    {halo(120, 470, 260, '#3F7FD8', 0.6)}
    {water(590, 200, '#1FA9D8', { path: false })}
    {slab(-190, 700, 460, 440, '#FFD27A', { round: 0 })}
    {slab(-190, 690, 470, 26, '#FFF6E4')}
    {slab(44, 1024, 136, 14, '#B97846', { round: 4 })}
    {slab(256, 130, 690, 1010, '#A9D4F5', { round: 0 })}
    {brushwork(270, 180, 640, 900, ['#FFFFFF', '#7FA6E0'], { count: 12, strength: 0.14 })}
    {slab(256, 130, 22, 1010, '#F4FAFF', { round: 0 })}
    {slab(226, 40, 720, 104, '#F0805E')}
    {times(15, (i) => slab(226 + i * 48, 110, 44, 50, '#F79870', { round: 20 }))}
    {slab(256, 1060, 690, 74, '#7FA9DC', { round: 0 })}
    {slab(-190, 1060, 446, 74, '#EDB25E', { round: 0 })}
    <path d="M510 640V400A95 95 0 0 1 700 400V640Z" fill={wash(['#FFE9B0', '#FFB9A0'])} stroke="#FFFFFF" stroke-width="16" />
    {[452, 710].map((x) => slab(x, 370, 48, 264, '#3F86C9') + times(9, (i) => slab(x + 8, 388 + i * 26, 32, 8, '#2E68A8', { round: 3 })))}
    {halo(620, 690, 230, '#2C1A5C', 0.3, 44)}
    {climbingRoses()}
    {band(street, 410, wash(['#F2CFAE', '#D9A08C']))}
    {cobbles()}
    {band(street, 30, wash([clear('#2C1A5C', 0.3), clear('#2C1A5C', 0)]))}
    {vignette(0.2)}
  </>
));

/**
 * The wide pink glow comes first, so that the smaller, paler one shows as its bright centre.
 */
export const rosyLight = halo(0, 0, 420, '#FF9EC4', 0.85) + halo(0, 0, 260, '#FFF6D0', 0.95);

// ---------------------------------------------------------------- the balcony; its floor is at y 0

const baluster = 'M-8 -70H8Q3 -54 12 -30Q16 -14 7 0H-7Q-16 -14 -12 -30Q-3 -54 -8 -70Z';
/**
 * Nine balusters 39 apart run from -156 to 156, centred on x 0. The rail covers y -84 to -68 and
 * so hides their tops at -70, and the floor slab, painted last, covers their feet.
 */
export const balcony = (
  <>
    {times(9, (i) => put(shape(baluster, '#F4F8FF', 4), { x: -156 + i * 39 }))}
    {shape(box(-174, -84, 348, 16, 7), '#FFFFFF', 5)}
    {solid('M-120 20H-84Q-88 46 -120 50ZM120 20H84Q88 46 120 50Z', '#E4ECF8')}
    {solid(box(-178, -2, 356, 26, 8), '#FFFFFF')}
  </>
);
/** What she has slipped on. */
export const peel = solid(
  'M-36 2Q-12 -6 -8 -32L0 -44L8 -32Q12 -8 36 0Q16 8 4 -8Q6 14 -4 30Q-14 12 -8 -6Q-18 8 -36 2Z',
  colours.yellow,
  '',
  3,
);
/**
 * Its bottom edge is at y 0, so it can be set down by its floor point.
 */
export const pouffe = solid(box(-56, -66, 112, 66, 24), '#F2789F', stroke('M-24 -66Q-32 -32 -24 0M24 -66Q32 -32 24 0', 4, '#C9567E'));

// ---------------------------------------------------------------- windows; the sill is at y 0

const opening = (half: number, height: number, colour: string) => shape(box(-half, -height, 2 * half, height, 8), colour, 5);
/**
 * Takes half the width of the opening and sticks out 10 beyond it on either side: for 84, it
 * reaches from -94 to 94. It starts at y -4 to overlap the lower edge of the opening.
 */
const sill = (half: number) => solid(box(-half - 10, -4, 2 * half + 20, 18, 6), '#FFFFFF', '', 4);

/**
 * The pieces are markup strings joined with +, and the order of joining is the order of painting:
 * room, wallpaper stripes, pillow.
 */
export const bedroom =
  opening(116, 168, '#6D62B0') +
  times(5, (i) => fill(`M${-100 + i * 44} -164h20V0h-20Z`, '#7B70C0')) +
  fill(box(-106, -84, 104, 80, 22), '#FFFFFF');
/**
 * Kept apart from the room and joined to the sill, so that a figure placed between the two lies
 * under the cover.
 */
export const quilt =
  solid(
    'M-114 -2V-34Q-60 -52 -4 -32L4 -2Z',
    '#F2736B',
    times(4, (i) => dot(-96 + i * 26, -20 - (i % 2) * 8, 5, '#FFE3D0')),
    5,
  ) + sill(116);

export const studio = opening(84, 150, '#FFE2C4');
/**
 * The rod lies at y -150, the top of the opening and the height at which the curtain rings are
 * centred. Change one and the others must follow.
 */
export const studioSill = sill(84) + limb('M-92 -150H92', '#C98A58', 9);
const folds = (from: number, count: number, step: number) =>
  times(count, (i) => stroke(`M${from + i * step} -140q-5 66 0 136`, 4, '#D9588A'));
/**
 * Spaces rings evenly from a first x. The closed curtain has six, 29 apart, from -72 to 73; drawn
 * back, it has three, 10 apart, bunched at 62, 72 and 82.
 */
const rings = (from: number, count: number, step: number) =>
  times(count, (i) => <ellipse cx={from + i * step} cy={-150} rx={5} ry={11} fill="none" stroke="#FFD34E" stroke-width="5" />);
/** Something round bulges behind it. */
export const curtain = (
  <>
    {solid('M-84 -52A46 46 0 0 0 -60 -6V-90Z', '#9B7BF0', '', 0)}
    {solid('M-82 -142H84V-8Q66 2 50 -8Q32 2 16 -8Q0 2 -18 -8Q-36 2 -52 -10Q-52 -70 -82 -142Z', '#FF86B0', folds(-34, 4, 30))}
    {rings(-72, 6, 29)}
  </>
);
export const drawnCurtain = solid('M58 -142H86V-8Q76 0 66 -8Q78 -70 58 -142Z', '#FF86B0', '', 4) + rings(62, 3, 10);

export const bracket =
  stroke('M-34 -60V0H-46M34 -60V0H46', 7, '#6A7FB0') + limb('M14 -56Q-12 -54 -4 -22', '#FFFFFF', 9) + dot(-4, -2, 5, colours.blue);

// ---------------------------------------------------------------- the shed door; the threshold is at y 0

const arch = 'M-116 0V-180Q-116 -236 0 -236T116 -180V0Z';
/**
 * Handle and hinges are given for the right leaf, and both adds the mirrored left one. A hinge
 * runs from x 72 to 116, ending exactly at the edge of the arch.
 */
export const doorShut = (
  <>
    {solid(
      arch,
      '#39B79E',
      times(7, (i) => stroke(`M${-87 + i * 29} -240V0`, 3, '#2A917F')),
    )}
    {stroke('M0 -234V0', 6)}
    {both(
      <circle cx="24" cy="-104" r="13" fill="none" stroke="#FFD34E" stroke-width="7" /> +
        shape(box(72, -172, 44, 13, 5), '#55508F', 4) +
        shape(box(72, -56, 44, 13, 5), '#55508F', 4),
    )}
  </>
);
/**
 * Uses the same arch as the shut door, so the two can replace each other without a shift. The
 * opened leaf is seen nearly edge on, from x 116 out to 138.
 */
export const doorOpen = (
  <>
    {solid(
      arch,
      '#4A4484',
      fill('M-120 -26H120V0H-120Z', '#38336A') +
        stroke('M116 -190L60 -226M112 -150L50 -226M96 -204Q92 -186 96 -170M78 -216Q70 -204 74 -196', 2, '#B9B4E8'),
    )}
    {both(solid('M116 -184L138 -200V10L116 0Z', '#39B79E', '', 4))}
  </>
);

// ---------------------------------------------------------------- a cloud with a grudge against one chair

export const cloud = (
  <>
    {solid(puff(0, 0, 98, 48, 9), '#A7B0D8', '', 12)}
    {both(shape('M14 -10H46Q46 12 30 12T14 -10Z', '#FFFFFF', 4) + dot(29, -1, 6) + stroke('M10 -12L50 -22', 6))}
    {stroke('M-14 32Q0 20 14 32', 5)}
  </>
);
export const cloudHalf = solid(puff(0, 0, 54, 42, 7), '#C4CBEA');
/**
 * Every ray is a wedge from 60 to 96 above the centre, turned by the given degrees. The suns use a
 * disc of radius 60 and paint it after the rays, which hides their bases.
 */
const rays = (turns: number[]) => turns.map((turn) => put(shape('M-15 -60L0 -96L15 -60Z', colours.orange, 5), { turn })).join('');
/**
 * Four rays from -60 to 30 degrees, all pointing upwards, where the full sun has twelve at steps
 * of 30.
 */
export const peepingSun = rays([-60, -30, 0, 30]) + solid(discs([[0, 0, 60]]), colours.yellow);
export const sun = (
  <>
    {halo(0, 0, 150, '#FFF6C0', 0.9)}
    {rays(Array.from({ length: 12 }, (_, i) => i * 30))}
    {solid(discs([[0, 0, 60]]), colours.yellow)}
    {both(shape('M4 -18H46Q46 12 26 12T4 -18Z', '#3A356A', 4) + stroke('M0 -16H58', 5) + stroke('M16 -8L24 -10', 4, '#FFFFFF'))}
    {shape('M-22 24Q0 28 24 20Q18 46 0 44T-22 24Z', '#FFFFFF', 4)}
  </>
);
/**
 * Three strokes through the centre, 60 degrees apart, make six arms.
 */
const flake = [0, 60, 120].map((turn) => put(stroke('M0 -11V11', 4, '#FFFFFF'), { turn })).join('');
/**
 * The x of a flake serves as its angle too, so no two are turned alike. Each brings a dot 26 to
 * the right and 20 below: the first, at (-62, 0), has it at (-36, 20).
 */
export const flakes = [
  [-62, 0],
  [8, 22],
  [66, -8],
  [-28, 52],
  [44, 62],
]
  .map(([x, y]) => put(flake, { x, y, turn: x }) + dot(x + 26, y + 20, 4, '#FFFFFF'))
  .join('');
export const snow = solid(
  'M-110 8Q-110 -16 -70 -14T10 -16T108 -6Q120 16 96 18L88 42L78 18H20L10 50L0 18H-56L-64 38L-74 18Q-104 22 -110 8Z',
  '#FFFFFF',
  '',
  4,
);

export const meltwater = solid(
  'M-104 2Q-104 -12 -60 -10T30 -10T110 -2Q112 12 84 12V26Q76 38 68 26V12H-8V34Q-17 46 -26 34V12H-62V22Q-70 32 -78 22V12Q-104 14 -104 2Z',
  '#8FE4F6',
  stroke('M-80 -1H-44M-24 -1H-10', 4, '#FFFFFF'),
  3,
);

// ---------------------------------------------------------------- the bush

const leaf = (x: number, y: number, turn: number) => <path d={touch(x, y, 26, 10, turn)} fill="#8EDB7A" />;
/** A striped cheek and a curly stalk give the melon away. */
export const bush = (
  <>
    {solid(discs([[62, -40, 36]]), '#9BE07A', stroke('M70 -80Q100 -40 70 0M88 -74Q112 -40 88 -6', 7, '#23804A'), 3)}
    {solid(
      puff(-12, -48, 78, 42, 10),
      '#45B061',
      times(9, (i) => leaf(-70 + i * 15, -66 + ((i * 17) % 44), i)),
    )}
  </>
);
/**
 * The stalk end is at 0, 0, so turning the leaf swings it about the point where it grows from the
 * bed.
 */
const melonLeaf = solid(
  'M0 0Q-30 4 -32 -18Q-44 -42 -18 -44Q-14 -66 0 -70Q14 -66 18 -44Q44 -42 32 -18Q30 4 0 0Z',
  '#45B061',
  stroke('M0 0V-54M0 -12L-22 -30M0 -12L22 -30', 3, '#8EDB7A'),
  4,
);
/**
 * Petals of radius 8 sit 11 from the middle and so begin 3 away from it; the orange dot of radius
 * 6 covers that gap.
 */
const melonFlower = around(5, shape(discs([[0, -11, 8]]), colours.yellow, 3)) + dot(0, 0, 6, colours.orange);
/** The bed in which it grew. */
export const vine = (
  <>
    {put(melonLeaf, { x: -56, y: -12, turn: -32, scale: 0.8 })}
    {put(melonLeaf, { x: 58, y: -12, turn: 30, scale: 0.7 })}
    {stroke('M-10 -12Q-30 -60 -6 -70T14 -52T0 -52', 5, '#2F8A55')}
    {solid('M-92 2Q-70 -24 -36 -20Q0 -8 36 -20Q72 -24 92 2Z', '#9A6444', dot(-50, -8, 4, '#6E4430') + dot(44, -8, 4, '#6E4430'), 4)}
    {put(melonFlower, { x: -76, y: -16 })}
  </>
);
