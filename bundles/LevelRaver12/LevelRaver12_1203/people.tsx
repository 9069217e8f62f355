/** Who plays in this episode, shot by shot. */
import {
  animalRig,
  between,
  both,
  box,
  drawRig,
  figure,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  puppet,
  put,
  rigOf,
  seatOf,
  shape,
  solid,
  star,
  stroke,
  thing,
  unlined,
} from 'art';
import { lineFor } from 'art/people/person';
import { placesOf } from 'art/rig/frame';
import type { Part } from 'art/rig/puppet';
import type { RigData } from 'jsx';
import { aotian, jingyan, openMouth, qingcheng, ruyan } from '../cast';
import { dumpling, notebook } from '../cast/props';

const her = qingcheng.driver;
const him = jingyan.shirtsleeves;
/**
 * Entries 4 and 5 of a bone's place are its shift in x and y. Drawings count y downwards, so the
 * sign is turned: a y of -200 becomes 200 above the feet.
 */
const boneOf = (rig: RigData, bone: string) => ({ x: placesOf(rig)[bone][4], y: -placesOf(rig)[bone][5] });

// ---------------------------------------------------------------- in the garage; the camera comes close, so two are drawn large

export const walking = rigOf(
  { ...her, view: 'side', face: 'happy', line: 1, holds: thing('key', { size: 70, y: 24 }) },
  { names: { idle: 'idle', talk: 'talk', animation: 'walk' }, scale: 0.92 },
);
export const lurking = rigOf(
  {
    ...aotian.lurking,
    line: 1,
    pose: { arms: [{ to: 'hip' }, { to: 'cheek', x: 56, y: -40 }] },
    holds: thing('wrench', { size: 120, y: -26 }),
  },
  { names: { idle: 'idle', talk: 'talk' }, scale: 1.2 },
);
export const wary = rigOf(
  { ...her, face: 'suspicious', pose: 'hips', turn: 0.8 },
  { names: { idle: 'idle', talk: 'talk', smug: { move: 'idle', face: 'smug' } }, scale: 0.86 },
);

// ---------------------------------------------------------------- on the road

export const cat = animalRig('cat', {
  colour: '#FFA94D',
  names: { pao: 'run', animation: { move: 'shiver', face: 'scared' } },
  scale: 1.3,
});
/** Whose cat it is. */
export const curl = figure({ ...ruyan.friend, crop: 'head', scale: 0.5 });

// ---------------------------------------------------------------- in the gorge

const small = 0.48;
const bangle = shape(box(-38, -17, 76, 34, 15), '#FFC93C') + shape('M0 -15L15 0L0 15L-15 0Z', '#E8384F', 5);
/**
 * The y moves the free arm alone; the arm that holds on is the same for any y, so her grip stays
 * put while she flails.
 */
const byOneHand = (y: number): Pose['arms'] => [
  { to: 'aside', y },
  { to: 'above', x: 84, y: 56, slack: 1.04 },
];
/**
 * The outline is worked out for the same small scale that dangling is drawn at, so the two have to
 * change together.
 */
const dangler: Person = {
  ...her,
  face: 'scared',
  line: lineFor({ scale: small }),
  pose: {
    arms: byOneHand(-24),
    hands: ['open', 'fist'],
    legs: [
      [14, -16],
      [10, 12],
    ],
    toes: [-30, -30],
    turn: 0.3,
  },
};
/**
 * Swings the free arm between -24 and 6. The duration sets the temper: 0.3 seconds in the fall,
 * 0.6 when scared, 2 when glad.
 */
const flailing = (face: string, duration: number): Movement =>
  between(duration, { arms: byOneHand(-24) }, { arms: byOneHand(6), head: 4 }, face);
/**
 * The rig itself wears tights, and the slot mqc-siwa1 lays the legs of dangler, without those
 * tights, over them. When the level hides the slot as siwaArea is picked up, the tights are what
 * is left. The slot hangs on the root and does not follow the leg bones, so it fits as long as a
 * movement leaves the legs alone, as flailing does.
 */
export const dangling = rigOf(
  { ...dangler, stockings: { kind: 'tights', colour: '#8C6BE0' } },
  {
    names: {
      idle: flailing('scared', 0.6),
      glad: flailing('happy', 2),
      talk: { move: 'talk', face: 'smug' },
      cry: { move: 'talk', face: 'scared' },
      fall: flailing('dizzy', 0.3),
    },
    slots: {
      'mqc-siwa1': { bone: 'root', svg: figure(dangler, { only: (slot) => /^(leg|foot)/.test(slot) }), under: 'torso' },
      'mqc-jsz1': { bone: 'handLeft', svg: put(bangle, { y: -10 }) },
    },
    scale: small,
  },
);
/** From her feet, y upwards. */
export const [grip, wrist, hips] = ['heldRight', 'handLeft', 'hips'].map((bone) => boneOf(dangling, bone));

