/** Qingcheng with her fan and her glass, the man who admires her, and the one who knits. */
import {
  between,
  bold,
  clear,
  effect,
  figure,
  fill,
  limb,
  type Person,
  type Pose,
  person,
  puff,
  puppet,
  put,
  rigOf,
  shadow,
  solid,
  stroke,
  unlined,
} from 'art';
import { times } from 'art/places/brush';
import { dashou, jingyan, openMouth, qingcheng } from '../cast';
import { dumpling, knitting, notebook } from '../cast/props';
import { vinegar } from './ladies';
import { lean } from './lean';

// ---------------------------------------------------------------- her weapons, held at 0, 0

const fan = put(
  solid(
    'M0 6L-92 -72Q-60 -128 0 -128Q60 -128 92 -72Z',
    '#FFF1D6',
    stroke('M-100 -66Q0 -176 100 -66', 26, '#1FA58A') +
      stroke(
        times(5, (i) => `M0 6L${(i - 2) * 36} -130`),
        3,
        '#C9975A',
      ),
    5,
  ) + limb('M0 -10V28', '#C8283F', 14),
  { turn: 22 },
);

/**
 * The lowest point of the bowl is at y -42 and the stem in goblet starts at -44, so the two
 * overlap and no gap opens between them.
 */
const bowl = 'M-38 -128H38Q52 -48 0 -42Q-52 -48 -38 -128Z';
/**
 * Contents go in before the highlight, so the shine lies over the vinegar. What glass passes in is
 * a plain rectangle from x -50 to 50, wider than the bowl's 38 either side, so it counts on solid
 * to keep it within the outline. Its top at -104 leaves 24 units free under the rim at -128.
 */
const goblet = (contents: string) =>
  limb('M0 -44V34M-24 38H24', '#E4F4FF', 13) +
  solid(bowl, '#E4F4FF', contents + stroke('M-26 -112Q-32 -80 -20 -62', 6, clear('#FFFFFF', 0.7)), 4);
/** Where others have a slice of lemon, she has a dumpling. */
const garnish = bold(dumpling(), { x: -36, y: -132, scale: 0.56, turn: -30 });
/**
 * Shared by her hand, by the splash and by the scene, so a change here shows in all three. The
 * garnish comes last because it sits on the rim and must cover it.
 */
export const glass = goblet(fill('M-50 -104H50V-30H-50Z', vinegar)) + garnish;

// ---------------------------------------------------------------- Qingcheng

const withGlass = { to: 'chest', x: 92, y: -16, elbow: 'low' } as const;
/**
 * Moves the fan and leaves the glass where it is. A step's arms replace the whole pair, so the
 * glass arm has to be given again each time, or it would lose its place.
 */
const fanAt = (x: number, y: number): Pose => ({ arms: [withGlass, { to: 'chest', x, y, elbow: 'low', slack: 1.25 }] });
const armed: Pose = { ...fanAt(54, -44), hands: ['fist', 'fist'], turn: 0.7 };
/**
 * The left hand holds just an empty group. The glass itself hangs on the heldLeft bone as a slot
 * of heroine, where a full and an empty one can change places.
 */
const her: Person = { ...qingcheng.qipao, pose: armed, holds: { left: '<g/>', right: unlined(fan), over: 'arm' } };

/**
 * Spread into two steps of pai, at 0.1 and 0.3, so the blow is held for 0.2 seconds while the body
 * eases from 10 to 7.
 */
const swat: Pose = { arms: [withGlass, { to: 'aside', x: 70, y: -40 }], x: 70, body: 10 };
const flailing: Pose['arms'] = [{ to: 'high' }, { to: 'high' }];

/**
 * The slots jb and emptyGlass share one bone and one layer, under the fingers, so just one of them
 * should be visible at a time; the scene starts without emptyGlass. The two movements marked once
 * end differently: pai closes on a bare step, while beitui stops in mid-fall at x -170, from where
 * the still drawing floored can take over.
 */
