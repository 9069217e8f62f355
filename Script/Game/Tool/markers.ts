import { Component, component, stored, type TouchEvent } from 'engine';

/** Sets the drawing order when the node is first shown. */
@component('ToolZIndex')
export class ToolZIndex extends Component {
  @stored zIndex = 0;

  override onLoad() {
    this.node.zIndex = this.zIndex;
  }
}

@component('ToolDramaNode')
export class ToolDramaNode extends Component {}

/** Marks the strip that things are dragged out of. */
@component('ToolDragScrollView')
export class ToolDragScrollView extends Component {}

/** Closes its node at the first tap, which goes no further. */
@component('ToolPopUps')
export class ToolPopUps extends Component {
  private closed: (() => void) | undefined;

  set closeCallback(callback: () => void) {
    this.closed = callback;
  }

  override onLoad() {
    const close = (event: TouchEvent) => {
      event.stopPropagation();
      this.node.active = false;
      this.closed?.();
    };
    this.node.once('touchend', close, this);
  }
}
