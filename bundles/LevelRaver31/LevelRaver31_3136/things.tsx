/** What is left of the household, and what it becomes. All stand on 0, 0. */
import { both, box, dot, effect, fill, limb, piece, puff, puppet, put, shadow, shape, solid, stroke, thicken, thing } from 'art';
import { times } from 'art/places/brush';

const water = '#8FD8FA';
const iron = '#8C94A4';

export const bankNote = thicken(piece('bankNote', { colour: '#FF9FB0', y: 40, scale: 0.88 }), 0.6);

// ---------------------------------------------------------------- water

export const leakyPipe = (
  <>
    {shadow(40)}
    {limb('M0 -6V-110L-12 -140L0 -170V-226Q0 -250 26 -250H40V-230', '#B07858', 24)}
    {shape(box(-26, -156, 36, 30, 5), '#F1ECDD', 4)}
    {limb('M-16 -70H16M-16 -200H16', iron, 13)}
    {limb('M18 -262V-276M4 -278H32', '#F2545B', 11)}
  </>
);
/**
 * Points to the right from the hole at 0, 0, with a loose drop beyond its tip. A negative width in
 * leaks turns it to the left.
 */
const squirt = shape('M0 0Q30 -34 62 -14Q70 0 56 2Q30 -14 0 0Z', water, 3) + shape('M68 14q12 14 4 20q-12 0 -4 -20Z', water, 3);
/**
 * The three places lie along leakyPipe, which has the same origin, so they must move with it. Each
 * list of values ends on the one it began with, so the loop closes. High is at its narrowest when
 * middle is at its widest, so the squirts do not pulse together.
 */
export const leaks = puppet({
  parts: {
    high: { art: squirt, at: [-12, -186], flip: false, size: [-0.8, 0.8] },
    middle: { art: squirt, at: [8, -120] },
    low: { art: squirt, at: [-12, -50], size: [-0.7, 0.9] },
  },
  animations: {
    animation: { duration: 0.4, parts: { high: { wide: [1, 0.7, 1] }, middle: { wide: [0.7, 1.1, 0.7] }, low: { turn: [0, 12, 0] } } },
  },
});
/**
 * The water is drawn before the sink, which covers the lower end of the stream.
 */
export const washbasin =
  shadow(50) +
  limb('M20 -140V-104', water, 12) +
  piece('sink', { colour: '#BFE8FF', scale: 0.48 }) +
  thing('tulip', { size: 56, x: -40, y: -128 });

/**
 * The collar reaches up to y -66. The scene puts the jet 62 and the plunger 60 above this origin,
 * so both start at the mouth; change the height here and those two spots must follow.
 */
export const drain = solid('M-26 0V-50H26V0Q0 12 -26 0Z', iron) + solid(box(-36, -66, 72, 22, 8), '#AAB2C0', '', 4);
/** From the drain's mouth. */
export const jet =
  solid('M-20 0Q-26 -110 -104 -184H-36Q22 -110 20 0Z', water, stroke('M0 -14Q-4 -110 -62 -176', 6, '#FFFFFF'), 5) +
  shape(puff(-76, -186, 62, 16, 10), '#DDF4FF', 5);

/**
 * Used for the broken and the whole plunger, so both have the same foot on y 0. It is joined on
 * after the handle and hides its lower end.
 */
const cup = (colour: string) => solid('M-40 0Q-42 -46 0 -50Q42 -46 40 0Z', colour) + limb('M-40 -2H40', colour, 14);
/**
 * The handle is in two pieces: a stump up to y -96 and the rest tipped over to the right. The dark
 * split comes last, as it has to lie on top of the cup.
 */
export const brokenPlunger = (
  <>
    {shadow(52)}
    {limb('M0 -46V-96', '#B9925E', 15)}
    {limb('M6 -102L52 -66', '#B9925E', 15)}
    {cup('#B8645C')}
    {shape('M6 4L12 -16L20 -10L26 -28L34 4Z', '#3C2C30', 4)}
  </>
);
export const plunger = limb('M0 -46V-142', '#FFC83D', 17) + cup('#F2484F') + fill('M-26 -18Q-24 -36 -8 -40Q-18 -30 -18 -18Z', '#FFFFFF');
export const shine = effect('sparkles', { scale: 0.4 });

// ---------------------------------------------------------------- box, table, pears

export const cardboardBox = (
  <>
    {shadow(96)}
    {solid(
      'M-80 0L-86 -60L-76 -112L70 -104L84 -52L78 0Z',
      '#D0A468',
      fill('M-14 -120H14V-64L0 -72L-14 -64Z', '#F0E0B0') +
        fill(puff(-56, -6, 44, 24, 7), '#9C7448') +
        shape(box(26, -46, 40, 28, 2), '#FFFFFF', 3) +
        stroke('M34 -37h24M34 -28h14M-86 -60l26 6', 3),
    )}
    {solid('M-76 -112L-106 -138L-26 -142L-2 -108Z', '#E0B87C', '', 4)}
    {solid('M70 -104L104 -84L84 -126L12 -134L-2 -108Z', '#E0B87C', '', 4)}
  </>
);
/**
 * The stripes and the two cross lines are one path with one half-clear stroke, so the crossings
 * get no darker than the rest; separate strokes would add up there. The stripes stand 36 apart,
 * from x -90 to 90. The top lies at y -112, which is why the scene sets both dishes 112 up.
 */
