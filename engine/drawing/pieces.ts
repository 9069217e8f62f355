import type { Point } from '../node/geometry';
import { circleAround, type Mark, type Outline } from './graphics';

/** The polygons that a mark is made of: a line is a strip for each stretch, and a disc wherever it bends. */
export function piecesOf({ outlines, line }: Mark): (readonly Point[])[] {
  return line
    ? outlines.flatMap((outline) => stroked(outline, line.width / 2, line.cap === 'round'))
    : outlines.map(({ points }) => points);
}

function stroked({ points, closed }: Outline, reach: number, hasCaps: boolean): Point[][] {
  const way = closed ? [...points, points[0]] : points;
  const bends = closed || hasCaps ? points : points.slice(1, -1);
  return [...way.slice(1).map((to, i) => strip(way[i], to, reach)), ...bends.map(({ x, y }) => circleAround(x, y, reach))];
}

function strip(from: Point, to: Point, reach: number): Point[] {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  if (length === 0) return [];
  const beside = ({ x, y }: Point, side: number) => ({
    x: x + (side * reach * (from.y - to.y)) / length,
    y: y + (side * reach * (to.x - from.x)) / length,
  });
  return [beside(from, 1), beside(to, 1), beside(to, -1), beside(from, -1)];
}
