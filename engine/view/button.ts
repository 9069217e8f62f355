import { Component } from '../component/component';
import { component, stored } from '../component/registry';

/** Gives way under the finger; its node emits "click". */
@component('Button')
export class Button extends Component {
  @stored interactable = true;
  /** How small it gets while pressed. */
  @stored pressedScale = 0.92;

  onClick(_handler: () => void): void {
    throw new Error('not built yet');
  }

  clearClicks(): void {
    throw new Error('not built yet');
  }
}
