import { Component, component, Label, tween } from 'engine';

/** Pops up, as large as its text. */
@component('ToastBoard')
export class ToastBoard extends Component {
  override onLoad() {
    this.node.scale = 0.6;
    tween(this.node).to(0.25, { scale: 1 }, 'backOut').start();
  }

  override update() {
    const layout = this.node.child('text')?.getComponent(Label)?.layout;
    if (layout) this.node.child('board')?.setContentSize(layout.width + 100, layout.height + 48);
  }
}
