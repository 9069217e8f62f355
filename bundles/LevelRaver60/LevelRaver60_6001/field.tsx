/** A farm trailer in the melon field, with the largest slice of the year as its back wall. */
import { animalRig, bold, both, box, clear, dot, effect, fill, limb, puppet, put, shape, solid, star, stroke, wash } from 'art';
import { band, contact, dice, discs, halo, oval, slab, times, touch, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { ground, hill, sky } from 'art/places/nature';

/**
 * Rind, stripe and flesh are shared by the melons, the slices, the flags and the back wall, so a
 * change here recolours them together.
 */
export const rind = '#6CCB5A';
export const stripe = '#1F7A45';
export const flesh = '#FF5468';

/**
 * Four curves from tip to tip. A curve of this kind rises only half as far as its control point:
 * for ry = 72 the factor -1.5 puts that point at -108 and the stripe's middle at -54. Factors
 * beyond 2 either way would therefore leave the melon.
 */
const stripes = (rx: number, ry: number) =>
  stroke([-1.5, -0.55, 0.4, 1.35].map((bulge) => `M${-rx} 0Q0 ${bulge * ry} ${rx} 0`).join(''), ry * 0.2, stripe);
export const melon = (rx: number, ry = rx * 0.8) => solid(oval(0, 0, rx, ry), rind, stripes(rx, ry));

/**
 * Each inset takes as much off the radii as off the sides, so the arc stays an exact half ellipse
 * and the layers nest evenly. Inset 0 spans -22 to 772, twice the radius 397, with its top at 860
 * - 600 = 260; inset 38 spans 16 to 734, twice 359, with its top at 298. The straight feet down to
 * 1000 disappear behind the trailer's boards.
 */
const arch = (inset: number) => `M${-22 + inset} 1000V860A${397 - inset} ${600 - inset} 0 0 1 ${772 - inset} 860V1000Z`;
const pips = (count: number, rx: number, ry: number) =>
  times(count, (i) => {
    // The half step keeps the pips off both ends of the arc: with 13 of them the first stands at
    // about 7 degrees and the last at about 173.
    const angle = Math.PI * ((i + 0.5) / count);
    // Angles run from the left over the top to the right, and the turn points each tip at the
    // middle of the slice. For i = 6 of 13 the angle is 90 degrees, which gives x 375, y 880 - 510
    // = 370 and a turn of 180, so the tip points straight down.
    const where = { x: 375 - Math.cos(angle) * rx, y: 880 - Math.sin(angle) * ry, turn: (angle * 180) / Math.PI + 90 };
    return put(fill('M0 -17C15 4 12 17 0 17S-15 4 0 -17Z', '#7A1838') + dot(-3, 6, 3, '#FF9AA6'), where);
  });
const leaves = () => {
  // The ranges go past the 750 by 1334 picture at both sides and below, so the leaves don't thin
  // out towards its edges.
  const roll = dice(4);
  return ['#2E8F4E', '#58B85C']
    .map((colour) =>
      fill(
        times(90, () => touch(roll(-175, 925), roll(1230, 1534), roll(46, 76), 30, roll(-1, 1))),
        colour,
      ),
    )
    .join('');
};
/**
 * A wheel reaches from 1114 to 1238. It has to be drawn before the trailer's edge, which then
 * covers its top, and before the leaves, which cover its foot.
 */
const wheel = (x: number) => dot(x, 1176, 62, '#3A3350') + dot(x, 1176, 34, '#FFD34E') + dot(x, 1176, 11, '#C98A2A');
/**
 * Each flag is 54 wide and the step is 60, which leaves gaps of 6. The red part starts 6 further
 * in and is 42 wide, so a green rim of 6 remains on either side.
 */
const flags = times(
  15,
  (i) => fill(`M${i * 60 - 72} 1128a27 36 0 0 0 54 0Z`, stripe) + fill(`M${i * 60 - 66} 1128a21 28 0 0 0 42 0Z`, flesh),
);

/**
 * Painted from back to front. The last shadows belong to things placed by the scene: 148 and 586
 * at 1092 are the feet of the outer dancers, and 375 at 1044 is the underside of the pedestal,
 * which stands at 928 and is about 120 deep. Whoever moves those must move the shadows too.
 */
export const field = painted('day', 'outdoors', () => (
  <>
    {sky({ horizon: 800, clouds: 5, seed: 7 })}
    {hill(700, 60, '#8FD070', { far: 0.4, seed: 3 })}
    {ground(820, '#7CC45E')}
    {fill(arch(0), stripe)}
    <path d={arch(15)} fill="none" stroke={rind} stroke-width={30} stroke-dasharray="34 26" />
    {fill(arch(28), '#B9EA8C')}
    {fill(arch(38), '#FAFDE6')}
    <path d={arch(56)} fill={wash(['#FF7A86', [flesh, 0.3], '#E23A5C'])} />
    {halo(375, 700, 330, '#FFB0A0', 0.55, 400)}
    {pips(13, 300, 510) + pips(8, 200, 370)}
    {band(1120, 110, clear('#1C4A3A', 0.45))}
    {wheel(250) + wheel(500)}
    <path d="M-30 950H780L850 1116H-100Z" fill={wash(['#D99A5C', '#F6CE8A'])} />
    {stroke(
      times(11, (i) => `M${i * 81 - 30} 950L${i * 95 - 100} 1116`),
      3,
      clear('#A8683A', 0.5),
    )}
    {slab(-104, 1112, 958, 34, '#3FA7C9')}
    {flags}
    {leaves()}
    {contact(148, 1092, 110) + contact(586, 1092, 110) + contact(375, 1044, 150)}
    {vignette(0.18)}
  </>
));

/** Half a melon, its cut face at 0, 0. */
export const pedestal =
  solid(
    'M-122 0C-122 160 122 160 122 0Z',
    rind,
    stroke('M-92 0Q-84 80 -30 122M-34 0Q-32 80 -10 122M34 0Q32 80 10 122M92 0Q84 80 30 122', 20, stripe),
  ) +
  shape(oval(0, 0, 122, 28), '#FAFDE6') +
  fill(oval(0, 0, 108, 20), flesh) +
  fill(
    discs([
      [-94, 0, 4],
      [92, -2, 4],
      [0, 13, 4],
    ]),
    '#3B1B20',
  );

/** The village's loudspeaker. */
export const horn =
  solid(box(-62, -20, 40, 40, 8), '#8E9AB8') +
  solid('M-28 -16Q16 -20 40 -52V52Q16 20 -28 16Z', '#DDE5F2') +
  put(shape(oval(0, 0, 17, 52), '#5C6488') + shape(oval(0, 0, 8, 15), '#DDE5F2', 4), { x: 42 });
/**
 * The scene hangs it at 340, so its foot, at 660, comes to 1000 and rests on the trailer's boards.
 */
export const pole = limb('M0 -40V640', '#8E9AB8', 12) + shape('M-24 660L-14 634H14L24 660Z', '#5C6488');
export const notes = effect('notes', { scale: 0.8 });

export const bucket =
  solid(
    'M-56 -84H56L48 0Q0 12 -48 0Z',
    '#7FA6D8',
    fill('M-60 -86H60V-60Q48 -40 38 -62Q28 -70 20 -36Q8 -22 2 -56Q-20 -70 -28 -48Q-42 -40 -46 -62H-60Z', '#FFFFFF'),
  ) + put(shape(oval(0, 0, 56, 14), '#FFFFFF'), { y: -84 });
export const brush = put(
  solid('M-10 -84Q0 -98 10 -84L12 -26L36 -12V2H-36V-12L-12 -26Z', '#FF9F3F', '', 5) +
    solid(
      'M-36 16H36L40 56Q30 70 20 58Q12 84 2 60Q-12 70 -20 58Q-32 70 -40 56Z',
      '#FFFFFF',
      stroke('M-18 18V42M0 18V46M18 18V42', 3, '#B9B2CF'),
      5,
    ) +
    shape(box(-38, 0, 76, 18, 4), '#C9D2E3', 5),
  { turn: 22 },
);

/** The whole audience. */
export const pig = animalRig('pig', { pose: 'sit', face: 'sad', names: { animation: 'idle' }, scale: 0.82 });
/**
 * It has the same scale as `pig` and stands on the same spot in the scene, so the two can be
 * exchanged without a jump in size.
 */
export const fan = animalRig('pig', { pose: 'upright', face: 'laugh', names: { animation: 'dance' }, scale: 0.82 });
export const frog = animalRig('frog', { face: 'laugh', names: { animation: 'idle' }, scale: 0.66 });

/**
 * Rind, white and flesh share the flat edge at -14 and differ only in radius, so the lower layers
 * show along the curve alone.
 */
const slice = solid(
  'M-44 -14A44 48 0 0 0 44 -14Z',
  rind,
  fill('M-37 -14A37 38 0 0 0 37 -14Z', '#FAFDE6') +
    fill('M-32 -14A32 32 0 0 0 32 -14Z', flesh) +
    dot(-14, -2, 3.5) +
    dot(14, -2, 3.5) +
    dot(0, 8, 3.5),
  2,
);
/**
 * The index of a slice makes its name both in the parts and in the animation, so both have to be
 * built from this list. Its lean is x / 8, from about -36 at the left to 36.5 at the right. Odd
 * and even slices move against each other, and each track ends on the value it began with, so the
 * loop has no jump.
 */
const thrown = [
  [-290, -60],
  [-190, -190],
  [-70, -262],
  [80, -258],
  [196, -186],
  [292, -56],
] as const;
const spark = both(put(shape(star(4, 20, 0.4), '#FFE066', 4), { x: 54, y: -34 }));
/** Slices and streamers, tossed over the dancers' heads. */
export const shower = puppet({
  parts: {
    ...Object.fromEntries(thrown.map(([x, y], i) => [`slice${i}`, { art: slice + spark, at: [x, y, x / 8] as const }])),
    left: { art: bold(effect('confetti'), 0.8), at: [-170, -40] },
    right: { art: bold(effect('confetti'), 0.8), at: [170, -40] },
  },
  animations: {
    animation: {
      duration: 1,
      parts: {
        ...Object.fromEntries(
          thrown.map((_, i) => [`slice${i}`, i % 2 ? { y: [0, -34, 0], turn: [0, 30, 0] } : { y: [-20, 14, -20], turn: [0, -30, 0] }]),
        ),
        left: { y: [-20, 20, -20] },
        right: { y: [20, -20, 20] },
      },
    },
  },
});
