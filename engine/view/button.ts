import { callMethod } from '../clock/frame';
import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Ground } from '../touch/one-hand';
import type { TouchEvent } from '../touch/touch-event';
import { stopListening } from './inside';

/** Gives way under the finger; its node emits "click". Nodes above it do not hear its touches. */
@component('Button')
export class Button extends Component implements Ground {
  @stored interactable = true;
  /** How small it gets while pressed. */
  @stored pressedScale = 0.92;

  private handlers: (() => void)[] = [];
  /** The node's scales before it was pressed. */
  private released: [x: number, y: number] | null = null;

  override onEnable() {
    this.node.onInside('touchstart', this.onPress, this);
    this.node.onInside('touchmove', this.onMove, this);
    this.node.onInside('touchend', this.onLift, this);
    this.node.onInside('touchcancel', this.onCancel, this);
  }

  override onDisable() {
    stopListening(this);
    this.release();
  }

  get letsRest() {
    return !this.interactable;
  }

  onClick(handler: () => void): void {
    this.handlers = [...this.handlers, handler];
  }

  clearClicks(): void {
    this.handlers = [];
  }

  private onPress(event: TouchEvent) {
    event.stopPropagation();
    if (!this.interactable || this.released) return;
    const { node } = this;
    this.released = [node.scaleX, node.scaleY];
    node.scaleX *= this.pressedScale;
    node.scaleY *= this.pressedScale;
  }

  private onMove(event: TouchEvent) {
    event.stopPropagation();
  }

  private onLift(event: TouchEvent) {
    event.stopPropagation();
    const pressed = this.released !== null;
    this.release();
    if (!pressed || !this.interactable) return;
    this.node.emit('click', this);
    for (const handler of this.handlers) callMethod(this, handler);
  }

  private onCancel(event: TouchEvent) {
    event.stopPropagation();
    this.release();
  }

  private release() {
    if (!this.released) return;
    [this.node.scaleX, this.node.scaleY] = this.released;
    this.released = null;
  }
}
