/** The lost property office of the police station, seen from behind the desk. */
import { animal, box, dot, fill, glint, limb, put, shape, solid, star, stroke, thing } from 'art';
import { halo, oval, slab, times, vignette } from 'art/places/brush';
import { painted } from 'art/places/light';
import { outlook, room } from 'art/places/rooms';

const navy = '#3E5FA8';
const steel = '#B9C3D9';

/** Boards at these heights; what lies on the shelves stands on them. */
const [left, top, wide] = [208, 216, 717];
/**
 * The cubbies in scene.tsx repeat 568 and 742, and the floor line below repeats 930. Neither
 * follows when a board is moved here.
 */
const boards = [396, 568, 742, 930];
const inner = '#A9683F';
/**
 * The third value is an index into boards, not a height. The trumpet, 96 tall on board 1, is
 * centred at 568 - 48 + 4 = 524, so its foot reaches 4 below the top of the board.
 */
const lost: [name: Parameters<typeof thing>[0], x: number, board: number, size: number, turn?: number][] = [
  ['trumpet', 418, 1, 96],
  ['crutch', 420, 2, 130],
];
/**
 * Painted from back to front. The boards come last and cover the feet of the things standing on
 * them.
 */
const shelves = (
  <>
    {slab(left, top, wide, 730, '#E0A05C', { round: 4 })}
    {boards.map((y, i) => {
      // The list shifted by one gives the edge above each compartment. The first runs from 216 +
      // 14 = 230 to 396, the second from 396 + 14 = 410 to 568. Boards are 16 thick, so the back
      // starts 2 behind the board above and leaves no gap.
      const above = [top, ...boards][i] + 14;
      return slab(left + 14, above, wide, y - above, inner, { round: 0 });
    })}
    {[346, 476, 610, 744].map((x) => slab(x - 6, boards[0], 12, boards[3] - boards[0], '#E0A05C', { round: 0 }))}
    {lost.map(([name, x, board, size, turn]) => thing(name, { size, x, y: boards[board] - size / 2 + 4, turn }))}
    {boards.map((y) => slab(left, y, wide, 16, '#F2BE78', { round: 0 }))}
  </>
);

/**
 * The glow and the vignette come after the shelves so that they tint them too. The horizon of 930
 * is also the height at which the scene stands the door and the tower.
 */
export const station = painted('day', 'indoors', () => (
  <>
    {room({ wall: '#8FB8EC', floor: 'tiles', floorColour: '#B4BFD8', horizon: 930 })}
    {outlook(-175, -40, 375, 970)}
    {slab(-175, 206, 383, 18, navy, { round: 0 }) + slab(190, -200, 20, 1130, navy, { round: 0 })}
    {shelves}
    {halo(60, 420, 420, '#FFFBE0', 0.35)}
    {vignette()}
  </>
));

/**
 * Drawn around its own middle, for use on the door, the cabinet and the record.
 */
const badge = solid('M0 -44L38 -30V4Q32 36 0 48Q-32 36 -38 4V-30Z', navy) + shape(star(5, 24), '#FFD34E', 4);
/**
 * The origin is at the foot: the box runs from -480 up there to 0, so the scene can place it
 * straight on the floor line. The last two digits of the pane's colour make it about 40% opaque,
 * and the view outside shows through.
 */
export const door =
  shape(box(-92, -480, 184, 480, 6), '#CFEFFF66') +
  stroke('M-66 -400l50 -50M-66 -350l100 -100', 7, '#FFFFFF') +
  put(badge, { y: -250 }) +
  limb('M70 -230v80', steel, 12);

/** A grateful father's present, with a bow. */
const bow = [-1, 1]
  .map((side) => solid(`M0 0Q${side * 30} -62 ${side * 84} -50Q${side * 100} -8 ${side * 76} 22Q${side * 30} 26 0 0Z`, '#F2545B'))
  .join('');
/**
 * Windows start at -400 and leave the upper part free for the clock. The scene hangs that at 490,
 * because offsets between nodes count upwards while drawings count downwards. Rows 0, 3 and 6 get
 * the darker blue.
 */
export const tower =
  solid(box(-84, -640, 168, 660, 8), '#FFC93C') +
  times(8, (row) => [-56, 34].map((x) => shape(box(x, -400 + row * 50, 24, 28, 3), row % 3 ? '#8FE0F5' : '#4E86C6', 4)).join('')) +
  fill('M-13 -637H13V20H-13Z', '#F2545B') +
  stroke('M-13 -637V20M13 -637V20', 4) +
  put(bow, { y: -640 }) +
  solid(oval(0, -640, 20), '#F2545B') +
  glint(-62, -600, 14);

/**
 * The drawing picks from these by index, and the desk lays out one crayon for each, so a sixth
 * colour also needs a sixth place in dropped.
 */
const crayons = ['#E8433F', '#2F7FE0', '#F2A516', '#35A15A', '#8A4FC8'];
/**
 * The head's oval is path data, so eyes and mouth can join it in a single stroke. The default
 * mouth curves down; the figure with the police hat passes one that curves up.
 */
const scribbled = (x: number, colour: string, look = 'M-14 12q14 -14 28 0') =>
  put(stroke(`${oval(0, 0, 30)}M-10 -8v4M10 -8v4${look}`, 6, colour), { x });
