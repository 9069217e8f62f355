import { Component, component, tween } from 'engine';

/** The two halves of a little curtain part when their stage appears. */
@component('StageCurtain')
export class StageCurtain extends Component {
  override onLoad() {
    const way = this.node.width * 0.56;
    for (const [name, to] of [
      ['window/left', -way],
      ['window/right', way],
    ] as const) {
      const half = this.node.find(name);
      if (half) tween(half).delay(0.45).to(0.7, { x: to }, 'quartIn').start();
    }
  }
}
