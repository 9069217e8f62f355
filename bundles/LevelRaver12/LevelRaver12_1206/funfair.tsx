/** The promenade, in the afternoon and at dusk, and what stands on it. */
import { around, bold, box, clear, dot, effect, fill, inside, limb, person, puff, put, shape, solid, star, stroke, thing, wash } from 'art';
import { band, halo, motes, oval, times, vignette } from 'art/places/brush';
import { type LightName, painted, tone } from 'art/places/light';
import { sky } from 'art/places/nature';
import { dashou, ruyan } from '../cast';
import { knitting } from '../cast/props';

const mint = '#6FD9C0';
const coral = '#FF7F6E';
export const cream = '#FFF6E4';
/**
 * One colour for every cloud of it, the jet that carries her included.
 */
export const gas = '#DCE87A';
/**
 * The ground line: the wheel's legs, the tents' walls and the paving all meet here, so moving it
 * moves them together.
 */
const horizon = 740;

/**
 * The cabins are placed by their coordinates and not turned with the spokes, so they hang upright
 * all the way round.
 */
function wheel(x: number, y: number, radius: number) {
  const cabin = (i: number) => {
    // 0.524 is a twelfth of a full turn in radians. With the centre at 420, 470 and a radius of
    // 215, cabin 0 hangs at 635, 470 and cabin 3 at about 420, 685.
    const [cx, cy] = [x + radius * Math.cos(i * 0.524), y + radius * Math.sin(i * 0.524)];
    // Three colours go evenly into twelve cabins, so the last and the first differ too.
    const colour = tone([coral, '#FFD34E', '#3FBFA8'][i % 3], 0.2);
    return (
      fill(`M${cx - 26} ${cy + 12}q26 -34 52 0Z`, colour) +
      fill(box(cx - 20, cy + 12, 40, 16, 2), tone(cream)) +
      fill(`M${cx - 26} ${cy + 26}h52q0 26 -26 26t-26 -26Z`, colour)
    );
  };
  const white = tone('#FFFFFF', 0.1);
  // Later parts cover earlier ones: the hub hides where spokes and legs meet, and the cabins lie
  // over the rim.
  return (
    put(around(12, stroke(`M0 0H${radius}`, 5, white)), { x, y }) +
    stroke(oval(x, y, radius), 10, white) +
    stroke(oval(x, y, radius * 0.62), 6, tone(coral, 0.3)) +
    stroke(`M${x - 120} ${horizon}L${x} ${y}L${x + 120} ${horizon}`, 16, tone(coral, 0.25)) +
    dot(x, y, 24, tone('#FFD34E')) +
    times(12, cabin)
  );
}

/**
 * Here x is the middle. A tent at -60, 260 wide and 250 tall, has its eaves at 615 and its left
 * edge at -190.
 */
function tent(x: number, wide: number, tall: number, colour: string) {
  const eaves = horizon - tall * 0.5;
  // Roof and wall swap colours from slice to slice. Seven is odd, so both outer slices match and
  // the tent looks the same from either side.
  const slice = (i: number) => {
    const [from, each] = [x - wide / 2 + (i * wide) / 7, wide / 7];
    const own = tone(i % 2 ? cream : colour, 0.22);
    return (
      fill(`M${from} ${eaves}h${each}V${horizon}h${-each}Z`, tone(i % 2 ? colour : cream, 0.4)) +
      fill(`M${x} ${horizon - tall}L${from} ${eaves}q${each / 2} 30 ${each} 0Z`, own)
    );
  };
  return times(7, slice) + fill(`M${x - 2} ${horizon - tall}v-40l36 12l-32 12v16Z`, tone('#FFD34E'));
}

/**
 * The flags follow the string by its own formula: a curve whose control point hangs 200 lower sags
 * by 400 * share * (1 - share). The ninth flag has share 8.5 / 17 = 0.5 and hangs at 375, 100
 * below the ends, without a tilt. Change the 200 and the 400 has to follow.
 */
const bunting = (y: number) =>
  stroke(`M-175 ${y}Q375 ${y + 200} 925 ${y}`, 4, tone(cream)) +
  times(17, (i) => {
    // The half keeps the flags off the very ends of the string.
    const share = (i + 0.5) / 17;
    return put(fill('M-22 0H22L0 48Z', tone([coral, cream, mint, '#FFD34E'][i % 4])), {
      x: -175 + 1100 * share,
      y: y + 400 * share * (1 - share),
      turn: 20 - 40 * share,
    });
  });

