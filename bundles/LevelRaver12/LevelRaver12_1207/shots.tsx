/** The shots that follow the rescue. */
import {
  between,
  bold,
  box,
  dot,
  effect,
  figure,
  fill,
  limb,
  type Person,
  type Pose,
  person,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { oval, times } from 'art/places/brush';
import { aotian, dashou, father, jingyan, needles, qingcheng } from '../cast';
import { knitting, notebook } from '../cast/props';
import type { Arms } from './people';

// ---------------------------------------------------------------- by the pool

const wool = '#E8384F';
/**
 * The shaft is drawn from y 22 up to -44 and the tip runs on down to y 42, so the point is at the
 * lower end and the origin lies on the shaft.
 */
const pencil = limb('M0 22V-44', '#FFC93C', 11) + shape('M-6 26L0 42L6 26Z', '#FFE3B8', 4);

/**
 * The first arm is the left and never moves; y shifts only the right one, on both axes at once, so
 * writing(0) puts it at 10, 16 and writing(12) at 22, 28.
 */
const writing = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 40, y: -10 },
    { to: 'chest', x: 10 + y, y: 16 + y },
  ],
});
const scribe: Person = {
  ...jingyan.suitor,
  pose: writing(0),
  holds: { left: put(notebook, { y: -24 }), right: put(pencil, { turn: 30 }), over: 'arm' },
};
/**
 * The two ends differ in the right arm alone, so the notebook keeps still while the pencil goes
 * back and forth. The first end is also the pose that scribe rests in.
 */
const scribbling = between(0.4, writing(0), writing(12));
/**
 * Both names run the same movement, so being caught changes the face and the writing goes on.
 */
export const takingNotes = rigOf(
  { ...scribe, turn: -0.9 },
  { scale: 0.68, names: { animation: scribbling, caught: { move: scribbling, face: 'evil' } } },
);
/**
 * The undefined has to come after the spread, or the glasses that the spread may bring would stay
 * on.
 */
