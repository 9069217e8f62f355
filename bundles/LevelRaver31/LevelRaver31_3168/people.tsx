/** Mother, her favourite daughter with her catch, and the law. */
import { between, figure, type Person, type Pose, puff, put, rigOf, shape, stranger, thicken, thing, unlined } from 'art';
import { inParts } from 'art/people/parts';
import * as things from './things';

/**
 * The usual pair of animations for a rig that speaks. The level's names stand on the left, those
 * of the art on the right, and demanding below makes use of the difference.
 */
export const talks = { idle: 'idle', talk: 'talk' } as const;
/**
 * The scale of the women in the snapshots. Parts made for exchange have to share it, or they would
 * not line up.
 */
export const inAlbum = 0.66;
/**
 * Selects by exclusion: a slot passes unless its whole name is on the list. 'hat' is refused, but
 * 'handLeft' and 'armLeft1' pass. A new slot on the head has to be added here, or it would be
 * drawn along with the clothes.
 */
export const belowTheNeck = /^(?!(hairBack|skull|tint|hair|hairSide|wrinkles|mouth|nose|eyes|glasses|hat|brows|extra)$)/;
/**
 * The back hair is refused by the pattern above and taken by this one, so it makes a layer of its
 * own that can be put behind the body.
 */
export const hairBehind = /^hairBack$/;

// ---------------------------------------------------------------- Mother

const mother: Person = {
  age: 'woman',
  build: 'plump',
  stature: 'short',
  skin: 'light',
  skull: 'pear',
  nose: 'pointy',
  eyeShape: 'hooded',
  browShape: 'arched',
  lips: '#C42E44',
  hair: 'perm',
  hairColour: '#8A3A5A',
  marks: ['folds', 'pearls'],
  glasses: 'winged',
  top: { kind: 'cardigan', colour: '#D9A441', second: '#FFF3DC' },
  bottom: { kind: 'skirt', colour: '#5A4A70' },
};
/**
 * Drawn at 1.02 for the opening scene, against inAlbum for her later looks. The envelopes are
 * layered over the arm, so the sleeve does not hide them.
 */
export const bargaining = rigOf(
  {
    ...mother,
    face: 'smug',
    pose: { arms: [{ to: 'belly', x: 30, y: 10 }, [78, 6]], hands: ['fist', 'point'] },
    holds: { left: things.fanOfEnvelopes, over: 'arm' },
  },
  { names: talks, scale: 1.02 },
);
/**
 * Keeps the clothes and jewellery of mother as they are and sets just the face and the pose.
 */
export const greedy = rigOf({ ...mother, face: 'evil', pose: 'hips' }, { names: talks, scale: inAlbum });
/**
 * Coat and skirt have the same pink, so they read as one long fur. The collar slot also carries
 * the trimming further down, at y 44, and lies under the skull so that it does not cover her chin.
 * The toque follows the head.
 */
export const inFur = rigOf(
  {
    ...mother,
    face: 'smug',
    extra: 'sweat',
    glasses: 'sun',
    top: { kind: 'coat', colour: '#F59BC4' },
    bottom: { kind: 'skirt', colour: '#F59BC4' },
    pose: 'wave',
  },
  {
    names: talks,
    slots: {
      collar: {
        bone: 'torso',
        svg: shape(puff(0, -118, 104, 40, 12), '#FFF4FA') + shape(puff(0, 44, 100, 18, 14), '#FFF4FA'),
        under: 'skull',
      },
      toque: { bone: 'head', svg: shape(puff(0, -214, 84, 38, 11), '#FFF4FA') },
    },
    scale: inAlbum,
  },
);
/**
 * A spread replaces whole fields, so this list of marks takes the place of the old one and the
 * pearls are gone. Glasses and skirt are not mentioned and stay.
 */
const ruined: Person = {
  ...mother,
  hairColour: '#9D8AA0',
  marks: ['folds', 'bags'],
  top: { kind: 'robe', colour: '#9D99AB' },
  shoes: 'bare',
};
export const penniless = rigOf({ ...ruined, face: 'sobbing', pose: 'shock' }, { names: talks, scale: inAlbum });
/**
 * Here idle stands for the talking animation, so she scolds without pause even when no line is
 * being said.
 */
export const demanding = rigOf({ ...ruined, face: 'furious', pose: 'scold' }, { names: { idle: 'talk' }, scale: inAlbum });
/**
 * Both splashes are one item on the head bone, although the second lies far below the first, at y
 * 90 against -190.
 */
export const pelted = figure(
  { ...ruined, face: 'shocked', pose: 'cheer', scale: inAlbum },
  {
    worn: [
      {
        name: 'yolk',
        bone: 'head',
        svg: put(things.splat, { x: 24, y: -190, scale: 1.5 }) + put(things.splat, { x: -20, y: 90, scale: 0.9, turn: 20 }),
      },
    ],
  },
);

// ---------------------------------------------------------------- the favourite, and her catch

const favourite: Person = {
  age: 'woman',
  build: 'slim',
  stature: 'middle',
  skin: 'light',
  skull: 'pointed',
  nose: 'pointy',
  eyeShape: 'sultry',
  browShape: 'fine',
  lips: '#E0506A',
  hair: 'bun',
  hairColour: '#8A3A5A',
  marks: ['mole'],
  face: 'sleepy',
  extra: 'none',
  top: { kind: 'pyjamas', colour: '#C9B4EC' },
};
/**
 * The favourite as she is in the opening scene, with a face and pose of her own; the pyjamas come
 * from the shared description.
 */
