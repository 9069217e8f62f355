/** She, in all the parts that the choices switch; he, who watches; and the two of them in the end. */
import { effect, figure, hand, limb, type Movement, type Person, type Pose, puppet, put, rigOf, shadow, thing, unlined } from 'art';
import { sketch } from 'art/people/person';
import { inkLine, placesOf } from 'art/rig/frame';
import type { Motion } from 'art/rig/motion';
import type { Part } from 'art/rig/puppet';
import { jingyan, qingcheng } from '../cast';
import { notebook } from '../cast/props';
import * as looks from './looks';
import { train } from './room';
import { dumbbell } from './tools';

/**
 * The close shot enlarges the picture 1.7 times, so what sits on her face is drawn 1.25 times as
 * large and shown at 1 / 1.25 = 0.8, with finer detail at the same size.
 */
const fine = 1.25;
/** Where the middle of her skull is. */
export const headAt = { y: -484, scale: 0.9 };

/**
 * Slots are told apart by how their names begin, so `hatBack` counts as head too. A new kind of
 * head slot has to be added here, or it will show up on the headless body.
 */
const isHead = (slot: string) => /^(skull|tint|hair|hat|wrinkles|mouth|nose|eyes|brows|extra)/.test(slot);
export const headless = (who: Person, only = (_slot: string) => true) =>
  figure({ ...who, turn: 0 }, { only: (slot) => !isHead(slot) && only(slot) });
const mint = '#8FCBB4';
const inPyjamas: Person = { ...qingcheng.moping, top: { kind: 'pyjamas', colour: mint }, shoes: '#FF8FB1' };

/**
 * Makes a table from bare names: `flat` in group `mouth` holds the picture of `mouth.flat`. The
 * motions pick from it by the bare name.
 */
const choices = (group: string, names: string[], isMadeUp = false) =>
  Object.fromEntries(names.map((name) => [name, looks.feature(`${group}.${name}`, isMadeUp)]));
const mouths = ['flat', 'talk', 'smile', 'frown', 'small'];
const arm = `${limb('M70 -350Q170 -310 170 -400', mint, 36)}<g ${inkLine()}>${put(hand('fist', { skin: '#FFD9BC', size: 1 }), { x: 170, y: -404, turn: 180 })}</g>`;

type Drawings = NonNullable<Part['art']>;
const each = (art: Drawings, change: (art: string) => string): Drawings =>
  typeof art === 'string' ? change(art) : Object.fromEntries(Object.entries(art).map(([name, one]) => [name, change(one)]));
/** The camera comes close to her face only: all else is drawn small and shown larger, which saves memory. */
const coarse = (art: string, by = 0.75, on?: string): Part => ({ on, art: put(art, { scale: by }), size: [1 / by, 1 / by] });
/**
 * With the usual 0.75 the art is drawn at three quarters and shown at 1 / 0.75, about 1.33. `st2`
 * passes 1 and keeps its full size.
 */
const onBody = (art: string, by?: number) => coarse(art, by, 'body');
const hairdo = (art: string) => coarse(put(art, headAt), 0.9, 'head');
/**
 * y -484 * 1.25 = -605 and scale 0.9 * 1.25 = 1.125 are undone by the 0.8 of `size`, which puts
 * the face back at `headAt`.
 */
const onHead = (art: Drawings): Part => ({
  on: 'head',
  art: each(art, (one) => put(one, { y: headAt.y * fine, scale: headAt.scale * fine })),
  size: [1 / fine, 1 / fine],
});
/**
 * The joint is where the sleeve starts in `arm`, so the arm turns about its shoulder.
 */
const raised: Part = { on: 'body', art: arm, joint: [70, -350] };

/** From back to front. */
const parts: Record<string, Part> = {
  body: {},
  head: { on: 'body', joint: [0, -400] },
  chustf: hairdo(looks.messyHair),
  baozp: hairdo(looks.curlers),
  bzt: hairdo(looks.exploded),
  dabl: hairdo(looks.bigWaves),
  sho1: { ...raised, flip: true },
  sho2: raised,
  st1: onBody(headless(inPyjamas, (slot) => !/^(arm|hand)/.test(slot))),
  shozi: onBody(looks.shedQuilt + headless({ ...inPyjamas, pose: 'hips' })),
  st2: onBody(looks.quilt, 1),
  pang: onBody(looks.puffedQuilt),
  fmi: onBody(looks.honey),
  yemao: onBody(looks.armFluff),
  tmao: onBody(looks.legFluff),
  tmao2: onBody(looks.curledLegFluff),
  'L7-4-3': onBody(looks.legFluff),
  'L7-4-4': onBody(looks.curledLegFluff),
  to: onHead(looks.crumbyFace),
  to2: onHead(looks.pillowFace),
  to3: onHead(looks.ownFace),
  shejlian: onHead(looks.pointedFace),
  hse: onHead(looks.scoured),
  dd: onHead(looks.spots),
  bags: onHead(looks.bags),
  lsemm: onHead(looks.herbMask),
  yzhuang: onHead(looks.parrotEyes),
  heiyq: onHead(looks.pandaEyes),
  hui: onHead(looks.soot),
  yangy: onHead(looks.smokyEyes),
  tie11: onHead(looks.tape),
  st3: onHead(looks.parting),
  st2_1: onHead(looks.nest),
  mouth: onHead(choices('mouth', mouths)),
  zui: onHead(choices('mouth', mouths, true)),
  baoya: onHead(looks.jokeTeeth),
  braces: onHead(looks.braces),
  crowbar: onHead(looks.bentCrowbar),
  nose: onHead(looks.feature('nose')),
  eyes: onHead(choices('eyes', ['open', 'closed', 'sad', 'happy', 'angry'])),
  brows: onHead(choices('brows', ['flat', 'raised', 'sad', 'angry'])),
  chi1: onHead(looks.mouthful),
  chi2: onHead(looks.moreDumplings),
  st1_1: hairdo(looks.flyingHair),
  ya3: { on: 'sho2', art: put(dumbbell, { x: 170, y: -430 }) },
};
/**
 * What she has on at the start. A part with art that is added above and not named here ends up in
 * `laterSlots`.
 */
