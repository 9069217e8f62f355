import { Component, component, tween } from 'engine';

const [closed, parting] = [0.45, 0.7];
/** Seconds after which all of the stage can be seen. */
export const curtainOpens = closed + parting;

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
      if (half) tween(half).delay(closed).to(parting, { x: to }, 'quartIn').start();
    }
  }
}
