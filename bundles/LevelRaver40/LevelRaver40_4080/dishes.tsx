/** The dishes, and who they are called after. */
import { type AnimalName, animal, both, box, dot, fill, inked, limb, person, put, shape, stroke, type ThingName, thing } from 'art';

/**
 * Elements and strokes are joined with + as strings, and what is added later is drawn on top. The
 * plate must therefore come first wherever food is laid on it.
 */
const plate = <ellipse cy={22} rx={56} ry={17} {...inked('#FFFFFF', 5)} /> + stroke('M-36 26Q0 38 36 26', 3, '#C9D6EC');
const served = (name: ThingName, turn = 0) => plate + thing(name, { size: 78, y: -8, turn });
/**
 * The upper one is drawn first, so the two below overlap it and the three look piled up.
 */
const heap = (one: string) => plate + put(one, { y: -16 }) + put(one, { x: -23, y: 8 }) + put(one, { x: 23, y: 8 });
/** Licked clean, but for a few crumbs. */
export const emptyPlate = plate + dot(-16, 20, 4, '#B5602F') + dot(8, 25, 3, '#B5602F') + dot(20, 17, 4, '#D9965B');

const meatball = <circle r={22} {...inked('#B5602F', 5)} /> + dot(-7, -8, 5, '#E8A060');
const bun =
  both(shape('M3 -12Q2 -36 13 -32Q20 -24 14 -10Z', '#FFD0DC', 4)) +
  <ellipse rx={22} ry={17} {...inked('#FFF8EC', 4)} /> +
  both(dot(8, -1, 3, '#F2545B'));
const tofu =
  shape(box(-20, -15, 40, 30, 6), '#F5C060', 4) + dot(0, 4, 6, '#B5602F') + [-9, 0, 9].map((x) => dot(x, -6, 3, '#B5602F')).join('');
const mushroom = shape(box(-7, 0, 14, 20, 5), '#FFF8EC', 4) + shape('M-23 4C-22 -28 22 -28 23 4Z', '#C98A4B', 4);
const ear = shape('M-20 14Q-14 -12 0 -22Q14 -12 20 14Q0 22 -20 14Z', '#F5D9A0', 4) + fill('M-9 10L0 -10L9 10Z', '#D9965B');

/**
 * The couple has a type of its own, since its happy face is called 'laughing' and not 'laugh'. A
 * mood can't be handed from one to the other.
 */
type Mood = 'scared' | 'laugh';
/**
 * Each guest is drawn twice: scared at 0.78 for the strip, and laughing at 1 for the table.
 */
type Guest = (mood: Mood, scale: number) => string;

/**
 * It takes no scale, so it fits a head at scale 1 only. That is enough as long as nobody laughs at
 * another size.
 */
const bib =
  shape('M-46 92Q-48 44 -20 26H20Q48 44 46 92Z', '#FFFFFF', 5) +
  [-22, 4, 26].map((x, i) => dot(x, 62 - (i % 2) * 10, 5, '#F2545B')).join('');

/** Around 0, 0; at a scale of 1 they fill a place at the table, and are afraid of what they are called after. */
const head =
  (name: AnimalName, size: number, y = 0): Guest =>
  (face, scale) =>
    (face === 'laugh' ? bib : '') + animal(name, { crop: 'head', face, scale: size * scale, y: y * scale });
/**
 * The place is scaled with the animal, but the 16 for sitting lower is not. The turtle, with y 40,
 * stands at 31.2 in the strip and at 40 + 16 = 56 at the table.
 */
const whole =
  (name: AnimalName, size: number, y: number): Guest =>
  (face, scale) =>
    animal(name, { face, scale: size * scale, y: y * scale + (face === 'laugh' ? 16 : 0) });
const small =
  (name: ThingName): Guest =>
  (face, scale) =>
    thing(name, { size: 106 * scale, y: face === 'laugh' ? 16 : 0 });

