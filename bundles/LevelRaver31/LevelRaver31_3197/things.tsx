/** What she owns, and what she buys instead. Each stands on its 0, 0. */
import {
  bold,
  both,
  box,
  dot,
  effect,
  fill,
  glint,
  inked,
  inside,
  limb,
  piece,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  wash,
} from 'art';
import { gleam, knob, metal } from 'art/things/materials';
import { gold } from './house';

/**
 * The wood of the old things, as gold is the trim of the new ones.
 */
const drab = '#A8845C';

// ---------------------------------------------------------------- downstairs

export const stool = (
  <>
    {shadow(72)}
    {limb('M-36 -92L-52 -6M-42 -48L38 -56', drab, 17)}
    {limb('M36 -100L42 -48', drab, 17)}
    {solid(box(16, -22, 62, 22, 3), '#C4643C', '', 4)}
    {solid(box(20, -44, 58, 22, 3), '#D9784C', '', 4)}
    {put(solid('M-64 -12H4L12 0L20 -12H64V14H-64Z', '#C49A68', stroke('M-50 2h36', 3, '#7A563E'), 5), { y: -104, turn: -5 })}
    {stroke('M-30 -116l4 -20l10 -4', 5)}
  </>
);
/**
 * The gold back is drawn first and the purple one, slightly smaller, over it, so the gold is left
 * as a frame. Buttons alternate between -142 and -116 to make a zigzag. The arms come after the
 * seat and cover its ends.
 */
export const sofa = (
  <>
    {shadow(112)}
    {both(limb('M78 -30Q92 -16 86 -6', gold, 15))}
    {solid('M-96 -70C-116 -190 -50 -176 -30 -190Q0 -222 30 -190C50 -176 116 -190 96 -70Z', gold, '', 6)}
    {solid(
      'M-82 -70C-96 -172 -44 -160 -24 -174Q0 -200 24 -174C44 -160 96 -172 82 -70Z',
      '#8C4FD8',
      [-52, -26, 0, 26, 52].map((x, i) => dot(x, i % 2 ? -116 : -142, 5, gold)).join(''),
    )}
    {solid(box(-92, -84, 184, 52, 18), '#A46CEB')}
    {both(solid('M76 -30V-96C70 -126 118 -128 114 -98Q106 -86 104 -30Z', '#8C4FD8', '', 5))}
    {limb('M-100 -32H100', gold, 14)}
    {glint(70, -190)}
  </>
);

/**
 * Its top is at -84. Standing at 1300 in the scene, that makes 1216, the very height at which the
 * food is placed. A change here means moving the food too.
 */
export const crate = (
  <>
    {shadow(90)}
    {solid(box(-76, -84, 152, 84, 4), drab, stroke('M-80 -56H80M-80 -28H80', 4, '#6A4630'), 6)}
    {both(solid(box(56, -86, 22, 86, 3), '#C49A68', dot(67, -72, 3) + dot(67, -14, 3), 3))}
  </>
);
/** Her plate, with half a bun on it. */
export const dustpan = (
  <>
    {limb('M-40 -40L-86 -76', '#4C9BE8', 20)}
    {dot(-84, -74, 4)}
    {solid('M-56 -22L-46 -60L30 -66L82 -10L-20 2Z', '#4C9BE8', '', 4)}
    {shape('M-40 -26L-36 -44L28 -50L82 -10L-20 2Z', '#8FCBFA', 4)}
    {stroke('M-18 2L82 -10', 9, '#33385C')}
    {solid('M-12 -20C-18 -56 16 -66 30 -52Q16 -44 28 -36Q24 -26 40 -24Q16 -12 -12 -20Z', '#FFF6E0', '', 4)}
    {dot(52, -18, 3, '#FFF6E0')}
  </>
);
/**
 * Top at -86, within 2 of the crate, so the roast rests on it at the spot where the dustpan lay.
 * The legs come first and vanish under the cloth, whose hem hangs in four scallops of 50 from -100
 * to 100.
 */
