import { Component } from '../component/component';
import { component, stored } from '../component/registry';
import type { Node } from '../node/node';
import { screen } from '../stage/screen';
import { arranged } from './arrange';
import { Changes } from './changes';

/** Keeps a distance from its parent's edges, in units; two opposite ones stretch the node. Follows every change of size. */
@component('Edges')
export class Edges extends Component {
  @stored left: number | null = null;
  @stored right: number | null = null;
  @stored top: number | null = null;
  @stored bottom: number | null = null;

  /** What it was aligned by; a script may move the node as long as none of it changes. */
  private readonly changes = new Changes();

  override onLoad() {
    this.arrange();
  }

  override onEnable() {
    arranged.edges.add(this);
  }

  override onDisable() {
    arranged.edges.remove(this);
  }

  updateAlignment(): void {
    this.changes.forget();
    this.arrange();
  }

  arrange(): boolean {
    const { node, left, right, top, bottom } = this;
    const room = node.parent && roomIn(node.parent);
    if (!room || !this.note(room)) return false;
    const across = align(left, right, room.width, room.anchorX, node.width, node.anchorX, node.scaleX);
    const upwards = align(bottom, top, room.height, room.anchorY, node.height, node.anchorY, node.scaleY);
    node.width = across.length;
    node.height = upwards.length;
    if (across.at !== null) node.x = across.at;
    if (upwards.at !== null) node.y = upwards.at;
    this.note(room);
    return true;
  }

  private note(room: Room): boolean {
    const { node, changes } = this;
    changes.note(room.width).note(room.height).note(room.anchorX).note(room.anchorY);
    changes.note(node.width).note(node.height).note(node.anchorX).note(node.anchorY);
    return changes.note(this.left).note(this.right).note(this.top).note(this.bottom).any();
  }
}

type Room = Pick<Node, 'width' | 'height' | 'anchorX' | 'anchorY'>;

const sight: Room = { width: 0, height: 0, anchorX: 0, anchorY: 0 };

/** Top-level nodes lie in what the window shows of the world. */
function roomIn(parent: Node): Room {
  if (!parent.parent?.life.root) return parent;
  sight.width = screen.visible.width;
  sight.height = screen.visible.height;
  return sight;
}

/** Along one axis: the node's new length, and its place unless it is free there. */
function align(near: number | null, far: number | null, room: number, roomAnchor: number, length: number, anchor: number, scale: number) {
  const size = Math.abs(scale) || 1;
  // A mirrored node grows from its anchor the other way.
  const share = scale < 0 ? 1 - anchor : anchor;
  const first = -roomAnchor * room;
  if (near !== null && far !== null) {
    const stretched = Math.max(0, room - near - far);
    return { length: stretched / size, at: first + near + share * stretched };
  }
  if (near !== null) return { length, at: first + near + share * length * size };
  if (far !== null) return { length, at: first + room - far - (1 - share) * length * size };
  return { length, at: null };
}