const atFirst = ['chustf', 'st2_1', 'st3', 'st1', 'st2', 'to', 'baoya', 'yemao', 'tmao', 'bags', 'mouth', 'nose', 'eyes', 'brows'];
export const laterSlots = Object.keys(parts).filter((name) => parts[name].art && !atFirst.includes(name));

/**
 * `mouth` and `zui` get the same times, so the lips move whichever of the two is on; `choice4_3`
 * trades one for the other.
 */
const face = (eyes: string, brows: string, mouth: Record<number, string>): Motion['show'] => ({
  eyes: { 0: eyes },
  brows: { 0: brows },
  mouth,
  zui: mouth,
});
/**
 * The mouth changes every 0.2 seconds, open and shut twice in a round of 0.8. `talk`, `resolved`,
 * `glad` and `upset` differ only in eyes, brows and the shut mouth.
 */
const speaking = (eyes: string, brows: string, shut: string): Motion => ({
  duration: 0.8,
  parts: { head: { turn: [0, 2, -2, 0] }, body: { tall: [1, 1.008, 1] } },
  show: face(eyes, brows, { 0: 'talk', 0.2: shut, 0.4: 'talk', 0.6: shut }),
});
const enduring = face('closed', 'sad', { 0: 'small' });

/**
 * The names of the animations are used elsewhere as plain strings: by `move` in the options and as
 * faces in `sheSays`. Moves that run once say `times: 1`; `zuiba` and `yujia` are shorter than the
 * one second their options take and so repeat.
 */
export const woman = puppet({
  parts,
  animations: {
    idle: {
      duration: 3,
      parts: { body: { tall: [1, 1.012, 1] } },
      show: { ...face('open', 'flat', { 0: 'flat' }), eyes: { 0: 'open', 2.6: 'closed', 2.75: 'open' } },
    },
    talk: speaking('open', 'flat', 'flat'),
    resolved: speaking('angry', 'angry', 'smile'),
    glad: speaking('happy', 'raised', 'smile'),
    upset: speaking('sad', 'sad', 'frown'),
    wince: { duration: 0.16, parts: { head: { turn: [-1.5, 1.5, -1.5] } }, show: enduring },
    shouliantie: { duration: 0.3, times: 1, parts: { head: { wide: [1, 0.7], tall: [1, 1.12] } }, show: enduring },
    shuaitou: {
      duration: 1.6,
      times: 1,
      parts: { head: { turn: [0, -26, 26, -26, 26, -26, 26, -26, 0] }, body: { turn: [0, -3, 3, -3, 3, -3, 3, -3, 0] } },
    },
    zuiba: {
      duration: 0.3,
      parts: { chi1: { y: [0, 8, 0] }, chi2: { x: [-10, 30], y: [10, -14] } },
      show: face('happy', 'raised', { 0: 'small' }),
    },
    yaling: {
      duration: 1.2,
      times: 1,
      parts: { sho1: { turn: [0, -20, 0, -20, 0] }, sho2: { turn: [0, -24, 10, -24, 120] }, body: { tall: [1, 1.02, 0.97, 1.02, 0.9] } },
      show: enduring,
    },
    yujia: {
      duration: 0.5,
      parts: { body: { turn: [-9, 9, -9] }, head: { turn: [10, -10, 10] }, sho1: { turn: [-30, 20, -30] }, chi1: { y: [0, 8, 0] } },
      show: face('happy', 'raised', { 0: 'small' }),
    },
  },
});

// ---------------------------------------------------------------- he

