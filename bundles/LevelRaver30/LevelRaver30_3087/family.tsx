/** The old couple, their granddaughter and their dog. */
import { animalRig, between, box, limb, type Movement, type Person, type Pose, put, rigOf, shape, solid, stroke, thing } from 'art';
import { times } from 'art/places/brush';
import { cherry, cherryRed, chocolate, dripping, sponge, strawberry, swirl } from './sugar';

/**
 * Shared by the old couple in both states, so nobody changes size when the rigs are exchanged.
 */
const scale = 0.94;
const talks = { idle: 'idle', talk: 'talk' } as const;
/** A bite, and a laugh with a full mouth. The laugh names its mouth, too, so that the girl's head, without a neck, stays down. */
const feast = (duration: number, arms?: Pose['arms']): Movement =>
  between(
    duration,
    { face: 'laughing', mouth: 'laugh', head: -6, ...(arms && { arms }) },
    { face: 'eating', head: 6, ...(arms && { arms: [arms[0], { to: 'cheek', y: -60 }] }) },
  );

/**
 * What stays the same when he is fed: head, beard and bare feet. It has no pose, so each rig
 * brings its own.
 */
const grandpa: Person = {
  age: 'grandpa',
  stature: 'short',
  skin: 'fair',
  skull: 'round',
  nose: 'big',
  hair: 'bald',
  hairColour: '#F8F4F0',
  beard: 'stubble',
  eyeShape: 'apart',
  marks: ['forehead', 'crowsfeet'],
  shoes: 'bare',
};
export const hungryGrandpa = rigOf(
  {
    ...grandpa,
    build: 'slim',
    eyes: 'up',
    brows: 'sad',
    mouth: 'wobble',
    top: { kind: 'undershirt', colour: '#D8D0B8' },
    bottom: { kind: 'trousers', colour: '#687488' },
    pose: {
      sits: 'ground',
      arms: [
        { to: 'belly', x: 8 },
        { to: 'belly', x: 8, y: 22 },
      ],
    },
  },
  { names: { idle: 'idle', talk: 'talk' }, scale },
);
/**
 * Used for the resting pose and for `feast` alike, so the laughing half of the movement brings the
 * hand back to where it rests. The bite replaces only the second arm, which rises from the chest
 * to the cheek.
 */
const licking: Pose['arms'] = [{ to: 'knee' }, { to: 'chest', x: 44 }];
/**
 * The cream hangs on the head bone and so nods along when he eats. The cherry is added after the
 * swirl has been scaled to 0.9 and keeps its own size, while the slot's y of -176 lifts both
 * together.
 */
export const sweetGrandpa = rigOf(
  {
    ...grandpa,
    build: 'plump',
    face: 'happy',
    top: { kind: 'striped', colour: cherryRed, second: '#FFFFFF' },
    bottom: { kind: 'trousers', colour: '#58B0FF' },
    holds: thing('lollipop', { size: 110, x: 6, y: -40, turn: 30 }),
    pose: { sits: 'ground', arms: licking },
  },
  {
    names: { ...talks, feast: feast(0.8, licking) },
    slots: { cream: { bone: 'head', svg: put(swirl(), { scale: 0.9 }) + cherry(6, -98), y: -176 } },
    scale,
  },
);

/**
 * Unlike grandpa she has her pose in the shared part, so both rigs sit alike with fists at the
 * chest. A key written after the spread replaces the one from here, and a `pose` given there would
 * replace this one whole, hands included.
 */
const grandma: Person = {
  age: 'grandma',
  stature: 'short',
  skin: 'tan',
  skull: 'heart',
  nose: 'snub',
  hair: 'short',
  hairColour: '#E4E0E8',
  hat: 'headscarf',
  lips: 'none',
  marks: ['blush', 'folds'],
  turn: -0.4,
  pose: {
    sits: 'ground',
    arms: [
      { to: 'chest', x: 16, y: -6 },
      { to: 'chest', x: 16, y: -6 },
    ],
    hands: ['fist', 'fist'],
  },
};
/**
 * Her scared face is for `idle`; `talk` brings a happy one of its own.
 */
