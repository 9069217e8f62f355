/**
 * Shows what `engine/drawing` has. Levels load this without a screen too, where PixiJS can't be loaded: so it knows only the
 * library's types, and the view lends it a mesh.
 */
import type { Container } from 'pixi.js';
import { DrawnMask } from '../drawing/drawn-mask';
import { Graphics, type Mark } from '../drawing/graphics';
import { piecesOf } from '../drawing/pieces';
import { PolygonSprite } from '../drawing/polygon-sprite';
import { triangulate } from '../drawing/triangulate';
import type { Point } from '../node/geometry';
import { type Means, Part, rareParts } from './part';
import type { Picture } from './pictures';
import type { Surface } from './surface';

abstract class SurfacePart<Shown> extends Part {
  protected readonly surface: Surface;

  constructor(
    protected readonly shown: Shown,
    box: Container,
    behind: readonly Part[],
    protected readonly means: Means,
  ) {
    super(box, behind);
    this.surface = means.newSurface();
    this.show(this.surface.mesh);
  }

  override destroy() {
    super.destroy();
    this.surface.destroy();
  }

  protected addPolygon(polygon: readonly Point[], inTexture: (corner: Point) => [u: number, v: number]) {
    const { shape } = this.surface;
    const first = shape.corners;
    for (const corner of polygon) shape.corner(corner.x, -corner.y, ...inTexture(corner));
    const triangles = triangulate(polygon);
    for (let i = 0; i < triangles.length; i += 3) shape.triangle(first + triangles[i], first + triangles[i + 1], first + triangles[i + 2]);
  }
}

/** Adds only the marks that are new: a rubbing finger leaves hundreds. */
abstract class MarksPart<Shown> extends SurfacePart<Shown> {
  private marks: readonly Mark[] | null = null;
  private count = 0;
  private readonly rows = new Map<string, number>();

  protected follow({ marks }: Graphics) {
    const { palette } = this.means;
    // A full palette gives its rows away anew.
    for (const [colour, row] of this.rows) if (palette.rowOf(colour) !== row) this.marks = null;
    if (marks === this.marks && marks.length === this.count) return;
    if (marks !== this.marks) {
      this.surface.shape.clear();
      this.rows.clear();
      this.count = 0;
    }
    for (const mark of marks.slice(this.count)) {
      const row = palette.rowOf(mark.color);
      this.rows.set(mark.color, row);
      for (const piece of piecesOf(mark)) this.addPolygon(piece, () => [palette.solid, row]);
    }
    this.marks = marks;
    this.count = marks.length;
    this.surface.show();
  }
}

class GraphicsPart extends MarksPart<Graphics> {
  update() {
    this.follow(this.shown);
    this.surface.mesh.visible = this.shown.enabled;
  }
}

class DrawnMaskPart extends MarksPart<DrawnMask> {
  private inverted = false;

  update() {
    const { inside } = this.means;
    const { enabled, inverted, graphics } = this.shown;
    const { mesh } = this.surface;
    this.follow(graphics);
    mesh.visible = enabled;
    if (enabled === !!inside.mask && inverted === this.inverted) return;
    this.inverted = inverted;
    inside.mask = null;
    if (enabled) inside.setMask({ mask: mesh, inverse: inverted });
  }

  override destroy() {
    this.means.inside.mask = null;
    super.destroy();
  }
}

class PolygonPart extends SurfacePart<PolygonSprite> {
  private picture: Picture | null = null;
  private polygon: readonly Point[] = [];

  update() {
    const { frame, polygon, enabled, node } = this.shown;
    const { mesh, shape } = this.surface;
    const picture = frame && enabled ? this.means.pictures.find(frame) : null;
    mesh.visible = picture !== null;
    this.tint(mesh, node.color);
    if (!frame || !picture || (picture === this.picture && polygon === this.polygon)) return;
    this.picture = picture;
    this.polygon = polygon;
    const { u0, v0, u1, v1, sheet } = picture;
    mesh.texture = sheet;
    shape.clear();
    this.addPolygon(polygon, ({ x, y }) => [u0 + (u1 - u0) * (0.5 + x / frame.width), v0 + (v1 - v0) * (0.5 - y / frame.height)]);
    this.surface.show();
  }
}

rareParts.push(
  { kind: Graphics, make: (shown, ...place) => new GraphicsPart(shown as Graphics, ...place) },
  { kind: DrawnMask, make: (shown, ...place) => new DrawnMaskPart(shown as DrawnMask, ...place) },
  { kind: PolygonSprite, make: (shown, ...place) => new PolygonPart(shown as PolygonSprite, ...place) },
);
