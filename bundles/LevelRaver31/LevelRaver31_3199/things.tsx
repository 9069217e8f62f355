/** The furniture, chewed and mended, and what mends it. Each stands on its 0, 0. */
import { both, box, dot, fill, glint, limb, piece, put, shadow, shape, solid, stroke, thing } from 'art';
import { knob, wood } from 'art/things/materials';

// ---------------------------------------------------------------- stool and bedside table

const red = '#F2454B';
/**
 * Shared by the stool, the bedside table and the carpet, so the mended things match; a new shade
 * here changes them together.
 */
const [gold, velvet] = ['#FFCB3D', '#D62F55'];
/**
 * Later markup paints over earlier, so the order matters: legs, cushion, then the gold rim, whose
 * top at -100 covers the cushion's lower edge at -98.
 */
export const stool = (
  <>
    {shadow(70)}
    {both(limb('M40 -84C74 -60 26 -30 54 -6', gold, 16))}
    {solid('M-58 -98C-70 -150 70 -150 58 -98Z', velvet, dot(-22, -116, 4, gold) + dot(0, -122, 4, gold) + dot(22, -116, 4, gold))}
    {solid('M-62 -100H62V-80Q20 -84 0 -66Q-20 -84 -62 -80Z', gold, '', 4)}
    {glint(54, -134, 17)}
  </>
);
/**
 * Leg, chewed seat and torn cushion share one `put`, so they tip over together by 20 degrees. The
 * shadow and the bitten-off splinter stay outside it and lie level on the floor.
 */
export const brokenStool = (
  <>
    {shadow(76)}
    {put(
      limb('M-26 -100L-32 -18', '#B8303E', 15) +
        solid(
          'M-46 -110H46L54 -54L46 -44L40 -52L32 -40H-36L-42 0H-62Z',
          red,
          shape('M-30 -58L-26 -84Q0 -100 26 -84L30 -58Z', '#8A2438', 4),
          5,
        ) +
        solid('M-44 -128H0Q0 -114 14 -116Q20 -106 32 -114Q42 -112 50 -118V-106H-50Z', '#FF6A66', stroke('M-22 -130l8 12l-6 12', 3), 4),
      { turn: 20, x: -14, y: 14 },
    )}
    {shape('M34 2L40 -14L48 -8L76 -12L78 4Z', red, 4)}
  </>
);

/**
 * Only the left leg is drawn here; `lameTable` adds the gnawed stump of the right one. It has no
 * shadow of its own, because it gets tilted and a shadow must not tilt with it.
 */
const chest = (
  <>
    {limb('M-42 -50L-46 -6', wood, 17)}
    {solid(box(-58, -130, 116, 84, 5), '#E8B070')}
    {shape(box(-44, -114, 88, 50, 4), '#F6CC90', 4)}
    {knob(0, -90)}
    {solid(box(-66, -142, 132, 16, 5), wood, '', 3)}
  </>
);
/**
 * The knuckle is drawn for the right end only and `both` supplies the left one. It is centred on
 * 0, 0, so it can be turned and scaled on the spot when it props up the table.
 */
export const bone = limb('M-30 0H30', '#FFF6E6', 15) + both(shape('M26 -7C26 -24 52 -18 42 0C52 18 26 24 26 7', '#FFF6E6', 5));
/**
 * Keeps the measures of `chest`: the same top board, `box(-66, -142, 132, 16, 5)`, and the knob at
 * 0, -90. Change them in both, or the table jumps when it is mended.
 */
export const bedsideTable = (
  <>
    {shadow(72)}
    {both(limb('M40 -50C66 -34 30 -22 50 -6', gold, 16))}
    {solid('M-54 -130H54Q72 -80 50 -46H-50Q-72 -80 -54 -130Z', '#FFFFFF')}
    {stroke(box(-40, -112, 80, 46, 14), 6, gold) + knob(0, -90)}
    {solid(box(-66, -142, 132, 16, 5), gold, '', 3)}
    {thing('alarmClock', { y: -170, size: 62 })}
    {glint(62, -110, 14)}
  </>
);
/**
 * The stump comes before `chest` in the string, so the body, which reaches down to -46, hides its
 * upper end at -50. The bone is placed outside the tilted group and keeps its own slight turn.
 */
