/** Bride and groom are drawn in one size for all their shots, which then share their pictures. */
import {
  between,
  both,
  fill,
  type Moves,
  onceThrough,
  type Person,
  type Pose,
  person,
  puppet,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  unlined,
} from 'art';
import { oval, times } from 'art/places/brush';
import { jingyan, openMouth, qingcheng } from '../cast';
import { dumpling, flourPuff, notebook } from '../cast/props';
import { kissMark, steamer, steamerLid } from './things';

/**
 * people.tsx takes this scale too, for the queen and the chairwoman. Larger or smaller shots are
 * made by scaling the node in scene.tsx; the peeking and the flying groom have their own sizes.
 */
export const scale = 0.85;

// ---------------------------------------------------------------- the bride

const bride = (names: Record<string, Moves>) => rigOf({ ...qingcheng.bride, face: 'suspicious', pose: 'hips' }, { scale, names });
/**
 * Only the reach of the arms varies, so swinging between two values of x grinds the fist in the
 * other hand.
 */
const knuckles = (x: number): Pose => ({
  arms: [
    { to: 'chest', x },
    { to: 'chest', x },
  ],
  hands: ['fist', 'mitten'],
});
/**
 * Spread into all three steps of "vow", so the fist stays up while mouth and stretch change.
 */
const fistUp: Pose = { arms: [{ to: 'hip' }, { to: 'high' }], hands: ['fist', 'fist'] };
/**
 * The keys are the animation names that a figure can be told to play. In "animation" the step at
 * 1.1 repeats the pose of 0, which holds her still with her head down; she then goes from 0.97 to
 * 1.03 in 0.2 seconds. scene.tsx gives this figure no starting animation.
 */
export const brideBackstage = bride({
  animation: onceThrough(
    1.6,
    { at: 0, eyes: 'closed', head: 8, stretch: 0.97 },
    { at: 1.1, head: 8, stretch: 0.97 },
    { at: 1.3, eyes: '', stretch: 1.03 },
    { at: 1.6 },
  ),
  vow: {
    duration: 0.4,
    steps: [
      { at: 0, face: 'angry', mouth: 'shout', ...fistUp },
      { at: 0.2, mouth: 'talk', ...fistUp, stretch: 1.02 },
      { at: 0.4, ...fistUp },
    ],
  },
  animation2: { move: between(0.6, knuckles(6), knuckles(22)), face: 'evil' },
  talk: 'talk',
});
export const brideAtTheAltar = bride({ animation: 'idle', talk: 'talk' });
/**
 * Shared by the last three steps of the slap, so the arm stays where the blow ended.
 */
const swung: Pose = { arms: [{ to: 'hip' }, [112, 24]], hands: ['fist', 'open'], body: 7 };
/**
 * The body goes from -8 to 7 in 0.12 seconds, and the pose then holds until 0.7: the short swing
 * against the long hold makes the blow. scene.tsx plays it with loop off.
 */
export const slapping = bride({
  animation: onceThrough(
    1,
    { at: 0, face: 'angry', arms: [{ to: 'hip' }, { to: 'high' }], hands: ['fist', 'open'], body: -8 },
    { at: 0.12, ...swung },
    { at: 0.7, face: 'smug', ...swung },
    { at: 1, ...swung, body: 3 },
  ),
});
/**
 * The second leg is the raised one, at 104; body and whole lean the other way to balance it.
 */
const kick: Pose = {
  arms: [{ to: 'high' }, [60, 30]],
  hands: ['fist', 'fist'],
  legs: [
    [0, 0],
    [104, 0],
  ],
  body: -10,
  whole: -6,
};
/**
 * The leg stays out for 2.4 seconds while the lean grows slowly from -6 to -10, so she is not
 * frozen. That equals the duration of the groom's flight below; changing one calls for a look at
 * the other.
 */
export const kicking = bride({
  animation: onceThrough(
    3.4,
    { at: 0, face: 'angry', mouth: 'shout', ...kick },
    { at: 2.4, ...kick, whole: -10 },
    {
      at: 3,
      face: 'smug',
      legs: [
        [7, 0],
        [7, 0],
      ],
    },
    { at: 3.4 },
  ),
});

// ---------------------------------------------------------------- the groom

const lipstick = { bone: 'face', svg: put(kissMark, { x: -52, y: 34, turn: -20, scale: 0.8 }) };
/**
 * Drawn after the notebook, so that the notebook seems to stick out of it.
 */
const pocket = shape('M-34-4H34V26Q0 46-34 26Z', '#33529A', 5);
/**
 * The limit of -30 picks between two states: inPocket(-10) draws the notebook at 0.7, mostly
 * tucked away, and inPocket(-56) draws it full size and higher up. Both include the pocket, which
 * has to cover the lower end.
 */
const inPocket = (y: number) => ({
  bone: 'torso',
  x: -36,
  y: -12,
  svg: put(notebook, { y, scale: y < -30 ? 1 : 0.7, turn: -10 }) + pocket,
});
/**
 * Three rigs below start from this person, and the open mouth of the close one is made from it as
 * well, so face and mouth belong together.
 */
const standing: Person = { ...jingyan.groom, pose: { arms: [[26, -8], { to: 'hip' }] } };
/**
 * "tucked" and "zhi" are the same notebook in two positions. The scene starts without "zhi",
 * leaving the tucked one in view.
 */
export const groom = rigOf(standing, {
  scale,
  names: {
    animation: 'idle',
    uneasy: { move: 'idle', face: 'begging' },
    sweating: { move: between(0.2, { x: -2 }, { x: 2 }), face: 'scared' },
  },
  slots: { lipstick, tucked: inPocket(-10), zhi: inPocket(-56) },
});
/**
 * Covers only the left side of the opening; "peeking" passes it to both() to get the pair.
 */
