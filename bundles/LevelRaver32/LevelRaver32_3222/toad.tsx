/** She, and all that can be made of her. She sits; the floor under her is 0, 0. */

import {
  animal,
  around,
  bold,
  both,
  colours,
  dot,
  fill,
  glint,
  inside,
  limb,
  puff,
  puppet,
  put,
  shape,
  solid,
  star,
  stroke,
  thing,
} from 'art';
import { oval } from 'art/places/brush';
import type { Part } from 'art/rig/puppet';
import { claw, cord, cream, egg, gown, mango, melon, noodle, rootJoint, silk, slice, snailNoodles } from './things';
import { slotOf } from './wardrobe';

const hide = '#93B84A';
const pale = '#F2EDB0';
const warts = (...spots: number[][]) =>
  spots.map(([x, y, r = 9]) => shape(oval(x, y, r), '#6C9238', 3) + dot(x - 2, y - 3, r / 3, '#C4DE7C')).join('');
const mirrored = (art: string) => put(art, { flip: true });

// ---------------------------------------------------------------- heads, around their middle

export const headAt = [0, -440] as const;

const toadHead = (
  <>
    {solid(
      'M-152 44C-158 -26 -110 -62 0 -62S158 -26 152 44C148 104 80 128 0 128S-148 104 -152 44Z',
      hide,
      fill(oval(0, 122, 128, 62), pale),
    )}
    {warts([-122, 0, 10], [-100, -20, 6], [124, 6, 8], [106, -14, 11], [0, -38, 7])}
    {both(dot(14, 8, 4) + fill(oval(112, 34, 22, 13), '#FF8FA0', 0.8))}
    {stroke('M-116 46Q0 92 116 46', 6)}
    {shape('M-40 64Q-20 42 0 56Q20 42 40 64Q24 92 0 92T-40 64Z', colours.red, 5) + stroke('M-40 64Q0 76 40 64', 4)}
  </>
);
const toadEye = (x: number, shut: boolean) => (
  <g transform={`translate(${x} -70)`}>
    {solid(oval(0, 0, 52), hide)}
    {shape(oval(0, 4, 38), '#FFE98A', 5) + fill(oval(-12, 12, 19, 13), '#3B1B20') + dot(-18, 7, 5, '#FFFFFF')}
    {shape(shut ? oval(0, 4, 38) : 'M-38 -2A38 38 0 0 1 38 -2Z', '#B98CE8', 5)}
    {shut ? stroke('M-37 10Q0 36 37 10', 5) : ''}
    {stroke(x < 0 ? 'M-38 -2l-22 -8M-36 -14l-20 -16' : 'M38 -2l22 -8M36 -14l20 -16', 5)}
  </g>
);
const toadLook = (shut: boolean) => toadEye(-68, shut) + toadEye(68, shut) + thing('blossom', { size: 74, x: 132, y: -50 });
const toadEyes = toadLook(false);
const face = (
  <>
    {both(dot(40, 4, 5) + fill(oval(66, 50, 20, 12), '#FF8FA0', 0.7))}
    {stroke('M-6 40q6 7 12 0', 4)}
    {shape('M-28 72Q-14 56 0 65Q14 56 28 72Q16 94 0 94T-28 72Z', colours.red, 5) + stroke('M-28 72Q0 82 28 72', 4)}
  </>
);
const openMouth = (wide: number) => shape(oval(0, 76, wide, 24), colours.red, 5) + fill(oval(0, 76, wide - 10, 14), '#6A1A30');
export const wideMouth = openMouth(46);
export const smallMouth = openMouth(29);

