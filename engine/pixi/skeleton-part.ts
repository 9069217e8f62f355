import { Container, type Texture } from 'pixi.js';
import type { Figure, FigureSlot } from '../rig/figure';
import type { Pose } from '../rig/pose';
import type { Skeleton } from '../rig/skeleton';
import type { Palette } from './palette';
import { Part } from './part';
import type { Picture, Pictures } from './pictures';
import { Surface } from './surface';
import { drawTube } from './tube';

/**
 * A figure as a few surfaces: slots that follow one another and take their pixels from one texture share one. A moving
 * figure so costs little, and a face that changes sets up nothing anew.
 */
export class SkeletonPart extends Part {
  private readonly surfaces: Surface[] = [];
  private used = 0;
  private joints: number[] = [];

  constructor(
    box: Container,
    private readonly skeleton: Skeleton,
    private readonly pictures: Pictures,
    private readonly palette: Palette,
  ) {
    super(box);
    this.show(new Container());
  }

  update(density: number) {
    const { skeleton, display } = this;
    const { node, figure } = skeleton;
    if (!display) return;
    display.visible = skeleton.enabled && figure !== null;
    if (!display.visible || !figure) return;
    display.tint = node.color;
    display.alpha = node.colorAlpha / 255;
    this.used = 0;
    this.draw(figure, figure.pose(), 1 / Math.max(density, 0.01));
    for (let i = 0; i < this.surfaces.length; i++) {
      this.surfaces[i].mesh.visible = i < this.used;
      if (i < this.used) this.surfaces[i].show();
    }
  }

  override destroy() {
    for (const surface of this.surfaces) surface.destroy();
    super.destroy();
  }

  private draw(figure: Figure, pose: Pose, pixel: number) {
    const { slots, data, table } = figure;
    for (let i = 0; i < slots.length; i++) {
      const slot = slots[i];
      const bone = table.slots[i].bone;
      if (slot.alpha <= 0 || bone < 0 || !pose.shown[bone]) continue;
      const name = slot.attachment;
      const attachment = name === null ? undefined : data.attachments[name];
      const tube = slot.frame ? undefined : attachment?.tube;
      if (tube === 'part') continue;
      if (tube) {
        this.joints.length = 0;
        const { places } = pose;
        const last = tube.bones.length - 1;
        for (let at = 0; at <= last; at++) this.addJoint(places, table.boneAt(tube.bones[at]), tube.shift, at ? 0 : tube.start);
        this.addJoint(places, table.boneAt(tube.bones[last]), tube.shift, tube.end);
        drawTube(this.surfaceFor(this.palette.texture, slot).shape, this.joints, tube, this.palette.rowOf(tube.colour), pixel);
        continue;
      }
      const frame = slot.frame ?? (attachment?.picture === undefined ? null : this.skeleton.rig?.frame(attachment.picture));
      const picture = frame && this.pictures.find(frame);
      if (!frame || !picture) continue;
      const left = (attachment?.x ?? 0) - frame.data.anchorX * frame.width;
      const top = (attachment?.y ?? 0) - (1 - frame.data.anchorY) * frame.height;
      this.drawPicture(this.surfaceFor(picture.sheet, slot), picture, pose, bone * 6, left, top, left + frame.width, top + frame.height);
    }
  }

  private addJoint(places: Float64Array, bone: number, x: number, y: number) {
    const at = bone * 6;
    this.joints.push(places[at] * x + places[at + 2] * y + places[at + 4], places[at + 1] * x + places[at + 3] * y + places[at + 5]);
  }

  private drawPicture(
    { shape }: Surface,
    { u0, v0, u1, v1 }: Picture,
    { places }: Pose,
    at: number,
    left: number,
    top: number,
    right: number,
    bottom: number,
  ) {
    const a = places[at];
    const b = places[at + 1];
    const c = places[at + 2];
    const d = places[at + 3];
    const x = places[at + 4];
    const y = places[at + 5];
    const first = shape.corner(a * left + c * top + x, b * left + d * top + y, u0, v0);
    shape.corner(a * right + c * top + x, b * right + d * top + y, u1, v0);
    shape.corner(a * right + c * bottom + x, b * right + d * bottom + y, u1, v1);
    shape.corner(a * left + c * bottom + x, b * left + d * bottom + y, u0, v1);
    shape.quad(first, first + 1, first + 2, first + 3);
  }

  /** The present one, or the next when the slot needs another texture or shines through in another way. */
  private surfaceFor(texture: Texture, { alpha }: FigureSlot): Surface {
    const present = this.surfaces[this.used - 1];
    if (present && present.mesh.texture === texture && present.mesh.alpha === alpha) return present;
    let next = this.surfaces[this.used];
    if (!next) {
      this.surfaces.push((next = new Surface(texture)));
      this.display?.addChild(next.mesh);
    }
    this.used++;
    next.mesh.texture = texture;
    next.mesh.alpha = alpha;
    next.shape.clear();
    return next;
  }
}
