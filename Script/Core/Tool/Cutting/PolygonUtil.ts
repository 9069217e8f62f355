import { type Point, pointInPolygon } from 'engine';

/** A corner of an outline, or a place where a line crosses it. */
interface Stop extends Point {
  /** The other end of the cut that begins here. */
  across?: Stop;
}

const tiny = 1e-6;

export class PolygonUtil {
  static cross(x1: number, y1: number, x2: number, y2: number) {
    return x1 * y2 - x2 * y1;
  }

  static dot(x1: number, y1: number, x2: number, y2: number) {
    return x1 * x2 + y1 * y2;
  }

  /** Positive if c lies left of the way from a to b. */
  static ab_cross_ac(a: Point, b: Point, c: Point) {
    return PolygonUtil.cross(b.x - a.x, b.y - a.y, c.x - a.x, c.y - a.y);
  }

  /** 0 inside, -1 outside. */
  static relationPointToPolygon(point: Point, polygon: readonly Point[]) {
    return pointInPolygon(point, polygon) ? 0 : -1;
  }

  /** The pieces, or none if it stays whole. A cut counts only where it goes from edge to edge. */
  static lineCutPolygon(p1: Point, p2: Point, polygon: readonly Point[]): Point[][] {
    const { ring, crossings } = crossed(p1, p2, polygon);
    const along = ({ x, y }: Point) => PolygonUtil.dot(x - p1.x, y - p1.y, p2.x - p1.x, p2.y - p1.y);
    crossings.sort((a, b) => along(a) - along(b));
    // Along the line, the polygon is entered and left by turns.
    for (let i = 0; i < crossings.length; i += 2) {
      const [entry, exit] = [crossings[i], crossings[i + 1]];
      if (along(entry) >= -tiny && along(exit) <= along(p2) + tiny) [entry.across, exit.across] = [exit, entry];
    }
    const pieces = piecesOf(ring).filter((piece) => area(piece) > tiny);
    return pieces.length > 1 ? pieces : [];
  }
}

/** The outline, with a stop wherever the endless line through both points crosses it. */
function crossed(p1: Point, p2: Point, polygon: readonly Point[]) {
  const ring: Stop[] = [];
  const crossings: Stop[] = [];
  for (const [i, from] of polygon.entries()) {
    const to = polygon[(i + 1) % polygon.length];
    const [here, there] = [from, to].map((corner) => PolygonUtil.ab_cross_ac(p1, p2, corner));
    ring.push({ ...from });
    if (here > 0 === there > 0) continue;
    const share = here / (here - there);
    const crossing = { x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share };
    ring.push(crossing);
    crossings.push(crossing);
  }
  return { ring, crossings };
}

/** Walks along the outline, and takes every cut that it meets. */
function piecesOf(ring: Stop[]): Point[][] {
  const unwalked = new Set(ring);
  const pieces: Point[][] = [];
  for (const first of unwalked) {
    const piece: Point[] = [];
    for (let stop = first; unwalked.delete(stop); ) {
      const next = ring[(ring.indexOf(stop) + 1) % ring.length];
      piece.push(stop);
      if (next.across) piece.push(next);
      stop = next.across ?? next;
    }
    pieces.push(withoutTwins(piece).map(({ x, y }) => ({ x, y })));
  }
  return pieces;
}

/** A cut through a corner leaves it twice. */
const withoutTwins = (piece: Point[]) =>
  piece.filter(({ x, y }, i) => {
    const next = piece[(i + 1) % piece.length];
    return Math.hypot(next.x - x, next.y - y) > tiny;
  });

export const area = (polygon: readonly Point[]) =>
  Math.abs(polygon.reduce((sum, from, i) => sum + PolygonUtil.ab_cross_ac(polygon[0], from, polygon[(i + 1) % polygon.length]), 0)) / 2;
