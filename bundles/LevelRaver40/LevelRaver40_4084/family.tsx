/** The family, at every stage of its ruin and recovery. Everybody stands on 0, 0. */
import {
  box,
  colours,
  dot,
  effect,
  figure,
  fill,
  hand,
  limb,
  type Movement,
  type Person,
  type Pose,
  puff,
  put,
  rigOf,
  shape,
  skins,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { trim } from 'art/rig/tailor';
import { bundle, cards, crown, purse, slipper, steamer } from './things';

const ginger = '#E0742F';
/**
 * The keys are the names that the level and the scene ask for, the values are the moves behind
 * them. The const assertion keeps the values literal types instead of plain strings.
 */
const talking = { animation: 'idle', talk: 'talk' } as const;
/**
 * The idle move with one face held, for moods that setMood loops.
 */
const feeling = (face: NonNullable<Person['face']>) => ({ move: 'idle', face }) as const;
/**
 * Builds a move that plays once, beginning with a bare step at 0. Times are in seconds, and the
 * last step given should fall on the duration, as it does in each use below.
 */
const once = (duration: number, ...poses: Movement['steps'][number][]): Movement => ({
  duration,
  once: true,
  steps: [{ at: 0 }, ...poses],
});

// ---------------------------------------------------------------- the brother

const brother: Person = {
  age: 'man',
  build: 'plump',
  stature: 'short',
  skull: 'chubby',
  nose: 'snub',
  eyeShape: 'close',
  hair: 'messy',
  hairColour: ginger,
  beard: 'stubble',
  marks: ['freckles'],
};
/**
 * Shared by every figure of the brother, from the throne to the news picture. Here it has a bone
 * but no name: rigs name it by its slot key, while the worn lists add a name.
 */
const bib = {
  bone: 'torso',
  under: 'skull',
  svg: solid('M-46 -158H46C62 -100 36 -66 0 -66S-62 -100 -46 -158Z', '#BDE6FF') + thing('babyBottle', { size: 40, y: -104, turn: 20 }),
};
/**
 * The crown slips sideways by twice its tilt: 18 puts it at x 36, -18 at x -36, and 0 leaves it in
 * the middle.
 */
const crowned = (turn: number) => ({ bone: 'head', svg: put(crown, { x: turn * 2, y: -196, turn, scale: 0.9 }) });
const ruined: Person = { ...brother, top: { kind: 'undershirt' }, bottom: { kind: 'dotted' }, shoes: 'bare' };
const beggar: Person = { ...brother, top: { kind: 'coat', colour: '#8F7F72' }, shoes: 'bare', face: 'begging', pose: 'beg', turn: 0 };

/**
 * The flour and slipper keys are the keepsake names that beg puts after "beggar.". The scene
 * starts him without both. His talk is a cry, so whatever he says here is sobbed.
 */
export const kneeling = rigOf(beggar, {
  names: { animation: 'beg', talk: 'cry' },
  slots: {
    bib,
    crown: crowned(18),
    flour: {
      bone: 'head',
      svg: shape(puff(-44, -186, 58, 26, 8), '#FFFDF8', 5) + thing('dumpling', { size: 76, x: -56, y: -226, turn: -20 }),
    },
    slipper: { bone: 'head', svg: put(slipper, { x: 34, y: -226, turn: 64, scale: 0.8 }) },
  },
  scale: 1.06,
});

/**
 * A still picture and not a rig, so he cannot move or talk by himself while he clings. Both of
 * today's women carry it in a slot.
 */
const clinging = figure(
  {
    ...beggar,
    face: 'sobbing',
    x: 150,
    y: 205,
    scale: 0.84,
    flip: true,
    pose: { sits: 'knees', body: 8, arms: [{ to: 'chest' }, { to: 'aside', x: 14 }], hands: ['mitten', 'open'] },
  },
  {
    worn: [
      { name: 'bib', ...bib },
      { name: 'crown', ...crowned(-18) },
    ],
  },
);
/**
 * The name is part of the path that beg swaps, such as girlStartSpine.didi. It sits on the root
 * bone and not on a limb.
 */
const didi = { bone: 'root', svg: clinging };

/**
 * The looks are spread last and so win over the brother's own: the dandy's build "big" replaces
 * "plump". Seat, pose and scale are the same for both uses, which lets one take the other's place
 * on the throne without a jump.
 */
const enthroned = (looks: Person, held: Person['holds']) =>
  rigOf(
    {
      ...brother,
      turn: -0.5,
      holds: held,
      pose: { sits: 'chair', arms: [{ to: 'belly' }, { to: 'aside', x: -26, y: -50 }], hands: ['mitten', 'fist'] },
      ...looks,
    },
    { names: talking, slots: { bib, crown: crowned(0) }, scale: 0.92 },
  );
export const baby = enthroned(
  { face: 'eating', top: { kind: 'pyjamas', colour: '#FFE9A0' } },
  thing('drumstick', { size: 110, y: -30, turn: -20 }),
);
export const dandy = enthroned(
  { build: 'big', face: 'smug', glasses: 'sun', top: { kind: 'suit', colour: '#FFFDF8' }, bottom: { kind: 'trousers', colour: '#FFFDF8' } },
  put(cards, { y: -16 }),
);

export const debtor = rigOf(
  { ...ruined, face: 'begging', turn: 0, pose: { arms: [{ to: 'chest' }, [24, 92]], hands: ['mitten', 'open'] } },
  { names: talking, slots: { bib, crown: crowned(18) }, scale: 0.88 },
);
/**
 * The whole figure, kept as the base for ingrate, which leaves out one arm.
 */
const cross = rigOf(
  {
    ...ruined,
    face: 'angry',
    turn: -0.7,
    holds: put(purse, { scale: 0.6, turn: 170, y: 30 }),
    pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 40 }], hands: ['fist', 'fist'] },
  },
  { names: talking, slots: { bib, crown: crowned(18) }, scale: 0.92 },
);
/**
 * Slots whose names begin with armLeft or handLeft are dropped; those of the right stay. The scene
 * hangs shovingArm there as a node of its own, which ingratitude can turn from 75 to 0 for the
 * push.
 */
