/** Who could wash a child: their mother, their father, their grandfather. Tubs have their rims at y 0. */
import { both, box, colours, figure, fill, glow, hand, inked, limb, type Person, puff, rigOf, shade, shape, solid, stroke } from 'art';
import { trim } from 'art/rig/tailor';
import { clean, grime } from './children';
import { beside } from './rigs';

// ---------------------------------------------------------------- tubs

const tub = (wide: number, deep: number, colour: string) => (
  <>
    {solid(
      `M${-wide} 0H${wide}L${wide * 0.86} ${deep - 8}Q0 ${deep + 10} ${-wide * 0.86} ${deep - 8}Z`,
      colour,
      <>
        {[-0.62, -0.3, 0.02, 0.34, 0.66].map((x) => stroke(`M${x * wide} -10L${x * wide * 0.88} ${deep + 10}`, 4, shade(colour, 0.35)))}
        {stroke(
          `M${-wide} ${deep * 0.3}Q0 ${deep * 0.3 + 16} ${wide} ${deep * 0.3}M${-wide} ${deep * 0.78}Q0 ${deep * 0.78 + 14} ${wide} ${deep * 0.78}`,
          9,
          '#8E97B4',
        )}
      </>,
    )}
    <ellipse rx={wide + 4} ry={wide * 0.13 + 6} {...inked(glow(colour, 0.25))} />
  </>
);
/**
 * The foam is centred on 0, 0, the height of a tub's rim. A white heap comes first, then a pale
 * blue one over it, 0.74 as wide, half as high and pushed to the right. With 116 and 28, the blue
 * one measures about 86 by 14 and starts about 12 to the right, so white is left showing around
 * it.
 */
const foam = (wide: number, high = 26) => (
  <>
    {shape(puff(0, -4, wide, high, 13, 0.1), '#FFFFFF')}
    {fill(puff(wide * 0.1, 4, wide * 0.74, high * 0.5, 9, 0.4), '#DDF0FF')}
  </>
);
/**
 * The foam comes after the tub because it must lie over the rim. Its 116 stays below the tub's
 * 134, so the rim still shows on both sides. Both numbers count from the middle: the rim's ellipse
 * reaches 134 + 4 = 138 each way.
 */
export const motherTub = tub(134, 94, '#D9965B') + foam(116, 28);
/**
 * The same order as for the big tub: foam of 70 inside a rim of 84, so the edge is not buried.
 */
export const grandpaTub = tub(84, 80, '#7FB0E8') + foam(70, 16);

export const soap = (
  <g transform="rotate(-10)">{solid(box(-36, -20, 72, 40, 16), '#FF9FC0', stroke('M-18 -6Q0 -14 18 -6', 6, '#FFF'), 5)}</g>
);

/** Who sits in a tub needs no legs. */
const isTrunk = (slot: string) => !/^(leg|foot|pelvis|coat|skirt)/.test(slot);
/**
 * Makes a copy without the leg slots; the rig that comes in is not changed. Only the slots are
 * filtered here, the bones and animations go on to `trim` as they are. Call it before `beside`:
 * afterwards the added parts would be tested by name too, and one whose name began with "leg" or
 * "foot" would vanish.
 */
const inTub = (rig: ReturnType<typeof rigOf>) => trim({ ...rig, slots: rig.slots.filter(({ name }) => isTrunk(name)) });

/** A child that is scrubbed: it wriggles. */
const wriggle = { turn: [0, 7, 0, -7, 0, 7, 0, -7, 0], y: [0, -4, 0, -4, 0, -4, 0, -4, 0] };

// ---------------------------------------------------------------- the mother

const mother: Person = {
  age: 'woman',
  hair: 'ponytail',
  hairColour: '#8E4A35',
  eyes: 'sad',
  brows: 'sad',
  mouth: 'wail',
  face: 'scared',
  top: { kind: 'apron', colour: colours.red, second: '#FFF3DC' },
  scale: 0.88,
  pose: {
    arms: [
      { to: 'cheek', x: 12, y: 66 },
      { to: 'cheek', x: 12, y: 66 },
    ],
    hands: ['open', 'open'],
    turn: 0,
    head: -3,
  },
};

/**
 * A pose may also be just a name, such as 'floor' or 'wave', and may leave out its arms. Both
 * cases are taken away here, so that the helpers below are checked against the full pair of arms.
 */
type Arms = NonNullable<Exclude<Person['pose'], string | undefined>['arms']>;
/**
 * Hands on the cheeks; the two numbers are added to the resting height of 66. With 8 and -4 the
 * hands go to 74 and 62. With 0 and 0 this is exactly the pose in `mother`, so the animation
 * starts and ends where she rests.
 */
const despair = (left: number, right: number): Arms => [
  { to: 'cheek', x: 12, y: 66 + left },
  { to: 'cheek', x: 12, y: 66 + right },
];
/**
 * Both hands reach to one side, where the child sits, and the numbers shift their heights. The two
 * calls in `motherRig` swing them against each other: -14 and 26 give -48 and 6, then 26 and -22
 * give -8 and -42. Change the numbers as pairs, or the hands stop alternating.
 */
