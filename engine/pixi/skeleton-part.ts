/*
 * Draws a rigged figure into a short row of meshes and leaves them untouched while the pose and
 * the slots look as they did when last drawn. An update first compares the figure with what was
 * remembered; if something differs enough, it remembers the new state and walks through the slots
 * in order, adding tubes and pictures to the surface in use. What a slot wears is looked up once
 * and kept until the slot, the figure or the palette changes. Surfaces are kept from one drawing
 * to the next, and those not needed are hidden.
 */
import type { RigTube } from 'jsx';
import { Container, type Texture } from 'pixi.js';
import type { SpriteFrame } from '../assets/assets';
import type { Figure, FigureSlot } from '../rig/figure';
import { guide } from '../rig/limb';
import type { Pose } from '../rig/pose';
import type { Skeleton } from '../rig/skeleton';
import type { Crowd } from './crowd';
import type { Palette } from './palette';
import { Part } from './part';
import type { Picture, Pictures } from './pictures';
import type { Shape } from './shape';
import { Surface } from './surface';
import { drawTube } from './tube';

/** What a slot shows, with all that can be known before the figure moves. */
interface Worn {
  /**
   * Together with `other` this is the key: while both equal the slot's attachment and frame, the
   * rest still holds.
   */
  name: string | null;
  other: SpriteFrame | null;
  tube: RigTube | null;
  /** Of the tube's colour in the palette. */
  row: number;
  /** Where its bones stand in the list of places. */
  bones: number[];
  frame: SpriteFrame | null;
  /**
   * Stays null while the sheet is not there, and is looked for again at the next drawing.
   */
  picture: Picture | null;
  left: number;
  top: number;
}

/** Units that a drawing is taken to reach from its bone. */
const reach = 150;

/**
 * A figure as a few surfaces: slots that follow one another and take their pixels from one texture share one. A moving
 * figure so costs little, and a face that changes sets up nothing anew.
 */
export class SkeletonPart extends Part {
  private readonly surfaces: Surface[] = [];
  private used = 0;
  /** Of the surface that is being filled; asking PixiJS takes longer. */
  private texture: Texture | null = null;
  private alpha = 1;
  /**
   * One list lent to every tube in turn, so its contents hold only until the next call of `guide`.
   */
  private readonly joints: number[] = [];
  private readonly worn: Worn[] = [];
  /** What the surfaces show. */
  private readonly drawn = { figure: null as Figure | null, places: new Float64Array(0), alphas: [] as number[], pixel: 0, colours: 0 };

  constructor(
    box: Container,
    behind: readonly Part[],
    private readonly skeleton: Skeleton,
    private readonly pictures: Pictures,
    private readonly palette: Palette,
    private readonly crowd: Crowd,
  ) {
    super(box, behind);
    // The meshes need a common parent from the start: update gives up when there is no display.
    this.show(new Container());
  }

  update(density: number) {
    const { skeleton, display } = this;
    const { node, figure } = skeleton;
    if (!display) return;
    display.visible = skeleton.enabled && figure !== null;
    if (!display.visible || !figure) return;
    this.tint(display, node.color);
    display.alpha = node.colorAlpha / 255;
    const pose = figure.pose();
    // Units of the node for one pixel of the screen. The lower bound keeps a density of 0 from
    // giving an endless size; it gives 100 instead.
    const pixel = 1 / Math.max(density, 0.01);
    // The order matters: the second check reads `worn` and `alphas` by slot number, which means
    // something only once the first has found the same figure.
    if (this.standsAsDrawn(figure, pose, pixel) && this.wearsAsDrawn(figure, pose)) return;
    this.used = 0;
    this.remember(figure, pose, pixel);
    this.draw(figure, pose, pixel);
    for (let i = 0; i < this.surfaces.length; i++) {
      this.surfaces[i].mesh.visible = i < this.used;
      if (i < this.used) this.surfaces[i].show();
    }
  }

  override destroy() {
    for (const surface of this.surfaces) surface.destroy();
    super.destroy();
  }

  /**
   * Compares with the pose last drawn, not with that of the frame before, so slow movement adds up
   * until it exceeds the leeway.
   */
  private standsAsDrawn(figure: Figure, { places }: Pose, pixel: number): boolean {
    const { drawn } = this;
    // Asked before the next line can return, so that a visible figure is counted among those
    // asking even when it must be drawn anyway.
    const leeway = this.crowd.leeway() * pixel;
    // Tubes are drawn for a certain pixel size, and a change of up to a tenth is let pass: from 1
    // to 0.95 nothing happens, at 0.85 the figure is drawn again.
    if (figure !== drawn.figure || this.palette.version !== drawn.colours || Math.abs(pixel / drawn.pixel - 1) > 0.1) return false;
    const before = drawn.places;
    const moved = (at: number) => Math.abs(places[at] - before[at]);
    for (let at = 0; at < places.length; at += 6) {
      // Six numbers a bone: two axes, then the origin. A change in an axis counts for more the
      // farther a point lies from the bone. With an origin moved by 0.4 and an axis by 0.005 this
      // gives 0.4 + 150 * 0.005 = 1.15 units.
      const across = moved(at + 4) + reach * Math.max(moved(at), moved(at + 2));
      const down = moved(at + 5) + reach * Math.max(moved(at + 1), moved(at + 3));
      if (Math.max(across, down) > leeway) return false;
    }
    return true;
  }