const curl = (x: number, y: number, turns: number) => limb(`M${x} ${y}${'q20 13 2 26t2 26'.repeat(turns)}`, noodle, 19);
const noodleHair = (
  <>
    {limb('M-84 -182L70 -128M84 -188L-66 -126', colours.red, 11)}
    {solid(puff(0, -146, 48, 34, 8), noodle, stroke('M-34 -146q9 -16 17 0t17 0t17 0t17 0', 4, '#D2922E'))}
    {both(curl(118, -40, 3) + curl(104, -62, 4) + curl(90, -70, 3))}
    {solid(
      'M-112 -24C-128 -110 -60 -140 0 -140S128 -110 112 -24Q92 -22 84 -48Q60 -38 48 -66Q20 -58 6 -88Q-10 -58 -42 -66Q-58 -38 -82 -48Q-92 -22 -112 -24Z',
      noodle,
      both(stroke('M10 -128q20 -4 24 12t24 10t22 16t20 22M12 -106q14 0 20 12t22 10t20 16', 4, '#D2922E')),
    )}
    {put(shape(puff(0, 0, 22, 22, 9), '#FFFFFF', 4) + stroke('M0 0q8 -2 6 6t-14 2t6 -18t14 8', 4, colours.pink), { x: 82, y: -100 })}
  </>
);
const octopusHair = (
  <>
    {both(
      limb('M60 -90Q140 -70 122 10T150 70', '#FF8262', 28) +
        limb('M40 -90Q100 -60 98 20T104 110', '#FF8262', 26) +
        limb('M16 -90Q22 -44 52 -52', '#FF8262', 24),
    )}
    {solid('M-84 -84C-104 -206 104 -206 84 -84Q0 -62 -84 -84Z', '#FF8262')}
    {both(shape(oval(28, -122, 17), '#FFFFFF', 4) + dot(26, -116, 7)) + shape(oval(0, -94, 10), '#D8503C', 4)}
  </>
);
const wildHair = (
  <>
    <path
      d={star(26, 178, 0.8, 0.14) + oval(0, 34, 80, 72)}
      fill="#E8843C"
      fill-rule="evenodd"
      stroke="#3B1B20"
      stroke-width="6"
      stroke-linejoin="round"
    />
    {both(limb('M4 52Q36 40 62 66', '#E8843C', 16))}
  </>
);

const eyes = (apart: number, eye: string) => both(put(eye, { x: apart, y: 4 }));
const lashes = stroke('M-29 -6Q-4 -44 30 -12l13 -9M20 -22l10 -13M6 -27l5 -14', 6);
const grape = dot(0, 2, 21, '#5B2C8F') + fill(oval(2, 12, 14, 8), '#B07CF0') + dot(-7, -7, 7, '#FFFFFF');
const grapeEye =
  shape(oval(0, 0, 29, 28), '#FFFFFF', 4) +
  put(grape, { y: -1 }) +
  shape('M-29 -4A29 28 0 0 1 29 -4Q0 -18 -29 -4Z', '#D9A8F4', 4) +
  lashes +
  stroke('M-18 -46Q4 -56 24 -46', 4, '#B9782E');
const grapeLid =
  fill(oval(0, -2, 27, 22), '#D9A8F4') +
  stroke('M-29 2Q0 26 30 2l12 4M20 10l8 12M6 14l3 13', 6) +
  stroke('M-18 -42Q4 -52 24 -42', 4, '#B9782E');
const grapeGlasses = stroke('M-20 0H20', 7) + eyes(52, shape(oval(0, 0, 38), '#DDF3FF', 8) + grape);
const crossEye =
  shape(oval(0, 0, 33), '#FFFFFF', 5) + dot(-21, 4, 8) + shape('M-14 -32q-8 -22 6 -20q4 -14 14 -2q16 -4 8 22Z', colours.red, 4);
const berryEye = fill(oval(0, 2, 36, 32), '#6C7AD8', 0.6) + shape(oval(0, 0, 15), '#4658C8', 4) + fill(star(5, 8), '#22265C');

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

export const plainToad = (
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
  [15, 'floor', solid('M-128 -104Q0 -136 128 -104Q146 -84 118 -76H-118Q-146 -84 -128 -104Z', colours.violet)],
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
