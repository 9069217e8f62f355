import { GameData } from 'Script/Game/Data/GameData';
import { LevelMate6, level } from 'Script/Game/Level/matching/LevelMate6';
import type { ToolMate } from 'Script/Game/Tool/ToolMate';
import { ToolShake } from 'Script/Game/Tool/ToolShake';

/** The first day of school, and six teachers have come in their long johns. */
@level('LevelRaver40_4077')
export class LevelRaver40_4077 extends LevelMate6 {
  override sayConfig = Object.fromEntries(
    [1, 2, 3, 4, 5, 6].map((page) => [page, { soundNodeName: `teacherAll${page}`, soundName: `level4077.sound${page}` }]),
  );
  /** Long hair also hangs behind the shoulders. */
  override showAndHideConfig = {
    '3_1': { showNodes: ['#r3-1-1'], hideNodes: [] },
    '6_1': { showNodes: ['#r6-1-1'], hideNodes: [] },
  };

  /** The things that change whoever keeps the teacher company. */
  infectious = ['1_6', '2_1', '3_1', '4_6', '5_5', '6_6'];

  override initGame() {
    super.initGame();
    this.errorNode = this.nodeOf('#error');
  }

  /** A hint is about a whole teacher, not about one thing. */
  override doMatch({ mark, pairIndex }: ToolMate) {
    this.show(`done${mark}_${pairIndex}`);
    if (this.infectious.includes(`${mark}_${pairIndex}`)) this.swap(`before${mark}`, `after${mark}`);
  }

  override beforeMatchFinish({ mark }: ToolMate) {
    GameData.pushStepTips(Number(mark) - 1);
    this.swap(`sleepy${mark}`, `awake${mark}`);
    this.play(this.wakeUp(`teacher${mark}`));
  }

  private *wakeUp(teacher: string) {
    this.nodeOf(teacher).getComponent(ToolShake)?.stop();
    yield this.moveBy(teacher, 0, 50, 0.12);
    yield this.moveBy(teacher, 0, -50, 0.12);
  }

  override beforeScrollPage({ mark }: ToolMate) {
    this.after(0.3, () => {
      this.show(this.nodeOf(`page_${mark}`).child('right') ?? []);
      this.playSoundAsync('~right');
    });
    return 0.5;
  }

  override gamePass() {
    this.play(this.firstLesson());
  }

  private *firstLesson() {
    this.show('finale');
    yield 0.8;
    this.playSoundAsync('~snore');
    yield this.moveBy('pupils', 0, 760, 0.4);
    yield 1.8;
    this.gameVictory();
  }
}
