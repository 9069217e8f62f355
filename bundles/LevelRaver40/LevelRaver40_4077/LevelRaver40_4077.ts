import { AudioName } from 'Script/Game/Config/GameConfig';
import { GameData } from 'Script/Game/Data/GameData';
import { LevelMate6, level } from 'Script/Game/Level/matching/LevelMate6';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';

/** The first day of school, and six teachers have come in their long johns. */
@level('LevelRaver40_4077')
export class LevelRaver40_4077 extends LevelMate6 {
  sayConfig = Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((page) => [page, { soundNodeName: `teacherAll${page}`, soundName: `level4077.sound${page}` }]),
  );
  /** Long hair also hangs behind the shoulders. */
  showAndHideConfig = {
    '3_1': { showNodes: ['#r3-1-1'], hideNodes: [] },
    '6_1': { showNodes: ['#r6-1-1'], hideNodes: [] },
  };

  initGame() {
    super.initGame();
    this.errorNode = this.nodeOf('#error');
  }

  /** A hint is about a whole teacher, not about one thing. */
  doMatch() {}

  beforeMatchFinish({ mark }: ToolMate) {
    GameData.pushStepTips(Number(mark) - 1);
    this.swap(`sleepy${mark}`, `awake${mark}`);
  }

  beforeScrollPage({ mark }: ToolMate) {
    this.after(0.3, () => {
      this.show(this.nodeOf(`page_${mark}`).child('right') ?? []);
      this.playEffect(AudioName.yes);
    });
    return 0.5;
  }
}
