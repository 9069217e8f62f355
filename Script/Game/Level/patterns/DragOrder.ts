import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { Node, type Playing } from 'engine';
import type { LevelBase } from '../base/LevelBase';
import type { Names } from '../base/LevelMoves';

/** As long as a thing takes to fly home. */
const flight = 0.1;

interface Lifted {
  /** Keeps the picture's place among its siblings, whatever else comes and goes there. */
  gap: Node;
  returning?: Playing;
}

/**
 * For pictures that lie deep in the scene, half behind other things, and are dragged by a handle in front of it all
 * (`<Item movesNode>`). In the hand the picture is the handle's child: it is seen whole, and hidden with it.
 */
export class DragOrder {
  private readonly lifted = new Map<Node, Lifted>();

  constructor(private readonly level: LevelBase) {}

  /** When the handle is grasped. */
  itemDragStart(handle: Node, hide: Names = [], show: Names = []) {
    this.level.swap(hide, show);
    const before = this.lifted.get(handle);
    if (before) return before.returning?.stop();
    const tool = this.level.drag(handle);
    const picture = tool.moveNode;
    if (!picture?.parent) return;

    const gap = new Node(`${picture.name}Gap`);
    gap.zIndex = picture.zIndex;
    gap.setPosition(picture.position);
    picture.parent.insertChild(gap, picture.siblingIndex);
    this.lifted.set(handle, { gap });
    tool.initPos = CCUtils.convertNodePos(gap, handle);
    picture.parent = handle;
    picture.setPosition(tool.initPos);
  }

  /** When its drop is refused: once the picture has flown home it lies where it lay. */
  recoverSibilingIndex(handle: Node, show: Names = [], hide: Names = []) {
    const lifted = this.lifted.get(handle);
    if (!lifted) return this.level.swap(hide, show);
    lifted.returning?.stop();
    lifted.returning = this.level.play(this.layBack(handle, lifted.gap, show, hide));
  }

  private *layBack(handle: Node, gap: Node, show: Names, hide: Names) {
    const tool = this.level.drag(handle);
    const picture = tool.moving;
    // The flight counts from the handle, and must be over before the picture leaves it.
    yield flight;
    yield;
    this.level.swap(hide, show);
    gap.parent?.insertChild(picture, gap.siblingIndex);
    tool.initPos = gap.position;
    picture.setPosition(tool.initPos);
    gap.parent = null;
    gap.destroy();
    this.lifted.delete(handle);
  }
}
