/** Weather, beach and shack, as they are found and as they are paid for. All counts from the stage's upper left corner. */
import { both, box, colours, dot, fill, inside, limb, puff, puppet, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, dice, halo, slab, times, vignette } from 'art/places/brush';
import { type LightName, painted } from 'art/places/light';
import { ground, sky, water } from 'art/places/nature';
import { tree } from 'art/places/plants';
import { starfish } from 'art/places/sights';
import { fishbone } from './things';

// ---------------------------------------------------------------- weather

const seaside = (light: LightName, more = '') =>
  painted(light, 'outdoors', () => (
    <>
      {sky({ horizon: 690, seed: 3 })}
      {more}
      {water(690, 300, '#27B3CF')}
      {tree(-20, 960, 640, { kind: 'palm' })}
      {tree(850, 960, 600, { kind: 'palm' })}
    </>
  ));
/**
 * Radii 560, 542, 524 and 506: the rings step by 18 but are 19 wide, so neighbours overlap by one
 * unit and no sky shows between them. The centre lies on the horizon at 690, and whole circles
 * will do, because seaside draws the water after them from 690 down.
 */
const rainbow = ['#FF6B6B', '#FFD34E', '#6FD98A', '#6FB8FF'].map((colour, i) => (
  <circle cx={430} cy={690} r={560 - i * 18} fill="none" stroke={colour} stroke-width={19} opacity={0.7} />
));
export const storm = seaside('storm');
/**
 * The rainbow is an array of drawings, while seaside wants one string, hence the join.
 */
export const sunset = seaside('evening', rainbow.join(''));

/**
 * Strews 150 slanting drops, each 14 to the left and 46 down, as one path. The dice depend on the
 * seed, so another seed gives another pattern of drops. The starting points reach beyond the
 * picture on the left and above, so that no bare strip is left there.
 */
export function rain(seed: number) {
  const roll = dice(seed);
  return stroke(
    times(150, () => `M${roll(-150, 920) | 0} ${roll(-190, 1480) | 0}l-14 46`),
    4,
    '#DCEBFF99',
  );
}

/**
 * Drawn around 0, 0. Eye and brow are given for the right side only and mirrored. The brow falls
 * towards the middle and the mouth bends upwards in its centre, since y counts downwards, and that
 * makes the face cross.
 */
export const cloud = (
  <>
    {solid(puff(0, 0, 84, 46, 9), '#636A96')}
    {both(shape('M12 -8L46 -20Q50 8 28 8Q14 6 12 -8Z', '#FFFFFF', 4) + dot(27, -3, 5) + stroke('M8 -10L50 -24', 7))}
    {stroke('M-18 30Q0 16 18 30', 6)}
  </>
);
export const sun =
  shape(star(12, 68, 0.76), colours.orange, 5) +
  dot(0, 0, 44, colours.yellow) +
  thing('sunglasses', { size: 74, y: -10 }) +
  stroke('M-14 20Q0 32 14 20');

/**
 * The same line twice: a wide translucent glow, then the bright core over it.
 */
const bolt = (d: string) => stroke(d, 44, '#FFF6B066') + limb(d, '#FFF07A', 20);
export const lightning = bolt('M320 510L440 700L390 730L540 940L490 960L610 1170');
/**
 * Starts and ends at the same points as the first bolt but zigzags differently in between, so the
 * two in turn look like one flickering flash. The white sheet reaches from -175, -200 to 925,
 * 1534, the same right and bottom edge as the beach.
 */
export const lightning2 =
  <rect x={-175} y={-200} width={1100} height={1734} fill="#FFFFFF" opacity={0.4} /> +
  bolt('M320 510L400 640L350 690L500 860L450 910L610 1170');

// ---------------------------------------------------------------- the beach

const below = 'M-175 900H925V1534H-175Z';
/**
 * The clip begins at 900 and the wavy ground at 925, so the waves have room above them and are not
 * cut straight. Puddles are flattened to 0.18 of their width: r 110 gives a height radius of 19.8.
 * Boot, fishbone and can are added after the clipped part, so neither the clip nor the day light
 * touches them.
 */
