/** The river in autumn, around the middle of the stage; y counts downwards here. */
import { box, clear, fill, inside, put, stroke, wash } from 'art';
import { brushwork, curve, dice, discs, halo, times, touch } from 'art/places/brush';
import { painted } from 'art/places/light';
import { rock } from 'art/places/nature';
import { leaves } from 'art/places/plants';
import { haystack, reeds } from 'art/places/sights';

/**
 * Width and height. With the middle at 0, 0 the picture runs from -700 to 700 and from -1100 to
 * 1100, which are the limits used below.
 */
export const size = [1400, 2200] as const;

/**
 * The upper bank on the screen, from left to right. It starts and ends 20 beyond the picture.
 */
const nearEdge = curve([
  [-720, 140],
  [-425, 72],
  [-100, -6],
  [150, -50],
  [520, -130],
  [720, -190],
]);
/**
 * The lower bank, listed from right to left on purpose: it takes up where the other edge ends, so
 * the outline goes round without crossing itself.
 */
const farEdge = curve([
  [720, 110],
  [520, 190],
  [375, 240],
  [250, 290],
  [0, 405],
  [-300, 455],
  [-720, 540],
]);
/**
 * Cutting off the first character removes the second curve's own move command, so that the line
 * joins both edges into one closed shape.
 */
const river = `${nearEdge}L${farEdge.slice(1)}Z`;

/**
 * One row of numbers serves the leaves, tufts and pebbles in turn. Another call, or another count
 * in one of them, also shifts whatever is scattered after it.
 */
const roll = dice(35);
/**
 * Both numbers are heights; across, the leaves take the full width. Each call scatters 34 in each
 * of three colours, 102 together.
 */
const fallen = (from: number, to: number) =>
  ['#E8703C', '#FFD860', '#C8483C']
    .map((colour) =>
      fill(
        times(34, () => touch(roll(-700, 700), roll(from, to), 20, 9, roll(0, 3))),
        colour,
        0.8,
      ),
    )
    .join('');
/**
 * Each tuft is three blades from one root, to which the pen returns after every blade. The bitwise
 * or just drops the fractions to keep the path short.
 */
const tufts = (from: number, to: number) =>
  stroke(
    times(46, () => `M${roll(-700, 700) | 0} ${roll(from, to) | 0}l-8-18m8 18l2-24m-2 24l11-16`),
    3,
    '#A88A30',
  );
/**
 * The row climbs by 6 for every 24 to the right, as the banks do. Five from -150, 452 end at -54,
 * 428, give or take 8 in height.
 */
const pebbles = (count: number, x: number, y: number) =>
  fill(discs(Array.from({ length: count }, (_, i) => [x + i * 24, y - i * 6 + roll(-8, 8), roll(7, 14)])), '#B8A8A0');

/** What the flood has left of the bridge, on either bank; it runs down and to the right. */
const brokenBridge = (x: number, y: number, planks: number) =>
  put(
    stroke(`M-40 0v${planks * 20 + 34}M40 0v${planks * 20 + 16}`, 12, '#6E4A3C') +
      times(planks, (i) =>
        put(fill(box(-54, 0, i === planks - 1 ? 66 : 108, 17, 3), i % 2 ? '#C89060' : '#DCA870'), {
          y: i * 20,
          turn: i === planks - 1 ? 16 : 0,
        }),
      ),
    { x, y, turn: -14 },
  );
/**
 * The point given is the middle of the largest pad; the flower is added last, on top of it. Each
 * pad is a flat arc that stops short of its start, which leaves the notch.
 */
const lilyPads = (x: number, y: number) =>
  [
    [0, 0, 34],
    [58, -22, 24],
    [46, 22, 20],
  ]
    .map(([dx, dy, r]) => fill(`M${x + dx} ${y + dy}l${r} -4a${r} ${r / 2.2} 0 1 0-3 ${r / 3}Z`, '#7CD890'))
    .join('') + fill(`M${x - 8} ${y}q-22-10-18-22q10 2 14 10q0-14 6-20q8 8 6 20q6-8 14-8q0 16-22 20Z`, '#FFC0D4');

/**
 * Painted from back to front. Leaves and tufts are strewn before the river, which covers those
 * that land in its bed, while stones, bridge, pads and reeds must follow it. The paving has six
 * rows of ten, with every other row shifted by 75, half a stone's step. What is drawn inside the
 * river's outline is cut off at the banks, so the wide edge strokes show on the water side alone.
 */
