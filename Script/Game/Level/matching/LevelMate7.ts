import type { Node } from 'engine';
import type { Drag } from '../base/LevelHands';
import { mateOf } from './LevelMateBase';
import { LevelStripBase } from './LevelStripBase';

export { level } from '../base/LevelDramaBase';
export type { Drag } from '../base/LevelHands';

/** Each thing has one place; the level's `doMatch` hears of every right one, counts, speaks and ends the game. */
export class LevelMate7 extends LevelStripBase {
  override dragEndEvent(event: Drag) {
    if (!this.strip.release(event)) return;
    const mate = mateOf(event);
    if (mate) this.checkIsMatch(event, this.nodeOf(`${mate.mark || mate.node.name}_${mate.pairIndex}Connector`));
  }

  checkIsMatch(event: Drag, connector: Node): boolean {
    const mate = mateOf(event);
    if (!mate || !this.checkMatch(event, mate, connector)) return false;
    this.accept(mate, connector);
    this.doMatch(mate);
    return true;
  }
}
