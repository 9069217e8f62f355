/** Headquarters: the chief's office above, the drill hall below, and the things that she tests with. */
import { around, both, box, clear, colours, dot, effect, fill, inked, limb, put, shape, solid, stroke, thing, wash } from 'art';
import { band, discs, halo, slab, spotlight, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

/**
 * Each outline starts with an absolute M and ends with Z, so the three can be joined into one path
 * without shifting each other. They are drawn around 0, 0; `headquarters` moves them to the middle
 * of the screen on its wall.
 */
const lands = [
  'M-150 -50q40 -30 80 -10l-14 36l-26 14l22 26l-8 54l-24 -34l-6 -44Z',
  'M-20 -56q70 -26 170 4l-20 44l-44 -6l-20 26l-22 -30l-14 24l-4 56l-30 -20l-8 -50Z',
  'M100 40q30 -14 46 10l-10 20l-34 -6Z',
].join('');

/**
 * Painted from back to front, so the order matters: the striped ledge at 738 has to cover the seam
 * at 742 where wall and floor meet. The stripes are 26 wide and 52 apart, which leaves as much
 * yellow as dark. The three pale floor lines are 152 apart, the same step as between the rows of
 * candidates, so a change to one spacing needs the other.
 */
export const headquarters = painted('day', 'indoors', () => (
  <>
    {band(-200, 830, wash(['#14304E', '#1F5F72']))}
    {times(11, (i) => slab(-170 + i * 102, -200, 8, 830, '#1A4660', { round: 0 }))}
    {slab(196, 262, 358, 216, '#0F2A44', { round: 18 })}
    {halo(375, 370, 250, '#4FE0D0', 0.35, 150)}
    <path d={lands} transform="translate(375 362)" fill={clear('#5FE8C8', 0.6)} />
    <path
      d={discs([
        [262, 330, 7],
        [490, 332, 7],
        [496, 418, 7],
      ])}
      fill="#FF7A7A"
    />
    {band(612, 130, wash(['#8A4A5A', '#B4646A']))}
    {band(604, 12, '#123048')}
    {halo(375, 690, 260, '#FFD9A0', 0.4, 50)}
    {band(742, 800, wash(['#8FB8BE', ['#D4E8DC', 0.25], '#A9C8C8']))}
    {band(758, 70, wash([clear('#14304E', 0.5), clear('#14304E', 0)]))}
    {band(738, 24, '#FFC93C')}
    {times(22, (i) => fill(`M${-175 + i * 52} 738h26l-18 24h-26Z`, '#2E2A45'))}
    {[1000, 1152, 1304].map((y) => band(y - 6, 8, clear('#FFFFFF', 0.55)))}
    {vignette(0.22)}
  </>
));

/**
 * Begins at 762, where the striped ledge ends (738 + 24), and is 780 tall, so it reaches 1542 like
 * the floor (742 + 800). The office above stays bright. The dark comes first, as the two lights
 * must fall on top of it.
 */
export const limelight = painted('day', 'indoors', () => (
  <>
    {band(762, 780, clear('#14204E', 0.62))}
    {spotlight(375, 762, 375, 1270, 240, { strength: 0.5 })}
    {halo(375, 1000, 300, '#FFE9A0', 0.6)}
  </>
));

const steel = '#8E9AB8';

/**
 * Stands on y 0 and is centred on x 0. The drawer fronts run from 10 to 98 and from -98 to -10;
 * `both` mirrors the knob at 54 to -54, the middle of each.
 */
export const desk = (
  <>
    {solid(
      box(-118, -96, 236, 96, 6),
      '#9A5E3C',
      shape(box(-98, -74, 88, 52, 6), '#B8784A', 4) + shape(box(10, -74, 88, 52, 6), '#B8784A', 4) + both(dot(54, -48, 6, colours.yellow)),
    )}
    {solid(box(-130, -112, 260, 22, 8), '#C98450', '', 4)}
  </>
);

const safeBody = solid(box(-76, -170, 152, 170, 14), steel);
/**
 * The door is inset by 16 on all sides of the body: 76 - 60 across, 170 - 154 at the top and 154 -
 * 138 at the bottom.
 */
export const safe =
  safeBody +
  solid(box(-60, -154, 120, 138, 8), '#A9B4CE', stroke('M-60 -126h14M-60 -46h14', 9) + shape(box(-14, -128, 34, 16, 5), '#57506E', 4), 4);
/** A corner of red cloth is caught in its door. */
export const clothInDoor = solid('M-20 -18H22L30 6L10 2L-4 14L-12 0L-28 4Z', '#E8323F', '', 2);
/**
 * A strip of light along the door's right edge, which ends at x 60 like the door itself. It is an
 * addition to `safe`, not a whole safe, and needs that picture beneath it.
 */
export const safeAjar =
  fill('M46 -152H60V-18H46Z', '#FFE98A') + put(<circle r={24} {...inked(colours.yellow)} /> + around(3, stroke('M0 0V-24', 5)), { y: -76 });
/**
 * Also laid over `safe`. The inside uses the very rectangle of the closed door, so it hides the
 * door completely; if one is resized, so must the other be.
 */
export const openSafe = (
  <>
    {shape(box(-60, -154, 120, 138, 8), '#3A356A')}
    {fill('M-57 -19L-42 -38H57V-19Z', '#57508E')}
    {stroke('M-56 -142H56M0 -142V-130L-28 -114H28L0 -130', 4, '#C9C4DC')}
    {solid('M60 -156L92 -140V-4L60 -16Z', '#A9B4CE')}
  </>
);

/**
 * The shackle is drawn before the body, which covers its feet. Closed, both legs end at y -6,
 * inside a body that begins at -12. Open, it keeps the leg at 18, swings over to 56 and stops at
 * -34, clear of the body.
 */
export const padlock = (isOpen = false) => (
  <>
    {limb(isOpen ? 'M18 -6V-44C18 -68 56 -68 56 -44V-34' : 'M-19 -6V-26C-19 -52 19 -52 19 -26V-6', '#E4E0F0', 12)}
    {solid(box(-33, -12, 66, 54, 10), colours.yellow, dot(0, 10, 7) + stroke('M0 12V26', 6), 5)}
  </>
);

/**
 * Largest ring first, since each disc covers the middle of the one before. Even indexes are red
 * and odd ones white, and the outermost alone gets an outline.
 */
export const target =
  [54, 42, 30, 18].map((r, i) => <circle r={r} {...inked(i % 2 ? '#FFFFFF' : '#E8323F', i ? 0 : 6)} />).join('') + dot(0, 0, 8, '#E8323F');

/**
 * Three rows, 21 apart: the boxes start at y -20, 1 and 22 and are 12 tall, so the lines at -14, 7
 * and 28 run level with their middles.
 */
export const examPaper = solid(
  'M-36 -48H36V48H-36Z',
  '#FFFFFF',
  stroke('M-20 -34H20', 6) +
    times(3, (i) => shape(box(-26, -20 + i * 21, 12, 12, 2), '#FFFFFF', 3) + stroke(`M-6 ${-14 + i * 21}H26`, 4, steel)),
  4,
);
/**
 * The pencil is added outside `put`, so it does not turn with the sheet.
 */
export const testPaper = put(examPaper, { turn: 8 }) + thing('pencil', { size: 56, x: 28, y: 22 });

export const computer = (
  <>
    {solid(
      box(-52, -46, 104, 74, 8),
      '#C9C4DC',
      shape(box(-42, -37, 84, 54, 4), '#14304E', 3) + stroke('M-32 -26h30M-32 -14h52M-32 -2h20M-4 -2h24', 5, '#5FE88A'),
      3,
    )}
    {solid('M-52 28H52L64 46H-64Z', '#E4E0F0', stroke('M-40 37H40', 5, steel), 2)}
  </>
);

/**
 * The case is painted after the tape and hides where it comes out. Marks are 12 apart, short and
 * long in turn.
 */
export const tapeMeasure = (
  <>
    {shape('M0 12H74V32H0Z', colours.yellow, 4)}
    {stroke('M22 12v9M34 12v13M46 12v9M58 12v13M76 10V38', 3.5)}
    {solid(
      'M14 34H-24C-70 34 -66 -36 -22 -36S14 -10 14 34Z',
      colours.orange,
      <circle cx={-22} cy={0} r={17} {...inked('#3A3550', 4)} />,
      5,
    )}
  </>
);

/**
 * The handle goes first so that the rim hides its end: from 16, 12 to the lens centre is 34, just
 * within the radius of 35.
 */
export const magnifier = (
  <>
    {limb('M16 12L58 32', '#5A3A2E', 17)}
    <circle cx={-14} cy={-4} r={35} {...inked(colours.yellow)} />
    <circle cx={-14} cy={-4} r={25} {...inked('#C8F0FF', 4)} />
    {stroke('M-28 -6q2 -12 14 -14', 5, '#FFFFFF')}
  </>
);

/**
 * The foot is at y 22 and the rim at -34, while the drink stops at -22 so that the glass does not
 * look brimful.
 */
export const goblet = (drink = '#8FE04A') => (
  <>
    {stroke('M0 0V20M-11 22H11', 5)}
    {shape('M-17 -34H17C20 10 -20 10 -17 -34Z', '#EAF8FF', 4.5)}
    {fill('M-14 -22H14C12 4 -12 4 -14 -22Z', drink)}
  </>
);
/**
 * The middle glass is at x 0, which counts as false, so it passes `undefined` and gets the default
 * green. The outer two are pink.
 */
export const tray = (
  <>
    {[-38, 0, 38].map((x) => put(goblet(x ? '#E8507A' : undefined), { x, y: 4 }))}
    {dot(-2, -42, 6, '#8FE04A') + dot(8, -54, 4, '#8FE04A')}
    {solid('M-66 26H66Q60 40 44 40H-44Q-60 40 -66 26Z', '#E4E0F0', '', 2)}
  </>
);

/**
 * Paired features are drawn for the right side and mirrored by `both`. The horns precede the face,
 * which covers their roots, and the teeth follow the mouth.
 */
export const monsterMask = (
  <>
    {both(solid('M22 -44C36 -54 40 -64 38 -76C58 -62 56 -40 44 -28Z', '#FFF3DC', '', 2))}
    {solid('M0 -52C62 -52 58 10 44 34C32 62 -32 62 -44 34C-58 10 -62 -52 0 -52Z', '#6FCB5A')}
    {both(shape('M6 -8L40 -26C44 0 20 6 6 -8Z', colours.yellow, 4) + dot(25, -9, 4.5) + dot(5, 9, 3))}
    {shape('M-32 18Q0 26 32 18C30 54 -30 54 -32 18Z', '#7A1F33', 4)}
    {both(shape('M10 22L18 40L26 20Z', '#FFFFFF', 3))}
  </>
);
/**
 * Nine rays in a ring, each from 92 to 122 away from the centre, which leaves room for a face
 * inside.
 */
export const fright = around(9, put(shape('M-7 0L0 -30L7 0Z', colours.yellow, 3), { y: -92 }));

export const redDress = solid(
  'M-22 -56H-10Q0 -44 10 -56H22L26 -34L16 -14L46 52Q0 66 -46 52L-16 -14L-26 -34Z',
  '#E8323F',
  stroke('M-18 -14H18', 7, colours.yellow) + stroke('M-8 0L-18 54M8 0L18 54', 3, '#A81F33'),
  5,
);

export const waterPistol = (
  <>
    {solid(box(-22, -42, 44, 24, 12), '#6FD9F0', '', 3)}
    {solid('M-46 -22H40V-16H54V-2H40V4H-10L-18 40H-46L-38 4H-46Z', colours.orange, stroke('M-30 -9H26', 6, '#9BE04A'), 4)}
    {stroke('M-10 20Q10 20 8 4', 5)}
  </>
);

/**
 * Shared by the outline, the water and the white dashes, so they cannot drift apart. It ends at
 * -86, 166, and the splash in `jet` is placed by hand near that point: move both together.
 */
const arc = 'M0 0C46 4 44 44 0 66S-80 116 -86 166';
/** From the muzzle at 0, 0, in a bow down into the hall; it is seen two and a half times as large. */
export const jet = (
  <>
    {stroke(arc, 11, '#3F9AD8') + stroke(arc, 8, '#8FDCFF')}
    <path d={arc} fill="none" stroke="#FFFFFF" stroke-width="2" stroke-linecap="round" stroke-dasharray="14 12" />
    {put(around(7, shape('M0 -8C6 -20 3 -23 0 -23S-6 -20 0 -8Z', '#8FDCFF', 1.2)), { x: -86, y: 168 })}
  </>
);
export const glitter = effect('sparkles', { scale: 0.7 });