export const table = (
  <>
    {shadow(92)}
    {both(limb('M50 -50Q76 -26 62 -6', gold, 15))}
    {solid(
      'M-96 -86H96L100 -40Q76 -22 50 -40Q26 -22 0 -40Q-26 -22 -50 -40Q-76 -22 -100 -40Z',
      '#FFFFFF',
      stroke('M-100 -54H100', 6, '#E8315F'),
      5,
    )}
  </>
);
/**
 * Stacked from back to front: cake, platter, greens, then the bird. The bone is drawn before the
 * drumstick, which hides its lower end.
 */
export const roast = (
  <>
    {thing('cake', { x: 56, y: -46, size: 84 })}
    <ellipse cx={-24} cy={-6} rx={70} ry={13} {...inked(gold, 5)} />
    {shape(puff(-24, -16, 56, 8, 10), '#5CC46B', 4)}
    {solid('M-74 -18C-86 -76 10 -90 22 -22Q-24 -8 -74 -18Z', '#D9823C', fill('M-58 -48Q-44 -66 -20 -62Q-44 -58 -58 -48Z', '#FFE0A0'))}
    {limb('M-4 -46L18 -72', '#FFF6E0', 12)}
    {shape(puff(21, -76, 8, 7, 4), '#FFFFFF', 4)}
    {solid('M-44 -26C-52 -54 -14 -62 2 -52C2 -30 -26 -14 -44 -26Z', '#E8984A', '', 4)}
  </>
);

/**
 * The scene's Stack repeats this one picture for the whole pile, so a change here shows on every
 * note.
 */
export const note = piece('bankNote', { scale: 0.8, y: 38 });
/**
 * Drawn around 0, 0 so that it can be scaled and turned in place: the tin uses it four times at
 * half size on its front and once in full, peeping out of the opening.
 */
const biscuit = shape(puff(0, 0, 22, 20, 10), '#F0C078', 4) + dot(-8, -5, 3) + dot(8, -7, 3) + dot(1, 8, 3);
/** Where she kept her savings, and under them one biscuit. */
export const biscuitTin = (
  <>
    {shadow(108, 0, 4)}
    {solid(
      box(-100, -50, 200, 52, 12),
      '#3F5FC0',
      stroke('M-100 -8H100', 5, gold) + [-60, -20, 20, 60].map((x) => put(biscuit, { x, y: -21, scale: 0.5 })).join(''),
      5,
    )}
    <ellipse cy={-52} rx={100} ry={20} {...inked('#C9D2DC', 5)} />
    <ellipse cy={-51} rx={86} ry={12} fill="#3A3558" />
    {put(biscuit, { x: 22, y: -64, turn: 14 })}
  </>
);

// ---------------------------------------------------------------- upstairs

const carcass = (colour: string, inner: string, feet: string) => (
  <>
    {feet}
    {solid(box(-96, -124, 192, 112, 6), colour, '', 5)}
    {shape(box(-82, -110, 164, 86, 3), inner, 4)}
  </>
);
/**
 * Only the right leaf is given and both adds its mirror image. The hinge side runs from -110 to
 * -24 at x 82, the edge of the hollow in carcass, so it fits the old and the new cabinet alike.
 */
const swungOpen = (colour: string) => both(solid('M82 -110L108 -120V-12L82 -24Z', colour, '', 4));
/**
 * The left side stands on a wooden leg and the right on a brick. Carcass paints the feet first, so
 * their upper ends disappear behind the box.
 */
export const oldCabinet = carcass(drab, '#4A3230', limb('M-76 -14V-4', drab, 16) + solid(box(54, -14, 44, 16, 2), '#C4643C', '', 3));
/** Something is trying to get out. */
export const oldDoors = (
  <>
    {put(shape(box(-7, -40, 14, 44, 4), '#5CC46B', 4), { x: 4, y: -56, turn: 24 })}
    {solid('M-82 -110H-4V-24H-82Z', '#C49A68', stroke('M-60 -110l10 26l-10 18', 3), 4)}
    {solid('M22 -104L84 -112V-24L16 -14Z', '#C49A68', '', 4)}
    {knob(-18, -66, 7, metal)}
    {knob(34, -60, 7, metal)}
  </>
);
export const oldDoorsOpen = swungOpen('#C49A68');
/**
 * Uses the same carcass as the old one, which lets doors, contents and touch zones keep their
 * places after the purchase.
 */
