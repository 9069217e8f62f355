import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';

/** The switch of `engine/physics`, for those who don't load it: every level turns it off when it ends. */
export const physics = { enabled: false };

/** A shape drawn on a node, as data: nothing collides. Whether the offset counts is the reader's business. */
@component('PolygonCollider')
export class PolygonCollider extends Component {
  @stored points: Point[] = [];
  @stored offset: Point = { x: 0, y: 0 };
  /** A finger beside the shape, offset and all, goes on to what lies below the node. */
  @stored limitsTouches = false;
}
