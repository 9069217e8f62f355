import { GameData } from '../../Data/GameData';
import type { ToolMate } from '../../Tool/ToolMate';
import type { Drag } from '../base/LevelHands';
import { mateOf } from './LevelMateBase';
import { LevelStripBase } from './LevelStripBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

export interface MateMoveTarget {
  name: string;
  /** Where the rule's node goes. */
  parentNode: string;
  closeNode: string[];
  /** The hint that is done with; 0 is none. */
  tips?: number;
}

/** Where one thing may be dropped. Levels add columns of their own, such as whether that was right. */
export interface MateMoveRule {
  /** Mark and pair: "1_16". */
  moveName: string;
  addNode: string;
  connectors: MateMoveTarget[];
}

/** A table says where things may go; the level judges the result. */
export class LevelMate8 extends LevelStripBase {
  moveNodeToconnectors: MateMoveRule[] = [];

  matchNodeDo(_mate: ToolMate, _target: MateMoveTarget) {}

  override dragEndEvent(event: Drag) {
    if (!this.strip.release(event)) return;
    const mate = mateOf(event);
    if (mate) this.checkMatchAndAdd(event, mate);
  }

  checkMatchAndAdd(event: Drag, mate: ToolMate) {
    const name = `${mate.mark || mate.node.name}_${mate.pairIndex}`;
    for (const { moveName, addNode, connectors } of this.moveNodeToconnectors) {
      const target = moveName === name && connectors.find((place) => this.checkMatch(event, mate, this.nodeOf(place.name)));
      if (!target) continue;
      this.moveUnder(addNode, target.parentNode);
      this.hide(target.closeNode);
      if (target.tips) GameData.pushStepTips(target.tips);
      this.matchNodeDo(mate, target);
      this.accept(mate, this.nodeOf(target.name));
      return;
    }
  }

  private moveUnder(name: string, parent: string) {
    const { [name]: node, [parent]: place } = this.mainLayerNodeMap;
    if (!node || !place) return;
    node.parent = place;
    node.setPosition(0, 0);
  }
}
