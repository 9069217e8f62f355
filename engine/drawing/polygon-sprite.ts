import type { SpriteFrame } from '../assets/assets';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

/** As much of a picture as lies within a polygon. The picture has its own size, and its middle is the node's origin. */
@component('PolygonSprite')
export class PolygonSprite extends Component {
  @stored frame: SpriteFrame | null = null;
  /** Another list is drawn anew; a change within the list is not noticed. */
  @stored polygon: readonly Point[] = [];
}
