import { component, type Point, type TouchEvent } from 'engine';
import { Graphics } from 'engine/drawing';

/** Points nearer than this to the last are only a trembling. */
const leastStep = 4;

/** Draws what a finger writes on its node, and emits "draw-start", "draw-move" and "draw-end" there. */
@component('ToolTouchGraphics')
export class ToolTouchGraphics extends Graphics {
  /** The stroke under way, or the last one. */
  _curRoundPoints: Point[] = [];
  _allDrawPoints: Point[][] = [];

  override onLoad() {
    this.node.on('touchstart', this.begin, this);
    this.node.on('touchmove', this.follow, this);
    this.node.on('touchend', this.end, this);
  }

  getTrailPoints(): Point[] {
    return this._curRoundPoints;
  }

  removeRecord() {
    this._curRoundPoints = [];
    this._allDrawPoints = [];
    this.clear();
  }

  draw(points: readonly Point[]) {
    this.polyline(points).stroke();
  }

  /** Both ends included. */
  range(from: number, to: number, step = 1): number[] {
    return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
  }

  private begin(event: TouchEvent) {
    this._curRoundPoints = [];
    this._allDrawPoints.push(this._curRoundPoints);
    this.follow(event);
  }

  private follow({ location }: TouchEvent) {
    this._drawGraphics(this.node.toLocal(location));
  }

  private end(event: TouchEvent) {
    this.follow(event);
    this.node.emit('draw-end', this);
  }

  _drawGraphics(point: Point) {
    const { x, y } = point;
    const last = this._curRoundPoints.at(-1);
    if (last && ((x === 0 && y === 0) || Math.hypot(x - last.x, y - last.y) < leastStep)) return;
    this._curRoundPoints.push(point);
    if (last) this.lineTo(x, y).stroke();
    else this.moveTo(x, y);
    this.node.emit(last ? 'draw-move' : 'draw-start', this);
  }
}
