import { Component, component, stored, type Tween, tween } from 'engine';

/** Jumps into sight whenever it is shown: a little too large at first, then as it is. */
@component('ToolPop')
export class ToolPop extends Component {
  /** Seconds until it has its size. */
  @stored duration = 0.3;
  private size = { scaleX: 1, scaleY: 1 };
  private jump: Tween | undefined;

  override onLoad() {
    const { scaleX, scaleY } = this.node;
    this.size = { scaleX, scaleY };
  }

  override onEnable() {
    const { scaleX, scaleY } = this.size;
    const times = (by: number) => ({ scaleX: scaleX * by, scaleY: scaleY * by });
    Object.assign(this.node, times(0.2));
    this.jump?.stop();
    this.jump = tween(this.node)
      .to(this.duration * 0.6, times(1.12))
      .to(this.duration * 0.4, times(1))
      .start();
  }
}
