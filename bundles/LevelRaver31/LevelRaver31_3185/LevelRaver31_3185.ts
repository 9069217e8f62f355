import { LevelConnectBase, level } from 'Script/Game/Level/connecting/LevelConnectBase';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { colours } from './colours';

/** Karaoke night: twelve singers, and none has ever read the words. The neighbours are down already. */
@level('LevelRaver31_3185')
export class LevelRaver31_3185 extends LevelConnectBase {
  override colorTxt = colours;

  override startGame() {
    super.startGame();
    this.time = 90;
  }

  /** Each song that is recognised wins one of the neighbours over. */
  override onToolMateMatch(mate: ToolMate) {
    super.onToolMateMatch(mate);
    const joined = this.mateCount / 2;
    this.swap(`suffering_${joined}`, `won_${joined}`);
  }

  /** The list makes room for the last number. */
  override gameVictory() {
    this.fadeAway('scene1', 0.4);
    this.fadeAway('dimmed', 0.4);
    this.fadeIn('gala', 0.4);
    this.playSound('~cheering');
    super.gameVictory(3);
  }
}
