import type { Point } from '../node/geometry';
import type { Picture } from './pictures';
import type { Shape } from './shape';

/** A node's rectangle in its own space, y downwards. */
export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** One corner of a picture that is stretched over the box; the place as shares, y downwards. */
const put = (shape: Shape, { left, top, width, height }: Box, { u0, v0, u1, v1 }: Picture, x: number, y: number) =>
  shape.corner(left + width * x, top + height * y, u0 + (u1 - u0) * x, v0 + (v1 - v0) * y);

function putRectangle(shape: Shape, box: Box, picture: Picture, x0: number, y0: number, x1: number, y1: number) {
  shape.quad(
    put(shape, box, picture, x0, y0),
    put(shape, box, picture, x1, y0),
    put(shape, box, picture, x1, y1),
    put(shape, box, picture, x0, y1),
  );
}

/** The part of a whole that a start and a range of either sign cover. */
function covered(start: number, range: number): [from: number, to: number] {
  const clamp = (share: number) => Math.min(1, Math.max(0, share));
  return range < 0 ? [clamp(start + range), clamp(start)] : [clamp(start), clamp(start + range)];
}

/** Fills from the left to the right. */
export function fillAcross(shape: Shape, box: Box, picture: Picture, start: number, range: number) {
  const [from, to] = covered(start, range);
  if (to > from) putRectangle(shape, box, picture, from, 0, to, 1);
}

/** Fills from the bottom to the top. */
export function fillUpwards(shape: Shape, box: Box, picture: Picture, start: number, range: number) {
  const [from, to] = covered(start, range);
  if (to > from) putRectangle(shape, box, picture, 0, 1 - to, 1, 1 - from);
}

/** Like a clock's hand that starts at the right and turns counter-clockwise, around a centre given as shares, y upwards. */
export function fillAround(shape: Shape, box: Box, picture: Picture, start: number, range: number, center: Point) {
  const sweep = Math.min(1, Math.abs(range));
  if (sweep === 0 || box.width === 0 || box.height === 0) return;
  const middle = { x: Math.min(1, Math.max(0, center.x)), y: 1 - Math.min(1, Math.max(0, center.y)) };
  const first = (range < 0 ? start - sweep : start) * Math.PI * 2;
  const last = first + sweep * Math.PI * 2;
  const edge = (angle: number) => {
    const [x, y] = onEdge(middle, Math.cos(angle) / box.width, -Math.sin(angle) / box.height);
    return put(shape, box, picture, x, y);
  };
  const hub = put(shape, box, picture, middle.x, middle.y);
  let before = edge(first);
  for (const angle of [...cornersBetween(box, middle, first, last), last]) {
    const next = edge(angle);
    shape.triangle(hub, before, next);
    before = next;
  }
}

/** Where a ray from inside the unit square leaves it. */
function onEdge({ x, y }: Point, alongX: number, alongY: number): [x: number, y: number] {
  const reachX = alongX > 1e-12 ? (1 - x) / alongX : alongX < -1e-12 ? -x / alongX : Number.POSITIVE_INFINITY;
  const reachY = alongY > 1e-12 ? (1 - y) / alongY : alongY < -1e-12 ? -y / alongY : Number.POSITIVE_INFINITY;
  const reach = Math.min(reachX, reachY);
  return [x + alongX * reach, y + alongY * reach];
}

function cornersBetween({ width, height }: Box, middle: Point, first: number, last: number): number[] {
  const turn = Math.PI * 2;
  return [0, 1]
    .flatMap((x) => [0, 1].map((y) => Math.atan2((middle.y - y) * height, (x - middle.x) * width)))
    .map((angle) => angle + Math.ceil((first - angle) / turn) * turn)
    .filter((angle) => angle > first && angle < last)
    .sort((one, other) => one - other);
}

/** Stretches the middle and keeps the borders, which shrink together where the box has no room for them. */
export function slice(
  shape: Shape,
  box: Box,
  picture: Picture,
  [left, top, right, bottom]: readonly number[],
  size: { width: number; height: number },
) {
  const narrow = Math.min(1, box.width / (left + right || 1));
  const low = Math.min(1, box.height / (top + bottom || 1));
  const across = [0, (left * narrow) / box.width, 1 - (right * narrow) / box.width, 1];
  const down = [0, (top * low) / box.height, 1 - (bottom * low) / box.height, 1];
  const inPictureX = [0, left / size.width, 1 - right / size.width, 1];
  const inPictureY = [0, top / size.height, 1 - bottom / size.height, 1];
  const first = shape.corners;
  for (let row = 0; row < 4; row++) {
    for (let column = 0; column < 4; column++) {
      shape.corner(
        box.left + box.width * across[column],
        box.top + box.height * down[row],
        picture.u0 + (picture.u1 - picture.u0) * inPictureX[column],
        picture.v0 + (picture.v1 - picture.v0) * inPictureY[row],
      );
    }
  }
  for (let row = 0; row < 3; row++) {
    for (let column = 0; column < 3; column++) {
      const at = first + row * 4 + column;
      shape.quad(at, at + 1, at + 5, at + 4);
    }
  }
}
