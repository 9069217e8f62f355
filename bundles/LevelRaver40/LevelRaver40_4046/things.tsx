/** What stands and lies on the banks. */
import { around, both, box, colours, dot, effect, fill, inked, limb, puff, puppet, put, shadow, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { metal, wood } from 'art/things/materials';
import { crescent } from './locks';

/**
 * The three red chevrons, at y -100, -81 and -62, point down, which is the way solution.ts slides
 * over the mast.
 */
export const mast = (
  <>
    {stroke('M-44 -20L34 -76L-24 -132L16 -186M44 -20L-34 -76L24 -132L-16 -186', 6)}
    {both(limb('M50 0L10 -220', colours.red, 14))}
    {shape(box(-20, -150, 40, 120, 16), '#FFFFFF', 5)}
    {times(3, (i) => stroke(`M-10 ${-100 + i * 19}l10 11l10 -11`, 6, colours.red))}
    {shape(box(-32, -142, 64, 26, 13), colours.yellow, 5)}
  </>
);
/** Looks at the sky, where nobody needs it. */
export const dish = put(
  <>
    {stroke('M-40 -34L0 -84L40 -34', 5)}
    {solid('M-62 -36H62C50 18 -50 18 -62 -36Z', '#FFFFFF')}
    <circle cy="-84" r="10" {...inked(colours.red, 5)} />
  </>,
  { turn: 50 },
);
/**
 * The arcs are laid out along the x axis, which keeps the sums simple, and then turned together to
 * go with the tilted dish.
 */
export const waves = put(
  times(5, (i) => {
    // Each arc starts as far above the axis as it ends below it. For i = 0 it runs from -24 to 24
    // at x 90, for i = 4 from -72 to 72 at x 354, so the waves widen as they travel. A new start
    // needs twice its amount as height to stay centred.
    const arc = `M${90 + i * 66} ${-24 - i * 12}q${20 + i * 8} ${24 + i * 12} 0 ${48 + i * 24}`;
    return limb(arc, '#8CF5A0', 13);
  }),
  { turn: 58 },
);

/**
 * The upright stripes are 44 apart at the top and 54 at the bottom, from -110 to 110 and from -134
 * to 136, so the cloth seems to lie flat. The colour ends in 66, an opacity of 40 %, which makes
 * the crossings darker.
 */
export const picnic = (
  <>
    {solid(
      'M-130 -56H120L150 56H-160Z',
      '#FFFFFF',
      times(6, (i) => stroke(`M${-110 + i * 44} -60L${-134 + i * 54} 60`, 20, '#4C9BE866')) +
        stroke('M-160 -32H160M-160 4H160M-160 40H160', 16, '#4C9BE866'),
    )}
  </>
);
/**
 * The four stripes share their ends at x -70 and 70 and differ only in the control point. A curve
 * gets half as far as that: -84 bends it to -42, 86 to 43.
 */
export const melon = (
  <>
    {solid(
      'M-66 0A66 56 0 1 1 66 0A66 56 0 1 1 -66 0Z',
      '#7CCB58',
      stroke('M-70 0Q0 -84 70 0M-70 0Q0 -28 70 0M-70 0Q0 32 70 0M-70 0Q0 86 70 0', 11, '#2F8447'),
    )}
    {stroke('M-66 -2q-16 -6 -8 -22', 6)}
  </>
);
/**
 * Cut to the crescent from the locks, so the rind and its place there keep one shape. Both strokes
 * follow the same curve; the pink one, 15 wide, must come second to leave 7.5 of the pale one on
 * either side.
 */
export const rind = solid(
  crescent,
  '#3F9A52',
  stroke('M-62 -22Q0 26 62 -22', 30, '#EAF7C8') + stroke('M-62 -22Q0 26 62 -22', 15, '#FF6F7A'),
  4,
);
/** While she eats it. */
export const slice = (
  <>
    {solid(
      'M-104 -14H104C96 92 -96 92 -104 -14Z',
      '#3F9A52',
      fill('M-92 -14H92C84 70 -84 70 -92 -14Z', '#EAF7C8') + fill('M-82 -14H82C74 58 -74 58 -82 -14Z', '#FF5A6A'),
      3,
    )}
    {times(5, (i) => dot(-52 + i * 26, 6 + (i % 2) * 14, 4))}
  </>
);
/**
 * Both pieces have the same broken edge, from (28, -4) to (-28, 8), one with the part above it and
 * one with the part below. Unturned they would make a whole phone of 56 by 80, so a change to the
 * break has to be made in both.
 */
export const shards = (
  <>
    {put(shape('M-28 -40H28V-4L10 6L-4 -8L-28 8Z', '#5A4F9C') + stroke('M-14 -30L2 -18L14 -30', 3, '#FFFFFF'), { x: -22, y: 8, turn: -50 })}
    {put(shape('M-28 40H28V-4L10 6L-4 -8L-28 8Z', '#5A4F9C'), { x: 34, y: 8, turn: -30 })}
  </>
);

/**
 * The pot comes last and covers the foot of the stem, which starts at -40, inside it. The leaves
 * climb by 14 each: (-26, -100), (-12, -114), (2, -128).
 */
export const chilliBush = (
  <>
    {shadow(56) + limb('M0 -40V-130M0 -90L-34 -120M0 -110Q30 -150 50 -128', '#3F9A52', 9)}
    {[-70, -20, 30].map((turn, i) =>
      put(shape('M0 0Q-24 -26 0 -54Q24 -26 0 0Z', colours.green, 5), { x: -26 + i * 14, y: -100 - i * 14, turn }),
    )}
    {solid('M-42 -52H42L32 0H-32Z', '#6F8DF0')}
  </>
);
export const stump = solid(
  'M-40 0Q-22 -20 -22 -60V-176L-8 -162L4 -188L14 -166L26 -178V-60Q26 -20 46 0Z',
  '#A8744E',
  <ellipse cx="-4" cy="-128" rx="9" ry="13" fill="#3B1B20" /> + stroke('M10 -100V-50M-8 -70V-24', 4, '#7A4E3A'),
);

export const pole = (
  <>
    {solid(
      'M-15 0L-11 -370H11L15 0Z',
      wood,
      times(3, (i) => stroke(`M-20 ${-26 - i * 28}l40 -14`, 11, colours.yellow)),
      5,
    )}
    {both(stroke('M44 -360q22 40 8 76q-6 16 6 26', 4))}
    {limb('M-52 -338H52M-40 -296H40', '#95603F', 14)}
    {both(shape(box(35, -368, 18, 24, 7), '#FFFFFF', 4) + shape(box(24, -324, 16, 22, 7), '#FFFFFF', 4))}
    {solid(box(-27, -256, 54, 70, 12), metal) + fill('M6 -246L-13 -217H-1L-6 -196L14 -227H2Z', '#E8491F')}
  </>
);

/**
 * The mouth is passed in because the two heads of the singer differ in nothing else.
 */
const bloom = (mouth: string) => (
  <>
    {around(12, shape('M-12 -30Q-16 -52 0 -62Q16 -52 12 -30Z', colours.yellow, 4))}
    <circle r="35" {...inked('#E9A05A', 5)} />
    {both(stroke('M7 -10q7 -9 15 0', 4)) + mouth}
  </>
);
/**
 * The head hangs on the stalk and sways with it; the pot does not and stands still. While it
 * performs, the mouth is wide open until 0.45 of the 0.6 seconds and small for the rest. The stalk
 * ends as it began, but the notes fly from -20 to -70 and start afresh with each round.
 */
export const singer = puppet({
  parts: {
    stalk: {
      art:
        limb('M0 -30V-110', colours.green, 11) +
        shape('M0 -62Q30 -56 42 -84Q12 -90 0 -62Z', colours.green, 4) +
        thing('microphone', { x: -38, y: -78, size: 50, flip: true }),
      joint: [0, -30],
    },
    head: {
      art: {
        hums: bloom(<ellipse cy="12" rx="7" ry="9" fill="#7A1F33" />),
        sings: bloom(<ellipse cy="13" rx="14" ry="16" {...inked('#7A1F33', 4)} />),
      },
      at: [0, -140],
      on: 'stalk',
    },
    notes: { art: effect('notes', { scale: 0.45 }), at: [-48, -214] },
    pot: { art: solid('M-34 -42H34L26 0H-26Z', '#E07A4E') + shape(box(-40, -52, 80, 16, 5), '#F09460', 5) },
  },
  animations: {
    idle: { duration: 2, parts: { stalk: { turn: [-4, 4, -4] }, notes: { y: [0, -8, 0] } } },
    animation: {
      duration: 0.6,
      parts: {
        stalk: { turn: [-12, 10, -12], tall: [1.1, 1.25, 1.1] },
        notes: { x: [-20, -70], y: [90, 110], wide: [0.6, 1.6], tall: [0.6, 1.6] },
      },
      show: { head: { 0: 'sings', 0.45: 'hums' } },
    },
  },
});

/**
 * The body that all three clouds share. The face is added after it, or it would be covered.
 */
const cloudy = (colour: string, face: string) => solid(puff(0, 0, 74, 36, 8), colour, '', 9) + face;
/** The two can't stand each other. This one glares to the right. */
export const cloud = cloudy('#FFFFFF', dot(4, 0, 6) + dot(40, 0, 6) + stroke('M-8 -18L14 -10M52 -18L30 -10M12 22Q22 14 32 22', 5));
export const smilingCloud = cloudy('#FFFFFF', stroke('M-6 0q9 -14 18 0M30 0q9 -14 18 0M8 14Q21 30 34 14', 5));
/**
 * The face is drawn for one side and mirrored. Each pupil sits at 18 in an eye centred on 20, so
 * both look a little inwards.
 */
export const thundercloud = put(
  cloudy(
    '#6A6394',
    both(<circle cx="20" r="10" {...inked('#FFFFFF', 3)} /> + dot(18, 1, 4) + stroke('M34 -18L8 -8', 5)) +
      shape(box(-16, 16, 32, 12, 4), '#FFFFFF', 3),
  ),
  { scale: 1.5 },
);
/**
 * It starts at 0, 0 and goes down to (-200, 530), so growing it from scale 0 lets it shoot out of
 * the cloud. With the cloud at (590, 310) the tip reaches (390, 840), near the middle of the
 * canal.
 */
export const bolt = shape('M-24 0H30L-14 150L30 140L-70 340L-34 330L-200 530L-120 370L-152 376L-66 200L-104 206Z', '#FFF06E');