/**
 * Heights of the tables in the picture, counted from the top; a cell names its column first and
 * its row second.
 */
const rows = [410, 638, 842, 1046];
const columns = [98, 283, 467, 652];

/**
 * The place in this list is the number of the pair: entry 0 gives answer1_1, province1, dish1 and
 * the first marker, so a new order here needs the same order in markers and in the texts. The
 * couple must stay last, with an empty guest, because the strip takes the first thirteen. The
 * lion's cell [1, 1] becomes x 283, y 638. The cells [1, 0] and [2, 0] stay free for the
 * cookhouse.
 */
export const dishes: { dish: string; guest: Guest; x: number; y: number }[] = [
  { dish: heap(meatball), guest: head('lion', 0.64), cell: [1, 1] },
  { dish: served('spaghetti'), guest: small('ant'), cell: [0, 2] },
  { dish: plate + animal('fish', { scale: 0.62, y: 26, face: 'sleepy' }), guest: small('squirrel'), cell: [3, 1] },
  { dish: heap(thing('pepper', { size: 50 })), guest: head('tiger', 0.7), cell: [2, 2] },
  { dish: served('noodles'), guest: head('dragon', 0.56), cell: [3, 0] },
  { dish: heap(ear), guest: head('cat', 0.76, 4), cell: [0, 0] },
  { dish: served('pretzel'), guest: small('butterfly'), cell: [2, 3] },
  { dish: heap(mushroom), guest: head('monkey', 0.72), cell: [0, 1] },
  { dish: heap(bun), guest: head('rabbit', 0.7, 10), cell: [3, 2] },
  { dish: served('stew'), guest: small('snail'), cell: [0, 3] },
  { dish: served('pudding'), guest: whole('turtle', 0.52, 40), cell: [1, 3] },
  { dish: heap(tofu), guest: head('bear', 0.72), cell: [1, 2] },
  { dish: served('waffle'), guest: whole('bee', 0.86, 50), cell: [3, 3] },
  { dish: served('bacon', 40), guest: () => '', cell: [2, 1] },
].map(({ cell: [column, row], ...rest }) => ({ ...rest, x: columns[column], y: rows[row] }));

/**
 * The distance shrinks with the people, so they stay equally close at any size: at 0.44 each is
 * about 37 from the middle.
 */
export const couple = (face: 'scared' | 'laughing', scale: number) =>
  person({ who: 'otto', crop: 'bust', face, scale, x: -84 * scale }) + person({ who: 'gina', crop: 'bust', face, scale, x: 84 * scale });

const spoon = limb('M0 40V0', '#F4F8FF', 12) + <ellipse cy={-10} rx={11} ry={15} {...inked('#F4F8FF', 4)} />;
const chopstick = limb('M0 40V-24', '#F5B84E', 11);
export const cutlery = put(spoon, { x: -74, turn: -10 }) + put(chopstick, { x: 68, turn: 4 }) + put(chopstick, { x: 78, turn: 14 });

/** A round table with its chair; the name of the dish hangs in front. */
export const chair = (
  <>
    {both(limb('M46 20V-84', '#C98450', 10) + dot(46, -90, 9, '#FFD35C'))}
    {shape('M-42 -6V-70Q0 -92 42 -70V-6Z', '#7A3A62', 5) + fill('M-32 -12V-62Q0 -80 32 -62V-12Z', '#96507A')}
  </>
);
/**
 * The cloth comes first, so that the round top covers its upper edge.
 */
export const table = (
  <>
    {shape('M-84 18Q-78 50 -72 62H72Q78 50 84 18Z', '#D9513F', 5)}
    <ellipse cy={18} rx={86} ry={24} {...inked('#F7A44C', 5)} />
  </>
);
/**
 * It is 172 by 38 with its middle at 0, 0, just larger than the 166 by 36 that the scene gives to
 * the words.
 */
export const sign = shape(box(-86, -19, 172, 38, 12), '#FFF8EC', 4);