export const lameTable = (
  <>
    {shadow(80)}
    {put(shape('M34 -50H52V-30L46 -38L42 -28L34 -36Z', wood, 5) + chest + thing('alarmClock', { x: 36, y: -168, size: 62, turn: 50 }), {
      turn: 11,
      x: -6,
      y: 8,
    })}
    {put(bone, { x: 44, y: -8, turn: -8, scale: 0.9 })}
  </>
);

// ---------------------------------------------------------------- the bed

const slat = (x: number) => solid(`M${x} -132h26l-12 66h-28Z`, '#F6CC90', '', 3);
/**
 * Slats and rail are slotted in between the back and the front: the dark underside and the rear
 * bar lie behind them, the foot post in front. Slats run from -132 to -66 and the rail starts at
 * -70, so it hides their lower ends. Both arguments are finished markup, which is why callers join
 * their pieces into one string first.
 */
const bedstead = (slats: string, rail: string) => (
  <>
    {shadow(176)}
    {solid('M-172 0V-150L-152 -220Q-134 -226 -134 -204V-130L-152 -60V0Z', wood, '', 5)}
    {fill('M-136 -132H168L150 -66H-152Z', '#4A3050', 0.75)}
    {limb('M-136 -132H164', wood, 13)}
    {slats}
    {rail}
    {solid('M146 0V-96L160 -156Q176 -162 176 -142V-70L166 -50V0Z', wood, '', 5)}
  </>
);
/**
 * The slats at -118 and 118 are whole. The three stumps between them hang from the same top line,
 * -132, and two snapped ends dangle from -66. The rail is two splintered halves over the same -154
 * to 150 as the sound one, with a gap near the middle.
 */
export const brokenBed = bedstead(
  slat(-118) +
    slat(118) +
    shape(
      'M-66 -132h26l-6 26l-8 -8l-6 12l-10 -8ZM-14 -132h26l-2 16l-10 -4l-8 12l-10 -8ZM54 -132h26l-6 30l-10 -10l-6 8l-8 -8Z',
      '#F6CC90',
      4,
    ) +
    put(shape('M-13 0H13V66L6 56L0 70L-6 56L-13 64Z', '#F6CC90', 5), { x: -50, y: -66, turn: -28 }) +
    put(shape('M-13 0H13V62L6 52L0 66L-6 54L-13 60Z', '#F6CC90', 5), { x: 60, y: -66, turn: 32 }),
  solid('M-154 -70L-6 -56L4 -48L-8 -42L2 -32L-154 -44Z', wood, '', 4) + solid('M150 -70L16 -56L24 -48L12 -42L20 -32L150 -44Z', wood, '', 4),
);
/**
 * Six slats about 47 apart; the first and last stand where the broken bed has its whole ones, so
 * those two don't move when the bed is mended.
 */
export const soundBed = bedstead([-118, -71, -24, 23, 70, 118].map(slat).join(''), solid(box(-154, -70, 304, 26, 3), wood, '', 4));
/** It has a strap to lift it by. */
export const mattress = (
  <>
    {solid(
      'M-136 -166H148Q162 -166 160 -150L146 -76Q144 -66 132 -66H-144Q-156 -66 -154 -78L-148 -154Q-146 -166 -136 -166Z',
      '#FFF3F6',
      stroke('M-100 -170l-12 110M-50 -170l-12 110M0 -170l-12 110M50 -170l-12 110M100 -170l-12 110', 14, '#FFB4C8') +
        stroke('M-156 -100H152', 4),
      6,
    )}
    {solid('M-134 -172Q-100 -186 -70 -170Q-64 -142 -78 -120Q-110 -110 -140 -122Q-146 -148 -134 -172Z', '#FFFFFF', '', 5)}
    {limb('M-14 -86C-14 -130 40 -130 40 -86', '#F2545B', 11)}
    {dot(-14, -84, 5) + dot(40, -84, 5)}
  </>
);