export const ingrate = trim({ ...cross, slots: cross.slots.filter(({ name }) => !/^(arm|hand)Left/.test(name)) });
/** From the shoulder, straight out to the left. */
export const shovingArm = limb('M0 0H-112', skins.light, 38) + put(hand('open', { skin: skins.light, size: 0.95 }), { x: -108, turn: 90 });
export const mugShot = figure({ ...ruined, face: 'shocked', turn: 0, crop: 'bust', scale: 0.8 }, { worn: [{ name: 'bib', ...bib }] });

// ---------------------------------------------------------------- the sister

const sister: Person = { who: 'jade' };
const shopkeeper: Person = { ...sister, top: { kind: 'apron', colour: colours.red, second: '#FFF3DC' } };
const armed: Pose = { arms: [{ to: 'hip' }, { to: 'aside', y: -20 }], hands: ['fist', 'fist'] };
/**
 * The last two steps hold the same pose, so the leg stays out from 0.5 to 0.6 instead of dropping
 * back. beg then loops the idle move.
 */
const kick = once(
  0.6,
  {
    at: 0.3,
    face: 'angry',
    legs: [
      [4, 0],
      [-14, 0],
    ],
    body: 6,
  },
  {
    at: 0.5,
    face: 'furious',
    legs: [
      [4, 0],
      [70, -8],
    ],
    body: -12,
  },
  {
    at: 0.6,
    legs: [
      [4, 0],
      [70, -8],
    ],
    body: -12,
  },
);

/**
 * didi has to be a slot here, since beg shows the clinging brother through it; the scene leaves it
 * out at first.
 */
export const sisterToday = rigOf(
  { ...shopkeeper, face: 'suspicious', pose: armed, holds: thing('rollingPin', { size: 150, y: -70, turn: -45 }) },
  { names: { ...talking, animation2: kick }, slots: { didi }, scale: 1.02 },
);

/**
 * The arms are up at 0.3, when passOn sends the bundle to the pile, and down at 0.55, shortly
 * before it lands at 0.6. The bare last step returns to the base pose.
 */
const toss = once(
  0.8,
  { at: 0.3, face: 'laughing', arms: [{ to: 'high' }, { to: 'high' }] },
  {
    at: 0.55,
    arms: [
      [50, 10],
      [20, 0],
    ],
    body: -8,
  },
  { at: 0.8 },
);
/**
 * collect asks for shocked and takeHerIn for kind, so both names must stay.
 */
export const sisterThen = rigOf(
  { ...sister, turn: -0.3, pose: { arms: [{ to: 'belly' }, { to: 'chest' }] } },
  { names: { ...talking, animation2: toss, shocked: feeling('shocked'), kind: feeling('relieved') }, scale: 0.86 },
);
export const sisterAtLast = rigOf({ ...shopkeeper, face: 'smug', pose: 'scold' }, { names: talking, scale: 1.02 });

