/** The hall with its gallery, and the skeleton that reaches through both floors; painted in their places. */
import { both, box, clear, colours, dot, fill, inside, limb, put, shadow, shape, solid, stroke, wash } from 'art';
import { beams, dice, halo, oval, slab, times } from 'art/places/brush';
import { cloud } from 'art/places/nature';

export const bone = '#FBEFD2';
const stone = '#E6D6BC';
export const gold = '#F0B94A';
const iron = '#27555E';
/**
 * A full-width band that starts at x 0. The hall stacks these from the top down, and a later band
 * covers the edge of an earlier one, so their order in the hall matters.
 */
const across = (y: number, tall: number, paint: string) => <rect y={y} width={1130} height={tall} fill={paint} />;

/**
 * The lower edge is the same curve as the heavy iron line drawn after it in the hall, and the two
 * have to change together. In the middle it hangs at 0.25 * 250 + 0.5 * 130 + 0.25 * 250 = 190.
 */
const skylight = 'M0 0H1130V250Q565 130 0 250Z';
/**
 * A niche around the middle x, 244 wide, whose round top reaches 500 - 122 = 378. Its foot at 850
 * vanishes under the ledge that starts at 838. The dashes lie on a plain stroke of the same width,
 * which shows through the gaps as every second stone.
 */
const arch = (x: number) => {
  const niche = `M${x - 122} 850V500a122 122 0 0 1 244 0V850Z`;
  return (
    fill(niche, wash(['#7E3444', '#A5484A'])) +
    halo(x, 720, 150, '#FFC98A', 0.45) +
    stroke(niche, 16, '#E8A582') +
    <path d={niche} fill="none" stroke="#B9574A" stroke-width={16} stroke-dasharray="20 22" />
  );
};
/**
 * Rows are 30 apart, from 200 to 830. Odd rows shift by 40, half a brick, so that the joints don't
 * line up: row 0 has them at 0, 80, 160, row 1 at 40, 120, 200.
 */
const bricks = times(22, (row) => `M0 ${200 + row * 30}H1130${times(15, (i) => `M${i * 80 + (row % 2) * 40} ${200 + row * 30}v30`)}`);
/**
 * Shared by the three colours of chips. Each chip takes two numbers, first x and then y, so
 * another count or order of draws changes what the following chips are given.
 */
const roll = dice(7);
const chips = (colour: string) =>
  fill(
    times(46, () => `M${roll(0, 1130).toFixed()} ${roll(1270, 1850).toFixed()}l13-3l5 7l-12 4Z`),
    colour,
    0.35,
  );

export const hall = (
  <g>
    {across(0, 880, wash(['#B24E48', '#D46E54']))}
    {stroke(bricks, 2, clear('#FFD2B0', 0.2))}
    {[141, 424, 706, 989].map(arch)}
    {inside(
      skylight,
      across(0, 260, wash(['#7DC4EE', '#E2F4F5'])),
      cloud(280, 130, 260, { seed: 2 }),
      cloud(860, 100, 220, { seed: 5 }),
      stroke(`${times(13, (i) => `M${565 + (i - 6) * 120} 0L${565 + (i - 6) * 92} 260`)}M0 130Q565 20 1130 130`, 7, iron),
    )}
    {stroke('M0 250Q565 130 1130 250', 22, iron)}
    {across(900, 370, wash(['#173E4A', '#2C6F72']))}
    {halo(600, 1120, 330, '#7FE0C8', 0.35, 180)}
    {[300, 830].map((x) => slab(x - 18, 920, 36, 346, '#C9B394') + slab(x - 28, 920, 56, 28, stone) + slab(x - 28, 1240, 56, 28, stone))}
    {across(838, 44, wash(['#C9A98A', '#F3E4C8']))}
    {across(880, 46, wash([stone, '#BFA488']))}
    {stroke(
      times(28, (i) => `M${i * 42} 914v-22h28v13h-14`),
      4,
      '#B9574A',
    )}
    {across(1264, 590, wash(['#9CC4B4', '#DCE8CC', '#B2CDB8']))}
    {stroke(
      `${times(9, (i) => `M${565 + (i - 4) * 140} 1264L${565 + (i - 4) * 220} 1850`)}M0 1370H1130M0 1510H1130M0 1680H1130`,
      3,
      clear('#5F9488', 0.35),
    )}
    {['#B9574A', '#27555E', '#FFFFFF'].map(chips)}
    {beams(330, 60, 1700, { count: 3, width: 60, strength: 0.2, turn: 76 })}
  </g>
);

