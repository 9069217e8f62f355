/** What a candidate's arms do in each test, over the jacket: as all of them pass it, and as one fails. */
import { animal, both, box, colours, effect, fill, inked, limb, put, shadow, shape, skins, solid, stroke, thing } from 'art';
import { digits } from 'art/things/digits';
import { glove, suit } from './agents';
import { carried } from './chief';
import { computer, examPaper, goblet, magnifier, padlock, target } from './office';

const green = '#2FB85A';
const red = '#E8323F';

/** The right arm, by way of an elbow to the wrist. */
const arm = (way: string) => limb(`M42 -126Q${way}`, suit, 22);
/**
 * Mirrors art across x 0. Arms and gloves are therefore drawn for the right side, with x above 0,
 * and never a second time for the left.
 */
const left = (art: string) => put(art, { flip: true });
/**
 * The first pair of numbers is the point that bends the curve, which does not pass through it; the
 * second is the wrist. The glove has to be set near that wrist by hand, here 58, -72 for a sleeve
 * that ends at 58, -76.
 */
const hanging = arm('62 -104 58 -76') + glove(58, -72, 0);
const inFront = arm('74 -92 44 -84');
/**
 * Sleeves, then the thing, then gloves: it covers the forearms while the fingers lie over its
 * edge. In another order it would float before the hands or vanish behind the sleeves.
 */
const holding = (what: string) => both(inFront) + what + both(glove(50, -86, 110));
/**
 * Ends without a hand, because each pose that uses it adds its own glove at about 72, -144.
 */
const raised = arm('76 -104 72 -142');
/**
 * The given point is level with the start of the short stroke and 14 to its right: tick(0, 20)
 * goes from -14, 20 down to -4, 32 and up to 16, 6.
 */
const tick = (x: number, y: number) => stroke(`M${x - 14} ${y}l10 12l20 -26`, 9, green);

export const atEase = both(hanging);

/**
 * The mark is drawn inside the sheet before `put` moves and turns both, so its own 0, 0 is the
 * middle of the paper.
 */
const sheet = (mark: string) => holding(put(solid('M-38 -40H38V40H-38Z', '#FFFFFF', mark, 3), { y: -96, turn: -4 }));
/**
 * In `sat` the right sleeve has no hand: that belongs to `pencil`, a picture of its own that can
 * move while he writes. Its glove is at x 14 in a node placed at x 30, which makes 44, where the
 * sleeve ends.
 */
export const exam = {
  sat: left(inFront) + put(examPaper, { y: -88, scale: 0.8, turn: -10 }) + left(glove(46, -86, 110)) + inFront,
  pencil: limb('M-22 14L6 -30', colours.yellow, 10) + glove(14, -4, 90),
  passed: sheet(digits(100, { scale: 0.62, y: -12, colour: green }) + tick(0, 20)),
  failed: sheet(digits(0, { scale: 1.3, colour: red })),
};

const flexed = solid('M42 -136C50 -158 72 -152 72 -134L70 -166H90C100 -130 98 -102 70 -102H42Z', suit, '', 4) + glove(80, -164, 180);
/**
 * Sparkles and magnifier stay outside `both`, so they appear on one side only while the arms are
 * doubled.
 */
export const muscles = {
  passed: both(flexed) + effect('sparkles', { scale: 0.26, x: 56, y: -130 }),
  failed:
    both(limb('M44 -128C64 -134 60 -92 76 -104S74 -140 88 -130', skins.tan, 8) + glove(88, -132, -20, 'mitten')) +
    put(magnifier, { x: -52, y: -104, scale: 0.9, flip: true }),
};

/**
 * Fits over the screen of `computer` as the laptop shows it: a box 84 by 54 at -42, -37, scaled by
 * 0.9 and moved up 96, comes to about 76 by 49 at -38, -129. If the laptop is moved or scaled,
 * these numbers must follow.
 */
const screen = (colour: string, mark: string) => shape(box(-38, -130, 76, 49, 4), colour, 3) + mark;
/**
 * `passed` and `failed` hold just the new screen, so they need the laptop beneath them. Each entry
 * of `keys` has both hands: in the first the right is at -78 and the left at -68, in the second
 * they have changed places.
 */
export const hacking = {
  laptop: both(inFront) + put(computer, { y: -96, scale: 0.9 }),
  keys: [0, 1].map((beat) => glove(44, -78 + beat * 10, 70) + left(glove(44, -68 - beat * 10, 70))),
  passed: screen('#C8FFD8', tick(0, -104)),
  failed: screen('#241A3C', effect('flame', { scale: 0.55, y: -104 })) + effect('smoke', { scale: 0.5, x: 62, y: -150 }),
};

/**
 * Stands on the floor at the left, 226 tall, with a mark every 30.
 */