// ---------------------------------------------------------------- the floor

const paw =
  fill('M-15 10Q-16 -6 0 -8Q16 -6 15 10Q0 18 -15 10Z', '#4A2C24') +
  [
    [-19, -11],
    [-8, -21],
    [8, -21],
    [19, -11],
  ]
    .map(([x, y]) => dot(x, y, 6.5, '#4A2C24'))
    .join('');
/**
 * Each entry is x, y and turn. SVG applies the transforms from right to left: the paw is turned
 * first and squashed afterwards, so it looks flattened on the floor whichever way it points. With
 * the scale after the turn, the squash would swing round with the paw.
 */
export const pawPrints = [
  [-70, -44, 170],
  [-8, -50, 200],
  [62, -42, 160],
  [-40, 4, 190],
  [30, 0, 170],
  [88, 14, 210],
  [-84, 50, 160],
  [-4, 52, 190],
]
  .map(([x, y, turn]) => `<g transform="translate(${x} ${y}) scale(1.1 0.85) rotate(${turn})">${paw}</g>`)
  .join('');
/**
 * Unlike the furniture it hangs down from its 0, 0: the far edge is 200 wide at y 0, the near one
 * 390 wide at y 300 and pushed to the left.
 */
export const carpet = (
  <>
    {solid('M-100 0H100L60 300H-330Z', velvet, stroke('M-88 10H86L48 288H-298Z', 7, gold), 5)}
    {glint(40, 60, 20) + glint(-60, 100, 14)}
  </>
);
/** The pillow was his breakfast. */
export const feathers = [
  [-110, -20, 40],
  [-70, 14, -70],
  [104, -10, 110],
  [96, -250, -20],
]
  .map(([x, y, turn]) => put(shape('M0 20Q-22 -4 0 -26Q20 -4 0 20Z', '#FFFFFF', 3) + stroke('M0 28V-10', 3), { x, y, turn }))
  .join('');
/** What is left of the curtain, in his teeth. */
export const rag = solid(
  'M-34 0H34L44 70L24 48L14 96L-2 54L-20 84L-26 44L-44 60Z',
  '#F2708A',
  dot(-14, 22, 5, '#FFF3DC') + dot(18, 30, 5, '#FFF3DC') + dot(12, 66, 5, '#FFF3DC'),
  5,
);

// ---------------------------------------------------------------- spanners

export const spanner = solid(
  'M-46 -9H44C50 -30 76 -32 88 -16L68 -10V8L88 14C76 32 50 30 44 9H-46C-52 30 -78 32 -88 14L-70 8V-10L-88 -16C-78 -32 -52 -30 -46 -9Z',
  '#DDE6F6',
  fill(box(-34, -12, 68, 24, 0), '#FF9F3F'),
  4,
);
export const toolbox = (
  <>
    {shadow(104, 0, 2)}
    {solid('M-92 -56L-84 -84H84L92 -56Z', '#2F5FA8', '', 4)}
    {solid(box(-98, -60, 196, 60, 8), '#3F8AE0', stroke('M-100 -42H100', 4))}
    {shape(box(-14, -50, 28, 24, 4), '#FFD34E', 4)}
  </>
);

/**
 * Also the building block of `mouthful`, so the scale here sets the size of those notes too.
 */
export const note = piece('bankNote', { scale: 0.42 });
/**
 * Two nested `put`s: the inner one stands the note on end and moves it 44 down, the outer one
 * turns the result about 0, 0, so the four fan out from one point. The steep ones, -50 and 50,
 * come first and lie underneath.
 */
export const mouthful = [-50, 50, -16, 18].map((turn) => put(put(note, { turn: 90, y: 44 }), { turn })).join('');
