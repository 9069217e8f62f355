import type { RigTube } from 'jsx';
import { Palette } from './palette';
import type { Shape } from './shape';

/** Samples on each bend of a limb, and on each half of a round end. */
const bendSteps = 5;
const capSteps = 4;

/** The middle of the line, point by point: place, direction, way covered so far. */
const line = { x: [] as number[], y: [] as number[], alongX: [] as number[], alongY: [] as number[], way: [] as number[], length: 0 };

/**
 * A limb as one smooth line: its joints guide the line, which bends like a hose and so can't gape. `joints` are the
 * guiding points, x and y in turn; `soft` is how wide the edge fades, one pixel of the screen.
 */
export function drawTube(shape: Shape, joints: readonly number[], { width, cap, dash }: RigTube, row: number, soft: number) {
  trace(joints);
  const stroke = new Stroke(shape, row, width / 2, soft);
  const total = line.way[line.length - 1];
  if (!dash) return stroke.draw(0, total, cap === 'round');
  const [on, off = on] = dash.split(/[ ,]+/).map(Number);
  if (!(on + off > 0)) return stroke.draw(0, total, false);
  for (let from = 0; from < total; from += on + off) stroke.draw(from, Math.min(total, from + on), cap === 'round');
}

function trace(joints: readonly number[]) {
  line.length = 0;
  const last = joints.length - 2;
  let x = joints[0];
  let y = joints[1];
  addPoint(x, y, joints[2] - x, joints[3] - y);
  for (let i = 2; i < last; i += 2) {
    const guideX = joints[i];
    const guideY = joints[i + 1];
    const endX = (guideX + joints[i + 2]) / 2;
    const endY = (guideY + joints[i + 3]) / 2;
    for (let step = 1; step <= bendSteps; step++) {
      const t = step / bendSteps;
      const s = 1 - t;
      addPoint(
        s * s * x + 2 * s * t * guideX + t * t * endX,
        s * s * y + 2 * s * t * guideY + t * t * endY,
        s * (guideX - x) + t * (endX - guideX),
        s * (guideY - y) + t * (endY - guideY),
      );
    }
    x = endX;
    y = endY;
  }
  addPoint(joints[last], joints[last + 1], joints[last] - x, joints[last + 1] - y);
}

function addPoint(x: number, y: number, alongX: number, alongY: number) {
  const i = line.length++;
  const length = Math.hypot(alongX, alongY);
  line.x[i] = x;
  line.y[i] = y;
  // Two joints in one place have no direction between them; the one before holds.
  line.alongX[i] = length > 1e-6 ? alongX / length : i ? line.alongX[i - 1] : 0;
  line.alongY[i] = length > 1e-6 ? alongY / length : i ? line.alongY[i - 1] : 1;
  line.way[i] = i ? line.way[i - 1] + Math.hypot(x - line.x[i - 1], y - line.y[i - 1]) : 0;
}

/** A band of cuts across the line; each cut has a clear and a full corner on either side. */
class Stroke {
  private before = -1;

  constructor(
    private readonly shape: Shape,
    private readonly row: number,
    private readonly half: number,
    private readonly soft: number,
  ) {}

  draw(from: number, to: number, round: boolean) {
    this.before = -1;
    let i = 0;
    while (i < line.length - 1 && line.way[i + 1] <= from) i++;
    this.end(i, from, -1, round);
    for (i++; i < line.length && line.way[i] < to; i++) {
      if (line.way[i] > from) this.cut(line.x[i], line.y[i], line.alongX[i], line.alongY[i], this.half, Palette.full);
    }
    this.end(Math.min(i, line.length - 1) - 1, to, 1, round);
  }

  /** The first (side -1) or last cuts, at a place on the way from point i to the next. */
  private end(i: number, way: number, side: 1 | -1, round: boolean) {
    const start = Math.max(0, i);
    const span = line.way[start + 1] - line.way[start];
    const share = span > 0 ? (way - line.way[start]) / span : 0;
    const x = line.x[start] + (line.x[start + 1] - line.x[start]) * share;
    const y = line.y[start] + (line.y[start + 1] - line.y[start]) * share;
    const near = share > 0.5 ? start + 1 : start;
    const alongX = line.alongX[near];
    const alongY = line.alongY[near];
    const beyond = (distance: number, half: number, tone: number) =>
      this.cut(x + alongX * distance * side, y + alongY * distance * side, alongX, alongY, half, tone);
    if (!round) {
      const edge = this.soft / 2;
      const clear = side > 0 ? 1 : 0;
      for (let step = 0; step < 2; step++) {
        if (step === clear) beyond(edge, this.half, Palette.clear);
        else beyond(-edge, this.half, Palette.full);
      }
      return;
    }
    for (let step = 0; step <= capSteps; step++) {
      const turn = ((side > 0 ? step : capSteps - step) / capSteps) * (Math.PI / 2);
      beyond(Math.sin(turn) * this.half, Math.cos(turn) * this.half, Palette.full);
    }
  }

  private cut(x: number, y: number, alongX: number, alongY: number, half: number, tone: number) {
    const { shape, row, soft } = this;
    const outer = half + soft / 2;
    const inner = Math.max(0, half - soft / 2);
    const first = shape.corner(x + alongY * outer, y - alongX * outer, Palette.clear, row);
    shape.corner(x + alongY * inner, y - alongX * inner, tone, row);
    shape.corner(x - alongY * inner, y + alongX * inner, tone, row);
    shape.corner(x - alongY * outer, y + alongX * outer, Palette.clear, row);
    const { before } = this;
    this.before = first;
    if (before < 0) return;
    for (let lane = 0; lane < 3; lane++) shape.quad(before + lane, before + lane + 1, first + lane + 1, first + lane);
  }
}
