import { Component, component, stage } from 'engine';

/** Fills the margins of a wide window; where there are none the node is not drawn. */
@component('WideWindow')
export class WideWindow extends Component {
  override onLoad() {
    this.update();
  }

  override update() {
    this.node.opacity = stage.margin > 0 ? 255 : 0;
  }
}
