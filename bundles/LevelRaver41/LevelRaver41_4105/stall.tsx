/** A street painter's pitch by the river, early in the morning, and its first customer. */
import {
  animal,
  bold,
  both,
  box,
  colours,
  dot,
  fill,
  hand,
  inked,
  limb,
  type Person,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';

// ---------------------------------------------------------------- the dreamer

const pillow =
  solid(
    'M-74 -16Q-62 -14 -54 -8Q0 -30 54 -8Q62 -14 74 -16Q72 -4 66 4Q84 46 66 88Q72 96 74 108Q62 106 54 100Q0 122 -54 100Q-62 106 -74 108Q-72 96 -66 88Q-84 46 -66 4Q-72 -4 -74 -16Z',
    '#FFFFFF',
    stroke('M-54 2l16 14M54 2l-16 14M-54 90l16 -14M54 90l-16 -14', 4, '#B9B4DC'),
    12,
  ) + shape('M6 20A28 28 0 1 0 26 60A24 24 0 0 1 6 20Z', colours.yellow, 4);

/** Straight out of bed, pillow and all. */
const dreamer: Person = {
  who: 'ivan',
  hair: 'messy',
  marks: ['bags', 'blush'],
  top: { kind: 'pyjamas', colour: '#8C7BE8' },
  bottom: { kind: 'pyjamas', colour: '#8C7BE8' },
  shoes: 'bare',
  turn: 0.5,
  holds: { left: put(pillow, { x: 18, y: 22, turn: 32, scale: 0.8 }) },
  pose: { arms: [[2, 0], { to: 'chest', x: 22, y: 14, slack: 1.3 }], busy: true },
};
/**
 * Shared by all three rigs, so that he keeps his size when one mood takes the place of another.
 */
const scale = 1.14;
/**
 * The keys of `names` are what the scene asks for, the values are the movements behind them. This
 * rig needs `talk`, because the scene starts it with that; the other two are only asked for
 * `animation`.
 */
export const hopeful = rigOf({ ...dreamer, face: 'begging' }, { names: { animation: 'idle', talk: 'talk' }, scale });
export const smitten = rigOf({ ...dreamer, face: 'love', extra: 'none' }, { names: { animation: { move: 'talk', face: 'love' } }, scale });
export const cheated = rigOf({ ...dreamer, face: 'furious' }, { names: { animation: 'angry' }, scale });

/**
 * The tip lies at y 36 and the notch at -20, so the heart grows and shrinks around its middle.
 */
const heart = (size: number, colour: string) =>
  bold(solid('M0 36C-68 -8 -32 -52 0 -20C32 -52 68 -8 0 36Z', colour, stroke('M-26 -10q0 -12 10 -14', 6, '#FFFFFF')), size);
export const heartbeat = heart(0.62, colours.red);
/**
 * Up is negative here. A heart starts at a fifth of its size, is full on the way and has shrunk to
 * a tenth at the top, so starting over does not show as a jump.
 */
const rising = { y: [0, -50, -100], wide: [0.2, 1, 1.1, 0.1], tall: [0.2, 1, 1.1, 0.1] };
/**
 * The second heart borrows the growing but not the path: its own `y` stands after the spread and
 * therefore wins. It lingers at -20 and then shoots up to -110, so the two do not rise side by
 * side.
 */
export const hearts = puppet({
  parts: { one: { art: heart(0.7, colours.pink), at: [110, 0] }, other: { art: heart(0.5, colours.red), at: [-104, 10] } },
  animations: { animation: { duration: 1.2, even: true, parts: { one: rising, other: { ...rising, y: [0, -20, -110] } } } },
});

// ---------------------------------------------------------------- the easel, around the middle of her face

const wood = '#C98A58';
const pencil = '#C9BBB0';
/**
 * 0, 0 is the middle of the sketched face, and the scene hangs the strokes there without any
 * offset. Whoever moves the oval has to move every portrait layer too. `both` mirrors the right
 * leg into the left one.
 */
export const easel = (
  <>
    {shadow(200, 0, 420)}
    {limb('M0 -270V390', '#A06A40', 24) + both(limb('M60 -100L160 416', wood, 26))}
    {solid(box(-208, -226, 416, 512, 8), '#FFFBF0', fill(puff(0, 10, 176, 196, 11), '#D6F0EA'))}
    <ellipse rx="88" ry="120" fill="none" stroke={pencil} stroke-width="4" stroke-dasharray="26 10" />
    {stroke('M0 -126V126M-88 -6Q0 8 88 -6M-30 116V176Q-150 190 -152 280M30 116V176Q150 190 152 280', 4, pencil)}
    {solid(box(-46, -244, 92, 30, 6), wood)}
  </>
);
/**
 * Kept apart from the easel because the scene draws it after the strokes. It begins at y 278,
 * while the canvas ends at 286, so it covers the lower edge of the canvas and what is painted
 * there.
 */
export const ledge = solid(box(-226, 278, 452, 28, 8), wood);
/**
 * With `evenodd` the inner box becomes a hole in the outer one; otherwise the gold would cover the
 * portrait. The rail is 26 wide at the sides and the top and 28 at the bottom. Two knobs are
 * listed by height, and `both` makes them four.
 */
export const goldFrame = (
  <>
    <path d={box(-228, -246, 456, 554, 16) + box(-202, -220, 404, 500, 6)} fill-rule="evenodd" {...inked('#FFCE45')} />
    {stroke(box(-215, -233, 430, 527, 10), 5, '#FFF0B0')}
    {both([-232, 294].map((y) => solid(puff(214, y, 24, 24, 7), '#FFB92E', dot(214, y, 8, colours.red))).join(''))}
  </>
);

// ---------------------------------------------------------------- the painter, who is the player

/** The tip of the brush is at 0, 0. */
export const arm = (
  <>
    {limb('M22 34L112 172', '#E0483F', 17) + limb('M18 28L32 49', '#D5DCEC', 19)}
    {solid('M0 0C-4 22 6 36 18 36S36 14 0 0Z', '#7A3F35')}
    {put(hand('fist', { size: 2.1, turned: true }), { x: 128, y: 136, turn: 112 })}
    {solid(
      'M136 88L520 250V400L104 178Z',
      '#3F8FA8',
      dot(210, 170, 13, colours.yellow) + dot(260, 196, 8, colours.pink) + dot(340, 240, 16, '#FFFFFF'),
      12,
    )}
    {limb('M140 96L112 172', '#FFF3DC', 26)}
  </>
);

/**
 * Slightly see-through, so that the planks still show under the paint.
 */
const splash = (x: number, y: number, colour: string) => fill(puff(x, y, 26, 9, 6), colour, 0.8);
const tube = (colour: string) =>
  solid('M-50 -22L30 -13V13L-50 22Z', '#EEF1FC', fill('M-26 -24H8V24H-26Z', colour)) + shape(box(30, -10, 18, 20, 4), colour, 5);
/**
 * Each brush is drawn upright from 0, 0 and then turned around that point, so the three fan out
 * from one spot. The jar is drawn after them, from y -56 to 40, and hides where they meet.
 */
const brushes = [-22, 2, 24]
  .map((turn, i) =>
    put(
      limb('M0 0V-120', wood, 13) + shape('M-9 -118Q-12 -142 0 -158Q12 -142 9 -118Z', [colours.red, colours.blue, colours.yellow][i], 4),
      { turn },
    ),
  )
  .join('');
export const paintTable = (
  <>
    {solid(
      box(-560, -50, 1120, 460, 4),
      '#E8B878',
      stroke('M-560 60H560M-560 170H560M-560 280H560', 4, '#C9965A') +
        splash(-60, 130, colours.blue) +
        splash(270, 20, colours.pink) +
        splash(-290, 140, colours.green),
    )}
    {thing('palette', { size: 190, x: 20, y: 50, turn: -14 })}
    {put(brushes + solid(box(-42, -56, 84, 96, 14), '#BFE4F4', fill('M-42 -16H42V40H-42Z', '#A48CE0')), { x: -140, y: 50 })}
    {put(tube(colours.red), { x: 200, y: 96, turn: -24 }) + put(tube(colours.blue), { x: 290, y: 110, turn: 30 })}
    {thing('coffee', { size: 100, x: -280, y: 60 })}
  </>
);

/** Satisfied customers, on a line. */
const sitters = [
  animal('bulldog', { crop: 'head', face: 'smug', scale: 0.45 }),
  person({ who: 'edna', crop: 'head', face: 'cheeky', scale: 0.4, y: 4 }),
  thing('pear', { size: 76 }),
  person({ who: 'otto', crop: 'head', face: 'smug', scale: 0.4, y: 4 }),
];
/**
 * The paper is moved down by 60, from -56…60 to 4…120, so that 0, 0 lies at the peg and the work
 * swings from there. Colours go by position: another sitter needs a fifth colour here and a fifth
 * height in the scene.
 */
export const works = sitters.map(
  (sitter, i) =>
    put(shape(box(-50, -56, 100, 116, 4), ['#FFF3DC', '#FFE0E8', '#E4F0FF', '#FFF6C0'][i], 4) + sitter, { y: 60 }) +
    shape(box(-6, -10, 12, 26, 3), wood, 3),
);
/**
 * The curve passes through 0 in the middle and climbs to -30 at both ends. The heights of the
 * works in the scene follow it: the fourth hangs 303 to the right of the middle, where the line is
 * about 9 higher, hence 232 instead of 240. Change the two together.
 */
export const line = stroke('M-560 -30Q0 30 560 -30', 4, '#7A5A48');

/**
 * A little smaller than its place of 228 by 250 in the scene, so neighbours do not touch. The
 * yellow foot, from y 62 to 122, is where the scene writes the label, 90 below the middle.
 */
export const card = solid(box(-110, -122, 220, 244, 22), '#FFFBF0', fill('M-110 62H110V122H-110Z', '#FFD34E'), 6);
