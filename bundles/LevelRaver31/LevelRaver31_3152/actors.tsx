/** Who and what plays in the little scenes: the neighbours with their poses, the donkey and the lion. */
import { Figure, Node } from 'Script/Game/Level/scene';
import { animalRig, between, bold, type Person, puppet, rigOf, shadow, stranger } from 'art';
import type { Pose } from 'art/people/poses';
import type { Moves } from 'art/people/rig';
import type { Play } from 'art/rig/motion';
import * as things from './things';

/**
 * The neighbours' rigs are drawn this small, and held divides by the same number, so a thing of
 * size 0.8 enters the hand at 0.8 / 0.39, about 2.05, and comes out at 0.8 again.
 */
const scale = 0.39;
/**
 * In a scene y counts upwards, while inside a drawing it counts downwards. The pole stands at
 * [-22, 40] and its tip is drawn at 96, -150, so the tip is at 74, 190 in the scene.
 */
export type At = readonly [x: number, y: number];

/** One of the neighbours, who goes on doing one thing. */
export const Does = ({ who, move = 'idle', at = [0, 0], ...look }: Omit<Person, 'who'> & { who: Person; move?: Moves; at?: At }) => (
  <Node name="shadow" at={at} picture={{ art: shadow(40), name: 'shadow' }}>
    <Figure name="neighbour" rig={rigOf({ ...who, ...look }, { scale, names: { animation: move } })} animation="animation" />
  </Node>
);
/** A thing in somebody's hand keeps its own size. */
export const held = (art: string, y = 0, size = 0.8, turn = 0) => bold(art, { scale: size / scale, y, turn });

/** A thing that moves by itself, about its 0, 0. */
export const Moving = ({ art, at = [0, 0], every = 0.8, ...play }: Play & { art: string; at?: At; every?: number }) => (
  <Figure
    name="moving"
    at={at}
    rig={puppet({ parts: { it: { art } }, animations: { animation: { duration: every, parts: { it: play } } } })}
    animation="animation"
  />
);
/**
 * One name serves both the node and its picture. Where a scene repeats a name in its two halves,
 * as with the pole or the mortar, it repeats the art and the place too.
 */
export const Still = ({ name, art, at }: { name: string; art: string; at?: At }) => <Node name={name} at={at} picture={{ art, name }} />;
/**
 * Width and height get the same beats, so the thing swells without being distorted. The first and
 * last beat should be equal, as in [0.3, 1.2, 0.3], or the loop jumps when it starts again.
 */
export const flash = (beats: number[]) => ({ wide: beats, tall: beats });

/**
 * It swells to 1.2, collapses to 0.3 and returns to 1. The pace has no default, so that fireworks
 * side by side can be given different ones and don't burst in step.
 */
export const Firework = ({ colour, at, every }: { colour: string; at: At; every: number }) => (
  <Moving art={things.firework(colour)} at={at} every={every} {...flash([1, 1.15, 1.2, 0.3, 1])} turn={[0, 10, 0]} />
);

// ---------------------------------------------------------------- the neighbours

const coat = (colour: string, below = '#3B4260'): Person => ({
  top: { kind: 'cardigan', colour, second: colour },
  bottom: { kind: 'trousers', colour: below },
});
/**
 * The word feeds stranger and also picks the skin by its length: "aunt" has 4 letters and is tan,
 * "uncle" has 5 and is fair. Glasses and beard from stranger are cleared, but look is spread last,
 * so a beard given there still counts.
 */
const neighbour = (word: string, age: Person['age'], look: Person): Person => ({
  ...stranger(word, { age }),
  skin: word.length % 2 ? 'fair' : 'tan',
  hairColour: age === 'grandpa' || age === 'grandma' ? '#EFEDF5' : '#33283A',
  glasses: undefined,
  beard: undefined,
  stature: age === 'boy' || age === 'girl' ? 'squat' : 'short',
  ...look,
});

export const rascal = neighbour('rascal', 'boy', { ...coat('#4C9BE8'), hat: 'beanie', hatColour: things.red });
export const dancer = neighbour('lion', 'teenboy', { ...coat(things.red, things.gold), hair: 'spiky' });
/**
 * Only the top is given, so the trousers are whatever stranger picks for this word.
 */
