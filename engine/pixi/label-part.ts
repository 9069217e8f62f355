import { CanvasSource, type Container, DOMAdapter, Sprite, Texture } from 'pixi.js';
import type { Label } from '../view/label';
import { Part, sameList } from './part';
import { paperOf, write } from './write';

/** Larger pictures are not sure to fit into a phone's graphics card. */
const longest = 4096;
/** A label that grows is drawn anew only at these sizes. */
const steps = [1, 1.5, 2, 3, 4];
/** Sizes go in steps of so many units, so that a running number seldom needs another texture. */
const grain = 16;
const grained = (length: number) => Math.ceil(length / grain) * grain;

/** A text as a picture of its own, drawn with as many pixels as the screen gives it. */
export class LabelPart extends Part<Sprite> {
  private resolution = 0;
  private version = -1;
  private look: unknown[] = [];

  constructor(
    box: Container,
    behind: readonly Part[],
    private readonly label: Label,
    /** Pixels of the screen for a unit of the world. */
    private readonly pixels: () => number,
  ) {
    super(box, behind);
  }

  update(density: number) {
    const { label } = this;
    const shown = label.enabled && label.text !== '';
    if (this.display) this.display.visible = shown;
    if (!shown) return;
    const { node, layout, outline, outlineColor, outlineWidth, alignX, overflow } = label;
    const pixels = this.pixels();
    const resolution = pixels * (steps.find((step) => step * pixels > density * 0.95) ?? steps[steps.length - 1]);
    const look = [layout, node.color, outline, outlineColor, outlineWidth, alignX, overflow === 'clip' && `${node.width} ${node.height}`];
    const same = sameList(look, this.look) && resolution <= this.resolution;
    if (!same) {
      this.look = look;
      this.resolution = resolution;
      this.draw();
    }
    if (!same || node.version !== this.version) this.place();
    this.version = node.version;
  }

  override destroy() {
    const texture = this.display?.texture;
    super.destroy();
    texture?.destroy(true);
  }

  private draw() {
    const paper = paperOf(this.label);
    const [width, height] = [grained(paper.width), grained(paper.height)];
    const resolution = Math.min(this.resolution, longest / width, longest / height);
    const source = this.paper(width, height, resolution);
    const pen = source.context2D;
    pen.setTransform(1, 0, 0, 1, 0, 0);
    pen.clearRect(0, 0, source.pixelWidth, source.pixelHeight);
    write(pen, this.label, paper, resolution);
    source.update();
  }

  private paper(width: number, height: number, resolution: number): CanvasSource {
    if (!this.display) {
      const resource = DOMAdapter.get().createCanvas(Math.round(width * resolution), Math.round(height * resolution));
      const source = new CanvasSource({ resource, resolution });
      this.show(new Sprite(new Texture({ source, dynamic: true })));
      return source;
    }
    const source = this.display.texture.source as CanvasSource;
    // The graphics card is told of the new size at once, and must not find the old canvas.
    const [across, upright] = [Math.round(width * resolution), Math.round(height * resolution)];
    if (source.pixelWidth !== across || source.pixelHeight !== upright) Object.assign(source.resource, { width: across, height: upright });
    source.resize(width, height, resolution);
    return source;
  }

  private place() {
    const { node } = this.label;
    const { left, top } = paperOf(this.label);
    this.display?.position.set(left - node.anchorX * node.width, top - (1 - node.anchorY) * node.height);
    if (this.display) this.display.alpha = node.colorAlpha / 255;
  }
}