/**
 * Worn as a slot of its own, gjy-wt, so that the level can take it off him when waitaoArea is
 * dragged.
 */
const overShoulders =
  both(
    limb('M-72 -160Q-116 -90 -112 10', '#FFF6E4', 42) +
      solid('M-24 -186L-76 -176Q-96 -40 -104 110H-40Q-26 -40 -24 -186Z', '#FFF6E4') +
      shape('M-22 -196L-62 -170L-30 -96Z', '#FFFFFF'),
  ) + shape(puff(62, -128, 15, 15, 6), '#E8384F');
/**
 * Shifts the writing hand from its resting place: noting(0, 0) is at -26, 10 and noting(12, 14) at
 * -14, 24. The first arm is the same as in phoning, so the notebook keeps still when he changes
 * from one to the other.
 */
const noting = (x: number, y: number): Pose['arms'] => [
  { to: 'hip', x: 20, y: 10 },
  { to: 'chest', x: x - 26, y: y + 10 },
];
const phoning: Pose['arms'] = [
  { to: 'hip', x: 20, y: 10 },
  { to: 'cheek', x: 24, y: -10 },
];
/**
 * Three mouths fall at 0, 0.18 and 0.36 seconds, which fills the 0.36 of animation3. The first and
 * last are both 'talk', so the loop closes without a jump.
 */
const atTheEar = (...mouths: string[]) => mouths.map((mouth, i) => ({ at: i * 0.18, arms: phoning, mouth, head: 5 }));
/**
 * The level plays animation once to lift the phone, and its last pose is the one animation3 goes
 * on from; animation2 is the writing. In that one, nine steps of 0.3 end at 2.4 with the arms as
 * they began. The pen and the mobile share the bone heldRight, and the level shows one in place of
 * the other.
 */
export const passerBy = rigOf(
  {
    ...him,
    turn: -0.7,
    pose: { arms: noting(0, 0), hands: ['fist', 'fist'] },
    holds: { left: unlined(put(notebook, { x: 6, y: -56, turn: -10, scale: 1.25 })), over: 'arm' },
  },
  {
    names: {
      animation2: {
        duration: 2.4,
        steps: [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => ({
          at: i * 0.3,
          arms: noting(i % 2 ? 12 : 0, i % 2 ? 14 : 0),
          eyes: i < 4 ? 'up' : 'half',
        })),
      },
      animation: { duration: 0.5, once: true, steps: [{ at: 0 }, { at: 0.5, arms: phoning, head: 5 }] },
      animation3: { duration: 0.36, steps: atTheEar('talk', 'smirk', 'talk') },
    },
    slots: {
      'gjy-wt': { bone: 'torso', svg: overShoulders, under: 'skull' },
      pen: { bone: 'heldRight', svg: unlined(thing('pencil', { size: 80, x: -14, y: -6 })), under: 'handRight' },
      mobile: { bone: 'heldRight', svg: unlined(thing('phone', { size: 110, y: -24 })), under: 'handRight' },
    },
    scale: 0.56,
  },
);

const bib = solid(
  'M-36 -100H36L28 -52Q0 -40 -28 -52Z',
  '#FFFFFF',
  stroke('M-16 -110V-40M14 -110V-40M-40 -86H40M-40 -62H40', 11, '#F2545B99'),
  3,
);
/** He has laid the table. */
const diner = animalRig('wolf', {
  pose: 'upright',
  names: { idle: 'idle', dizzy: 'dizzy' },
  slots: {
    'bj3-lang-wb': 'tail',
    bib: {
      bone: 'whole',
      svg: put(`${bib}<g stroke="none">${thing('fork', { size: 84, x: 76, y: -80, turn: -30 })}</g>`, { y: 6, scale: 0.9 }),
    },
  },
  scale: 0.9,
});
/**
 * A copy of diner in which the tail bone alone is larger and turned; diner's own bones are left as
 * they were.
 */
export const wolf: RigData = {
  ...diner,
  bones: diner.bones.map((bone) => (bone.name === 'tail' ? { ...bone, scaleX: 1.5, scaleY: 1.5, rotation: -14 } : bone)),
};
/**
 * Made from wolf and not from diner, so the loose tail has the same size and angle as the one on
 * him.
 */