export const heroine = lean(her, {
  scale: 1.08,
  names: {
    idle: {
      duration: 2.4,
      steps: [
        { at: 0 },
        { at: 0.3, ...fanAt(66, -36) },
        { at: 0.6 },
        { at: 0.9, ...fanAt(66, -36) },
        { at: 1.2, stretch: 1.02 },
        { at: 2, eyes: 'closed' },
        { at: 2.15, eyes: '' },
        { at: 2.4 },
      ],
    },
    pines: between(0.4, { head: 6 }, { ...fanAt(70, -30), head: 7 }, 'love'),
    startled: between(1.2, { body: -4 }, { body: -3, stretch: 1.02 }, 'suspicious'),
    retorts: between(0.9, { ...fanAt(80, -20), head: -6, body: 3 }, { ...fanAt(96, -4), head: -2, body: 5 }, 'smug'),
    falters: between(
      0.3,
      { ...fanAt(30, -50), body: -4, head: 6, stretch: 0.97 },
      { ...fanAt(34, -48), body: -5, head: 7, stretch: 0.96 },
      'scared',
    ),
    strides: between(0.9, { knees: [0.22, 0], whole: 2 }, { knees: [0, 0.22], whole: -2 }, 'angry'),
    toasts: between(
      1,
      { arms: [{ to: 'aside', x: 10, y: -20 }, { to: 'hip' }], head: -6 },
      { arms: [{ to: 'aside', x: 10 }, { to: 'hip' }], head: -3 },
      'smug',
    ),
    pai: {
      duration: 0.55,
      once: true,
      steps: [{ at: 0, face: 'angry', ...fanAt(20, 10), body: -8 }, { at: 0.1, ...swat }, { at: 0.3, ...swat, body: 7 }, { at: 0.55 }],
    },
    beitui: {
      duration: 0.4,
      once: true,
      steps: [
        { at: 0, face: 'shocked' },
        { at: 0.2, arms: flailing, x: -110, whole: -16, lift: 40 },
        { at: 0.4, arms: flailing, x: -170, whole: -24, lift: -70 },
      ],
    },
  },
  slots: {
    zui: openMouth(her),
    jb: { bone: 'heldLeft', svg: unlined(glass), under: 'handLeft.fingers' },
    emptyGlass: { bone: 'heldLeft', svg: unlined(goblet('') + garnish), under: 'handLeft.fingers' },
  },
});

/**
 * A still picture, at the same 1.08 as heroine so that she keeps her size when one replaces the
 * other. The glass on her head is turned 190 degrees, which is upside down and 10 more for a tilt.
 */
export const floored =
  put(shadow(170), { y: -6 }) +
  figure(
    { ...qingcheng.qipao, pose: 'ground', face: 'sobbing', scale: 1.08 },
    { worn: [{ name: 'upturned', bone: 'head', x: 30, y: -392, svg: unlined(put(goblet(''), { turn: 190 })) }] },
  ) +
  put(fan, { x: 150, y: 10, turn: 30, scale: 0.8 }) +
  put(dumpling(), { x: -150, y: 6, scale: 0.6, turn: -14 });

/** The glass is emptied over her head, whose top is at 0, 0. */
export const splash = puppet({
  parts: {
    jet: {
      art: solid('M-50 -130Q30 -140 34 0H-22Q-14 -80 -62 -96Z', vinegar, stroke('M-24 -112Q10 -90 10 -20', 7, '#E8AE5E')),
      joint: [-56, -112],
    },
    glass: { art: put(glass, { y: 126 }), at: [-56, -116] },
    crown: { art: effect('splash', { colour: vinegar, scale: 1.5, y: -30 }), at: [0, 40] },
  },
  animations: {
    animation: {
      duration: 0.9,
      times: 1,
      parts: {
        glass: { turn: [20, 110, 118, 122, 126, 60] },
        jet: { wide: [0, 1, 1, 1, 0.8, 0], tall: [0, 1.3, 1.3, 1.3, 1.3, 1.3] },
        crown: { wide: [0, 0, 1.1, 0.9, 1.1, 0], tall: [0, 0, 1.1, 0.8, 1.1, 0] },
      },
    },
  },
});
export const puddle = fill(puff(0, 0, 150, 26, 9), vinegar, 0.7);

// ---------------------------------------------------------------- the men

const him: Person = { ...jingyan.suitor, view: 'side' };
/**
 * Plain pairs of numbers set the arms here, where her poses name a target such as the chest. The
 * notebook is layered under the skull, so his head covers it wherever they meet.
 */
