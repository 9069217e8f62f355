import { Component, component, Label, type Node } from 'engine';

/** Counts a label up to its number, faster first. */
@component('RunningNumber')
export class RunningNumber extends Component {
  private passed = 0;
  private from = 0;
  private to = 0;
  private seconds = 0;
  private say: (now: number) => string = String;

  static run(node: Node, to: number, say: (now: number) => string = String, { from = 0, seconds = 0.8 } = {}) {
    const running = node.getComponent(RunningNumber) ?? node.addComponent(RunningNumber);
    Object.assign(running, { passed: 0, from, to, seconds, say });
    running.write();
  }

  override update(dt: number) {
    if (this.passed >= this.seconds) return;
    this.passed += dt;
    this.write();
  }

  private write() {
    const share = Math.min(1, this.passed / this.seconds);
    const label = this.getComponent(Label);
    if (label) label.text = this.say(Math.round(this.from + (this.to - this.from) * (1 - (1 - share) ** 3)));
  }
}
