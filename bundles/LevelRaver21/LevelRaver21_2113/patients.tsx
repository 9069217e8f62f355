/** The twelve, each with what ails them and what the cure leaves on them. Drawings on a face count from between the eyes. */
import {
  bold,
  clear,
  colours,
  fill,
  hand,
  type Movement,
  type Person,
  type Pose,
  put,
  rigOf,
  skins,
  stranger,
  thing,
  unlined,
  wash,
} from 'art';
import { inParts } from 'art/people/parts';
import { keysFor } from 'art/people/rig';
import { trim } from 'art/rig/tailor';
import {
  chatter,
  cobweb,
  darkness,
  emptyWallet,
  friedEgg,
  glassOfWater,
  heat,
  iceBlock,
  lastHair,
  lawn,
  litUp,
  parcel,
  ringsUnderEyes,
  sheep,
  sleepBubble,
} from './symptoms';
import * as things from './things';

type Face = NonNullable<Person['face']>;
/**
 * Keyed by slot name. The names are shared with loses and gains in the level's table, so renaming
 * one here means renaming it there.
 */
type Worn = Record<string, { bone: string; svg: string; under?: string }>;

/**
 * One entry feeds both states of a patient: ill gives face and pose for idle and talk, cured for
 * the animations after the remedy.
 */
interface Case {
  who: Person;
  ill: readonly [Face, Pose];
  cured: readonly [Face, Pose];
  /** What is seen until the cure, and what after it. */
  symptoms?: Worn;
  remedies?: Worn;
  /** The arms are pictures of their own. */
  armless?: boolean;
}

/**
 * Takes a generated stranger as the base and lays the patient's own traits over it. Beard, glasses
 * and hat are cleared before own is spread, so a patient has them only when his entry says so.
 * turn comes after own and therefore stays 0 whatever the entry holds.
 */
const somebody = (word: string, own: Person): Person => ({
  ...stranger(word, { age: own.age, stature: 'middle', build: own.build ?? 'normal' }),
  beard: undefined,
  glasses: undefined,
  hat: undefined,
  ...own,
  turn: 0,
});
const onFace = (svg: string) => ({ bone: 'face', svg: unlined(svg) });
/**
 * Hangs on the bone of the held thing and goes under the right hand, so the fingers lie over it.
 */
const inHand = (svg: string) => ({ bone: 'heldRight', svg: unlined(svg), under: 'handRight' });

const limp: Pose = {
  arms: [
    [14, -8],
    [14, -8],
  ],
};
const cheeks: Pose = {
  arms: [
    { to: 'cheek', x: 20, y: -22, slack: 1.36 },
    { to: 'cheek', x: 20, y: -22, slack: 1.36 },
  ],
};
/**
 * The pose of those who hold something: the second arm is brought to the chest, where the thing
 * can be seen.
 */
const showing: Pose = { arms: [{ to: 'hip' }, { to: 'chest', x: 24, y: -10 }], hands: ['fist', 'fist'] };
const hooray: Pose = { arms: [{ to: 'aside' }, { to: 'aside' }], hands: ['open', 'open'] };
const proud: Pose = { arms: [{ to: 'hip' }, { to: 'hip' }], hands: ['fist', 'fist'] };

/**
 * Order carries meaning: index i is patient i + 1, with the same place in the queue, the same row
 * of sayConfig and the same stamp. Entries 2 and 11 are also picked by index further down for
 * their separate arms. The first remedy draws the egg again with the ice on it, because the cure
 * takes the slot 'egg' away.
 */
