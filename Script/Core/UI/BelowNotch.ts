import { Component, Edges, type Node } from 'engine';
import { AdapterUtils } from '../Utils/AdapterUtils';

/** Hangs from the top edge, and stays below the notch whichever way the phone is turned. */
export class BelowNotch extends Component {
  private room = 0;

  static keep(node: Node) {
    node.addComponent(BelowNotch).update();
  }

  override update() {
    const room = AdapterUtils.topRoom();
    this.node.getComponent(Edges)!.top! += room - this.room;
    this.room = room;
  }
}
