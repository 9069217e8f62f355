/** Who and what should not be here, each around its own 0, 0. */
import {
  between,
  both,
  box,
  colours,
  dot,
  fill,
  inside,
  limb,
  type Person,
  person,
  puppet,
  put,
  rigOf,
  shadow,
  shape,
  solid,
  star,
  stranger,
  stroke,
  thing,
  wash,
} from 'art';
import { heart } from 'art/effects/parts';
import { discs, times } from 'art/places/brush';
import { figure } from 'art/scenes/stage';
import { digits } from 'art/things/digits';
import { brass, cobalt, drops, foam, jet, orange } from './bathroom';
import { he } from './couple';
import { wig } from './wig';

/**
 * Gives the three women a common base, with the word choosing the rest of the stranger. The own
 * part is spread last and so beats the defaults: the writer gets her glasses back, the statue
 * becomes middle in stature and the diver has her marks.
 */
const lady = (word: string, own: Person): Person => ({
  ...stranger(word, { age: 'woman' }),
  glasses: undefined,
  stature: 'short',
  marks: [],
  ...own,
});

const wool = '#C75CD0';
/**
 * One closed outline serves as fill, as clip for the pattern and as the line on top, so the three
 * cannot drift apart.
 */
const legs =
  'M-26-92H26Q28-72 34-58Q50-50 48-30Q46-20 50-12L66-8Q72 4 58 5L36 2Q28-12 30-28Q30-38 18-42Q6-50 0-62Q-4-46-18-38Q-30-32-26-20L-24-4L-46 8Q-60 8-56-4L-42-14Q-52-38-36-52Q-26-66-26-92Z';
/**
 * Six columns and five rows, with the odd rows pushed 10 to the right. For i = 7 that is column 1
 * in row 1: x = 20 - 52 + 10 = -22 and y = 19 - 78 = -59. The grid is wider than the legs, and
 * tights clips it.
 */
const spotted = times(30, (i) => dot((i % 6) * 20 - 52 + (Math.floor(i / 6) % 2) * 10, Math.floor(i / 6) * 19 - 78, 3.6, '#FFE9F6'));
/** Wet and limp, and darned at the toes. */
export const tights =
  fill(legs, wool) +
  inside(legs, spotted, dot(68, 0, 13, colours.yellow), dot(-56, 4, 13, colours.yellow)) +
  stroke(legs, 5) +
  shape(box(-30, -102, 60, 15, 6), colours.pink, 4);

/**
 * The first animation shoots the jet up from a tenth of its height, past full and back to 1. The
 * second begins and ends at that same 1, so it can follow the first and repeat without a jump in
 * the jet.
 */
export const spray = puppet({
  parts: { jet: { art: jet }, drops: { art: drops } },
  animations: {
    animation: { duration: 0.5, parts: { jet: { tall: [0.1, 1.2, 1] }, drops: { y: [40, -30, 0] } } },
    animation2: { duration: 0.7, parts: { jet: { tall: [1, 0.76, 1] }, drops: { y: [-10, 26, -10], wide: [0.9, 1.1, 0.9] } } },
  },
});

/**
 * The stick starts at -40, within the wig, which is painted over its end. It is the very art that
 * is worn as hair elsewhere, so a change to the wig changes the mop as well.
 */
export const mop = shadow(60, 0, 50) + limb('M0-40L52-270', '#C98F52', 14) + wig + shape(box(-16, -58, 36, 20, 5), cobalt, 4);

// ---------------------------------------------------------------- the diver

const diver = lady('diver', {
  skin: 'olive',
  build: 'big',
  hair: 'topknot',
  hairColour: '#8E8AA0',
  lips: '#E8304F',
  marks: ['folds', 'doublechin', 'hoops'],
  top: { kind: 'jacket', colour: '#2E3A66', second: '#E8457A' },
});
/**
 * Filled at 0.45 so that the eyes show through, then stroked twice: 20 wide, and 10 wide in yellow
 * on top, which leaves a rim of 5 on either side.
 */
const pane = box(-76, -46, 152, 76, 30);
/**
 * Hung on the face bone, so mask and snorkel follow the head when it is posed.
 */
const gear = [
  {
    name: 'gear',
    bone: 'face',
    svg: `<g stroke="none">${limb('M10 60Q118 84 116-10V-190q0-22 22-22', colours.yellow, 24)}${fill(pane, '#BFF3FF', 0.45)}${stroke(pane, 20)}${stroke(pane, 10, colours.yellow)}</g>`,
  },
];
/**
 * Puts the gear on the diver in whatever pose is asked for. What is passed in wins over the 0.56
 * too, as with the 0.42 of her face.
 */
