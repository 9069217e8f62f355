/** The emperor, his consorts, the servant who listens, and the genie of the incense burner. */
import {
  between,
  both,
  box,
  dot,
  figure,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts } from 'art/people/parts';
import { keysFor } from 'art/people/rig';
import { times } from 'art/places/brush';
import { placesOf } from 'art/rig/frame';
import { trim } from 'art/rig/tailor';
import { gold, lacquer } from './hall';

const black = '#26203E';

// ---------------------------------------------------------------- the emperor

const him: Person = {
  age: 'man',
  build: 'big',
  skin: 'fair',
  skull: 'broad',
  nose: 'round',
  hair: 'short',
  hairColour: black,
  beard: 'pencil',
  marks: ['blush', 'doublechin'],
  top: { kind: 'robe', colour: '#FF9F1F', second: lacquer },
  turn: 0,
  scale: 0.76,
};
/**
 * Seven strings of three beads. With a radius of 6 the centres run from -105 to 105 in steps of
 * 35, so the fringe is even about the face, and the middle bead of each string is the green one.
 */
const beads = times(7, (i) => times(3, (k) => shape(box(-111 + i * 35, -228 + k * 15, 12, 12, 6), k % 2 ? '#5FE0C0' : '#FF6A6A', 2)));
/**
 * Both rigs of the emperor wear this same set, so a change here shows on the palace figure and on
 * the peckish one.
 */
const regalia = {
  crown: {
    bone: 'head',
    svg: solid('M-72 -168L-60 -240H60L72 -168Q0 -190 -72 -168Z', gold) + shape('M-126 -232L-104 -258H104L126 -232Z', black) + beads,
  },
  emblem: {
    bone: 'torso',
    svg: shape(puff(0, -84, 36, 36, 10), gold, 4) + stroke('M-16 -70q-10 -18 10 -16t4 -16q10 -6 18 4', 6, lacquer),
    under: 'skull',
  },
};
/**
 * The first mouth is repeated at the end to close the loop: ['talk', 'small'] over 0.4 gives keys
 * at 0, 0.2 and 0.4 with the head at -3, 3 and -3. The list needs an even number of mouths, since
 * an odd one would end with the head at 3 and jerk back to -3.
 */
const nodding = (mouths: string[], duration: number): Movement => ({
  duration,
  steps: [...mouths, mouths[0]].map((mouth, i) => ({ at: (i * duration) / mouths.length, mouth, head: i % 2 ? 3 : -3 })),
});
/**
 * The level asks for glad and aghast by name, so these keys have to match its strings.
 */
const whole = rigOf(
  { ...him, eyes: 'tired', brows: 'sad', mouth: 'queasy', extra: 'none' },
  {
    scale: him.scale,
    slots: regalia,
    names: {
      idle: nodding(['', 'chew'], 2.6),
      talk: nodding(['talk', 'small'], 0.4),
      glad: { move: nodding(['', 'smile'], 0.5), face: 'laughing' },
      aghast: { move: nodding(['', ''], 0.3), face: 'shocked' },
    },
  },
);
/** His arms are pictures of their own. */
export const emperor = withoutSlots(whole, /^(arm|hand|leg|foot)/);
/**
 * Cut from the same person as the rig, so skin, build and sleeves agree with the body whose arms
 * were taken away.
 */
const parts = inParts(him);
export const handsOnBelly = parts.arm('Left', [-44, -130]) + parts.arm('Right', [44, -130]);
export const handsUp =
  parts.arm('Left', [-120, -250], { hand: 'open', elbow: 'low' }) + parts.arm('Right', [120, -230], { hand: 'open', elbow: 'low' });
/**
 * Keeps its arms, unlike the figure at the table, because it holds chopsticks; the spread of him
 * comes first so that turn and face can be overridden.
 */
export const peckish = rigOf(
  {
    ...him,
    face: 'happy',
    turn: 0.4,
    pose: { arms: [{ to: 'chest', x: 110, y: 10, elbow: 'low' }, { to: 'belly' }], hands: ['fist', 'open'] },
    holds: { left: unlined(thing('chopsticks', { size: 130, y: -40, flip: true })) },
  },
  { scale: 1.05, slots: regalia, names: { idle: { move: 'idle', face: 'laughing' }, talk: 'talk' } },
);

/**
 * Returns a new rig and leaves the one passed in unchanged. The pattern must not carry the g flag:
 * test would then remember its position between names and could pass over a slot that ought to go.
 */
function withoutSlots(rig: typeof whole, gone: RegExp): typeof whole {
  const kept = { ...rig, slots: rig.slots.filter(({ name }) => !gone.test(name)) };
  // The animations are keyed again against the reduced set of slots, so that their keys fit the
  // rig they are returned with.
  return trim({
    ...kept,
    animations: Object.fromEntries(Object.entries(kept.animations).map(([name, one]) => [name, keysFor(kept, one)])),
  });
}

