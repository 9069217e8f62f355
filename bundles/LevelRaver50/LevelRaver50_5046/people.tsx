/** The record breaker, and the courier who has come all this way with one can. */
import { type Person, rigOf, stranger } from 'art';
import type { Movement } from 'art/people/movements';
import { inParts } from 'art/people/parts';

const scale = 0.92;
/**
 * Has no face, because each mood adds its own. The saucers are measured on this pose, so a change
 * to the arms, legs or scale moves the plates and every can on them.
 */
const she: Person = {
  ...stranger('soda', { age: 'woman' }),
  skin: 'olive',
  skull: 'round',
  eyeShape: 'round',
  hair: 'pigtails',
  hairColour: '#6A3CC0',
  marks: ['freckles', 'hoops'],
  top: { kind: 'striped', colour: '#34304E', second: '#FFFFFF' },
  bottom: { kind: 'trousers', colour: '#20B8B0' },
  shoes: '#FFD83E',
  pose: {
    arms: [
      [70, 50],
      [100, 36],
    ],
    legs: [
      [-4, 0],
      [72, 4],
    ],
    hands: ['open', 'open'],
    turn: 0,
  },
  scale,
};

/** Only her face dares to move. */
const blinking: Movement = {
  duration: 3,
  steps: [
    { at: 0, eyes: '', mouth: '' },
    { at: 2.7, eyes: 'closed' },
    { at: 2.85, eyes: '' },
  ],
};
const talking: Movement = {
  duration: 0.36,
  steps: [
    { at: 0, eyes: '', mouth: 'talk' },
    { at: 0.18, mouth: '' },
  ],
};
/**
 * Each mood is a whole figure with the same animation names, so idle and talk can be played on
 * whichever one is shown.
 */
const looking = (face: Person) => rigOf({ ...she, ...face }, { names: { idle: blinking, talk: talking }, scale });
/**
 * The keys become node names, which the script swaps at the fifth can and at the burst. The first
 * is the one shown at the start.
 */
export const moods = {
  cocky: looking({ face: 'smug' }),
  straining: looking({ face: 'angry', eyes: 'up', extra: 'sweat' }),
  soaked: looking({ face: 'laughing' }),
};

const { at } = inParts(she);
/**
 * Bones count y downwards and nodes upwards, hence the subtraction: a bone at 10, -300 with 6 and
 * 44 gives 16, 344.
 */
const above = (bone: string, right: number, up: number) => [at(bone)[0] + right, up - at(bone)[1]] as const;
/** Where her saucers are, from her feet and upwards. */
export const saucers = [above('face', 0, 104), above('handLeft', -26, 52), above('handRight', 18, 58), above('footRight', 6, 44)];

const rider: Person = {
  ...stranger('soda2', { age: 'man' }),
  top: { kind: 'courier', colour: '#FF9F3F' },
  hat: 'cap',
  hatColour: '#FF9F3F',
  skin: 'fair',
  face: 'suspicious',
  extra: 'sweat',
  scale: 0.58,
};
/**
 * amazed is what the script loops at the burst and what the end picture plays.
 */
export const courier = rigOf(
  {
    ...rider,
    pose: {
      arms: [
        { to: 'belly', y: -14 },
        { to: 'belly', y: -14 },
      ],
    },
  },
  { names: { idle: 'idle', amazed: { move: 'shock', face: 'shocked' } }, scale: rider.scale },
);