export const newCabinet = carcass('#FFF6E6', '#7A1F48', both(limb('M74 -14Q84 -8 80 -4', gold, 14)));
/**
 * Same leaves as oldDoors, including the crooked right one. The green piece is drawn first and
 * shows in the gap between them, from -4 to about 16 at the bottom, while the leaves cover its
 * sides.
 */
export const newDoors = (
  <>
    {put(shape(box(-7, -40, 14, 44, 4), '#5CC46B', 4), { x: 4, y: -56, turn: 24 })}
    {solid('M-82 -110H-4V-24H-82Z', '#FFFFFF', stroke('M-70 -98H-16V-36H-70Z', 5, gold), 4)}
    {solid('M22 -104L84 -112V-24L16 -14Z', '#FFFFFF', stroke('M32 -94L73 -99V-34L28 -28Z', 5, gold), 4)}
    {knob(-18, -66)}
    {knob(34, -60)}
  </>
);
export const newDoorsOpen = swungOpen('#FFFFFF');

/**
 * Stands on 0, 0, so a turn tips it about its foot.
 */
const bottle = (colour: string) =>
  solid('M-15 0V-40Q-15 -50 -6 -56V-74H6V-56Q15 -50 15 -40V0Z', colour, fill('M-15 -34H15V-16H-15Z', '#FFF3DC'), 4);
/**
 * The pieces rest at about -26, just above the bottom of the hollow in carcass, which lies at -110
 * + 86 = -24. The node itself stands at the cabinet's foot.
 */
export const scrap = (
  <>
    {put(bottle('#8FD0F0'), { x: -58, y: -26, turn: 8 })}
    {put(bottle('#5CC46B'), { x: 4, y: -28, turn: 18 })}
    {thing('can', { x: -22, y: -48, size: 46, turn: -20 })}
    {solid('M38 -26L44 -44L36 -58L42 -76H74L68 -58L76 -44L72 -26Z', metal, stroke('M40 -58l22 6M74 -44l-22 4', 3), 4)}
  </>
);
/**
 * A bar is 52 wide at the foot and 24 high. Treasure sets them 52 apart, so they touch, and puts
 * the second row 24 higher and 26 to the side, each bar over a joint.
 */
const bar = (x: number, y: number) => put(solid('M-26 0L-19 -24H19L26 0Z', gold, stroke('M-13 -16H6', 4, '#FFF6C8'), 4), { x, y });
/**
 * The lower row spans -78 to 78 and so fits the hollow, which runs from -82 to 82. A fourth bar in
 * that row would stick out through the sides.
 */
export const treasure = (
  <>
    {[bar(-52, -26), bar(0, -26), bar(52, -26), bar(-26, -50), bar(26, -50)]}
    {thing('gem', { y: -92, size: 46 })}
    {glint(-58, -80, 14)}
    {glint(56, -88, 12)}
  </>
);

/**
 * The zigzag lines run from -54 to 44, past the screen's edges at -50 and 28, and count on solid
 * to trim them to its outline. The aerial comes first so that the case covers its foot.
 */
export const oldSet = (
  <>
    {stroke('M0 -92V-104L-36 -122H36L0 -104', 5)}
    {solid(box(-62, -94, 124, 94, 12), '#8E7A6A')}
    {solid(
      box(-50, -82, 78, 68, 16),
      '#C9D2DC',
      stroke(
        'M-54 -66l14 -6l14 8l14 -8l14 8l14 -8l14 6M-54 -46l14 6l14 -8l14 8l14 -8l14 8l14 -6M-54 -28l14 -6l14 8l14 -8l14 8l14 -8l14 6',
        5,
        '#6A7088',
      ),
      3,
    )}
    {knob(44, -68, 7, metal)}
    {knob(44, -44, 7, metal)}
    {put(shape(box(-20, -7, 40, 14, 2), '#F4DFA8', 3), { x: -50, y: -84, turn: -40 })}
  </>
);
/**
 * The screen is inset by 10 on every side of the case: 212 by 126 against 192 by 106. The same box
 * serves as clip and as background, so change both together.
 */
