/*
 * Shows a sprite's picture, either by setting up the node's own box or by a display placed inside
 * it. Both ways first ask which picture is due, then return early if picture and node version are
 * the same as last time. For a display inside the box, the fill and slicing are compared too, and
 * decide between a plain PixiJS sprite and a mesh built from corners. A missing picture hides what
 * is there, and later updates ask for it again.
 */
import { type Container, Sprite as PixiSprite } from 'pixi.js';
import type { SpriteFrame } from '../assets/assets';
import type { Sprite } from '../view/sprite';
import { fillAcross, fillAround, fillUpwards, slice } from './fill';
import { Part, sameList } from './part';
import type { Picture, Pictures } from './pictures';
import { Surface } from './surface';
import { stretch } from './sway';

/**
 * Recognised by identity, so this very list must be handed on, not another empty one.
 */
const plain: readonly unknown[] = [];

/** Knows which picture a sprite shows now. */
abstract class PicturePart extends Part {
  protected picture: Picture | null = null;
  protected version = -1;
  private frame: SpriteFrame | null = null;
  private gray = false;

  constructor(
    box: Container,
    behind: readonly Part[],
    protected readonly sprite: Sprite,
    private readonly pictures: Pictures,
  ) {
    super(box, behind);
  }

  /**
   * Notes the frame and gray it asked for, while the caller stores the picture; update must
   * therefore keep the answer in `picture`, or the next comparison would join a new frame to an
   * old picture.
   */
  protected find(): Picture | null {
    const { frame, gray, enabled } = this.sprite;
    if (!frame || !enabled) return null;
    const { picture } = this;
    if (picture && frame === this.frame && gray === this.gray && !picture.texture.destroyed) return picture;
    this.frame = frame;
    this.gray = gray;
    return this.pictures.find(frame, gray);
  }
}

/** The picture of a node that is nothing else: here the box itself is the picture, and there is only half as much to move. */
export class BoxPart extends PicturePart {
  update() {
    const { node } = this.sprite;
    const picture = this.find();
    if (picture === this.picture && node.version === this.version) return;
    this.picture = picture;
    this.version = node.version;
    // The box has to be a PixiJS sprite, not a bare container.
    const box = this.box as PixiSprite;
    box.visible = picture !== null;
    if (!picture) return;
    const { texture } = picture;
    box.texture = texture;
    // The node's anchor counts from the bottom, that of PixiJS from the top.
    box.anchor.set(node.anchorX, 1 - node.anchorY);
    box.scale.set((node.scaleX * node.width) / texture.width, (node.scaleY * node.height) / texture.height);
    if (node.sway) stretch(box, node.sway);
    this.tint(box, node.color);
    // Both values go up to 255, and 65025 is 255 * 255: opacity 255 with a colour alpha of 51
    // gives 0.2.
    box.alpha = (node.opacity * node.colorAlpha) / 65025;
  }
}

/** A picture over its node's rectangle: plain where it is only stretched, a surface where it is cut or sliced. */
export class SpritePart extends PicturePart {
  /**
   * Until destroy, set exactly while its mesh is the display.
   */
  private surface: Surface | null = null;
  private look: readonly unknown[] = plain;

  update() {
    const { sprite } = this;
    const { node } = sprite;
    const picture = this.find();
    // An ordinary sprite gets by without a new list in every frame.
    const look = sprite.fill === 'none' && !sprite.sliced ? plain : this.lookOf();
    if (picture === this.picture && node.version === this.version && (look === this.look || sameList(look, this.look))) return;
    this.picture = picture;
    this.look = look;
    this.version = node.version;
    if (picture) {
      if (look === plain) this.drawPlain(picture);
      else this.drawSurface(picture);
    }
    const { display } = this;
    if (!display) return;
    display.visible = picture !== null;
    this.tint(display, node.color);
    display.alpha = node.colorAlpha / 255;
  }

  override destroy() {
    super.destroy();
    this.surface?.destroy();
  }

  /** What a surface shows: a fill with its numbers, or the borders of a picture. */
  private lookOf(): readonly unknown[] {
    const { fill, fillStart, fillRange, fillCenter, sliced, frame } = this.sprite;
    if (fill !== 'none') return [fill, fillStart, fillRange, fillCenter.x, fillCenter.y];
    // A copy, so that a later change to the frame's own list would still be noticed. Without any
    // border above 0, slicing would look the same as stretching.
    return sliced && frame?.insets.some((inset) => inset > 0) ? [...frame.insets] : plain;
  }

  private drawPlain({ texture }: Picture) {
    const { width, height, anchorX, anchorY } = this.sprite.node;
    // Coming from a surface, `show` destroys the mesh as the old display; the surface must be
    // forgotten too, or drawSurface would go on using it.
    if (!(this.display instanceof PixiSprite)) {
      this.show(new PixiSprite());
      this.surface?.destroy();
      this.surface = null;
    }
    const display = this.display as PixiSprite;
    display.texture = texture;
    display.anchor.set(anchorX, 1 - anchorY);
    display.scale.set(width / texture.width, height / texture.height);
  }

  private drawSurface(picture: Picture) {
    const { node, fill, fillStart, fillRange, fillCenter, frame } = this.sprite;
    const { width, height, anchorX, anchorY } = node;
    if (!this.surface) {
      this.surface = new Surface(picture.sheet);
      this.show(this.surface.mesh);
    }
    const { shape, mesh } = this.surface;
    // The corners carry places in the whole sheet, so the cut-out texture would not fit them.
    mesh.texture = picture.sheet;
    // The node's origin is 0, and y grows downwards: anchorY 0.25 with a height of 40 gives a top
    // of -30 and a bottom of 10.
    const box = { left: -anchorX * width, top: (anchorY - 1) * height, width, height };
    shape.clear();
    if (fill === 'horizontal') fillAcross(shape, box, picture, fillStart, fillRange);
    else if (fill === 'vertical') fillUpwards(shape, box, picture, fillStart, fillRange);
    else if (fill === 'radial') fillAround(shape, box, picture, fillStart, fillRange, fillCenter);
    else if (frame) slice(shape, box, picture, frame.insets, frame);
    this.surface.show();
  }
}
