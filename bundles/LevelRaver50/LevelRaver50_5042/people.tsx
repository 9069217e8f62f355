/** The courier, who never spills a drop; his customer; and those he passes. */
import {
  animal,
  both,
  box,
  colours,
  effect,
  limb,
  type Movement,
  type Person,
  put,
  rigOf,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import * as things from './things';

/**
 * Both types are taken out of Movement, so they follow the library's own shape when it changes.
 */
type Step = Movement['steps'][number];
type Arm = NonNullable<Step['arms']>[number];

/**
 * Arms are given in pairs, left before right. The noodles are in the left hand, so this pose comes
 * first in the digger's and the conjuror's own movements; leaving it out would let the bowl swing
 * about.
 */
const tray: Arm = { to: 'aside', x: 24, y: -52 };
const atHand: Arm = { to: 'hip', x: 44, y: 56 };
const courier: Person = {
  age: 'man',
  stature: 'short',
  skin: 'fair',
  skull: 'round',
  nose: 'bulb',
  browShape: 'thick',
  hair: 'crew',
  hairColour: '#2E2438',
  hat: 'cap',
  hatColour: '#19B5A0',
  marks: ['blush'],
  top: { kind: 'courier', colour: '#19B5A0' },
  bottom: { kind: 'trousers', colour: '#3A356A' },
  shoes: colours.orange,
  holds: { left: things.noodles },
  pose: { arms: [tray, atHand], hands: ['fist', 'fist'], turn: 0 },
};

/**
 * Spreads the poses evenly and repeats the first at the end, so that the movement closes without a
 * jump: two poses over 0.6 seconds give steps at 0, 0.3 and 0.6. It needs at least one pose, as
 * with none the time would be 0 / 0.
 */
const loop = (duration: number, ...poses: Omit<Step, 'at'>[]): Movement => ({
  duration,
  steps: [...poses, poses[0]].map((pose, i) => ({ at: (i * duration) / poses.length, ...pose })),
});
const up: Arm = { to: 'aside', x: 6, y: 20 };
/**
 * Puts a tool in the right hand, beneath the hand itself so that the fingers close over the grip.
 * It relies on the tool being drawn with its grip at 0, 0.
 */
const inHand = (svg: string) => ({ bone: 'heldRight', svg: put(svg, { scale: 1.15 }), under: 'handRight' });
const ice = '#9BEBFF';
/**
 * The keys are slot names. They are gathered again for notYetHis, and two of the pieces are worn
 * once more by the figure that has arrived.
 */
const diamondGear = {
  wjj_21: {
    bone: 'head',
    y: -104,
    svg: solid(
      'M-104 -50L-84 -112L-40 -140H40L84 -112L104 -50Z',
      ice,
      stroke('M-84 -112L-50 -50L-40 -140L0 -50L40 -140L50 -50L84 -112', 4, '#fff'),
    ),
  },
  wjj_22: { bone: 'torso', y: -70, svg: thing('gem', { size: 104 }) },
  wjj_34: { bone: 'face', svg: both(shape('M6 -18L22 -34H62L78 -18L42 26Z', ice, 5) + stroke('M26 -18L40 -24', 5, '#fff')) },
};
const tools = { wjj_23: things.spade, wjj_20: things.sign, wjj_19: things.horn, wjj_18: things.sceptre, wjj_5: things.pickaxe };

/**
 * One rig holds the tools and the diamond gear together, and the scene starts it without those in
 * notYetHis. names links the names used for playing to built-in moves or to movements made here;
 * the scene begins with daiji.
 */
export const digger = rigOf(courier, {
  scale: 0.7,
  slots: { ...Object.fromEntries(Object.entries(tools).map(([slot, art]) => [slot, inHand(art)])), ...diamondGear },
  names: {
    daiji: 'idle',
    talk: 'talk',
    animation: loop(
      0.6,
      { face: 'angry', mouth: 'laugh', arms: [tray, up], body: -5, lift: 16 },
      { arms: [tray, { to: 'hip', x: 26, y: 20 }], mouth: 'grit', body: 9, stretch: 0.92 },
    ),
    jige: loop(
      0.9,
      ...[0, 1, 0, 1].map(
        (leg): Omit<Step, 'at'> => ({
          face: 'furious',
          arms: [tray, up],
          knees: leg ? [0, 0.5] : [0.5, 0],
          body: leg ? -9 : 9,
          lift: leg ? 10 : 30,
        }),
      ),
    ),
    animation1: loop(0.4, { face: 'laughing', arms: [tray, up], lift: 30 }, { arms: [tray, up], stretch: 0.94 }),
  },
});
/**
 * Built from the keys, so a new tool or piece of gear starts off him without a second list to keep
 * in step.
 */
export const notYetHis = [...Object.keys(tools), ...Object.keys(diamondGear)];

/**
 * The same courier at the same scale as the digger, so that one can take the other's place without
 * a change of size.
 */
export const conjuror = rigOf(courier, {
  scale: 0.7,
  slots: { wand: inHand(put(things.wand, { y: -36 }) + unlined(effect('sparkles', { x: 50, y: -150, scale: 0.7 }))) },
  names: {
    animation: loop(
      1.6,
      ...[0, 1, 0, 1].map(
        (high): Omit<Step, 'at'> => ({ face: 'cheeky', arms: [tray, high ? { to: 'high' } : atHand], body: high ? -5 : 5 }),
      ),
    ),
  },
});

const serving: Arm = { to: 'aside', x: 26, y: -56 };
/**
 * The spread comes first, so what follows replaces it. holds is replaced as a whole: the noodles
 * move to the right hand and the left one is left empty and open.
 */
export const arrived = rigOf(
  {
    ...courier,
    face: 'laughing',
    holds: { right: things.noodles },
    pose: { arms: [{ to: 'aside' }, serving], hands: ['open', 'fist'], turn: 0.4 },
  },
  { scale: 0.84, slots: { wjj_21: diamondGear.wjj_21, wjj_22: diamondGear.wjj_22 }, names: { idle: 'idle', talk: 'talk' } },
);

/**
 * The brim is added after the crown and covers its lower edge.
 */
const stetson =
  solid('M-70 -70C-80 -190 -30 -170 0 -156C30 -170 80 -190 70 -70Z', '#FFF3DC', stroke('M-80 -88H80', 18, colours.red)) +
  solid('M-160 -104Q-120 -66 0 -80Q120 -66 160 -104Q160 -36 0 -50Q-160 -36 -160 -104Z', '#FFF3DC');
/**
 * The names pair a built-in move with a face. The scene starts her on gapes, and the closing
 * picture plays thrilled, so both names have to stay.
 */
export const rancher = rigOf(
  {
    age: 'grandma',
    skin: 'brown',
    hair: 'braids',
    glasses: 'round',
    top: { kind: 'shirt', colour: '#D6386E' },
    bottom: { kind: 'trousers', colour: '#3F6FB5' },
    holds: { right: thing('fork', { size: 110, y: -20 }) },
    pose: { arms: [{ to: 'hip' }, { to: 'aside', x: -14, y: -40 }], hands: ['fist', 'fist'], turn: -0.6 },
  },
  {
    scale: 0.8,
    slots: { stetson: { bone: 'head', y: -104, svg: stetson } },
    names: { gapes: { move: 'idle', face: 'shocked' }, talk: { move: 'talk', face: 'happy' }, thrilled: { move: 'idle', face: 'love' } },
  },
);

export const cook = rigOf(
  { age: 'grandpa', build: 'plump', beard: 'walrus', hat: 'cook', top: { kind: 'cook' }, face: 'shocked', crop: 'bust' },
  { scale: 0.56, names: { idle: 'idle' } },
);

/**
 * The stripes run from -150 to 150, past the widest part of the cloth at 140, so they reach its
 * edges.
 */
const headdress = solid(
  'M-140 90L-112 -70Q0 -170 112 -70L140 90Z',
  '#FFC93C',
  stroke('M-150 -60H150M-150 -20H150M-150 20H150M-150 60H150', 18, '#2F7FE0'),
);
/**
 * The headdress lies under the skull, so the face stays in front of it, though both hang on the
 * head.
 */
export const mummy = rigOf(
  {
    age: 'man',
    skin: '#E9E0C8',
    hair: 'bald',
    hat: 'bandage',
    face: 'sleepy',
    top: { kind: 'bandages' },
    bottom: { kind: 'bandages' },
    shoes: '#E9E0C8',
    pose: { arms: [{ to: 'hip' }, { to: 'hip', x: 50, y: 50 }], hands: ['fist', 'fist'] },
  },
  {
    scale: 0.52,
    slots: { headdress: { bone: 'head', y: -104, under: 'skull', svg: headdress } },
    names: { idle: 'idle', robbed: { move: 'idle', face: 'shocked' } },
  },
);

/** He takes his bath at a thousand degrees. */
export const bather =
  animal('devil', { face: 'happy', scale: 0.8, y: 4 }) + animal('duck', { x: 70, y: -36, scale: 0.3 }) + put(things.lavaPool, { y: -32 });
/**
 * The hat is drawn after the rabbit, which is raised by 50, so the hat hides its lower part and it
 * seems to look out.
 */
export const rabbit =
  animal('rabbit', { face: 'happy', scale: 0.7, y: -50 }) +
  solid(box(-50, -84, 100, 84, 8), '#3A356A', stroke('M-60 -60H60', 16, colours.red)) +
  limb('M-70 -86H70', '#3A356A', 18);