export const wolfTail = drawRig({ ...wolf, slots: wolf.slots.filter(({ name }) => name === 'bj3-lang-wb') });

// ---------------------------------------------------------------- on one arm

const lifting = (y: number): Pose['arms'] => [
  { to: 'hip', x: 112 + y, y: 46 + y / 2 },
  { to: 'aside', x: 96, y: -40, slack: 1.1 },
];
/**
 * Both the rig and its open mouth are drawn from this one person, so the mouth fits the face.
 */
const hero: Person = {
  ...him,
  turn: 0.8,
  pose: {
    arms: lifting(0),
    hands: ['fist', 'open'],
    legs: [
      [9, 0],
      [9, 0],
    ],
  },
  holds: { left: thing('pencil', { size: 90, x: -8, y: 16 }) },
};
/**
 * Sixteen steps of 0.2 seconds end at 3, the full duration. The free arm goes through 0, 7 and 14,
 * and step 15 is at 0 again like step 0, so the loop closes.
 */
export const lifter = rigOf(hero, {
  names: {
    animation: {
      duration: 3,
      steps: Array.from({ length: 16 }, (_, i) => ({ at: i * 0.2, arms: lifting((i % 3) * 7), eyes: i === 12 ? 'closed' : '' })),
    },
  },
  slots: { 'tx1-gjy-zui': openMouth(hero) },
  scale: 1.04,
});
/**
 * Can be a fixed point because lifting leaves the second arm, the raised one, the same for any y.
 */
export const palm = boneOf(lifter, 'heldRight');

/**
 * Her tights have the colour of those in dangling, since by this scene her stockings are part of
 * the chain. The scale is given here as well as to lifted because seatOf sees nothing but the
 * person; the two values have to agree.
 */
const rescued: Person = { ...her, face: 'happy', pose: 'sit', turn: 0.8, stockings: { kind: 'tights', colour: '#8C6BE0' }, scale: 0.94 };
export const lifted = rigOf(rescued, {
  names: { idle: { move: 'idle', face: 'love' }, wary: { move: 'idle', face: 'suspicious' } },
  slots: { 'tx1-mqc-zui': openMouth(rescued) },
  scale: 0.94,
});
export const seat = seatOf(rescued);

/** What is really in it. */
const openNotebook =
  shape(box(-144, -94, 288, 192, 16), '#3F6FD0', 8) +
  solid(box(-130, -85, 260, 170, 12), '#FFFDF6', stroke('M0 -85V85', 4) + stroke('M20 -51h86M20 -21h60M20 9h80M20 39h40', 6, '#3F6FD0')) +
  put(dumpling(), { x: -66, y: 37 }) +
  stroke('M-84 -45q4 -20 22 -16t6 24q-10 6 -10 14M-66 -7v1', 9, '#E8384F');

/** With neither tail nor dinner, he has found work. */
const desk = animalRig('wolf', { pose: 'cheer', face: 'sad', names: {}, scale: 1.25 });
/**
 * The slot is still called 'tail' here, because desk does not rename it as diner does.
 */
export const lectern =
  drawRig({ ...desk, slots: desk.slots.filter(({ name }) => name !== 'tail') }) + put(openNotebook, { y: -300, turn: -6, scale: 0.64 });

const blossoms = [thing('heart', { size: 56 }), thing('blossom', { size: 48 }), thing('blossom', { size: 64 })];
/** They repeat after nine, so each falls to where its like began. */
const petal = (i: number): Part => ({ on: 'wind', art: blossoms[i % 3], at: [(((i % 9) * 290) % 760) - 380, i * 74 - 1560, (i % 9) * 40] });
/**
 * Nine petals at 74 apart make 666, exactly the way the wind goes in 5 seconds: petal 0 falls from
 * -1560 to -894, where petal 9 began. The spacing, the nine and the 666 have to change together,
 * and the number of blossoms has to divide nine.
 */
export const petals = puppet({
  parts: { wind: {}, ...Object.fromEntries(Array.from({ length: 33 }, (_, i) => [`petal${i}`, petal(i)])) },
  animations: { animation2: { duration: 5, even: true, parts: { wind: { y: [0, 666] } } } },
});

/** The narrator's words go below the notebook. */
export const cliffhanger =
  shape(star(16, 330, 0.82, 0.1), '#E8384F', 8) + shape(star(16, 296, 0.84, 0.1), '#FFE98A', 0) + put(openNotebook, { y: -120 });
