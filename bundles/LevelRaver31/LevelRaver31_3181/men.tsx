/** The one on the toilet and the one at the door. Their feet are at 0, 0. */
import {
  box,
  dot,
  drawRig,
  effect,
  fill,
  hand,
  inside,
  limb,
  type Person,
  puff,
  puppet,
  put,
  shape,
  solid,
  stroke,
  thing,
  unlined,
} from 'art';
import { inParts, type Parts } from 'art/people/parts';
import { halo } from 'art/places/brush';
import { cloud, toilet } from './flat';
import { dress, gamesConsole, motorbike, phone } from './things';

/**
 * Draws the head once in its idle pose, for pictures that carry their own face. Where the face
 * changes in play, the scene uses Head nodes instead.
 */
const faceOf = (who: Parts, look: Person) => drawRig(who.head(look), 'idle');

// ---------------------------------------------------------------- inside

export const sitter = inParts({
  age: 'man',
  build: 'plump',
  stature: 'short',
  skin: 'fair',
  skull: 'broad',
  nose: 'bulb',
  eyeShape: 'round',
  browShape: 'thick',
  hair: 'messy',
  hairColour: '#4F3430',
  beard: 'stubble',
  marks: [],
  top: { kind: 'robe', colour: '#5B8DEF', second: '#FFF3DC' },
  shoes: '#FFD34E',
  pose: 'sit',
  scale: 0.9,
});
const [, hipsY] = sitter.at('hips');
/** How high he is lifted to be on the seat, and how far back. */
export const onSeat = [-12, 156 + hipsY] as const;
/**
 * Art counts y downward and the scene counts it upward, hence the minus. The hips end up at a
 * fixed height: with hipsY at -60 the lift is 96, and -60 - 96 is -156.
 */
const seated = (art: string) => put(art, { x: onSeat[0], y: -onSeat[1] });

/**
 * x is mirrored for the two hands and y counts upward from the hips, so fists(50, 66) puts them 50
 * to each side and 66 above.
 */
const fists = (x: number, y: number) =>
  sitter.arm('Left', [-x, hipsY - y], { hand: 'fist', slack: 1.4 }) + sitter.arm('Right', [x, hipsY - y], { hand: 'fist', slack: 1.4 });
const armsUp =
  sitter.arm('Left', [-122, hipsY - 196], { hand: 'open', elbow: 'low' }) +
  sitter.arm('Right', [120, hipsY - 196], { hand: 'open', elbow: 'low' });
/**
 * Has no head: the scene lays #bianmi, #liukoushui and #jingxia over it, and the level class swaps
 * between them.
 */
export const straining = sitter.body() + fists(50, 66);
export const drool = sitter.on('face', shape('M26 56C22 84 20 112 34 112S46 84 42 52Z', '#9BE0FF', 4));
/**
 * Drawn in the coordinates of the face, so the same art fits on the seat, in the spray, on the
 * bike and in the rocket.
 */
export const helmet = sitter.on(
  'face',
  solid('M-120 -14C-150 -204 150 -204 120 -14L92 -14Q88 -58 70 -60H-70Q-88 -58 -92 -14Z', '#F2453F', stroke('M0 -164V-60', 26, '#FFF3DC')) +
    [-32, 32].map((x) => shape(box(x - 28, -112, 56, 36, 16), '#B8F0FF')).join(''),
);

/**
 * The man starts and ends at height 0 and the clouds at a tenth of their size, so the change from
 * and to manSit comes without a jump in height. The helmet hangs on the man and rises with him, up
 * to 134.
 */
export const spray = puppet({
  parts: {
    jet: { art: cloud(-10, -226, 50, '#EAF8BC') + cloud(-10, -172, 64), joint: [-10, -140] },
    left: { art: cloud(-104, -150, 46), joint: [-50, -140] },
    right: { art: cloud(90, -140, 42), joint: [50, -140] },
    man: { art: seated(sitter.body() + armsUp + faceOf(sitter, { face: 'shocked' })), joint: [0, -160] },
    helmet: { art: seated(helmet), on: 'man' },
  },
  animations: {
    animation: {
      duration: 1.6,
      parts: {
        man: { y: [0, -130, -116, -134, -110, 0], turn: [0, -4, 3, -3, 2, 0] },
        jet: { tall: [0.1, 1.05, 0.95, 1.1, 0.9, 0.1] },
        left: { wide: [0.1, 1, 1.1, 1.2, 1, 0.1], tall: [0.1, 1, 1.1, 1.2, 1, 0.1] },
        right: { wide: [0.1, 1.1, 1, 1.2, 1, 0.1], tall: [0.1, 1.1, 1, 1.2, 1, 0.1] },
      },
    },
  },
});

const rider =
  sitter.body() +
  sitter.arm('Right', [104, hipsY - 66], { hand: 'fist' }) +
  sitter.arm('Left', [60, hipsY - 62], { hand: 'fist' }) +
  faceOf(sitter, { face: 'dizzy', extra: 'none', turn: 0.6 }) +
  helmet;
/**
 * One round takes half a second, and the level class counts completed rounds to end the ride. The
 * rider hangs on the bike and tilts with it, adding a hop of his own.
 */
export const ride = puppet({
  parts: {
    exhaust: { art: cloud(-196, -104, 44), joint: [-164, -78] },
    bike: { art: motorbike, joint: [-112, 0] },
    rider: { art: put(rider, { x: -76, y: -onSeat[1] - 22 }), on: 'bike' },
  },
  animations: {
    animation: {
      duration: 0.5,
      parts: { bike: { turn: [0, -9, 0, 0] }, rider: { y: [0, -8, -40, 0] }, exhaust: { wide: [0.4, 1.2, 0.4], tall: [0.4, 1.2, 0.4] } },
    },
  },
});