// ---------------------------------------------------------------- the consorts

const bloom = (x: number, y: number, colour: string, size = 22) =>
  shape(puff(x, y, size, size, 6), colour, 4) + shape(puff(x, y, 5, 5, 4), gold, 2);
/**
 * Two half-ellipses, each 52 across, make the ring. A single arc cannot do it, because SVG drops
 * an arc that ends where it starts.
 */
const loop = (x: number, y: number) => limb(`M${x - 26} ${y}a26 34 0 1 1 52 0a26 34 0 1 1 -52 0`, black, 18);
const coiffures = {
  board: shape('M-112 -190L-96 -256H96L112 -190Q0 -216 -112 -190Z', black) + bloom(0, -226, '#FF8FB1', 28) + both(dot(68, -222, 8, gold)),
  loops: both(loop(44, -226)) + bloom(0, -192, '#FFF6A8'),
  tower: shape(puff(0, -222, 46, 40, 7), black) + limb('M-84 -236L84 -208', gold, 8) + bloom(-62, -180, '#FFFFFF'),
  buns: both(shape(puff(84, -176, 32, 32, 8), black) + bloom(66, -160, '#F2545B', 14)),
};
/**
 * The looks are spread last and win over the defaults. Lists are replaced, not merged: pink passes
 * her own marks and so loses the blush.
 */
const consort = (colour: string, looks: Person): Person => ({
  age: 'woman',
  hair: 'chignon',
  hairColour: black,
  lips: '#D8203A',
  marks: ['blush', 'drops'],
  top: { kind: 'robe', colour, second: gold },
  ...looks,
});

/**
 * Only the second arm follows y. The first stays at the belly, and palmOf counts on that stillness
 * to stand a dish on the hand.
 */
const mouthful = (y: number): Pose => ({
  arms: [
    { to: 'belly', x: 20, y: 30 },
    { to: 'mouth', x: 20, y },
  ],
  hands: ['mitten', 'fist'],
});
/**
 * The last step repeats the arms and head of the first, so the loop closes without a jump. The arm
 * moves from -34 to 0 in 0.25 and takes the remaining 0.45 to return.
 */
const gobble: Movement = {
  duration: 0.7,
  steps: [
    { at: 0, ...mouthful(-34), mouth: 'laugh', head: -3 },
    { at: 0.25, ...mouthful(0), mouth: 'chew', head: 4 },
    { at: 0.7, ...mouthful(-34), head: -3 },
  ],
};

/** Where the dish stands while somebody eats: on the left hand, which keeps still. */
export function palmOf(rig: typeof whole, eating: string): [x: number, y: number] {
  // The last two of a slot's six matrix numbers are its shift in x and y, and the other four are
  // not needed.
  const [, , , , x, y] = placesOf(rig, eating).handLeft;
  // The sign of y is turned over for the caller: a hand at (-30, -60) gives (-22, 70).
  return [x + 8, 10 - y];
}

/** Somebody before a dish, and with it. */
function diner(who: Person, hat: string, scale: number) {
  // Both rigs take the same hat and scale, so the figure keeps its size when one replaces the
  // other.
  const slots = { headwear: { bone: 'head', svg: hat } };
  // The eating rig sets holds to undefined on purpose; the spread would otherwise carry chopsticks
  // or a feather into the mouthful pose.
  return {
    waiting: rigOf(who, { scale, slots, names: { idle: 'idle' } }),
    eating: rigOf({ ...who, face: 'eating', pose: mouthful(-34), holds: undefined }, { scale, slots, names: { idle: gobble } }),
  };
}
export const green = diner(
  consort('#6FD07A', { skull: 'heart', nose: 'fine', eyeShape: 'sultry', build: 'slim', face: 'begging', turn: 0.6 }),
  coiffures.loops,
  0.6,
);
export const purple = diner(
  consort('#A47CF0', { skin: 'tan', skull: 'oval', nose: 'pointy', face: 'smug', turn: -0.6 }),
  coiffures.tower,
  0.6,
);
/**
 * Wears two coiffures joined as one string, with the tower painted over the buns.
 */
export const pink = diner(
  consort('#FF8FB1', {
    skin: 'olive',
    build: 'plump',
    stature: 'short',
    skull: 'broad',
    nose: 'straight',
    marks: ['mole', 'drops', 'doublechin'],
    face: 'happy',
    turn: 0.6,
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 50 }], hands: ['fist', 'fist'] },
    holds: unlined(thing('chopsticks', { size: 100, y: -30 })),
  }),
  coiffures.buns + coiffures.tower,
  0.68,
);
export const stowaway = diner(
  consort('#FF9F3F', {
    skull: 'heart',
    nose: 'fine',
    eyeShape: 'sultry',
    face: 'cheeky',
    turn: 0,
    pose: { arms: [{ to: 'belly' }, { to: 'aside', y: -40 }], hands: ['mitten', 'fist'] },
    holds: unlined(thing('feather', { size: 110, y: -36 })),
  }),
  bloom(-60, -176, '#5FE0C0', 28),
  0.5,
);

