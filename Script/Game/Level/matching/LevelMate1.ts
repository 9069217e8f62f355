import { CCUtils } from 'Script/Core/Utils/CCUtils';
import { type Point, shuffle, tween } from 'engine';
import { ToolDrag } from '../../Tool/ToolDrag';
import type { ToolMate } from '../../Tool/ToolMate';
import { type Drag, LevelMateBase, mateOf } from './LevelMateBase';

const reveal = 0.3;

/** Things wait in a pile: each tap on the button brings out the next, which is dragged to its place. */
export class LevelMate1 extends LevelMateBase {
  clickCount = 0;

  override initGame() {
    super.initGame();
    this.initMate();
    this.initClickNode();
  }

  /** Where things come out. */
  getMovePos(): Point {
    return { x: 0, y: 0 };
  }

  dragEndFinish(_mate: ToolMate) {}

  initMate() {
    const pile = this.nodeOf('connector');
    for (const [i, { node }] of shuffle(this.toolMates).entries()) {
      node.parent = pile;
      node.setPosition(0, 0);
      node.zIndex = i;
    }
  }

  initClickNode() {
    this.onClick('clickNode', () => {
      const next = this.toolMates[this.clickCount++];
      if (next) this.bringOut(next);
      else this.hide('clickNode');
    });
  }

  private bringOut({ node }: ToolMate) {
    const place = this.getMovePos();
    // Above all that still lies unseen in the pile.
    const top = this.toolMates.length + this.clickCount;
    node.zIndex = top;
    const ready = () => {
      const tool = node.getComponent(ToolDrag);
      if (!tool) return;
      tool.zIndex = tool.initZIndex = top;
      tool.isDrag = true;
      tool.initPos = place;
    };
    tween(node)
      .to(reveal, { opacity: 255, scale: 1, ...place })
      .call(ready)
      .start();
  }

  override dragEndEvent(event: Drag) {
    const mate = mateOf(event);
    const connector = mate && this.connectorOf(mate);
    if (!mate || !connector || !this.isChanged(mate) || !this.droppedOn(event, connector)) return;
    const { node, soundName, showImageName } = mate;
    this.settle(node);
    node.zIndex = 0;
    if (soundName) this.playSound(soundName);
    this.dragEndFinish(mate);
    this.countMatch();
    if (showImageName) this.swap([node, connector], showImageName);
    else
      tween(node)
        .to(reveal, { ...CCUtils.convertNodePos(connector, node.parent ?? this.bg) })
        .start();
    if (this.isAllMatched()) this.after(0.5, () => this.gamePass());
  }
}
