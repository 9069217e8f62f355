import { AdapterUtils } from 'Script/Core/Utils/AdapterUtils';
import { Component, component, Edges, Label, type Node, type Point, ScrollView, stage, stored } from 'engine';

/** What the top bar takes, and what stays free at the other edges. */
const barHeight = 228;
const edge = 8;
const tailLength = 46;
/** How far the tail may go towards a corner. */
const corner = 54;

/**
 * Fits itself around the text of its first child. A bubble stays on the screen, clear of the top bar and of a strip at the lower
 * edge, and as large as ever on a zoomed stage.
 */
@component('SpeechFrame')
export class SpeechFrame extends Component {
  /** Points at the frame's parent, wherever the frame has to go. */
  @stored tail: Node | null = null;
  @stored padding: [number, number] = [30, 20];
  /** Longer texts go on in another line. */
  @stored widest = 460;
  /** -1 stands it to the left of its tail, 1 to the right: faces on the other side stay free. */
  @stored lean = 0;
  /** Below the tail's tip instead of above it. */
  @stored hangs = false;
  /** The share of its size that a bubble has reached while it pops up. */
  grown = 1;
  private text: string | undefined;
  private strips: Node[] | undefined;

  override update() {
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

  private wrap(label: Label) {
    const { node } = label;
    const [across, upright] = this.padding;
    label.overflow = 'wrap';
    node.width = this.widest;
    node.width = Math.ceil(label.layout.width) + 1;
    label.arrange();
    this.node.setContentSize(node.width + 2 * across, node.height + 2 * upright);
    node.setPosition((0.5 - this.node.anchorX) * this.node.width, (0.5 - this.node.anchorY) * this.node.height);
  }

  private standOnScreen(tail: Node) {
    const { parent, width, height } = this.node;
    if (!parent) return;
    const visible = stage.visibleSize;
    const tip = parent.toWorld({ x: 0, y: 0 });
    const unit = parent.toWorld({ x: 1, y: 0 });
    const rise = parent.toWorld({ x: 0, y: 1 });
    const across = Math.hypot(unit.x - tip.x, unit.y - tip.y);
    const upright = Math.hypot(rise.x - tip.x, rise.y - tip.y);
    if (!across || !upright) return;
    this.node.scaleX = (unit.x < tip.x ? -this.grown : this.grown) / across;
    this.node.scaleY = this.grown / upright;
    const half = width / 2;
    const top = visible.height - barHeight - AdapterUtils.topRoom();
    const floor = this.floor();
    const reach = Math.max(0, width / 2 - corner);
    const middle = tip.x + this.lean * reach;
    const wanted: Point = {
      x: Math.min(Math.max(middle, half + edge), visible.width - half - edge),
      y: Math.min(this.hangs ? Math.max(tip.y - tailLength - height, floor + edge) : Math.max(tip.y, floor) + tailLength, top - height),
    };
    this.node.setPosition(parent.toLocal(wanted));
    tail.scaleY = this.hangs ? -1 : 1;
    tail.setPosition(Math.min(Math.max(tip.x - wanted.x, -reach), reach), this.hangs ? height + tailLength - 3 : -tailLength + 3);
  }

  /** How high the strips reach that are shown now. */
  private floor(): number {
    const lists = () => stage.canvas?.node.getComponentsInChildren(ScrollView).map(({ node }) => node) ?? [];
    this.strips ??= lists().filter((node) => node.getComponent(Edges)?.bottom === 0);
    let floor = 0;
    for (const strip of this.strips) if (strip.activeInHierarchy) floor = Math.max(floor, strip.corners()[0].y);
    return floor;
  }
}
