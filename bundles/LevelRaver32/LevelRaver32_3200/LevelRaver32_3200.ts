import { LevelFindFaultBase, level } from 'Script/Game/Level/finding/LevelFindFaultBase';

const grinners = 16;
const rows = ['Gallery', 'Train', 'Platform', 'Front'];

/** Monday morning at the station, and somebody is enjoying it. */
@level('LevelRaver32_3200')
export class LevelRaver32_3200 extends LevelFindFaultBase {
  override payOff = 2;
  override isScale = false;
  override isMove = true;

  override initGame() {
    super.initGame();
    this.time = 90;
    this.answerList = Array.from({ length: grinners }, () => '');
  }

  override initTouch() {
    super.initTouch();
    this.bg.scale = 1;
  }

  /** Out comes the holiday gear; after the last of them nobody feels like work any more. */
  override playTargetName(name: string) {
    this.swap(`before${name}`, `#r${name}`);
    this.playSoundAsync('~giggle');
    if (this.passAnswers.length < grinners) return;
    for (const row of rows) this.swap(`glum${row}`, `glad${row}`);
    this.playSoundAsync('~cheering');
    this.keepFalling('confetti', 0, -400, 4);
  }
}