/** What an exhibit stands on, with its brass plate; its top is at 0, 0. */
export const plinth = (half: number, tall = 34) =>
  shadow(half + 12, 0, tall) +
  solid(box(-half, -4, half * 2, tall + 4, 5), stone, '', 4) +
  shape(box(-17, tall / 2 - 7, 34, 13, 2), gold, 2.5);

/** Places along a curve with one bend. */
const along = (count: number, [x0, y0, x1, y1, x2, y2]: number[], draw: (share: number) => string) =>
  times(count, (i) => {
    // Runs from 0 to 1 with both ends included: nine places give steps of 1/8. The count has to be
    // at least 2, since a single place would divide 0 by 0.
    const t = i / (count - 1);
    // The three weights add up to 1, so the curve starts at the first point, ends at the last and
    // is only pulled towards the middle one. Halfway along the spine from 446, 1020 to 730, 1014
    // this gives x 589 and y 978.5.
    const between = (a: number, b: number, c: number) => (1 - t) ** 2 * a + 2 * t * (1 - t) * b + t * t * c;
    // The direction of the curve at t. The common factor 2 of the derivative is left out, because
    // atan2 needs only the ratio. Halfway along the same spine it is atan2(-3, 142), about -1.2
    // degrees once the next line has turned radians into degrees.
    const slope = Math.atan2((1 - t) * (y1 - y0) + t * (y2 - y1), (1 - t) * (x1 - x0) + t * (x2 - x1));
    return put(draw(t), { x: between(x0, x1, x2), y: between(y0, y1, y2), turn: (slope * 180) / Math.PI });
  });
/**
 * The line width is divided by the size because the scaling is applied afterwards: at size 0.5 a
 * width of 10 shrinks back to 5, so small and large bones get the same outline. The size must not
 * be 0.
 */
const vertebra = (size: number) =>
  put(shape('M-17-14L-8-16L0-32L8-16L17-14Q12 0 17 14Q0 22-17 14Q-12 0-17-14Z', bone, 5 / size), { scale: size });
/**
 * x is the hip, which sits at 1062. The toes end 220 lower, at 1282, just on the plinth whose top
 * is at 1280. Knee and hip come after the long bones to cover their ends.
 */
const leg = (x: number, colour: string) =>
  put(
    limb('M0 0L-14 96', colour, 30) +
      limb('M-14 110L0 196', colour, 24) +
      shape(oval(-14, 102, 21, 17), colour, 5) +
      shape(oval(0, 0, 25), colour, 5) +
      times(3, (i) => shape(`M${i * 18 - 34} 220q0-26 10-26t10 26Z`, colour, 4)),
    { x, y: 1062 },
  );

/**
 * Painted from back to front: the darker legs lie behind the spine, the lighter ones before it.
 * The neck grows from 0.85 to 1.15 so that it meets the spine at the same size, near 430, 1020.
 * The tail shrinks from 1 to 0.5 towards its tip. Moving one end of a curve means moving its
 * neighbour too.
 */
export const backbone =
  put(plinth(236, 40), { x: 570, y: 1280 }) +
  leg(464, '#D9C5A4') +
  leg(700, '#D9C5A4') +
  along(12, [750, 1016, 810, 930, 950, 944], (t) => vertebra(1 - t * 0.5)) +
  along(13, [490, 600, 556, 740, 430, 1020], (t) => vertebra(0.85 + t * 0.3)) +
  leg(424, bone) +
  leg(744, bone) +
  along(9, [446, 1020, 590, 940, 730, 1014], () => vertebra(1.15));

/** Around the middle of the chest. */
export const ribs =
  limb('M-78 56Q0 92 80 56', bone, 15) +
  [-108, -74, -38, 40, 76, 110]
    .map((x) => limb(`M${x * 0.8} ${-94 + Math.abs(x) / 7}Q${x * 1.3 - 8} 0 ${x * 0.7} ${78 - Math.abs(x) / 4}`, bone, 15))
    .join('');

/**
 * The teeth come first, so that the bone covers their roots. Each one moves 18 along and 2 up,
 * which follows the slope of the jaw: six of them lead from -136, 62 to -28, 50.
 */