const streamer = 'M-124 -320C-200 -290 -140 -220 -178 -160S-146 -70 -176 -10';
/**
 * Brings its own toilet, so #matong must be hidden when this appears. The streamer comes first and
 * lies behind it.
 */
export const astronaut =
  limb(streamer, '#FFFFFF', 22) + toilet + seated(sitter.body() + armsUp + faceOf(sitter, { face: 'laughing' }) + helmet);

// ---------------------------------------------------------------- outside

export const flatmate = inParts({
  age: 'man',
  build: 'slim',
  stature: 'middle',
  skin: 'light',
  skull: 'long',
  nose: 'round',
  eyeShape: 'oval',
  browShape: 'thick',
  hair: 'curly',
  hairColour: '#E0742F',
  beard: 'moustache',
  marks: [],
  top: { kind: 'striped', colour: '#FFD34E', second: '#FF8A3C' },
  bottom: { kind: 'shorts', colour: '#4A4F9A' },
  stockings: { kind: 'socks' },
  pose: {
    legs: [
      [-12, 30],
      [-12, 30],
    ],
  },
  scale: 1.02,
});
const shoulder = flatmate.at('armLeft1');
const [, waist] = flatmate.at('hips');
/**
 * Counted upward, so that the scene can subtract it from doorY: a waist at -200 gives 208, which
 * is 8 above the hips. atHip turns the sign back for the drawing.
 */
export const hip = [34, -waist + 8] as const;
const atHip = put(phone, { x: hip[0], y: -hip[1] });
/** Where he sticks the phone, to have his hands free. */
export const curls = [72, -flatmate.at('face')[1] + 96] as const;

/**
 * The pocket phones go by the body: qm_11 is worn with the plain one, qm_6 with the dress.
 */
const knocks = (body: string) => ({
  duration: 0.44,
  parts: { knocking: { turn: [-5, 9, -5] }, other: { turn: [0, 3, 0] } },
  show: {
    body: { 0: body },
    other: { 0: 'clutching' },
    qm_11: { 0: body === 'plain' ? 'worn' : '' },
    qm_6: { 0: body === 'plain' ? '' : 'worn' },
  },
});
/**
 * The inner spread keeps the body and the pockets; other is written last, so the arm with the
 * phone replaces the clutching one.
 */
const dials = (body: string) => ({ ...knocks(body), show: { ...knocks(body).show, other: { 0: 'dialling' } } });

/**
 * The level class calls parts and animations by these names, such as qiaomenSp.qm_6,
 * qiaomenSp.console and animation3, so a name changed here must change there.
 */
export const knocking = puppet({
  parts: {
    body: { art: { plain: flatmate.body(), dressed: flatmate.body() + put(dress, { y: waist - 30, scale: 0.98 }) } },
    qm_11: { art: { worn: atHip + shape(box(hip[0] - 28, 12 - hip[1], 50, 34, 8), '#5C62B8', 5) } },
    qm_6: { art: { worn: atHip + shape(box(hip[0] - 32, 12 - hip[1], 56, 30, 10), '#E8384F', 5) }, shows: '' },
    knocking: { art: flatmate.arm('Left', [-112, shoulder[1] - 50], { hand: 'fist', elbow: 'low', slack: 1.5 }), joint: shoulder },
    other: {
      art: {
        clutching: flatmate.arm('Right', [68, waist - 84], { hand: 'fist', slack: 1.5 }),
        dialling: flatmate.arm('Right', [88, shoulder[1] - 40], { hand: 'fist', elbow: 'low', slack: 2, holds: put(phone, { y: -22 }) }),
      },
      joint: flatmate.at('armRight1'),
    },
    console: { art: put(gamesConsole, { x: 16, y: waist - 56, turn: -12, scale: 0.86 }), on: 'other' },
  },
  animations: { animation: dials('dressed'), animation2: dials('plain'), animation3: knocks('dressed'), animation4: knocks('plain') },
});
export const cherry = flatmate.on('face', unlined(solid(puff(0, -128, 46, 22, 7), '#FFFBF0') + thing('strawberry', { size: 64, y: -168 })));

/**
 * The outer strands hang lower: for 86, 72 and 58 the ends lie at 43, 36 and 29.
 */
const strands = [-86, 86, -72, 72, -58, 58]
  .map((x) => limb(`M${x * 0.1} -92Q${x * 1.2} -100 ${x * 1.1} ${Math.abs(x) * 0.5}`, '#E9F0F4', 15))
  .join('');
/**
 * Shifting the face by -faceY * 0.86 cancels its height after scaling by 0.86, so it ends up 12
 * above the window's middle however tall the figure is.
 */
const [, faceY] = flatmate.at('face');
/** Under a mop, with a torch below his chin; around the window's middle. */
export const apparition = inside(
  box(-105, -105, 210, 210, 6),
  fill(box(-105, -105, 210, 210, 6), '#12304A'),
  halo(0, 40, 150, '#8FFFC8', 0.9),
  solid(box(-70, 70, 140, 80, 30), '#E9F0F4'),
  put(faceOf(flatmate, { face: 'evil', eyes: 'wide', skin: '#A8E0C0' }), { y: -faceY * 0.86 - 12, scale: 0.86 }),
  strands,
  [-1, 1].map((side) => put(hand('open', { skin: '#A8E0C0', turned: side > 0 }), { x: side * 78, y: 104, turn: 180 })).join(''),
  dot(0, 104, 16, '#FFFBC8'),
);
export const hearts = effect('hearts', { scale: 0.7 });
