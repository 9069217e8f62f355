/** All that can happen to her face, around the middle of her skull, and to her quilt, on her feet. */
import {
  animal,
  around,
  both,
  box,
  clear,
  dot,
  fill,
  limb,
  mix,
  type Person,
  puff,
  put,
  shade,
  shape,
  solid,
  star,
  stroke,
  wash,
} from 'art';
import { sketch } from 'art/people/person';
import { oval, times } from 'art/places/brush';
import { inkLine } from 'art/rig/frame';
import { qingcheng } from '../cast';
import { burstBun, dumplingBun } from '../cast/hairdos';
import { dumpling } from '../cast/props';

/**
 * The fist of `arm` in people.tsx repeats this colour, so both have to change together.
 */
const skin = '#FFD9BC';
const dark = '#3D2F66';
const fold = shade(skin, 0.4);

// ---------------------------------------------------------------- faces

const partsOf = (who: Person) => sketch({ ...who, turn: 0 }).rig.attachments;
const [plain, madeUp] = [partsOf(qingcheng.moping), partsOf(qingcheng.qipao)];
/**
 * Offset and size grow by the same 1.08, so a feature keeps its place on the larger face: one at y
 * 50 goes to 54. The name has to exist in the chosen set, since taking `picture` out of undefined
 * throws.
 */
export function feature(name: string, isMadeUp = false) {
  const { picture = '', y } = (isMadeUp ? madeUp : plain)[name];
  return put(picture, { y: y * 1.08, scale: 1.08 });
}

/**
 * Outline shared by `pillowFace` and `crumbyFace`, so the washed face covers the dirty one exactly
 * when `choice1_1` puts it on top.
 */
const pillowShape = 'M-96 -70Q0 -124 96 -70Q92 10 122 108Q0 88 -122 108Q-92 10 -96 -70Z';
const creases = stroke('M-108 96l30 -22M108 96l-30 -22M-92 50l22 -4M92 50l-22 -4M56 34l26 -14M-84 20l22 12', 4, fold);
export const pillowFace = solid(pillowShape, skin, creases);
/**
 * The crumbs are scattered by remainders, not by chance, so the face is the same at each drawing:
 * number 1 gets x 67 - 88 = -21 and y 22 + 29 = 51, number 3 gets x 31 - 88 = -57 and y 22 + 25 =
 * 47. Every third is green, starting with number 0.
 */
export const crumbyFace = solid(
  pillowShape,
  mix(skin, '#B9A68A', 0.35),
  creases +
    fill(puff(-52, 62, 26, 15, 6), '#9A6240', 0.75) +
    fill(puff(62, 50, 20, 14, 5), '#E8562F', 0.7) +
    times(14, (i) => shape(box(((i * 67) % 170) - 88, 22 + ((i * 29) % 62), 9, 7, 2), i % 3 ? '#F0B85A' : '#6FC46B', 2)) +
    limb('M50 -52q26 4 20 28t10 30', '#FFE9A0', 10),
);
export const ownFace = madeUp['skull.0'].picture as string;
export const pointedFace = solid('M-92 -40Q-90 -110 0 -110T92 -40Q88 20 46 76L0 178L-46 76Q-88 20 -92 -40Z', skin);

export const herbMask = fill(puff(0, 14, 92, 80, 11), '#8FD67A', 0.92);
/**
 * Even numbers go left to x -34, odd ones right to 51, as 17 times i leaves 0 or 17 by 34. The
 * first nine lie on the cheeks; 9 and 10 move up to y -56 and inwards by 0.4, to about 20 and -14.
 */
export const spots = times(11, (i) => {
  const [x, y] = [(i % 2 ? 1 : -1) * (34 + ((i * 17) % 34)), i > 8 ? -56 : 22 + ((i * 13) % 40)];
  return dot(x * (i > 8 ? 0.4 : 1), y, 9, '#E8283F') + dot(x * (i > 8 ? 0.4 : 1) - 1, y - 2, 2.5, '#FFF3DC');
});
export const scoured = fill(oval(0, 14, 76, 62), '#EE4B4B', 0.5) + both(stroke('M40 26l26 -8M40 38l22 -7M38 50l16 -5', 3, '#C4213A'));
export const tape = both(put(shape(box(-16, -56, 32, 112, 8), '#FFF3A6', 4), { x: 72, y: 52, turn: 34 }));
export const bags = both(fill(oval(38, 10, 29, 24), '#8C6BB0', 0.55) + stroke('M18 30q20 16 42 -2', 3, fold));
/**
 * Four bands painted one over the other. Each is 8 shorter at its outer end than the one before
 * (96, 88, 80, 72), so a rim of the earlier colours stays visible.
 */
