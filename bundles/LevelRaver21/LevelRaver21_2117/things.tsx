/** What opens doors. */
import { bold, both, box, colours, dot, fill, inked, inside, limb, put, shape, solid, star, stroke, thing } from 'art';
import { tileSide } from './slidingLock';

/**
 * The notch and the tip both lie on x = 0, and 0, 0 is roughly the middle, since the sliding lock
 * cuts the heart into quarters along these two lines. Moving the drawing would make the four parts
 * uneven.
 */
export const heart = solid(
  'M0 104C-190 -10 -96 -150 0 -62C96 -150 190 -10 0 104Z',
  colours.red,
  stroke('M-84 -30Q-84 -66 -52 -68', 12, '#FFC9CE'),
  12,
);
export const lips = (
  <>
    {solid(
      'M-62 0C-50 -44 -18 -48 0 -28C18 -48 50 -44 62 0C50 56 -50 56 -62 0Z',
      '#F03A5A',
      stroke('M-22 22Q-6 30 10 26', 7, '#FFB8C6'),
      6,
    )}
    {stroke('M-62 0Q-30 -8 0 2Q30 -8 62 0', 5)}
  </>
);
/** A cushion, with its stitched seam. */
export const peach = (
  <>
    {shape('M0 -44Q10 -78 48 -68Q36 -40 0 -44Z', colours.green, 5)}
    {solid(
      'M0 -42C-84 -76 -96 62 -22 54Q-6 52 0 46Q6 52 22 54C96 62 84 -76 0 -42Z',
      '#FFA08A',
      stroke('M-48 -18Q-56 0 -50 14', 8, '#FFE0C8') + dot(36, 12, 20, '#FF7F86'),
    )}
    {stroke('M0 -42Q-12 0 0 46', 5)}
    {both(<path d="M12 -34C66 -52 76 48 20 44" fill="none" stroke="#C9505A" stroke-width="3" stroke-dasharray="7 6" />)}
  </>
);

export const key = (turn: number) => thing('oldKey', { size: 104, turn });
/** Its mouthpiece is on the left. */
export const horn = (
  <>
    {limb('M-26 14V52', '#4A4668', 20)}
    {solid('M-58 -16L-20 -20L50 -52V52L-20 20L-58 16Z', '#FFFFFF', fill('M-70 -30H-20V30H-70Z', colours.red))}
    <ellipse cx="52" rx="16" ry="54" {...inked(colours.red)} />
  </>
);
export const noise = stroke('M0 -34q16 34 0 68M22 -54q26 54 0 108', 8, '#FFFFFF');
/**
 * The ears come first, so that the case, which begins at -56, covers their open ends at -50. The
 * three small squares step by 16.5 and are 13 wide, and so fill -23 to 23 evenly.
 */
export const phone = (
  <>
    {both(shape('M10 -50C6 -88 34 -88 28 -50Z', colours.pink, 5))}
    {shape(box(-36, -56, 72, 116, 14), colours.pink)}
    {shape(box(-28, -46, 56, 88, 7), '#39407E', 3)}
    {fill(box(-10, -46, 20, 7, 3), colours.pink)}
    {bold(heart, { scale: 0.16, y: -12 })}
    {[colours.mint, colours.yellow, colours.blue].map((colour, i) => fill(box(-23 + i * 16.5, 22, 13, 13, 4), colour))}
    {dot(0, 50, 4, '#FFFFFF')}
  </>
);
/**
 * The one iris for the lens, the box of lenses and the face, so that all of them show the same
 * eye. The eye scanner in doors.tsx draws its own in the same violet, and a new colour has to be
 * set there as well.
 */
const iris = dot(0, 0, 20, '#B455E0') + dot(0, 0, 10) + dot(-7, -8, 6, '#FFFFFF') + dot(8, 8, 3, '#FFFFFF');
export const lens = <circle r="22" {...inked('#FFFFFF', 4)} /> + iris;
export const contacts =
  shape(box(-60, -14, 120, 28, 12), '#FFFFFF', 5) + both(put(<circle r="31" {...inked('#CFF0FF', 5)} /> + lens, { x: 34 }));
export const lensBox =
  solid(box(-56, -30, 112, 76, 8), '#B98CF5') + shape('M-36 14Q0 -20 36 14Q0 48 -36 14Z', '#FFFFFF', 4) + put(iris, { y: 14, scale: 0.7 });
export const lensBoxLid =
  solid(box(-64, -46, 128, 28, 8), '#9B6BE8', '', 4) + both(shape('M0 -46C20 -84 56 -56 0 -46Z', colours.yellow, 5));
/** For a face. */
export const lovelyEyes = both(
  put(<ellipse rx="33" ry="36" {...inked('#FFFFFF', 5)} /> + put(iris, { scale: 1.35 }) + stroke('M18 -30l10 -12M28 -18l14 -8', 5), {
    x: 36,
    y: -2,
  }),
);

/**
 * Bit, chuck and body share the axis y = -20, and the bit points to the right. The body is drawn
 * last and hides where the handle and the chuck join it.
 */