// ---------------------------------------------------------------- her husband, who sells what he has on

const husband: Person = { who: 'eli' };
const trousers = { kind: 'trousers', colour: '#3F4A78' } as const;
const courting: Person = {
  ...husband,
  hat: 'tophat',
  bottom: trousers,
  top: { kind: 'suit', colour: '#3F4A78' },
  holds: thing('bouquet', { size: 120, y: -30, turn: -10 }),
  pose: { arms: [{ to: 'hip' }, { to: 'belly', x: 36 }], hands: ['fist', 'fist'] },
};
/**
 * passOn builds the skin's name from the gift, so there must be one for each of the three. Every
 * skin lists all that is gone so far: sold2 leaves out the hat again, and sold3 repeats the
 * undershirt before it changes the trousers and bares the feet.
 */
export const suitor = rigOf(courting, {
  names: { ...talking, shocked: feeling('shocked'), kind: feeling('laughing') },
  skins: {
    sold1: { top: { kind: 'shirt', colour: '#FFD9E2' }, hat: undefined },
    sold2: { top: { kind: 'undershirt' }, hat: undefined },
    sold3: { top: { kind: 'undershirt' }, hat: undefined, bottom: { kind: 'pyjamas', colour: '#FFB3C1' }, shoes: 'bare' },
  },
  scale: 0.8,
});
/**
 * He has no talk move; in the last scene the words belong to the owner.
 */
export const cook = rigOf(
  {
    ...husband,
    top: { kind: 'cook' },
    hat: 'cook',
    face: 'laughing',
    turn: -0.6,
    holds: { left: put(steamer, { scale: 0.55, y: -10 }) },
    pose: { arms: [{ to: 'chest', x: 6, y: -20 }, { to: 'hip' }], hands: ['open', 'fist'] },
  },
  { names: { animation: 'idle' }, scale: 0.98 },
);

// ---------------------------------------------------------------- the mother

const mother: Person = {
  age: 'grandma',
  build: 'plump',
  stature: 'short',
  skull: 'chubby',
  nose: 'snub',
  hair: 'bun',
  hairColour: '#B3AEC4',
  marks: ['blush', 'crowsfeet', 'folds'],
  glasses: 'reading',
  top: { kind: 'cardigan', colour: '#7D6BC9', second: '#FFF3DC' },
  bottom: { kind: 'trousers', colour: '#4A4668' },
};

/**
 * The arm is raised by 0.35, comes down by 0.55 and is held until 0.6, as long as the sister's
 * kick, because beg gives both the same time.
 */
const swat = once(
  0.6,
  { at: 0.35, face: 'furious', arms: [{ to: 'hip' }, { to: 'high' }], body: -9 },
  { at: 0.55, arms: [{ to: 'hip' }, [66, 6]], body: 13 },
  { at: 0.6, arms: [{ to: 'hip' }, [66, 6]], body: 13 },
);
export const motherToday = rigOf(
  {
    ...mother,
    face: 'angry',
    holds: put(slipper, { turn: -6 }),
    pose: { arms: [{ to: 'hip' }, { to: 'aside', x: 2, y: -24 }], hands: ['fist', 'fist'] },
  },
  { names: { ...talking, animation2: swat }, slots: { didi }, scale: 1 },
);

/**
 * The purse is set at y -62 and the pocket's edge at -56, so it peeps out at the top. They are
 * separate slots: pullWallet takes qian away and the pocket stays.
 */
const pocket = {
  qian: { bone: 'torso', svg: put(purse, { y: -62, scale: 0.62, turn: 8 }) },
  pocket: { bone: 'torso', svg: solid('M-46 -56H46V-16Q46 6 22 6H-22Q-46 6 -46 -16Z', '#FFD34E', stroke('M-40 -44H40', 3, '#C98A2E'), 4) },
};
/**
 * The arm is highest at 0.25, just as the handout reaches its turning point in spoil.
 */
const doting = once(0.5, { at: 0.25, face: 'love', arms: [{ to: 'hip' }, { to: 'high' }], body: 8 }, { at: 0.5 });
/**
 * sad is looped by ingratitude and shocked by collect. There is no kind here, and takeHerIn does
 * not ask it of her.
 */
