import { Component, component, type Node, ScrollView, stored } from 'engine';

/** The edges stay clear of a round frame. */
const inset = 10;

/** Runs along a list that is longer than its window, and shows which part of it is seen. It lies beside the list in the tree. */
@component('ScrollThumb')
export class ScrollThumb extends Component {
  @stored list!: Node;

  override update() {
    const { node, list } = this;
    const scroll = list.getComponent(ScrollView)!;
    const hidden = scroll.vertical ? scroll.maxScrollOffset.y : 0;
    node.opacity = hidden > 1 ? 255 : 0;
    if (hidden <= 1) return;
    const track = list.height - 2 * inset;
    node.height = Math.max(36, (track * list.height) / (list.height + hidden));
    const share = Math.min(1, Math.max(0, scroll.scrollOffset.y / hidden));
    node.y = list.y + (track - node.height) * (0.5 - share);
  }
}
