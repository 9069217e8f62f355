/** The cave kitchen, the building site, and the sea that ends up between them. */
import { clear, fill, inside, put, stroke, thing, wash } from 'art';
import { band, contact, discs, halo, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { cloud, ground, hill, sky, water } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { outlook, room } from 'art/places/rooms';
import { skyline } from 'art/places/town';

/** The stage is cut on a slant: home lies above it to the left, her life below it to the right. */
const cutAt = (x: number) => 858 - x * 0.13;
/**
 * This is an open path from x -175 to 925, with y falling from 880.75 to 737.75. It has no
 * closing, because the shapes below finish it each in their own direction; a Z added here would
 * break them all. The scene lays the airmail strip along the same line with numbers of its own, so
 * a change to the slope or the 858 has to be carried over there.
 */
const cut = `M-175 ${cutAt(-175)}L925 ${cutAt(925)}`;
/**
 * Closes the cut over the top, at y -200, so what is painted here ends at the slant and leaves the
 * lower half open.
 */
const above = (art: string) => inside(`${cut}V-200H-175Z`, art);
/**
 * The same cut closed along the bottom at y 1534. The two shapes share one edge, so they meet
 * without gap or overlap.
 */
const below = (art: string) => inside(`${cut}V1534H-175Z`, art);

/** Striped like an airmail letter; level, around 0, 0. */
export const airmail = (
  <>
    {fill('M-560 -12H560V12H-560Z', '#FFFDF2')}
    {times(20, (i) => fill(`M${i * 56 - 556} 12l16 -24h28l-16 24Z`, i % 2 ? '#E0384A' : '#2F6FD0'))}
    {stroke('M-560 -12H560M-560 12H560', 5)}
  </>
);

// ---------------------------------------------------------------- home

/** The vault of the cave, from the floor at `foot` up to `top`. */
const vault = (foot: number, top: number, colour: string, edge: string) => {
  // The control points lie 124 above `top` because a cubic curve doesn't reach them. With a top of
  // 150 the curve starts and ends at 520, is pulled towards 26, and crowns at (2 * 520 + 6 * 26) /
  // 8 = 149.5. The path stays open so that it can serve twice: extended round the outside it fills
  // all but the opening, and alone it carries the two strokes, where the narrower dashed one
  // leaves the edge colour showing as joints.
  const arc = `M-14 ${foot}V${top + 370}C-14 ${top - 124} 764 ${top - 124} 764 ${top + 370}V${foot}`;
  return (
    <>
      <path d={`${arc}H925V-200H-175V${foot}Z`} fill={wash([edge, colour])} />
      <path d={arc} fill="none" stroke={edge} stroke-width="58" />
      <path d={arc} fill="none" stroke={colour} stroke-width="48" stroke-dasharray="58 7" />
    </>
  );
};

/** A round-headed lattice window with a red paper flower. */
const lattice = (x: number, y: number, width: number, height: number, wood = '#7A3F2E') => {
  // `x` is the middle of the window and `y` its top. The head is a half circle, so the height must
  // be more than half the width.
  const r = width / 2;
  // For a width of 280 and a height of 290 at 330, 300, r is 140: the sides stand at 190 and 470,
  // the head springs from 440 and the sill lies at 590. The crosses start from x 50 to 610, far
  // outside, so that their slanting bars still reach both lower corners of the head; the half
  // circle round them trims the rest.
  const arch = `M${x - r} ${y + height}V${y + r}a${r} ${r} 0 0 1 ${width} 0V${y + height}Z`;
  return (
    <>
      {halo(x, y + height / 2, width * 1.1, '#FFF0B8', 0.7)}
      {outlook(x - r, y, width, height, r)}
      {inside(
        `M${x - r} ${y + r}a${r} ${r} 0 0 1 ${width} 0Z`,
        <path d={arch} fill="#FFF3CF" />,
        stroke(
          times(13, (i) => `M${x - r * 2 + (i * r) / 3} ${y}l${r} ${r}m0 ${-r}l${-r} ${r}`),
          5,
          wood,
        ),
      )}
      <path
        d={discs(
          Array.from({ length: 6 }, (_, i) => [
            x + Math.cos(i * 1.047) * r * 0.17,
            y + r * 0.56 + Math.sin(i * 1.047) * r * 0.17,
            r * 0.11,
          ]),
        )}
        fill="#E0384A"
      />
      {stroke(`${arch}M${x - r} ${y + r}h${width}`, 14, wood)}
      {slab(x - r - 20, y + height, width + 40, 18, wood)}
    </>
  );
};

/** Chillies or maize, hung up to dry. */
const harvest = (x: number, y: number, count: number, colour: string, thick: number) =>
  stroke(`M${x} ${y - 30}v${count * 17 + 20}`, 4, '#6A4028') +
  times(count, (i) => (
    <ellipse
      rx={thick}
      ry="27"
      cy="22"
      fill={colour}
      stroke={clear('#6A2020', 0.35)}
      stroke-width="2"
      transform={`translate(${x} ${y + i * 17}) rotate(${i % 2 ? 34 : -34})`}
    />
  ));

/**
 * The horizon is also the foot of the vault, so the arch stands on the line where the floor
 * begins. The vault has to follow the room, since it paints over the wall outside the arch.
 */
const cave = (horizon: number, top: number) =>
  room({ wall: '#E9AE5E', floor: 'stone', floorColour: '#B98058', horizon, skirting: '' }) + vault(horizon, top, '#B9693F', '#7E4030');

/**
 * This one fills the whole stage, as the opening has no slant yet. The contact marks at x 160 and
 * 456 belong to the figures the scene stands at 150 and 456, y 1000, and must move with them.
 */
export const closeKitchen = painted('day', 'indoors', () => (
  <>
    {cave(880, 210)}
    {lattice(330, 300, 280, 290)}
    {harvest(100, 370, 5, '#E0384A', 8)}
    {harvest(700, 640, 5, '#FFD34E', 13)}
    {contact(160, 1004, 130)}
    {contact(456, 1004, 120)}
    {vignette()}
  </>
));

/**
 * The horizon of 650 lies above the whole slant, so a wedge of floor shows all along it.
 */
export const kitchen = painted('day', 'indoors', () =>
  above(
    cave(650, 150) + lattice(560, 300, 170, 190) + harvest(84, 400, 6, '#E0384A', 8) + harvest(200, 330, 5, '#FFD34E', 13) + vignette(),
  ),
);
/**
 * Covers the kitchen only down to 650, so wall and floor can be changed one at a time. The vault
 * and the window repeat the kitchen's numbers; otherwise they would jump when this is laid over
 * it.
 */
export const goldWalls = painted('day', 'indoors', () =>
  inside(
    'M-175 -200H925V650H-175Z',
    room({ wall: '#FFD95A', pattern: 'panels', horizon: 650 }),
    vault(650, 150, '#E0384A', '#9A2040'),
    lattice(560, 300, 170, 190, '#C42E44'),
    stroke('M100 290V370M220 220V290', 4, '#9A2040'),
    thing('lantern', { size: 110, x: 100, y: 420 }),
    thing('mirrorBall', { size: 100, x: 220, y: 330 }),
  ),
);
/**
 * The counterpart of the gold walls: the cut is closed at 650 instead of the top, which leaves
 * just the floor, about 231 high at the left edge and 88 at the right.
 */
export const marbleFloor = painted('day', 'indoors', () =>
  inside(`${cut}V650H-175Z`, room({ floor: 'tiles', floorColour: '#FFE9F0', horizon: 650, skirting: '' })),
);

// ---------------------------------------------------------------- away

export const crane = (
  <>
    {stroke(`M-14 0V-290M14 0V-290${times(9, (i) => `M-14 ${-i * 32}l28 -16l-28 -16`)}`, 5, '#F08A2D')}
    {stroke(`M-230 -262H70M-230 -262L-210 -282H70V-262${times(9, (i) => `M${-210 + i * 30} -282l15 20l15 -20`)}`, 5, '#F08A2D')}
    {stroke('M-150 -262v34q-14 6 -6 16q10 4 12 -6', 4, '#5B5580')}
    {fill('M36 -262h34v28h-34Z', '#7C7496')}
  </>
);
/**
 * Everything hangs on the horizon, so the same ground serves at two heights. The 14 fence boards
 * are 77 wide at steps of 80, which leaves gaps of 3 and runs from -175 to 942, past the right
 * edge.
 */
const plot = (horizon: number) => (
  <>
    {sky({ horizon, clouds: 5, seed: 4 })}
    {cloud(420, horizon - 270, 200)}
    {skyline(horizon - 30, 170, { far: 0.5, seed: 6 })}
    {ground(horizon, '#D8C6AE', { wave: 4 })}
    {times(14, (i) => slab(-175 + i * 80, horizon - 66, 77, 74, i % 2 ? '#F4FAFF' : '#45B89A', { round: 2 }))}
  </>
);
export const site = painted('day', 'outdoors', () => below(plot(1120) + vignette()));
/**
 * Only the tree, without sky or ground, because it is laid over the site and not put in its place.
 */
export const palms = painted('day', 'outdoors', () => tree(516, 1130, 290, { kind: 'palm' }));
/**
 * Uncut, with the horizon raised to 800 to fill the stage. The contact marks at 160 and 600 answer
 * to the two figures the scene stands there at y 1250.
 */
export const siteGate = painted(
  'day',
  'outdoors',
  () => plot(800) + put(crane, { x: 330, y: 740, scale: 1.3 }) + contact(160, 1254, 130) + contact(600, 1254, 130) + vignette(),
);

/**
 * Sky starts at 700, above the highest point of the slant at 737.75, and the water ends at 1540,
 * below the clip at 1534, so the site is fully covered.
 */
export const flight = painted('day', 'outdoors', () =>
  below(
    band(700, 840, wash(['#3F9BE8', '#BDEBFA'])) +
      water(1230, 310) +
      cloud(130, 960, 260) +
      cloud(620, 900, 220, { seed: 3 }) +
      cloud(480, 1190, 320, { seed: 5 }),
  ),
);

/** From her terrace the cave is a small thing on the other shore. */
export const strait = painted('morning', 'outdoors', () => (
  <>
    {sky({ horizon: 700, clouds: 5, seed: 2 })}
    {inside('M470 0H925V720H470Z', skyline(690, 250, { far: 0.35, seed: 3, from: 540, foot: 20 }))}
    {inside('M-175 0H420V706H-175Z', hill(690, 30, '#C9A070', { far: 0.6 }))}
    {water(700, 400, '#19B5D0')}
    <path d="M-175 560Q-40 500 30 600Q60 690 110 716H250Q280 720 286 760L306 830Q100 870 -175 840Z" fill={wash(['#EDB468', '#B9693F'])} />
    {stroke('M-170 846Q100 878 314 834', 8, '#F4FFFF')}
    {stroke('M-100 770Q60 790 270 764M-60 808Q90 824 240 806', 5, clear('#7E4030', 0.3))}
    {fill('M-70 716V660a36 36 0 0 1 72 0V716Z', '#6A3428')}
    {times(16, (i) => slab(-170 + i * 72, 830, 22, 120, '#FFFFFF'))}
    {slab(-175, 814, 1100, 24, '#FFFFFF')}
    {water(1120, 414, '#19B5D0')}
    {times(6, (i) => slab(-130 + i * 180, 1120, 34, 80, '#A8604E'))}
    {band(940, 164, wash(['#FFE2C4', '#F0AE94']))}
    {stroke(`${times(12, (i) => `M${-150 + i * 100} 940L${-225 + i * 114} 1100`)}M-175 1012H925`, 3, clear('#B9693F', 0.25))}
    {slab(-185, 1096, 1120, 36, '#D9826A')}
    {contact(500, 1054, 140)}
    {contact(250, 1060, 110)}
    {vignette(0.18)}
  </>
));