const cases: Case[] = [
  {
    who: somebody('fever', {
      age: 'man',
      build: 'plump',
      skin: 'light',
      hair: 'bald',
      beard: 'stubble',
      top: { kind: 'pyjamas', colour: '#8C6BE0' },
    }),
    ill: ['sick', cheeks],
    cured: ['relieved', proud],
    symptoms: {
      heat: onFace(heat),
      flush: {
        ...onFace(<ellipse rx="92" ry="84" cy="-8" fill={wash([[clear('#FF3B2F', 0.7), 0.55], clear('#FF3B2F', 0)], 'out')} />),
        under: 'mouth',
      },
      egg: onFace(friedEgg),
    },
    remedies: { '#1_2': onFace(friedEgg + iceBlock) },
  },
  {
    who: somebody('parched', {
      age: 'woman',
      skin: 'tan',
      hair: 'puffs',
      hairColour: '#F0709F',
      top: { kind: 'striped', colour: '#FFFFFF', second: '#2FA7A8' },
    }),
    ill: ['disgusted', { ...showing, head: -10 }],
    cured: ['love', showing],
    symptoms: { water: inHand(put(glassOfWater, { x: -6, y: -10, scale: 1.2 })) },
    remedies: { '#to': inHand(put(things.tea(130), { x: -14, y: -22 })) },
  },
  {
    who: somebody('sore arm', {
      age: 'man',
      build: 'strong',
      skin: 'brown',
      hair: 'flattop',
      hairColour: '#33283A',
      top: { kind: 'undershirt', colour: '#FF9F3F' },
    }),
    ill: ['sobbing', limp],
    cured: ['laughing', limp],
    armless: true,
  },
  {
    who: somebody('sleepless', {
      age: 'woman',
      build: 'slim',
      skin: 'fair',
      hair: 'messy',
      hairColour: '#33283A',
      top: { kind: 'pyjamas', colour: '#FF8FB1' },
    }),
    ill: ['shocked', limp],
    cured: ['asleep', { ...showing, head: 14 }],
    symptoms: { '#4_1': onFace(ringsUnderEyes + sheep(-146, 6, -30) + sheep(-128, -84, -20) + sheep(116, -84, 24)) },
    remedies: { '#4_2': onFace(sleepBubble), '#4s': inHand(bold(things.mathsBook, { scale: 0.85, x: -30, y: 0, turn: -8 })) },
  },
  {
    who: somebody('broke', {
      age: 'man',
      build: 'slim',
      skin: 'olive',
      hair: 'curtains',
      hairColour: '#A4532F',
      top: { kind: 'hoodie', colour: '#5CC46B' },
    }),
    ill: ['begging', showing],
    cured: ['laughing', showing],
    symptoms: { wallet: inHand(emptyWallet) },
    remedies: { hardHat: onFace(put(things.hardHat, { y: -58 })), wages: inHand(thing('money', { size: 110, y: -30, turn: -14 })) },
  },
  {
    who: somebody('gloomy', {
      age: 'woman',
      skin: 'fair',
      hair: 'ringlets',
      hairColour: '#4F3430',
      top: { kind: 'suit', colour: '#8A93A8' },
    }),
    ill: ['crying', limp],
    cured: ['laughing', hooray],
    symptoms: { darkness: onFace(darkness) },
    remedies: { torch: onFace(litUp) },
  },
  {
    who: somebody('last hair', {
      age: 'grandpa',
      skin: 'tan',
      hair: 'bald',
      beard: 'walrus',
      top: { kind: 'cardigan', colour: '#D9A441' },
    }),
    ill: ['begging', { arms: [{ to: 'hip' }, { to: 'high', x: -20 }], hands: ['fist', 'point'] }],
    cured: ['laughing', proud],
    symptoms: { '#7': onFace(lastHair) },
    remedies: { '#7_2': onFace(lawn) },
  },
  {
    who: somebody('chatterbox', {
      age: 'grandma',
      build: 'plump',
      skin: 'light',
      hair: 'perm',
      hairColour: '#E0742F',
      top: { kind: 'dress', colour: '#F2545B' },
    }),
    ill: ['laughing', { arms: [{ to: 'hip' }, [24, 92]], hands: ['fist', 'open'] }],
    cured: ['suspicious', proud],
    symptoms: { '#8': onFace(chatter) },
    remedies: { '#8_2': onFace(put(things.plaster, { y: 60, turn: -5, scale: 1.05 })) },
  },
  {
    who: somebody('idler', {
      age: 'man',
      skin: 'fair',
      hair: 'bowl',
      hairColour: '#7D4E33',
      beard: 'stubble',
      top: { kind: 'plain', colour: '#4C9BE8' },
    }),
    ill: ['sleepy', { ...limp, head: -8 }],
    cured: ['dizzy', hooray],
    symptoms: { cobweb: onFace(cobweb) },
    remedies: { leaves: onFace(thing('herb', { size: 70, x: 50, y: -96 })) },
  },
  {
    who: somebody('lightweight', {
      age: 'man',
      build: 'big',
      skin: 'olive',
      hair: 'side',
      hairColour: '#33283A',
      glasses: 'round',
      top: { kind: 'apron', colour: '#FF8FB1' },
    }),
    ill: ['begging', { arms: [{ to: 'chest' }, { to: 'chest' }], hands: ['point', 'point'] }],
    cured: ['smug', proud],
    remedies: { medal: { bone: 'torso', svg: thing('medal', { size: 80, y: -104 }) } },
  },
  {
    who: somebody('shopper', {
      age: 'woman',
      skin: 'dark',
      hair: 'long',
      hairColour: '#33283A',
      top: { kind: 'cardigan', colour: '#2FA7A8' },
    }),
    ill: ['scared', showing],
    cured: ['relieved', hooray],
    symptoms: {
      parcels: onFace(parcel(-6, -112, -5) + parcel(14, -152, 8)),
      phone: inHand(put(things.phone('#B455E0', put(things.trolley, { scale: 0.85 })), { x: -14, y: -36 })),
    },
  },
  {
    who: somebody('scroller', {
      age: 'man',
      build: 'slim',
      skin: 'tan',
      hair: 'spiky',
      hairColour: '#2FA7A8',
      top: { kind: 'jacket', colour: '#F2C14B' },
    }),
    ill: ['sleepy', { ...limp, head: 20, turn: 0.6 }],
    cured: ['furious', { ...limp, head: -6 }],
    armless: true,
  },
];