const staff =
  shape('M-84 -226H-66V0H-84Z', colours.yellow, 4) + stroke([-200, -170, -140, -110, -80, -50, -20].map((y) => `M-84 ${y}h10`).join(''), 3);
const plate = (height: number, colour: string) => shape(box(-36, -18, 72, 36, 10), '#FFFFFF', 4) + digits(height, { scale: 0.56, colour });
/**
 * `failed` draws a body of its own, raised on two poles, with a shadow, shoes, jacket and arms.
 * `short` and `cross` are kept apart from it because they are nodes of their own, given just to
 * the candidate who fails.
 */
export const measuring = {
  passed: staff + left(arm('56 -100 66 -112') + glove(64, -112, -100)) + hanging + put(plate(180, green), { y: -70 }),
  /** In place of the trousers. */
  failed: (
    <>
      {shadow(50)}
      {both(
        limb('M22 -84V-4M10 -56H38', '#D9A05A', 10) + limb('M18 -92V-76', suit, 22) + solid('M6 -76H30Q42 -70 40 -62H6Z', '#2E2A45', '', 2),
      )}
      {solid('M-34 -142H34Q50 -140 49 -120L46 -88H-46L-49 -120Q-50 -140 -34 -142Z', suit, shape('M-19 -144L0 -104L19 -144Z', '#FFFFFF', 4))}
      {both(raised + glove(72, -144, 190, 'open'))}
    </>
  ),
  short: plate(160, red),
  cross: limb('M-14 -14L14 14M14 -14L-14 14', red, 13),
};

/**
 * The path is drawn twice, first as a thick pale line and then as thin dark dashes inside it,
 * which read as links.
 */
const chain = (d: string) => limb(d, '#C9C4DC', 13) + <path d={d} fill="none" stroke="#3B1B20" stroke-width="4" stroke-dasharray="6 11" />;
/**
 * The held lock has a left glove but no right one, since each of the two `picks` brings its own.
 * Both picks start at 2, -82 and end 8 above or below -84, so showing them in turn makes the hand
 * work up and down.
 */
export const picking = {
  lock: both(inFront) + put(padlock(), { y: -92, scale: 0.9 }) + left(glove(46, -84, 100)),
  picks: [-8, 8].map((by) => stroke(`M2 -82L40 ${-84 + by}`, 5, '#FFFFFF') + glove(52, -84 + by, 90)),
  passed:
    left(inFront) +
    put(padlock(true), { x: -10, y: -78, scale: 0.85 }) +
    left(glove(48, -80, 100)) +
    raised +
    glove(72, -144, 180, 'point'),
  failed:
    both(hanging) +
    chain('M-64 -124Q0 -100 66 -112') +
    chain('M-68 -92Q0 -88 68 -76') +
    chain('M-50 -56Q0 -62 66 -100') +
    put(padlock(), { y: -72, scale: 0.7 }),
};

/**
 * The round end is at 0, 0 and the shaft leads away from it, so x and y say where the dart sticks.
 */
const dart = (x: number, y: number) =>
  put(
    limb('M0 0L30 -22', colours.yellow, 8) + shape('M24 -18L34 -40L40 -28L50 -24Z', colours.blue, 3) +
    <circle r={8} {...inked(colours.blue, 3)} />,
    { x, y },
  );
const board = holding(put(target, { y: -88, scale: 0.82 }));
/**
 * The hit uses the board's own centre, 0, -88. The miss is drawn at 0, 0 and placed by the outer
 * `put`, so that scaling by 1.4 enlarges the dart without also stretching its distance.
 */
export const aiming = { passed: board + dart(0, -88), failed: board + put(dart(0, 0), { y: -212, scale: 1.4 }) };

/**
 * Everything hangs on the one height: at -104 she lies at -104, the wrists are at -82 and the open
 * hands at -68. She is painted over the sleeves and under the gloves.
 */
const lifting = (y: number) => both(arm(`70 -100 44 ${y + 22}`)) + put(carried, { y, x: 6 }) + both(glove(40, y + 36, 160, 'open'));
/**
 * Two pictures for each outcome. Whoever passes moves her up and down by 8; whoever fails holds
 * her at -56 and trembles 3 to either side, sweat included.
 */
export const carrying = {
  passed: [lifting(-104), lifting(-112)],
  failed: [-3, 3].map((x) => put(lifting(-56) + both(stroke('M62 -190l14 -8M66 -170h16', 4, '#3F9AD8')), { x })),
};

/**
 * The bouquet lies over both sleeves and under both gloves, the same order as in `holding`.
 */
export const charmed = {
  passed: left(hanging) + arm('92 -132 62 -178') + glove(62, -180, 130, 'mitten'),
  failed: left(inFront) + inFront + thing('bouquet', { size: 104, y: -100 }) + both(glove(40, -72, 100)),
};