export const fleeing = rigOf(
  { ...aotian.disco, glasses: undefined, face: 'scared', view: 'side' },
  { scale: 0.82, names: { animation: 'run' } },
);
export const holdingHim = rigOf(
  { ...dashou, face: 'sleepy', pose: { arms: [[78, 6], { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.8 } },
  { scale: 0.88, names: { animation: 'idle' } },
);
/**
 * Six rows lie 24 apart, from y -156 to -36. Each row is ten zigzags of 20, so it runs from x -100
 * to 100 and passes the box, which ends at 96, on both sides.
 */
const cosy = solid(
  box(-96, -170, 192, 160, 44),
  wool,
  stroke(
    times(6, (i) => `M-100 ${i * 24 - 156}${'l10 8l10-8'.repeat(10)}`),
    4,
    '#FF9AA6',
  ),
);
/**
 * Shared by kneeling and carriedOff, so he is the same man in both. The cosy is not part of him
 * here: each shot adds it on the torso, under the skull, and both arms are put behind.
 */
const wrapped: Person = {
  ...aotian.disco,
  glasses: undefined,
  face: 'sobbing',
  pose: {
    sits: 'knees',
    arms: [
      [0, 0],
      [0, 0],
    ],
    behind: ['Left', 'Right'],
  },
};
/**
 * Sole and heel are one path under a single fill, so they share the same 0.95 opacity.
 */
const shoeprint = unlined(
  put(fill(`M-14-30Q0-60 14-30Q16-6 0-2Q-16-6-14-30Z${oval(0, 14, 6)}`, '#FFFFFF', 0.95), { x: -50, y: -70, turn: -20 }),
);
/** Knitted in, on the spot. */
export const kneeling = rigOf(wrapped, {
  scale: 0.9,
  names: { animation: 'cry' },
  slots: { cosy: { bone: 'torso', svg: cosy, under: 'skull' }, shoeprint: { bone: 'head', svg: shoeprint } },
});
/**
 * At rest the needles stand at 0, midway between the 8 and -8 of the animation. The work goes
 * under the left hand, so that the hand is drawn over it.
 */
export const knitter = rigOf(
  { ...dashou, face: 'relieved', pose: needles(0) },
  {
    scale: 0.88,
    names: { animation: between(0.5, needles(8), needles(-8)) },
    slots: { work: { bone: 'torso', y: -110, svg: knitting(250), under: 'handLeft' } },
  },
);
/**
 * The loose thread is drawn first and ends at 0, 6, inside the ball of radius 32, so the ball
 * hides where it stops.
 */
export const yarn =
  stroke('M-110-60Q-60 20 0 6', 7, wool) +
  solid(oval(0, 0, 32), wool, stroke('M-30-10Q0-30 26-20M-32 8Q4-16 34-2M-20 26Q10 4 32 16', 4, '#FF9AA6'), 5);
/**
 * Later pieces lie on top, so the carrier covers the man he carries. That one is a still figure
 * and not a rig, which is why his cosy comes through worn and not through slots.
 */
export const carriedOff =
  shadow(110) +
  put(figure({ ...wrapped, scale: 0.86 }, { worn: [{ name: 'cosy', bone: 'torso', svg: cosy, under: 'skull' }] }), {
    x: -110,
    y: -60,
    turn: -62,
  }) +
  person({ ...dashou, face: 'relieved', pose: 'walk', scale: 0.88 });

// ---------------------------------------------------------------- close-ups

const mobile = solid(box(-34, -110, 68, 130, 14), '#FFC93C', fill(box(-25, -98, 50, 100, 6), '#BFF0E0') + dot(0, -50, 15, '#1FA58A'), 4);
/**
 * About as tall as the whole telephone and with its foot at the same y 20, so it can take over in
 * the same hand without a shift.
 */
const crushed =
  solid('M-44-110L-6-92L34-116L44-80L10-40L34 20H-30L-12-40Z', '#FFC93C', fill('M-30-92L-4-80L28-98L0-48Z', '#4A4468'), 4) +
  stroke('M-6-92q-20-20 0-26t-4-24', 5);
const herClose: Person = { ...qingcheng.date, scale: 1.15 };
const hisRose = thing('rose', { size: 150, y: -50 });
/** They are about to be very happy when her telephone goes. */
export const twoShot = puppet({
  parts: {
    he: {
      art:
        person({
          ...jingyan.suitor,
          scale: 1.15,
          turn: -0.9,
          pose: { arms: [{ to: 'chest', x: 90, y: -10 }, { to: 'hip' }] },
          holds: { left: hisRose, over: 'arm' },
        }) + bold(notebook, { x: 84, y: -250, turn: 20 }),
      at: [150, 0],
    },
    she: { art: person({ ...herClose, face: 'love', turn: 0.9, pose: { arms: [{ to: 'chest' }, { to: 'chest' }] } }), at: [-138, 0] },
    hearts: { art: effect('hearts', { scale: 1.3 }), at: [24, -850] },
    phone: {
      art: {
        ringing: bold(
          mobile + stroke('M-54-100q-18 50 0 100M-76-114q-26 64 0 128M54-100q18 50 0 100M76-114q26 64 0 128', 7, '#FFFFFF'),
          1.15,
        ),
      },
      shows: '',
      at: [0, -250],
    },
  },
  animations: {
    animation: {
      duration: 1.6,
      times: 1,
      parts: {
        he: { x: [260, 0, 0], turn: [0, 0, -2] },
        she: { x: [-260, 0, 0], turn: [0, 0, 2] },
        hearts: { wide: [0, 0, 1], tall: [0, 0, 1] },
      },
    },
    animation2: {
      duration: 0.16,
      parts: { he: { turn: [-2, -2] }, she: { turn: [2, 2] }, phone: { turn: [-8, 8, -8] } },
      show: { phone: { 0: 'ringing' } },
    },
  },
});

/**
 * Both the resting pose and the first step of shouji use this, so that the gesture starts from
 * where the arm already is.
 */
const atTheEar: Arms = [{ to: 'hip' }, { to: 'cheek', x: 34, y: -20, slack: 1.3 }];
const heldOut = (y: number): Arms => [{ to: 'hip' }, { to: 'aside', x: 30, y }];
/**
 * In shouji the telephone leaves the ear by 0.4 seconds, the figure is squashed to 0.95 with the
 * furious face at 0.5, and the arm settles until 1.2, the full duration. The whole and the crushed
 * telephone share one bone and would overlap if both were shown.
 */
export const onThePhone = rigOf(
  { ...qingcheng.date, face: 'laughing', pose: { arms: atTheEar, hands: ['fist', 'fist'] } },
  {
    scale: 1,
    names: {
      animation: 'idle',
      talk: 'talk',
      unamused: { move: 'hips', face: 'smug' },
      stunned: { move: 'idle', face: 'shocked' },
      icy: { move: 'talk', face: 'suspicious' },
      shouji: {
        duration: 1.2,
        once: true,
        steps: [
          { at: 0, face: 'angry', arms: atTheEar },
          { at: 0.4, arms: heldOut(0), stretch: 1.03 },
          { at: 0.5, face: 'furious', arms: heldOut(-24), stretch: 0.95 },
          { at: 1.2, arms: heldOut(-10) },
        ],
      },
    },
    slots: {
      phone: { bone: 'heldRight', svg: mobile, under: 'handRight' },
      crushed: { bone: 'heldRight', svg: crushed, under: 'handRight' },
    },
  },
);
/**
 * Each triple is x, y and turn for the same shard. The join is needed because an array added to a
 * string would put commas between the pieces.
 */
export const splinters =
  [
    [-70, -60, 20],
    [60, -90, 70],
    [96, -10, 140],
    [-10, -130, 200],
    [120, -140, 10],
  ]
    .map(([x, y, turn]) => put(shape('M-14-10L16-14L4 18Z', '#FFC93C', 4), { x, y, turn }))
    .join('') + effect('lightning', { x: 70, y: 50, scale: 0.5, turn: -60 });
/**
 * The receiver is in the left hand, so it is the first arm that has to reach the cheek; swap the
 * arms and it would hang at his hip.
 */
export const founder = rigOf(
  {
    ...father,
    face: 'happy',
    pose: { arms: [{ to: 'cheek', x: 30, y: -10, slack: 1.3 }, { to: 'hip' }] },
    holds: { left: thing('receiver', { size: 150, turn: 30, y: -20 }) },
  },
  { scale: 0.86, names: { animation: 'idle', talk: { move: 'talk', face: 'thinking' }, deafened: { move: 'idle', face: 'dizzy' } } },
);
/**
 * x is the middle and y the top edge: the box reaches 50 to either side, and the line crosses it
 * halfway down, at y + 20.
 */
const steamer = (x: number, y: number) => shape(box(x - 50, y, 100, 40, 8), '#E2B262', 5) + stroke(`M${x - 48} ${y + 20}h96`, 3, '#9A6A2E');
/**
 * Four on each side, placed from the bottom up. The step of 40 is the height of one steamer, so
 * they stack without a gap: the right pile has its tops at 110, 70, 30 and -10.
 */
export const office =
  fill(oval(0, 0, 190), '#9FDCC8') + [0, 1, 2, 3].map((i) => steamer(150, 110 - i * 40) + steamer(-160, 130 - i * 40)).join('');
/**
 * Two strokes on one circle: the white one is 11 wide on a ring of 22, which leaves 5.5 showing
 * along either edge.
 */
export const inset = stroke(oval(0, 0, 188), 22) + stroke(oval(0, 0, 188), 11, '#FFFFFF');
