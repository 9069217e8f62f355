import { AudioName } from '../../Config/GameConfig';
import { type Drag, LevelMateBase, mateOf } from './LevelMateBase';

/** Each thing is dragged to its place, where it vanishes and may reveal a picture. */
export class LevelMate2 extends LevelMateBase {
  override dragEndEvent(event: Drag) {
    const mate = mateOf(event);
    const connector = mate && this.connectorOf(mate);
    if (!mate || !connector || !this.isChanged(mate) || !this.droppedOn(event, connector)) return;
    this.settle(mate.node);
    this.hide(mate.node);
    this.playEffect(AudioName.yes);
    this.say(mate);
    this.countMatch();
    if (mate.showImageName) this.show(mate.showImageName);
    if (this.isAllMatched()) this.after(0.5, () => this.gamePass());
  }
}