const diving = (own: Person) => figure({ ...diver, scale: 0.56, ...own }, { worn: gear });
export const diverFace = diving({ crop: 'head', scale: 0.42, face: 'shocked', y: 20 });
/**
 * Moves just the raised arm. The movement qilai2 changes from 0 to 26 at 0.4, halfway through its
 * 0.8, and that is the whole wave.
 */
const waving = (y: number) =>
  diving({ eyes: 'side', brows: 'sad', mouth: 'small', pose: { arms: [{ to: 'aside', y }, [14, -8]], hands: ['open', 'mitten'] } });
/** Her feet are at 0, 0 once she has come up. */
export const surfacing = puppet({
  parts: { diver: { art: { under: diving({ eyes: 'up', mouth: 'small' }), up: waving(0), high: waving(26) } } },
  animations: {
    idle: { duration: 1.6, parts: { diver: { y: [136, 128, 136] } }, show: { diver: { 0: 'under' } } },
    qilai: { duration: 0.5, parts: { diver: { y: [132, -14, 0] } }, show: { diver: { 0: 'up' } } },
    qilai2: { duration: 0.8, parts: { diver: { y: [0, 5, 0] } }, show: { diver: { 0: 'up', 0.4: 'high' } } },
  },
});

// ---------------------------------------------------------------- the statue

const marble = '#ECECF6';
/**
 * Drawn with its neck at the top and then lifted by 30, so that the hand which holds it meets the
 * body of the jug and not its base.
 */
const jug = put(solid('M-20-70H20Q12-50 34-30Q44 10 0 14Q-44 10-34-30Q-12-50-20-70Z', marble, stroke('M-36-20H36', 5, '#B4B4D0')), {
  y: -30,
});
/**
 * The whole figure and the face both come from this, so the likeness in the list of finds cannot
 * differ from the statue in the room. Skin and trousers take the same marble, which makes her look
 * cut from one block.
 */
const carved = lady('model', {
  stature: 'middle',
  build: 'slim',
  skin: marble,
  hair: 'chignon',
  hairColour: '#C9C9DE',
  lips: '#E8304F',
  top: { kind: 'dress', colour: '#DCDCEC', second: marble },
  bottom: { kind: 'trousers', colour: marble },
  shoes: colours.pink,
  eyes: 'side',
  brows: 'raised',
  mouth: 'flat',
  pose: { arms: [{ to: 'hip' }, { to: 'chest', x: 56 }], hands: ['fist', 'fist'] },
  holds: jug,
});
/** A face pack from head to foot; only the lipstick and the slippers are left. */
export const statue = rigOf(carved, {
  scale: 0.58,
  names: {
    idle: {
      duration: 2.6,
      steps: [
        { at: 0, eyes: 'closed' },
        { at: 1.7, eyes: '' },
        { at: 2.5, eyes: 'closed' },
      ],
    },
    giggles: between(0.4, { head: -4 }, { head: 4, stretch: 1.03 }, 'laughing'),
  },
});
/**
 * The jug is taken away, as it belongs to a hand and the crop keeps just the head.
 */
export const statueFace = person({ ...carved, crop: 'head', scale: 0.52, holds: undefined });

// ---------------------------------------------------------------- the writer

const writer = lady('playwright', {
  skin: 'light',
  hair: 'perm',
  hairColour: '#B8452F',
  glasses: 'winged',
  top: { kind: 'cardigan', colour: '#8C6BE0' },
  eyes: 'tired',
  brows: 'sad',
  mouth: 'flat',
});
/**
 * The keys lie in two rows of five, 12 apart. Key 7 is the third of the second row: x = 2 * 12 -
 * 24 = 0 and y = 1.
 */
const typewriter =
  shape('M-20-18V-44H20V-18Z', '#FFFFFF', 3) +
  stroke('M-12-36h24M-12-28h16', 2.5, '#8A8494') +
  shape('M-32-20H32L40 10H-40Z', '#35A9B8', 4) +
  times(10, (i) => dot((i % 5) * 12 - 24, i < 5 ? -9 : 1, 3.4, '#FFFFFF'));
