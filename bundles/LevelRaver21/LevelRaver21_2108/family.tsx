/** Granny, who isn't cold, and her granddaughter. */
import { around, between, both, box, dot, hugging, limb, type Person, type Pose, put, rigOf, shape, solid, stroke, unlined } from 'art';
import { times } from 'art/places/brush';
import { bobble, cream, green, red, stitches, yellow, zigzag } from './wool';

const talks = { idle: 'idle', talk: 'talk' } as const;

// ---------------------------------------------------------------- Granny

const scale = 0.84;
/**
 * What stays the same when one Granny takes the other's place; each rig adds its own build, mood,
 * top and pose.
 */
const granny: Person = {
  age: 'grandma',
  stature: 'short',
  skin: 'olive',
  skull: 'oval',
  nose: 'button',
  eyeShape: 'small',
  glasses: 'reading',
  hair: 'bun',
  hairColour: '#F0EEF6',
  marks: ['crowsfeet', 'forehead', 'blush'],
  lips: 'none',
  turn: -0.3,
  bottom: { kind: 'trousers', colour: '#585070' },
};
const icicle = { bone: 'head', svg: shape('M-6 0H6L0 26Z', '#DDF6FF', 3), x: -8, y: -60 };
/** Her thumb says that all is well. */
export const coldGranny = rigOf(
  {
    ...granny,
    build: 'slim',
    brows: 'sad',
    mouth: 'chatter',
    tint: 'blue',
    top: { kind: 'shirt', colour: '#A08C78' },
    pose: {
      sits: 'ground',
      arms: [
        { to: 'elbow', x: 12, slack: 1.36 },
        { to: 'aside', y: -50 },
      ],
      hands: ['mitten', 'thumb'],
    },
  },
  { names: talks, slots: { icicle, patch: { bone: 'torso', svg: shape(box(4, -44, 28, 26, 2), '#6C94B0', 4), under: 'forearms' } }, scale },
);
/**
 * Five petals sit 8 from the middle, and the yellow dot comes last, over their inner ends.
 */
const daisy = (x: number, y: number) => put(unlined(around(5, dot(0, -8, 6, cream)) + dot(0, 0, 4, yellow)), { x, y });
/**
 * idle looks scared because the coat alone does not settle her; the level switches to snug with
 * the quilt and to party when all notes are spent. These keys are the strings its loop calls pass,
 * so both sides must agree.
 */
export const warmGranny = rigOf(
  {
    ...granny,
    build: 'plump',
    face: 'happy',
    top: { kind: 'coat', colour: '#4C6CD8', second: cream },
    pose: { sits: 'ground', arms: hugging() },
  },
  {
    names: {
      talk: 'talk',
      idle: { move: 'idle', face: 'scared' },
      snug: { move: 'idle', face: 'relieved' },
      party: between(0.9, { head: 7 }, { head: -7 }, 'laughing'),
    },
    slots: { daisies: { bone: 'torso', svg: daisy(-48, -20) + daisy(50, -14) + daisy(-36, -96) + daisy(38, -98), under: 'forearms' } },
    scale,
  },
);
/**
 * Only the right-hand marks are drawn; both adds their mirror image.
 */
export const chill = both(stroke('M112 -130l12 14l-12 14l12 14l-12 14M134 -116l9 11l-9 11l9 11', 6, '#2C78D8'));

/**
 * Six columns by four rows of 52 by 48 cover x -156 to 156 and y -160 to 32, enough to fill the
 * first flap to its edges.
 */
