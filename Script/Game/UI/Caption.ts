import { Component, component, Label, stored } from 'engine';

/** Keeps an icon and the words behind it together, in the middle of their button. Of several icons one is shown, or none. */
@component('Caption')
export class Caption extends Component {
  @stored gap = 12;
  /** What the words leave free at either side. */
  @stored margin = 28;

  override onLoad() {
    this.arrange();
  }

  override update() {
    this.arrange();
  }

  private arrange() {
    const { node, gap, margin } = this;
    const words = node.child('text')?.getComponent(Label);
    if (!words) return;
    const marks = node.children.slice(0, node.children.indexOf(words.node));
    const icon = marks.find((child) => child.active);
    const taken = icon ? icon.width * Math.abs(icon.scaleX) : 0;
    const before = icon ? taken + gap : 0;
    words.node.width = node.width - 2 * margin - before;
    const length = words.layout.width;
    words.node.x = before / 2;
    if (icon) icon.x = -(length + gap) / 2;
    // A second line stands below the first.
    const note = node.children[marks.length + 1];
    if (note?.getComponent(Label)) note.x = words.node.x;
  }
}