export const parrotEyes = both(
  ['#F2545B', '#FFD34E', '#3FD08A', '#3FA0F0']
    .map((colour, i) => fill(`M6 0Q10 ${-66 + i * 9} ${96 - i * 8} ${-58 + i * 9}Q${80 - i * 4} 20 38 24Z`, colour))
    .join(''),
);
export const pandaEyes = both(put(fill(oval(0, 0, 35, 43), '#3A3350'), { x: 42, y: -2, turn: -24 }));
export const soot = fill(puff(0, -4, 88, 44, 10), '#4A4458', 0.88);
export const smokyEyes = both(fill('M10 -8Q18 -46 56 -40L86 -44Q72 6 38 10Z', wash(['#B08CD8', '#4A3A70'])));
export const jokeTeeth =
  shape('M-38 50Q0 34 38 50V62H-38Z', '#FF7C9C', 4) +
  both(shape('M0 56H32V98Q16 106 0 100Z', '#FFFDF0', 4)) +
  limb('M34 56q10 14 4 34', '#D9923A', 11);
export const braces = limb('M-44 78H44', '#A9B4D0', 11) + both(shape(box(8, 70, 16, 16, 3), '#E4E6F2', 3));
export const bentCrowbar = limb('M-14 84L-44 112L-66 92L-88 126L-124 104Q-148 88 -134 68Q-124 58 -112 68', '#4C7BD8', 17);
export const mouthful = both(solid(oval(52, 52, 30, 26), '#FFC4AC', '', 4)) + put(dumpling(), { y: 66, scale: 0.8 });
/**
 * Three more in a trail that falls off to the left: x -96, -148, -200 with y 76, 102, 180, as the
 * drop grows with the square of i. In `zuiba` the whole trail moves towards her mouth.
 */
export const moreDumplings = times(3, (i) => put(dumpling(), { x: -96 - i * 52, y: 76 + i * i * 26, turn: -i * 30, scale: 0.8 }));

// ---------------------------------------------------------------- hair

const onHead = (hair = '') => `<g ${inkLine()} transform="translate(0 -12)">${hair}</g>`;
/**
 * Back half of the hairdo whose front is `nest`; they are separate because her head comes between
 * them. Removing one alone would leave half a bun, so `noNest` lists both.
 */
export const messyHair = onHead(burstBun(dark).back);
export const nest = onHead(burstBun(dark).front);
/**
 * Stays on with every new hairdo, as no option takes `st3` off; `bigWaves` therefore adds only the
 * back of this bun.
 */
export const parting = onHead(dumplingBun(dark).front);
const waves = both(
  solid(
    'M0 -90H84C150 -50 104 0 146 36C186 74 124 96 160 136C176 176 100 196 76 150L0 90Z',
    dark,
    stroke('M108 -20q0 40 22 62t-6 56q-8 30 14 52', 6, '#7A68B8'),
  ),
);
export const wavyBun: Person['hair'] = (colour) => ({
  ...dumplingBun(colour),
  back: `<g stroke="none">${waves}</g>${dumplingBun(colour).back}`,
});
export const bigWaves = put(waves, { y: -12 }) + onHead(dumplingBun(dark).back);
export const curler = (colour: string) => solid(box(-34, -19, 68, 38, 12), colour, stroke('M-14 -24v48M0 -24v48M14 -24v48', 9, dark), 5);
/**
 * Seven curlers in a fan: each is set 138 above the centre and then turned by 33 more than the
 * last, from -99 to 99. The colours repeat after three.
 */
export const curlers =
  solid(puff(0, -50, 124, 104, 12), dark) +
  times(7, (i) => put(put(curler(['#FF8FB1', '#6FD9C0', '#FFD34E'][i % 3]), { y: -138 }), { y: -26, turn: i * 33 - 99 }));
export const lodger = animal('chick', { scale: 0.6 });
export const exploded =
  put(solid(star(15, 200, 0.7, 0.16), dark, around(9, stroke('M0 -96l10 -16l-14 -8l8 -18', 5, '#7A68B8'))), { y: -56 }) +
  put(lodger, { x: -100, y: -120 }) +
  put(lodger, { x: 0, y: -160 }) +
  put(lodger, { x: 102, y: -120 });