const squares = times(24, (i) => {
  const [x, y] = [(i % 6) * 52 - 156, Math.floor(i / 6) * 48 - 160];
  // Adding the row keeps neighbours different: squares 0 and 7 are both yellow but touch only at a
  // corner, while 6, right below 0, is cream.
  return shape(box(x, y, 52, 48, 0), [yellow, '#FF9CB4', '#6CD0B8', cream][(i + Math.floor(i / 6)) % 4], 2.5);
});
/** Only her head looks out. */
export const quilt = (
  <g transform="scale(0.92)">
    {solid('M-74 -142Q-10 -122 40 -70L60 26H-122Q-156 10 -134 -50Q-118 -120 -74 -142Z', cream, squares)}
    {solid('M74 -142Q0 -112 -56 -40Q-74 -10 -70 28H122Q156 10 134 -50Q118 -120 74 -142Z', cream, put(squares, { turn: -14, y: 14 }))}
    {limb('M-78 -140Q-40 -124 -6 -100M78 -140Q0 -112 -56 -40Q-74 -10 -70 22', '#FFFFFF', 20)}
  </g>
);
/**
 * Kept apart from quilt because it has to be drawn behind Granny, while the flaps go in front of
 * her.
 */
export const quiltBack = solid('M-104 -60Q-150 -220 0 -236Q150 -220 104 -60Z', '#FF9CB4', '', 14);

// ---------------------------------------------------------------- the girl

const girl: Person = {
  age: 'girl',
  skin: 'olive',
  hair: 'bob',
  hairColour: '#3C2830',
  eyeShape: 'round',
  marks: ['blush'],
  turn: 0.5,
};
/**
 * talk puts on a happy face in place of the sad one that idle keeps, so it suits only cheerful
 * lines.
 */
export const coldGirl = rigOf(
  {
    ...girl,
    eyes: 'sad',
    brows: 'sad',
    mouth: 'wobble',
    top: { kind: 'cardigan', colour: '#B8909C', second: '#D8D0C0' },
    bottom: { kind: 'trousers', colour: '#6C7C94' },
    pose: {
      arms: hugging(),
      legs: [
        [-4, 8],
        [-4, 8],
      ],
    },
  },
  {
    names: { idle: 'idle', talk: { move: 'talk', face: 'happy' } },
    slots: { patch: { bone: 'hips', svg: shape(box(-36, 18, 22, 20, 2), yellow, 3) } },
    scale: 0.76,
  },
);

/**
 * Later strings paint over earlier ones, so the green collar and its loose end lie on top of the
 * yellow body. The zigzag starts at -110 and runs 220 wide to reach both sides.
 */
const jumpers =
  solid(
    'M-50 -98Q-110 -70 -102 -10Q-96 36 0 38T102 -10Q110 -70 50 -98Z',
    yellow,
    zigzag(-110, -30, 220, 18, red) + stroke('M-110 12Q0 36 110 12', 14, green) + stitches(-110, -100, 220, 140),
  ) +
  limb('M-56 -94Q0 -70 56 -94', green, 26) +
  limb('M34 -80L44 -34', green, 24);
/**
 * The crown tops out at y -226, so the bobble at -236 with radius 24 sinks 14 into it and does not
 * float.
 */
const hat =
  solid('M-90 -136Q-92 -226 0 -226T90 -136Z', '#8C6BE0', zigzag(-96, -178, 192, 14, cream)) +
  solid('M-98 -158Q0 -182 98 -158V-128Q0 -152 -98 -128Z', cream) +
  bobble(0, -236, 24, yellow);
/**
 * Both arms take the same angle. The resting 84 lies between the party's 96 and 74, so they swing
 * to either side of it as she rocks.
 */
const stuckOut = (angle: number): Pose['arms'] => [
  [angle, 0],
  [angle, 0],
];
export const woollyGirl = rigOf(
  {
    ...girl,
    face: 'happy',
    build: 'big',
    turn: 0.2,
    top: { kind: 'hoodie', colour: yellow },
    bottom: { kind: 'trousers', colour: '#8C6BE0' },
    shoes: red,
    pose: { arms: stuckOut(84), hands: ['open', 'open'] },
  },
  {
    names: { ...talks, party: between(0.9, { whole: -7, arms: stuckOut(96) }, { whole: 7, arms: stuckOut(74) }, 'laughing') },
    slots: { jumpers: { bone: 'torso', svg: jumpers }, bobbleHat: { bone: 'head', svg: hat } },
    scale: 0.76,
  },
);
