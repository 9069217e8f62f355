/** She at the bottom, he at the top, and the lady who dances in his phone. */
import { animal, animalRig, between, bold, effect, type Movement, type Person, person, placesOf, rigOf, stranger, thing } from 'art';
import { ropePieces } from './things';
import { sack } from './well';

/**
 * One round of 2.4 seconds: two sways with a tilt of the head between them, then a blink from 2.15
 * to 2.3. The face is given again at each step up to there, so the blink changes nothing but the
 * eyes.
 */
const looking = (face: string, sway = 3): Movement => ({
  duration: 2.4,
  steps: [
    { at: 0, face },
    { at: 0.6, face, sway },
    { at: 1.2, face, head: 3 },
    { at: 1.8, face, sway },
    { at: 2.15, face, eyes: 'closed' },
    { at: 2.3, face },
    { at: 2.4 },
  ],
});
const talking: Movement = between(0.4, { mouth: 'small' }, { mouth: 'talk', head: 2 });
const trembling: Movement = between(0.16, { head: -2 }, { head: 2 });
/**
 * Takes the scale from the person, so a figure made by spreading she or he keeps its size unless
 * the spread is followed by another scale.
 */
const alive = (who: Person, names: Record<string, Movement>) => rigOf(who, { names, scale: who.scale });

const she: Person = {
  age: 'woman',
  skin: 'fair',
  hair: 'bob',
  hairColour: '#D9532B',
  top: { kind: 'cardigan', colour: '#FFE14E' },
  bottom: { kind: 'skirt', colour: '#1FA7A0' },
  shoes: '#F2303F',
  pose: { arms: [{ to: 'high' }, { to: 'hip' }], hands: ['open', 'fist'] },
  face: 'begging',
  scale: 0.8,
};
/**
 * The names are called from elsewhere: the scene starts with pleading, and addStone changes to
 * hopeful once something is under her feet.
 */
export const girl = alive(she, { pleading: looking('begging', 9), hopeful: looking('happy', 9), talk: talking });
/**
 * The face for girlShock and for losing. It has no talk, because her speech bubble is tied to
 * faceState1 alone.
 */
export const frightened = alive({ ...she, face: 'scared' }, { animation: trembling });
/**
 * One hand is up at the rope and the other holds a sack. It stands in for the whole of legState1,
 * both faces included, when haul begins.
 */
export const hanging = person({
  ...she,
  face: 'cheeky',
  holds: { right: bold(sack, { y: 96, x: 30, scale: 1.5 }) },
  pose: {
    arms: [{ to: 'high' }, [44, 0]],
    hands: ['fist', 'fist'],
    legs: [
      [24, -50],
      [10, 20],
    ],
  },
});

const he: Person = {
  ...stranger('rescuer at the well', { age: 'man' }),
  build: 'plump',
  hair: 'quiff',
  top: { kind: 'hoodie', colour: '#3C7BE0' },
  pose: { arms: [[84, 8], { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.5 },
  face: 'begging',
  eyes: 'down',
  scale: 0.74,
};
/**
 * The step is spread after the face, so a step with a face of its own would keep it. As talking
 * sets none, he looks happy while he speaks and begs again when idle.
 */
export const man = alive(he, {
  idle: looking('begging', 0),
  talk: { ...talking, steps: talking.steps.map((step) => ({ face: 'happy', ...step })) },
});
/**
 * Needs its own talk, because haul gives him the last line after this figure has replaced
 * manState2. The trembling goes on in it through the head, so he doesn't relax to speak.
 */
export const straining = alive(
  { ...he, face: 'angry', eyes: 'tight', tint: 'red', extra: 'sweat' },
  { animation: trembling, talk: between(0.2, { head: -2, mouth: 'small' }, { head: 2, mouth: 'talk' }) },
);
/** One heave too many, and they have changed places. The rope came with him. */
export const exhausted = rigOf(
  {
    ...he,
    eyes: undefined,
    face: 'begging',
    pose: {
      arms: [{ to: 'high' }, [50, 30]],
      hands: ['open', 'open'],
      legs: [
        [30, -40],
        [24, -30],
      ],
      turn: 0,
    },
  },
  { names: { animation: looking('shocked', 12) }, scale: 0.92 },
);
/** From his feet, y downwards. */
export const [, , , , handX, handY] = placesOf(man).heldLeft;

export const dancer = person({
  ...stranger('square dancer', { age: 'grandma' }),
  hair: 'perm',
  glasses: 'sun',
  face: 'happy',
  top: { kind: 'dress', colour: '#22B8A8' },
  pose: {
    arms: [
      [80, 10],
      [80, 10],
    ],
    hands: ['fist', 'fist'],
    legs: [
      [4, 0],
      [50, -70],
    ],
  },
  scale: 0.38,
});

/** The well's owner. */
export const frog = animalRig('frog', { face: 'smug', names: { animation: 'idle' }, scale: 0.8 });
export const crown = thing('crown', { size: 56, turn: 10 });
/**
 * The crown isn't part of either frog. It is a node of its own on the raft, so it stays in place
 * when haul exchanges the one for the other.
 */
export const robbedFrog = animal('frog', { face: 'crying', pose: 'cheer', scale: 0.8 }) + effect('tears', { y: -96, scale: 0.6 });

/** The rope, adrift. */
export const flotsam = ropePieces
  .map(({ art }, i) => bold(art, { x: (i - 3) * 66, y: -((i - 3) ** 2) * 5, turn: -90 - (i - 3) * 8, scale: 1.1 }))
  .join('');
/** Up, and rich: on the well's rim, between her takings. */
export const heiress: Person = {
  ...she,
  face: 'laughing',
  pose: { sits: 'chair', arms: [{ to: 'high' }, { to: 'high' }], hands: ['open', 'open'] },
};
export const saved = alive(heiress, { animation: looking('laughing', 10) });
/**
 * Two sacks stand close on either side at 176 and two smaller ones further out and lower at 296,
 * which leaves the middle free for her seat.
 */
export const takings =
  bold(sack, { x: -176, y: -84, scale: 1.3, turn: -6 }) +
  bold(sack, { x: 176, y: -84, scale: 1.3, turn: 6 }) +
  bold(sack, { x: 296, y: 10, scale: 0.9 }) +
  bold(sack, { x: -296, y: 10, scale: 0.9 });
