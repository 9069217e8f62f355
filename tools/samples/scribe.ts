/** Somebody else's handwriting: digits of arcs and lines, which owe nothing to the board's templates. */
import { input, type Point, random } from 'engine';
import type { Player } from 'engine/driver/player';

type Stroke = Point[];

const steps = (count: number) => Array.from({ length: count + 1 }, (_, i) => i / count);

const line = (x0: number, y0: number, x1: number, y1: number): Stroke =>
  steps(8).map((t) => ({ x: x0 + (x1 - x0) * t, y: y0 + (y1 - y0) * t }));

/** Between two angles in degrees, counter-clockwise from the right. */
const arc = (x: number, y: number, across: number, up: number, from: number, to: number): Stroke =>
  steps(Math.ceil(Math.abs(to - from) / 18)).map((t) => {
    const angle = ((from + (to - from) * t) * Math.PI) / 180;
    return { x: x + across * Math.cos(angle), y: y + up * Math.sin(angle) };
  });

/** One unit high. */
const digits: Stroke[][] = [
  [arc(0.3, 0.5, 0.3, 0.5, 90, 450)],
  [line(0.3, 1, 0.3, 0)],
  [[...arc(0.3, 0.73, 0.27, 0.27, 165, -35), ...line(0.52, 0.57, 0, 0), ...line(0, 0, 0.62, 0)]],
  [[...arc(0.27, 0.76, 0.26, 0.24, 150, -90), ...arc(0.27, 0.26, 0.3, 0.26, 90, -150)]],
  [[...line(0.35, 1, 0, 0.33), ...line(0, 0.33, 0.68, 0.33)], line(0.48, 0.95, 0.48, 0)],
  [[...line(0.12, 1, 0.07, 0.55), ...arc(0.26, 0.31, 0.3, 0.31, 130, -145)], line(0.12, 1, 0.56, 1)],
  [[...arc(0.5, 0.3, 0.5, 0.7, 90, 180), ...arc(0.29, 0.28, 0.29, 0.28, 180, 530)]],
  [[...line(0, 1, 0.6, 1), ...line(0.6, 1, 0.2, 0)]],
  [[...arc(0.3, 0.76, 0.24, 0.24, 20, 270), ...arc(0.3, 0.26, 0.29, 0.26, 90, -270), ...arc(0.3, 0.76, 0.24, 0.24, 270, 380)]],
  [[...arc(0.28, 0.74, 0.28, 0.26, 10, 370), ...line(0.56, 0.78, 0.46, 0)]],
];

const between = (least: number, most: number) => least + (most - least) * random();

/** Around 0, 0: slanted, of any size and width, bent, and with a shaky hand. */
export function scribble(digit: number): Stroke[] {
  const [size, width, slant] = [between(110, 280), between(0.8, 1.25), between(-0.15, 0.3)];
  const [bendX, bendY] = [between(0, 7), between(0, 7)];
  const shake = () => between(-1.5, 1.5);
  return digits[digit].map((stroke) =>
    stroke.map(({ x, y }) => ({
      x: ((x - 0.3) * width + (y - 0.5) * slant + 0.025 * Math.sin(6 * y + bendX)) * size + shake(),
      y: (y - 0.5 + 0.025 * Math.sin(6 * x + bendY)) * size + shake(),
    })),
  );
}

/** With a finger, around a point of the world. */
export async function writeDigit(player: Player, digit: number, middle: Point) {
  for (const stroke of scribble(digit)) {
    const [first, ...rest] = stroke.map(({ x, y }) => ({ x: middle.x + x, y: middle.y + y }));
    input.press(0, first);
    for (const point of rest) {
      input.move(0, point);
      await player.wait(0.01);
    }
    input.lift(0);
    await player.wait(0.05);
  }
}
