/** The cake, seen from so near that it passes for a stage, and the marquee around it. It is drawn in the stage's places. */
import { body, both, box, clear, dot, fill, limb, put, shape, solid, stroke, thing, wash } from 'art';
import { band, dice, halo, motes, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';

const [icing, cream, chocolate] = ['#FFB3C7', '#FFF6E6', '#7A4434'];

export const marquee = painted('day', 'indoors', () => (
  <>
    {band(-200, 1734, wash(['#6F9BE0', '#A9CDF5', '#DCEBFF']))}
    {times(9, (i) => fill(`M375 -700L${-700 + i * 250} 1300h125Z`, '#FFFFFF', 0.16))}
    {halo(375, 640, 480, '#FFF6D8', 0.8)}
    {times(11, (i) => halo(-125 + i * 100, 330 - (i - 5) ** 2 * 5, 52, '#FFF2B0', 0.95))}
    {motes(22, { colour: '#FFFFFF', size: 22, strength: 0.5, from: 200, to: 1000 })}
    {band(1130, 404, wash(['#FFFFFF', '#CFC8F0']))}
    {vignette(0.22)}
  </>
));

export const swirl = (colour = cream) =>
  solid(
    'M-34 0C-46 -18 -28 -26 -24 -26C-30 -42 -12 -46 -8 -48Q0 -54 2 -66C20 -56 28 -42 22 -30C44 -26 44 -8 34 0Q0 12 -34 0Z',
    colour,
    stroke('M-24 -26Q0 -16 22 -30M-8 -48Q4 -40 16 -48', 4, '#E8C4B4'),
    5,
  );

/** A round tier: the middle of its top at y, with icing that runs down its side. */
function tier(y: number, radius: number, deep: number, tall: number, top: string, side: string) {
  // Height of the lid's front edge at x: y + deep in the middle, y at either end. Math.max keeps
  // the root real if x should pass the radius.
  const rim = (x: number) => y + deep * Math.sqrt(Math.max(0, 1 - (x / radius) ** 2));
  // Its straight upper edge is hidden by the lid, which is drawn later.
  const wall = `M${-radius} ${y}v${tall}a${radius} ${deep} 0 0 0 ${2 * radius} 0v${-tall}Z`;
  const lid = `M${-radius} ${y}a${radius} ${deep} 0 0 0 ${2 * radius} 0a${radius} ${deep} 0 0 0 ${-2 * radius} 0Z`;
  // Drips take their rolls before the sprinkles do, so a change in the number of drips also alters
  // the sprinkles.
  const roll = dice(radius);
  // Steps from the left edge to the right, both counted where the gap divides the width: radius
  // 450 and gap 30 give 31 places.
  const across = (gap: number, draw: (x: number, i: number) => string) =>
    times(Math.floor((2 * radius) / gap) + 1, (i) => draw(i * gap - radius, i));
  // Starts 10 above the edge to join the icing on the lid. At 34 wide and 46 apart, some of the
  // wall shows between drips.
  const drips = across(46, (x) => stroke(`M${x} ${rim(x) - 10}v${roll(16, tall * 0.42)}`, 34, top));
  const pearls = across(30, (x) => dot(x, rim(x) + tall - 12, 13, cream));
  const sprinkles = times(Math.round(radius / 9), (i) => {
    // The same turn and distance are stretched by radius across and by deep down, so a point fits
    // the ellipse; 0.94 keeps it off the edge.
    const [turn, far] = [roll(0, 6.28), roll(0.3, 0.94)];
    const [x, low] = [Math.cos(turn) * far * radius, y + Math.sin(turn) * far * deep];
    return stroke(`M${x} ${low}l${roll(-14, 14)} ${roll(-5, 5)}`, 6, ['#FFFFFF', '#FFD34E', '#6FD9C0', '#F2648C'][i % 4]);
  });
  return put(
    body(wall, side, drips + pearls, 14) +
      stroke(wall, 6, '#5A2A34') +
      body(lid, top, sprinkles, 0) +
      stroke(lid, 5, clear('#B8506E', 0.7)),
    { x: 375 },
  );
}

/**
 * The left half, from the foot up to the notch; both adds the mirror image. Its foot at 990
 * vanishes behind the lid of the small tier, drawn after it.
 */
const heart = 'M0 990C-110 800 -262 640 -250 440C-240 280 -60 250 0 380';
/** White chocolate in a candy frame: against it the couple stand out from whoever is behind them. */
const candyArch = put(
  both(fill(`${heart}H-2V990Z`, wash(['#FFF6D8', '#FFD0DE']))) +
    both(limb(heart, '#FFFFFF', 34) + <path d={heart} fill="none" stroke="#F2546B" stroke-width="28" stroke-dasharray="26 30" />),
  { x: 375 },
);
/**
 * The 78 between dollop and berry returns in the scene, between 1148 and 1226, so that the loose
 * strawberry looks like these two.
 */
const berry = (x: number, y: number, turn: number) =>
  put(swirl(), { x, y, scale: 1.25 }) + thing('strawberry', { x, y: y - 78, size: 104, turn });

export const upperTiers = (
  <>
    {tier(1120, 450, 130, 170, icing, chocolate)}
    {candyArch}
    {tier(985, 215, 46, 92, cream, '#F2789C')}
    {berry(-30, 1130, -10)}
    {berry(780, 1130, 10)}
  </>
);
export const lowestTier = tier(1300, 600, 150, 150, cream, '#F2789C');
export const dollop = put(swirl(), { scale: 1.25 });
export const strawberry = thing('strawberry', { size: 104, turn: 12 });

/** The names are piped on chocolate. */
export const plaque = solid(box(-74, -21, 148, 42, 14), chocolate, '', 4);

export const shaver = put(
  <>
    {solid('M-34 -34H34C36 10 30 56 22 70Q0 82 -22 70C-30 56 -36 10 -34 -34Z', '#3E8BE0', fill(box(-24, -24, 9, 70, 4), '#FFFFFF', 0.5), 6)}
    {shape(box(-10, -8, 20, 34, 9), '#FFD34E', 4)}
    {solid(
      box(-44, -74, 88, 44, 16),
      '#DDE5F2',
      stroke(
        times(7, (i) => `M${-30 + i * 10} -76v26`),
        3.5,
        '#5A6288',
      ),
      4,
    )}
  </>,
  { turn: -24 },
);

const jet = times(13, (i) => {
  // The middle one ends 190 up, its neighbours about 216 because of the extra 30, and the
  // outermost about 91.
  const [x, y] = [(i - 6) * 11, -120 - 70 * Math.cos((i - 6) / 3) - (i % 2) * 30];
  return stroke(`M${x * 0.15} -70L${x} ${y}`, 4, '#FFD34E') + dot(x, y, 7, '#FFFBE0');
});
export const fountain =
  halo(0, -150, 110, '#FFE27A', 0.8) +
  jet +
  solid(box(-11, -76, 22, 80, 5), '#FFCF4A', stroke('M-12 -16l24 -14M-12 -44l24 -14', 6, '#F2546B'), 3);
