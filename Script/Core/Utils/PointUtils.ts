/*
 * Converts between angles, vectors and distances on plain x and y pairs. The methods build on one
 * another: an angle becomes radians, then a unit vector, which is scaled to a length. Nothing is
 * stored and no input is changed.
 */
import { log, type Point, type Rect } from 'engine';

/** Small vector arithmetic. Angles in degrees run counter-clockwise from the positive x axis. */
export class PointUtils {
  static angle2Radian(degrees: number) {
    return (degrees / 180) * Math.PI;
  }

  static radian2Angle(radians: number) {
    return (180 / Math.PI) * radians;
  }

  /**
   * The result lies between -180 and 180: (0, 1) gives 90 and (0, -1) gives -90, not 270.
   */
  static getAngleByVector({ x, y }: Point) {
    return PointUtils.radian2Angle(Math.atan2(y, x));
  }

  static getUnitVectorByAngle(degrees: number): Point {
    return PointUtils.createVectorByRadian(PointUtils.angle2Radian(degrees));
  }

  static angle2VectorUnit(degrees: number): Point {
    return PointUtils.getUnitVectorByAngle(degrees);
  }

  static createVectorByRadian(radians: number): Point {
    return { x: Math.cos(radians), y: Math.sin(radians) };
  }

  static getVectorByAngleAndLen(degrees: number, length: number): Point {
    return PointUtils.extendVector(PointUtils.getUnitVectorByAngle(degrees), length);
  }

  static getVector(a: Point, b: Point): Point {
    return { x: b.x - a.x, y: b.y - a.y };
  }

  static extendVector({ x, y }: Point, factor: number): Point {
    return { x: x * factor, y: y * factor };
  }

  static extendVectorToLen(vector: Point, length: number): Point {
    return PointUtils.extendVector(PointUtils.vectorToVectorUnit(vector), length);
  }

  /** A vector without length has no direction and stays as it is. */
  static vectorToVectorUnit(vector: Point): Point {
    const length = Math.hypot(vector.x, vector.y);
    return length ? PointUtils.extendVector(vector, 1 / length) : { x: 0, y: 0 };
  }

  /** The squared distance: enough to compare by, and cheap. */
  static calSimpleDistance(a: Point, b: Point) {
    return (a.x - b.x) ** 2 + (a.y - b.y) ** 2;
  }

  /**
   * The average of the points, not the middle of their outline: (0, 0), (0, 0) and (3, 3) give (1,
   * 1).
   */
  static calMidPoint(points: readonly Point[]): Point {
    if (!points.length) return { x: 0, y: 0 };
    const sum = points.reduce((all, { x, y }) => ({ x: all.x + x, y: all.y + y }), { x: 0, y: 0 });
    return PointUtils.extendVector(sum, 1 / points.length);
  }

  static getMaxRectFromPointList(points: readonly Point[]): Rect {
    // The extreme starting values give way to the first point. (1, 5) and (4, 2) end as x 1, y 2,
    // width 3, height 3.
    const low = { x: Number.MAX_SAFE_INTEGER, y: Number.MAX_SAFE_INTEGER };
    const high = { x: -Number.MAX_SAFE_INTEGER, y: -Number.MAX_SAFE_INTEGER };
    for (const { x, y } of points) {
      low.x = Math.min(low.x, x);
      low.y = Math.min(low.y, y);
      high.x = Math.max(high.x, x);
      high.y = Math.max(high.y, y);
    }
    return { ...low, width: high.x - low.x, height: high.y - low.y };
  }

  static getCirclePointsList(center: Point, radius: number, count: number): Point[] {
    // The first point lies at angle 0 and is not repeated at the end: a count of 4 gives 0, 90,
    // 180 and 270 degrees.
    return Array.from({ length: count }, (_, i) => {
      const { x, y } = PointUtils.createVectorByRadian((2 * Math.PI * i) / count);
      return { x: center.x + x * radius, y: center.y + y * radius };
    });
  }

  /**
   * The sign of the dot product decides: true below 90 degrees, false at a right angle or for a
   * zero vector.
   */
  static isSameDirection(a: Point, b: Point) {
    return a.x * b.x + a.y * b.y > 0;
  }

  /** How far a position has come from start towards end. */
  static getCurPosPercent(position: Point, start: Point, end: Point): number | undefined {
    const { x: dx, y: dy } = PointUtils.getVector(start, end);
    // An axis without distance divides by zero here, so the quotients are used only after dx and
    // dy are tested.
    const byX = (position.x - start.x) / dx;
    const byY = (position.y - start.y) / dy;
    // The axis that lags behind counts: from (0, 0) to (10, 20), position (5, 5) gives 0.25, not
    // 0.5. Nothing is clamped, so results below 0 or above 1 can come out.
    if (dx && dy) return Math.min(byX, byY);
    if (dx) return byX;
    if (dy) return byY;
    log.error('getCurPosPercent - direction为none');
    return undefined;
  }
}