export const strongMan = neighbour('pounder', 'man', { build: 'strong', hair: 'buzz', top: { kind: 'undershirt', colour: '#FFFFFF' } });
export const aunt = neighbour('aunt', 'woman', { ...coat('#3FB8A0'), hair: 'bob' });
export const sweeper = neighbour('sweeper', 'grandpa', { ...coat('#5E7A4A'), hat: 'cap', hatColour: '#4D5C8C', beard: 'walrus' });
export const granny = neighbour('dumplings', 'grandma', {
  hair: 'bun',
  build: 'plump',
  top: { kind: 'apron', colour: '#F2A33B', second: '#8C6BE0' },
});
export const uncle = neighbour('uncle', 'man', { ...coat('#8E3B66'), build: 'big', hair: 'combover' });
export const niece = neighbour('niece', 'girl', { ...coat('#FF8FB1'), hair: 'puffs' });
export const sister = neighbour('sister', 'woman', { ...coat('#F2608A', '#5CC46B'), hair: 'perm' });
export const suitor = neighbour('suitor', 'man', {
  build: 'slim',
  hair: 'side',
  top: { kind: 'suit', colour: '#4D7CC8', second: things.red },
});
export const motherInLaw = neighbour('mother', 'grandma', { ...coat('#8C6BE0'), hair: 'perm' });
export const scholar = neighbour('scholar', 'grandpa', { top: { kind: 'robe', colour: '#6A8FC8' }, hair: 'horseshoe', beard: 'sage' });
export const daredevil = neighbour('rockets', 'woman', { ...coat('#FFC93C'), hair: 'braids' });

/**
 * The constant keeps 'cheek' a literal type; as a plain string it would no longer fit a list of
 * allowed places.
 */
export const ear = { to: 'cheek', x: 26, y: 4, slack: 1.3 } as const;
export const hip = { to: 'hip' } as const;
/**
 * Both ends of the movement spell out both arms, so whoever scratches needs no pose besides. The
 * hand goes between 50 and 74 at the cheek.
 */
export const scratching = between(
  0.7,
  { arms: [hip, { to: 'cheek', x: 30, y: 50, slack: 1.3 }] },
  { arms: [hip, { to: 'cheek', x: 34, y: 74, slack: 1.3 }], head: -4 },
);
export const holdingPole: Pose = { arms: [ear, [40, 30]], hands: ['open', 'fist'] };
/**
 * The first hand stays 20 below the y of the second, each measured from its own joint: 10 gives
 * -10 from the elbow and 10 from the hip.
 */
export const toTheRight = (y: number): Pose => ({
  arms: [
    { to: 'elbow', x: -30, y: y - 20, slack: 1.1 },
    { to: 'hip', x: 24, y, slack: 1.2 },
  ],
  hands: ['fist', 'fist'],
});
/**
 * The height is left open so that one pose serves both ends of the blow, 130 with the mallet
 * raised and 20 with it down.
 */
export const pounding = (y: number): Pose => ({ arms: [hip, { to: 'hip', x: 20, y, slack: 1.2 }], hands: ['fist', 'fist'] });
export const atWindow = (y: number): Pose => ({ arms: [hip, { to: 'high', y }], hands: ['fist', 'open'] });
export const writing = (x: number): Pose => ({ arms: [hip, { to: 'aside', x, y: -30 }], hands: ['fist', 'fist'] });
/**
 * The two hands trade places, one at 0 while the other is at 20, so they push in turn.
 */
export const kneading = between(
  0.5,
  { arms: [{ to: 'chest' }, { to: 'chest', y: 20 }] },
  { arms: [{ to: 'chest', y: 20 }, { to: 'chest' }], head: 5 },
);

/**
 * The chosen move is renamed to "animation", the one name that the figure plays. The place is
 * fixed here, so the donkey doesn't jump when the scene changes.
 */
export const donkey = (face: 'sleepy' | 'sad', move: 'idle' | 'walk') => (
  <Figure
    name="donkey"
    at={[78, 0]}
    rig={animalRig('horse', { colour: '#A79FB4', face, scale: 0.5, names: { animation: move } })}
    animation="animation"
  />
);
/**
 * Inside the rig a negative y is up. The hind left leg lifts on the second beat and the fore right
 * on the fourth, so the two never peak together. The legs come before the back, which covers their
 * upper ends.
 */
export const lion = puppet({
  parts: {
    hindLeft: { art: things.lionLeg, at: [-66, 0] },
    hindRight: { art: things.lionLeg, at: [-36, 0] },
    foreLeft: { art: things.lionLeg, at: [22, 0] },
    foreRight: { art: things.lionLeg, at: [52, 0] },
    back: { art: things.lionBack, joint: [-60, -60] },
    head: { art: bold(things.lionHead, 1.45), at: [48, -126] },
  },
  animations: {
    animation: {
      duration: 0.8,
      parts: {
        hindLeft: { y: [0, -12, 0, 0, 0] },
        foreRight: { y: [0, 0, 0, -20, 0] },
        back: { turn: [0, -6, 0] },
        head: { turn: [-12, 12, -12], y: [0, -14, 0, -14, 0] },
      },
    },
  },
});