/**
 * The joints run apart towards the viewer, 90 between them at the horizon and 260 at the bottom,
 * with the eighth one upright at 375. The ovals go from large to small, or the largest would cover
 * the others.
 */
const paving = () =>
  band(horizon, 800, wash([tone('#F7C9AE'), tone('#FFE3C4'), tone('#F5BE9C')])) +
  [620, 440, 260].map((r, i) => fill(oval(380, 1050, r, r * 0.36), tone(i % 2 ? '#FFEBD2' : '#A8E6D2'), 0.6)).join('') +
  stroke(
    times(15, (i) => `M${375 + (i - 7) * 90} ${horizon}L${375 + (i - 7) * 260} 1534`),
    3,
    clear('#C98A78', 0.22),
  ) +
  band(horizon, 40, wash([clear('#7A4A78', 0.25), clear('#7A4A78', 0)]));

/**
 * Drawn from back to front. The picture is handed over as a function, so the tones inside are
 * worked out when painted calls it, and one drawing serves both lights.
 */
const promenade = (light: LightName) =>
  painted(
    light,
    'outdoors',
    () =>
      sky({ horizon, clouds: 3, seed: 5 }) +
      wheel(420, 470, 215) +
      tent(-60, 260, 250, mint) +
      tent(300, 220, 150, coral) +
      tent(700, 340, 240, coral) +
      paving() +
      bunting(130) +
      vignette(0.18),
  );
export const afternoon = promenade('day');

/**
 * For a radius of 120 the rays reach from 36 to about 94, the white sparks sit at 120 and the glow
 * ends at 156.
 */
const burst = (x: number, y: number, radius: number, colour: string) =>
  halo(x, y, radius * 1.3, colour, 0.5) +
  put(
    around(14, stroke(`M${radius * 0.3} 0H${radius * 0.78}`, 8, colour) + dot(radius, 0, 8, '#FFFFFF')) +
      put(shape(star(5, radius * 0.2), '#FFFFFF', 0), {}),
    { x, y },
  );
/**
 * Laid out around 0, 0, so that it can be placed anywhere, in the sky at dusk as well as on its
 * own.
 */
export const fireworks = painted(
  'day',
  'outdoors',
  () => burst(-210, 30, 120, '#FF4F8B') + burst(20, -40, 140, '#FFC21E') + burst(230, 50, 110, '#A05CF0'),
);
/**
 * The fireworks are added outside the evening's painting and keep the daylight they were painted
 * in.
 */
export const dusk =
  promenade('evening') +
  painted(
    'evening',
    'outdoors',
    () => halo(375, 820, 520, '#FFE0B0', 0.7) + motes(30, { colour: '#FFF0C0', size: 10, from: 200, to: 1300 }),
  ) +
  put(fireworks, { x: 375, y: 330, scale: 1.1 });

// ---------------------------------------------------------------- the kiosk, which stands on 0, 0

const hatch = box(-76, -270, 152, 150, 6);
/**
 * The seller is clipped to the hatch and drawn after its dark ground. The stripes start at -110,
 * just below the hatch, which ends at -120.
 */
export const kiosk =
  solid(
    box(-104, -310, 208, 310, 8),
    mint,
    stroke(
      times(5, (i) => `M${i * 44 - 88} -110V0`),
      18,
      cream,
    ),
  ) +
  shape(hatch, '#3E5F6E') +
  inside(hatch, person({ ...dashou, crop: 'bust', y: -96, scale: 0.46 }));
/**
 * Uses the same box as the opening, so it covers it exactly. The arrow points up.
 */
export const shutter =
  solid(
    hatch,
    '#E4E8F2',
    stroke(
      times(6, (i) => `M-80 ${-250 + i * 20}h160`),
      4,
      '#A9AEC2',
    ),
    4,
  ) +
  shape('M0 -206l26 30h-14v20h-24v-20h-14Z', coral, 4) +
  limb('M-30 -134h60', '#6A6384', 12);
/**
 * The knitting is cut off at -104, behind the counter's edge, and hangs down from there. The
 * awning widens from 200 at the top to 240 at the bottom: each of its five strips grows from 40 to
 * 48.
 */
export const kioskFront =
  solid(box(-114, -124, 228, 22, 8), coral) +
  inside('M-200 -104H200V40H-200Z', bold(knitting(200), { x: -48, y: -130, scale: 0.55 })) +
  put(bold(thing('iceCream', { size: 110 }), { turn: -10 }), { y: -384 }) +
  times(5, (i) => shape(`M${i * 40 - 100} -344h40L${i * 48 - 72} -286q-24 30 -48 0Z`, i % 2 ? cream : coral, 5));

