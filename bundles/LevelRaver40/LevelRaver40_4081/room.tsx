/** Her room. Furniture stands on 0, 0, small things lie around it. */
import { animal, around, bold, box, dot, effect, fill, inside, limb, piece, put, shape, solid, stroke, thing } from 'art';
import { halo, oval, slab, vignette } from 'art/places/brush';
import { rug } from 'art/places/furniture';
import { type LightName, painted } from 'art/places/light';
import { pane, room } from 'art/places/rooms';
import { digits } from 'art/things/digits';
import { caller, idol } from './people';

/** Outside it has long been morning. */
const dawn = painted('morning', 'indoors', () => pane(296, 506, 160, 160, { frame: '#FFE3B8', curtain: '#F2698C' }));
/**
 * Only the light differs between the results. The window is painted once, beforehand and in
 * morning light, and goes in here as a finished picture, even at night.
 */
const walls = (light: LightName) =>
  painted(
    light,
    'indoors',
    () =>
      room({ wall: '#8FDDE8', pattern: 'stripes', horizon: 890, floorColour: '#E0A06A' }) +
      dawn +
      slab(520, 428, 230, 16, '#C98A58') +
      rug(330, 1196, 720, '#F2698C') +
      vignette(),
  );
export const dim = walls('night');
export const lit = walls('day');
export const glare = painted('day', 'indoors', () => halo(375, 420, 620, '#FFFBE0', 0.9));

export const bed = piece('bed', { colour: '#CFE4FF', scale: 0.92 });
export const letter = (size: number) => bold(limb('M-16 -18H16L-16 18H16', '#BFE6FF', 13), size);

/** He has been at it since five. */
const crowing =
  animal('rooster', { pose: 'cheer', face: 'angry', scale: 0.72 }) + thing('megaphone', { size: 84, x: 60, y: -58, turn: 34 });
export const rooster = put(crowing, { flip: true });

// ---------------------------------------------------------------- what slides

const arrow = fill('M26 0L0 -22V-9H-28V9H0V22Z', '#FFFFFF', 0.85);
/**
 * x and y are the upper left corner, not the middle. At -230 the grip reaches to -166, so its
 * middle is at -198, level with the arrow on the wardrobe door.
 */
const grip = (x: number, y: number) => shape(box(x, y, 14, 64, 7), '#5A4A68', 4);

/**
 * The dark opening has the same box as wardrobeDoor, so the closed door covers it exactly. Change
 * the two together.
 */
export const wardrobe =
  solid(box(-92, -390, 184, 390, 12), '#C98A58') + shape(box(-78, -372, 156, 354, 4), '#5A3A3A', 4) + limb('M-68 -190H68', '#C98A58', 14);
export const wardrobeDoor = solid(box(-78, -372, 156, 354, 4), '#F2BE86') + grip(-64, -230) + put(arrow, { x: 10, y: -198 });
export const openWardrobe = thing('dress', { size: 120, x: -12, y: -100 }) + solid(box(56, -372, 34, 354, 4), '#F2BE86');

export const doorway = shape(box(-92, -440, 184, 440, 4), '#FFF3DC') + shape(box(-80, -428, 160, 428, 2), '#FFE9A8', 4);
/**
 * This fills the inner box of the doorway and leaves its frame of 12 showing at the sides and the
 * top. Grip on the left and arrow to the right tell the player which way to slide.
 */
export const door =
  solid(box(-80, -428, 160, 428, 2), '#6F8DF0') +
  shape(box(-44, -390, 88, 90, 12), '#D6F4FF', 5) +
  grip(-66, -240) +
  put(arrow, { x: 10, y: -208 });

export const nightstand = piece('nightstand', { scale: 0.9 });
export const drawer = solid(box(-52, -20, 104, 40, 7), '#FF8FB1') + limb('M-20 0H20', '#FFF3DC', 12);
/**
 * The handle is shortened and moved left to make room for the arrow, which points right by itself
 * and down after a turn of 90.
 */
export const closedDrawer =
  solid(box(-52, -20, 104, 40, 7), '#FF8FB1') + limb('M-34 0H-8', '#FFF3DC', 12) + put(arrow, { x: 24, turn: 90, scale: 0.56 });
/**
 * The front is 104 wide and grows by 1.22 to about 127, or 63 to each side, so it meets the lower
 * corners of the drawer's inside at 64. It comes last, to cover that edge.
 */
export const openDrawer = shape('M-52 -20H52L64 34H-64Z', '#F7E6CF', 5) + put(bold(drawer, 1.22), { y: 56 });

// ---------------------------------------------------------------- fittings

const flake = (x: number, y: number, colour: string) => put(around(3, stroke('M0 -14V14', 5, colour)), { x, y });
export const airConditioner =
  solid(box(-120, -40, 240, 80, 18), '#F6F3F8') + stroke('M-98 22H98M-98 10H98', 5, '#B5AECB') + flake(88, -14, '#4C9BE8');
