import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const animals = 19;

/** The zoo came to town, and somebody left the cage open. */
@level('LevelRaver40_4096')
export class LevelRaver40_4096 extends LevelFindFaultBase {
  override initGame() {
    super.initGame();
    this.answerList = Array.from({ length: animals }, (_, i) => `level4096.answer${i + 1}`);
    this.answerList[1] = 'level4080.answer9';
  }

  override initTouch() {
    super.initTouch();
    this.bg.scale = 0.78125;
  }

  /** It shows its colours, and whoever stands beside it gets a fright. */
  override playTargetName(name: string) {
    const { [`before${name}`]: before, [`after${name}`]: after } = this.mainLayerNodeMap;
    this.swap(before, [`#${name}`, ...(after ? [after] : [])]);
  }

  override playTargetEnd() {
    if (this.passAnswers.length < this.answerList.length) return;
    this.stepBack();
    for (const gone of ['keeper', ...this.passAnswers]) this.fadeTo(gone, 0, 1);
    this.fadeTo('#m1', 255, 1);
    this.gameVictory(2);
  }
}
