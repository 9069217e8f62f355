/** The household, before and after. All stand on 0, 0. */
import { both, box, dot, effect, fill, limb, piece, puff, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { halo, oval, times } from 'art/places/brush';
import { cane, cherry, cherryRed, chocolate, dripping, icing, sponge, sprinkles, strawberry, sweets, swirl } from './sugar';

const wood = '#A8844C';

export const bankNote = thicken(piece('bankNote', { colour: '#78C8F0', y: 36, scale: 0.76 }), 0.6);
/**
 * The scene picks from these with i % 4 for its eight places, so each picture falls twice. A
 * change in their number has to be made there as well.
 */
export const sweetRain = (['sweet', 'cookie', 'cupcake', 'lollipop'] as const).map((name) => ({
  art: thing(name, { size: 70 }),
  name: `${name}Falling`,
}));

/**
 * The legs are drawn first and reach up to -72, so the slab, whose lower edge lies between -48 and
 * -58, hides their tops. The darker front is wider than the slab and relies on being trimmed to
 * its outline.
 */
export const stoneBed = (
  <>
    {shadow(226)}
    {both(solid('M110 0Q92 -50 120 -72H190Q214 -40 196 0Z', '#8C8C94'))}
    {solid(
      'M-190 -170L-40 -178L186 -168L222 -110L216 -56L90 -48L70 -58L-100 -48L-220 -58L-224 -110Z',
      '#B8B8BC',
      fill('M-230 -108L0 -100L230 -110V-40H-230Z', '#94949E') +
        stroke('M-224 -108L0 -100L222 -110M-120 -104l14 20l-10 14l12 20M130 -104l-10 22l14 10', 4) +
        dot(-40, -76, 4, '#70707C') +
        dot(30, -82, 5, '#70707C'),
    )}
  </>
);
/**
 * The canes come first because their lower ends at -150 must vanish behind the cake. Nine tongues
 * of 54 make 486, enough for its width of 444. At scale 0.42 the swirl's tip reaches about y -160,
 * which is where the cherry at -164 sits.
 */
export const cakeBed = (
  <>
    {shadow(230)}
    {both(cane('M196 -150V-270q0 -30 -24 -30t-24 26', 18))}
    {shape('M-236 -14H236Q226 8 190 8H-190Q-226 8 -236 -14Z', '#FFFFFF', 5)}
    {solid(
      'M-190 -176H190Q222 -150 222 -110V-12H-222V-110Q-222 -150 -190 -176Z',
      sponge,
      stroke('M-230 -56H230', 14, cherryRed) + stroke('M-230 -42H230', 12, icing) + shape(dripping(-232, -104, 9, 54), strawberry, 4),
    )}
    {both(put(swirl(), { x: 196, y: -116, scale: 0.42 }) + cherry(198, -164, 11))}
  </>
);

const flipFlop = (colour: string) =>
  solid('M0 -44Q26 -44 22 -10Q14 8 18 26Q16 42 0 42T-18 26Q-14 8 -22 -10Q-26 -44 0 -44Z', colour, dot(2, 26, 7, '#443828'), 4) +
  limb('M-18 4L0 -26L18 4', '#F8ECD0', 8);
/**
 * Turned by different amounts in opposite directions, so they look kicked off and not set down as
 * a pair.
 */
export const flipFlops = put(flipFlop('#58A0D8'), { x: -32, y: -34, turn: -24 }) + put(flipFlop('#E07860'), { x: 32, y: -32, turn: 30 });
const loaf =
  solid('M-44 0Q-54 -20 -44 -40H-6Q56 -50 54 -14Q52 0 36 0Z', '#E8A048', stroke('M6 -36l10 16M24 -36l8 16', 6, '#FFE8B0'), 5) +
  solid(puff(-24, -44, 24, 8, 7), icing, '', 3);
/**
 * The shoe set further up is drawn first, so the nearer one overlaps it.
 */
export const loafers = shadow(70) + put(loaf, { x: 26, y: -22 }) + put(loaf, { x: -18 });

const hardBun = (x: number, y: number) =>
  put(solid('M-30 0Q-36 -42 0 -42T30 0Z', '#D8D0B8', stroke('M6 -42l-8 14l10 8', 3) + dot(-14, -14, 4, '#88A060'), 5), { x, y });
/**
 * The board's upper edge is at -68, the same height the buns are given to stand on. Move one and
 * the others have to follow.
 */
export const bunTable = (
  <>
    {shadow(84)}
    {limb('M-52 -50L-62 -4M52 -50L60 -4', '#80603C', 15) + solid(box(-84, -68, 168, 22, 6), wood)}
    {hardBun(-44, -68) + hardBun(16, -68)}
    {thing('hammer', { size: 60, x: 62, y: -94 })}
  </>
);
/**
 * Here the board's upper edge is at -72, which is also the foot of the pudding. Four tongues of 26
 * carry the sauce from x -70 to 34, past the pudding's whole top.
 */
export const puddingTable = (
  <>
    {shadow(84)}
    {both(cane('M52 -50L60 -4', 17)) +
      solid(
        box(-88, -72, 176, 26, 13),
        '#D89850',
        times(5, (i) => dot(i * 34 - 68, -60 + (i % 2) * 4, 5, chocolate)),
      )}
    {solid('M-70 -72L-56 -134H10L24 -72Z', '#FFE068', fill(dripping(-70, -120, 4, 26), '#A85020')) + cherry(-22, -144, 11)}
    {thing('cupcake', { size: 62, x: 54, y: -100 })}
  </>
);

/**
 * The pot is painted before the stove, whose top at -114 covers the bottom of it. The lid is
 * turned about its own foot at y -156, so it tilts without sliding off the rim.
 */
export const clayStove = (
  <>
    {shadow(76)}
    {solid('M-48 -150H48Q54 -104 0 -104T-48 -150Z', '#504C58', '', 5) +
      put(solid('M-50 0Q0 -30 50 0Z', '#7C7884', '', 4) + dot(0, -20, 7), { y: -156, turn: -10 })}
    {solid('M-70 0L-60 -114H60L70 0Z', '#B87C54', stroke('M30 -114l-10 20l14 14M-66 -84H-30', 3))}
    {shape('M-38 0V-40Q0 -92 38 -40V0Z', '#30242C', 5) + thing('web', { size: 58, y: -32 })}
  </>
);
/**
 * Drawn at its final height, with its base at -114, so the stove uses it without moving it. The
 * seven dots form two staggered rows: 0 to 3 at x -27, -9, 9, 27 and y -154, then 4 to 6 at x -18,
 * 0, 18 and y -134.
 */
const kettle =
  limb('M30 -140Q58 -140 64 -172M-36 -164Q-70 -170 -62 -142Q-56 -130 -38 -132', icing, 11) +
  solid(
    'M-32 -114Q-62 -180 0 -184T32 -114Z',
    cherryRed,
    times(7, (i) => dot((i % 4) * 18 - 27 + (i >> 2) * 9, (i >> 2) * 20 - 154, 3, sponge)),
  ) +
  shape('M-30 -172L-12 -182L-4 -200H6L12 -182L30 -172L10 -170L0 -160L-10 -170Z', '#48C060', 4);
/**
 * The kettle precedes the stove, whose top edge at -116 hides the kettle's base.
 */
export const chocolateStove = (
  <>
    {halo(0, -40, 130, '#FFB040', 0.7) + shadow(76)}
    {kettle}
    {solid(box(-70, -116, 140, 116, 18), '#48D0B0', shape(dripping(-76, -102, 4, 40), chocolate, 3))}
    {shape('M-38 -8V-36Q0 -82 38 -36V-8Z', '#FF8C32', 5) + effect('flame', { scale: 0.26, y: -14 })}
  </>
);

export const washboard = (
  <>
    {shadow(76)}
    {put(thing('washboard', { size: 140 }), { x: -6, y: -86, turn: -10 })}
    {solid('M-72 -50H72L60 0H-60Z', '#88909C', stroke('M-72 -32H72', 3)) + shape('M30 -54H60V-18Q74 -16 70 -4H38Z', '#D8C8A0', 4)}
  </>
);
/**
 * Three by four dents make the waffle. Its foot ends up near y -40, below the tub's rim at -58, so
 * board, foam and tub must be painted in this order for the board to stand in the suds.
 */
export const waffleBoard = (
  <>
    {shadow(76)}
    {put(
      solid(
        box(-44, -120, 88, 120, 12),
        sponge,
        times(12, (i) => shape(box((i % 3) * 26 - 35, Math.floor(i / 3) * 27 - 110, 18, 19, 3), '#D88C3C', 2.5)),
      ),
      { x: -8, y: -40, turn: -10 },
    )}
    {solid(puff(0, -62, 62, 14, 10), icing, '', 4) + limb('M62 -46Q98 -46 86 -22Q78 -12 56 -16', sweets[4], 11)}
    {solid(
      'M-72 -58H72Q70 0 30 0H-30Q-70 0 -72 -58Z',
      sweets[4],
      times(4, (i) => dot(i * 32 - 48, -32, 7, icing)),
    )}
  </>
);

/**
 * The handle shifts by 8 between -130 and -140, which makes it look snapped. The cord comes last
 * to cover the joint of handle and bristles.
 */
export const baldBroom =
  shadow(50) +
  put(
    limb('M0 -70V-130L8 -140V-210', wood, 13) +
      solid('M-14 -78H14L44 0L26 -14L20 2L6 -34L-6 0L-18 -22L-40 -2Z', '#D8B860', stroke('M-4 -66L-16 -26M6 -66L22 -20', 3, '#987438'), 4) +
      limb('M-14 -72H14', '#B8604C', 10),
    { turn: 6 },
  );
/**
 * The floss reaches up to about -82 and so hides the foot of the handle at -70; painted the other
 * way round, the cane would lie on top of it.
 */
export const flossBroom =
  shadow(56) +
  put(
    cane('M0 -70V-190q0 -26 -22 -26t-22 24', 17) +
      solid(
        puff(0, -44, 48, 38, 9),
        '#FFB8E0',
        stroke('M-28 -50q20 -18 44 -6M-20 -26q24 -14 46 -4', 5, '#FFFFFF') + sprinkles(-30, -70, 60, 50, 6),
      ) +
      shape(oval(0, -90, 11), sweets[1], 4),
    { turn: 6 },
  );