export const table = (
  <>
    {shadow(100)}
    {both(limb('M62 -70L74 -8', '#C9854C', 20))}
    {solid(
      'M-92 -112H92L104 -56Q78 -40 52 -54Q26 -38 0 -54Q-26 -38 -52 -54Q-78 -40 -104 -56Z',
      '#FFFFFF',
      stroke(`${times(6, (i) => `M${i * 36 - 90} -120V-40`)}M-110 -96H110M-110 -66H110`, 14, '#4C9BE870'),
    )}
  </>
);
/**
 * Comes last in both pictures of pears, so that its front edge hides their bases and they seem to
 * lie in it.
 */
const dish = (colour: string) => solid('M-74 -20H74Q60 2 36 2H-36Q-60 2 -74 -20Z', colour, '', 4);
/**
 * The stalk goes behind the fruit, and the pale frost with its uneven lower edge lies over the top
 * of it.
 */
const frozenPear =
  stroke('M0 -62l6 -14', 5) +
  solid(
    'M0 -64C20 -64 14 -44 26 -32C40 -4 -40 -4 -26 -32C-14 -44 -20 -64 0 -64Z',
    '#5C4448',
    dot(8, -28, 7, '#9DB878') + fill('M-20 -66H20V-52l-8 8l-6 -8l-8 10l-6 -10H-20Z', '#DDF4FF'),
    4,
  );
export const rottenPears =
  put(frozenPear, { x: -34, turn: -10 }) + put(frozenPear, { x: 30, turn: 12 }) + thing('worm', { size: 44, y: -50 }) + dish('#B8B8B0');
/**
 * Has the same dish shape and origin as the rotten ones, so in the scene it covers their place on
 * the table.
 */
export const freshPears =
  thing('pear', { size: 80, y: -74 }) +
  thing('pear', { size: 76, x: -40, y: -44, turn: -14 }) +
  thing('pear', { size: 76, x: 40, y: -44, turn: 14 }) +
  dish('#FFC83D');

// ---------------------------------------------------------------- the pram: its hood, and all that lies before that

const wheel = (x: number, colour: string) =>
  <circle cx={x} cy="-24" r="22" fill={colour} stroke="#3B1B20" stroke-width="7" /> + dot(x, -24, 6);
/**
 * Old and new pram share this outline, so one can replace the other without a shift. Its upper
 * edge at y -112 is where both hoods end.
 */
const cradle = 'M-78 -112H72Q72 -46 20 -46H-26Q-78 -46 -78 -112Z';
/**
 * Carries the shadow for the whole pram, because the hood is the part painted first. The pram
 * bodies have none, so a body shown without its hood would stand there without a shadow.
 */
export const tornHood =
  shadow(84) +
  stroke('M-4 -112L-56 -168M-4 -112V-190', 6) +
  solid('M-78 -112Q-80 -150 -56 -168L-52 -144L-34 -142L-36 -122L-4 -112Z', '#8C8CA8');
/**
 * The crate at x 38 stands in for the second wheel: it is 44 wide, as a wheel is, and has its
 * middle where newPram has that wheel.
 */
export const oldPram = (
  <>
    {limb('M68 -104L86 -150L102 -138', iron, 11)}
    {solid(cradle, '#A8A0B8', shape(box(-40, -96, 32, 28, 2), '#E8C860', 4) + stroke('M30 -112l-8 20l14 14', 4))}
    {wheel(-42, '#C8C0B8')}
    {put(shape(box(-22, -22, 44, 44, 3), '#C0603F') + dot(0, 0, 6), { x: 38, y: -24, turn: 8 })}
  </>
);
/**
 * The teddy is drawn before the hood, and the pram's body comes later still, so he looks out from
 * between the two.
 */
export const newHood =
  shadow(84) +
  thing('teddy', { size: 84, x: 24, y: -132 }) +
  solid('M-78 -112A76 80 0 0 1 -4 -194V-112Z', '#B08CF0', stroke('M-4 -112L-58 -170', 4, '#7C5CC0'));
export const newPram = (
  <>
    {limb('M68 -104L84 -156H104', '#FFC83D', 12)}
    {solid(cradle, '#C8A8FF', thing('star', { size: 40, y: -78 }))}
    {limb('M-78 -112H72', '#FFFFFF', 15)}
    {wheel(-42, '#FFC83D')}
    {wheel(38, '#FFC83D')}
  </>
);