/**
 * A loop that ends in the pose it began with, so that it repeats without a jump. With every at 2.6
 * the head leans 3 further at 1.3, the eyes close at 2.3 and open at 2.45. The steps stay in order
 * only while every is greater than 0.6, since every / 2 must come before every - 0.3.
 */
const blinking = (pose: Pose, every: number): Movement => ({
  duration: every,
  steps: [
    { at: 0, ...pose, eyes: '', mouth: '' },
    { at: every / 2, ...pose, head: (pose.head ?? 0) + 3, sway: 3 },
    { at: every - 0.3, ...pose, eyes: 'closed' },
    { at: every - 0.15, ...pose, eyes: '' },
    { at: every, ...pose },
  ],
});
/**
 * A short loop of 0.4 seconds: the given mouth at the start, a change of mouth and a nod of 2 at
 * 0.2, then back to the pose. It takes the same pose as the matching blinking loop, so going from
 * silence to speech does not move the arms.
 */
const talking = (pose: Pose, mouth: 'talk' | 'small' | 'frown'): Movement => ({
  duration: 0.4,
  steps: [
    { at: 0, ...pose, mouth },
    { at: 0.2, ...pose, head: (pose.head ?? 0) + 2, mouth: '' },
    { at: 0.4, ...pose },
  ],
});

/** The usual talking mouth grins. These faces take turns with another than the small round one. */
const complaining: Partial<Record<Face, 'talk' | 'frown'>> = { laughing: 'talk', begging: 'frown', sleepy: 'frown' };

/** Twelve whole people are heavy: they are drawn a little smaller than they are shown. */
export const drawnAt = 0.84;