const parted = solid('M0-760Q-40-420-124-250Q-100-120-116 0H-150Q-136-130-150-254Q-70-420 0-760Z', '#F7CFC4', '', 4);
/** He looks in through the curtain, with the sunset behind him. */
export const peeking =
  fill('M0-760Q-40-420-124-250L-116 0H116L124-250Q40-420 0-760Z', '#F7A04F') +
  both(parted) +
  person({ ...jingyan.groom, face: 'love', pose: 'wave', scale: 0.84, turn: -0.6 });
/**
 * A hand print in flour: an oval palm and four thick strokes for fingers, turned by 30 as one
 * piece on the face.
 */
const flour = {
  bone: 'face',
  svg: unlined(
    put(fill(oval(0, 10, 28, 26), '#FFFFFF') + stroke('M-20-6l-8-32M-4-12l-2-38M12-10l6-34M24 10l22-16', 13, '#FFFFFF'), {
      x: 46,
      y: 40,
      turn: 30,
      scale: 0.8,
    }),
  ),
};
/**
 * The return type adds mouth and eyes to Pose because these steps set the face as well. Only the
 * lean of the body varies, from 3 to 8 in the kiss.
 */
const puckered = (body: number): Pose & { mouth: string; eyes: string } => ({
  body,
  head: 6,
  arms: [
    [50, 40],
    [60, 40],
  ],
  hands: ['open', 'open'],
  mouth: 'kiss',
  eyes: 'closed',
});
/**
 * The scene puts this rig in the same place, scale and flip as "groom" but hidden, so one can
 * replace the other without a jump. "flour" and "zui" are left out at the start.
 */
export const groomClose = rigOf(standing, {
  scale,
  names: {
    animation2: between(1, puckered(3), puckered(8)),
    animation3: { move: between(1.6, { whole: -4, head: -8 }, { whole: 4, head: 8 }), face: 'dizzy' },
  },
  slots: { lipstick, flour, zui: openMouth(standing) },
});
const reeling = (whole: number, head: number): Pose => ({
  whole,
  head,
  arms: [
    [70, 50],
    [12, 10],
  ],
  hands: ['open', 'open'],
});
/**
 * The head is thrown to -34 by 0.14 seconds, then swings to 14, -20 and -6, less each time, while
 * the body stays tilted back. He ends leaning at -6, not upright.
 */
export const slapped = rigOf(standing, {
  scale,
  names: {
    animation: onceThrough(
      1.2,
      { at: 0, face: 'shocked' },
      { at: 0.14, face: 'dizzy', ...reeling(-9, -34) },
      { at: 0.5, ...reeling(-5, 14) },
      { at: 0.85, ...reeling(-8, -20) },
      { at: 1.2, ...reeling(-6, -6) },
    ),
  },
  slots: { lipstick, flour },
});

/**
 * Smaller than in his other shots, at 0.56.
 */
const flung: Person = {
  ...jingyan.groom,
  face: 'scared',
  mouth: 'wail',
  scale: 0.56,
  pose: {
    arms: [{ to: 'high' }, { to: 'high' }],
    hands: ['open', 'open'],
    legs: [
      [16, 0],
      [16, 0],
    ],
  },
};
/**
 * The steamers shrink from 146 to 110 and rise by 70 each, the top one at y -210. In "flight" the
 * tracks with thirteen values line up by index: at the seventh, he dips to y 30, the cake is
 * pressed to 0.9, the lid reappears and the dumplings start to spill. Lengthening one of these
 * lists alone would pull the landing apart.
 */
const tiers = times(4, (i) => put(steamer(146 - i * 12), { y: -i * 70 }));
/** The foot of the cake is 0, 0. */
export const flight = puppet({
  parts: {
    he: { art: person(flung), joint: [0, -190], at: [0, -150] },
    lid: { art: put(steamerLid, { y: -340, turn: 14 }), on: 'he' },
    cake: { art: tiers },
    puff: { art: flourPuff, at: [-130, -250] },
    notes: { art: notebook },
    spilt: { art: [-150, -90, 110, 160].map((x, i) => put(dumpling('#CDEBFA'), { x, y: (i % 3) * -60, turn: x })).join(''), at: [0, -330] },
  },
  animations: {
    animation: {
      duration: 2.4,
      times: 1,
      even: true,
      parts: {
        he: {
          x: [-150, -150, -120, -80, -30, 0, 0, 0, 0, 0, 0, 0, 0],
          y: [130, -70, -330, -420, -380, -220, 30, -14, 0, -8, 0, -8, 0],
          turn: [10, 60, 170, 260, 320, 350, 360, 356, 364, 356, 364, 356, 360],
        },
        lid: { y: [0, 0, 0, 0, 0, -900, -500, 0, -30, 0, 0, 0, 0], wide: [0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 1] },
        cake: { tall: [1, 1, 1, 1, 1, 1, 0.9, 1.04, 1, 1, 1, 1, 1] },
        puff: { wide: [0.7, 1, 0.8, 0, 0, 0, 0, 0, 0], tall: [0.7, 1, 0.8, 0, 0, 0, 0, 0, 0] },
        notes: {
          x: [-140, -60, 40, 40, -110, -190, -190],
          y: [-200, -600, -800, -760, -560, -260, 10],
          turn: [0, 120, 240, 360, 480, 600, 650],
        },
        spilt: { wide: [0, 0, 0, 0, 0, 0, 0.4, 0.9, 1, 1.05, 1.05, 1.05, 1.05], y: [0, 0, 0, 0, 0, 0, 0, -120, -60, 160, 400, 400, 400] },
      },
    },
  },
});
