import { Component, component, stored, tween } from 'engine';

export enum AnimationType {
  Normal = 0,
  Loop = 1,
  /** There and back. */
  LoopReverse = 2,
}

/** Shows its children one at a time, like the frames of a film. */
@component('ToolAnimation')
export class ToolAnimation extends Component {
  /** Seconds a frame. */
  @stored sleep = 0.1;
  @stored animationType = AnimationType.Loop;
  @stored playOnLoad = false;
  private index = 0;
  private step = 1;

  override onLoad() {
    if (this.playOnLoad) this.play();
  }

  play() {
    const next = tween()
      .delay(this.sleep)
      .call(() => this.advance());
    const film = tween(this.node);
    if (this.animationType === AnimationType.Normal) film.repeat(this.node.children.length - 1, next).start();
    else film.repeatForever(next).start();
  }

  stop() {
    this.node.stopTweens();
  }

  private advance() {
    const { children } = this.node;
    if (this.animationType === AnimationType.LoopReverse) {
      const next = this.index + this.step;
      if (next < 0 || next >= children.length) this.step = -this.step;
    }
    this.index = (this.index + this.step + children.length) % children.length;
    for (const [i, child] of children.entries()) child.opacity = i === this.index ? 255 : 0;
  }
}