/**
 * Turns each case into one rig with four animations. The level plays idle in the line, talk for
 * the complaint, then cured and answer. Symptoms and remedies are both built into the rig as
 * slots, and their names are returned beside it, so that the scene can leave the remedies out at
 * first and the photo of the end can exchange the two.
 */
export const patients = cases.map(({ who, ill, cured, symptoms = {}, remedies = {}, armless }, i) => {
  // Spreads the length of the loops so that neighbours do not blink together. Index 0 gives 2.6,
  // index 1 gives 3.225, index 2 gives 3.85 and index 3 wraps round to 2.975. As 5 and 12 share no
  // factor, the twelve lengths all differ, up to 3.975.
  const every = 2.6 + ((i * 5) % 12) / 8;
  // The default turn of 0 stands before the spread of the ill pose, so the scroller's own 0.6
  // wins. Sweat goes to index 0 alone. A face that complaining does not list talks with the small
  // mouth.
  const rig = rigOf(
    { ...who, face: ill[0], pose: { turn: 0, ...ill[1] }, line: 1, tint: 'none', extra: i ? undefined : 'sweat' },
    {
      names: {
        idle: { move: blinking(ill[1], every), face: ill[0] },
        talk: { move: talking(ill[1], complaining[ill[0]] ?? 'small'), face: ill[0] },
        cured: { move: blinking(cured[1], every), face: cured[0] },
        answer: { move: talking(cured[1], 'talk'), face: cured[0] },
      },
      slots: { ...symptoms, ...remedies },
      scale: drawnAt,
    },
  );
  // For the two armless patients, slots whose names begin with arm or hand are dropped, and the
  // scene lays separate arm pictures beside the figure. The others keep the full list.
  const slots = rig.slots.filter(({ name }) => !armless || !/^(arm|hand)/.test(name));
  // The keys are made again from the reduced list of slots, so that animations and slots describe
  // the same parts. It has to follow the filter above.
  const animations = Object.fromEntries(Object.entries(rig.animations).map(([name, one]) => [name, keysFor({ ...rig, slots }, one)]));
  // Trimming comes last, when slots and animations are final.
  return { rig: trim({ ...rig, slots, animations }), symptoms: Object.keys(symptoms), remedies: Object.keys(remedies) };
});

/**
 * Index 2 is the patient with the sore arm. Building from the same person gives the loose arms his
 * own skin and build.
 */
const sore = inParts(cases[2].who);
/**
 * Two pairs: raised and pointing are shown while he complains, lowered and resting in the line and
 * after the cure. Smaller y is higher, so the hand at -420 is well above the one at -150.
 */
export const soreArms = {
  raised: sore.arm('Left', [-170, -420], { hand: 'open', slack: 1.06 }),
  lowered: sore.arm('Left', [-112, -150]),
  pointing: sore.arm('Right', [10, -220], { hand: 'point' }),
  resting: sore.arm('Right', [112, -150]),
};

/**
 * Index 11, the last patient. A change in the order of cases must be followed here and at the sore
 * arms.
 */
const scroller = inParts(cases[11].who);
const hisPhone = things.phone('#CDE6FF', fill('M-12 -20L20 0L-12 20Z', colours.red));
/**
 * In low the arm is drawn without a hand, and the fist is laid over the phone and placed together
 * with it, so that phone and fingers tilt as one. That fist takes its colour from skins.tan
 * directly, so it must agree with the skin in his case. In high the arm holds the phone itself.
 */
export const scrollersArms = {
  idle: scroller.arm('Left', [-66, -170], { hand: 'fist' }),
  low:
    scroller.arm('Right', [112, -176], { hand: 'none', slack: 1.05 }) +
    put(hisPhone + put(hand('fist', { skin: skins.tan, size: 1.05 }), { x: -44, y: 36, turn: -90 }), { x: 140, y: -216, turn: 10 }),
  high: scroller.arm('Right', [150, -400], { hand: 'fist', holds: put(hisPhone, { y: -44 }), slack: 1.08 }),
};