/** Somebody has to make up all that he says. */
export const atWork =
  person({
    ...writer,
    scale: 0.42,
    y: 72,
    x: 6,
    pose: {
      sits: 'ground',
      arms: [
        { to: 'belly', x: 20 },
        { to: 'belly', x: 20 },
      ],
    },
  }) +
  put(typewriter, { x: 6, y: 68, scale: 0.86 }) +
  thing('highHeel', { x: -60, y: 60, size: 40 }) +
  [
    [62, -50],
    [-58, -40],
    [66, -4],
  ]
    .map(([x, y], i) =>
      put(shape(box(-12, -15, 24, 30, 2), '#FFFFFF', 2.5) + stroke('M-6-7h12M-6 0h12M-6 7h7', 2, '#8A8494'), { x, y, turn: i * 14 - 12 }),
    )
    .join('');
/**
 * The typewriter comes second and 46 lower, so it stands in front of her chin and tells her from
 * any other woman with glasses.
 */
export const writerFace = person({ ...writer, crop: 'head', scale: 0.42, y: -14 }) + put(typewriter, { y: 46 });

// ---------------------------------------------------------------- close-ups

const love = (x: number, y: number, scale: number) => put(fill(heart, '#E8304F'), { x, y, scale });
/**
 * Ten stamps in two rows of five, below the dashed line at 62.
 */
const stamps = times(10, (i) => {
  // Columns are 31 apart and centred, from -62 to 62; rows are at 90 and 122. Stamp 7 lands on 0,
  // 122. With a radius of 13 the lower row ends at 135, inside the card's edge at 150.
  const [x, y] = [(i % 5) * 31 - 62, 90 + Math.floor(i / 5) * 32];
  return stroke(discs([[x, y, 13]]), 2, '#D98AA0') + love(x, y, 0.24);
});
/** Dinner for two, and every stamp collected. */
export const flyer = (
  <g>
    {shape(box(-94, -150, 188, 300, 6), '#FFE3EA', 5)}
    {put(fill(heart, '#FF9FB8'), { y: -60, scale: 2.15 })}
    {thing('candle', { y: -86, size: 58 })}
    {both(thing('wine', { x: 46, y: -74, size: 50, turn: -14 }))}
    {thing('spaghetti', { y: -4, size: 84 })}
    {both(put(dot(0, -12, 9, cobalt) + fill('M-14 16q0-18 14-18t14 18Z', cobalt), { x: 68, y: 26 }))}
    <path d="M-86 62H86" stroke="#D98AA0" stroke-width={3} stroke-dasharray="7 6" />
    {stamps}
  </g>
);
/**
 * The crumpled twin of flyer in the same pink, so that the scrap on the floor and its close-up
 * read as one thing. The first shape is its shadow, 8 lower than the paper.
 */
export const droppedFlyer =
  fill('M-26-14L40-10L32 30L-46 24Z', '#7A3440', 0.25) +
  shape('M-26-22L36-18L34 10L16 22L-44 16Z', '#FFE3EA', 4) +
  shape('M34 10L18 6L16 22Z', '#FF9FB8', 3) +
  love(0, -7, 0.3) +
  stroke('M-28 8l34 4', 3, '#D98AA0');

/**
 * Used as background, clip and outline. The case around it is 188 by 308 against 168 by 280, which
 * leaves 10 at the sides and 14 above and below.
 */
const screen = box(-84, -140, 168, 280, 14);
/** His lock screen. */
export const selfie =
  shape(box(-94, -154, 188, 308, 24), orange) +
  inside(
    screen,
    fill(screen, wash(['#7FD8F5', '#2C97D8'])),
    diving({ crop: 'bust', face: 'laughing', scale: 0.48, x: 36, y: 84 }),
    person({ ...he, crop: 'bust', eyes: 'hearts', brows: 'raised', mouth: 'laugh', extra: 'none', scale: 0.5, x: -30, y: 142 }),
    foam(62, 116, 50, 46, 9),
    love(-50, -100, 0.5) + love(-14, -118, 0.3),
  ) +
  stroke(screen, 4);
/**
 * The small version of the selfie, with the same orange case. At 38 by 64 it is little to hit, and
 * the scene gives it a touch area of 88 by 96.
 */
export const phone = put(shape(box(-19, -32, 38, 64, 8), orange, 4.5) + shape(box(-13, -25, 26, 48, 4), '#BFF3FF', 2) + love(0, 0, 0.24), {
  turn: -10,
});

/** The jury is of one mind. Its stick begins at 0, 0. */
export const nought =
  limb('M0 14V-40', brass, 11) + shape(box(-34, -112, 68, 78, 10), '#FFFFFF', 5) + digits(0, { y: -73, colour: '#E8304F', scale: 1.1 });
/**
 * A function and not finished art, because the scene hands it over uncalled and the colour is
 * chosen there.
 */
export const mark = (colour: string) => fill(star(8, 20, 0.68), colour);
