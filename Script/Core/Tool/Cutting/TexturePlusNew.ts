import { component, log, type SpriteFrame, type TouchEvent } from 'engine';
import { PolygonSprite } from 'engine/drawing';

/** A picture that can be cut, or a piece of one. The finger can push it about. */
@component('TexturePlusNew')
export class TexturePlusNew extends PolygonSprite {
  /** The last cut went through it, and it has yet to spring aside. */
  flyFlag = false;

  get texture() {
    return this.frame;
  }

  /** A new picture is whole. */
  set texture(frame: SpriteFrame | null) {
    this.frame = frame;
    if (!frame) return;
    const [x, y] = [frame.data.width / 2, frame.data.height / 2];
    this.polygon = [
      { x: -x, y: -y },
      { x, y: -y },
      { x, y },
      { x: -x, y },
    ];
  }

  override onLoad() {
    if (this.polygon.length === 0) this.texture = this.frame;
  }

  override start() {
    const { node } = this;
    node.on('touchstart', () => log.log('click texture plus'), this);
    node.on('touchmove', ({ delta }: TouchEvent) => node.setPosition(node.x + delta.x, node.y + delta.y), this);
  }
}
