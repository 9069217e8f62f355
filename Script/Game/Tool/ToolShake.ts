import { Component, component, stored, tween } from 'engine';

/** Rocks between two angles. It stops every movement of its node, so a breathing thing needs a node for each. */
@component('ToolShake')
export class ToolShake extends Component {
  /** Degrees. */
  @stored rad1 = 1;
  @stored rad2 = -1;
  @stored duration = 0.1;
  @stored isRepeatForever = true;
  @stored repeatNum = 3;
  @stored playOnLoad = false;

  override onLoad() {
    if (this.playOnLoad) this.play();
  }

  set playAgain(plays: boolean) {
    if (plays) this.play();
    else this.stop();
  }

  play() {
    const { duration } = this;
    const swing = tween().to(duration, { angle: this.rad1 }).to(duration, { angle: this.rad2 });
    const rocking = tween(this.node);
    if (this.isRepeatForever) rocking.repeatForever(swing).start();
    else
      rocking
        .repeat(this.repeatNum, swing)
        .call(() => this.stop())
        .start();
  }

  stop() {
    this.node.stopTweens();
    tween(this.node).to(this.duration, { angle: 0 }).start();
  }
}