/** The children have drawn what they think will come of it. */
export const drawing = put(
  fill(box(-300, -74, 600, 156, 6), '#8A4A2E', 0.3) +
    fill(box(-304, -80, 600, 156, 6), '#FFFDF4') +
    put([-92, 0, 92].map((x, i) => scribbled(x, crayons[[4, 3, 0][i]])).join(''), { x: -160, y: 0 }) +
    put(stroke('M-140 -50H140M-140 50H140M-140 -50V50M-92 -50V50M-46 -50V50M0 -50V50M46 -50V50M92 -50V50M140 -50V50', 5, '#5B5570'), {
      x: -160,
    }) +
    put(scribbled(0, crayons[1], 'M-14 6q14 18 28 0') + stroke('M-34 -22H34M-24 -24V-44H24V-24M0 30V64M-30 30L0 44L34 22', 6, crayons[1]), {
      x: 60,
      y: -4,
    }) +
    put(stroke('M-30 60V-30H30V60ZM-14 -12v10M14 -12v10M-14 14v10M14 14v10M0 -32L-26 -56V-26ZM0 -32L26 -56V-26Z', 6, crayons[2]), {
      x: 180,
    }),
  { turn: -3 },
);
const dropped = [
  { x: 40, y: 1290 },
  { x: 712, y: 1180 },
  { x: 690, y: 1300 },
  { x: 96, y: 1350 },
  { x: 560, y: 1352 },
];
/**
 * Drawn in scene coordinates, which is why the scene puts it at 0, 0. It reaches from -175 to 925
 * so that wide screens show no end to it.
 */
export const desk =
  fill('M-175 1040H925V1534H-175Z', '#C98A58') +
  fill('M-175 1040H925V1062H-175Z', '#E0A873') +
  stroke('M-175 1040H925') +
  thing('doughnut', { size: 110, x: 170, y: 1440 }) +
  thing('coffee', { size: 130, x: 560, y: 1430 }) +
  crayons.map((colour, i) => put(limb('M-26 0H20', colour, 14) + dot(28, 0, 5, colour), { ...dropped[i], turn: i * 47 })).join('');

/**
 * The lit and the dark screen use this same box. The dark one is a node of its own over the
 * computer, and hiding it switches the screen on.
 */
const screen = box(-88, -196, 176, 122, 8);
export const computer =
  solid(box(-20, -70, 40, 60, 4), steel) +
  solid(box(-64, -20, 128, 20, 8), steel) +
  solid(box(-102, -210, 204, 150, 14), '#E8EDF7') +
  shape(screen, '#7FD0FF', 4) +
  thing('identityCard', { size: 110, y: -140 });
export const darkScreen = shape(screen, '#2E2A55', 4) + stroke('M-60 -140l34 -34', 6, '#5A5690');

/**
 * The lean of 24 is part of the picture. The deputy who holds it turns it back by 20, which leaves
 * 4.
 */
export const baton = put(
  limb('M0 70V-60', '#3B3550', 24) +
    limb('M0 70V34', '#FFD34E', 26) +
    limb('M-20 28H20', '#3B3550', 12) +
    shape('M6 -96L-14 -66H0L-6 -44L16 -76H2Z', '#9BE0FF', 4),
  { turn: 24 },
);
/**
 * Shared by the closed and the open cabinet, so that the body doesn't move when they are swapped.
 */
const frame = box(-62, -82, 124, 164, 8);
export const cabinet =
  solid(frame, steel, stroke('M-34 -62h68M-34 -48h68', 4)) + put(badge, { y: 14, scale: 0.8 }) + limb('M-46 -6v36', '#FFD34E', 9);
export const openCabinet = shape(frame, steel) + shape(box(-50, -70, 100, 140, 6), '#FFE9A8', 4) + solid('M62 -82L92 -96V96L62 82Z', steel);

/**
 * One streak drawn three times, 110 apart. The middle one runs from 190, -330 down to -190, 330,
 * and the two curves between those points bulge by different amounts, which gives it its width.
 */
export const slashes = [-110, 0, 110]
  .map((x) => shape(`M${x + 190} -330Q${x + 50} 30 ${x - 190} 330Q${x - 20} -30 ${x + 190} -330Z`, '#FFFFFF'))
  .join('');

export const identityCard = solid(
  box(-290, -140, 580, 280, 26),
  '#F4FAFF',
  fill('M-290 -140H290V-112H-290Z', navy) + stroke('M-50 60H240M-50 96H150', 12, '#CFDAEC'),
);
/**
 * The badge keeps to the left at -226, because the scene writes the text from -165 to 265.
 */
export const record =
  solid(box(-310, -160, 620, 320, 22), '#E8EDF7') + shape(box(-288, -138, 576, 276, 10), '#274472', 4) + put(badge, { x: -226 });

export const web = stroke('M0 0L74 10M0 0L52 52M0 0L10 74M40 6Q34 26 28 28Q24 34 6 40M64 8Q56 36 44 44Q34 56 9 64', 3, '#FFF6E4');
/**
 * Added after the skeleton has been scaled, so the label keeps its own size on both.
 */
const tag = put(thing('label', { size: 54 }), { x: 6, y: -40, turn: -50 });
/** Nobody has ever come for this one. */
export const oldest = put(animal('skeleton', { pose: 'sit', face: 'sad' }), { scale: 0.84 }) + tag;
/**
 * Same scale and label as oldest, since the scene swaps them on one spot.
 */
export const adopted = put(animal('skeleton', { pose: 'cheer', face: 'laugh' }), { scale: 0.84 }) + tag;