export const motherThen = rigOf(
  { ...mother, turn: 0.7, pose: { arms: [{ to: 'hip' }, [24, 92]], hands: ['fist', 'open'] } },
  { names: { ...talking, animation2: doting, sad: 'cry', shocked: feeling('shocked') }, slots: pocket, scale: 0.98 },
);
export const motherDown = rigOf({ ...mother, pose: 'ground', face: 'dizzy' }, { names: { animation: 'idle' }, scale: 1.06 });

/**
 * Odd dots sit at y -64 and even ones at -14, so -48 and 48 are high while -96, 0 and 96 are low.
 */
const quilt = solid(
  'M-70 -128Q0 -84 70 -128C120 -110 142 -40 138 20Q0 44 -138 20C-142 -40 -120 -110 -70 -128Z',
  '#FF8FB1',
  [-96, -48, 0, 48, 96].map((x, i) => dot(x, i % 2 ? -64 : -14, 13, '#FFF3DC')).join('') + stroke('M0 -104V34', 4),
);
/**
 * The bundle is drawn after the quilt and so lies on top of it.
 */
export const motherCaredFor = rigOf(
  { ...mother, pose: { sits: 'ground', arms: [{ to: 'belly' }, { to: 'belly' }] }, face: 'laughing', extra: 'hearts' },
  {
    names: { animation: 'idle' },
    slots: { quilt: { bone: 'hips', svg: quilt + put(bundle, { scale: 0.7, y: -26, turn: -8 }) } },
    scale: 1.06,
  },
);

/**
 * Turn, scale and the outstretched arm are the same as in motherCrowned. The two stand on one spot
 * and are swapped, so a change to one pose needs the other.
 */
export const motherTempted = rigOf(
  {
    ...mother,
    face: 'begging',
    turn: 0,
    holds: put(purse, { scale: 0.75, y: -30 }),
    pose: { arms: [{ to: 'chest' }, { to: 'aside', x: -14, y: -30 }], hands: ['mitten', 'fist'] },
  },
  { names: { animation: 'idle' }, scale: 1.06 },
);
export const motherCrowned = rigOf(
  {
    ...mother,
    face: 'laughing',
    turn: 0,
    holds: thing('dumpling', { size: 84, y: -34 }),
    pose: { arms: [{ to: 'chest' }, { to: 'aside', x: -14, y: -30 }], hands: ['thumb', 'fist'] },
  },
  { names: { animation: 'idle' }, slots: { crown: crowned(-6) }, scale: 1.06 },
);

// ---------------------------------------------------------------- the collector

const bruiser: Person = {
  who: 'bruno',
  skin: 'light',
  glasses: 'sun',
  face: 'neutral',
  top: { kind: 'suit', colour: '#38324F', second: '#FFD34E' },
  bottom: { kind: 'trousers', colour: '#38324F' },
};
/**
 * Drawn twice in hoover: once as a thick tube, then with dashes of 4 and gaps of 12 as its ribs.
 * The second needs fill none, or the curve would be filled in as an area.
 */
const hose = 'M60 -50C130 -90 90 -200 0 -200C-50 -200 -10 -80 -110 -84H-200';
const hoover = (
  <>
    {limb(hose, '#B9B4CC', 26)}
    <path d={hose} fill="none" stroke="#857FA3" stroke-width="20" stroke-dasharray="4 12" />
    {solid('M-190 -102L-266 -140Q-284 -84 -266 -28L-190 -66Z', colours.red)}
    {solid(box(-10, -104, 130, 100, 40), colours.red, put(fill(star(5, 22), '#FFE9A0'), { x: 55, y: -58 }))}
    {dot(20, -2, 17) + dot(92, -2, 17) + dot(20, -2, 7, '#B9B4CC') + dot(92, -2, 7, '#B9B4CC')}
  </>
);
export const collector = rigOf(
  { ...bruiser, turn: -0.6, pose: { arms: [{ to: 'chest' }, { to: 'belly', y: -40 }], hands: ['fist', 'fist'] } },
  { names: talking, slots: { hoover: { bone: 'root', x: -40, svg: hoover } }, scale: 0.8 },
);
const lid = solid('M-150 -216Q0 -290 150 -216V-200H-150Z', '#9AA8CC') + shape(puff(0, -256, 80, 16, 9), '#FFFFFF');
/**
 * The collector's own looks, so he is already there in today's street, cropped to a bust with a
 * lid on his head.
 */
export const lurker = figure(
  { ...bruiser, crop: 'bust', scale: 0.52, turn: 0, y: 16 },
  { worn: [{ name: 'lid', bone: 'head', svg: lid }] },
);
export const hearts = effect('hearts');