export const drill = (
  <>
    {limb('M54 -20H112', '#C5CCDC', 14)}
    {stroke('M74 -26l6 12M88 -26l6 12M102 -26l6 12', 3)}
    {solid('M-40 0H0L-8 50H-48Z', '#4A4668', '', 4)}
    {shape(box(-60, 44, 72, 22, 7), colours.red)}
    {shape('M34 -38L62 -32V-8L34 -2Z', '#4A4668')}
    {solid(box(-62, -48, 104, 56, 20), colours.red, stroke('M-44 -34v24M-32 -34v24M-20 -34v24', 4))}
  </>
);
export const sparks = shape(star(9, 54, 0.4, 0.35), colours.yellow, 4) + fill(star(7, 24, 0.5), '#FFFFFF');
export const alarmLight = (
  <>
    {stroke('M-60 -50l-34 -14M-40 -86l-22 -28M0 -100v-34M40 -86l22 -28M60 -50l34 -14', 10, '#FF3B4B')}
    {solid('M-42 0V-36C-42 -96 42 -96 42 -36V0Z', '#FF3B4B', stroke('M-22 -30Q-24 -54 -8 -60', 8, '#FFD0D0'))}
    {shape(box(-54, -6, 108, 22, 8), '#4A4668')}
  </>
);

// ---------------------------------------------------------------- the wallet

export const wallet =
  solid(box(-36, -44, 72, 80, 10), '#A9643A', '', 5) + shape(box(8, -16, 34, 26, 9), '#7A4226', 4) + dot(20, -3, 5, colours.yellow);
/**
 * The cards step down by 32 but are 60 high, so each covers the lower 28 of the one before, and
 * the pocket at y 30 hides the foot of the last. The right pocket has its middle at 75, 2; the
 * scene lays the small photo at 76, 2 from the wallet, so these two go together.
 */
export const openWallet = (
  <>
    {solid(box(-150, -90, 300, 180, 20), '#A9643A')}
    {stroke('M0 -90V90', 5)}
    {[colours.blue, colours.yellow, colours.mint].map((colour, i) => shape(box(-132, -68 + i * 32, 114, 60, 8), colour, 4))}
    {shape(box(-138, 30, 126, 48, 8), '#8A4E2C', 4)}
    {shape(box(16, -72, 118, 148, 8), '#8A4E2C', 4)}
  </>
);
/** Candles in the shape of her birthday. */
const candles =
  limb('M-44 -44H-70V-24C-36 -34 -36 6 -70 0', '#4C9BE8', 11) +
  limb('M-14 -36C-10 -54 24 -46 10 -24L-14 0H16', '#4C9BE8', 11) +
  limb('M56 -46C36 -46 36 0 56 0S76 -46 56 -46Z', '#4C9BE8', 11) +
  <circle cx="-30" r="6" {...inked('#4C9BE8', 3)} />;
/**
 * The border is 16 wide at the top and the sides but 34 at the bottom. The coloured ground is a
 * little larger than the window, 240 by 280 against 228 by 270, so that no white shows at its
 * edges once it is cut.
 */
export const framed = (art: string, colour: string) =>
  shape(box(-130, -160, 260, 320, 10), '#FFFFFF') + inside(box(-114, -144, 228, 270, 4), fill('M-120 -150H120V130H-120Z', colour), art);
/**
 * The waves of the icing are 33, 33, 34, 33, 33 and 34 wide, together 200, exactly the width of
 * the cake.
 */
export const birthdayCake =
  solid(box(-100, 4, 200, 60, 12), '#FF8FB1', stroke('M-100 14q17 24 33 0t33 0t34 0t33 0t33 0t34 0', 12, '#FFFFFF')) + candles;

// ---------------------------------------------------------------- the sliding lock

export const lockPanel = (
  <>
    {solid(box(-184, -190, 368, 490, 34), '#FFF3DC')}
    {shape(box(-158, -158, 316, 316, 12), '#4A3560')}
    {put(
      shape(box(-50, -50, 100, 100, 8), '#FFE08A', 4) +
        bold(heart, 0.38) +
        shape('M0 -50H50V0H0Z', '#4A3560', 4) +
        stroke('M0 0V50M-50 0H0', 3),
      { x: -84, y: 228 },
    )}
  </>
);
/** The part of the heart that belongs in this cell. */
export const tile = (row: number, column: number) => {
  // A tile is 146 wide in a cell of 150, which leaves a gap of 4. The heart is shifted the
  // opposite way from the cell: for row 1, column 1 it moves by 75 to the right and 75 down, and
  // the tile's window then shows its top left quarter. The sum for y looks like that in placeOf,
  // but here y counts downwards and there upwards.
  const face = box(-73, -73, 146, 146, 10);
  return (
    inside(face, fill(face, '#FFE08A'), put(heart, { x: (1.5 - column) * tileSide, y: (1.5 - row) * tileSide, scale: 1.15 })) +
    stroke(face, 5)
  );
};
/**
 * The arc goes the long way round, against the clock, and the arrow's corner at 24, -10 sits on
 * its start.
 */
export const resetButton = <circle r="48" {...inked(colours.blue)} /> + stroke('M22 -12A25 25 0 1 0 22 14M24 -32V-10H2', 8, '#FFFFFF');
