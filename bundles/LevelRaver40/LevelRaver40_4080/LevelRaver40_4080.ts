import { AudioName } from 'Script/Game/Config/GameConfig';
import { type Drag, LevelMate6, level } from 'Script/Game/Level/matching/LevelMate6';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { markers } from './markers';

/** Fourteen famous dishes, and none contains what it is called after. The namesakes come to dinner. */
@level('LevelRaver40_4080')
export class LevelRaver40_4080 extends LevelMate6 {
  isScale = true;
  isMove = true;
  actionNum = 0;
  actionMax = 14;
  totalNum = 14;
  /** The strip may be empty while the couple still waits. */
  goesOn = true;

  gamePass() {}

  doMatch({ pairIndex }: ToolMate) {
    this.hide(markers[pairIndex - 1]);
    this.actionFinish();
  }

  qinglvEnd(drag: Drag) {
    if (!this.droppedOn(drag, '1_14Connector')) return;
    this.playEffect(AudioName.yes);
    this.swap(['qinglv', '#m12'], '#12');
    this.actionFinish();
  }

  actionFinish() {
    this.addProgressNumNode(++this.actionNum);
    if (this.actionNum === this.actionMax) this.gameVictory();
  }
}
