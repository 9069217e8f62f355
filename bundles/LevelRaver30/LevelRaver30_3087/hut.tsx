/** The round hut from inside, in boulders and in gingerbread, and what is fixed to its wall. */
import { animal, around, both, box, dot, effect, fill, inside, limb, person, puff, put, shape, solid, stroke, thing, wash } from 'art';
import { band, brushwork, dice, halo, oval, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { digits } from 'art/things/digits';
import { girl } from './family';
import { cane, cherry, chocolate, dripping, icing, sponge, sprinkles, strawberry, sweets, swirl } from './sugar';

const stick = '#80603C';

// ---------------------------------------------------------------- from the stage's upper left corner

const floor = 'M-175 900Q375 690 925 900V1534H-175Z';
/** Courses of a round wall bend away from the eye's height. */
const bend = (x: number, y: number) => y + ((x - 375) / 550) ** 2 * (y - 560) * 0.42;

/**
 * Painted from back to front: the dark band, the stones, the floor, then straw strokes and light.
 * The floor must follow the stones, because its upper edge rises to 795 in the middle while the
 * lowest course is centred on 840 there, and the floor hides the overlap.
 */
export const boulders = painted('day', 'indoors', () => {
  const roll = dice(5);
  return (
    <>
      {band(100, 900, '#34382C')}
      {times(88, (i) => {
        // Eleven stones make a course, eight courses in all, and odd courses move by half a step,
        // 56, to break the joints. Stone 12 lies in row 1, column 1, at x 112 - 200 + 56 = -32.
        const row = Math.floor(i / 11);
        const x = (i % 11) * 112 - 200 + (row % 2) * 56;
        // Rounding down gives an index from 0 to 3, so the roll has to stay below 4; a full 4
        // would find no colour.
        const colour = ['#8C9078', '#787C6C', '#9C9880', '#6C7864'][Math.floor(roll(0, 4))];
        const stone =
          fill(box(-53, -38, 106, 76, roll(24, 36)), wash([colour, [colour, 0.55], '#50544C'])) +
          stroke('M-34 -20q14 -10 36 -8', 6, '#FFFFFF28');
        // The green halo joins stones 0, 7, 14 and so on before they are placed, so it moves and
        // turns with its stone. A stone at x 375 keeps its height, while at x -200 the top course
        // rises from 280 to about 151.
        return put(stone + (i % 7 === 0 ? halo(10, -24, 44, '#88B040', 0.9, 20) : ''), {
          x,
          y: bend(x, row * 80 + 280),
          turn: roll(-5, 5),
        });
      })}
      {fill(floor, wash(['#443828', '#8C7448']))}
      {brushwork(-175, 900, 1100, 600, ['#C8A860', '#34281C'])}
      {stroke(
        times(40, () => `M${roll(-170, 900)} ${roll(920, 1500)}l${roll(20, 40)} ${roll(-14, 14)}`),
        3,
        '#D8B86890',
      )}
      {halo(380, 800, 420, '#FFF0C0', 0.3) + halo(380, 1120, 440, '#F0D890', 0.4, 170)}
      {vignette(0.45)}
    </>
  );
});

/**
 * The strawberry stroke follows the upper edge of the floor with the same curve written out again,
 * so a change to one must be made in the other. The twelve petals are squashed to 0.56 of their
 * height to lie flat, and are clipped to the floor.
 */
export const gingerbread = painted('day', 'indoors', () => (
  <>
    {band(100, 900, wash(['#C8702C', '#F0A850']))}
    {times(70, (i) => {
      // Ten swags make a row. Ten is a multiple of the five colours, so i alone would repeat one
      // colour down a column; adding row shifts it by one. Swag 10, the first of row 1, gets
      // sweets[1], where the one above has sweets[0].
      const row = Math.floor(i / 10);
      const x = (i % 10) * 120 - 200 + (row % 2) * 60;
      // The bend is taken at the middle of the swag only. Each swag stays level, so near the sides
      // the ends of neighbours differ a little in height.
      const y = bend(x, row * 84 + 300);
      return (
        stroke(`M${x - 60} ${y}q60 84 120 0`, 8, '#FFF4DCC0') + dot(x, y + 4, 13, sweets[(i + row) % 5]) + dot(x - 4, y, 4, '#FFFFFFB0')
      );
    })}
    {inside(
      floor,
      band(760, 780, '#FFF4E4'),
      <g transform="translate(375 1040) scale(1 0.56)">{around(12, fill('M0 0Q300 -260 1100 -140V160Q360 -160 0 0Z', '#84E0C8'))}</g>,
    )}
    {stroke('M-175 900Q375 690 925 900', 26, strawberry)}
    {vignette(0.2)}
  </>
));

/**
 * The lower edge sags from 260 at the sides to 340 in the middle. The beam in the thatched version
 * repeats this curve and has to change with it.
 */
const roof = 'M-175 -200H925V260Q375 420 -175 260Z';
/**
 * Nine rafters fan out from one point above the picture to feet 190 apart at y 400: x -385 for the
 * first, 375 for the middle one, 1135 for the last.
 */
const spokes = times(9, (i) => `M375 -420L${i * 190 - 385} 400`);
/**
 * Drawn twice, once as sky and once as a rim over it, so the torn edge always fits the opening.
 */
const hole =
  'M226 290L246 258L232 226L270 232L284 188L312 212L346 180L356 218L400 214L384 250L410 284L368 288L352 314L316 298L280 316L266 290Z';
export const thatch = painted('day', 'indoors', () => {
  const roll = dice(2);
  const straws = (colour: string) =>
    stroke(
      times(130, () => {
        // Straws may start as low as 330 and are 60 long, so many cross the edge and the clip to
        // the roof trims them. They lean outwards like the rafters: none at x 375, 45 to the right
        // at x 915.
        const [x, y] = [roll(-175, 925), roll(-200, 330)];
        return `M${x} ${y}l${(x - 375) / 12} 60`;
      }),
      5,
      colour,
    );
  return (
    <>
      {inside(roof, band(-200, 560, wash(['#44301C', '#B88C3C'])), straws('#E0B85880'), straws('#50341C70'), stroke(spokes, 22, '#543C28'))}
      {stroke('M-175 260Q375 420 925 260', 26, '#604428')}
      {solid(hole, '#88C4F0', fill(puff(346, 244, 30, 10, 7), '#FFFFFF') + stroke(hole, 12, '#44301C'), 0)}
      {stroke(
        'M250 216l10 34M266 214l6 36M308 196l2 38M322 192l-2 28M368 204l-8 26M398 246l-26 10M228 262l30 8M254 296l-4 44M268 298l4 34M358 300l6 40M374 292l12 32',
        6,
        '#E0B858',
      )}
      {limb('M292 176L284 246l12 14', '#80603C', 14)}
    </>
  );
});
/**
 * Sixteen tongues of 72 span 1152, from x -190 to 962, which covers the full width. The icing
 * begins at 118 but is painted first, so the pink box hides it down to 290; the strawberries at
 * 286 then cover that seam.
 */
export const icedRoof = painted('day', 'indoors', () => (
  <>
    {fill(dripping(-190, 318, 16, 72), icing)}
    {inside(
      box(-175, -200, 1100, 490, 0),
      band(-200, 500, wash(['#E85C94', '#FFB4D0'])),
      stroke(spokes, 40, '#FFE4EE'),
      sprinkles(-175, -200, 1100, 480, 110),
    )}
    {times(15, (i) => put(thing('strawberry', { size: 56 }), { x: i * 78 - 170, y: 286 }))}
  </>
));

export const drop = shape('M0 -70Q52 10 32 34T-32 34Q-52 10 0 -70Z', '#8CD8FF', 11);
export const splash = both(stroke('M24 -6q16 -26 36 -14M14 -16q6 -22 18 -26', 6, '#A8E4FF'));
export const puddle =
  shape('M-70 0Q-80 -20 -30 -18Q10 -30 50 -16Q92 -10 64 8Q0 24 -70 0Z', '#8CC8E8', 4) + stroke('M-36 -4h40', 4, '#FFFFFF');
export const gust =
  stroke('M0 0q50 -20 90 0t40 -20q-10 -16 -24 -4M6 28q40 0 76 22', 6, '#F0FAFF') + dot(110, 34, 5, '#FFFFFF') + dot(50, -26, 5, '#FFFFFF');

// ---------------------------------------------------------------- the door stands on 0, 0

const arch = 'M-84 10V-300Q-84 -390 0 -390T84 -300V-14Z';
/**
 * The opening is a closed shape, while the frame repeats the arch without closing it, so no bar
 * crosses the threshold. The remainder scatters the snow between x -74 and 75 without dice: -74,
 * -15, 44, -47, 12 and so on.
 */
export const doorway =
  solid(
    arch,
    '#A8D0F0',
    thing('fir', { size: 110, x: 44, y: -200 }) +
      fill('M-90 -150Q0 -180 90 -140V20H-90Z', '#F4FAFF') +
      times(9, (i) => dot(((i * 59) % 150) - 74, -370 + i * 24, 5, '#FFFFFF')),
    0,
  ) + limb('M-84 10V-300Q-84 -390 0 -390T84 -300V-14', stick, 16);
/** Half open, its hinges at 0, 0. */
export const brokenDoor =
  solid('M2 -120V-330L30 -356V-136L18 -146L12 -110Z', '#B8945C', '', 4) +
  solid('M32 -170V-362L62 -372V-190L48 -160Z', '#A07C4C', '', 4) +
  solid('M0 -316L66 -330V-310L0 -296ZM0 -216L66 -226V-206L0 -196Z', stick, '', 3) +
  limb('M8 -120V0', '#B8945C', 12) +
  dot(52, -266, 6);
/**
 * Three columns by six rows, evenly placed about x 0. Piece 4 falls in column 1, row 1, at x -22,
 * y -320.
 */
const squares = times(18, (i) => shape(box((i % 3) * 52 - 74, Math.floor(i / 3) * 64 - 384, 44, 56, 6), '#9C5C3C', 3));
export const chocolateDoor =
  solid(arch, chocolate, squares + shape('M-90 -90L-56 -116L-30 -92L4 -122L36 -98L90 -130V20H-90Z', '#FFD860', 4)) +
  cane('M-84 10V-300Q-84 -390 0 -390T84 -300V-14', 20) +
  solid(
    oval(0, -270, 50),
    '#C8E8FF',
    thing('fir', { size: 54, x: 18, y: -272 }) + fill('M-50 -246Q0 -260 50 -244V-210H-50Z', '#FFFFFF'),
    0,
  ) +
  shape(oval(52, -170, 15), sweets[2], 5);
/**
 * Its radius of 46 leaves a margin of 4 inside the round pane of the chocolate door, where the
 * scene places it.
 */
export const peeking = inside(oval(0, 0, 46), animal('dachshund', { crop: 'head', face: 'crying', scale: 0.52, y: 10 }));
/**
 * Only the frame and the narrow leaf on the left are painted. The opening stays empty, so the
 * doorway that the scene puts at the same spot shows through.
 */
export const openDoor =
  cane('M-84 10V-300Q-84 -390 0 -390T84 -300V-14', 20) +
  solid(
    'M-84 10V-330L-48 -380V40Z',
    chocolate,
    stroke('M-84 -260L-48 -290M-84 -190L-48 -210M-66 -360V0', 3) + fill('M-90 -100H-40V50H-90Z', '#FFD860'),
    4,
  );

// ---------------------------------------------------------------- on the wall, around their middles

export const windowHole =
  solid(
    oval(0, 0, 70),
    '#A8D0F0',
    fill('M-80 30Q0 6 80 34V80H-80Z', '#F4FAFF') + dot(-30, -26, 5, '#FFFFFF') + dot(34, -10, 5, '#FFFFFF'),
    0,
  ) + limb(`${oval(0, 0, 70)}M0 -70V70M-70 0H70`, stick, 13);
export const windowPaper = shape('M0 -60L34 -50L24 -24L38 -6L22 14L32 44L0 58Z', '#F0E4C0', 4);
/**
 * A radius of 94 hides the old window completely, as that reaches 70 plus half of its 13 wide
 * frame. The pane follows the sprinkles to cover those that land in the middle.
 */
export const doughnutWindow =
  shape(oval(0, 0, 94), sponge) +
  shape(puff(0, 0, 72, 72, 13), strawberry, 4) +
  sprinkles(-56, -64, 112, 122, 34) +
  solid(oval(0, 0, 42), '#B8E4FF', fill('M-50 16Q0 2 50 18V50H-50Z', '#FFFFFF'), 0) +
  stroke('M0 -42V42M-42 0H42', 5);

export const candle =
  halo(0, -34, 64, '#FFD070', 0.7) +
  effect('flame', { scale: 0.17, y: -18 }) +
  solid('M-13 -14H13V18Q26 22 24 28H-24Q-26 20 -13 18Z', '#F8ECD0', '', 4) +
  solid('M-38 28H38L26 42H-26Z', stick, '', 4);
export const iceCreamLamp =
  halo(0, -24, 110, '#FFF4A0', 0.9) +
  solid('M-28 -2H28L0 62Z', sponge, stroke('M-22 0L10 40M0 0L18 22M22 0L-10 40M0 0L-18 22', 3, '#B87838'), 4) +
  put(swirl('#FFF080'), { scale: 0.6 }) +
  stroke('M-44 -48l-14 -10M44 -48l14 -10M-52 -18h-14M52 -18h14', 5, '#FFFFFF');

export const oldCalendar = put(
  stroke('M-24 -50L0 -68L24 -50', 3) +
    solid(
      'M-44 -50H44V26L30 30L22 52H-44Z',
      '#E8DCB8',
      fill('M-44 -50H44V-26H-44Z', '#B8604C') + digits(31, { y: 8, scale: 0.9, colour: '#70604C' }),
      5,
    ) +
    both(dot(22, -38, 4)),
  { turn: 7 },
);
/**
 * Eight pieces in a grid of nine: the ninth would start at x 19, y 29, where the corner of the
 * sheet is cut away. Odd pieces are chocolate, and 0, 2, 4 and 6 take sweets 0, 2, 4 and 1.
 */
export const chocolateCalendar =
  solid(
    'M-54 -58H54V18Q34 14 36 34Q16 32 20 58H-54Z',
    icing,
    fill('M-54 -58H54V-32H-54Z', sweets[4]) +
      times(8, (i) => shape(box((i % 3) * 32 - 45, Math.floor(i / 3) * 27 - 25, 26, 21, 5), i % 2 ? chocolate : sweets[i % 5], 3)),
    5,
  ) + both(stroke('M26 -68V-48', 7));

const likeness = (face: 'happy' | 'laughing') => person({ ...girl, face, crop: 'bust', scale: 0.34, y: 50 });
const frame = box(-46, -52, 92, 104, 4);
/**
 * The brown tint is laid over the portrait, not under it, so that it ages the face as well. The
 * frame comes last and covers the tint's edge.
 */
export const oldPhoto = put(solid(frame, '#D8C8A0', likeness('happy') + fill(frame, '#C8A868', 0.35), 0) + limb(frame, stick, 10), {
  turn: -7,
});
export const biscuitPhoto = solid(frame, '#C8F0FF', likeness('laughing'), 0) + cane(frame, 15) + cherry(42, -52, 11);