export const valley = painted('day', 'outdoors', () => (
  <>
    {fill(box(-700, -1100, 1400, 700, 0), wash(['#5FB4E8', '#9ADCF0', '#FFF0D0']))}
    {halo(-260, -720, 260, '#FFFBE0', 0.9)}
    {fill(
      `${curve([
        [-700, -560],
        [-560, -620],
        [-440, -596],
        [-300, -570],
        [-160, -660],
        [-90, -700],
        [0, -640],
        [90, -650],
        [240, -570],
        [420, -620],
        [520, -680],
        [700, -590],
      ])}V-400H-700Z`,
      wash(['#A49CD0', '#F0CDB8']),
    )}
    {times(13, (i) =>
      leaves(i * 116 - 700, -490 + (i % 3) * 10, 170, 110, ['#E8803C', '#D8584A', '#F0B440'][i % 3], { far: 0.35, seed: i + 1 }),
    )}
    {fill(
      `${curve([
        [-700, -450],
        [-200, -468],
        [300, -450],
        [700, -466],
      ])}V1100H-700Z`,
      wash(['#F2D878', ['#D8BC50', 0.3], '#C8A440']),
    )}
    {brushwork(-700, -440, 1400, 1500, ['#FFF0A0', '#98A040'], { count: 40, strength: 0.25 })}
    {haystack(-170, -330, 130) + haystack(-60, -360, 90) + haystack(110, -310, 150) + haystack(590, -330, 130)}
    {tufts(-420, 60) + fallen(-420, 100) + tufts(300, 560)}
    {fill(
      `${curve([
        [-700, 640],
        [-200, 590],
        [160, 500],
        [420, 350],
        [700, 330],
      ])}V1100H-700Z`,
      wash(['#F4DEB8', '#E0BC94']),
    )}
    {stroke(
      times(60, (i) => box((i % 10) * 150 - 740 + (Math.floor(i / 10) % 2) * 75, 680 + Math.floor(i / 10) * 72, 140, 62, 16)),
      3,
      '#C89C7866',
    )}
    {fallen(480, 1100)}
    {stroke(river, 44, '#EEDCAA')}
    {fill(river, wash(['#2CC0B0', '#139C9C', '#30C4AC'], 'slant'))}
    {inside(
      river,
      put(stroke(nearEdge, 60, '#A87848'), { y: -6 }),
      put(stroke(nearEdge, 26, clear('#0C6070', 0.4)), { y: 36 }),
      brushwork(-700, -160, 1400, 700, ['#A8F4DC', '#0C7488'], { count: 46, turn: -0.26, strength: 0.22 }),
      stroke(farEdge, 22, clear('#FFFFFF', 0.6)),
    )}
    {pebbles(5, -150, 452) + pebbles(4, 420, 246) + pebbles(4, -620, 100)}
    {brokenBridge(384, -116, 5) + put(brokenBridge(0, 0, 4), { x: 436, y: 256, turn: 180 })}
    {lilyPads(-250, 372) + lilyPads(70, 60) + lilyPads(-560, 220)}
    {rock(-60, 300, 90) + rock(4, 312, 50) + rock(-470, 190, 70)}
    {reeds(-290, 476, 130) + reeds(-230, 466, 96) + reeds(84, 384, 120) + reeds(130, 362, 84) + reeds(250, -44, 80) + reeds(590, 186, 120)}
  </>
));

/** One of three moments of the current. */
export function ripples(moment: number) {
  // Started afresh in each call, so the three moments get the same 26 places and differ only by
  // the drift. Kept outside, it would make the waves jump.
  const place = dice(7);
  const waves = times(26, () => {
    const x = place(-680, 640);
    // The slope follows the river: the middle of the scatter is near 384 at x -680 and near 27 at
    // x 640.
    const y = 200 - x * 0.27 + place(-120, 110);
    // Each moment moves a wave 3 to the left and 1 down, with the stream, and makes its crest 2
    // steeper.
    return `M${(x - moment * 3).toFixed()} ${(y + moment).toFixed()}q12-${10 + moment * 2} 24-6t26-8`;
  });
  return stroke(waves, 4, '#D8FFF2');
}
