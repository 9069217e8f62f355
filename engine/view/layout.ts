import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Node } from '../node/node';
import { arranged } from './arrange';
import { Changes } from './changes';
import { Label } from './label';

/**
 * Puts the shown children into a row, a column or a grid, in their order; closes up when one hides. Whoever moves a child
 * may do so until something else changes.
 */
@component('Layout')
export class Layout extends Component {
  @stored direction: 'row' | 'column' | 'grid' = 'row';
  @stored gapX = 0;
  @stored gapY = 0;
  @stored padding: { left: number; right: number; top: number; bottom: number } = { left: 0, right: 0, top: 0, bottom: 0 };
  /** Gives the node the size its children need. */
  @stored resize = false;

  private readonly changes = new Changes();
  private shown: Node[] = [];

  override onLoad() {
    this.arrange();
  }

  override onEnable() {
    arranged.layouts.add(this);
  }

  override onDisable() {
    arranged.layouts.remove(this);
  }

  /** At once, instead of at the end of the frame. */
  updateLayout(): void {
    for (const label of this.node.getComponentsInChildren(Label)) label.arrange();
    this.changes.forget();
    this.arrange();
  }

  arrange(): boolean {
    if (!this.note()) return false;
    this.shown = this.node.children.filter((child) => child.active);
    if (this.direction === 'row') this.line(true);
    else if (this.direction === 'column') this.line(false);
    else this.grid();
    this.note();
    return true;
  }

  /** All that places depend on. */
  private note(): boolean {
    const { node, changes, padding } = this;
    changes.note(this.direction).note(this.gapX).note(this.gapY).note(this.resize);
    changes.note(padding.left).note(padding.right).note(padding.top).note(padding.bottom);
    changes.note(node.width).note(node.height).note(node.anchorX).note(node.anchorY);
    for (const child of node.children) {
      if (!child.active) continue;
      changes.note(child).note(child.width).note(child.height).note(child.anchorX).note(child.anchorY);
      changes.note(child.scaleX).note(child.scaleY);
    }
    return changes.any();
  }

  /** Row or column; the other coordinate is the children's own affair. */
  private line(isRow: boolean) {
    const { node, padding, shown } = this;
    const sizeOf = (child: Node) => (isRow ? widthOf(child) : heightOf(child));
    const gap = isRow ? this.gapX : this.gapY;
    const [before, after] = isRow ? [padding.left, padding.right] : [padding.top, padding.bottom];
    if (this.resize) {
      const length = shown.reduce((sum, child) => sum + sizeOf(child), 0) + gap * Math.max(0, shown.length - 1);
      node[isRow ? 'width' : 'height'] = before + length + after;
    }
    let at = before;
    for (const child of shown) {
      if (isRow) placeX(node, child, at);
      else placeY(node, child, at);
      at += sizeOf(child) + gap;
    }
  }

  /** From the upper left, a new row wherever the width is used up. */
  private grid() {
    const { node, padding, shown, gapX, gapY } = this;
    const edge = node.width - padding.right + 0.01;
    const spots: [x: number, y: number][] = [];
    let x = padding.left;
    let y = padding.top;
    let rowHeight = 0;
    for (const child of shown) {
      if (x > padding.left && x + widthOf(child) > edge) {
        x = padding.left;
        y += rowHeight + gapY;
        rowHeight = 0;
      }
      spots.push([x, y]);
      x += widthOf(child) + gapX;
      rowHeight = Math.max(rowHeight, heightOf(child));
    }
    if (this.resize) node.height = y + rowHeight + padding.bottom;
    for (const [index, child] of shown.entries()) {
      placeX(node, child, spots[index][0]);
      placeY(node, child, spots[index][1]);
    }
  }
}

const widthOf = (node: Node) => Math.abs(node.width * node.scaleX);
const heightOf = (node: Node) => Math.abs(node.height * node.scaleY);

/** So many units from the parent's left edge. */
function placeX(parent: Node, child: Node, left: number) {
  const share = child.scaleX < 0 ? 1 - child.anchorX : child.anchorX;
  child.x = left - parent.anchorX * parent.width + share * widthOf(child);
}

/** So many units below the parent's upper edge. */
function placeY(parent: Node, child: Node, top: number) {
  const share = child.scaleY < 0 ? child.anchorY : 1 - child.anchorY;
  child.y = (1 - parent.anchorY) * parent.height - top - share * heightOf(child);
}