const cap =
  solid('M-96 -150Q-70 -232 0 -238Q70 -232 96 -150Q0 -180 -96 -150Z', '#E8303F') +
  shape('M-108 -176Q0 -206 108 -176L98 -142Q0 -170 -98 -142Z', black) +
  shape(box(-12, -258, 24, 24, 12), gold, 4);
export const servant = diner(
  {
    age: 'man',
    build: 'slim',
    skull: 'long',
    nose: 'long',
    hair: 'bald',
    face: 'shocked',
    turn: -0.6,
    top: { kind: 'robe', colour: '#3F6AC8', second: gold },
    shoes: black,
    pose: { arms: [{ to: 'cheek', x: 34, elbow: 'low' }, { to: 'belly' }], hands: ['open', 'mitten'] },
  },
  cap,
  0.62,
);

/**
 * A still figure, not a rig, since it is only a picture inside the scroll. Both versions share
 * crop, scale and turn, so the fed one fits the same silk.
 */
const sitter = (change: Person) =>
  figure(consort('#8FB8D0', { skull: 'heart', crop: 'bust', scale: 0.5, turn: 0, ...change }), {
    worn: [{ name: 'headwear', bone: 'head', svg: coiffures.tower }],
  });
export const painting = sitter({ face: 'neutral', eyes: 'down', mouth: 'small' });
export const paintingFed = sitter({ face: 'eating', build: 'big', skull: 'chubby' });

/** She is to stay awake, and carries the lantern for it. */
const vigilant = consort('#EAF6FF', { skull: 'heart', nose: 'snub', eyeShape: 'lined', face: 'happy', turn: -0.3 });
/**
 * Drawn downwards from its origin, which is the upper end of the string: the body spans 18 to 80
 * and the tassel 84 to 100. It therefore hangs below the hand that holds it.
 */
const lantern =
  stroke('M0 0V20') +
  solid(box(-36, 18, 72, 62, 28), '#FF5A4A', stroke('M-14 16Q-24 48 -14 82M14 16Q24 48 14 82', 3, gold), 4) +
  limb('M0 84V100', gold, 9);
const carrying: Person = {
  ...vigilant,
  pose: { arms: [{ to: 'belly' }, { to: 'chest', x: 30, y: 36 }], hands: ['mitten', 'fist'] },
  holds: { right: lantern, over: 'arm' },
};
const headdress = { headwear: { bone: 'head', svg: coiffures.board } };
/**
 * The sleep animation is the one the level loops when she is given a dish, so the name must stay.
 */
export const vigil = rigOf(carrying, { scale: 0.64, slots: headdress, names: { idle: 'idle', talk: 'talk', sleep: 'sleep' } });
export const atMidnight = rigOf(carrying, { scale: 0.98, slots: headdress, names: { idle: { move: 'idle', face: 'laughing' } } });

// ---------------------------------------------------------------- the genie

const smoke = '#B8F0D0';
/**
 * Takes the place of the legs. It is fixed to the hips bone, which still serves although the slots
 * named pelvis, leg and foot are removed below.
 */
const wisp = shape('M-64 -30C-80 60 30 60 -8 128C80 90 76 30 64 -30Z', smoke) + limb('M-62 -26Q0 -10 62 -26', lacquer, 16);
const yawning: Movement = between(
  2,
  { arms: [{ to: 'hip' }, { to: 'belly' }], lift: 0 },
  { arms: [{ to: 'hip' }, { to: 'belly', y: 24 }], lift: 14, head: 5 },
);
/**
 * The level switches from animation to animation2 once he is fed. The second borrows the consorts'
 * gobble, arms included.
 */
export const genie = withoutSlots(
  rigOf(
    {
      age: 'grandpa',
      skin: smoke,
      skull: 'oval',
      hair: 'topknot',
      hairColour: '#FFFFFF',
      beard: 'walrus',
      browShape: 'bushy',
      top: { kind: 'plain', colour: '#FFFFFF' },
      face: 'happy',
      turn: -0.4,
    },
    {
      scale: 0.56,
      slots: { wisp: { bone: 'hips', svg: wisp, under: 'skull' } },
      names: { animation: yawning, animation2: { move: gobble, face: 'eating' } },
    },
  ),
  /^(leg|foot|pelvis)/,
);
