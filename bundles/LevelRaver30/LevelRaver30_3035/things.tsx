/** What lies about on both banks, each around its middle unless said otherwise. */
import { animal, both, box, colours, dot, fill, limb, puff, put, shadow, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';
import { digits } from 'art/things/digits';

/**
 * Shared by the standing tree, the stump and the log, so a change of tone here reaches the three
 * of them.
 */
const bark = '#9A6240';
/**
 * Bare wood, wherever the bark has been cut through: the notch, the stump's top and the log's sawn
 * end.
 */
const cut = '#F4D49C';

/**
 * The outline reaches from -21 to 21 in height, because the lower arc has a radius of 16 and hangs
 * from y 5. That keeps the middle on 0, 0, so the stall can scale it by 2 without shifting it.
 */
export const egg = shape('M0-21C12-21 17-4 17 5A17 16 0 0 1-17 5C-17-4-12-21 0-21Z', '#FFFDF4', 3.5) + dot(-6, -6, 3.5, '#FFFFFF');

// ---------------------------------------------------------------- trees

const leafMarks = (count: number, rx: number, ry: number, y: number, colour: string) =>
  stroke(
    times(count, (i) => `M${Math.round(Math.sin(i * 2.4) * rx) - 9} ${Math.round(y - ry + (2 * ry * i) / count)}q9 12 18 0`),
    4,
    colour,
  );
/** Clumps of leaves from back to front: x, y, half their width. */
const crown = (clumps: number[][], colours: string[], marks: string) =>
  clumps
    .map(([x, y, r], i) =>
      put(solid(puff(0, 0, r, r * 0.85, 8), colours[i % colours.length], leafMarks(3, r / 2, r / 2.4, 2, marks), 10), { x, y }),
    )
    .join('');
/**
 * There are five clumps but three colours, so the index wraps round: the fourth clump is orange
 * again and the fifth is red. The list starts with the top clump, and each later one overlaps
 * those before it.
 */
const maple = crown(
  [
    [0, -262, 40],
    [-26, -206, 46],
    [28, -190, 46],
    [-16, -128, 50],
    [26, -96, 42],
  ],
  ['#FF9048', '#E85A3C', '#F0703C'],
  '#B8403C',
);
/** Somebody has begun on it already. */
export const tallTree =
  limb('M-6 120L-66 72', bark, 16) +
  limb('M4 0L40-70', bark, 14) +
  solid(
    'M-15-120H15L27 270H-27L-25 244L-2 232L-24 216Z',
    bark,
    fill('M-26 244L-2 232L-26 216Z', cut) + stroke('M4 20v50M-6 120v40M10 170v50', 3, '#6E4232'),
  ) +
  maple;
/**
 * The sawn face is an oval 25 wide to either side at y -14, just where the trunk's upper edge runs
 * from -25 to 25. Move one and the other has to follow.
 */
export const stump = solid('M-25-14H25L34 14H-34Z', bark) + shape(oval(0, -14, 25, 9), cut, 4);
/**
 * Scaling works from the stump's middle, so its foot moves from y 14 down to y 21.
 */
export const block = shadow(56, 0, 26) + put(stump, { scale: 1.5 });
export const axe = thing('axe', { size: 116, turn: -40 });
/**
 * Drawn lying level, from the sawn end at x -312 to the crown beyond 320, and only then turned as
 * a whole. The numbers inside are therefore those before the turn. The two branches come first so
 * that the trunk covers where they join it.
 */
export const log = put(
  limb('M120-20l26-40M250 14l34 36', bark, 16) +
    solid('M-312-30L320-20V20L-312 30Z', bark, stroke('M-250-6h120M-60 8h150M150-6h100', 4, '#6E4232')) +
    shape(oval(-312, 0, 15, 30), cut, 5) +
    crown(
      [
        [150, -70, 28],
        [290, 56, 32],
        [330, -8, 42],
      ],
      ['#FF9048', '#E85A3C', '#F0703C'],
      '#B8403C',
    ),
  { turn: 44.6 },
);

/** It leans away from its twin. */
const sapling =
  shadow(34) +
  limb('M2-140L-22-184', bark, 12) +
  solid('M-14 0Q-12-110 4-190H18Q6-100 14 0Z', bark) +
  crown(
    [
      [14, -240, 36],
      [-18, -204, 32],
      [30, -194, 32],
    ],
    ['#FFD84C', '#FFB03C', '#FFC83C'],
    '#C8783C',
  );
/** They stand on 0, 0, like the two prongs of a catapult. */
export const twoTrees = put(sapling, { x: -84, flip: true }) + put(sapling, { x: 84 });
/**
 * The leaf marks are spread from the top down: with half a height of 30 around y 4 and five marks,
 * they start at -26 and follow 12 apart, the last at 22. The red berries are added after them and
 * so lie on top.
 */
export const bush =
  shadow(76, 0, 50) +
  solid(
    puff(0, 0, 74, 48, 10),
    '#78A83C',
    leafMarks(5, 44, 30, 4, '#4E7C30') +
      [
        [-34, -16],
        [20, -24],
        [44, 12],
      ]
        .map(([x, y]) => dot(x, y, 7, colours.red))
        .join(''),
    12,
  );

/**
 * One path is drawn twice, first as a white band and then as a narrower red line in dashes. Dashes
 * and gaps are both 14 long, so the white shows through as stripes of equal length.
 */
const striped = (d: string) =>
  limb(d, '#FFFFFF', 26) + <path d={d} fill="none" stroke={colours.red} stroke-width="20" stroke-dasharray="14 14" />;
/**
 * The cuff is added after the sock, since it has to cover the upper edge at y -46; it reaches from
 * -58 to -38.
 */
export const sock =
  solid(
    'M-32-46H8V4Q10 14 24 16L50 20Q68 26 64 42Q60 54 44 54H-2Q-32 52-32 22Z',
    '#FFFFFF',
    stroke('M-40-22H16M-40 0H16M30 8V60', 11, colours.red) + dot(-30, 50, 24, colours.blue) + dot(66, 40, 20, colours.blue),
  ) + shape(box(-38, -58, 52, 20, 6), colours.blue, 5);
/**
 * They sit 86 to either side of the middle, where the bands below begin or end. Another length of
 * band needs another number here.
 */
const knots = both(shape(oval(86, 0, 15, 17), colours.blue, 5));
export const tiedSock = striped('M-86 0Q0 50 86 0') + knots;
/**
 * This half has no knot of its own. It starts at 86, 0, where the right knot of the front half
 * lies, so both halves must be placed on the same point for the end to be covered.
 */
export const sockBehind = striped('M86 0L-170 60');
export const sockBefore = striped('M-86 0L-186 46Q-204 76-160 72') + knots;

// ---------------------------------------------------------------- the wire

const pole = (tall: number) =>
  shadow(30, 0, tall) +
  solid(box(-11, -26, 22, tall + 26, 5), '#A8A4B8') +
  shape(box(-44, -6, 88, 14, 4), '#7A7490', 5) +
  both(shape(box(26, -24, 14, 18, 5), '#FFFFFF', 4)) +
  stroke(
    times(3, (i) => `M${i % 2 ? 11 : -27} ${70 + i * 36}h16`),
    5,
  );
/** In place. */
export const wire =
  put(pole(230), { x: -452, y: -424 }) + put(pole(300), { x: 222, y: 96 }) + stroke('M-452-426Q-300-250-170-142T140 50L222 94', 5);
/**
 * The same path is stroked twice, 12 wide and then 5 wide in pink, which leaves a border of 3.5 on
 * each side. Both copies have to be changed together.
 */
export const hanger =
  stroke('M-9-18q0-12 10-12t8 12l-9 14L-40 24H40L0-4', 12) + stroke('M-9-18q0-12 10-12t8 12l-9 14L-40 24H40L0-4', 5, colours.pink);

// ---------------------------------------------------------------- what flies, swims or bends

const balloon = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y + 36}L0 76`, 2.5) + solid(oval(x, y, 30, 37), colour, dot(x - 11, y - 13, 7, '#FFFFFF88'));
/**
 * Each string runs from its balloon's lower end to 0, 76, so the three meet in one point wherever
 * the balloons are. The violet one comes first and is overlapped by the other two.
 */
export const balloons = balloon(0, -44, colours.violet) + balloon(-30, -4, colours.blue) + balloon(30, -6, colours.pink);
export const cloud = solid(puff(0, 0, 78, 34, 9), '#FFFFFF', stroke('M-34 6q-4-18 12-16t4 14M16 8q-2-16 14-14t2 12', 4, '#A8C8F0'));
const wake = stroke(oval(0, 40, 108, 20), 5, '#D8FFF2');
export const turtle = wake + animal('turtle', { face: 'sleepy', scale: 0.98, y: 44 });

/**
 * Ring and animal are lowered together by 34, so the waterline stays at the same height on the
 * shell as in the other turtle.
 */
export const riddenTurtle = put(wake + animal('turtle', { face: 'dizzy', scale: 0.98, y: 44 }), { y: 34 });

const tank =
  solid(box(-18, -44, 36, 92, 17), colours.yellow, fill('M-20-14h40v12h-40Z', '#4A4470')) + shape(box(-7, -56, 14, 14, 3), '#A8A4B8', 4);
/**
 * Tank and flipper are drawn before the orange bag, which hides their lower parts so that they
 * seem to stick out of it. The mask comes last and lies in front.
 */
export const divingPack =
  shadow(62, 0, 54) +
  put(tank, { x: 34 }) +
  put(solid('M-10 40L-24-44H24L10 40Z', colours.blue, stroke('M-7-44L-3 20M7-44L3 20', 3)), { x: -40, y: -14, turn: -16 }) +
  solid(box(-54, -12, 84, 66, 16), colours.orange) +
  thing('divingMask', { size: 62, x: -12, y: 20 });
export const afloat = stroke(oval(0, 14, 66, 14), 5, '#D8FFF2') + put(tank, { turn: 72 });
/**
 * Each moment lifts the three bubbles by 9 and swaps the side they sway to. At moment 0 they are
 * at x 40, 56, 40 and y -30, -58, -86; at moment 1 at x 56, 40, 56 and y -39, -67, -95.
 */
export const air = (moment: number) =>
  times(3, (i) => shape(oval(40 + ((i + moment) % 2) * 16, -30 - i * 28 - moment * 9, 7 + i * 2, 7 + i * 2), '#D8F8FF', 3));

/**
 * The number is half the width of the belly. Neck, height and base line stay as they are: 27 gives
 * a belly from -27 to 27 and a base from -23 to 23, while the neck keeps its 10 to either side.
 */
const bottle = (wide: number) => `M-10-52H10V-36Q${wide}-24 ${wide} 4T${wide - 4} 58H${4 - wide}Q${-wide} 32 ${-wide} 4T-10-36Z`;
const pop = (wide: number) =>
  solid(
    bottle(wide),
    '#7A3A2C',
    fill('M-50-2H50V30H-50Z', '#8FE060') + dot(-10, 14, 7, '#FFFFFF') + dot(8, 8, 4, '#FFFFFF') + dot(10, 21, 5, '#FFFFFF'),
  ) + shape(box(-13, -62, 26, 14, 4), '#8FE060', 4);
export const soda = pop(27) + both(stroke('M40-26q8 26 0 52', 3, '#FFFFFF'));
/**
 * The foam is drawn before the bottle, so the cap sits in front of it. The belly is 40 instead of
 * 27 to either side, which makes the bottle look swollen without growing taller.
 */
export const shakenSoda = solid(puff(0, -58, 30, 16, 7), '#FFF0D8') + pop(40) + both(stroke('M52-30l14-10M56 0h16M52 30l14 10', 5));
export const riddenSoda = put(pop(36), { turn: -105, scale: 1.8 });
export const jet = solid('M0 0L-150-4Q-190 30-136 84Z', '#C88A5C') + solid(puff(-160, 44, 44, 52, 8), '#FFF0D8');

/**
 * The foot is at 0, 0. Rings start 40 above it and follow every 56, as many as 56 goes into the
 * height: a cane of 270 gets four, at -40, -96, -152 and -208.
 */
const cane = (tall: number) =>
  limb(`M0 0V${-tall}`, '#6CC050', 26) +
  stroke(
    times(Math.floor(tall / 56), (i) => `M-13 ${-40 - i * 56}h26`),
    4,
  );
/**
 * The leaves grow from 0, 0 to the right; flipping sends them to the left of the stem.
 */
const sprig = (y: number, flip: boolean) => put(shape('M0 0Q30-34 62-22Q34 2 0 0ZM0 0Q34 0 50 24Q18 26 0 0Z', '#8FD860', 4), { y, flip });
/**
 * Lowered by 135, half the cane's 270, to bring the middle to 0, 0. The sprigs come before the
 * cane, which covers their roots.
 */
export const bamboo = put(shadow(30) + sprig(-150, false) + sprig(-206, true) + sprig(-256, false) + cane(270), { y: 135 });
/**
 * The shift by half the length has to happen inside the turn; that way the cane tilts about its
 * middle and not about its foot.
 */
export const pulledBamboo = put(put(cane(320), { y: 160 }), { turn: 20 });
/** From its foot. */
export const vaultingPole = cane(500);

// ---------------------------------------------------------------- the stall, standing on 0, 0

export const stallBack = shadow(190) + both(limb('M150-130V-350', '#E2B070', 16));
/**
 * The awning's stripes widen from 43 at the top to 51 at the bottom, so that they end exactly on
 * the red scallops, the even ones of seven. The second stripe, for instance, ends between -76 and
 * -25, and the third scallop starts at 2 * 51 - 178 = -76. Changing either count or width breaks
 * the match.
 */
export const stall = (
  <>
    {solid(
      'M-150-410H150L178-340H-178Z',
      '#FFFFFF',
      times(4, (i) => fill(`M${i * 86 - 150}-410h43l${i * 16 - 20} 70h-51Z`, colours.red)),
    )}
    {times(7, (i) => shape(`M${i * 51 - 178}-340a25 20 0 0 0 51 0Z`, i % 2 ? '#FFFFFF' : colours.red, 5))}
    {solid(box(-160, -122, 320, 122, 6), '#4C9BE8')}
    {solid(box(-174, -138, 348, 22, 8), '#E2B070')}
    {put(egg, { x: -86, y: -56, scale: 2 })}
    {stroke('M-32-68h34M-32-48h34', 9, '#FFFFFF')}
    {put(shape(star(12, 56, 0.8), colours.yellow, 5) + digits(0, { scale: 1.2, colour: colours.red }), { x: 78, y: -58 })}
  </>
);
/**
 * The seat is drawn over the legs' upper ends, and the feet stand on y 0.
 */
export const stool =
  shadow(42) + solid('M-30-46H30L38 0H24L18-22H-18L-24 0H-38Z', '#F2545B', '', 5) + solid(box(-34, -56, 68, 14, 6), '#FF7A78', '', 3);

/** In the order of the hints. */
export const souvenirs = [
  thing('balloon', { size: 70, x: 30, y: -24 }),
  thing('mapleLeaf', { size: 56 }),
  animal('fish', { scale: 0.4, y: 16 }),
  put(hanger, { scale: 0.8, turn: 20 }),
  solid(puff(0, 0, 36, 18, 7), '#FFF0D8') + put(pop(27), { scale: 0.45, turn: 30, y: -22 }),
  put(sock, { scale: 0.7, turn: -30 }),
  put(cloud, { scale: 0.55 }),
  animal('turtle', { face: 'sleepy', scale: 0.38, y: 14 }),
  put(sprig(0, false) + sprig(0, true), { scale: 0.8 }),
];