export const escort = lean(him, {
  scale: 1.1,
  names: {
    idle: between(
      1.6,
      {
        arms: [
          [60, 50],
          [-10, 30],
        ],
        body: 2,
      },
      {
        arms: [
          [66, 60],
          [-12, 30],
        ],
        body: 7,
      },
      'smug',
    ),
    animation: 'walk',
  },
  slots: {
    zui: openMouth(him),
    notebook: { bone: 'hips', x: -34, y: 10, under: 'skull', svg: unlined(bold(notebook, { scale: 0.6, turn: -16 })) },
  },
});

/**
 * The second hand gets the negated y, so the hands work against each other: needles(8) puts one at
 * 8 and the other at -8, needles(-8) swaps them, and needles(0) is the level rest pose.
 */
const needles = (y: number): Pose => ({
  arms: [
    { to: 'belly', x: 34, y },
    { to: 'belly', x: 34, y: -y },
  ],
});
/**
 * Built with rigOf and not with lean, so it is already at its final size and the scene must not
 * multiply it by enlarged. The knitting lies under the forearms to look held.
 */
export const bodyguard = rigOf(
  { ...dashou, pose: { ...needles(0), hands: ['fist', 'fist'], turn: 0 } },
  {
    scale: 0.62,
    names: {
      idle: between(0.5, needles(8), needles(-8), 'neutral'),
      strides: between(0.5, { knees: [0.25, 0] }, { knees: [0, 0.25] }, 'neutral'),
      aghast: between(0.6, {}, { stretch: 1.03 }, 'shocked'),
    },
    slots: { knitting: { bone: 'torso', y: -64, under: 'forearms', svg: unlined(knitting(270)) } },
  },
);

// ---------------------------------------------------------------- the embrace

const close = 1.55;
/**
 * A finished drawing, not a rig, because it has to be sandwiched between two layers of him in
 * embrace. The x of -284 is her distance from his origin.
 */
const embraced = person({
  ...qingcheng.qipao,
  face: 'relieved',
  marks: ['mole', 'drops', 'blush'],
  pose: { arms: [{ to: 'elbow', x: -70, y: 10, slack: 1.12 }, [0, -20]], behind: ['Right'], body: 2, head: 7, turn: 0.5 },
  scale: close,
  x: -284,
});
/**
 * Carries no scale of its own: both whole and ofHim add close, and they have to agree for the
 * moving head to fit the still body.
 */
const hugging: Person = {
  ...jingyan.suitor,
  pose: {
    arms: [
      { to: 'hip', x: 110, y: 20, slack: 1.1 },
      { to: 'elbow', x: -110, y: -44, slack: 1.14 },
    ],
    body: -3,
    head: -7,
    turn: -0.6,
  },
};
/**
 * Tests only the start of the name, so parts with a suffix such as handRight.fingers count as
 * well.
 */
const isNearArm = (slot: string) => /^(arm|hand)Right/.test(slot);
/**
 * The movements change the face and nothing else, since the body below is a still drawing and a
 * moving head would come away from it. lean builds this at 1.55 / 1.25 = 1.24, and the scene's
 * enlarged brings it back to 1.55, the size of embrace.
 */
const whole = lean(hugging, {
  scale: close,
  names: { idle: { duration: 1, steps: [{ at: 0, face: 'relieved' }] }, peeks: { duration: 1, steps: [{ at: 0, face: 'smug' }] } },
  slots: { animZui: openMouth(hugging) },
});
/** His body is behind her, his head and one arm are before her. */
const headSlots = whole.slots.filter(({ bone }) => bone === 'head' || bone === 'face');
export const suitor = { ...whole, slots: headSlots };
const ofHim = (only: (slot: string) => boolean) => figure({ ...hugging, scale: close }, { only });
/**
 * Painted from back to front: his body with the far arm, then her, then his near arm around her.
 * The head slots are left out because suitor is laid over the same spot, and a second, still face
 * would show beneath the living one.
 */
export const embrace = ofHim((slot) => !isNearArm(slot) && !headSlots.some(({ name }) => name === slot)) + embraced + ofHim(isNearArm);
/** His other hand comes up behind her back. */
export const notes =
  limb('M130 250Q10 220 4 90', '#FFF6E4', 50) +
  bold(notebook, { scale: 1.3, turn: -8 }) +
  solid('M-30 84Q-40 44 -20 40Q-16 14 2 22L8 46Q40 44 34 84Q2 104 -30 84Z', '#F0B88E', '', 4);