export const flyingHair = solid(
  'M-104 -60Q-90 -130 0 -130T104 -60L150 70L96 44L92 124L46 70L10 140L-28 70L-84 126L-92 46L-150 76Z',
  dark,
  stroke('M-50 -80L-70 60M0 -90V70M50 -80L66 56', 5, '#7A68B8'),
);

// ---------------------------------------------------------------- the quilt

const apricot = '#F7B48E';
/**
 * Both diagonals, starting every 70 from y -760 to 10 and 520 wide, which is wider than the quilts
 * below, so one grid serves the whole, the puffed and the shed one.
 */
const seams = stroke(
  times(12, (i) => `M-260 ${i * 70 - 760}l520 400M260 ${i * 70 - 760}l-520 400`),
  4,
  shade(apricot, 0.3),
);
const patch = put(shape(box(-24, -22, 48, 44, 4), '#8FCBB4', 4) + stroke('M-30 -8h12M18 8h12M-8 -28v12M8 16v12', 3), {
  x: -44,
  y: -220,
  turn: -12,
});
const collar = solid(
  'M-98 -404Q-50 -420 0 -372Q50 -420 98 -404Q126 -360 70 -338Q20 -322 0 -330Q-20 -322 -70 -338Q-126 -360 -98 -404Z',
  '#FFF3DC',
);
export const quilt =
  solid(
    'M-90 -396H90Q128 -300 112 -240Q136 -170 120 -118Q0 -90 -120 -118Q-136 -170 -112 -240Q-128 -300 -90 -396Z',
    apricot,
    seams + patch + stroke('M0 -340Q50 -240 30 -100', 6),
    14,
  ) + collar;
export const puffedQuilt = solid(puff(0, -246, 180, 150, 9), apricot, seams + patch, 20) + collar;
export const shedQuilt = solid(
  'M-150 4Q-170 -44 -110 -50Q-60 -74 0 -44Q70 -76 116 -48Q170 -40 150 4Q0 26 -150 4Z',
  apricot,
  put(seams, { y: 200 }),
);

type Tufts = readonly (readonly [x: number, y: number])[];
/**
 * The turn of 70 for each further place keeps copies of one tuft from looking alike: the sixth
 * stands at 350.
 */
const tufts = (places: Tufts, tuft: string) => places.map(([x, y], i) => put(tuft, { x, y, turn: i * 70 })).join('');
const fluff =
  stroke('M14 -10q14 -4 12 -16M-16 8q-12 2 -12 14', 3) +
  shape(puff(0, 0, 19, 15, 7), '#FFFFFF', 3.5) +
  stroke('M-7 2q2 -9 11 -5', 3, '#B9B4D0');
/**
 * The same spiral twice: the stroke of 5 lies on the one of 11 and leaves 3 of it showing on
 * either side as an outline.
 */
const ringlet =
  stroke('M0 0a4 4 0 0 1 8 0a9 9 0 0 1 -18 0a14 14 0 0 1 28 0a19 19 0 0 1 -38 0', 11) +
  stroke('M0 0a4 4 0 0 1 8 0a9 9 0 0 1 -18 0a14 14 0 0 1 28 0a19 19 0 0 1 -38 0', 5, '#FFFFFF');
// biome-ignore format: a table
const onLegs: Tufts = [[-52, -92], [50, -86], [-22, -66], [26, -56], [-54, -44], [58, -38]];
// biome-ignore format: a table
const onArms: Tufts = [[-92, -320], [88, -306], [-84, -258], [78, -240], [-76, -196], [72, -186]];
export const legFluff = tufts(onLegs, fluff);
export const curledLegFluff = tufts(onLegs, ringlet);
export const armFluff = tufts(onArms, fluff);
export const curledArmFluff = tufts(onArms, ringlet);
export const honey = shape(
  'M-104 -350Q0 -310 104 -350L110 -250Q96 -226 84 -256Q70 -280 58 -250V-150Q42 -124 28 -152V-240Q8 -270 -10 -236Q-26 -206 -42 -240Q-56 -268 -68 -236V-180Q-86 -156 -100 -184Z',
  clear('#FFB92E', 0.85),
  4,
);