const him: Person = { ...jingyan.suitor, turn: 0.8 };
const holding: Pose['arms'] = [
  { to: 'chest', x: 14, y: -20 },
  { to: 'hip', x: 24, y: 26 },
];
const caller: Person = {
  ...him,
  pose: { arms: holding },
  holds: {
    left: unlined(put(notebook, { y: -36, flip: true })),
    right: unlined(thing('loveLetter', { size: 96, y: -38, turn: 12 })),
    over: 'arm',
  },
};
const behindHisNotes: Pose['arms'] = [{ to: 'chin', x: 6 }, [16, 10]];
/**
 * `choicePlaySound` plays it once after a wrong pick and `backToBed` loops it. From 0.7 on his
 * arms are the same, so he only settles a little behind them.
 */
const sigh: Movement = {
  duration: 1.2,
  steps: [
    { at: 0, face: 'shocked' },
    { at: 0.3, stretch: 1.03, head: -5 },
    { at: 0.7, face: 'scared', eyes: 'closed', arms: behindHisNotes, stretch: 0.95, head: 12 },
    { at: 1.2, arms: behindHisNotes, stretch: 0.96, head: 10 },
  ],
};
/**
 * `t` is another name for the rig's own eyes, so that `manSp.t` can be swapped for
 * `manSp.smitten`. The hearts come from the same figure and therefore fit its turned face.
 */
export const man = rigOf(caller, {
  names: { idle: 'idle', talk: 'talk', animation: sigh },
  slots: {
    t: 'eyes',
    shade: { bone: 'root', svg: unlined(shadow(100)), under: 'hatBack' },
    smitten: { bone: 'face', svg: sketch(caller).rig.attachments['eyes.hearts'].picture as string },
    lodger: { bone: 'head', svg: unlined(put(looks.lodger, { y: -226 })) },
  },
  scale: 0.96,
});

// ---------------------------------------------------------------- both

const belle: Person = { ...qingcheng.qipao, hair: looks.wavyBun, turn: 0.8 };
/**
 * Both figures are drawn without this arm and get it back as a part of its own, which can turn at
 * the shoulder.
 */
const isOffered = (slot: string) => /^(arm|hand)Right/.test(slot);
const shoulderOf = (who: Person) => placesOf(sketch(who).rig).armRight1.slice(4) as [number, number];
const lodging = { name: 'lodger', bone: 'head', svg: unlined(put(looks.lodger, { y: -226 })) };
const smitten: Person = { ...him, face: 'love' };
/**
 * The two animations are meant to run one after the other: the first leaves his arm at -26 and the
 * second holds it there while hers turns to -24. The spark is switched on at 0.4 and grows from
 * the middle, 0.45, when her arm has arrived.
 */
export const holdingHands = puppet({
  scale: 0.75,
  parts: {
    he: { art: figure(smitten, { only: (slot) => !isOffered(slot), worn: [lodging] }), at: [-250, 0], flip: true },
    hisArm: { on: 'he', art: figure(him, { only: isOffered }), joint: shoulderOf(him) },
    she: { art: figure(belle, { only: (slot) => !isOffered(slot) }) },
    herArm: { on: 'she', art: figure(belle, { only: isOffered }), joint: shoulderOf(belle) },
    spark: { art: { spark: effect('sparkles') }, shows: '', at: [130, -260] },
  },
  animations: {
    animation: { duration: 0.7, times: 1, parts: { hisArm: { turn: [0, -26] } } },
    animation2: {
      duration: 0.9,
      times: 1,
      parts: { hisArm: { turn: [-26, -26] }, herArm: { turn: [0, -24, -24] }, spark: { wide: [0, 0, 1], tall: [0, 0, 1] } },
      show: { spark: { 0.4: 'spark' } },
    },
  },
});

/** As in an advertisement for shampoo. */
const toss: Movement = {
  duration: 2,
  steps: [
    { at: 0, head: 5, eyes: '' },
    { at: 0.5, head: -9, body: -2, eyes: 'closed' },
    { at: 0.9, head: -6, body: -2, eyes: '' },
    { at: 2, head: 5 },
  ],
};
const posing: Pose = { arms: [{ to: 'aside', x: -20 }, { to: 'hip' }], hands: ['open', 'fist'] };
/**
 * `toss` begins and ends with the head at 5, so it can repeat without a jump. The train is put
 * under `hatBack`, as his shadow is in `man`.
 */
export const herPoster = rigOf(
  { ...belle, pose: posing },
  { names: { animation: toss, talk: 'talk' }, slots: { train: { bone: 'root', svg: unlined(train), under: 'hatBack' } }, scale: 0.92 },
);
/**
 * Shares `toss` with `herPoster`, so the two move alike. `lodging` is on him from the outset,
 * since the happy ending needs the right pick in round six, which gave it to him.
 */
export const hisPoster = rigOf(
  {
    ...him,
    pose: {
      arms: [
        { to: 'hip', x: 30, y: 20 },
        { to: 'chest', x: 4, y: -19 },
      ],
    },
    holds: { left: unlined(put(notebook, { y: -40, flip: true })), over: 'arm' },
  },
  { names: { animation: toss, talk: 'talk' }, slots: { lodger: lodging }, scale: 0.92 },
);