export const mud =
  inside(
    below,
    painted('day', 'outdoors', () => (
      <>
        {ground(925, '#77706E', { wave: 10 })}
        {[
          [300, 1110, 110],
          [470, 1300, 130],
          [40, 1080, 90],
          [700, 1090, 80],
          [250, 1420, 140],
        ].map(([x, y, r]) => (
          <ellipse cx={x} cy={y} rx={r} ry={r * 0.18} fill={wash(['#5E6C98', '#9FB4D2'])} />
        ))}
        {vignette()}
      </>
    )),
  ) +
  thing('hikingBoot', { size: 76, x: 232, y: 1250, turn: -20 }) +
  put(fishbone, { x: 430, y: 1300, scale: 0.7, turn: 8 }) +
  thing('can', { size: 56, x: 226, y: 1160, turn: 80 });
/**
 * Uses the same clip and the same ground line as the mud, so the shore stays in place when one
 * stands in for the other. Change 925 or the wave in both.
 */
export const sand =
  inside(
    below,
    painted('day', 'outdoors', () => ground(925, '#FFDC96', { wave: 10 }) + starfish(420, 1296, 30) + starfish(226, 1110, 20) + vignette()),
  ) + thing('shell', { size: 58, x: 400, y: 1130 });

// ---------------------------------------------------------------- the awning

export const poles =
  limb('M196 330L182 640L204 990', '#8A6A4C', 20) +
  limb('M724 330L738 700L722 990', '#8A6A4C', 20) +
  stroke('M172 626l24 8M172 642l24 8M172 658l26 6', 6, '#E9DDB8');

/**
 * The stitches are 12 long and cross the upper and lower edge of the patch. Its tilt comes from
 * its place: x 440 turns it by 11, x 660 by 16.5.
 */
const patch = (x: number, y: number, colour: string) =>
  put(shape(box(-28, -20, 56, 40, 3), colour, 4) + stroke('M-16 -26v12M12 -26v12M-16 14v12M12 14v12', 3), { x, y, turn: x / 40 });
/**
 * The six stripes are 92 apart at the top and 104 at the bottom, so they fan out with the cloth.
 * The patches come after the stripes and lie on them.
 */
const canvas = solid(
  'M200 250Q460 290 720 246L764 362L722 348L700 392L660 358L620 378L560 356L500 380L460 356L420 396L390 358L340 372L318 322L296 376L250 356L222 398L200 356L150 366Z',
  '#8FA08C',
  times(6, (i) => stroke(`M${236 + i * 92} 240L${200 + i * 104} 400`, 40, '#C9C6A8')) +
    patch(440, 314, '#C9705E') +
    patch(660, 306, '#6F8DC0'),
);
/**
 * Only the white streaks move with the shift; the outline of the water stays put. Two shifts shown
 * in turn therefore look like running water.
 */
const gush = (shift: number) =>
  shape('M308 330Q300 450 286 590H350Q334 450 328 330Z', '#9BE0FFCC', 4) +
  stroke(`M314 ${370 + shift}v44M324 ${460 + shift}v50M304 ${500 + shift}v36`, 5, '#FFFFFF');
/**
 * The water changes picture every 0.15 seconds and ends on the other one, so the next round can
 * begin with the first without a stutter. The cloth also ends at the height it began with. Its
 * joint lies near its upper edge, so it stretches downwards and stays hung on the poles.
 */
export const awning = puppet({
  parts: { w1: { art: { one: gush(0), other: gush(34) } }, canvas: { art: canvas, joint: [460, 260] } },
  animations: {
    animation: {
      duration: 0.6,
      parts: { canvas: { tall: [1, 1.04, 1] } },
      show: { w1: { 0: 'one', 0.15: 'other', 0.3: 'one', 0.45: 'other' } },
    },
  },
});

/**
 * Eight half ellipses, each 78 wide, drawn from right to left: 8 times 78 is 624, which leads from
 * 772 back to 148. Number and width must keep that sum, or the roof comes out lopsided.
 */
