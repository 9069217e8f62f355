/** What they could not leave behind, and who has it now. Things lie around 0, 0. */
import { animal, bold, both, box, dot, fill, inked, limb, piece, put, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';

const gold = '#FFCB2E';
/**
 * Turn 0 is the lowest link, at 0, 24, and half a circle on is the highest, at 0, -68. The ring is
 * an ellipse 44 wide and 46 high to each side of its middle.
 */
const link = (turn: number) =>
  <circle cx={44 * Math.sin(turn)} cy={46 * Math.cos(turn) - 22} r={11} {...inked(gold, 4)} /> +
  dot(44 * Math.sin(turn), 46 * Math.cos(turn) - 22, 3.5);
/**
 * Added last to both chains, so that it covers the links at the bottom.
 */
const medal = <circle cy={46} r={25} {...inked(gold, 5)} /> + shape('M-9 37H9V55H-9Z', '#C98A14', 3);
/**
 * The turns run from -1.68 to 1.68, evenly about the lowest link. That ends a little above the
 * sides and leaves the top open, where the neck is.
 */
export const wornChain = times(9, (i) => link((i - 4) * 0.42)) + medal;
/**
 * 15 steps of 0.419 make 6.285, about one full circle, so the ring closes without a gap. Another
 * number of links needs another step.
 */
export const chain = times(15, (i) => link(i * 0.419)) + medal;

/**
 * The keys fill rows of three: key 5 is in column 2 and row 1, which puts it at 13, 13.
 */
export const phone =
  limb('M-12 -50V-92', '#3A3560', 11) +
  solid(box(-27, -56, 54, 112, 10), '#5A5684', '', 5) +
  shape(box(-17, -42, 34, 24, 4), '#A8F08C', 3) +
  times(9, (i) => dot(-13 + (i % 3) * 13, -2 + Math.floor(i / 3) * 15, 4.5, '#FFFFFF'));
/**
 * The weights are drawn for the right end only and mirrored. The large one comes second and covers
 * the inner edge of the small one, as they overlap from 46 to 50.
 */
export const dumbbell =
  limb('M-50 0H50', '#C9D6EE', 14) +
  both(solid(box(46, -26, 20, 52, 7), '#4A4674', '', 4) + solid(box(24, -38, 26, 76, 8), '#5A5684', '', 5));
/**
 * The octopus among the finders has a laptop of its own, drawn at size 62, so a change here
 * doesn't reach it.
 */
export const laptop = thing('laptop', { size: 116 });
/**
 * Worn, in the hand and with its finder it is this same drawing, so a change shows in all three
 * places.
 */
export const parcel =
  solid(box(-60, -42, 120, 84, 6), '#E0A868', fill('M-11 -46H11V-6H-11Z', '#FFF0C8')) +
  shape(box(16, 6, 32, 24, 2), '#FFFFFF', 3) +
  stroke('M24 12v12M31 12v12M40 12v12M-40 28V6m-8 8l8 -8l8 8', 3.5);
export const fridge = bold(piece('fridge', { colour: '#BFE8FF' }), { scale: 0.5, y: 122 });
/**
 * Drawn from back to front: the seat spans -20 to -3 and has to follow the bowl, whose upper edge
 * at -6 it covers.
 */
export const toilet =
  solid(box(6, -104, 52, 96, 10), '#FFFFFF') +
  shape(box(0, -112, 64, 18, 7), '#FFFFFF') +
  dot(22, -78, 6, '#8C96BE') +
  solid('M-58 -6H56C56 24 40 30 36 36L42 66H-26L-18 38C-46 32 -58 16 -58 -6Z', '#FFFFFF') +
  shape('M2 -14L-8 -92Q-22 -98 -24 -82L-12 -14Z', '#8FD0F0', 5) +
  shape(box(-64, -20, 76, 17, 8), '#8FD0F0', 5);
/**
 * Each cross is one path with a jump in it: from 14, -30 down to 28, -16, up to 28, -30 without
 * drawing, then down to 14, -16.
 */
export const book =
  solid(
    box(-38, -48, 76, 96, 6),
    '#FFFFFF',
    stroke('M-22 -22H8M-22 -2H4M-22 18H10', 4, '#7C86AE') + fill('M-40 -50H-28V50H-40Z', '#4C9BE8'),
    5,
  ) + stroke('M14 -30l14 14m0 -14l-14 14M14 -6l14 14m0 -14l-14 14M16 18l12 14m0 -14l-12 14', 4.5, '#E8323F');
/**
 * Two columns and three rows: piece 3 is in column 1 and row 1, at 2, -13. The athlete's shirt
 * shows the same two by three pattern, so the two should be changed together.
 */
export const chocolate =
  solid(box(-42, -48, 84, 96, 8), '#6B3A24', '', 4) +
  times(6, (i) => shape(box(-35 + (i % 2) * 37, -41 + Math.floor(i / 2) * 28, 33, 25, 4), '#9A5A34', 3));

const satchel = '#FF7A3C';
/**
 * The flap is a drawing of its own, because it vanishes when the book comes out. The scene puts
 * both on the same point, so they have to share their 0, 0.
 */
export const schoolbag = solid(box(-50, -34, 100, 76, 14), satchel) + shape(box(-30, 6, 60, 26, 8), '#FFD34E', 4);
/** Its pages keep it from closing. */
export const flap =
  put(shape(box(-34, -18, 68, 30, 3), '#FFFFFF', 4) + stroke('M-22 -8H20', 3, '#7C86AE'), { x: 6, y: -42, turn: 8 }) +
  solid('M-52 -36H52V-12Q0 14 -52 -12Z', '#E8583A', '', 4) +
  shape(box(-9, -12, 18, 22, 4), gold, 4);

const green = '#6CCB4E';
/** Standing on 0, 0. */
export const frogSuit = (
  <>
    {both(solid('M14 -70H58V-22L82 0H8Z', green) + limb('M52 -196Q92 -160 82 -118', green, 32))}
    {solid('M0 -236C90 -236 96 -48 0 -48S-90 -236 0 -236Z', green, fill('M0 -200C58 -200 62 -62 0 -62S-58 -200 0 -200Z', '#F6F4B8'))}
    {stroke('M0 -206V-66', 5) +
      stroke(
        times(8, (i) => `M-7 ${-172 + i * 14}h14`),
        3,
      ) +
      shape(box(-8, -200, 16, 26, 6), '#C9D6EE', 4)}
    {both(<circle cx={44} cy={-338} r={33} {...inked(green)} />)}
    {solid('M0 -340C112 -340 116 -212 0 -212S-112 -340 0 -340Z', green)}
    {both(<circle cx={44} cy={-338} r={21} {...inked('#FFFFFF', 4)} /> + dot(50, -342, 9) + dot(66, -276, 11, '#FF8FB1'))}
    {shape('M-50 -290Q0 -278 50 -290C48 -228 -48 -228 -50 -290Z', '#3A1B30')}
    {both(<circle cx={14} cy={-266} r={11} fill="#FFFFFF" stroke="#FFCB2E" stroke-width={3} /> + dot(13, -265, 5))}
  </>
);

/**
 * The numbers go by position: scale, x, y, turn. The phone's 0.54, 2, 2, 16 is therefore a shift
 * of 2, 2 and a turn of 16.
 */
const small = (art: string, scale: number, x = 0, y = 0, turn = 0) => bold(art, { scale, x, y, turn });
/**
 * It looks to the left, with its eye at -24, -8 and its tail from 34 on. What is worn comes last
 * and lies over the fish. The finders count on these places: the spectacles of the book's finder
 * are a ring of 15 about that very eye of 10.
 */
const carp = (colour: string, worn = '') =>
  shape('M34 0L66 -26Q58 0 66 26Z', colour, 4.5) +
  shape('M-6 -26Q14 -48 26 -18Z', colour, 4.5) +
  shape('M-50 0C-40 -40 24 -38 42 0C24 38 -40 40 -50 0Z', colour, 5) +
  <circle cx={-24} cy={-8} r={10} {...inked('#FFFFFF', 3)} /> +
  dot(-26, -8, 4.5) +
  stroke('M-46 8Q-36 18 -26 12', 3.5) +
  worn;
export const poorCarp = carp('#9CC8D0');

/**
 * Only the right eye is drawn; the left one is its mirror image, so the pair is centred on 0 and
 * can be put on as one piece.
 */
const stalkEyes = both(stroke('M4 0L10 -18', 4) + <circle cx={11} cy={-22} r={9} {...inked('#FFFFFF', 3)} /> + dot(10, -22, 4));

/** The new owners, by what they got. */
export const finders = {
  Goldchain: carp('#FF8A4A', small(wornChain, 0.56, 0, 12, -10) + shape('M-46 -18H-8V-6Q-26 8 -42 -6Z', '#2B2A52', 3)),
  gayFace: carp(
    '#FFFFFF',
    <circle cx={-50} cy={-2} r={11} {...inked('#EE3040', 4)} /> +
      ['#FF5F7A', '#FFD83A', '#4C9BE8'].map((colour, i) => <circle cx={-26 + i * 18} cy={-34} r={12} {...inked(colour, 4)} />).join('') +
      stroke('M-44 12Q-32 24 -20 12', 6, '#EE3040'),
  ),
  book: carp('#FFD34E', <circle cx={-24} cy={-8} r={15} {...inked('none', 4)} />) + small(book, 0.56, -66, 12, -14),
  chocolate: thing('blowfish', { size: 84 }) + small(chocolate, 0.44, -46, 16, -30),
  cellphone: carp('#C89CF2', small(phone, 0.54, 2, 2, 16)),
  iceBox: small(fridge, 0.5, -18, -60) + animal('penguin', { face: 'laugh', scale: 0.4, x: 34 }),
  fitnessequipment: thing('crab', { size: 88, y: -32 }) + small(dumbbell, 0.74, 0, -76),
  work: thing('octopus', { size: 96, y: -52, x: 12 }) + thing('laptop', { size: 62, x: -26, y: -22 }),
  bag:
    shape('M-44 -46Q-24 -56 -22 -22H34L54 0H-30Q-52 -4 -44 -46Z', '#F6D878', 4.5) +
    put(stalkEyes, { x: -37, y: -48 }) +
    small(parcel, 0.52, 14, -42, 6),
  wa:
    small(frogSuit, 0.3, 20, 0, 10) + animal('frog', { face: 'happy', scale: 0.36, x: -32 }) + thing('heart', { size: 28, x: -34, y: -80 }),
  toilet: small(toilet, 0.6, 6, -40) + put(carp('#FF8FB1'), { x: -16, y: -78, turn: 70, scale: 0.6 }),
};
