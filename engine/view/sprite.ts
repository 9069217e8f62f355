import type { SpriteFrame } from '../assets/assets';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

/** A picture, stretched to the node's size. Without a frame it draws nothing. */
@component('Sprite')
export class Sprite extends Component {
  @stored gray = false;
  /** Stretches the middle and keeps the frame's borders. */
  @stored sliced = false;
  /** Shows a part: `fillStart` and `fillRange` are shares of the whole, a negative range fills backwards. */
  @stored fill: 'none' | 'horizontal' | 'vertical' | 'radial' = 'none';
  @stored fillStart = 0;
  @stored fillRange = 1;
  /** Of a radial fill, as shares of the size. */
  @stored fillCenter: Point = { x: 0.5, y: 0.5 };

  private shown: SpriteFrame | null = null;
  private isNatural = false;

  @stored
  get frame(): SpriteFrame | null {
    return this.shown;
  }

  set frame(frame: SpriteFrame | null) {
    this.shown = frame ?? null;
    this.takeSize();
  }

  /** Gives the node the picture's size whenever the frame changes. */
  @stored
  get natural(): boolean {
    return this.isNatural;
  }

  set natural(natural: boolean) {
    this.isNatural = natural;
    this.takeSize();
  }

  private takeSize() {
    if (this.isNatural && this.shown) this.node?.setContentSize(this.shown.width, this.shown.height);
  }
}