export const wideSet = (
  <>
    {limb('M0 -16V-4M-34 -4H34', gold, 10)}
    {solid(box(-106, -140, 212, 126, 8), '#33304E', '', 3)}
    {inside(
      box(-96, -130, 192, 106, 4),
      fill(box(-96, -130, 192, 106, 4), wash(['#FF8FB1', '#FFD98A'])),
      thing('brokenHeart', { x: -38, y: -78, size: 76 }),
      thing('partyPopper', { x: 46, y: -76, size: 72 }),
    )}
  </>
);

/**
 * The dark pane lies beneath and the three shards over it, so the gaps between them read as holes.
 * Bars and board follow and cover the edges of the glass.
 */
export const brokenWindow = (
  <>
    {solid(box(-64, -62, 128, 124, 4), drab, '', 4)}
    {shape(box(-52, -50, 104, 100, 2), '#7A4A98', 4)}
    {shape('M-52 -50H0L-18 -30L-10 -12L-34 -18L-52 6Z', '#BDE3F2', 3)}
    {shape('M52 -50V-6L36 -24L20 -20L14 -50Z', '#BDE3F2', 3)}
    {shape('M52 50H6L24 30L22 12L52 22Z', '#BDE3F2', 3)}
    {stroke('M0 -50V50M-52 0H52', 6, '#6A4630')}
    {put(solid(box(-76, -12, 152, 24, 2), '#D0A068', dot(-62, 0, 3) + dot(62, 0, 3), 3), { y: 22, turn: -14 })}
  </>
);
/**
 * Each wedge is 88 wide at a distance of 76, an angle of almost exactly 60 degrees, so six of them
 * close the circle. With three colours taken in turn, wedge i and wedge i + 3 match and lie
 * opposite each other. The knob covers the point where the tips meet.
 */
export const stainedWindow = (
  <>
    {solid('M-62 62V-10Q-62 -56 0 -80Q62 -56 62 -10V62Z', gold, '', 4)}
    {solid(
      'M-48 50V-10Q-48 -46 0 -64Q48 -46 48 -10V50Z',
      '#7FD0FF',
      [0, 1, 2, 3, 4, 5]
        .map((i) => put(shape('M0 0L-44 -76H44Z', ['#FF8FB1', '#FFE27A', '#7FD0FF'][i % 3], 3), { turn: i * 60 }))
        .join('') + knob(0, 0, 13, '#E8315F'),
      0,
    )}
    {solid(box(-72, 56, 144, 16, 5), '#FFF6E6', '', 3)}
    {glint(50, -54)}
  </>
);

/**
 * The ellipse of water has the radius 46, equal to half the width of the rim, and lies at the same
 * height, -78. The handle is drawn first and passes behind it.
 */
export const bucket = (
  <>
    {shadow(52)}
    {stroke('M-44 -76C-44 -124 44 -124 44 -76', 5)}
    {solid('M-46 -78H46L40 -46L32 -38L36 0H-34Z', '#A5AFBE', stroke('M-46 -58H46', 4, '#6A7088') + dot(-14, -22, 12, '#C4643C'), 6)}
    <ellipse cy={-78} rx={46} ry={11} {...inked('#7FB8C8', 5)} />
    {stroke('M-32 -30Q-56 -30 -62 -2', 6, '#8FD8FF')}
  </>
);
/**
 * Foam and duck are painted before the tub, whose rim at -66 hides the lower part of the foam, so
 * they seem to sit in it.
 */
export const bath = (
  <>
    {shape(puff(0, -74, 62, 20, 9), '#FFFFFF', 5)}
    {bold(
      solid('M-26 0C-34 -22 -20 -26 -8 -20C-18 -48 24 -50 18 -22Q26 0 -4 2Z', '#FFE04A', '', 4) +
        shape('M16 -34l16 4l-16 6Z', '#FF8A3D', 3) +
        dot(7, -34, 3),
      { x: -14, y: -86, scale: 0.9 },
    )}
    {both(limb('M44 -16Q56 -10 54 -3', gold, 13))}
    {solid('M-72 -66H72C72 -22 52 -12 30 -12H-30C-52 -12 -72 -22 -72 -66Z', '#FF9FC0', stroke('M-52 -48Q-48 -30 -34 -26', 6, '#FFFFFF'))}
    {limb('M-74 -66H74', gold, 14)}
  </>
);

