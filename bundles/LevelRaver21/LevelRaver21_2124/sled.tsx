/** The sled and all that makes it faster. Its own parts count from its middle; the snow lies 90 below. */
import { animal, around, both, box, dot, fill, limb, piece, puff, put, shadow, shape, solid, star, stroke, thing } from 'art';
import { oval, times } from 'art/places/brush';

const wood = '#B4824E';
const gold = '#FFC83D';
const red = '#E8323F';
const white = '#FFFFFF';

/**
 * A node of its own in the scene, because it has to go when the sled lifts off.
 */
export const sledShadow = shadow(230, -20, 94);
export const crate = (
  <>
    {solid('M-226 -4H176L168 46H-216Z', wood, stroke('M-226 21H176M-120 -4V46M60 21V46', 4, '#7C5434'))}
    {put(shape(box(-34, -10, 68, 20, 2), '#D8B484', 4) + both(dot(24, 0, 3)), { x: -20, y: 22, turn: -18 })}
  </>
);
/**
 * Its deck is near y -6 and the crate's top at -4, so the riders sit right on either.
 */
export const racer =
  solid(
    'M-236 -52Q-214 -4 -170 -6H96Q150 -8 166 -46Q206 -36 200 8Q194 54 130 54H-190Q-236 40 -236 -52Z',
    red,
    stroke('M-240 36H210', 7, white) + fill('M150 4L60 0L84 12L0 10L40 22L-50 24L150 28Z', gold),
  ) + shape(oval(188, -12, 13), '#FFF6C4', 5);
/**
 * The struts begin at 44, above the lower edges of crate and racer at 46 and 54, so the runners
 * meet either body.
 */
export const oldRunners =
  limb('M-170 44V84M-20 44L-12 84M130 44V84', '#8C6444', 14) +
  limb('M-226 86H-40L-20 80L0 86H168Q204 82 200 52', '#8C6444', 14) +
  stroke('M-28 70l6 24M-16 70l6 24', 5, '#F0E4C4');
export const blades =
  limb('M-150 48L-176 80M-10 48L-36 80M130 48L104 80', '#D8DCEC', 13) +
  solid('M-240 76H160Q204 74 206 44Q232 100 160 98H-220Z', gold, stroke('M-220 84H150', 4, white), 4);
export const glint = shape(star(4, 24, 0.3), white, 3);
export const spray = shape(puff(-30, -10, 40, 18, 7), white, 4) + shape(oval(-84, -34, 8), white, 3) + shape(oval(-62, -52, 6), white, 3);
export const rope = limb('M0 0Q60 4 120 -14', '#E8C888', 7);

/**
 * Drawn from the foot of the stick upwards, so it rocks about the point where it stands on the
 * sled.
 */
export const umbrella = (
  <>
    {limb('M0 0V-330', '#8C6444', 10)}
    {put(
      solid(
        'M-130 0Q-110 -90 0 -90T130 0Q104 -20 78 0L64 -30L46 -6Q22 -20 0 0Q-32 -22 -64 0Q-98 -20 -130 0Z',
        '#3C9C84',
        stroke('M0 -90V0M0 -90Q-60 -60 -64 0M0 -90Q60 -60 78 0', 4) +
          put(shape(box(-16, -13, 32, 26, 2), gold, 3), { x: -34, y: -44, turn: 14 }),
      ) + shape('M-70 -74Q0 -116 70 -74Q40 -62 20 -72Q-20 -58 -70 -74Z', white, 4),
      { y: -290, turn: -7 },
    )}
  </>
);
/**
 * Drawings count y downwards and nodes upwards: -316 here and the ring at 316 in the scene are the
 * same point.
 */
export const mast = (tall: number) => limb(`M0 0V${-tall}`, '#C8D0E4', 12);
export const fanRing = fill(oval(0, 0, 58), white, 0.45) + limb(oval(0, 0, 58), red, 10);
/**
 * Blades and hub are drawn about the origin, so that the turning node spins on the spot.
 */
export const fanBlade = around(3, shape('M0 0Q-30 -30 -10 -48Q26 -52 0 0Z', gold, 4)) + shape(oval(0, 0, 10), red, 4);