// ---------------------------------------------------------------- other furniture, each on 0, 0

export const roaster =
  limb('M-40 -20V-4M40 -20V-4', '#4A4468', 16) +
  solid(box(-62, -150, 124, 134, 14), '#8A7F9C', stroke('M-70 -122H70M-70 -40H70', 6, '#5E5578')) +
  shape(box(-36, -108, 72, 54, 14), '#3B1B20') +
  effect('flame', { scale: 0.3, y: -78 }) +
  solid(box(-72, -162, 144, 18, 8), '#5E5578');

/** A snack table: somebody has left the hottest part. */
export const table =
  limb('M-40 -40L-48 -4M40 -40L48 -4', '#7A5140', 14) +
  solid(
    'M-72 -68Q0 -96 72 -68L80 -30Q0 -10 -80 -30Z',
    cream,
    stroke(`${times(5, (i) => `M${i * 32 - 64} -90V0`)}M-80 -44Q0 -24 80 -44`, 14, clear('#4C9BE8', 0.5)),
  ) +
  shape(oval(0, -68, 58, 14), '#FFFFFF', 4);

/**
 * The broad strokes at 54 are 20 wide and end at 44, where the thin lines draw their edges.
 */
export const crate =
  solid(
    box(-64, -74, 128, 74, 4),
    '#E0A46C',
    stroke('M-64 -50H64M-64 -25H64', 3, '#A8703E') + stroke('M-54 -74V0M54 -74V0', 20, '#C98450') + stroke('M-44 -74V0M44 -74V0', 3),
  ) + put(around(8, stroke('M12 0H26', 6, '#E8384F')) + dot(0, 0, 6, '#E8384F'), { y: -37 });

const can = solid('M-60 -140H60L50 0H-50Z', '#3FA08A', stroke('M-28 -116L-24 -22M0 -116V-22M28 -116L24 -22', 6, '#27705F'));
/**
 * Apart from the can, because it sits tilted on the rim while the bin is shut and lies against its
 * side once it is open.
 */
const lid = solid('M-70 0Q-66 -30 0 -32Q66 -30 70 0Z', '#56BBA2') + stroke('M-16 -32q16 -24 32 0', 8);
/**
 * The same head at the same place for both faces, so that swapping spying for queasy changes her
 * look and not her position.
 */
const spy = (face: 'suspicious' | 'sick') => person({ ...ruyan.friend, face, crop: 'head', y: -172, scale: 0.46, flip: true });
/** She hides as badly as ever. */
export const shutBin =
  inside('M-100 -260H100V-140H-100Z', put(spy('suspicious'), { x: 22, y: 66 })) + can + put(lid, { x: -4, y: -142, turn: -5 });
/**
 * Without her in it: she is a picture of her own, or her face could not change while the bin
 * stays.
 */
export const openBin = put(lid, { x: 62, y: -66, turn: 80 }) + can;
export const spying = spy('suspicious');
export const queasy = spy('sick') + thing('banana', { size: 66, x: 6, y: -232, turn: 140 });

/** A paving stone that has split. */
export const crack =
  solid('M-70 -34H76L96 32H-92Z', '#D9CFD6', '', 6) +
  shape('M-20 -34L-4 -20L-30 -6L-14 10L-34 32L16 12L6 0L30 -16Z', '#4A2F3A', 3) +
  stroke('M-30 -6l-22 -8l-10 8l-18 -2M30 -16l18 8l10 -8l22 4M16 12l22 4l8 16', 3) +
  put(shape(star(4, 15, 0.35), '#BFF0FF', 0), { x: -4, y: -4 });
export const pit = solid(puff(0, 4, 84, 30, 11), '#C99A7A') + fill(oval(0, 2, 62, 17), '#4A2F3A');

export const post =
  solid(box(-15, -160, 30, 110, 10), cream, stroke('M-20 -130h40M-20 -96h40', 16, coral), 4) +
  solid(box(-24, -58, 48, 14, 5), '#8A7F9C', '', 3);
/**
 * Three clouds at 210 and three at 370, the lower row 70 further right so that it covers the gaps,
 * and a seventh at 0.
 */
export const smog = times(7, (i) =>
  solid(
    puff((i % 3) * 250 - 270 + (i > 2 ? 70 : 0), i < 3 ? 210 : i < 6 ? 370 : 0, 170, 120, 10, i),
    gas,
    stroke(`M${(i % 3) * 250 - 320} ${i < 3 ? 200 : 360}q20 -50 80 -30`, 7, '#9AAE3A'),
    16,
  ),
);
