/** The dormitory, and what a winter has made of it. Furniture stands on 0, 0, small things lie around it. */
import { animal, bold, both, box, dot, effect, fill, limb, piece, puff, put, shape, solid, stroke, thing } from 'art';
import { oval, vignette } from 'art/places/brush';
import { dirtyFloor, dustyWall, horizon, mud } from 'art/places/grime';
import { painted } from 'art/places/light';
import { pane, room, sunfall } from 'art/places/rooms';
import { rubbish as heaps } from 'art/things/chores';

/**
 * Centre of the rug, shared by walls and muddyFloor, so that the mud stays on the rug when it
 * moves.
 */
const [rugX, rugY] = [300, 1130];
/**
 * Widest first, since each later oval is painted over the middle of the one before it; the other
 * way round the big one would hide the rest. The height is 0.4 of the width, so 300 comes out as
 * 300 by 120.
 */
const rug = [
  { wide: 300, colour: '#FF8FA8' },
  { wide: 256, colour: '#FFF3DC' },
  { wide: 212, colour: '#FFC857' },
  { wide: 120, colour: '#FF8FA8' },
];
/**
 * The order of the list is the order of painting: room, window and rug, then the sunlight over
 * them, and the vignette last.
 */
export const walls = painted('day', 'indoors', () =>
  [
    room({ wall: '#9FE0D0', pattern: 'stripes', floor: 'tiles', horizon }),
    pane(66, 262, 226, 150),
    rug.map(({ wide, colour }) => fill(oval(rugX, rugY, wide, wide * 0.4), colour)).join(''),
    sunfall(150, 300, { width: 220, patch: 1040 }),
    vignette(0.2),
  ].join(''),
);

/** Nobody knows that there is a window, but for somebody who has drawn on it. */
const blindWindow =
  fill(box(48, 244, 262, 204, 20), '#7E8A6A') +
  fill(box(66, 262, 226, 150, 8), '#6B6A48') +
  stroke('M206 318v.1M246 318v.1M200 376Q226 344 252 376', 9, '#B9C9A0');
/**
 * blindWindow fills the same box as the pane in walls, 66, 262, 226 by 150, so the two have to be
 * moved together.
 */
export const dirtyWall = blindWindow + dustyWall;
/**
 * 304 by 124 is slightly more than the rug's largest oval, 300 by 120, so no pink rim peeps out.
 */
export const muddyFloor = fill(oval(rugX, rugY, 304, 124), '#A39A7C', 0.84) + dirtyFloor;
export const spider = stroke('M0 0V84', 4, '#F2EFE0') + animal('spider', { scale: 0.56, y: 130 });

/**
 * Three wavy lines, 20 apart, each climbing 32 from y: at 10, -52 they start at x -10, 10 and 30
 * and end at y -84.
 */
const stink = (x: number, y: number) => stroke([-20, 0, 20].map((by) => `M${x + by} ${y}q-9 -8 0 -16t0 -16`).join(''), 6, '#B9EB5A');
const stain = (x: number, y: number, r: number) => fill(puff(x, y, r, r * 0.6, 6), mud, 0.5);

// ---------------------------------------------------------------- the bunk bed

const steel = '#5C86D6';
/**
 * y is the top edge of the mattress, which is 36 thick, and the rail runs 44 below that edge: -106
 * gives a mattress down to -70 and a rail at -62.
 */
const bunk = (y: number) => solid(box(-156, y, 312, 36, 14), '#F4F8FF') + limb(`M-158 ${y + 44}H158`, steel, 18);
export const bed = stroke('M-158 -290Q0 -262 158 -290', 4) + bunk(-372) + bunk(-106) + both(limb('M160 -450V-8', steel, 20));

const pillow = (colour: string, dirt = '') => solid(box(-40, -22, 80, 44, 20), colour, dirt, 5);
export const dirtyPillow = pillow('#C9BE8F', stain(0, 0, 20));
export const cleanPillow = pillow('#FFFFFF');

/**
 * The last two digits of the colour make the lines see-through, so one pattern serves quilts of
 * different colours. They are longer than either quilt is wide and have to be cut by its shape.
 */
const checks = stroke('M-80 -70V70M-30 -70V70M20 -70V70M70 -70V70M-120 -20H120M-120 24H120', 7, '#FFFFFF66');
export const dirtyQuilt = (colour: string) =>
  solid(
    'M-104 40C-112 -10 -84 -54 -40 -46C-10 -62 40 -58 62 -44C100 -40 112 0 104 46Q80 66 52 50Q24 68 -4 52Q-34 68 -58 50Q-86 62 -104 40Z',
    colour,
    checks + stain(-44, 4, 26) + stain(48, 20, 20) + shape('M-112 -60H-66Q-84 0 -70 70H-112Z', '#DDD5B0', 4),
  );