export const lowerJaw =
  shape(`M-136 62${times(6, () => 'l9-18l9 16')}Z`, '#FFFFFF', 3) +
  solid('M14 0Q20 70-30 80L-140 84Q-152 70-140 60L-40 52Q-14 44-12 0Z', bone, '', 5);

/** Around its jaw's hinge; it looks to the left. */
export const skull = (inMouth: string) =>
  inMouth +
  lowerJaw +
  shape(`M-152-22${times(7, () => 'l9 20l9-18')}Z`, '#FFFFFF', 3) +
  solid('M24 6Q44-70-20-96Q-64-108-92-74Q-166-76-162-20L-24-6Z', bone, '', 6) +
  shape(oval(-34, -58, 21, 23), '#54384A', 4) +
  shape(oval(-134, -50, 10, 6), '#54384A', 3);

const leather = '#7FC4A8';
/** It hangs from the roof at 0, 0. */
export const pterosaur =
  stroke('M-60 0V84M60 0V84', 2.5) +
  both(
    solid(
      'M8 104L64 76L150 108Q116 106 104 128Q76 112 58 138Q36 122 8 144Z',
      leather,
      stroke('M64 76l40 52M64 76l-6 62', 3, '#4F9480'),
      4,
    ) + stroke('M6 146l8 18l8 2', 4),
  ) +
  solid(oval(0, 122, 16, 30), leather, '', 3) +
  shape('M8 74L48 56L18 90Z', colours.orange, 4) +
  shape('M-10 76L-66 102L-6 100Z', gold, 4) +
  shape(oval(2, 86, 19, 16), leather, 4) +
  dot(-2, 83, 7, '#FFFFFF') +
  dot(-3, 86, 3.5);

/** A window into another time, around the middle of its sill. */
export const diorama = (...view: string[]) =>
  solid(box(-124, -272, 248, 276, 8), '#8A5238', '', 4) +
  inside(box(-110, -258, 220, 246, 4), ...view) +
  stroke(box(-110, -258, 220, 246, 4), 4);

/** It is drawn to the left. */
export const curtain =
  solid(
    `M-112-256H112V-26${times(7, () => 'q-16 14-32 0')}Z`,
    '#E8A23C',
    stroke(
      times(6, (i) => `M${i * 32 - 80} -256q-6 120 0 240`),
      5,
      '#C9762E',
    ),
    6,
  ) +
  times(8, (i) => stroke(oval(i * 30 - 105, -262, 7, 9), 3.5)) +
  stroke('M10-170l-24 24l24 24M42-170l-24 24l24 24', 9, '#FFFFFF');
/** … and hangs there, gathered. */
export const gathered =
  solid('M-118-256H-78Q-80-170-104-124Q-90-70-92-20q-14 12-28 0Z', '#E8A23C', stroke('M-100-256q0 80-10 130q4 50 4 110', 4, '#C9762E'), 4) +
  limb('M-121-126h19', '#C23B4E', 10);
/**
 * Separate from the curtain, so that it stays in place when the curtain is drawn or hidden.
 */
export const rail = limb('M-128-268H128', gold, 11) + both(shape(oval(132, -268, 10), gold, 4));

/**
 * x and y are the foot of the left post, and wide leads to the right one. The rope's bend is 46
 * below its ends, so it sags by half of that, 23. Two cordons can meet at a post: one at 420 with
 * width 150 ends where one at 570 begins.
 */
export const cordon = (x: number, y: number, wide: number) =>
  put(
    limb(`M0-62q${wide / 2} 46 ${wide} 0`, '#C23B4E', 11) +
      [0, wide].map((at) => shadow(20, at) + limb(`M${at} -66V-4m-14 0h28`, gold, 10) + shape(oval(at, -74, 10), gold, 4)).join(''),
    { x, y },
  );

/**
 * The steps lead up the picture, swinging 44 from side to side and drifting 3 to the right each
 * time: the first is at 540, 1836, the second at 587, 1798, the last at 599, 1646.
 */
export const footprints = times(6, (i) =>
  put(fill('M0 12L-20-10L-6-4L0-22L6-4L20-10Z', '#5F9488', 0.5) + dot(0, 6, 7, '#93B8A6'), {
    x: 540 + (i % 2) * 44 + i * 3,
    y: 1836 - i * 38,
  }),
);
