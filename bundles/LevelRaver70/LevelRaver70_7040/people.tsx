/** She at the bottom, he at the top, and the lady who dances in his phone. */
import { animal, animalRig, bold, effect, type Movement, type Person, person, placesOf, rigOf, stranger } from 'art';
import { ropePieces } from './things';
import { sack } from './well';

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
const talking: Movement = {
  duration: 0.4,
  steps: [
    { at: 0, mouth: 'small' },
    { at: 0.2, mouth: 'talk', head: 2 },
    { at: 0.4, mouth: 'small' },
  ],
};
const trembling: Movement = {
  duration: 0.16,
  steps: [
    { at: 0, head: -2 },
    { at: 0.08, head: 2 },
    { at: 0.16, head: -2 },
  ],
};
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
  scale: 0.66,
};
export const girl = alive(she, { pleading: looking('begging', 9), hopeful: looking('happy', 9), talk: talking });
export const frightened = alive({ ...she, face: 'scared' }, { animation: trembling });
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
  scale: 0.62,
};
export const man = alive(he, {
  idle: looking('begging', 0),
  talk: { ...talking, steps: talking.steps.map((step) => ({ face: 'happy', ...step })) },
});
export const straining = alive({ ...he, face: 'angry', eyes: 'tight', tint: 'red', extra: 'sweat' }, { animation: trembling });
export const exhausted = person({ ...he, eyes: undefined, face: 'dizzy', pose: { head: 12 } });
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
export const frog = animalRig('frog', { face: 'smug', names: { animation: 'idle' }, scale: 0.7 });
export const robbedFrog = animal('frog', { face: 'crying', scale: 0.7 });

/** Up, rich, and the rope hung out as bunting. Her feet stand on 0, 0. */
export const saved = (
  <>
    {ropePieces.map(({ art }, i) => bold(art, { x: 50 + i * 52, y: 30 - (i - 3) ** 2 * 7, turn: -90 - (i - 3) * 10 }))}
    {person({ ...she, face: 'laughing', pose: 'cheer', scale: 0.6 })}
    {bold(sack, { x: -100, y: -58, scale: 0.9 })}
    {bold(sack, { x: 470, y: -76, scale: 1.15 })}
    {effect('confetti', { x: 440, y: -250, scale: 0.7 })}
  </>
);