export const coldGrandma = rigOf(
  { ...grandma, face: 'scared', extra: 'none', hatColour: '#6C8498', top: { kind: 'cardigan', colour: '#8C7C70' } },
  { names: { idle: 'idle', talk: { move: 'talk', face: 'happy' } }, scale },
);
/**
 * No arms are passed to `feast`, so only face and head move and the fists stay put. The time of 1
 * differs from grandpa's 0.8 and the visitor's 0.6, which keeps the three from chewing in step.
 */
export const warmGrandma = rigOf(
  { ...grandma, face: 'happy', hatColour: '#48C8B0', top: { kind: 'cardigan', colour: '#B084F4' } },
  { names: { ...talks, feast: feast(1) }, scale },
);

/** Both lie around her seat. */
export const rags =
  solid(
    'M-66 -62Q0 -44 66 -62Q112 -20 108 40L84 28L70 56L44 34L20 58L-6 36L-34 56L-54 32L-82 50L-100 30Q-108 -20 -66 -62Z',
    '#7C8CA8',
    shape(box(-66, -24, 44, 38, 2), '#C8906C', 3) +
      shape('M24 -20l24 -10l20 16l-8 24l-28 2Z', '#443C48', 3) +
      stroke('M-72 -14h12M-72 2h12M-28 -14h12M-28 2h12', 3),
  ) + shape('M30 6q-8 -18 10 -18q14 -8 18 8q8 14 -10 14Z', '#F0ECE0', 3);
/**
 * Each pancake moves in by 8 and is 16 narrower, so the stack stays centred: -112 with width 224,
 * -104 with 208, -96 with 192. They rise by 32 but are 42 high, so each overlaps the one below by
 * 10. Chocolate and butter follow last, on top.
 */
export const pancakes =
  times(3, (i) =>
    solid(box(-112 + i * 8, 14 - i * 32, 224 - i * 16, 42, 21), sponge, stroke(`M-110 ${18 - i * 32}H110`, 14, '#D88C3C'), 5),
  ) +
  shape(dripping(-70, -40, 4, 38, 14), '#B85C20', 4) +
  put(solid(box(-26, -22, 52, 26, 5), '#FFF080', '', 4), { y: -46, turn: -6 });

export const girl: Person = {
  age: 'girl',
  skin: 'tan',
  hair: 'braids',
  hairColour: '#382430',
  eyeShape: 'round',
  top: { kind: 'dress', colour: strawberry },
};
/**
 * The chocolate is tied to the head bone, so it stays on her cheek while the head moves. `feast`
 * gets no arms here either, and fork and slice remain where the pose holds them.
 */
export const visitor = rigOf(
  {
    ...girl,
    face: 'happy',
    turn: -0.4,
    holds: { left: thing('fork', { size: 84, y: -20 }), right: thing('slice', { size: 84, y: -36 }) },
    pose: {
      arms: [
        [14, 110],
        [14, 110],
      ],
    },
  },
  {
    names: { ...talks, feast: feast(0.6) },
    slots: { smear: { bone: 'head', svg: stroke('M0 0l14 -6M4 10l14 -4', 7, chocolate), x: 34, y: -48 } },
    scale: 0.68,
  },
);

/**
 * The shiver goes by the name `idle`, so the dog can be played like any other figure.
 */
export const coldDog = animalRig('dachshund', { face: 'sad', pose: 'sit', names: { idle: { move: 'shiver', face: 'sad' } }, scale: 0.66 });
export const hotDog = animalRig('dachshund', { face: 'happy', names: { idle: 'idle' }, scale: 0.72 });
/**
 * The mustard zigzags between -66 and -76, above the bun's upper edge at -56, so it is not on the
 * bun itself but leaves a strip between them.
 */
export const bun =
  solid(box(-72, -56, 112, 38, 19), '#F0B060', '', 6) + limb('M-58 -66l12 -10l12 10l12 -10l12 10l12 -10l12 10', '#FFD820', 9);
