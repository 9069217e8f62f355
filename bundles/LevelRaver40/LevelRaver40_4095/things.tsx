/** What he tests the brides with, his phone and his notes. */
import { animal, box, effect, inside, limb, piece, puppet, put, shape, solid, stroke, thing } from 'art';
import { oval } from 'art/places/brush';
import { digits } from 'art/things/digits';
import { portrait } from './people';

const screen = box(-112, -172, 224, 344, 16);
/**
 * The art is clipped to the same rectangle that is painted as the screen, so a portrait larger
 * than it does not spill over the case.
 */
const phone = (colour: string, art: string) =>
  solid(box(-128, -192, 256, 384, 30), '#3B3550') + shape(screen, colour, 4) + inside(screen, art);
export const call = phone('#FFD9E2', put(portrait(0.9), { y: 150 }));
export const transfer = phone(
  '#E4FBE0',
  thing('moneyBag', { size: 150, y: -50 }) + digits(5201314, { y: 90, scale: 0.88, colour: '#2F8F4B' }),
);

/**
 * The right half is left empty for the scene's words: the portrait's panel ends at x -44, and the
 * text box runs from -30 to 190.
 */
export const notes =
  solid(box(-200, -150, 400, 300, 18), '#FFF3DC') +
  shape(box(-184, -90, 140, 180, 10), '#FFD9E2', 4) +
  put(portrait(0.52), { x: -114, y: 88 });
export const smallNotes =
  solid(box(-62, -48, 124, 96, 10), '#FFF3DC', stroke('M8 -22h38M8 0h38M8 22h28', 5)) + put(portrait(0.24), { x: -28, y: 40 });

export const marker = (art: string) => shape(oval(0, 0, 36), '#FFF3DC', 5) + art;

export const scales =
  solid(box(-130, -6, 260, 52, 14), '#DCE4F2') +
  shape(box(-50, 2, 100, 38, 6), '#FFFFFF', 4) +
  digits(999, { y: 21, scale: 0.7, colour: '#E5343F' }) +
  effect('smoke', { x: -150, y: -30, scale: 0.45 });
export const table = piece('table', { scale: 0.5 });
export const pot = thing('stew', { size: 150 });
export const coriander = thing('herb', { size: 110 });
export const rainbow = ['#F2545B', '#FFD34E', '#5CC46B', '#4C9BE8']
  .map((colour, i) => stroke(`M${i * 10} ${i * 4}Q${-100 + i * 12} ${10 + i * 12} ${-130 + i * 13} 170`, 15, colour))
  .join('');

export const airConditioner = piece('airConditioner', { scale: 0.9, y: 44 });
/**
 * The display's middle is at -190 + 65 = -125; the scene, where heights run upwards, puts the
 * digits at 125.
 */
export const remote = solid(box(-130, -230, 260, 460, 40), '#F4F0E6') + shape(box(-96, -190, 192, 130, 14), '#CFF2DC');
export const key = (colour: string, sign: string) => solid(oval(0, 0, 48), colour) + stroke(sign, 10, '#FFFFFF');

/**
 * Runs up to 760 above the node it shares with the snake, so it comes along when the snake is slid
 * down.
 */
export const rope = limb('M0 -20V-760', '#C79B5E', 9);
export const snake = animal('snake', { scale: 0.6, y: 70 });

/**
 * The three notes fall 500, 460 and 520 in 1.4 seconds and start at different heights, so they do
 * not move as one block. The scene sets three of these puppets side by side, the middle one 220
 * higher.
 */
export const banknotes = puppet({
  parts: Object.fromEntries([0, 1, 2].map((i) => [`notes${i}`, { art: thing(i === 1 ? 'money' : 'flyingMoney', { size: 100 }) }])),
  animations: {
    animation: {
      duration: 1.4,
      even: true,
      parts: {
        notes0: { y: [0, 500], turn: [0, 90] },
        notes1: { x: [60, 110], y: [-200, 260], turn: [0, -120] },
        notes2: { x: [-50, -90], y: [240, 760] },
      },
    },
  },
});