const scrub = (left: number, right: number): Arms => [
  { to: 'chin', x: -110, y: -34 + left, elbow: 'low' },
  { to: 'cheek', x: 44, y: -20 + right, elbow: 'out' },
];

/**
 * The legs go first, then the child is put in before the slot 'armLeft', so that this arm is drawn
 * over it. If no slot had that name, `beside` would lay the child over everything. The grime hangs
 * on 'bathed' and so follows the child without moves of its own. Both halves use the name
 * 'animation2' and last 2 seconds: `beside` merges by the person's animation names and would drop
 * a name that the person lacks. The nine steps end on an even one, like the first, so the
 * scrubbing repeats without a jump.
 */
export const motherRig = beside(
  inTub(
    rigOf(mother, {
      scale: 0.88,
      names: {
        animation: {
          duration: 1.2,
          steps: [
            { at: 0, arms: despair(0, 0), head: -3 },
            { at: 0.3, arms: despair(8, -4), head: 3, stretch: 1.02 },
            { at: 0.6, arms: despair(0, 0), head: 5 },
            { at: 0.9, arms: despair(-4, 8), head: 0, stretch: 1.02 },
            { at: 1.2, arms: despair(0, 0), head: -3 },
          ],
        },
        animation2: {
          move: {
            duration: 2,
            steps: [0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((at, i) => ({
              at,
              hands: ['mitten', 'mitten'],
              arms: i % 2 ? scrub(26, -22) : scrub(-14, 26),
              head: i % 2 ? -8 : -4,
              x: -16,
            })),
          },
          face: 'laughing',
        },
      },
    }),
  ),
  {
    parts: {
      bathed: { art: clean[0], at: [76, -168], size: [1.16, 1.16] },
      zangbaobao: { art: grime, on: 'bathed' },
    },
    animations: { animation2: { duration: 2, parts: { bathed: wriggle } } },
  },
  'armLeft',
);

/** Arms long enough to show a child to the whole world. */
export const liftingArms = both(
  <>
    {limb('M34 -2C104 -8 136 -70 122 -132C114 -172 92 -196 66 -214', '#FFD9BC', 27)}
    {limb('M34 -2Q62 -4 82 -18', '#FFF3DC', 33)}
    <g transform="translate(72 -209) rotate(125)">{hand('mitten', { turned: true })}</g>
  </>,
);
/**
 * Arms and hands are left out as well as the legs, because `liftingArms` supplies the arms as a
 * drawing of its own. Eyes, brows and mouth must be given again beside the face, since `mother`
 * sets each of them and the spread would keep them sad. The new pose replaces the old one whole,
 * arms included.
 */
export const proudMother = figure(
  { ...mother, face: 'laughing', eyes: 'happy', brows: 'raised', mouth: 'laugh', pose: { turn: 0 } },
  { only: (slot) => isTrunk(slot) && !/^(arm|hand)/.test(slot) },
);

// ---------------------------------------------------------------- the father

/** He has drawn the muscles himself. */
const muscles = (
  <g fill="none" stroke="#3F63C9" stroke-width="7">
    <path d="M0 -46Q4 0 0 48M-2 -44C-44 -54 -50 -22 -30 -15C-52 -10 -48 16 -30 18C-46 24 -38 48 -2 46M4 -44C46 -52 50 -20 32 -14C52 -8 50 16 30 18C46 26 36 50 4 46M-30 -15Q0 -22 32 -14M-30 18Q0 12 30 18" />
  </g>
);
/** It hangs on a nail. */
export const washboard = (
  <>
    {solid('M-34 -60Q-34 -72 -22 -72H22Q34 -72 34 -60V60H18V44H-18V60H-34Z', '#D9965B')}
    {solid(box(-24, -44, 48, 78, 5), '#BFD0E4', stroke('M-30 -34H30M-30 -22H30M-30 -10H30M-30 2H30M-30 14H30M-30 26H30', 5, '#7F90B4'), 0)}
    <circle cy="-58" r="5" fill="#3B1B20" />
  </>
);

/**
 * The first arm, [66, 112], is what `flex(66)` gives, and the second rests on the hip as it does
 * there. The idle animation therefore begins and ends with the arms of this pose. The bare top
 * leaves the chest free for the `muscles` slot.
 */
const father: Person = {
  age: 'man',
  build: 'big',
  hair: 'combover',
  hairColour: '#3B2A33',
  skull: 'chubby',
  nose: 'bulb',
  eyeShape: 'small',
  marks: ['doublechin'],
  face: 'smug',
  top: { kind: 'bare' },
  bottom: { kind: 'dotted', colour: '#3FA08F', second: '#FFE9A0' },
  shoes: 'bare',
  pose: { arms: [[66, 112], { to: 'hip' }], hands: ['fist', 'fist'], legs: [[7, 0], [7, 0]], head: 5, turn: 0.7 }, // biome-ignore format: a pose
};
/**
 * What the first number gains, the second loses, so they add up to 178 whatever is passed in: 66
 * gives [66, 112], 72 gives [72, 106] and 78 gives [78, 100]. The other arm stays on the hip.
 */
const flex = (out: number): Arms => [[out, 112 + (66 - out)], { to: 'hip' }];

/**
 * He stands beside no tub of his own, so his legs stay and `inTub` is not used. The parts are
 * listed from back to front: washboard, child, grime, foam. The grime is not attached to the child
 * here, so both need the same place, size and moves, or the dirt would slide off. Their nine
 * heights keep the beat of the nine arm steps, a quarter of a second each: on the odd ones the
 * hand is at 30 and the child at -26.
 */
export const fatherRig = beside(
  rigOf(father, {
    scale: 0.58,
    slots: { muscles: { bone: 'torso', under: 'skull', y: -52, svg: muscles } },
    names: {
      idle: {
        duration: 3,
        steps: [
          { at: 0, arms: flex(66) },
          { at: 0.4, arms: flex(78), head: 3 },
          { at: 0.8, arms: flex(66) },
          { at: 1.2, arms: flex(78), head: 3, eyes: 'closed' },
          { at: 1.4, arms: flex(72), eyes: '' },
          { at: 1.8, arms: flex(66), stretch: 1.01 },
          { at: 3, arms: flex(66) },
        ],
      },
      animation: {
        move: {
          duration: 2,
          steps: [0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((at, i) => ({
            at,
            arms: [[66, 112], { to: 'belly', x: 60, y: i % 2 ? 30 : -6 }],
            head: i % 2 ? 4 : 0,
          })),
        },
        face: 'laughing',
      },
    },
  }),
  {
    parts: {
      bbx_5: { art: washboard, at: [0, -108], size: [1.5, 0.86] },
      bbx_8: { art: clean[10], at: [28, -46], size: [0.8, 0.8] },
      bbx_0: { art: grime, at: [28, -46], size: [0.8, 0.8] },
      bbx_4: { art: foam(40, 12), at: [26, -46] },
    },
    animations: {
      animation: {
        duration: 2,
        parts: Object.fromEntries(['bbx_8', 'bbx_0'].map((part) => [part, { y: [0, -26, 0, -26, 0, -26, 0, -26, 0] }])),
      },
    },
  },
);

// ---------------------------------------------------------------- the grandfather

const brush = (
  <>
    {limb('M0 30V-70', '#C98A58', 15)}
    {stroke('M-18 -108H-40M-18 -94H-40M-18 -80H-40', 9)}
    {stroke('M-18 -108H-38M-18 -94H-38M-18 -80H-38', 4, '#FFF3DC')}
    {solid(box(-22, -124, 42, 58, 16), '#C98A58')}
  </>
);
/**
 * Drawn well above 0, 0, from y -132 to -92. `grandpaRig` puts it on the head bone, so it goes
 * along with each nod.
 */
const towel = (
  <g transform="rotate(-5)">{solid(box(-62, -132, 124, 40, 16), '#FFFFFF', stroke('M-40 -140V-80M-24 -140V-80', 8, '#FF8FB1'))}</g>
);
/** He is having a bath and does not want to know. */
const grandpa: Person = {
  age: 'grandpa',
  hair: 'bald',
  beard: 'sage',
  face: 'relieved',
  top: { kind: 'bare' },
  holds: brush,
  pose: { arms: [{ to: 'belly' }, [64, 84]], hands: ['fist', 'fist'], head: -5, turn: -0.2 },
};

/**
 * Child and grime are added after the legs are gone, and lie over everything. They are separate
 * parts with equal place, size and wriggle, and must be changed together. They move only in
 * 'animation'; in 'idle' they keep still while he scrubs slowly between [64, 84] and [58, 104]. In
 * 'animation' the brush arm switches between [64, 96] and [44, 128] every quarter of a second,
 * nine steps in the same 2 seconds that the wriggle takes.
 */
export const grandpaRig = beside(
  inTub(
    rigOf(grandpa, {
      scale: 0.59,
      slots: { towel: { bone: 'head', y: -104, svg: towel } },
      names: {
        idle: {
          duration: 3.2,
          steps: [
            { at: 0, arms: [{ to: 'belly' }, [64, 84]] },
            { at: 0.8, arms: [{ to: 'belly' }, [58, 104]], head: 3 },
            { at: 1.6, arms: [{ to: 'belly' }, [64, 84]], stretch: 1.02 },
            { at: 2.4, arms: [{ to: 'belly' }, [58, 104]], head: 3 },
            { at: 3.2, arms: [{ to: 'belly' }, [64, 84]] },
          ],
        },
        animation: {
          move: {
            duration: 2,
            steps: [0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 1.75, 2].map((at, i) => ({
              at,
              arms: [{ to: 'belly' }, [i % 2 ? 44 : 64, i % 2 ? 128 : 96]],
              head: i % 2 ? 4 : 0,
            })),
          },
          face: 'laughing',
        },
      },
    }),
  ),
  {
    parts: {
      w1: { art: clean[9], at: [-38, -78], size: [0.92, 0.92] },
      w2: { art: grime, at: [-38, -78], size: [0.92, 0.92] },
    },
    animations: { animation: { duration: 2, parts: { w1: wriggle, w2: wriggle } } },
  },
);
