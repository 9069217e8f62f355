import { Component, component, physics } from 'engine';

/** Whatever touches its body loses the game: its node's grandparent emits "gameOver". */
@component('lineBox')
export class lineBox extends Component {
  override onLoad() {
    physics.enabled = true;
  }

  onBeginContact() {
    this.node.parent?.parent?.emit('gameOver');
  }
}
