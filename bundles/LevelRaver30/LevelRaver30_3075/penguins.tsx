/** The inspector, and his relations: one of them moves in wherever a human is counted out. They stand on 0, 0. */
import { bold, both, box, colours, dot, fill, inked, puppet, put, shadow, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';

const coat = '#33345E';
const beak = '#FF9430';
/**
 * The feet come first and the body covers their upper part. Shared by the lodgers and the
 * inspector, whose eyes, beak and flippers are laid over or under it to the same measure, with the
 * crown of the head at -280.
 */
const trunk =
  both(shape('M8 0Q8 -22 36 -20Q66 -18 70 2Z', beak, 5)) +
  solid(
    'M0 -280C62 -280 80 -226 78 -184C112 -120 112 -14 0 -12C-112 -14 -112 -120 -78 -184C-80 -226 -62 -280 0 -280Z',
    coat,
    fill('M0 -222C14 -262 66 -250 60 -190C86 -120 84 -24 0 -22C-84 -24 -86 -120 -60 -190C-66 -250 -14 -262 0 -222Z', '#FFFFFF') +
      both(fill('M60 -190Q66 -160 40 -146Q66 -146 74 -156Z', colours.yellow)),
  );
/** Hangs from its shoulder at 0, 0. */
const flipper = solid('M-14 -4Q10 -20 22 8Q38 56 20 100Q-16 62 -14 -4Z', coat);
/**
 * The keys are the names that the animations below use under show; renaming one means changing it
 * there too. The lodgers keep theirs shut. The stern look is an open eye with a slanting lid on
 * top.
 */
const eyes = {
  open: both(<circle cx={27} cy={-212} r={15} {...inked('#FFFFFF', 4)} /> + dot(24, -211, 8)),
  stern: both(
    <circle cx={27} cy={-212} r={16} {...inked('#FFFFFF', 4)} /> + dot(27, -207, 7) + shape('M8 -214L46 -222Q36 -238 12 -228Z', coat, 4),
  ),
  shut: both(stroke('M14 -208q13 -16 26 0', 6)),
};
/**
 * Keys as with the eyes: the inspector changes between them, while the lodgers have theirs open.
 */
const beaks = {
  shut: shape('M-24 -192Q0 -206 24 -192L0 -166Z', beak, 5),
  open: shape('M-18 -186Q0 -138 18 -186Z', '#C4213A', 5) + shape('M-24 -194Q0 -208 24 -194L0 -180Z', beak, 5),
};

interface Lodger {
  scale: number;
  /** How far each flipper is raised. */
  flippers?: readonly [left: number, right: number];
  /**
   * Drawn last, in front of the body, and in the penguin's own measure, so it shrinks and turns
   * along with him.
   */
  has?: string;
  x?: number;
  y?: number;
  turn?: number;
}

/**
 * Flippers and has are taken out here; the rest, from scale to turn, goes to bold untouched and
 * places the finished figure.
 */
function penguin({ flippers: [left, right] = [20, 20], has = '', ...where }: Lodger) {
  // The flipper hangs from the right shoulder, and a negative turn swings it outwards: 20 is
  // almost at the side, 140 is a wave above the shoulder. The left one is built the same way and
  // then flipped.
  const raised = (by: number) => put(flipper, { x: 76, y: -160, turn: -by });
  // Both flippers come before the trunk, so the shoulders disappear behind the body.
  return bold(put(raised(left), { flip: true }) + raised(right) + trunk + eyes.shut + beaks.open + has, where);
}

/**
 * Size 150 at y -92 puts the thing in front of the belly, whatever the scale of the penguin who
 * gets it.
 */
const held = (name: Parameters<typeof thing>[0], size = 150) => thing(name, { size, y: -92 });
const headband = shape('M-66 -250Q0 -266 66 -250L74 -228Q0 -244 -74 -228Z', colours.pink, 5);
const bowTie = both(shape('M0 -138L38 -158V-118Z', colours.red, 5));
const sunglasses = thing('sunglasses', { size: 136, y: -214 });

/**
 * The keys match the places in the level, where the node penguin plus key is shown once that place
 * is counted out. Under Blanket the second penguin is upside down: the lower head ends at about
 * -122 and the upper one, 78 down from -198, at about -120, so he balances head on head.
 */
export const lodgers = {
  Blanket:
    penguin({ scale: 0.42, flippers: [100, 100], has: headband, y: -4 }) +
    penguin({ scale: 0.28, flippers: [100, 100], turn: 180, y: -198 }),
  Cabinet: penguin({ scale: 0.5, has: held('sushi') }),
  WC: penguin({ scale: 0.5, has: held('newspaper', 170) }),
  Stand: penguin({ scale: 0.62, flippers: [20, 140], has: bowTie }),
  LieDown: shadow(62, -44, 14) + penguin({ scale: 0.36, flippers: [150, 150], has: sunglasses, turn: -76 }),
  Computer: penguin({ scale: 0.2, has: thing('headphones', { size: 220, y: -236 }) }),
  Phone: penguin({ scale: 0.17, flippers: [20, 140] }),
  Photo: times(3, (i) => penguin({ scale: [0.2, 0.25, 0.16][i], x: i * 38 - 38 })),
  Window: penguin({ scale: 0.42, flippers: [140, 20], has: held('iceCream', 130) }),
  Robot:
    shadow(54) +
    penguin({
      scale: 0.46,
      flippers: [80, 80],
      has: <ellipse cy={-84} rx={120} ry={34} {...inked(colours.red)} /> + both(fill('M36 -113H72V-60L36 -54Z', '#FFFFFF')),
    }),
  Table: penguin({ scale: 0.44, has: held('shavedIce') }),
  Land: penguin({ scale: 0.36, flippers: [130, 130], has: thing('divingMask', { size: 150, y: -220 }) }),
};

// ---------------------------------------------------------------- the inspector

const cap =
  solid('M-62 -258L-82 -300Q0 -336 82 -300L62 -258Z', '#E8434F') +
  shape('M-68 -260Q0 -274 68 -260Q56 -236 0 -240Q-56 -236 -68 -260Z', '#22203F', 5) +
  shape('M-20 -292q14 -16 30 0l10 -9v18l-10 -9q-16 16 -30 0Z', colours.yellow, 3);
/**
 * Four strokes 20 high and 8 apart, then a bar across them: a bundle of five whose upper left
 * corner is x, y.
 */
const tally = (x: number, y: number) => stroke(`M${x} ${y}v20m8 -20v20m8 -20v20m8 -20v20M${x - 4} ${y + 16}l32 -12`, 3);
/**
 * Held in front of the belly, tilted by 10 degrees. The flipper that holds it is added in the
 * puppet, in the same part, so the two move as one.
 */
const clipboard = put(
  solid(box(-48, -62, 96, 124, 8), '#C98A58') +
    shape(box(-39, -48, 78, 102, 2), '#FFFFFF', 3) +
    shape(box(-18, -70, 36, 22, 6), '#C9D2E6', 4) +
    dot(-14, -28, 8) +
    fill('M-28 -4Q-28 -19 -14 -19T0 -4Z', coat) +
    stroke('M12 -30q0 -10 9 -9t4 13l-5 6m0 9v1', 4, colours.red) +
    tally(-30, 14) +
    tally(6, 16),
  { x: -36, y: -84, turn: -10 },
);

/**
 * Everything hangs on the body, so a hop or a sway carries cap, clipboard and pencil along, and
 * their own movement is added: in tick the body rises by 16 and the cap by 24 more. The level
 * loops idle and wave, whose movements end on the values they begin with, so they repeat without a
 * jerk. tick lasts 0.7 seconds, after which the level goes back to idle unless the count is full.
 */
export const inspector = puppet({
  parts: {
    body: { art: shadow(96) + trunk },
    eyes: { art: eyes, shows: 'stern', on: 'body' },
    beak: { art: beaks, on: 'body' },
    cap: { art: cap, on: 'body', joint: [0, -260] },
    clipboard: { art: clipboard + put(flipper, { x: -84, y: -150, turn: 6, scale: 0.8 }), on: 'body' },
    pencil: { art: thing('pencil', { size: 70, x: 26, y: 104, turn: 60 }) + flipper, at: [72, -158, 36], on: 'body' },
  },
  animations: {
    idle: {
      duration: 3,
      parts: { body: { tall: [1, 1.025, 1], turn: [0, -2, 0] }, pencil: { turn: [0, 8, 0, 8, 0, 0, 0] } },
      show: { eyes: { 0: 'stern', 2.6: 'shut', 2.75: 'stern' }, beak: { 0: 'shut' } },
    },
    tick: {
      duration: 0.7,
      parts: { body: { y: [0, -16, 0, 0] }, cap: { y: [0, -24, 0, 0] }, pencil: { turn: [0, 26, 6, 26, 0] } },
      show: { eyes: { 0: 'open' }, beak: { 0: 'open' } },
    },
    wave: {
      duration: 0.6,
      parts: { body: { turn: [-5, 5, -5] }, cap: { y: [0, -20, 0] }, pencil: { turn: [-176, -204, -176] } },
      show: { eyes: { 0: 'shut' }, beak: { 0: 'open' } },
    },
  },
  scale: 0.92,
});
