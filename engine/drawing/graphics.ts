import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

export interface Outline {
  readonly points: Point[];
  readonly closed: boolean;
}

/** What one `stroke` or `fill` left behind. */
export interface Mark {
  readonly outlines: readonly Outline[];
  readonly color: string;
  /** A fill has none. */
  readonly line?: { width: number; cap: Graphics['lineCap'] };
}

/** A pen in its node's space. A path is laid out first, then stroked, filled or both; what is laid out afterwards is a new one. */
@component('Graphics')
export class Graphics extends Component {
  @stored lineWidth = 2;
  @stored lineCap: 'butt' | 'round' = 'butt';
  @stored strokeColor = '#000000';
  @stored fillColor = '#ffffff';
  /** From back to front. The list only grows; clearing replaces it. */
  marks: Mark[] = [];

  private path: Outline[] = [];
  private isPainted = false;
  private at: Point | null = null;

  moveTo(x: number, y: number): this {
    this.at = { x, y };
    return this.add([this.at], false);
  }

  /** Goes on from where the pen is, also after a stroke. */
  lineTo(x: number, y: number): this {
    if (!this.at) return this.moveTo(x, y);
    if (this.isPainted) this.add([this.at], false);
    this.at = { x, y };
    this.path[this.path.length - 1].points.push(this.at);
    return this;
  }

  polyline(points: readonly Point[]): this {
    this.at = null;
    for (const { x, y } of points) this.lineTo(x, y);
    return this;
  }

  /** x, y is the lower left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    return this.roundRect(x, y, width, height, 0);
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    const r = Math.min(radius, width / 2, height / 2);
    const [left, right, bottom, top] = [x + r, x + width - r, y + r, y + height - r];
    return this.add(
      [...quarter(right, top, r, 0), ...quarter(left, top, r, 1), ...quarter(left, bottom, r, 2), ...quarter(right, bottom, r, 3)],
      true,
    );
  }

  circle(x: number, y: number, radius: number): this {
    return this.add(circleAround(x, y, radius), true);
  }

  stroke(): this {
    return this.paint(this.strokeColor, { width: this.lineWidth, cap: this.lineCap });
  }

  fill(): this {
    return this.paint(this.fillColor);
  }

  clear(): this {
    this.marks = [];
    this.path = [];
    this.at = null;
    return this;
  }

  private add(points: Point[], closed: boolean): this {
    if (this.isPainted) this.path = [];
    this.isPainted = false;
    this.path.push({ points, closed });
    if (closed) this.at = null;
    return this;
  }

  private paint(color: string, line?: Mark['line']): this {
    const outlines = this.path.filter(({ points }) => points.length > (line ? 1 : 2));
    if (outlines.length > 0) this.marks.push({ outlines, color, line });
    this.isPainted = true;
    return this;
  }
}

export const circleAround = (x: number, y: number, radius: number) =>
  [0, 1, 2, 3].flatMap((turns) => quarter(x, y, radius, turns).slice(1));

/** A quarter of a circle, counter-clockwise, fine enough to look round. */
function quarter(x: number, y: number, radius: number, turns: number): Point[] {
  if (radius <= 0) return [{ x, y }];
  const steps = Math.ceil(1.5 * Math.sqrt(radius));
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((turns + i / steps) * Math.PI) / 2;
    return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
  });
}
