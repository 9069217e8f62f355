/** She, idle and at each of her chores; he, on the wrong side of the door. */
import {
  animal,
  animalRig,
  bold,
  box,
  effect,
  figure,
  limb,
  type Movement,
  type Person,
  type Pose,
  puppet,
  put,
  rigOf,
  shape,
  stroke,
} from 'art';
import { inParts } from 'art/people/parts';
import type { Play } from 'art/rig/motion';
import * as things from './things';

const her: Person = {
  age: 'woman',
  stature: 'middle',
  skin: 'olive',
  skull: 'heart',
  hair: 'chignon',
  hairColour: '#B8432F',
  marks: ['pearls', 'mole'],
  lips: '#D9506A',
  top: { kind: 'shirt', colour: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#F2547F' },
  shoes: '#FFD34E',
};
/**
 * The rig, the armless body and the loose arm all take this one scale. If one of them differed,
 * the arm would no longer fit the shoulder.
 */
const size = 0.74;

const pocket = shape('M-34 -62H34V-24Q0 -2 -34 -24Z', '#FFD34E') + stroke('M-24 -50H24', 3);
/**
 * It is set on y -62, the pocket's upper edge, so that it sticks out. In herself it is a slot of
 * its own, which lets the end picture hide it as 'herself.atomiser'.
 */
const atomiser = bold(things.perfume, { x: -4, y: -62, scale: 0.75 });

/**
 * The steps fall at 0, 0.4 and 0.8 with stretch 1, 1.03 and 1. The last equals the first and lands
 * on the duration, so the breathing repeats without a jump.
 */
const holding = (face: string, pose: Pose): Movement => ({
  duration: 0.8,
  steps: [0, 1, 2].map((i) => ({ at: i * 0.4, face, ...pose, stretch: 1 + (i % 2) * 0.03 })),
});
const atEase: Pose = { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'] };

/**
 * The keys under names are what the scene asks for: it starts her on 'panic' and ends on 'proud'.
 * Some lead to a stock movement, others to a pose built by holding.
 */
export const herself = rigOf(
  { ...her, pose: atEase },
  {
    names: {
      panic: holding('scared', {
        arms: [
          { to: 'aside', y: -20 },
          { to: 'aside', y: -20 },
        ],
        hands: ['open', 'open'],
      }),
      glad: 'idle',
      talk: 'talk',
      proud: holding('laughing', { arms: [{ to: 'hip' }, { to: 'aside' }], hands: ['fist', 'thumb'] }),
      ashamed: { move: 'hide', face: 'crying' },
    },
    slots: { atomiser: { bone: 'torso', svg: atomiser, under: 'skull' }, pocket: { bone: 'torso', svg: pocket, under: 'skull' } },
    scale: size,
  },
);

const fly = animal('fly', { scale: 0.36 });
/** Around her head. */
export const flies = puppet({
  parts: { one: { art: fly, at: [-78, 0] }, two: { art: fly, at: [-80, 30], flip: true } },
  animations: {
    animation: {
      duration: 1.3,
      parts: { one: { x: [0, 26, -10, 0], y: [0, -34, 14, 0] }, two: { x: [0, -20, 12, 0], y: [0, 18, -40, 0] } },
    },
  },
});

// ---------------------------------------------------------------- at work: she faces left, and only her arm moves

const parts = inParts({ ...her, scale: size });
/**
 * Taken from parts, which has the same person and scale as the body, so that dasao and chore can
 * turn the separate arm about the place where it joins her.
 */
const shoulder = parts.at('armLeft1');
const peg = put(shape(box(-9, -34, 18, 46, 4), '#4C9BE8', 5) + stroke('M0 -30V10', 4), { x: -5, y: 4 });
/**
 * Her body without the working arm, which dasao and chore add as a part of its own. The peg goes
 * on just with the 'angry' face, so the 'relieved' body in sprays has none.
 */
const busy = (look: Person) =>
  figure(
    { ...her, ...look, scale: size, pose: { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.7, chin: 0 } },
    {
      worn: [
        { name: 'pocket', bone: 'torso', svg: pocket, under: 'skull' },
        ...(look.face === 'angry' ? [{ name: 'peg', bone: 'face', svg: peg }] : []),
      ],
      // Drops slots such as 'armLeft1' and keeps the right arm and the pocket. Without this a
      // second, still arm would show beside the moving one.
      only: (slot) => !/^(arm|hand)Left/.test(slot),
    },
  );
const grim = busy({ face: 'angry' });
const arm = (x: number, y: number, holds: string) => parts.arm('Left', [x, y], { hand: 'fist', holds, slack: 1.12 });
/**
 * Swings from -by to by and back, count times, giving 2 * count + 1 values that begin and end
 * alike so the loop closes. strokes(9) is -9, 9, -9, and strokes(14, 5) has 11 values.
 */
const strokes = (by: number, count = 1): Play => ({ turn: [-by, ...Array.from({ length: count }, () => [by, -by]).flat()] });

const pouring = put(things.can, { x: -50, y: 22, turn: -36 }) + stroke('M-116 48l-12 50M-106 52l-2 52M-124 42l-24 44', 5, '#9FE6FF');
const filling = put(things.can, { x: 150, y: -318 }) + limb('M151 -362V-346', '#9FE6FF', 10);

/**
 * Five jobs share one body and one arm part, whose art has an entry for each job. An animation
 * picks its entry through show, so a new tool needs an entry, an animation and a matching name,
 * which is also what the steps table passes. The arm hangs on her and follows her moves. 'jieshui'
 * picks the empty name for her and leaves the can under the running water.
 */
export const dasao = puppet({
  parts: {
    her: { art: { on: grim } },
    arm: {
      on: 'her',
      joint: shoulder,
      art: {
        matong: arm(-120, -290, things.plunger),
        xichenqi: arm(-66, -150, things.vacuumInHand),
        banshou: arm(-76, -262, put(things.spanner, { x: -18, y: -20, flip: true })),
        shuihu: arm(-76, -170, pouring),
        jieshui: filling,
      },
    },
  },
  animations: {
    matong: {
      duration: 0.4,
      parts: { arm: strokes(9), her: { tall: [0.97, 1.02, 0.97] } },
      show: { arm: { 0: 'matong' }, her: { 0: 'on' } },
    },
    xichenqi: {
      duration: 0.4,
      parts: { arm: strokes(5), her: { x: [-16, 16, -16], y: [96] } },
      show: { arm: { 0: 'xichenqi' }, her: { 0: 'on' } },
    },
    banshou: { duration: 0.5, parts: { arm: strokes(10), her: { x: [74, 70, 74] } }, show: { arm: { 0: 'banshou' }, her: { 0: 'on' } } },
    shuihu: { duration: 0.7, parts: { arm: strokes(4), her: { x: [14], y: [60] } }, show: { arm: { 0: 'shuihu' }, her: { 0: 'on' } } },
    jieshui: { duration: 0.3, parts: { arm: { y: [0, 3, 0] } }, show: { arm: { 0: 'jieshui' }, her: { 0: '' } } },
  },
});

/**
 * A puppet with a single animation, called 'animation' unless told otherwise. sprays has to pass
 * 'animation3', because its step asks for that name.
 */
function chore(tool: string, duration: number, moves: { arm: Play; her?: Play }, { name = 'animation', body = grim } = {}) {
  return puppet({
    parts: { her: { art: body }, arm: { art: tool, on: 'her', joint: shoulder } },
    animations: { [name]: { duration, parts: moves } },
  });
}

/**
 * She squats at 0.85, leaps 330 up and lands as she began. The step plays this for 2.28, exactly
 * three leaps of 0.76, so she is not cut off in the air.
 */
export const hangsCurtain = chore(arm(-100, -380, put(things.newCurtain, { x: -20, y: 30 })), 0.76, {
  arm: strokes(6),
  her: { y: [0, -330, 0], tall: [0.85, 1.05, 0.85] },
});
export const wipesMirror = chore(arm(-104, -384, put(things.mirrorCloth, { x: -10, y: -20 })), 2, {
  arm: strokes(14, 5),
  her: { y: [0, -30, 0, -30, 0] },
});
export const wipesToilet = chore(arm(-112, -190, put(things.toiletCloth, { x: -16 })), 0.32, { arm: strokes(20) });
export const changesBulb = chore(arm(-84, -330, put(things.bulb, { y: -26, turn: 180 })), 0.4, {
  arm: strokes(4),
  her: { turn: [-2, 2, -2] },
});
/**
 * A negative width mirrors her, so she whirls round and back within 0.73. The step's 1.46 is two
 * full turns of this.
 */
export const sprays = chore(
  arm(-104, -290, put(things.perfume, { y: -24 }) + effect('hearts', { x: -60, y: -90, scale: 0.55 })),
  0.73,
  { arm: strokes(12), her: { wide: [1, 1, -1, -1, 1] } },
  { name: 'animation3', body: busy({ face: 'relieved' }) },
);

// ---------------------------------------------------------------- he

const pressed: Pose['legs'] = [
  [-10, 22],
  [-10, 22],
];
/**
 * Takes two mouths and uses them in the order first, second, first. Passing 'grit' twice keeps the
 * mouth still while he knocks; 'talk' and 'grit' make him speak without lowering his fist.
 */
const knocks = (mouths: string[]): Movement => ({
  duration: 0.4,
  steps: [0, 1, 2].map((i) => ({
    at: i * 0.2,
    face: 'scared',
    mouth: mouths[i % 2],
    arms: [{ to: 'aside', x: 10 - (i % 2) * 18, y: -40 + (i % 2) * 16 }, { to: 'chest' }],
    lift: (i % 2) * 8,
  })),
});
const says = (face: string, mouths: string[], pose: Pose): Movement => ({
  duration: 0.5,
  steps: [0, 1, 2].map((i) => ({ at: i * 0.25, face, mouth: mouths[i % 2], ...pose, stretch: 1 + (i % 2) * 0.03 })),
});

export const visitor = rigOf(
  {
    age: 'man',
    build: 'slim',
    stature: 'middle',
    skin: 'brown',
    skull: 'oval',
    nose: 'straight',
    hair: 'crew',
    beard: 'pencil',
    hairColour: '#2B2233',
    face: 'scared',
    top: { kind: 'shirt', colour: '#9FE6E0' },
    bottom: { kind: 'trousers', colour: '#2E2A55' },
    pose: { arms: [{ to: 'aside', y: -40 }, { to: 'chest' }], hands: ['fist', 'fist'], legs: pressed, turn: -0.7 },
  },
  {
    names: {
      qiaomen: knocks(['grit', 'grit']),
      talk: knocks(['talk', 'grit']),
      niuyaoshi: says('happy', ['smile', 'smile'], { arms: [[52, 30], { to: 'chest' }] }),
      aixin: says('love', ['laugh', 'talk'], { arms: [{ to: 'chest' }, { to: 'chest' }] }),
      aixin2: says('sick', ['queasy', 'wobble'], { arms: [{ to: 'belly' }, { to: 'belly' }], body: 8 }),
    },
    scale: 0.7,
  },
);

export const frog = animalRig('frog', { names: { animation: 'idle' }, scale: 0.6 });