  private wearsAsDrawn(figure: Figure, pose: Pose): boolean {
    const { slots } = figure;
    for (let i = 0; i < slots.length; i++) {
      const alpha = alphaOf(figure, i, pose);
      if (alpha !== this.drawn.alphas[i]) return false;
      // A hidden slot may change what it wears without a new drawing.
      if (alpha === 0) continue;
      const { name, other, frame, picture } = this.worn[i];
      if (name !== slots[i].attachment || other !== slots[i].frame) return false;
      // A picture still on its way, or destroyed since, forces a new drawing in every update until
      // it is found.
      if (frame && (!picture || picture.texture.destroyed)) return false;
    }
    return true;
  }

  private remember(figure: Figure, { places }: Pose, pixel: number) {
    const { drawn } = this;
    // Rows belong to one version of the palette, and attachments and bone numbers to one figure,
    // so nothing looked up before may be used on.
    if (figure !== drawn.figure || this.palette.version !== drawn.colours) this.worn.length = 0;
    if (figure !== drawn.figure) drawn.places = new Float64Array(places.length);
    // Copied into a list of its own, which must be as long as the pose's; hence the new one above
    // for another figure.
    drawn.places.set(places);
    drawn.figure = figure;
    drawn.pixel = pixel;
    drawn.colours = this.palette.version;
  }

  private draw(figure: Figure, pose: Pose, pixel: number) {
    const { slots, table } = figure;
    const { places } = pose;
    for (let i = 0; i < slots.length; i++) {
      const slot = slots[i];
      const { bone } = table.slots[i];
      this.drawn.alphas[i] = alphaOf(figure, i, pose);
      if (this.drawn.alphas[i] === 0) continue;
      const worn = this.wornBy(slot, i, figure);
      if (worn.tube) {
        const { tube, bones } = worn;
        const { joints } = this;
        const count = guide(joints, places, bones, tube);
        drawTube(this.surfaceFor(this.palette.texture, slot).shape, joints, count, tube, worn.row, pixel);
      } else if (worn.frame) {
        if (!worn.picture || worn.picture.texture.destroyed) worn.picture = this.pictures.find(worn.frame);
        // The whole sheet is the key to the surface, so different pictures of one sheet can share
        // a mesh.
        if (worn.picture) drawPicture(this.surfaceFor(worn.picture.sheet, slot).shape, worn.picture, worn, places, bone * 6);
      }
    }
  }

  /** Looked up only when the slot changes. */
  private wornBy(slot: FigureSlot, i: number, figure: Figure): Worn {
    const name = slot.attachment;
    const before = this.worn[i];
    if (before && before.name === name && before.other === slot.frame) return before;
    const worn: Worn = { name, other: slot.frame, frame: slot.frame, tube: null, row: 0, picture: null, left: 0, top: 0, bones: [] };
    this.worn[i] = worn;
    const attachment = name === null ? undefined : figure.data.attachments[name];
    if (!slot.frame && attachment) {
      // Leaves both tube and frame null, so nothing is drawn for this slot.
      if (attachment.tube === 'part') return worn;
      if (attachment.tube) {
        worn.tube = attachment.tube;
        worn.row = this.palette.rowOf(attachment.tube.colour);
        worn.bones = attachment.tube.bones.map((bone) => figure.table.boneAt(bone) * 6);
        return worn;
      }
      worn.frame = attachment.picture === undefined ? null : (this.skeleton.rig?.frame(attachment.picture) ?? null);
    }
    if (worn.frame) {
      const { data, width, height } = worn.frame;
      // The anchor lies on the attachment's place. With x 10, anchorX 0.5 and a width of 40 the
      // picture reaches from -10 to 30; anchorY counts from the bottom, hence the 1 minus below.
      worn.left = (attachment?.x ?? 0) - data.anchorX * width;
      worn.top = (attachment?.y ?? 0) - (1 - data.anchorY) * height;
    }
    return worn;
  }

  /** The present one, or the next when the slot needs another texture or shines through in another way. */
  private surfaceFor(texture: Texture, { alpha }: FigureSlot): Surface {
    // Only the latest surface may be continued. Going back to an earlier one would put this slot
    // behind those drawn in between: sheet, palette, sheet takes three surfaces.
    if (this.used > 0 && this.texture === texture && this.alpha === alpha) return this.surfaces[this.used - 1];
    this.texture = texture;
    this.alpha = alpha;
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

/** 0 for a slot that is not shown. */
function alphaOf({ slots, table }: Figure, slot: number, { shown }: Pose): number {
  const { bone } = table.slots[slot];
  // A slot without a bone has a negative number here, and an alpha below 0 counts as 0.
  return bone >= 0 && shown[bone] ? Math.max(0, slots[slot].alpha) : 0;
}

function drawPicture(shape: Shape, { u0, v0, u1, v1 }: Picture, { left, top, frame }: Worn, places: Float64Array, at: number) {
  const right = left + frame!.width;
  const bottom = top + frame!.height;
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
