/** She hangs from the belt of her dressing gown and would like something longer. */
import {
  between,
  both,
  core,
  effect,
  figure,
  hand,
  ink,
  inked,
  limb,
  type Movement,
  type Person,
  puppet,
  rigOf,
  shadow,
  skins,
  type Worn,
} from 'art';
import { inParts } from 'art/people/parts';

/**
 * The other looks of her (inCoat, inStockings, the faces, saved) spread this one and change a few
 * fields. Her pose is also measured by inParts below, so the joints and the drop of the whole
 * drawing follow when it changes, but the hand-drawn long arm does not.
 */
const girl: Person = {
  age: 'woman',
  stature: 'short',
  hair: 'ponytail',
  hairColour: '#5B3348',
  eyes: 'wide',
  brows: 'sad',
  mouth: 'wail',
  top: { kind: 'tshirt', colour: '#FFD34E' },
  bottom: { kind: 'shorts', colour: '#F2545B' },
  shoes: 'bare',
  pose: {
    arms: [
      [20, 0],
      [58, 8],
    ],
    hands: ['mitten', 'open'],
    legs: [
      [34, -58],
      [40, -66],
    ],
    turn: 0.1,
    head: 0,
  },
};
/**
 * Shared by the cardigan and the sleeve on the long arm, so the two pieces of the coat match. The
 * coat on the rope in rope.tsx repeats this value by hand.
 */
const cloth = '#4FB28A';
/**
 * Same pose as hers, so the torso and right arm drawn from this person lie exactly over her own.
 */
const inCoat: Person = { ...girl, top: { kind: 'cardigan', colour: cloth, second: '#FFF3DC' } };
/**
 * Stockings are her bare legs in another skin colour. This works because just the leg and foot
 * slots are taken from this person; her face and arms would turn violet too.
 */
const inStockings: Person = { ...girl, skin: '#7A4A9A' };

/**
 * Each row is x, y and the two radii of a smudge: the first becomes soot0 at -62, 22, with radii
 * 15 and 8. The names must begin with "soot", for the head of the hanging girl picks its slots by
 * that beginning. The list is used again when she is down.
 */
const soot = [
  [-62, 22, 15, 8],
  [54, -46, 13, 7],
  [38, 62, 12, 6],
].map(
  ([x, y, rx, ry], i): Worn => ({
    name: `soot${i}`,
    bone: 'face',
    x,
    y,
    under: 'mouth',
    svg: <ellipse rx={rx} ry={ry} fill="#4B3A50" fill-opacity="0.45" stroke="none" transform="rotate(-20)" />,
  }),
);

// ---------------------------------------------------------------- on the rope

const { at: boneAt } = inParts(girl);
/** Her neck is 240 below the hand that holds on; so far below it are her feet. */
const feet = 240 - boneAt('head')[1];
/**
 * Moves a bone's point down by the same amount as hung moves the drawing, so that limbs turn about
 * their real joints. For the head, y + (240 - y) gives 240, whatever the pose.
 */
const joint = (bone: string) => [boneAt(bone)[0], boneAt(bone)[1] + feet] as const;
/**
 * Draws the slots of a person whose names match, moved down to hang below the hand. Pieces cut
 * from one pose share this shift and fit together again without further placing. Leave the g flag
 * off the patterns: test would then remember where it stopped and skip slots.
 */
const hung = (who: Person, only: RegExp, worn: Worn[] = []) => (
  <g transform={`translate(0 ${feet})`}>{figure(who, { worn, only: (slot) => only.test(slot) })}</g>
);

/** Hanging makes arms long. This one goes round her head, and the last of it lies before her hair. */
const upperArm = 'M-36 266C-104 264 -152 206 -150 136';
/**
 * Begins at -122, 54, exactly where longArm ends, so the arm looks unbroken. It is a piece of its
 * own because the grip is the last part of the puppet, after the head, while the upper arm is
 * among the first.
 */
const forearm = 'M-122 54C-98 20 -62 4 -20 2';
const longArm = limb(`${upperArm}Q-148 90 -122 54`, skins.light, 27);
/**
 * Follows the same upper arm but stops at -143, 96, short of the elbow. At 32 wide it covers the
 * 27 of the arm beneath.
 */
const longSleeve = limb(`${upperArm}Q-149 112 -143 96`, cloth, 32);
/**
 * Ink 33 wide under a core of 27 leaves an outline of 3 on either side. The fist comes last and
 * covers the end of the forearm.
 */
const grip = (
  <>
    <path d={forearm} fill="none" stroke={ink} stroke-width="33" />
    {core(forearm, skins.light, 27)}
    <g transform="translate(-26 2) rotate(-90)">{hand('fist', { size: 1.04 })}</g>
  </>
);

/**
 * Lays a few changed features over her usual look and keeps just mouth, nose, eyes and brows. A
 * change to hair or skull would not show here, since those belong to the head part. The results
 * are the pictures that the face part switches between.
 */
const faceOf = (look: Partial<Person>) => hung({ ...girl, ...look }, /^(mouth|nose|eyes|brows)/);
/**
 * The names on the left depend on the order of the bones on the right. The shoulder serves arm,
 * coat sleeve and hand alike, so the three turn about one point.
 */
