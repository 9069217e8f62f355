import { Layout, type Node, ScrollView, Sprite, shuffle, tween } from 'engine';
import { ToolDragScrollView } from '../../Tool/markers';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { Drag } from '../base/LevelHands';

const cellName = 'item';

/**
 * A strip of things to pull out: while one is dragged its copy follows the finger, and once that has left the strip, the
 * strip stands still. Things elsewhere on the stage are dragged the same way.
 */
export class ItemStrip {
  readonly view: ScrollView;

  constructor(
    mainLayer: Node,
    /** Everything lies in the strip, whatever its cell is called, and lends the copy its look. */
    private readonly isAll = false,
  ) {
    const view = mainLayer.getComponentInChildren(ToolDragScrollView)?.getComponent(ScrollView);
    if (!view?.content) throw new Error('A strip of things needs a scroll view that is marked with ToolDragScrollView.');
    this.view = view;
    for (const [i, cell] of shuffle([...view.content.children]).entries()) cell.siblingIndex = i;
  }

  /** The copy takes the thing's place under the finger. */
  take({ currentTarget: thing, location }: Drag, scale: number) {
    const tool = thing.getComponent(ToolDrag);
    const copy = tool?.moveNode;
    if (!tool || !copy) return;
    const place = (copy.parent ?? thing).toLocal(location);
    tool.initPos = place;
    thing.opacity = 0;
    if (this.isAll || copy.name === 'moveNode') lendLook(thing.children[0], copy, scale);
    copy.setPosition(place);
    copy.opacity = 255;
  }

  move({ currentTarget: thing }: Drag, zoom: number) {
    const tool = thing.getComponent(ToolDrag);
    if (!tool) return;
    const { moving, moved } = tool;
    if (!this.holds(thing)) {
      moving.setPosition(moving.x + moved.x / zoom - moved.x, moving.y + moved.y / zoom - moved.y);
      return;
    }
    const { view } = this;
    const { y } = view.node.toLocal(moving.toWorld({ x: 0, y: 0 }));
    if (view.enabled && Math.abs(y) > view.node.height / 2) this.stop();
  }

  /** Back inside its ends, and still until the drop. */
  private stop() {
    const { view } = this;
    const at = view.scrollOffset.x;
    const most = view.maxScrollOffset.x;
    const shift = at > 0 ? -at : at < -most ? -most - at : 0;
    view.enabled = false;
    if (view.content) tween(view.content).by(0.1, { x: shift, y: 0 }).start();
  }

  /** Whether it was let go somewhere else: a finger that only pushes the strip along drops nothing on what lies behind. */
  release({ currentTarget: thing, location }: Drag): boolean {
    const copy = thing.getComponent(ToolDrag)?.moveNode;
    const { node } = this.view;
    thing.opacity = 255;
    if (copy) copy.opacity = 0;
    this.view.enabled = true;
    return !(node.activeInHierarchy && node.contains(location));
  }

  /** It has found its place: gone from the stage, or from the strip with its cell. */
  remove(thing: Node) {
    if (!this.holds(thing)) {
      thing.active = false;
      return;
    }
    (thing.parent ?? thing).active = false;
    // The rest closes up at once: what glides slips away from the next finger.
    const { view } = this;
    view.content?.getComponent(Layout)?.updateLayout();
    view.scrollTo(view.scrollOffset);
  }

  /** A new thing takes the last place in sight: whoever reaches for another finds it where it was. */
  add(thing: Node) {
    const { node, content, scrollOffset, maxScrollOffset } = this.view;
    const isAtEnd = -scrollOffset.x > maxScrollOffset.x - 1;
    const cell = thing.parent ?? thing;
    const others = content?.children.filter((other) => other !== cell) ?? [];
    // Before the first that has no room behind it; without one, -1 is the end.
    cell.siblingIndex = others.findIndex(({ active, x, width }) => active && x + 1.5 * width > node.width - scrollOffset.x);
    cell.active = true;
    if (!isAtEnd) return;
    // What it pushes out there still peeks in, or would seem to have turned into it. A finger hits the others all the same.
    content?.getComponent(Layout)?.updateLayout();
    this.view.scrollTo({ x: scrollOffset.x - 40, y: 0 }, 0.2);
  }

  private holds(thing: Node) {
    return this.isAll || thing.parent?.name === cellName;
  }
}

function lendLook(from: Node | undefined, to: Node, scale: number) {
  const [source, target] = [from?.getComponent(Sprite), to.getComponent(Sprite)];
  if (!from || !source || !target) return;
  target.frame = source.frame;
  to.setContentSize(from.width, from.height);
  to.anchorX = from.anchorX;
  to.anchorY = from.anchorY;
  to.scale = from.scale * scale;
}
