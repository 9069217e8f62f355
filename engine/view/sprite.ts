import type { SpriteFrame } from '../assets/assets';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

/** A picture, stretched to the node's size. Without a frame it draws nothing. */
@component('Sprite')
export class Sprite extends Component {
  @stored frame: SpriteFrame | null = null;
  /** Gives the node the picture's size whenever the frame changes. */
  @stored natural = false;
  @stored gray = false;
  /** Stretches the middle and keeps the frame's borders. */
  @stored sliced = false;
  /** Shows a part: `fillStart` and `fillRange` are shares of the whole, a negative range fills backwards. */
  @stored fill: 'none' | 'horizontal' | 'vertical' | 'radial' = 'none';
  @stored fillStart = 0;
  @stored fillRange = 1;
  /** Of a radial fill, as shares of the size. */
  @stored fillCenter: Point = { x: 0.5, y: 0.5 };
}
