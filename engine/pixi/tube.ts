import type { RigTube } from 'jsx';
import { strokeFor } from './palette';
import type { Shape } from './shape';

/** Corners of fewer radians than this look smooth. */
const smooth = 0.05;
const mostSteps = 12;
const capSteps = 3;
/** The sines of a quarter turn in these steps; backwards, the cosines. */
const sines = Float64Array.from({ length: capSteps + 1 }, (_, step) => Math.sin((step / capSteps) * (Math.PI / 2)));

/** The line's middle, point by point, its direction there, and half its width. */
const x: number[] = [];
const y: number[] = [];
const alongX: number[] = [];
const alongY: number[] = [];
const half: number[] = [];
let points = 0;

/**
 * A limb as one smooth line: its joints guide the line, which bends like a hose and so can't gape. `joints` are the
 * first `count` guiding points, x and y in turn; `pixel` is the size of one pixel of the screen.
 */
export function drawTube(
  shape: Shape,
  joints: readonly number[],
  count: number,
  { width, cap, dash }: RigTube,
  row: number,
  pixel: number,
) {
  const stroke = strokeFor(width / pixel);
  // The edge fades over the outermost pixel, half of it outside.
  const wide = (width + pixel) / 2;
  points = 0;
  if (cap === 'round' && !dash) addCap(joints[0], joints[1], joints[2] - joints[0], joints[3] - joints[1], wide, -1);
  trace(joints, count * 2 - 2, wide);
  if (dash) return drawDashes(shape, dash, stroke, row, wide);
  if (cap === 'round') addCap(x[points - 1], y[points - 1], alongX[points - 1], alongY[points - 1], wide, 1);
  drawStrip(shape, 0, stroke, row);
}

function trace(joints: readonly number[], last: number, wide: number) {
  let startX = joints[0];
  let startY = joints[1];
  addPoint(startX, startY, joints[2] - startX, joints[3] - startY, wide);
  for (let i = 2; i < last; i += 2) {
    const inX = joints[i] - startX;
    const inY = joints[i + 1] - startY;
    const outX = (joints[i + 2] - joints[i]) / 2;
    const outY = (joints[i + 3] - joints[i + 1]) / 2;
    const straight = inX * outX + inY * outY;
    const turn = straight > 0 ? Math.abs(inX * outY - inY * outX) / straight : mostSteps;
    const steps = Math.min(mostSteps, Math.ceil(Math.sqrt(turn / smooth)) || 1);
    for (let step = 1; step <= steps; step++) {
      const t = step / steps;
      const way = t * (2 - t);
      const on = t * t;
      addPoint(startX + inX * way + outX * on, startY + inY * way + outY * on, inX * (1 - t) + outX * t, inY * (1 - t) + outY * t, wide);
    }
    startX += inX + outX;
    startY += inY + outY;
  }
  addPoint(joints[last], joints[last + 1], joints[last] - startX, joints[last + 1] - startY, wide);
}

function addPoint(atX: number, atY: number, wayX: number, wayY: number, wide: number) {
  const i = points++;
  const length = Math.sqrt(wayX * wayX + wayY * wayY);
  x[i] = atX;
  y[i] = atY;
  half[i] = wide;
  // Two joints in one place have no direction between them; the one before holds.
  alongX[i] = length > 1e-6 ? wayX / length : i ? alongX[i - 1] : 0;
  alongY[i] = length > 1e-6 ? wayY / length : i ? alongY[i - 1] : 1;
}

/** Half a circle before the line (side -1) or behind it. */
function addCap(atX: number, atY: number, wayX: number, wayY: number, wide: number, side: 1 | -1) {
  const reach = (wide * side) / (Math.sqrt(wayX * wayX + wayY * wayY) || 1);
  for (let step = 1; step <= capSteps; step++) {
    const turn = side > 0 ? step : capSteps + 1 - step;
    const beyond = sines[turn] * reach;
    addPoint(atX + wayX * beyond, atY + wayY * beyond, wayX, wayY, sines[capSteps - turn] * wide);
  }
}

/** All points from one on: two corners across the line at each, joined to the two before. */
function drawStrip(shape: Shape, first: number, stroke: readonly [number, number], row: number) {
  const from = stroke[0];
  const to = stroke[1];
  shape.reserve(shape.corners + 2 * (points - first), shape.triangles + 2 * (points - first - 1));
  const { positions, uvs, indices } = shape;
  let corner = shape.corners;
  let index = shape.triangles * 3;
  for (let i = first; i < points; i++, corner += 2) {
    const acrossX = alongY[i] * half[i];
    const acrossY = alongX[i] * half[i];
    const at = corner * 2;
    positions[at] = x[i] + acrossX;
    positions[at + 1] = y[i] - acrossY;
    positions[at + 2] = x[i] - acrossX;
    positions[at + 3] = y[i] + acrossY;
    uvs[at] = from;
    uvs[at + 1] = row;
    uvs[at + 2] = to;
    uvs[at + 3] = row;
    if (i === first) continue;
    indices[index++] = corner - 2;
    indices[index++] = corner - 1;
    indices[index++] = corner + 1;
    indices[index++] = corner - 2;
    indices[index++] = corner + 1;
    indices[index++] = corner;
  }
  shape.join(corner - shape.corners);
  shape.corners = corner;
  shape.triangles = index / 3;
}

/** Pieces with gaps between them, measured along the line. Their points are put behind those of the line. */
function drawDashes(shape: Shape, dash: string, stroke: readonly [number, number], row: number, wide: number) {
  const [on, off = on] = dash.split(/[ ,]+/).map(Number);
  if (!(on > 0 && off >= 0)) return;
  const whole = points;
  let way = 0;
  let isPiece = true;
  let change = on;
  const add = (i: number, share: number) =>
    addPoint(x[i] + (x[i + 1] - x[i]) * share, y[i] + (y[i + 1] - y[i]) * share, alongX[i], alongY[i], wide);
  const endPiece = () => {
    if (isPiece) drawStrip(shape, whole, stroke, row);
    points = whole;
  };
  add(0, 0);
  for (let i = 0; i < whole - 1; i++) {
    const length = Math.hypot(x[i + 1] - x[i], y[i + 1] - y[i]);
    while (change <= way + length) {
      const share = length > 0 ? (change - way) / length : 1;
      add(i, share);
      endPiece();
      isPiece = !isPiece;
      change += isPiece ? on : off;
      add(i, share);
    }
    way += length;
    add(i, 1);
  }
  endPiece();
}