const scallops = times(8, () => 'a39 30 0 0 1 -78 0');
/**
 * Four stripes of 127 at the top share the 508 from 206 to 714. At the bottom they are 156 apart
 * and 78 wide, so each covers one scallop and leaves the next one white: 148 to 226, then 304 to
 * 382.
 */
export const roof = (
  <>
    {solid(
      `M206 236H714L772 350${scallops}Z`,
      '#FFFDF5',
      times(4, (i) => fill(`M${206 + i * 127} 230h63L${226 + i * 156} 350v40h-78v-40Z`, '#F2546B')),
    )}
    {limb('M200 236H720', colours.yellow, 16)}
  </>
);

// ---------------------------------------------------------------- the wall, with a hole for the window

const wallAround = 'M176 340H748V985H176ZM214 404V584H424V404Z';
/**
 * The window hole in wallAround runs the other way round than the outer edge, and this keeps it
 * open when the path is filled. It measures 210 by 180, just under the window frame of 212 by 184.
 * The nine slats are 59 wide and 64 apart, so the dark band shows through gaps of 5, and they end
 * at 748, the edge of the wall.
 */
export const planks = inside(
  wallAround,
  painted('day', 'indoors', () => (
    <>
      {band(340, 650, '#4E3A34')}
      {times(9, (i) => slab(177 + i * 64, 340, 59, 645 - (i % 3) * 7, ['#9A8068', '#8A7462', '#A58A6C'][i % 3], { round: 3 }))}
      {times(9, (i) => dot(206 + i * 64, 620 + (i % 2) * 12, 4, '#4E3A34'))}
      {stroke('M690 420l-12 40l16 30l-10 44M470 640l10 40l-12 36', 5, '#4E3A34')}
      {halo(640, 560, 110, '#55704A', 0.6)}
    </>
  )),
);
/**
 * The ends lie just outside the hole, which spans 214 to 424, so the boards rest on the wall on
 * both sides.
 */
export const boards =
  limb('M210 420L428 446', '#B8946A', 28) +
  limb('M212 570L428 520', '#A5825C', 28) +
  dot(220, 421, 4) +
  dot(418, 445, 4) +
  dot(222, 568, 4) +
  dot(418, 522, 4);
/**
 * Clipped with the same outline as the planks, so the window hole stays where it is. The stripes
 * run down to 840 and the panel starts at 800, so it must be drawn after them to hide their ends.
 */
export const wallpaper = inside(
  wallAround,
  painted('day', 'indoors', () => (
    <>
      {band(340, 650, wash(['#FFE3C4', '#FFC9B0']))}
      {times(12, (i) => fill(`M${186 + i * 50} 340h22v500h-22Z`, '#FFFFFF', 0.35))}
      {slab(176, 800, 572, 185, '#5FC4BC', { round: 0 })}
      {slab(176, 340, 22, 645, '#FFFDF5') + slab(726, 340, 22, 645, '#FFFDF5')}
      {halo(680, 470, 150, '#FFF3B0', 0.9)}
    </>
  )),
);
/**
 * The bulbs follow the sagging wire by hand-set points, so a change to the wire means moving them
 * too. Colours go round in threes, which gives each one twice.
 */
export const lights = (
  <>
    {stroke('M440 384Q510 450 590 392Q660 450 740 384', 4)}
    {[
      [470, 420],
      [516, 432],
      [560, 422],
      [622, 424],
      [668, 432],
      [712, 416],
    ].map(([x, y], i) => shape(box(x - 10, y - 13, 20, 26, 10), [colours.yellow, colours.pink, colours.mint][i % 3], 4))}
    {limb('M690 560V580H724', colours.yellow, 11) + solid('M670 500H710L724 556H656Z', '#FFF3B0')}
  </>
);
/** Around its middle. */
export const window = (
  <>
    {limb(box(-106, -92, 212, 184, 6), '#FFFDF5', 20)}
    {both(
      solid(
        'M122 -100H66Q76 -40 104 0Q92 40 98 92H122Z',
        '#F2546B',
        stroke('M96 -96Q98 -40 112 0', 4, '#B8304F') + stroke('M96 0H126', 9, colours.yellow),
      ),
    )}
  </>
);