/**
 * A drink of '#EAF8FF' has the colour of the glass, so the goblet looks empty. In `passed` it is
 * tipped by 116 and the green line beside it is what pours out; in `failed` the two circles are
 * bubbles, the higher one smaller.
 */
export const tasting = {
  raised: left(hanging) + arm('70 -92 44 -112') + put(goblet(), { x: 26, y: -128, turn: -14 }) + glove(46, -110, 100),
  passed:
    left(hanging) + raised + limb('M98 -146q6 30 0 80', '#8FE04A', 9) + put(goblet(), { x: 72, y: -160, turn: 116 }) + glove(70, -140, 180),
  failed:
    left(inFront + glove(44, -84, 100, 'open')) +
    raised +
    put(goblet('#EAF8FF'), { x: 72, y: -178 }) +
    glove(72, -140, 180) +
    [
      [-54, -190, 9],
      [-66, -214, 6],
    ]
      .map(([x, y, r]) => <circle cx={x} cy={y} r={r} {...inked('#8FE04A', 3)} />)
      .join(''),
};

const drip = (x: number, y: number) => put(shape('M0 -10C9 2 7 9 0 9S-9 2 0 -10Z', '#8FDCFF', 3), { x, y });
/**
 * The puddle comes first so that he stands in it, and the duck last, at -226, to sit on top of his
 * head. The drops are scattered singly because mirrored ones would look like a pattern.
 */
export const dodging = {
  passed: left(raised + glove(72, -144, 180, 'mitten')) + arm('66 -96 30 -100') + glove(30, -100, 120, 'mitten'),
  failed: (
    <>
      <ellipse cy={2} rx={76} ry={12} fill="#6CC8F2" fill-opacity={0.8} />
      {both(hanging)}
      {[drip(-52, -170), drip(54, -156), drip(-20, -110), drip(14, -70), drip(-62, -34), drip(64, -28)]}
      {animal('duck', { colour: colours.yellow, scale: 0.36, y: -226 })}
    </>
  ),
};

/**
 * Squashes the height to 0.6, so that a sheet or bouquet seen from the front seems to lie on the
 * floor. The squash is applied after any turn inside the art.
 */
const flat = (art: string) => <g transform="scale(1 0.6)">{art}</g>;
/**
 * Slightly see-through, so the floor shows. What lies in it is added afterwards and painted on
 * top.
 */
const puddle = (colour: string, x = 0) =>
  put(fill('M-60 0C-64 -18 -20 -20 4 -16S70 -14 62 2S10 18 -14 14S-56 14 -60 0Z', colour, 0.85), { x });
/** What stays on the floor where somebody has failed the tests 1 to 11. It lies flat, and looks like nothing that one could still use. */
export const leftBehind = [
  flat(put(solid('M-38 -40H38V40H-38Z', '#FFFFFF', digits(0, { scale: 1.3, colour: red }), 3), { turn: 20 })),
  puddle('#8FDCFF') + put(limb('M-18 0H18', '#C9C4DC', 8) + both(solid(box(14, -13, 14, 26, 5), colours.pink, '', 2)), { y: -10 }),
  puddle('#57506E') + shape('M-30 4Q0 -44 30 4Z', '#8A86A0', 4) + effect('smoke', { scale: 0.25, y: -40 }),
  limb('M-50 0L46 -30M-22 -8l-6 -18M-44 -34L52 2M-16 -24l6 -16', '#D9A05A', 10),
  [-42, -14, 14, 42]
    .map((x, k) => put(limb(box(-18, -9, 36, 18, 9), '#C9C4DC', 5), { x, y: (k % 2) * -8, turn: k % 2 ? -16 : 16 }))
    .join(''),
  dart(-44, 4) + dart(-6, -8) + dart(22, 10),
  stroke('M-24 -8l-20 -10l-8 8l-18 -6M24 -8l22 -12l6 10l20 -4M-20 8l-14 10l-18 -2M22 8l12 10l20 0', 4, '#6E8E98') +
    both(<ellipse cx={20} rx={20} ry={10} fill="#6E8E98" />),
  flat(thing('bouquet', { size: 100, turn: 70 })),
  puddle('#8FE04A') + put(goblet('#EAF8FF'), { x: -26, y: -16, turn: 84 }),
  puddle('#6CC8F2') + animal('duck', { colour: colours.yellow, scale: 0.36 }),
  both(put(solid('M4 -20H32Q56 -12 54 0H4Z', '#2E2A45', '', 2), { x: 6 })),
];

/**
 * The ghost stands outside `both`, or there would be one on each side.
 */
export const scaring = {
  passed: left(inFront + glove(44, -84, 100)) + arm('76 -92 50 -106') + thing('tea', { size: 58, x: 22, y: -112 }) + glove(56, -104, 100),
  failed: both(raised + glove(72, -144, 190, 'open')) + animal('ghost', { face: 'scared', scale: 0.42, x: -56, y: -200, turn: -18 }),
};
