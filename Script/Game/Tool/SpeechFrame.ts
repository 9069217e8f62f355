import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { Component, component, Label, type Node, type Point, stage, stored } from 'engine';

/** What the top bar takes, and what stays free at the other edges. */
const barHeight = 228;
const edge = 8;
const tailLength = 46;
/** How far the tail may go towards a corner. */
const corner = 54;
/** Where a speaker takes breath inside a sentence. */
const pause = /[，。！？；：、…]+[”’」』]?(?=.)|[,.!?;:…]+["')]?\s+(?=.)/gu;

/** Fits itself around the text of its first child and stays on the screen, clear of the top bar. */
@component('SpeechFrame')
export class SpeechFrame extends Component {
  /** Points at the frame's parent, wherever the frame has to go. */
  @stored tail: Node | null = null;
  @stored padding: [number, number] = [30, 20];
  /** Longer texts go on in another line. */
  @stored widest = 460;
  /** -1 stands it to the left of its tail, 1 to the right: faces on the other side stay free. */
  @stored lean = 0;
  private text: string | undefined;

  update() {
    this.fit();
  }

  fit() {
    const label = this.node.children[0]?.getComponent(Label);
    if (!label) return;
    if (label.text !== this.text) {
      this.wrap(label);
      this.text = label.text;
    }
    if (this.tail) this.standOnScreen(this.tail);
  }

  /** As many lines as it takes, all about as long. */
  private wrap(label: Label) {
    const { node } = label;
    const [across, upright] = this.padding;
    label.overflow = 'wrap';
    const linesAt = (width: number) => {
      node.width = width;
      return label.layout.lines.length;
    };
    const lines = linesAt(this.widest);
    let width = Math.ceil(label.layout.width);
    if (lines > 1) {
      for (let narrower = width; narrower > this.widest / 2 && linesAt(narrower) === lines; narrower -= 12) width = narrower;
    }
    if (lines === 2) width = this.breakAtPause(label, width, linesAt);
    linesAt(width + 1);
    label.arrange();
    this.node.setContentSize(width + 2 * across, label.layout.height + 2 * upright);
    node.setPosition((0.5 - this.node.anchorX) * this.node.width, (0.5 - this.node.anchorY) * this.node.height);
  }

  /** Two lines part where the speaker takes breath, unless one of them would get much longer. Answers with their width. */
  private breakAtPause(label: Label, width: number, linesAt: (width: number) => number): number {
    const { text } = label;
    let best = text;
    let widest = Math.min(this.widest, width * 1.3);
    for (const { 0: mark, index } of text.matchAll(pause)) {
      const end = index + mark.length;
      label.text = `${text.slice(0, end).trimEnd()}\n${text.slice(end)}`;
      if (linesAt(widest) > 2) continue;
      best = label.text;
      width = widest = Math.ceil(label.layout.width);
    }
    label.text = best;
    return width;
  }

  private standOnScreen(tail: Node) {
    const { parent, width, height } = this.node;
    if (!parent) return;
    const visible = stage.visibleSize;
    const tip = parent.toWorld({ x: 0, y: 0 });
    const scale = parent.toWorld({ x: 1, y: 0 }).x - tip.x || 1;
    const half = (width / 2) * Math.abs(scale);
    const top = visible.height - barHeight - AdapterUtils.topRoom();
    const reach = Math.max(0, width / 2 - corner);
    const middle = tip.x + this.lean * reach * Math.abs(scale);
    const wanted: Point = {
      x: Math.min(Math.max(middle, half + edge), visible.width - half - edge),
      y: Math.min(tip.y + tailLength * Math.abs(scale), top - height * Math.abs(scale)),
    };
    this.node.setPosition(parent.toLocal(wanted));
    tail.setPosition(Math.min(Math.max(-this.node.x, -reach), reach), -tailLength + 3);
  }
}
