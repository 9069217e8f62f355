import type { Point, Rect } from './geometry';

const radians = Math.PI / 180;

/** How a node is drawn for a moment apart from where it is. Nothing else knows of it: neither scripts nor fingers. */
export interface Sway {
  /** Away from its place, in the parent's units. */
  x: number;
  y: number;
  /** Further turned and stretched, about a point of the node's own space. */
  angle: number;
  scaleX: number;
  scaleY: number;
  about: Point;
}

/**
 * Where a node lies, how large it is, and the way from its own space to the world and back. The world matrix is kept
 * until something above changes; a stale place has only stale places below it.
 */
export abstract class Place {
  /** Grows with every change of what is seen of this node itself, for drawing and layout to compare. */
  version = 0;

  protected above: Place | null = null;
  protected abstract below: readonly Place[];

  private stale = true;
  private a = 1;
  private b = 0;
  private c = 0;
  private d = 1;
  private tx = 0;
  private ty = 0;

  private ownX = 0;
  private ownY = 0;
  private ownAngle = 0;
  private cos = 1;
  private sin = 0;
  private ownScaleX = 1;
  private ownScaleY = 1;
  private ownWidth = 0;
  private ownHeight = 0;
  private ownAnchorX = 0.5;
  private ownAnchorY = 0.5;
  private ownSway: Sway | null = null;

  get x() {
    return this.ownX;
  }

  set x(x: number) {
    if (x === this.ownX) return;
    this.ownX = x;
    this.moved();
  }

  get y() {
    return this.ownY;
  }

  set y(y: number) {
    if (y === this.ownY) return;
    this.ownY = y;
    this.moved();
  }

  /** Any number of turns, counter-clockwise. */
  get angle() {
    return this.ownAngle;
  }

  set angle(degrees: number) {
    if (degrees === this.ownAngle) return;
    this.ownAngle = degrees;
    // Quarter turns are exact, so that edges stay where they belong.
    const quarter = degrees % 90 === 0 ? (((degrees / 90) % 4) + 4) % 4 : -1;
    this.cos = quarter < 0 ? Math.cos(degrees * radians) : quarter === 0 ? 1 : quarter === 2 ? -1 : 0;
    this.sin = quarter < 0 ? Math.sin(degrees * radians) : quarter === 1 ? 1 : quarter === 3 ? -1 : 0;
    this.moved();
  }

  get scaleX() {
    return this.ownScaleX;
  }

  set scaleX(scale: number) {
    if (scale === this.ownScaleX) return;
    this.ownScaleX = scale;
    this.moved();
  }

  get scaleY() {
    return this.ownScaleY;
  }

  set scaleY(scale: number) {
    if (scale === this.ownScaleY) return;
    this.ownScaleY = scale;
    this.moved();
  }

  get width() {
    return this.ownWidth;
  }

  set width(width: number) {
    if (width === this.ownWidth) return;
    this.ownWidth = width;
    this.version++;
  }

  get height() {
    return this.ownHeight;
  }

  set height(height: number) {
    if (height === this.ownHeight) return;
    this.ownHeight = height;
    this.version++;
  }

  get anchorX() {
    return this.ownAnchorX;
  }

  set anchorX(anchor: number) {
    if (anchor === this.ownAnchorX) return;
    this.ownAnchorX = anchor;
    this.version++;
  }

  get anchorY() {
    return this.ownAnchorY;
  }

  set anchorY(anchor: number) {
    if (anchor === this.ownAnchorY) return;
    this.ownAnchorY = anchor;
    this.version++;
  }

  get sway() {
    return this.ownSway;
  }

  set sway(sway: Sway | null) {
    if (sway === this.ownSway) return;
    this.ownSway = sway;
    this.version++;
  }

  /** The same quantity as `angle` with the opposite sign. */
  get rotation() {
    return this.ownAngle === 0 ? 0 : -this.ownAngle;
  }

  set rotation(degrees: number) {
    this.angle = -degrees;
  }

  /** Sets both scales, reads the horizontal one. */
  get scale() {
    return this.ownScaleX;
  }

  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** A copy; assign to move. */
  get position(): Point {
    return { x: this.ownX, y: this.ownY };
  }

  set position(point: Point) {
    this.setPosition(point);
  }

  setPosition(x: number | Point, y = 0): void {
    if (typeof x === 'object') {
      this.x = x.x;
      this.y = x.y;
    } else {
      this.x = x;
      this.y = y;
    }
  }

  setContentSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  /** From here to the world; a node's own space has its origin at its anchor. */
  toWorld(local: Point): Point {
    this.refresh();
    return { x: this.a * local.x + this.c * local.y + this.tx, y: this.b * local.x + this.d * local.y + this.ty };
  }

  /** A node squeezed to nothing has one place only: its origin. */
  toLocal(world: Point): Point {
    this.refresh();
    const area = this.a * this.d - this.b * this.c;
    if (area === 0) return { x: 0, y: 0 };
    const x = world.x - this.tx;
    const y = world.y - this.ty;
    return { x: (this.d * x - this.c * y) / area, y: (this.a * y - this.b * x) / area };
  }

  get worldPosition(): Point {
    this.refresh();
    return { x: this.tx, y: this.ty };
  }

  /** True corners in the world: top left, top right, bottom right, bottom left. */
  corners(): [Point, Point, Point, Point] {
    const left = -this.ownAnchorX * this.ownWidth;
    const bottom = -this.ownAnchorY * this.ownHeight;
    const right = left + this.ownWidth;
    const top = bottom + this.ownHeight;
    return [
      this.toWorld({ x: left, y: top }),
      this.toWorld({ x: right, y: top }),
      this.toWorld({ x: right, y: bottom }),
      this.toWorld({ x: left, y: bottom }),
    ];
  }

  /** The touch rectangle: size, anchor, every scale and rotation above it. Edges count. */
  contains(world: Point): boolean {
    this.refresh();
    if (this.a * this.d - this.b * this.c === 0 || this.ownWidth <= 0 || this.ownHeight <= 0) return false;
    const { x, y } = this.toLocal(world);
    const slack = 1e-6;
    const fromLeft = x + this.ownAnchorX * this.ownWidth;
    const fromBottom = y + this.ownAnchorY * this.ownHeight;
    return fromLeft >= -slack && fromBottom >= -slack && fromLeft <= this.ownWidth + slack && fromBottom <= this.ownHeight + slack;
  }

  /** Axis-aligned, in the parent's space. */
  boundingBox(): Rect {
    const left = -this.ownAnchorX * this.ownWidth * this.ownScaleX;
    const bottom = -this.ownAnchorY * this.ownHeight * this.ownScaleY;
    const right = left + this.ownWidth * this.ownScaleX;
    const top = bottom + this.ownHeight * this.ownScaleY;
    const turned = (x: number, y: number) => ({ x: this.cos * x - this.sin * y + this.ownX, y: this.sin * x + this.cos * y + this.ownY });
    return boxAround([turned(left, bottom), turned(right, bottom), turned(right, top), turned(left, top)]);
  }

  /** The same box through the parent's world transform. */
  boundingBoxToWorld(): Rect {
    const { x, y, width, height } = this.boundingBox();
    const { above } = this;
    if (!above) return { x, y, width, height };
    return boxAround([
      above.toWorld({ x, y }),
      above.toWorld({ x: x + width, y }),
      above.toWorld({ x: x + width, y: y + height }),
      above.toWorld({ x, y: y + height }),
    ]);
  }

  /** The way to the world has changed for this place and all below. */
  protected displaced() {
    if (this.stale) return;
    this.stale = true;
    for (const place of this.below) place.displaced();
  }

  private moved() {
    this.version++;
    if (!this.stale) this.displaced();
  }

  private refresh() {
    if (!this.stale) return;
    this.stale = false;
    const a = this.cos * this.ownScaleX;
    const b = this.sin * this.ownScaleX;
    const c = -this.sin * this.ownScaleY;
    const d = this.cos * this.ownScaleY;
    const { above } = this;
    if (above === null) {
      this.a = a;
      this.b = b;
      this.c = c;
      this.d = d;
      this.tx = this.ownX;
      this.ty = this.ownY;
      return;
    }
    above.refresh();
    this.a = above.a * a + above.c * b;
    this.b = above.b * a + above.d * b;
    this.c = above.a * c + above.c * d;
    this.d = above.b * c + above.d * d;
    this.tx = above.a * this.ownX + above.c * this.ownY + above.tx;
    this.ty = above.b * this.ownX + above.d * this.ownY + above.ty;
  }
}

function boxAround(points: readonly Point[]): Rect {
  const xs = points.map((point) => point.x);
  const ys = points.map((point) => point.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