/**
 * It belongs at the same place as the air conditioner: the green lamp at -90, -16 falls on the
 * casing, and the waves start at 54, just below its edge at 40.
 */
export const coldAir =
  stroke([-30, 30, 90].map((x) => `M${x} 54q-12 16 0 32t0 32`).join(''), 7, '#9BE0FF') +
  flake(60, 146, '#FFFFFF') +
  dot(-90, -16, 8, '#4FDC6C');
export const lightSwitch =
  solid(box(-28, -38, 56, 76, 10), '#FFFFFF', '', 4) + shape(box(-12, -22, 24, 44, 5), '#FFCB3D', 4) + stroke('M-12 0H12', 4);

export const desk = piece('table', { scale: 0.76 }) + thing('computer', { size: 150, x: -86, y: -216 });
export const examMark = shape(box(-58, -36, 116, 72, 6), '#FFFFFF', 4) + digits(59, { colour: '#F0303F', scale: 1.25 });
export const chair = piece('chair', { colour: '#B583E0', scale: 0.74 });

// ---------------------------------------------------------------- things

export const socks = thing('socks', { size: 92 }) + stroke([-14, 8, 30].map((x) => `M${x} -50q-9 -8 0 -16t0 -16`).join(''), 6, '#B9EB5A');
const plate = solid(oval(0, 26, 62, 16), '#FFFFFF', '', 3);
/**
 * The plate is raised by 16 because the scene puts this node 16 lower than the breakfast, so the
 * plate stays where it was when one replaces the other. The crumbs alternate between 6 and 12 in
 * height.
 */
export const emptyPlate = put(plate, { y: -16 }) + [-26, -8, 14, 30].map((x, i) => dot(x, 6 + (i % 2) * 6, 4, '#C98A58')).join('');
export const breakfast = plate + thing('dumpling', { size: 62, x: -26, y: 0, turn: 40 }) + thing('sandwich', { size: 68, x: 22, y: -4 });
export const cooker =
  stroke('M46 24q28 6 18 22', 5) +
  solid(
    box(-50, -26, 100, 72, 22),
    '#FFFFFF',
    fill(box(-22, 2, 44, 26, 6), '#4A4668') + dot(-9, 15, 5, '#F2545B') + dot(9, 15, 5, '#4FDC6C'),
  ) +
  solid('M-52 -18Q-50 -48 0 -48T52 -18Z', '#F2545B') +
  limb('M-14 -50Q0 -64 14 -50', '#4A4668', 10);
/** Its grip lies at 0, 0. */
export const hammer =
  limb('M0 20V-70', '#FFE066', 24) +
  solid(box(-56, -124, 112, 64, 26), '#FF6B8E', stroke('M-30 -130V-54M30 -130V-54', 10, '#FFE066') + stroke('M-14 -110H12', 6, '#FFFFFF'));

/** Over the head that it has hit. */
export const knock = effect('stars') + put(hammer, { x: 120, y: 30, turn: 100, scale: 0.8 });

/**
 * One outline serves as clip, as background and as border. The border is drawn last and outside
 * the clip, so that neither the idol nor the clip can eat into it.
 */
const sheet = box(-62, -84, 124, 168, 4);
export const poster =
  inside(sheet, fill(sheet, '#FF8FB1') + put(idol, { y: 86 }) + thing('heart', { size: 30, x: 42, y: -64 })) + shape(sheet, 'none');

const screen = box(-140, -230, 280, 460, 26);
/**
 * The sign of x picks the receiver: left of the middle it lies flat, right of it, it is turned by
 * -120.
 */
const button = (x: number, colour: string) =>
  shape(oval(x, 170, 38), colour, 5) + put(stroke('M-17 6Q0 -12 17 6', 12, '#FFFFFF'), { x, y: 170, turn: x > 0 ? -120 : 0 });
/**
 * The dark bar starts at 112 and hides the lower end of the caller, who stands at 120. It reaches
 * 232, 2 past the screen, and the clip trims that. The buttons come after, on top of the bar.
 */
export const videoCall =
  solid(box(-158, -250, 316, 500, 40), '#4A4668') +
  inside(
    screen,
    fill(screen, '#BFE6FF') +
      put(caller, { y: 120 }) +
      fill(box(-140, 112, 280, 120, 0), '#2E2A45') +
      effect('hearts', { scale: 0.5, x: 90, y: -170 }),
  ) +
  button(-70, '#F2545B') +
  button(70, '#4FCB6C');

/**
 * The dial and the hands share 0, 0 as their centre, so a hand can be turned about it without
 * being moved. The minute hand ends at 120, just short of the marks, which begin at 124.
 */
export const dial = solid(oval(0, 0, 190), '#F2545B') + shape(oval(0, 0, 160), '#FFF8E6') + around(12, stroke('M0 -144V-124', 8));
export const minuteHand = limb('M0 0V-120', '#4A4668', 14);
/** It starts at eight. */
export const hourHand = put(limb('M0 0V-80', '#4A4668', 20), { turn: 240 });