/**
 * The lower roll is drawn first, from -2 to 34, and the upper one, from -34 to 2, laps over it by
 * 4.
 */
export const foldedQuilt = (colour: string) => [16, -16].map((y) => solid(box(-52, y - 18, 104, 36, 16), colour, checks, 5)).join('');

export const mushrooms =
  thing('mushroom', { size: 84, x: -6, y: -10 }) +
  thing('mushroom', { size: 52, x: 36, y: 10, turn: 16 }) +
  thing('mushroom', { size: 44, x: -34, y: 14, turn: -14 });

export const mouse = (face: 'smug' | 'dizzy') => animal('mouse', { pose: 'upright', face, scale: 0.5 });
export const cockroach = animal('cockroach', { face: 'smug', scale: 0.56, y: 20 });

export const cleanSocks = thing('socks', { size: 90 });
export const dirtySocks = cleanSocks + stain(-14, 16, 12) + stain(20, 26, 10) + stink(10, -52);

// ---------------------------------------------------------------- cabinet, washing machine, toilet

const wood = '#E0A46C';
export const cabinet = solid(box(-74, -88, 148, 176, 10), wood) + shape(box(-60, -74, 120, 148, 4), '#6B4630', 4);
export const shutDoor =
  solid(box(-66, -80, 132, 160, 6), '#F2BE86', stroke(box(-48, -62, 84, 124, 6), 4, '#C98A58')) + shape(oval(50, 0, 9), '#FFCB3D', 4);
/**
 * Same hinge as shutDoor, x -66, and the same origin as the cabinet, so the scene can swap the
 * doors in one spot.
 */
export const openDoor = solid('M-66 -80L-116 -98V98L-66 80Z', '#F2BE86') + shape(oval(-106, 0, 7), '#FFCB3D', 4);
/**
 * Three rows of nine: i 10 is column 1 of row 1 and lands on -84, 0.
 */
const holes = Array.from({ length: 27 }, (_, i) => dot((i % 9) * 28 - 112, Math.floor(i / 9) * 30 - 30, 3, '#C9A878')).join('');
export const toolBoard = solid(box(-136, -54, 272, 108, 10), '#F7E6CF', holes, 4);
export const peg = shape(oval(0, 0, 12), '#FFCB3D', 5);
export const mist = effect('smoke', { scale: 0.6, turn: 40 });

export const machine = piece('washingMachine', { scale: 0.72 });
/** Around the middle of the drum. */
export const openDrum =
  shape(oval(0, 0, 42), '#4A4668', 5) + shape(oval(70, 0, 20, 54), '#C9D2E3', 5) + shape(oval(72, 0, 10, 38), '#8CC8F0', 4);

export const cleanToilet = piece('toilet', { scale: 0.62 });
export const dirtyToilet = piece('toilet', { scale: 0.62, colour: '#CFC596' }) + stain(14, -150, 18) + stain(-14, -56, 16);
export const blockage =
  solid(puff(0, -16, 48, 18, 8), '#A9C45A', dot(-20, -18, 5, '#DDF0A0') + dot(24, -12, 4, '#DDF0A0')) +
  thing('toiletPaper', { size: 54, x: 8, y: -42, turn: 20 });
export const plunger = thing('plunger', { size: 104, turn: -45 });
export const poo = thing('poo', { size: 84 });

// ---------------------------------------------------------------- rubbish, and who lives on it

export const binEyes = both(shape(oval(22, -82, 13, 15), '#FFFFFF', 4) + dot(20, -80, 6));
export const hungryMouth = shape('M-16 -34Q0 -58 16 -34Z', '#5A2330', 4);
export const satedMouth =
  shape('M-26 -54Q0 -46 26 -54Q22 -22 0 -22T-26 -54Z', '#5A2330', 4) + shape('M6 -30Q6 -8 16 -8T22 -38Z', '#FF8FA8', 4);

const noodleTub = (colour: string) =>
  limb('M4 -24L22 -50', '#FFFFFF', 12) +
  solid('M-40 -26H40L30 38H-30Z', colour, fill('M-44 -4H44V16H-44Z', '#FFF3DC') + stroke('M-22 6q6 -8 11 0t11 0t11 0t11 0', 4, '#E0A030')) +
  shape(oval(0, -26, 42, 10), '#F7D774', 5) +
  stroke('M-22 -26q-14 4 -12 26M-8 -26q-8 6 -6 16', 6, '#F7D774');
export const noodleTubs = [noodleTub('#F2545B'), put(noodleTub('#9B6BE0'), { turn: -14 })];
/**
 * The scene takes these by index for four places, so there must be at least three heaps before the
 * banana, and a new order changes what lies where.
 */
export const rubbish = [...heaps.map((heap) => bold(heap, 0.8)), thing('banana', { size: 92, turn: 20 })];