/**
 * The pipe goes first and disappears behind cistern and base. The cord comes down at 42 + 12 = 54,
 * the middle of the wooden handle, which spans 47 to 61.
 */
export const squatToilet = (
  <>
    {limb('M0 -190V-50', '#8E9AA8', 13)}
    {solid(box(-42, -240, 84, 52, 6), '#C9CDC4', dot(22, -200, 12, '#C4643C') + stroke('M-20 -240l8 18l-8 12', 3), 5)}
    {stroke('M42 -226h12V-150', 4)}
    {shape(box(47, -152, 14, 28, 6), drab, 4)}
    {solid('M-50 -62H50L62 -10V6H-62V-10Z', '#B9B8B0', stroke('M-62 -10H62', 4), 3)}
    {solid('M-20 -52C-22 -90 22 -90 20 -52L23 -26Q0 -8 -23 -26Z', '#FFFFFF', '', 3)}
    <ellipse cy={-42} rx={12} ry={18} {...inked('#5A6A70', 4)} />
    {both(shape('M31 -52H43L49 -20H34Z', '#EEEAE0', 3))}
    {thing('toiletPaper', { x: -36, y: -128, size: 44 })}
  </>
);
/**
 * The back is painted before the bowl and the bowl before its seat. The two ellipses share a
 * centre at -80, and the smaller one leaves a golden ring around the water.
 */
export const throne = (
  <>
    {shadow(60)}
    {solid(
      'M-48 -90L-58 -222L-28 -196L0 -236L28 -196L58 -222L48 -90Z',
      gold,
      fill(box(-30, -180, 60, 90, 22), '#E8315F') + dot(0, -206, 7, '#7FE3FF'),
      6,
    )}
    {solid('M-52 -76C-52 -44 -30 -36 -24 -30L-34 0H34L24 -30C30 -36 52 -44 52 -76Z', gold, gleam(-44, -80, 0.6))}
    <ellipse cy={-80} rx={56} ry={20} {...inked('#FFE88A')} />
    <ellipse cy={-80} rx={34} ry={9} {...inked('#7FE3FF', 4)} />
    {glint(52, -140)}
  </>
);

// ---------------------------------------------------------------- outside

export const bicycle = shadow(96) + piece('bicycle', { scale: 0.52, colour: '#B8764A' });
/**
 * Wheels and windscreen come before the body, which covers their inner edges; the wheels show just
 * below it. Lamps, mirrors and wheels are given for the right side alone and mirrored by both.
 */
export const roadster = (
  <>
    {shadow(124, 0, -2)}
    {both(solid(box(62, -44, 42, 44, 10), '#4B4060', '', 4))}
    {solid('M-80 -100L-64 -158Q0 -170 64 -158L80 -100Z', '#BDEBFA', gleam(-50, -156) + shape(box(14, -132, 44, 40, 14), '#FFF3DC', 4), 3)}
    {both(shape('M84 -108q26 -18 28 0q-8 12 -28 6Z', '#FF4F8A', 4))}
    {solid(
      'M-112 -30C-120 -92 -96 -108 -66 -106Q0 -116 66 -106C96 -108 120 -92 112 -30Q0 -14 -112 -30Z',
      '#FF4F8A',
      fill('M-14 -116H14L20 -60H-20Z', '#FFFFFF'),
    )}
    {both(shape('M48 -70Q70 -94 98 -84Q96 -60 48 -70Z', '#FFF6B0', 4))}
    {shape('M-50 -56H50Q42 -32 0 -32T-50 -56Z', '#33304E', 4)}
    {stroke('M-24 -52V-38M0 -52V-36M24 -52V-38', 4, gold)}
    {glint(-86, -128)}
  </>
);

export const sparkles = effect('sparkles', { scale: 0.8 });
