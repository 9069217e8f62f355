/** The mouse, and what the cats have in store for him. */
import {
  type AnimalOptions,
  animal,
  around,
  both,
  box,
  colours,
  confetti,
  dot,
  fill,
  inside,
  limb,
  puff,
  put,
  shadow,
  shape,
  solid,
  stroke,
  thing,
} from 'art';
import { discs, times } from 'art/places/brush';
import { cats } from './cats';

const brights = [colours.red, colours.blue, colours.yellow, colours.mint, colours.violet];
const hat = (colour: string) =>
  solid('M-20 0Q0 8 20 0L0-52Z', colour, stroke('M-20-8L20-22M-14-26L14-36', 5, '#FFFFFF'), 3) +
  shape(discs([[0, -54, 7]]), '#FFFFFF', 3.5);

const bowTie = both(shape('M0-58L24-70V-46Z', colours.red, 4)) + dot(0, -58, 6);
export const mouse = (look: AnimalOptions) => put(animal('mouse', look) + bowTie, { scale: 1.4 });

/**
 * y is the underside and `half` is half the width. The holes climb by (i * 23) % (tall - 44), so
 * for 84 they are 0, 23, 6, 29 and so on above the lowest. `tall` must be more than 44: at 44 the
 * remainder is NaN and the holes have no place.
 */
const tier = (y: number, half: number, tall: number) =>
  solid(
    box(-half, y - tall, half * 2, tall, 14),
    '#FFD34E',
    times(7, (i) => dot(-half + 26 + (i * half) / 3.5, y - 18 - ((i * 23) % (tall - 44)), 8 + (i % 3) * 3, '#E2A02E')),
  ) + shape(puff(0, y - tall + 4, half, 12, Math.round(half / 9)), '#FFFFFF', 4);
const candle = (x: number, y: number) =>
  limb(`M${x} ${y}v-34`, colours.pink, 12) + shape(`M${x} ${y - 70}q-16 26 0 28t0-28Z`, colours.orange, 3);
/**
 * The upper tier stands on -100, which is the lower one's -16 less its height of 84.
 */
const cheeseCake =
  shadow(200) + shape(box(-200, -16, 400, 18, 9), '#DDEBFA') + tier(-16, 170, 84) + both(candle(146, -98)) + tier(-100, 112, 70);

/**
 * Together these seat 19, as many as there are cats. With more cats than seats, `findIndex` in
 * `guest` gives -1 and the place becomes NaN.
 */
const rows = [4, 5, 6, 4];
const guest = (i: number) => {
  const row = rows.findIndex((_, r) => i < rows.slice(0, r + 1).reduce((sum, count) => sum + count));
  // Counts seats from the middle of the row, so a row of four runs from -1.5 to 1.5.
  const place = i - rows.slice(0, row).reduce((sum, count) => sum + count, 0) - (rows[row] - 1) / 2;
  // The front row parts to leave room for the mouse and his cake. For i = 16 the row is 3 and the
  // place -0.5, so x is -(195 + 52.5) = -247.5; its outer seats are at 352.5 on either side.
  const x = row < 3 ? place * 128 : Math.sign(place) * (195 + Math.abs(place) * 105);
  const y = -330 + row * 128 + (row < 3 ? 0 : 150);
  const cat = cats[i];
  const body = animal(cat.breed, {
    colour: cat.colour,
    pose: 'cheer',
    face: i % 3 ? 'laugh' : 'happy',
    scale: cat.breed === 'kitten' ? 0.95 : 0.72,
  });
  return put(put(body, { y: 130 }) + put(hat(brights[i % 5]), { y: -8, turn: i % 2 ? 10 : -10 }), { x, y });
};

/**
 * The steps go down by 128, like the rows of guests. Bodies are put 130 below a guest's own y, so
 * the back row is at -200, just under its step's edge at -206.
 */
const steps = times(3, (row) =>
  shape(box(-290 - row * 58, -206 + row * 128, 580 + row * 116, 230, 12), ['#E8B074', '#D9975A', '#C9824A'][row], 5),
);

const frame = box(-420, -470, 840, 840, 40);
/**
 * The flags hang exactly on the string. The curve is at -395 in the middle and falls away by 0.75
 * times the square of the flag's distance from the ninth index, so the last flag is at -455.75.
 */
const bunting =
  stroke('M-720-470Q0-320 720-470', 4) +
  times(19, (i) =>
    put(shape('M-26 0H26L0 44Z', brights[i % 5], 4), { x: (i - 9) * 72, y: -395 - (i - 9) ** 2 * 0.75, turn: (9 - i) * 1.2 }),
  );

/**
 * The strings all run to 540, 280, inside the present, which is painted after them and hides their
 * ends.
 */
const balloon = (x: number, y: number, colour: string) =>
  stroke(`M${x} ${y}Q${x} ${y + 200} 540 280`, 3) + solid(discs([[x, y, 58]]), colour) + dot(x - 20, y - 22, 10, '#FFFFFF');
const present =
  solid(box(480, 220, 120, 100, 8), colours.violet, stroke('M540 220v100M480 264h120', 14, colours.yellow)) +
  shape('M540 220q-54-50-44-6ZM540 220q54-50 44-6Z', colours.yellow, 5);
/**
 * All of this lies beyond 420, the edge of the album's frame, so it shows only where the party is
 * used without that frame.
 */
const balloons = both(balloon(500, -190, colours.blue) + balloon(580, -110, colours.yellow) + balloon(494, -50, colours.mint) + present);

/** All of it, around 0, 0: wider than the album's picture. */
export const party =
  fill(box(-860, -600, 1720, 1020, 0), '#FFB0B8') +
  put(around(12, fill('M0 0L-130-990H130Z', '#FFD2C8')), { y: 60 }) +
  fill(box(-860, 250, 1720, 170, 0), '#A9CC8E') +
  bunting +
  balloons +
  steps +
  times(8, (i) => shape(`M${i * 100 - 400} 74q50 70 100 0q-50 26-100 0Z`, brights[i % 5], 4)) +
  times(cats.length, guest) +
  put(cheeseCake, { y: 350 }) +
  put(mouse({ pose: 'cheer', face: 'laugh' }) + thing('crown', { y: -222, size: 66 }), { y: 180, scale: 0.9 }) +
  put(confetti({ width: 1400, height: 200, count: 34 }), { x: -700, y: -490 });

/**
 * The white border is 18 wider than the frame on all sides, 876 against 840, and the party is
 * confined to the frame because it is far wider.
 */
export const surprise = shape(box(-438, -488, 876, 876, 52), '#FFFFFF', 7) + inside(frame, party);