export const rocket = (
  <>
    {shape('M-44 -22L-84 -50L-74 0L-84 50L-44 22Z', gold, 5)}
    {solid(
      box(-70, -27, 116, 54, 6),
      '#8C50E0',
      times(3, (i) => stroke(`M${i * 38 - 56} 30l20 -60`, 13, white)),
    )}
    {solid('M42 -35L98 0L42 35Z', gold)}
    {stroke('M-76 0q-16 -14 -26 4', 5)}
  </>
);
/**
 * Begins at the rocket's tail and reaches left to -92, so pulsing up to 1.5 times lengthens it
 * only backwards.
 */
export const flame =
  shape('M0 -20Q-40 -34 -62 -18L-46 -10L-92 0L-46 10L-62 18Q-40 34 0 20Z', '#FF8636', 4) + fill('M-4 -10L-52 0L-4 10Z', '#FFF07C');

/**
 * The string begins at the origin, so the meat swings from where it is tied.
 */
export const meat = stroke('M0 0V40', 3) + thing('meat', { size: 84, y: 66 });
const bamboo = '#C8B04C';
/**
 * The rod to drag has its meat drawn in; on the fixed one the meat is a node of its own, so that
 * it can swing.
 */
export const rod = limb('M-70 110Q-70 -70 70 -90', bamboo, 10) + shape(oval(-76, 46, 11), '#D8DCEC', 4) + put(meat, { x: 70, y: -90 });
/**
 * Its tip at 180, -240 is where the scene hangs the meat. When `winAnimation` stretches the node
 * by 1.6 and 1.45, the tip moves out to 288, -348 and the meat goes along as a child.
 */
export const fixedRod = limb('M0 0Q30 -230 180 -240', bamboo, 10);

/** How to run like the wind, by a master who stays nameless. */
export const book = put(
  solid(box(-34, -48, 72, 94, 4), '#FFF3DC') +
    solid(box(-40, -52, 72, 94, 4), '#2C58B4', stroke('M-28 -52V42M-40 -32h12M-40 -4h12M-40 24h12', 3, white)) +
    dot(10, -32, 8, gold) +
    stroke('M6 -20L-2 4L14 12L10 28M-2 4L-8 18L-20 16M-14 -6L-6 -18L6 -16L14 -6L24 -12', 6, gold),
  { turn: -8 },
);
export const radish = put(
  [-30, 0, 30].map((turn) => put(shape('M0 0Q-20 -26 0 -46Q20 -26 0 0Z', '#4CB45C', 4), { y: -34, turn })).join('') +
    solid(
      'M0 -42Q36 -42 28 -2Q22 30 0 56Q-22 30 -28 -2Q-36 -42 0 -42Z',
      white,
      fill(box(-40, -50, 80, 28, 0), '#B8E48C') + stroke('M-26 -4h16M8 14h14M-14 28h10', 3),
    ) +
    stroke('M38 -22q10 -10 0 -20t2 -22M-38 -26q-10 -10 0 -20t-2 -22', 5, '#7FB344'),
  { turn: 10 },
);
/**
 * Both puffs lie left of the origin, behind somebody who runs to the right.
 */
export const fart = shape(puff(-46, 0, 44, 27, 8), '#C4E060', 4) + shape(puff(-106, -10, 18, 12, 6), '#C4E060', 3);

export const bankNote = piece('bankNote', { scale: 0.82, y: 38 });
/**
 * At 74 high, three notes, each 9 above the last, need 92 of the stack's 100.
 */
export const timeNote =
  solid(box(-74, -37, 148, 74, 8), '#B89CF8', stroke(box(-63, -27, 126, 54, 4), 3, white)) +
  thing('hourglass', { size: 54, x: -42 }) +
  shape(oval(16, 0, 29), white, 5) +
  stroke('M16 -18V0L29 8', 5);
/** Where somebody strong is wanted. */
export const vacancy =
  shape('M-18 -60H18V-28H40L0 14L-40 -28H-18Z', gold) + animal('bear', { crop: 'head', colour: '#8C5034', scale: 0.5, y: -96 });