export const lounging = rigOf(
  {
    ...favourite,
    face: 'cheeky',
    pose: { arms: [{ to: 'chest', x: 30 }, { to: 'aside' }], hands: ['fist', 'open'], head: 6, turn: 0.5 },
    holds: { left: thing('bubbleTea', { size: 110, y: -20 }), over: 'arm' },
  },
  { names: talks, scale: 0.68 },
);
/**
 * The base for clothes and back hair alike, so every piece in sistersLooks has the same pose and
 * scale.
 */
export const sister = inParts({ ...favourite, pose: 'hips', scale: inAlbum });
/**
 * Only the fields that change, to be spread over favourite. Marks are replaced as a whole, so the
 * mole has to be named again beside the drops.
 */
export const styled: Person = { hair: 'beehive', hairColour: '#FFC93E', face: 'smug', marks: ['mole', 'drops'] };
/**
 * Two independent pairs, since dress and hair are bought separately: pyjamas with a beehive has to
 * fit as well as a wedding dress with a bun.
 */
export const sistersLooks = {
  pyjamas: sister.only(belowTheNeck),
  dress: sister.only(belowTheNeck, { top: { kind: 'wedding', colour: '#B283F0' } }),
  bun: sister.only(hairBehind),
  beehive: sister.only(hairBehind, styled),
};

/**
 * The stranger supplies what is not fixed below. Setting beard to undefined overrides any beard
 * that comes with him.
 */
const swindler: Person = {
  ...stranger('seller of tinned air', { age: 'man' }),
  build: 'slim',
  stature: 'middle',
  hair: 'quiff',
  hairColour: '#33283A',
  beard: undefined,
  top: { kind: 'suit', colour: '#8BD14A', second: '#FF8FB1' },
  bottom: { kind: 'trousers', colour: '#8BD14A' },
};
/**
 * One drawing for the salesman and for the sentry, so it is recognisably the same tin that turns
 * up in the other man's hand.
 */
const tinInHand = unlined(put(thicken(things.tin, 0.7), { scale: 1.7, y: -46, x: -10 }));
export const salesman = rigOf(
  {
    ...swindler,
    face: 'smug',
    pose: { arms: [{ to: 'belly', x: 20 }, { to: 'hip' }], hands: ['fist', 'fist'], turn: -0.6 },
    holds: { left: tinInHand, over: 'arm' },
  },
  { names: talks, scale: 0.64 },
);
/**
 * One arm stays at y 10 and the other goes to the given height. The head follows by a tenth: -20
 * tilts it by -2, and 24 by 2.4.
 */
const scrubbing = (y: number): Pose => ({
  arms: [
    { to: 'chest', x: 16, y: 10 },
    { to: 'chest', x: 16, y },
  ],
  head: y / 10,
});
/**
 * The person is spread first, so stripes, pose and plate win over whatever was worn before, while
 * face and hair come through. The idle animation swings between two heights of scrubbing, -20 and
 * 24.
 */
const convict = (who: Person) =>
  rigOf(
    {
      ...who,
      top: { kind: 'striped', colour: '#FFFFFF', second: '#33283A' },
      bottom: { kind: 'trousers', colour: '#33283A' },
      pose: { hands: ['fist', 'fist'] },
      holds: { left: things.plate, right: thing('sponge', { size: 70 }), over: 'arm' },
    },
    { names: { idle: between(0.44, scrubbing(-20), scrubbing(24)) }, scale: 0.62 },
  );
/**
 * The order of the spreads counts: styled has to follow favourite to replace the bun, and the
 * sobbing face has to follow styled, which would otherwise make her smug.
 */
export const convicts = [convict({ ...favourite, ...styled, face: 'sobbing' }), convict({ ...swindler, face: 'scared' })];

/**
 * The base of every officer below, so that the one who arrives, the one who seals and the one on
 * guard look like the same man.
 */
const officer: Person = {
  ...stranger('officer with a seal', { age: 'man' }),
  build: 'strong',
  stature: 'middle',
  face: 'suspicious',
  extra: 'none',
  hat: 'police',
  top: { kind: 'police' },
  bottom: { kind: 'trousers', colour: '#33385C' },
};
export const policeman = rigOf({ ...officer, pose: 'crossed' }, { names: talks, scale: 0.62 });
/** He has opened the evidence, and it is rather good. */
export const sentry = rigOf(
  {
    ...officer,
    face: 'relieved',
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 30, y: 10 }], hands: ['fist', 'fist'], head: 7 },
    holds: { right: tinInHand, over: 'arm' },
  },
  { names: { idle: 'idle' }, scale: 0.62 },
);
/**
 * Serves to find the shoulder and to draw the loose arm. Its scale has to equal that of sealing,
 * or the arm would not meet the body.
 */
const sealer = inParts({ ...officer, scale: 0.62 });
export const shoulder = sealer.at('armLeft1');
/**
 * Leaves out every slot that begins with armLeft or handLeft; the missing limb is supplied by
 * sealingArm. That one is shifted by minus the shoulder, so its origin is the joint and a plain
 * turn swings the stamp.
 */
export const sealing = figure({ ...officer, pose: 'hips', scale: 0.62 }, { only: (slot) => !/^(arm|hand)Left/.test(slot) });
/** Around its shoulder. */
export const sealingArm = put(sealer.arm('Left', [shoulder[0] - 90, shoulder[1] - 20], { hand: 'fist', holds: things.stamp }), {
  x: -shoulder[0],
  y: -shoulder[1],
});
