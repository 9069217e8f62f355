import { type Container, Texture } from 'pixi.js';
import type { Mask } from '../view/mask';
import { Part } from './part';
import { Surface } from './surface';

const ellipseCorners = 64;

/** Shows the node's children only where the node itself lies. */
export class MaskPart extends Part {
  private readonly surface = new Surface(Texture.WHITE);
  private version = -1;
  private shape = '';

  constructor(
    box: Container,
    behind: readonly Part[],
    /** Holds the children. */
    private readonly inside: Container,
    private readonly mask: Mask,
  ) {
    super(box, behind);
    this.show(this.surface.mesh);
  }

  update() {
    const { mask, inside, surface } = this;
    const { enabled, shape, node } = mask;
    // While it masks, PixiJS does not draw it; while it does not, it must not show either.
    surface.mesh.visible = enabled;
    if (enabled !== !!inside.mask) inside.mask = enabled ? surface.mesh : null;
    if (node.version === this.version && shape === this.shape) return;
    this.version = node.version;
    this.shape = shape;
    const { width, height, anchorX, anchorY } = node;
    this.draw((0.5 - anchorX) * width, (anchorY - 0.5) * height, width / 2, height / 2);
  }

  override destroy() {
    this.inside.mask = null;
    super.destroy();
    this.surface.destroy();
  }

  private draw(x: number, y: number, halfWidth: number, halfHeight: number) {
    const { shape } = this.surface;
    shape.clear();
    const corners = this.shape === 'ellipse' ? ellipseCorners : 4;
    const reach = corners === 4 ? Math.SQRT2 : 1;
    for (let i = 0; i < corners; i++) {
      const angle = ((i + 0.5) / corners) * Math.PI * 2;
      shape.corner(x + Math.cos(angle) * reach * halfWidth, y + Math.sin(angle) * reach * halfHeight, 0, 0);
      if (i > 1) shape.triangle(0, i - 1, i);
    }
    this.surface.show();
  }
}
