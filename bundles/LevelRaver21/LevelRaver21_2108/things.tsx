/** The household before and after. All stand on 0, 0. */
import { animal, both, box, dot, effect, fill, inked, limb, piece, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { halo, times } from 'art/places/brush';
import { ball, bobble, cream, green, red, stitches, yellow, zigzag } from './wool';

const plank = '#A8906C';
/**
 * The last two digits of the colour make it half transparent, so what is frozen must be drawn
 * before the ice to show through it.
 */
const iceBlock = (d: string) => shape(d, '#C8F0FF80', 4);

export const bankNote = thicken(piece('bankNote', { colour: '#C0A0F4', y: 40, scale: 0.86 }), 0.6);
/**
 * Three wisps of two bends each. Every bend climbs 26, and t mirrors the one before it, so a wisp
 * ends 52 above its start; the middle one starts 8 higher.
 */
export const steam = stroke('M-24 0q-12 -14 0 -26t0 -26M2 -8q-12 -14 0 -26t0 -26M28 0q-12 -14 0 -26t0 -26', 7, '#FFFFFFD0');
export const hearts = effect('hearts');
export const sparkles = effect('sparkles', { scale: 0.7 });

// ---------------------------------------------------------------- beds

const bricks = (x: number) => times(3, (i) => shape(box(x - 30 + (i % 2) * 8, -22 - i * 22, 56, 22, 3), '#B87058', 4));
/**
 * The brick piles come first because the boards rest on them: three rows of 22 reach up to -66,
 * and the lowest board ends at -62, so it covers the top 4. Every second row is shifted by 8 for
 * the bond.
 */
export const plankBed = (
  <>
    {shadow(200)}
    {bricks(-150) + bricks(150)}
    {solid(
      'M-176 -140H180L204 -82V-62H40L30 -74L16 -62H-204V-82Z',
      plank,
      stroke('M-204 -82H204M-190 -102H196M-184 -122H188', 3, '#6C5444') + dot(-170, -92, 4) + dot(176, -112, 4),
    )}
    {stroke('M-186 -120l-20 -10M-190 -106l-24 2M186 -126l20 -12M150 -62l6 16M-60 -62l-8 18', 4, '#E8CC74')}
  </>
);
/**
 * Drawn from back to front: headboard, posts, pillows, then the blanket over their lower ends. The
 * bobbles sit 46 apart, from 0 * 46 - 184 = -184 to 8 * 46 - 184 = 184, so nine of them are
 * centred on 0; another number of bobbles needs another offset. The blue band, zigzag and stitches
 * start at -210, a little outside the blanket's edge at -204.
 */
export const softBed = (
  <>
    {shadow(206)}
    {solid('M-190 -120V-210Q0 -290 190 -210V-120Z', '#E0A060', both(thing('heart', { size: 34, x: 150, y: -190 })))}
    {both(limb('M194 -8V-222', '#C9854C', 22) + bobble(194, -236, 18, yellow))}
    {both(put(solid(box(-42, -26, 84, 52, 20), '#FFFFFF'), { x: 130, y: -150, turn: 8 }))}
    {solid(
      'M-176 -142H176Q204 -120 204 -80V-26H-204V-80Q-204 -120 -176 -142Z',
      '#78D0E8',
      fill('M-210 -82H210V-20H-210Z', '#3C94D8') + zigzag(-210, -46, 420, 16, cream) + stitches(-210, -142, 420, 120),
    )}
    {times(9, (i) => bobble(i * 46 - 184, -20, 9))}
  </>
);

// ---------------------------------------------------------------- buns

export const stool = shadow(72) + both(limb('M40 -54L54 -6', '#9C7858', 17)) + solid(box(-74, -68, 148, 22, 8), '#B8946C');
/**
 * The bun stands on its own 0, 0 with its tip at -48, and is moved only afterwards. So x and y say
 * where its foot goes: at y -62 the tip is at -110.
 */
export const bun = (x: number, y: number, colour = '#FFFDF4') =>
  put(solid('M-28 0Q-40 -32 -6 -42L0 -48L6 -42Q40 -32 28 0Z', colour, stroke('M0 -42L-12 -26M0 -42V-24M0 -42L12 -26', 3, '#B8A088'), 5), {
    x,
    y,
  });
/**
 * The order matters: buns, ice over them, dish last. The buns stand at -12 and reach -60, which
 * keeps them inside the ice that goes up to about -70, and the dish from -14 down hides the ice's
 * lower edge.
 */
export const frozenBuns = (
  <>
    {bun(-26, -12, '#D0D4C8') + bun(28, -12, '#D0D4C8')}
    {iceBlock('M-62 -10L-58 -66L54 -72L64 -10Z') + stroke('M-46 -34l18 -22M40 -56l8 -6', 5, '#FFFFFF')}
    {shape('M-70 -14H70Q56 2 34 2H-34Q-56 2 -70 -14Z', '#B8C0C8', 5)}
  </>
);
/**
 * The upper bun is drawn first so that the two in front overlap it. The steamer comes last: its
 * rim at -40 lies above the feet of the front buns at -34 and makes them sit inside.
 */
export const hotBuns = (
  <>
    {bun(0, -62) + bun(-34, -34) + bun(34, -34)}
    {solid(box(-70, -40, 140, 42, 10), '#F0C470', stroke('M-70 -26H70M-70 -10H70', 4, '#B8843C'))}
  </>
);

// ---------------------------------------------------------------- fire

/** It is so cold that the flame has frozen. */
export const frozenFire = (
  <>
    {shadow(64)}
    {limb('M-40 -44L34 -62M40 -44L-34 -62', '#5C4840', 14)}
    {effect('flame', { scale: 0.46, y: -76 })}
    {iceBlock('M-30 -50L-36 -110L-4 -138L32 -112L32 -50Z') + stroke('M-22 -88L-24 -106L-10 -118', 5, '#FFFFFF')}
    {solid('M-64 -46H64L46 0H-46Z', '#7C7C90', stroke('M20 -46l-8 18l12 12', 3)) + limb('M-66 -46H66', '#9C9CB0', 12)}
  </>
);
/**
 * The glow lies behind everything. The spout is drawn before the red pot, so its root at x 22
 * disappears under the body. The zigzag on the pot needs 80 / 9 / 2 = 4.4 teeth, gets 5 and so
 * runs from -40 to 50.
 */
export const stove = (
  <>
    {halo(0, -50, 140, '#FFB040', 0.7)}
    {shadow(64)}
    {both(limb('M40 -20L48 -4', '#3C3850', 14))}
    {solid(box(-56, -112, 112, 98, 12), '#504C68') + shape(box(-38, -94, 76, 66, 14), '#FF8C32', 5)}
    {limb('M-62 -112H62', '#3C3850', 14)}
    {limb('M22 -134L48 -152', cream, 13) +
      solid('M-34 -120Q-40 -166 0 -166T34 -120Z', red, zigzag(-40, -134, 80, 9, cream)) +
      bobble(0, -172, 9)}
  </>
);
export const blaze = effect('flame', { scale: 0.4 });

// ---------------------------------------------------------------- washing

const trousers = (colour: string) => solid('M-24 -96H24L32 0H8L0 -60L-8 0H-32Z', colour, stroke('M-26 -84H26', 3));
/**
 * Board and trousers are drawn before the tub, whose front from -56 down hides their lower parts;
 * the pale rim goes over the tub's edge at the very end. The board is drawn upright on its own 0,
 * 0 and then tilted, so its seven ridges can stay level lines, from -108 to 6 * 12 - 108 = -36.
 */
export const washboard = (
  <>
    {shadow(96)}
    {put(
      solid(
        box(-36, -140, 72, 140, 6),
        '#D0AC74',
        stroke(
          times(7, (i) => `M-26 ${i * 12 - 108}H26`),
          5,
          '#8C6840',
        ) + shape(box(-20, -130, 40, 12, 5), '#7C5C44', 3),
      ),
      { x: -24, y: -30, turn: -10 },
    )}
    {put(trousers('#8CB0D8') + shape('M-26 -98H26L20 -74L12 -90L2 -70L-6 -90L-18 -76Z', '#F0FCFF', 3), { x: 50, y: -52, turn: 5 })}
    {solid('M-88 -56H88L74 0H-74Z', '#A07C58', stroke('M-88 -20H88', 8, '#6C6878') + stroke('M-44 -56V0M0 -56V0M44 -56V0', 3))}
    {shape('M-92 -60H92V-48H60l-8 22l-8 -22H-30l-8 28l-8 -28H-92Z', '#DDF6FF', 4)}
  </>
);
/**
 * The cover is 4 wider than the machine on either side, so it hangs over the edges. Its five
 * bobbles run from -68 to 68 in steps of 34. The circles have no cx, which SVG takes as 0, and the
 * smaller radius of 33 leaves a ring of 11 around the glass.
 */
export const washingMachine = (
  <>
    {shadow(86)}
    {solid(box(-72, -160, 144, 158, 16), '#FFFFFF')}
    {solid('M-76 -122V-150Q-76 -168 -58 -168H58Q76 -168 76 -150V-122Z', green, zigzag(-80, -138, 160, 12, cream)) +
      times(5, (i) => bobble(i * 34 - 68, -118, 7, yellow))}
    <circle cy="-58" r="44" {...inked('#C3CADB')} />
    <circle cy="-58" r="33" {...inked('#6CC8F4', 4)} />
  </>
);
export const laundry = thing('socks', { size: 46 });

// ---------------------------------------------------------------- junk and wool

const brokenChair = put(limb('M-24 0V-84M24 0V-58M-24 -72L8 -78M-24 -44H24', '#B0785C', 12) + stroke('M24 -62l8 -12M20 -64l-2 -12', 3), {
  x: -46,
  y: -56,
  turn: -14,
});
/**
 * Later pieces lie in front of earlier ones. Bottle and pot are drawn standing and then turned,
 * the bottle by 78 so that it nearly lies flat; to change their shapes, work on the upright
 * drawing and leave the placing to put.
 */
export const junk = (
  <>
    {shadow(100)}
    {thing('wheel', { size: 88, x: 44, y: -78 }) + brokenChair}
    {solid(
      'M-92 0L-96 -66L-112 -84L-56 -76L10 -72L6 0Z',
      '#B89C70',
      stroke('M-96 -62L8 -58', 3) + fill('M-56 -76H-36V-34H-56Z', '#E0D4A8'),
    )}
    {put(solid('M-10 -78H10V-56Q22 -48 22 -34V0H-22V-34Q-22 -48 -10 -56Z', '#6C9C7C'), { x: 20, y: -16, turn: 78 })}
    {put(solid('M-30 0V-36H30V0Z', '#9898A8', dot(10, -16, 6)) + limb('M-34 -36H58', '#787888', 10), { x: -6, y: -2, turn: -12 })}
  </>
);
/**
 * The basket's front must stay last, since it holds the rest in. The first ball has its centre at
 * -68 and a radius of 30, so it reaches down to -38, and the rim at -54 hides its lowest 16.
 * Needles and kitten come before the balls and peep out from behind them. The seven upright canes
 * run from -78 to 78.
 */
export const woolBasket = (
  <>
    {shadow(100)}
    {limb('M34 -90L76 -160M50 -86L98 -140', '#C3CADB', 9) + dot(76, -160, 8, red) + dot(98, -140, 8, red)}
    {animal('kitten', { scale: 0.72, x: -16, y: -40, pose: 'sit', face: 'happy' })}
    {ball(-60, -68, 30, red) + ball(52, -72, 32, '#8C6BE0') + ball(2, -56, 26, yellow)}
    {solid('M-92 -54H92L76 0H-76Z', '#D89850', stroke(`M-92 -36H92M-92 -18H92${times(7, (i) => `M${i * 26 - 78} -54V0`)}`, 3, '#A06434'))}
  </>
);
