import { Component, component, stage, stored } from 'engine';

/** Fills the room that only long screens have; elsewhere the node can't be seen. */
@component('LongScreen')
export class LongScreen extends Component {
  /** Height in units from which on it is shown. */
  @stored least = 1500;

  override onLoad() {
    this.update();
  }

  override update() {
    this.node.opacity = stage.visibleSize.height >= this.least ? 255 : 0;
  }
}
