/** The visitor who came too close, and those who came to watch. */
import { between, both, type Person, put, rigOf, solid, stroke } from 'art';
import type { Movement } from 'art/people/movements';
import { inParts } from 'art/people/parts';
import type { Pose } from 'art/people/poses';

// ---------------------------------------------------------------- she

const scale = 0.54;
/**
 * Pose and face are left out, so that the climbing and the rescued woman share clothes and size.
 */
const she: Person = {
  who: 'jade',
  hat: 'straw',
  top: { kind: 'tshirt', colour: '#FF6F61' },
  bottom: { kind: 'shorts', colour: '#4C7BD8' },
  stature: 'short',
  scale,
};
/**
 * One arm goes up by left and the other down by as much, while one knee bends. reaching(36) bends
 * the second knee, reaching(-36) the first. Zero gives level arms, and clinging takes just those.
 */
const reaching = (left: number): Pose => ({
  arms: [
    { to: 'aside', x: -14, y: left },
    { to: 'aside', x: -14, y: -left },
  ],
  knees: left > 0 ? [0, 0.3] : [0.3, 0],
});
const clinging: Pose = { arms: reaching(0).arms, hands: ['fist', 'fist'], turn: 0.9 };
const trembling: Movement = between(0.3, { x: -2 }, { x: 2, head: 2 });
/**
 * Begins and ends in the same pose with the mirrored one halfway, so it loops without a jerk.
 */
const climbing: Movement = {
  duration: 0.5,
  steps: [
    { at: 0, mouth: 'grit', ...reaching(36) },
    { at: 0.25, ...reaching(-36) },
    { at: 0.5, ...reaching(36) },
  ],
};
/**
 * The level plays these by name: animation while she hangs on, animation2 while she climbs.
 */
export const visitor = rigOf(
  { ...she, face: 'scared', tint: 'none', pose: clinging },
  { names: { animation: trembling, animation2: climbing, talk: 'talk' }, scale },
);
/** On the top rung, with her legs dangling. */
export const saved = rigOf(
  { ...she, face: 'laughing', pose: { sits: 'chair', arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] } },
  { names: { cheer: 'idle', talk: 'talk' }, scale },
);

// ---------------------------------------------------------------- the crowd

/** Only the face moves, so that what they hold stays in their hands. */
const gaping = (every: number): Movement => ({
  duration: every,
  steps: [
    { at: 0, eyes: '' },
    { at: every - 0.3, eyes: 'closed' },
    { at: every - 0.15, eyes: '' },
  ],
});

/**
 * Robbing changes the face but keeps the movement of idle, so the hands stay where they were.
 * Besides the rig it returns at, taken from the same person, for finding places on the body.
 */
function onlooker(who: Person, robbed: NonNullable<Person['face']>, blinksEvery: number, joy: 'cheer' | 'dance' | 'talk') {
  // The eyes close 0.3 seconds before the end of each round and open 0.15 later: for 3.1 seconds,
  // from 2.8 to 2.95. Each onlooker has a different length, so the crowd does not blink in step.
  const idle = gaping(blinksEvery);
  const names = { idle, robbed: { move: idle, face: robbed }, cheer: { move: joy, face: 'laughing' } } as const;
  return { rig: rigOf(who, { names, scale: who.scale }), at: inParts(who).at };
}
/**
 * Fists and no turn for everybody in the crowd. An arm is either a pair of numbers or a named
 * target, with an optional shift.
 */
const holding = (arms: Pose['arms']): Pose => ({ arms, hands: ['fist', 'fist'], turn: 0 });

const grandad = onlooker(
  {
    who: 'ernie',
    hair: 'bald',
    beard: 'walrus',
    face: 'shocked',
    top: { kind: 'cardigan', colour: '#C9784A' },
    pose: holding([
      [26, -6],
      [10, -8],
    ]),
    scale: 0.54,
  },
  'furious',
  3.1,
  'dance',
);

/**
 * Shared by both versions of him, so that he keeps his shirt, cap and size when the belt goes.
 */
const big: Person = {
  who: 'hugo',
  hat: 'cap',
  top: { kind: 'shirt', colour: '#6FD9C0' },
  bottom: { kind: 'trousers', colour: '#E8C88A' },
  scale: 0.56,
};
const bigMan = onlooker({ ...big, face: 'eating', pose: holding([{ to: 'chest', x: 56, y: 6 }, [6, -4]]) }, 'sobbing', 3.7, 'talk');
/**
 * One trouser leg, mirrored for the other foot, in the colour of the trousers above. Change the
 * two together.
 */
const heap = both(
  solid('M-4 6Q-8 -14 6 -20Q4 -40 30 -36Q60 -40 56 -18Q68 -8 58 6Z', '#E8C88A', stroke('M12 -18Q30 -10 48 -18', 5, '#B9975A'), 4),
);
/**
 * The fallen trousers hang on the root bone, so they stay on the ground while he moves. He knows
 * only idle and cheer.
 */
export const bigManUndone = rigOf(
  { ...big, face: 'shocked', bottom: { kind: 'dotted' }, pose: 'shock' },
  {
    names: { idle: 'idle', cheer: { move: 'idle', face: 'laughing' } },
    slots: { trousers: { bone: 'root', svg: put(heap, { scale: 1.3, y: -16 }) } },
    scale: big.scale,
  },
);

const lady = onlooker(
  {
    who: 'bea',
    face: 'scared',
    tint: 'none',
    extra: 'none',
    top: { kind: 'dress', colour: '#8C6BE0' },
    pose: holding([{ to: 'aside', x: -36, y: -56 }, { to: 'chest' }]),
    scale: 0.54,
  },
  'angry',
  4.1,
  'talk',
);
const streamer = onlooker(
  {
    who: 'leo',
    glasses: 'sun',
    face: 'cheeky',
    top: { kind: 'hoodie', colour: '#FFD34E' },
    pose: holding([[10, -4], { to: 'aside', x: -40, y: -30 }]),
    scale: 0.5,
  },
  'crying',
  3.4,
  'cheer',
);

/**
 * The keys are the names by which the level makes the onlookers react and cheer.
 */
export const crowd = { grandad, bigMan, lady, streamer };
