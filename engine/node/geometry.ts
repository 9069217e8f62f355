export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** x, y is the lower left corner. */
export interface Rect extends Point, Size {}

/** By the even-odd rule; four equal corners hold no point. */
export function pointInPolygon(point: Point, polygon: readonly Point[]): boolean {
  let inside = false;
  polygon.forEach((to, i) => {
    const from = polygon[(i + polygon.length - 1) % polygon.length];
    if (from.y > point.y !== to.y > point.y && point.x < ((from.x - to.x) * (point.y - to.y)) / (from.y - to.y) + to.x) inside = !inside;
  });
  return inside;
}

/** Touching edges count. */
export const rectsMeet = (one: Rect, other: Rect): boolean =>
  one.x <= other.x + other.width && other.x <= one.x + one.width && one.y <= other.y + other.height && other.y <= one.y + one.height;

/** Whether they share any area: a corner of one lies in the other, or their edges cross. */
export function rectMeetsPolygon(rect: Rect, polygon: readonly Point[]): boolean {
  const { x, y, width, height } = rect;
  const corners = [
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ];
  const inRect = (point: Point) => point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
  if (polygon.some(inRect) || corners.some((corner) => pointInPolygon(corner, polygon))) return true;
  return polygon.some((from, i) => {
    const to = polygon[(i + 1) % polygon.length];
    return corners.some((corner, j) => edgesCross(from, to, corner, corners[(j + 1) % 4]));
  });
}

const side = (from: Point, to: Point, point: Point) =>
  Math.sign((to.x - from.x) * (point.y - from.y) - (to.y - from.y) * (point.x - from.x));

const edgesCross = (a: Point, b: Point, c: Point, d: Point) => side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0;
