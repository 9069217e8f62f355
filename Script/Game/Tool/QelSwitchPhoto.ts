/*
 * Runs an endless tween that shows the next child after each delay and hides the others by
 * opacity. Switching off leaves the tween running and the current picture in place.
 */
import { Component, component, stored, tween } from 'engine';

/** Turns through its children, as long as it is switched on. */
@component('QelSwitchPhoto')
export class QelSwitchPhoto extends Component {
  /** Seconds a picture. */
  @stored duration = 0.1;
  @stored isSwitch = true;
  showChildIndex = 0;

  override onLoad() {
    // The duration is read once, so later changes don't alter the pace.
    this.initTween(this.duration);
  }

  initTween(interval = 0.2) {
    const next = tween()
      .delay(interval)
      .call(() => this.turn());
    tween(this.node).repeatForever(next).start();
  }

  private turn() {
    if (!this.isSwitch) return;
    const { children } = this.node;
    this.showChildIndex = (this.showChildIndex + 1) % children.length;
    for (const [i, child] of children.entries()) child.opacity = i === this.showChildIndex ? 255 : 0;
  }
}
