import { Component } from '../component/component';
import { component } from '../component/registry';
import { blocks } from '../touch/touch-kinds';
import { stopListening } from './inside';

/** Takes every touch and wheel turn on its node's rectangle; the node's own listeners hear them, nobody behind or above does. */
@component('InputBlocker')
export class InputBlocker extends Component {
  override onEnable() {
    this.node.onInside(blocks, () => {}, this);
  }

  override onDisable() {
    stopListening(this);
  }
}
