import { engine, type Point } from 'engine';

export interface GesturePoint extends Point {
  /** The number of its stroke. */
  ID?: number;
  /** How sharply the line turns there: 0 goes straight on, 1 turns back. */
  angle?: number;
}

type Cloud = Required<GesturePoint>[];

export interface GestureTemplate {
  Name: string;
  Points: Cloud;
}

export interface GestureResult {
  Name: string;
  /** A distance: less is better. */
  Score: number;
  /** Milliseconds that it took. */
  Time: number;
}

const cloudSize = 32;
const builtIn = 16;

/** Tells which template a drawing is most like, as a cloud of points: the $P+ recogniser (Vatavu, 2017). */
export class ToolNumberGesture {
  PointClouds: GestureTemplate[] = [];

  /** Answers with the number of templates of that name. The list of points is changed: it gains some on its own line. */
  AddGesture(name: string, points: GesturePoint[]): number {
    this.PointClouds.push({ Name: name, Points: normalised(points) });
    return this.PointClouds.filter(({ Name }) => Name === name).length;
  }

  /** Without a template the answer is "!". */
  Recognize(points: GesturePoint[]): GestureResult {
    const began = engine.now();
    const cloud = normalised(points);
    let best: Omit<GestureResult, 'Time'> | undefined;
    for (const { Name, Points } of this.PointClouds) {
      const Score = Math.min(cloudDistance(cloud, Points), cloudDistance(Points, cloud));
      if (!best || Score < best.Score) best = { Name, Score };
    }
    return { Name: '!', Score: -1, ...best, Time: engine.now() - began };
  }

  DeleteUserGestures(): number {
    this.PointClouds.splice(builtIn);
    return builtIn;
  }
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
const sum = (numbers: number[]) => numbers.reduce((total, one) => total + one, 0);
const normalised = (points: GesturePoint[]) => withAngles(centred(scaled(resampled(points))));

/** Evenly along the strokes; the jump from one to the next has no length. */
function resampled(points: GesturePoint[]): GesturePoint[] {
  const isJoined = (i: number) => i > 0 && points[i].ID === points[i - 1].ID;
  const interval = sum(points.map((point, i) => (isJoined(i) ? distance(points[i - 1], point) : 0))) / (cloudSize - 1);
  if (interval === 0) return Array(cloudSize).fill(points[0]);
  const even = [points[0]];
  let walked = 0;
  for (let i = 1; i < points.length; i++) {
    if (!isJoined(i)) continue;
    const [from, to] = [points[i - 1], points[i]];
    const step = distance(from, to);
    if (walked + step < interval) {
      walked += step;
      continue;
    }
    const share = (interval - walked) / step;
    const next = { x: from.x + share * (to.x - from.x), y: from.y + share * (to.y - from.y), ID: to.ID };
    even.push(next);
    points.splice(i, 0, next);
    walked = 0;
  }
  // Rounding may leave the last step a hair short.
  if (even.length === cloudSize - 1) even.push(points[points.length - 1]);
  return even;
}

/** Into a unit box, with its proportions. */
function scaled(points: GesturePoint[]): GesturePoint[] {
  const [xs, ys] = [points.map(({ x }) => x), points.map(({ y }) => y)];
  const [left, bottom] = [Math.min(...xs), Math.min(...ys)];
  const size = Math.max(Math.max(...xs) - left, Math.max(...ys) - bottom) || 1;
  return points.map(({ x, y, ID }) => ({ x: (x - left) / size, y: (y - bottom) / size, ID }));
}

function centred(points: GesturePoint[]): GesturePoint[] {
  const middleX = sum(points.map(({ x }) => x)) / points.length;
  const middleY = sum(points.map(({ y }) => y)) / points.length;
  return points.map(({ x, y, ID }) => ({ x: x - middleX, y: y - middleY, ID }));
}

function withAngles(points: GesturePoint[]): Cloud {
  return points.map((point, i) => ({ ...point, ID: point.ID ?? 0, angle: turnAt(points[i - 1], point, points[i + 1]) }));
}

function turnAt(before: Point | undefined, at: Point, after: Point | undefined): number {
  const lengths = before && after ? distance(before, at) * distance(at, after) : 0;
  if (!before || !after || lengths === 0) return 0;
  const cosine = ((after.x - at.x) * (at.x - before.x) + (after.y - at.y) * (at.y - before.y)) / lengths;
  return Math.acos(Math.max(-1, Math.min(1, cosine))) / Math.PI;
}

/** Every point of one counts with its nearest of the other; those of the other that none has chosen count too. */
function cloudDistance(one: Cloud, other: Cloud): number {
  const unmatched = new Set(other);
  let total = 0;
  for (const point of one) {
    const [match, away] = nearest(point, other);
    unmatched.delete(match);
    total += away;
  }
  for (const point of unmatched) total += nearest(point, one)[1];
  return total;
}

function nearest({ x, y, angle }: Cloud[number], cloud: Cloud): [point: Cloud[number], distance: number] {
  let [best, least] = [cloud[0], Number.POSITIVE_INFINITY];
  for (const point of cloud) {
    const squared = (point.x - x) ** 2 + (point.y - y) ** 2 + (point.angle - angle) ** 2;
    if (squared >= least) continue;
    best = point;
    least = squared;
  }
  return [best, Math.sqrt(least)];
}
