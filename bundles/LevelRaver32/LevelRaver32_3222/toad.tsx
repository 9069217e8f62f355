/** She, and all that can be made of her. She sits; the floor under her is 0, 0. */

import { animal, around, bold, both, colours, dot, fill, glint, inside, limb, puff, puppet, put, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';
import type { Part } from 'art/rig/puppet';
import {
  berryEye,
  crossEye,
  eyes,
  face,
  grapeEye,
  grapeGlasses,
  grapeLid,
  headAt,
  hide,
  mirrored,
  noodleHair,
  octopusHair,
  pale,
  toadEyes,
  toadHead,
  toadLook,
  warts,
  wildHair,
} from './heads';
import { claw, cord, cream, egg, gown, mango, melon, rootJoint, silk, slice, snailNoodles } from './things';
import { slotOf } from './wardrobe';

// ---------------------------------------------------------------- figures

const shawl = solid('M-96 -300Q0 -366 96 -300Q104 -262 62 -256Q24 -262 0 -290Q-24 -262 -62 -256Q-104 -262 -96 -300Z', colours.pink);
const skirt = solid(
  'M-140 -156Q0 -112 140 -156Q156 -110 132 -84Q100 -66 66 -80Q34 -60 0 -76Q-34 -60 -66 -80Q-100 -66 -132 -84Q-156 -110 -140 -156Z',
  colours.pink,
);
const tummy =
  fill(oval(0, -190, 84, 104), pale) + stroke('M-70 -236Q0 -216 70 -236M-80 -204Q0 -182 80 -204M-82 -172Q0 -150 82 -172', 4, '#D8CE80');
const belly = solid('M0 -336C96 -336 146 -250 142 -170C138 -90 -138 -90 -142 -170C-146 -250 -96 -336 0 -336Z', hide, tummy) + skirt + shawl;
const tiedBelly = (
  <>
    {solid('M0 -336C130 -336 160 -232 46 -218C180 -200 170 -100 0 -100S-180 -200 -46 -218C-160 -232 -130 -336 0 -336Z', hide, tummy)}
    {skirt + shawl + cord('M-52 -224H52M-52 -210H52')}
  </>
);
/** The gown falls over her knees, which point at him. */
const lap = solid(
  'M84 -160Q116 -112 84 -84Q20 -70 -22 -84Q-30 -62 -66 -62Q-120 -56 -124 -100Q-126 -146 -72 -156Q10 -136 84 -160Z',
  silk,
  slice(-84, -116, 17) +
    slice(-14, -118, 17) +
    slice(56, -116, 17) +
    stroke('M-22 -84Q-30 -108 -54 -112', 4) +
    stroke('M-122 -78Q-76 -58 -24 -76', 7, colours.yellow),
);
const bellyWarts = warts([-108, -176, 12], [-84, -164, 7], [-62, -188, 9], [-30, -156, 7], [-2, -176, 11], [28, -154, 7], [104, -162, 8]);
const gownWarts = warts([-50, -130, 12], [-18, -160], [36, -166, 11], [20, -108], [66, -110], [22, -262], [-30, -290, 11]);
const pickleSkin = solid(
  'M-50 -314Q0 -350 50 -314Q84 -200 76 -110Q0 -50 -76 -110Q-84 -200 -50 -314Z',
  '#2F9650',
  stroke('M-30 -320Q-48 -200 -38 -90M0 -330V-80M30 -320Q48 -200 38 -90', 7, '#7FD467'),
);

// ---------------------------------------------------------------- arms and legs, of her right side as we see it

const toes = (colour: string) =>
  limb('M0 0L-24 26M0 0L4 36M0 0L30 22', colour, 14) +
  [
    [-24, 26],
    [4, 36],
    [30, 22],
  ]
    .map(([x, y]) => shape(oval(x, y, 10), colour, 4))
    .join('') +
  dot(0, 0, 12, colour);
const toadArm = limb('M70 -286Q160 -262 150 -204L112 -184', hide, 32) + put(toes(hide), { x: 106, y: -182, turn: 60 });
const toadWave = limb('M70 -286Q140 -240 168 -290L172 -310', hide, 32) + put(toes(hide), { x: 172, y: -316, turn: 186 });
const toadThigh = limb('M60 -96L142 -104Q160 -96 146 -76L96 -20', hide, 42) + warts([136, -92, 7]);
const toadFoot = solid('M84 -34L44 4Q72 -6 88 12Q110 -4 134 10Q142 -8 172 -6L108 -36Z', hide, stroke('M92 -26L88 8M100 -26L132 6', 3));

const hand = solid('M0 -12Q16 -20 22 -30Q32 -30 26 -16Q58 -18 58 0T22 16Q6 16 0 10Z', cream, stroke('M38 -5h18M38 6h16', 3), 3);
const root = (x: number, y: number, turn: number, length: number, thick = 25) => put(rootJoint(length, thick), { x, y, turn });
const rootArm = root(52, -306, 58, 84) + root(96, -238, 112, 74, 22) + put(hand, { x: 70, y: -174, turn: 140 });
const rootWave = root(52, -306, 40, 80) + root(110, -256, -52, 66, 22) + put(hand, { x: 148, y: -304, turn: -62 });
const rootLeg = (x: number) => put(root(0, -100, 84, 96, 28) + solid('M24 -14Q8 -4 -8 -12Q-40 0 -34 16H26Z', colours.pink, '', 4), { x });

const tan = '#F0B070';
const strongArm = solid(
  'M50 -312Q90 -366 134 -312L140 -350Q116 -360 124 -388Q150 -412 176 -386Q206 -300 186 -250Q110 -226 50 -262Z',
  tan,
  stroke('M134 -312Q132 -290 110 -284M140 -386v14M156 -390v16', 4),
);
const strongLeg = solid('M14 -110H84Q110 -64 66 -26Q104 -16 98 4H26Q30 -20 30 -28Q-4 -66 14 -110Z', tan, stroke('M44 -80q14 14 28 0', 4));
const chickenArm = limb('M52 -300L130 -250L156 -290', '#FFC04A', 17) + put(claw, { x: 176, y: -326, turn: 208 });
const chickenLeg = limb('M36 -100V-60', '#FFC04A', 17) + put(claw, { x: 42, y: -34, turn: -8 });
const chickenTail = [20, 45, 70]
  .map((turn, i) => put(solid('M0 0Q-44 -110 0 -170Q44 -110 0 0Z', i % 2 ? colours.red : '#FFF8EC'), { x: 50, y: -130, turn }))
  .join('');

// ---------------------------------------------------------------- smells

const fume = (x: number, y: number, colour: string) => (
  <path d={`M${x} ${y}q-26 -26 0 -52t0 -52t0 -52`} fill="none" stroke={colour} stroke-width="15" stroke-linecap="round" opacity="0.85" />
);
const stink = fume(-176, -400, '#B4DC4A') + fume(186, -380, '#B4DC4A') + fume(206, -180, '#B4DC4A') + fume(-6, -520, '#B4DC4A');
const flies = [
  [-150, -586],
  [168, -574],
  [204, -340],
]
  .map(([x, y]) => animal('fly', { x, y, scale: 0.5, flip: x > 0 }))
  .join('');
const fog = (colour: string) =>
  [
    [-150, -420, 60],
    [160, -450, 66],
    [170, -230, 56],
    [-150, -150, 50],
  ]
    .map(([x, y, r]) => fill(puff(x, y, r, r * 0.7), colour, 0.75))
    .join('');
const heart = (x: number, y: number, size: number, turn: number) => thing('heart', { x, y, size, turn });
const smile =
  shape('M-38 60Q-16 54 0 62Q16 54 38 60Q30 102 0 102T-38 60Z', colours.red, 5) +
  shape('M-27 68Q0 76 27 68Q18 88 0 88T-27 68Z', '#FFFFFF', 3);
const inLove =
  smile +
  heart(-168, -130, 62, -16) +
  heart(-124, -196, 40, 10) +
  glint(160, -130, 26, '#FFF6B0') +
  glint(178, 40, 20, '#FFF6B0') +
  both(fill(oval(66, 52, 24, 15), '#FF5F86', 0.6));

// ---------------------------------------------------------------- all of her

const plainToad = (
  <>
    {both(put(toadFoot, { x: -40 }) + solid(oval(84, -50, 44, 36), hide))}
    {solid(oval(0, -70, 86, 66), hide, fill(oval(0, -50, 54, 50), pale))}
    {both(limb('M44 -80L36 -30', hide, 24) + put(toes(hide), { x: 36, y: -28 }))}
    {bold(toadHead + toadEyes, { scale: 0.66, y: -160 })}
  </>
);

/** From back to front: a slot's number, the piece that carries it, and its drawing. */
const slots: [number, string, string][] = [
  [32, 'air', stink],
  [15, 'floor', solid('M-84 -104Q0 -132 66 -104Q78 -92 62 -88H-84Q-98 -92 -84 -104Z', colours.violet)],
  [7, 'trunk', chickenTail],
  [42, 'legs', mirrored(toadFoot)],
  [43, 'legs', toadFoot],
  [40, 'legs', mirrored(toadThigh)],
  [41, 'legs', toadThigh],
  [26, 'shin', rootLeg(-96)],
  [27, 'legs', rootLeg(-44)],
  [24, 'legs', mirrored(strongLeg)],
  [25, 'legs', strongLeg],
  [22, 'legs', mirrored(chickenLeg)],
  [23, 'legs', chickenLeg],
  [39, 'trunk', belly],
  [38, 'trunk', tiedBelly],
  [37, 'trunk', bellyWarts],
  [54, 'trunk', inside('M-120 -350H120V-130H-120Z', gown) + lap],
  [10, 'trunk', gownWarts],
  [11, 'trunk', pickleSkin],
  [34, 'wave', mirrored(toadWave)],
  [35, 'trunk', toadArm],
  [9, 'wave', mirrored(rootWave)],
  [17, 'trunk', rootArm],
  [8, 'wave', mirrored(strongArm)],
  [19, 'trunk', strongArm],
  [20, 'wave', mirrored(chickenArm)],
  [21, 'trunk', chickenArm],
  [36, 'head', toadHead],
  [33, 'head', toadEyes],
  [16, 'head', egg + face],
  [13, 'head', mango + face],
  [14, 'head', melon + face],
  [2, 'head', noodleHair],
  [0, 'head', octopusHair],
  [1, 'head', wildHair],
  [18, 'head', eyes(42, grapeEye)],
  [12, 'head', grapeGlasses],
  [6, 'head', eyes(36, crossEye)],
  [4, 'head', eyes(44, crossEye)],
  [5, 'head', eyes(40, berryEye)],
  [3, 'head', eyes(46, berryEye)],
  [29, 'head', inLove],
  [30, 'air', fog('#FF9FD0')],
  [31, 'air', fog('#C9A03C') + bold(snailNoodles, { x: 186, y: -170, scale: 0.7 })],
  [44, 'flies', flies],
];

const parts: Record<string, Part> = {
  floor: {},
  air: {},
  flies: {},
  legs: { on: 'trunk' },
  shin: { on: 'trunk', joint: [-96, -96] },
  trunk: { joint: [0, -200] },
  wave: { on: 'trunk', joint: [-60, -296] },
  head: { at: headAt },
  ...Object.fromEntries(slots.map(([number, on, art]) => [slotOf(number), { on, art }])),
  [slotOf(33)]: { on: 'head', art: { open: toadEyes, shut: toadLook(true) } },
  [slotOf(18)]: { on: 'head', art: { open: eyes(42, grapeEye), shut: eyes(42, grapeLid) } },
  [slotOf(45)]: { art: { toad: plainToad }, shows: '', at: [0, -104] },
};

const blinks = { 0: 'open', 2.3: 'shut', 2.48: 'open' };

export const toadWoman = puppet({
  parts,
  animations: {
    idle: {
      duration: 2.8,
      show: { [slotOf(33)]: blinks, [slotOf(18)]: blinks },
      parts: {
        shin: { turn: [0, 22, 0, 22, 0] },
        wave: { turn: [-5, 6, -5, 6, -5] },
        air: { y: [0, -14, 0] },
        flies: { x: [0, 14, -8, 10, -12, 0], y: [0, -12, 6, -16, 4, 0] },
      },
    },
    // The empty disguise has fallen off the bench, and a toad hops where it sat.
    animation: {
      duration: 0.7,
      parts: {
        head: { x: [80], y: [440], turn: [64, 70, 64], wide: [0.7], tall: [0.7] },
        trunk: { x: [-100], y: [200], turn: [84], wide: [0.7], tall: [0.7] },
        air: { y: [90] },
        flies: { y: [130, 110, 130] },
        [slotOf(45)]: { y: [0, -110, 0], tall: [0.86, 1.08, 0.86] },
      },
      show: { [slotOf(45)]: { 0: 'toad' } },
    },
  },
});

/** How she looks when the smoke clears. */
export const asToad = slots
  .flatMap(([number, on, art]) => (number >= 33 && number <= 43 && number !== 38 ? put(art, { y: on === 'head' ? headAt[1] : 0 }) : []))
  .join('');

const firefly =
  fill(oval(22, 6, 34), '#FFE470', 0.55) + animal('fly', { face: 'scared', colour: '#FFD84A', scale: 0.6, y: 20, flip: true });
/** Old habits: now and then she helps herself to a firefly. Her mouth is 0, 0. */
export const snack = puppet({
  parts: {
    tongue: { art: { out: limb('M0 0C90 30 200 0 186 -110', '#FF7C98', 18) }, shows: '' },
    firefly: { art: { alive: firefly }, shows: '', at: [186, -124] },
  },
  animations: {
    animation: {
      duration: 2.4,
      parts: {
        tongue: { wide: [0, 0, 0, 0, 0, 1, 1, 1, 0, 0, 0, 0, 0], tall: [0, 0, 0, 0, 0, 1, 1, 1, 0, 0, 0, 0, 0] },
        firefly: {
          x: [110, 70, 30, 10, 0, 0, 0, 0, -186, -186, 110, 110, 110],
          y: [-90, -30, -50, -10, 0, 0, 0, 0, 124, 124, -90, -90, -90],
        },
      },
      show: { tongue: { 0: '', 0.8: 'out', 1.6: '' }, firefly: { 0: 'alive', 1.56: '' } },
    },
  },
});

/** A ring of stars that flies off her at every change. */
export const poof = puppet({
  parts: { stars: { art: { ring: around(9, glint(0, -150, 20, '#FFF6B0')) }, shows: '' } },
  animations: {
    animation: {
      duration: 0.5,
      times: 1,
      parts: { stars: { turn: [0, 50], wide: [0.4, 1.7], tall: [0.4, 1.9] } },
      show: { stars: { 0: 'ring', 0.45: '' } },
    },
  },
});
