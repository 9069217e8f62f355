/** What the two own, and what it becomes. All stand on 0, 0. */
import { animal, both, box, dot, effect, fill, inked, limb, piece, puff, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { halo, times } from 'art/places/brush';
import { tyre } from 'art/things/materials';

/**
 * The snow that lies on the chipped bowl and the tricycle; their better forms have none.
 */
const snow = '#F8FCFF';
const gold = '#FFC83D';
/**
 * Frame and stain of the tricycle share it, so the stain looks like the same rust.
 */
const rust = '#B0705C';
/**
 * `x, y` is the middle of the lower edge and the height is 20, so a brick at -20 rests exactly on
 * one at 0.
 */
const brick = (x: number, y: number) => shape(box(x - 22, y - 20, 44, 20, 3), '#C86C54', 4);

/**
 * A single note; the scene's stack repeats it twelve times with a rise of 6.
 */
export const bankNote = thicken(piece('bankNote', { colour: '#FFC070', y: 40, scale: 0.86 }), 0.6);
/**
 * Three wisps 26 apart, the middle one starting 8 higher. In each, `t` mirrors the first bend, so
 * the line curls left and then right over a height of 52.
 */
export const steam = stroke('M-24 0q-12 -14 0 -26t0 -26M2 -8q-12 -14 0 -26t0 -26M28 0q-12 -14 0 -26t0 -26', 7, '#FFFFFFD0');

/** Around its middle. */
export const besom = put(
  <>
    {limb('M0 -104V20', '#B8844C', 16)}
    {solid(
      'M-16 10H16Q44 50 52 104L32 96L20 108L4 98L-12 108L-28 96L-50 104Q-44 50 -16 10Z',
      '#F4C85C',
      stroke('M-8 40L-26 96M2 40V96M12 40L30 94', 3, '#B8843C'),
    )}
    {limb('M-18 24H18', '#F2545B', 14)}
  </>,
  { turn: 76 },
);

// ---------------------------------------------------------------- rubbish and provisions

const binBag = (x: number, y: number, colour: string, turn: number) =>
  put(
    shape('M0 -78L-20 -102L0 -96L18 -104Z', colour, 5) +
      solid('M-46 0Q-66 -52 0 -80Q66 -52 46 0Z', colour, stroke('M-8 -66Q-30 -50 -32 -26', 5, '#FFFFFF50')),
    { x, y, turn },
  );
/**
 * The spine ends at 6, where the head begins, and the three ribs stand between head and tail.
 */
const fishBone = shape('M26 0L6 -14V14ZM-34 0L-48 -12V12Z', snow, 4) + stroke('M-34 0H6M-24 -10V10M-14 -12V12M-4 -12V12', 4);
/**
 * The bag at the back comes first and the two in front lap over it; the loose things go on last,
 * to lie on top of the heap.
 */
export const rubbish = (
  <>
    {shadow(100)}
    {binBag(0, -48, '#5C7C68', 4) + binBag(-44, -2, '#54506C', -8) + binBag(44, -4, '#68648C', 10)}
    {thing('can', { size: 48, x: 62, y: -12, turn: 70 }) + thing('boot', { size: 56, x: -62, y: -94, turn: -24 })}
    {put(fishBone, { x: -8, y: -12, turn: -8 })}
  </>
);
/**
 * All the food but the ribbon's knot of decoration is drawn before the basket, whose front then
 * hides the lower ends. The orange, placed at -80, is only 16 above the rim at -64, so it seems to
 * lie inside. Seven bars from -78 to 78 keep the weave even.
 */
export const provisions = (
  <>
    {shadow(104)}
    {solid('M-84 -50Q-98 -130 -66 -150L-76 -170H-14L-24 -150Q8 -130 -6 -50Z', '#FFF3DC', thing('riceSheaf', { size: 56, x: -46, y: -112 }))}
    {thing('baguette', { size: 96, x: 10, y: -134, turn: -30 }) + thing('meat', { size: 90, x: 56, y: -110 })}
    {thing('cabbage', { size: 70, x: -58, y: -76 }) +
      thing('orange', { size: 52, x: -4, y: -80 }) +
      thing('apple', { size: 52, x: 44, y: -76 })}
    {solid('M-96 -64H96L82 0H-82Z', '#E0A458', stroke(`M-96 -42H96M-96 -20H96${times(7, (i) => `M${i * 26 - 78} -64V0`)}`, 3, '#A86C38'))}
    {thing('ribbon', { size: 56, y: -44 })}
  </>
);
/**
 * The loot that the scene hands to the mice.
 */
export const crust = thing('bread', { size: 44 });

// ---------------------------------------------------------------- the mat and the bed

export const mat = solid(
  'M-112 -46H112L124 -10L140 44L70 50L56 38L44 52L-138 46L-126 4Z',
  '#D4A468',
  stroke('M-126 4H128M-70 -46L-84 46', 3, '#9C7040') +
    stroke('M84 36V14l-7 8M84 14l7 8M106 36V14l-7 8M106 14l7 8', 4, '#C0443C') +
    fill('M-130 16H-96V50H-140Z', '#F0E0B0'),
  5,
);
/**
 * Built from the back and from below: headboard, pillows, then three layers. Each layer laps 6
 * over the one under it, as -36 to -2 does over -8 to 28, so no gap shows. Granny isn't part of
 * it; the level sets her on top.
 */
export const bed = (
  <>
    {shadow(140, 0, 44)}
    {both(limb('M104 20V44', gold, 18))}
    {solid(
      'M-118 -50V-150Q-118 -190 -70 -186Q0 -240 70 -186Q118 -190 118 -150V-50Z',
      '#FF9CB0',
      times(5, (i) => dot(i * 46 - 92, -150, 5, '#D8608C') + dot(i * 46 - 92, -110, 5, '#D8608C')),
    )}
    {both(put(solid(box(-34, -26, 68, 52, 18), '#FFFFFF'), { x: 84, y: -96, turn: 12 }))}
    {solid(box(-132, -8, 264, 36, 16), '#8FD8FA', stroke('M-140 10H140', 5, '#FFFFFF'))}
    {solid(
      box(-134, -36, 268, 34, 16),
      '#FFE27A',
      times(8, (i) => dot(i * 34 - 119, -18, 5, '#FF9F3F')),
    )}
    {solid(box(-130, -76, 260, 46, 20), '#FFFFFF')}
  </>
);

// ---------------------------------------------------------------- table, bowl, fire

export const brokenTable = (
  <>
    {shadow(96)}
    {limb('M-62 -76L-70 -6', '#9C7858', 18) + limb('M60 -66V-44', '#9C7858', 18)}
    {brick(62, 0) + brick(58, -20)}
    {put(
      solid('M-76 -28H76L96 6V20H40L32 8L22 20H-96V6Z', '#B8946C', stroke('M-96 6H96M-30 -28L-38 6M30 -28L38 6', 3, '#7C5C44')) +
        shape('M-44 -18Q0 -30 44 -18Q30 0 0 0T-44 -18Z', '#E8E8F0', 4) +
        dot(2, -24, 9) +
        dot(2, -24, 6, '#7CD060'),
      { y: -82, turn: 5 },
    )}
  </>
);
/**
 * Funnel, shrimp and cabbage come before the pot, so its front covers their lower ends and they
 * seem to stand in it. Dumpling and steak come after it and lie on the table at its sides.
 */
export const hotpot = (
  <>
    {shadow(100)}
    {both(limb('M62 -50L70 -6', '#C9854C', 18))}
    {solid(
      'M-84 -92H84L104 -44Q78 -28 52 -42Q26 -26 0 -42Q-26 -26 -52 -42Q-78 -28 -104 -44Z',
      '#FFFFFF',
      stroke('M-110 -54H110', 10, '#F2545B'),
    )}
    {solid('M-12 -160H12L20 -112H-20Z', '#E89850', '', 4)}
    {thing('shrimp', { size: 46, x: -38, y: -124 }) + thing('cabbage', { size: 46, x: 38, y: -126 })}
    {solid('M-62 -114H62Q58 -80 24 -78L30 -66H-30L-24 -78Q-58 -80 -62 -114Z', '#E89850', stroke('M-44 -100q6 10 18 12', 5, '#FFE0A8')) +
      limb('M-62 -114H62', '#F2545B', 12)}
    {thing('dumpling', { size: 44, x: -74, y: -78 }) + thing('steak', { size: 44, x: 74, y: -78 })}
  </>
);

/**
 * The rim breaks off at 14, dips 14 down to -40 and returns at 30, which is the chip. The crack
 * drawn on the bowl starts at the bottom of that dip, 22, -40, so the two must move together.
 */
const bowl = 'M-50 -54H14L22 -40L30 -54H50Q48 -16 22 -10V0H-22V-10Q-48 -16 -50 -54Z';
/**
 * The snow is drawn first and reaches below the rim, so the bowl seems filled with it.
 */
export const chippedBowl =
  shadow(48) +
  shape(puff(-12, -56, 28, 11, 6), snow, 4) +
  solid(bowl, '#E4E0D4', stroke('M-50 -36H50', 6, '#6C8CC8') + stroke('M22 -40l-8 12l8 10', 3));
/**
 * Chopsticks, then rice and steak, then the bowl: each covers the foot of what came before. It has
 * the chipped bowl's foot, 22 to each side, but an unbroken and slightly wider rim.
 */
export const goldenBowl = (
  <>
    {shadow(52)}
    {limb('M14 -84L50 -128M24 -78L62 -116', '#F2545B', 8)}
    {shape(puff(0, -66, 44, 36, 11), '#FFFFFF', 5) + thing('steak', { size: 52, x: -6, y: -86 })}
    {solid(
      'M-54 -56H54Q52 -16 22 -10V0H-22V-10Q-52 -16 -54 -56Z',
      gold,
      thing('gem', { size: 28, y: -34 }) + stroke('M-38 -44q2 14 12 20', 5, '#FFF6DC'),
    )}
  </>
);

/**
 * The outer two stones lie at -4 and the inner two at 4, which bends the row into the near side of
 * a ring. `join` makes one string of them; an array added to a string would bring commas into the
 * drawing.
 */
export const twigs =
  halo(0, -30, 90, '#FFC070', 0.7) +
  shadow(54) +
  limb('M-48 -6L40 -26', '#7C5840', 14) +
  limb('M48 -6L-40 -28', '#94684C', 14) +
  [-56, -20, 20, 56].map((x, i) => shape(puff(x, i % 3 ? 4 : -4, 14, 9, 5), '#9C98B4', 4)).join('');
/** It is cold, too. */
export const flamelet =
  effect('flame', { scale: 0.4 }) + both(dot(9, -8, 8, '#FFFFFF') + dot(8, -7, 4)) + stroke('M-7 7l4 -3l3 3l4 -3l3 3', 2.5);
/**
 * The opening is left dark because the fire is a node of its own, which the scene puts 52 above
 * the foot, near the middle of the opening at 59.
 */
export const stove = (
  <>
    {halo(0, -50, 130, '#FFB040', 0.7)}
    {shadow(60)}
    {both(limb('M34 -20L46 -4', '#4A4458', 13))}
    {solid('M-42 -104Q-76 -56 -44 -16H44Q76 -56 42 -104Z', '#E04850')}
    {shape(box(-34, -90, 68, 62, 22), '#5C2430', 5)}
    {limb('M-52 -106H52', '#4A4458', 15)}
    {thing('sweetPotato', { size: 50, x: -22, y: -126, turn: -30 }) + thing('sweetPotato', { size: 46, x: 26, y: -124, turn: -50 })}
  </>
);
/**
 * The same flame at the same scale as the small one outside, so only the face tells them apart:
 * closed, curved eyes and a smile instead of a chattering mouth.
 */
export const blaze = effect('flame', { scale: 0.4 }) + both(stroke('M3 -6q5 -7 10 0', 3)) + stroke('M-6 3q6 7 12 0', 3);

// ---------------------------------------------------------------- the tricycle

const spokes = (x: number) =>
  <circle cx={x} cy="-34" r="31" {...inked('#FFFFFF40', 8)} /> +
  stroke(`M${x - 28} -34h56M${x} -62v56M${x - 20} -54l40 40M${x + 20} -54l-40 40`, 2.5);
/**
 * Two wheels are round and the third is a square of 56 about -28, so it stands flat on 0. The
 * wheel at 88 is lifted by 6, as it is further off. The frame goes over the round wheels, and the
 * snow comes after the box on which it lies.
 */
export const tricycle = (
  <>
    {shadow(120)}
    {put(spokes(88), { y: -6 }) + spokes(-88)}
    {limb('M-88 -34L-64 -124L-44 -134M-70 -98L-20 -44H60M-20 -44L-12 -102', rust, 12)}
    {shape('M-34 -112H6Q8 -98 -8 -98Z', '#4A4458', 5)}
    {solid(
      'M6 -56V-112H70L78 -98L88 -112H122V-56Z',
      '#7C9C94',
      stroke('M6 -84H122M44 -112V-56', 3) + fill(puff(100, -66, 18, 10, 6), rust),
    )}
    {shape('M4 -112Q14 -140 44 -130Q66 -138 70 -112Z', snow, 4)}
    {put(shape(box(-28, -28, 56, 56, 5), '#4B4060') + shape(box(-17, -17, 34, 34, 2), '#C8C4D8', 3) + dot(0, 0, 5), { x: 52, y: -28 })}
  </>
);
/**
 * Two tyres come before the body, which covers their tops, and the third comes after it, on the
 * near side. Their radii of 28, 30 and 32 grow towards the viewer.
 */
export const threeWheeler = (
  <>
    {shadow(124)}
    {put(tyre(0, 28), { x: 92, y: -4 }) + tyre(-84, 30)}
    {solid(
      'M-116 -52Q-116 -90 -78 -98L-56 -166H78Q112 -166 114 -120V-34H-50Q-62 -76 -116 -52Z',
      '#F2484F',
      stroke('M-70 -70H120', 10, '#FFF3DC'),
    )}
    {shape('M-60 -100L-44 -150H12V-100Z', '#CDEBFF', 5) + shape('M28 -100V-150H72Q94 -148 96 -100Z', '#CDEBFF', 5)}
    {limb('M-62 -168H90', '#FFF3DC', 16)}
    <circle cx="-106" cy="-84" r="13" {...inked('#FFE27A', 5)} />
    {tyre(56, 32)}
    {thing('ribbon', { size: 64, x: 16, y: -190 })}
  </>
);

// ---------------------------------------------------------------- the stone, and what melts on the floor

export const stone =
  shadow(120) +
  solid(
    'M-104 0L-118 -36L-100 -72L-52 -86L30 -82L92 -90L120 -52L114 -8L60 6L-30 8Z',
    '#9490B0',
    fill('M-100 -72L-52 -86L30 -82L92 -90L104 -66L48 -52L-64 -52Z', '#C0BCD8') +
      stroke('M48 -52l-14 22l12 16M-64 -52l-14 26l-22 6M104 -66l-12 34', 4, '#5C5880'),
  ) +
  solid('M-118 10L-112 -10L-90 -14L-78 10Z', '#ACA8C8', '', 4);
/**
 * The arms are left out because he has to sit between them and the chair: the scene adds him first
 * and the arms after him. They start at 104, 128, just under the top of the armrests at 130, so
 * the two must be changed together.
 */
export const massageChair = (
  <>
    {shadow(112)}
    {solid(box(-94, -300, 188, 270, 56), '#2C8C90', stroke('M-60 -290V-60M60 -290V-60', 4, '#1C6470'))}
    {solid(box(-90, -74, 180, 68, 16), '#247880')}
    {both(solid(box(74, -130, 40, 126, 18), '#3CB0A8', dot(94, -108, 6, gold)))}
  </>
);
/** About its shoulder; it drums on his. */
export const massageArm = limb('M0 0L26 -40L-4 -66', '#C3CADB', 11) + thing('boxingGlove', { size: 50, x: -18, y: -56, turn: -130 });

/**
 * Tail, body and head follow one another, so each covers the join with the last. The head is
 * stretched to 1.1 and pressed to 0.8, to look as flat as the body.
 */
export const meltedCat = (
  <>
    {limb('M60 -12Q104 -4 100 -34', '#FFA850', 17)}
    {solid(
      'M-84 0Q-104 -20 -60 -30Q0 -50 56 -30Q96 -20 76 2Q50 16 20 6Q-10 20 -36 6Q-66 14 -84 0Z',
      '#FFA850',
      stroke('M6 -42l-4 20M30 -38l-4 18M52 -32l-4 14', 6, '#D87830'),
    )}
    <g transform="translate(-44 -28) scale(1.1 0.8)">{animal('tomcat', { crop: 'head', face: 'sleepy', scale: 0.46 })}</g>
  </>
);
export const hearts = effect('hearts', { scale: 0.8 });
export const confetti = effect('confetti', { scale: 1.3 });
