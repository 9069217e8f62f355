import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Point } from '../node/geometry';
import type { Node } from '../node/node';

/** Moves its content under a window, the content's parent, with elastic ends. It sees touches before the nodes inside do. */
@component('ScrollView')
export class ScrollView extends Component {
  @stored content: Node | null = null;
  @stored horizontal = false;
  @stored vertical = true;
  /** Scrolling cancels the touch of what lies inside: on for lists of buttons, off for strips of things to drag out. */
  @stored cancelInside = true;

  /** x from 0 down to -maximum, above 0 when pulled past the left end; y from 0 up to the maximum. */
  get scrollOffset(): Point {
    throw new Error('not built yet');
  }

  get maxScrollOffset(): Point {
    throw new Error('not built yet');
  }

  scrollTo(_offset: Point, _seconds = 0): void {
    throw new Error('not built yet');
  }

  stopScrolling(): void {
    throw new Error('not built yet');
  }
}
