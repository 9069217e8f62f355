/** The crew. */
import {
  animalRig,
  between,
  both,
  box,
  dot,
  limb,
  type Movement,
  type Person,
  type Pose,
  person,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { halo, oval, times } from 'art/places/brush';
import { cyan, red, steel, tape, yellow } from './ship';

/**
 * Draws the people and the mouse of the scene, most of them in a sorry state and again in a happy
 * one. A shared description such as girl or granny fixes age, skin and hair, and each rig spreads
 * it and adds its own face and pose, so the two states remain the same person. The names given to
 * a rig are the words by which the scene starts a movement, so a rig shown there needs an idle.
 * Pictures that are not rigs are SVG text, painted in the order it is joined.
 */
const talks = { idle: 'idle', talk: 'talk' } as const;
/**
 * The head swings between -6 and 6 while the rest of the pose is the same at both ends. The pose
 * is spread last, so one that sets its own head would replace the swing.
 */
const hooray = (pose: Pose = {}): Movement => between(0.7, { head: -6, ...pose }, { head: 6, ...pose }, 'laughing');
/**
 * The highlight is measured in parts of the radius, so it keeps its place at any size: for
 * glass(-62, 44) it starts at -35.2, -73 and ends 22 further right and 24.2 higher.
 */
const glass = (y: number, radius: number) =>
  shape(oval(0, y, radius), '#B8F0FF14', 5) +
  stroke(`M${-radius * 0.8} ${y - radius * 0.25}q${radius * 0.1} ${-radius * 0.4} ${radius * 0.5} ${-radius * 0.55}`, 8, '#FFFFFFC0');

// ---------------------------------------------------------------- the girl

const girl: Person = {
  age: 'girl',
  skin: 'brown',
  hair: 'bob',
  hairColour: '#2C2030',
  eyeShape: 'round',
  marks: ['blush'],
  turn: 0.4,
};
/**
 * Nine holes in two rows: i from 0 to 4 gives x from -56 to 56 at y -168, and 5 to 8 gives -42 to
 * 42 at y -194, shifted by half a step.
 */
const colander =
  solid(
    'M-84 -150Q-80 -226 0 -226T84 -150Z',
    steel,
    times(9, (i) => dot((i % 5) * 28 - 56 + Math.floor(i / 5) * 14, -168 - Math.floor(i / 5) * 26, 2)),
  ) + limb('M-100 -150H100', steel, 12);
/**
 * Has no hooray, so only the warm rig can be asked to cheer. The scale equals that of warmGirl,
 * which keeps her size when one replaces the other on a seat.
 */
export const coldGirl = rigOf(
  {
    ...girl,
    face: 'scared',
    extra: 'none',
    top: { kind: 'pyjamas', colour: '#E8B8C8' },
    pose: {
      sits: 'ground',
      arms: [
        { to: 'elbow', x: 12, y: 4, slack: 1.36 },
        { to: 'elbow', x: 12, y: -6, slack: 1.36 },
      ],
    },
  },
  { names: { idle: 'idle', talk: 'talk' }, slots: { colander: { bone: 'head', svg: colander } }, scale: 0.72 },
);
/**
 * Hooray brings its own arms and hands, which take the place of the seated ones while it plays.
 * Bow and helmet hang on the head bone and so follow its swing.
 */
export const warmGirl = rigOf(
  {
    ...girl,
    face: 'happy',
    build: 'plump',
    top: { kind: 'hoodie', colour: '#FF9030' },
    bottom: { kind: 'trousers', colour: '#FF9030' },
    shoes: '#FFFFFF',
    pose: { sits: 'ground', arms: [{ to: 'knee' }, { to: 'aside', y: -50 }], hands: ['mitten', 'thumb'] },
  },
  {
    names: { ...talks, hooray: hooray({ arms: [{ to: 'high' }, { to: 'high' }], hands: ['fist', 'fist'] }) },
    slots: {
      bow: { bone: 'head', svg: thing('ribbon', { size: 64 }), x: 54, y: -172 },
      helmet: { bone: 'head', svg: glass(-100, 124) + limb('M-56 10Q0 26 56 10', '#FFFFFF', 18) },
    },
    scale: 0.72,
  },
);

// ---------------------------------------------------------------- Granny

const granny: Person = {
  age: 'grandma',
  stature: 'short',
  skin: 'brown',
  skull: 'round',
  hair: 'bun',
  hairColour: '#F4F0F8',
  glasses: 'winged',
  marks: ['pearls'],
  top: { kind: 'cardigan', colour: '#48B878' },
  bottom: { kind: 'trousers', colour: '#7858B0' },
};
/**
 * Furious is the idle movement with another face, not a movement of its own.
 */
export const adrift = rigOf(
  {
    ...granny,
    face: 'begging',
    turn: -0.6,
    pose: { sits: 'ground', arms: [{ to: 'aside', y: -30 }, { to: 'knee' }], hands: ['open', 'mitten'] },
  },
  { names: { ...talks, furious: { move: 'idle', face: 'furious' } }, scale: 0.46 },
);
/** Her seat is at 0, 0. */
export const dome = shape('M-76 -10Q-96 -176 0 -176T76 -10Z', '#B8F0FF38', 5) + stroke('M-60 -110q8 -34 36 -46', 7, '#FFFFFFC0');
/**
 * The lights follow the curve of the rim: x runs from -64 to 64 in steps of 32, and y is -4, 2, 4,
 * 2, -4, lowest in the middle.
 */
const dish =
  solid('M-40 10H40L26 34H-26Z', '#686C88', '', 4) +
  solid(
    'M-94 -4Q-84 -30 0 -26T94 -4Q70 22 0 22T-94 -4Z',
    '#C888F0',
    times(5, (i) => dot(i * 32 - 64, 4 - (i - 2) ** 2 * 2, 7, yellow)),
  );
export const saucer = stroke('M52 18L62 44', 3, '#F0DCA0') + thing('cabbage', { size: 44, x: 62, y: 54 }) + dish;
/**
 * The tether stands outside the put, so its numbers are not shrunk by 0.8. It starts behind the
 * dish, whose edge ends up at -75.2.
 */
export const emptySaucer =
  stroke('M-60 10Q-90 40 -84 76', 4, '#F0DCA0') +
  put(shape('M-54 -20Q-54 -84 0 -84T54 -20Z', '#B8F0FF60', 5) + thing('cabbage', { size: 52, y: -44 }) + dish, { scale: 0.8 });

export const tumbling = rigOf(
  {
    ...granny,
    face: 'dizzy',
    extra: 'none',
    pose: {
      sits: 'ground',
      arms: [
        [80, 30],
        [80, 30],
      ],
      hands: ['open', 'open'],
    },
  },
  { names: talks, scale: 0.54 },
);
/**
 * The stitches are one path of six dashes, at y from -88 to 12 in steps of 20, all within the
 * outline.
 */
const sole = solid(
  'M0 -110Q44 -110 38 -50Q26 -20 30 10Q28 34 0 34T-30 10Q-26 -20 -38 -50Q-44 -110 0 -110Z',
  '#FFFFFF',
  stroke(
    times(6, (i) => `M-20 ${i * 20 - 88}h40`),
    6,
    red,
  ),
);
/**
 * Only the second arm takes the height; the first stays on the knee. That lets a movement be
 * written as two heights.
 */
const needle = (y: number): Pose['arms'] => [
  { to: 'knee', y: 10 },
  { to: 'aside', y },
];
/**
 * Idle draws the thread by moving the arm between -80 and -10, around the resting -60. In hooray
 * the arm is held at 10 and just the head swings.
 */
export const stitching = rigOf(
  {
    ...granny,
    face: 'relieved',
    holds: { left: put(sole, { turn: -24 }), right: limb('M0 10L14 -56', steel, 9) + stroke('M14 -50Q-10 90 -90 80', 4, red) },
    pose: { sits: 'ground', arms: needle(-60) },
  },
  {
    names: {
      idle: between(1, { arms: needle(-80) }, { arms: needle(-10) }),
      talk: 'talk',
      hooray: hooray({ arms: needle(10) }),
    },
    scale: 0.54,
  },
);
/**
 * The glow is centred at y 30, below the cushion's lower edge at 22, and comes first so that the
 * cushion covers its upper part.
 */
export const hoverCushion =
  halo(0, 30, 70, cyan, 0.9, 26) +
  solid(box(-76, -14, 152, 36, 18), '#C888F0', dot(-40, 6, 5, yellow) + dot(0, 8, 5, yellow) + dot(40, 6, 5, yellow));

// ---------------------------------------------------------------- Grandpa

const grandpa: Person = {
  age: 'grandpa',
  stature: 'short',
  skin: 'olive',
  skull: 'square',
  hair: 'combover',
  hairColour: '#E8E8F0',
  beard: 'handlebar',
  nose: 'round',
};
/** Around his middle. */
export const spinningGrandpa = person({
  ...grandpa,
  face: 'dizzy',
  extra: 'none',
  top: { kind: 'pyjamas', colour: '#78B0F0' },
  holds: thing('toiletPaper', { size: 90 }),
  pose: {
    arms: [
      [80, 20],
      [80, 20],
    ],
    legs: [
      [22, 0],
      [22, 0],
    ],
  },
  scale: 0.46,
  y: 104,
});
/**
 * Cropped to a head, so hooray gets no pose and moves nothing but the tilt. The scene sets it on
 * robotBody.
 */
export const robotHead = rigOf({ ...grandpa, face: 'happy', crop: 'head' }, { names: { ...talks, hooray: hooray() }, scale: 0.54 });
/**
 * The chest is painted after the limbs and hides their ends: the legs start at y -70, 6 above its
 * lower edge at -64.
 */
export const robotBody =
  both(
    limb('M22 -70V-20', steel, 18) +
      solid('M4 0V-26H40Q56 -22 56 0Z', red, '', 4) +
      limb('M44 -136L66 -108L62 -84', steel, 15) +
      limb('M50 -64Q46 -88 62 -86T74 -64', yellow, 9),
  ) +
  solid(
    box(-46, -156, 92, 92, 16),
    '#4C9BE8',
    shape(box(-30, -136, 60, 36, 6), '#182848', 3) +
      stroke('M-26 -118h12l6 -12l10 22l6 -10h18', 3.5, '#70FFA0') +
      dot(-20, -82, 6, red) +
      dot(0, -82, 6, yellow) +
      dot(20, -82, 6, cyan),
  );

// ---------------------------------------------------------------- the stowaway

export const jarHelmet = glass(-62, 44) + put(tape(0, 0), { x: 30, y: -92, scale: 0.5 });
export const coldMouse = animalRig('mouse', { face: 'sad', pose: 'sit', names: { idle: 'idle' }, scale: 0.62 });
/**
 * Idle is mapped to run here, so the scene's helper, which plays idle for everyone, sets this
 * mouse running.
 */
export const runningMouse = animalRig('mouse', { face: 'happy', names: { idle: 'run' }, scale: 0.5 });
