import { Component, component, stored, type Tween, tween } from 'engine';

/** Grows a little and sinks back, for ever. It holds the width: a mirrored node needs it on a child. */
@component('ToolBreathe')
export class ToolBreathe extends Component {
  @stored scaleY = 1.02;
  /** Seconds in, and as many out. */
  @stored duration = 1.7;
  @stored playOnLoad = true;
  private breath: Tween | undefined;

  override onLoad() {
    if (this.playOnLoad) this.play();
  }

  play() {
    this.changeAction(this.scaleY, this.duration);
  }

  /** Goes on at another pace. */
  changeAction(scaleY: number, duration: number) {
    this.breath?.stop();
    const breath = tween().to(duration, { scaleX: 1, scaleY }).to(duration, { scaleX: 1, scaleY: 1 });
    this.breath = tween(this.node).repeatForever(breath).start();
  }
}
