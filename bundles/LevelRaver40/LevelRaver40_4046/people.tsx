/** She, the keeper who sleeps through it all, and his dog. */
import { animal, animalRig, colours, effect, limb, type Movement, type Person, put, rigOf, seatOf, shadow, stranger } from 'art';

const swimmer: Person = {
  ...stranger('oars', { age: 'woman' }),
  hair: 'bob',
  hairColour: '#E0702F',
  top: { kind: 'striped', colour: '#FFFFFF', second: colours.red },
  bottom: { kind: 'trousers', colour: '#3F6FB5' },
  shoes: colours.yellow,
  face: 'scared',
};
/**
 * The frog on her head. The first two rigs use it as it stands; the last one spreads it and
 * overrides y and svg, lifting it from -206 to -256.
 */
const lodger = { bone: 'head', y: -206, svg: animal('frog', { scale: 0.52, face: 'smug' }) };

/**
 * The keys fall at 0, 0.45 and 0.9. The last lies at the full duration and repeats the first, so a
 * loop has no jump. Each arm gets 30 while the other gets -10.
 */
const flailing: Movement = {
  duration: 0.9,
  steps: [0, 1, 0].map((up, i) => ({
    at: i * 0.45,
    head: up ? 4 : -4,
    hands: ['open', 'open'],
    arms: [
      { to: 'high', y: up ? 30 : -10, x: -14 },
      { to: 'high', y: up ? -10 : 30, x: -14 },
    ],
  })),
};
export const afloat = rigOf(swimmer, {
  names: { animation: flailing, animation2: { move: 'eat', face: 'eating' } },
  slots: { lodger },
  scale: 0.88,
});
export const wading = rigOf(
  { ...swimmer, face: 'begging', pose: 'hips' },
  { names: { animation: 'idle', talk: 'talk' }, slots: { lodger }, scale: 0.88 },
);

/** The lightning came rather close. */
export const saved = rigOf(
  {
    ...swimmer,
    hair: 'afro',
    face: 'laughing',
    holds: animal('fish', { scale: 1.1, turn: -80, x: 66, y: -70, face: 'scared', colour: colours.orange }),
    pose: {
      arms: [
        { to: 'aside', x: 30, y: -30 },
        { to: 'aside', x: 40, y: -30 },
      ],
      hands: ['thumb', 'fist'],
      busy: true,
    },
  },
  {
    names: { animation: 'idle', talk: 'talk' },
    slots: { lodger: { ...lodger, y: -256, svg: animal('frog', { scale: 0.46, face: 'dizzy' }) } },
    scale: 1.05,
  },
);

const keeper: Person = {
  ...stranger('sluice', { age: 'grandpa' }),
  build: 'plump',
  skin: 'light',
  hat: 'cap',
  hatColour: '#35508C',
  beard: 'walrus',
  top: { kind: 'builder' },
  pose: 'chair',
  face: 'asleep',
  scale: 0.52,
};
/**
 * The rig takes its scale from the keeper, the same object that seatOf measures for the chair, so
 * a change of size belongs in keeper alone.
 */
export const keeperRig = rigOf(keeper, { names: { animation: 'sleep', awake: { move: 'idle', face: 'shocked' } }, scale: keeper.scale });
/**
 * Negated because y grows downwards in SVG. A seat height of 60 would give -60: the crossed legs
 * run up to -60 and the cloth lies at -54.
 */
const seat = -seatOf(keeper);
export const campChair =
  shadow(70) + limb(`M-52 0L52 ${seat}M52 0L-52 ${seat}`, '#C3CADB', 10) + limb(`M-58 ${seat + 6}H58`, colours.green, 18);

export const dog = animalRig('bulldog', {
  names: { animation: 'idle', burning: { move: 'shiver', face: 'scared' }, after: { move: 'idle', face: 'silly' } },
  scale: 0.85,
});
export const fire = put(effect('flame', { scale: 1.25, y: -90 }), { turn: -90 });

/**
 * A function, since the scene needs one rig for each colour, pink and mint.
 */
export const fish = (colour: string) => animalRig('fish', { colour, face: 'scared', names: { animation: 'dance' }, scale: 0.5 });