const [leftHip, rightHip, shoulder, neck] = ['legLeft1', 'legRight1', 'armRight1', 'head'].map(joint);

/**
 * Slots "yf1" and "yf2" are her coat and its sleeve, "hsi" and "hsi2" her stockings: she can do without.
 * The hand that holds on is 0, 0.
 */
export const hanging = puppet({
  scale: 0.79,
  parts: {
    sway: {},
    longArm: { art: longArm, on: 'sway' },
    leftLeg: { art: hung(girl, /^(leg|foot)Left/), joint: leftHip, on: 'sway' },
    hsi: { art: hung(inStockings, /^(leg|foot)Left/), joint: leftHip, on: 'leftLeg' },
    rightLeg: { art: hung(girl, /^(leg|foot)Right/), joint: rightHip, on: 'sway' },
    hsi2: { art: hung(inStockings, /^(leg|foot)Right/), joint: rightHip, on: 'rightLeg' },
    body: { art: hung(girl, /^(torso|pelvis)/), on: 'sway' },
    yf1: { art: longSleeve + hung(inCoat, /^torso/), on: 'sway' },
    arm: { art: hung(girl, /^armRight/), joint: shoulder, on: 'sway' },
    yf2: { art: hung(inCoat, /^armRight/), joint: shoulder, on: 'arm' },
    hand: { art: hung(girl, /^handRight/), joint: shoulder, on: 'arm' },
    head: { art: hung(girl, /^(hairBack|skull|tint|hair|hat|soot)/, soot), joint: neck, on: 'sway' },
    face: {
      art: { wail: faceOf({}), gasp: faceOf({ mouth: 'gasp' }), blink: faceOf({ eyes: 'tight' }) },
      joint: neck,
      on: 'head',
    },
    /** Her plait is a wick. */
    wick: { art: effect('flame', { scale: 0.5, y: -39 }), at: [130, 176], on: 'head' },
    grip: { art: grip, on: 'sway' },
  },
  animations: {
    animation: {
      duration: 2.8,
      parts: {
        sway: { turn: [-2, 2, -2] },
        leftLeg: { turn: [-8, 14, -8, 14, -8, 14, -8] },
        rightLeg: { turn: [12, -10, 12, -10, 12, -10, 12] },
        arm: { turn: [-12, 8, -12, 8, -12] },
        head: { turn: [2, -3, 2, -3, 2] },
        wick: { tall: [1, 1.2, 1, 1.2, 1, 1.2, 1, 1.2, 1], turn: [-6, 6, -6, 6, -6] },
      },
      show: { face: { 0: 'wail', 1.3: 'gasp', 1.9: 'wail', 2.3: 'blink', 2.45: 'wail' } },
    },
  },
});

/** A beginning. */
export const belt = (
  <>
    {limb('M-112 -50H112', '#8E97BC', 15)}
    {both(<circle cx="112" cy="-50" r="9" {...inked('#F2B93B', 5)} />)}
    {limb('M0 -50V8', '#FF8FB1', 17)}
    {limb('M-9 -51H9', '#FF8FB1', 27)}
    {limb('M10 -42Q30 -34 28 -12', '#FF8FB1', 13)}
  </>
);

// ---------------------------------------------------------------- on the ground

const saved: Person = {
  ...girl,
  eyes: 'happy',
  brows: 'raised',
  mouth: 'laugh',
  scale: 0.79,
  pose: {
    arms: [{ to: 'high' }, { to: 'high' }],
    hands: ['open', 'open'],
    legs: [
      [7, 0],
      [7, 0],
    ],
    head: -5,
    turn: -0.2,
  },
};

/** Come in, all of you! */
const inviting: Movement = between(
  0.6,
  { mouth: 'laugh' },
  {
    lift: 36,
    arms: [
      { to: 'high', y: 40 },
      { to: 'high', y: 40 },
    ],
    mouth: 'talk',
  },
);
/** In there, that is. Oh well. */
const shrugging: Movement = {
  duration: 0.8,
  steps: [0, 0.4, 0.8].map((at) => ({
    at,
    eyes: 'wink',
    hands: ['point', 'thumb'],
    head: at === 0.4 ? -2 : -7,
    arms: [
      { to: 'high', y: at === 0.4 ? 50 : 20 },
      { to: 'aside', y: -50 },
    ],
  })),
};

const smoking = { wick: { bone: 'head', x: 176, y: -96, svg: effect('smoke', { scale: 0.42 }) } };
/**
 * Turns the soot list back into a record, with each name as its key, and adds the smoke of the
 * wick on her head. The scale is 0.79 as for the hanging puppet, so she keeps her size when she is
 * down.
 */
export const down = rigOf(saved, {
  names: { animation: inviting, animation2: shrugging },
  slots: { ...Object.fromEntries(soot.map(({ name, ...extra }) => [name, extra])), ...smoking },
  scale: saved.scale,
});
/**
 * A picture apart from the rig, so it stays on the ground while the inviting movement lifts her by
 * 36.
 */
export const herShadow = shadow(86);
